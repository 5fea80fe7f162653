/*
 * Answers what React Native and linked libraries ask of their native modules, mostly with fixed
 * values. createReactModules puts together the common modules, those of one system, and two that
 * depend on its arguments; of equal names the later one wins. Screen figures are worked out when
 * asked for, from the layout's window and text scale, so they match what is laid out.
 */
import { textScale, WINDOW } from '../layout';

/**
 * React Native compares major and minor with its JavaScript side at the start, so they have to
 * follow the installed version.
 */
const VERSION = { major: 0, minor: 85, patch: 3, prerelease: null };
/**
 * Insets in points for the safe area. Android's 24 also stands in StatusBarManager here and in the
 * constants of createExpo, and should change with them.
 */
const BARS = { ios: { top: 47, bottom: 34 }, android: { top: 24, bottom: 48 } };

/**
 * For methods that answer through a callback: answer(false) gives a method that calls done(false)
 * at once, before it returns. Further callbacks are ignored.
 */
const answer =
  <Value>(value: Value) =>
  (done: (value: Value) => void) =>
    done(value);

/**
 * Serves both systems, as LinkingManager and as IntentAndroid. Null means that no link has opened
 * the app.
 */
const linking = {
  getInitialURL: async () => null,
  canOpenURL: async () => true,
  openURL: async () => true,
};

/** Of a phone in portrait, with Android's three buttons or an iPhone's home bar. */
const COMMON = {
  Appearance: { getColorScheme: () => 'light' },
  BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'app' }) },
  Clipboard: { getString: async () => '' },
  FileReaderModule: {},
  I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }) },
  ImageLoader: {
    prefetchImage: async () => true,
    queryCache: async () => ({}),
    // A pair here but an object in getSizeWithHeaders, so the two answers can't be swapped.
    getSize: async () => [100, 100],
    getSizeWithHeaders: async () => ({ width: 100, height: 100 }),
  },
  KeyboardObserver: {},
  ModalManager: {},
  Networking: {},
  RNSVGSvgViewModule: {},
  RNSVGRenderableModule: {},
  SoundManager: {},
  StatusBarManager: { getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }) },
  Vibration: {},
  WebSocketModule: {},
};

/**
 * A function, because prepareLayout may set textScale after this module is loaded; a constant
 * would keep the 1 of the beginning.
 */
const createScreen = () => ({ ...WINDOW, scale: 3, fontScale: textScale });
/**
 * 390 × 844 points become 1170 × 2532 pixels. Width and height must follow the spread to replace
 * the points, and 480 dpi is 3 times Android's base of 160.
 */
const createPixels = () => ({
  ...createScreen(),
  width: WINDOW.width * 3,
  height: WINDOW.height * 3,
  densityDpi: 480,
});

const BY_SYSTEM = {
  ios: {
    PlatformConstants: {
      getConstants: () => ({
        isTesting: false,
        reactNativeVersion: VERSION,
        osVersion: '18.4',
        systemName: 'iOS',
        interfaceIdiom: 'phone',
      }),
    },
    DeviceInfo: { getConstants: () => ({ Dimensions: { window: createScreen(), screen: createScreen() } }) },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///app/main.jsbundle' }) },
    AccessibilityManager: {
      getCurrentReduceMotionState: answer(false),
      getCurrentVoiceOverState: answer(false),
      getCurrentBoldTextState: answer(false),
    },
    LinkingManager: linking,
  },
  android: {
    PlatformConstants: {
      getConstants: () => ({
        isTesting: false,
        reactNativeVersion: VERSION,
        Version: 35,
        Release: '15',
        Brand: 'google',
      }),
    },
    DeviceInfo: {
      // Android reports pixels, and React Native divides them by the scale: 1170 / 3 is 390 again.
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: createPixels(), screenPhysicalPixels: createPixels() },
        isEdgeToEdge: true,
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    AccessibilityInfo: {
      isReduceMotionEnabled: answer(false),
      isTouchExplorationEnabled: answer(false),
      isAccessibilityServiceEnabled: answer(false),
    },
    DeviceEventManager: {},
    IntentAndroid: linking,
  },
};

/** Modules of React Native itself and of the libraries that the app links. */
export const createReactModules = (
  system: 'ios' | 'android',
  appState: 'active' | 'background',
): Record<string, object> => ({
  ...COMMON,
  ...BY_SYSTEM[system],
  AppState: {
    // Both answers keep the state given at creation, however the phone fares later.
    getConstants: () => ({ initialAppState: appState }),
    getCurrentAppState: answer({ app_state: appState }),
  },
  RNCSafeAreaContext: {
    // On ios, 844 - 47 - 34 leaves 763 points between the insets.
    getConstants: () => ({
      initialWindowMetrics: { insets: { ...BARS[system], left: 0, right: 0 }, frame: { x: 0, y: 0, ...WINDOW } },
    }),
  },
});
