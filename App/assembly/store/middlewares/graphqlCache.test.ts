/*
 * Runs single actions through a store with the two cache middlewares and checks what is left in
 * the Apollo cache: the member's insights, the stored identity profiles and the note about phone
 * verification. The cache is shared by the whole module, so it is filled anew before each test.
 * `act` builds a new store for its one action, but within a test the cache carries over from one
 * `act` to the next.
 */
import {
  createTUCustomer,
  deactivateTUCustomer,
  readYodleeProfile,
  refreshProviderAccount,
  refreshTUCreditProfile,
  requestIdentity,
  setTUAuthentication,
} from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import type { Profiles, ProviderAccount } from 'auth-tools/types';
import { cache } from '@/graphql/cache';
import {
  IsTuSmsVerificationRequiredQueryDocument,
  RefetchRawIdentityProfileDocument,
} from '@/graphql/generated/operations';
import { createTestStore } from '@/testing/createTestStore';
import { creditDataCacheMiddleware } from './creditDataCache';
import { figuresCacheMiddleware } from './figuresCache';

const ask = (profileType: string) => ({ query: RefetchRawIdentityProfileDocument, variables: { profileType } });
const STATUS = 'tu_authentication_status_profile';

const readProfile = (profileType: string) => cache.readQuery(ask(profileType))?.rawIdentityProfile?.data;
/**
 * Looks at the raw contents, because an evicted field is simply gone from the root query. The root
 * itself may be missing too.
 */
const hasInsights = () => 'userInsights' in (cache.extract().ROOT_QUERY ?? {});

beforeEach(() => {
  // Replaces everything in the cache, so it has to come before the profiles are written.
  cache.restore({
    ROOT_QUERY: { __typename: 'Query', userInsights: { __typename: 'UserInsightsResponse', userInsights: [] } },
  });
  for (const profileType of [STATUS, 'global_profile']) {
    cache.writeQuery({
      ...ask(profileType),
      data: {
        rawIdentityProfile: { __typename: 'RawIdentityProfile', profileType, data: { status: 'ACTIVE', id: 1 } },
      },
    });
  }
});

const portal = (state: object): ProviderAccount => ({
  provider_account_state: { id: 'portal', state: 'ACTIVE', ...state },
});
const REFRESHING = portal({ is_refreshing: true });
const READY = portal({ is_refreshing: false });

/**
 * The order of the spreads matters: `more` comes last, so a row can replace the payload or the
 * empty `meta`. `profiles` and `isSignedIn` describe the state before the action.
 */
const act = (action: Action, more: object = {}, profiles: Profiles = {}, isSignedIn = true) => {
  const store = createTestStore({ identity: { isSignedIn, profiles } }, [
    figuresCacheMiddleware,
    creditDataCacheMiddleware,
  ]);
  store.dispatch({ ...action, meta: {}, ...more } as Action);
  return store.getState();
};

const linked = (one: ProviderAccount): Profiles => ({ yodlee_profile: { provider_accounts: [one] } });
const refreshed = { payload: READY.provider_account_state };
const report = (report_pulled_at: string) => ({ report_pulled_at });

// The flag says whether the insights survive, and what follows it goes to `act`. In the launch row
// the member isn't signed in beforehand, so the linked account that comes with the identity
// doesn't count as a change. In the row after it the member already was, and report '2' in place
// of '1' drops the insights.
it.each<[string, isKept: boolean, ...Parameters<typeof act>]>([
  [
    'an account waits for its first transactions',
    false,
    readYodleeProfile.success(),
    {
      payload: {
        data: { provider_accounts: [{ ...READY, accounts: [{ id: '1', transactions_last_synced_at: null }] }] },
      },
    },
    linked(READY),
  ],
  ['a refresh has ended', false, refreshProviderAccount.success(), refreshed, linked(REFRESHING)],
  [
    'a refresh has failed',
    true,
    refreshProviderAccount.fail(),
    { meta: { providerAccountStateId: 'portal' } },
    linked(REFRESHING),
  ],
  [
    'the same credit report came',
    true,
    refreshTUCreditProfile.success(),
    { payload: report('1') },
    { tu_credit_report_profile: report('1') },
  ],
  [
    'a new credit report came',
    false,
    refreshTUCreditProfile.success(),
    { payload: report('2') },
    { tu_credit_report_profile: report('1') },
  ],
  [
    'a launch has brought what the member has',
    true,
    requestIdentity.success(),
    { payload: { identity: { id: 'ann', profiles: linked(READY) } } },
    {},
    false,
  ],
  [
    'a new credit report came while the member was away',
    false,
    requestIdentity.success(),
    { payload: { identity: { id: 'ann', profiles: { tu_credit_report_profile: report('2') } } } },
    { tu_credit_report_profile: report('1') },
  ],
  ['nothing of interest happened', true, { type: 'anything', payload: undefined }, {}],
])('keeps insights only while they are right: %s', (_, isKept, ...change) => {
  act(...change);
  expect(hasInsights()).toBe(isKept);
});

it('keeps the stored TransUnion status in step, and leaves other profiles alone', () => {
  // Only the status is emptied; the `id` beside it must survive.
  act(deactivateTUCustomer.success());
  expect([readProfile(STATUS), readProfile('global_profile')]).toEqual([
    { status: null, id: 1 },
    { status: 'ACTIVE', id: 1 },
  ]);
  // Here the stored profile can't be read afterwards, so the next reader has to fetch it.
  act(setTUAuthentication.fail());
  expect([readProfile(STATUS), readProfile('global_profile')]).toEqual([undefined, { status: 'ACTIVE', id: 1 }]);
});

it('notes that TransUnion wants the phone verified', () => {
  const isRequired = () =>
    cache.readQuery({ query: IsTuSmsVerificationRequiredQueryDocument })?._isTuSmsVerificationRequired;
  expect(act(createTUCustomer.fail(), { payload: {} }).appActivity.tuSMSVerificationRequired).toBe(false);
  expect(isRequired()).toBe(false);
  // A new store but the same cache, so the answer there has to turn from false to true.
  expect(act(createTUCustomer.fail(), { payload: { require_sms: true } }).appActivity.tuSMSVerificationRequired).toBe(
    true,
  );
  expect(isRequired()).toBe(true);
});
