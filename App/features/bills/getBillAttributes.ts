import type { Bill } from 'auth-tools/types';

/** What an impression says of a bill. Any paid date counts, also one of an earlier cycle. */
export const getBillAttributes = (
  bill: Bill,
  dueDate: string | null | undefined,
  displayMode: 'tile' | 'full_page',
) => ({
  bill_id: bill.id,
  bill_name: bill.name,
  bill_frequency: bill.frequency?.toLowerCase(),
  bill_due_date: dueDate,
  bill_category: bill.category?.toLowerCase(),
  bill_payment_status: bill.paid_date ? 'paid' : 'unpaid',
  display_mode: displayMode,
});
