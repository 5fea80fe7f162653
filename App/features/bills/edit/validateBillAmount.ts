/*
 * Checks a bill amount against a fixed range of 1 to 1,000,000 dollars.
 */
import { validateValueRange } from '@/components/forms/validators';

/** Dollars. @public */
export const BILL_AMOUNT_RANGE = { MIN: 1, MAX: 1_000_000 };

export const validateBillAmount = (amount?: number | string | null) =>
  validateValueRange(BILL_AMOUNT_RANGE.MIN, BILL_AMOUNT_RANGE.MAX, amount);
