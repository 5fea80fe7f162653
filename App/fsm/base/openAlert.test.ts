/*
 * Follows a native alert from its showing to its close: the loader override, the ids handed to a
 * button, who may answer, and the second asking after a lock. `showAlert` is mocked, so nothing
 * closes by itself; the tests take the callbacks from its recorded calls and run them in place of
 * the phone. The store is the shared one, so an override left behind would be seen by later
 * checks.
 */
import { softSignout } from 'auth-tools/actions';
import { type AlertButton, type AlertOptions, showAlert } from 'shell/alert';
import { analytics } from '@/analytics';
import { getStore } from '@/boot/getStore';
import { QHDeepLink } from '@/boot/native';
import { setHiddenFromStrangers } from '@/store/actions';
import { takeFlowPhone } from '@/testing/takeFlowPhone';
import { untilCalm } from '@/testing/untilCalm';
import { openAlert, openAppSettingsAlert } from './openAlert';

jest.mock('shell/alert', () => ({ showAlert: jest.fn() }));

takeFlowPhone({ identity: { current: { id: 'member-1' } } });

/**
 * Compares with false itself, because a cleared override may be falsy too.
 */
const isLoaderForcedOff = () => getStore().getState().appStatus.overrideStatus === false;

const lastAlert = () => {
  const [, , buttons, options] = jest.mocked(showAlert).mock.lastCall ?? [];
  return { buttons: buttons as AlertButton[], options: options as AlertOptions };
};

it('keeps the global loader away until it is closed, in whatever way', () => {
  openAlert({ type: 'app_update', title: 'Update', buttons: [{ text: 'Later' }] });
  expect([isLoaderForcedOff(), lastAlert().options.cancelable]).toEqual([true, false]);
  lastAlert().buttons[0].onPress?.();
  expect(isLoaderForcedOff()).toBe(false);

  openAlert({ type: 'app_update', title: 'Update' });
  expect([isLoaderForcedOff(), lastAlert().options.cancelable]).toEqual([true, true]);
  lastAlert().options.onDismiss?.();
  expect(isLoaderForcedOff()).toBe(false);
});

it('hands the ids of its impression to the button pressed', () => {
  const track = jest.spyOn(analytics, 'track').mockResolvedValue(undefined);
  const onPress = jest.fn();
  openAlert({ type: 'app_update', title: 'Update', buttons: [{ text: 'Now', onPress }] });
  lastAlert().buttons[0].onPress?.();
  const [event, { impression_id, ...payload } = {}] = track.mock.calls[0];
  expect(event).toBe('alert_impression');
  expect(payload).toMatchObject({ entity_name: 'native_alert', additional_attributes: { alert_type: 'app_update' } });
  expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ impression_id, interaction_id: expect.any(String) }));
});

it('lets nobody but its member answer it', () => {
  const onPress = jest.fn();
  openAlert({ type: 'app_update', title: 'Delete it?', buttons: [{ text: 'Yes', onPress }] });
  // The id noted when the alert opened no longer matches, so the press is dropped, but the
  // override is cleared before that check.
  getStore().dispatch(softSignout());
  lastAlert().buttons[0].onPress?.();
  expect(onPress).not.toHaveBeenCalled();
  expect(isLoaderForcedOff()).toBe(false);
});

it('asks again after the lock when it was closed before, once, unless its member has left', async () => {
  const { dispatch } = getStore();
  const { mock } = jest.mocked(showAlert);
  const onDismiss = jest.fn();
  // Drops the calls of earlier tests in place, since the helper below counts on this same array.
  mock.calls.length = 0;
  for (const title of ['Update', 'Hide it?']) openAlert({ type: 'app_update', title, options: { onDismiss } });
  const titlesAfterLock = async ({ hasLeft = false } = {}) => {
    dispatch(setHiddenFromStrangers(true));
    // `splice(0)` empties the list while handing over the open alerts, so whatever is in it
    // afterwards was asked anew.
    for (const [, , , options] of mock.calls.splice(0)) options?.onDismiss?.();
    expect(mock.calls).toEqual([]);
    if (hasLeft) dispatch(softSignout());
    dispatch(setHiddenFromStrangers(false));
    // The new alerts open in a microtask after the unlock, not during the dispatch.
    await untilCalm();
    return mock.calls.map(([title]) => title);
  };
  expect(await titlesAfterLock()).toEqual(['Update', 'Hide it?']);
  // Closes the two alerts that the first round reopened; with the member gone, neither returns.
  expect(await titlesAfterLock({ hasLeft: true })).toEqual([]);
  expect(onDismiss).not.toHaveBeenCalled();
});

it('leads to the settings of the phone', () => {
  // Must be a promise, as the button's handler calls `catch` on the result, and must be set before
  // the alert takes its reference to the function.
  const openAppSettings = jest.spyOn(QHDeepLink, 'openAppSettings').mockResolvedValue();
  openAppSettingsAlert('Camera', 'Allow it');
  expect(lastAlert().buttons.map(({ text }) => text)).toEqual(['Cancel', 'Go to Settings']);
  lastAlert().buttons[1].onPress?.();
  expect(openAppSettings).toHaveBeenCalled();
});
