import type { YodleeTransaction } from 'auth-tools/types';
import { type ReactElement, useCallback } from 'react';
import { type SectionListRenderItem, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { useLatest } from '@/components/hooks';
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { AppText } from '@/components/text/AppText';
import { SectionLabel } from '@/components/text/SectionLabel';
import { LIST_INITIAL_NUM_TO_RENDER } from '@/constants/screens';
import type { TRANSACTIONS_LIST_LOCATIONS as LOCATIONS } from '@/constants/transactions';
import type { ValueOf } from '@/constants/ValueOf';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { getIsOffline } from '@/store/selectors/appStatus';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { SwipeableTransactionListItem } from '../list/SwipeableTransactionListItem';
import { TransactionListItem, type TransactionListItemProps } from './TransactionListItem';

export interface TransactionsSection {
  /** Tells a section from the others while rows come and go; without it, its place does. */
  key?: string;
  title?: string;
  /** Name and index are for analytics. */
  sectionName?: string;
  sectionIndex?: number;
  data: readonly YodleeTransaction[];
}

interface Props
  extends Pick<TransactionListItemProps, 'shouldPopTransactionDetailsOnMerchantPress' | 'originatingTransactionId'> {
  transactionsGroups?: readonly TransactionsSection[] | null;
  isLoading?: boolean;
  canLoadMore?: boolean;
  onLoadMore?: () => void;
  location: ValueOf<typeof LOCATIONS>;
  /** A row that is swiped aside opens the form to edit its transaction. */
  swipeEnabled?: boolean;
  showDatesOnTransactions?: boolean;
  ListHeaderComponent?: ReactElement;
}

const NO_SECTIONS: readonly TransactionsSection[] = [];
/** Screens of rows that are kept drawn. Each of them is measured for its impression while the list scrolls. */
const WINDOW_SIZE = 7;

/** Transactions under headings, page by page. */
export function TransactionsList({
  transactionsGroups,
  isLoading = false,
  canLoadMore = false,
  onLoadMore,
  location,
  swipeEnabled = false,
  showDatesOnTransactions,
  shouldPopTransactionDetailsOnMerchantPress,
  originatingTransactionId,
  ListHeaderComponent,
}: Props) {
  const sections = transactionsGroups ?? NO_SECTIONS;
  const isOffline = useSelector(getIsOffline);

  // The rows get the same handler each time, so that a new page draws none of them again.
  const navigate = useLatest(useNavigate());
  const edit = useCallback(
    ({ id }: YodleeTransaction) =>
      navigate.current.present(
        withProps(ScreenConfigs.FinancialData.EditTransactionDetails, { transactionId: id, from: location }),
      ),
    [navigate, location],
  );

  const renderRow: SectionListRenderItem<YodleeTransaction, TransactionsSection> = ({ item, index, section }) => {
    const row = {
      transaction: item,
      index,
      sectionIndex: section.sectionIndex,
      sectionName: section.sectionName,
      showDate: showDatesOnTransactions,
      shouldPopTransactionDetailsOnMerchantPress,
      originatingTransactionId,
    };
    return swipeEnabled ? (
      <SwipeableTransactionListItem {...row} onReleaseRight={edit} />
    ) : (
      <TransactionListItem {...row} />
    );
  };

  return (
    <RefreshableSectionList
      style={ApplicationStyles.screen.mainContainer}
      sections={sections}
      keyExtractor={({ id }) => id}
      renderItem={renderRow}
      renderSectionHeader={({ section: { title, sectionIndex } }) =>
        title ? <SectionLabel label={title} sectionIndex={sectionIndex} /> : null
      }
      SectionSeparatorComponent={SectionSeparator}
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={<Footer isLoading={isLoading} isEmpty={sections.length === 0} canLoadMore={canLoadMore} />}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={LIST_INITIAL_NUM_TO_RENDER}
      windowSize={WINDOW_SIZE}
      onEndReachedThreshold={0.3}
      onEndReached={() => {
        if (canLoadMore && !isLoading && !isOffline) onLoadMore?.();
      }}
    />
  );
}

/** The list asks for one above and below each section; a line stands only between two. */
const SectionSeparator = ({ leadingItem, trailingSection }: { leadingItem?: object; trailingSection?: object }) =>
  leadingItem && trailingSection ? <ListItemSeparator /> : null;

function Footer({ isLoading, isEmpty, canLoadMore }: Record<'isLoading' | 'isEmpty' | 'canLoadMore', boolean>) {
  if (isLoading) {
    return (
      <View style={styles.spinner}>
        <LoadingSpinner />
      </View>
    );
  }
  if (!isEmpty) return <View style={canLoadMore ? styles.roomForSpinner : styles.end} />;
  return (
    <AppText automationNodeName="NoTransactionsText" style={styles.empty}>
      {t('noTransactions')}
    </AppText>
  );
}

const styles = StyleSheet.create({
  spinner: { minHeight: Metrics.icons.small, margin: Metrics.SPACING_LARGE },
  roomForSpinner: { height: 62 },
  end: { height: Metrics.SPACING_MEDIUM },
  empty: {
    ...Fonts.style.body,
    margin: Metrics.SPACING_XXXL,
    textAlign: 'center',
    color: DesignTokens.colors['neutral-darker'],
  },
});
