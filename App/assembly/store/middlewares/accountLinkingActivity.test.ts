/*
 * Drives the middleware through a test store and checks what it leaves behind: ids in
 * `providerActivityRecords` and toasts in `Navigation`. `start` seeds the linked accounts and
 * `read` plays the server's next answer, so that news is found by comparing the state before and
 * after it. The last test uses the same kind of store to check the selector that picks a toast
 * from the state.
 */
import { deleteProviderAccount, loginToProvider, readYodleeProfile } from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import type { ProviderAccount } from 'auth-tools/types';
import { Navigation } from 'shell/navigation';
import { fakeNavigation } from 'shell/navigation/fake';
import { provideStore } from '@/boot/getStore';
import { getAccountLinkingToastType } from '@/fsm/selectors/linkingToasts';
import {
  addLocalData,
  appLaunched,
  notifyProviderAccountActivity,
  rootSettled,
  setIsOnboardingFsmComplete,
} from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { untilCalm } from '@/testing/untilCalm';
import { accountLinkingActivityMiddleware } from './accountLinkingActivity';

fakeNavigation();

const connect = (provider_id: number, state: object): ProviderAccount => ({
  accounts: [{ id: `account ${provider_id}` }],
  provider_account_state: { id: `portal ${provider_id}`, provider_id, ...state },
});
const ACTIVE = { state: 'ACTIVE' };
const PENDING = { state: 'LOGIN_IN_PROGRESS' };
const REFRESHING = { ...PENDING, is_refreshing: true };
const FAILED = { state: 'ERROR', error_priority: 'HIGH_PRIORITY' };

const start = (...provider_accounts: ProviderAccount[]) => {
  const store = createTestStore({ identity: { profiles: { yodlee_profile: { provider_accounts } } } }, [
    accountLinkingActivityMiddleware,
  ]);
  // Each test provides its own store, so whatever asks for the current one gets the one under
  // test.
  provideStore(() => store);
  const dispatch = (action: Action, more: object = {}) => store.dispatch({ ...action, ...more } as Action);
  return {
    ...store,
    dispatch,
    read: (...accounts: ProviderAccount[]) =>
      dispatch(readYodleeProfile.success(), { payload: { data: { provider_accounts: accounts } }, meta: {} }),
    records: () => store.getState().statusActivity.providerActivityRecords,
  };
};

const takeToasts = async () => {
  // Toasts are shown asynchronously, and reading sooner could miss them. Dismissing them
  // afterwards leaves none for the next check.
  await untilCalm();
  const types = Navigation.toast.findBy(() => true).map(({ type }) => type);
  await Navigation.toast.dismissAll();
  return types;
};

it('tells of institutions that were linked or refreshed, until the member has seen it', async () => {
  const { read, records } = start(connect(1, PENDING), connect(2, PENDING), connect(3, REFRESHING));
  read(connect(1, ACTIVE), connect(2, PENDING), connect(3, REFRESHING));
  read(connect(1, ACTIVE), connect(2, ACTIVE), connect(3, REFRESHING));
  // The first read moves 1 from pending to active and records [1]; the second puts 2 in front of
  // it. Two requests for one type leave a single toast.
  expect(records()).toEqual({ 'recently-activated-account-linking': [2, 1] });
  expect(await takeToasts()).toEqual(['account_linking_recently_activated_account']);

  read(connect(1, ACTIVE), connect(2, ACTIVE), connect(3, ACTIVE));
  // The first list was emptied as its toast was shown and dismissed in between, though its key
  // stays. 3 was refreshing, so turning active counts as a refresh and not as a new link.
  expect(records()).toEqual({
    'recently-activated-account-linking': [],
    'recently-refreshed-provider-account': [3],
  });
  expect(await takeToasts()).toEqual(['account_linking_recently_refreshed_account']);
});

it('tells of a removed institution and forgets what the member had waved away', async () => {
  const { dispatch, records } = start(connect(1, FAILED), connect(2, FAILED));
  dispatch(notifyProviderAccountActivity('dismissed-account-linking-error'));
  expect(records()).toEqual({ 'dismissed-account-linking-error': [1, 2] });

  // The start of the deletion drops 1 from the dismissed list, found by its state id `portal 1`;
  // the success, where 1 is missing from the profile, records it as deleted.
  const meta = { providerAccountStateId: 'portal 1' };
  dispatch(deleteProviderAccount.start(), { meta });
  const yodlee_profile = { provider_accounts: [connect(2, FAILED)] };
  dispatch(deleteProviderAccount.success(), { meta, payload: { yodlee_profile } });
  expect(records()).toEqual({
    'dismissed-account-linking-error': [2],
    'recently-deleted-provider-account': [1],
  });
  expect(await takeToasts()).toEqual(['account_linking_recently_deleted_account']);

  // The text '2' must match the recorded number 2.
  dispatch(loginToProvider.start(), { meta: { providerId: '2' } });
  expect(records()['dismissed-account-linking-error']).toEqual([]);
});

it('has a toast for failures and logins, once the member is in the app', () => {
  const { dispatch, getState } = start(connect(1, FAILED));
  const toastType = () => getAccountLinkingToastType(getState());
  dispatch(appLaunched());
  dispatch(setIsOnboardingFsmComplete(true));
  dispatch(rootSettled('tabs'));
  // A startup answer that is a minute old holds the toast back; a fresh one lets the failure of
  // institution 1 show.
  dispatch(addLocalData('startupQueryResultLastFetchedTimestamp', Date.now() - 60_000));
  expect(toastType()).toBeUndefined();
  dispatch(addLocalData('startupQueryResultLastFetchedTimestamp', Date.now()));
  expect(toastType()).toBe('account_linking_error_account');

  // Both logins are for provider 5 and differ in `asyncId` alone, so the plural toast counts
  // attempts and not institutions.
  const login = (asyncId: string) =>
    dispatch(loginToProvider.start(), { meta: { providerId: 5, asyncType: 'start', asyncId } });
  login('a');
  expect(toastType()).toBe('account_linking_authenticating_single_account');
  login('b');
  expect(toastType()).toBe('account_linking_authenticating_multiple_accounts');
  dispatch(rootSettled('single'));
  expect(toastType()).toBeUndefined();
});
