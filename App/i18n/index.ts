import { TABLES } from './texts';

/** The keys of a table; a nested entry gives paths into it: "entry.0", "entry.1.LOAN". */
type PathsOf<Table> = Table extends unknown
  ? {
      [Key in keyof Table & (string | number)]: Table[Key] extends string ? `${Key}` : `${Key}.${PathsOf<Table[Key]>}`;
    }[keyof Table & (string | number)]
  : never;

/** Callers ask for "daysAgo"; the count decides between "daysAgo_0" and "daysAgo_plural". */
type WithoutForm<Key> = Key extends `${infer Family}_${'plural' | number}` ? Family : Key;

export type TextKey = WithoutForm<PathsOf<ReturnType<(typeof TABLES)[number]>>>;

/** Values for the placeholders of a text, ready to show. A `count` also chooses the form of the text. */
export type TextOptions = Readonly<Record<string, string | number | null | undefined>>;

/** The English text for a key, or the key itself when there is none. */
export function t(key: TextKey, options: TextOptions = {}): string {
  const { count } = options;
  if (count == null) return resolve(key, options);
  return resolve(key, { context: String(count), ...options, count: Number.parseInt(String(count), 10) });
}

/** For code that is handed its texts, and for naming the language; everything else calls `t`. */
export const i18n = { t, language: 'en' };

/** `$t(key, {…})` stands for another text, `{{name}}` or `{{name, uppercase}}` for a value. */
const MARKS = /\$t\((\w+), (\{.*?\})\)|\{\{(\w+)(?:, *(\w+))?\}\}/g;

function resolve(key: string, values: TextOptions): string {
  const text = findForm(key, values);
  if (text === undefined) return key;

  // A single pass over the table's own text: a value that looks like a mark is shown as the member typed it.
  return text.replace(MARKS, (_mark, nestedKey = '', record = '', name = '', format = '') => {
    if (nestedKey) return resolve(nestedKey, { ...values, ...readRecord(record, values) });
    const value = String(values[name] ?? '');
    return format === 'uppercase' ? value.toUpperCase() : value;
  });
}

function readRecord(record: string, values: TextOptions): TextOptions {
  return JSON.parse(record.replace(/\{\{(\w+)\}\}/g, (_mark, name) => JSON.stringify(values[name] ?? null)));
}

function findForm(key: string, { count, context }: TextOptions): string | undefined {
  if (count == null) return findText(key);
  return findText(`${key}_${context}`) ?? (count === 1 ? undefined : findText(`${key}_plural`)) ?? findText(key);
}

function findText(path: string): string | undefined {
  const [name, ...rest] = path.split('.');
  const readTable = TABLES.find((read) => Object.hasOwn(read(), name));
  let entry: unknown = readTable && Reflect.get(readTable(), name);
  for (const key of rest) {
    entry = typeof entry === 'object' && entry !== null ? Reflect.get(entry, key) : undefined;
  }
  return typeof entry === 'string' ? entry : undefined;
}
