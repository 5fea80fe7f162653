/*
 * Builds the analytics fields for a card that was seen and for a card that was pressed. Both
 * events share a header with the card's position and a common part with its ids and template; a
 * press adds the kind of interaction, the target and the tier. The functions keep no state, and
 * positions that are absent go out as undefined.
 */
import { CARD_ACTION_TIERS, CARD_TEMPLATE_TYPES } from './constants';
import type { ActionReport, Sent } from './records';

/** A card and its place in the feed. */
export interface FeedElement {
  feedItem: Sent<{
    id: string;
    slug: string;
    card_template: Sent<{ render_id: string }>;
    fields: Record<string, unknown>;
  }>;
  /** The group of cards that it belongs to. */
  statement?: Sent<{ id: string; slug: string }>;
  impressionId?: string;
  indexAbsolute?: number;
  totalItemCount?: number;
  indexInSection?: number;
  sectionIndex?: number;
  sectionItemCount?: number;
  sectionId?: string | number;
}

const getCommonFeedElementHeaderFields = (element: FeedElement) => ({
  elementName: element.feedItem.slug,
  elementDomType: 'feed_card',
  impressionId: element.impressionId,
  elementPositionAbsolute: element.indexAbsolute,
  elementCount: element.totalItemCount,
  elementPosition: element.indexInSection,
  sectionPosition: element.sectionIndex,
  sectionElementCount: element.sectionItemCount,
  sectionCategory: element.sectionId,
});

/**
 * A profile completion card names its profile type in its own fields. In the list template it
 * comes from the payload of the reported action, so an impression, which has no report, yields an
 * empty object.
 */
const getEventData = ({ card_template, fields }: FeedElement['feedItem'], report?: ActionReport) => {
  const type = card_template?.render_id;
  if (type === CARD_TEMPLATE_TYPES.PROFILE_COMPLETION_TEMPLATE) return { profileType: fields?.profile_type };
  if (type === CARD_TEMPLATE_TYPES.PROFILE_COMPLETION_LIST_TEMPLATE && report)
    return { profileType: report.payload?.profileType };
  return {};
};

/**
 * The event data goes out twice, as an object and as JSON text. An undefined `profileType`
 * vanishes from the text, which is then `{}`.
 */
const getCommonFeedElementFields = ({ feedItem, statement }: FeedElement, report?: ActionReport) => {
  const eventData = getEventData(feedItem, report);
  return {
    cardId: feedItem.id,
    cardSlug: feedItem.slug,
    statementId: statement?.id,
    statementSlug: statement?.slug,
    templateType: feedItem.card_template?.render_id,
    additionalData: JSON.stringify(eventData),
    eventData,
  };
};

/**
 * `||` rather than `??`, so that an empty mobile target also falls back to `target`.
 */
const getInvokedTarget = ({ action }: ActionReport) => action.mobile_target || action.target;

export const getFeedElementImpressionTrackingFields = (element: FeedElement) => ({
  elementImpressionHeader: getCommonFeedElementHeaderFields(element),
  ...getCommonFeedElementFields(element),
});

/**
 * The input is both the element and the report, hence it is passed twice.
 */
export const getFeedElementActionTrackingFields = (input: FeedElement & ActionReport) => ({
  elementInteractionHeader: { ...getCommonFeedElementHeaderFields(input), interactionType: 'CLICK' },
  ...getCommonFeedElementFields(input, input),
  actionTarget: getInvokedTarget(input),
  actionTier: CARD_ACTION_TIERS.PRIMARY,
});
