/*
 * Describes the screens about spending and bills: the component that draws each one, the route
 * that leads to it, and how its top bar, page impressions, deep links and back press are set up.
 * It is data only, and nothing here opens a screen. The record passes through
 * `freezeScreenConfigs`, whose types check a component name against the screens of the `feature`
 * beside it, so the two have to change together. Titles are looked up with `t` once, while the
 * module loads, not each time a screen opens.
 */
import { EngageEvents } from '@/constants/engageEvents';
import { GREEN_INTERSTITIAL_SCREEN_CONFIG } from '@/constants/screens';
import { t } from '@/i18n';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * The freeze is shallow: no config can be added or swapped, but an inner `topBar` is still one
 * shared object, so copy it before changing it. `LeftToSave` passes the type check because its
 * component is listed in `WithoutComponent`. In `BillsAddedSuccess` the order counts: the later
 * `topBar` replaces the whole one from `GREEN_INTERSTITIAL_SCREEN_CONFIG`, so that one is spread
 * in again, and `hideBackButton` and `rightButton` come last to win over its values. Routes must
 * differ, as `bills-how-it-works/1` to `bills-how-it-works/3` do, because a config is looked up by
 * its route.
 */
export const Spending = freezeScreenConfigs({
  LeftToSave: {
    feature: 'spending',
    componentName: 'SpendingLeftToSaveDetailsScreen',
    route: 'zodedazu/lefttosavescreen',
    topBar: { title: t('leftToSaveOrSpend') },
    disableGenericDeepLinkRouting: true,
  },
  SpendingByMonths: {
    feature: 'spending',
    componentName: 'SpendingByMonthsScreen',
    route: 'zodedazu/monthlyspendingscreen',
    topBar: { title: t('howThisMonthCompares'), showBorder: false },
    pageImpressionConfig: { manualPageImpressions: true },
    engageEvent: EngageEvents.ViewMoMSpending,
  },
  TopSpending: {
    feature: 'spending',
    componentName: 'TopSpendingScreen',
    route: 'zodedazu/top-spending',
    topBar: { title: t('topSpendingTitle'), showBorder: false },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  MerchantDetails: {
    feature: 'spending',
    componentName: 'MerchantDetailsScreen',
    route: 'zodedazu/merchant-details',
    topBar: { showBorder: false },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  EnterEstimatedIncome: {
    feature: 'spending',
    componentName: 'EnterEstimatedIncomeScreen',
    route: 'enterestimatedincomescreen',
    pageImpressionConfig: { manualPageImpressions: true },
  },
  NetSavings: {
    feature: 'spending',
    componentName: 'NetSavingsBarGraphScreen',
    route: 'zodedazu/net-savings',
    topBar: { title: t('earnedVsSpent') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  AllBills: {
    feature: 'bills',
    componentName: 'BillsScreen',
    route: 'bills',
    topBar: { title: t('bills'), rightButton: Buttons.plusButton },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  AddBills: {
    feature: 'bills',
    componentName: 'AddBillsScreen',
    route: 'add-bills',
    pageImpressionConfig: { manualPageImpressions: true },
    cancelDefaultBackPress: true,
  },
  BillDetails: {
    feature: 'bills',
    componentName: 'BillDetailsScreen',
    route: 'bill-details',
    pageImpressionConfig: { manualPageImpressions: true },
  },
  BillEdit: {
    feature: 'bills',
    componentName: 'BillEditScreen',
    route: 'bill-edit',
    pageImpressionConfig: { manualPageImpressions: true },
    disableGenericDeepLinkRouting: true,
  },
  SelectBillCategory: {
    feature: 'bills',
    componentName: 'SelectBillCategoryScreen',
    route: 'select-bill-category',
    topBar: { title: t('changeCategory'), showBorder: true },
    pageImpressionConfig: { payloadFields: { entity_name: 'edit_bill_category' } },
    disableGenericDeepLinkRouting: true,
  },
  SelectBillSubcategory: {
    feature: 'bills',
    componentName: 'SelectBillSubcategoryScreen',
    route: 'select-bill-subcategory',
    topBar: { title: t('subcategory'), showBorder: true },
    pageImpressionConfig: { payloadFields: { entity_name: 'edit_bill_subcategory' } },
    disableGenericDeepLinkRouting: true,
  },
  BillsAddedSuccess: {
    feature: 'bills',
    componentName: 'BillsAddedSuccessScreen',
    route: 'bills-added-success',
    ...GREEN_INTERSTITIAL_SCREEN_CONFIG,
    topBar: { ...GREEN_INTERSTITIAL_SCREEN_CONFIG.topBar, hideBackButton: true, rightButton: Buttons.closeButton },
    disableGenericDeepLinkRouting: true,
    cancelDefaultBackPress: true,
  },
  HowItWorksPart1: {
    feature: 'bills',
    componentName: 'BillsHowItWorksPart1Screen',
    route: 'bills-how-it-works/1',
    topBar: { title: t('billsHowItWorksPart1Title') },
    disableGenericDeepLinkRouting: true,
  },
  HowItWorksPart2: {
    feature: 'bills',
    componentName: 'BillsHowItWorksPart2Screen',
    route: 'bills-how-it-works/2',
    topBar: { title: t('billsHowItWorksPart2Title') },
    disableGenericDeepLinkRouting: true,
  },
  HowItWorksPart3: {
    feature: 'bills',
    componentName: 'BillsHowItWorksPart3Screen',
    route: 'bills-how-it-works/3',
    topBar: { title: t('billsHowItWorksPart3Title') },
    disableGenericDeepLinkRouting: true,
  },
});
