/*
 * Checks that a jump to the background passes through "inactive", that a repeated state is not
 * reported, and that a stopped handler hears nothing.
 */
import { changeAppState, onAppStateChange } from './appState';

it('becomes inactive before it goes to the background', () => {
  const states: string[] = [];
  const stop = onAppStateChange((state) => states.push(state));
  changeAppState('background');
  changeAppState('active');
  changeAppState('active');
  stop();
  changeAppState('inactive');
  expect(states).toEqual(['inactive', 'background', 'active']);
});
