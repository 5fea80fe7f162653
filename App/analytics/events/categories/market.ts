/*
 * Declares what can be reported about browsing, filtering and pressing offers, as a nested
 * constant whose leaves come from event(). The events differ mainly in how strictly they identify
 * a product: LIST_VIEW.ITEM_IMPRESSION requires productId and listViewLocation, while
 * PRODUCT_INTERACTION requires the location but lets the id be absent. Impressions in lists and of
 * other elements also carry an impressionId. FEATURE_PROMPT_IMPRESSION stands apart, with
 * itemPosition and activatableFeature instead of a product type, since what was seen is an
 * invitation among the products.
 */
import { ACTIVATABLE_FEATURES } from '@/constants/featureActivation';
import {
  CTA_POSITION,
  MARKET_ELEMENT_TYPES,
  MARKET_LIST_VIEW_LOCATIONS,
  NATIVELY_SUPPORTED_PRODUCT_TYPES,
  PERSONAL_LOANS_FILTER_ERROR_TYPES,
  PERSONAL_LOANS_FILTER_FIELD_NAMES,
  TU_MARKET_FEATURE_PROMPT_LOCATIONS,
} from '@/constants/marketplace';
import { event, optional, required } from '../defineEvent';

/**
 * Spread into the larger maps, so the product type is declared in one place and a second required
 * key here would reach all events that use it. OFFER_DETAILS.VIEWED_PAGE, for example, ends up
 * with productType, slug and productId, of which only productType is required. A spread copies the
 * key, and a key of the same name written after it would replace it. FILTER.VIEWED_PAGE and
 * SCROLL_TAB_BAR.ENGAGE take this very object, so it must not be changed in place.
 */
const product = { productType: required(NATIVELY_SUPPORTED_PRODUCT_TYPES) };
/**
 * The three CARDS_CTA events share this map, which lets seeing, toggling and following the
 * invitation be compared by the same keys. All three keys are required: for a member without
 * linked cards, numCardsLinked has to be given as 0, not left out. The score band is free text,
 * whereas pagePosition is tied to CTA_POSITION.
 */
const cardsCta = {
  creditScoreBand: required('string'),
  numCardsLinked: required('number'),
  pagePosition: required(CTA_POSITION),
};

/** The marketplace. */
export const MARKET = {
  BROWSE_MORE: {
    VIEWED_PAGE: event('Opened the shopping categories'),
    TILE_PRESSED: event('Chose a shopping category', { tileType: required('string') }),
  },
  BROWSE: {
    VIEWED_PAGE: event('Opened the offers of a product type', {
      ...product,
      horizontalScrollEnabled: required('boolean'),
    }),
  },
  OFFER_DETAILS: {
    VIEWED_PAGE: event('Opened an offer', {
      ...product,
      slug: optional('string'),
      productId: optional('string'),
    }),
  },
  PRESSED_FILTERS: event('Pressed the link to the filters', {
    ...product,
  }),
  FILTER: {
    VIEWED_PAGE: event('Saw the filters', product),
    APPLIED: event('Filtered the offers', {
      ...product,
      filters: required('array'),
    }),
    ERROR: event('Entered what a filter does not take', {
      ...product,
      field: required(PERSONAL_LOANS_FILTER_FIELD_NAMES),
      errorType: required(PERSONAL_LOANS_FILTER_ERROR_TYPES),
    }),
  },
  FEATURE_ACTIVATION_PROMPT: event('Followed an invitation to activate a feature', {
    activatableFeature: required(ACTIVATABLE_FEATURES),
    ctaLocation: required(TU_MARKET_FEATURE_PROMPT_LOCATIONS),
  }),
  SCROLL_TAB_BAR: {
    ENGAGE: event('Scrolled the bar of categories', product),
    TAP_ITEM: event('Chose an item of the bar of categories', {
      ...product,
      scrollTabItemName: required('string'),
    }),
  },
  REWARDS_RECOMMENDATIONS: {
    VIEWED_RECOMMENDATIONS: event('Saw the reward cards that we recommend', {
      offersCount: required('number'),
      offerIds: required('array'),
    }),
    PRESS_VIEW_DETAILS: event('Opened one of the recommended reward cards', {
      productPosition: required('number'),
      legacyId: required('number'),
    }),
  },
  LIST_VIEW: {
    ENGAGE: event('Scrolled a list of products', {
      ...product,
      horizontal: required('boolean'),
      listViewLocation: optional(MARKET_LIST_VIEW_LOCATIONS),
    }),
    SEE_MORE_ITEM_IMPRESSION: event('Came to the end of a carousel', {
      impressionId: required('string'),
      ...product,
      horizontal: required('boolean'),
    }),
    ITEM_IMPRESSION: event('Saw a product in a list', {
      impressionId: required('string'),
      ...product,
      horizontal: required('boolean'),
      productPosition: required('number'),
      productId: required('string'),
      listViewLocation: required(MARKET_LIST_VIEW_LOCATIONS),
    }),
    FEATURE_PROMPT_IMPRESSION: event('Saw an invitation to activate a feature among the products', {
      impressionId: required('string'),
      horizontal: required('boolean'),
      itemPosition: required('number'),
      activatableFeature: required(ACTIVATABLE_FEATURES),
    }),
  },
  PRODUCT_CATEGORY: { CATEGORY_SELECTED: event('Chose a category of offers', { category: required('string') }) },
  PRODUCT_INTERACTION: event('Pressed a product', {
    ...product,
    horizontal: required('boolean'),
    productPosition: required('number'),
    productId: optional('string'),
    listViewLocation: required(MARKET_LIST_VIEW_LOCATIONS),
  }),
  ELEMENT_INTERACTION: event('Pressed something that is no product', {
    ...product,
    productPosition: optional('number'),
    elementType: required(MARKET_ELEMENT_TYPES),
    elementValue: required('string'),
  }),
  IMPRESSION: event('Saw something that is no product', {
    impressionId: required('string'),
    ...product,
    elementType: required(MARKET_ELEMENT_TYPES),
  }),
  CARDS_CTA: {
    IMPRESSION: event('Saw the invitation to add cards', cardsCta),
    ELEMENT_INTERACTION: event('Opened or closed the invitation to add cards', cardsCta),
    PRESS_ADD_CARDS: event('Set out to add cards', cardsCta),
  },
  READ_REVIEW: event('Went to our review of an offer'),
};
