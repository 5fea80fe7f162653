/** Browsers have a gesture of their own for their back button. */
export const useBackSwipe = () => ({});
