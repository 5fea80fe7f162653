import { StyleSheet } from 'react-native';
import { DesignTokens, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** The frame of a choice that is more than a line of text: it has a `RadioMark`, too. */
export const choiceCardStyles = StyleSheet.create({
  card: {
    borderWidth: Metrics.standardBorderWidth,
    borderColor: colors['neutral-dark'],
    borderRadius: Metrics.standardBorderRadius,
  },
  selected: { borderColor: colors['blue-lighter'], backgroundColor: colors['blue-lightest'] },
});
