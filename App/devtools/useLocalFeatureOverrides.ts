import { useMemo } from 'react';
import { useGetLocalFeatureOverrideQuery } from '@/graphql/generated/hooks';
import { DEFAULT_LOCAL_FEATURE_OVERRIDES } from './defaultOverrides';
import { getChosenValue, type LocalFeatureOverride } from './overrides';

const DEFAULTS: LocalFeatureOverride[] = Object.entries(DEFAULT_LOCAL_FEATURE_OVERRIDES).map(([name, fields]) => ({
  name,
  ...fields,
}));

/** Settings are matched by their place, so that one that a newer app added at the end shows up. */
const layOver = (base: LocalFeatureOverride | undefined, stored: LocalFeatureOverride): LocalFeatureOverride => {
  if (!base?.properties || !stored.properties) return { ...base, ...stored };
  const properties = [...stored.properties, ...base.properties.slice(stored.properties.length)];
  return { ...base, ...stored, properties };
};

export const useDefaultLocalFeatureOverrides = () => DEFAULTS;

/** All overrides: what the tester has set, over the defaults. */
export const useLocalFeatureOverrides = () => {
  const stored = useGetLocalFeatureOverrideQuery().data?.localFeatureOverrides;
  return useMemo(() => {
    const byName = new Map(DEFAULTS.map((override) => [override.name, override]));
    for (const override of stored ?? []) byName.set(override.name, layOver(byName.get(override.name), override));
    return [...byName.values()];
  }, [stored]);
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
