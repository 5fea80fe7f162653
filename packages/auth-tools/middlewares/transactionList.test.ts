/*
 * Checks that the transaction list in the store ends up equal to what the sandbox holds, however
 * requests, replies and changes overlap. `start` builds a member with 600 rows and a link that
 * delays or loses messages, and gives back helpers to show a filter, scroll to the end and read
 * the truth from the server's side. The first test takes random steps from a fixed seed. The
 * others trace exact pages as offset, limit and whether they continue a list.
 */
import { ApolloLink, type FetchResult, fromPromise } from '@apollo/client';
import { institutionNamed } from 'sandbox/catalog/institutions';
import { ACCOUNT_KINDS, createAccount, createPortal, type Transaction } from 'sandbox/members/money';
import { createRandom } from 'sandbox/random';
import { readPath } from '@/boot/readPath';
import type { FinancialTransactionCategory } from '@/graphql/generated/schema';
import { createTestRequests } from '@/testing/createTestRequests';
import { createTestStore } from '@/testing/createTestStore';
import * as actions from '../actions';
import { createAsyncMiddleware, watchActions } from '../core';
import { addMonths, toDay } from '../days';
import { distrustTransactions } from '../distrustTransactions';
import { isSettledChange } from '../reducers/transactions';
import { getCanShowMoreTransactions, getTransactionsView } from '../selectors';
import type { TransactionsFilter, YodleeTransaction } from '../types';
import {
  transactionsBulkMiddleware,
  transactionsPaginationMiddleware,
  transactionsRecategorizationMiddleware,
} from './transactionList';

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-31T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

const CATEGORIES = ['GROCERIES', 'RESTAURANTS', 'HEALTH'] as const;
/**
 * 'constructor' and 'toString' are names that plain objects inherit. A lookup by merchant in such
 * an object would find a function where nothing was stored.
 */
const MERCHANTS = ['Green Basket', 'constructor', 'Tinker.com', 'Noodle Lane', 'toString'] as const;
const FILTERS = [
  {},
  ...CATEGORIES.map((category) => ({ category })),
  ...MERCHANTS.map((merchantName) => ({ merchantName })),
  { tag: 'ignored' },
] as const;

/** A member with 600 transactions. `travel` is called for each request and each reply, and says how long it takes. */
const start = async (travel: () => number = () => 50) => {
  const portal = createPortal(institutionNamed('First Harbor Bank'));
  const account = createAccount(portal, { ...ACCOUNT_KINDS.checking, name: 'Pay', balance: 100 });
  // Rows follow from their index: four to a day, newest first, with amounts in cents. Row 599
  // costs 15.99, lies 149 days back and has the last category and the last merchant. Each category
  // gets 200 rows and each merchant 120, so filtered lists run over several pages too.
  const transactions = Array.from({ length: 600 }, (_, index): Transaction => {
    const merchantName = MERCHANTS[index % 5] ?? '';
    return {
      id: `t${index}`,
      accountId: account.id,
      amount: 1000 + index,
      type: 'DEBIT',
      category: CATEGORIES[index % 3] ?? '',
      merchantName,
      description: merchantName,
      date: new Date(Date.now() - Math.floor(index / 4) * 86_400_000).toISOString(),
      currency: 'USD',
      isPending: false,
      isHidden: false,
    };
  });
  // `onServer` reads this same object later, so the comparison counts on the sandbox making its
  // changes in it.
  const money = { portals: [portal], accounts: [account], transactions };
  const { apolloClient, operations } = createTestRequests({ member: { money } });
  const store = createTestStore({ identity: { isSignedIn: true, current: { id: 'm1' } } }, [
    createAsyncMiddleware({ IdentitySDK: {} as never, identityApp: 'app', apolloClient }),
    transactionsPaginationMiddleware,
    transactionsBulkMiddleware,
    transactionsRecategorizationMiddleware,
    // The server may have made the change all the same.
    watchActions(({ action, dispatch }) => {
      const hasFailed = readPath(action.meta, 'asyncType') === 'fail';
      if (hasFailed && isSettledChange(action)) dispatch(distrustTransactions());
    }),
  ]);
  // Done before the slow link is put in place, so this read is neither delayed nor lost.
  await store.dispatch(actions.readYodleeProfile());

  // If `travel` throws, it does so inside the promise's executor, which turns it into a rejection
  // and so into a failed request.
  const wait = () => new Promise((resolve) => setTimeout(resolve, travel()));
  // The wait comes once on the way there and once on the way back. A failure in the first means
  // that the server never saw the request; in the second the change was made but its reply is
  // lost.
  const slowly = new ApolloLink((operation, forward) =>
    fromPromise(wait())
      .flatMap(() => forward(operation))
      .flatMap((reply) => fromPromise(wait().then((): FetchResult => reply))),
  );
  apolloClient.setLink(slowly.concat(apolloClient.link));

  const view = () => getTransactionsView(store.getState().identity);
  const canShowMore = () => getCanShowMoreTransactions(store.getState().identity);
  return {
    store,
    accountId: account.id,
    view,
    /** The pages asked for: [offset, limit, whether they continue a list]. */
    pages: () =>
      operations.flatMap(({ variables: { pagination } }) =>
        pagination ? [[pagination.offset, pagination.limit, !!pagination.resultSetToken]] : [],
      ),
    show: (filter: TransactionsFilter) => {
      store.dispatch(actions.setTransactionsFilter(filter, 2));
      store.dispatch(actions.getNextTransactionsPage());
    },
    scrollToEnd: async () => {
      // Gives requests that are still on their way time to end before the list is paged through.
      await jest.advanceTimersByTimeAsync(5000);
      // With 50 rows to a page, 600 rows need 12 pages. The limit of 20 leaves room for added rows
      // and ends the loop if the list never does.
      for (let page = 0; canShowMore() && page < 20; page += 1) {
        store.dispatch(actions.getNextTransactionsPage());
        await jest.advanceTimersByTimeAsync(2000);
      }
      // Rows become lines of text that are sorted, so the comparison covers contents and
      // duplicates but not the order on the screen.
      return view()
        .map((one) => `${one.id} ${one.amount} ${one.category} ${one.date} ${one.tags?.includes('ignored')}`)
        .sort();
    },
    onServer: ({ category, merchantName, tag }: TransactionsFilter) =>
      money.transactions
        .filter((one) => !tag || one.isHidden)
        .filter((one) => !category || one.category === category)
        .filter((one) => !merchantName || one.merchantName === merchantName)
        .map((one) => `${one.id} ${one.amount / 100} ${one.category} ${one.date.split('T')[0]} ${one.isHidden}`)
        .sort(),
  };
};

// The number seeds the random steps and delays, so a failing case can be run again with the same
// choices.
it.each([1, 2, 3])('loses nothing, whatever order changes, pages and replies come in (%i)', async (seed) => {
  const random = createRandom(seed);
  // One message in ten is lost. As a request has two ways to go, about 19 in 100 fail on one of
  // them.
  let isOffline = () => random.between(1, 10) === 1;
  const { store, accountId, view, show, scrollToEnd, onServer } = await start(() => {
    if (isOffline()) throw new Error('offline');
    // Delays this far apart let later requests overtake earlier ones.
    return random.between(5, 400);
  });
  const { dispatch } = store;
  // At most four months back, while the rows reach back 149 days, so a row that gets such a day
  // lands among the others and shifts those after it.
  const someDay = () => addMonths(toDay(), -random.between(0, 4));
  const edit = (one: YodleeTransaction, changes: object) => {
    const category = one.category as FinancialTransactionCategory;
    const { id: transactionId, amount, date, merchant_name: merchantName = '' } = one;
    const fields = { amount, category, date, merchantName: String(merchantName), type: 'DEBIT' as const };
    const previous = {
      previousAmount: amount,
      previousCategory: category,
      previousDate: date,
      previousMerchantName: fields.merchantName,
      previousType: 'DEBIT',
    };
    // `changes` comes last and overrides the new fields, while the previous values stay those of
    // the row as it is shown.
    dispatch(actions.editTransaction({ transactionId, ...fields, ...previous, ...changes }));
  };
  let filter: TransactionsFilter = {};
  const steps = [
    () => dispatch(actions.getNextTransactionsPage()),
    () => {
      // Kept outside the step, since the check after the loop needs the filter that was shown
      // last.
      filter = random.pick(FILTERS);
      show(filter);
    },
    ({ id }: YodleeTransaction) => dispatch(actions.deleteTransaction({ transactionId: id })),
    ({ id, tags }: YodleeTransaction) => {
      const isHidden = tags?.includes('ignored');
      const changeTag = isHidden ? actions.deleteTransactionTag : actions.createTransactionTag;
      dispatch(changeTag({ transactionId: id, tag: 'ignored' }));
    },
    ({ id, canonical_merchant_name: merchant, category }: YodleeTransaction) =>
      dispatch(
        actions.createMerchantCategoryRule({
          transactionId: id,
          canonicalMerchantName: merchant ?? '',
          category: random.pick(CATEGORIES),
          previousCategory: category ?? '',
        }),
      ),
    (one: YodleeTransaction) => edit(one, { date: someDay() }),
    (one: YodleeTransaction) => edit(one, { amount: random.between(1, 99) }),
    (one: YodleeTransaction) => edit(one, { category: random.pick(CATEGORIES) }),
    (one: YodleeTransaction) => edit(one, { merchantName: random.pick(MERCHANTS) }),
    () =>
      dispatch(
        actions.createTransaction({
          accountId,
          amount: 5,
          category: random.pick(CATEGORIES),
          date: someDay(),
          merchantName: random.pick(MERCHANTS),
          type: 'DEBIT',
        }),
      ),
    () => {
      dispatch(actions.resetTransactions());
      dispatch(actions.getNextTransactionsPage());
    },
  ] as const;

  show(filter);
  for (let count = 0; count < 40; count += 1) {
    // A pause is at most 500 milliseconds and a round trip up to 800, so steps often fall while
    // something is still on its way.
    await jest.advanceTimersByTimeAsync(random.between(0, 500));
    const one = view()[random.between(0, view().length - 1)];
    // An empty list gives no row, and the round then does nothing but wait.
    if (one) random.pick(steps)(one);
  }
  // From here on messages arrive, so a difference in the lists can't be blamed on a lost page.
  isOffline = () => false;

  expect(await scrollToEnd()).toEqual(onServer(filter));
  // Goes through all the filters, because lists seen earlier may be kept and must have taken in
  // the changes as well.
  for (const next of FILTERS) {
    show(next);
    expect(await scrollToEnd()).toEqual(onServer(next));
  }
});

it('asks for no more than the list lacks', async () => {
  const { store, view, pages, show } = await start();
  const { dispatch } = store;
  const settle = () => jest.advanceTimersByTimeAsync(1000);

  dispatch(actions.getTransactionsBulkStart(70, {}));
  await settle();
  show({});
  // 70 rows are loaded but 50 are shown, and showing them takes no further request.
  expect([view().length, pages()]).toEqual([50, [[0, 70, false]]]);
  dispatch(actions.getNextTransactionsPage());
  await settle();
  // The next page needs 100 rows. As 70 are there, the request asks for the 30 that lack and
  // continues the same list.
  expect([view().length, pages()[1]]).toEqual([100, [70, 30, true]]);

  // The list grows on when the phone's clock is set back.
  jest.setSystemTime(Date.now() - 3_600_000);
  dispatch(actions.getTransactionsBulkStart(1200, {}));
  await settle();
  // 1200 rows wanted and 100 at hand leave 1100 to ask for, in pages of at most 500. The first
  // brings rows 100 to 599, the second finds none, and so no third follows.
  expect([view().length, pages().slice(2)]).toEqual([
    600,
    [
      [100, 500, true],
      [600, 500, true],
    ],
  ]);
});

it('begins anew when rows may have changed places, and shows as many as before', async () => {
  const { store, accountId, view, pages, show } = await start();
  show({});
  await jest.advanceTimersByTimeAsync(1000);
  const fields = { amount: 5, category: 'HEALTH', merchantName: 'Corner Drugstore', type: 'DEBIT' } as const;
  // The four rows of 31 March come before this one, so it lands inside the first page and moves
  // the rest down. Offsets counted before no longer fit, hence the second request from 0 without a
  // token.
  store.dispatch(actions.createTransaction({ accountId, ...fields, date: '2026-03-30' }));
  await jest.advanceTimersByTimeAsync(1000);
  expect(pages()).toEqual([
    [0, 50, false],
    [0, 50, false],
  ]);
  expect(view()).toHaveLength(50);
  // This merchant is not among those of the 600 rows, so a second hit would mean that the new row
  // is in the list twice.
  expect(view().filter((one) => one.merchant_name === 'Corner Drugstore')).toHaveLength(1);

  // A page that failed before the change is asked for once more when the member has gone on.
  store.dispatch(actions.getNextTransactionsPage());
  await jest.advanceTimersByTimeAsync(1000);
  // Asks with the revision from before the change. Whatever comes of it, the two pages already
  // shown must not shrink to one.
  store.dispatch(actions.getTransactions({ filter: {}, offset: 0, limit: 50, revision: 0 }));
  await jest.advanceTimersByTimeAsync(1000);
  expect(view().length).toBeGreaterThanOrEqual(100);
});

it('shows the page that the member has asked for, though the list is begun anew meanwhile', async () => {
  const { store, view, show } = await start();
  show({});
  await jest.advanceTimersByTimeAsync(1000);
  store.dispatch(actions.getNextTransactionsPage());
  await jest.advanceTimersByTimeAsync(50);
  // After 50 milliseconds the request for the second page has just reached the server, and its
  // reply is still to come. The new list has to hold both pages, not just the 50 rows shown until
  // then.
  store.dispatch(distrustTransactions());
  await jest.advanceTimersByTimeAsync(1000);
  expect(view()).toHaveLength(100);
});
