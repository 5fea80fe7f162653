/*
 * Checks that closing the confirmation screen or pressing the back key asks the member first, even
 * when the surrounding flow has handlers of its own for both. The screen runs in a real navigation
 * host, while the alert is mocked so that its buttons can be pressed from the test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showAlert } from 'shell/alert';
import { Navigation, NavigationHost } from 'shell/navigation';
import { pressBack } from 'shell/navigation/member';
import { provideStore } from '@/boot/getStore';
import { Buttons } from '@/navigation/buttons';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { withScreenContexts } from '@/navigation/withScreenContexts';
import { createTestStore } from '@/testing/createTestStore';
import { MigrationConfirmationScreen } from './MigrationConfirmationScreen';

jest.mock('shell/alert', () => ({ showAlert: jest.fn() }));
jest.mock('shell/navigation/host/motion');
// Time stands still unless the test advances it, which it does once after rendering.
jest.useFakeTimers();

const financialPortal = { id: 'old', accounts: [], marketplaceInstitution: { id: 'bank', name: 'Northlight Savings' } };

it.each<[string, () => unknown]>([
  ['the close button', () => fireEvent.press(screen.getByRole('button', { name: 'Close' }))],
  ['the back key', () => pressBack('phone')],
])('asks before %s calls off the move, although the flow around it would end', async (_name, leave) => {
  const store = createTestStore();
  provideStore(() => store);
  Navigation.register({ MigrationConfirmationScreen: withScreenContexts(MigrationConfirmationScreen) }, store);
  const endFlow = jest.fn();
  const onCancel = jest.fn();
  // Stands in for the flow: both the close button and the back key are set to `endFlow`, and the
  // screen has to replace them with its own.
  await Navigation.setSingleRoot([
    {
      ...withProps(ScreenConfigs.FinancialData.MigrationConfirmation, {
        financialPortal,
        onCancel,
        onConfirm: jest.fn(),
      }),
      topBar: { rightButton: { ...Buttons.dismissModalFSM, onPress: endFlow } },
      overrideBackPress: endFlow,
    },
  ]);
  render(<NavigationHost />);
  // Gives the host time to settle, so that the close button is there to be pressed.
  await act(async () => jest.advanceTimersByTime(500));

  await act(async () => void leave());
  // Neither has been called yet: leaving has only opened the alert.
  expect([endFlow.mock.calls.length, onCancel.mock.calls.length]).toEqual([0, 0]);
  // The arguments are title, message and buttons; the message is skipped.
  const [title, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(title).toBe('Are you sure?');
  buttons?.find(({ text }) => text === 'Yes, cancel it')?.onPress?.();
  expect(onCancel).toHaveBeenCalled();
});
