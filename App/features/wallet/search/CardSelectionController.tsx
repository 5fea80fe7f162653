/*
 * Shows the chosen cards in a sideways-scrolling strip, with their count above and a button below.
 * It keeps no state: a press on a card goes up through removeCard, and the parent answers by
 * passing a changed list. An empty list draws no panel, but ReportView stays mounted beside it,
 * since it sits outside the length check.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { useOnVisible } from '@/components/hooks';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import type { CardOffer } from './CardOffer';
import { CarouselItem } from './CarouselItem';

interface Props {
  cards: readonly CardOffer[];
  removeCard: (card: CardOffer) => void;
  /**
   * Separate from isSaving: the screen passes false while its list of reported cards is not up to
   * date, so the button can be disabled although cards are shown.
   */
  canSubmit: boolean;
  isSaving: boolean;
  onSubmit: () => void;
}

/** The cards that the member has selected, at the foot of the search. */
export function CardSelectionController({ cards, removeCard, canSubmit, isSaving, onSubmit }: Props) {
  // A card without a legacyId is keyed by its place, so the third one gets "card 2". The ?? lets
  // an id of 0 count as a real key.
  return (
    <>
      <ReportView />
      {cards.length > 0 && (
        <View style={styles.panel}>
          <AppText role="status" style={styles.count}>
            {t('rewardsCountSelectedCards', { count: cards.length })}
          </AppText>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.carousel}
            contentContainerStyle={styles.cards}
          >
            {cards.map((card, index) => (
              <CarouselItem
                key={card.details?.legacyId ?? `card ${index}`}
                card={card}
                removeCard={removeCard}
                disabled={isSaving}
                index={index}
              />
            ))}
          </ScrollView>
          <Button enabled={canSubmit} isLoading={isSaving} onPress={onSubmit} style={styles.button}>
            {t('done')}
          </Button>
        </View>
      )}
    </>
  );
}

/** Each time that the bar comes into view. */
function ReportView() {
  useOnVisible(() => trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.PYCR_SELECT_CARDS.VIEWED_PAGE));
  return null;
}

/**
 * The strip must not grow, or it would take spare height from the panel. Its content does grow, so
 * a few cards sit centred while many still scroll.
 */
const styles = StyleSheet.create({
  panel: { ...ApplicationStyles.dropShadowReversed, shadowRadius: 4, paddingTop: Metrics.SPACING_SMALL },
  count: { ...Fonts.style.bodySmall, textAlign: 'center', color: DesignTokens.colors['neutral-darker'] },
  carousel: { flexGrow: 0 },
  cards: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: Metrics.SPACING_XS },
  button: { minHeight: 44, marginTop: Metrics.SPACING_XS },
});
