import { APOLLO_ERROR_POLICY, APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { cache } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { GetMyWalletCardsDocument, type GetMyWalletCardsQuery } from '@/graphql/generated/operations';

/** What the server recommends depends on the cards that the member holds. */
export const RECOMMENDATION_QUERIES = ['RecommendedRewardsCreditCardBootstrap', 'recommendedRewardsCreditCards'];

/**
 * The wallet's screens show every cached wallet card, so those that the server no longer lists have to go.
 * An answer without the list says nothing about them.
 */
export const dropUnlistedWalletCards = (answer: GetMyWalletCardsQuery | undefined) => {
  const cards = answer?.userWalletCards?.cards;
  if (!cards) return;
  const listed = new Set<unknown>(cards.map(({ id }) => id));
  cache.evictWhere({ __typename: 'UserWalletCard', filter: (card, readField) => !listed.has(readField('id', card)) });
};

/** Brings the wallet cards and the reported cards in line with the server, and gives back the wallet cards. */
export const rereadWallet = async () => {
  const { data } = await getApolloClient().query({
    query: GetMyWalletCardsDocument,
    fetchPolicy: APOLLO_FETCH_POLICY.NETWORK_ONLY,
    errorPolicy: APOLLO_ERROR_POLICY.ALL,
    // A request that is still under way may have been answered before the change.
    context: { queryDeduplication: false },
  });
  if (!data?.userWalletCards) throw new Error('The server does not say which cards there are');
  dropUnlistedWalletCards(data);
  return data.userWalletCards.cards;
};
