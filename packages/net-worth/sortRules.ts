import { sortBy } from './sortBy';

/** What counts comes first, valued homes before what the member reported, then the largest. */
export const sortRealAssets = sortBy({
  isHiddenFromNetWorth: 'ascending',
  isSelfReported: 'ascending',
  amount: 'descending',
});

/** For accounts of the aggregation profile. */
export const sortNetWorthAccounts = sortBy({
  qh_enabled: 'descending',
  isHiddenFromNetWorth: 'ascending',
  balance: 'descending',
});

/** Zero is an amount. */
export const withAmountsFirst = <Group extends { amount?: number | null }>(groups: readonly Group[]) => [
  ...groups.filter(({ amount }) => amount != null),
  ...groups.filter(({ amount }) => amount == null),
];
