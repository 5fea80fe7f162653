/*
 * Makes copies of values with secrets replaced, judging by the name a value stands under and by
 * patterns in its text. `redact` first tries the value as a whole; if that changes nothing, `walk`
 * goes through its fields and items. The input is not modified.
 */
import { isSecretKey } from './isSecretKey';

export const REDACTED = '[:REDACTED:]';
const CIRCULAR = '--circular-reference-omitted--';

/**
 * The global flag makes `replace` take every match of a pattern; `search` ignores it, so these
 * shared patterns carry no state between calls.
 */
const SENSITIVE_TEXTS = [/\b\d{3}-\d{2}-\d{4}\b/g, /\beyJ[\w-]+\.[\w-]+\.[\w-]+/g];

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

const redactRequest = ({ uri, method, headers }: Record<string, unknown>) => {
  const caller = isObject(headers) ? headers['X-Caller-Client-ID'] : undefined;
  return { uri, method, headers: { 'X-Caller-Client-ID': caller } };
};

export const redactWithoutRecursing = (key: string, value: unknown): unknown => {
  if (!value || typeof value === 'number' || typeof value === 'boolean') return value;
  if (isObject(value)) {
    if (key === 'request') return redactRequest(value);
    // An Error's message and stack aren't enumerable, so going through its entries would miss
    // them.
    if ('message' in value && 'stack' in value) return { message: value.message, stack: value.stack };
  }
  if (isSecretKey(key)) return REDACTED;
  if (typeof value !== 'string') return value;
  const pattern = SENSITIVE_TEXTS.find((candidate) => value.search(candidate) >= 0);
  return pattern ? value.replace(pattern, REDACTED) : value;
};

/** A copy that may leave the device: without secrets, request bodies and loops. */
export const redact = (key: string, value: unknown): unknown => {
  // The same reference back means that nothing was replaced, and only then is the value walked.
  // Each call starts with an empty set of visited objects.
  const redacted = redactWithoutRecursing(key, value);
  return redacted === value ? walk(key, value, new Set()) : redacted;
};

const walk = (key: string, value: unknown, met: Set<object>): unknown => {
  if (typeof value === 'string') return redactWithoutRecursing(key, value);
  if (!isObject(value)) return value;
  if (met.has(value)) return CIRCULAR;
  met.add(value);
  // Comes before the check of the name, so a list under a secret name keeps its length: three
  // arguments give three markers.
  if (Array.isArray(value)) return value.map((item) => walk(key, item, met));
  if (isSecretKey(key)) return REDACTED;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, walk(name, field, met)]));
};
