/*
 * Turns a typed GraphQL document into a hook, a render-prop component or a higher-order component.
 * Each factory takes the document first and returns a function for the caller's options or props,
 * so the types of data and variables are settled once, by the document.
 */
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
import {
  Mutation,
  type MutationComponentOptions,
  Query,
  type QueryComponentOptions,
} from '@apollo/client/react/components';
import {
  type DataProps,
  type MutateProps,
  type OperationOption,
  withMutation,
  withQuery,
} from '@apollo/client/react/hoc';

// What the generated operations are made of. Each binds a document to a facility of the GraphQL client and
// passes the caller's options on unchanged.

/** Options may only be left out when no variable is required. */
type OptionsFor<Variables, Options> =
  Record<string, never> extends Variables
    ? [options?: Options]
    : [options: Options & ({ variables: Variables; skip?: boolean } | { skip: boolean })];

/**
 * The rest parameter lets the type decide whether options may be missing: a query that requires
 * `id` needs either `variables` or `skip`.
 */
export const queryHook =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (...[options]: OptionsFor<Variables, QueryHookOptions<Data, Variables>>) =>
    useQuery(document, options);

/**
 * Options stay optional even with required variables, since these can also be given to the
 * function that starts the query.
 */
export const lazyQueryHook =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: LazyQueryHookOptions<Data, Variables>) =>
    useLazyQuery(document, options);

export const mutationHook =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: MutationHookOptions<Data, Variables>) =>
    useMutation(document, options);

/**
 * `Omit` keeps callers from naming another query; the spread comes last and would otherwise
 * replace the document.
 */
export const queryComponent =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (props: Omit<QueryComponentOptions<Data, Variables>, 'query'>) => <Query query={document} {...props} />;

export const mutationComponent =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (props: Omit<MutationComponentOptions<Data, Variables>, 'mutation'>) => <Mutation mutation={document} {...props} />;

/**
 * Used in steps: document and alias, then options, then the component to wrap. An `alias` among
 * the options wins over the one given here.
 */
export const queryInjector =
  <Data extends object, Variables extends OperationVariables>(
    document: TypedDocumentNode<Data, Variables>,
    alias: string,
  ) =>
  <Props extends object>(options?: OperationOption<Props, Data, Variables, DataProps<Data, Variables>>) =>
    withQuery<Props, Data, Variables>(document, { alias, ...options });

export const mutationInjector =
  <Data extends object, Variables extends OperationVariables>(
    document: TypedDocumentNode<Data, Variables>,
    alias: string,
  ) =>
  <Props extends object>(options?: OperationOption<Props, Data, Variables, MutateProps<Data, Variables>>) =>
    withMutation<Props, Data, Variables>(document, { alias, ...options });
