import { QHDeepLink as native } from 'shell/modules/QHDeepLink';
import { type NativeEvents, onNativeEvent } from 'shell/nativeEvents';
import { isAndroid } from 'shell/platform';
import { createNamedLogger } from '../logging';

const logger = createNamedLogger('NativeModules/QHDeepLink');

const EVENTS = {
  DEEP_LINK_FIRED: 'DEEP_LINK_FIRED',
  HOME_SCREEN_SETTLED: 'HOME_SCREEN_SETTLED',
  APPSFLYER_ATTRIBUTION_DATA: 'APPSFLYER_ATTRIBUTION_DATA',
} as const;

type EventName = keyof typeof EVENTS;
type Handlers = { [Name in EventName]?: (event: NativeEvents[Name]) => void };

const handled = new Set<EventName>();

const listen = <Name extends EventName>(name: Name, handler: Handlers[Name]) => {
  if (!handler || handled.has(name)) return;
  handled.add(name);
  onNativeEvent(name, handler);
};

export const QHDeepLink = {
  EVENTS,
  /** The first handler of an event stays; later ones are ignored. */
  register(handlers: Handlers) {
    for (const name of Object.values(EVENTS)) listen(name, handlers[name]);
    native.register();
  },
  /** Calls back with false when the phone can't route the address. */
  route: (url: string, callback: (wasRouted: boolean) => void) => native.route(url, callback),
  /** Android only: opens an address outside the app. */
  async openNatively(url: string) {
    if (isAndroid) return native.openNatively(url);
    logger.error('Method is for Android platform usage only!');
  },
  openAppSettings: () => native.openAppSettings(),
  openNotificationSettings: () => (isAndroid ? native.openNotificationSettings() : native.openAppSettings()),
};
