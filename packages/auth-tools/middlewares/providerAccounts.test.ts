/*
 * Runs the polling, refresh and reload middleware together against the sandbox, with fake timers
 * so that each poll falls on a known millisecond. `startWith` signs a member in, records the
 * dispatched actions and makes the first read, which is why the counts of reads begin at 1. The
 * tests then move the clock and compare how often the profile was read and the transactions were
 * fetched again. `delayAnswers` holds replies back, to make requests overlap.
 */
import { ApolloLink, type FetchResult, fromPromise } from '@apollo/client';
import { institutionNamed } from 'sandbox/catalog/institutions';
import { ACCOUNT_KINDS, createAccount, createPortal, type Portal } from 'sandbox/members/money';
import type { AppMiddleware } from '@/store/state';
import { createTestRequests } from '@/testing/createTestRequests';
import { createTestStore } from '@/testing/createTestStore';
import {
  deleteProviderAccount,
  getCategoryWindowRollups,
  readYodleeProfile,
  requestIdentity,
  softSignout,
} from '../actions';
import { type Action, createAsyncMiddleware } from '../core';
import { getProviderAccountByProviderAccountStateId } from '../selectors';
import type { ProviderAccount } from '../types';
import { createProviderAccountStateMiddleware } from './polling';
import { createProviderAccountsRefreshMiddleware, providerAccountsMiddleware } from './providerAccounts';

/**
 * Months count from 0, so this is noon on 31 March, in local time. The month's first and last day
 * expected further down follow from it.
 */
const START = new Date(2026, 2, 31, 12).getTime();
beforeEach(() => jest.useFakeTimers({ now: START }));
afterEach(() => jest.useRealTimers());

const yodlee = institutionNamed('First Harbor Bank');
const plaid = institutionNamed('Juniper Credit Union');

/** A signed-in member whose requests the sandbox answers. */
const startWith = async (...portals: Portal[]) => {
  const accounts = portals.map((one) => createAccount(one, { ...ACCOUNT_KINDS.checking, name: 'Pay', balance: 100 }));
  const { apolloClient, operations } = createTestRequests({
    member: { money: { portals, accounts, transactions: [] } },
  });
  const dispatched: Action[] = [];
  const record: AppMiddleware = () => (next) => (action) => {
    dispatched.push(action);
    return next(action);
  };
  // `record` stands ahead of the others and notes an action before passing it on. What the
  // middleware dispatch themselves goes through the whole chain too, so it is counted as well.
  const store = createTestStore({ identity: { isSignedIn: true, current: { id: 'm1' } } }, [
    record,
    createAsyncMiddleware({ IdentitySDK: {} as never, identityApp: 'app', apolloClient }),
    createProviderAccountStateMiddleware(),
    createProviderAccountsRefreshMiddleware({ shouldAutoRefreshOnlyOnProfileRead: true }),
    providerAccountsMiddleware,
  ]);
  await store.dispatch(readYodleeProfile());
  const count = (name: string) => dispatched.filter(({ type }) => type === name).length;
  return {
    store,
    apolloClient,
    operations,
    // Counts requests that were really begun, by their START action. A poll that is skipped leaves
    // no trace here.
    countReads: () => count('START_readYodleeProfile'),
    countRefetches: () => count('START_getCashFlowProjection'),
    stateOf: ({ id }: Portal) =>
      getProviderAccountByProviderAccountStateId(store.getState().identity, id)?.provider_account_state.state,
  };
};

/**
 * Delays replies, not requests: the sandbox answers at once, and the answer is then held back. A
 * late reply therefore shows the state of things at the time of asking. Requests made before this
 * call are not slowed.
 */
const delayAnswers = (
  client: Awaited<ReturnType<typeof startWith>>['apolloClient'],
  getTime: (operationName: string) => number | undefined,
) => {
  const slowly = new ApolloLink((operation, forward) =>
    forward(operation).flatMap((reply) => {
      const time = getTime(operation.operationName);
      return fromPromise(new Promise<FetchResult>((resolve) => setTimeout(resolve, time, reply)));
    }),
  );
  client.setLink(slowly.concat(client.link));
};

it.each([
  ['Yodlee', yodlee],
  ['Plaid', plaid],
])('follows two new connections of %s until their accounts are there', async (_, institution) => {
  // The accounts of `soon` are there after 7 seconds and those of `later` after 13. With a poll
  // every 4 seconds, the reads at 8 and 16 seconds are the first to see them.
  const soon = createPortal(institution, { syncingUntil: START + 7000 });
  const later = createPortal(institution, { syncingUntil: START + 13_000 });
  const { countReads, countRefetches, operations, stateOf } = await startWith(soon, later);
  expect([stateOf(soon), stateOf(later), countReads()]).toEqual(['LOGIN_IN_PROGRESS', 'LOGIN_IN_PROGRESS', 1]);

  await jest.advanceTimersByTimeAsync(3999);
  expect(countReads()).toBe(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(countReads()).toBe(2);

  await jest.advanceTimersByTimeAsync(4100);
  // At 8.1 seconds `soon` is active but its transactions are still to come, so nothing is fetched
  // again yet.
  expect([stateOf(soon), stateOf(later), countRefetches()]).toEqual(['ACTIVE', 'LOGIN_IN_PROGRESS', 0]);

  // The transactions of each come six seconds after its accounts.
  await jest.advanceTimersByTimeAsync(8100);
  // The clock stands at 16.2 seconds. The transactions of `soon` came at 13, after the poll at 12,
  // so the poll at 16 finds them.
  expect([stateOf(later), countRefetches()]).toEqual(['ACTIVE', 1]);
  expect(operations.find(({ operationName }) => /TopMerchants/.test(operationName))?.variables).toMatchObject({
    dateInTargetStartMonth: '2026-03-01',
    dateInTargetEndMonth: '2026-03-31',
  });

  await jest.advanceTimersByTimeAsync(4100);
  // The transactions of `later` came at 19 seconds and the poll at 20 found them. Nothing is in
  // motion after that, so the count of reads must stand still for the next minute.
  expect(countRefetches()).toBe(2);
  const reads = countReads();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(countReads()).toBe(reads);
});

it('asks less often after eight polls, and no more after a sign-out', async () => {
  const { store, countReads, countRefetches } = await startWith(
    createPortal(plaid, { syncingUntil: START + 3_600_000 }),
  );
  // Eight polls 4 seconds apart end at 32 seconds, which makes nine reads with the first. The
  // ninth poll waits four times as long, until 48 seconds: at 47.5 there is still none, at 48.5
  // there is.
  await jest.advanceTimersByTimeAsync(8 * 4000 + 500);
  expect(countReads()).toBe(9);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(countReads()).toBe(9);
  await jest.advanceTimersByTimeAsync(1000);
  expect(countReads()).toBe(10);

  store.dispatch(softSignout());
  await jest.advanceTimersByTimeAsync(60_000);
  // Signing out empties the list, which must not pass for a change that calls for the transactions
  // again.
  expect([countReads(), countRefetches()]).toEqual([10, 0]);
});

it('waits for an answer that is on its way in place of asking again', async () => {
  const { store, apolloClient, countReads } = await startWith(createPortal(plaid, { syncingUntil: START + 3_600_000 }));
  delayAnswers(apolloClient, () => 2000);
  await jest.advanceTimersByTimeAsync(3000);
  // This read runs from 3 to 5 seconds, so the poll due at 4 finds it pending and skips its turn.
  // The next poll comes at 8 seconds, which is why there are two reads at 7 and three at 9.
  store.dispatch(readYodleeProfile());
  await jest.advanceTimersByTimeAsync(4000);
  expect(countReads()).toBe(2);
  await jest.advanceTimersByTimeAsync(2000);
  expect(countReads()).toBe(3);
});

it('asks once for what is left when an institution is unlinked, and believes no older answer', async () => {
  const [gone, left] = [createPortal(yodlee), createPortal(plaid)];
  const { store, apolloClient, countReads, countRefetches, stateOf } = await startWith(gone, left);
  // The read made before the unlinking takes 5 seconds, the one after it 100 milliseconds. The
  // older answer, which still holds the unlinked institution, thus arrives last and must be
  // ignored.
  const arrivals = [5000, 100, 100];
  delayAnswers(apolloClient, (name) => (name === 'GetFinancialDataProfileForUser' ? arrivals.shift() : 0));

  store.dispatch(readYodleeProfile());
  await jest.advanceTimersByTimeAsync(50);
  store.dispatch(deleteProviderAccount({ providerAccountStateId: gone.id }));
  await jest.advanceTimersByTimeAsync(50);
  expect([stateOf(gone), stateOf(left)]).toEqual([undefined, 'ACTIVE']);
  await jest.advanceTimersByTimeAsync(60_000);
  // The three reads are the first one, the one by hand and the one that the unlinking sets off.
  // The transactions are fetched again for the unlinking alone, not for the answers that follow.
  expect([stateOf(gone), stateOf(left), countReads(), countRefetches()]).toEqual([undefined, 'ACTIVE', 3, 1]);
});

it('refreshes a connection that is due, once: a failure is not tried again', async () => {
  const portal = createPortal(yodlee, { lastRefreshedAt: new Date(START).toISOString() });
  const { store, operations } = await startWith(portal);
  const connection = () => getProviderAccountByProviderAccountStateId(store.getState().identity, portal.id);
  // A copy of the real connection with its state replaced, so that the id is one the sandbox
  // knows.
  const due: ProviderAccount = {
    ...connection(),
    provider_account_state: { id: portal.id, state: 'ERROR', auto_refresh_required: true, is_refreshable: true },
  };
  const readIdentity = () =>
    store.dispatch(
      requestIdentity.success({
        payload: { identity: { id: 'm1', profiles: { yodlee_profile: { provider_accounts: [due] } } } },
      }),
    );

  // The refresh is dispatched while this action is still being handled, so the state shows it
  // without any time passing.
  readIdentity();
  expect(connection()?.provider_account_state).toMatchObject({ state: 'LOGIN_IN_PROGRESS', is_refreshing: true });
  await jest.advanceTimersByTimeAsync(100);
  expect(connection()?.provider_account_state).toMatchObject({ state: 'ERROR', is_refreshing: false });
  // The same connection is reported as due again, yet the count of mutations has to stay at one.
  readIdentity();
  await jest.advanceTimersByTimeAsync(100);
  expect(operations.filter(({ operationName }) => operationName === 'RefreshFinancialPortalMutation')).toHaveLength(1);
});

it('reads the sums that a screen has asked for again, once the transactions are there', async () => {
  const { store, operations } = await startWith(createPortal(yodlee, { syncingUntil: START + 1000 }));
  // This range starts on the 2nd, which tells its requests apart from those for the whole month,
  // which start on the 1st.
  await store.dispatch(getCategoryWindowRollups({ startDate: '2026-03-02', endDate: '2026-03-31' }));
  await jest.advanceTimersByTimeAsync(20_000);
  // One request comes from the screen and one from the reload. The poll at 4 seconds sees the
  // accounts, and the one at 8 finds the transactions that came at 7.
  expect(operations.filter(({ variables }) => variables?.dateInTargetStartMonth === '2026-03-02')).toHaveLength(2);
});
