/*
 * Checks what the basic text field tells its owner and what it shows below the line. The cases
 * cover trimming on blur, the clean-up of typed characters, and whether help or an error is
 * displayed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { QHTextInputV2, type QHTextInputV2Props } from './QHTextInputV2';

const field = () => screen.getByLabelText('City');

// An array in a template is joined with commas and a missing item turns into nothing, so "blur ,"
// means undefined and an empty text.
it.each<[string, boolean, unknown[]]>([
  ['  Salt Lake City ', true, ['change Salt Lake City', 'blur Salt Lake City,  Salt Lake City ']],
  ['Reno', true, ['blur Reno,Reno']],
  ['', true, ['blur ,']],
  [' Reno', false, ['blur , Reno']],
])('reports "%s" when the member leaves the field', (text, trimWhitespaceOnBlur, reports) => {
  // One list for both callbacks proves their order too: the trimmed text is reported as a change
  // before the blur.
  const heard: string[] = [];
  render(
    <QHTextInputV2
      label="City"
      value={text}
      trimWhitespaceOnBlur={trimWhitespaceOnBlur}
      onChangeText={(changed) => heard.push(`change ${changed}`)}
      onBlur={(...texts) => heard.push(`blur ${texts}`)}
    />,
  );
  fireEvent(field(), 'blur');
  expect(heard).toEqual(reports);
});

// Foreign digits become 0 to 9 on a number pad even in a secret field. A secret text on the
// default keyboard must come through untouched, as altering a password would break it.
it.each<[string, QHTextInputV2Props, string]>([
  ['“Coeur d’Alene”', {}, '"Coeur d\'Alene"'],
  ['۰۱२३৪߅６７𝟴𝟡', { keyboardType: 'number-pad', secureTextEntry: true }, '0123456789'],
  ['d’Alene۱', { secureTextEntry: true }, 'd’Alene۱'],
])('reads %s from the keyboard with %j', (typed, options, text) => {
  const onChangeText = jest.fn();
  render(<QHTextInputV2 label="City" {...options} onChangeText={onChangeText} />);
  fireEvent.changeText(field(), typed);
  expect(onChangeText).toHaveBeenCalledWith(text);
});

it('helps while the member is in the field, unless there is an error', () => {
  const { rerender } = render(<QHTextInputV2 label="City" helperText="Where you live" />);
  expect(screen.queryByText('Where you live')).toBeNull();
  fireEvent(field(), 'focus');
  expect(screen.getByText('Where you live')).toBeOnTheScreen();
  // Drawing again keeps the focus, so it is the error alone that drives out the help.
  rerender(<QHTextInputV2 label="City" helperText="Where you live" error="No such city" />);
  expect(screen.queryByText('Where you live')).toBeNull();
  expect(screen.getByText('No such city')).toBeOnTheScreen();
});
