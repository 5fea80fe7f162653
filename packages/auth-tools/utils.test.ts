import { camelCase, formatMoney, mapKeysDeep, mergeDeep, pascalCase, snakeCase, toTitleCase } from './utils';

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

it.each([
  ['CreditScreen', 'credit_screen', 'CreditScreen'],
  ['dismissModalFSM', 'dismiss_modal_fsm', 'DismissModalFsm'],
  ['PYCRCardDetailsScreen', 'pycr_card_details_screen', 'PycrCardDetailsScreen'],
  ['advertiser-disclosure', 'advertiser_disclosure', 'AdvertiserDisclosure'],
  ['HOW_IT_WORKS_PART_1', 'how_it_works_part_1', 'HowItWorksPart1'],
  ['TOP 10 offers', 'top_10_offers', 'Top10Offers'],
])('%s becomes %s and %s', (text, snake, pascal) => {
  expect([snakeCase(text), pascalCase(text)]).toEqual([snake, pascal]);
});

it('writes camel case', () => expect(['CREDIT_CARD', 'loan', ''].map(camelCase)).toEqual(['creditCard', 'loan', '']));

it('renames keys at every depth, drops some and keeps the rest', () => {
  const item = { __typename: null, zipCode: 'zip_code' } as const;
  const keyMap = { __typename: null, numAccounts: 'num_accounts', addresses: ['places', item] } as const;
  const record = { __typename: 'A', numAccounts: 2, other: 1, addresses: [{ __typename: 'B', zipCode: '97301' }] };
  const expected = { num_accounts: 2, other: 1, places: [{ zip_code: '97301' }] };
  expect(mapKeysDeep(record, keyMap)).toEqual(expected);
  expect(mapKeysDeep([record], keyMap)).toEqual([expected]);
  expect(mapKeysDeep(undefined, keyMap)).toBeUndefined();
});

it('merges records at every depth, and keeps whole what is whole', () => {
  const button = { id: 'close', onPress: () => {} };
  const config = { route: 'home', topBar: { title: 'Home', rightButton: button }, list: [1, 2] };
  const merged = mergeDeep<object>(config, { topBar: { title: undefined, hidden: true }, list: [3] });
  expect(merged).toStrictEqual({
    route: 'home',
    topBar: { title: undefined, hidden: true, rightButton: button },
    list: [3],
  });
  expect(config.topBar.title).toBe('Home');
});
