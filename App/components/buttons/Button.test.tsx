/*
 * Presses buttons and links on a fake clock and counts the calls that reach the handler. Further
 * tests cover the states that block a press and the limit of the count.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { t } from '@/i18n';
import { renderInScreen } from '@/testing/renderInScreen';
import { Button, type ButtonProps } from './Button';
import { Link } from './Link';

// The debounce reads `performance.now()`, which moves here only when a test advances the timers.
jest.useFakeTimers();

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));

it.each([
  ['a button', Button],
  ['a link', Link],
])('lets through only the first press of a quick series on %s', (_what, Control) => {
  const onPress = jest.fn();
  renderInScreen(<Control onPress={onPress}>{t('continue')}</Control>);
  // Each press restarts the wait, even one that is held back. The third comes 600 ms after the
  // first but 300 after the second, so it is dropped; a pause of 500 lets one through, 499
  // doesn't.
  const counts = [0, 300, 300, 500, 499].map((pause) => {
    jest.advanceTimersByTime(pause);
    press();
    return onPress.mock.calls.length;
  });
  expect(counts).toEqual([1, 1, 1, 2, 2]);
  expect(onPress).toHaveBeenCalledWith(
    expect.objectContaining({ navigationSourceImpressionId: 'impression-of-the-screen' }),
  );
});

it.each<[string, Partial<ButtonProps>]>([
  ['disabled', { enabled: false }],
  ['loading', { isLoading: true }],
  ['disabled without showing it', { disabledWithoutFeedback: true }],
])('can be found but not pressed while it is %s', (_state, props) => {
  const onPress = jest.fn();
  renderInScreen(<Button {...props} onPress={onPress} />);
  press();
  expect(onPress).not.toHaveBeenCalled();
});

it('counts up to 99', () => {
  for (const [count, isShown] of [
    [0, true],
    [99, true],
    [100, false],
  ] as const) {
    // Without the unmount, the next round could find the text of the button before.
    const { unmount } = renderInScreen(<Button count={count}>Filters</Button>);
    expect(Boolean(screen.queryByText(String(count)))).toBe(isShown);
    unmount();
  }
});
