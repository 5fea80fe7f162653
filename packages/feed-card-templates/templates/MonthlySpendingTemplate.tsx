/*
 * Draws a chart comparing this month's spending with the previous month's, between a title and a
 * footer. The chart component comes from the shared object of external components, and without it
 * the card still shows title and footer. The chart's size is computed once from the screen width.
 */
import { StyleSheet, View } from 'react-native';
import { Metrics } from '@/theme';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardTitle } from '../components/CardTitle';
import { externalComponents } from '../externalComponents';
import { reportOnPress } from '../reportOnPress';
import { constants, customColors } from '../styles';
import type { MonthlySpendingTemplatePropTypes } from '../templateProps';

const { SPACING_SMALL, SPACING_LARGE } = constants;
/**
 * Takes two small and two large spacings off the screen width. The large pair is the chart view's
 * own side padding, so the two must change together. With a screen of 390 and spacings of 8 and
 * 16, it would be 390 - 16 - 32 = 342, and the height 205.2.
 */
const GRAPH_WIDTH = Metrics.screenWidth - 2 * SPACING_SMALL - 2 * SPACING_LARGE;

export function MonthlySpendingTemplate({
  templateFields: fields,
  handleCardAction,
}: MonthlySpendingTemplatePropTypes) {
  // Looked up on each render, so the chart may be supplied after this module has loaded. Months
  // without data are passed as empty objects, so the chart is drawn even then.
  const { SpendingByMonthsCompact } = externalComponents;
  const handleCardPress = reportOnPress(handleCardAction, fields.primary_action);
  return (
    <CardContainer onPress={handleCardPress}>
      <CardTitle title={fields.title} />
      {SpendingByMonthsCompact && (
        <View style={styles.chart}>
          <SpendingByMonthsCompact
            currentMonthSpendingByDate={fields.current_month_spending_by_date ?? {}}
            previousMonthSpendingByDate={fields.previous_month_spending_by_date ?? {}}
            lastUpdatedDate={fields.last_updated_date ?? undefined}
            graphWidth={GRAPH_WIDTH}
            graphHeight={0.6 * GRAPH_WIDTH}
          />
        </View>
      )}
      <CardFooter primaryCta={fields.primary_cta} onPressPrimaryCta={handleCardPress} showTopDivider={false} />
    </CardContainer>
  );
}

const styles = StyleSheet.create({
  chart: {
    alignItems: 'center',
    padding: SPACING_LARGE,
    paddingBottom: SPACING_SMALL,
    backgroundColor: customColors['chart-background'],
  },
});
