/*
 * Exercises the package's cache fields through the app's real cache, and its lookup and sort
 * functions directly. The cache tests write what a server would answer and read back the computed
 * fields, so type policies, keys and generated queries are tested together.
 */
import { gql } from '@apollo/client';
import dayjs from 'dayjs';
import { cache } from '@/graphql/cache';
import {
  GetNetWorthBalancesGroupsNetWorthSummaryDocument,
  GetNetWorthHistoryDocument,
  GetNetWorthHistoryGraphDocument,
} from '@/graphql/generated/operations';
import type { NetWorthHistoryFiltersEnum } from '@/graphql/generated/schema';
import {
  getFinancialAccountSubcategoryType,
  sortNetWorthAccounts,
  sortRealAssets,
  UserSubcategoryToFdpMapping,
} from '.';

// The cache is one shared instance, so accounts or balances of one test would otherwise show up in
// the next.
beforeEach(() => cache.reset());

/**
 * Writes one point a day, the last on April 20, 2025, under one filter and reads the graph under
 * the same filter. The result is keyed by interval.
 */
const readWindows = (netWorthFilter: NetWorthHistoryFiltersEnum, days: number, value: number) => {
  const history = Array.from({ length: days }, (_, index) => ({
    __typename: 'NetWorthHistoryDataPoint' as const,
    date: dayjs('2025-04-20')
      .subtract(days - 1 - index, 'day')
      .toISOString(),
    value,
  }));
  cache.writeQuery({
    query: GetNetWorthHistoryDocument,
    variables: { netWorthFilter, effectiveDate: 'today' },
    data: { netWorthHistory: { __typename: 'NetWorthHistoryResponse', netWorthFilter, history } },
  });
  const graph = cache.readQuery({ query: GetNetWorthHistoryGraphDocument, variables: { netWorthFilter } });
  return Object.fromEntries(graph?._netWorthHistoryGraph.map((one) => [one.interval, one.history]) ?? []);
};

it('cuts the history into windows, and fills those that reach back further than it does', () => {
  // 42 days up to April 20 begin on March 10. One month back is March 20, which leaves 12 days of
  // March and 20 of April: 32 points.
  const { ONE_MONTH, THREE_MONTHS, ALL } = readWindows('CASH', 42, 10);
  expect([ONE_MONTH.length, ALL.length]).toEqual([32, 42]);
  // Three months back is January 20, so the days up to March 9 are filled with null and all 42
  // real points follow.
  const filler = THREE_MONTHS.filter(({ value }) => value === null).map(({ date }) => dayjs(date).format('MMM D'));
  expect([filler[0], filler.at(-1), THREE_MONTHS.length - filler.length]).toEqual(['Jan 20', 'Mar 9', 42]);

  // A loan is stored as a negative value and shown as a positive one.
  expect(readWindows('LOANS', 1, -1200).ALL).toMatchObject([{ value: 1200 }]);
  // With no last point there is no start to count from, so all five windows are empty rather than
  // filled.
  expect(Object.values(readWindows('CASH', 0, 0))).toEqual([[], [], [], [], []]);
});

it('lists all ten groups, those with an amount first', () => {
  cache.writeQuery({
    query: gql`{ netWorthBalancesByFinancialDataCategorization { assetSums { savingsSum } debtSums { mortgageSum } } }`,
    data: {
      netWorthBalancesByFinancialDataCategorization: {
        __typename: 'NetWorthBalances',
        assetSums: { savingsSum: 0 },
        debtSums: { mortgageSum: 900 },
      },
    },
  });
  const groups = cache.readQuery({
    query: GetNetWorthBalancesGroupsNetWorthSummaryDocument,
  })?._netWorthBalancesByFinancialDataCategorizationGroups;
  expect(groups).toHaveLength(10);
  // The 0 counts as an amount and stays ahead of 900, so groups with amounts keep the order of the
  // table instead of being sorted by size.
  expect(groups?.slice(0, 3)).toMatchObject([
    { type: 'SAVINGS', amount: 0 },
    { type: 'MORTGAGE', amount: 900 },
    { type: 'CHECKING', amount: null },
  ]);
});

it.each([
  [['CHECKING', 'SAVINGS', 'CREDIT_CARD'], { full: false, basics: true }],
  [['CHECKING', 'SAVINGS', 'LOAN', 'RETIREMENT'], { full: true, basics: false }],
  [['NEW', 'SAVINGS', 'LOAN', 'RETIREMENT'], { full: true, basics: false }],
  [['hidden CHECKING', 'SAVINGS', 'LOAN', 'RETIREMENT'], { full: false, basics: false }],
])('knows how far the checklist is with %j', (kinds, expected) => {
  // All are of type BANK, which matters only for `NEW`: its subtype is unknown, so it stands in
  // for checking. `hidden CHECKING` has the subtype CHECKING but is skipped by the checklist.
  const accounts = kinds.map((id) => ({
    __typename: 'FinancialAccount',
    id,
    type: 'BANK',
    subtype: id.split(' ').at(-1),
    isHidden: id.startsWith('hidden'),
  }));
  cache.writeQuery({
    query: gql`{ financialAccounts { accounts { id type subtype isHidden } } }`,
    data: { financialAccounts: { accounts } },
  });
  const query = gql`{
    full: _isNetWorthActivationChecklistFullyLinked @client
    basics: _isNetWorthActivationChecklistLinkedWithoutInvestments @client
  }`;
  expect(cache.readQuery({ query })).toMatchObject(expected);
});

// Goes through every code of every row, so a combination used in two rows fails for the later one.
it('finds the subcategory of every account that a member or the platform describes', () => {
  for (const [subcategory, { type, subtype, subtypeDetails }] of Object.entries(UserSubcategoryToFdpMapping)) {
    for (const details of subtypeDetails) {
      expect(getFinancialAccountSubcategoryType({ type, subtype, subtypeDetails: details })).toBe(subcategory);
    }
  }
  expect(
    getFinancialAccountSubcategoryType({ type: 'BANK', subtype: 'CHECKING', subtypeDetails: 'CD' }),
  ).toBeUndefined();
});

it('sorts what is hidden last, and what has no amount first', () => {
  const shown = { isHiddenFromNetWorth: false, isSelfReported: false };
  // The expected order: no amount first, a linked 300,000 before a larger self-reported 400,000,
  // and the hidden 900,000 last.
  const sorted = [
    { ...shown, amount: null },
    { ...shown, amount: 300_000 },
    { ...shown, isSelfReported: true, amount: 400_000 },
    { ...shown, isHiddenFromNetWorth: true, amount: 900_000 },
  ];
  // Copied first, since `reverse` works in place and would turn the expected list around as well.
  expect(sortRealAssets([...sorted].reverse())).toEqual(sorted);
  expect(
    sortNetWorthAccounts([
      { isHidden: true, balance: 9 },
      { isHidden: false, balance: 1 },
    ])[0].balance,
  ).toBe(1);
});
