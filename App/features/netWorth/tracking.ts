/*
 * Gives the net worth features one vocabulary for analytics: fixed names, and small functions that
 * turn an asset or an error into event attributes. trackLinkAccounts looks up the location's value
 * and spreads the caller's properties after it, so a ctaLocation among them would replace it.
 * getAssetAttributes relies on getDaysSince for the age of an asset.
 */
import dayjs from 'dayjs';
import type { RealAsset } from 'net-worth/types';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import {
  ACCOUNT_LINKING_ACCOUNT_TYPES,
  ACCOUNT_LINKING_CTA_LOCATIONS,
  ACCOUNT_LINKING_DATA_SOURCES,
  ACCOUNT_LINKING_NET_WORTH_TYPES,
} from '@/constants/accountLinking';
import type { ValueOf } from '@/constants/ValueOf';

/** What events call an asset that the member added. */
export const ASSET_TYPE_TO_PROPERTY_TYPE_MAP = {
  ACCOUNT: 'account',
  HOME: 'home',
  AUTO: 'car',
  PERSONAL_PROPERTY: 'misc',
} as const;

/**
 * The values are what events carry, so changing one changes the reported data, while a key can be
 * renamed in code alone.
 */
export const HomeValueResultErrorAnalyticsMessage = {
  CantFindValueGoBack: 'cant_find_value_go_back',
  CantFindValueGotIt: 'cant_find_value_got_it',
  TechnicalIssueHelp: 'technical_issue_help',
  TechnicalIssueTryAgain: 'technical_issue_try_again',
} as const;
/**
 * Shares its name with the constant above and is the union of its four strings, so one import
 * serves as value and as type.
 */
export type HomeValueResultErrorAnalyticsMessage = ValueOf<typeof HomeValueResultErrorAnalyticsMessage>;

export const NET_WORTH_EVENTS = LEGACY_AMPLITUDE_EVENT_CONFIGS.NET_WORTH;

/** The member set out to link or add something. */
export const trackLinkAccounts = (location: keyof typeof ACCOUNT_LINKING_CTA_LOCATIONS, properties?: object) =>
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.LINK_ACCOUNTS, {
    ctaLocation: ACCOUNT_LINKING_CTA_LOCATIONS[location],
    ...properties,
  });

export const SELF_REPORTED_PROPERTY = {
  accountType: ACCOUNT_LINKING_ACCOUNT_TYPES.PROPERTY,
  netWorthType: ACCOUNT_LINKING_NET_WORTH_TYPES.ASSET,
  accountLinkDataSource: ACCOUNT_LINKING_DATA_SOURCES.SELF_REPORT,
};

/** To a tenth of a day; 0 without a date. */
export const getDaysSince = (date?: string | null) =>
  date ? Math.round(dayjs().diff(date, 'day', true) * 10) / 10 : 0;

/**
 * Self-reported assets have a manual type and no institution; others have the fixed institution
 * name and no manual type. So a self-reported AUTO gives 'car'. An asset updated 36 hours ago
 * gives 1.5 days, and one without a date gives 0, the same as one updated just now.
 */
export const getAssetAttributes = (asset: RealAsset, displayType: 'tile' | 'full_screen') => ({
  account_id: asset.id,
  days_since_last_update: getDaysSince(asset.lastReportedOrSyncedAt),
  display_type: displayType,
  institution_name: asset.isSelfReported ? undefined : 'redfin',
  visibility: asset.isHiddenFromNetWorth ? 'hidden_from_net_worth' : 'visible',
  manual_account_type: asset.isSelfReported ? ASSET_TYPE_TO_PROPERTY_TYPE_MAP[asset.type] : undefined,
});

/** The impression of a message that says why no home value was found. */
export const getHomeErrorImpression = (message?: string) => ({
  eventType: 'add_a_home_address_error_message_impression',
  entityName: 'add_a_home_error',
  payload: { additional_attributes: { error_message: message } },
});
