import { v4 as uuid } from 'uuid';
import { readNumber } from '@/boot/readPath';
import { ANALYTICS_EVENT_NAME } from '@/constants/analytics';
import type { DEPLOYABLE_ENVIRONMENTS } from '@/constants/environment';
import type { ValueOf } from '@/constants/ValueOf';
import type { Cookies } from '@/sdk/http';
import { type AnalyticsEngine, createAnalytics, type EngineOptions, type Payload } from './createAnalytics';

interface AppConfig {
  _meta: {
    deployable: string;
    environment?: ValueOf<typeof DEPLOYABLE_ENVIRONMENTS>;
    version: string;
  };
  QHJS_ANALYTICS: { ENABLED: boolean };
}

/** Who sends an event, and from where. */
interface Sender {
  appConfig: AppConfig;
  getDeviceId(cookies: Cookies): string | undefined;
  /** Null while offline. */
  getNetworkConnectionType(): string | null;
}

type AnalyticsOptions = Sender &
  Partial<EngineOptions> &
  Pick<EngineOptions, 'batchQueue' | 'transport' | 'onError'> & { getCookies(): Promise<Cookies> };

/** The frame that every event carries. Takes the next sequence number. */
export const getBaseEventOnCaptureFields = (
  analytics: Pick<AnalyticsEngine, 'getState' | 'setState'>,
  { appConfig: { _meta }, getDeviceId, getNetworkConnectionType }: Sender,
  cookies: Cookies,
) => {
  const sequenceNumber = analytics.getState('event_seqno') ?? 1;
  analytics.setState('event_seqno', sequenceNumber + 1);
  return {
    frame: {
      deployable_name: _meta.deployable,
      deployable_environment: _meta.environment,
      deployable_version: _meta.version,
      event_seqno: sequenceNumber,
      network_connectivity: getNetworkConnectionType(),
      member_identity_assertion_token: cookies.member_identity_assertion_token,
      visitor_identity_assertion_token: cookies.visitor_identity_assertion_token,
      device_id: getDeviceId(cookies),
      event_occurred_at: Date.now(),
    },
  };
};

/** The clocks of phones can't be trusted: the server gets an event's age in place of its time. */
export const getBaseEventOnTransportFields = ({ frame }: Payload) => ({
  frame: {
    event_occurred_msec_ago: Date.now() - (readNumber(frame, 'event_occurred_at') ?? Date.now()),
    event_occurred_at: undefined,
  },
});

/** Analytics as our back end takes it: events in a frame, with ids that tie them to each other. */
export const createQuillhavenAnalytics = ({
  getCookies,
  eventPayloadDecorators = [],
  ...options
}: AnalyticsOptions) => {
  const navigationId = () => ({ navigation_id: engine.getState('navigation_id') });

  const engine: AnalyticsEngine = createAnalytics({
    enabled: options.appConfig.QHJS_ANALYTICS.ENABLED,
    batchSize: 100,
    batchDelay: 0,
    isOnline: () => true,
    onTransportResults: () => {},
    state: {},
    ...options,
    eventPayloadDecorators: [
      {
        eventType: 'base_event',
        onCapture: async () => getBaseEventOnCaptureFields(engine, options, await getCookies()),
        onTransport: getBaseEventOnTransportFields,
      },
      {
        eventType: 'impression',
        onCapture: ({ impression_id = uuid() }) => ({ impression_id, ...navigationId() }),
      },
      {
        eventType: 'element_interacted',
        onCapture: ({ interaction_id = uuid() }) => ({ interaction_id, ...navigationId() }),
      },
      {
        eventType: 'feature_enrollment_changed',
        onCapture: ({ enrollment_change_id = uuid() }) => ({ enrollment_change_id }),
      },
      ...eventPayloadDecorators,
    ],
  });

  return {
    ...engine,
    /** For ids of impressions and interactions that are needed before their event. */
    uuid: () => uuid(),
    track: (eventType: string, payload: Payload = {}) => {
      if (eventType !== ANALYTICS_EVENT_NAME.USER_NAVIGATED) return engine.track(eventType, payload);
      // From here on events belong to the new screen, also those tracked before this one is ready.
      engine.setState('navigation_id', uuid());
      return engine.track(eventType, { ...payload, ...navigationId() });
    },
  };
};
