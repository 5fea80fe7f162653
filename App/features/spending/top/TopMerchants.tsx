/*
 * Shows the places of a period with their ranks, or a message when there are none. The window made
 * from the interval key selects the stored sums and, with the limit added, asks for new ones.
 * `TopSpendingTab` stands between the two steps: it gets the sums and calls the child function,
 * which chooses between list and message.
 */
import { getTopMerchants } from 'auth-tools/actions/spending';
import { getTopMerchantsInWindow } from 'auth-tools/selectors';
import type { TopMerchant } from 'auth-tools/types';
import { StyleSheet, View } from 'react-native';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { AppText } from '@/components/text/AppText';
import { MAX_NUM_MERCHANTS, VIEW_MERCHANT_DETAILS_LOCATIONS } from '@/constants/cashFlow';
import { t } from '@/i18n';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { TopSpendingMerchantCell } from './TopSpendingMerchantCell';
import { type TabProps, TopSpendingTab, useSpendingWindow } from './TopSpendingTab';

/** One more than is shown: the spending without a merchant's name may be among them. */
const LIMIT = MAX_NUM_MERCHANTS + 1;

/** The places at which the most was spent in a period. */
export function TopMerchants({ intervalKey, entityName }: TabProps) {
  const dispatch = useAppDispatch();
  const window = useSpendingWindow(intervalKey);
  const sums = useMember(getTopMerchantsInWindow, window);
  const isLoading = useIsRequestPending(getTopMerchants.NAME);

  // Unlike the categories, an empty list is passed on as it is, for the child function has a
  // branch of its own for it.
  return (
    <TopSpendingTab
      window={window}
      intervalKey={intervalKey}
      entityName={entityName}
      sums={sums}
      isLoading={isLoading}
      refetch={() => dispatch(getTopMerchants({ ...window, limit: LIMIT }))}
    >
      {(merchants) =>
        merchants.length > 0 ? (
          <TopMerchantsList merchants={merchants} intervalKey={intervalKey} />
        ) : (
          <TopMerchantsEmptyContent />
        )
      }
    </TopSpendingTab>
  );
}

interface ListProps extends Pick<TabProps, 'intervalKey'> {
  merchants: readonly TopMerchant[];
}

/**
 * Keeps the order in which the merchants come and only cuts and numbers them, so the ranks are
 * right only if they arrive with the largest first.
 */
function TopMerchantsList({ merchants, intervalKey }: ListProps) {
  // Taken before the cut, so an entry that isn't shown can still set the scale. With sums of 300
  // and 150 the second bar is half as wide. The 0 keeps the scale from going negative.
  const maxAmount = Math.max(0, ...merchants.map(({ sum_amount }) => sum_amount));
  return (
    <VisibilityFlatList
      data={merchants.slice(0, MAX_NUM_MERCHANTS)}
      keyExtractor={(merchant) => merchant.canonical_merchant_name ?? ''}
      renderItem={({ item, index }) => (
        <TopSpendingMerchantCell
          merchantName={item.canonical_merchant_name ?? ''}
          amount={item.sum_amount}
          maxAmount={maxAmount}
          index={index}
          rank={index + 1}
          intervalKey={intervalKey}
          location={VIEW_MERCHANT_DETAILS_LOCATIONS.TOP_MERCHANTS_DETAILS}
        />
      )}
      initialNumToRender={MAX_NUM_MERCHANTS}
      showsVerticalScrollIndicator={false}
    />
  );
}

const TopMerchantsEmptyContent = () => (
  <View style={styles.empty}>
    <AppText style={styles.emptyText}>{t('topMerchantsScreenEmptyStateDescriptor')}</AppText>
  </View>
);

/**
 * `flex: 1` takes up the free height, without which the message would have nothing to be centred
 * in.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center', padding: Metrics.SPACING_XXXL },
  emptyText: { ...Fonts.style.body, textAlign: 'center', color: DesignTokens.colors['neutral-darker'] },
});
