import { createNamedLogger } from '@/boot/logging';
import { environment } from '@/constants/environment';
import { attachApolloListener } from './attachApolloListener';
import { attachDeepLinksListener } from './attachDeepLinksListener';
import { attachStorePathsListener } from './attachStorePathsListener';
import { hostOf } from './http';
import { TapirClient } from './TapirClient';

const logger = createNamedLogger('Tapir');

/** How the timeline names the servers of this build. */
const getHostLabels = () => {
  const labels = [
    [environment.QHA_ACTIVITY_URL, 'HTTP (qh-logger)'],
    [environment.IDENTITY_BASE_URL, 'HTTP (qh-identity)'],
    [environment.QH_SITE_URL, 'HTTP (qh-main)'],
    [environment.QH_API_BASE_URL, 'HTTP (qh-api)'],
  ];
  return Object.fromEntries(labels.flatMap(([address, label]) => (address ? [[hostOf(address), label]] : [])));
};

/** Sets the client to work, and answers it. */
export const startUp = () => {
  TapirClient.start({ http: true, eventlog: true, logger: true, timeline: true, settimeout: false }).catch((error) =>
    logger.warn('the configuration could not be read', error),
  );
  TapirClient.http.setHostnameToAliasMap(getHostLabels());
  // Secrets are hidden in all events. The state of a flow is merely too large.
  TapirClient.eventLog.setRedactorForEventType('redux/action', ({ key }) => key.toLowerCase() === 'fsm');
  attachApolloListener();
  attachDeepLinksListener();
  attachStorePathsListener();
  return TapirClient;
};
