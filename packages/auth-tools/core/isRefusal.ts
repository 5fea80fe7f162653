import { parseGraphQLErrorDetails } from '@/boot/errors';
import { readNumber, readPath } from '@/boot/readPath';

/**
 * The GraphQL server, or another service of ours, has said no. A lost connection, a time-out, a service that is out of
 * order, and an answer that outlived its member's session haven't.
 */
export const isRefusal = (failure: unknown) => {
  const error = readPath(failure, 'graphQLErrors.0');
  if (error === undefined) {
    const isServiceError = readPath(failure, 'data.error.type') !== undefined;
    return isServiceError && (readNumber(failure, 'resp.statusCode') ?? 0) < 500;
  }
  const { code, httpStatusCode } = parseGraphQLErrorDetails(error);
  return httpStatusCode === undefined ? code !== 'INTERNAL_SERVER_ERROR' : httpStatusCode < 500;
};
