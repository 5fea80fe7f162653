import { QHCore } from '@/boot/native';
import { environment } from '@/constants/environment';
import { IS_TEST_MODE } from '@/constants/testMode';
import { getApolloClient } from '@/graphql/client';
import {
  type GetLocalFeatureOverrideQuery,
  GetLocalFeatureOverrideDocument as LOCAL_FEATURE_OVERRIDES_QUERY,
} from '@/graphql/generated/operations';

export const LOCAL_FEATURE_OVERRIDE_NAME = {
  QA_CRUD: 'QA_CRUD',
  APPTENTIVE: 'APPTENTIVE',
  SKIP_FORCED_ONBOARDING: 'SKIP_FORCED_ONBOARDING',
  PLAID: 'PLAID',
  ANTIFRAUD: 'ANTIFRAUD',
  FORCE_PROD_CONTENT_ARTICLES: 'FORCE_PROD_CONTENT_ARTICLES',
} as const;

type OverrideName = keyof typeof LOCAL_FEATURE_OVERRIDE_NAME;
export type LocalFeatureOverride = GetLocalFeatureOverrideQuery['localFeatureOverrides'][number];
export type LocalFeatureOverrideProperty = NonNullable<LocalFeatureOverride['properties']>[number];

/** What testers have set on this device; empty until something was. */
export const readLocalFeatureOverrides = (): LocalFeatureOverride[] =>
  getApolloClient().readQuery({ query: LOCAL_FEATURE_OVERRIDES_QUERY })?.localFeatureOverrides ?? [];

const findOverride = (name: OverrideName) => readLocalFeatureOverrides().find((one) => one.name === name);

/** Replaces the whole list, also the phone's copy of it. */
export const writeLocalFeatureOverrides = (localFeatureOverrides: LocalFeatureOverride[]) => {
  getApolloClient().writeQuery({ query: LOCAL_FEATURE_OVERRIDES_QUERY, data: { localFeatureOverrides } });
  QHCore.writeLocalFeatureOverrides(readLocalFeatureOverrides());
};

export const clearLocalFeatureOverrides = () => writeLocalFeatureOverrides([]);

/** What is chosen for a setting, whatever its kind. */
export const getChosenValue = (property?: LocalFeatureOverrideProperty) => {
  const values: { booleanValue?: boolean | null; numberValue?: number | null; stringValue?: string | null } =
    property ?? {};
  return values.booleanValue || values.numberValue || values.stringValue;
};

/** The chosen value of an override's setting, whether or not the override itself is on. */
export const getLocalFeatureOverridePropertyValue = (name: OverrideName, propertyName: string) =>
  getChosenValue(findOverride(name)?.properties?.find((one) => one.name === propertyName));

const isLocalFeatureOverrideEnabled = (name: OverrideName, byDefault = false) => {
  const override = findOverride(name);
  return override ? !!override.value : byDefault;
};

const isReleased = ['production', 'beta'].includes(environment.RELEASE_STAGE);

/** The member is one of the testers' own, whose credit report they can shape. */
export const isUserQaCrud = () => IS_TEST_MODE && isLocalFeatureOverrideEnabled('QA_CRUD');
export const shouldSkipForcedOnboarding = () => isLocalFeatureOverrideEnabled('SKIP_FORCED_ONBOARDING');
export const isApptentiveEnabled = () => isReleased || isLocalFeatureOverrideEnabled('APPTENTIVE');
export const isForceProdContentArticlesEnabled = () =>
  isReleased || isLocalFeatureOverrideEnabled('FORCE_PROD_CONTENT_ARTICLES', environment.RELEASE_STAGE === 'staging');
