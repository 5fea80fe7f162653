/*
 * Follows netWorthFilterVar and gives the config entry of the chosen filter, or the first entry
 * when none matches.
 */
import { useReactiveVar } from '@apollo/client';
import { netWorthFilterVar } from 'net-worth';
import { NET_WORTH_FILTERS_CONFIG } from './filter/netWorthFilters';

export const useSelectedFilter = () => {
  const filter = useReactiveVar(netWorthFilterVar);
  return NET_WORTH_FILTERS_CONFIG.find(({ value }) => value === filter) ?? NET_WORTH_FILTERS_CONFIG[0];
};
