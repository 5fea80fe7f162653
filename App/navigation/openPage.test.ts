/*
 * Checks what the member is told while `openPage` waits and after it fails. The web view and the
 * toasts are mocked, so each test decides when and how a page ends.
 */
import { LateReplyError } from 'auth-tools/core';
import { Navigation } from 'shell/navigation';
import { provideStore } from '@/boot/getStore';
import { showErrorToast, showInfoToast } from '@/components/toasts/enqueueToast';
import { createTestStore } from '@/testing/createTestStore';
import { untilCalm } from '@/testing/untilCalm';
import { openPage } from './openPage';
import { showWebView } from './showWebView';

jest.mock('./showWebView');
jest.mock('@/components/toasts/enqueueToast');

provideStore(createTestStore);

// In the last row the container is still in front, so `openPage` does call `tellFailure`, which
// has to stay silent for a `LateReplyError` by itself.
it.each([
  ['is told', new Error('no web view'), 'tab', 1],
  ['is no news for who has gone elsewhere', new Error('no web view'), 'modal', 0],
  ['is no news for who has signed out', new LateReplyError(), 'tab', 0],
])('a page that fails %s', async (_, failure, inFront, messages) => {
  jest.mocked(showErrorToast).mockClear();
  jest.mocked(showWebView).mockRejectedValue(failure);
  jest.spyOn(Navigation, 'getFrontContainerId').mockReturnValue(inFront);
  openPage('tab', 'https://bank.test');
  // `openPage` returns no promise to await, so its chain has to run out before the count.
  await untilCalm();
  expect(showErrorToast).toHaveBeenCalledTimes(messages);
});

it('a page that lets the member wait says that it is on its way, until it is there', async () => {
  jest.useFakeTimers();
  const dismiss = jest.spyOn(Navigation.toast, 'dismissBy');
  // Stops 1 ms before the page is there: at 899 ms for 900, short of the 1000 ms after which the
  // toast comes.
  const take = (milliseconds: number) => {
    jest.mocked(showWebView).mockReturnValue(new Promise((resolve) => setTimeout(resolve, milliseconds)));
    openPage('tab', 'https://our.test');
    return jest.advanceTimersByTimeAsync(milliseconds - 1);
  };
  await take(900);
  await jest.advanceTimersByTimeAsync(5000);
  expect(showInfoToast).not.toHaveBeenCalled();

  // The quick page called `dismissBy` too, though it had no toast.
  dismiss.mockClear();
  await take(9000);
  expect(showInfoToast).toHaveBeenCalledWith('Loading', { duration: 'indefinite' });
  expect(dismiss).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(dismiss).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
