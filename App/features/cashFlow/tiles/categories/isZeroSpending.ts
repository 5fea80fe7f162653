import type { CategoryAmount } from 'auth-tools/linkedAccounts';

/** Every amount would read "$0". */
export const isZeroSpending = (categories: readonly CategoryAmount[]) => categories.every(({ value }) => value < 0.5);
