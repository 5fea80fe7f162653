/*
 * Covers two promises of the cache: which ids it lists by type after a mutation, and what a
 * watcher hears while part of its answer expires and is written again.
 */
import { gql } from '@apollo/client/core';
import { InvalidationPolicyCache } from './InvalidationPolicyCache';

it('knows the entities of a type, and none of the secrets that requests were made with', () => {
  const cache = new InvalidationPolicyCache({});
  cache.write({
    dataId: 'ROOT_MUTATION',
    query: gql`mutation ($ssn: String) { enroll(ssn: $ssn) { isEnrolled customer { id } } }`,
    variables: { ssn: '123-45-6789' },
    result: { enroll: { __typename: 'Enrollment', isEnrolled: true, customer: { __typename: 'Customer', id: '1' } } },
  });
  expect([...cache.idsOf('Customer')()]).toEqual(['Customer:1']);
  // An enrollment has no id of its own, so its record is named after the ROOT_MUTATION field with
  // its arguments, the number included. `isEntity` keeps such ids out of the lists.
  expect([...cache.idsOf('Enrollment')()]).toEqual([]);
});

it('tells a watch that an outdated part has come anew, though it is the same', () => {
  jest.useFakeTimers();
  const cache = new InvalidationPolicyCache({ invalidationPolicies: { Portals: { timeToLive: 1000 } } });
  const both = gql`{ portals { list } accounts { list } }`;
  const portals = { portals: { __typename: 'Portals', list: [] } };
  const accounts = { accounts: { __typename: 'Accounts', list: [] } };
  const seen: unknown[] = [];
  cache.writeQuery({ query: gql`{ portals { list } }`, data: portals });
  cache.watch({
    query: both,
    optimistic: true,
    returnPartialData: true,
    callback: ({ complete }) => seen.push(complete),
  });
  cache.writeQuery({ query: gql`{ other }`, data: { other: 1 } });
  jest.advanceTimersByTime(2000);
  cache.performTransaction(() => void cache.writeQuery({ query: gql`{ accounts { list } }`, data: accounts }));
  // At 2000 ms the portals have outlived their 1000, hence the `false` before. The transaction
  // holds back the broadcast until the new write time is set, so the watcher then finds them
  // fresh.
  cache.performTransaction(() => void cache.writeQuery({ query: gql`{ portals { list } }`, data: portals }));
  expect(seen.slice(-2)).toEqual([false, true]);
  jest.useRealTimers();
});
