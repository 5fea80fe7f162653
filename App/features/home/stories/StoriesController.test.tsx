import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { StoriesController } from './StoriesController';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

it('gives each story its whole time, also after a tap, and stays on the last', () => {
  const onComplete = jest.fn();
  const stories = ['one', 'two', 'three'].map((name) => <Text key={name}>{name}</Text>);
  render(<StoriesController ContentNodes={stories} storyDuration={1000} onClose={jest.fn()} onComplete={onComplete} />);

  wait(600);
  fireEvent.press(screen.getByLabelText('Next story'));
  wait(800);
  expect(screen.getByText('two')).toBeTruthy();

  wait(300);
  expect(onComplete).not.toHaveBeenCalled();
  wait(1100);
  expect(screen.getByText('three')).toBeTruthy();
  expect(onComplete).toHaveBeenCalledTimes(1);
});
