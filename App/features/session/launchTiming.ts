import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';

const logger = createNamedLogger('fsm/auth/timing-analytics');

/** By state, the last visit before the app was ready. */
const visits: Record<string, { start: number; end?: number }> = {};
let isReported = false;

const toPropertyName = (state: string) =>
  `${state.toLowerCase().replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase())}Duration`;

export const noteTransition = (from: string, to: string) => {
  const now = Date.now();
  visits.total ??= { start: now };
  if (visits[from]) visits[from].end = now;
  visits[to] = { start: now };
};

/** Tells once how long the way from the launch to a usable app took, and each state on it. */
export const reportTimeToReady = () => {
  if (isReported) return;
  isReported = true;
  const now = Date.now();
  const durations = Object.entries(visits).flatMap(([state, { start, end }]) => {
    const left = state === 'READY' || state === 'total' ? now : end;
    return left ? [[toPropertyName(state), left - start]] : [];
  });
  const timingData = Object.fromEntries(durations);
  logger.info('AuthFSM INITIALIZED -> READY timing data', timingData);
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.PERF.AUTH_FSM_TIME_TO_READY, timingData);
};
