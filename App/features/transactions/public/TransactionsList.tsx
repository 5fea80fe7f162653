import { areTransactionsLoading } from 'auth-tools/selectors';
import type { YodleeTransaction } from 'auth-tools/types';
import { type ReactElement, useCallback, useEffect, useState } from 'react';
import { type SectionListRenderItem, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { useLatest } from '@/components/hooks';
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { MISSING_PART_HEIGHT, MissingPart } from '@/components/states/MissingPart';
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
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { SwipeableTransactionListItem } from '../list/SwipeableTransactionListItem';
import { useRowPlaces } from '../list/useRowPlaces';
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
  const isFetching = useMember(areTransactionsLoading);
  // As they were when the last page was asked for. If they still are when nothing is fetched any more, it didn't come.
  const [sectionsBefore, setSectionsBefore] = useState<typeof sections>();
  const hasFailed = sectionsBefore === sections && canLoadMore && !isFetching;
  // The list says only once that the member has come to its end, be it while nothing can be asked for. It says no more
  // when other rows of the same height take the place of these.
  const end = sections.reduce((rows, { data }) => rows + data.length, 0);
  const [missedEnd, setMissedEnd] = useState<number>();
  const canGoOn = canLoadMore && !isLoading && !isOffline && !hasFailed;
  const mustGoOn = canGoOn && !!end && end === missedEnd;

  const loadMore = () => {
    setSectionsBefore(sections);
    setMissedEnd(undefined);
    onLoadMore?.();
  };
  const goOn = useLatest(loadMore);
  useEffect(() => {
    if (mustGoOn) goOn.current();
  }, [mustGoOn, goOn]);

  // The rows get the same handler each time, so that a new page draws none of them again.
  const navigate = useLatest(useNavigate());
  const edit = useCallback(
    ({ id }: YodleeTransaction) =>
      navigate.current.present(
        withProps(ScreenConfigs.FinancialData.EditTransactionDetails, { transactionId: id, from: location }),
      ),
    [navigate, location],
  );

  const { getItemLayout, onHeaderLayout, keepHeight } = useRowPlaces(sections);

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
    return (
      <View onLayout={keepHeight('row', item.id)}>
        {swipeEnabled ? (
          <SwipeableTransactionListItem {...row} onReleaseRight={edit} />
        ) : (
          <TransactionListItem {...row} />
        )}
      </View>
    );
  };

  return (
    <RefreshableSectionList
      style={ApplicationStyles.screen.mainContainer}
      sections={sections}
      keyExtractor={({ id }) => id}
      renderItem={renderRow}
      renderSectionHeader={({ section }) =>
        section.title ? (
          <View onLayout={keepHeight('heading', section.title)}>
            <SectionLabel label={section.title} sectionIndex={section.sectionIndex} />
          </View>
        ) : null
      }
      getItemLayout={getItemLayout}
      SectionSeparatorComponent={SectionSeparator}
      ListHeaderComponent={<View onLayout={onHeaderLayout}>{ListHeaderComponent}</View>}
      ListFooterComponent={
        isLoading || hasFailed ? (
          <MissingPart isLoading={isLoading} onRetry={loadMore} />
        ) : sections.length > 0 ? (
          <View style={canLoadMore ? styles.nextPage : styles.end} />
        ) : (
          <AppText automationNodeName="NoTransactionsText" style={styles.empty}>
            {t('noTransactions')}
          </AppText>
        )
      }
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={LIST_INITIAL_NUM_TO_RENDER}
      windowSize={WINDOW_SIZE}
      onEndReachedThreshold={0.3}
      onEndReached={() => {
        if (canGoOn) loadMore();
        else setMissedEnd(end);
      }}
    />
  );
}

/** The list asks for one above and below each section; a line stands only between two. */
const SectionSeparator = ({ leadingItem, trailingSection }: { leadingItem?: object; trailingSection?: object }) =>
  leadingItem && trailingSection ? <ListItemSeparator /> : null;

const styles = StyleSheet.create({
  nextPage: { height: MISSING_PART_HEIGHT },
  end: { height: Metrics.SPACING_MEDIUM },
  empty: {
    ...Fonts.style.body,
    margin: Metrics.SPACING_XXXL,
    textAlign: 'center',
    color: DesignTokens.colors['neutral-darker'],
  },
});
