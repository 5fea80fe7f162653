import 'shell/start';
import { provideStore } from '@/boot/getStore';
import { setUpLogging } from '@/boot/logging/setUpLogging';
import { QHCore } from '@/boot/native';
import { registerDeepLinks } from '@/deeplinks';
import { startTapir } from '@/devtools/tapir/tapir';
import { askEarly } from '@/features/session';
import { cache } from '@/graphql/cache';
import { registerDeveloperMenu, registerWebViewEvents } from './listeners';
import { mainTabsPolicy } from './mainTabsPolicy';
import { loadTabsEarly } from './screens/loadTabsEarly';
import { startNavigation } from './startNavigation';
import { createStore } from './store/createStore';

/**
 * Runs once, before anything is shown. The first screen appears when the saved state has been read back
 * and the session machine knows who is here.
 */
export const start = () => {
  setUpLogging();
  startTapir();
  provideStore(createStore);
  askEarly();
  cache.policies.addTypePolicies(mainTabsPolicy);

  QHCore.registerNativeAnalyticsEventListener();
  startNavigation();
  registerDeepLinks();
  registerWebViewEvents();
  registerDeveloperMenu();
  loadTabsEarly();
};
