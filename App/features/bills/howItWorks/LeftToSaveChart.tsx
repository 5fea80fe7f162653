/*
 * Draws the month's income as a horizontal bar with a label above it. The amounts are first
 * clamped and brought to one common scale, and the widths, the marker and the label's place are
 * then derived from that scale as percentages. As long as the income covers what is spent and due,
 * it spans the full bar and no marker is needed. Otherwise the spending spans the bar, and an
 * arrow and a thin line show how far the income reached. IncomeLabel gets the same percentage, so
 * label and arrow stay aligned.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { GLOBAL_ICONS } from '@/constants/icons';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** The month's income, split into what is spent, what is due and what is left. */
export const LEFT_TO_SAVE_OR_SPEND_CHART = {
  spentColor: colors['blue-dark'],
  remainingColor: colors['neutral-lighter'],
  remainingOpacity: 0.5,
  upcomingBillsColor: colors['blue-light'],
  sampleSpentColor: colors['neutral-darker'],
  sampleUpcomingBillsColor: colors['neutral-light'],
};

const ARROW = { width: 8, height: 5 };

interface Props {
  /**
   * A negative amount counts as 0 here, as it does for spent and upcomingBills.
   */
  estimatedIncome: number;
  spent: number;
  upcomingBills?: number;
  /** Makes the label a button. */
  onPressEdit?: () => void;
  spentColor?: string;
  upcomingBillsColor?: string;
  /**
   * Leaves the figure out of the label's text. The bar and the marker are still drawn to scale
   * from the income.
   */
  hideEstimatedIncomeValue?: boolean;
}

/** A month's money in one bar: spent, due, left. When it is overspent, a marker shows where the income ran out. */
export const LeftToSaveChart = memo(
  configureAutomationTaxonomyNode()(function LeftToSaveChart({
    estimatedIncome,
    spent,
    upcomingBills = 0,
    onPressEdit,
    spentColor = LEFT_TO_SAVE_OR_SPEND_CHART.spentColor,
    upcomingBillsColor = LEFT_TO_SAVE_OR_SPEND_CHART.upcomingBillsColor,
    hideEstimatedIncomeValue = false,
  }: Props) {
    const [income, paid, due] = [estimatedIncome, spent, upcomingBills].map((amount) => Math.max(amount, 0));
    // The larger of income and spending fills the bar. Income 4000, spent 3000 and due 500 give a
    // scale of 4000, so 75%, 12.5% and a rest of 12.5%. Income 2000 with the same spending gives
    // 3500, and the marker stands at about 57%. The 1 prevents a division by zero when all amounts
    // are 0.
    const scale = Math.max(income, paid + due, 1);
    const share = (amount: number) => `${(100 * amount) / scale}%` as const;
    const text = hideEstimatedIncomeValue
      ? t('estimatedIncomeShortLabelNoNumber')
      : t('estimatedIncomeShortLabel', { income: formatCurrency(income) });

    // The remaining part has no width of its own: it flexes into what the two shares leave, which
    // is nothing when the month is overspent. The white line is left out at an income of 0, where
    // it would sit on the bar's left edge, but the arrow is still shown there.
    return (
      <View style={onPressEdit && styles.roomForIcon}>
        <IncomeLabel text={text} position={(100 * income) / scale} onPressEdit={onPressEdit} />
        <View style={styles.bar}>
          <View style={{ width: share(paid), backgroundColor: spentColor }} />
          <View style={{ width: share(due), backgroundColor: upcomingBillsColor }} />
          <View style={styles.remaining} />
          {income > 0 && income < scale && <View style={[styles.incomeLine, { left: share(income) }]} />}
        </View>
        {income < scale && (
          <QHImage
            automationNodeName="Arrow"
            source={GLOBAL_ICONS.downwardArrow}
            style={[styles.arrow, { left: share(income) }]}
          />
        )}
      </View>
    );
  }),
);

interface LabelProps extends Pick<Props, 'onPressEdit'> {
  text: string;
  /** Of the marker, in per cent. */
  position: number;
}

/** Stands on the side of the marker that has more room. Left of it, the icon stays on the right. */
function IncomeLabel({ text, position, onPressEdit }: LabelProps) {
  // The income covers everything, so there is no marker to keep clear of: the label loses its side
  // margin and the icon moves next to it, inside the full-width box.
  const isAtEnd = position === 100;
  const isAfterMarker = position < 50;
  const label = (
    <AppText automationNodeName="EstimatedIncome" style={[styles.text, !isAtEnd && styles.besideMarker]}>
      {text}
    </AppText>
  );
  const icon = onPressEdit && (
    <QHImage automationNodeName="EditIcon" source={GLOBAL_ICONS.edit} style={styles.editIcon} />
  );
  // The first box is as wide as the marker's position, so its right edge lies at the marker. At 30
  // it stays empty, and the label and icon follow it. At 80 the label stands at the box's right
  // end and the icon just after the marker.
  const strip = (
    <View style={styles.strip}>
      <View style={[styles.beforeMarker, { width: `${position}%` }]}>
        {!isAfterMarker && label}
        {isAtEnd && icon}
      </View>
      {isAfterMarker && label}
      {!isAtEnd && <View style={!isAfterMarker && styles.besideMarker}>{icon}</View>}
    </View>
  );

  if (!onPressEdit) return strip;
  return (
    <Touchable hitSlop={Metrics.defaultHitSlop} onPress={() => onPressEdit()}>
      {strip}
    </Touchable>
  );
}

const { barChart } = Metrics.components;

/**
 * The line and the arrow are moved left by half their own width, 0.5 and 4, so that their centre
 * and not their edge marks the income. The arrow's bottom offset is the bar's height plus a gap,
 * which puts it above the bar; it is placed outside the bar because the bar clips its overflow.
 */
const styles = StyleSheet.create({
  roomForIcon: { marginRight: Metrics.icons.tiny },
  bar: { ...barChart, flexDirection: 'row', overflow: 'hidden' },
  remaining: {
    flex: 1,
    backgroundColor: LEFT_TO_SAVE_OR_SPEND_CHART.remainingColor,
    opacity: LEFT_TO_SAVE_OR_SPEND_CHART.remainingOpacity,
  },
  incomeLine: { position: 'absolute', width: 1, height: '100%', marginLeft: -0.5, backgroundColor: colors.white },
  arrow: {
    ...ARROW,
    position: 'absolute',
    bottom: barChart.height + Metrics.SPACING_XXS,
    marginLeft: -ARROW.width / 2,
  },
  strip: { flexDirection: 'row', alignItems: 'center', marginBottom: Metrics.SPACING_XXS },
  beforeMarker: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: Metrics.SPACING_XXS },
  besideMarker: { marginHorizontal: Metrics.SPACING_XS },
  text: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  editIcon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, tintColor: colors['neutral-darker'] },
});
