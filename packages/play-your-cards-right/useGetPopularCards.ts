import { useQuery } from '@apollo/client';
import { GetPopularRewardsCardsDocument } from '@/graphql/generated/operations';

/** The reward cards that the search offers before the member has typed anything. */
export const useGetPopularCards = () => useQuery(GetPopularRewardsCardsDocument, { notifyOnNetworkStatusChange: true });
