/*
 * Drives the phone field as a member would, through focus, edits and blur, and checks both the
 * text on display and what the owner hears. The cases cover typing at the end, erasing in the
 * middle, pasted or prefilled numbers with a country code, and when the error appears.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { QHPhoneNumberInput } from './QHPhoneNumberInput';

/**
 * Shared by the tests, which is why they look only at its latest calls.
 */
const onChangeText = jest.fn();
const field = () => screen.getByLabelText('Phone number');
const draw = (options: { shouldShowCountryCode?: boolean; value?: string } = {}) =>
  render(<QHPhoneNumberInput label="Phone number" {...options} onChangeText={onChangeText} />);

it('puts the number in order while it is typed', () => {
  draw();
  fireEvent(field(), 'focus');
  // Each key is added to what the field shows by then, so the brackets and dashes it put in are
  // fed back to it.
  const shown = [...'55512345678'].map((digit) => {
    fireEvent.changeText(field(), field().props.value + digit);
    return field().props.value;
  });
  expect(shown).toEqual([
    '(5',
    '(55',
    '(555',
    '(555) - 1',
    '(555) - 12',
    '(555) - 123',
    '(555) - 123 - 4',
    '(555) - 123 - 45',
    '(555) - 123 - 456',
    '(555) - 123 - 4567',
    '(555) - 123 - 4567',
  ]);
  // These calls come from the ninth and tenth digits. The eleventh is refused before anything is
  // reported.
  expect(onChangeText.mock.calls.slice(-2)).toEqual([[null], ['(555) - 123 - 4567']]);

  fireEvent(field(), 'blur');
  expect(onChangeText).toHaveBeenLastCalledWith('5551234567');
});

it('lets the member erase in the middle, and puts the number in order when they leave', () => {
  draw({ value: '5551234567' });
  // Each text is one character shorter than the one before. The last has lost a digit, and nine
  // digits are reported as null.
  for (const text of ['(555) -123 - 4567', '(555) 123 - 4567', '(555)123 - 4567', '(555123 - 4567', '(55123 - 4567']) {
    fireEvent.changeText(field(), text);
    expect(field()).toHaveDisplayValue(text);
  }
  expect(onChangeText).toHaveBeenLastCalledWith(null);
  // The tenth digit is back: the owner hears the ordered number at once, while the field waits for
  // the blur.
  fireEvent.changeText(field(), '(556123 - 4567');
  expect(onChangeText).toHaveBeenLastCalledWith('(556) - 123 - 4567');
  fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue('(556) - 123 - 4567');
  expect(onChangeText).toHaveBeenLastCalledWith('5561234567');
});

it.each([
  ['+1 (555) 123-4567', false, '(555) - 123 - 4567'],
  ['1 555 123 4567', false, '(555) - 123 - 4567'],
  ['5551234567', true, '+1 (555) 123 - 4567'],
  ['15551234567', true, '+1 (555) 123 - 4567'],
  ['+15551234567', true, '+1 (555) 123 - 4567'],
])('takes "%s" from the clipboard or the phone', (text, shouldShowCountryCode, shown) => {
  const { unmount } = draw({ shouldShowCountryCode });
  fireEvent.changeText(field(), text);
  expect(field()).toHaveDisplayValue(shown);
  unmount();

  // The field reads `value` only when it is first drawn, so this needs a fresh one.
  draw({ shouldShowCountryCode, value: text });
  expect(field()).toHaveDisplayValue(shown);
});

it('complains about half a number only after the member has left the field', () => {
  draw();
  fireEvent.changeText(field(), '555');
  expect(screen.queryByText('Invalid phone number')).toBeNull();
  fireEvent(field(), 'blur');
  expect(screen.getByText('Invalid phone number')).toBeOnTheScreen();
  expect(onChangeText).toHaveBeenLastCalledWith(null);
});
