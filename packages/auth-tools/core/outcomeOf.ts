import { parseGraphQLErrorDetails } from '@/boot/errors';
import { isRecord, readNumber, readPath } from '@/boot/readPath';
import { APOLLO_ERROR_MESSAGES } from '@/constants/graphql';

/** The answer came after the member who asked for it had signed out. */
export class LateReplyError extends Error {}

/** The server has answered, and says in its data that it hasn't done it. */
export class RefusalError extends Error {}

/** How a request that failed has ended. */
type Outcome =
  /** The server, the bank or the bureau said no, and would say so again: after too many attempts for a long time. */
  | 'refused'
  /** Nothing was done, and the same request may go again: the session had run out, or the phone is offline. */
  | 'undone'
  /** Nobody knows whether it was done: the answer is lost, or comes from something between. */
  | 'unknown'
  /** It concerns nobody any more. */
  | 'late';

const REQUEST_TIMEOUT = 408;

const outcomeOfStatus = (status: number): Outcome =>
  status >= 500 || status === REQUEST_TIMEOUT ? 'unknown' : 'refused';

/** Where the GraphQL client, and that of the services, put the reason why there is no answer, or none that is good. */
const CAUSES = ['networkError', 'graphQLErrors.0', 'err'];

/** A failure is wrapped anew for everyone who hears of it. These stay the same. */
export const causesOf = (failure: unknown) =>
  [failure, ...CAUSES.map((path) => readPath(failure, path))].filter((cause): cause is object => isRecord(cause));

const saysOffline = (cause: object) =>
  readPath(cause, 'message') === APOLLO_ERROR_MESSAGES.NO_CONNECTION || readPath(cause, 'code') === 'EOFFLINE';

/** Of a GraphQL error: what was asked for is done, and something in its answer has failed. */
export const isBelowRoot = (error: unknown) => readPath(error, 'path.1') !== undefined;

/** Reads the failure of a GraphQL operation, or that of a REST request. */
export const outcomeOf = (failure: unknown): Outcome => {
  const causes = causesOf(failure);
  if (causes.some((cause) => cause instanceof LateReplyError)) return 'late';
  if (causes.some(saysOffline)) return 'undone';
  if (failure instanceof RefusalError) return 'refused';
  const error = readPath(failure, 'graphQLErrors.0');
  if (error !== undefined) {
    const { code, httpStatusCode } = parseGraphQLErrorDetails(error);
    if (httpStatusCode === 401) return isBelowRoot(error) ? 'unknown' : 'undone';
    if (httpStatusCode !== undefined) return outcomeOfStatus(httpStatusCode);
    return code === 'INTERNAL_SERVER_ERROR' ? 'unknown' : 'refused';
  }
  if (readPath(failure, 'data.error.data.user_is_logged_out')) return 'undone';
  // Our services name the kind of their errors. A proxy doesn't.
  const isOfService = readPath(failure, 'data.error.type') !== undefined;
  return isOfService ? outcomeOfStatus(readNumber(failure, 'resp.statusCode') ?? 500) : 'unknown';
};
