/*
 * Plays the member, the phone and the back end against a store with `appStatusMiddleware` and
 * `pushSettingsMiddleware`. `start` prepares storage, cache and store and launches the app, `ask`
 * requests the permission, and `press` answers the dialog on show. The middleware doesn't let a
 * dispatch wait for its work, so these steps end with `untilCalm`. `takeRegistrations` empties the
 * list of requests, so each call tells what was sent since the last.
 */
import { softSignout } from 'auth-tools/actions';
import { currentDialog } from 'shell/dialogs/dialogs';
import { setAirplaneMode } from 'shell/network';
import { reports } from 'shell/reports';
import { storage } from 'shell/storage';
import { getStore, provideStore } from '@/boot/getStore';
import { QHNotification } from '@/boot/native';
import { getApolloClient } from '@/graphql/client';
import { GetSubscriptionProfileDocument } from '@/graphql/generated/operations';
import {
  addLocalData,
  appLaunched,
  appMadeActive,
  askForPushPermissions,
  deviceTokenReceived,
} from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { startTestServer } from '@/testing/startTestServer';
import { untilCalm } from '@/testing/untilCalm';
import { appStatusMiddleware } from './appStatus';
import { pushSettingsMiddleware } from './pushSettings';

// A copy, so that a test can play another phone.
jest.mock('shell/platform', () => ({ ...jest.requireActual('shell/platform') }));

const server = startTestServer();

/** Presses a button of the dialog that the phone shows. */
const press = async (label: string) => {
  const open = currentDialog();
  const button = open?.dialog.buttons.find((one) => one.label === label);
  if (!open || !button) throw new Error(`There is no button "${label}"`);
  open.answer(button.answer);
  await untilCalm();
};

/** The permission that the back end was told of, for each time that it was told. */
const takeRegistrations = () =>
  server.requests
    .splice(0)
    .filter(({ operationName }) => operationName === 'AddMobileAppDevice')
    .map(({ variables }) => variables.device);

const start = async () => {
  await storage.clear();
  // The member has turned e-mails on again since then, on another device.
  const profiles = { subscription_profile_v3: { emailEnabled: false } };
  const query = GetSubscriptionProfileDocument;
  await getApolloClient().query({ query });
  // Makes the phone's memory differ from the server, where e-mails are still on. Subscribing from
  // this copy would send `emailEnabled: false` back, which the first test rules out.
  getApolloClient().cache.updateQuery({ query }, (data) => {
    const known = data?.subscriptionIdentityProfile;
    return known && { subscriptionIdentityProfile: { ...known, emailEnabled: false } };
  });
  const store = createTestStore({ identity: { isSignedIn: true, current: { id: 'member-1' }, profiles } }, [
    appStatusMiddleware,
    pushSettingsMiddleware,
  ]);
  provideStore(() => store);
  store.dispatch(addLocalData('clientCsrfInitialized', true));
  store.dispatch(appLaunched());
  store.dispatch(appMadeActive());
  await untilCalm();
  return {
    store,
    isSubscribed: () => store.getState().identity.profiles.subscription_profile_v3?.pushEnabled,
    ask: async () => {
      store.dispatch(askForPushPermissions('pushEnabled'));
      await untilCalm();
    },
  };
};

// The phone still talks to the store of an earlier test.
afterEach(() => getStore().dispatch(softSignout()));

it('asks once on iOS, then leads to the settings, and keeps the back end informed', async () => {
  const { ask, isSubscribed, store } = await start();
  // On iOS a permission that was never asked for is no news, so launching alone registers nothing.
  expect(takeRegistrations()).toEqual([]);

  await ask();
  expect(store.getState().appStatus.pendingPermission).toBe('push-notifications');
  await press('Allow');
  expect([isSubscribed(), store.getState().appStatus.pendingPermission]).toEqual([true, null]);
  expect(store.getState().identity.profiles.subscription_profile_v3).toMatchObject({ emailEnabled: true });
  expect(takeRegistrations()).toEqual([
    expect.objectContaining({ deviceType: 'ios', appVersion: '9.15.0', pushNotificationsEnabled: true }),
  ]);
  expect(reports.at(-1)).toMatchObject({
    operation: 'QHCore.setUserProperties',
    values: [{ mobile_push_permission_status: 'enabled', mobile_push_feature_status: 'enabled' }],
  });

  // The first question has been noted as asked, so this time a dialog leads to the settings.
  await ask();
  await press('Go to Settings');
  await press('Turn off');
  expect(takeRegistrations()).toEqual([expect.objectContaining({ pushNotificationsEnabled: false })]);
  // Coming back without a change leaves the device info equal to the last one sent, so nothing
  // goes out.
  store.dispatch(appMadeActive());
  await untilCalm();
  expect(takeRegistrations()).toEqual([]);
});

it('takes a phone that was set up from a copy of another for itself', async () => {
  const { ask, store } = await start();
  // Token and note are put in place as if they came with a copy. On becoming active the phone
  // fetches its own token and drops the note, as its system has not asked yet. Otherwise `ask`
  // would lead to the settings and there would be no "Allow" to press.
  store.dispatch(deviceTokenReceived('of the other phone'));
  store.dispatch(addLocalData('askedForNativePushNotificationPermissions', true));
  store.dispatch(appMadeActive());
  await untilCalm();
  await ask();
  await press('Allow');
  expect(takeRegistrations()).toEqual([expect.objectContaining({ deviceId: await QHNotification.getDeviceToken() })]);
});

it('switches notifications on as soon as there is a network when they were allowed without one', async () => {
  const { ask, isSubscribed } = await start();
  setAirplaneMode(true);
  await ask();
  await press('Allow');
  // The wish to subscribe is kept with the member's id, because the subscriptions must first be
  // read from the network. The return of the network starts a second try without a new question.
  expect(isSubscribed()).toBeUndefined();
  setAirplaneMode(false);
  await untilCalm();
  expect(isSubscribed()).toBe(true);
});

it('registers an Android phone at once, and subscribes when the member allows notifications', async () => {
  // Changes the mocked copy of the platform module. Nothing here sets it back, so tests for iOS
  // belong before this one.
  Object.assign(jest.requireMock('shell/platform'), { isAndroid: true, platformName: 'android' });
  const { ask, isSubscribed, store } = await start();
  // Unlike iOS, Android reports a missing permission even before any question, so the device is
  // registered with false.
  expect(takeRegistrations()).toEqual([
    expect.objectContaining({ deviceType: 'android', pushNotificationsEnabled: false }),
  ]);

  await ask();
  await press('Cancel');
  expect([isSubscribed(), store.getState().appStatus.pendingPermission]).toEqual([undefined, null]);

  await ask();
  // The request is still pending while the member is in the settings. Coming back with the
  // permission turned on completes it, and that subscribes the member.
  await press('Go to Settings');
  await press('Turn on');
  expect(isSubscribed()).toBe(true);
  expect(takeRegistrations()).toEqual([expect.objectContaining({ pushNotificationsEnabled: true })]);
});
