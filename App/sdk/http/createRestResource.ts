import type { HttpResponse } from 'shell/http';
import { isRecord } from '@/boot/readPath';
import type { ServerRequest } from './config';
import type { RequestFields, ServiceResponseError, ServiceSDK } from './ServiceSDK';

/** Makes the result of a call from the reply's body. What it throws, the call fails with. */
type DataParser = (body: unknown, response: HttpResponse) => unknown;

/** The services wrap their answers as {data, meta}. */
export const dataOf = (body: unknown): unknown => (isRecord(body) ? body.data : undefined);
export const wholeReply = (body: unknown): unknown => body;

const isAccepted = ({ statusCode }: HttpResponse) => statusCode >= 200 && statusCode < 300;

/** A success is empty or JSON: a proxy's page with status 200 is no answer of the service. */
const isAnswer = (body: unknown) => !body || typeof body === 'object';

/** The calls of one service, as promises. They fail with a `ServiceResponseError`. */
export const createRestResource = (
  service: ServiceSDK,
  routeBuilder: (path: string) => string,
  defaults: { dataParser: DataParser } = { dataParser: dataOf },
) => {
  const call =
    (verb: 'get' | 'post' | 'put' | 'patch' | 'del') =>
    /**
     * `data` is the query of a `get` and the JSON body of all others. `Reply` is what the service promises: name only
     * what is read, and mark what may be missing.
     */
    <Reply = unknown>(
      path: string,
      data?: object,
      serverRequest?: ServerRequest,
      { dataParser = defaults.dataParser, ...fields }: RequestFields & { dataParser?: DataParser } = {},
    ) =>
      new Promise<Reply>((resolve, reject) => {
        const settle = (err: unknown, resp?: HttpResponse, body?: unknown) => {
          const fail = (cause?: unknown) => reject({ err: cause, resp, data: body } satisfies ServiceResponseError);
          if (err || !resp || !isAccepted(resp)) return fail(err);
          if (!isAnswer(body)) return fail(new Error('The reply is not JSON'));
          try {
            resolve(dataParser(body, resp) as Reply);
          } catch (cause) {
            fail(cause);
          }
        };
        service[verb](routeBuilder(path), data, settle, serverRequest, fields);
      });

  return { get: call('get'), post: call('post'), put: call('put'), patch: call('patch'), delete: call('del') };
};

export type RestResource = ReturnType<typeof createRestResource>;
