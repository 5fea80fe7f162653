import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { useGetMyWalletCardsQuery } from '@/graphql/generated/hooks';

/** Sees to it that the wallet cards are cached. Until they are, every card account passes for unreported. */
export const useWalletCards = () => {
  const query = useGetMyWalletCardsQuery({
    fetchPolicy: APOLLO_FETCH_POLICY.CACHE_FIRST,
    notifyOnNetworkStatusChange: true,
  });
  return { ...query, areKnown: !!query.data?.userWalletCards };
};
