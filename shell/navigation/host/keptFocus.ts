/** Phones themselves lead a screen reader back to where it was. */
export const useKeptFocus = (_card: unknown, _isInFront: boolean) => {};
