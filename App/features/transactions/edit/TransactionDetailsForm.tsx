/*
 * Lays out the inputs of a transaction and brings a picked category back into the form. Date,
 * amount, place and type are bound to the form by field name and each has its validator. The
 * category is picked on another screen, which receives two callbacks made by `applyTo`. Each
 * writes the category and its scope to the form and goes back, after which the new `formData`
 * shows the category's name and, unless hidden, a note on the scope.
 */
import { StyleSheet, View } from 'react-native';
import {
  type FormAPIActions,
  QHCurrencyInputFormField,
  QHDatePickerFormField,
  QHPickerFormField,
  QHTextInputV2FormField,
  ValidatedTextViewFormField,
} from '@/components/forms';
import { validatePresence, validateTransactionAmount, validateTransactionPlace } from '@/components/forms/validators';
import { useOnce } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { ValidatedTextView } from '@/components/inputs/ValidatedTextView';
import { AppText } from '@/components/text/AppText';
import type { TransactionCategory } from '@/constants/transactions';
import { check } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { findCategoryVisuals } from '../public/findCategoryVisuals';
import {
  CategoryAppliedToRule,
  TransactionDetailsFormFields as Fields,
  type TransactionFormData,
  type TransactionFormValues,
} from './transactionForm';

const { colors } = DesignTokens;

/**
 * The form stores the values as `type`; the labels are only for display.
 */
const TYPE_OPTIONS = [
  { label: t('transactionFormTypeFieldDebitLabel'), value: 'DEBIT' },
  { label: t('transactionFormTypeFieldCreditLabel'), value: 'CREDIT' },
];

/**
 * Keyed by the stored rule, so 'all' finds the note about every transaction. A new rule needs an
 * entry here.
 */
const RULE_NOTES = {
  [CategoryAppliedToRule.SINGLE]: t('transactionFormAppliedToSingleTransaction'),
  [CategoryAppliedToRule.ALL]: t('transactionFormAppliedToEveryTransaction'),
};

interface Props {
  formData: TransactionFormData;
  formActions: FormAPIActions<TransactionFormValues>;
  /**
   * Leaves out the read-only account line, for a form whose transaction has no account to name
   * yet.
   */
  hideAccount?: boolean;
  /** A category is for this transaction only, and the form doesn't ask. */
  hideCategoryAppliedToRule?: boolean;
}

/** The fields of a transaction, inside a `Form`. */
export function TransactionDetailsForm({
  formData: { accountName, category, categoryAppliedToRule },
  formActions,
  hideAccount = false,
  hideCategoryAppliedToRule = false,
}: Props) {
  // One date serves as both the default and the latest day to pick, so the default is within the
  // limit.
  const today = useOnce(() => new Date());
  const { push, goBack } = useNavigate();

  // The rule is fixed when the picker opens, the category when a button there is pressed. Both are
  // written in one update, so a category is not paired with the scope of an earlier pick:
  // GROCERIES with 'all' becomes TRAVEL with 'single' in one step. A press without a choice passes
  // undefined, which leaves the category empty, and `toTransactionFields` then answers nothing.
  const applyTo = (rule: TransactionFormValues['categoryAppliedToRule']) => (picked?: TransactionCategory) => {
    formActions.updateForm({ [Fields.CATEGORY]: picked, [Fields.CATEGORY_APPLIED_TO_RULE]: rule });
    goBack();
  };
  // A null category in the draft is turned into undefined, as the optional prop expects. The hide
  // flag travels along to the picker, where it removes the second button, so that only the SINGLE
  // callback can be reached.
  const pickCategory = () =>
    push(
      withProps(ScreenConfigs.FinancialData.TransactionRecategorization, {
        initialCategory: category ?? undefined,
        hideApplyToEveryTransactionCta: hideCategoryAppliedToRule,
        onPressApplyToSingle: applyTo(CategoryAppliedToRule.SINGLE),
        onPressApplyToAll: applyTo(CategoryAppliedToRule.ALL),
      }),
    );

  return (
    <View style={styles.fields}>
      {!hideAccount && <ValidatedTextView isValid disabled label={t('account')} text={accountName ?? undefined} />}
      <QHDatePickerFormField<TransactionFormValues>
        field={Fields.DATE}
        label={t('date')}
        placeholder={t('dateFormFieldPlaceholder')}
        maxDate={today}
        defaultDate={today}
        validator={validatePresence}
      />
      <QHCurrencyInputFormField<TransactionFormValues>
        includeCents
        field={Fields.AMOUNT}
        label={t('amount')}
        placeholder={t('currencyInputPlaceholder')}
        validator={validateTransactionAmount}
      />
      <QHTextInputV2FormField<TransactionFormValues>
        trimWhitespaceOnBlur
        field={Fields.PLACE}
        label={t('place')}
        placeholder={t('transactionFormPlaceFieldPlaceholder')}
        autoCapitalize="words"
        validator={validateTransactionPlace}
      />
      <QHPickerFormField<TransactionFormValues>
        field={Fields.TYPE}
        label={t('type')}
        placeholder={t('transactionFormChoicePlaceholder')}
        options={TYPE_OPTIONS}
        validator={validatePresence}
      />
      <ValidatedTextViewFormField<TransactionFormValues>
        shouldShowDropdownIcon
        field={Fields.CATEGORY}
        label={t('category')}
        placeholder={t('transactionFormChoicePlaceholder')}
        text={findCategoryVisuals(category)?.name}
        onPress={pickCategory}
      />
      {categoryAppliedToRule && !hideCategoryAppliedToRule && (
        <View style={styles.note}>
          <QHImage source={check} tintColor={colors.green} style={styles.check} />
          <AppText style={styles.noteText}>{RULE_NOTES[categoryAppliedToRule]}</AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: Metrics.SPACING_MEDIUM },
  note: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  check: { width: Metrics.icons.tiny, height: Metrics.icons.tiny },
  noteText: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
});
