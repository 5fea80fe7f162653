import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { trackInteraction } from '@/analytics/trackInteraction';
import { ImpressionContext } from '@/components/contexts';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { InsightCard } from '@/features/insights/public/InsightCard';
import { InsightCarousel } from '@/features/insights/public/InsightCarousel';
import {
  DEFAULT_CARD_CONTAINER_STYLE,
  DisplayTypeEnum,
  HORIZONTAL_INSIGHT_CARD_HEIGHT,
} from '@/features/insights/public/insightCardLayout';
import { ConfigurationSelect } from '@/features/insights/public/insightConfiguration';
import { getUiaModuleImpressionPayload } from '@/features/insights/public/insightPayloads';
import { selectRelevantInsights } from '@/features/insights/public/selectRelevantInsights';
import type { UserInsight } from '@/features/insights/public/UserInsight';
import { useInsightConfig } from '@/features/insights/public/useInsightConfig';
import { useGetUserInsightsByEligibleModulesQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { Fonts, Metrics } from '@/theme';

const SECTION_NAME = 'net_worth_uia';
const CARD_ANALYTICS = {
  displayType: DisplayTypeEnum.HORIZONTAL,
  sectionName: SECTION_NAME,
  entityName: 'net_worth_uia_insight',
};

/** The insights that the tab has loaded, side by side. */
export function NetWorthUserInsights({ sectionIndex }: { sectionIndex: number }) {
  const currentDate = useSelector(getEffectiveDate);
  const { relevanceConfig } = useInsightConfig(ConfigurationSelect.NET_WORTH);
  const { data } = useGetUserInsightsByEligibleModulesQuery({
    variables: { currentDate, eligibleModules: ['NET_WORTH'] },
    fetchPolicy: 'cache-only',
  });
  const userInsights = selectRelevantInsights(data?.userInsights?.userInsights, relevanceConfig);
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

const CardFrame = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const renderCards =
  (moduleName: string) =>
  ({ item, index }: { item: UserInsight; index: number }) => (
    <InsightCard
      userInsight={item}
      ContainerComponent={CardFrame}
      analyticsProps={{ ...CARD_ANALYTICS, moduleName, index }}
    />
  );

function UserInsightsCarousel({ userInsights }: { userInsights: readonly UserInsight[] }) {
  const impressionId = useContext(ImpressionContext)?.impressionId;
  return (
    <InsightCarousel
      moduleName="NET_WORTH"
      userInsights={userInsights}
      renderHorizontalInsightCard={renderCards}
      onSnapToItem={() =>
        trackInteraction({ action: 'browse', interaction_type: 'swipe', impression_id: impressionId })
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { ...Fonts.style.titleSmall, marginHorizontal: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_SMALL },
  card: {
    ...DEFAULT_CARD_CONTAINER_STYLE,
    minHeight: HORIZONTAL_INSIGHT_CARD_HEIGHT + Metrics.SPACING_XS,
    marginHorizontal: Metrics.SPACING_XS,
    marginVertical: Metrics.SPACING_SMALL,
  },
});
