import { changeQuery, type Query } from './query';

const SENSITIVE = new Set([
  'access_token',
  'csrf_token',
  'device_id',
  'email_verification_token',
  'hashed_device_id',
  'jwt_access_token',
  'link_token',
  'one_time_cookie_id_transfer_token',
  'one_time_login_token',
  'password',
  'password_reset_token',
  'refresh_token',
  'ssn',
  'token',
  'unsubscribe_token',
]);

const MASK = 'REDACTED';

/** A copy without the values of the keys given, and of those that always hold secrets. */
export const redact = (record: Query, keys: readonly string[] = []): Query =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => {
      const isSecret = keys.includes(key) || SENSITIVE.has(key.toLowerCase());
      return [key, isSecret ? MASK : value];
    }),
  );

/** An address as it may be logged or tracked. */
export const redactUrl = <Url extends string | null | undefined>(url: Url, keys?: readonly string[]) =>
  url?.includes('?') ? changeQuery(url, (query) => redact(query, keys)) : url;
