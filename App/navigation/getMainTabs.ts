import { getApolloClient } from '@/graphql/client';
import { MainTabsDocument, type MainTabsQuery } from '@/graphql/generated/operations';
import type { MainTab } from './mainTabsPolicy';

/** The tabs at the bottom of the app, in their order. */
export const getMainTabs = (): readonly MainTab[] => {
  const data = getApolloClient().readQuery<MainTabsQuery>({ query: MainTabsDocument });
  // The schema knows screens and pictures only as values of any kind; the policy of this field makes the list.
  return (data?.mainTabs ?? []) as readonly unknown[] as readonly MainTab[];
};
