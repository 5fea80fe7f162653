import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationContext, type ScreenContext } from 'shell/navigation';
import { ErrorScreen } from './ErrorScreen';

const CONTEXT = { containerId: 'container-1' } as ScreenContext;

it('is busy while it tries again, and can try once more after a failure', async () => {
  jest.useFakeTimers();
  let fail = () => {};
  const retry = jest.fn(
    () =>
      new Promise((_, reject) => {
        fail = () => reject(new Error('no answer'));
      }),
  );
  render(
    <NavigationContext.Provider value={CONTEXT}>
      <ErrorScreen title="Something is wrong" buttonText="Try again" onButtonPress={retry} />
    </NavigationContext.Provider>,
  );
  const press = () => {
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    act(() => jest.advanceTimersByTime(1000));
  };

  press();
  press();
  expect(retry).toHaveBeenCalledTimes(1);
  await act(async () => fail());
  press();
  expect(retry).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Contact support')).toBeOnTheScreen();
});
