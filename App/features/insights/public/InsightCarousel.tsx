/*
 * Renders a module's insights as a carousel of InsightCards, each in a CardFrame that gives it the
 * minimum height and margins of this layout.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarouselAlignment, QHCarousel } from '@/components/scrolling/QHCarousel';
import type { UserInsightEligibleModulesEnum } from '@/graphql/generated/schema';
import { Metrics } from '@/theme';
import { InsightCard } from './InsightCard';
import { DEFAULT_CARD_CONTAINER_STYLE, DisplayTypeEnum, HORIZONTAL_INSIGHT_CARD_HEIGHT } from './insightCardLayout';
import type { UserInsight } from './UserInsight';

/**
 * Callers may pass further analyticsProps, but displayType, moduleName and index are written over
 * them for each card.
 */
interface Props extends Pick<ComponentProps<typeof InsightCard>, 'topSentiment' | 'analyticsProps'> {
  moduleName: UserInsightEligibleModulesEnum;
  userInsights: readonly UserInsight[];
  /** The member turned to another card. */
  onSnapToItem?: () => void;
}

/**
 * Half the spacing, because two of these meet: the carousel's left margin and a card's, or the
 * margins of two neighbouring cards. If SPACING_MEDIUM were 16, EDGE would be 8 and both distances
 * 16.
 */
const EDGE = Metrics.SPACING_MEDIUM / 2;

/** The insights of one module, side by side. */
export const InsightCarousel = ({ moduleName, userInsights, topSentiment, analyticsProps, onSnapToItem }: Props) => (
  <QHCarousel
    data={userInsights}
    keyExtractor={({ id }) => id}
    renderItem={({ item, index }) => (
      <InsightCard
        userInsight={item}
        topSentiment={topSentiment}
        ContainerComponent={CardFrame}
        analyticsProps={{ ...analyticsProps, displayType: DisplayTypeEnum.HORIZONTAL, moduleName, index }}
      />
    )}
    onSnapToItem={onSnapToItem}
    alignment={CarouselAlignment.Left}
    // A single card has no neighbour to make room for.
    negativeMargin={userInsights.length > 1 ? 72 : EDGE}
    style={styles.carousel}
  />
);

const CardFrame = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

/**
 * The card's own height and margins come after the default style, so they win where both set the
 * same key.
 */
const styles = StyleSheet.create({
  carousel: { marginLeft: EDGE },
  card: {
    ...DEFAULT_CARD_CONTAINER_STYLE,
    minHeight: HORIZONTAL_INSIGHT_CARD_HEIGHT,
    marginHorizontal: EDGE,
    marginVertical: Metrics.SPACING_MEDIUM,
  },
});
