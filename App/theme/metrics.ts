/*
 * Defines the spacing scale and the sizes that the rest of the theme builds on. Window and bar
 * sizes are read once while the module loads, then combined with fixed numbers into `Metrics`.
 * Styles and screen-size flags derived from them are therefore fixed as well, and don't follow a
 * rotation or a resized window.
 */
import { Dimensions, StyleSheet } from 'react-native';
import { Navigation } from 'shell/navigation';
import { isAndroid } from 'shell/platform';

/** The spacing scale, readable both ways: `SpacingSizeConstant[12]` is "SPACING_SMALL". */
export enum SpacingSizeConstant {
  /**
   * Keep the values distinct: if two names shared a number, looking up that number would give only
   * the later name.
   */
  SPACING_XXXS = 2,
  SPACING_XXS = 4,
  SPACING_XS = 8,
  SPACING_SMALL = 12,
  SPACING_MEDIUM = 16,
  SPACING_LARGE = 20,
  SPACING_XL = 24,
  SPACING_XXL = 28,
  SPACING_XXXL = 32,
  SPACING_XXXXL = 36,
  SPACING_XXXXXL = 42,
}

/**
 * Only the names, not the numbers. `SpacingSizeNames` is checked against this, so a new step must
 * be added there too.
 */
export type SpacingSizeName = keyof typeof SpacingSizeConstant;

/** For properties that take a step of the scale by its name. */
export const SpacingSizeNames = {
  SPACING_XXXS: 'SPACING_XXXS',
  SPACING_XXS: 'SPACING_XXS',
  SPACING_XS: 'SPACING_XS',
  SPACING_SMALL: 'SPACING_SMALL',
  SPACING_MEDIUM: 'SPACING_MEDIUM',
  SPACING_LARGE: 'SPACING_LARGE',
  SPACING_XL: 'SPACING_XL',
  SPACING_XXL: 'SPACING_XXL',
  SPACING_XXXL: 'SPACING_XXXL',
  SPACING_XXXXL: 'SPACING_XXXXL',
  SPACING_XXXXXL: 'SPACING_XXXXXL',
} as const satisfies { [Name in SpacingSizeName]: Name };

/**
 * The button container adds 20 above and below: 52 + 40 = 92.
 */
export const BUTTON_HEIGHT = 52;

export const googleSignInLogoConstants = {
  GOOGLE_SIGN_IN_LOGO_HEIGHT: 20,
  GOOGLE_SIGN_IN_LOGO_TOP: 15,
};

/** Room below the bottom buttons on a phone with a notch. */
export const SAFE_AREA_VIEW_DIMENSIONS = { bottom: 34 };

/**
 * Spreading the whole enum into `Metrics` also copies its reverse entries, so `Metrics` has keys
 * such as "12" beside `SPACING_SMALL`.
 */
const { SPACING_MEDIUM, SPACING_LARGE } = SpacingSizeConstant;
/**
 * A window 390 wide gives a carousel card of 0.85 * (390 - 16) - 16 = 301.9 points.
 */
const { width: screenWidth, height: screenHeight } = Dimensions.get('window');
/**
 * Needed before `Metrics` is built: a window 844 high with bars of 49, 20 and 44 leaves a tab
 * screen an estimated 731.
 */
const { statusBarHeight, topBarHeight } = Navigation.getConstants();
const tabBarHeight = isAndroid ? 56 : 49;
const hairlineBorderWidth = StyleSheet.hairlineWidth;
/**
 * An object rather than a number, so that on Android spreading it into a style sets no `zIndex` at
 * all.
 */
const topmostZIndex: { zIndex?: number } = isAndroid ? {} : { zIndex: 999 };

/** Sizes in points. What follows from the window keeps the size that the window had at start. */
export const Metrics = {
  ...googleSignInLogoConstants,
  ...SpacingSizeConstant,
  pickerHeight: 200,
  keyboardAccessoryNavigationHeight: 45,
  inputHeight: 88,
  buttonHeight: BUTTON_HEIGHT,
  buttonContainerHeight: BUTTON_HEIGHT + 2 * SPACING_LARGE,
  buttonBorderRadius: 2,
  carouselCardHeight: 240,
  carouselCardWidth: 0.85 * (screenWidth - SPACING_MEDIUM) - SPACING_MEDIUM,
  standardBorderWidth: 1,
  hairlineBorderWidth,
  bannerHeight: 30,
  textInputHeight: 40,
  textInputHeightV2: 24,
  screenWidth,
  screenHeight,
  estimatedTabScreenHeight: screenHeight - tabBarHeight - statusBarHeight - topBarHeight,
  topBarHeight,
  statusBarHeight,
  navBarTitleLeftPadding: isAndroid ? 62 : 0,
  showNavBorderScrollThreshold: 5,
  showTransparentNavBarThreshold: isAndroid ? 90 : 80,
  largeBorderRadius: 8,
  standardBorderRadius: 4,
  smallBorderRadius: 2,
  tinyBorderRadius: 1,
  dropShadowHeight: 2,
  tabBarHeight,
  switchWidth: isAndroid ? 40 : 51,
  securityFooterHeight: 50,
  disabledOpacity: 0.3,
  pressedOpacity: 0.7,
  components: {
    tableView: { sectionPartition: 40 },
    barChart: { height: 20, borderRadius: 2 },
    cell: {
      standardHeight: 56,
      titleLineHeight: 23,
      subtitleLineHeight: 20,
      paddingVertical: { oneItem: 17, twoItems: 11, threeItems: 14 },
    },
  },
  legendSquareDimension: 8,
  icons: { xs: 12, tiny: 16, smaller: 20, small: 24, medium: 32, large: 56, xl: 72 },
  images: { tiny: 24, small: 35, medium: 40, large: 60, xl: 80, xxl: 120 },
  /** How far outside its bounds a touchable still takes a touch. */
  defaultHitSlop: { top: 10, left: 10, right: 10, bottom: 10 },
  navBarLeftHitSlop: { top: 10, left: 15, right: 0, bottom: 0 },
  navBarRightHitSlop: { top: 10, left: 0, right: 15, bottom: 0 },
  verticalHitSlop: { top: 10, bottom: 10, left: 0, right: 0 },
  topmostZIndex,
};
