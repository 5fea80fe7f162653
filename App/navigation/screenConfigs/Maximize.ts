/*
 * Configures the two card comparison screens, the grid and the choice of the primary card.
 */
import { t } from '@/i18n';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * Both count as `marketplace`, so `getFeatureOfScreen` gives that feature and not the `maximize`
 * of their routes.
 */
export const Maximize = freezeScreenConfigs({
  CompareCardsGrid: {
    feature: 'marketplace',
    componentName: 'CompareCardsGridScreen',
    route: 'maximize/compare-cards-grid',
    topBar: { title: t('compareCardsGridScreenTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  ChoosePrimaryCompareCard: {
    feature: 'marketplace',
    componentName: 'ChoosePrimaryCompareCardScreen',
    route: 'maximize/choose-primary-compare-card',
    topBar: { title: t('choosePrimaryCompareCardTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
});
