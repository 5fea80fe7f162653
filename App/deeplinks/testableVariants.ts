/*
 * Builds example deep links for developers to try, from tables that hold labelled props for a
 * screen. One table is fixed; the other holds functions that read ids from the store, so that its
 * links lead to what the current member has. Both exported functions look up the screen and pass
 * what they find to formatVariants, which makes the links for the screen's key and for its
 * aliases. Labels are object keys throughout, so of two equal labels the later one remains.
 */
import { toDay } from 'auth-tools/days';
import { TransactionCategoriesV2 } from 'auth-tools/linkedAccounts';
import { getAllFinancialAccounts, getMyBills, getTopMerchantsInWindow } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { DEFAULT_ARTICLE_CATEGORY_CONFIGS } from '@/constants/articles';
import { SPENDING_BY_MONTHS_DATE_RANGE_KEYS, TOP_SPENDING_SCREEN_SEGMENT_KEYS } from '@/constants/cashFlow';
import {
  CREDIT_REPORT_SCREEN_SCROLL_TARGETS,
  CREDIT_SCORE_SECTION_KEYS,
  CREDIT_SCORE_SIMULATION_KEYS,
  CREDIT_SCREEN_SEGMENT_KEYS,
} from '@/constants/credit';
import {
  BankingRoundupIdentifiers,
  CREDIT_CARDS_MARKET_CATEGORIES,
  PersonalLoansRoundupIdentifiers,
} from '@/constants/marketplace';
import type { ScreenRoute } from '@/navigation/screenConfigs';
import { ExternalLinks } from '@/sdk/links';
import { factorySelectors } from '@/store/facts';
import type { RootState } from '@/store/state';
import { DEEP_LINK_CONFIGS, formatGenericDeepLink } from './deepLinkConfigs';
import { ownValue } from './ownValue';

/** What example links to a screen hold, by the name that a developer sees. */
type Variants = Readonly<Record<string, Readonly<Record<string, string>>>>;

/**
 * One variant without props, which gives the plain link. Most tables that use it spread it first,
 * and it stands in for a screen that the fixed table doesn't list.
 */
const BASIC: Variants = { BASIC: {} };

/**
 * Makes a variant from each value of an object or array: each(['a', 'b'], 'id', 'Id: ') gives {
 * 'Id: a': { id: 'a' }, 'Id: b': { id: 'b' } }. The prop is written after the others and wins over
 * one of the same name. Without a prefix, labels that are whole numbers lose their order, because
 * JavaScript sorts such keys: the offers 3098, 6047, 2140 and 65547 are listed as 2140, 3098,
 * 6047, 65547.
 */
const each = (values: object, prop: string, label = '', others = {}): Variants =>
  Object.fromEntries(Object.values(values).map((value) => [label + value, { ...others, [prop]: value }]));

/**
 * The label holds the position, counted from 0, and not the identifier: the second one is "Initial
 * category: 1". Equal identifiers therefore both remain, and inserting one shifts the labels of
 * those after it.
 */
const eachMarketCategory = (identifiers: object): Variants =>
  Object.fromEntries(
    Object.values(identifiers).map((categoryIdentifier, index) => [
      `Initial category: ${index}`,
      { categoryIdentifier },
    ]),
  );

/** Screens that are not here have the plain link only. */
const GENERIC_DEEP_LINK_TEST_VARIANTS: Readonly<Partial<Record<ScreenRoute, Variants>>> = {
  credit: {
    ...BASIC,
    ...each(CREDIT_SCREEN_SEGMENT_KEYS, 'currentSegmentKey', 'Current segment: '),
    ...each(CREDIT_SCORE_SECTION_KEYS, 'initialFocusedCreditScoreTarget', 'Initial credit score scroll target: ', {
      currentSegmentKey: CREDIT_SCREEN_SEGMENT_KEYS.CREDIT_SCORE_PROFILE,
    }),
  },
  creditreport: {
    ...BASIC,
    ...each(CREDIT_REPORT_SCREEN_SCROLL_TARGETS, 'initialFocusedTarget', 'Initial focused scroll target: '),
  },
  creditsimulationsscreen: {
    ...BASIC,
    ...each(CREDIT_SCORE_SIMULATION_KEYS, 'initialSimulationKey', 'Initial simulation: '),
  },
  'zodedazu/monthlyspendingscreen': {
    ...BASIC,
    ...each(SPENDING_BY_MONTHS_DATE_RANGE_KEYS, 'initialSecondaryDateRangeKey'),
  },
  'zodedazu/top-spending': {
    ...BASIC,
    ...each(TOP_SPENDING_SCREEN_SEGMENT_KEYS, 'initialSegmentKey', 'Current segment: '),
  },
  transactionsscreen: { ...BASIC, ...each(TransactionCategoriesV2, 'category', 'Initial category: ') },
  'content-search': {
    ...BASIC,
    ...each(
      DEFAULT_ARTICLE_CATEGORY_CONFIGS.map(({ slug }) => slug),
      'initialCategorySlug',
      'Initial category: ',
    ),
  },
  'market/banking-all-offers': eachMarketCategory(BankingRoundupIdentifiers),
  'market/personal-loans-all-offers': eachMarketCategory(PersonalLoansRoundupIdentifiers),
  'market/credit-card-all-offers': eachMarketCategory(CREDIT_CARDS_MARKET_CATEGORIES),
  'market/credit-card-offer-details': each(['3098', '6047', '2140', '65547'], 'id'),
  'market/banking-offer-details': each(
    [
      'goldman-sachs-bank-usa-online-savings',
      'citizens-access-12-month-cd',
      'barclays-online-savings-account',
      '1246-chimecard-chime-card',
      'bank-of-internet-usa-essential-checking',
    ],
    'id',
  ),
  'market/personal-loans-offer-details': {
    Upstart: { id: 'eec5dd8a-233a-11e8-9c02-3b1afd585a8c' },
    Avant: { id: 'eeaa1c80-233a-11e8-9c02-039cd6f4ed2a' },
    LendingPoint: { id: 'eeb15536-233a-11e8-9c02-4babb5798f72' },
    OneMain: { id: 'eeb40ec0-233a-11e8-9c02-8bbb186b57b5' },
  },
  webviewscreen: {
    'QH URL': { url: ExternalLinks.SECURITY_URL },
    'Non-QH URL': { url: 'https://example.com/' },
  },
};

/** Links to what the member has. */
const STATE_BASED_VARIANTS: Readonly<Partial<Record<ScreenRoute, (state: RootState) => Variants>>> = {
  'credit-score-tradeline': (state) =>
    Object.fromEntries(
      Object.entries(factorySelectors.getAllCreditFactorsFact(state)?.tradelines ?? {}).map(
        ([tradelineKey, tradeline]) => [tradeline.tradeline_display_name, { tradelineKey }],
      ),
    ),
  'credit-score-inquiry': (state) =>
    Object.fromEntries(
      (factorySelectors.getAllCreditFactorsFact(state)?.recent_inquiries?.inquiry_sections ?? [])
        .flatMap(({ inquiries = [] }) => inquiries)
        .map((inquiry) => [inquiry.subscriber_name, { inquiryKey: inquiry.composite_key }]),
    ),
  'credit-score-tip': (state) =>
    each(
      Object.values(factorySelectors.getAllCreditFactorTipsFact(state) ?? {})
        .flat()
        .map(({ key }) => key),
      'tipKey',
    ),
  'zodedazu/merchant-details': ({ identity }) => {
    // Worked out anew at each call, so the window moves with the day: called on the 31st of a
    // month, it starts on the 1st.
    const window = { startDate: toDay(dayjs().subtract(30, 'day')), endDate: toDay() };
    // Without merchants the screen still gets its keys, with no links under them. That differs
    // from the null for a screen that isn't in this table.
    const merchants = getTopMerchantsInWindow(identity, window) ?? [];
    return each(
      merchants.map((merchant) => merchant.canonical_merchant_name),
      'merchantName',
    );
  },
  'bill-details': ({ identity }) =>
    Object.fromEntries((getMyBills(identity) ?? []).map(({ id = '', name = '' }) => [name, { billId: id }])),
  // Two accounts with the same provider and account name share a label, so only the later one can
  // be tried from the list.
  accountdetailsscreen: ({ identity }) =>
    Object.fromEntries(
      getAllFinancialAccounts(identity).map((account) => [
        `${account.provider_name}-${account.account_name}`,
        { accountId: account.id },
      ]),
    ),
  'net-worth/asset-details': ({ netWorth }) =>
    each(
      Object.values(netWorth.assets ?? {}).map(({ id }) => id),
      'assetId',
    ),
  'yodlee/transaction-details': ({ identity }) =>
    Object.fromEntries(
      (identity.yodlee.transactions.buckets.all?.transactions ?? []).map((transaction) => [
        `${transaction.canonical_merchant_name} ${transaction.date} $${transaction.amount}`,
        { transactionId: transaction.id },
      ]),
    ),
};

/** The example links to a screen, by each name that it has in links. */
const formatVariants = (screenKey: string, variants: Variants) => {
  // The aliases are found under the route itself, so an alias passed as screenKey doesn't lead to
  // the others. A screen without a config or aliases gives a list of one.
  const keys = [screenKey, ...(ownValue(DEEP_LINK_CONFIGS, screenKey)?.screenKeyAliases ?? [])];
  // Props are the same for each key and only the address differs. Two variants of a screen with
  // one alias make four links, grouped first by key and then by label.
  const linksTo = (key: string) =>
    Object.fromEntries(Object.entries(variants).map(([label, props]) => [label, formatGenericDeepLink(key, props)]));
  return Object.fromEntries(keys.map((key) => [key, linksTo(key)]));
};

/**
 * Gives at least the plain link, even for a key that no screen has; whether the screen exists
 * isn't checked here.
 */
export const createGenericDeepLinkVariantsForScreen = (screenKey: string) =>
  formatVariants(screenKey, ownValue(GENERIC_DEEP_LINK_TEST_VARIANTS, screenKey) ?? BASIC);

/** Null for a screen that shows nothing of the member's own. */
export const createStateBasedTestableVariantsForScreen = (state: RootState, screenKey: string) => {
  // The function runs against the state passed in, so the ids are as old as that state. After the
  // store has changed, the variants have to be made again.
  const getVariants = ownValue(STATE_BASED_VARIANTS, screenKey);
  return getVariants ? formatVariants(screenKey, getVariants(state)) : null;
};
