import { getCategoryWindowRollups } from 'auth-tools/actions/spending';
import { getSortedSpendingCategoryRollupsInWindow } from 'auth-tools/linkedAccounts';
import { useSelector } from 'react-redux';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { TopSpendingCategoryCell } from './TopSpendingCategoryCell';
import { type TabProps, TopSpendingTab, useSpendingWindow } from './TopSpendingTab';

/** All spending categories of a period, largest first. */
export function TopCategories({ intervalKey, entityName }: TabProps) {
  const dispatch = useAppDispatch();
  const window = useSpendingWindow(intervalKey);
  const categories = useSelector(({ identity }: RootState) =>
    getSortedSpendingCategoryRollupsInWindow(identity, window),
  );
  const isLoading = useIsRequestPending(getCategoryWindowRollups.NAME);

  return (
    <TopSpendingTab
      intervalKey={intervalKey}
      entityName={entityName}
      hasContent={categories.length > 0}
      isLoading={isLoading}
      refetch={() => dispatch(getCategoryWindowRollups(window))}
    >
      <VisibilityFlatList
        data={categories}
        keyExtractor={({ category }) => category}
        renderItem={({ item, index }) => (
          <TopSpendingCategoryCell {...item} index={index} intervalKey={intervalKey} maxAmount={categories[0].amount} />
        )}
        initialNumToRender={categories.length}
        showsVerticalScrollIndicator={false}
      />
    </TopSpendingTab>
  );
}
