/*
 * Gives the input examples a common column with outer spacing and a common text style.
 */
import { StyleSheet } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';

export const inputStyles = StyleSheet.create({
  column: { marginHorizontal: Metrics.SPACING_MEDIUM, paddingTop: Metrics.SPACING_MEDIUM },
  text: { ...Fonts.style.body, color: DesignTokens.colors['neutral-darkest'] },
});
