import type { Reference, StoreObject } from '@apollo/client/core';
import type { ValueOf } from '@/constants/ValueOf';
import type { InvalidationPolicyCache } from './InvalidationPolicyCache';

/** What happens to a cached record. */
export const InvalidationPolicyEvent = { Write: 'Write', Evict: 'Evict', Read: 'Read' } as const;
export type InvalidationPolicyEvent = ValueOf<typeof InvalidationPolicyEvent>;

/** Which events restart a record's time-to-live. */
export const RenewalPolicy = {
  AccessOnly: 'access-only',
  AccessAndWrite: 'access-and-write',
  WriteOnly: 'write-only',
  None: 'none',
} as const;
export type RenewalPolicy = ValueOf<typeof RenewalPolicy>;

/** Where a written record came from. */
export interface Origin {
  /** The root query, the root mutation, or the record that was written directly. */
  ref: Reference;
  /** The root's field; absent when a record was written directly. */
  fieldName?: string;
  /** With its arguments, as the cache names it. */
  storeFieldName?: string;
  args?: Readonly<Record<string, unknown>>;
}

/** An entity, or what a field of the root holds itself. */
export interface CachedRecord {
  typename: string;
  /** "FinancialPortal:7", or "ROOT_QUERY.userInsights({…})". */
  id: string;
  origin: Origin;
  /** What the answer said about it, if it was written. */
  value?: StoreObject;
}

/** `record` is the one to act upon, `cause` the one whose write or eviction led here. */
export type PolicyAction = (cache: InvalidationPolicyCache, record: CachedRecord, cause: CachedRecord) => void;

/** One action for the event itself, or one for every cached record of another type. */
type PolicyActions = PolicyAction | Readonly<Record<string, PolicyAction>>;

export interface InvalidationPolicy {
  /** Milliseconds. Older records count as missing for whatever the server can answer anew. */
  timeToLive?: number;
  /** Writes alone, unless said otherwise. */
  renewalPolicy?: RenewalPolicy;
  onWrite?: PolicyActions;
  onEvict?: PolicyActions;
}

/** By type name. */
export type InvalidationPolicies = Readonly<Record<string, InvalidationPolicy>>;
