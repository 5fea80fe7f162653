/*
 * Maps the type of an insight's visualization to the component that draws it. Each component takes
 * the whole visualization and picks out its own field with an "in" check, which also narrows the
 * union type for the compiler. The two spending charts pass what they find through the transform
 * functions and still render without data, while the two score charts share getScoreChange and
 * render nothing when it finds no change. DATA_VISUALIZATIONS is partial, so whoever looks up a
 * type has to handle a missing component.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreditScoreHorizontalGauge } from '@/components/charts/CreditScoreHorizontalGauge';
import { VazuvuRazezavGauge } from '@/components/charts/VazuvuRazezavGauge';
import { AppText } from '@/components/text/AppText';
import { SpendingByMonthsTileDetails } from '@/features/cashFlow/public/SpendingByMonthsTileDetails';
import { SpendingByTopCategoriesTileDetails } from '@/features/cashFlow/public/SpendingByTopCategoriesTileDetails';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { InsightDataVisualization } from '../public/UserInsight';
import { transformCategorySpendingData, transformMonthSpendingData } from './transformSpendingData';

interface Props {
  dataVisualization: InsightDataVisualization;
}

/** @public */
export function SpendingByMonthsDataVisualization({ dataVisualization: chart }: Props) {
  // When the field is absent, months is null and both series reach the transform as undefined,
  // which its default turns into an empty list.
  const months =
    'spendingByDateForTargetAndPriorMonthToDate' in chart ? chart.spendingByDateForTargetAndPriorMonthToDate : null;
  return (
    <SpendingByMonthsTileDetails
      currentMonthSpendingData={transformMonthSpendingData(months?.spendingByDayOfTheMonthForTargetMonth)}
      previousMonthSpendingData={transformMonthSpendingData(months?.spendingByDayOfTheMonthForPriorMonth)}
      areLabelsTappable={false}
    />
  );
}

/** @public */
export function SpendingByTopCategoriesDataVisualization({ dataVisualization: chart }: Props) {
  const spending = 'topCategoriesBySpending' in chart ? chart.topCategoriesBySpending : null;
  return (
    <SpendingByTopCategoriesTileDetails
      categoryData={transformCategorySpendingData(spending?.topCategoriesBySpending)}
      areLabelsTappable={false}
    />
  );
}

/**
 * A chart without the field and one whose field is null both come out falsy, so the callers need a
 * single check.
 */
const getScoreChange = (chart: InsightDataVisualization) =>
  'creditScoreChangeInfo' in chart ? chart.creditScoreChangeInfo : null;

/** @public */
export function VazuvuRazezavDataVisualization({ dataVisualization }: Props) {
  const change = getScoreChange(dataVisualization);
  return change ? <VazuvuRazezavGauge creditScoreChangeInfo={change} /> : null;
}

/** @public */
export function WhyDidMyScoreChangeDataVisualization({ dataVisualization }: Props) {
  const change = getScoreChange(dataVisualization);
  if (!change) return null;
  // A change can come without a score or a bucket. The heading and the gauge take the same
  // fallbacks, 0 and 'poor', so they can't disagree.
  const score = change.currentScore ?? 0;
  const bucket = change.currentBucket ?? 'poor';
  return (
    <View>
      <View style={styles.heading}>
        <AppText style={styles.score}>{score}</AppText>
        <AppText style={styles.bucket}>{bucket}</AppText>
      </View>
      <CreditScoreHorizontalGauge creditScore={score} creditBucket={bucket} shouldHighlightActiveTier />
    </View>
  );
}

/** An insight of any other type shows its texts. */
export const DATA_VISUALIZATIONS: Partial<
  Record<InsightDataVisualization['dataVisualizationType'], ComponentType<Props>>
> = {
  SPENDING_BY_TOP_CATEGORIES: SpendingByTopCategoriesDataVisualization,
  SPENDING_BY_MONTHS: SpendingByMonthsDataVisualization,
  CREDIT_BOOSTER: VazuvuRazezavDataVisualization,
  WHY_DID_MY_SCORE_CHANGE: WhyDidMyScoreChangeDataVisualization,
};

const color = DesignTokens.colors['neutral-darkest'];

/**
 * The bucket arrives in the case that the gauge expects, such as 'poor', and only the style turns
 * it into "Poor" on screen.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: Metrics.SPACING_XXS },
  score: { ...Fonts.style.title, color },
  bucket: { ...Fonts.style.legal, color, textTransform: 'capitalize' },
});
