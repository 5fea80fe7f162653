/*
 * Offers two radio buttons, one for the projected income and one for an amount of the member's
 * own, and unfolds details under the selected one only. Which button is selected and what has been
 * typed both belong to the parent, so this component just turns props into controls and reports
 * presses and edits.
 */
import { UserPreferredIncomeEstimateSources } from 'auth-tools/linkedAccounts';
import { StyleSheet, View } from 'react-native';
import { QHCurrencyInput } from '@/components/inputs/QHCurrencyInput';
import {
  RADIO_BUTTON_LEFT_MARGIN,
  RADIO_BUTTON_SIZE,
  RadioButton,
  TEXT_LEFT_PADDING,
  TEXT_RIGHT_PADDING,
} from '@/components/inputs/RadioButton';
import { AppText } from '@/components/text/AppText';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { IncomeInputProps } from './EstimatedIncomeDefault';

const { PROJECTED, USER_REPORTED } = UserPreferredIncomeEstimateSources;

/**
 * Narrower than the full set of sources: only these two can be selected in this form.
 */
export type IncomeSource = typeof PROJECTED | typeof USER_REPORTED;

interface Props extends IncomeInputProps {
  /**
   * Never null here, because the form renders this component only when it has a projection.
   */
  projectedMonthlyIncome: number;
  selectedButton: IncomeSource;
  onPressButton: (source: IncomeSource) => void;
}

/** The average of the member's deposits, or an amount of their own. */
export function EstimatedIncomeRadioButtons({
  projectedMonthlyIncome,
  selectedButton,
  onPressButton,
  ...input
}: Props) {
  // Keeps the two buttons alike except for their value and label. The handler is passed on
  // unwrapped, so it relies on RadioButton calling it with the value given here.
  const getRadioProps = (value: IncomeSource) => ({
    value,
    isSelected: value === selectedButton,
    disabled: input.disabled,
    onPress: onPressButton,
    showBottomBorder: false,
    highlightSelected: false,
  });

  // The currency field is unmounted while the projection is selected. The typed amount survives
  // because the parent holds it, and autoFocus applies again each time the field comes back.
  return (
    <View>
      <RadioButton
        {...getRadioProps(PROJECTED)}
        automationNodeName="ProjectedIncomeButton"
        label={t('projectedIncomeRadioButton', { amount: formatCurrency(projectedMonthlyIncome) })}
      />
      {selectedButton === PROJECTED && (
        <AppText automationNodeName="ProjectedIncomeButtonDescription" style={[styles.indented, styles.description]}>
          {t('projectedIncomeRadioButtonDescription')}
        </AppText>
      )}
      <RadioButton
        {...getRadioProps(USER_REPORTED)}
        automationNodeName="UserReportedButton"
        label={t('estimatedIncomeUserReportedRadioButton')}
      />
      {selectedButton === USER_REPORTED && (
        <View style={[styles.indented, styles.input]}>
          <QHCurrencyInput
            aria-label={t('enterEstimatedIncomeLabel')}
            placeholder={t('currencyInputPlaceholder')}
            disabled={input.disabled}
            autoFocus={input.autofocusInput}
            value={input.userReportedMonthlyIncome}
            onChangeText={input.onChangeUserReportedMonthlyIncome}
          />
          <AppText automationNodeName="UserReportedButtonDescription" style={styles.description}>
            {t('enterEstimatedDescriptionText')}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The start margin adds up the radio button's own margin, its circle and the gap before its text,
 * so the details line up with the label above them. It is built from RadioButton's constants to
 * follow any change there.
 */
const styles = StyleSheet.create({
  indented: {
    marginStart: RADIO_BUTTON_LEFT_MARGIN + RADIO_BUTTON_SIZE + TEXT_LEFT_PADDING,
    marginEnd: TEXT_RIGHT_PADDING,
    marginBottom: Metrics.SPACING_XS,
  },
  // The input keeps room for a label that it doesn't have here.
  input: { marginTop: -Metrics.SPACING_MEDIUM },
  description: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darker'] },
});
