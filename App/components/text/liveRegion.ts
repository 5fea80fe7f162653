/**
 * For a `View` whose changes a screen reader says by itself. Android does so only if it is a view there, too. An iPhone
 * never does: it hears `announce`.
 */
export const LIVE_REGION = { 'aria-live': 'polite', collapsable: false } as const;
