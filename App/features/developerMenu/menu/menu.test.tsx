/*
 * Runs the developer menu inside the app and checks its effects on the store, the device storage,
 * the cookies and the requests sent. takeApp gives the handle that opens screens, presses labels
 * and reports requests. Direct dispatches and native events go through act, so React has handled
 * them before the next expectation.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { copyText } from 'shell/clipboard';
import { cookies } from 'shell/cookies';
import { QHCrypto } from 'shell/modules/QHCrypto';
import { sendNativeEvent } from 'shell/nativeEvents';
import { Navigation } from 'shell/navigation';
import { storage } from 'shell/storage';
import { getStore } from '@/boot/getStore';
import { environment } from '@/constants/environment';
import { getIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { addLocalData, addLocalOnboardingData, updatePinCode } from '@/store/actions';
import { storePersistor } from '@/store/persistence';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';

jest.mock('shell/clipboard');
jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { DevMenu, MemberHome } = ScreenConfigs;

/**
 * Names of the store slices that are saved at this moment; other keys in the same storage are left
 * out.
 */
const savedSlices = async () => (await storage.getAllKeys()).filter((key) => key.startsWith('store/'));

it('opens when the phone is shaken, once', async () => {
  await app.open(MemberHome.Home);
  const shake = () => act(async () => sendNativeEvent('showDevMenu'));
  await shake();
  const menu = await screen.findByRole('header', { name: 'Developer menu' });
  // The second shake finds the menu open and must not add another: the only match is still the
  // header that was found before.
  await shake();
  expect(screen.getAllByText('Developer menu')).toEqual([menu]);
  await app.press('Close');
  await shake();
  expect(await screen.findByRole('header', { name: 'Developer menu' })).toBeTruthy();
});

it('fills the emptied cache with what the launch had loaded', async () => {
  await app.open(DevMenu.DeveloperMenu);
  await app.press('Clear Apollo cache (in memory)');
  await waitFor(() => expect(app.sent('Startup')).toHaveLength(1));
  await waitFor(() => expect(getIsFeatureFlagEnabled('MyWallet')).toBe(true));
});

it('shows neither the PIN nor the security answer', async () => {
  await app.open(DevMenu.ReduxStateExplorerScreen);
  await act(async () => {
    getStore().dispatch(updatePinCode('4829'));
    getStore().dispatch(addLocalOnboardingData({ securityQuestionAnswer: 'Rex-the-third' }));
  });
  // The explorer opens only its first level, so auth has to be opened by hand. Finding the pinCode
  // row first proves that the PIN is masked and not merely out of sight.
  await app.press('auth: +');
  expect(screen.getByText('pinCode: ')).toBeTruthy();
  expect(screen.queryByText(/4829/)).toBeNull();

  // The security answer is checked on the AppsFlyer screen, whose tree opens the onboarding slice
  // by itself.
  await act(async () => void (await Navigation.setSingleRoot([DevMenu.AppsFlyerDebug])));
  await app.see(/^securityQuestionAnswer: /);
  expect(screen.queryByText(/Rex/)).toBeNull();
});

it('copies a value of the store, also if that is null', async () => {
  await app.open(DevMenu.ReduxStateExplorerScreen);
  // Rows with null count as empty and are hidden until the switch is off.
  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  await app.press('push: +');
  fireEvent(screen.getAllByText('null')[0], 'longPress');
  await app.see('Copied to clipboard');
  expect(copyText).toHaveBeenCalledWith('null');
});

it('expires the session here and on the server', async () => {
  await app.open(DevMenu.AuthManagementScreen);
  await app.press('Expire Local and Server Access Token');
  expect(getStore().getState().auth.accessTokenInactivityExpiry).toBe(0);
  await waitFor(() => expect(app.sent('expire_access_token')).toHaveLength(1));
});

it('says when the reset failed, and goes on saving', async () => {
  await app.open(DevMenu.DeveloperMenu);
  // Fails one time only. The value dispatched afterwards must still reach storage, which shows
  // that a failed reset does not leave saving switched off.
  jest.spyOn(QHCrypto, 'eraseAll').mockRejectedValueOnce(new Error('disk'));
  await app.press('Clear Redux state');
  await app.press('Reset');
  await app.see('Oops, something went wrong.');
  await app.press('OK');
  await act(async () => void getStore().dispatch(addLocalData('lastSigninEmail', 'ada@quillhaven.test')));
  await waitFor(async () => expect(await storage.getItem('store/local')).toContain('ada@quillhaven.test'));
});

it('resets what the device keeps, for good', async () => {
  await app.open(DevMenu.DeveloperMenu);
  // Without a saved slice at the start, the empty list below would prove nothing.
  await waitFor(async () => expect(await savedSlices()).toContain('store/local'));
  await app.press('Clear Redux state');
  await app.press('Reset');
  await app.see(/App state has been reset/);
  // A change after the reset, which a running persistor would write back; the empty results below
  // show that nothing was saved.
  await act(async () => void getStore().dispatch(updatePinCode('1111')));
  await act(untilCalm);

  expect(await savedSlices()).toEqual([]);
  expect(await QHCrypto.fetch('store/auth')).toEqual({});
  expect(await cookies.get(environment.IDENTITY_BASE_URL)).not.toHaveProperty('access_token');
  await app.press('Okay');
  // Lets the persistor save again, so the pause does not outlast this test.
  storePersistor.resume();
});
