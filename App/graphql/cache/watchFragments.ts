import {
  type FieldFunctionOptions,
  gql,
  makeReference,
  type Reference,
  type TypedDocumentNode,
  type TypePolicies,
} from '@apollo/client/core';
import { useQuery } from '@apollo/client/react/hooks';
import { getFragmentDefinition } from '@apollo/client/utilities';
import { useMemo } from 'react';
import { InvalidationPolicyCache } from './InvalidationPolicyCache';

interface Where {
  __typename: string;
  /** Values by field; client-only fields work too. */
  filter?: Readonly<Record<string, unknown>>;
}

/** For read functions: the cached entities of a type, all or those whose fields have these values. */
export const readReferenceWhere = (
  { cache, canRead, readField }: Pick<FieldFunctionOptions, 'cache' | 'canRead' | 'readField'>,
  { __typename, filter = {} }: Where,
): Reference[] => {
  if (!(cache instanceof InvalidationPolicyCache)) return [];
  return [...cache.idsOf(__typename)()]
    .map(makeReference)
    .filter((entity) => canRead(entity))
    .filter((entity) => Object.entries(filter).every(([name, value]) => readField(name, entity) === value));
};

/** The root fields that the hooks below watch. */
export const fragmentWatchPolicies: TypePolicies = {
  Query: {
    fields: {
      _cachedEntity: (_, { args, canRead }) => {
        const entity = makeReference(args?.id);
        return canRead(entity) ? entity : null;
      },
      _cachedEntities: (_, options) =>
        readReferenceWhere(options, { __typename: options.args?.typename, filter: options.args?.filter }),
    },
  },
};

/** Watches one cached entity, without a request. There is no `data` while it isn't cached. */
export const useFragment = <Data>(fragment: TypedDocumentNode<Data, unknown>, { id }: { id?: string }) => {
  const query = useMemo(() => {
    const { name } = getFragmentDefinition(fragment);
    return gql`query ($id: ID) { entity: _cachedEntity(id: $id) @client { ...${name.value} } } ${fragment}`;
  }, [fragment]);
  const { data, ...result } = useQuery<{ entity: Data | null }>(query, {
    variables: { id },
    fetchPolicy: 'cache-only',
  });
  return { ...result, data: data?.entity ?? undefined };
};

/** Watches every cached entity of the fragment's type whose fields have these values, without a request. */
export const useFragmentWhere = <Data>(fragment: TypedDocumentNode<Data, unknown>, filter?: Where['filter']) => {
  const { name, typeCondition } = getFragmentDefinition(fragment);
  const query = useMemo(
    () => gql`query ($typename: String, $filter: JSON) {
      entities: _cachedEntities(typename: $typename, filter: $filter) @client { ...${name.value} }
    } ${fragment}`,
    [fragment, name],
  );
  const variables = { typename: typeCondition.name.value, filter };
  const { data, ...result } = useQuery<{ entities: Data[] }>(query, { variables, fetchPolicy: 'cache-only' });
  return { ...result, data: data?.entities };
};
