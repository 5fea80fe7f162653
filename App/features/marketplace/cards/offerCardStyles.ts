/*
 * Gives offer cards their common look: a bordered white surface, extra-small text for labels,
 * values and links, and a tinted tooltip icon. Two height-to-width ratios stand beside the styles
 * for callers that size by width.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/**
 * Multiply a width by this to get the height: 74 wide gives 38 high.
 */
export const LOGO_HEIGHT_PER_WIDTH = 19 / 37;
export const CARD_HEIGHT_PER_WIDTH = 195 / 308;

/** What the parts of an offer's card share. */
export const offerCardStyles = StyleSheet.create({
  surface: {
    ...ApplicationStyles.raisedViewLessOpacity,
    borderWidth: Metrics.hairlineBorderWidth,
    borderColor: colors['neutral-lighter'],
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors.white,
  },
  label: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  value: { ...Fonts.style.bodyXs, color: colors['neutral-darkest'] },
  link: { ...Fonts.style.bodyXs, color: colors.blue },
  tooltipIcon: { width: Metrics.icons.xs, height: Metrics.icons.xs, tintColor: colors['neutral-darkest'] },
});
