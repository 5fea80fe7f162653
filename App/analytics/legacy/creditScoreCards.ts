/*
 * Turns views and taps of credit score cards into legacy Amplitude events. The card functions pick
 * the event by the kind of interaction and the type of card, with recommended cards going through
 * trackRecommendation, and all end in trackLegacyAmplitudeEvent. The last function takes a ready
 * event instead and returns the id it sent along.
 */
import { v4 as uuid } from 'uuid';
import { getStore } from '@/boot/getStore';
import { CARD_EVENT_TYPES } from '@/constants/analytics';
import { CREDIT_SCORE_CARD_TYPES } from '@/constants/credit';
import type { ValueOf } from '@/constants/ValueOf';
import { getCreditScoreCategory } from '@/store/selectors';
import { type AmplitudeEventConfig, LEGACY_AMPLITUDE_EVENT_CONFIGS } from '../events';
import { trackLegacyAmplitudeEvent } from './trackLegacyAmplitudeEvent';

type CardEventType = ValueOf<typeof CARD_EVENT_TYPES>;

interface Recommendation {
  cardSlug?: string;
  creditScoreCategory?: string | null;
}

/** A part of the credit score screen. */
type CreditScoreCard = Recommendation & { type: string; items?: readonly Recommendation[] };

/**
 * Reading the events here sets off the getters of the tree, so loading this module builds both
 * categories.
 */
const { VIEW_CARD, TAP_CARD } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CREDIT_SCORE;
const { VIEW_RECOMMENDATION, TAP_RECOMMENDATION } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CREDIT_CARDS.RECOMMENDATIONS;

export const trackLegacyCreditScoreCardInteractionEvent = (cardType: string) =>
  trackLegacyAmplitudeEvent(TAP_CARD, { cardType });

/**
 * A section without a legacyCardType is tracked all the same, with an undefined cardType.
 */
export const trackLegacyCreditScoreSectionImpressionEvent = ({ legacyCardType }: { legacyCardType?: string }) =>
  trackLegacyAmplitudeEvent(VIEW_CARD, { cardType: legacyCardType });

const trackRecommendation = ({ cardSlug, creditScoreCategory }: Recommendation, eventType: CardEventType) => {
  // Whatever isn't an impression counts as a tap.
  const event = eventType === CARD_EVENT_TYPES.IMPRESSION ? VIEW_RECOMMENDATION : TAP_RECOMMENDATION;
  trackLegacyAmplitudeEvent(event, { cardSlug, creditScoreCategory });
};

/** For a card that stands beside the score, whatever the member's score is. */
export const trackLegacyCreditScoreCCEvent = ({ slug }: { slug: string }, eventType: CardEventType) =>
  trackRecommendation(
    { cardSlug: slug, creditScoreCategory: getCreditScoreCategory(getStore().getState()) },
    eventType,
  );

/** Recommended cards have events of their own, one for each. */
export const trackLegacyCreditScoreCardEvent = (card: CreditScoreCard, eventType: CardEventType) => {
  const { CC_RECOMMENDATION, CC_RECOMMENDATIONS } = CREDIT_SCORE_CARD_TYPES;
  if (card.type === CC_RECOMMENDATIONS) {
    // Three items give three events, and a card without items gives none; the card around them
    // isn't tracked itself.
    for (const item of card.items ?? []) trackRecommendation(item, eventType);
  } else if (card.type === CC_RECOMMENDATION) {
    // A single recommendation carries its slug and score category on the card.
    trackRecommendation(card, eventType);
  } else {
    const event = eventType === CARD_EVENT_TYPES.IMPRESSION ? VIEW_CARD : TAP_CARD;
    trackLegacyAmplitudeEvent(event, { cardType: card.type });
  }
};

/** Gives the id of the impression, for the events that follow from it. */
export const trackAmplitudeImpressionEvent = (event: AmplitudeEventConfig, props?: object) => {
  const impressionId = uuid();
  // The id comes last so that one in the props can't replace it; otherwise the returned id would
  // differ from the tracked one.
  trackLegacyAmplitudeEvent(event, { ...props, impressionId });
  return impressionId;
};
