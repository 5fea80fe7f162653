/*
 * Edits a record in a form filled from it, then saves the changes or deletes a manual transaction.
 * The values last read, the failed tries and the current form data together decide whether there
 * is something to save and whether leaving needs a question. Both saving and deleting close the
 * screen on success. A fresher record can arrive at any time and refills the form only while it is
 * untouched.
 */
import { deleteTransaction } from 'auth-tools/actions/transactions';
import { convertFinancialDataTransactionToYodleeTransaction } from 'auth-tools/financialData';
import { isManualTransaction } from 'auth-tools/linkedAccounts';
import { useEffect, useMemo, useRef, useState } from 'react';
import { ScreenConfig, useTopBarButtonPressed } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { DeleteLink } from '@/components/buttons/DeleteLink';
import { ButtonFormSubmit, useForm, useSave } from '@/components/forms';
import { getDisplayableAccountTitle } from '@/features/accountLinking/public/accountDisplay';
import type { FinancialTransactionFragmentFragment } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useAppDispatch } from '@/store/useAppDispatch';
import { TransactionDetailsHeader } from '../details/TransactionDetailsHeader';
import { askToDelete, askToDiscardChanges } from './editAlerts';
import { hasChanges, type SavedValues, saveTransactionEdit } from './saveTransactionEdit';
import { TransactionDetailsForm } from './TransactionDetailsForm';
import {
  TRANSACTION_DETAILS_FORM_FIELD_ORDER,
  TRANSACTION_FIELD_ANALYTICS,
  type TransactionFormValues,
} from './transactionForm';
import { useCategoryUpdatedEvent } from './useCategoryUpdatedEvent';

interface Props {
  record: FinancialTransactionFragmentFragment;
  onDeleteTransaction?: () => void;
}

/**
 * Date and amount come from the converted transaction, the rest from the record itself. A null
 * merchant name becomes an empty string, so the text field has a string to start with.
 */
const toSavedValues = (record: Props['record']) => {
  const { date, amount } = convertFinancialDataTransactionToYodleeTransaction(record);
  const { account, merchantName, type, category } = record;
  const accountName = account ? getDisplayableAccountTitle(account) : '';
  return { accountName, date, amount, place: merchantName ?? '', type, category } satisfies SavedValues;
};

export function EditTransactionForm({ record, onDeleteTransaction }: Props) {
  const dispatch = useAppDispatch();
  const leave = useLeaveScreen();
  const [{ Form, FormScrollView }, { formData, formActions, formMeta }] = useForm<TransactionFormValues>();
  // The memo matters beyond speed: the effect below takes a new object for a new record, so an
  // object built on every render would look like a fresh one each time.
  const saved = useMemo(() => toSavedValues(record), [record]);
  const transaction = convertFinancialDataTransactionToYodleeTransaction(record);
  const isManual = isManualTransaction(transaction);
  const [failedTries, setFailedTries] = useState<(typeof formData)[]>([]);
  // The server may hold the saved values or those of a try that seemed to fail, so the form is
  // compared with all of them.
  const isChanged = hasChanges(formData, [saved, ...failedTries]);
  // A try that failed may have been saved all the same. The member has been told to try again.
  const canSave = isChanged || failedTries.length > 0;

  const [save, isSaving] = useSave({
    send: () => {
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS.EDIT_TRANSACTION.EDIT_SAVED);
      // Recorded before the outcome is known. A success closes the screen, so the entry matters
      // only after a failure.
      setFailedTries([...failedTries, formData]);
      // failedTries is still the list from this render, without the try just added. The form is
      // thus not compared with itself.
      return saveTransactionEdit(dispatch, record.id, formData, [saved, ...failedTries]);
    },
    onSaved: leave,
  });
  const [remove, isDeleting] = useSave({
    send: () => dispatch(deleteTransaction({ transactionId: record.id })),
    onSaved: async () => {
      // The edit screen has to be gone first, because the callback from the details goes back one
      // screen. Called earlier, it could act while this screen still lies on top.
      await leave();
      onDeleteTransaction?.();
    },
  });
  // Saving and deleting block each other, as both controls look at this one value.
  const isBusy = isSaving || isDeleting;

  // A fresher record fills the form again, unless the member has begun to change it.
  const seed = useRef(saved);
  useEffect(() => {
    // Compares the form with the values it was filled from, not with the new ones, which would
    // make an untouched form look changed. The seed moves on only after that comparison.
    if (saved !== seed.current && !hasChanges(formData, [seed.current])) formActions.resetForm();
    seed.current = saved;
  }, [saved, formData, formActions]);

  useCategoryUpdatedEvent(formData, { formName: 'edit_transaction_form', wasPrefilled: true });
  // Serves the top bar's cancel button and the back press alike. The surrounding screen handles
  // that button only while it has no transaction, so the two do not both leave.
  const cancel = () => (isChanged ? askToDiscardChanges(leave) : leave());
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId === Buttons.cancelButton.id) cancel();
  });

  // Manual transactions lose the account field and gain the delete link, which asks before it
  // removes anything. Saving needs a valid form in addition to canSave, even when an earlier try
  // is repeated.
  return (
    <Form
      formName="edit_transactions_form"
      initialFormData={saved}
      fieldOrder={TRANSACTION_DETAILS_FORM_FIELD_ORDER}
      fieldAnalytics={TRANSACTION_FIELD_ANALYTICS}
    >
      <ScreenConfig overrideBackPress={cancel} />
      <FormScrollView>
        <TransactionDetailsHeader transaction={transaction} />
        <TransactionDetailsForm hideAccount={isManual} formData={formData} formActions={formActions} />
        {isManual && (
          <DeleteLink disabled={isBusy} onPress={() => askToDelete(remove)}>
            {t('deleteTransaction')}
          </DeleteLink>
        )}
      </FormScrollView>
      <ButtonFormSubmit enabled={canSave && formMeta.isFormValid} isLoading={isBusy} onPress={save}>
        {t('save')}
      </ButtonFormSubmit>
    </Form>
  );
}
