/*
 * Checks both kinds of logger, the redaction of values and the recognition of secret names. The
 * console methods are replaced before each test by ones that write to `printed`, with the level
 * first, so a test can compare the lines and their order. Console switch, package level and error
 * handlers are module state and outlast a test, so each test sets the levels it depends on.
 */
import {
  addCustomErrorHandler,
  createNamedLogger,
  getLogger,
  isSecretKey,
  setLoggingLevel,
  setSystemConsoleEnabled,
} from '.';
import { REDACTED, redact } from './redact';

const printed: unknown[][] = [];

beforeEach(() => {
  printed.length = 0;
  for (const level of ['log', 'info', 'debug', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation((...values) => {
      printed.push([level, ...values]);
    });
  }
});

afterEach(() => {
  jest.restoreAllMocks();
});

it('reports logged errors, also without a console, but not those of the reporting itself', () => {
  const logger = createNamedLogger('middleware/push');
  const reported: unknown[][] = [];
  // This handler logs an error while it handles one. The inner error is printed but not handed
  // back to the handler; otherwise the two would call each other without end.
  addCustomErrorHandler((...values) => {
    reported.push(values);
    logger.error('reporting failed too');
  });
  const error = new Error('lost');

  // The switch governs printing alone: this first error is missing from `printed`, yet it is the
  // first of the two entries in `reported`.
  setSystemConsoleEnabled(false);
  logger.error('no token', error);
  expect(printed).toEqual([]);

  setSystemConsoleEnabled(true);
  logger.info('registered');
  logger.error('no token', error);
  // A line is printed before its handlers run, so "no token" stands ahead of the handler's own
  // error.
  expect(printed).toEqual([
    ['info', '[middleware/push]', 'registered'],
    ['error', '[middleware/push]', 'no token', error],
    ['error', '[middleware/push]', 'reporting failed too'],
  ]);
  expect(reported).toEqual([
    ['[middleware/push]', 'no token', error],
    ['[middleware/push]', 'no token', error],
  ]);
});

it('writes what reaches the level of the package loggers, or of one of them', () => {
  const parent = getLogger('auth');
  const child = getLogger('tokens', parent);
  const time = expect.stringMatching(/^\[\d{4}-\d\d-\d\dT.*Z\]$/);

  // At "warn" (rank 3) info (2) is dropped and error (4) is written.
  setLoggingLevel('warn');
  parent.info('dropped');
  parent.error('written');
  // The child's own level goes before the global one until it is cleared; then "warn" holds again
  // and the second debug line is dropped.
  child.setLoggingLevel('debug');
  child.debug('written too');
  child.clearLoggingLevel();
  child.debug('dropped');
  // The rank of "none" is 10, which even an error, at 4, doesn't reach.
  setLoggingLevel('none');
  parent.error('dropped');

  expect(printed).toEqual([
    ['error', time, '[auth]', 'written'],
    ['debug', time, '[auth > tokens]', 'written too'],
  ]);
});

describe('redact', () => {
  it('keeps of a request who asked for what', () => {
    const request = {
      uri: '/login',
      method: 'POST',
      body: 'secret',
      headers: { Cookie: 'a', 'X-Caller-Client-ID': 'app' },
    };
    // Fields are picked, not struck out: the body and the cookie are gone because nothing asks for
    // them.
    expect(redact('request', request)).toEqual({
      uri: '/login',
      method: 'POST',
      headers: { 'X-Caller-Client-ID': 'app' },
    });
  });

  it('hides secrets at any depth and survives loops', () => {
    const action: Record<string, unknown> = {
      actionName: 'signin',
      actionCreatorArgs: ['sam@quillhaven.test', 'Quillhaven1', { fullSsn: '123456789' }],
      meta: { retries: 1, Password: 'Quillhaven1', note: 'SSN 123-45-6789 is taken' },
    };
    // The record now contains itself; a walk that kept no note of visited objects would never end.
    action.self = action;
    // Items of a list are judged by the name of the list, so all three arguments are hidden, the
    // object as a whole. In `note` only the digits are replaced.
    expect(redact('', action)).toEqual({
      actionName: 'signin',
      actionCreatorArgs: [REDACTED, REDACTED, REDACTED],
      meta: { retries: 1, Password: REDACTED, note: `SSN ${REDACTED} is taken` },
      self: '--circular-reference-omitted--',
    });
  });
});

// Separators and case don't count, endings do: "accessTokenMaxExpiry" merely contains "token".
// Short names must match whole, or "mapping" would be caught by "pin". "deviceToken" is an
// explicit exception.
it.each([
  ['accessToken', true],
  ['X-JWT-Access-Token', true],
  ['member_identity_assertion_token', true],
  ['x-sandbox-set-cookie', true],
  ['securityQuestionAnswer', true],
  ['new_password', true],
  ['pinCode', true],
  ['deviceToken', false],
  ['accessTokenMaxExpiry', false],
  ['mapping', false],
])('knows a secret by its name: %s', (name, isSecret) => {
  expect(isSecretKey(name)).toBe(isSecret);
});
