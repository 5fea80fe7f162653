/*
 * Draws a currency field with a heading and an explanation below it, without holding the amount
 * itself. The value comes in through props and each edit goes out through the callback, so the
 * field changes only once the parent has stored the new amount. The same props serve the variant
 * with radio buttons, which lets the form pass one object to either.
 */
import { StyleSheet, View } from 'react-native';
import { QHCurrencyInput } from '@/components/inputs/QHCurrencyInput';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

export interface IncomeInputProps {
  disabled: boolean;
  autofocusInput: boolean;
  /**
   * Null stands for no amount, which differs from an income of zero.
   */
  userReportedMonthlyIncome: number | null;
  onChangeUserReportedMonthlyIncome: (amount: number | null, text?: string, errorMessage?: string) => void;
}

/** The amount alone, for a member whose deposits aren't known. */
export const EstimatedIncomeDefault = (props: IncomeInputProps) => (
  <View style={styles.form}>
    <QHCurrencyInput
      label={t('enterEstimatedIncomeLabel')}
      disabled={props.disabled}
      autoFocus={props.autofocusInput}
      value={props.userReportedMonthlyIncome}
      onChangeText={props.onChangeUserReportedMonthlyIncome}
    />
    <AppText automationNodeName="DescriptionTitle" accessibilityRole="header" style={styles.title}>
      {t('enterEstimatedDescriptionTitle')}
    </AppText>
    <AppText automationNodeName="DescriptionText" style={styles.text}>
      {t('enterEstimatedDescriptionText')}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  form: { marginHorizontal: Metrics.SPACING_MEDIUM },
  title: { ...Fonts.style.titleSmall, marginBottom: Metrics.SPACING_XXS, color: colors['neutral-darkest'] },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
});
