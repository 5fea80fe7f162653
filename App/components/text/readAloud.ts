/** For a view that a screen reader reads as this text, whatever it shows. */
export const readAloud = (text: string) => ({ accessibilityLabel: text });
