/*
 * Builds render-prop components and higher-order components from typed GraphQL documents. The
 * document is bound first; props or options come with a later call, and the Apollo client is taken
 * from the provider around the rendered element.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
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

// What the generated components are made of: for class components, which can't call a hook.

export const queryComponent =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (props: Omit<QueryComponentOptions<Data, Variables>, 'query'>) => <Query query={document} {...props} />;

/**
 * The mutation doesn't run on rendering: the function child receives the function that starts it.
 */
export const mutationComponent =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (props: Omit<MutationComponentOptions<Data, Variables>, 'mutation'>) => <Mutation mutation={document} {...props} />;

/**
 * `Props` belongs to the second call, so one injector can wrap components with different props.
 */
export const queryInjector =
  <Data extends object, Variables extends OperationVariables>(
    document: TypedDocumentNode<Data, Variables>,
    alias: string,
  ) =>
  <Props extends object>(options?: OperationOption<Props, Data, Variables, DataProps<Data, Variables>>) =>
    withQuery<Props, Data, Variables>(document, { alias, ...options });

/**
 * `alias` precedes the spread, so the caller's options can replace it.
 */
export const mutationInjector =
  <Data extends object, Variables extends OperationVariables>(
    document: TypedDocumentNode<Data, Variables>,
    alias: string,
  ) =>
  <Props extends object>(options?: OperationOption<Props, Data, Variables, MutateProps<Data, Variables>>) =>
    withMutation<Props, Data, Variables>(document, { alias, ...options });
