/**
 * Modules that need the very module that wants them (analytics reports errors, and errors are reported to analytics), or
 * that stand in a layer above it. They are loaded by the call that first needs them: read `late.analytics` inside a
 * function, never while a module loads. The list is closed.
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
  get flows(): typeof import('@/fsm/base') {
    return require('@/fsm/base');
  },
  get graphqlClient(): typeof import('@/graphql/client') {
    return require('@/graphql/client');
  },
  get overrides(): typeof import('@/devtools/overrides') {
    return require('@/devtools/overrides');
  },
  get screens(): typeof import('@/navigation/screenConfigs') {
    return require('@/navigation/screenConfigs');
  },
  get session(): typeof import('@/features/session') {
    return require('@/features/session');
  },
  get toasts(): typeof import('@/components/toasts') {
    return require('@/components/toasts');
  },
};
