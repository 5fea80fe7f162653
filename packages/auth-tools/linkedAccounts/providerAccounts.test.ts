/*
 * Checks two layers against each other's vocabulary: predicates that judge one connection, and
 * selectors that gather connections and accounts from a whole identity. The first table runs five
 * predicates over the same connection, so a change to one shows up wherever it disturbs another.
 * The later tests build an identity from a few connections and ask the selectors for lists, sums,
 * icons and dates. Several of them compare with toBe, which makes object identity and the sign of
 * zero part of what is promised.
 */
import {
  getAccountsByTypeWithCustomIcons,
  getAllAccountsWithBalances,
  getAllFullyActivatedAccounts,
  getBestProviderAccountIconByAccountId,
  getDaysSinceLastSync,
  getHasLinkedAccounts,
  getIsRefreshSupportedForAccountId,
  getIsYodleeLoginError,
  getLatestAccountRefreshTime,
  getProviderAccountsSyncingOrRefreshing,
  getProviderAccountsWithErrorsOrMfaRequired,
  getSumCreditCardBalances,
  getSumDebts,
  getSyncedProviderAccountIds,
  getSyncedProviderAccounts,
  isFinancialAccountHidden,
} from '../selectors';
import { identityLinkedTo, identityWith, linked } from '../selectors/testIdentity';
import type { ProviderAccount } from '../types';
import {
  doesAccountNeedPolling,
  doesProviderAccountNeedAutoRefresh,
  getHaveProviderAccountsChangedOrRefreshed,
  getIsProviderAccountError,
  getYodleeAccountName,
  isProviderAccountRefreshing,
  isProviderAccountSyncing,
} from '.';

const account = { id: '1' };
/**
 * Asks all five questions at once, so a row also fails when an answer it doesn't mention turns
 * true.
 */
const needs = (one: ProviderAccount) => ({
  syncing: isProviderAccountSyncing(one),
  refreshing: isProviderAccountRefreshing(one),
  polling: doesAccountNeedPolling(one),
  refresh: doesProviderAccountNeedAutoRefresh(one),
  error: getIsProviderAccountError(one),
});
const nothing = { syncing: false, refreshing: false, polling: false, refresh: false, error: false };
/**
 * Both flags are needed before a refresh is due. Rows for busy connections carry them too, which
 * shows that a running sync or refresh holds back another.
 */
const due = { auto_refresh_required: true, is_refreshable: true };

// Each row lists only the answers that differ from `nothing`. The 'refreshes' row is in a login
// state and still isn't syncing, because refreshing takes precedence. The 'syncs' row has an empty
// account list but no error, since an active sync may still fill it. The last two rows differ only
// in is_active_sync: an explicit false makes the empty list a failure, leaving it out doesn't.
it.each<[string, ProviderAccount, Partial<typeof nothing>]>([
  ['works', linked('a', { state: 'ACTIVE' }, [account]), {}],
  ['signs in', linked('a', { state: 'LOGIN_IN_PROGRESS' }), { syncing: true, polling: true }],
  [
    'refreshes',
    linked('a', { state: 'LOGIN_IN_PROGRESS', is_refreshing: true, ...due }),
    { refreshing: true, polling: true },
  ],
  ['syncs', linked('a', { state: 'ACTIVE', is_active_sync: true, ...due }, []), { syncing: true }],
  ['is due for a refresh', linked('a', { state: 'ACTIVE', ...due }, [account]), { refresh: true }],
  [
    'waits for transactions',
    linked('a', { state: 'ACTIVE' }, [{ ...account, transactions_last_synced_at: null }]),
    { polling: true },
  ],
  ['asks for a code', linked('a', { state: 'MFA_REQUIRED' }), { polling: true }],
  ['has failed', linked('a', { state: 'ERROR' }), { error: true }],
  ['brought no accounts', linked('a', { state: 'ACTIVE', is_active_sync: false }, []), { error: true }],
  ['may still bring accounts', linked('a', { state: 'ACTIVE' }, []), {}],
])('knows what a connection needs that %s', (_, one, expected) => {
  expect(needs(one)).toEqual({ ...nothing, ...expected });
});

// The number is put in brackets after a name, or stands in for a missing one. With neither, the
// result is undefined, so callers have to bring their own text.
it.each([
  ['TOTAL CHECKING', '1234', 'Total Checking (1234)'],
  ['TOTAL CHECKING', null, 'Total Checking'],
  ['', '1234', 'Account ending in 1234'],
  [null, undefined, undefined],
])('names the account %j %j', (account_name, account_number_last_4, name) => {
  expect(getYodleeAccountName({ id: '1', account_name, account_number_last_4 })).toBe(name);
});

it('notices other synced accounts, and the end of a refresh that worked', () => {
  const refreshing = [linked('a', {})];
  // The two empty arrays stand for the synced accounts before and after. They only have to be
  // there: null in either place would switch off the comparison of ids.
  const haveChanged = (before: string[], after: string[], hasFailed: boolean, refreshingAfter: ProviderAccount[]) =>
    getHaveProviderAccountsChangedOrRefreshed([], [], before, after, hasFailed, refreshing, refreshingAfter);
  // The same ids in another order are no change.
  expect(haveChanged(['1', '2'], ['2', '1'], false, refreshing)).toBe(false);
  // A failed refresh doesn't hide that an account was added.
  expect(haveChanged(['1'], ['1', '2'], true, refreshing)).toBe(true);
  // The refreshing list shrinks from one to none without a failure, which counts as a finished
  // refresh. The next line has the same lists with a failure, and nothing counts as changed.
  expect(haveChanged(['1'], ['1'], false, [])).toBe(true);
  expect(haveChanged(['1'], ['1'], true, [])).toBe(false);
});

it('answers for a member who has linked nothing', () => {
  const identity = identityWith();
  // The list is null while the ids are an empty array. The null matters to
  // getHaveProviderAccountsChangedOrRefreshed, which compares ids only if both lists exist.
  expect(getSyncedProviderAccounts(identity)).toBeNull();
  expect(getSyncedProviderAccountIds(identity)).toEqual([]);
  expect(getHasLinkedAccounts(identity)).toBe(false);
  expect(getLatestAccountRefreshTime(identity)).toBeUndefined();
  expect(getDaysSinceLastSync(identity)).toBeUndefined();
  // An account that can't be found counts as hidden.
  expect(isFinancialAccountHidden(identity, '1')).toBe(true);
  expect(getSumCreditCardBalances(identity)).toBe(0);
});

it('turns what the member owes negative', () => {
  const identity = identityWith({ profiles: { yodlee_profile: { sum_credit_card_balances: 1250.5, sum_debts: 0 } } });
  expect(getSumCreditCardBalances(identity)).toBe(-1250.5);
  // toBe tells 0 from -0, so simply negating a sum of 0 would fail here.
  expect(getSumDebts(identity)).toBe(0);
});

// How far a connection must have come depends on its provider: AUTHENTICATED is enough for 16441
// but not for 643. `as const` keeps the states as literals, so that they fit the type of `state`.
it.each([
  [643, 'ACTIVE', true],
  [643, 'AUTHENTICATED', false],
  [16441, 'AUTHENTICATED', true],
  [16441, 'ERROR', false],
] as const)('counts provider %s in state %s as linked: %s', (id, state, isLinked) => {
  expect(getHasLinkedAccounts(identityLinkedTo(linked('a', { state, provider: { id } }, [account])))).toBe(isLinked);
});

it('keeps lists the same object until the linked accounts change', () => {
  const syncing = linked('a', { state: 'LOGIN_IN_PROGRESS' }, [{ id: '1', last_refreshed: '2024-05-01T10:00:00Z' }]);
  const identity = identityLinkedTo(syncing);
  // A new identity object around the same linked accounts, as after an unrelated change of state.
  // The selectors must hand back the very same results, or whatever depends on them would be
  // computed again.
  const next = { ...identity, isSignedIn: true };
  expect(getProviderAccountsSyncingOrRefreshing(next)).toBe(getProviderAccountsSyncingOrRefreshing(identity));
  expect(getLatestAccountRefreshTime(next)).toBe(getLatestAccountRefreshTime(identity));
  // Equal content in a freshly built identity gives a new object: the cache goes by reference, not
  // by value.
  expect(getLatestAccountRefreshTime(identityLinkedTo(syncing))).not.toBe(getLatestAccountRefreshTime(identity));
});

it('lists each connection that needs the member once', () => {
  const identity = identityLinkedTo(
    linked('mfa', { state: 'MFA_REQUIRED' }),
    linked('fine', { state: 'ACTIVE' }, [account]),
    linked('error', { state: 'ERROR' }),
  );
  const ids = getProviderAccountsWithErrorsOrMfaRequired(identity).map((one) => one.provider_account_state.id);
  // Failed connections come before those that wait for a code, although 'mfa' was linked first.
  // The working one is left out.
  expect(ids).toEqual(['error', 'mfa']);
});

it('tells accounts that are ready from those that are not', () => {
  // A balance of 0 is deliberate: it is a known balance and must not be dropped as if it were
  // missing.
  const ready = { balance: 0, transactions_last_synced_at: true as const };
  const identity = identityLinkedTo(
    linked('a', { state: 'ACTIVE' }, [
      { id: 'ready', ...ready },
      { id: 'overdrawn', ...ready, balance: -25 },
    ]),
    linked('b', { state: 'ERROR' }, [{ id: 'failed', ...ready }]),
  );
  // The account at -25 is missing from both lists. 'failed' stays in this one, which doesn't look
  // at the state of the connection, and drops out of the next because its connection is in ERROR.
  expect(getAllAccountsWithBalances(identity).map(({ id }) => id)).toEqual(['ready', 'failed']);
  expect(getAllFullyActivatedAccounts(identity).map(({ id }) => id)).toEqual(['ready']);
});

it("shows an institution's own icon only where it is fit to be seen", () => {
  const bank = { yodlee_account_type: 'bank' };
  const provider = { favicon: 'https://bank.example/icon.png' };
  // All three connections have the same favicon and account type, so only the source and the
  // provider id can make the icons differ.
  const identity = identityLinkedTo(
    linked('a', { primary_source: 'PLAID', provider }, [{ id: 'plaid', ...bank }]),
    linked('b', { primary_source: 'YODLEE', provider }, [{ id: 'yodlee', ...bank }]),
    linked('c', { primary_source: 'YODLEE', provider, provider_id: 643 }, [{ id: 'known', ...bank }]),
  );
  const icons = getAccountsByTypeWithCustomIcons(identity, 'bank').map((one) => one.customProviderIcon);
  // The first source lets the favicon through, the second falls back to the generic icon for a
  // bank, and the third has an icon of its own under provider id 643, which wins over both.
  expect(icons).toEqual([
    provider.favicon,
    expect.stringContaining('/generic-bank.png'),
    expect.stringContaining('/chase-icon@2x.png'),
  ]);
  // This selector takes the favicon whatever the source, unlike the list above.
  expect(getBestProviderAccountIconByAccountId(identity, 'yodlee')).toBe(provider.favicon);
  expect(['plaid', 'yodlee', 'none'].map((id) => getIsRefreshSupportedForAccountId(identity, id))).toEqual([
    false,
    true,
    false,
  ]);
});

// Status codes are found in either shape of error, as text or as a number. A 500 is no login
// error; the 429 row also names its type in the body.
it.each([
  [{ yodleeError: { statusCode: '402' } }, true],
  [{ asyncError: { error: { resp: { statusCode: 422 } } } }, true],
  [{ asyncError: { error: { resp: { statusCode: 500 } } } }, false],
  [{ asyncError: { error: { resp: { statusCode: 429, body: { error: { type: 'TooManyRequestsError' } } } } } }, true],
  [{}, false],
])('tells from %j whether typing again may help', (error, isLoginError) => {
  expect(getIsYodleeLoginError(error)).toBe(isLoginError);
});
