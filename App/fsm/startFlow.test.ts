/*
 * Checks that `startFlow` runs one start per appearance of a screen, using a test store and fake
 * timers.
 */
import { provideStore } from '@/boot/getStore';
import { screenTransitioned } from '@/store/actions';
import { createTestStore } from '@/testing/createTestStore';
import { startFlow } from './startFlow';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('starts one flow for two quick taps on a screen, and another on the screen that it has opened', async () => {
  const store = createTestStore();
  provideStore(() => store);
  const show = (screenId: string) => {
    // An appearance is a screen id with the time of its transition. Unless the clock moves, `home`
    // shown again could pass for the `home` of before.
    jest.advanceTimersByTime(1000);
    store.dispatch(screenTransitioned('home', { screenId, containerId: 'tab' }));
  };
  const started: string[] = [];
  const start = (name: string) => startFlow('tab', async () => void started.push(name));

  show('home');
  // Not awaited, so its entry is still there when `button` comes and is dropped.
  const first = start('link');
  await start('button');
  show('form');
  await start('form');
  await first;
  show('home');
  await start('again');
  // Nobody hears of the end of one that is closed from outside.
  startFlow('tab', () => new Promise(() => {}));
  show('form');
  show('home');
  await start('once more');
  expect(started).toEqual(['link', 'form', 'again', 'once more']);
});
