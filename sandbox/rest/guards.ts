import type { Member } from '../members/member';
import { type Handler, type Reply, type Routes, refuse, type SandboxRequest } from '../router';

export const SIGNED_OUT = refuse(401, 'AuthenticationError', {
  internal_message: 'no session',
  user_is_logged_out: true,
});

export type MemberHandler = (member: Member, request: SandboxRequest) => Reply;

export const forMember =
  (handler: MemberHandler): Handler =>
  (request) =>
    request.member ? handler(request.member, request) : SIGNED_OUT;

/** Routes below one address that all need a session. */
export const memberRoutes = (base: string, routes: Record<string, MemberHandler>): Routes =>
  Object.fromEntries(
    Object.entries(routes).map(([route, handler]) => [route.replace(' ', ` ${base}`), forMember(handler)]),
  );

/** A page can't change anything here unless it has read the token that only this host hands out. */
export const withCsrf = (routes: Routes): Routes =>
  Object.fromEntries(
    Object.entries(routes).map(([route, handler]) => [route, route.startsWith('GET') ? handler : checkCsrf(handler)]),
  );

const checkCsrf =
  (handler: Handler): Handler =>
  (request) => {
    const token = request.cookies.csrf_token;
    if (token && request.headers['x-header-csrf-token'] === token) return handler(request);
    return refuse(403, 'CsrfError', { internal_message: 'missing or wrong X-Header-CSRF-Token' });
  };
