/*
 * Drives the stories with fake timers and checks when they move on, end and wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { StoriesController } from './StoriesController';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

it('gives each story its whole time, also after a tap, and stays on the last', () => {
  const onComplete = jest.fn();
  const stories = ['one', 'two', 'three'].map((name) => <Text key={name}>{name}</Text>);
  render(<StoriesController ContentNodes={stories} storyDuration={1000} onClose={jest.fn()} onComplete={onComplete} />);

  // The tap comes at 600 of 1000 ms. If the second story had only the remaining 400, it would be
  // gone after 800 more.
  wait(600);
  fireEvent.press(screen.getByLabelText('Next story'));
  wait(800);
  expect(screen.getByText('two')).toBeTruthy();

  // At 1100 ms since the tap the third story has just begun, so nothing is complete yet.
  wait(300);
  expect(onComplete).not.toHaveBeenCalled();
  wait(1100);
  expect(screen.getByText('three')).toBeTruthy();
  expect(onComplete).toHaveBeenCalledTimes(1);
});

it('waits while another screen covers it', () => {
  const stories = ['one', 'two'].map((name) => <Text key={name}>{name}</Text>);
  const { setVisible } = renderInScreen(
    <StoriesController ContentNodes={stories} storyDuration={1000} onClose={jest.fn()} />,
  );
  wait(600);
  setVisible(false);
  wait(5000);
  setVisible(true);
  // Resuming would make 600 + 600 = 1200 ms and move on, but the story began again at zero.
  wait(600);
  expect(screen.getByText('one')).toBeTruthy();
  wait(500);
  expect(screen.getByText('two')).toBeTruthy();
});
