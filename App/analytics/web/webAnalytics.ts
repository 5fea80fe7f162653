import { createNamedLogger } from '@/boot/logging';
import { mergeDeep } from '@/boot/mergeDeep';
import { readPath, readText } from '@/boot/readPath';
import { ANALYTICS_WREN_EXCHANGE_ID } from '@/constants/analytics';
import { NETWORK_CONNECTION_TYPE } from '@/constants/network';
import { apiConfig } from '@/sdk/apiConfig';
import { ServiceSDK } from '@/sdk/http';
import type { AnalyticsEvent, AnalyticsState, Payload } from '../createAnalytics';
import {
  createQuillhavenAnalytics,
  getBaseEventOnCaptureFields,
  getBaseEventOnTransportFields,
} from '../createQuillhavenAnalytics';

const LIVENESS_DELAY_MS = 15_000;

const logger = createNamedLogger('@analytics/web');

/** Every copy of this client in a page continues the same numbers and ids. */
const page = globalThis as { __qhAnalyticsState?: AnalyticsState };
page.__qhAnalyticsState ??= {};

const isBrowser = () => typeof document !== 'undefined';

const getBaseUrl = (name: 'QUERY0' | 'WREN') => {
  const url = readText(apiConfig, `API.BASE_URLS.${name}`);
  if (!url) throw new Error(`API.BASE_URLS.${name} app-configs must be defined`);
  return url;
};

const readPageCookies = (): Record<string, string> =>
  Object.fromEntries(
    document.cookie.split(';').map((cookie) => {
      const [name, ...value] = cookie.split('=');
      return [name.trim(), value.join('=').trim()];
    }),
  );

const CONNECTION_TYPES: Readonly<Record<string, string>> = {
  'slow-2g': NETWORK_CONNECTION_TYPE.MOBILE_GSM,
  '2g': NETWORK_CONNECTION_TYPE.MOBILE_2G,
  '3g': NETWORK_CONNECTION_TYPE.MOBILE_3G,
  '4g': NETWORK_CONNECTION_TYPE.MOBILE_4G,
  '5g': NETWORK_CONNECTION_TYPE.MOBILE_5G,
};

/** @public */
export const getNetworkConnectionTypeWeb = () => {
  const connection = ['connection', 'mozConnection', 'webkitConnection']
    .map((name) => readPath(globalThis.navigator, name))
    .find(Boolean);
  return CONNECTION_TYPES[readText(connection, 'effectiveType') ?? ''] ?? NETWORK_CONNECTION_TYPE.UNKNOWN;
};

const sender = {
  appConfig: apiConfig,
  getDeviceId: ({ cookie_id }: Record<string, string>) => cookie_id,
  getNetworkConnectionType: getNetworkConnectionTypeWeb,
};

/** A page keeps its events only as long as it is open. */
const createPageQueue = () => {
  const events: AnalyticsEvent[] = [];
  return {
    enqueue: async (event: AnalyticsEvent) => events.push(event),
    dequeue: async (count: number) => events.splice(0, count),
    toArray: async () => [...events],
  };
};

const publish = (events: AnalyticsEvent[]) =>
  new Promise<void>((resolve, reject) => {
    const { post } = ServiceSDK({ clientID: apiConfig.CLIENT_ID });
    const headers = {
      'X-Client-Platform': 'web',
      'apollographql-client-name': apiConfig.CLIENT_ID,
      'apollographql-client-version': apiConfig._meta.version,
    };
    post(getBaseUrl('QUERY0'), events, (error) => (error ? reject(error) : resolve()), undefined, { headers });
  });

const client = createQuillhavenAnalytics({
  ...sender,
  getCookies: async () => readPageCookies(),
  state: page.__qhAnalyticsState,
  batchQueue: createPageQueue(),
  transport: publish,
  onError: (error) => logger.error('events of the page were lost', error, { shouldTrackAnalytics: false }),
  eventPayloadDecorators: [
    {
      eventType: 'base_event',
      onCapture: () => ({ web_user_agent: navigator.userAgent }),
    },
    {
      eventType: 'user_navigated',
      onCapture: () => ({
        url: location.href,
        initially_visible: !document.hidden,
        web_referrer: document.referrer || undefined,
        viewport_width: innerWidth,
        viewport_height: innerHeight,
        google_analytics_client_id: readPageCookies()._ga,
        pixel_ratio: globalThis.devicePixelRatio || undefined,
      }),
    },
    {
      eventType: 'web_visibility_changed',
      onCapture: () => ({ navigation_id: client.getState('navigation_id'), action: document.visibilityState }),
    },
  ],
});

const NO_BROWSER = [
  'Calling `track(eventType, payload)` from a browser analytics instance forbidden in non-browser environments.',
  'Use the instance configured for server use instead.',
  'See middleware located in `@quillhaven/analytics/middleware`',
].join('\n');

/** Analytics of a web page; the app has its own. */
export const webAnalytics = {
  ...client,
  async track(eventType: string, payload?: Payload) {
    if (!isBrowser()) throw new Error(NO_BROWSER);
    await client.track(eventType, payload);
  },
};

/** The page won't be here to wait for an answer, so this event takes no queue. */
const sendUnloadBeacon = (navigationId?: string) => {
  const captured = getBaseEventOnCaptureFields(webAnalytics, sender, readPageCookies());
  const payload = {
    navigation_id: navigationId,
    web_user_agent: navigator.userAgent,
    ...mergeDeep<Payload>(captured, getBaseEventOnTransportFields(captured)),
  };
  const envelope = { exchangeId: ANALYTICS_WREN_EXCHANGE_ID, type: 'web_unload_beaconed' };
  navigator.sendBeacon?.(`${getBaseUrl('WREN')}/async/v1/publish`, JSON.stringify({ envelope, payload }));
};

/** Tracks what happens to the page itself: its address, its visibility and its end. */
export const initBrowserEvents = (analytics: typeof webAnalytics = webAnalytics) => {
  if (!isBrowser() || analytics.getState('__browserEventsAttached')) return;
  const getNavigationId = () => analytics.getState('navigation_id');
  const track = (eventType: string, payload?: Payload) => {
    analytics.track(eventType, payload).catch((error) => logger.warn(`"${eventType}" was not tracked`, error));
  };

  setTimeout(() => track('page_liveness_asserted', { navigation_id: getNavigationId() }), LIVENESS_DELAY_MS);
  getBaseUrl('WREN');

  let lastUrl: string | undefined;
  const onLocationChanged = () => {
    const { href } = location;
    if (href === 'about:srcdoc' || href === lastUrl) return;
    lastUrl = href;
    track('user_navigated');
  };
  addEventListener('popstate', onLocationChanged);
  document.addEventListener('DOMContentLoaded', onLocationChanged);
  document.addEventListener('visibilitychange', () => track('web_visibility_changed'));
  addEventListener('pagehide', () => sendUnloadBeacon(getNavigationId()));
  analytics.setState('__browserEventsAttached', true);
};
