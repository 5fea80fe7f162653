import { fireEvent, render, screen } from '@testing-library/react-native';
import { QHTextInputV2 } from './QHTextInputV2';

const field = () => screen.getByLabelText('City');

it.each<[string, boolean, unknown[]]>([
  ['  Salt Lake City ', true, ['change Salt Lake City', 'blur Salt Lake City,  Salt Lake City ']],
  ['Reno', true, ['blur Reno,Reno']],
  ['', true, ['blur ,']],
  [' Reno', false, ['blur , Reno']],
])('reports "%s" when the member leaves the field', (text, trimWhitespaceOnBlur, reports) => {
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

it('helps while the member is in the field, unless there is an error', () => {
  const { rerender } = render(<QHTextInputV2 label="City" helperText="Where you live" />);
  expect(screen.queryByText('Where you live')).toBeNull();
  fireEvent(field(), 'focus');
  expect(screen.getByText('Where you live')).toBeOnTheScreen();
  rerender(<QHTextInputV2 label="City" helperText="Where you live" error="No such city" />);
  expect(screen.queryByText('Where you live')).toBeNull();
  expect(screen.getByText('No such city')).toBeOnTheScreen();
});
