/*
 * Pins down that days are reckoned on the device's own calendar: a plain day text passes through
 * unchanged, and a moment gives its local day.
 */
import { addMonths, firstDayOfMonth, isDayWithin, lastDayOfMonth, toDay } from './days';

it('takes a day for the one that the member has on the calendar', () => {
  // Read as London's midnight, this would be the day before in all of America.
  expect(toDay('2024-02-01')).toBe('2024-02-01');
  expect(firstDayOfMonth('2024-02-01')).toBe('2024-02-01');
  expect(toDay(new Date(2024, 1, 1, 23, 59))).toBe('2024-02-01');
});

it('knows how long months are', () => {
  expect(lastDayOfMonth('2024-02-10')).toBe('2024-02-29');
  // February 2024 has 29 days, so the 31st is cut back to the 29th.
  expect(addMonths('2024-03-31', -1)).toBe('2024-02-29');
  expect(addMonths('2024-12-31', 2)).toBe('2025-02-28');
});

it('counts both ends of a period', () => {
  expect(
    ['2024-01-31', '2024-02-01', '2024-02-29', '2024-03-01'].map((day) => isDayWithin(day, '2024-02-01', '2024-02-29')),
  ).toEqual([false, true, true, false]);
});
