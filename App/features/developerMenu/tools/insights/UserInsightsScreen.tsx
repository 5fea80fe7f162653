import { StyleSheet } from 'react-native';
import { LoadableScreen } from '@/components/LoadableScreen';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { InsightCard } from '@/features/insights/public/InsightCard';
import { ApplicationStyles, Metrics } from '@/theme';
import { type ModuleProps, useInsightsOfModule } from './useInsightsOfModule';

/** These modules stack the gain on the text. */
const STACKING_MODULES = ['CREDIT_BOOSTER', 'WHY_DID_MY_SCORE_CHANGE'];

/** The insights of one module, as its members see them. */
export function UserInsightsScreen({ eligibleModule }: ModuleProps) {
  const { insights, loading } = useInsightsOfModule({ eligibleModule });
  const moduleName = eligibleModule ?? undefined;
  return (
    <LoadableScreen
      isLoading={loading}
      shouldRenderContent={!!insights}
      // The usual one reports an impression of its own, and this screen's is reported already.
      LoadingView={<LoadingSpinner />}
    >
      <VisibilityFlatList
        style={ApplicationStyles.screen.mainContainer}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
        data={insights}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <InsightCard
            userInsight={item}
            analyticsProps={{ index, moduleName }}
            topSentiment={!!moduleName && STACKING_MODULES.includes(moduleName)}
          />
        )}
      />
    </LoadableScreen>
  );
}

const styles = StyleSheet.create({ list: { gap: Metrics.SPACING_MEDIUM, padding: Metrics.SPACING_MEDIUM } });
