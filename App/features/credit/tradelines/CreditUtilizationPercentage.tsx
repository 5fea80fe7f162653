/*
 * Draws a titled bar filled to the used share of a credit limit, with the percentage beside it and
 * the balance and limit beneath. The utilization comes from the caller and is not worked out from
 * the two amounts, which are only displayed. The share and its two special cases, unknown and
 * below 1%, are settled first and then steer both the bar and the texts.
 */
import { StyleSheet, View } from 'react-native';
import { useWrappingRow } from '@/components/hooks';
import { Ionicons } from '@/components/images/Ionicons';
import type { QHImageProps } from '@/components/images/QHImage';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { formatCurrency, Num } from '@/formatters';
import { clamp } from '@/formatters/Num';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';

const { colors } = DesignTokens;

interface Props {
  titleText: string;
  iconSource?: QHImageProps['source'];
  currentBalance?: number | null;
  creditLimit?: number | null;
  /** 0.25 is 25%. A creditor that reports no limit gives none. */
  utilization?: number | null;
  shouldShowRightArrow?: boolean;
}

/** How much of an account's limit is used. */
export function CreditUtilizationPercentage({
  titleText,
  iconSource,
  currentBalance,
  creditLimit,
  utilization,
  shouldShowRightArrow,
}: Props) {
  const { lines } = useWrappingRow();
  // An account over its limit, say 1.2, fills the bar and reads 100%; without the clamp the fill
  // would be wider than its track. A missing utilization leaves the bar empty.
  const share = clamp(utilization ?? 0, 0, 1);
  // A small share must not look like none: 0.004 reads "<1%" and its fill gets a minimum width.
  // Exactly 0 is no sliver and keeps an empty bar.
  const isSliver = share > 0 && share < 0.01;
  const percentage = isSliver ? '<1%' : Num.formatPercent(share, '0%');
  // Keeps "not reported" apart from a real 0 in the percentage. It also decides about the limit:
  // with no utilization, a limit that is missing or 0 shows the no-data text, while a limit of 500
  // is still shown as an amount.
  const isUnknown = utilization == null;
  return (
    <View style={styles.container}>
      <View style={styles.row}>
        {iconSource && (
          <QHImage automationNodeName="Icon" source={iconSource} resizeMode="contain" style={styles.icon} />
        )}
        <View style={ApplicationStyles.flex1}>
          <AppText automationNodeName="Title" numberOfLines={lines} style={creditStyles.body}>
            {titleText}
          </AppText>
          <View style={styles.track}>
            <View style={[styles.fill, { width: `${share * 100}%` }, isSliver && styles.sliver]} />
          </View>
        </View>
        <AppText automationNodeName="UtilizationPercent" style={[creditStyles.body, styles.percentage]}>
          {isUnknown ? t('noDataIndicator') : percentage}
        </AppText>
        {shouldShowRightArrow && (
          <Ionicons
            automationNodeName="ArrowIcon"
            name="chevron-forward"
            size={Metrics.icons.small}
            color={colors['neutral-light']}
          />
        )}
      </View>
      <AppText automationNodeName="Subtitle" style={[creditStyles.note, !!iconSource && styles.underTitle]}>
        {t('creditFactorUtilizationTradelineSubtitle', {
          currentBalance: formatCurrency(currentBalance),
          creditLimit: isUnknown && !creditLimit ? t('noDataIndicator') : formatCurrency(creditLimit),
        })}
      </AppText>
    </View>
  );
}

const { icons, smallBorderRadius, SPACING_MEDIUM, SPACING_SMALL, SPACING_XS } = Metrics;
/**
 * Used twice, as the minimum width of the percentage and as the end margin of the subtitle under
 * an icon, so that the subtitle stops where the percentage column starts.
 */
const PERCENTAGE_WIDTH = 56;

const styles = StyleSheet.create({
  container: { paddingHorizontal: SPACING_MEDIUM, paddingVertical: SPACING_SMALL, gap: SPACING_XS },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: icons.small, height: icons.small, marginEnd: SPACING_MEDIUM },
  track: {
    height: 2 * smallBorderRadius,
    marginTop: SPACING_XS,
    borderRadius: smallBorderRadius,
    backgroundColor: colors['neutral-lighter'],
  },
  fill: { height: '100%', borderRadius: smallBorderRadius, backgroundColor: colors.blue },
  sliver: { minWidth: 2 * smallBorderRadius },
  percentage: { minWidth: PERCENTAGE_WIDTH, paddingStart: SPACING_XS, textAlign: 'right' },
  underTitle: { marginStart: icons.small + SPACING_MEDIUM, marginEnd: PERCENTAGE_WIDTH },
});
