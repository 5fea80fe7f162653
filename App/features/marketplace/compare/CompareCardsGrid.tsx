/*
 * Shows the primary card next to a horizontal list of the cards compared with it, and lets the
 * user send cards out of that list. Dismissed ids are kept in state and the visible cards are
 * filtered by them on each render, so cardsToCompare itself stays as it came. A dismissal starts
 * at a column's close button, comes back through hide, and goes on to the parent and to analytics.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { DesignTokens } from '@/theme';
import { ComparisonCard } from './ComparisonCard';
import type { ComparedCard } from './comparedCards';

interface Props {
  primaryCard: ComparedCard;
  cardsToCompare: readonly ComparedCard[];
  creditScore?: number | null;
  /** Sent away before this grid was shown. */
  initialDismissedIds?: readonly number[];
  onHideCard?: (legacyId: number) => void;
  onViewAnotherCard?: () => void;
}

/** The primary card stays at the left; the others scroll past it, and all but the last can be sent away. */
export function CompareCardsGrid({
  primaryCard,
  cardsToCompare,
  creditScore,
  initialDismissedIds = [],
  onHideCard,
  onViewAnotherCard,
}: Props) {
  // The prop counts only at the first render; a later change of it doesn't reach a mounted grid.
  const [dismissedIds, setDismissedIds] = useState<readonly (number | undefined)[]>(initialDismissedIds);
  // A card without details gives undefined here. No numeric id matches that, so the card stays in
  // the list.
  const visibleCards = cardsToCompare.filter(({ details }) => !dismissedIds.includes(details?.legacyId));

  const hide = (legacyId: number) => {
    setDismissedIds([legacyId, ...dismissedIds]);
    onHideCard?.(legacyId);
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.COMPARE_CARDS.DISMISS_CARD, { cardId: legacyId });
  };

  // With cards 11 and 12, hiding 11 leaves a length of 1, so 12 loses its close button.
  return (
    <View style={styles.grid}>
      <ComparisonCard
        card={primaryCard}
        isPrimaryCard
        creditScore={creditScore}
        onViewAnotherCard={onViewAnotherCard}
      />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={visibleCards}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <ComparisonCard card={item} index={index} isDismissible={visibleCards.length > 1} handleHideCard={hide} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1, flexDirection: 'row', backgroundColor: DesignTokens.colors.white },
});
