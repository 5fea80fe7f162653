/*
 * Sends the legacy impression and interaction events of feed cards. The impression creates an id
 * and returns it, and the caller hands that id back with each action, so the impression has to be
 * tracked first for the two to be linked.
 */
import type { ActionReport } from 'feed-card-templates/records';
import {
  type FeedElement,
  getFeedElementActionTrackingFields,
  getFeedElementImpressionTrackingFields,
} from 'feed-card-templates/trackingFields';
import { v4 as uuid } from 'uuid';
import { trackLegacyEvent } from '@/analytics/legacy';
import { LEGACY_DWH_EVENT_TYPES } from '@/constants/analytics';

/**
 * Callers pass the statement inside an optional section. Both functions lift it to the top level,
 * where the field builders expect it; without a section it is undefined.
 */
type TrackingInput = Omit<FeedElement, 'statement'> & { section?: Pick<FeedElement, 'statement'> };

/** Gives the id of the impression, which the card's actions take along. */
export const trackLegacyFeedCardImpression = (input: TrackingInput) => {
  // Created before the event, so the tracked id and the returned one are the same.
  const impressionId = uuid();
  trackLegacyEvent(
    LEGACY_DWH_EVENT_TYPES.FEED_ELEMENT_IMPRESSION_EVENT,
    getFeedElementImpressionTrackingFields({ ...input, impressionId, statement: input.section?.statement }),
  );
  return impressionId;
};

/**
 * The impression id isn't made here but comes in with the input.
 */
export const trackLegacyFeedCardAction = (input: TrackingInput & ActionReport) =>
  trackLegacyEvent(
    LEGACY_DWH_EVENT_TYPES.FEED_ELEMENT_INTERACTION_EVENT,
    getFeedElementActionTrackingFields({ ...input, statement: input.section?.statement }),
  );
