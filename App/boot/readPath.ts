export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What stands at "data.error.type" of a value from outside, or nothing. Steps into a list by "0", "1"... */
export const readPath = (value: unknown, path: string): unknown => {
  // Asked with every action, of which most have no meta.
  if (value == null) return undefined;
  return path
    .split('.')
    .reduce<unknown>((found, key) => (found as Record<string, unknown> | null | undefined)?.[key], value);
};

export const readText = (value: unknown, path: string): string | undefined => {
  const found = readPath(value, path);
  return typeof found === 'string' ? found : undefined;
};

export const readNumber = (value: unknown, path: string): number | undefined => {
  const found = readPath(value, path);
  return typeof found === 'number' ? found : undefined;
};

const NO_ITEMS: readonly unknown[] = [];

/** Without a list there it is an empty one, always the same. */
export const readList = (value: unknown, path: string): readonly unknown[] => {
  const found = readPath(value, path);
  return Array.isArray(found) ? found : NO_ITEMS;
};

export const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value));
