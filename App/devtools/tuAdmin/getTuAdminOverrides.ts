import { getLocalFeatureOverridePropertyValue, isUserQaCrud } from '../overrides';
import { TU_ADMIN_MUTATIONS_LAST_STEP, TU_ADMIN_OVERRIDE_PROPERTY_MAPPING, TU_ADMIN_PROPERTY_NAME } from './choices';
import { type Mutator, recipes } from './recipes';

type PropertyName = (typeof TU_ADMIN_PROPERTY_NAME)[keyof typeof TU_ADMIN_PROPERTY_NAME];

const getMutationForOverride = (name: PropertyName) => {
  const chosen = getLocalFeatureOverridePropertyValue('QA_CRUD', name);
  if (name === TU_ADMIN_PROPERTY_NAME.MIX_OF_ACCOUNTS) return chosen ? recipes.mixOfAccounts : undefined;
  return TU_ADMIN_OVERRIDE_PROPERTY_MAPPING[name].find(({ value }) => value === chosen)?.mutator;
};

/** The changes that a tester wants made to the credit report of the next activation; nothing when there are none. */
export const getTuAdminOverrides = (): Mutator[] | undefined => {
  if (!isUserQaCrud()) return undefined;
  const mutators = Object.values(TU_ADMIN_PROPERTY_NAME).flatMap((name) => getMutationForOverride(name) ?? []);
  return mutators.length > 0 ? [...mutators, TU_ADMIN_MUTATIONS_LAST_STEP] : undefined;
};
