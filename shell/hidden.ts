/** Unseen, but still laid out, so that it comes back scrolled as it was. Phones know no `visibility`. */
export const HIDDEN = { opacity: 0, visibility: 'hidden' };

/** Out of reach for fingers, keyboards and screen readers. Phones know no `inert`, and Android touches also what is unseen. */
export const INERT = { 'aria-hidden': true, inert: true, pointerEvents: 'none' } as const;
