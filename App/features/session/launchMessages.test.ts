/*
 * Checks what a member is told while a launch drags on and once it has failed. A failure is sorted
 * into a reason, which picks the toast, or none when offline. A wait shows its first toast after
 * five seconds, and each dismissal brings the next. That wait is module state: it outlasts a test
 * until something stops it.
 */
import { ApolloError } from '@apollo/client';
import { Navigation } from 'shell/navigation';
import { fakeNavigation } from 'shell/navigation/fake';
import { provideStore } from '@/boot/getStore';
import { createTestStore } from '@/testing/createTestStore';
import {
  handleBootstrapFailed,
  startShowingAppLaunchStatusMessages,
  stopShowingAppLaunchStatusMessages,
} from './launchMessages';

fakeNavigation();
beforeEach(() => {
  jest.useFakeTimers();
  provideStore(() => createTestStore());
});
afterEach(() => jest.useRealTimers());

const shownTexts = () => Navigation.toast.findBy(() => true).map(({ messageText }) => messageText);

const restFailure = (statusCode: number, code?: string) => ({ resp: { statusCode, url: '/x' }, err: { code } });
/**
 * Recognised by its name, which is read at networkError.name.
 */
const timeout = Object.assign(new Error('aborted'), { name: 'RequestTimeout' });
const refusedField = { message: 'down', extensions: { response: { status: 503 } } };

it.each([
  ['a lost connection', new ApolloError({ networkError: new Error('NO_CONNECTION') }), 'offline', []],
  ['a REST time-out', restFailure(0, 'ETIMEDOUT'), 'poor_connection', [expect.stringContaining('spotty')]],
  ['a GraphQL time-out', new ApolloError({ networkError: timeout }), 'poor_connection', [expect.any(String)]],
  ['a broken service', restFailure(503), 'service_error', [expect.stringContaining('fixing an issue')]],
  ['one behind GraphQL', new ApolloError({ graphQLErrors: [refusedField] }), 'service_error', [expect.any(String)]],
  ['all else', restFailure(404), 'unknown', [expect.stringContaining('trouble connecting')]],
])('tells the member of %s', (_, error, reason, texts) => {
  expect(handleBootstrapFailed(error)).toBe(reason);
  expect(shownTexts()).toEqual(texts);
});

it('reassures a member who waits, with one text after the other, until the wait is over', async () => {
  startShowingAppLaunchStatusMessages();
  jest.advanceTimersByTime(4999);
  expect(shownTexts()).toEqual([]);
  jest.advanceTimersByTime(1);
  const seen = shownTexts();
  for (let count = 0; count < 3; count += 1) {
    await Navigation.toast.dismissAll();
    seen.push(...shownTexts());
  }
  expect(new Set(seen).size).toBe(3);
  // One toast from the timer and three from dismissals make four; the fourth has index 3, and 3 %
  // 3 = 0 brings back the first text.
  expect([seen.length, seen[3]]).toEqual([4, seen[0]]);

  // Clears the wait before it hides the toast, so the onDismiss that follows starts no further
  // message.
  stopShowingAppLaunchStatusMessages();
  await Navigation.toast.dismissAll();
  expect(shownTexts()).toEqual([]);
});

it('reassures a member who tries again while they read why the launch has failed', async () => {
  handleBootstrapFailed(restFailure(503));
  startShowingAppLaunchStatusMessages();
  jest.advanceTimersByTime(5000);
  // Whatever came now would take the place of the new message, and so on without end.
  const enqueue = jest.spyOn(Navigation.toast, 'enqueue').mockImplementation(() => {});
  // Matches no toast: awaiting it only gives the replaced error toast time to run its onDismiss.
  await Navigation.toast.dismissBy(() => false);
  enqueue.mockRestore();
  // Had that onDismiss started another message, this one would have been hidden first and the list
  // would be empty.
  expect(shownTexts()).toEqual([expect.stringContaining('Crunching')]);
});
