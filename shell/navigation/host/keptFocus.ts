/** No phone tells where its screen reader was, and a keyboard should not come back by itself. */
export const useKeptFocus = (_card: unknown, _isInFront: boolean) => {};
export const useTabFocus = (_selectedIndex: number) => {};
