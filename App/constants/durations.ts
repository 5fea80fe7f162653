// All in milliseconds.

/** A second press within this time does nothing. */
export const BUTTON_PRESS_DEBOUNCE_DURATION = 500;
/** A search waits this long for the next letter. */
export const SEARCH_DEBOUNCE_DURATION = 100;
/** Between two scroll events. */
export const SCROLLING_EVENT_THROTTLE = 50;
/** The same for screens that follow the scroll position closely. */
export const SHORT_SCROLLING_EVENT_THROTTLE = 16;
/** Until a shown screen has settled. */
export const SCREEN_TRANSITION_DELAY = 500;
export const FADE_ANIMATION_DURATION = 300;
export const MESSAGE_BANNER_DURATION = 5000;
/** After this time the member may leave a loader that waits for an account to be linked. */
export const ACCOUNT_LINKING_DISMISS_TIMEOUT_DURATION = 40_000;
