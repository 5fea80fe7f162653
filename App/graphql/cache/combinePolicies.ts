import type { TypePolicies } from '@apollo/client/core';
import type { InvalidationPolicies } from './invalidationPolicy';

/** One set of type policies out of several. Types named in more than one keep the fields of all. */
export const combineTypePolicies = (sets: readonly TypePolicies[]): TypePolicies => {
  const combined: TypePolicies = {};
  for (const [typename, policy] of sets.flatMap(Object.entries<TypePolicies[string]>)) {
    const known = combined[typename];
    combined[typename] = { ...known, ...policy, fields: { ...known?.fields, ...policy.fields } };
  }
  return combined;
};

export const combineInvalidationPolicies = (sets: readonly InvalidationPolicies[]): InvalidationPolicies =>
  Object.assign({}, ...sets);
