/*
 * Turns an estimate into one of three results: nothing at all, a sentence saying there is nothing
 * to save, or the yearly saving with two ways to get it. Of those two, doing it oneself opens an
 * article, while leaving it to the partner calls onNegotiateForMe. It holds no state, so a new
 * estimate simply replaces what was shown.
 */
import type { SavingsEstimate } from 'auth-tools/types';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { getBlogUrl } from '@/sdk/url';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { NegotiationOption } from './NegotiationOption';

const { colors } = DesignTokens;

interface Props {
  estimate: SavingsEstimate;
  provider: string;
  onNegotiateForMe: () => void;
}

/** What there is to save and, if anything, how. */
export function ExpectedSavings({ estimate, provider, onNegotiateForMe }: Props) {
  const { openPage } = useNavigate();
  const { annual_savings: annualSavings, one_time_fee: oneTimeFee } = estimate;
  // A missing figure is kept apart from zero: it draws nothing, while 0 tells the member that
  // there is nothing to save.
  if (typeof annualSavings !== 'number') return null;
  // Negative figures end here too, so the options below appear only for a real saving. No space is
  // put between the text and the provider's name, so the translated text has to end with its own.
  if (annualSavings <= 0) {
    return (
      <View style={styles.box}>
        <AppText style={[styles.savings, Fonts.style.body]}>{`${t('billsharkNoExpectedSavings')}${provider}.`}</AppText>
      </View>
    );
  }

  return (
    <>
      <View style={styles.box}>
        <AppText style={[styles.savings, Fonts.style.bodyXs]}>{t('billsharkPotentialSavings')}</AppText>
        <AppText style={[styles.savings, Fonts.style.titleXl]}>{formatCurrency(annualSavings)}</AppText>
      </View>
      <AppText accessibilityRole="header" style={styles.question}>
        {t('billsharkNegotiationOptions')}
      </AppText>
      <NegotiationOption
        title={t('billsharkNegotiateYourselfTitle')}
        timeInvolved={t('billsharkNegotiateYourselfTimeInvolved')}
        estimatedFee="0"
        onPress={() => openPage(getBlogUrl('finance/how-to-negotiate-your-bills/'))}
      />
      <NegotiationOption
        title={t('billsharkNegotiateForYouTitle')}
        timeInvolved={t('billsharkNegotiateForYouTimeInvolved')}
        estimatedFee={formatCurrency(oneTimeFee)}
        estimatedFeeTooltip={t('billsharkEstimatedFeeTooltip')}
        tooltipType={TOOLTIP_TYPES.BILLSHARK_NEGOTIATE_FOR_YOU}
        customStyles={styles.lastOption}
        onPress={onNegotiateForMe}
      />
    </>
  );
}

/**
 * The last card drops its top border because it sits right under the first one, whose bottom
 * border already draws that line.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: Metrics.SPACING_MEDIUM,
    padding: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors['green-lightest'],
  },
  savings: { textAlign: 'center', color: colors['green-dark'] },
  question: {
    ...Fonts.style.titleSmall,
    margin: Metrics.SPACING_MEDIUM,
    marginTop: Metrics.SPACING_XL,
    color: colors['neutral-darkest'],
  },
  lastOption: { marginBottom: Metrics.SPACING_XL, borderTopWidth: 0 },
});
