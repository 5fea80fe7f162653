import { createAsyncAction } from 'auth-tools/core';

const names = new Set<string>();

/**
 * A request that stands for a GraphQL operation: the client reports its failures, so the store's middleware doesn't.
 * @public
 */
export const createApolloAction: typeof createAsyncAction = (name, ...rest) => {
  const creator = createAsyncAction(name, ...rest);
  names.add(creator.actionName);
  return creator;
};

export const isApolloAction = (actionName?: string) => actionName !== undefined && names.has(actionName);
