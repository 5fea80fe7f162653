import type { HttpResponse } from 'shell/http';
import { isRecord } from '@/boot/readPath';
import type { Reader } from './answers';
import type { ServerRequest } from './config';
import type { RequestFields, ServiceResponseError, ServiceSDK } from './ServiceSDK';

/** Takes the answer out of the reply's body. What it throws, the call fails with. */
type DataParser<Answer> = (body: unknown, response: HttpResponse) => Answer;

export interface CallOptions<Answer = unknown> extends RequestFields {
  dataParser?: DataParser<Answer>;
}

/** `data` is the query of a `get` and the JSON body of all others; `read` says what the answer has to be. */
interface Call<Answer> {
  <Value>(
    path: string,
    data: object | undefined,
    serverRequest: ServerRequest | undefined,
    options: CallOptions<Answer> & { read: Reader<Value> },
  ): Promise<Value>;
  (path: string, data?: object, serverRequest?: ServerRequest, options?: CallOptions<Answer>): Promise<Answer>;
}

/** The services wrap their answers as {data, meta}. */
export const dataOf = (body: unknown): unknown => (isRecord(body) ? body.data : undefined);
export const wholeReply = (body: unknown): unknown => body;

const isAccepted = ({ statusCode }: HttpResponse) => statusCode >= 200 && statusCode < 300;

/** A success is empty or JSON: a proxy's page with status 200 is no answer of the service. */
const isAnswer = (body: unknown) => !body || typeof body === 'object';

/** The calls of one service, as promises. They fail with a `ServiceResponseError`. */
export const createRestResource = <Answer = unknown>(
  service: ServiceSDK,
  routeBuilder: (path: string) => string,
  defaults: { dataParser: DataParser<Answer> } = { dataParser: dataOf as DataParser<Answer> },
) => {
  const call = (verb: 'get' | 'post' | 'put' | 'patch' | 'del') =>
    ((
      path: string,
      data?: object,
      serverRequest?: ServerRequest,
      { dataParser = defaults.dataParser, read, ...fields }: CallOptions & { read?: Reader<unknown> } = {},
    ) =>
      new Promise<unknown>((resolve, reject) => {
        const settle = (err: unknown, resp?: HttpResponse, body?: unknown) => {
          const fail = (cause?: unknown) => reject({ err: cause, resp, data: body } satisfies ServiceResponseError);
          if (err || !resp || !isAccepted(resp)) return fail(err);
          if (!isAnswer(body)) return fail(new Error('The reply is not JSON'));
          try {
            const answer = dataParser(body, resp);
            resolve(read ? read(answer) : answer);
          } catch (cause) {
            fail(cause);
          }
        };
        service[verb](routeBuilder(path), data, settle, serverRequest, fields);
      })) as Call<Answer>;

  return { get: call('get'), post: call('post'), put: call('put'), patch: call('patch'), delete: call('del') };
};

export type RestResource = ReturnType<typeof createRestResource>;
