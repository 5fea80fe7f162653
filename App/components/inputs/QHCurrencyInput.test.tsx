/*
 * Checks how the currency field reads text, what it reports and how it writes the amount
 * afterwards. `Field` plays the owner: it keeps the amount in state, hands it back as `value` and
 * notes each report in a list shared by the tests. Reading and final writing are checked apart,
 * because the field tidies its text on blur and not during typing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { QHCurrencyInput } from './QHCurrencyInput';

type Options = Partial<ComponentProps<typeof QHCurrencyInput>>;

const reported: unknown[] = [];

function Field(options: Options) {
  const [amount, setAmount] = useState(options.value);
  const change = (newAmount: number | null) => {
    reported.push(newAmount);
    setAmount(newAmount);
  };
  // `value` and `onChangeText` stand after the options, so a `value` among these is only the
  // starting amount.
  return <QHCurrencyInput label="Amount" {...options} value={amount} onChangeText={change} />;
}

const field = () => screen.getByLabelText('Amount');
/** Types one character after the other. */
const type = (text: string) => {
  // Reads the shown text anew for each character, so that what the field added itself, such as the
  // `$`, is carried along.
  for (const character of text) fireEvent.changeText(field(), field().props.value + character);
};

beforeEach(() => {
  // Empties the list in place, as it is a constant shared by all tests.
  reported.length = 0;
});

const CENTS = { includeCents: true };
const BALANCE = { includeCents: true, allowNegative: true };
const DEBT = { allowNegative: true, shouldPrefillNegative: true };

// The columns are the typed text, the options, the text during typing, the last report and the
// text after blur. Without cents `12.5` already reports 13 while `$12.5` still stands. Unreadable
// text reports null and stays for correction, whereas a lone minus reports null and is cleared.
it.each<[string, Options, string, number | null, string]>([
  ['1234', {}, '$1234', 1234, '$1,234'],
  ['12.5', {}, '$12.5', 13, '$13'],
  ['12.5', CENTS, '$12.5', 12.5, '$12.50'],
  ['.', CENTS, '$.', 0, '$0.00'],
  ['5', DEBT, '-$5', -5, '-$5'],
  ['-50', BALANCE, '-$50', -50, '-$50.00'],
  ['-', BALANCE, '-$', null, ''],
  ['75,50', CENTS, '$75,50', 75.5, '$75.50'],
  ['1,250', CENTS, '$1,250', 1250, '$1,250.00'],
  ['۷۵٫۵', CENTS, '$75.5', 75.5, '$75.50'],
  ['-5', {}, '$-5', null, '$-5'],
  ['5a', {}, '$5a', null, '$5a'],
  ['1000000000000000', {}, '$1000000000000000', null, '$1000000000000000'],
])('reads "%s" with %j', (typed, options, shown, amount, shownLater) => {
  render(<Field {...options} />);
  fireEvent(field(), 'focus');
  type(typed);
  expect(field()).toHaveDisplayValue(shown);
  expect(reported.at(-1)).toBe(amount);

  fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue(shownLater);
  // Blur may rewrite the text but must not change the reported amount.
  expect(reported.at(-1)).toBe(amount);
});

it('says what is wrong with an amount', () => {
  render(<Field error="From the form" maxValue={1000} />);
  expect(screen.getByText('From the form')).toBeOnTheScreen();
  type('1a');
  expect(screen.getByText("Oops! Looks like that's not a valid amount.")).toBeOnTheScreen();
  fireEvent.changeText(field(), '$1001');
  expect(screen.getByText('The amount cannot be more than $1,000')).toBeOnTheScreen();
  fireEvent.changeText(field(), '$');
  expect(field()).toHaveDisplayValue('');
});

it('takes a pasted amount with blanks around it', () => {
  render(<Field includeCents />);
  fireEvent.changeText(field(), ' 1,234.50 ');
  fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue('$1,234.50');
  expect(reported.at(-1)).toBe(1234.5);
});

// `$1,25` is what remains when the last digit of `$1,250` is deleted, so its comma still groups
// and the amount is 125, not 1.25. `75,50` replaces the whole text, and there the comma is the
// decimal point.
it.each([
  ['$1,25', 125],
  ['$,250', null],
  ['75,50', 75.5],
])('reads "%s" where "$1,250" stood', (text, amount) => {
  render(<Field includeCents value={1250} />);
  fireEvent.changeText(field(), text);
  expect(reported.at(-1)).toBe(amount);
});

it('takes a typed comma for the point until it has written the amount itself', () => {
  render(<Field includeCents />);
  fireEvent(field(), 'focus');
  type('1250,500');
  // Deletes the last 0. The comma was typed, so it remains the decimal point.
  fireEvent.changeText(field(), '$1250,50');
  expect(reported.at(-1)).toBe(1250.5);
  fireEvent(field(), 'blur');
  // After blur the field has written the amount with its own grouping comma, so the same kind of
  // text now reads as 125.
  fireEvent.changeText(field(), '$1,25');
  expect(reported.at(-1)).toBe(125);
});

it('follows its owner, but not while the member types', () => {
  // Rendered without `Field`, so that the test alone decides the value.
  const { rerender } = render(<QHCurrencyInput label="Amount" value={5} />);
  rerender(<QHCurrencyInput label="Amount" value={1500} />);
  expect(field()).toHaveDisplayValue('$1,500');
  fireEvent(field(), 'focus');
  rerender(<QHCurrencyInput label="Amount" value={7} />);
  expect(field()).toHaveDisplayValue('$1,500');
});
