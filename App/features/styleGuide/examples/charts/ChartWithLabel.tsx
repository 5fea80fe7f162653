/*
 * Puts a translated line of figures above whichever chart it is given, so that a drawing can be
 * checked against its numbers. Both get the same budget.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { Fonts, Metrics } from '@/theme';
import type { MonthBudget } from './MonthBudget';

interface Props {
  /**
   * Renamed to Chart when unpacked, because JSX takes a lower-case tag for a built-in element.
   */
  chart: ComponentType<MonthBudget>;
  labelKey: 'cashFlowLeftChartStyleguideLabel' | 'leftToSaveChartStyleguideLabel';
  budget: MonthBudget;
}

/** A chart of a month's money under the figures that it shows. */
export const ChartWithLabel = ({ chart: Chart, labelKey, budget }: Props) => (
  <View style={styles.container}>
    <AppText style={Fonts.style.bodySmall}>
      {t(labelKey, {
        estimatedIncome: formatCurrency(budget.estimatedIncome),
        spent: formatCurrency(budget.spent),
        upcomingBills: formatCurrency(budget.upcomingBills ?? 0),
      })}
    </AppText>
    <Chart {...budget} />
  </View>
);

const styles = StyleSheet.create({ container: { gap: Metrics.SPACING_SMALL, margin: Metrics.SPACING_MEDIUM } });
