/** Modules that themselves read the store. They are loaded by the first selector that needs them. */
export const late = {
  get featureFlags(): typeof import('@/graphql/featureFlags') {
    return require('@/graphql/featureFlags');
  },
  get flows(): typeof import('@/fsm/base') {
    return require('@/fsm/base');
  },
  get screens(): typeof import('@/navigation/screenConfigs') {
    return require('@/navigation/screenConfigs');
  },
};
