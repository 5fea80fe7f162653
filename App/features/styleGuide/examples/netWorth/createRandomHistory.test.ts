/*
 * Checks the random history on a two-day input, yesterday and today, by looking at the values of
 * its single interval.
 */
import { addMonths, toDay } from 'auth-tools/days';
import { createRandomHistory } from './createRandomHistory';

const today = toDay();
const yesterday = toDay(Date.now() - 86_400_000);
const points = [yesterday, today].map((day) => ({ date: `${day}T00:00:00.000Z`, value: 1 }));
const history = [{ interval: 'ONE_MONTH' as const, history: points }];

const createValues = (minimumValue: string, maximumValue: string, minimumDate: string) =>
  createRandomHistory(history, { minimumValue, maximumValue, minimumDate })[0].history.map(({ value }) => value);

it('gives every day from the first one on a value between two ends, whichever is larger', () => {
  // Equal ends leave one possible draw, so the random result can be compared exactly.
  expect(createValues('7', '7', yesterday)).toEqual([7, 7]);
  expect(createValues('7', '7', today)).toEqual([null, 7]);
  // A first day after today empties the history instead of filling it with nulls.
  expect(createValues('7', '7', addMonths(today, 1))).toEqual([]);

  // The larger end comes first on purpose: the draw sorts them and adds 0 to 50 to 400.
  const [value] = createValues('450', '400', yesterday);
  expect(value).toBeGreaterThanOrEqual(400);
  expect(value).toBeLessThanOrEqual(450);
  expect(Number.isInteger(value)).toBe(true);
});
