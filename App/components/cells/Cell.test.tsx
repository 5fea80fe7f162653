/*
 * Draws cells in a test screen and checks which details become text, what the press handler
 * receives, and that a row without a handler has no button role.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { Cell } from './Cell';

it.each([
  [0, '0'],
  ['$5', '$5'],
  ['', ''],
  [Number.NaN, ''],
  [Number.POSITIVE_INFINITY, ''],
])('shows the detail %p as "%s"', (detail, text) => {
  // The empty handler makes the row a button, whose whole text is then compared: `Balance0` for 0,
  // plain `Balance` for `NaN`.
  renderInScreen(<Cell title="Balance" detail={detail} onPress={() => {}} />);
  expect(screen.getByRole('button')).toHaveTextContent(`Balance${text}`);
});

it('tells in which impression it was pressed', () => {
  const onPress = jest.fn();
  // The disabled style only makes the row pale, so the press must still arrive.
  renderInScreen(<Cell title="Report" detail="New" onPress={onPress} hasDisabledStyle />);
  fireEvent.press(screen.getByRole('button', { name: /Report/ }));
  expect(onPress).toHaveBeenCalledWith(
    'impression-of-the-screen',
    expect.objectContaining({ navigationSourceImpressionId: 'impression-of-the-screen' }),
  );
});

it('is no button without something to press for', () => {
  renderInScreen(<Cell title="Report" />);
  expect(screen.queryByRole('button')).toBeNull();
});
