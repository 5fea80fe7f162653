/*
 * Lists the member's relevant insights under an illustration that the bars let through until the
 * list scrolls. The query gives the raw insights, selectRelevantInsights narrows them by the
 * configuration for this screen, and the result feeds both the cards and the payload of the module
 * impression. Scroll events from the list go back to the hook that chooses the look of the bars,
 * so scrolling past its threshold draws the screen again.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import { ImpressionWrapper } from '@/components/impressions';
import { LoadableScreen } from '@/components/LoadableScreen';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { AppText } from '@/components/text/AppText';
import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { InsightCard } from '@/features/insights/public/InsightCard';
import { ConfigurationSelect } from '@/features/insights/public/insightConfiguration';
import { getUiaModuleImpressionPayload } from '@/features/insights/public/insightPayloads';
import { selectRelevantInsights } from '@/features/insights/public/selectRelevantInsights';
import { useInsightConfig } from '@/features/insights/public/useInsightConfig';
import { useGetUserInsightsQuery } from '@/graphql/generated/hooks';
import { NOTIFICATIONS_SKY, notificationsHeaderIllustration } from '@/Images/memberHome';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { BARS_HEIGHT } from '../header/barsHeight';
import { HeaderIllustrationImage } from '../header/HeaderIllustrationImage';
import { useTopBarOverIllustration } from '../header/useTopBarOverIllustration';

/**
 * Kept outside the component so that the image gets the same object on each render.
 */
const ILLUSTRATION = { imageSource: notificationsHeaderIllustration, backgroundColor: NOTIFICATIONS_SKY };

/** "Alerts": all of the member's insights. */
export function NotificationsScreen() {
  const { screenConfig, onScroll } = useTopBarOverIllustration();
  const { relevanceConfig } = useInsightConfig(ConfigurationSelect.NOTIFICATIONS);
  // What is cached is shown without a request. With notifyOnNetworkStatusChange, loading also
  // turns true during a refetch and not just on the first load.
  const { data, loading, refetch } = useGetUserInsightsQuery({
    fetchPolicy: APOLLO_FETCH_POLICY.CACHE_FIRST,
    notifyOnNetworkStatusChange: true,
  });
  // Undefined means that nothing was served, while an empty list is an answer: it is truthy, so
  // the content renders and shows the empty message.
  const served = data?.userInsights?.userInsights;
  // The memo keeps the same list when only the bars change, so scrolling doesn't select the
  // insights again.
  const insights = useMemo(() => selectRelevantInsights(served, relevanceConfig), [served, relevanceConfig]);

  // The illustration comes before the list and so lies behind it. A refresh on mount is asked for
  // only when the cache had nothing to serve, and an empty list doesn't bounce.
  return (
    <ScreenConfig {...screenConfig} style={ApplicationStyles.screen.mainContainer}>
      <HeaderIllustrationImage illustrationConfig={ILLUSTRATION} />
      <LoadableScreen
        isLoading={loading}
        shouldRenderContent={!!served}
        handleRefresh={refetch}
        refreshOnMount={!served}
      >
        <PageImpression>
          <ImpressionWrapper
            eventType="uia_module_impression"
            entityName="uia_module"
            payload={getUiaModuleImpressionPayload(insights)}
          >
            <VisibilityFlatList
              data={insights}
              renderItem={({ item, index }) => (
                <View style={styles.row}>
                  <InsightCard userInsight={item} analyticsProps={{ index }} />
                </View>
              )}
              ListEmptyComponent={
                <View style={styles.centered}>
                  <AppText style={styles.message}>{t('notificationsEmptyStateText')}</AppText>
                </View>
              }
              bounces={insights.length > 0}
              onScroll={onScroll}
              scrollEventThrottle={16}
              contentContainerStyle={styles.content}
            />
          </ImpressionWrapper>
        </PageImpression>
      </LoadableScreen>
    </ScreenConfig>
  );
}

/**
 * The top padding starts the first row below the bars, yet lets rows pass under them later. With
 * flexGrow the content fills the screen, which gives the empty message a height to be centred in.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: BARS_HEIGHT + Metrics.SPACING_XL },
  row: { paddingHorizontal: Metrics.SPACING_MEDIUM, paddingBottom: Metrics.SPACING_MEDIUM },
  centered: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: Metrics.SPACING_MEDIUM },
  message: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darkest'], textAlign: 'center' },
});
