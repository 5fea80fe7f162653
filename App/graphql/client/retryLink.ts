import { ApolloLink, type FetchResult, Observable, type Operation } from '@apollo/client/core';
import { RetryLink } from '@apollo/client/link/retry';

import { outcomeOf } from 'auth-tools/core';
import { parseGraphQLErrorDetails } from '@/boot/errors';
import { createNamedLogger } from '@/boot/logging';
import { readNumber } from '@/boot/readPath';
import { APOLLO_ERROR_MESSAGES } from '@/constants/graphql';
import { REQUEST_RETRY_INITIAL_DELAY_MS } from '@/constants/requests';
import { getMaxRepeats, noteSilence } from '@/sdk/reread';
import { isClientErrorHttpResponse, isServerErrorHttpResponse } from './httpStatus';
import { readChange } from './readChange';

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

/** Makes a failure of an answer that is worth another attempt. Whoever names no status has failed by itself. @public */
export const operationalErrorLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    const isOperationalError = answer.errors
      ?.map(parseGraphQLErrorDetails)
      .some(
        ({ code, httpStatusCode = 500 }) =>
          code === APOLLO_ERROR_MESSAGES.INTERNAL_SERVER_ERROR && isServerErrorHttpResponse(httpStatusCode),
      );
    if (isOperationalError) throw new OperationalError(operation.operationName, answer);
    return answer;
  }),
);

/**
 * The server may have done its work before it failed. Only what gives something its value, or deletes it, comes out the
 * same when it is done twice. Nobody waits for a change as long as four time-outs take.
 */
const isRepeatable = (operation: Operation, error: Error, attempts: number) => {
  const change = readChange(operation);
  if (!change) return true;
  const wasRefused = isClientErrorHttpResponse(readNumber(error, 'statusCode'));
  const isTooLate = error.name === 'RequestTimeout' && attempts > 1;
  return (change === 'sets' || change === 'note') && !isTooLate && !wasRefused;
};

const repeatLink = new RetryLink({
  delay: { initial: REQUEST_RETRY_INITIAL_DELAY_MS, jitter: false },
  attempts: (attempts, operation, error: Error) => {
    if (outcomeOf(error) !== 'unknown') return false;
    if (attempts > getMaxRepeats(!!readChange(operation)) || !isRepeatable(operation, error, attempts)) {
      if (!(error instanceof OperationalError)) noteSilence();
      return false;
    }
    // The operation itself may hold secrets.
    logger.log(`Retrying failed Apollo request (${error.message})`, operation.operationName);
    return true;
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
