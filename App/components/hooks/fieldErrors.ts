import { type ApolloError, type ReactiveVar, useReactiveVar } from '@apollo/client';
import isEqual from 'fast-deep-equal';
import { useEffect } from 'react';
import { getGraphQLErrorsPaths } from '@/graphql/graphqlResults';

/** Where the fields stand that a screen's query failed to read. The screen writes it, its sections read it. */
export type ErrorPathsVar = ReactiveVar<(string | number)[]>;

/** Did this field of the screen's query fail? */
export const useHasError = (errorPaths: ErrorPathsVar, path: string): boolean =>
  useReactiveVar(errorPaths).includes(path);

/** Keeps the variable in step with the screen's query. While the query loads, the last outcome stands. */
export const useSetError = (errorPaths: ErrorPathsVar, loading: boolean, error: ApolloError | undefined) => {
  useEffect(() => {
    if (loading) return;
    const paths = getGraphQLErrorsPaths(error);
    if (!isEqual(paths, errorPaths())) errorPaths(paths);
  }, [errorPaths, loading, error]);
};
