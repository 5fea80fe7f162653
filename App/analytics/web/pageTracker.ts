type Data = Readonly<Record<string, unknown>>;

/** The tracking script of our web pages. The app has none, and nothing here does anything without it. */
interface PageTracker {
  track(eventType: string, payload?: Data): void;
  getGlobalProp(name: 'pageViewId'): string;
  generatePageViewId(): string;
}

interface PageGlobals {
  qha?: PageTracker | null;
  QHA?: { utils?: { generateUUID?: unknown }; metadata?: { set?(key: string, value: unknown): void } };
}

const page = globalThis as PageGlobals;

export const getPageTracker = () => page.qha || undefined;

const FORM_INPUT_CHANGED = 'FORM_INPUT_CHANGED_EVENT';

const normalize = (address: string | undefined, isExact?: boolean) => {
  if (!address) return address;
  const url = new URL(address);
  if (!url.pathname.endsWith('/')) url.pathname += '/';
  return isExact ? url.href : url.origin + url.pathname;
};

let lastUrl: string | undefined;

/** Tracks a page view when the address has changed. Query and fragment count only when `isExact` says so. */
export const logPageView = (url?: string, isExact?: boolean) => {
  if (lastUrl && normalize(lastUrl, isExact) !== normalize(url, isExact)) getPageTracker()?.track('PAGE_VIEW_EVENT');
  lastUrl = url;
};

export const formInputChanged = (data: Data) => getPageTracker()?.track(FORM_INPUT_CHANGED, data);

/** Concerns the whole form, and so no field. */
const formAction = (action: string) => (data?: Data) => formInputChanged({ ...data, action, fieldName: '-' });
export const formOpen = formAction('FORM_OPEN');
export const formSubmit = formAction('FORM_SUBMIT');
export const formCancel = formAction('FORM_CANCEL');
export const formMoveToPage = formAction('FORM_MOVE_TO_PAGE');

export const customEvent = (eventName: string, endpoint: string | null, data?: Data) =>
  getPageTracker()?.track(eventName, { eventName, endpoint, ...data });

export const elementInteraction = (elementInteractionHeader: Data) =>
  customEvent('ELEMENT_INTERACTION_EVENT', null, { elementInteractionHeader });

export const errorEvent = (data: Data) => customEvent('ERROR_EVENT', null, data);

export const getPageViewId = () => getPageTracker()?.getGlobalProp('pageViewId') ?? null;

export const setProductImpressionMeta = (value: unknown) => page.QHA?.metadata?.set?.('offerClientState', value);

export const generateUUID = (): string => {
  const generate = page.QHA?.utils?.generateUUID;
  return typeof generate === 'function' ? generate() : '';
};
