import type { TypePolicies } from '@apollo/client/core';
import { canonicalStringify } from '@apollo/client/utilities';

const MONTH_LENGTH = 'YYYY-MM'.length;

/** Tells answers apart by the month of the day that this argument names. */
const byMonth = (argument: string) => (args: Record<string, unknown> | null) => {
  const day = args?.[argument];
  return canonicalStringify(typeof day === 'string' ? { ...args, [argument]: day.slice(0, MONTH_LENGTH) } : args);
};

/** The store keeps what they say: of all days and months, the last answer is enough here. */
const KEPT_BY_STORE = [
  'financialTransactionsAverageSpendingByDayOfTheMonth',
  'financialTransactionsProjectionForMonth',
  'financialTransactionsSpendingAndEarningForMonthRange',
  'financialTransactionsSpendingByDateForMonth',
  'financialTransactionsSpendingByMonth',
  'financialTransactionsTopCategoriesBySpending',
  'financialTransactionsTopMerchantsBySpending',
];

/**
 * What the server is asked for anew each day. Until it has answered, yesterday's answer stays, but December's is none
 * for January. A query of such a field has to ask the server whenever its day changes: `ASK_WHEN_VARIABLES_CHANGE`.
 */
export const answerOfADayPolicies: TypePolicies = {
  Query: {
    fields: {
      cashFlowBreakdown: { keyArgs: byMonth('currentDate') },
      userInsights: { keyArgs: byMonth('effectiveDate') },
      // Its points have dates of their own.
      netWorthHistory: { keyArgs: ['netWorthFilter'] },
      ...Object.fromEntries(KEPT_BY_STORE.map((name) => [name, { keyArgs: false }])),
    },
  },
};
