/*
 * Renders a coloured square with text, wrapped in a pill when it can be tapped and bare otherwise.
 * The remaining props go to the pill.
 */
import { StyleSheet, View } from 'react-native';
import type { AutomationProps } from '@/components/automation';
import { Pill } from '@/components/buttons/Pill';
import { LegendSquare } from '@/components/charts/LegendSquare';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

interface Props extends AutomationProps {
  text: string;
  legendColor: string;
  onPress?: () => void;
  /**
   * Leaving this out gives the plain form, in which onPress and shouldStretch have no effect.
   */
  isTappable?: boolean;
  shouldStretch?: boolean;
}

/** Says what a line of a chart stands for. */
export function LegendPill({ text, legendColor, isTappable, ...pillProps }: Props) {
  // The automation name must sit on one element only: the pill when there is one, else the text.
  // The plain form also brings its own top margin.
  const legend = (
    <View style={[styles.row, !isTappable && styles.plain]}>
      <LegendSquare color={legendColor} />
      <AppText automationNodeName={isTappable ? undefined : pillProps.automationNodeName} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
  return isTappable ? <Pill {...pillProps}>{legend}</Pill> : legend;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS, maxWidth: '100%' },
  plain: { marginTop: Metrics.SPACING_MEDIUM },
  text: { ...Fonts.style.bodySmall, flexShrink: 1, color: DesignTokens.colors['neutral-darker'] },
});
