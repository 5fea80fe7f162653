/*
 * Pins down how the outcome of a query is judged: whether an answer holds more than its type's
 * name, and which reply belongs to a failed field.
 */
import { ApolloError } from '@apollo/client';
import { GraphQLError } from 'graphql';
import { getGraphQLErrorResponseByPath, isApolloQueryDataEmpty } from './graphqlResults';

it.each([
  [undefined, true],
  [{ __typename: 'Query' }, true],
  [{ __typename: 'Query', userInsights: null }, false],
])('knows whether a query brought anything: %j', (data, isEmpty) => {
  expect(isApolloQueryDataEmpty(data)).toBe(isEmpty);
});

it('finds what the service behind a failed field answered', () => {
  const response = { status: 409 };
  // The error without a path comes first, so the lookup has to step over it; list indexes such as
  // 0 in a path do no harm.
  const error = new ApolloError({
    graphQLErrors: [
      new GraphQLError('no path'),
      new GraphQLError('taken', { path: ['portals', 0, 'publishFinancialDataLinkEvent'], extensions: { response } }),
    ],
  });
  expect(getGraphQLErrorResponseByPath(error, 'publishFinancialDataLinkEvent')).toBe(response);
  expect(getGraphQLErrorResponseByPath(error, 'netWorth')).toBeUndefined();
});
