/*
 * Feeds the net worth summary carousel fixed sets of figures for the style guide. `createGroups`
 * pairs a list of amounts with `GROUPS` by position, and the rows of `SAMPLES` add the totals that
 * belong to them. `Samples` then gets the carousel, the rows and the separator. The totals are
 * typed in, not summed, so a changed amount needs its totals changed by hand.
 */
import type { ComponentProps } from 'react';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { SpacerView } from '@/components/layout/SpacerView';
import { NetWorthSummaryCarousel } from '@/features/netWorth/summary/NetWorthSummary';
import { ApplicationStyles } from '@/theme';
import { Samples } from '../Samples';

/**
 * Null and 0 differ: a 0 keeps its place among the groups, a null moves to the end.
 */
type Amount = number | null;

/**
 * Position ties an amount to its group: the third one belongs to `INVESTMENT`. With 200, 100 and
 * 1_000_000 in the first, sixth and last places and null elsewhere, `CHECKING`,
 * `NON_MORTGAGE_LOAN` and `MORTGAGE` lead, and the five null groups follow in this same order.
 */
const GROUPS = [
  'CHECKING',
  'SAVINGS',
  'INVESTMENT',
  'RETIREMENT',
  'CREDIT_CARD',
  'NON_MORTGAGE_LOAN',
  'HOME_VALUE',
  'MORTGAGE',
] as const;

/** Amounts in the order of `GROUPS`. Groups without one come last. */
const createGroups = (amounts: Amount[]) =>
  GROUPS.map((type, index) => ({ type, amount: amounts[index] })).sort(
    (one, other) => Number(one.amount === null) - Number(other.amount === null),
  );

/**
 * In the last row assets are 172_000 + 349_123 = 521_123 and debts 102_220 + 20_456 = 122_676,
 * which leaves 398_447. Home equity is home value less mortgage and can be negative. The row of
 * nulls passes no totals.
 */
const SAMPLES: ComponentProps<typeof NetWorthSummaryCarousel>[] = [
  {
    netWorthBalancesGroupsData: createGroups([100, 100, 100, 100, 100, 100, 1_000_000, 1_000_000]),
    totalAssetsExcludingHomeValues: 400,
    totalAssets: 1_000_400,
    totalDebtsExcludingMortgages: 200,
    totalDebtsIncludingMortgages: 1_000_200,
    totalHomeEquity: 0,
    totalNetWorth: 200,
  },
  {
    netWorthBalancesGroupsData: createGroups([100, 0, 0, 0, 100, 0, 1_000_000, 0]),
    totalAssetsExcludingHomeValues: 100,
    totalAssets: 1_000_100,
    totalDebtsExcludingMortgages: 100,
    totalDebtsIncludingMortgages: 100,
    totalHomeEquity: 1_000_000,
    totalNetWorth: 1_000_000,
  },
  {
    netWorthBalancesGroupsData: createGroups([0, 0, 0, 0, 0, 0, 0, 0]),
    totalAssetsExcludingHomeValues: 0,
    totalAssets: 0,
    totalDebtsExcludingMortgages: 0,
    totalDebtsIncludingMortgages: 0,
    totalHomeEquity: 0,
    totalNetWorth: 0,
  },
  { netWorthBalancesGroupsData: createGroups([null, null, null, null, null, null, null, null]) },
  {
    netWorthBalancesGroupsData: createGroups([100, 0, 100, 0, 0, 100, 0, 1_000_000]),
    totalAssetsExcludingHomeValues: 200,
    totalAssets: 200,
    totalDebtsExcludingMortgages: 100,
    totalDebtsIncludingMortgages: 1_000_100,
    totalHomeEquity: -1_000_000,
    totalNetWorth: -999_900,
  },
  {
    netWorthBalancesGroupsData: createGroups([200, null, null, null, null, 100, null, 1_000_000]),
    totalAssetsExcludingHomeValues: 200,
    totalAssets: 200,
    totalDebtsExcludingMortgages: 100,
    totalDebtsIncludingMortgages: 1_000_100,
    totalHomeEquity: -1_000_000,
    totalNetWorth: -999_900,
  },
  {
    netWorthBalancesGroupsData: createGroups([2000, 100_000, 30_000, 40_000, 100_220, 2000, 349_123, 20_456]),
    totalAssetsExcludingHomeValues: 172_000,
    totalAssets: 521_123,
    totalDebtsExcludingMortgages: 102_220,
    totalDebtsIncludingMortgages: 122_676,
    totalHomeEquity: 328_667,
    totalNetWorth: 398_447,
  },
];

const Separator = () => (
  <>
    <ListItemSeparator />
    <SpacerView spacingSize="SPACING_XL" />
  </>
);

export const NetWorthSummaryExample = () => (
  <Samples of={NetWorthSummaryCarousel} samples={SAMPLES} Separator={Separator} style={ApplicationStyles.flex1} />
);
NetWorthSummaryExample.displayName = 'NetWorthSummary';
