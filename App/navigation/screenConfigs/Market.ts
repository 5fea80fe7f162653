/*
 * Describes the marketplace screens: a landing page, plus browse, offer-details and all-offers
 * pages for credit cards, banking and personal loans. The entries are built once, when the module
 * is evaluated. Two small factories supply their Amplitude part, whose detail callbacks are left
 * for the reporting code to call later. `getScreenConfig` finds an entry by its route,
 * `getFeatureOfScreen` by its component name.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { EngageEvents } from '@/constants/engageEvents';
import { ROUTES } from '@/constants/routes';
import { t } from '@/i18n';
import type { RootState } from '@/store/state';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * Read at module load: the factories below dereference it while `Market` is being built, so a
 * missing `BROWSE` or `OFFER_DETAILS` would throw on import rather than when a screen opens.
 */
const { MARKET } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

const viewedList = (productType: string) => ({
  amplitudeEventConfig: MARKET.BROWSE.VIEWED_PAGE,
  // Takes no arguments, so the details depend on the product type alone: `viewedList('banking')`
  // reports `{ productType: 'banking', horizontalScrollEnabled: false }`.
  getAmplitudeEventDetails: () => ({ productType, horizontalScrollEnabled: false }),
});

/**
 * `describe` picks the fields to report, because products are identified differently: credit cards
 * and banking pass on `slug`, while personal loans send `id` under the name `productId`.
 */
const viewedOffer = (describe: (screenMetadata: Record<string, unknown>) => Record<string, unknown>) => ({
  amplitudeEventConfig: MARKET.OFFER_DETAILS.VIEWED_PAGE,
  // The state argument is unused but holds the first position, so the metadata must stay second.
  // For a loan, `{ id: 7 }` becomes `{ productType: 'personal_loans', productId: 7 }`. A missing
  // field is reported as undefined, whereas undefined metadata makes the destructuring in
  // `describe` throw.
  getAmplitudeEventDetails: (_state: RootState, screenMetadata: Record<string, unknown>) => describe(screenMetadata),
});

export const Market = freezeScreenConfigs({
  Marketplace: {
    feature: 'marketplace',
    componentName: 'MarketplaceScreen',
    route: ROUTES.MARKET.MAIN,
    topBar: { title: t('optimizeTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  CreditCards: {
    feature: 'marketplace',
    componentName: 'CreditCardsSeeMoreScreen',
    route: ROUTES.MARKET.CREDIT_CARDS.BROWSE,
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: viewedList('credit_cards'),
  },
  Banking: {
    feature: 'marketplace',
    componentName: 'BankingSeeMoreScreen',
    route: ROUTES.MARKET.BANKING.BROWSE,
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: viewedList('banking'),
  },
  PersonalLoans: {
    feature: 'marketplace',
    componentName: 'PersonalLoansSeeMoreScreen',
    route: ROUTES.MARKET.PERSONAL_LOANS.BROWSE,
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: viewedList('personal_loans'),
  },
  CreditCardOfferDetails: {
    feature: 'marketplace',
    componentName: 'CreditCardOfferDetailsScreen',
    route: ROUTES.MARKET.CREDIT_CARDS.OFFER_DETAILS,
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: viewedOffer(({ slug }) => ({ productType: 'credit_cards', slug })),
    engageEvent: EngageEvents.ViewCreditCardDetails,
  },
  BankingOfferDetails: {
    feature: 'marketplace',
    componentName: 'BankingOfferDetailsScreen',
    route: ROUTES.MARKET.BANKING.OFFER_DETAILS,
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: viewedOffer(({ slug }) => ({ productType: 'banking', slug })),
  },
  PersonalLoanOfferDetails: {
    feature: 'marketplace',
    componentName: 'PersonalLoanOfferDetailsScreen',
    route: ROUTES.MARKET.PERSONAL_LOANS.OFFER_DETAILS,
    pageImpressionConfig: { manualPageImpressions: true },
    legacyAnalytics: viewedOffer(({ id }) => ({ productType: 'personal_loans', productId: id })),
  },
  CreditCardsAllProductOffersScreen: {
    feature: 'marketplace',
    componentName: 'CreditCardsAllProductOffersScreen',
    route: ROUTES.MARKET.CREDIT_CARDS.ALL_OFFERS,
    pageImpressionConfig: { manualPageImpressions: true },
  },
  BankingAllProductOffersScreen: {
    feature: 'marketplace',
    componentName: 'BankingAllProductOffersScreen',
    route: ROUTES.MARKET.BANKING.ALL_OFFERS,
    pageImpressionConfig: { manualPageImpressions: true },
  },
  PersonalLoansAllProductOffersScreen: {
    feature: 'marketplace',
    componentName: 'PersonalLoansAllProductOffersScreen',
    route: ROUTES.MARKET.PERSONAL_LOANS.ALL_OFFERS,
    pageImpressionConfig: { manualPageImpressions: true },
  },
});
