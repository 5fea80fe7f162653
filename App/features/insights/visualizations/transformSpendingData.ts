/*
 * Reshapes spending figures into what the charts take, with an empty list standing in for
 * undefined, though not for null.
 */
import { EverythingElseCategoryKey, sortSpendingCategoryData } from 'auth-tools/linkedAccounts';

/** The category that gathers all but the largest, readable both ways. @public */
export const EverythingElseCategory = {
  EverythingElse: EverythingElseCategoryKey,
  [EverythingElseCategoryKey]: 'EverythingElse',
} as const;

/**
 * Expects the days in ascending order, since the total runs in list order.
 */
export const transformMonthSpendingData = (days: readonly { amount: number; dayOfTheMonth: number }[] = []) => {
  let sum = 0;
  return days.map(({ amount, dayOfTheMonth }) => {
    // The sum itself stays unrounded and only the output is rounded to cents: 0.1 and then 0.2
    // give 0.1 and 0.3, not 0.30000000000000004.
    sum += amount;
    return { value: amount, dayInMonth: dayOfTheMonth, cumulativeValue: Math.round(sum * 100) / 100 };
  });
};

/**
 * The amount becomes a whole, non-negative value: 12.5 gives 13 and -3.2 gives 0.
 */
export const transformCategorySpendingData = (categories: readonly { amount: number; category: string }[] = []) =>
  sortSpendingCategoryData(
    categories.map(({ amount, ...others }) => ({ ...others, value: Math.max(0, Math.round(amount)) })),
  );
