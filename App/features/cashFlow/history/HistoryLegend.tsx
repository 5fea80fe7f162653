/*
 * Sets two figures side by side, each made of an amount, a caption and a small mark. `Figure` lays
 * them out alike, and the mark comes in as its child: a solid bar for the selected month and a
 * dashed line for the average. The caller words the first caption, while the second is chosen here
 * by the sign of the average.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useAutomationLabel } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { FittedLine } from '@/components/text/FittedLine';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { CASH_FLOW_LEFT_CHART_COLORS } from '../public/cashFlowColors';

const { colors } = DesignTokens;
/**
 * One size for both marks keeps the two columns level. In the drawn one, the line lies at half of
 * the 4 points and is 2 thick, so it fills 1 to 3. Dashes and gaps of 3 over a width of 16 give
 * dashes at 0, 6 and 12.
 */
const MARKER = { width: 16, height: 4 };

interface Props {
  /**
   * Negative when more went out than came in, and formatted with its sign kept in the number.
   */
  remaining: number;
  /** Says which month `remaining` is about. */
  caption: string;
  /**
   * At 0 the caption speaks of savings; it changes to overspending below that.
   */
  average: number;
}

/** The two figures over the chart, each with the mark that stands for it there. */
export const HistoryLegend = ({ remaining, caption, average }: Props) => (
  <View style={styles.row}>
    <Figure name="SelectedMonthLegend" amount={remaining} caption={caption}>
      <View style={styles.bar} />
    </Figure>
    <Figure
      name="AverageLegend"
      amount={average}
      caption={t(average < 0 ? 'avgMonthlyOverspent' : 'avgMonthlySavings')}
    >
      <Svg {...MARKER}>
        <Line x2="100%" y1="50%" y2="50%" stroke={colors['neutral-light']} strokeWidth={2} strokeDasharray="3 3" />
      </Svg>
    </Figure>
  </View>
);

interface FigureProps {
  name: string;
  amount: number;
  caption: string;
  children: ReactNode;
}

/**
 * Being a component and not a plain helper gives each figure its own call of the
 * `useAutomationLabel` hook. The amount sits in a `FittedLine` and the caption does not, so a long
 * caption may wrap.
 */
function Figure({ name, amount, caption, children }: FigureProps) {
  return (
    <View {...useAutomationLabel(name)} style={styles.figure}>
      <FittedLine isCentered>
        <AppText style={styles.amount}>{formatCurrency(amount)}</AppText>
      </FittedLine>
      <AppText style={styles.caption}>{caption}</AppText>
      {children}
    </View>
  );
}

/**
 * Each figure starts at 150 wide and may shrink but not grow. When two of them do not fit between
 * the margins, both give way equally; when there is room to spare, `space-evenly` shares it out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: Metrics.SPACING_MEDIUM,
    marginHorizontal: Metrics.SPACING_MEDIUM,
  },
  figure: { alignItems: 'center', gap: Metrics.SPACING_XXS, flexBasis: 150, flexShrink: 1 },
  amount: { ...Fonts.style.title, color: colors['neutral-darkest'] },
  caption: { ...Fonts.style.bodySmall, textAlign: 'center', color: colors['neutral-darker'] },
  bar: { ...MARKER, backgroundColor: CASH_FLOW_LEFT_CHART_COLORS.remainingColor },
});
