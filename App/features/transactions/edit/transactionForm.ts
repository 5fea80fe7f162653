import type { Day } from 'auth-tools/days';
import type { FieldAnalyticsOf, FormDraft } from '@/components/forms';
import type { ValueOf } from '@/constants/ValueOf';
import type { FinancialTransactionCategory, FinancialTransactionType } from '@/graphql/generated/schema';

/** Whether a category that the member picked is for this transaction or for all from its place. */
export const CategoryAppliedToRule = { SINGLE: 'single', ALL: 'all' } as const;

export interface TransactionFormValues {
  accountName: string;
  date: Day;
  /** Dollars; the type says which way they went. */
  amount: number;
  place: string;
  type: FinancialTransactionType;
  category: FinancialTransactionCategory;
  categoryAppliedToRule: ValueOf<typeof CategoryAppliedToRule>;
}

/** As far as it is filled in. */
export type TransactionFormData = FormDraft<TransactionFormValues>;

export const TransactionDetailsFormFields = {
  ACCOUNT_NAME: 'accountName',
  DATE: 'date',
  AMOUNT: 'amount',
  PLACE: 'place',
  TYPE: 'type',
  CATEGORY: 'category',
  CATEGORY_APPLIED_TO_RULE: 'categoryAppliedToRule',
} as const satisfies Record<string, keyof TransactionFormValues>;

const { ACCOUNT_NAME, DATE, AMOUNT, PLACE, TYPE, CATEGORY } = TransactionDetailsFormFields;

export const TRANSACTION_DETAILS_FORM_FIELD_ORDER = [ACCOUNT_NAME, DATE, AMOUNT, PLACE, TYPE, CATEGORY];

export const TRANSACTION_FIELD_ANALYTICS: FieldAnalyticsOf<TransactionFormValues> = {
  [AMOUNT]: { eventType: 'transaction_amount_updated' },
  [DATE]: { eventType: 'transaction_date_updated', payload: ({ value }) => ({ value_s: value }) },
  [PLACE]: { eventType: 'transaction_location_updated', payload: ({ value }) => ({ value_s: value }) },
  [TYPE]: {
    eventType: 'transaction_type_updated',
    payload: ({ value }) => ({ value_s: value === 'CREDIT' ? 'received' : 'spent' }),
  },
};

/** What the server is told; nothing while a field is empty. */
export const toTransactionFields = ({ amount, category, date, place, type }: TransactionFormData) =>
  amount && category && date && place && type ? { amount, category, date, merchantName: place, type } : undefined;
