/*
 * Runs a retry that stays pending until the test rejects it, with fake timers to get past any
 * delay between presses.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { ErrorScreen } from './ErrorScreen';

it('is busy while it tries again, and can try once more after a failure', async () => {
  jest.useFakeTimers();
  // Replaced at each call of retry, so it rejects the latest attempt.
  let fail = () => {};
  const retry = jest.fn(
    () =>
      new Promise((_, reject) => {
        fail = () => reject(new Error('no answer'));
      }),
  );
  renderInScreen(<ErrorScreen title="Something is wrong" buttonText="Try again" onButtonPress={retry} />);
  const press = () => {
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    act(() => jest.advanceTimersByTime(1000));
  };

  press();
  press();
  expect(retry).toHaveBeenCalledTimes(1);
  // The async act lets the rejection reach the component before the next press.
  await act(async () => fail());
  press();
  expect(retry).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Contact support')).toBeOnTheScreen();
});
