import { isRecord, readPath } from '@/boot/readPath';

type Props = Readonly<Record<string, unknown>>;

/** An event of a web page, with everything that goes with it. */
interface PageEvent {
  eventType: string;
  eventProps: Props;
  globalProps: Props;
  userProps: Props;
}

interface AmplitudeInstance {
  options?: { apiKey?: string };
  init(key: string, userId: undefined, options: object): void;
  setDeviceId(id: unknown): void;
  setUserProperties(props: Props): void;
  logEvent(name: string, props: Props): void;
}

/** Scripts of the page that loggers hand their events to. */
const page = globalThis as {
  ga?: (...call: unknown[]) => void;
  amplitude?: { getInstance(): AmplitudeInstance };
};

/** A copy without fields that have no value, also inside records. */
export const removeUndefinedKeys = (record: Props): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [key, isRecord(value) ? removeUndefinedKeys(value) : value]),
  );

/** Writes the events into the page itself. */
const dom =
  ({ id }: { id: string }) =>
  (event: PageEvent) => {
    const line = document.createElement('p');
    line.textContent = JSON.stringify(event);
    document.getElementById(id)?.append(line);
  };

const googleAnalytics =
  () =>
  ({ eventType, globalProps, userProps }: PageEvent) => {
    if (!page.ga || eventType !== 'PAGE_VIEW_EVENT') return;
    page.ga('set', 'location', globalProps.url);
    page.ga('set', 'dimension1', userProps.cookieId);
    page.ga('set', 'dimension3', userProps.gaUserAuthenticationState);
    page.ga('send', 'pageview');
  };

const getAmplitude = (key: string) => {
  const instance = page.amplitude?.getInstance();
  if (instance && instance.options?.apiKey !== key) {
    instance.init(key, undefined, { includeUtm: true, includeReferrer: true });
  }
  return instance;
};

/** What belongs to a page apart from its query: "a?b=1#c" is "a" and "c". */
const splitUrl = (url: unknown) => {
  if (typeof url !== 'string') return {};
  const [address] = url.split(/[?#]/);
  return { url: address, query: address === url ? undefined : url.replace(/^.*[?#]/s, '') };
};

const amplitude =
  ({ key }: { key: string }) =>
  ({ eventType, eventProps, globalProps, userProps }: PageEvent) => {
    const instance = getAmplitude(key);
    if (!instance || eventType === 'HEARTBEAT_EVENT') return;
    const all: Props = { ...eventProps, ...globalProps, ...userProps };
    if (eventType === 'FORM_INPUT_CHANGED_EVENT' && all.appName && all.formName) {
      instance.logEvent(`${all.formName}:${all.appName}`, all);
    }
    if (userProps.cookieId) instance.setDeviceId(userProps.cookieId);
    const { gaUserAuthenticationState: loggedInStatus, ...props } = all;
    instance.logEvent(eventType, removeUndefinedKeys({ ...props, loggedInStatus, ...splitUrl(all.url) }));
  };

/** Lets Amplitude compare members by the variants of experiments that they saw. */
export const setSeenExperimentIds = (key: string, ids: readonly (string | number)[] = []) => {
  if (ids.length) {
    getAmplitude(key)?.setUserProperties(Object.fromEntries(ids.map((id) => [`seen_ab_exp_variant_${id}`, id])));
  }
};

interface AttributionConfig {
  /** The product type, by type of event. */
  events: Readonly<Record<string, string>>;
  /** The page that passes attributions on. */
  frameUrl: string;
}

let frame: Promise<Window | null> | undefined;
const attributed = new Set<string>();

const openFrame = (url: string) =>
  new Promise<Window | null>((resolve) => {
    const element = document.createElement('iframe');
    Object.assign(element, { src: url, width: '0', height: '0', hidden: true });
    element.sandbox.add('allow-scripts', 'allow-same-origin');
    element.onload = () => resolve(element.contentWindow);
    document.body.append(element);
  });

/** Each product is attributed once for each page. */
const externalAttribution =
  ({ events, frameUrl }: AttributionConfig) =>
  async ({ eventType, eventProps }: PageEvent) => {
    const productType = events[eventType];
    const productId = readPath(eventProps, 'impressionHeader.productId');
    const product = `${productId}${productType}`;
    if (!productType || !productId || attributed.has(product)) return;
    attributed.add(product);
    frame ??= openFrame(frameUrl);
    const message = { event: 'EXTERNAL_ATTRIBUTION', productId, productType, issuer: eventProps.issuer };
    (await frame)?.postMessage(message, new URL(frameUrl).origin);
  };

/** Where a web page can send its events, besides our own log. */
export const PAGE_LOGGERS = { dom, ga: googleAnalytics, amplitude, externalAttribution };
