/*
 * Holds the styles that the credit screens have in common, built from the theme's fonts, spacing
 * and colours.
 */
import { StyleSheet } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;
const { SPACING_MEDIUM, SPACING_XS, SPACING_XL } = Metrics;
/**
 * The darkest neutral, for titles and main text; note and fine use a lighter one. In each style
 * the colour follows the font's spread, so it wins over a colour that the font might bring.
 */
const color = colors['neutral-darkest'];

/** The type and margins that the credit screens share. */
export const creditStyles = StyleSheet.create({
  pageTitle: { ...Fonts.style.titleXl, padding: SPACING_MEDIUM, color },
  title: { ...Fonts.style.title, color },
  subtitle: { ...Fonts.style.titleSmall, color },
  body: { ...Fonts.style.body, color },
  small: { ...Fonts.style.bodySmall, color },
  note: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  fine: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  centered: { textAlign: 'center' },
  inset: { paddingHorizontal: SPACING_MEDIUM },
  paragraphs: { paddingHorizontal: SPACING_MEDIUM, paddingBottom: SPACING_XL, gap: SPACING_XS },
  /** A link that is a row of a list. */
  rowLink: { padding: SPACING_MEDIUM, textAlign: 'left' },
  band: { marginTop: Metrics.SPACING_XXXL, paddingVertical: SPACING_XL, backgroundColor: colors['neutral-lightest'] },
});
