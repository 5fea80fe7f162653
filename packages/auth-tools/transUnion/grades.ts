/**
 * Grades credit factors by comparing a value with three rising steps. The number of steps reached,
 * from 0 to 3, is the index into the statuses, so their order must match their levels.
 */
export const CREDIT_SCORE_MIN = 300;
export const CREDIT_SCORE_MAX = 850;

/** What a member reads, and its level: 0 is the worst. */
const STATUSES = [
  ['Poor', 0],
  ['Average', 1],
  ['Good', 2],
  ['Excellent', 3],
] as const;
export type FactorStatus = (typeof STATUSES)[number];
export type FactorGrade = FactorStatus[0];

/**
 * A value equal to a step has reached it: 690 against 630, 690, 720 gives 2, "Good".
 */
const countReached = (value: number, ...steps: number[]) => steps.filter((step) => value >= step).length;
const moreIsBetter = (value: number, ...steps: [number, number, number]) => STATUSES[countReached(value, ...steps)];
/**
 * Counts down from the best: 30 percent against 10, 30, 50 reaches two steps, and 3 - 2 is
 * "Average".
 */
const lessIsBetter = (value: number, ...steps: [number, number, number]) => STATUSES[3 - countReached(value, ...steps)];

/**
 * Returns the word alone, where the other getters return the word with its level.
 */
export const getCreditScoreStatus = (score: number): FactorGrade => moreIsBetter(score, 630, 690, 720)[0];
export const getCreditUtilizationStatus = (percent: number) => lessIsBetter(percent, 10, 30, 50);
export const getPaymentHistoryStatus = (onTimePercent: number) => moreIsBetter(onTimePercent, 97, 99, 100);
export const getDerogatoryStatus = (accounts: number) => lessIsBetter(accounts, 1, 2, 4);
export const getAverageAgeStatus = (years: number) => moreIsBetter(years, 5, 7, 9);
export const getTotalAccountsStatus = (accounts: number) => moreIsBetter(accounts, 6, 11, 21);
export const getInquiriesStatus = (inquiries: number) => lessIsBetter(inquiries, 1, 3, 6);
