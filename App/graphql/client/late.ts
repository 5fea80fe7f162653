/** Modules that send requests of their own. They are loaded by the first request that has to report something. */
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
  get session(): typeof import('@/features/session') {
    return require('@/features/session');
  },
  get toasts(): typeof import('@/components/toasts') {
    return require('@/components/toasts');
  },
};
