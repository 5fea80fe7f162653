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
  expect([...cache.idsOf('Enrollment')()]).toEqual([]);
});
