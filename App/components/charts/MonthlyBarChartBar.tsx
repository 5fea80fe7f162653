import type { DateInput } from 'auth-tools/days';
import dayjs, { type Dayjs } from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SHORT_MONTH_DATE_FORMAT } from '@/constants/dates';
import { formatCurrencyString } from '@/formatters';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, useAutomationLabel } from '../automation';
import { NoFeedbackTouchable } from '../buttons/NoFeedbackTouchable';
import type { PressEvent } from '../buttons/Touchable';
import { AppText } from '../text/AppText';

const { bodyXs } = Fonts.style;

export const LABEL_LINE_HEIGHT = bodyXs.lineHeight;
export const VALUE_LABEL_HEIGHT = LABEL_LINE_HEIGHT + Metrics.SPACING_XXS;
export const ONE_SIDED_LABEL_MARGIN = Metrics.SPACING_MEDIUM;
const TWO_SIDED_LABEL_MARGIN = Metrics.SPACING_XS;
export const STANDARD_BAR_MARGIN = Metrics.SPACING_SMALL;
export const SMALL_BAR_MARGIN = Metrics.SPACING_XXS;

/** Cents would only make small amounts look exact. */
const formatTotal = (total: number) => formatCurrencyString(Math.round(total));

export type PressBar = (month: Dayjs, total: number, event: PressEvent) => void;

interface MonthlyBarChartBarProps {
  date: DateInput;
  /** The total, in a stacked bar too. */
  value: number;
  /** The parts of a stacked bar, from the axis outwards. */
  values?: readonly number[];
  chartMaxValue: number;
  chartMinValue?: number;
  selected: boolean;
  onPress: PressBar;
  /** A colour for each part, or one for all. */
  colorScale: readonly string[];
  selectedColorScale: readonly string[];
  opacity: number;
  shouldShowLabel?: boolean;
  shouldShowValue?: boolean;
  formatValueLabel?: (total: number) => string;
  /** How much higher a line of text is for a member who has set the phone to larger ones. */
  labelGrowth?: number;
  useSmallMargin?: boolean;
  /** The position in the chart. */
  index?: number;
}

/** One month: a bar that grows from the axis, its amount at the far end, its name on the other side of the axis. */
function Bar({
  date,
  value,
  values,
  chartMaxValue,
  chartMinValue = 0,
  selected,
  onPress,
  colorScale,
  selectedColorScale,
  opacity,
  shouldShowLabel = true,
  shouldShowValue = false,
  formatValueLabel = formatTotal,
  labelGrowth = 0,
  useSmallMargin = false,
}: MonthlyBarChartBarProps) {
  const partCount = values?.length ?? 1;
  if ([colorScale, selectedColorScale].some(({ length }) => length < partCount && length !== 1)) return null;

  const isTwoSided = chartMinValue < 0 && chartMaxValue > 0;
  const isHanging = value < 0 || (chartMinValue < 0 && chartMaxValue <= 0);
  // A hanging bar is a growing one upside down.
  const direction = isHanging && styles.upsideDown;
  const scale = Math.max(chartMaxValue, -chartMinValue);
  const share = scale > 0 ? Math.abs(value) / scale : 0;
  const colors = selected ? selectedColorScale : colorScale;
  const parts = value === 0 ? [] : (values ?? [value]);
  const month = dayjs(date);
  const amount = formatValueLabel(value);
  const oneSidedLabelHeight = LABEL_LINE_HEIGHT + ONE_SIDED_LABEL_MARGIN + labelGrowth;

  return (
    <NoFeedbackTouchable
      onPress={(event) => onPress(month, value, event)}
      style={[styles.column, direction]}
      role="radio"
      aria-label={`${month.format('MMM YYYY')}: ${amount}`}
      aria-checked={selected}
    >
      <View style={[styles.fill, direction, { opacity: selected ? 1 : opacity }]}>
        <View style={{ flex: 1 - share }} />
        {shouldShowValue && (
          <View style={[styles.label, { height: VALUE_LABEL_HEIGHT + labelGrowth }, direction]}>
            <AppText automationNodeName="ValueLabel" numberOfLines={1} style={styles.text}>
              {amount}
            </AppText>
          </View>
        )}
        <View
          style={[
            styles.bar,
            !isHanging && styles.upsideDown,
            { flex: share, marginHorizontal: useSmallMargin ? SMALL_BAR_MARGIN : STANDARD_BAR_MARGIN },
            parts.length === 0 && { backgroundColor: colors[0] },
          ]}
        >
          {parts.map((part, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a part is known by its position only
            <BarSegment key={position} index={position} share={part / value} color={colors[position] ?? colors[0]} />
          ))}
        </View>
      </View>
      <View style={[styles.label, direction, isTwoSided ? styles.fill : { height: oneSidedLabelHeight }]}>
        <View style={{ height: isTwoSided ? TWO_SIDED_LABEL_MARGIN : ONE_SIDED_LABEL_MARGIN }} />
        {shouldShowLabel && (
          <AppText automationNodeName="MonthLabel" numberOfLines={1} style={styles.text}>
            {month.format(SHORT_MONTH_DATE_FORMAT)}
          </AppText>
        )}
      </View>
    </NoFeedbackTouchable>
  );
}

export const MonthlyBarChartBar = memo(
  configureAutomationTaxonomyNode<MonthlyBarChartBarProps>({
    defaultNodeName: 'MonthlyBarChartBar',
    indexPropName: 'index',
  })(Bar),
);

const BarSegment = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function BarSegment({
  share,
  color,
}: {
  index: number;
  share: number;
  color: string;
}) {
  const label = useAutomationLabel('');
  return share > 0 && <View {...label} style={{ flex: share, backgroundColor: color }} />;
});

const styles = StyleSheet.create({
  column: { flex: 1, maxWidth: 50 + 2 * STANDARD_BAR_MARGIN },
  upsideDown: { flexDirection: 'column-reverse' },
  fill: { flex: 1 },
  bar: { minWidth: 1, minHeight: 1, borderRadius: Metrics.smallBorderRadius, overflow: 'hidden' },
  // Wider than a narrow bar, so that a short text stays whole.
  label: { alignItems: 'center', marginHorizontal: -20 },
  text: { ...bodyXs, color: DesignTokens.colors['neutral-darkest'] },
});
