import { TapirModule } from 'shell/modules/TapirModule';
import { createNamedLogger } from '@/boot/logging';
import { isRecord } from '@/boot/readPath';
import { environment } from '@/constants/environment';
import { COLOR_HINT, type ColorHint, EVENT_LEVEL, EVENT_TYPE, TIMELINE_PRIORITIES } from './constants';
import { eventLog } from './eventLog';
import type { ModuleConfiguration } from './moduleConfiguration';
import { timeline } from './timeline';

const MOST_CHARACTERS = 10_485_760;
/** Where a phone or an emulator finds the development machine. */
const DEVELOPMENT_HOSTS = ['localhost', '127.0.0.1', '10.0.2.2'];

const logger = createNamedLogger('Tapir/http');

let configuration: ModuleConfiguration = { features: {} };
let timelineColor: ColorHint = COLOR_HINT.BLUE;
let labels: Record<string, unknown> = {};
let isInstalled = false;

/** With its port, if it has one. */
export const hostOf = (url: string) => url.replace('http://', '').replace('https://', '').split('/')[0];

const isOurService = (url: string) => Object.values(environment).some((address) => address && url.startsWith(address));

/** The tool's own traffic is of no interest, nor is that of the development server. */
const isOfInterest = (url: string) => {
  if (!configuration.enabled || !url) return false;
  if (!url.startsWith('http://')) return true;
  const host = hostOf(url);
  return host !== configuration.hostname && (isOurService(url) || !DEVELOPMENT_HOSTS.includes(host.split(':')[0]));
};

interface Exchange {
  id: string;
  url: string;
}

const send = (type: 'http/request' | 'http/response', { id, url }: Exchange, parameters: object) => {
  if (isOfInterest(url)) {
    eventLog.send({ type, level: EVENT_LEVEL.INFO, colorHint: COLOR_HINT.BLUE, data: { id, url, parameters } });
  }
};

const limit = (text: unknown) =>
  typeof text === 'string' && text.length > MOST_CHARACTERS ? 'request data too large; omitted' : text;

/** A name that comes more than once gives a list. */
const readHeaders = (headers: RequestInit['headers'] = {}) => {
  const record: Record<string, string | string[]> = {};
  const pairs = Symbol.iterator in headers ? [...(headers as Iterable<[string, string]>)] : Object.entries(headers);
  for (const [name, value] of pairs) record[name] = name in record ? [record[name], value].flat() : value;
  return record;
};

const readCookies = async (url: string) => {
  const [origin] = /^[^:]+:\/\/[^/]*/.exec(url) ?? [];
  if (!origin) return undefined;
  const cookies = Object.entries((await TapirModule?.getCookies(origin)) ?? {});
  return cookies.map(([name, value]) => `${name}=${value}`).join('; ') || undefined;
};

const logRequest = async (exchange: Exchange, { body, headers, method = 'GET', credentials }: RequestInit) => {
  const { url } = exchange;
  const parameters = {
    body: limit(body),
    headers: readHeaders(headers),
    method,
    url,
    withCredentials: credentials === 'include',
  };
  const cookies = await readCookies(url);
  if (cookies) parameters.headers.Cookie = cookies;
  send(EVENT_TYPE.HTTP_REQUEST, exchange, parameters);
};

const logResponse = async ({ id, url }: Exchange, response?: Response) => {
  const finalUrl = response?.url || url;
  // A copy, made before the app reads the original.
  const data = await response
    ?.clone()
    .text()
    .catch(() => undefined);
  send(
    EVENT_TYPE.HTTP_RESPONSE,
    { id, url: finalUrl },
    { data: limit(data), headers: readHeaders(response?.headers), status: response?.status ?? 0, url, finalUrl },
  );
};

const ignoreFailure = (error: unknown) => logger.debug('an exchange was not logged', error);

/** All requests go through `fetch`. What is sent and answered stays as it is. */
const install = () => {
  const original = globalThis.fetch.bind(globalThis);
  globalThis.fetch = async (input, init) => {
    const url = input instanceof Request ? input.url : String(input);
    const label = labels[hostOf(url)] ?? 'HTTP (other)';
    const stopwatch = timeline.stopwatch(String(label), TIMELINE_PRIORITIES.HTTP_REQUEST, { colorHint: timelineColor });
    const work = stopwatch.start(url);
    const exchange = { id: work.workId, url };
    const finish = (response?: Response) => {
      work.stop();
      logResponse(exchange, response).catch(ignoreFailure);
    };

    logRequest(exchange, input instanceof Request ? { ...init, method: input.method } : { ...init }).catch(
      ignoreFailure,
    );
    try {
      const response = await original(input, init);
      finish(response);
      return response;
    } catch (error) {
      finish();
      throw error;
    }
  };
};

/** Records each exchange with a server. */
export const http = {
  /** How the timeline names hosts. */
  setHostnameToAliasMap(map: unknown) {
    labels = isRecord(map) ? map : {};
  },
  setConfiguration(next: ModuleConfiguration) {
    configuration = next;
    const feature = configuration.features.http;
    if (!configuration.enabled || !feature) {
      logger.log('Tapir.http not enabled!');
      return;
    }
    if (typeof feature === 'object' && feature.colorHint) timelineColor = feature.colorHint;
    logger.log('Tapir.http is enabled!');
    if (!isInstalled) install();
    isInstalled = true;
  },
};
