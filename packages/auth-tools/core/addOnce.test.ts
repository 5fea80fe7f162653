/*
 * Checks that a try which fails only after the store was cleared leaves no trace for the next
 * member, even with the same kind and values.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { addOnce } from './addOnce';

it('never takes what a member who has left tried to add for that of the next one', async () => {
  const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
  const findAdded = jest.fn(async () => 'found');
  let fail = () => {};
  const late = new Promise<string>((_resolve, reject) => {
    fail = () => reject(new Error('No answer'));
  });
  const tried = addOnce(client, { kind: 'bill', values: 'rent', add: () => late, findAdded });
  // Clearing discards the client's map of tries. The late failure is then noted in the discarded
  // map, so the next call starts with a fresh one.
  await client.clearStore();
  fail();
  await expect(tried).rejects.toThrow('No answer');

  const next = addOnce(client, { kind: 'bill', values: 'rent', add: async () => 'added', findAdded });
  await expect(next).resolves.toBe('added');
  expect(findAdded).not.toHaveBeenCalled();
});
