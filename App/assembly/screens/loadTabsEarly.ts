import { getStore } from '@/boot/getStore';
import { loadFeature } from './loadFeature';

/** The tabs' scripts come while the member signs in, or while their session is checked: Home's first. */
export const loadTabsEarly = () => {
  const store = getStore();
  const stop = store.subscribe(async () => {
    const { identity } = store.getState();
    if (!identity.isSignedIn && !identity.requests.signin.hasPendingRequests) return;
    stop();
    await Promise.all([loadFeature('home'), loadFeature('shared')]);
    for (const feature of ['credit', 'cashFlow', 'netWorth', 'marketplace'] as const) await loadFeature(feature);
  });
};
