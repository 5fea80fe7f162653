import {
  type LazyQueryHookOptions,
  type MutationHookOptions,
  type OperationVariables,
  type QueryHookOptions,
  type TypedDocumentNode,
  useLazyQuery,
  useMutation,
  useQuery,
} from '@apollo/client';

// What the hooks of the generated operations are made of. Each passes the caller's options on unchanged.

/** Options may only be left out when no variable is required. */
type OptionsFor<Variables, Options> =
  Record<string, never> extends Variables
    ? [options?: Options]
    : [options: Options & ({ variables: Variables; skip?: boolean } | { skip: boolean })];

export const queryHook =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (...[options]: OptionsFor<Variables, QueryHookOptions<Data, Variables>>) =>
    useQuery(document, options);

export const lazyQueryHook =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: LazyQueryHookOptions<Data, Variables>) =>
    useLazyQuery(document, options);

export const mutationHook =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: MutationHookOptions<Data, Variables>) =>
    useMutation(document, options);
