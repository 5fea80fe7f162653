/*
 * Remembers names from two kinds of tracked event: a view event sets the application and event
 * names, an interaction event sets the element. The two handlers leave each other's fields alone.
 */
import { createReducer } from 'auth-tools/core';
import { FLEX_EVENT_TYPES } from '@/constants/analytics';
import { trackFlexEvent } from '../actions/plain';

export interface FlexEventConfig {
  flexEventType: keyof typeof FLEX_EVENT_TYPES;
  flexConfig: {
    applicationName?: string;
    applicationEventName?: string;
    applicationInteractionElement?: string;
  };
}

export interface AnalyticsState {
  lastApplicationName?: string;
  lastApplicationEventName?: string;
  lastApplicationInteractionElement?: string;
}

/** @public */
export const INITIAL_STATE: AnalyticsState = {};

/** The last screen and the last element that a flexible event named; later events refer to them. */
export const analytics = createReducer(INITIAL_STATE, (on) => {
  on(trackFlexEvent, (state, { eventConfig: { flexEventType, flexConfig } }) => {
    // The type is a key of FLEX_EVENT_TYPES but is compared with a value, so key and value must be
    // spelled alike to match.
    if (flexEventType === FLEX_EVENT_TYPES.BETA_APP_VIEW_EVENT) {
      const { applicationName, applicationEventName } = flexConfig;
      // Overwrites both names even if the event lacks one, so an earlier screen's name doesn't
      // stay beside a newer one.
      return { ...state, lastApplicationName: applicationName, lastApplicationEventName: applicationEventName };
    }
    if (flexEventType === FLEX_EVENT_TYPES.BETA_INTERACTION_EVENT) {
      return { ...state, lastApplicationInteractionElement: flexConfig.applicationInteractionElement };
    }
    return state;
  });
});
