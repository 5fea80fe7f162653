/*
 * Lays out the inputs of a bill as rows with icons, inside a form that its caller owns. The inputs
 * are bound to the form by field name and carry their own validators, so what the member types
 * doesn't pass through this component. The category is different: its row only shows text, and a
 * press opens another screen that writes the choice back through `updateForm`. `formData` is read
 * here for that text, for the bill that goes along to the category screen, and to decide whether
 * the biller row appears.
 */
import type { Bill } from 'auth-tools/types';
import {
  type FormAPIActions,
  QHCurrencyInputFormField,
  QHDatePickerFormField,
  QHPickerFormField,
  QHTextInputV2FormField,
  ValidatedTextViewFormField,
} from '@/components/forms';
import { type ValidationResult, validatePresence } from '@/components/forms/validators';
import { useOnce } from '@/components/hooks';
import { BILL_NAME_MAX_LENGTH } from '@/constants/bills';
import { GLOBAL_ICONS } from '@/constants/icons';
import { categoryTag, chainLink, genericBill, recurring } from '@/Images/bills';
import { income } from '@/Images/categories';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { findBillCategoryVisual } from '../category/findBillCategoryVisual';
import { BILL_FREQUENCY_NAMES } from '../getFrequencyName';
import { LeftIconRow } from './LeftIconRow';
import { validateBillAmount } from './validateBillAmount';
import { validateDueDate } from './validateDueDate';

/** @public */
export const BillDetailsFormFieldsTypes = {
  NAME: 'name',
  AMOUNT: 'amount',
  FREQUENCY: 'frequency',
  NEXT_DUE_DATE: 'next_due_date',
  CATEGORY: 'category',
  BILLER: 'biller',
} as const satisfies Record<string, keyof Bill>;

const { NAME, AMOUNT, FREQUENCY, NEXT_DUE_DATE, CATEGORY, BILLER } = BillDetailsFormFieldsTypes;

/**
 * Follows the order of the rows below, so a row that moves has to move here too. Category and
 * biller are left out, as neither is typed into: one is picked on another screen, the other is
 * disabled.
 */
export const BILL_DETAILS_FORM_FIELD_ORDER = [NAME, AMOUNT, FREQUENCY, NEXT_DUE_DATE];

/**
 * `Object.entries` keeps the order in which the names are declared, and that is the order of the
 * options. The first entry becomes `{ value: 'WEEKLY', label: t('weekly') }`: the key is stored in
 * the bill, the label is only shown.
 */
const FREQUENCY_OPTIONS = Object.entries(BILL_FREQUENCY_NAMES).map(([value, label]) => ({ value, label }));

interface Props {
  formData: Bill;
  formActions: Pick<FormAPIActions<Bill>, 'updateForm'>;
  /** The category pickers come back to it. */
  screenId: string;
  /**
   * Passed in because a name is checked against other bills, which this component doesn't know.
   */
  validateBillName: (name?: string) => ValidationResult;
}

export function BillDetailsFormFields({ formData, formActions, screenId, validateBillName }: Props) {
  const { push } = useNavigate();
  // Made on the first render and kept, so that later renders hand the date picker the same `Date`
  // object.
  const defaultDate = useOnce(() => new Date());

  // Created anew on each render, so the bill that goes along holds what the form contained at the
  // last render before the press.
  const chooseCategory = () =>
    push(
      withProps(ScreenConfigs.Spending.SelectBillCategory, {
        bill: formData,
        billDetailsScreenId: screenId,
        // Both fields go in one update, so the form never pairs a new category with the
        // subcategory of the previous one.
        onChangeCategory: (category, subcategory) => formActions.updateForm({ category, subcategory }),
      }),
    );

  // The category row has no validator, so a missing category has to be caught by whoever enables
  // the submit button. Its text is the name looked up for the stored category, undefined when none
  // is found. The biller row is left out for an empty biller as well as a missing one.
  return (
    <>
      <LeftIconRow automationNodeName="NameField" iconSource={genericBill}>
        <QHTextInputV2FormField<Bill>
          field={NAME}
          label={t('billName')}
          placeholder={t('billNamePlaceholder')}
          autoCapitalize="words"
          // One too many, so that the member learns why there is no room for more.
          maxLength={BILL_NAME_MAX_LENGTH + 1}
          validator={validateBillName}
        />
      </LeftIconRow>
      <LeftIconRow automationNodeName="AmountField" iconSource={income}>
        <QHCurrencyInputFormField<Bill>
          field={AMOUNT}
          label={t('amount')}
          placeholder={t('currencyInputPlaceholder')}
          helperText={t('billAmountHelperText')}
          includeCents
          validator={validateBillAmount}
        />
      </LeftIconRow>
      <LeftIconRow automationNodeName="FrequencyField" iconSource={recurring}>
        <QHPickerFormField<Bill>
          field={FREQUENCY}
          label={t('frequency')}
          options={FREQUENCY_OPTIONS}
          validator={validatePresence}
        />
      </LeftIconRow>
      <LeftIconRow automationNodeName="DueDateField" iconSource={GLOBAL_ICONS.event}>
        <QHDatePickerFormField<Bill>
          field={NEXT_DUE_DATE}
          label={t('nextDueDate')}
          placeholder={t('dateFormFieldPlaceholder')}
          defaultDate={defaultDate}
          validator={validateDueDate}
        />
      </LeftIconRow>
      <LeftIconRow automationNodeName="CategoryField" iconSource={categoryTag}>
        <ValidatedTextViewFormField<Bill>
          field={CATEGORY}
          label={t('category')}
          placeholder={t('category')}
          text={findBillCategoryVisual(formData.category)?.name}
          shouldShowDropdownIcon
          onPress={chooseCategory}
        />
      </LeftIconRow>
      {formData.biller ? (
        <LeftIconRow automationNodeName="MerchantField" iconSource={chainLink}>
          <QHTextInputV2FormField<Bill> field={BILLER} label={t('basedOnYourPaymentsTo')} disabled />
        </LeftIconRow>
      ) : null}
    </>
  );
}
