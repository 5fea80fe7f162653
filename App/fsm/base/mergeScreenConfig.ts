import type { ScreenConfigRecord } from 'shell/navigation';

/** A new config with the changes merged in at every level. Neither of the two is touched. */
export const mergeScreenConfig = (config: ScreenConfigRecord, changes: Partial<ScreenConfigRecord>) =>
  merge(config, changes) as ScreenConfigRecord;

const merge = (value: unknown, change: unknown): unknown => {
  if (!isPlainRecord(value) || !isPlainRecord(change)) return change;
  const merged = { ...value };
  for (const [key, field] of Object.entries(change)) merged[key] = key in value ? merge(value[key], field) : field;
  return merged;
};

/** Not a list, a picture's component or anything else that is only whole. */
const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
