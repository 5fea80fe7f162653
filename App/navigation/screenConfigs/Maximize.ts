import { t } from '@/i18n';
import { freezeScreenConfigs } from './freezeScreenConfigs';

export const Maximize = freezeScreenConfigs({
  CompareCardsGrid: {
    componentName: 'CompareCardsGridScreen',
    route: 'maximize/compare-cards-grid',
    topBar: { title: t('compareCardsGridScreenTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
  ChoosePrimaryCompareCard: {
    componentName: 'ChoosePrimaryCompareCardScreen',
    route: 'maximize/choose-primary-compare-card',
    topBar: { title: t('choosePrimaryCompareCardTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
});
