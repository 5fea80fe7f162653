/*
 * Shows the first page of the explainer, with a sample chart and a legend for its three parts. The
 * chart and the legend share the colors of one chart definition, so a change there reaches both.
 * The page keeps no state and leaves the next step to `onSubmit`.
 */
import { StyleSheet, View } from 'react-native';
import { LegendSquare } from '@/components/charts/LegendSquare';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { BILLS_FEEDBACK_LOCATIONS } from '@/constants/bills';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { pascalCase } from '@/formatters';
import { snakeCase } from '@/formatters/letterCase';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { ExplainerPage, type ExplainerProps } from './ExplainerPage';
import { LEFT_TO_SAVE_OR_SPEND_CHART as CHART, LeftToSaveChart } from './LeftToSaveChart';

/**
 * Kept outside the component, so that each render passes the same object to the impression.
 */
const IMPRESSION = { additional_attributes: { tooltip_type: snakeCase(TOOLTIP_TYPES.UPCOMING_BILLS_HOW_IT_WORKS) } };

/**
 * The figures are made up and are not the member's own: of an income of 343, 156 spent and 32 in
 * upcoming bills leave 155. The income itself is not shown as a number.
 */
export const BillsHowItWorksPart1Screen = ({ onSubmit }: ExplainerProps) => (
  <ImpressionWrapper eventType="tooltip_impression" entityName="bills_how_it_works_tooltip" payload={IMPRESSION}>
    <ExplainerPage
      title={t('billsHowItWorksPart1MainText')}
      feedbackLocation={BILLS_FEEDBACK_LOCATIONS.HOW_IT_WORKS_PART_1}
      hasArrow
      onSubmit={onSubmit}
    >
      <View style={styles.example}>
        <LeftToSaveChart spent={156} upcomingBills={32} estimatedIncome={343} hideEstimatedIncomeValue />
        <View style={styles.legends}>
          <LegendPresentational text={t('spent')} color={CHART.spentColor} />
          <LegendPresentational text={t('upcomingBills')} color={CHART.upcomingBillsColor} />
          <LegendPresentational text={t('left')} color={CHART.remainingColor} opacity={CHART.remainingOpacity} />
        </View>
      </View>
    </ExplainerPage>
  </ImpressionWrapper>
);

/**
 * The automation name is built from the translated text and so varies with the language: 'Upcoming
 * bills' gives 'UpcomingBillsLegend'. Only the legend for what is left passes an opacity, to match
 * its part of the chart.
 */
const LegendPresentational = ({ text, color, opacity }: { text: string; color: string; opacity?: number }) => (
  <View style={styles.legend}>
    <LegendSquare color={color} opacity={opacity} />
    <AppText automationNodeName={`${pascalCase(text)}Legend`} style={styles.text}>
      {text}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  example: { marginHorizontal: Metrics.SPACING_XL },
  legends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: Metrics.SPACING_MEDIUM },
  legend: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS },
  text: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darkest'] },
});
