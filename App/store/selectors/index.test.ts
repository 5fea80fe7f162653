/*
 * Guards against selectors that return a new object on each call. A store is filled with a card,
 * an address and a linked account, so that selectors have something to build from. Each exported
 * selector that isn't excepted is then called twice on the same source, and `Object.is` compares
 * the results.
 */
import * as linkedAccounts from 'auth-tools/linkedAccounts';
import * as member from 'auth-tools/selectors';
import { createTestStore } from '@/testing/createTestStore';
import * as selectors from '.';

const card = { open_closed: 'Open', account_type: 'Revolving', current_balance: 1234.4 } as never;
const profiles = {
  tu_credit_report_profile: { tradelines: [card], current_address: { city: 'Reno' } },
  yodlee_profile: { provider_accounts: [{ provider_account_state: { id: 'portal' }, accounts: [{ id: 'a' }] }] },
};

/** They take neither state nor identity, or a list beside it. */
const OTHERS = new Set([
  ...Object.keys(linkedAccounts),
  'getAccountNameProperties',
  'getAccountsForDebtAPI',
  'getDataFromFlowState',
  'getDismissButtonOptions',
  'getHasPendingRequestsForActionNames',
  'getYodleeFieldsArrayFromFormState',
  'isAnyRequestPending',
]);

/** A screen draws again whenever a selector hands it another object. */
it('hands back the same object for the same state', () => {
  const state = createTestStore({ identity: { profiles } }).getState();
  // Names that start with `make` are skipped, as those factories return a new function by design.
  // 'any' fills the second parameter for selectors that take a key. Collecting the names makes a
  // failure show which selectors caused it.
  const findRestless = (all: object, source: unknown) =>
    Object.entries(all)
      .filter(([name, selector]) => typeof selector === 'function' && !name.startsWith('make') && !OTHERS.has(name))
      .filter(([, selector]) => !Object.is(selector(source, 'any'), selector(source, 'any')))
      .map(([name]) => name);
  // This module's selectors get the whole state, those of the library only the identity slice.
  expect([findRestless(selectors, state), findRestless(member, state.identity)]).toEqual([[], []]);
});
