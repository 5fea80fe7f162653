import { type FieldFunctionOptions, type FieldReadFunction, makeReference, type Reference } from '@apollo/client/core';

type ReadField = FieldFunctionOptions['readField'];

export const ROOT_QUERY = makeReference('ROOT_QUERY');

/** Follows fields from record to record; undefined where one is missing. */
export const readPath = <Value>(readField: ReadField, from: Reference, ...path: string[]): Value | undefined =>
  path.reduce<unknown>((at, name) => (at ? readField(name, at as Reference) : undefined), from) as Value | undefined;

/** Reads a field of a record, or of one that it refers to. */
type ReadRecord = (...path: string[]) => unknown;
type Matches = (read: ReadRecord, args: Readonly<Record<string, unknown>>) => boolean;

/** Read functions that pick records out of another list of the root query. */
export const pickFrom = (list: string) => {
  const where =
    (matches: Matches): FieldReadFunction<never, Reference[]> =>
    (_, { args, readField }) =>
      (readField<Reference[]>(list, ROOT_QUERY) ?? []).filter((record) =>
        matches((...path) => readPath(readField, record, ...path), args ?? {}),
      );
  /** Null when none matches. */
  const first = (matches: Matches): FieldReadFunction<never, Reference | null> => {
    const find = where(matches);
    return (stored, options) => find(stored, options)?.[0] ?? null;
  };
  return { where, first };
};
