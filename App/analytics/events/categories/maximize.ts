import { DEFAULT_FEATURE_ACTIVATION_STATES } from '@/constants/featureActivation';
import { MARKET_LIST_VIEW_LOCATIONS, NATIVELY_SUPPORTED_PRODUCT_TYPES } from '@/constants/marketplace';
import { BCFY_CATEGORIES } from '@/constants/wallet';
import { event, optional, required } from '../defineEvent';

/** Rewards of credit cards, and their comparison. */
export const MAXIMIZE = {
  PRODUCT_INTERACTION: event('Pressed a product', {
    productType: required(NATIVELY_SUPPORTED_PRODUCT_TYPES),
    horizontal: required('boolean'),
    productPosition: required('number'),
    productId: optional('string'),
    listViewLocation: required(MARKET_LIST_VIEW_LOCATIONS),
  }),
  CARD_INTERACTED: event('Pressed a card', { cardId: required('number') }),
  CARD_SEE_DETAILS_INTERACTED: event("Opened a card's details", { cardId: required('number') }),
  COMPARE_CARDS_SELECTED: event('Chose a card for the comparison', { cardId: required('number') }),
  COMPARE_CARDS_INTERACTED: event('Pressed the comparison', { cardIds: required('array') }),
  COMPARE_CARDS_RESET: event('Began the comparison anew'),
  COMPARE_CARDS_CAROUSEL_SWIPE: event('Swiped through the comparison'),
  COMPARE_CARDS: {
    APPLY_NOW: event('Went to apply for a compared card', { cardId: required('number') }),
    DISMISS_CARD: event('Took a card out of the comparison', { cardId: required('number') }),
  },
  SWITCH_CARDS: {
    ADD_CARD_INTERACTED: event('Set out to add a card to compare with'),
    CARD_SELECTED: event('Chose another card to compare with', { cardId: required('string') }),
    SUBMIT: event('Compares with the card chosen'),
  },
  REWARDS_ANYWHERE: {
    VIEWED_PAGE: event("Opened the member's cards by reward", {
      feature: required('string'),
      pageState: required(DEFAULT_FEATURE_ACTIVATION_STATES),
    }),
  },
  PYCR_CATEGORY_CLICK: event('Chose a spending category', {
    feature: required('string'),
    pageState: required(DEFAULT_FEATURE_ACTIVATION_STATES),
    category: required('string'),
  }),
  PYCR_CARD_CLICK: event('Chose a card of a spending category', {
    feature: required('string'),
    pageState: required(DEFAULT_FEATURE_ACTIVATION_STATES),
    issuerName: required('string'),
    cardName: required('string'),
    offer: required('string'),
    cardPosition: required('number'),
  }),
  PYCR_FOOTER_CLICK: event('Pressed a footer below the cards', {
    feature: required('string'),
    footerText: required('string'),
    cardPosition: required('number'),
  }),
  PYCR_ADD_CARD: event('Set out to add more cards', {
    feature: required('string'),
    pageState: required(DEFAULT_FEATURE_ACTIVATION_STATES),
    totalCards: required('number'),
  }),
  PYCR_CARD_DETAILS: {
    VIEWED_PAGE: event('Saw the rewards of one card', {
      feature: required('string'),
      pageState: required(DEFAULT_FEATURE_ACTIVATION_STATES),
      cardName: required('string'),
      program: optional('string'),
      rank: required('number'),
    }),
  },
  PYCR_REMOVE_CARD: event('Removed a card', {
    feature: required('string'),
    cardName: required('string'),
    program: optional('string'),
  }),
  PYCR_SELECT_CARDS: { VIEWED_PAGE: event('Opened the card search', { feature: required('string') }) },
  PYCR_SEARCH_CARD_IMPRESSION: event('Saw a card among the results', {
    feature: required('string'),
    cardName: required('string'),
    cardPosition: required('number'),
  }),
  PYCR_ADD_CARD_CLICK: event('Chose a card to add', {
    feature: required('string'),
    cardName: required('string'),
    cardPosition: required('number'),
  }),
  PYCR_ADD_CARD_DONE: event('Added the chosen cards', { feature: required('string'), cardsAdded: required('number') }),
  REWARDS_CONTENT_VIEW_MORE: event('Went on to more articles'),
  REWARDS_CONTENT_SEARCH_RESULTS: event('Searched the articles on rewards', {
    numberOfResults: required('number'),
    articleIds: optional('array'),
    contentSearchQuery: required('string'),
    contentCategory: optional('string'),
  }),
  BEST_CARD_FOR_YOU_IMPRESSION: event('Saw the section with the best card', {
    numLinkedCards: required('number'),
    offerIds: optional('array'),
    cardNames: optional('array'),
    legacyIds: optional('array'),
  }),
  BEST_CARD_FOR_YOU_INTERACTED: event('Answered the question of that section', { selection: required('string') }),
  BEST_CARD_FOR_YOU_REC_IMPRESSION: event('Saw the card that we recommend there', {
    cardName: required('string'),
    category: required(BCFY_CATEGORIES),
  }),
  BEST_CARD_FOR_YOU_REC_INTERACTED: event('Pressed the card that we recommend there', {
    cardName: required('string'),
    category: required(BCFY_CATEGORIES),
    cta: required('string'),
  }),
};
