/*
 * Collects a new transaction typed in by hand and creates it on save. The values flow from
 * `useForm` through `toTransactionFields`, whose result both enables the button and becomes the
 * body of the request. On save, the account id is settled first, then the transaction is
 * dispatched, and after that the save is tracked and the screen is left.
 */
import { createTransaction } from 'auth-tools/actions/transactions';
import { MANUAL_TRANSACTION_DESCRIPTION } from 'auth-tools/linkedAccounts';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { ButtonFormSubmit, useForm, useSave } from '@/components/forms';
import { useMount } from '@/components/hooks';
import {
  useCreateManualTransactionAccountMutation,
  useGetManualTransactionAccountQuery,
} from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useAppDispatch } from '@/store/useAppDispatch';
import { Metrics } from '@/theme';
import { CategoryIcon } from '../details/CategoryIcon';
import { getTransactionIcon } from '../public/findCategoryVisuals';
import { TransactionDetailsForm } from './TransactionDetailsForm';
import {
  TRANSACTION_DETAILS_FORM_FIELD_ORDER,
  TRANSACTION_FIELD_ANALYTICS,
  type TransactionFormValues,
  toTransactionFields,
} from './transactionForm';
import { useCategoryUpdatedEvent } from './useCategoryUpdatedEvent';

const FORM_NAME = 'add_transaction_form';
const { ADD_TRANSACTION } = LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS;

/** Adds a transaction that no bank knows of, as one in cash. */
export function ManualTransactionScreen() {
  const dispatch = useAppDispatch();
  const leave = useLeaveScreen();
  // Stays the same while the screen is mounted, so another try after a failed save carries the
  // same `form` value.
  const formId = useId();
  const getAccountId = useManualAccount();
  const [{ Form, FormScrollView }, { formData, formActions, formMeta }] = useForm<TransactionFormValues>();
  // Undefined until amount, category, date, place and type are all truthy, so an amount of 0
  // counts as empty too.
  const fields = toTransactionFields(formData);

  useMount(() => trackLegacyAmplitudeEvent(ADD_TRANSACTION.VIEWED_PAGE));
  useCategoryUpdatedEvent(formData, { formName: FORM_NAME, wasPrefilled: false });

  const [save, isSaving] = useSave({
    send: async () => {
      // The button is disabled in this state; the check also narrows the type of `fields` for the
      // spread below.
      if (!fields) throw new Error('The form is not filled in');
      // Must come before the dispatch, which needs the id. If it throws, no transaction is sent.
      const accountId = await getAccountId();
      const description = MANUAL_TRANSACTION_DESCRIPTION;
      await dispatch(createTransaction({ ...fields, accountId, description, form: formId }));
    },
    onSaved: () => {
      trackLegacyAmplitudeEvent(ADD_TRANSACTION.SAVED);
      return leave();
    },
  });

  return (
    <Form
      formName={FORM_NAME}
      fieldOrder={TRANSACTION_DETAILS_FORM_FIELD_ORDER}
      fieldAnalytics={TRANSACTION_FIELD_ANALYTICS}
    >
      <FormScrollView>
        <View style={styles.header}>
          <CategoryIcon icon={getTransactionIcon(formData.category)} />
        </View>
        <TransactionDetailsForm hideAccount hideCategoryAppliedToRule formData={formData} formActions={formActions} />
      </FormScrollView>
      <ButtonFormSubmit enabled={formMeta.isFormValid && !!fields} isLoading={isSaving} onPress={save}>
        {t('save')}
      </ButtonFormSubmit>
    </Form>
  );
}

/** The server keeps all manual transactions of a member in one account, which is made for the first of them. */
const useManualAccount = () => {
  const { data } = useGetManualTransactionAccountQuery();
  const [createAccount] = useCreateManualTransactionAccountMutation();
  // Answers a function rather than an id, so opening the screen creates no account; that waits
  // until the member saves.
  return async () => {
    // An account found by the query wins, and the mutation runs only when `data` holds none.
    const account =
      data?.manualTransactionAccount ?? (await createAccount()).data?.createManualTransactionAccount?.financialAccount;
    // The mutation's answer may lack an account as well, hence the check after both ways.
    if (!account) throw new Error('There is no account for manual transactions');
    return account.id;
  };
};

const styles = StyleSheet.create({ header: { alignItems: 'center', padding: Metrics.SPACING_MEDIUM } });
