import type { Operation } from '@apollo/client/core';
import { getMainDefinition, isMutationOperation } from '@apollo/client/utilities';
import type { OperationDefinitionNode } from 'graphql';

/** The root field of a mutation: the app's have one each. A query has none. */
export const readChange = ({ query }: Operation) => {
  if (!isMutationOperation(query)) return undefined;
  const [field] = (getMainDefinition(query) as OperationDefinitionNode).selectionSet.selections;
  return 'name' in field ? field.name.value : '';
};
