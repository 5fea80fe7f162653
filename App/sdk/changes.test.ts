/*
 * Checks that a failed change doesn't block its subject: the first caller gets the error, the next
 * one its own reply.
 */
import { changeInTurn } from './changes';

it('makes a change although the one before it has failed', async () => {
  // Both changes share a subject, so the second waits for the first.
  const change = (send: () => Promise<string>) =>
    changeInTurn({ subject: 'a bill', send, findFailure: () => undefined });
  const failure = new Error('The connection broke');
  const changes = [change(() => Promise.reject(failure)), change(async () => 'saved')];
  expect(await Promise.allSettled(changes)).toMatchObject([{ reason: failure }, { value: 'saved' }]);
});
