/*
 * Gathers the theme's modules behind one import path. Those that `Themes` bundles are imported as
 * well as re-exported, since `export ... from` creates no name to use here.
 */
import { ApplicationStyles } from './applicationStyles';
import { Colors } from './colors';
import { Fonts } from './fonts';
import { Metrics } from './metrics';
import { Responsive } from './responsive';

export { ApplicationStyles } from './applicationStyles';
export { Colors } from './colors';
export { type ColorToken, DesignTokens } from './designTokens';
export { FONT_FILES } from './fontFiles';
export { Fonts } from './fonts';
export {
  BUTTON_HEIGHT,
  googleSignInLogoConstants,
  Metrics,
  SAFE_AREA_VIEW_DIMENSIONS,
  SpacingSizeConstant,
  type SpacingSizeName,
  SpacingSizeNames,
} from './metrics';
export { Responsive } from './responsive';

/**
 * Holds the same objects as the single exports, not copies.
 */
export const Themes = { Colors, Fonts, Metrics, ApplicationStyles, Responsive };
