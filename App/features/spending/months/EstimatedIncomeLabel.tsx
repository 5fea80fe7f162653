/*
 * Places a pressable income label over the spending chart at the height that matches the income's
 * value. The height comes from the chart's own padding and the larger of income and spending, so
 * it holds only while the chart scales its lines the same way. A press opens the income form and
 * tracks where it was opened from.
 */
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Touchable } from '@/components/buttons/Touchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { EDIT_INCOME_CTA_LOCATIONS } from '@/constants/cashFlow';
import { FULL_SCREEN_GRAPH_HEIGHT } from '@/constants/charts';
import { GLOBAL_ICONS } from '@/constants/icons';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { spendingByMonthsGraphStyles } from '../public/spendingByMonthsGraphStyles';

const { colors } = DesignTokens;
const { padding } = spendingByMonthsGraphStyles.chart;
/**
 * The part of the chart's height that is left for the lines once the padding is taken off.
 */
const PLOT_HEIGHT = FULL_SCREEN_GRAPH_HEIGHT - padding.top - padding.bottom;

interface Props {
  income: number;
  /** The highest point of the two lines. */
  maxSpending: number;
  disabled: boolean;
}

/** Lies on the chart, just above its income line, and leads to the income's form. */
export function EstimatedIncomeLabel({ income, maxSpending, disabled }: Props) {
  const { present } = useNavigate();
  // The income's height as a fraction of the plot. An income of 4000 against spending of 5000
  // gives 0.8; against 3000 it gives 1, as the income is then the top. Zero or less stays at the
  // bottom, which also avoids dividing 0 by 0.
  const share = income > 0 ? income / Math.max(income, maxSpending) : 0;

  const onPressEstimatedIncome = useDebouncedPress(() => {
    const location = EDIT_INCOME_CTA_LOCATIONS.MVM;
    present(withProps(ScreenConfigs.Spending.EnterEstimatedIncome, { location }));
    const { EDIT_INCOME } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH;
    trackLegacyAmplitudeEvent(EDIT_INCOME, { monthlyIncome: income, ctaLocation: location });
  });
  // On Android two separate touchables share these props, so text and icon act alike. Elsewhere
  // the icon sits inside the single touchable.
  const button = { disabled, hitSlop: Metrics.defaultHitSlop, onPress: onPressEstimatedIncome };
  const icon = <QHImage source={GLOBAL_ICONS.edit} style={styles.icon} />;

  return (
    <View style={[styles.row, { bottom: padding.bottom + share * PLOT_HEIGHT + Metrics.SPACING_XXXS }]}>
      <Touchable {...button} style={styles.label}>
        <AppText style={[styles.text, disabled && styles.dimmed]}>
          {t('estimatedIncomeShortLabel', { income: formatCurrency(income) })}
        </AppText>
        {!isAndroid && <View style={disabled && styles.dimmed}>{icon}</View>}
      </Touchable>
      {isAndroid && (
        <Touchable {...button} accessibilityLabel={t('updateEstimatedIncomeTitle')}>
          {icon}
        </Touchable>
      )}
    </View>
  );
}

/**
 * The row spans the chart's width, and box-none lets touches between its children reach the chart
 * below. The F2 suffix is an alpha of 242/255, about 95%, so the lines shine faintly through the
 * label.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: padding.left + Metrics.SPACING_XXXL,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS, backgroundColor: `${colors.white}F2` },
  text: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  icon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, tintColor: colors.blue },
  dimmed: { opacity: Metrics.pressedOpacity },
});
