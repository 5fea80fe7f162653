import { each, event, optional, required } from '../defineEvent';

/** What the data warehouse gets, for reference: these events have functions of their own, see `@/analytics/legacy`. A dot in a name leads into
 * a nested record. */
export const DWH = {
  'Server side': {
    ACTIVATION_EVENT: event('Activated a feature'),
    LOGIN_IDENTITY_EVENT: event('Signed in'),
    LOGOUT_IDENTITY_EVENT: event('Signed out'),
    REGISTER_IDENTITY_EVENT: event('Created an account'),
  },
  'Client side': {
    CC_ELEMENT_INTERACTION_EVENT: event('Used an element of a credit card offer', {
      elementInteractionHeader: required('object'),
      productId: required('number'),
      productImpressionId: optional('string'),
    }),
    PAGE_VIEW_EVENT: event('Opened a screen, whichever; with the seconds spent on the one before', {
      url: required('string'),
      'eventData.prevRoute': optional('string'),
      'eventData.timePrevRouteShown': optional('number'),
    }),
    EXPERIMENT_EXPOSURE_EVENT: event('Came to where the variants of an experiment differ', {
      uuid: required('string'),
      test_id: required('number'),
      variant_id: required('number'),
    }),
    FEED_ELEMENT_IMPRESSION_EVENT: event('Saw a feed card', {
      ...each(
        required('string'),
        'feedItemId',
        'recommendationType',
        'recommendationVersion',
        'templateType',
        'vertical',
        'elementImpressionHeader.elementName',
        'elementImpressionHeader.elementDomType',
        'elementImpressionHeader.impressionId',
      ),
      'elementImpressionHeader.elementPositionAbsolute': required('number'),
      'elementImpressionHeader.elementCount': required('number'),
      'elementImpressionHeader.elementPosition': required('number'),
      'elementImpressionHeader.sectionPosition': required('number'),
      'elementImpressionHeader.sectionElementCount': required('number'),
      'elementImpressionHeader.sectionCategory': required('string'),
    }),
    FEED_ELEMENT_INTERACTION_EVENT: event('Followed or dismissed a feed card', {
      feedItemId: required('string'),
      recommendationType: required('string'),
      recommendationVersion: required('string'),
      templateType: required('string'),
      vertical: required('string'),
      actionTier: optional(['primary']),
      actionTarget: optional('string'),
      'elementInteractionHeader.elementName': required('string'),
      'elementInteractionHeader.elementDomType': required('string'),
      'elementInteractionHeader.impressionId': required('string'),
      'elementInteractionHeader.elementPositionAbsolute': required('number'),
      'elementInteractionHeader.elementCount': required('number'),
      'elementInteractionHeader.elementPosition': required('number'),
      'elementInteractionHeader.sectionPosition': required('number'),
      'elementInteractionHeader.sectionElementCount': required('number'),
      'elementInteractionHeader.sectionCategory': required('string'),
      'elementInteractionHeader.interactionType': required(['CLICK', 'HIDE']),
    }),
  },
};
