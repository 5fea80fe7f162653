/*
 * Checks what is read again after a change, a failure or an absence, by running the rereadFigures
 * middleware against a test server. A test sets the server's answers with answerWith, moves the
 * fake clock with pass and looks at the operation names from takeNames. Taking the names also
 * discards them, so a bare call marks the point from which a test counts. The store and the client
 * are made once and not rebuilt between tests, so the order of the tests can matter.
 */
import { useQuery } from '@apollo/client';
import { renderHook } from '@testing-library/react-native';
import {
  getCategoryWindowRollups,
  getNextTransactionsPage,
  getTransactionsCashFlowMonthly,
  readYodleeProfile,
  refreshTUCreditProfile,
  softSignout,
} from 'auth-tools/actions';
import { createAsyncMiddleware } from 'auth-tools/core';
import {
  transactionsBulkMiddleware,
  transactionsPaginationMiddleware,
  transactionsRecategorizationMiddleware,
} from 'auth-tools/middlewares';
import { getTransactionsView } from 'auth-tools/selectors';
import { findMember } from 'sandbox/members/directory';
import { provideStore } from '@/boot/getStore';
import { rereadStartupData } from '@/features/session';
import { getApolloClient } from '@/graphql/client';
import {
  FetchCashFlowHistoryDocument,
  GetCashFlowRemainingDocument,
  GetUserInsightsDocument,
  UpdateFinancialTransactionVisibilityDocument,
} from '@/graphql/generated/operations';
import { createRestResource, ServiceSDK } from '@/sdk/http';
import { provideSession } from '@/sdk/session';
import { createTestStore } from '@/testing/createTestStore';
import { startTestServer } from '@/testing/startTestServer';
import { rereadFiguresMiddleware } from './rereadFigures';

const server = startTestServer();
const client = getApolloClient();
/**
 * The monthly cash flow is read through this stub and not from the test server, so its repeats are
 * counted here.
 */
const getMonths = jest.fn(async () => ({}));
const IdentitySDK = {
  ACCOUNT_TYPES: {},
  TRANSACTION_TAGS: {},
  TRANSACTION_STATUS: {},
  Yodlee: { getTransactionsCashFlowMonthly: getMonths },
} as never;
/**
 * The middleware under test stands before the async one, because it hangs its failure handling on
 * the promise that next returns.
 */
const store = createTestStore({ identity: { isSignedIn: true, current: { id: 'member-1' } } }, [
  rereadFiguresMiddleware,
  createAsyncMiddleware({ IdentitySDK, identityApp: 'app', apolloClient: client }),
  transactionsPaginationMiddleware,
  transactionsBulkMiddleware,
  transactionsRecategorizationMiddleware,
]);
provideStore(() => store);

/**
 * As an answer, this is a connection that broke: the request fails without anyone knowing whether
 * the server carried it out.
 */
const LOST = new TypeError('Network request failed');
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(1000 * seconds);
const ask = () => client.query({ query: GetCashFlowRemainingDocument, variables: { currentDate: '2026-03-01' } });
const transactionId = findMember('sam@quillhaven.test')?.money.transactions[0].id ?? '';
const hide = (isHidden: boolean) =>
  client.mutate({
    mutation: UpdateFinancialTransactionVisibilityDocument,
    variables: { transactionId, isHidden },
  });

beforeEach(() => {
  // These two stay real, so that work waiting on them goes on while the fake clock stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  server.answerWith(() => undefined);
});
afterEach(() => jest.useRealTimers());

it('asks again for what failed as soon as the server answers anything', async () => {
  const getBanks = () => store.getState().identity.profiles.yodlee_profile?.provider_accounts;
  server.answerWith(() => LOST);
  store.dispatch(readYodleeProfile()).catch(() => {});
  // Every answer in this minute is a lost connection, so the read stays outstanding however often
  // it is tried.
  await pass(60);
  expect(getBanks()).toBeUndefined();

  server.answerWith(() => undefined);
  // An unrelated query is enough: its answer shows that the server can be reached, and that sets
  // off the outstanding read.
  await ask();
  await pass(5);
  expect(getBanks()).toHaveLength(2);
});

describe('what a screen watches', () => {
  const INSIGHTS = 'GetUserInsights';
  const HISTORY = 'FetchCashFlowHistory';
  const variables = { currentDate: '2026-03-01', numPreviousMonthsToInclude: 5 };
  // Both queries stay watched until the hook is unmounted, so each test unmounts it to keep them
  // from asking in later ones.
  const watch = () =>
    renderHook(() => {
      useQuery(GetUserInsightsDocument, { client, fetchPolicy: 'cache-and-network' });
      useQuery(FetchCashFlowHistoryDocument, { client, fetchPolicy: 'cache-and-network', variables });
    });

  it('follows each change, also after it has failed once', async () => {
    server.answerWith(() => LOST);
    const watching = watch();
    await pass(60);
    server.answerWith(() => undefined);
    server.takeNames();
    await hide(true);
    await pass(5);
    expect(server.takeNames()).toEqual(expect.arrayContaining([INSIGHTS, HISTORY]));
    // A second change shows that the first reread did not use up the watching.
    await hide(false);
    await pass(5);
    expect(server.takeNames()).toEqual(expect.arrayContaining([INSIGHTS, HISTORY]));
    watching.unmount();
  });

  it('is read again with all else when nobody knows how a change has ended', async () => {
    const watching = watch();
    // This puts the request among those the middleware remembers, and is the first of the two
    // calls to getMonths expected below.
    store.dispatch(getTransactionsCashFlowMonthly({ dayInStartMonth: '2026-02-01', dayInEndMonth: '2026-03-01' }));
    await pass(5);
    server.takeNames();
    // Only the change itself is lost. The rereads that follow get their answers.
    server.answerWith(({ operationName }) =>
      operationName === 'UpdateFinancialTransactionVisibility' ? LOST : undefined,
    );
    // Both run together, since the change may need the clock to move before it settles.
    await Promise.all([hide(true).catch(() => {}), pass(5)]);
    expect(server.takeNames()).toEqual(expect.arrayContaining([INSIGHTS, 'GetFinancialDataProfileForUser', 'Startup']));
    expect(getMonths).toHaveBeenCalledTimes(2);
    watching.unmount();
  });
});

it('reads the start-up data alone when that tells how a request has ended', async () => {
  const watching = renderHook(() => useQuery(GetUserInsightsDocument, { client, fetchPolicy: 'cache-and-network' }));
  await pass(5);
  server.takeNames();
  // A refresh of the credit profile that is lost leads to the start-up data alone, so the watched
  // insights must not be asked for.
  server.answerWith(({ operationName }) => (operationName === 'RefreshCreditProfile' ? LOST : undefined));
  store.dispatch(refreshTUCreditProfile()).catch(() => {});
  await pass(5);
  const names = server.takeNames();
  expect(names).toContain('Startup');
  expect(names).not.toContain('GetUserInsights');
  watching.unmount();
});

it('asks no more for the sums up to yesterday', async () => {
  const askFor = (endDate: string) => store.dispatch(getCategoryWindowRollups({ startDate: '2027-01-01', endDate }));
  const CATEGORIES = 'GetFinancialTransactionsTopCategoriesBySpending';
  jest.setSystemTime(new Date(2027, 0, 13, 9));
  // Both are asked on the 13th, but only the first period ends on that day.
  await Promise.all([askFor('2027-01-13'), askFor('2027-01-31'), pass(5)]);
  jest.setSystemTime(new Date(2027, 0, 14, 9));
  await Promise.all([askFor('2027-01-14'), pass(5)]);
  server.takeNames();
  server.answerWith(({ operationName }) =>
    operationName === 'UpdateFinancialTransactionVisibility' ? LOST : undefined,
  );
  await Promise.all([hide(true).catch(() => {}), pass(5)]);
  // Three periods were asked. The one asked on the 13th and ending on the 13th is dropped, as its
  // last day is the day of asking and that day is over. The one up to the 31st ends on another
  // day, and the one up to the 14th was asked today, so these two are repeated.
  expect(server.takeNames().filter((name) => name === CATEGORIES)).toHaveLength(2);
});

it('lists what the bank has brought while the member was away, and after an hour also what another phone has changed', async () => {
  const transactions = findMember('sam@quillhaven.test')?.money.transactions ?? [];
  const portals = findMember('sam@quillhaven.test')?.money.portals ?? [];
  const comeBack = async (minutes: number) => {
    // Setting the time fires no timers, much as if the app had been asleep meanwhile.
    jest.setSystemTime(Date.now() + 60_000 * minutes);
    await Promise.all([rereadStartupData(), pass(5)]);
    // The second wait is for requests that the start-up answer has set off.
    await pass(5);
    return getTransactionsView(store.getState().identity).map(({ id, amount }) => [id, amount]);
  };
  await comeBack(0);
  store.dispatch(getNextTransactionsPage());
  const [first] = await comeBack(0);

  transactions.unshift({ ...transactions[0], id: 'news', amount: 500 });
  // The later refresh time is what counts as news. Without it, a return after one minute would
  // leave the list as it was.
  portals[0].lastRefreshedAt = new Date().toISOString();
  expect((await comeBack(1)).slice(0, 2)).toEqual([['news', 5], first]);

  // The refresh time stays the same here, so only the passing of an hour can bring this change to
  // light.
  transactions[0].amount = 700;
  // The hour counts from the return that brought the news: 50 minutes are too few and 5 stays,
  // then 10 more complete it and 7 arrives. The server's 700 is listed as 7.
  expect((await comeBack(50))[0]).toEqual(['news', 5]);
  expect((await comeBack(10))[0]).toEqual(['news', 7]);
});

it('asks for nothing when the member who made the change has left', async () => {
  provideSession({ check: async () => false, ensureCsrfToken: async () => {} });
  // The member leaves before the failure is known, so by the time the change is reported as
  // uncertain there is no current member to read for.
  const nets = async () => {
    store.dispatch(softSignout());
    throw LOST;
  };
  const bills = createRestResource(ServiceSDK({ nets }), (path) => `https://api.test/${path}`);
  server.takeNames();
  await bills.put('bills/1', {}, undefined, { hasFigures: true }).catch(() => {});
  // A whole minute passes, so that a late repeat would be noticed, too.
  await pass(60);
  expect(server.takeNames()).toEqual([]);
});
