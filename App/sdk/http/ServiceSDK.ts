import { outcomeOf } from 'auth-tools/core/outcomeOf';
import type { HttpReply, HttpResponse } from 'shell/http';
import { createNamedLogger } from '@/boot/logging';
import { readText } from '@/boot/readPath';
import { HTTP_STATUS_CODES } from '@/constants/http';
import { askForAll } from '../askForAll';
import { changeInTurn } from '../changes';
import { noteAnswer } from '../reread';
import { ensureCsrfToken, expectMember, sendInSession, type UnauthenticatedRequest } from '../session';
import { redactUrl } from '../url/redact';
import type { HttpClientConfig, ServerRequest } from './config';
import { CORE_HTTP_HEADERS } from './coreHeaders';
import { findFailure } from './findFailure';
import { createNewHttpClient, type HttpClient, type HttpRequest, saysLoggedOut } from './httpClient';

type Callback = (error: unknown, response?: HttpResponse, body?: unknown) => void;

interface ServiceRequest extends HttpRequest {
  callback?: Callback;
  /** It begins or ends a session, and so waits for none. */
  isOfSession?: boolean;
  /** It only asks, though it is a POST. */
  isQuestion?: boolean;
  /** It changes something on which sums, insights or the credit score depend. */
  hasFigures?: boolean;
}

export type RequestFields = Omit<Partial<ServiceRequest>, 'method' | 'url' | 'params' | 'serverRequest' | 'callback'>;

const POLL_TIMEOUT_MS = 50_000;
const POLL_INTERVAL_MS = 2000;

const logger = createNamedLogger('service-sdk');

/** <base>/<service>/v<version>/<path> */
export const qhApiRoute = (base: string | undefined, service: string, version: number | string, path: string) => {
  if (!base) throw new Error(`No address is set for the service "${service}"`);
  return [base, service, `v${version}`, path].map((piece) => piece.replace(/^\//, '')).join('/');
};

/** A wrong password is a 401 as well. */
const readRefusal = (outcome: unknown): UnauthenticatedRequest | undefined => {
  const { response, body } = outcome as Partial<HttpReply>;
  if (!response || !saysLoggedOut(response, body)) return undefined;
  const { url, method, statusCode, rawRequest } = response;
  return {
    requestName: new URL(url).pathname.split('/').at(-1) ?? '',
    requestId: readText(rawRequest.headers, CORE_HTTP_HEADERS.X_REQUEST_ID),
    url: redactUrl(url),
    httpStatusCode: statusCode,
    httpMethod: method,
  };
};

const READS = ['GET', 'HEAD'];

/** These give something its value, or delete it: done twice, it comes out the same. */
const REPEATABLE = ['PUT', 'PATCH', 'DELETE'];

const failureOf = (outcome: PromiseSettledResult<HttpReply>) =>
  outcome.status === 'fulfilled'
    ? findFailure(undefined, outcome.value.response, outcome.value.body)
    : findFailure(outcome.reason, outcome.reason.response, outcome.reason.body);

/** A hotel's network answers everything with its login page until somebody has logged in. */
const isUnanswered = (outcome: PromiseSettledResult<HttpReply>) => {
  const failure = failureOf(outcome);
  return !!failure && outcomeOf(failure) === 'unknown';
};

/** The client that all services share. Its verbs end in a callback; `createRestResource` makes promises of them. */
export const ServiceSDK = (config: HttpClientConfig & { httpClient?: HttpClient }) => {
  if (!config || typeof config !== 'object') throw new Error('config is required');
  const httpClient = config.httpClient ?? createNewHttpClient(config);

  const send = async ({ isOfSession, isQuestion, hasFigures, ...request }: Omit<ServiceRequest, 'callback'>) => {
    const { method, url } = request;
    const checkMember = expectMember();
    const isChange = !READS.includes(method);
    if (isChange) await ensureCsrfToken();
    const fetch = async () => {
      const reply = await httpClient.fetch(request);
      if (!isChange || reply.response.statusCode !== HTTP_STATUS_CODES.FORBIDDEN) return reply;
      // Perhaps the service no longer takes the token. With the next one a sign-in goes again; all else, when the member
      // tries again: it may have been refused for another reason.
      await ensureCsrfToken(true).catch((error) => logger.warn('There is no other token', error));
      return isOfSession ? httpClient.fetch(request) : reply;
    };
    const attempt = async () => {
      if (isOfSession) return fetch();
      checkMember();
      const reply = sendInSession(fetch, readRefusal);
      // Neither an answer nor a failure is any business of the next member's.
      await reply.catch(() => {});
      checkMember();
      return reply;
    };
    const change = async () => {
      const first = attempt();
      if (!REPEATABLE.includes(method)) return first;
      const [outcome] = await Promise.allSettled([first]);
      return isUnanswered(outcome) ? attempt() : first;
    };
    const answer = () => {
      if (hasFigures) return changeInTurn({ subject: url, hasFigures, send: change, findFailure: failureOf });
      return !isOfSession && (isQuestion || !isChange) ? askForAll(attempt, isUnanswered) : change();
    };
    const reply = await answer();
    if (!isUnanswered({ status: 'fulfilled', value: reply })) noteAnswer();
    return reply;
  };

  const http = ({ callback = () => {}, ...request }: ServiceRequest) => {
    send(request)
      .then(
        ({ response, body }) => callback(undefined, response, body),
        (error) => callback(error, error.response, error.body),
      )
      .catch((error) => logger.error('A callback failed', error));
  };

  const verb =
    (method: HttpRequest['method'], dataField: 'params' | 'json') =>
    (url: string, data?: object, callback?: Callback, serverRequest?: ServerRequest, options?: RequestFields) =>
      http({ ...options, method, url, [dataField]: data, callback, serverRequest });

  /** Asks again while the service answers 201 or 202, each time with its last reply as the body. */
  const poll = (request: ServiceRequest, timeout?: number, interval?: number) => {
    const deadline = performance.now() + (timeout || POLL_TIMEOUT_MS);
    const ask = (body?: unknown) =>
      http({
        ...request,
        ...(body !== undefined && { json: body as object }),
        callback: (error, response, data) => {
          const finish = (outcome: unknown) => request.callback?.(outcome, response, data);
          if (error || !response || ![200, 201, 202].includes(response.statusCode)) return finish(error);
          if (performance.now() > deadline) return finish('Polling timeout');
          if (response.statusCode === 200) return finish(null);
          setTimeout(() => ask(data), interval || POLL_INTERVAL_MS);
        },
      });
    ask();
  };

  const { setKountSessionID, setReferringClientID, setUserLoggedIn, setUserLoggedOut } = httpClient;
  return {
    http,
    get: verb('GET', 'params'),
    post: verb('POST', 'json'),
    put: verb('PUT', 'json'),
    patch: verb('PATCH', 'json'),
    del: verb('DELETE', 'json'),
    poll,
    qhApiRoute,
    setKountSessionID,
    setReferringClientID,
    setUserLoggedIn,
    setUserLoggedOut,
  };
};

export type ServiceSDK = ReturnType<typeof ServiceSDK>;
