import { changeQuery, type Query } from './query';

const SENSITIVE = /token|password|ssn|device_id/i;

/** So many addresses are looked through, each in the query of the last. A stranger's link may hold a thousand. */
const DEEPEST = 5;

/** A copy that shows neither the values of the keys given nor those of keys that always hold secrets. */
export const redact = (record: Query, keys: readonly string[] = []): Query =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [key, keys.includes(key) || SENSITIVE.test(key) ? 'REDACTED' : value]),
  );

/** An address as it may be logged or tracked, with those that its query holds. */
export const redactUrl = <Url extends string | null | undefined>(
  url: Url,
  keys?: readonly string[],
  depth = 1,
): Url | string =>
  url && /\?[^#]/.test(url) ? changeQuery(url, (query) => redactAddresses(redact(query, keys), keys, depth)) : url;

const redactAddresses = (query: Query, keys: readonly string[] | undefined, depth: number): Query => {
  const redactItem = (item: unknown) => {
    if (typeof item !== 'string' || !SENSITIVE.test(item)) return item;
    return depth <= DEEPEST ? redactUrl(item, keys, depth + 1) : 'REDACTED';
  };
  return Object.fromEntries(Object.entries(query).map(([key, value]) => [key, [value].flat().map(redactItem)]));
};
