import { randomBytes } from 'node:crypto';
import { findMemberById } from './directory';
import type { Member } from './member';

/** Well above the hour in which the app counts a token as worn out. */
export const TOKEN_SECONDS = 7 * 86400;

const memberIds = new Map<string, string>();

const newToken = (memberId: string) => {
  const token = randomBytes(24).toString('hex');
  memberIds.set(token, memberId);
  return token;
};

/** The cookies of a new session. */
export const startSession = (member: Member): Record<string, string> => ({
  access_token: newToken(member.id),
  jwt_access_token: newToken(member.id),
  refresh_token: newToken(member.id),
});

export const memberOfSession = (token: string): Member | undefined => findMemberById(memberIds.get(token));

export const endSession = (cookies: Record<string, string>): Record<string, null> => {
  const names = ['access_token', 'jwt_access_token', 'refresh_token'];
  for (const name of names) memberIds.delete(cookies[name] ?? '');
  return Object.fromEntries(names.map((name) => [name, null]));
};
