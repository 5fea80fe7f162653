/*
 * Checks the rounding and the defaults of `formatMoney`, also through `formatNumber`, which is
 * built on it.
 */
import { formatMoney } from './formatMoney';
import { formatNumber } from './Num';

it('rounds a half up on an iPhone, too, whose own formatter rounds it to the even digit', () => {
  // The real constructor is kept aside, since the mock would otherwise call itself.
  const { NumberFormat } = Intl;
  jest
    .spyOn(Intl, 'NumberFormat')
    .mockImplementation((locale, options) => new NumberFormat(locale, { ...options, roundingMode: 'halfEven' }));

  expect([2.5, 3.5, -2.5, 2.4999].map((amount) => formatMoney(amount))).toEqual(['$3', '$4', '-$3', '$2']);
  expect(formatMoney(1.005, true)).toBe('$1.01');
  expect(formatNumber(0.125, { style: 'percent' })).toBe('13%');
  // These print as "1e-9" and "1e+30", so appending another exponent gives NaN, and `round` hands
  // the amount back unrounded.
  expect([1e-9, 1e30].map((amount) => formatNumber(amount, { useGrouping: false }))).toEqual([
    '0',
    `1${'0'.repeat(30)}`,
  ]);
});

it.each([
  [formatMoney(1234.56), '$1,235'],
  [formatMoney(1234.56, true), '$1,234.56'],
  [formatMoney(-5.5, true), '-$5.50'],
  [formatMoney(null), '$0'],
  [formatMoney(5, false, 'EUR'), '€5'],
  [formatMoney(5, false, undefined, 'not a locale'), '$5'],
  [formatMoney(1.255, false, undefined, undefined, { maximumFractionDigits: 2 }), '$1.26'],
])('formats money: %s', (text, expected) => expect(text).toBe(expected));
