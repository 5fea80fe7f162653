import { randomUUID } from 'node:crypto';
import type { Json } from '../router';
import { createMoney, type Money } from './money';

/** Somebody who can sign in, with everything the services know about them. */
export interface Member {
  id: string;
  email: string;
  /** Null for those who sign in with Google or Apple alone. */
  password: string | null;
  authProviders: string[];
  roles: string[];
  createdAt: string;
  verifiedAt: string | null;
  attemptsRemaining: number;
  /** By profile name: what the member said about themselves, their settings, their credit file. */
  profiles: Record<string, Json>;
  money: Money;
  /** What the member has seen or closed. */
  appActivity: Json;
}

export const ATTEMPTS_BEFORE_LOCK = 5;

export const createMember = (email: string, facts: Partial<Member> = {}): Member => ({
  id: randomUUID(),
  email,
  password: null,
  authProviders: ['QUILLHAVEN'],
  roles: [],
  createdAt: new Date().toISOString(),
  verifiedAt: null,
  attemptsRemaining: ATTEMPTS_BEFORE_LOCK,
  profiles: {},
  money: createMoney(),
  appActivity: { __typename: 'MembershipAppActivityResponse' },
  ...facts,
});

export const addRole = (member: Member, role: string) => {
  if (!member.roles.includes(role)) member.roles.push(role);
};
