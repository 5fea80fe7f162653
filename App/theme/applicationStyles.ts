/*
 * Turns design tokens, fonts and metrics into plain style objects, choosing between Android and
 * the other platforms once, when the module loads. Two helpers make the shadows: on Android they
 * reduce to an elevation, elsewhere they spell out colour, opacity and offset. The results stay
 * plain objects rather than a style sheet, so other styles can spread them and override single
 * keys.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { isAndroid } from 'shell/platform';
import { DesignTokens } from './designTokens';
import { elevated } from './elevated';
import { Fonts } from './fonts';
import { Metrics } from './metrics';
import { Responsive } from './responsive';

/**
 * These tokens and sizes are read once at load; a later change to them doesn't reach the styles
 * below.
 */
const { colors } = DesignTokens;
const { smallestScreen, smallScreen, largeScreen, XLargeScreen, tabletScreen } = Responsive;
/**
 * With a status bar of 20 and a top bar of 44, `dropShadowHolder` gets a margin of -64 and a
 * height of 64. The two cancel, so what follows it doesn't move, but for the half point that
 * Android adds.
 */
const { hairlineBorderWidth, dropShadowHeight, statusBarHeight, topBarHeight } = Metrics;

/**
 * Named like the style property, so the border styles can take it in shorthand. It colours all
 * four edges; the width beside it decides which of them shows.
 */
const borderColor = colors['neutral-lighter'];
/**
 * `flex1`, `tabScreen` and `standardScreen` are this same object under three names. To change one
 * of them alone, give it an object of its own.
 */
const flex1: ViewStyle = { flex: 1 };

/** Only iOS lets each shadow have a shape. */
function shadow(iosShape: ViewStyle): ViewStyle {
  // The shape is ignored here, so all the `dropShadow` variants that call this look alike on
  // Android. The background matters: an elevated view without one casts no shadow.
  if (isAndroid) return { ...elevated(10), backgroundColor: colors.white };
  // The shape is spread last and can override what stands before it. `dropShadowReversed` gives an
  // offset of -2 * 2 = -4, which throws the shadow upwards, and leaves the radius unset.
  return {
    shadowColor: colors['neutral-lighter'],
    shadowOpacity: 0.7,
    zIndex: 1,
    backgroundColor: colors.white,
    ...iosShape,
  };
}

/**
 * Unlike `shadow`, this sets no background, so the view that uses it has to bring its own.
 */
function raised(elevation: number, shadowOpacity: number, offset: number): ViewStyle {
  // Opacity and offset count only off Android: `raised(8, 0.8, 2)` is an elevation of 8 here, and
  // a shadow 2 points down at 0.8 elsewhere.
  if (isAndroid) return elevated(elevation);
  return {
    shadowColor: colors['neutral-light'],
    shadowOpacity,
    shadowRadius: 4,
    shadowOffset: { height: offset, width: 0 },
    zIndex: 1,
  };
}

/**
 * Android's picker is as high as a text input, 40 points; the other kind takes 200.
 */
const picker: TextStyle = isAndroid
  ? { color: colors['neutral-dark'], height: Metrics.textInputHeight }
  : { backgroundColor: colors['neutral-lightest'], height: Metrics.pickerHeight };

/**
 * The same heights as `picker`, without a text colour, which a `ViewStyle` can't hold.
 */
const datePicker: ViewStyle = isAndroid
  ? { height: Metrics.textInputHeight }
  : { backgroundColor: colors['neutral-lightest'], height: Metrics.pickerHeight };

/**
 * `fill` and `stroke` belong to SVG text, not to `TextStyle`, hence no annotation. The centred
 * label is this plus an anchor.
 */
const baseLabelStyle = {
  ...Fonts.style.bodyXs,
  padding: Metrics.SPACING_SMALL,
  fill: colors['neutral-darker'],
  stroke: colors.transparent,
};

/**
 * `satisfies` checks every entry as a text style yet keeps the exact keys, so a misspelt name
 * fails to compile where it is used.
 */
const screen = {
  fitContentContainer: { flex: 0 },
  mainContainer: { flex: 1, backgroundColor: colors.white },
  modalContainer: { marginTop: Metrics.SPACING_LARGE },
  spaceBetweenContainer: { flex: 1, justifyContent: 'space-between' },
  container: { flex: 1, justifyContent: 'flex-start', paddingTop: Metrics.SPACING_XS },
  onboardingContainer: { flexGrow: 1, backgroundColor: colors.white, paddingTop: Metrics.SPACING_MEDIUM },
  border: { borderWidth: hairlineBorderWidth, borderColor },
  borderBottom: { borderBottomWidth: hairlineBorderWidth, borderColor },
  borderTop: { borderTopWidth: hairlineBorderWidth, borderColor },
  borderRight: { borderRightWidth: hairlineBorderWidth, borderColor },
  borderLeft: { borderLeftWidth: hairlineBorderWidth, borderColor },
  noBorderBottom: { borderBottomWidth: 0 },
  baseHeadlineFont: { ...Fonts.style.titleLarge, color: colors['neutral-darkest'] },
  systemButtonFont: { ...Fonts.style.doneBarButton, fontWeight: Fonts.weight.bold, color: colors.blue },
} satisfies Record<string, TextStyle>;

/** Pieces of style that screens share. */
export const ApplicationStyles = {
  smallestScreen,
  smallScreen,
  largeScreen,
  XLargeScreen,
  tabletScreen,
  numericKeyboardType: isAndroid ? 'numeric' : 'number-pad',
  textInputText: Fonts.style.bodySmall,
  textInput: { ...Fonts.style.bodySmall, height: Metrics.textInputHeight, color: colors['neutral-darkest'] },
  link: { color: colors.blue, justifyContent: 'center', textAlign: 'center' },
  alphaShadow10: { backgroundColor: 'rgba(0, 0, 0, .1)' },
  charts: {
    baseLabelStyle,
    centeredChartLabelStyle: { ...baseLabelStyle, textAnchor: 'middle' },
  },
  dropShadow: shadow({ shadowRadius: dropShadowHeight, shadowOffset: { height: 2, width: 0 } }),
  dropShadowNoOffset: shadow({ shadowRadius: 2 }),
  dropShadowNOoffsetLight: shadow({ shadowRadius: 1, shadowOffset: { height: -1, width: 0 } }),
  dropShadowReversed: shadow({ shadowOffset: { height: -2 * dropShadowHeight, width: 0 } }),
  /** Lies under the bars of the layer above and lends them its shadow. */
  dropShadowHolder: {
    backgroundColor: colors.white,
    marginTop: -(statusBarHeight + topBarHeight),
    height: statusBarHeight + topBarHeight + (isAndroid ? 0.5 : 0),
  },
  datePicker,
  picker,
  raisedView: raised(10, 1, 4),
  raisedViewLessOpacity: raised(8, 0.8, 2),
  maskContainer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: colors.white,
    ...(isAndroid ? elevated(1) : { zIndex: 1 }),
  },
  sectionPartition: { flex: 1, height: Metrics.SPACING_MEDIUM, backgroundColor: colors['neutral-lightest'] },
  flex1,
  tabScreen: flex1,
  standardScreen: flex1,
  flexGrow1: { flexGrow: 1 },
  screen,
} as const;
