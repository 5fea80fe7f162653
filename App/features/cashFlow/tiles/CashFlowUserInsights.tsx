/*
 * Shows insights from the query cache and sends no request itself. useCashFlowData makes the
 * request with variables from the same hook, and the answer arrives here through the cache. It is
 * then narrowed by the cash flow configuration and handed to a collapsible section, whose open
 * state is kept in this component.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvertiserDisclosureWithImpression } from '@/components/text/AdvertiserDisclosure';
import { AppText } from '@/components/text/AppText';
import { ConfigurationSelect } from '@/features/insights/public/insightConfiguration';
import { selectRelevantInsights } from '@/features/insights/public/selectRelevantInsights';
import { UserInsightsCollapsibleSection } from '@/features/insights/public/UserInsightsCollapsibleSection';
import { useInsightConfig } from '@/features/insights/public/useInsightConfig';
import { useGetUserInsightsByEligibleModulesQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { useInsightsVariables } from '../tab/useInsightsVariables';

const SECTION_NAME = 'cash_flow_uia';

/** The insights about spending that the screen has loaded. Without any it takes no room. */
export function CashFlowUserInsights({ sectionIndex }: { sectionIndex: number }) {
  const variables = useInsightsVariables();
  // With cache-only a miss gives no data instead of a request, so variables that differ from the
  // screen's would leave the tile empty.
  const { data } = useGetUserInsightsByEligibleModulesQuery({ variables, fetchPolicy: 'cache-only' });
  const { collapsing, relevanceConfig } = useInsightConfig(ConfigurationSelect.CASH_FLOW);
  const [shouldShowAllInsights, setShowAll] = useState(false);
  const loaded = data?.userInsights?.userInsights;
  // Opening and closing the section draws the tile again, and the memo saves choosing the insights
  // anew as long as both inputs keep their identity. Nothing loaded still has to give a list,
  // since its length is read next.
  const insights = useMemo(() => selectRelevantInsights(loaded, relevanceConfig), [loaded, relevanceConfig]);
  // This has to come after the hooks, which must run in the same number at each render. It takes
  // the disclosure and the title away together with the section.
  if (insights.length === 0) return null;

  return (
    <View style={styles.tile}>
      <AdvertiserDisclosureWithImpression />
      <AppText accessibilityRole="header" style={styles.title}>
        {t('sectionTitleInsights')}
      </AppText>
      <UserInsightsCollapsibleSection
        userInsights={insights}
        shouldShowAllInsights={shouldShowAllInsights}
        {...collapsing}
        onPress={() => setShowAll(!shouldShowAllInsights)}
        sectionIndex={sectionIndex}
        sectionName={SECTION_NAME}
        moduleName="CASH_FLOW"
        entityName="cash_flow_uia_module"
        insightEntityName="cash_flow_uia_insight"
        seeMoreEntityName="cash_flow_see_more_or_fewer_insights"
        seeMoreSectionName={SECTION_NAME}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { paddingTop: Metrics.SPACING_XS },
  title: {
    ...Fonts.style.title,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_XS,
    color: DesignTokens.colors['neutral-darkest'],
  },
});
