/*
 * Feeds the category sums of a period into the tab that both lists share. The interval key becomes
 * a window, and that one window both selects the stored sums and goes into the request for new
 * ones. The tab then hands the sums to its child function, which draws a row for each.
 */
import { getCategoryWindowRollups } from 'auth-tools/actions/spending';
import { getSortedSpendingCategoryRollupsInWindow } from 'auth-tools/selectors';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { TopSpendingCategoryCell } from './TopSpendingCategoryCell';
import { type TabProps, TopSpendingTab, useSpendingWindow } from './TopSpendingTab';

/** All spending categories of a period, largest first. */
export function TopCategories({ intervalKey, entityName }: TabProps) {
  const dispatch = useAppDispatch();
  const window = useSpendingWindow(intervalKey);
  const sums = useMember(getSortedSpendingCategoryRollupsInWindow, window);
  const isLoading = useIsRequestPending(getCategoryWindowRollups.NAME);

  // No sums are passed as null, not as an empty list. As they are sorted, the first amount is the
  // largest and sets the scale for all bars: next to 400, a row of 100 fills a quarter. It is read
  // in `renderItem`, which runs only when there is a first one.
  return (
    <TopSpendingTab
      window={window}
      intervalKey={intervalKey}
      entityName={entityName}
      sums={sums.length > 0 ? sums : null}
      isLoading={isLoading}
      refetch={() => dispatch(getCategoryWindowRollups(window))}
    >
      {(categories) => (
        <VisibilityFlatList
          data={categories}
          keyExtractor={({ category }) => category}
          renderItem={({ item, index }) => (
            <TopSpendingCategoryCell
              {...item}
              index={index}
              intervalKey={intervalKey}
              maxAmount={categories[0].amount}
            />
          )}
          initialNumToRender={categories.length}
          showsVerticalScrollIndicator={false}
        />
      )}
    </TopSpendingTab>
  );
}
