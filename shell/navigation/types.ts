import type { ComponentType } from 'react';
import type { ColorValue, ImageSourcePropType } from 'react-native';
import type {
  ImageRenderMode,
  PresentationStyle,
  ReplaceType,
  StatusBarTextStyle,
  WebViewStyleType,
} from './constants';

export interface IconProps {
  /** Width and height; a title image gets its height. */
  size: number;
  color?: ColorValue;
}

/** A picture file, or a component that draws the picture in the size and colour it is given. */
export type ImageSource = ImageSourcePropType | ComponentType<IconProps>;

/** What led to a press; the app's analytics adds it. */
export interface PressSource {
  navigationSourceImpressionId?: string;
}

export interface TopBarButtonPress {
  buttonId: string;
}

export interface TopBarButton {
  /** Reported as `buttonId` when the member presses the button. */
  id: string;
  title?: string | null;
  image?: ImageSource | null;
  imageRenderMode?: ImageRenderMode;
  /** What a screen reader says for a button without a title. */
  accessibilityLabel?: string;
  /** Without it the press goes to the top bar's `onButtonPress`, else to the screen. */
  onPress?: (button: TopBarButton, source?: PressSource) => void;
  analytics?: {
    impressionEventType?: string;
    entityName?: string;
    impressionPayload?: Record<string, unknown>;
    interactedEventType?: string;
    interactedPayload?: Record<string, unknown>;
    suppressEvent?: boolean;
  };
}

interface TopBarLook {
  title?: string;
  titleImage?: ImageSource;
  hidden?: boolean;
  hideBackButton?: boolean;
  /** No close button of the layer's own on a presented screen. */
  hideDefaultCloseButton?: boolean;
  showBorder?: boolean;
  showShadow?: boolean;
  /** Colour of title and buttons. */
  tintColor?: ColorValue;
  backgroundColor?: ColorValue;
  /** Null takes away a button that the screen's config has. */
  leftButton?: TopBarButton | null;
  onButtonPress?: (event: TopBarButtonPress, source?: PressSource) => void;
}

/** The top bar as a screen config writes it. */
export interface TopBar extends TopBarLook {
  rightButton?: TopBarButton | null;
}

/** The top bar as a shown screen finds it in its context. */
export interface ShownTopBar extends TopBarLook {
  rightButtons: TopBarButton[];
}

export interface SystemStatusBar {
  backgroundColor?: ColorValue;
  textStyle?: StatusBarTextStyle;
}

/** How a screen is drawn. `ScreenConfig` changes it from inside the screen. */
export interface ScreenOptions {
  topBar?: TopBar;
  systemStatusBar?: SystemStatusBar;
  nativeBackgroundColor?: ColorValue;
  /**
   * The content starts at the very top, under a bar that is transparent unless it has a colour of its own.
   * `useSafeAreaInsets()` of react-native-safe-area-context says how much of a screen the bars cover.
   */
  drawUnderTopBar?: boolean;
  drawUnderBottomBar?: boolean;
  drawUnderSystemStatusBar?: boolean;
  /** The member can't leave the screen now. Set it with `useHeldScreen`. */
  isHeld?: boolean;
  /** Called instead of leaving the screen when the member goes back. */
  overrideBackPress?: () => void;
}

/** Properties for the screen's component. The named ones mean something to the layer or to the app's analytics. */
export interface PassProps {
  routeOverride?: string;
  navigationSourceImpressionId?: string;
  navigationSourceTrackingCode?: string;
  lastSwitchToTabTimestamp?: number;
  currentSegmentKey?: string;
  topBarButtonIdToImpressionId?: Record<string, string>;
  /** Set by the layer while it shows its own close or back button. */
  syntheticCloseButtonVisible?: boolean;
  backButtonVisible?: boolean;
  [name: string]: unknown;
}

/** Everything there is to know about a screen. Shared records: copy one before adding to it. */
export interface ScreenConfigRecord extends ScreenOptions {
  /** The name under which the screen's component is registered. */
  componentName: string;
  route: string;
  passProps?: PassProps;
  pageImpressionConfig?: {
    manualPageImpressions?: boolean;
    entityName?: string;
    payloadFields?: Record<string, unknown>;
  };
  /** Only the app's analytics reads it; an app may narrow it to its own types. */
  legacyAnalytics?: {
    amplitudeEventConfig: object;
    getAmplitudeEventDetails?(state: object, screenMetadata: Record<string, unknown>): Record<string, unknown>;
  };
  useLegacyAutomation?: boolean;
  disableGenericDeepLinkRouting?: boolean;
  engageEvent?: string;
  /** False: the tab bar stays while the screen is pushed onto a tab's stack. */
  hideTabBarWhenPushed?: boolean;
  /** The phone's back press does not leave the screen. */
  cancelDefaultBackPress?: boolean;
  backAction?: string;
}

export interface TabConfig {
  id: string;
  screen: ScreenConfigRecord;
  title: string;
  image: ImageSource;
  selectedImage: ImageSource;
  testID?: string;
  engageEvent?: string;
  navigationSourceTrackingCode?: string;
  useLegacyAutomation?: boolean;
}

export type RootDescription =
  { type: 'stack'; screens: ScreenConfigRecord[] } | { type: 'tabs'; tabs: TabConfig[]; initialTabIndex?: number };

export interface DefaultOptions {
  topBar?: Pick<TopBar, 'showBorder' | 'showShadow' | 'backgroundColor' | 'tintColor'>;
  tabBar?: {
    backgroundColor?: ColorValue;
    tintColor?: ColorValue;
    selectedTintColor?: ColorValue;
    titleColor?: ColorValue;
    selectedTitleColor?: ColorValue;
  };
  screen?: {
    systemStatusBar?: SystemStatusBar;
    nativeBackgroundColor?: ColorValue;
    defaultCloseButtonImage?: ImageSource;
    defaultBackButtonImage?: ImageSource;
    disableDismissGesture?: boolean;
  };
  /** Font families of titles and texts in bars and toasts. */
  fonts?: { regular?: string; strong?: string };
}

/** The screen just shown is the first of `screenIds`. */
export interface NavigationResult {
  containerId: string;
  screenIds: string[];
}

export interface ReplaceResult {
  screenIds: string[];
  screenId: string;
}

export interface ReplaceOptions {
  type?: ReplaceType;
  /** With `ReplaceType.Top`: the screen that was on top. Another may lie over it by now, and stays there. */
  screenId?: string;
}

export interface PresentOptions {
  presentationStyle?: PresentationStyle;
}

export interface WebViewOptions {
  type?: WebViewStyleType;
  title?: string;
  [option: string]: unknown;
}

/** Which screen this is. None of it changes while the screen lives. */
export interface ScreenIds {
  containerId: string;
  screenId: string;
  componentName: string;
}

/** What a screen finds in `NavigationContext`. */
export interface ScreenContext extends ScreenIds {
  /** The screen's config as it is shown now. */
  payload: Omit<ScreenConfigRecord, 'topBar'> & { screenId: string; topBar: ShownTopBar; passProps: PassProps };
  /** The member sees this screen: it is on top of its stack, in the selected tab, under no modal. */
  isTopmostScreen: boolean;
  /** Inside a segment of a segmented view. */
  segmentKey?: string;
}

export interface ScreenAppearance extends PassProps {
  route: string;
  screenId: string;
  containerId: string;
  componentName: string;
}

export type DismissType = 'normal' | 'button' | 'programmatic' | 'canceled';

export interface Toast {
  messageText: string;
  buttonText?: string;
  type?: string;
  subtype?: string;
  /** How long it stays; "short" when absent, "indefinite" until somebody dismisses it. */
  duration?: 'short' | 'long' | 'indefinite';
  /** The largest comes first, and takes the place of a shown one that is less urgent; 0 when absent. */
  priority?: number;
  /** A toast with the key of a queued one is dropped. */
  dedupeKey?: string;
  /** Without it the toast waits while a modal is open. */
  visibleInModals?: boolean;
  /** False: the member can't dismiss it. */
  dismissible?: boolean;
  isAccountLinkingError?: boolean;
  /** It tells how this request ended. */
  requestName?: string;
  onShow?: () => void;
  onDismiss?: (toast: QueuedToast, info: { dismissType: DismissType }) => void;
  onButtonPressed?: () => void;
}

export interface QueuedToast extends Toast {
  messageId: string;
}
