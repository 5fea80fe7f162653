/*
 * Pins down the edge cases: four parts give null, an empty part counts as 0, and 10 beats 9 as a
 * number.
 */
import { compareVersionStrings } from './appVersion';

it.each([
  ['9.15.0', '9.15', 0],
  ['9.15.0', '9.15.0.1', null],
  ['9.x.0', '9.3.0', 0],
  ['', '1.0', null],
  ['9..1', '9.0.1', 0],
  ['10.0', '9.15.0', 1],
])('compares %s with %s', (a, b, result) => {
  expect(compareVersionStrings(a, b)).toBe(result);
});
