/*
 * Flattens the nested sums of the cached balances into one entry per group, computed at each read
 * that the cache can't answer from its own results. `GROUPS` gives both the entry's type and the
 * path to its sum, and `withAmountsFirst` settles the final order.
 */
import type { TypePolicies } from '@apollo/client/core';
import { withAmountsFirst } from 'net-worth/sortRules';
import { ROOT_QUERY, readPath } from '@/graphql/policies/fields';

/** Where in the balances each group has its sum. */
const GROUPS = {
  CHECKING: ['assetSums', 'checkingSum'],
  SAVINGS: ['assetSums', 'savingsSum'],
  INVESTMENT: ['assetSums', 'investmentSum'],
  RETIREMENT: ['assetSums', 'retirementSum'],
  CREDIT_CARD: ['debtSums', 'creditCardSum'],
  NON_MORTGAGE_LOAN: ['debtSums', 'nonMortgageLoanSum'],
  HOME_VALUE: ['assetSums', 'homeValueSum'],
  MORTGAGE: ['debtSums', 'mortgageSum'],
  AUTO: ['assetSums', 'autoValueSum'],
  PERSONAL_PROPERTY: ['assetSums', 'personalPropertyValueSum'],
} as const;

export const NetWorthBalancesTypePolicies: TypePolicies = {
  // A query for the totals alone keeps the sums that another has brought.
  NetWorthBalances: { merge: true },
  Query: {
    fields: {
      // `??` keeps a sum of 0 as an amount. A sum that isn't cached becomes null, and its group is
      // still listed.
      _netWorthBalancesByFinancialDataCategorizationGroups: (_, { readField }) =>
        withAmountsFirst(
          Object.entries(GROUPS).map(([type, path]) => ({
            __typename: 'NetWorthAccountGroupData',
            type,
            amount:
              readPath<number>(readField, ROOT_QUERY, 'netWorthBalancesByFinancialDataCategorization', ...path) ?? null,
          })),
        ),
    },
  },
};
