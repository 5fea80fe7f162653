import { changeQuery, type Query } from './query';

const SENSITIVE = /token|password|ssn|device_id/i;

/** A copy that shows neither the values of the keys given nor those of keys that always hold secrets. */
export const redact = (record: Query, keys: readonly string[] = []): Query =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [key, keys.includes(key) || SENSITIVE.test(key) ? 'REDACTED' : value]),
  );

/** An address as it may be logged or tracked, with those that its query holds. */
export const redactUrl = <Url extends string | null | undefined>(url: Url, keys?: readonly string[]): Url | string =>
  url && /\?[^#]/.test(url) ? changeQuery(url, (query) => redactAddresses(redact(query, keys), keys)) : url;

const redactAddresses = (query: Query, keys?: readonly string[]): Query =>
  Object.fromEntries(
    Object.entries(query).map(([key, value]) => [
      key,
      [value].flat().map((item) => (typeof item === 'string' && SENSITIVE.test(item) ? redactUrl(item, keys) : item)),
    ]),
  );
