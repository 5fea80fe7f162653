import type { IncomingHttpHeaders } from 'node:http';
import type { Member } from './members/member';

export type Json = Record<string, unknown>;

export interface SandboxRequest {
  method: string;
  /** Without the leading /sandbox, as "/identity/api/v1/login". */
  path: string;
  params: Record<string, string>;
  query: URLSearchParams;
  body: Json;
  headers: IncomingHttpHeaders;
  cookies: Record<string, string>;
  /** Whose session this is; absent when signed out. */
  member?: Member;
  /** The root field of a GraphQL operation that a fault hits. */
  failingField?: string;
}

export interface Reply {
  status?: number;
  /** Sent as it is, as JSON unless it is a text. */
  body?: unknown;
  contentType?: string;
  headers?: Record<string, string>;
  /** Null deletes a cookie. */
  cookies?: Record<string, string | null>;
}

export type Handler = (request: SandboxRequest) => Reply | Promise<Reply>;

/** Routes by "METHOD /path/:parameter". */
export type Routes = Record<string, Handler>;

/** The envelope of every service: what was asked for, and facts about the reply. */
export const ok = (data: unknown = {}, meta: Json = {}): Reply => ({ body: { data, meta } });

export const refuse = (status: number, type: string, data: Json = {}): Reply => ({
  status,
  body: { error: { type, data } },
});

export const fieldError = (field: string, type: string, message: string): Reply =>
  refuse(422, 'InvalidInputError', {
    user_message: message,
    fields: { [field]: [{ type, user_message: message, internal_message: message }] },
  });

export const createRouter = (routes: Routes) => {
  const table = Object.entries(routes).map(([route, handler]) => {
    const [method, path = ''] = route.split(' ');
    const pattern = new RegExp(`^${path.replace(/:(\w+)/g, '(?<$1>[^/]+)').replace('*', '.*')}/?$`);
    return { method, pattern, handler };
  });

  return (method: string, path: string): { handler: Handler; params: Record<string, string> } | undefined => {
    for (const route of table) {
      const match = route.method === method && route.pattern.exec(path);
      if (match) return { handler: route.handler, params: { ...match.groups } };
    }
    return undefined;
  };
};
