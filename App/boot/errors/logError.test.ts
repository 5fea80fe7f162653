/*
 * Runs the whole way from a logger to the crash reports and analytics. `setUpLogging` ties loggers
 * to `logError`, the shell's `reports` list collects what crash reporting is told, and substitute
 * upper layers collect the tracked events. The lists are shared by the tests and emptied before
 * each one.
 */
import { reports } from 'shell/reports';
import { provideUpperLayers } from '@/boot/upperLayers';
import { createNamedLogger } from '../logging';
import { setUpLogging } from '../logging/setUpLogging';
import { BUGSNAG_ERROR_SEVERITY, logError } from '.';

const tracked: unknown[][] = [];
const trackLegacyAmplitudeEvent = jest.fn();

provideUpperLayers({
  analytics: {
    // Has to be async: `logError` calls `.catch` on what `track` returns.
    track: async (...event: unknown[]) => {
      tracked.push(event);
    },
  },
  LEGACY_AMPLITUDE_EVENT_CONFIGS: { GENERIC_ERROR: 'GENERIC_ERROR' },
  trackLegacyAmplitudeEvent,
} as never);
jest.spyOn(console, 'error').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

// Called once for all tests, since each call adds another error handler and would double the
// reports.
setUpLogging();

beforeEach(() => {
  // Emptied in place, because the code that fills the lists holds these same arrays.
  tracked.length = 0;
  reports.length = 0;
});

const error = Object.assign(new Error('lost'), { code: 'E1' });

it('reports what any logger logs as an error, and warnings when asked', () => {
  const logger = createNamedLogger('middleware/push');
  logger.error('no token', error);
  logger.warnWithAnalytics('slow', error, { shouldTrackAnalytics: false });
  logger.warn('only printed', error);
  // The handler skips the tag "[global]", so this line adds no third report.
  createNamedLogger('global').error('only printed', error);

  const described = { name: 'Error', message: 'lost', code: 'E1', stack: error.stack };
  expect(reports.map(({ values }) => values)).toEqual([
    ['no token', described, BUGSNAG_ERROR_SEVERITY.HANDLED_ERROR],
    ['slow', described, BUGSNAG_ERROR_SEVERITY.WARNING],
  ]);
  // One event for two reports: the warning opted out of analytics. `error_message` is the logged
  // text, not the error's own "lost".
  expect(tracked).toEqual([
    [
      'error_occurred',
      { error_name: 'Error', error_code: 'E1', error_message: 'no token', stack_trace: error.stack?.split('\n') },
    ],
  ]);
  expect(trackLegacyAmplitudeEvent.mock.calls).toEqual([
    ['GENERIC_ERROR', expect.objectContaining({ message: 'no token' })],
  ]);
});

it('ignores what is no message with an error', () => {
  // One rule broken per call: the message is no string, the error is no record, there are four
  // values instead of at most three.
  logError(5, error);
  logError('a message', 'a text');
  logError('a message', error, {}, 'too much');
  expect(reports).toEqual([]);
});

it('tells nobody what a failed request carried', () => {
  const rawRequest = { headers: { 'X-Header-CSRF-Token': 'secret' }, _response: '{}' };
  logError('sign-in failed', { data: null, err: null, resp: { statusCode: 500, rawRequest } });
  logError('retrying', { actionName: 'signin', actionCreatorArgs: ['sam@quillhaven.test', 'secret'] });
  // An answer cut off in the middle of its JSON: the unfinished text stands both in `data` and in
  // the raw response.
  const brokenOff = { statusCode: 200, rawRequest: { _response: '{"address":"secret', _responseType: 'text' } };
  logError('no identity', { data: '{"address":"secret', err: new Error('Failed to parse'), resp: brokenOff });
  // Without this count the next check would also pass if nothing had been reported.
  expect(reports).toHaveLength(3);
  expect(JSON.stringify([reports, tracked])).not.toContain('secret');
});
