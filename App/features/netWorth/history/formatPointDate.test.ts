/*
 * Checks that a point dated at the member's midnight and one dated at UTC midnight both give the
 * same day.
 */
import { formatPointDate } from './formatPointDate';

afterEach(() => jest.restoreAllMocks());

it.each([
  ['in Guam', -10, '2025-03-01T14:00:00.000Z'],
  ['in London', 0, '2025-03-02T00:00:00.000Z'],
  ['in Denver', 7, '2025-03-02T07:00:00.000Z'],
])('names the day that begins for a member %s', (_, hoursBehind, midnight) => {
  // The offset counts minutes behind UTC, so Guam's is -600.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(60 * hoursBehind);
  for (const date of [midnight, '2025-03-02T00:00:00Z']) {
    expect(formatPointDate(date, 'MMM d, yyyy')).toBe('Mar 2, 2025');
  }
});
