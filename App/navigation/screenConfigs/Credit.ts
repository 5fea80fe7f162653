/*
 * Describes the credit screen; its route comes from `ROUTES`, so it changes along with other
 * readers of that constant.
 */
import { ROUTES } from '@/constants/routes';
import { t } from '@/i18n';
import { freezeScreenConfigs } from './freezeScreenConfigs';

export const Credit = freezeScreenConfigs({
  Credit: {
    feature: 'credit',
    componentName: 'CreditScreen',
    route: ROUTES.CREDIT,
    topBar: { title: t('creditScreenTitle') },
    pageImpressionConfig: { manualPageImpressions: true },
  },
});
