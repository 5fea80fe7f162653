/*
 * Turns cached insights into a titled carousel with its own impression. The query result passes
 * through useLastKnownInsights and then selectRelevantInsights, and the list that comes out feeds
 * both the impression payload and the cards, so the two agree. Nothing is requested here, since
 * the query is cache-only.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { trackInteraction } from '@/analytics/trackInteraction';
import { ImpressionContext } from '@/components/contexts';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { InsightCarousel } from '@/features/insights/public/InsightCarousel';
import { ConfigurationSelect } from '@/features/insights/public/insightConfiguration';
import { getUiaModuleImpressionPayload } from '@/features/insights/public/insightPayloads';
import { selectRelevantInsights } from '@/features/insights/public/selectRelevantInsights';
import type { UserInsight } from '@/features/insights/public/UserInsight';
import { useInsightConfig } from '@/features/insights/public/useInsightConfig';
import { useLastKnownInsights } from '@/features/insights/public/useLastKnownInsights';
import { useGetUserInsightsByEligibleModulesQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { Fonts, Metrics } from '@/theme';

const SECTION_NAME = 'net_worth_uia';
/**
 * Made once outside the component, so the carousel gets the same object on every render.
 */
const CARD_ANALYTICS = { sectionName: SECTION_NAME, entityName: 'net_worth_uia_insight' };

/** The insights that the tab has loaded, side by side. */
export function NetWorthUserInsights({ sectionIndex }: { sectionIndex: number }) {
  const currentDate = useSelector(getEffectiveDate);
  const { relevanceConfig } = useInsightConfig(ConfigurationSelect.NET_WORTH);
  // Apollo stores results by their arguments. The date and the module list must therefore equal
  // those that useNetWorthScreenData asks with, or this read finds nothing.
  const { data } = useGetUserInsightsByEligibleModulesQuery({
    variables: { currentDate, eligibleModules: ['NET_WORTH'] },
    fetchPolicy: 'cache-only',
  });
  const known = useLastKnownInsights(data?.userInsights?.userInsights, currentDate);
  const userInsights = selectRelevantInsights(known, relevanceConfig);
  // Stands below the hooks, which must run in the same order on each render. Without insights the
  // title and the module impression are left out as well.
  if (userInsights.length === 0) return null;

  return (
    <>
      <AppText accessibilityRole="header" style={styles.title}>
        {t('sectionTitleInsights')}
      </AppText>
      <ImpressionWrapper
        eventType="uia_module_impression"
        entityName="net_worth_uia_module"
        payload={getUiaModuleImpressionPayload(userInsights, sectionIndex, SECTION_NAME, 'net_worth')}
        shouldFlexContainer={false}
      >
        <UserInsightsCarousel userInsights={userInsights} />
      </ImpressionWrapper>
    </>
  );
}

/**
 * A component of its own because useContext looks upward from where it is called: from inside
 * ImpressionWrapper it can find that wrapper's impression, while a call in NetWorthUserInsights
 * would look above it.
 */
function UserInsightsCarousel({ userInsights }: { userInsights: readonly UserInsight[] }) {
  // Undefined when there is no context; a swipe is then still tracked, but without an id.
  const impressionId = useContext(ImpressionContext)?.impressionId;
  return (
    <InsightCarousel
      moduleName="NET_WORTH"
      userInsights={userInsights}
      analyticsProps={CARD_ANALYTICS}
      onSnapToItem={() =>
        trackInteraction({ action: 'browse', interaction_type: 'swipe', impression_id: impressionId })
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { ...Fonts.style.titleSmall, marginHorizontal: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_SMALL },
});
