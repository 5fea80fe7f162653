import { createNamedLogger } from '@/boot/logging';
import type { Rekeyed } from './transUnion/fieldMaps';

const logger = createNamedLogger('jat-string-utils');

/** Making a formatter is slow, and rows of lists format an amount each. */
export const formatters: Record<string, Intl.NumberFormat> = {};

export const createMoneyFormatterHashKey = (locale = 'en-US', options: Intl.NumberFormatOptions = {}) =>
  `${locale}_${JSON.stringify(options)}`;

const canonicalLocaleOf = (locale: string) => {
  try {
    return Intl.getCanonicalLocales(locale)[0];
  } catch {
    logger.warn(`Money formatter received invalid locale ${locale} -- falling back to 'en-US'`);
    return 'en-US';
  }
};

/** "$1,235"; an amount that isn't there counts as 0. */
export const formatMoney = (
  amount?: number | null,
  withCents = false,
  currency = 'USD',
  locale = 'en-US',
  extraOptions: Intl.NumberFormatOptions = {},
) => {
  const canonicalLocale = canonicalLocaleOf(locale);
  const digits = withCents ? 2 : 0;
  const options: Intl.NumberFormatOptions = {
    style: 'currency',
    currency: currency || 'USD',
    maximumFractionDigits: digits,
    minimumFractionDigits: digits,
    ...extraOptions,
  };
  const key = createMoneyFormatterHashKey(locale, options);
  formatters[key] ??= new Intl.NumberFormat(canonicalLocale, options);
  return formatters[key].format(amount || 0);
};

export const toSentenceCase = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : '';

export const toTitleCase = (text?: string | null) => (text ?? '').split(' ').map(toSentenceCase).join(' ').trim();

/** "CreditScreen", "dismissModalFSM" and "credit-card" become "credit_screen", "dismiss_modal_fsm" and "credit_card". */
export const snakeCase = (text: string): string =>
  (text.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []).join('_').toLowerCase();

/** "Credit cards" and "CREDIT_CARDS" become "CreditCards". */
export const pascalCase = (text?: string | null) =>
  snakeCase(text ?? '')
    .split('_')
    .map(toSentenceCase)
    .join('');

/** "CREDIT_CARD" and "credit-card" become "creditCard". */
export const camelCase = (text: string) => {
  const name = pascalCase(text);
  return name.charAt(0).toLowerCase() + name.slice(1);
};

/** Says what becomes of a key: a new name, a new name and the keys inside its value, or null to drop it. */
export interface KeyMap {
  readonly [key: string]: string | readonly [string, KeyMap] | null;
}

const rekey = (value: unknown, keyMap: KeyMap): unknown => {
  if (Array.isArray(value)) return value.map((item) => rekey(item, keyMap));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).flatMap(([key, inner]) => {
      const target = keyMap[key];
      if (target === null) return [];
      if (target === undefined) return [[key, inner]];
      return typeof target === 'string' ? [[target, inner]] : [[target[0], rekey(inner, target[1])]];
    }),
  );
};

/** A record, or a list of them, under other keys. Keys that the map doesn't name stay. */
export const mapKeysDeep = <Source, Map extends KeyMap>(value: Source, keyMap: Map) =>
  rekey(value, keyMap) as Rekeyed<Source, Map>;

/** Not a list, a date, a component or anything else that is only whole. */
export const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value));

/** A copy with the changes merged in at every level; a change to `undefined` counts. Neither of the two is touched. */
export const mergeDeep = <Value extends object>(value: Value, changes: Partial<Value> = {}): Value => {
  const merged = Object.entries(changes).map(([key, change]) => {
    const old: unknown = Reflect.get(value, key);
    return [key, isPlainRecord(old) && isPlainRecord(change) ? mergeDeep(old, change) : change];
  });
  return { ...value, ...Object.fromEntries(merged) };
};
