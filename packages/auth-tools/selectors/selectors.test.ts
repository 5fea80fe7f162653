/*
 * These tests feed hand-built identity states to the selectors and compare the plain values that
 * come back. Most states come from `identityWith`, which takes just the parts a test cares about,
 * and `identityLinkedTo` adds a linked connection. The debt test goes one level up and puts an
 * identity beside a debt fact in a root state. Tables cover the choices with several outcomes,
 * such as score bands, and single tests cover dates, roles, requests and flows. Each test builds
 * its own state, so their order doesn't matter.
 */
import { getDebtProfileActivationState } from '@/store/selectors/debt';
import type { RootState } from '@/store/state';
import type { IdentityState } from '../reducers';
import type { TuAuthenticationStatusProfile } from '../types';
import {
  getActiveFlowId,
  getHasVerifiedPhone,
  getMatchedAndMissingAccountsForMigration,
  getMyUpcomingBills,
  getRegisteredWithinPastDays,
  getRemainingBillsTotal,
  getStagedBills,
  getTUTOSAcknowledged,
  hasRequestsPending,
  isActive,
  isDeceased,
  isThinFile,
  isTransunionBlocked,
  isTransunionDuplicate,
  vantageScore,
} from '.';
import { identityLinkedTo, identityWith, linked } from './testIdentity';

// Each row lists every selector that must hold. The second row shows that an active status
// outweighs the thin file and its reason, while the third shows that a deceased member is blocked
// although active. A status that the types don't know, `NEW`, counts as active, but a missing one
// doesn't, even with a score.
it.each<[TuAuthenticationStatusProfile, string[]]>([
  [
    { status: 'PENDING', has_thin_file: true, thin_file_reason: 'DUPLICATE' },
    ['isThinFile', 'isTransunionDuplicate', 'isTransunionBlocked'],
  ],
  [{ status: 'ACTIVE', has_thin_file: true, thin_file_reason: 'DUPLICATE' }, ['isActive']],
  [{ status: 'ACTIVE', is_deceased: true }, ['isActive', 'isDeceased', 'isTransunionBlocked']],
  [{ status: 'BLOCKED' }, ['isTransunionBlocked']],
  [{ status: 'NEW' as never }, ['isActive']],
  [{}, []],
])('says where a member with a score and %j stands', (tu_authentication_status_profile, expected) => {
  // The score is the same in every row, so the outcome depends on the status profile alone.
  const tu_credit_report_profile = { vantage_score_3: 700 };
  const identity = identityWith({ profiles: { tu_authentication_status_profile, tu_credit_report_profile } });
  const selectors = { isActive, isThinFile, isDeceased, isTransunionDuplicate, isTransunionBlocked };
  // Collecting the names of all selectors that hold makes a row fail on one too many as well as on
  // one too few. Both sides are sorted because the order means nothing.
  const holding = Object.entries(selectors).filter(([, selector]) => selector(identity));
  expect(holding.map(([name]) => name).sort()).toEqual(expected.sort());
});

// The pair 721 and 720 pins the edge between two bands: 720 still belongs to the lower one. A
// missing score has a band of its own, `none`, instead of falling into the lowest.
it.each([
  [undefined, 'none'],
  [721, 'Excellent'],
  [720, 'Good'],
  [690, 'Average'],
  [630, 'Bad'],
])('puts a score of %s into its band', (vantage_score_3, band) => {
  expect(
    vantageScore.getCreditScoreBand(identityWith({ profiles: { tu_credit_report_profile: { vantage_score_3 } } })),
  ).toBe(band);
});

// Each row gets one step further than the one before: no summary, a blocked member, onboarding
// done but not active, no tradelines, too much debt. The last two pin the limit, as a debt of 40
// against an income of 100 is refused and 39 passes.
it.each([
  [undefined, 'ACTIVE', 'Unknown'],
  [{}, 'BLOCKED', 'BlockedTU'],
  [{ has_completed_onboarding: true }, 'PENDING', 'Unactivated'],
  [{ has_completed_onboarding: true }, 'ACTIVE', 'BlockedNoDebtTradelines'],
  [{ has_completed_onboarding: true, debt: 40 }, 'ACTIVE', 'BlockedDTI'],
  [{ has_completed_onboarding: true, debt: 39 }, 'ACTIVE', 'Activated'],
] as const)('opens the debt feature to %j, %s: %s', (summary, status, expected) => {
  // An undefined summary stays undefined, which stands for a fact that isn't there. The debt
  // fields are added just for rows with `debt`, so the fourth row has no tradelines.
  const fact = summary && {
    ...summary,
    ...('debt' in summary && {
      total_debt_amount: summary.debt,
      annual_gross_income: 100,
      debt_type_summaries: [{ debt_tradelines: [{}] }],
    }),
  };
  // The cast is needed because only two slices are filled. A selector that starts to read another
  // one will find undefined here.
  const state = {
    identity: identityWith({ profiles: { tu_authentication_status_profile: { status } } }),
    factory: { facts: { DEBT_SUMMARY: fact } },
  } as unknown as RootState;
  expect(getDebtProfileActivationState(state)).toBe(expected);
});

it('reads roles and the age of the membership', () => {
  const signedInAs = (current: IdentityState['current']) => identityWith({ current });
  expect(getHasVerifiedPhone(signedInAs({}))).toBe(false);
  expect(getHasVerifiedPhone(signedInAs({ roles: ['quillhaven/has_verified_phone'] }))).toBe(true);

  // Two days lie outside the default of one day but inside three. Without a creation time the
  // answer is true.
  const twoDaysAgo = new Date(Date.now() - 2 * 86_400_000).toISOString();
  expect(getRegisteredWithinPastDays(signedInAs({ created_at: twoDaysAgo }))).toBe(false);
  expect(getRegisteredWithinPastDays(signedInAs({ created_at: twoDaysAgo }), 3)).toBe(true);
  expect(getRegisteredWithinPastDays(signedInAs({}))).toBe(true);
});

it('waits for every request but Google and Apple sign-in', () => {
  const identity = identityWith();
  // Only the named request is marked as pending and the rest keep their initial records, so the
  // answer turns on the name.
  const waitingFor = (name: string) =>
    identityWith({ requests: { ...identity.requests, [name]: { hasPendingRequests: true, pendingRequests: [] } } });
  expect(hasRequestsPending(waitingFor('authenticateWithGoogle'))).toBe(false);
  expect(hasRequestsPending(waitingFor('signin'))).toBe(true);
});

it("foresees this month's and next month's bills, and what is still to pay", () => {
  // Seen from 15 March, the dates from 1 March to 30 April count. 29 February and 1 May lie just
  // outside on either side, and a past due date within the month is kept.
  const myBills = [
    { id: 'rent', amount: 900, past_due_dates: ['2024-02-29', '2024-03-01'], next_due_dates: ['2024-03-31'] },
    { id: 'car', amount: 100, next_due_dates: ['2024-03-20', '2024-04-30', '2024-05-01'], paid_date: '2024-03-20' },
  ];
  const identity = identityWith({ myBills: { myBills } });
  const date = '2024-03-15';
  expect(getMyUpcomingBills(identity, { date })?.map((bill) => bill.next_due_date)).toEqual([
    '2024-03-01',
    '2024-03-20',
    '2024-03-31',
    '2024-04-30',
  ]);
  // The total is one rent: it counts once although two of its dates fall in March, and the car's
  // 100 was paid on 20 March.
  expect(getRemainingBillsTotal(identity, { date })).toBe(900);
  // Without any bills the answer is null and not 0 or an empty list.
  expect(getRemainingBillsTotal(identityWith(), { date })).toBeNull();
  expect(getStagedBills(identityWith())).toBeNull();
});

it('sorts the accounts of a connection that moves into found and missing ones', () => {
  const identity = identityLinkedTo(linked('portal', {}, [{ id: 'a' }, { id: 'b' }]));
  const { yodlee, financialData } = identity;
  // Both old accounts are to move but the mapping knows a successor for `a` alone, so `b` is
  // missing. The result holds the old accounts, not the id `new`.
  const migrationDetails = { oldAccountIds: ['a', 'b'], accountsMapping: { a: 'new' } };
  const moving = {
    ...identity,
    financialData: { ...financialData, selectedPortalId: 'portal' },
    yodlee: { ...yodlee, onboarding: { ...yodlee.onboarding, migrationDetails } },
  };
  expect(getMatchedAndMissingAccountsForMigration(moving)).toEqual({
    matchedAccounts: [{ id: 'a' }],
    missingAccounts: [{ id: 'b' }],
  });
  // With no migration under way both lists are empty, so callers can read them without a check.
  expect(getMatchedAndMissingAccountsForMigration(identity)).toEqual({ matchedAccounts: [], missingAccounts: [] });
});

it('accepts only the terms it asks for', () => {
  const accepted = (type: string) =>
    identityWith({ profiles: { terms_of_service_profile: { tos_acknowledgements: [{ type, version: '1.0' }] } } });
  expect(getTUTOSAcknowledged(accepted('CREDIT_SCORE'))).toBe(true);
  expect(getTUTOSAcknowledged(accepted('YODLEE'))).toBe(false);
});

it('takes the first flow in order for the active one', () => {
  const identity = identityWith();
  // Two flows are active at once to show that a single id is returned, and which one wins.
  const active = { ...identity.flows.basic, isActive: true };
  const flows = { ...identity.flows, TUActivation: active, onboarding: active };
  expect(getActiveFlowId({ ...identity, flows })).toBe('onboarding');
  expect(getActiveFlowId(identity)).toBeUndefined();
});
