/** Phones leave the caret in its place by themselves. */
export const keepCaret = undefined;
