/*
 * Describes what members do with credit card offers, from changing the category to going off to
 * apply. APPLY_NOW identifies the card by id, slug and name, but leaves its category and the score
 * category optional, so an application can be reported without them. Events about owning the card
 * already carry no fields, so they do not tell which card was meant.
 */
import { CREDIT_SCORE_CATEGORY_NAMES } from '@/constants/credit';
import { CREDIT_CARD_CATEGORIES } from '@/constants/marketplace';
import { event, optional, required } from '../defineEvent';

/**
 * Seeing and pressing a recommendation share this object, so the two can be compared per card and
 * score category. The score category is required here, unlike in APPLY_NOW, because these cards
 * stand beside a score.
 */
const recommendation = { cardSlug: required('string'), creditScoreCategory: required(CREDIT_SCORE_CATEGORY_NAMES) };

/** Credit card offers. */
export const CREDIT_CARDS = {
  APPLY_NOW: event('Went to apply for a card', {
    cardId: required('number'),
    cardSlug: required('string'),
    cardName: required('string'),
    cardCategory: optional(CREDIT_CARD_CATEGORIES),
    creditScoreCategory: optional(CREDIT_SCORE_CATEGORY_NAMES),
    isStale: optional('boolean'),
  }),
  EXPAND_DETAILS_ACCORDION: event("Opened or closed a section of a card's details", {
    sectionName: required('string'),
  }),
  CHANGE_CATEGORY: event('Chose another category of card offers', {
    cardCategory: required(CREDIT_CARD_CATEGORIES),
    previousCategory: optional(CREDIT_CARD_CATEGORIES),
  }),
  RECOMMENDATIONS: {
    VIEW_RECOMMENDATION: event('Saw a card that we recommend beside the score', recommendation),
    TAP_RECOMMENDATION: event('Pressed a card that we recommend beside the score', recommendation),
  },
  UNDO_I_ALREADY_HAVE_THIS_CARD: event('Took back that the offered card is in the wallet'),
  I_ALREADY_HAVE_THIS_CARD: event('Has the offered card already'),
};
