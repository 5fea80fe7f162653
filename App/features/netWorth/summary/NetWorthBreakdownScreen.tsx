/*
 * Lists the breakdown tiles vertically, with a border between them. One query here decides whether
 * the screen is loading and whether it has anything to show, while the figures themselves come
 * from useSummaryValues, which reads the cache. Since that hook reads the same balances query, a
 * fetch made here reaches the tiles through the cache.
 */
import { View } from 'react-native';
import { LoadableScreen } from '@/components/LoadableScreen';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { useGetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQuery } from '@/graphql/generated/hooks';
import { PageImpression } from '@/navigation/PageImpression';
import { ApplicationStyles } from '@/theme';
import { AccountTypeBreakdownSummary } from './AccountTypeBreakdownSummary';
import { getBreakdownItems, useSummaryValues } from './breakdownItems';
import { TileImpression } from './TileImpression';

/**
 * Kept outside the screen so that its identity stays the same between renders and the list need
 * not remount its separators.
 */
const Separator = () => <View style={ApplicationStyles.screen.borderBottom} />;

/** The parts of the net worth, one under the other. The tab has mostly loaded them. */
export function NetWorthBreakdownScreen() {
  // With cache-first the request goes out only if the cache cannot answer it.
  // notifyOnNetworkStatusChange makes loading turn true during a refetch as well.
  const { data, loading, refetch } = useGetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQuery({
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  // Without balances the content is held back and a refresh on mount is requested.
  const hasBalances = !!data?.netWorthBalancesByFinancialDataCategorization;
  // The account groups belong to a second query, which is not fetched here; until the cache holds
  // it, tiles have totals but no rows.
  const values = useSummaryValues();

  return (
    <LoadableScreen
      isLoading={loading}
      shouldRenderContent={hasBalances}
      handleRefresh={refetch}
      refreshOnMount={!hasBalances}
    >
      <PageImpression>
        <VisibilityFlatList
          style={ApplicationStyles.screen.mainContainer}
          tabIndex={0}
          data={getBreakdownItems(values)}
          keyExtractor={({ type }) => type}
          ItemSeparatorComponent={Separator}
          renderItem={({ item, index }) => (
            <TileImpression index={index} analyticsName={item.analyticsName}>
              <AccountTypeBreakdownSummary {...item} />
            </TileImpression>
          )}
        />
      </PageImpression>
    </LoadableScreen>
  );
}
