import { formatMoney, mapKeysDeep, toTitleCase } from './utils';

it.each([
  [formatMoney(1234.56), '$1,235'],
  [formatMoney(1234.56, true), '$1,234.56'],
  [formatMoney(-5.5, true), '-$5.50'],
  [formatMoney(null), '$0'],
  [formatMoney(5, false, 'EUR'), '€5'],
  [formatMoney(5, false, undefined, 'not a locale'), '$5'],
  [formatMoney(1.255, false, undefined, undefined, { maximumFractionDigits: 2 }), '$1.26'],
])('formats money: %s', (text, expected) => expect(text).toBe(expected));

it('writes names in title case', () => {
  expect(toTitleCase(' TOTAL  checking ')).toBe('Total  Checking');
  expect(toTitleCase(null)).toBe('');
});

it('renames keys at every depth, drops some and keeps the rest', () => {
  const item = { __typename: null, zipCode: 'zip_code' } as const;
  const keyMap = { __typename: null, numAccounts: 'num_accounts', addresses: ['places', item] } as const;
  const record = { __typename: 'A', numAccounts: 2, other: 1, addresses: [{ __typename: 'B', zipCode: '97301' }] };
  const expected = { num_accounts: 2, other: 1, places: [{ zip_code: '97301' }] };
  expect(mapKeysDeep(record, keyMap)).toEqual(expected);
  expect(mapKeysDeep([record], keyMap)).toEqual([expected]);
  expect(mapKeysDeep(undefined, keyMap)).toBeUndefined();
});
