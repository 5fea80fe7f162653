/*
 * Pins down the numbers behind chart axes: the padding of the value range, the choice of dates and
 * the room between labels.
 */
import dayjs from 'dayjs';
import { selectRoomyTicks } from './axes';
import { getDateTickValues, getValueDomain } from './timeSeries';

// The padding is a third of the spread, rounded up: 680 to 690 gives 4. A maxPadding of 0 sets no
// limit, so a spread of 300 gets its full 100.
it.each([
  [[680, 680], undefined, [679, 681]],
  [[680, 681], undefined, [679, 682]],
  [[680, 690, 685], undefined, [676, 694]],
  [[-100, 200], 50, [-150, 250]],
  [[-100, 200], 0, [-200, 300]],
])('leaves air around the values %j', (values, maxPadding, domain) => {
  expect(
    getValueDomain(
      values.map((value) => ({ value })),
      maxPadding,
    ),
  ).toEqual(domain);
});

// Dates between the ends need more than a seventh of the whole span on both sides. From Jan 5 to
// Jan 26 that is 3 days, so Jan 25 goes.
it.each([
  ['2024-01-05 2024-01-12 2024-01-19 2024-01-26', 'Jan 5, Jan 12, Jan 19, Jan 26'],
  ['2024-01-26 2024-01-25 2024-01-05 2024-01-12', 'Jan 5, Jan 12, Jan 26'],
  // The clocks change in between, in most places.
  ['2024-03-01 2024-03-04 2024-03-31 2024-04-08', 'Mar 1, Mar 31, Apr 8'],
  ['2024-01-05 2024-01-05', 'Jan 5, Jan 5'],
])('ticks dates that keep their distance: %s', (days, ticks) => {
  const points = days.split(' ').map((date) => ({ date }));
  expect(
    getDateTickValues(points)
      .map((date) => dayjs(date).format('MMM D'))
      .join(', '),
  ).toBe(ticks);
});

// Labels need 44 points. 30 is too close to 0 and 120 too close to 150, while 60 has room on both
// sides.
it('leaves out labels that would run into each other', () => {
  const select = (ticks: number[]) => selectRoomyTicks(ticks, (tick) => tick);
  expect(select([0, 50, 100, 150])).toEqual([0, 50, 100, 150]);
  expect(select([0, 30, 60, 120, 150])).toEqual([0, 60, 150]);
  expect(select([80, 80])).toEqual([80]);
});
