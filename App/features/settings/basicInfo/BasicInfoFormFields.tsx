/*
 * Lays out the two name fields and the two income fields, each tied to a key of BasicInfo and to a
 * validator. No values or handlers pass through here, so the fields belong inside the Form that
 * BasicInfoForm renders. Names and incomes differ in input type and validator. BasicInfo is
 * imported as a type, which is erased at run time, so the two modules don't load each other in a
 * circle.
 */
import { StyleSheet, View } from 'react-native';
import { QHCurrencyInputFormField, QHTextInputV2FormField } from '@/components/forms';
import { validateIncome, validateName } from '@/components/forms/validators';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import type { BasicInfo } from './BasicInfoForm';

/** What the member can change right here. */
export const BasicInfoFormFields = () => (
  <View style={styles.fields}>
    <QHTextInputV2FormField<BasicInfo>
      field="firstName"
      label={t('firstNameLabel')}
      placeholder={t('emptySpace')}
      validator={validateName}
      autoCapitalize="words"
      textContentType="givenName"
    />
    <QHTextInputV2FormField<BasicInfo>
      field="lastName"
      label={t('lastNameLabel')}
      placeholder={t('emptySpace')}
      validator={validateName}
      autoCapitalize="words"
      textContentType="familyName"
    />
    <QHCurrencyInputFormField<BasicInfo>
      field="annualIncome"
      label={t('incomeAnnual')}
      placeholder={t('currencyInputPlaceholder')}
      validator={validateIncome}
    />
    <QHCurrencyInputFormField<BasicInfo>
      field="monthlyPay"
      label={t('incomeMonthlyTakeHome')}
      placeholder={t('currencyInputPlaceholder')}
      validator={validateIncome}
    />
  </View>
);

const styles = StyleSheet.create({ fields: { marginHorizontal: Metrics.SPACING_MEDIUM } });
