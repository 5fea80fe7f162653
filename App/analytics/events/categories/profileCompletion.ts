/*
 * Declares the events for the list of features still to be completed and for its tiles.
 */
import { DEFAULT_FEATURE_ACTIVATION_STATES, PROFILE_COMPLETION_TYPES } from '@/constants/featureActivation';
import { event, required } from '../defineEvent';

/**
 * Shared by seeing and pressing a tile, so both report the feature together with its activation
 * state.
 */
const tile = { profileType: required(PROFILE_COMPLETION_TYPES), status: required(DEFAULT_FEATURE_ACTIVATION_STATES) };

/** The features that a member has not completed. */
export const PROFILE_COMPLETION = {
  VIEWED_PAGE: event('Opened the list of features to complete'),
  VIEWED_TILE: event('Saw a feature to complete', tile),
  PRESSED_TILE: event('Pressed a feature to complete', tile),
  PRESSED_SEE_ALL: event('Went on to the whole list'),
};
