import { getIsBillMarkedAsPaid } from 'auth-tools/bills';
import type { Bill } from 'auth-tools/types';
import dayjs from 'dayjs';

/** A bill whose day has passed counts as paid, marked or not. */
export const getIsBillInstancePaid = (bill: Bill) =>
  dayjs(bill.next_due_date ?? bill.base_due_date).isBefore(dayjs(), 'day') || getIsBillMarkedAsPaid(bill);
