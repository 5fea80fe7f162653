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

const hasChangesBesideCategory = (form: TransactionFormData, saved: SavedValues) =>
  (['date', 'amount', 'place', 'type'] as const).some((field) => (form[field] ?? '') !== saved[field]);

/** Picking a category counts even when it is the same: it may now be meant for the whole place. */
export const hasChanges = (form: TransactionFormData, saved: SavedValues) =>
  !!form.categoryAppliedToRule || hasChangesBesideCategory(form, saved);

/** Sends the edit, the rule for the whole place, or both: the rule then finds the transaction as it was edited. */
export async function saveTransactionEdit(
  dispatch: AppDispatch,
  transactionId: string,
  form: TransactionFormData,
  saved: SavedValues,
) {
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
  if (!isRule || hasChangesBesideCategory(form, saved)) await sendEdit();
  if (isRule) await sendRule();
}
