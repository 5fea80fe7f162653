/** The last day, and every seventh before it. */
export const getWeeklyHistory = <Point>(history: readonly Point[]) =>
  history.filter((_, index) => (history.length - 1 - index) % 7 === 0);
