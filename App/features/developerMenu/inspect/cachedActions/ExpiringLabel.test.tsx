/*
 * Checks the wording of the countdown for chosen times left, and that it moves with the clock.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ExpiringLabel } from './ExpiringLabel';

// Also holds Date.now still, so the time left in the label is exactly the number given in the row.
jest.useFakeTimers();

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const DAY = 24 * HOUR;

it.each([
  [3 * HOUR + 12 * SECOND, 'Expiring in 3 hours, 0 minutes, 12 seconds'],
  [DAY + 2 * HOUR + 5 * 60 * SECOND + 9 * SECOND, 'Expiring in 1 day, 2 hours, 5 minutes'],
  [365 * DAY + SECOND, 'Expiring in 1 second'],
  [45 * SECOND, 'Expiring in 45 seconds'],
  [999, 'Expiring in 0 seconds'],
  [-1, 'Expired'],
])('says what is left of %i ms', (timeLeft, text) => {
  render(<ExpiringLabel expiration={Date.now() + timeLeft} />);
  expect(screen.getByText(text)).toBeTruthy();
});

it('counts down', () => {
  render(<ExpiringLabel expiration={Date.now() + 2 * SECOND} />);
  act(() => jest.advanceTimersByTime(SECOND));
  expect(screen.getByText('Expiring in 1 second')).toBeTruthy();
  // Three seconds in all, one past the end: at exactly two the label would still say 0 seconds.
  act(() => jest.advanceTimersByTime(2 * SECOND));
  expect(screen.getByText('Expired')).toBeTruthy();
});
