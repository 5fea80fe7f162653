import { ApolloLink, type FetchResult, Observable } from '@apollo/client/core';
import { RetryLink } from '@apollo/client/link/retry';
import { isMutationOperation } from '@apollo/client/utilities';
import { LateReplyError } from 'auth-tools/core';
import { parseGraphQLErrorDetails } from '@/boot/errors';
import { createNamedLogger } from '@/boot/logging';
import { APOLLO_ERROR_MESSAGES } from '@/constants/graphql';
import { REQUEST_MAX_RETRIES, REQUEST_RETRY_INITIAL_DELAY_MS } from '@/constants/requests';
import { isServerErrorHttpResponse } from './httpStatus';

const logger = createNamedLogger('apollo/retryLink');

/** The server answered, and says that it failed inside. */
class OperationalError extends Error {
  constructor(
    operationName: string,
    readonly answer: FetchResult,
  ) {
    super(`GraphQL Operational Error for operation ${operationName}`);
  }
}

/** Makes a failure of an answer that is worth another attempt. */
const operationalErrorLink = new ApolloLink((operation, forward) => {
  // Whoever names no status has failed by itself, perhaps after it made the change.
  const isWithoutStatusRepeatable = !isMutationOperation(operation.query);
  return forward(operation).map((answer) => {
    const isOperationalError = answer.errors
      ?.map(parseGraphQLErrorDetails)
      .some(
        ({ code, httpStatusCode }) =>
          code === APOLLO_ERROR_MESSAGES.INTERNAL_SERVER_ERROR &&
          (httpStatusCode === undefined ? isWithoutStatusRepeatable : isServerErrorHttpResponse(httpStatusCode)),
      );
    if (isOperationalError) throw new OperationalError(operation.operationName, answer);
    return answer;
  });
});

const repeatLink = new RetryLink({
  delay: { initial: REQUEST_RETRY_INITIAL_DELAY_MS, jitter: false },
  attempts: {
    max: 1 + REQUEST_MAX_RETRIES,
    retryIf: (error: Error, operation) => {
      // Without an answer, a change may have been made: sent again, it would be made twice.
      const isRepeatable = error instanceof OperationalError || !isMutationOperation(operation.query);
      if (!isRepeatable || error instanceof LateReplyError || error.message === APOLLO_ERROR_MESSAGES.NO_CONNECTION)
        return false;
      // The operation itself may hold secrets.
      logger.log(`Retrying failed Apollo request (${error.message})`, operation.operationName);
      return true;
    },
  },
});

/** After the last attempt the caller gets what did arrive, with the errors of the rest. */
const lastAnswerLink = new ApolloLink(
  (operation, forward) =>
    new Observable((observer) =>
      forward(operation).subscribe({
        next: (answer) => observer.next(answer),
        complete: () => observer.complete(),
        error: (error) => {
          if (!(error instanceof OperationalError)) return observer.error(error);
          observer.next(error.answer);
          observer.complete();
        },
      }),
    ),
);

/** What stands below it in the chain happens anew for each attempt. */
export const retryLink = ApolloLink.from([lastAnswerLink, repeatLink, operationalErrorLink]);
