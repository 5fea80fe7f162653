import type { ComponentType } from 'react';
import type { FeatureFlagName } from '@/constants/featureFlags';
import { pascalCase } from '@/formatters/letterCase';
import { useFeatureFlagData, useIsFeatureFlagEnabled } from './useFeatureFlags';

const withFlag = (Component: ComponentType<object>, name: FeatureFlagName) => {
  const pascalName = pascalCase(name);
  const dataProp = pascalName[0].toLowerCase() + pascalName.slice(1);
  return (props: object) => {
    const flagProps = {
      [`${dataProp}Data`]: useFeatureFlagData(name),
      [`is${pascalName}Enabled`]: useIsFeatureFlagEnabled(name),
    };
    return <Component {...props} {...flagProps} />;
  };
};

type FlagProp = `${string}Data` | `is${string}Enabled`;

/** Gives a component two props per flag, such as `contentSearchData` and `isContentSearchEnabled`. */
export const configureFeatureFlagProps =
  (names: readonly FeatureFlagName[]) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    names.reduce(withFlag, Component as ComponentType<object>) as ComponentType<Omit<Props, FlagProp> & Partial<Props>>;
