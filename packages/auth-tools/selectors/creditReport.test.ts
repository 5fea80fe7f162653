/*
 * Tests the credit report selectors by building an identity state around a small report and
 * comparing what comes out. It covers account details, the payment calendar, mortgages, inquiries,
 * public records and the member's personal details. The clock is fixed, because the calendar is
 * laid out backwards from today.
 */
import type { TuCreditReportProfile } from '../types';
import { creditReport, getAccounts, getCreditReports, getUserInfo } from '.';
import { identityWith } from './testIdentity';

// Months count from 0, so this is 15 March 2024, and the calendar rows are 2022, 2023 and 2024.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 15) }));
afterEach(() => jest.useRealTimers());

type Tradeline = NonNullable<TuCreditReportProfile['tradelines']>[number];

/**
 * The report is typed loosely so that a test can give only the fields it needs, in either
 * spelling.
 */
const identityOf = (report: object, global_profile = {}) =>
  identityWith({ profiles: { tu_credit_report_profile: report, global_profile } });

/**
 * A single line goes in and lands in either the open or the closed list; joining both finds it
 * without knowing which.
 */
const accountOf = (line: Partial<Tradeline>) => {
  const { open, closed } = getAccounts(identityOf({ tradelines: [line] }));
  return [...open, ...closed][0];
};

it('shows an account with its details', () => {
  // The limit of 0 is there on purpose: it has to give way to the high balance, hence "$1,500"
  // below. The date reported, the remark and the amount past due are left out to show their
  // substitutes.
  const card = accountOf({
    account_type: 'Revolving',
    open_closed: 'Open',
    creditor_name: 'FIRST HARBOR',
    current_balance: 320.4,
    credit_limit: 0,
    high_balance: 1500,
    date_opened_at: '2019-03-05',
    dispute_flag: 'Account not disputed',
    pay_status: 'Too New to Rate',
  });
  expect(card).toMatchObject({ annotation: 'Credit Card', balance: '$320', isOpen: true, name: 'First Harbor' });
  // Flattens the rows of cells into title and detail; colours are checked separately.
  expect(Object.fromEntries(card.detailsTable.flat().map(({ title, detail }) => [title, detail]))).toEqual({
    'Date reported': 'N/A',
    'Date opened': '3/05/2019',
    'Account type': 'Revolving',
    'Credit limit': '$1,500',
    'Account disputed': 'No',
    'Amount past due': '$0',
    Remarks: 'None',
    'Payment status': 'Too New to Rate',
  });
  // The second cell of the last row is the payment status.
  expect(card.detailsTable[3][1].color).toBe('grey');
  // A closed account shows "Closed" even though 20 is still owed on it.
  expect(accountOf({ open_closed: 'Closed', current_balance: 20 })).toMatchObject({ balance: 'Closed', isOpen: false });
});

// Codes run backwards from the given month, one character a month, while a row reads January to
// December. In the first case February 2024 gets "C", January "1", December 2023 "C" and so on.
// The walk ends after March 2022, since February 2022 is where it stops, so 24 of the 40 codes are
// used.
it.each<[what: string, date: string | undefined, codes: string, rows: string[]]>([
  [
    'from last month back to this month two years ago',
    '2024-02-01',
    'C1'.repeat(20),
    ['--1C1C1C1C1C', '1C1C1C1C1C1C', '1C----------'],
  ],
  [
    'the month of a moment, wherever the phone is',
    '2024-02-01T08:00:00.000Z',
    'C1',
    ['------------', '------------', '1C----------'],
  ],
  ['from an earlier year', '2022-12-31', 'C12', ['---------21C', '------------', '------------']],
  ['nothing from before the calendar', '2021-02-01', 'CCC', ['------------', '------------', '------------']],
  ['nothing without a date', undefined, 'CCC', ['------------', '------------', '------------']],
])('puts payments into the calendar: %s', (_, date, codes, rows) => {
  const { history } = accountOf({
    pay_history_status: codes,
    pay_history_break_down: date ? [{ status: 'C' as never, date }] : [],
  });
  // Months without a code are null and are written as "-" to make the rows readable.
  expect(history.map((row) => row.map((code) => code ?? '-').join(''))).toEqual(rows);
});

it('finds the largest open mortgage', () => {
  const mortgage = (current_balance: number, open_closed = 'Open') => ({
    account_type: 'Mortgage',
    open_closed,
    current_balance,
  });
  // The closed mortgage is the largest of the three, so it would win if closed ones were
  // considered.
  const identity = identityOf({ tradelines: [mortgage(120_000), mortgage(250_000), mortgage(900_000, 'Closed')] });
  expect(creditReport.hasOpenMortgageAccounts(identity)).toBe(true);
  expect(creditReport.getTargetMortgageAccount(identity)?.currentBalance).toBe(250_000);
  expect(creditReport.hasOpenMortgageAccounts(identityOf({}))).toBe(false);
});

it('lists inquiries and public records, in whichever spelling they came', () => {
  // This record is spelled in camel case and the other one in snake case; both have to give the
  // same kind of rows.
  const record = { referenceNumber: '77', filedAt: '2020-11-30' };
  const identity = identityOf({
    inquiries: [{ subscriber_name: 'ACME LOANS', inquiry_type: 'A', inquired_at: '2024-01-09' }],
    public_records: [
      { courtName: 'County', ...record },
      { court_name: 'City', filed_at: '2021-02-01' },
    ],
  });
  // The second record has no reference number. `toEqual` ignores properties that are undefined, so
  // its annotation needn't be listed.
  expect(getCreditReports(identity)).toEqual({
    inquiries: [[{ value: 'Acme Loans', annotation: '1/09/2024' }, { value: 'Authorized or spouse user' }]],
    publicRecords: [
      [{ value: 'County', annotation: '77' }, { value: '11/30/2020' }],
      [{ value: 'City' }, { value: '2/01/2021' }],
    ],
  });
});

it('says who the member is, each name once and the last employer first', () => {
  // "Jo Ann" and "Smith" repeat the full name and must not show twice. The employers are given
  // oldest first, so the expected order proves the sorting.
  const identity = identityOf(
    {
      current_address: {
        address_line_1: '1 Elm St',
        address_line_2: null,
        city: 'Reno',
        state: 'NV',
        zip_code: '89501',
      },
      employers: [
        { name: 'Old', date_updated_at: '2019-01-01' },
        { name: 'New', date_updated_at: '2021-01-01' },
      ],
    },
    { full_name: 'Jo Ann Smith', first_name: 'Jo Ann', last_name: 'Smith', legal_first_name: 'Joanne' },
  );
  expect(getUserInfo(identity)).toEqual({
    names: ['Jo Ann Smith', 'Joanne Smith'],
    addresses: [['1 Elm St', 'Reno', 'NV, 89501']],
    employers: ['New', 'Old'],
  });
});
