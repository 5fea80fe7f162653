/**
 * Holds the fixed strings that callers pass to the layer and get back from it. Apart from EVENTS
 * and TopBarButtonId, each object shares its name with a type made of its values.
 */
export const EVENTS = {
  TOP_BAR_BUTTON_PRESSED: 'TOP_BAR_BUTTON_PRESSED',
  TAB_SWITCHED_MANUALLY: 'TAB_SWITCHED_MANUALLY',
} as const;

/** The ids that the layer's own top-bar buttons report. */
export const TopBarButtonId = { SyntheticClose: 'syntheticClose', Back: 'back' } as const;

/**
 * Replacing with Top turns home, bills, loading into home, bills, bill; without a type, replace
 * uses Stack.
 */
export const ReplaceType = { Stack: 'stack', Top: 'top' } as const;
export type ReplaceType = (typeof ReplaceType)[keyof typeof ReplaceType];

/**
 * Only Push pushes the page; showWebView opens a modal otherwise, also without a type.
 */
export const WebViewStyleType = { Push: 'push', Present: 'present' } as const;
export type WebViewStyleType = (typeof WebViewStyleType)[keyof typeof WebViewStyleType];

export const PresentationStyle = { FullScreen: 'fullScreen' } as const;
export type PresentationStyle = (typeof PresentationStyle)[keyof typeof PresentationStyle];

/** `Original` draws an icon in its own colours instead of the bar's tint. */
export const ImageRenderMode = { Original: 'original' } as const;
export type ImageRenderMode = (typeof ImageRenderMode)[keyof typeof ImageRenderMode];

export const RootViewType = { Single: 'single', Tabs: 'tabs' } as const;
export type RootViewType = (typeof RootViewType)[keyof typeof RootViewType];

export const StatusBarTextStyle = { Dark: 'dark' } as const;
export type StatusBarTextStyle = (typeof StatusBarTextStyle)[keyof typeof StatusBarTextStyle];
