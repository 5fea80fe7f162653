/*
 * Builds the catalogue of home screen events once, when the module loads; nothing here sends them.
 * Each leaf is the result of event(), given a sentence and, if the event carries data, a map of
 * property rules. Events about the same thing share one map, declared first because HOME reads it
 * while it is being built.
 */
import { ACTIVATABLE_FEATURES } from '@/constants/featureActivation';
import { event, optional, required } from '../defineEvent';

/**
 * One map serves the pressed, seen and available events of a piece of guidance, so a required key
 * added here binds all three.
 */
const guidance = {
  guidanceName: required('string'),
  insightSource: required('string'),
  cardPosition: required('number'),
  feature: required(ACTIVATABLE_FEATURES),
};
/**
 * The two values are optional, so an item can be reported without figures, but isActive cannot be
 * left out.
 */
const summaryItem = {
  feature: required(ACTIVATABLE_FEATURES),
  isActive: required('boolean'),
  mainValue: optional('string_or_number'),
  mainValueChange: optional('string_or_number'),
};

/** The home screen. */
export const HOME = {
  TAP_HEADER: event('Pressed the score or the cash flow at the top', {
    activatableFeature: required(ACTIVATABLE_FEATURES),
    isActive: required('boolean'),
  }),
  PRESSED_SEARCH: event('Pressed the search button'),
  DASHBOARD: {
    VIEWED_PROFILE_SUMMARY_HEADER: event('Saw the header of the summary'),
    PRESSED_DISCOVER_MORE_PROFILE_SUMMARY: event('Went on from the summary to what else there is'),
    PRESSED_PROFILE_SUMMARY: event('Pressed an item of the summary', summaryItem),
    VIEWED_SEE_ACCOUNTS_PROFILE_SUMMARY: event('Saw the link to the balances'),
    PRESSED_SEE_ACCOUNTS_PROFILE_SUMMARY: event('Followed the link to the balances'),
    VIEWED_PROFILE_SUMMARY: event('Saw an item of the summary', summaryItem),
  },
  RECOMMENDED_GUIDANCE: {
    VIEWED_OVERVIEW: event('Saw how many pieces of guidance there are', {
      cardsAvailable: required('number'),
      feature: required(ACTIVATABLE_FEATURES),
    }),
    PRESSED_OVERVIEW: event('Opened or closed the guidance', {
      isOpen: required('boolean'),
      feature: required(ACTIVATABLE_FEATURES),
    }),
    PRESSED_CARD: event('Followed a piece of guidance', guidance),
    VIEWED_CARD: event('Saw a piece of guidance', guidance),
    CARD_AVAILABLE: event('There was a piece of guidance to show', guidance),
  },
};
