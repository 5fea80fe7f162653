import { type HttpReply, type HttpResponse, sendHttp } from 'shell/http';
import { readPath } from '@/boot/readPath';
import type { Cookies, HttpClientConfig, PageAnalytics, ServerRequest } from './config';
import { getCoreHTTPHeaders } from './coreHeaders';

export interface HttpRequest {
  /** Without a query: that is made of `params`. */
  url: string;
  method: 'GET' | 'HEAD' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  params?: object;
  /** Sent as JSON; `true` only asks for a JSON reply. */
  json?: object | true;
  /** Sent as it is, in place of `json`. */
  body?: unknown;
  headers?: Record<string, string>;
  cookies?: Cookies;
  timeout?: number;
  followRedirect?: boolean;
  serverRequest?: ServerRequest;
}

const DEFAULT_TIMEOUT_MS = 5000;

const queryOf = (params: object) =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined)
    .map((pair) => pair.map((text) => encodeURIComponent(String(text))).join('='))
    .join('&');

export const saysLoggedOut = ({ statusCode }: HttpResponse, body: unknown) =>
  statusCode === 401 && Boolean(readPath(body, 'error.data.user_is_logged_out'));

/** A reply that calls itself JSON and isn't: the transport leaves such a body as text. */
const failedToParse = ({ headers, statusCode, body }: HttpResponse) =>
  headers['content-type'] === 'application/json' && statusCode !== 204 && typeof body !== 'object';

/**
 * Sends requests with the core headers and the cookies of the device. Every reply resolves, whatever its status;
 * a failure is an error that carries the `response`.
 */
export const createNewHttpClient = (config: HttpClientConfig) => {
  if (!config || typeof config !== 'object') throw new Error('config is required');
  const settings = { nets: sendHttp, qha: (globalThis as { qha?: PageAnalytics }).qha, ...config };
  let kountSessionID: string | undefined;
  let referringClientID: string | undefined;

  const reportAuthentication = (state: string) => settings.qha?.setUserProp('gaUserAuthenticationState', state);
  const setUserLoggedIn = () => reportAuthentication('logged_in');
  const setUserLoggedOut = () => reportAuthentication('logged_out');

  const fetch = async (request: HttpRequest): Promise<HttpReply> => {
    const { url, method, params = {}, headers, cookies, timeout, followRedirect, serverRequest, body, json } = request;
    const query = queryOf(params);
    const coreHeaders = await getCoreHTTPHeaders({
      url,
      config: settings,
      serverRequest,
      cookies,
      referringClientID,
      kountSessionID,
    });
    const jsonByDefault = method === 'GET' || method === 'HEAD' || {};

    const reply = await settings.nets({
      method,
      url: query ? `${url}?${query}` : url,
      headers: { ...headers, ...coreHeaders },
      body,
      json: json ?? (body === undefined ? jsonByDefault : undefined),
      timeout: timeout || config.xhrTimeout || DEFAULT_TIMEOUT_MS,
      withCredentials: true,
      followRedirect,
    });

    if (saysLoggedOut(reply.response, reply.body)) setUserLoggedOut();
    if (failedToParse(reply.response)) throw Object.assign(new Error('Failed to JSON.parse body'), reply);
    return reply;
  };

  return {
    fetch,
    setUserLoggedIn,
    setUserLoggedOut,
    setKountSessionID: (id: string) => {
      kountSessionID = id;
    },
    setReferringClientID: (id: string) => {
      referringClientID = id;
    },
  };
};

export type HttpClient = ReturnType<typeof createNewHttpClient>;
