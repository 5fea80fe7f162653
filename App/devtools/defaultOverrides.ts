/*
 * Lists the local overrides as they stand before a tester changes them: a value, whether it can be
 * toggled, and properties with nothing chosen yet. Several choices are derived from constants, so
 * a new antifraud action appears here by itself. Object.freeze protects the outer record only; the
 * entries and their property lists can still be changed, so work on copies of them.
 */
import { ENVIRONMENT_NAMES } from '@/constants/accountLinking';
import { ANTI_FRAUD_DECISIONS, ANTI_FRAUD_REQUEST_ACTION_ASKS } from '@/constants/antiFraud';
import { environment } from '@/constants/environment';
import type { LOCAL_FEATURE_OVERRIDE_NAME, LocalFeatureOverride, LocalFeatureOverrideProperty } from './overrides';
import { TU_ADMIN_OVERRIDE_PROPERTY_MAPPING, TU_ADMIN_PROPERTY_NAME } from './tuAdmin/choices';

/**
 * The typename goes with the field that holds the value: booleanValue for this one, stringValue
 * for STRING_PROPERTY_TYPENAME.
 */
export const BOOLEAN_PROPERTY_TYPENAME = 'LocalFeatureOverrideBooleanProperty';
export const NUMBER_PROPERTY_TYPENAME = 'LocalFeatureOverrideNumberProperty';
export const STRING_PROPERTY_TYPENAME = 'LocalFeatureOverrideStringProperty';

/** @public */
export const PLAID_PROPERTY_NAME = { ENVIRONMENT: 'ENVIRONMENT' } as const;

/**
 * Null in stringValue means that none of the possible values is chosen. Without a description the
 * name is shown.
 */
const choice = (name: string, possibleStringValues: string[], description = name): LocalFeatureOverrideProperty => ({
  __typename: STRING_PROPERTY_TYPENAME,
  name,
  description,
  stringValue: null,
  possibleStringValues,
});

/**
 * Returns a new object with its own empty list at each call. QA_CRUD replaces that list, which
 * works because its properties come after the spread.
 */
const toggle = (description: string, value = false) => ({ description, value, toggleable: true, properties: [] });

/** In the order of the overrides screen. */
export const DEFAULT_LOCAL_FEATURE_OVERRIDES = Object.freeze<
  Record<keyof typeof LOCAL_FEATURE_OVERRIDE_NAME, Omit<LocalFeatureOverride, 'name'>>
>({
  QA_CRUD: {
    ...toggle('QA CRUD / TU Admin'),
    properties: [
      {
        __typename: BOOLEAN_PROPERTY_TYPENAME,
        name: TU_ADMIN_PROPERTY_NAME.MIX_OF_ACCOUNTS,
        description: 'Mix of Accounts',
        booleanValue: null,
      },
      ...Object.entries(TU_ADMIN_OVERRIDE_PROPERTY_MAPPING).map(([group, choices]) =>
        choice(
          group,
          choices.map(({ value }) => value),
        ),
      ),
    ],
  },
  APPTENTIVE: toggle('Apptentive'),
  SKIP_FORCED_ONBOARDING: toggle('Skip forced onboarding'),
  FORCE_PROD_CONTENT_ARTICLES: toggle('Force prod content articles', environment.RELEASE_STAGE === 'staging'),
  ANTIFRAUD: {
    description: 'Antifraud',
    value: false,
    toggleable: false,
    properties: Object.keys(ANTI_FRAUD_REQUEST_ACTION_ASKS).map((action) =>
      choice(action, Object.values(ANTI_FRAUD_DECISIONS)),
    ),
  },
  PLAID: {
    description: 'Plaid',
    value: false,
    toggleable: false,
    properties: [choice(PLAID_PROPERTY_NAME.ENVIRONMENT, Object.values(ENVIRONMENT_NAMES), 'Plaid Environment')],
  },
});
