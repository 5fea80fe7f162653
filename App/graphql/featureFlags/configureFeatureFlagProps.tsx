import type { ComponentType } from 'react';
import type { FeatureFlagName } from '@/constants/featureFlags';
import { useFeatureFlagData, useIsFeatureFlagEnabled } from './useFeatureFlags';

const toWords = (name: string) => name.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? [];

const pascalCase = (name: string) =>
  toWords(name)
    .map((word) => word[0].toUpperCase() + word.slice(1).toLowerCase())
    .join('');

const camelCase = (name: string) => pascalCase(name).replace(/^./, (first) => first.toLowerCase());

/** Gives a component two props per flag, as in `contentSearchData` and `isContentSearchEnabled`. */
export const configureFeatureFlagProps =
  (names: readonly FeatureFlagName[]) =>
  <Props extends object>(Component: ComponentType<Props>) =>
  (props: Props) => {
    const flagProps: Record<string, unknown> = {};
    for (const name of names) {
      flagProps[`${camelCase(name)}Data`] = useFeatureFlagData(name);
      flagProps[`is${pascalCase(name)}Enabled`] = useIsFeatureFlagEnabled(name);
    }
    return <Component {...props} {...flagProps} />;
  };
