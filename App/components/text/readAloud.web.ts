/** A browser keeps to the label where it reads a picture, but not where it reads a text. */
export const readAloud = (text: string) => ({
  accessibilityLabel: text,
  role: 'img' as const,
  'aria-roledescription': 'text',
});
