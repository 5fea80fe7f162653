/*
 * Gathers the net worth figures from two cached queries and cuts them into the breakdown tiles.
 * useSummaryValues maps the query results to SummaryValues, and getBreakdownItems uses the ITEMS
 * table to pick a total and the matching account groups for each tile. The second step is a plain
 * function, so it works on figures from any source.
 */
import { useMemo } from 'react';
import {
  useGetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQuery,
  useGetNetWorthBalancesGroupsNetWorthSummaryQuery,
} from '@/graphql/generated/hooks';
import type { NetWorthAccountGroupData } from '@/graphql/generated/schema';
import { addAmounts } from '../addAmounts';

/**
 * Null is an amount the data lacks; the optional fields add undefined for figures not loaded yet.
 */
type Amount = number | null;

/** Dollars; debts are positive. */
export interface SummaryValues {
  /**
   * Rows keep the order of this list, since the tiles filter it and do not sort.
   */
  netWorthBalancesGroupsData?: readonly NetWorthAccountGroupData[];
  totalNetWorth?: Amount;
  totalAssets?: Amount;
  totalDebtsIncludingMortgages?: Amount;
  totalAssetsExcludingHomeValues?: Amount;
  totalDebtsExcludingMortgages?: Amount;
  totalHomeEquity?: Amount;
  totalOtherProperties?: Amount;
}

/** What the tab has loaded. */
export const useSummaryValues = (): SummaryValues => {
  // cache-only sends no request, so the values stay undefined until another query has filled the
  // cache, and they update when it changes.
  const { data } = useGetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQuery({
    fetchPolicy: 'cache-only',
  });
  const { data: groups } = useGetNetWorthBalancesGroupsNetWorthSummaryQuery({ fetchPolicy: 'cache-only' });
  return useMemo(() => {
    const balances = data?.netWorthBalancesByFinancialDataCategorization;
    // The names shift here: the query's totalAssets leaves out home values and becomes
    // totalAssetsExcludingHomeValues, while totalAssets on this side includes them. Likewise the
    // query's totalDebts includes mortgages.
    return {
      netWorthBalancesGroupsData: groups?._netWorthBalancesByFinancialDataCategorizationGroups,
      totalNetWorth: balances?.totalNetWorthIncludingHomeEquity,
      totalAssets: balances?.totalAssetsIncludingHomeValues,
      totalDebtsIncludingMortgages: balances?.totalDebts,
      totalAssetsExcludingHomeValues: balances?.totalAssets,
      totalDebtsExcludingMortgages: balances?.totalDebtsExcludingMortgages,
      totalHomeEquity: balances?.totalHomeEquity,
      totalOtherProperties: addAmounts(
        balances?.assetSums?.autoValueSum,
        balances?.assetSums?.personalPropertyValueSum,
      ),
    };
  }, [data, groups]);
};

/**
 * The order is the order of the tiles. total names a field of SummaryValues, and groups lists the
 * account types that make up the tile. A type in none of the lists, such as LOAN, appears in no
 * tile. An optional tile is dropped when its total is null or undefined, but a total of 0 keeps
 * it.
 */
const ITEMS = [
  {
    type: 'Assets',
    analyticsName: 'financial_assets_tile',
    total: 'totalAssetsExcludingHomeValues',
    groups: ['CHECKING', 'SAVINGS', 'INVESTMENT', 'RETIREMENT'],
    isOptional: false,
  },
  {
    type: 'Debts',
    analyticsName: 'debt_tile',
    total: 'totalDebtsExcludingMortgages',
    groups: ['CREDIT_CARD', 'NON_MORTGAGE_LOAN'],
    isOptional: false,
  },
  {
    type: 'HomeEquity',
    analyticsName: 'home_equity_tile',
    total: 'totalHomeEquity',
    groups: ['HOME_VALUE', 'MORTGAGE'],
    isOptional: true,
  },
  {
    type: 'OtherProperties',
    analyticsName: 'other_property_tile',
    total: 'totalOtherProperties',
    groups: ['AUTO', 'PERSONAL_PROPERTY'],
    isOptional: true,
  },
] as const;

/** Assets and debts, and home equity and other property if the member has any. */
export const getBreakdownItems = (values: SummaryValues) =>
  ITEMS.filter(({ total, isOptional }) => !isOptional || values[total] != null).map(
    ({ type, analyticsName, total, groups }) => ({
      type,
      analyticsName,
      total: values[total],
      balanceData: (values.netWorthBalancesGroupsData ?? []).filter((group) =>
        groups.some((name) => name === group.type),
      ),
    }),
  );

/**
 * Derived from the function, so a field added to the items reaches the tile's props without a
 * second declaration.
 */
export type BreakdownItem = ReturnType<typeof getBreakdownItems>[number];
