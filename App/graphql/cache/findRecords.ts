import { type InMemoryCache, makeReference, type StoreObject } from '@apollo/client/core';
import { argumentsObjectFromField, resultKeyNameFromField } from '@apollo/client/utilities';
import type { DocumentNode } from 'graphql';
import { rootFieldsOf, withDefaults } from './documents';
import type { CachedRecord, Origin } from './invalidationPolicy';

interface Answer {
  query: DocumentNode;
  variables?: Record<string, unknown>;
  result: unknown;
  /** The record that the document was read from or written to. */
  rootId: string;
}

/** True for the two records that aren't entities. @public */
export const isQuery = (dataId: string) => dataId === 'ROOT_QUERY' || dataId === 'ROOT_MUTATION';

/** The id of what a root's field holds itself; entities keep their own. */
export const makeEntityId = (dataId: string, fieldName = '') =>
  isQuery(dataId) && fieldName ? `${dataId}.${fieldName}` : dataId;

/** False for what a root's field holds itself: its id has the field's arguments, such as a Social Security number. */
export const isEntity = ({ id }: Pick<CachedRecord, 'id'>) => !isQuery(id.split('.', 1)[0]);

export const isObject = (value: unknown): value is StoreObject => typeof value === 'object' && value !== null;

/** The records that an answer is made of, as far as their types are wanted. */
export const findRecords = (
  cache: InMemoryCache,
  { query, variables, result, rootId }: Answer,
  isWanted: (typename: string) => boolean = () => true,
): CachedRecord[] => {
  const found: CachedRecord[] = [];
  const identify = (record: StoreObject) => cache.identify(record);
  const visit = (value: unknown, origin: Origin, idOf = identify) => {
    if (Array.isArray(value)) {
      for (const item of value) visit(item, origin);
    } else if (isObject(value)) {
      const { __typename: typename } = value;
      const id = typename && isWanted(typename) && idOf(value);
      if (id) found.push({ typename, id, origin, value });
      for (const child of Object.values(value)) visit(child, origin);
    }
  };

  const ref = makeReference(rootId);
  if (!isQuery(rootId)) {
    visit(result, { ref }, () => rootId);
  } else if (isObject(result)) {
    const values = withDefaults(query, variables);
    for (const field of rootFieldsOf(query, values)) {
      const { value: fieldName } = field.name;
      const typename = cache.policies.rootTypenamesById[rootId];
      const storeFieldName = cache.policies.getStoreFieldName({ typename, fieldName, field, variables: values });
      const origin = { ref, fieldName, storeFieldName, args: { ...argumentsObjectFromField(field, values) } };
      const idHere = makeEntityId(rootId, storeFieldName);
      visit(result[resultKeyNameFromField(field)], origin, (record) => identify(record) ?? idHere);
    }
  }
  return found;
};
