import { parseGraphQLErrorDetails } from '@/boot/errors';
import { readPath } from '@/boot/readPath';

/**
 * The GraphQL server has said no. A lost connection, a time-out, a service behind it that is out of order, and an answer
 * that outlived its member's session haven't.
 */
export const isRefusal = (failure: unknown) => {
  const error = readPath(failure, 'graphQLErrors.0');
  if (error === undefined) return false;
  const { code, httpStatusCode } = parseGraphQLErrorDetails(error);
  return httpStatusCode === undefined ? code !== 'INTERNAL_SERVER_ERROR' : httpStatusCode < 500;
};
