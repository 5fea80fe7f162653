/** The values of a table as events write them. */
export const inLowerCase = (table: Readonly<Record<string, string>>) =>
  Object.values(table).map((value) => value.toLowerCase());
