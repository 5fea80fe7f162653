/*
 * Sends actions through the Apptentive and breadcrumbs middlewares and checks what lands in the
 * shared reports array. Each test gets a dispatch function from start, and each dispatch answers
 * with a reader that picks the values logged under one operation name. The array is emptied before
 * each dispatch, so a reader covers what came after the latest action. Timers are fake, so a
 * delayed report appears only once a test moves the clock.
 */
import { requestIdentity, signin, signout, softSignout } from 'auth-tools/actions';
import type { Action } from 'auth-tools/core';
import { reports } from 'shell/reports';
import * as upperLayers from '@/assembly/upperLayers';
import { provideStore } from '@/boot/getStore';
import { setUpLogging } from '@/boot/logging/setUpLogging';
import { provideUpperLayers } from '@/boot/upperLayers';
import { writeLocalFeatureOverrides } from '@/devtools/overrides';
import { screenTransitioned } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { apptentiveMiddleware } from './apptentive';
import { breadcrumbsMiddleware } from './breadcrumbs';

for (const level of ['log', 'info', 'debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockReturnValue();
setUpLogging();
provideUpperLayers(upperLayers);
const APPTENTIVE = { name: 'APPTENTIVE', value: true, description: null, toggleable: null, properties: null };
writeLocalFeatureOverrides([{ __typename: 'LocalFeatureOverride', ...APPTENTIVE }]);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = () => {
  const store = createTestStore({}, [apptentiveMiddleware, breadcrumbsMiddleware]);
  provideStore(() => store);
  return async (action: Action, more: object = {}) => {
    // Emptied in place, because whoever writes reports holds this same array.
    reports.length = 0;
    // The spread is shallow: a payload or meta in `more` replaces the creator's whole one.
    store.dispatch({ ...action, ...more } as Action);
    // Moving by 0 ms lets pending promises and timers already due run, while later ones keep
    // waiting.
    await jest.advanceTimersByTimeAsync(0);
    // The filter runs at each call, so one reader can be asked again after the clock has moved.
    return (operation: string) => reports.filter((one) => one.operation === operation).map(({ values }) => values);
  };
};

it('introduces the member to feedback, support and crash reports', async () => {
  const dispatch = start();
  const resp = { meta: { requestId: 'r1', endpoint: 'login' } };
  const identity = {
    id: 'm1',
    email: 'ann@example.com',
    profiles: { global_profile: { first_name: 'Ann', last_name: 'Reed' } },
  };
  const signedIn = await dispatch(requestIdentity.success(), {
    payload: { identity },
    meta: { actionName: 'requestIdentity', resp },
  });
  expect(signedIn('QHApptentive.setUserInfo')).toEqual([['Ann Reed', 'ann@example.com', 'm1', expect.any(String)]]);
  expect(signedIn('QHSupport.setIdentity')).toEqual([['Ann Reed', 'ann@example.com']]);
  // The crash reporter gets the id alone, though the payload also has a name and an email.
  expect(signedIn('QHCrashReporter.setUser')).toEqual([['m1', '', '']]);
  expect(signedIn('QHCrashReporter.leaveBreadcrumb')).toEqual([
    ['Successful API Call', expect.objectContaining({ requestId: 'r1', endpoint: 'login', type: 'request' })],
  ]);

  const signedOut = await dispatch(signout.success(), { meta: {} });
  expect(signedOut('QHApptentive.clearUserInfo')).toHaveLength(1);
  expect(signedOut('QHSupport.setIdentity')).toEqual([['', '']]);
  expect(signedOut('QHCrashReporter.setUser')).toEqual([['', '', '']]);
});

it('has support forget a member whose session ran out while the app was closed', async () => {
  // The store is new and nobody is signed in, yet support must still be given empty values.
  const nobodyIsHere = await start()(softSignout());
  expect(nobodyIsHere('QHSupport.setIdentity')).toEqual([['', '']]);
});

it('asks for feedback when the screen has settled', async () => {
  const dispatch = start();
  const reported = await dispatch(screenTransitioned('credit', { screenId: '1', containerId: '1' }));
  expect(reported('QHCrashReporter.leaveBreadcrumb')).toEqual([['page view', { type: 'navigation', key: 'credit' }]]);
  expect(reported('QHApptentive.engage')).toEqual([]);
  // The reader from before is asked again: at 0 ms it found no engagement, after 500 ms exactly
  // one.
  await jest.advanceTimersByTimeAsync(500);
  expect(reported('QHApptentive.engage')).toEqual([['View Credit Tab']]);
});

it('reports what a service says when it refuses a sign-in, and nothing of a good answer that broke off', async () => {
  const dispatch = start();
  const report = async (statusCode: number) => {
    // The broken-off text stands both in the error's body and in the response's data, so a leak
    // through either would put "Elm" into the report.
    const err = Object.assign(new Error('Failed to parse'), { body: '{"address":"Elm' });
    const resp = { err, data: '{"address":"Elm', resp: { statusCode } };
    const reported = await dispatch(signin.fail(), { payload: {}, meta: { actionName: 'signin', resp } });
    return JSON.stringify(reported('QHCrashReporter.notify'));
  };
  expect(await report(422)).toContain('Elm');
  // With 200 the text is a member's data cut short, so only the parser's message may be reported;
  // with 422 it is the reason for the refusal and is kept.
  const ofGoodAnswer = await report(200);
  expect(ofGoodAnswer).toContain('Failed to parse');
  expect(ofGoodAnswer).not.toContain('Elm');
});

// These responses hold neither an error nor a body, so the status alone decides. The undefined row
// is a response without a status.
it.each([
  [429, true],
  [503, true],
  [404, false],
  [401, false],
  [undefined, false],
])('reports a sign-in that failed with status %s: %s', async (statusCode, isReported) => {
  const meta = { actionName: 'signin', resp: { resp: { statusCode } } };
  const reported = await start()(signin.fail(), { payload: {}, meta });
  const messages = reported('QHCrashReporter.notify').map(([message]) => message);
  expect(messages).toEqual(isReported ? ['Failed API Call signin'] : []);
});
