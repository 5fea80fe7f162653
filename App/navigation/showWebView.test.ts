/*
 * Checks which address and which kind of web view `showWebView` picks, depending on the site, the
 * session and what the phone can do. The store is a stub and navigation is a fake, so the tests
 * read the outcome from the calls that both received.
 */
import { Navigation } from 'shell/navigation';
import { fakeNavigation } from 'shell/navigation/fake';
import { provideStore } from '@/boot/getStore';
import { environment } from '@/constants/environment';
import type { AppStore } from '@/store/state';
import { showWebView } from './showWebView';

const OUR_PAGE = 'https://www.quillhaven.example/cards?a=1';
const PARTNER_PAGE = 'https://bank.test/login';

fakeNavigation();

beforeEach(() => jest.spyOn(Navigation, 'getCapabilities').mockResolvedValue({ nativeWebViewAvailable: true }));

const dispatch = jest.fn(async (_action: unknown) => {});

/**
 * Only the parts of the state that are needed here, hence the cast through `unknown`.
 */
const enter = ({ isSignedIn }: { isSignedIn: boolean }) => {
  const state = { identity: { isSignedIn }, push: {} };
  provideStore(() => ({ dispatch, getState: () => state }) as unknown as AppStore);
};

/**
 * Reads the first call, so calls left over from an earlier test would give the wrong address.
 */
const openedAddress = () => jest.mocked(Navigation.showWebView).mock.calls[0][1];

it('opens our own site signed in, and keeps the tokens for that to itself', async () => {
  enter({ isSignedIn: true });
  const open = () => showWebView('container', OUR_PAGE, { pushToContainer: true });
  // The second call starts before the first has finished, finds its promise in `opening` and waits
  // for the same page.
  await Promise.all([open(), open()]);
  expect(Navigation.showWebView).toHaveBeenCalledTimes(1);
  expect(openedAddress()).toMatch(`${environment.QH_SITE_URL}home/token-signin?token=`);
  expect(openedAddress()).toMatch(/&trk_source=mobile$/);
  expect(Navigation.showWebView).toHaveBeenCalledWith(
    'container',
    expect.anything(),
    expect.objectContaining({ type: 'push' }),
  );
  // The store gets the plain address, not the one with the token that was really opened.
  expect(dispatch).toHaveBeenLastCalledWith(
    expect.objectContaining({
      payload: { route: 'webviewscreen', screenMetadata: expect.objectContaining({ url: OUR_PAGE }) },
    }),
  );
});

// Each row fails one half of the condition for signing in: the first has no session, the second is
// not our own site.
it.each([
  [OUR_PAGE, { isSignedIn: false }],
  [PARTNER_PAGE, { isSignedIn: true }],
])('opens %s as it is for %j', async (url, member) => {
  enter(member);
  await showWebView('container', url);
  expect(openedAddress()).toBe(url);
});

it('has a screen of its own for phones without a web view', async () => {
  // `showWebView` remembers the capabilities in a module variable, so only a fresh copy of the
  // module asks for them again.
  await jest.isolateModulesAsync(async () => {
    const phone: typeof import('shell/navigation') = require('shell/navigation');
    // The fresh copy has a `Navigation` of its own, so the spy has to go on that one and not on
    // the import above.
    const present = jest.spyOn(phone.Navigation, 'present').mockResolvedValue({ containerId: 'modal', screenIds: [] });
    const old: typeof import('./showWebView') = require('./showWebView');
    await old.showWebView('container', PARTNER_PAGE, { title: 'Your bank' });
    expect(present).toHaveBeenCalledWith(
      'container',
      expect.objectContaining({
        componentName: 'WebViewScreen',
        topBar: expect.objectContaining({ title: expect.stringMatching(/Your bank$/) }),
        passProps: { url: PARTNER_PAGE },
      }),
    );
  });
});
