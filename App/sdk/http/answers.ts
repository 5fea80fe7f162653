import { isRecord } from '@/boot/readPath';

/** Reads one kind of answer. It throws when it is given none, and the request has failed. */
export type Reader<Value> = (answer: unknown) => Value;

/**
 * A record whose fields are taken as they come, except those that have a reader: of these, none is null.
 * Mark what may be missing.
 */
export const recordOf =
  <Fields extends object>(readers: { [Name in keyof Fields]?: Reader<Fields[Name]> } = {}): Reader<Fields> =>
  (answer) => {
    if (!isRecord(answer)) throw new Error('The reply holds no record');
    const record = { ...answer };
    for (const [name, read] of Object.entries(readers as Record<string, Reader<unknown>>)) {
      if (record[name] == null) delete record[name];
      else record[name] = read(record[name]);
    }
    return record as Fields;
  };

/** Values of one kind, by names that aren't known beforehand. */
export const mapOf =
  <Value>(read: Reader<Value>): Reader<Record<string, Value>> =>
  (answer) =>
    Object.fromEntries(Object.entries(recordOf()(answer)).map(([name, value]) => [name, read(value)]));

export const listOf =
  <Item>(read: Reader<Item> = (item) => item as Item): Reader<Item[]> =>
  (answer) => {
    if (!Array.isArray(answer)) throw new Error('The reply holds no list');
    return answer.map(read);
  };

/** Some services write their amounts as text. */
export const numeric: Reader<number> = (answer) => {
  const value = typeof answer === 'string' && answer.trim() ? Number(answer) : answer;
  if (typeof value !== 'number' || Number.isNaN(value)) throw new Error('The reply holds no number');
  return value;
};
