export { cache } from './cache';
export { combineInvalidationPolicies, combineTypePolicies } from './combinePolicies';
export { InvalidationPolicyCache } from './InvalidationPolicyCache';
export { persistor } from './persistence';
export {
  type InvalidationPolicies,
  type InvalidationPolicy,
  InvalidationPolicyEvent,
  type PolicyAction,
  RenewalPolicy,
} from './policies';
export { readReferenceWhere, useFragment, useFragmentWhere } from './watchFragments';
