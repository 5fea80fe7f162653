/*
 * Renders an arrow, the size of the last score change and a note that it is since the last update,
 * as one row that wraps when narrow.
 */
import { memo } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { DeltaArrow } from './DeltaArrow';

const { colors } = DesignTokens;

interface Props {
  /**
   * Signed: the arrow gets it as it is, the text its absolute value.
   */
  delta?: number | null;
  deltaTextColor?: ColorValue;
  daysTextColor?: ColorValue;
}

/** "↑ 6 points - Since last update" */
export const CreditScoreDeltaSummary = memo(function CreditScoreDeltaSummary({
  delta,
  deltaTextColor = colors['neutral-darkest'],
  daysTextColor = colors['neutral-darker'],
}: Props) {
  // The loose comparison catches both null and undefined but lets 0 through, which has a text of
  // its own.
  if (delta == null) return null;
  // A delta of -6 reads as 6 points, with the direction left to the arrow. `accessible` groups the
  // row into one element for screen readers.
  return (
    <View {...getLegacyAutomationLabelProps('creditScoreDeltaSummary')} accessible style={styles.row}>
      <DeltaArrow delta={delta} />
      <AppText
        {...getLegacyAutomationLabelProps('value', delta)}
        style={[Fonts.style.bodySmall, { color: deltaTextColor }]}
      >
        {delta === 0 ? t('noChange') : t('scoreChangePoints', { count: Math.abs(delta) })}
      </AppText>
      <AppText style={[Fonts.style.bodySmall, { color: daysTextColor }]}>{` - ${t('sinceLastUpdate')}`}</AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: Metrics.SPACING_SMALL,
  },
});
