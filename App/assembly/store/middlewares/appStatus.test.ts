/*
 * Plays phone events into a store that runs the middleware: app state, network, keyboard and
 * memory warnings, then the update prompt. Both tests share one store, so what the first leaves in
 * it is still there in the second. `untilCalm` is awaited where an effect comes through promises,
 * such as a network reading or a toast.
 */
import { changeAppState } from 'shell/appState';
import { currentDialog } from 'shell/dialogs/dialogs';
import { sendNativeEvent } from 'shell/nativeEvents';
import { Navigation } from 'shell/navigation';
import { setAirplaneMode } from 'shell/network';
import { reports } from 'shell/reports';
import { provideStore } from '@/boot/getStore';
import { tellFailure } from '@/components/toasts';
import { appMadeActive, screenTransitioned } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { startTestServer } from '@/testing/startTestServer';
import { untilCalm } from '@/testing/untilCalm';
import { writeTestFlags } from '@/testing/writeTestFlags';
import { appStatusMiddleware } from './appStatus';

startTestServer();
const store = createTestStore({}, [appStatusMiddleware]);
provideStore(() => store);

const toasts = () => Navigation.toast.findBy(() => true).map(({ messageText }) => messageText);

it('follows the phone, and says when the network goes and comes back', async () => {
  await untilCalm();
  expect(store.getState().appStatus.networkStatus).toBe('ONLINE');
  changeAppState('background');
  expect(store.getState().appStatus).toMatchObject({ appIsActive: false });
  // Going from unknown to online made no toast.
  expect(toasts()).toEqual([]);

  setAirplaneMode(true);
  await untilCalm();
  expect(toasts()).toEqual(['Are you there, internet? We’re offline.']);
  changeAppState('active');
  await untilCalm();
  expect(store.getState().appStatus).toMatchObject({ appIsActive: true, networkStatus: 'OFFLINE' });
  tellFailure(new Error('No connection'), 'It was not saved');
  // While offline, a failure to save is told as a network problem.
  expect(toasts()).toContainEqual(expect.stringContaining('appears to be offline'));
  setAirplaneMode(false);
  await untilCalm();
  // One toast is left: the offline notice and the failure were both dismissed before this one was
  // queued.
  expect(toasts()).toEqual(['Aaaand we’re back.']);

  sendNativeEvent('keyboardWillShow', { endCoordinates: { height: 291 } });
  expect(store.getState().navigation).toMatchObject({ keyboardIsVisible: true, keyboardHeight: 291 });
  sendNativeEvent('keyboardWillHide');
  expect(store.getState().navigation.keyboardIsVisible).toBe(false);

  sendNativeEvent('trimMemoryWarning', { hintType: 'RUNNING_LOW' });
  await untilCalm();
  expect(reports.map(({ values }) => values[1])).toContainEqual(
    expect.objectContaining({ severity: 'info', context: 'RUNNING_LOW' }),
  );
});

it('asks for an update on the home screen, once per version', () => {
  const goTo = (route: string) => store.dispatch(screenTransitioned(route, { screenId: route, containerId: 'tab' }));
  const takeAlert = () => {
    const alert = currentDialog();
    // The first button is the one that cancels, so the app store is not opened.
    alert?.answer(alert.dialog.buttons[0].answer);
    return alert?.dialog.title;
  };
  writeTestFlags({ AppUpdate: { updatePromptTitle: 'Time for an update', minSupportedVersion: '10.0.0' } });
  goTo('credit');
  expect(takeAlert()).toBeUndefined();
  goTo('home');
  expect(takeAlert()).toBe('Time for an update');
  // Home is still the current route, but 10.0.0 has been prompted for.
  store.dispatch(appMadeActive());
  expect(takeAlert()).toBeUndefined();

  writeTestFlags({ AppUpdate: { minSupportedVersion: '10.1.0' } });
  store.dispatch(appMadeActive());
  // 10.1.0 is a new target and prompts again; with no `updatePromptTitle` in the flag, the default
  // title is used.
  expect(takeAlert()).toMatch('Update your app');
});
