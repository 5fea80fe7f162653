/*
 * Shows credit factor cells with a positive, a negative and no sentiment. The sets share their
 * metric, account count and press handler through common, and Samples draws them in a padded
 * column.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CREDIT_FACTOR_SENTIMENTS, CreditFactorCell } from '@/features/credit/factors/CreditFactorCell';
import { Metrics } from '@/theme';
import { doNothing } from '../doNothing';
import { Samples } from '../Samples';

const { POSITIVE, NEGATIVE } = CREDIT_FACTOR_SENTIMENTS;

/**
 * Spread into each set first, so a set could override a value. The spread is shallow: the three
 * cells receive the same coreMetric object.
 */
const common = { coreMetric: {}, numTradelines: 0, onPress: doNothing };

/**
 * The index is written by hand and starts at 1. The last set leaves out prioritySection
 * altogether, which shows the cell without a sentiment.
 */
const SAMPLES: ComponentProps<typeof CreditFactorCell>[] = [
  {
    ...common,
    index: 1,
    creditFactor: 'payment_history',
    config: { displayName: 'Payment history', ctaName: 'High five' },
    prioritySection: { sentiment: POSITIVE },
  },
  {
    ...common,
    index: 2,
    creditFactor: 'age_and_mix_of_accounts',
    config: { displayName: 'Age and mix of accounts', ctaName: 'Heads up' },
    prioritySection: { sentiment: NEGATIVE },
  },
  {
    ...common,
    index: 3,
    creditFactor: 'balances',
    config: { displayName: 'Balances', ctaName: 'Heads up' },
  },
];

export const CreditFactorCellExample = () => <Samples of={CreditFactorCell} samples={SAMPLES} style={styles.column} />;
CreditFactorCellExample.displayName = 'CreditFactorCell';

const styles = StyleSheet.create({ column: { paddingTop: Metrics.SPACING_MEDIUM } });
