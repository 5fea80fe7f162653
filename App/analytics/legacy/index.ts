export {
  trackAmplitudeImpressionEvent,
  trackLegacyCreditScoreCardEvent,
  trackLegacyCreditScoreCardInteractionEvent,
  trackLegacyCreditScoreCCEvent,
  trackLegacyCreditScoreSectionImpressionEvent,
} from './creditScoreCards';
export { trackLegacyEEE, trackLegacyEEEForActiveExperiment } from './experiments';
export { generateApplyLink, generateTermsAndFeesLink } from './offerLinks';
export {
  trackLegacyCCElementInteraction,
  trackLegacyCCImpression,
  trackLegacyCCProductInteraction,
  trackLegacyCCV2ProductInteraction,
  trackLegacyElementInteraction,
  trackLegacyGenericImpression,
} from './offers';
export { legacyAnalyticsRequestMiddleware } from './requestMiddleware';
export { trackLegacyAmplitudeEvent, trackLegacyFormInputChanged } from './trackLegacyAmplitudeEvent';
export { trackLegacyEvent } from './trackLegacyEvent';
