/*
 * Describes the article search and content pack screens. For the search, `PageImpression` takes
 * `event_type` out of the payload and sends it as the event's type, in place of `page_impression`.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { t } from '@/i18n';
import { freezeScreenConfigs } from './freezeScreenConfigs';

export const Content = freezeScreenConfigs({
  ContentSearchScreen: {
    feature: 'articles',
    componentName: 'ContentSearchScreen',
    route: 'content-search',
    topBar: { title: t('contentSearchScreenTitle') },
    pageImpressionConfig: {
      manualPageImpressions: true,
      payloadFields: { event_type: 'content_search_page_impression' },
    },
    legacyAnalytics: {
      amplitudeEventConfig: LEGACY_AMPLITUDE_EVENT_CONFIGS.CONTENT.SEARCH_SCREEN.VIEWED_PAGE,
      // The state isn't needed here. The second argument must be an object, as destructuring
      // `undefined` throws.
      getAmplitudeEventDetails: (_state, { initialCategorySlug }) => ({ initialCategorySlug }),
    },
  },
  ContentPackScreen: {
    feature: 'articles',
    componentName: 'ContentPackScreen',
    route: 'content-pack-screen',
    topBar: { title: t('contentPackSeparatorTitle') },
    disableGenericDeepLinkRouting: true,
  },
});
