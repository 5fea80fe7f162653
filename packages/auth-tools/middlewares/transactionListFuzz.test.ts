/*
 * Drives the three list middlewares with random scrolling, filtering and editing over a slow
 * connection that sometimes fails, and checks that the list ends up equal to the sandbox member's
 * data. `start` builds the member, the store and an Apollo link that delays requests and replies;
 * each seeded run then takes 40 steps without waiting for their answers. Once failures are
 * switched off, `showAll` pages to the end, and its result must match `onServer` for the last
 * filter and then for each filter in turn. Timers are fake, so a delayed reply arrives only when
 * the test advances the clock.
 */
import { ApolloLink, type FetchResult, fromPromise } from '@apollo/client';
import { institutionNamed } from 'sandbox/catalog/institutions';
import { ACCOUNT_KINDS, createAccount, createPortal, type Transaction } from 'sandbox/members/money';
import { createRandom } from 'sandbox/random';
import type { FinancialTransactionCategory } from '@/graphql/generated/schema';
import { createTestStore } from '@/store/createTestStore';
import * as actions from '../actions';
import { createTestRequests } from '../actions/testRequests';
import { createAsyncMiddleware } from '../core';
import { addMonths, toDay } from '../days';
import { getCanShowMoreTransactions, getTransactionsView } from '../linkedAccounts';
import type { TransactionsFilter, YodleeTransaction } from '../types';
import {
  transactionsBulkMiddleware,
  transactionsPaginationMiddleware,
  transactionsRecategorizationMiddleware,
} from './transactionList';

// The 31st makes steps back by whole months meet shorter months. Noon UTC is the same calendar day
// in zones from twelve hours behind to just under twelve ahead.
beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-31T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

const CATEGORIES = ['GROCERIES', 'RESTAURANTS', 'HEALTH'] as const;
/**
 * `constructor` and `toString` exist on every plain object, so a lookup by merchant name that
 * forgets inherited keys finds a function instead of nothing.
 */
const MERCHANTS = ['Green Basket', 'constructor', 'Tinker.com', 'Noodle Lane', 'toString'];

/** A member with 600 transactions. `wait` says how long a request or a reply is on its way. */
let failing: () => boolean = () => false;
const start = async (wait: () => number = () => 50) => {
  const portal = createPortal(institutionNamed('First Harbor Bank'));
  const account = createAccount(portal, { ...ACCOUNT_KINDS.checking, name: 'Pay', balance: 100 });
  // Four transactions share a day, so the last one lies floor(599 / 4) = 149 days back. Categories
  // repeat every 3 and merchants every 5, which gives 200 transactions for each category and 120
  // for each merchant.
  const transactions = Array.from(
    { length: 600 },
    (_, index): Transaction => ({
      id: `t${index}`,
      accountId: account.id,
      amount: 1000 + index,
      type: 'DEBIT',
      category: CATEGORIES[index % 3] ?? 'OTHER',
      merchantName: MERCHANTS[index % 5] ?? '',
      description: '',
      date: new Date(Date.now() - Math.floor(index / 4) * 86_400_000).toISOString(),
      currency: 'USD',
      isPending: false,
      isHidden: false,
    }),
  );
  const money = { portals: [portal], accounts: [account], transactions };
  const { apolloClient, operations } = createTestRequests({ member: { money } });
  const travel = () => new Promise((resolve) => setTimeout(resolve, wait()));
  // Draws one delay for the way there and another for the way back, so replies can overtake each
  // other. A failure is thrown before `forward`, which means that a failed change never reached
  // the server and must not show in the final list.
  const slowly = new ApolloLink((operation, forward) =>
    fromPromise(
      travel().then(() => {
        if (failing()) throw new Error('offline');
      }),
    )
      .flatMap(() => forward(operation))
      .flatMap((reply) => fromPromise(travel().then((): FetchResult => reply))),
  );
  const store = createTestStore({ identity: { isSignedIn: true, current: { id: 'm1' } } }, [
    createAsyncMiddleware({ IdentitySDK: {} as never, identityApp: 'app', apolloClient }),
    transactionsPaginationMiddleware,
    transactionsBulkMiddleware,
    transactionsRecategorizationMiddleware,
  ]);
  // The profile is read before the slow link goes in. Awaited behind it, the request would hang,
  // because nothing advances the fake clock here.
  await store.dispatch(actions.readYodleeProfile());
  apolloClient.setLink(slowly.concat(apolloClient.link));
  const getIdentity = () => store.getState().identity;
  return {
    store,
    money,
    operations,
    accountId: account.id,
    view: () => getTransactionsView(getIdentity()),
    canShowMore: () => getCanShowMoreTransactions(getIdentity()),
    show: (filter: TransactionsFilter) => {
      store.dispatch(actions.setTransactionsFilter(filter, 2));
      store.dispatch(actions.getNextTransactionsPage());
    },
  };
};
type Session = Awaited<ReturnType<typeof start>>;

/** Scrolls to the end of the list. */
const showAll = async ({ store, canShowMore, view }: Session) => {
  await jest.advanceTimersByTimeAsync(5000);
  // The limit of 30 rounds lets a list that never ends fail at the expectation below instead of
  // looping for ever. Two seconds are enough for one page: the longest trip is 400 ms each way.
  for (let page = 0; canShowMore() && page < 30; page += 1) {
    store.dispatch(actions.getNextTransactionsPage());
    await jest.advanceTimersByTimeAsync(2000);
  }
  expect(canShowMore()).toBe(false);
  return Object.fromEntries(
    view().map(({ id, amount, category, date, tags }) => [id, `${amount} ${category} ${date} ${tags}`]),
  );
};

/**
 * Builds the same strings as `showAll`: amounts go from 1000 to 10, dates lose their time. A
 * visible transaction ends in an empty string, so its `tags` must be an empty array, not
 * undefined. Keyed by id, the comparison ignores order.
 */
const onServer = ({ money }: Session, { category, merchantName }: TransactionsFilter) =>
  Object.fromEntries(
    money.transactions
      .filter((one) => (!category || one.category === category) && (!merchantName || one.merchantName === merchantName))
      .map((one) => [
        one.id,
        `${one.amount / 100} ${one.category} ${one.date.split('T')[0]} ${one.isHidden ? 'ignored' : ''}`,
      ]),
  );

const FILTERS: [TransactionsFilter, ...TransactionsFilter[]] = [
  {},
  ...CATEGORIES.map((category) => ({ category })),
  ...MERCHANTS.map((merchantName) => ({ merchantName })),
];

// SEEDS sets how many runs there are and FROM the first seed: SEEDS=1 with FROM=42 runs seed 42
// alone.
it.each(Array.from({ length: Number(process.env.SEEDS ?? 5) }, (_, seed) => seed + Number(process.env.FROM ?? 0)))(
  'loses no transaction, whatever the order of requests and replies (%i)',
  async (seed) => {
    // Delays, failures and steps all draw from this one source, so an added or dropped draw
    // changes everything that follows it in a run.
    const random = createRandom(seed);
    const session = await start(() => random.between(5, 400));
    const { store, view, show } = session;
    const log: string[] = [];
    let filter: TransactionsFilter = {};
    const edit = (one: YodleeTransaction, changes: object) =>
      store.dispatch(
        actions.editTransaction({
          transactionId: one.id,
          amount: one.amount,
          category: one.category as FinancialTransactionCategory,
          date: one.date,
          merchantName: one.merchant_name ?? '',
          type: 'DEBIT',
          previousAmount: one.amount,
          previousCategory: one.category ?? '',
          previousDate: one.date,
          previousMerchantName: one.merchant_name ?? '',
          previousType: 'DEBIT',
          ...changes,
        }),
      );
    // Steps return without being awaited, so the next one can start while a change is still on its
    // way. Paging stands here under two names to be drawn more often.
    const steps: Record<string, (one: YodleeTransaction) => unknown> = {
      scroll: () => store.dispatch(actions.getNextTransactionsPage()),
      scrollAgain: () => store.dispatch(actions.getNextTransactionsPage()),
      filter: () => {
        // Kept beside the store's own filter, since the final comparison and the log read this
        // variable.
        filter = random.pick(FILTERS);
        show(filter);
      },
      delete: ({ id }) => store.dispatch(actions.deleteTransaction({ transactionId: id })),
      hide: ({ id }) => store.dispatch(actions.createTransactionTag({ transactionId: id, tag: 'ignored' })),
      unhide: ({ id }) => store.dispatch(actions.deleteTransactionTag({ transactionId: id, tag: 'ignored' })),
      rule: (one) =>
        store.dispatch(
          actions.createMerchantCategoryRule({
            transactionId: one.id,
            canonicalMerchantName: one.canonical_merchant_name ?? '',
            category: random.pick(CATEGORIES),
            previousCategory: one.category ?? '',
          }),
        ),
      date: (one) => edit(one, { date: addMonths(toDay(), -random.between(0, 4)) }),
      amount: (one) => edit(one, { amount: random.between(1, 99) }),
      category: (one) => edit(one, { category: random.pick(CATEGORIES) }),
      merchant: (one) => edit(one, { merchantName: random.pick(MERCHANTS as [string]) }),
      create: () =>
        store.dispatch(
          actions.createTransaction({
            accountId: session.accountId,
            amount: 5,
            category: random.pick(CATEGORIES),
            date: addMonths(toDay(), -random.between(0, 4)),
            merchantName: random.pick(MERCHANTS as [string]),
            type: 'DEBIT',
          }),
        ),
      reset: () => {
        store.dispatch(actions.resetTransactions());
        store.dispatch(actions.getNextTransactionsPage());
      },
    };
    // The link calls `failing` through the variable for each request, so a new function takes
    // effect on the link that is already installed.
    failing = () => random.between(1, 8) === 1;
    show(filter);
    for (let count = 0; count < 40; count += 1) {
      // Steps come at most 500 ms apart while a round trip can take 800, so several requests are
      // often open at once.
      await jest.advanceTimersByTimeAsync(random.between(0, 500));
      const list = view();
      const one = list[random.between(0, list.length - 1)];
      const name = random.pick(Object.keys(steps) as [string]);
      log.push(`${Date.now() % 100000} ${name} ${one?.id} ${one?.category} ${JSON.stringify(filter)} ${list.length}`);
      // While the list is empty the step is logged but not taken.
      if (one) steps[name]?.(one);
    }
    failing = () => false;
    try {
      expect(await showAll(session)).toEqual(onServer(session, filter));
      // Going through the other filters also checks lists that were loaded earlier and went out of
      // sight while transactions changed.
      for (const next of FILTERS) {
        show(next);
        filter = next;
        expect(await showAll(session)).toEqual(onServer(session, next));
      }
    } catch (error) {
      console.log(JSON.stringify(filter), log.join('\n'));
      throw error;
    }
  },
  60_000,
);
