import { ApolloLink } from '@apollo/client/core';
import { isMutationOperation } from '@apollo/client/utilities';
import { readPath } from '@/boot/readPath';
import { cache } from '@/graphql/cache';
import { isObject } from '@/graphql/cache/findRecords';

type Path = readonly (string | number)[];

/** Those of the credit report have a key of another name. */
const isSame = (one: Record<string, unknown>, other: Record<string, unknown>) =>
  one.id === other.id && one.compositeKey === other.compositeKey;

/** What failed comes as null, or else the nearest field around it that may be null. */
const keepKnown = (value: unknown, known: unknown, [name, ...path]: Path): unknown => {
  if (value === null) return known ?? null;
  // The lists may have changed: another record has figures of its own.
  if (!isObject(value) || !isObject(known) || !isSame(value, known) || !(name in value)) return value;
  const copy: Record<string, unknown> = Object.assign(Array.isArray(value) ? [] : {}, value);
  copy[name] = keepKnown(value[name], known[name], path);
  return copy;
};

/** The list is there, and its item: only something in the item has failed. Or the list may be missing, too. */
const isDetail = (data: unknown, path: Path, mayLackLists = false) => {
  const index = path.findIndex((step) => typeof step === 'number');
  if (mayLackLists && index >= 0) return true;
  return isObject(readPath(data, path.slice(0, index + 1).join('.')));
};

/**
 * What the cache knows of a field that failed stays; the caller gets that, and the errors. Who says in the context that the
 * answer `mayLackDetails` hears of none if nothing else is missing. Who `mayLackLists` as well gets null for a list of
 * which the server can't give one item. Who gives a function `noteErrors` hears the errors of every answer, also of none:
 * a watch forgets them with the next change of the cache.
 */
export const knownFieldsLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    operation.getContext().noteErrors?.(answer.errors ?? []);
    if (!answer.errors || !answer.data || isMutationOperation(operation.query)) return answer;
    const { query, variables } = operation;
    const { result: known } = cache.diff<Record<string, unknown>>({
      query,
      variables,
      optimistic: false,
      returnPartialData: true,
    });
    const data = { ...answer.data };
    for (const { path = [] } of answer.errors) {
      const [root, ...rest] = path;
      // Left out, the cache doesn't take it for new.
      if (data[root] === null && known?.[root] != null) delete data[root];
      else if (data[root]) data[root] = keepKnown(data[root], known?.[root], rest);
    }
    const { mayLackDetails, mayLackLists } = operation.getContext();
    const isGood = mayLackDetails && answer.errors.every(({ path = [] }) => isDetail(answer.data, path, mayLackLists));
    return { ...answer, data, errors: isGood ? undefined : answer.errors };
  }),
);
