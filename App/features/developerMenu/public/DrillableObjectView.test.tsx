/*
 * Renders the tree and checks it by the text and buttons a user would find: one-line values,
 * opening and closing, the order of entries and the hiding of secrets. The trees start closed
 * unless autoExpandDepth is given.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DrillableObjectView } from './DrillableObjectView';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it.each<[unknown, string]>([
  [null, 'parent: null'],
  [undefined, 'parent: undefined'],
  ['', 'parent: ""'],
  [0, 'parent: 0'],
  [[], 'parent: []'],
  [new Date(), 'parent: {}'],
  [{ a: 1 }, 'parent: +'],
])('shows %p in one line', (value, line) => {
  render(<DrillableObjectView value={value} />);
  expect(screen.getByText(line)).toBeTruthy();
});

it('opens level by level, and forgets what was open inside', () => {
  render(<DrillableObjectView keyName="queue" value={{ events: { pending: [7] } }} />);
  press('queue: +');
  press('events: +');
  expect(screen.getByText('pending: +')).toBeTruthy();
  // Closing the root unmounts its children, and their open state goes with them.
  press('queue: -');
  press('queue: +');
  expect(screen.getByText('events: +')).toBeTruthy();
});

it('sorts the entries by name', () => {
  // Eleven entries are the fewest that give a two-digit name, and so tell text order from number
  // order: 10 comes before 2.
  render(<DrillableObjectView value={Array.from({ length: 11 }, () => true)} autoExpandDepth={1} />);
  const names = screen.getAllByText(/^\d+: true$/).map(({ children }) => parseInt(String(children[0]), 10));
  expect(names).toEqual([0, 1, 10, 2, 3, 4, 5, 6, 7, 8, 9]);
});

it('shows no secret, at no depth', () => {
  const frame = { visitor_identity_assertion_token: 'secret-1', accessToken: { value: 'secret-2' } };
  const uri = 'quillhaven-app://open/email-verification?verify_token=secret-4';
  const value = { frame, loginForm: [{ value: 'secret-3' }], uri, seen: 1 };
  render(<DrillableObjectView value={value} autoExpandDepth={9} />);
  // Proves that the tree is open, so the missing secrets below are hidden and not merely folded
  // away.
  expect(screen.getByText('seen: 1')).toBeTruthy();
  expect(screen.getAllByText(/••••••/).length).toBeGreaterThanOrEqual(4);
  expect(screen.queryByText(/secret/)).toBeNull();
});
