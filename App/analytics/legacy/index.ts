export { legacyAnalyticsEventMiddleware } from './eventMiddleware';
export { browserSessionId, getPageviewId, getUrl } from './pageView';
export { legacyAnalyticsRequestMiddleware } from './requestMiddleware';
export { trackLegacyAmplitudeEvent } from './trackLegacyAmplitudeEvent';
export { trackLegacyEvent } from './trackLegacyEvent';
