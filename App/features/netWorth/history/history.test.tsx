/*
 * Checks the change tile, the value labels, the graph below zero, and the timing of scrubbing and
 * throttling. The tile tests share netWorthFilterVar, which goes back to TOTAL after each of them.
 * The timing tests run on fake timers that they advance by hand.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { netWorthFilterVar } from 'net-worth';
import { View } from 'react-native';
import { Chart } from '@/components/charts/Chart';
import { renderInScreen } from '@/testing/renderInScreen';
import { createThrottle } from './graph/createThrottle';
import { formatValueTicks } from './graph/formatValueTicks';
import { HistoryGraph } from './graph/HistoryGraph';
import { useLongPressScrub } from './graph/useLongPressScrub';
import { NetWorthChangeTile } from './NetWorthChangeTile';

describe('the change tile', () => {
  afterEach(() => act(() => void netWorthFilterVar('TOTAL')));

  const draw = (values: (number | null)[]) => {
    // The zero before the day is fixed, so a series here can have at most nine points with valid
    // dates.
    const history = values.map((value, day) => ({ value, date: `2025-03-0${day + 1}T00:00:00Z` }));
    renderInScreen(<NetWorthChangeTile history={[{ interval: 'ALL', history }]} selectedInterval="ALL" />);
  };

  it('shows a debt as negative, and its change since the first day with a value', () => {
    netWorthFilterVar('LOANS');
    draw([null, 5000, 6000]);
    // Day one has no value, so the change counts from day two: 6000 - 5000 is $1,000 up, although
    // the debt itself is shown negated.
    for (const label of ['-$6,000', '$1,000', 'Up']) expect(screen.getByLabelText(label)).toBeTruthy();
    expect(screen.getByText('since Mar 2, 2025')).toBeTruthy();
  });

  it('counts in cents', () => {
    draw([100.64, 130.14]);
    // 130.14 - 100.64 is 29.50, which rounds to $30. Rounding the amounts first would give 130 -
    // 101 = $29.
    expect(screen.getByLabelText('$30')).toBeTruthy();
  });

  it('names no date for a series without values', () => {
    draw([null, null]);
    expect(screen.getByLabelText('$--')).toBeTruthy();
    expect(screen.queryByText(/since/)).toBeNull();
  });
});

it.each([
  [
    [916, 1125, 1333],
    ['$916', '$1.1K', '$1.3K'],
  ],
  [
    [3_449_100, 3_456_000, 3_462_900],
    ['$3.449M', '$3.456M', '$3.463M'],
  ],
])('the lines of the graph at %j read %j', (values, labels) => {
  // In the second case one decimal gives $3.5M twice and two decimals give $3.46M twice, so only
  // the third makes the labels differ.
  expect(formatValueTicks(values)).toEqual(labels);
});

it('names beside the graph what the member has, also below zero', () => {
  const history = [-2500, 500].map((value, day) => ({ value, date: `2025-03-0${day + 1}T00:00:00Z` }));
  renderInScreen(
    <HistoryGraph history={history} dateTickValues={[]} formatDateTick={String} formatValueTicks={formatValueTicks} />,
  );
  const layout = { x: 0, y: 0, width: 358, height: 175 };
  // The test renderer does no layout, so the size of the chart is sent by hand.
  fireEvent(screen.UNSAFE_getByType(Chart).findAllByType(View)[0], 'layout', { nativeEvent: { layout } });
  const labels = screen.getAllByText(/\$/, { includeHiddenElements: true });
  expect(labels.map(({ props }) => props.children)).toEqual(['-$3.5K', '-$1K', '$1.5K']);
});

describe('scrubbing', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each([
    [100, []],
    [150, ['begin', 4, 5, 'end']],
  ])('after a touch of %d ms reports %j', (ms, expected) => {
    // At 100 ms the hold timer is still pending and the lift clears it. At 150 ms it has fired
    // with 4, the latest index, and not with the 3 that started it.
    const heard: unknown[] = [];
    const { result } = renderHook(() =>
      useLongPressScrub(150, {
        onBegin: () => heard.push('begin'),
        onMove: (index) => heard.push(index),
        onEnd: () => heard.push('end'),
      }),
    );
    act(() => {
      result.current.follow(3);
      result.current.follow(4);
      jest.advanceTimersByTime(ms);
      result.current.follow(5);
      result.current.follow(null);
      // Time runs on after the lift, so a timer left behind would show up in what was heard.
      jest.advanceTimersByTime(1000);
    });
    expect(heard).toEqual(expected);
  });

  it('passes on the first and the last of a quick series, and nothing after the end', () => {
    const heard: number[] = [];
    const throttle = createThrottle(250);
    for (const day of [1, 2, 3]) throttle.run(() => heard.push(day));
    // Day 1 ran at once, and day 3 took the place of day 2 while waiting. Running day 3 now starts
    // another wait, so day 4 is held and cancel drops it.
    jest.advanceTimersByTime(250);
    throttle.run(() => heard.push(4));
    throttle.cancel();
    jest.advanceTimersByTime(1000);
    expect(heard).toEqual([1, 3]);
  });
});
