export { cache } from './cache';
export { combineInvalidationPolicies, combineTypePolicies } from './combinePolicies';
export { InvalidationPolicyCache } from './InvalidationPolicyCache';
export {
  type InvalidationPolicies,
  type InvalidationPolicy,
  InvalidationPolicyEvent,
  type PolicyAction,
  RenewalPolicy,
} from './invalidationPolicy';
export { persistor } from './persistence';
export { readReferenceWhere, useFragment, useFragmentWhere } from './watchFragments';
