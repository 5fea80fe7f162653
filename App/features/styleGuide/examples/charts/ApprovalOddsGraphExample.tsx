/*
 * Draws the approval odds graph for rising odds between 0.1 and 0.9, one under the other. The
 * value is also the React key, so a number may appear only once in ODDS.
 */
import { StyleSheet, View } from 'react-native';
import { ApprovalOddsGraph } from '@/features/marketplace/details/creditCard/ApprovalOddsGraph';
import { Metrics } from '@/theme';

// biome-ignore format: one line
const ODDS = [0.1, 0.17, 0.2, 0.24, 0.3, 0.36, 0.4, 0.42, 0.444, 0.5, 0.59, 0.6, 0.644, 0.68, 0.7, 0.71, 0.8, 0.83, 0.9];

export const ApprovalOddsGraphExample = () => (
  <View style={styles.column}>
    {ODDS.map((approvalOdds) => (
      <ApprovalOddsGraph key={approvalOdds} approvalOdds={approvalOdds} />
    ))}
  </View>
);
ApprovalOddsGraphExample.displayName = 'Approval Odds Graph';

const styles = StyleSheet.create({ column: { padding: Metrics.SPACING_MEDIUM } });
