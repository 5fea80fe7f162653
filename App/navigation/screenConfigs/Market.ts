import { EngageEvents } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { t } from '@/i18n';
import { freezeScreenConfigs } from './freezeScreenConfigs';

export const Market = freezeScreenConfigs({
  Marketplace: {
    componentName: 'MarketplaceScreen',
    route: ROUTES.MARKET.MAIN,
    topBar: { title: t('optimizeTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  CreditCardOfferDetails: {
    componentName: 'CreditCardOfferDetailsScreen',
    route: ROUTES.MARKET.CREDIT_CARDS.OFFER_DETAILS,
    pageImpressionConfig: { manualPageImpressions: true },
    engageEvent: EngageEvents.ViewCreditCardDetails,
  },
  CreditCardsAllProductOffersScreen: {
    componentName: 'CreditCardsAllProductOffersScreen',
    route: ROUTES.MARKET.CREDIT_CARDS.ALL_OFFERS,
    pageImpressionConfig: { manualPageImpressions: true },
  },
  BankingAllProductOffersScreen: {
    componentName: 'BankingAllProductOffersScreen',
    route: ROUTES.MARKET.BANKING.ALL_OFFERS,
    pageImpressionConfig: { manualPageImpressions: true },
  },
  PersonalLoansAllProductOffersScreen: {
    componentName: 'PersonalLoansAllProductOffersScreen',
    route: ROUTES.MARKET.PERSONAL_LOANS.ALL_OFFERS,
    pageImpressionConfig: { manualPageImpressions: true },
  },
});
