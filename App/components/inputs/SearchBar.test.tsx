/*
 * Plays a member's search against `SearchBar` and checks which callbacks reach the owner, and in
 * which order. `Search` stands in for that owner: it keeps the text in state, feeds it back as
 * `value`, and logs each callback in the shared `calls`. The tests look controls up by role and
 * label, so the button names are part of what they check.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { SearchBar } from './SearchBar';

const calls: string[] = [];

// Empties the array in place, because the callbacks in `Search` push to this same one.
beforeEach(() => void calls.splice(0));

function Search() {
  const [query, setQuery] = useState('');
  const change = (text: string) => {
    calls.push(`change "${text}"`);
    setQuery(text);
  };
  return (
    <SearchBar
      placeholder="Search cards"
      value={query}
      onChangeText={change}
      onSubmit={() => calls.push(`submit "${query}"`)}
      onClear={() => calls.push('clear')}
      onCancel={() => calls.push('cancel')}
    />
  );
}

it('can be given up for as long as the member searches', () => {
  render(<Search />);
  const field = screen.getByLabelText('Search cards');
  const canCancel = () => !!screen.queryByRole('button', { name: 'Cancel' });
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'visa');
  // The text is still there, so Cancel outlives the focus; Reset then empties it, and Cancel goes.
  fireEvent(field, 'blur');
  expect(canCancel()).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Reset' }));
  expect(canCancel()).toBe(false);
});

it('searches, starts again and gives up', () => {
  render(<Search />);
  const field = screen.getByLabelText('Search cards');
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'visa');
  fireEvent(field, 'submitEditing');
  fireEvent.press(screen.getByRole('button', { name: 'Reset' }));
  fireEvent.changeText(field, 'gas');
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(screen.queryByRole('button')).toBeNull();
  expect(calls).toEqual([
    'change "visa"',
    'submit "visa"',
    'change ""',
    'clear',
    'change "gas"',
    'change ""',
    'cancel',
  ]);
});
