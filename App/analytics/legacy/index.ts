export * from './creditScoreCards';
export { legacyAnalyticsEventMiddleware } from './eventMiddleware';
export * from './experiments';
export * from './offerLinks';
export * from './offers';
export { browserSessionId, getPageviewId, getUrl } from './pageView';
export { legacyAnalyticsRequestMiddleware } from './requestMiddleware';
export { trackLegacyAmplitudeEvent } from './trackLegacyAmplitudeEvent';
export { trackLegacyEvent } from './trackLegacyEvent';
