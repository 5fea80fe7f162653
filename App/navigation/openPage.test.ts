import { LateReplyError } from 'auth-tools/core';
import { Navigation } from 'shell/navigation';
import { showErrorToast } from '@/components/toasts/enqueueToast';
import { untilCalm } from '@/testing/untilCalm';
import { openPage } from './openPage';
import { showWebView } from './showWebView';

jest.mock('./showWebView');
jest.mock('@/components/toasts/enqueueToast');

it.each([
  ['is told', new Error('no web view'), 'tab', 1],
  ['is no news for who has gone elsewhere', new Error('no web view'), 'modal', 0],
  ['is no news for who has signed out', new LateReplyError(), 'tab', 0],
])('a page that fails %s', async (_, failure, inFront, messages) => {
  jest.mocked(showErrorToast).mockClear();
  jest.mocked(showWebView).mockRejectedValue(failure);
  jest.spyOn(Navigation, 'getFrontContainerId').mockReturnValue(inFront);
  openPage('tab', 'https://bank.test');
  await untilCalm();
  expect(showErrorToast).toHaveBeenCalledTimes(messages);
});
