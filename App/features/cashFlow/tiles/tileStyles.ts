import { StyleSheet } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';

export const tileStyles = StyleSheet.create({
  /** Rows bring their own margins; a chart and its labels don't. */
  details: { paddingHorizontal: Metrics.SPACING_MEDIUM },
  emptyText: {
    ...Fonts.style.bodySmall,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    color: DesignTokens.colors['neutral-darker'],
  },
});
