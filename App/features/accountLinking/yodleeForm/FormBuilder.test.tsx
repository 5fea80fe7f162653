/*
 * Renders FormBuilder with a sandbox bank's form and checks two rules: only the chosen alternative
 * is open, and only the last text field submits with its return key.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { institutionNamed } from 'sandbox/catalog/institutions';
import { loginFormOf } from 'sandbox/members/bankForms';
import { FormBuilder } from './FormBuilder';

const onChange = jest.fn();
const onSubmit = jest.fn();
/**
 * The form state is an argument and onChange a bare mock, so a press changes nothing on the screen
 * by itself.
 */
const form = (formState = {}) => (
  <FormBuilder
    provider={{ name: 'Union & Main' }}
    formStructure={loginFormOf(institutionNamed('Union & Main'))}
    {...{ formState, onChange, onSubmit }}
  />
);

it('opens only the chosen one of several rows', () => {
  render(form());
  expect(screen.queryByLabelText('Card number')).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Card number' }));
  // The row's own id receives the option's index; 1 is the second option.
  expect(onChange).toHaveBeenLastCalledWith('card-row', 1);

  // Stands in for the parent, which would store the choice and pass it back.
  screen.rerender(form({ 'card-row': 1 }));
  expect(screen.getAllByPlaceholderText('For Union & Main').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Card number',
    'Password',
    'Security code',
  ]);
});

it('submits with the return key of the last text field alone', () => {
  render(form());
  const inputs = screen.getAllByPlaceholderText('For Union & Main');
  // Each of these still has a mounted input after it, so focus moves on and nothing is submitted.
  for (const input of inputs.slice(0, -1)) fireEvent(input, 'submitEditing');
  expect(onSubmit).not.toHaveBeenCalled();
  fireEvent(inputs[inputs.length - 1], 'submitEditing');
  expect(onSubmit).toHaveBeenCalledTimes(1);
});
