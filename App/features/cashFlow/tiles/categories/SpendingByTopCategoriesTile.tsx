/*
 * Shows the month's spending by category in a tile that opens the top spending screen. The
 * container reads the categories and the date from the store and passes them to the presentational
 * tile, which also works with given data. Undefined categories mean not loaded and lead to
 * MissingTileData; an empty array counts as loaded and goes on to the details.
 */
import { getCategoryWindowRollups } from 'auth-tools/actions/spending';
import type { Day } from 'auth-tools/days';
import type { CategoryAmount } from 'auth-tools/linkedAccounts';
import { getCategoryRollupsInWindow, getSpendingCategoryV2Data } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Tile } from '@/components/layout/Tile';
import { TOP_SPENDING_SCREEN_SEGMENT_KEYS, VIEW_TOP_SPENDING_LOCATIONS } from '@/constants/cashFlow';
import { LONG_MONTH_DATE_FORMAT, TIME_INTERVALS } from '@/constants/dates';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import type { RootState } from '@/store/state';
import { SpendingByTopCategoriesTileDetails } from '../../public/SpendingByTopCategoriesTileDetails';
import { getMonthOfCategories } from '../../tab/monthSelectors';
import { MissingTileData } from '../MissingTileData';
import { tileStyles } from '../tileStyles';

interface Props {
  /** None until it has been loaded. */
  categoryData?: readonly CategoryAmount[];
  /**
   * Supplies the month in the subtitle; it does not select or filter the categories.
   */
  today: Day;
  sectionPosition?: number;
}

export function SpendingByTopCategoriesTile({ categoryData, today, sectionPosition }: Props) {
  const { push } = useNavigate();
  // Opens the screen on its categories segment and this month's interval, so that it starts with
  // the same subject as the tile.
  const open = () =>
    push(
      withProps(ScreenConfigs.Spending.TopSpending, {
        initialSegmentKey: TOP_SPENDING_SCREEN_SEGMENT_KEYS.CATEGORIES,
        initialTimeIntervalKey: TIME_INTERVALS.THIS_MONTH.key,
        from: VIEW_TOP_SPENDING_LOCATIONS.CATEGORY_BREAKDOWN_TILE,
      }),
    );

  return (
    <Tile title={t('spendingCategoryTileTitle')} subtitle={dayjs(today).format(LONG_MONTH_DATE_FORMAT)} onPress={open}>
      {categoryData ? (
        <View style={tileStyles.details}>
          <SpendingByTopCategoriesTileDetails categoryData={categoryData} sectionPosition={sectionPosition} />
        </View>
      ) : (
        <MissingTileData requestName={getCategoryWindowRollups.NAME} />
      )}
    </Tile>
  );
}

/**
 * Keeps "not loaded" apart from "loaded but empty". The raw rollups are checked first, and the
 * display data is derived only once they exist.
 */
const getCategoryData = (state: RootState) => {
  const monthSoFar = getMonthOfCategories(state);
  // Both selectors must get the same window. Otherwise the check could pass for one period while
  // the data is taken from another.
  const isLoaded = getCategoryRollupsInWindow(state.identity, monthSoFar) !== undefined;
  return isLoaded ? getSpendingCategoryV2Data(state.identity, monthSoFar) : undefined;
};

/** The tile with the member's own month. */
export function SpendingByTopCategoriesTileContainer({ sectionPosition }: Pick<Props, 'sectionPosition'>) {
  const categoryData = useSelector(getCategoryData);
  const today = useSelector(getEffectiveDate);
  return <SpendingByTopCategoriesTile categoryData={categoryData} today={today} sectionPosition={sectionPosition} />;
}
