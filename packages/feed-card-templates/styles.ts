/*
 * Collects the sizes, colors, fonts and form styles that the cards share. Most values come from
 * the app's theme, so cards follow it, and a few are fixed here. Later groups build on earlier
 * ones, so constants, colorAliases and fontStyleAliases must be defined before formStyles.
 */
import { PixelRatio, StyleSheet } from 'react-native';
import { isAndroid } from 'shell/platform';
import { DesignTokens, Fonts, Metrics, SpacingSizeNames } from '@/theme';

const { colors } = DesignTokens;
const { SPACING_XXS, SPACING_XS, SPACING_SMALL, SPACING_MEDIUM, SPACING_LARGE, SPACING_XL, SPACING_XXL } = Metrics;

/** @public */
export const spacingSizeConstants = {
  SPACING_XXS,
  SPACING_XS,
  SPACING_SMALL,
  SPACING_MEDIUM,
  SPACING_LARGE,
  SPACING_XL,
  SPACING_XXL,
};
/** @public */
export const spacingSizeNames = SpacingSizeNames;

/**
 * The border width multiplies the hairline by the pixel ratio to get about one point: on a screen
 * with ratio 2 the hairline is 0.5, and 2 * 0.5 = 1.
 */
export const constants = {
  ...spacingSizeConstants,
  DEFAULT_BORDER_RADIUS: 2,
  ROW_HEIGHT: 52,
  DEFAULT_BORDER_WIDTH: PixelRatio.get() * StyleSheet.hairlineWidth,
  CARD_VIEW_POSITION_SCROLL_LARGE: 0.2,
  SCREEN_HEIGHT: Metrics.screenHeight,
  TOUCH_OPACITY: 0.5,
  WHOLE_CARD_TOUCH_OPACITY: 0.8,
  WHOLE_CARD_TOUCH_HIGHLIGHT: 0.92,
  CARD_TOUCH_DELAY_MS: 100,
  DEFAULT_HIT_SLOP: Metrics.defaultHitSlop,
};

/**
 * Named by role, so that text inputs and pickers change color together.
 */
export const colorAliases = {
  // The placeholder is a field's only label, so it has to be legible.
  'input-placeholder-text': colors['neutral-darker'],
  'input-text': colors['neutral-darkest'],
  'input-tint': colors.green,
};

export const customColors = { 'chart-background': '#fafcfc' };

export const fontWeights = Fonts.weight;
export const fontStyles = Fonts.style;
/**
 * Input text takes a different font style on Android than on other platforms.
 */
export const fontStyleAliases = {
  cardTitle: fontStyles.titleSmall,
  inputText: isAndroid ? fontStyles.body : fontStyles.bodySmall,
};

/**
 * The container carries the background and margins, the input only fills it. The zero minimum
 * width lets a long text shrink and leave room for an icon beside it. Text inputs and pickers
 * share the fixed row height, so they line up in a form.
 */
export const formStyles = StyleSheet.create({
  formContainer: { justifyContent: 'space-between' },
  inputContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: SPACING_LARGE,
    paddingHorizontal: SPACING_SMALL,
    borderRadius: constants.DEFAULT_BORDER_RADIUS,
    backgroundColor: colors['neutral-lightest'],
  },
  input: { flexGrow: 1, flexShrink: 1, minWidth: 0, height: constants.ROW_HEIGHT },
  inputText: { ...fontStyleAliases.inputText, color: colorAliases['input-text'] },
});
