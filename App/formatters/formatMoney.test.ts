import { formatMoney } from './formatMoney';
import { formatNumber } from './Num';

it('rounds a half up on an iPhone, too, whose own formatter rounds it to the even digit', () => {
  const { NumberFormat } = Intl;
  jest
    .spyOn(Intl, 'NumberFormat')
    .mockImplementation((locale, options) => new NumberFormat(locale, { ...options, roundingMode: 'halfEven' }));

  expect([2.5, 3.5, -2.5, 2.4999].map((amount) => formatMoney(amount))).toEqual(['$3', '$4', '-$3', '$2']);
  expect(formatMoney(1.005, true)).toBe('$1.01');
  expect(formatNumber(0.125, { style: 'percent' })).toBe('13%');
  expect([1e-9, 1e30].map((amount) => formatNumber(amount, { useGrouping: false }))).toEqual([
    '0',
    `1${'0'.repeat(30)}`,
  ]);
});
