/*
 * Checks when reread tries again, by moving fake time forward and counting the calls of a stubbed
 * read. The tests play the servers themselves: noteAnswer stands for an answer, noteSilence for a
 * question that got none. Since reread.ts keeps its state in the module, what one test leaves
 * behind would reach the next.
 */
import { RefusalError } from 'auth-tools/core';
import { askForAll } from './askForAll';
import { forgetOutdated, noteAnswer, noteSilence, reread } from './reread';

beforeEach(() => jest.useFakeTimers());
// Forgets first, while the timers are still the fake ones, so that no pending look is left for the
// next test.
afterEach(() => {
  forgetOutdated();
  jest.useRealTimers();
});

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(1000 * seconds);

it('reads what is outdated until that goes well, whenever a server answers, and less and less often', async () => {
  let isDown = true;
  const read = jest.fn(async () => {
    if (isDown) throw new Error('The service is down');
  });
  reread('bills', read);
  await pass(5);
  expect(read).toHaveBeenCalledTimes(1);
  noteAnswer();
  await pass(0);
  expect(read).toHaveBeenCalledTimes(2);

  // Nobody answers.
  await pass(3600);
  // The looks come after about 10, 20, 40, 80 and 160 seconds and then every 300, each varied by a
  // quarter, which makes some 15 in an hour.
  expect(read.mock.calls.length).toBeLessThan(20);

  const hear = async (minutes: number) => {
    for (let second = 0; second < 60 * minutes; second += 1) {
      noteAnswer();
      await pass(1);
    }
  };
  await hear(60);
  // By now the pause has grown to 300 seconds, so an hour full of answers adds about 12 reads.
  expect(read.mock.calls.length).toBeLessThan(33);

  isDown = false;
  read.mockClear();
  // Ten minutes outlast the longest pause of five, so the read surely comes; having gone well, it
  // isn't repeated.
  await hear(10);
  expect(read).toHaveBeenCalledTimes(1);
});

it('has one find out for all while nobody is answered', async () => {
  let isDown = true;
  const known = new Set<number>();
  const read = jest.fn(async (what: number) => {
    if (isDown) throw new Error('The service is down');
    noteAnswer();
    known.add(what);
  });
  // Of the first, the screen is closed.
  for (let what = 0; what < 30; what += 1) reread(what, async () => what >= 10 && read(what), true);
  await pass(1800);
  expect(read.mock.calls.length).toBeLessThan(15);
  isDown = false;
  // The longest silence is 300 seconds, stretched to 375 at most, so one look is certain to fall
  // within 400. Its answer wakes the others.
  await pass(400);
  expect(known.size).toBe(20);
});

it('sends a question although one hangs that was sent during the outage', async () => {
  // Five silences are just enough for areServersDown to say yes.
  for (let count = 0; count < 5; count += 1) noteSilence();
  await pass(1);
  const hang = () => new Promise<string>((_, reject) => setTimeout(reject, 10_000, new Error('Time is up')));
  const ask = (send: () => Promise<string>) => askForAll(send, ({ status }) => status === 'rejected');
  ask(hang).catch(() => {});
  await pass(9);
  const answer = ask(async () => 'here');
  await pass(2);
  await expect(answer).resolves.toBe('here');
  // Ends the outage, whose count would otherwise last into the next test.
  noteAnswer();
});

it('asks no more for what the server refuses', async () => {
  const read = jest.fn(() => Promise.reject(new RefusalError('No')));
  reread('bills', read);
  await pass(3600);
  expect(read).toHaveBeenCalledTimes(1);
});

it('reads at once what only the network had held up', async () => {
  let isOffline = true;
  const read = jest.fn(async () => {
    if (isOffline) throw new Error('The phone is offline');
  });
  reread('bills', read);
  await pass(600);
  read.mockClear();
  isOffline = false;
  // With true, even a reading that still rests after its last failure is woken.
  noteAnswer(true);
  await pass(0);
  expect(read).toHaveBeenCalledTimes(1);
});

it('reads once more what has changed while it was read, and nothing of a member who has left', async () => {
  const answers: (() => void)[] = [];
  const read = jest.fn(() => new Promise<void>((resolve) => answers.push(resolve)));
  for (let change = 0; change < 3; change += 1) reread('bills', read);
  answers.shift()?.();
  await pass(0);
  // The second and third call came during the first read and together cause one more, not two.
  expect(read).toHaveBeenCalledTimes(2);

  reread('bills', read);
  forgetOutdated();
  answers.shift()?.();
  await pass(0);
  expect(read).toHaveBeenCalledTimes(2);
});
