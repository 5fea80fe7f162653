/**
 * Modules that themselves need the native wrappers, or that are too heavy for everybody who needs one of those. They are
 * loaded by the call that first needs them, never while this folder loads.
 */
export const late = {
  get analytics(): typeof import('@/analytics') {
    return require('@/analytics');
  },
  get legacyAnalytics(): typeof import('@/analytics/legacy') {
    return require('@/analytics/legacy');
  },
  get legacyEvents(): typeof import('@/analytics/events') {
    return require('@/analytics/events');
  },
  get featureFlags(): typeof import('@/graphql/featureFlags') {
    return require('@/graphql/featureFlags');
  },
  get navigation(): typeof import('@/navigation') {
    return require('@/navigation');
  },
  get navigationSelectors(): typeof import('@/store/selectors/navigation') {
    return require('@/store/selectors/navigation');
  },
  get navigationLayer(): typeof import('shell/navigation') {
    return require('shell/navigation');
  },
  get overrides(): typeof import('@/devtools/overrides') {
    return require('@/devtools/overrides');
  },
};
