/*
 * Checks that the mock store records plain actions and keeps its state.
 */
import { mockStore } from './mockStore';

it('remembers what it is asked for and does nothing', () => {
  const state = mockStore.getState();
  mockStore.dispatch({ type: 'devMenu/overrideRefreshTimeout' });
  expect(mockStore.getActions()).toEqual([{ type: 'devMenu/overrideRefreshTimeout' }]);
  expect(mockStore.getState()).toBe(state);
  // No thunk middleware is installed, so Redux rejects a function.
  expect(() => mockStore.dispatch((() => {}) as never)).toThrow();
});
