/*
 * Takes the screen through one failed save and one that succeeds, with a debugging tool waiting
 * for the connection. The failure must leave the form open and the tool unconnected; the success
 * closes the form and lets store actions reach the tool.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { failNext } from 'shell/nativeModule';
import { Navigation } from 'shell/navigation';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { takeApp } from '@/testing/takeApp';
import { takeDebuggingTool } from '@/testing/takeDebuggingTool';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const tool = takeDebuggingTool();

it('connects the app to the tool whose host a tester names, before anybody has signed in', async () => {
  app.draw();
  await app.see(/^sign in$/i);
  // Nobody is signed in, so the screen is presented over whichever container is in front.
  await act(async () => {
    await Navigation.present(String(Navigation.getFrontContainerId()), ScreenConfigs.DevMenu.ToolingScreen);
  });
  expect(await app.see(/^Device ID: \S+/)).toBeTruthy();
  // The switch that forces the tool on is drawn only in the beta stage.
  expect(screen.queryByRole('switch')).toBeNull();
  await app.type('DevTools hostname', tool.hostname);

  // Only the next call fails. The typed host stays in the field, so submitting from the keyboard
  // afterwards saves it without typing it again.
  failNext('TapirModule.setConfiguration');
  await app.press('Change');
  expect(screen.getByLabelText('DevTools hostname')).toBeTruthy();
  expect(tool.connections).toEqual([]);

  fireEvent(screen.getByLabelText('DevTools hostname'), 'submitEditing');
  await waitFor(() => expect(screen.queryByLabelText('DevTools hostname')).toBeNull());
  await waitFor(() => expect(tool.eventsOf('redux/action').map(({ title }) => title)).toContain('App launched'));
});
