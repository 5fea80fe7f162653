import { randomBytes } from 'node:crypto';
import { findMemberById } from './directory';
import type { Member } from './member';

/** Well above the hour in which the app counts a token as worn out. */
export const TOKEN_SECONDS = 7 * 86400;

/** Whose token it is. */
const memberIds = new Map<string, string>();

/** Tokens with which a page of the site signs the member in; each works once. */
const oneTimeMemberIds = new Map<string, string>();

const newToken = (tokens: Map<string, string>, { id }: Member) => {
  const token = randomBytes(24).toString('hex');
  tokens.set(token, id);
  return token;
};

/** The cookies of a new session. */
export const startSession = (member: Member): Record<string, string> => ({
  access_token: newToken(memberIds, member),
  jwt_access_token: newToken(memberIds, member),
  refresh_token: newToken(memberIds, member),
  // Opens nothing. Analytics events carry it, to say whose they are.
  member_identity_assertion_token: `sandbox.${member.id}`,
});

export const memberOfSession = (token: string): Member | undefined => findMemberById(memberIds.get(token));

export const createOneTimeToken = (member: Member) => newToken(oneTimeMemberIds, member);

export const redeemOneTimeToken = (token: string): Member | undefined => {
  const member = findMemberById(oneTimeMemberIds.get(token));
  oneTimeMemberIds.delete(token);
  return member;
};

/** The refresh token still gets new ones. */
export const expireAccessTokens = ({ access_token = '', jwt_access_token = '' }: Record<string, string>) => {
  for (const token of [access_token, jwt_access_token]) memberIds.delete(token);
};

export const endSession = (cookies: Record<string, string>): Record<string, null> => {
  const names = ['access_token', 'jwt_access_token', 'refresh_token', 'member_identity_assertion_token'];
  for (const name of names) memberIds.delete(cookies[name] ?? '');
  return Object.fromEntries(names.map((name) => [name, null]));
};
