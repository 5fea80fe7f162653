/*
 * Configures the net worth screens: the main page and its breakdown, the details of an asset, and
 * the steps for adding a home or another asset by hand. Each entry joins a route and a component
 * to its top bar, impression and navigation settings. Screens with a fixed impression name state
 * it here as `entity_name`, while those marked `manualPageImpressions` carry no name in their
 * config. Titles are looked up with `t` when the module is evaluated, not each time a screen is
 * shown.
 */
import { t } from '@/i18n';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * The steps that add or confirm an asset set `disableGenericDeepLinkRouting`; the main page, the
 * breakdown, the asset details and the completed checklist do not, so decide on this flag for
 * every new entry. `NetWorth` spreads the shared Yodlee button and then sets `analytics`, in that
 * order, so that its own tracking wins while the shared button stays unchanged.
 * `ManualSelfReportedAssetConfirmation` combines a hidden top bar with `cancelDefaultBackPress`,
 * so its component has to offer the way onward.
 */
export const NetWorth = freezeScreenConfigs({
  NetWorth: {
    feature: 'netWorth',
    componentName: 'NetWorthScreen',
    route: 'net-worth',
    topBar: {
      title: t('netWorth'),
      rightButton: {
        ...Buttons.yodleeStartButton,
        analytics: {
          impressionEventType: 'link_an_account_impression',
          entityName: 'net_worth_link_an_account_button',
          impressionPayload: { additional_attributes: { cta_location: 'top_nav_bar' } },
        },
      },
    },
    pageImpressionConfig: { manualPageImpressions: true },
    cancelDefaultBackPress: true,
  },
  NetWorthBreakdown: {
    feature: 'netWorth',
    componentName: 'NetWorthBreakdownScreen',
    route: 'net-worth/net-worth-breakdown',
    topBar: { title: t('netWorthBreakdown') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  AddAHomeAddress: {
    feature: 'netWorth',
    componentName: 'AddAHomeAddressScreen',
    route: 'net-worth/add-a-home-address',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  ConfirmHomeValue: {
    feature: 'netWorth',
    componentName: 'ConfirmHomeValueScreen',
    route: 'net-worth/confirm-home-value',
    pageImpressionConfig: { payloadFields: { entity_name: 'add_a_home_value_estimate' } },
    disableGenericDeepLinkRouting: true,
  },
  HomeValueError: {
    feature: 'netWorth',
    componentName: 'HomeValueErrorScreen',
    route: 'net-worth/home-value-error',
    disableGenericDeepLinkRouting: true,
  },
  HomeValuePossibilities: {
    feature: 'netWorth',
    componentName: 'HomeValuePossibilitiesScreen',
    route: 'net-worth/home-value-possibilities',
    pageImpressionConfig: { payloadFields: { entity_name: 'add_a_home_multiple_addresses_found' } },
    disableGenericDeepLinkRouting: true,
  },
  RealAssetDetails: {
    feature: 'netWorth',
    componentName: 'RealAssetDetailsScreen',
    route: 'net-worth/asset-details',
    pageImpressionConfig: { manualPageImpressions: true },
  },
  AddSelfReportedAsset: {
    feature: 'netWorth',
    componentName: 'AddSelfReportedAssetScreen',
    route: 'net-worth/add-self-reported-asset',
    pageImpressionConfig: { payloadFields: { entity_name: 'edit_or_add_manual_asset' } },
    disableGenericDeepLinkRouting: true,
  },
  ConfirmSelfReportedHomeValue: {
    feature: 'netWorth',
    componentName: 'ConfirmSelfReportedHomeValueScreen',
    route: 'net-worth/confirm-self-reported-home-value',
    disableGenericDeepLinkRouting: true,
  },
  ManualSelfReportedAssetConfirmation: {
    feature: 'netWorth',
    componentName: 'ManualSelfReportedAssetConfirmationScreen',
    route: 'net-worth/manual-self-reported-home-confirmation',
    topBar: { hidden: true },
    pageImpressionConfig: { payloadFields: { entity_name: 'manual_asset_confirmation' } },
    disableGenericDeepLinkRouting: true,
    cancelDefaultBackPress: true,
  },
  SelfReportedSelection: {
    feature: 'netWorth',
    componentName: 'SelfReportedSelectionScreen',
    route: 'net-worth/self-reported-selection',
    topBar: { title: t('netWorthManualSelfReportedSelectionTopBarTitle') },
    pageImpressionConfig: { payloadFields: { entity_name: 'choose_asset_to_add_manually' } },
    disableGenericDeepLinkRouting: true,
  },
  ActivationChecklistComplete: {
    feature: 'netWorth',
    componentName: 'ActivationChecklistCompleteScreen',
    route: 'net-worth/activation-checklist-complete',
    pageImpressionConfig: { payloadFields: { entity_name: 'link_account_checklist_complete' } },
  },
});
