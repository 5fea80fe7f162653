/*
 * Configures the rewards screens: the card list and search, card details, related articles, and
 * top or recommended cards by category. Their routes start with `rewards/`, but the feature they
 * report is `wallet`, so grouping by route and grouping by feature give different results.
 */
import { EngageEvents } from '@/constants/engageEvents';
import { t } from '@/i18n';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * `TopCardsByCategory` alone in this group carries an `engageEvent`. `CardDetails` and
 * `RecommendedCardDetails` are separate screens with their own components and routes, so a change
 * to one leaves the other as it was.
 */
export const Rewards = freezeScreenConfigs({
  AllCards: {
    feature: 'wallet',
    componentName: 'AllCardsScreen',
    route: 'rewards/all-cards',
    topBar: { title: 'All cards' },
  },
  CreditCardSearch: { feature: 'wallet', componentName: 'CreditCardSearchScreen', route: 'rewards/credit-card-search' },
  CardDetails: {
    feature: 'wallet',
    componentName: 'PYCRCardDetailsScreen',
    route: 'rewards/card-details',
    topBar: { title: t('maximizeMyCardsCardDetailsTitle') },
  },
  RewardsRelatedContent: {
    feature: 'wallet',
    componentName: 'RewardsRelatedContentScreen',
    route: 'rewards/related-content-screen',
    topBar: { title: t('rewardsContentTitle') },
    pageImpressionConfig: { payloadFields: { entity_name: 'rewards_view_all_articles' } },
  },
  TopCardsByCategory: {
    feature: 'wallet',
    componentName: 'TopCardsByCategoryScreen',
    route: 'rewards/top-cards-by-category',
    topBar: { title: t('rewardsTopCardsByCategoryScreenTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
    engageEvent: EngageEvents.ViewPYCR,
  },
  RecommendedCardDetails: {
    feature: 'wallet',
    componentName: 'RecommendedCardDetailsScreen',
    route: 'rewards/recommended-card-details',
    pageImpressionConfig: { manualPageImpressions: true },
  },
  RecommendedCardCategory: {
    feature: 'wallet',
    componentName: 'RecommendedCardCategoryScreen',
    route: 'rewards/recommended-card-category-selection',
    topBar: { title: t('bestCardForYouCategorySelection') },
  },
});
