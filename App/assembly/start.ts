import 'shell/start';
import { provideStore } from '@/boot/getStore';
import { setUpLogging } from '@/boot/logging/setUpLogging';
import { QHCore } from '@/boot/native';
import { provideUpperLayers } from '@/boot/upperLayers';
import { registerDeepLinks } from '@/deeplinks';
import { startTapir } from '@/devtools/tapir/tapir';
import { AuthFSM, askEarly, ensureCsrfToken } from '@/features/session';
import { cache } from '@/graphql/cache';
import { getMainTabs } from '@/navigation/getMainTabs';
import { provideSession } from '@/sdk/session';
import { registerDeveloperMenu, registerWebViewEvents } from './listeners';
import { loadTabsEarly } from './screens/loadTabsEarly';
import { startNavigation } from './startNavigation';
import { createStore } from './store/createStore';
import * as upperLayers from './upperLayers';

/**
 * Runs once, before anything is shown. The first screen appears when the saved state has been read back
 * and the session machine knows who is here.
 */
export const start = () => {
  setUpLogging();
  provideUpperLayers(upperLayers);
  startTapir();
  provideStore(createStore);
  provideSession({ check: (request) => AuthFSM.getInstance().check(request), ensureCsrfToken });
  askEarly();
  // The server doesn't know which tabs this app has.
  cache.policies.addTypePolicies({ Query: { fields: { mainTabs: { read: getMainTabs } } } });

  QHCore.registerNativeAnalyticsEventListener();
  startNavigation();
  registerDeepLinks();
  registerWebViewEvents();
  registerDeveloperMenu();
  loadTabsEarly();
};
