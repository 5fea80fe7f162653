/*
 * Sends the request on as usual and changes only its answer: the chosen fields become null, and
 * one error that names them joins those the server gave.
 */
import { ApolloLink } from '@apollo/client/core';
import { GraphQLError } from 'graphql';
import { getNullSimulatedOperationFields, getSimulatedOperationFieldErrorsList } from '@/devtools/errorSimulation';
import { cache } from '@/graphql/cache';
import { GetErrorSimulationDataDocument } from '@/graphql/generated/operations';

/** Lets those fields fail that testers chose in the developer menu. */
export const errorSimulationLink = new ApolloLink((operation, forward) => {
  const { operationName } = operation;
  // Without a stored choice this may be nothing at all, hence the `?.`.
  const simulated = cache.readQuery({ query: GetErrorSimulationDataDocument })?.simulatedOperationErrors;
  const fields = getSimulatedOperationFieldErrorsList(simulated, operationName);
  if (fields.length === 0) return forward(operation);

  const message = `Simulated errors on operation '${operationName}' for the following fields: [${fields}]`;
  // The chain has this link above errorLink and retryLink, so a simulated error is neither
  // reported there nor tried again.
  return forward(operation).map((answer) => ({
    ...answer,
    data: { ...answer.data, ...getNullSimulatedOperationFields(fields) },
    errors: [...(answer.errors ?? []), new GraphQLError(message, { path: fields })],
  }));
});
