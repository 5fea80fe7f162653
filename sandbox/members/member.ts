import { randomUUID } from 'node:crypto';
import type { Json } from '../router';
import type { Bill } from './bills';
import { type Credit, createCredit } from './credit/activation';
import { createMoney, type Money } from './money';
import type { WalletCard } from './wallet';
import { createWealth, type Wealth } from './wealth';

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
  /** By profile name: what the member said about themselves, and their settings. */
  profiles: Record<string, Json>;
  money: Money;
  bills: Bill[];
  /** The bills that were handed over to be negotiated. */
  negotiations: { billerId: number; amount: number }[];
  wallet: WalletCard[];
  wealth: Wealth;
  credit: Credit;
  /** What the member has seen or closed. */
  appActivity: Json;
  acceptedTerms: Json[];
  /** Their home tab ends with a card of each kind. */
  hasEveryFeedCard: boolean;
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
  bills: [],
  negotiations: [],
  wallet: [],
  wealth: createWealth(),
  credit: createCredit(),
  appActivity: {},
  acceptedTerms: [],
  hasEveryFeedCard: false,
  ...facts,
});

export const addRole = (member: Member, role: string) => {
  if (!member.roles.includes(role)) member.roles.push(role);
};

/** The record of the identity service. */
export const toIdentity = (member: Member) => ({
  id: member.id,
  email: member.email,
  roles: member.credit.file ? [...member.roles, 'quillhaven/has_activated_transunion'] : member.roles,
  auth_providers: member.authProviders,
  has_password: member.password !== null,
  verified_at: member.verifiedAt,
  created_at: member.createdAt,
});
