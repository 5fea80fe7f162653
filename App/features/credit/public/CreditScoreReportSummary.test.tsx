/*
 * Renders the summary against a clock that stands still and looks for its texts.
 */
import { act, render, screen } from '@testing-library/react-native';
import { CreditScoreReportSummary } from './CreditScoreReportSummary';

// The faked timers hold `Date.now()` too, so an offset stays exact until a test moves the clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

// 49 hours are a little over two days, and a day that has begun counts, hence 3.
it.each([
  [-72, ' • Next update soon'],
  [49, ' • Next update in 3 days'],
])('announces an update that is %i hours away', (hours, text) => {
  render(
    <CreditScoreReportSummary
      creditScore={629}
      creditScoreDelta={-1}
      lastUpdated={inHours(-24)}
      nextUpdate={inHours(hours)}
    />,
  );
  for (const part of ['Poor', '1 point', 'Updated 1d ago', text]) expect(screen.getByText(part)).toBeTruthy();
});

it('ages by itself, bears a clock that is behind, and leaves out what is unknown', () => {
  // Two minutes ahead of the clock; three minutes later the update is one minute old.
  render(<CreditScoreReportSummary creditScore={700} lastUpdated={inHours(2 / 60)} />);
  expect(screen.getByText('Updated just now')).toBeTruthy();
  expect(screen.queryByText(/•|Since last update/)).toBeNull();
  act(() => jest.advanceTimersByTime(3 * 60_000));
  expect(screen.getByText('Updated 1m ago')).toBeTruthy();
});
