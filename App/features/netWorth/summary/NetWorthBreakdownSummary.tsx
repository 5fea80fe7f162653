/*
 * Compares assets and liabilities as two horizontal bars under the net worth total. Both widths
 * are measured against the larger of the two amounts, so the longer bar fills its track and the
 * other shows the proportion. The amounts are formatted before they reach the bars, which deal
 * only with a percentage and finished texts.
 */
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { clamp } from '@/formatters/Num';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { formatValue } from '../public/formatValue';
import { AccountTypeBreakdownHeader } from './AccountTypeBreakdownHeader';

const { colors } = DesignTokens;

/**
 * Liabilities are expected as a positive number; the minus sign is added when the text is
 * formatted.
 */
interface Props {
  totalNetWorth?: number | null;
  totalAssets?: number | null;
  totalLiabilities?: number | null;
}

/** The first tile of the carousel: what the member has against what they owe. */
export function NetWorthBreakdownSummary({ totalNetWorth, totalAssets, totalLiabilities }: Props) {
  // Missing amounts count as zero here, while formatValue still receives the original null or
  // undefined for the text.
  const larger = Math.max(totalAssets ?? 0, totalLiabilities ?? 0);
  // Assets of 400,000 and liabilities of 100,000 give 100 and 25. The clamp turns a negative
  // amount into 0, and when neither amount is above zero both widths are 0, which avoids a
  // division by zero.
  const percentOf = (amount?: number | null) => (larger > 0 ? 100 * clamp((amount ?? 0) / larger, 0, 1) : 0);
  return (
    <View style={styles.tile}>
      <AccountTypeBreakdownHeader total={totalNetWorth} subtitle={t('netWorth')} totalNodeName="NetWorthText" />
      <Bar
        automationNodeName="AssetsBar"
        widthPercentage={percentOf(totalAssets)}
        color={colors['green-lightest']}
        label={t('netWorthSummaryModuleAssetsBar')}
        amount={formatValue(totalAssets)}
      />
      <Bar
        automationNodeName="LiabilitiesBar"
        widthPercentage={percentOf(totalLiabilities)}
        color={colors['blue-lightest']}
        label={t('netWorthSummaryModuleDebtsBar')}
        amount={formatValue(totalLiabilities, true)}
      />
    </View>
  );
}

interface BarProps {
  /**
   * From 0 to 100, as percentOf delivers it.
   */
  widthPercentage: number;
  color: string;
  label: string;
  amount: string;
}

/**
 * The fill comes first and is positioned absolutely, so label and amount lie on top of it and keep
 * their place whatever its width. The wrapper takes the automationNodeName that BarProps does not
 * list.
 */
const Bar = configureAutomationTaxonomyNode()(function Bar({ widthPercentage, color, label, amount }: BarProps) {
  return (
    <View style={styles.track}>
      <View testID="BarFill" style={[styles.fill, { width: `${widthPercentage}%`, backgroundColor: color }]} />
      <AppText automationNodeName="DescriptionLabel" style={styles.label}>
        {label}
      </AppText>
      <AppText automationNodeName="AmountLabel" style={styles.amount}>
        {amount}
      </AppText>
    </View>
  );
});

/**
 * Also the minimum width of the fill, so a bar at 0% still shows a sliver with its rounded
 * corners.
 */
const RADIUS = Metrics.standardBorderRadius;

const styles = StyleSheet.create({
  tile: { padding: Metrics.SPACING_MEDIUM },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_XS,
    height: 40,
    marginVertical: Metrics.SPACING_XXS,
  },
  fill: {
    position: 'absolute',
    height: '100%',
    minWidth: RADIUS,
    borderTopRightRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  label: { ...Fonts.style.bodySmall, marginStart: Metrics.SPACING_MEDIUM },
  amount: { ...Fonts.style.bodySmall, fontWeight: Fonts.weight.semibold },
});
