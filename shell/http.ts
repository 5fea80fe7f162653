import { cookieJar } from './cookieJar';
import { hasNativeCookies } from './cookies';
import { isOnline } from './network';
import { unlessAborted } from './unlessAborted';

export interface HttpRequest {
  url: string;
  method: string;
  headers?: Record<string, string>;
  /** A record is sent as JSON, `true` sends `body` as JSON; either way the reply is read as JSON. */
  json?: unknown;
  /** Sent as it is when `json` is absent; the reply is then raw bytes. */
  body?: unknown;
  /** Milliseconds; without it a request may take for ever. */
  timeout?: number;
  /** Sends the cookies that apply to the address and keeps those that the reply sets. */
  withCredentials?: boolean;
  followRedirect?: boolean;
  signal?: AbortSignal;
}

export interface HttpResponse {
  /** 0 when no answer came. */
  statusCode: number;
  url: string;
  method: string;
  /** By lower-case name. */
  headers: Record<string, string>;
  body: unknown;
  rawRequest: { headers: Record<string, string>; _response?: string; _responseType: 'text' | 'arraybuffer' };
}

export interface HttpReply {
  response: HttpResponse;
  body: unknown;
}

/** Any status resolves, also 404 and 500; without an answer it rejects with an `HttpError`. */
export type HttpTransport = (request: HttpRequest) => Promise<HttpReply>;

/** Nothing was sent if the phone was offline. */
export type HttpErrorCode = 'ETIMEDOUT' | 'ENETWORK' | 'EOFFLINE' | 'EABORTED';

export class HttpError extends Error {
  override name = 'HttpError';
  body = undefined;

  constructor(
    readonly code: HttpErrorCode,
    message: string,
    readonly response: HttpResponse,
  ) {
    super(message);
  }
}

const WITHOUT_BODY = ['GET', 'HEAD'];

/** They prove the member's session, and responses reach the store's actions, which are watched. */
const SECRET_HEADERS = /token|cookie/i;
const withoutSecrets = (headers: Iterable<[string, string]>) =>
  Object.fromEntries([...headers].filter(([name]) => !SECRET_HEADERS.test(name)));

export const sendHttp: HttpTransport = async (request) => {
  const { url, method, timeout, withCredentials, followRedirect, signal } = request;
  const isJson = request.json !== undefined && request.json !== false;
  const headers = { ...request.headers };
  const body = WITHOUT_BODY.includes(method) ? undefined : bodyOf(request, isJson);
  if (isJson) {
    addMissing(headers, 'Accept', 'application/json');
    if (body !== undefined) addMissing(headers, 'Content-Type', 'application/json');
  }

  const response: HttpResponse = {
    statusCode: 0,
    url,
    method,
    headers: {},
    body: undefined,
    rawRequest: { headers: withoutSecrets(Object.entries(headers)), _responseType: isJson ? 'text' : 'arraybuffer' },
  };

  // A page may neither send a Cookie header nor read Set-Cookie, so the sandbox takes and gives both under other names.
  const usesJar = withCredentials && !hasNativeCookies;

  const abort = new AbortController();
  let reason = 'ENETWORK' as HttpErrorCode;
  const stop = (why: HttpErrorCode) => {
    reason = why;
    abort.abort();
  };
  const timer = timeout ? setTimeout(() => stop('ETIMEDOUT'), timeout) : undefined;
  const onAbort = () => stop('EABORTED');
  if (signal?.aborted) onAbort();
  signal?.addEventListener('abort', onAbort);

  try {
    if (!isOnline()) {
      reason = 'EOFFLINE';
      throw new Error('The phone is offline');
    }
    const cookie = usesJar && (await cookieJar.headerFor(url));
    const reply = await fetch(url, {
      method,
      headers: cookie ? { ...headers, 'x-sandbox-cookie': cookie } : headers,
      body,
      credentials: withCredentials && hasNativeCookies ? 'include' : 'omit',
      redirect: followRedirect === false ? 'manual' : 'follow',
      signal: abort.signal,
    });
    if (usesJar) await cookieJar.keep(url, JSON.parse(reply.headers.get('x-sandbox-set-cookie') ?? '[]'));
    response.statusCode = reply.status;
    response.url = reply.url || url;
    response.headers = withoutSecrets(reply.headers);
    if (isJson) {
      response.rawRequest._response = await unlessAborted(reply.text(), abort.signal);
      response.body = parseJson(response.rawRequest._response);
    } else {
      response.body = new Uint8Array(await unlessAborted(reply.arrayBuffer(), abort.signal));
    }
    return { response, body: response.body };
  } catch (error) {
    const message = reason === 'ETIMEDOUT' ? `No answer within ${timeout} ms` : String(error);
    throw new HttpError(reason, message, { ...response, statusCode: 0 });
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', onAbort);
  }
};

const bodyOf = ({ json, body }: HttpRequest, isJson: boolean) =>
  isJson ? JSON.stringify(json === true ? body : json) : (body as BodyInit | undefined);

const addMissing = (headers: Record<string, string>, name: string, value: string) => {
  const isSet = Object.keys(headers).some((header) => header.toLowerCase() === name.toLowerCase());
  if (!isSet) headers[name] = value;
};

/** A text that isn't JSON stays a text; whoever asked for JSON decides what that means. */
const parseJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};
