/*
 * Covers three questions that selectors answer from more than one source: whether to ask for an
 * app update, whether the access token is still valid, and whether a request is under way. The
 * flags for the first are written outside the store, so one state can give different answers.
 */
import { setSystemConsoleEnabled } from '@/boot/logging';
import { createTestStore } from '@/testing/createTestStore';
import { writeTestFlags } from '@/testing/writeTestFlags';
import { getShouldPromptForAppUpdate, hasValidAccessToken, isRequestPending } from '.';

/**
 * A state in which the member has already been shown the update prompt for the given version.
 */
const seen = (promptTargetVersion: string) =>
  createTestStore({
    appActivity: { activityRecords: { 'seen-update-prompt': { lastTimestamp: 1, promptTargetVersion } } },
  }).getState();

it('asks for an update once per version, also when the flag came late', () => {
  const state = createTestStore().getState();
  expect(getShouldPromptForAppUpdate(state)).toBe(false);
  writeTestFlags({ AppUpdate: { minSupportedVersion: '9.16.0' } });
  // The same `state` object as before the flag arrived. A selector memoized on state alone would
  // still say false here.
  expect(getShouldPromptForAppUpdate(state)).toBe(true);
  expect(getShouldPromptForAppUpdate(seen('9.15.5'))).toBe(true);
  expect(getShouldPromptForAppUpdate(seen('9.16.0'))).toBe(false);
  writeTestFlags({ AppUpdate: { minSupportedVersion: '9.15.0' } });
  expect(getShouldPromptForAppUpdate(state)).toBe(false);
});

const MINUTE = 60 * 1000;

// The rows sit on either side of one hour: both expiries must be more than about an hour away, and
// a missing one makes the token invalid.
it.each([
  [61, 61, true],
  [59, 600, false],
  [600, 59, false],
  [null, 600, false],
])('a token that lasts %s minutes at most and %s without use is valid: %s', (max, inactivity, isValid) => {
  // Null passes through `&&` unchanged, so the last row stores a null expiry instead of a time.
  const until = (minutes: number | null) => minutes && Date.now() + minutes * MINUTE;
  const auth = { accessTokenMaxExpiry: until(max), accessTokenInactivityExpiry: until(inactivity) };
  expect(hasValidAccessToken(createTestStore({ auth }).getState())).toBe(isValid);
});

it('finds a pending request wherever the store keeps it; the last place wins', () => {
  const pending = { hasPendingRequests: true, pendingRequests: [] };
  const state = createTestStore({
    requests: { shared: { ...pending, hasPendingRequests: false } },
    cashFlow: { requests: { shared: pending } },
    identity: { requests: { signout: pending } },
  }).getState();
  expect([isRequestPending(state, 'shared'), isRequestPending(state, 'signout')]).toEqual([true, true]);

  // Silences the expected message and records it, so that the misspelt key can be shown to give
  // both false and a log entry.
  const error = jest.spyOn(console, 'error').mockReturnValue();
  setSystemConsoleEnabled(true);
  expect(isRequestPending(state, 'sginout')).toBe(false);
  expect(error).toHaveBeenCalledWith('[selectors]', expect.stringContaining('requestKey sginout'));
});
