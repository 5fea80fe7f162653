import { isPlainRecord } from './readPath';

/** A copy with the changes merged in at every level; a change to `undefined` counts. Neither of the two is touched. */
export const mergeDeep = <Value extends object>(value: Value, changes: Partial<Value> = {}): Value => {
  const merged = Object.entries(changes).map(([key, change]) => {
    const old: unknown = Reflect.get(value, key);
    return [key, isPlainRecord(old) && isPlainRecord(change) ? mergeDeep(old, change) : change];
  });
  return { ...value, ...Object.fromEntries(merged) };
};
