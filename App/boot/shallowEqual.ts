/**
 * Compares two objects key by key, one level deep, with strict equality.
 */
export const shallowEqual = (a: unknown, b: unknown): boolean => {
  if (!a || !b) return a === b;
  const [left, right] = [a, b] as Record<string, unknown>[];
  return Object.keys({ ...left, ...right }).every((key) => left?.[key] === right?.[key]);
};
