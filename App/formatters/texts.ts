import { isAndroid } from 'shell/platform';
import { isPlainRecord } from '@/boot/readPath';
import { snakeCase, toTitleCase } from './letterCase';
import { transformHtmlEntities } from './transformHtmlEntities';

type Text = string | null | undefined;
type PlainRecord = Readonly<Record<string, unknown>>;

export { pascalCase, toSentenceCase as sentenceCase } from './letterCase';

/** Android writes the text of a button in capitals. */
export const formatCtaText = (text: string) => (isAndroid ? text.toUpperCase() : text);

/** Renames the keys of records at any depth: "formName" becomes "form_name". */
export function recursiveSnakeCase(value: PlainRecord): PlainRecord;
export function recursiveSnakeCase(value: unknown): unknown;
export function recursiveSnakeCase(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(recursiveSnakeCase);
  if (!isPlainRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [snakeCase(key), recursiveSnakeCase(inner)]));
}

/** Analytics takes flat records: records and lists inside one become JSON. */
export const stringifyNestedProperties = (record?: PlainRecord | null): PlainRecord =>
  Object.fromEntries(
    Object.entries(record ?? {}).map(([key, value]) => [
      key,
      Array.isArray(value) || isPlainRecord(value) ? JSON.stringify(value) : value,
    ]),
  );

/** Emoji stay. */
export const stripNonAscii = (text?: Text) => (text ?? '').replace(/[\u{80}-\u{ffff}]/gu, '');

export const stripHtmlEntities = (text?: Text) => stripNonAscii(transformHtmlEntities(text));

export const stripCharactersForAnalytics = (text?: Text) => text?.replace(/[^\w /.,&()+-]/g, '');

export const parseCurrency = (text: string) => text.replace(/\D/g, '');

/** "123-45-6789". Anything but nine digits stays as it is. */
export const formatFullSsn = (text?: Text, separator = '-') =>
  text ? text.replace(/^(\d{3})(\d{2})(\d{4})$/, (_text, ...groups) => groups.slice(0, 3).join(separator)) : null;

/** "123 Main Street, Springfield, IL 62701" */
export const formatAddress = (state?: Text, city?: Text, houseNumber?: Text, zipCode?: Text, street?: Text) =>
  [houseNumber, street && `${toTitleCase(street)},`, city && `${toTitleCase(city)},`, state, zipCode]
    .filter(Boolean)
    .map((part) => part?.trim())
    .join(' ');

/** "true", "1" and any other JSON that counts as true; everything else, "yes" included, is false. */
export const isTruthyString = (value: unknown): boolean => {
  if (typeof value !== 'string') return false;
  const words = snakeCase(value);
  if (words === 'true' || words === 'false') return words === 'true';
  try {
    return Boolean(JSON.parse(value.trim().toLowerCase()));
  } catch {
    return false;
  }
};
