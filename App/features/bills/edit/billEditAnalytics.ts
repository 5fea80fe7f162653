/*
 * Describes and sends the analytics events of the bill form. The field events are handed to the
 * form as an event type with a function that turns a value into a payload, while the `track`
 * functions send theirs as soon as they are called.
 */
import type { Bill } from 'auth-tools/types';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import type { FieldAnalytics, FieldAnalyticsOf } from '@/components/forms';

const { BILLS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH;

/** The events of the four fields. Only a saved bill is named in them. */
export const getBillFieldAnalytics = (savedBill?: Bill): FieldAnalyticsOf<Bill> => {
  // Undefined without a saved bill; spreading that adds nothing, so the payload then holds the
  // value alone.
  const ofBill = savedBill && { additional_attributes: { bill_name: savedBill.name, bill_id: savedBill.id } };
  const event = (eventType: string, describe: (value?: string) => object): FieldAnalytics => ({
    eventType,
    payload: ({ value }: { value?: string }) => ({ ...describe(value), ...ofBill }),
  });
  // An amount of '12.50' is reported as 12.5. An empty one parses to NaN, which `|| undefined`
  // turns into no value, as it does with 0.
  return {
    name: event('bill_name_updated', (value) => ({ value_s: value })),
    amount: event('bill_amount_updated', (value) => ({ value_n: Number.parseFloat(value ?? '') || undefined })),
    frequency: event('bill_frequency_updated', (value) => ({ value_s: value?.toLowerCase() })),
    next_due_date: event('bill_due_date_updated', (value) => ({ value_s: value })),
  };
};

const describeBill = (bill: Bill) => ({ ...bill, billId: bill.id, baseDueDate: bill.base_due_date });

export const trackBillStaged = (bill: Bill) => trackLegacyAmplitudeEvent(BILLS.STAGE_BILL, describeBill(bill));

export const trackBillEdited = (stored: Bill, edited: Bill) => {
  // Null and undefined count as the same, so a subcategory that goes from missing to null is not
  // an edit.
  const hasEdited = (field: keyof Bill) => (stored[field] ?? null) !== (edited[field] ?? null);
  trackLegacyAmplitudeEvent(BILLS.EDIT_BILL, {
    ...describeBill(edited),
    hasEditedName: hasEdited('name'),
    hasEditedAmount: hasEdited('amount'),
    hasEditedFrequency: hasEdited('frequency'),
    hasEditedBaseDueDate: hasEdited('base_due_date'),
    hasEditedCategory: hasEdited('category'),
    hasEditedSubcategory: hasEdited('subcategory'),
  });
};

export const trackRemovePressed = (isNewBill: boolean) =>
  trackInteraction({ entity_name: isNewBill ? 'remove_staged_bill' : 'remove_existing_bill', action: 'toggle' });

/**
 * Belongs to saved bills: unstaging a bill or cancelling the alert leaves only the event of the
 * press.
 */
export const trackRemovalConfirmed = (billId?: string) => trackLegacyAmplitudeEvent(BILLS.DELETE_BILL, { billId });
