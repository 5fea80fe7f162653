import { createMerchantCategoryRule, editTransaction } from 'auth-tools/actions/transactions';
import { createNamedLogger } from '@/boot/logging';
import { QHApptentive } from '@/boot/native';
import { EngageEvents } from '@/constants/engageEvents';
import type { AppDispatch } from '@/store/state';
import {
  CategoryAppliedToRule,
  type TransactionFormData,
  type TransactionFormValues,
  toTransactionFields,
} from './transactionForm';

const logger = createNamedLogger('saveTransactionEdit');

export type SavedValues = Omit<TransactionFormValues, 'categoryAppliedToRule'>;

/** What the server may hold: the transaction as it was, and as each try would have it that failed. */
type Known = readonly [SavedValues, ...TransactionFormData[]];

const hasChangesBesideCategory = (form: TransactionFormData, known: Known) =>
  (['date', 'amount', 'place', 'type'] as const).some((field) =>
    known.some((values) => (form[field] ?? '') !== (values[field] ?? '')),
  );

/** Picking a category counts even when it is the same: it may now be meant for the whole place. */
export const hasChanges = (form: TransactionFormData, known: Known) =>
  !!form.categoryAppliedToRule || hasChangesBesideCategory(form, known);

/** Sends the edit, the rule for the whole place, or both: the rule then finds the transaction as it was edited. */
export async function saveTransactionEdit(
  dispatch: AppDispatch,
  transactionId: string,
  form: TransactionFormData,
  known: Known,
) {
  const [saved] = known;
  const fields = toTransactionFields(form);
  if (!fields) throw new Error('The form is not filled in');
  const previousCategory = saved.category;

  const sendEdit = () => {
    QHApptentive.engage(EngageEvents.EditTransaction).catch((error) => logger.warn('no feedback was asked', error));
    return dispatch(
      editTransaction({
        ...fields,
        transactionId,
        previousCategory,
        previousAmount: saved.amount,
        previousDate: saved.date,
        previousMerchantName: saved.place,
        previousType: saved.type,
      }),
    );
  };
  const sendRule = () => {
    const { category, merchantName: canonicalMerchantName } = fields;
    return dispatch(createMerchantCategoryRule({ transactionId, canonicalMerchantName, previousCategory, category }));
  };

  const isRule = form.categoryAppliedToRule === CategoryAppliedToRule.ALL;
  if (!isRule || hasChangesBesideCategory(form, known)) await sendEdit();
  if (isRule) await sendRule();
}
