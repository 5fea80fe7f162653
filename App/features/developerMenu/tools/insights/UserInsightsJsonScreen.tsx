/*
 * Shows a module's insights as a tree of plain values, after describeInsight has made each one
 * readable. The hook does the fetching from the module in the props.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ApplicationStyles, Metrics } from '@/theme';
import { DrillableObjectView } from '../../public/DrillableObjectView';
import { describeInsight } from './describeInsight';
import { type ModuleProps, useInsightsOfModule } from './useInsightsOfModule';

/** The insights of one module in numbers, as the rules of relevance see them. */
export function UserInsightsJsonScreen(props: ModuleProps) {
  // Once loading is over without data, the default gives an empty tree instead of a crash in map.
  const { insights = [], loading } = useInsightsOfModule(props);
  if (loading) return null;
  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer} contentContainerStyle={styles.content}>
      <DrillableObjectView value={insights.map(describeInsight)} autoExpandDepth={2} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: Metrics.SPACING_MEDIUM } });
