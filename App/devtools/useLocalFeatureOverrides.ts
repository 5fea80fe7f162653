import { useMemo } from 'react';
import { useGetLocalFeatureOverrideQuery } from '@/graphql/generated/hooks';
import {
  DEFAULT_LOCAL_FEATURE_OVERRIDES,
  NUMBER_PROPERTY_TYPENAME,
  STRING_PROPERTY_TYPENAME,
} from './defaultOverrides';
import { getChosenValue, type LocalFeatureOverride, type LocalFeatureOverrideProperty } from './overrides';

const DEFAULTS: LocalFeatureOverride[] = Object.entries(DEFAULT_LOCAL_FEATURE_OVERRIDES).map(([name, fields]) => ({
  name,
  ...fields,
}));

const mergeByName = <One extends { name: string }>(
  defaults: readonly One[],
  stored: readonly One[],
  layOver: (base: One | undefined, one: One) => One,
) => {
  const byName = new Map(defaults.map((one) => [one.name, one]));
  for (const one of stored) byName.set(one.name, layOver(byName.get(one.name), one));
  return [...byName.values()];
};

/** The tester has chosen a value; what there is to choose from, this version of the app knows. */
const layOverProperty = (base: LocalFeatureOverrideProperty | undefined, stored: LocalFeatureOverrideProperty) => {
  if (base?.__typename === STRING_PROPERTY_TYPENAME && stored.__typename === STRING_PROPERTY_TYPENAME) {
    return { ...stored, possibleStringValues: base.possibleStringValues };
  }
  if (base?.__typename === NUMBER_PROPERTY_TYPENAME && stored.__typename === NUMBER_PROPERTY_TYPENAME) {
    return { ...stored, possibleNumberValues: base.possibleNumberValues };
  }
  return stored;
};

const layOver = (base: LocalFeatureOverride | undefined, stored: LocalFeatureOverride): LocalFeatureOverride => ({
  ...base,
  ...stored,
  properties: mergeByName(base?.properties ?? [], stored.properties ?? [], layOverProperty),
});

export const useDefaultLocalFeatureOverrides = () => DEFAULTS;

/** All overrides: what the tester has set, over the defaults. */
export const useLocalFeatureOverrides = () => {
  const stored = useGetLocalFeatureOverrideQuery().data?.localFeatureOverrides;
  return useMemo(() => mergeByName(DEFAULTS, stored ?? [], layOver), [stored]);
};

export const useLocalFeatureOverride = (name: string) =>
  useLocalFeatureOverrides().find((override) => override.name === name);

/** The chosen value of a setting. The default is for an override that isn't there, not for a setting left unset. */
export const useLocalFeatureOverrideProperty = (
  name: string,
  propertyName: string,
  defaultValue?: boolean | number | string,
) => {
  const properties = useLocalFeatureOverride(name)?.properties;
  return properties ? getChosenValue(properties.find((one) => one.name === propertyName)) : defaultValue;
};
