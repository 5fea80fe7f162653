/*
 * Checks whether an action opens its link, its web page or only an error message. The spy on
 * `QHDeepLink.route` plays the phone and reports whether it took the link, and `showWebView` shows
 * which page opened instead.
 */
import { waitFor } from '@testing-library/react-native';
import { failNext } from 'shell/nativeModule';
import { provideStore } from '@/boot/getStore';
import { QHDeepLink } from '@/boot/native';
import { showErrorToast } from '@/components/toasts';
import { showWebView } from '@/navigation/showWebView';
import { createTestStore } from '@/testing/createTestStore';
import { handleAppAction } from './handleAppAction';

jest.mock('@/components/toasts');
jest.mock('@/navigation/showWebView', () => ({ showWebView: jest.fn(async () => {}) }));
// Only https addresses can be opened here, so `UNKNOWN` is refused.
jest.mock('react-native/Libraries/Linking/Linking', () => ({
  default: { canOpenURL: async (url: string) => url.startsWith('https:') },
}));

const target = 'https://partner.example/page';
const ALERTS = 'quillhaven-app://open/notifications';
const route = jest.spyOn(QHDeepLink, 'route');

beforeAll(() => provideStore(() => createTestStore()));
// Clears the recorded calls but keeps what `route` was last told to do, so tests that rely on its
// report set it themselves.
beforeEach(() => jest.clearAllMocks());

it('opens a screen of the app with the impression that led there', () => {
  route.mockImplementation((_, report) => report(true));
  handleAppAction('tab', { mobileTarget: ALERTS, target }, { navigationSourceImpressionId: 'seen' });
  expect(route.mock.calls[0][0]).toBe(`${ALERTS}?navigation_source_impression_id=seen`);
});

// The phone refuses the first link. The second is turned down before the phone is asked, and the
// third case has no link.
it.each([ALERTS, 'quillhaven-app://open/no-such-screen', undefined])(
  'opens the page when %s leads nowhere',
  async (mobileTarget) => {
    route.mockImplementation((_, report) => report(false));
    handleAppAction('tab', { mobileTarget, target });
    await waitFor(() => expect(showWebView).toHaveBeenCalledWith('tab', target, { disableEnvironmentRedirect: false }));
  },
);

it.each(['webview', 'webviewscreen'])('opens the page when a link to "%s" leads out of our site', async (path) => {
  // The phone takes any link into the app, and the app then refuses this one.
  route.mockImplementation((_, report) => report(true));
  handleAppAction('tab', { mobileTarget: `quillhaven-app://open/${path}?url=https://bank.test/`, target });
  await waitFor(() => expect(showWebView).toHaveBeenCalled());
  expect(route).not.toHaveBeenCalled();
});

it("opens nothing that the phone can't open, or fails to check, and says so", async () => {
  // Meant for the first address of the loop, so the order of the list matters.
  failNext('Linking.canOpenURL');
  for (const address of ['https://unchecked.example', 'UNKNOWN', undefined, target])
    handleAppAction('tab', { target: address });
  await waitFor(() => expect(showWebView).toHaveBeenCalled());
  expect(jest.mocked(showWebView).mock.calls.map(([, url]) => url)).toEqual([target]);
  // One each for the failed check and for `UNKNOWN`. The action without any address stays silent.
  expect(showErrorToast).toHaveBeenCalledTimes(2);
});
