/**
 * Loads a new copy of the sample data under a chosen date and checks its running totals and bill
 * dates. The clock is set before the module is required, so code that runs on loading and code
 * that runs on reading see the same day. Without the module reset, a second test would get the
 * copy cached by the first.
 */
const loadOn = (today: Date) => {
  jest.useFakeTimers({ now: today });
  jest.resetModules();
  return (require('./sampleData') as typeof import('./sampleData')).SAMPLE_DATA;
};

// Fake timers outlive the test that set them, so the real clock is put back after each one, failed
// or not.
afterEach(() => jest.useRealTimers());

it('adds the days of a month up exactly', () => {
  const { currentMonth, previousMonth } = loadOn(new Date(2021, 2, 5)).SPENDING_BY_MONTHS;
  expect(currentMonth.slice(0, 3).map((day) => day.cumulativeValue)).toEqual([2.23, 21.62, 42.52]);
  expect(currentMonth.at(-1)).toEqual({ dayInMonth: 20, value: 0, cumulativeValue: 2319.63 });
  expect(previousMonth.at(-1)).toEqual({ dayInMonth: 29, value: 89.33, cumulativeValue: 3950.43 });
});

// With today at 31 January, the list has to hold four January bills and then the same four in
// February, with ids running on from 3 to 4.
it('lets bills fall due in this month and the next, also on its last day', () => {
  const { UPCOMING_BILLS_V2 } = loadOn(new Date(2021, 0, 31));
  expect(UPCOMING_BILLS_V2.map((bill) => `${bill.id} ${bill.name} ${bill.next_due_date}`)).toEqual([
    '0 Quillcast Cable 2021-01-01',
    '1 T-Quill Phones 2021-01-03',
    '2 Reduva Electric 2021-01-10',
    '3 Quillflix 2021-01-10',
    '4 Quillcast Cable 2021-02-01',
    '5 T-Quill Phones 2021-02-03',
    '6 Reduva Electric 2021-02-10',
    '7 Quillflix 2021-02-10',
  ]);
});
