/*
 * Drives the app lock and the alerts through a rendered DialogHost, pressing and typing as a
 * member would. The lock's result and its events are read from outside, while the screen shows
 * what is open. The open dialogs, the biometrics setting and a pending log-out live in modules and
 * outlast a single test. Tests therefore close what they open, and one of them builds on those
 * before it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Keyboard, Text } from 'react-native';
import { showAlert } from '../alert';
import { Modal } from '../Modal';
import { QHAppLock, setBiometrics } from '../modules/QHAppLock';
import { onNativeEvent } from '../nativeEvents';
import { DialogHost } from './DialogHost';

beforeEach(() => {
  render(<DialogHost />);
});

/**
 * Fails when no such button is on the screen, so each press also checks that the button is there.
 */
const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));

describe('the app lock', () => {
  const PIN = { type: 'PIN_CODE', context: { pinCode: '1234' } } as const;
  const FINGER = { type: 'BIOMETRIC', context: {} } as const;

  // One listener serves the whole group. The array is emptied in place, because the listener goes
  // on pushing into this same one.
  const events: string[] = [];
  onNativeEvent('onAppLockChallengeAction', ({ event, type }) => events.push(`${event} ${type}`));
  beforeEach(() => {
    events.length = 0;
  });

  /** Brings what came of it: "unlocked", or the code of the error. */
  const unlock = async (appLockTypes: (typeof PIN | typeof FINGER)[]) => {
    // An object, because unlock returns while the lock is still open: the outcome is written into
    // it later, and the tests read it again.
    const result = { outcome: 'waiting' };
    await act(async () => {
      QHAppLock.unlock({ appLockTypes }).then(
        () => {
          result.outcome = 'unlocked';
        },
        ({ code }) => {
          result.outcome = code;
        },
      );
    });
    return result;
  };

  it('opens with the right PIN only', async () => {
    const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
    const result = await unlock([PIN]);
    // A field of the app may have the focus, and the pad would lie under the keyboard.
    expect(closeKeyboard).toHaveBeenCalled();
    fireEvent.changeText(screen.getByLabelText('PIN'), '4321');
    expect(screen.getByText('Wrong PIN. 4 more and you will be logged out.')).toBeOnTheScreen();
    expect(result.outcome).toBe('waiting');

    // The pad answers in a timeout, after the key has been handled, so the outcome has to be
    // waited for.
    fireEvent.changeText(screen.getByLabelText('PIN'), '1234');
    await waitFor(() => expect(result.outcome).toBe('unlocked'));
    expect(screen.queryByLabelText('PIN')).toBeNull();
    expect(events).toEqual(['Viewed Pin', 'Failed Pin', 'Succeeded Pin']);
  });

  it('hides the app with its windows, and logs out after five wrong PINs, however often it is opened', async () => {
    render(
      <DialogHost>
        <Text>Net worth</Text>
        <Modal>
          <Text>Add an account</Text>
        </Modal>
      </DialogHost>,
    );
    // Goes through the keys, not the field. Each press draws the pad anew before the next, which
    // adds its digit to the PIN so far.
    const guess = (times: number) => {
      for (const digit of '9999'.repeat(times)) press(digit);
    };
    await unlock([PIN]);
    // The host keeps its children mounted under a lock. These queries pass over hidden elements,
    // so null means out of sight.
    expect(screen.queryByText('Net worth')).toBeNull();
    expect(screen.queryByText('Add an account')).toBeNull();
    guess(3);
    // Three wrong PINs, then the lock is left. The two after reopening make five, so the count
    // must outlast the dialog.
    await act(async () => press('Sign in with password'));
    const result = await unlock([PIN]);
    guess(2);
    await waitFor(() => expect(result.outcome).toBe(QHAppLock.appLockError.userLogout));
  });

  it.each([
    ['Touch the sensor', 'unlocked', 'Succeeded Fingerprint'],
    ['Sign in with password', QHAppLock.appLockError.userCancel, 'Canceled Pin'],
    ['Log out', QHAppLock.appLockError.userLogout, 'Canceled Pin'],
  ])('"%s" ends with %s', async (label, outcome, event) => {
    // With both types the lock is viewed as a PIN lock. Leaving by password or by log-out sends
    // the same event, so only the error code tells them apart.
    const result = await unlock([PIN, FINGER]);
    await act(async () => press(label));
    expect(result.outcome).toBe(outcome);
    expect(events).toEqual(['Viewed Pin', event]);
  });

  // Nothing here logs out: the pending log-out is the one left by the tests above, so this must
  // run after them.
  it('remembers a log-out until the app has done it', async () => {
    await expect(QHAppLock.isPendingLogout()).resolves.toBe(true);
    await QHAppLock.acknowledgePendingLogout();
    await expect(QHAppLock.isPendingLogout()).resolves.toBe(false);
  });

  it('needs no answer without a lock, and fails without a working sensor', async () => {
    expect(await unlock([])).toEqual({ outcome: 'unlocked' });
    // Put back at the end, since the setting would otherwise reach later tests.
    setBiometrics(false);
    expect(await unlock([FINGER])).toEqual({ outcome: QHAppLock.appLockError.biometryNotAvailable });
    setBiometrics(true);
  });
});

describe('alerts', () => {
  it('come one after the other and run the pressed button', () => {
    const pressed: string[] = [];
    act(() => {
      showAlert('First', 'Really?', [
        { text: 'No', style: 'cancel' },
        { text: 'Yes', onPress: () => pressed.push('yes') },
      ]);
      // Opened while the first is still there, so it waits behind it. Without buttons of its own
      // it gets an OK.
      showAlert('Second');
    });
    expect(screen.queryByText('Second')).toBeNull();
    press('Yes');
    press('OK');
    expect(pressed).toEqual(['yes']);
    expect(screen.queryByRole('alertdialog')).toBeNull();
  });
});
