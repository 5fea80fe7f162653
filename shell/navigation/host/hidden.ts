/**
 * Unseen, but still laid out, so that it comes back scrolled as it was. Phones know no `visibility`, and Android touches
 * what it doesn't see.
 */
export const HIDDEN = { opacity: 0, visibility: 'hidden', pointerEvents: 'none' } as const;

/** Out of reach for keyboards and screen readers, and in browsers for fingers. Phones know no `inert`. */
export const INERT = { 'aria-hidden': true, inert: true };
