import type { HttpResponse } from 'shell/http';
import type { ServerRequest } from './config';
import { isRecord } from './json';
import type { RequestFields, ServiceResponseError, ServiceSDK } from './ServiceSDK';

/** Makes the result of a call from the body of the reply. What it throws, the call fails with. */
export type DataParser<Reply> = (body: unknown, response: HttpResponse) => Reply;

interface RestOptions<Reply> extends RequestFields {
  dataParser?: DataParser<Reply>;
}

/** The services wrap what they answer as {data, meta}. */
export const dataOf = (body: unknown): unknown => (isRecord(body) ? body.data : undefined);
export const wholeReply = (body: unknown): unknown => body;

const isAccepted = ({ statusCode }: HttpResponse) => statusCode >= 200 && statusCode < 300;

/** A success must be empty or JSON: a proxy's page with status 200 is no answer of the service. */
const isAnswer = (body: unknown) => !body || typeof body === 'object';

/** The calls of one service, as promises. They fail with a `ServiceResponseError`. */
export function createRestResource(service: ServiceSDK, routeBuilder: (path: string) => string): RestResource<unknown>;
export function createRestResource<Reply>(
  service: ServiceSDK,
  routeBuilder: (path: string) => string,
  options: { dataParser: DataParser<Reply> },
): RestResource<Reply>;
export function createRestResource(
  service: ServiceSDK,
  routeBuilder: (path: string) => string,
  defaults: { dataParser: DataParser<unknown> } = { dataParser: dataOf },
) {
  const call =
    (verb: 'get' | 'post' | 'put' | 'patch' | 'del') =>
    (path: string, data?: object, serverRequest?: ServerRequest, options: RestOptions<unknown> = {}) =>
      new Promise<unknown>((resolve, reject) => {
        const { dataParser = defaults.dataParser, ...fields } = options;
        const settle = (err: unknown, resp?: HttpResponse, body?: unknown) => {
          const fail = (cause?: unknown) => reject({ err: cause, resp, data: body } satisfies ServiceResponseError);
          if (err || !resp || !isAccepted(resp)) return fail(err);
          if (!isAnswer(body)) return fail(new Error('The reply is not JSON'));
          try {
            resolve(dataParser(body, resp));
          } catch (cause) {
            fail(cause);
          }
        };
        service[verb](routeBuilder(path), data, settle, serverRequest, fields);
      });

  return { get: call('get'), post: call('post'), put: call('put'), patch: call('patch'), delete: call('del') };
}

type RestCall<Reply> = (
  path: string,
  /** Parameters of the query for `get`, the JSON body for the others. */
  data?: object,
  serverRequest?: ServerRequest,
  options?: RestOptions<Reply>,
) => Promise<Reply>;

export type RestResource<Reply = unknown> = Record<'get' | 'post' | 'put' | 'patch' | 'delete', RestCall<Reply>>;
