import {
  type LazyQueryHookOptions,
  type OperationVariables,
  type TypedDocumentNode,
  useLazyQuery,
} from '@apollo/client';

/** A query that waits to be run. Its first run is content with the cache; later ones ask the server too. */
export const useCacheThenNetworkQuery = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { variables, ...options }: LazyQueryHookOptions<Data, Variables> = {},
) => {
  const [run, result] = useLazyQuery(document, {
    ...options,
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  return [() => (result.called ? result.refetch(variables) : run({ variables })), result] as const;
};
