/*
 * Holds back the phone's answers and releases them one by one, to check which of them
 * `getNetworkState` lets replace the known state.
 */
import { sendNativeEvent } from './nativeEvents';
import { getNetworkState, isOnline, type NetworkState } from './network';

/**
 * Jest lifts the mock above the imports, and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockQuestions: ((state: NetworkState) => void)[] = [];
jest.mock('./nativeModule', () => ({
  findNativeModule: () => ({ getState: () => new Promise((answer) => mockQuestions.push(answer)) }),
}));

it('believes the newest that the phone has said, however late it answers', async () => {
  expect(isOnline()).toBe(true);
  const [first, second, third] = [getNetworkState(), getNetworkState(), getNetworkState()];
  const [answerFirst, answerSecond, answerThird] = mockQuestions;

  // The first was asked when the app was put away, the second when the member was back.
  answerFirst({ type: 'none' });
  await first;
  expect(isOnline()).toBe(false);
  answerSecond({ type: 'wifi' });
  expect(await second).toEqual({ type: 'wifi' });
  expect(isOnline()).toBe(true);

  // The report settles all three questions asked so far, so the third answer, 3 > 3 being false,
  // changes nothing.
  sendNativeEvent('networkChanged', { type: 'none' });
  answerThird({ type: 'wifi' });
  expect(await third).toEqual({ type: 'none' });
  expect(isOnline()).toBe(false);
});
