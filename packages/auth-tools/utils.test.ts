/*
 * Checks that mapKeysDeep renames, drops and keeps keys for a single record, a list of records and
 * undefined.
 */
import { mapKeysDeep } from './utils';

it('renames keys at every depth, drops some and keeps the rest', () => {
  const item = { __typename: null, zipCode: 'zip_code' } as const;
  const keyMap = { __typename: null, numAccounts: 'num_accounts', addresses: ['places', item] } as const;
  const record = { __typename: 'A', numAccounts: 2, other: 1, addresses: [{ __typename: 'B', zipCode: '97301' }] };
  // `other` isn't in the map and stays, while `__typename` maps to null at both depths and goes.
  const expected = { num_accounts: 2, other: 1, places: [{ zip_code: '97301' }] };
  expect(mapKeysDeep(record, keyMap)).toEqual(expected);
  expect(mapKeysDeep([record], keyMap)).toEqual([expected]);
  expect(mapKeysDeep(undefined, keyMap)).toBeUndefined();
});
