/*
 * Runs against the app's real cache, with all its policies, to check what survives in memory after
 * a reset and whether lists of cached entities stay up to date. The cases share that one cache, so
 * each of the first group ends up resetting it for the next.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { gql } from '@apollo/client/core';
import { provideStore } from '@/boot/getStore';
import { createTestStore } from '@/testing/createTestStore';
import { cache } from '.';

const store = createTestStore({ identity: { current: { id: 'ada' } } });
provideStore(() => store);

setFlagsFromString('--expose-gc');
/**
 * `gc` is only defined in contexts created after the flag is set, hence the new context.
 */
const collectGarbage: () => void = runInNewContext('gc');

const addCard = (id: string) =>
  cache.writeQuery({
    query: gql`{ userWalletCards { cards { id offer { id displayName } } } }`,
    data: {
      userWalletCards: {
        __typename: 'UserWalletCards',
        cards: [
          { __typename: 'UserWalletCard', id, offer: { __typename: 'Offer', id: '2', displayName: "Ada's card" } },
        ],
      },
    },
  });

/** What a screen was shown, for whoever asks whether it is still in memory. */
const show = (fields: string) => {
  addCard('1');
  const query = gql(`{ ${fields} }`);
  const leave = cache.watch({ query, optimistic: true, callback: () => {} });
  const answer = cache.readQuery<object>({ query, optimistic: true });
  leave();
  expect(JSON.stringify(answer)).toContain('Ada');
  return new WeakRef(answer ?? {});
};

it.each([
  'userWalletCards { cards { _addedInSession @client offer { displayName } } }',
  '_cachedEntities(typename: "UserWalletCard") @client { offer { displayName } }',
  '_abUserId @client userWalletCards { cards { offer { displayName } } }',
])('keeps nothing in memory of { %s } after a log-out', async (fields) => {
  const answer = show(fields);
  await cache.reset({ discardWatches: true });
  // A WeakRef keeps its target alive until the current job has ended, so a turn of the event loop
  // must pass before collecting.
  await sleep(0);
  collectGarbage();
  expect(answer.deref()).toBeUndefined();
});

// The watch is left as soon as it is made. Apollo detaches a cache from its variables when the
// last watch goes, and the cache's own ATTENTION watch prevents that; otherwise the second read
// could repeat the list with card 1 alone.
it('tells of a new record also after the last screen has left', () => {
  const query = gql`{ _cachedEntities(typename: "UserWalletCard") @client { id } }`;
  const read = () => cache.readQuery({ query });
  addCard('1');
  cache.watch({ query, optimistic: true, callback: () => {} })();
  expect(read()).toMatchObject({ _cachedEntities: [{ id: '1' }] });
  addCard('3');
  expect(read()).toMatchObject({ _cachedEntities: [{ id: '1' }, { id: '3' }] });
});
