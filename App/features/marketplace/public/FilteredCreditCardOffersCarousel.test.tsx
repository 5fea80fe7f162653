/*
 * Checks that the carousel picks its title by the credit score alone. Just the score is written to
 * the cache, so the query for the offers finds nothing there, yet the title and the link to more
 * cards must appear.
 */
import { ApolloProvider, gql } from '@apollo/client';
import { screen } from '@testing-library/react-native';
import { getApolloClient } from '@/graphql/client';
import { renderInScreen } from '@/testing/renderInScreen';
import { FilteredCreditCardOffersCarousel } from './FilteredCreditCardOffersCarousel';

const SCORE = gql`
  query {
    tuCreditReportIdentityProfile {
      vantageScore3
    }
  }
`;

// 720 and 719 stand on either side of a boundary between two titles, and null stands for a member
// without a score.
it.each([
  [720, /very rewarding cards/],
  [719, /Your good credit/],
  [300, /Building your credit score/],
  [null, /Explore credit cards/],
])('speaks of a score of %s also when the offers have left the cache', async (vantageScore3, title) => {
  const client = getApolloClient();
  client.writeQuery({
    query: SCORE,
    data: { tuCreditReportIdentityProfile: { __typename: 'TuCreditReportIdentityProfile', vantageScore3 } },
  });

  renderInScreen(
    <ApolloProvider client={client}>
      <FilteredCreditCardOffersCarousel />
    </ApolloProvider>,
  );

  expect(await screen.findByText(title)).toBeTruthy();
  expect(screen.getByText('See more cards')).toBeTruthy();
});
