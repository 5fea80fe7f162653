/** Browsers take the focus from what is covered by themselves. */
export const useDismissedKeyboard = () => {};
