import { View } from 'react-native';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { ApplicationStyles } from '@/theme';
import { AccountTypeBreakdownSummary } from './AccountTypeBreakdownSummary';
import { getBreakdownItems, useSummaryValues } from './breakdownItems';
import { TileImpression } from './TileImpression';

const Separator = () => <View style={ApplicationStyles.screen.borderBottom} />;

/** The parts of the net worth, one under the other, as the tab has loaded them. */
export const NetWorthBreakdownScreen = () => (
  <VisibilityFlatList
    style={ApplicationStyles.screen.mainContainer}
    tabIndex={0}
    data={getBreakdownItems(useSummaryValues())}
    keyExtractor={({ type }) => type}
    ItemSeparatorComponent={Separator}
    renderItem={({ item, index }) => (
      <TileImpression index={index} analyticsName={item.analyticsName}>
        <AccountTypeBreakdownSummary {...item} />
      </TileImpression>
    )}
  />
);
