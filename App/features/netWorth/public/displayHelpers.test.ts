/*
 * Checks the small pure helpers behind the net worth figures, graph and suggestions with worked
 * examples.
 */
import { formatValue } from './formatValue';
import { getNetWorthValueDomain } from './getNetWorthValueDomain';
import { getWeeklyHistory } from './getWeeklyHistory';
import { getVisibleLinkingOpportunities } from './linkingOpportunities';

// A negative debt, such as -250, loses both signs and reads as a credit.
it.each([
  [null, false, '$--'],
  [undefined, true, '-$--'],
  [0, true, '-$0'],
  [250, true, '-$250'],
  [-250, true, '$250'],
  [-1234.6, false, '-$1,235'],
])('shows %s (a debt: %s) as %s', (value, isDebt, text) => expect(formatValue(value, isDebt)).toBe(text));

// First row: a third of the spread of 300 is 100, and a limit of 0 counts as none. Last row: one
// value is left, so a tenth of it is the margin and the limit of 100 is not applied.
it.each([
  [[100, 400], 0, [0, 500]],
  [[10_000, 40_000], 1000, [9000, 41_000]],
  [[null, 5000], 100, [4500, 5500]],
])('leaves room around %j', (values, maxMargin, domain) => {
  expect(
    getNetWorthValueDomain(
      values.map((value) => ({ value })),
      maxMargin,
    ),
  ).toEqual(domain);
});

it('thins a history from its last day backwards', () => {
  expect(getWeeklyHistory([0, 1, 2, 3, 4, 5, 6, 7, 8, 9])).toEqual([2, 9]);
});

it('drops suggestions that are dismissed or linked, but none for lacking an institution', () => {
  const named = (name: string) => ({
    institutionCanonicalId: name,
    institutionCanonicalName: name,
    numberOfAccounts: 1,
  });
  const unnamed = { institutionCanonicalId: null, numberOfAccounts: 2 };
  const accounts = [
    { financialPortal: { canonicalInstitutionId: 'Linked' } },
    { financialPortal: { canonicalInstitutionId: null } },
  ];
  // The unnamed one stays although an account also has a null id, because null never counts as
  // linked.
  const all = [named('Acme Bank'), named('Linked'), unnamed];
  expect(getVisibleLinkingOpportunities(all, accounts, { 'loans+acme bank': 'then' }, 'LOANS')).toEqual([unnamed]);
});
