import { t } from '@/i18n';
import { freezeScreenConfigs } from './freezeScreenConfigs';

export const Content = freezeScreenConfigs({
  ContentPackScreen: {
    componentName: 'ContentPackScreen',
    route: 'content-pack-screen',
    topBar: { title: t('contentPackSeparatorTitle') },
    disableGenericDeepLinkRouting: true,
  },
});
