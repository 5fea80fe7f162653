import { isSecretKey } from '@/boot/logging';
import { redactWithoutRecursing } from '@/boot/logging/redact';
import { redactUrl } from '@/sdk/url';

const REDACTED = '<redacted>';

/** Says of a place in a value, "[data][payload]", and of its last key whether what stands there is hidden. */
export type Redactor = (place: { path: string; key: string }) => boolean;

export const isObjectNotFunction = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !(value instanceof Error);

const ADDRESS = /^[a-z][\w+.-]*:\/\/\S+$/i;
/** Of a query, a fragment or a form. */
const FIELD = /(^|[?&#])([^=?&#\s]+)=[^&#\s]*/g;

const cleanText = (text: string): unknown => {
  if (/^\s*[[{]/.test(text)) {
    try {
      return JSON.stringify(deepClean(JSON.parse(text)));
    } catch {
      // It only looks like JSON.
    }
  }
  const withoutFields = (ADDRESS.test(text) ? redactUrl(text) : text).replace(FIELD, (field, start, name) =>
    isSecretKey(name) ? `${start}${name}=${REDACTED}` : field,
  );
  return redactWithoutRecursing('', withoutFields);
};

/** One value in a form that JSON can carry. */
export const clean = (value: unknown): unknown => {
  if (value instanceof Error && value.stack) return value.stack.split('\n').map(cleanText);
  if (value instanceof Promise) return '<Promise>';
  if (Number.isNaN(value)) return '<NaN>';
  if (value === Number.POSITIVE_INFINITY) return '<Infinity>';
  if (typeof value === 'function') return '<function>';
  if (typeof value === 'symbol') return '<Symbol>';
  if (typeof value === 'bigint') return String(value);
  return typeof value === 'string' ? cleanText(value) : value;
};

/**
 * The login at a member's bank is sent as "fields", whose own names say nothing: { id: "LOGIN", value: "…" }. A key may
 * also be a path into the store: "auth.pinCode".
 */
const isSecret = (key: string) => key.split('.').some((name) => isSecretKey(name) || name === 'fields');

/** A copy that may be sent to the debugging tool: without secrets and loops, and with nothing that JSON can't carry. */
export const deepClean = (
  value: unknown,
  isHidden: Redactor = () => false,
  path = '',
  enclosing: readonly object[] = [],
): unknown => {
  if (!isObjectNotFunction(value) || value instanceof Promise) return clean(value);
  if (enclosing.includes(value)) return '<circular>';
  if ('toJSON' in value && typeof value.toJSON === 'function')
    return deepClean(value.toJSON(), isHidden, path, [...enclosing, value]);

  const cleanField = (key: string, field: unknown) => {
    const fieldPath = `${path}[${key}]`;
    const isShown = !isSecret(key) && !isHidden({ path: fieldPath, key });
    return isShown ? deepClean(field, isHidden, fieldPath, [...enclosing, value]) : REDACTED;
  };
  if (Array.isArray(value)) return value.map((item, index) => cleanField(String(index), item));
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, cleanField(key, field)]));
};
