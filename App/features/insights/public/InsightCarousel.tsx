import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CarouselAlignment, QHCarousel } from '@/components/scrolling/QHCarousel';
import type { UserInsightEligibleModulesEnum } from '@/graphql/generated/schema';
import { Metrics } from '@/theme';
import { HORIZONTAL_INSIGHT_CARD_HEIGHT } from './insightCardLayout';
import type { UserInsight } from './UserInsight';

export interface InsightCarouselProps {
  userInsights: readonly UserInsight[];
  renderHorizontalInsightCard: (
    moduleName: UserInsightEligibleModulesEnum,
  ) => (info: { item: UserInsight; index: number }) => ReactNode;
  /** The member turned to another card. */
  onSnapToItem?: () => void;
}

/** The insights of one module, side by side. */
export const InsightCarousel = ({
  moduleName,
  userInsights,
  renderHorizontalInsightCard,
  onSnapToItem,
}: InsightCarouselProps & { moduleName: UserInsightEligibleModulesEnum }) => (
  <QHCarousel
    data={userInsights}
    keyExtractor={({ id }) => id}
    renderItem={renderHorizontalInsightCard(moduleName)}
    onSnapToItem={onSnapToItem}
    alignment={CarouselAlignment.Left}
    negativeMargin={72}
    style={styles.carousel}
  />
);

const styles = StyleSheet.create({
  carousel: {
    marginLeft: Metrics.SPACING_MEDIUM / 2,
    minHeight: HORIZONTAL_INSIGHT_CARD_HEIGHT + 2 * Metrics.SPACING_MEDIUM,
  },
});
