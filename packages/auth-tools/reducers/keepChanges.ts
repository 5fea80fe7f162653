import { readNumber } from '@/boot/readPath';
import { loginToProvider, readProfile, readYodleeProfile, updateFinancialAccountVisibility } from '../actions';
import type { Action, RequestRecords } from '../core';
import type { Profiles } from '../types';
import type { IdentityState } from '.';
import { isAskedBefore } from './isAskedBefore';
import { MEMBER_REPLIES } from './memberReplies';
import { updateYodleeAccountVisibility } from './yodleeProfile';

const READS = [...MEMBER_REPLIES, readProfile.SUCCESS_TYPE, readYodleeProfile.SUCCESS_TYPE];

/** The linked institutions aren't among them: the GraphQL client asks for those again after a change. */
const factsOf = ({
  current,
  profiles: { yodlee_profile: _, ...profiles },
}: IdentityState): Record<string, unknown> => ({
  ...profiles,
  current,
});

const withPendingVisibility = (profiles: Profiles, requests: RequestRecords) =>
  requests[updateFinancialAccountVisibility.NAME].pendingRequests.reduce(
    (next, { id, qhEnabled }) => updateYodleeAccountVisibility(next, String(id), qhEnabled === true),
    profiles,
  );

/** An answer says what the server knew when it was asked. What the member has changed since stays. */
export const keepChanges = (before: IdentityState, after: IdentityState, { type, meta }: Action): IdentityState => {
  if (before.current === after.current && before.profiles === after.profiles) return after;
  if (before.current.id !== after.current.id) return { ...after, lastChanges: {} };

  const known = factsOf(before);
  const facts = factsOf(after);
  const changed = Object.keys({ ...known, ...facts }).filter((name) => facts[name] !== known[name]);
  if (!READS.includes(type)) {
    const now = Date.now();
    // The GraphQL client doesn't hear of this one.
    if (type === loginToProvider.SUCCESS_TYPE) changed.push('yodlee_profile');
    return {
      ...after,
      lastChanges: { ...before.lastChanges, ...Object.fromEntries(changed.map((name) => [name, now])) },
    };
  }

  const askedAt = readNumber(meta, 'requestStartTime') ?? Number.POSITIVE_INFINITY;
  const overtaken = changed.filter((name) => isAskedBefore(askedAt, before.lastChanges[name]));
  const { current, ...profiles } = Object.fromEntries(overtaken.map((name) => [name, known[name]]));
  // An older answer knows nothing of a bank that is being linked, nor do saved ones, which count as asked at 0.
  const isOlder = askedAt === 0 || isAskedBefore(askedAt, before.lastChanges.yodlee_profile);
  const { yodlee_profile } = isOlder && before.profiles.yodlee_profile ? before.profiles : after.profiles;
  return {
    ...after,
    current: current ? before.current : after.current,
    profiles: withPendingVisibility({ ...after.profiles, ...profiles, yodlee_profile }, after.requests),
  };
};
