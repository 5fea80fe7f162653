/** The arguments that a caller gave; one left out or null changes nothing. */
export const withoutGaps = <T extends object>(changes: T): Partial<T> =>
  Object.fromEntries(
    Object.entries(changes).filter(([, value]) => value !== null && value !== undefined),
  ) as Partial<T>;
