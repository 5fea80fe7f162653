import { ApolloLink, type FetchResult, Observable, type Operation } from '@apollo/client/core';
import { isMutationOperation } from '@apollo/client/utilities';
import { isBelowRoot } from 'auth-tools/core';
import { parseGraphQLErrorDetails } from '@/boot/errors';
import { readNumber, readPath } from '@/boot/readPath';
import { environment } from '@/constants/environment';
import { HTTP_HEADER_NAMES, HTTP_STATUS_CODES } from '@/constants/http';
import { sendInSession, type UnauthenticatedRequest } from '@/sdk/session';
import { redactUrl } from '@/sdk/url';

const { UNAUTHORIZED } = HTTP_STATUS_CODES;

/** Something before the GraphQL server may refuse a request, too. A change whose answer lacks a field was made. */
const readRefusal = (operation: Operation, outcome: unknown): UnauthenticatedRequest | undefined => {
  const errors = readPath(outcome, 'errors') ?? readPath(outcome, 'result.errors');
  const isChange = isMutationOperation(operation.query);
  const refused = (Array.isArray(errors) ? errors : [])
    .filter((error) => !isChange || !isBelowRoot(error))
    .map(parseGraphQLErrorDetails)
    .find(({ httpStatusCode }) => httpStatusCode === UNAUTHORIZED);
  if (!refused && readNumber(outcome, 'statusCode') !== UNAUTHORIZED) return undefined;
  return {
    requestName: operation.operationName,
    requestId: operation.getContext().headers?.[HTTP_HEADER_NAMES.X_REQUEST_ID],
    url: redactUrl(refused?.url ?? environment.APOLLO_BASE_URL),
    httpMethod: 'post',
    httpStatusCode: UNAUTHORIZED,
  };
};

/**
 * An attempt that is refused because the session has run out waits for the next one. What a screen has asked that is
 * closed meanwhile is called off: it gets no answer, and isn't sent again.
 */
export const sessionLink = new ApolloLink(
  (operation, forward) =>
    new Observable((observer) => {
      let attempt: { unsubscribe(): void } | undefined;
      const send = () =>
        new Promise<FetchResult>((resolve, reject) => {
          if (!observer.closed) attempt = forward(operation).subscribe(resolve, reject);
        });
      sendInSession(send, (outcome) => readRefusal(operation, outcome)).then(
        (answer) => {
          observer.next(answer);
          observer.complete();
        },
        (failure) => observer.error(failure),
      );
      return () => attempt?.unsubscribe();
    }),
);
