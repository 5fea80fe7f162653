/*
 * Checks when `ValidatedTextInput` shows an error, when it has it read aloud, and how it trims
 * text. `EmailField` is the owner in all tests: it keeps the text and calls it valid once it holds
 * an "@".
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { ValidatedTextInput, type ValidatedTextInputProps } from './ValidatedTextInput';

/**
 * `props` come last, so a test can replace any of the defaults.
 */
function EmailField(props: Partial<ValidatedTextInputProps>) {
  const [email, setEmail] = useState('');
  return (
    <ValidatedTextInput
      label="Email"
      value={email}
      onChangeText={setEmail}
      isValid={email.includes('@')}
      errorMessage="Not an address"
      {...props}
    />
  );
}

const input = () => screen.getByLabelText('Email');
const hasError = () => screen.queryByText('Not an address') !== null;

// The lists tell whether the error shows at the start and after "ann", leaving, emptying and
// "bob". An empty field shows none, and "bob" needs no second blur, because leaving once is
// enough.
it.each([
  ['as soon as there is a text', false, [false, true, true, false, true]],
  ['once the member has left the field', true, [false, false, true, false, true]],
])('says what is wrong %s', (_when, validateOnBlur, errors) => {
  render(<EmailField validateOnBlur={validateOnBlur} />);
  const seen = [
    () => {},
    () => fireEvent.changeText(input(), 'ann'),
    () => fireEvent(input(), 'blur'),
    () => fireEvent.changeText(input(), ''),
    () => fireEvent.changeText(input(), 'bob'),
  ].map((step) => {
    step();
    return hasError();
  });
  expect(seen).toEqual(errors);
});

it('has a screen reader read an error when it comes', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  render(<EmailField />);
  // "ann@" is valid and ends the first error, so the same message for "bob" counts as new and is
  // read again.
  for (const text of ['ann', 'ann@', 'bob']) fireEvent.changeText(input(), text);
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Not an address', 'Not an address']);
});

it('takes away white space around the text, which the member sees until they leave', () => {
  const onBlur = jest.fn();
  render(<EmailField trimWhitespaceOnBlur onBlur={onBlur} />);
  fireEvent.changeText(input(), ' ann@example.com ');
  expect(input().props.value).toBe(' ann@example.com ');
  fireEvent(input(), 'blur');
  expect(input().props.value).toBe('ann@example.com');
  // No arguments: the blur event isn't passed on.
  expect(onBlur).toHaveBeenCalledWith();
});
