/*
 * Checks the bill sums, due-date lists, name checks and biller lookup on small literal bills. Days
 * are plain YYYY-MM-DD strings, so nothing here depends on the clock. The list made by
 * `createBillInstances` also feeds the upcoming total.
 */
import {
  computeAverageMonthlyBillsSpend,
  computeMonthlyBasisBillSpend,
  computeUpcomingBillsTotal,
  createBillInstances,
  getCanonicalBillerName,
  getIsDuplicateBillName,
} from './bills';

// Weekly 25 / (1/4) gives 100 and quarterly 90 / 3 gives 30. A frequency without an entry in the
// map costs 0 a month.
it.each([
  ['WEEKLY', 25, 100],
  ['QUARTERLY', 90, 30],
  ['ONE_TIME', 90, 0],
  [undefined, 90, 0],
])('spreads a bill that comes %s over the months', (frequency, amount, monthly) => {
  expect(computeMonthlyBasisBillSpend({ frequency, amount })).toBe(monthly);
});

it('adds up what bills cost in a month', () => {
  const bills = [
    { frequency: 'MONTHLY', amount: 50 },
    { frequency: 'ANNUALLY', amount: 120 },
  ];
  // 50 / 1 + 120 / 12 = 60.
  expect(computeAverageMonthlyBillsSpend(bills)).toBe(60);
  expect(computeAverageMonthlyBillsSpend([])).toBe(0);
});

it('lists each due date between two days, and leaves out of the total what was paid on time', () => {
  const bills = [
    { name: 'Rent', amount: 900, past_due_dates: ['2021-03-01'], next_due_dates: ['2021-03-15', '2021-04-15'] },
    { name: 'Phone', amount: 40.1, next_due_dates: ['2021-03-31'], paid_date: '2021-03-31' },
    { name: 'Car', amount: 950.2, next_due_dates: ['2021-03-15'], paid_date: '2021-03-14' },
  ];
  // Past and next due dates both yield entries. On 2021-03-15 Car comes before Rent because 950.2
  // is more than 900.
  const instances = createBillInstances(bills, '2021-03-01', '2021-03-31');
  expect(instances?.map((bill) => [bill.name, bill.next_due_date])).toEqual([
    ['Rent', '2021-03-01'],
    ['Car', '2021-03-15'],
    ['Rent', '2021-03-15'],
    ['Phone', '2021-03-31'],
  ]);
  // The later start drops the Rent of 2021-03-01, and Phone was paid on its due date. Car, paid a
  // day early, still counts: 950.2 + 900 = 1850.2.
  expect(computeUpcomingBillsTotal(instances, '2021-03-02', '2021-03-31')).toBe(1850.2);
  expect(createBillInstances(undefined, '2021-03-01', '2021-03-31')).toBeNull();
});

it('lets a bill keep its own name', () => {
  const myBills = [{ id: '7', name: 'Rent' }];
  expect(getIsDuplicateBillName({ name: 'Rent', id: '7', myBills })).toBe(false);
  expect(getIsDuplicateBillName({ name: 'Rent', id: '8', stagedBills: myBills })).toBe(true);
});

// Case is ignored, but a leading space is not trimmed. 'constructor' would find an inherited
// property if the billers stood in a plain object instead of a Map.
it.each([
  ['VERIZON Wireless', 'VERIZON'],
  [' verizon wireless', null],
  ['constructor', null],
  [undefined, null],
])('knows the biller %j', (name, biller) => {
  expect(getCanonicalBillerName(name)).toBe(biller);
});
