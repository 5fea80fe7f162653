import type { HttpResponse } from 'shell/http';
import { isRecord } from '@/boot/readPath';
import type { Reader } from './answers';
import type { ServerRequest } from './config';
import { findFailure, type ServiceResponseError } from './findFailure';
import type { RequestFields, ServiceSDK } from './ServiceSDK';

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
          const failure = findFailure(err, resp, body);
          if (failure || !resp) return reject(failure);
          try {
            const answer = dataParser(body, resp);
            resolve(read ? read(answer) : answer);
          } catch (cause) {
            reject({ err: cause, resp, data: body } satisfies ServiceResponseError);
          }
        };
        service[verb](routeBuilder(path), data, settle, serverRequest, fields);
      })) as Call<Answer>;

  return { get: call('get'), post: call('post'), put: call('put'), patch: call('patch'), delete: call('del') };
};

export type RestResource = ReturnType<typeof createRestResource>;
