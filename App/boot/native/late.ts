/**
 * Modules that themselves need the native wrappers. They are loaded by the call that first needs them, never while
 * this folder loads.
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
  get overrides(): typeof import('@/devtools/overrides') {
    return require('@/devtools/overrides');
  },
};
