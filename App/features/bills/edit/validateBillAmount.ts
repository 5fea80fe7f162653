import { validateValueRange } from '@/components/forms/validators';
import { BILL_AMOUNT_RANGE } from '@/constants/cashFlowCharts';

export const validateBillAmount = (amount?: number | string | null) =>
  validateValueRange(BILL_AMOUNT_RANGE.MIN, BILL_AMOUNT_RANGE.MAX, amount);
