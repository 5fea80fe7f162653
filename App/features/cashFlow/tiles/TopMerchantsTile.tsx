/*
 * Ranks the month's merchants in the order in which the store gives them, without sorting or
 * adding up anything itself. The window to read comes from getMonthOfMerchants, which settles for
 * an earlier day of the month while the sums up to today are missing. No list at all gives the
 * placeholder, an empty one the text.
 */
import { getTopMerchants } from 'auth-tools/actions/spending';
import { getTopMerchantsInWindow } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { useSelector } from 'react-redux';
import { Tile } from '@/components/layout/Tile';
import { AppText } from '@/components/text/AppText';
import {
  TOP_SPENDING_SCREEN_SEGMENT_KEYS,
  VIEW_MERCHANT_DETAILS_LOCATIONS,
  VIEW_TOP_SPENDING_LOCATIONS,
} from '@/constants/cashFlow';
import { LONG_MONTH_DATE_FORMAT, TIME_INTERVALS } from '@/constants/dates';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import type { RootState } from '@/store/state';
import { MerchantListItem } from '../public/MerchantListItem';
import { getMonthOfMerchants } from '../tab/monthSelectors';
import { MissingTileData } from './MissingTileData';
import { TILE_LIST_ITEM_LIMIT } from './tileListItemLimit';
import { tileStyles } from './tileStyles';

/**
 * On the 12th, with sums only up to the 11th, this reads the window that ends on the 11th, so the
 * rows stay in place until the new answer is in.
 */
const getMerchants = (state: RootState) => getTopMerchantsInWindow(state.identity, getMonthOfMerchants(state));

/** The three places that got the most this month. */
export function TopMerchantsTile({ sectionPosition }: { sectionPosition?: number }) {
  // The cut is made outside the selector, because slice returns a new array each time and
  // useSelector would take that for a change after every action. The request's limit is a
  // different constant, so more may arrive than the tile shows.
  const merchants = useSelector(getMerchants)?.slice(0, TILE_LIST_ITEM_LIMIT);
  // Names the month in the subtitle, from the same date that the window is built on.
  const today = useSelector(getEffectiveDate);
  const { push } = useNavigate();

  // The screen opens on what the tile shows, merchants and this month, so that the member finds
  // the same list there.
  const open = () =>
    push(
      withProps(ScreenConfigs.Spending.TopSpending, {
        initialSegmentKey: TOP_SPENDING_SCREEN_SEGMENT_KEYS.MERCHANTS,
        initialTimeIntervalKey: TIME_INTERVALS.THIS_MONTH.key,
        from: VIEW_TOP_SPENDING_LOCATIONS.TOP_MERCHANTS_TILE,
      }),
    );

  // The rank counts from 1 and the index from 0. The name serves as key, so it has to differ
  // between rows.
  return (
    <Tile title={t('topMerchantsTitle')} subtitle={dayjs(today).format(LONG_MONTH_DATE_FORMAT)} onPress={open}>
      {!merchants && <MissingTileData requestName={getTopMerchants.NAME} />}
      {merchants?.length === 0 && (
        <AppText style={tileStyles.emptyText}>{t('topMerchantsTileEmptyStateDescriptor')}</AppText>
      )}
      {merchants?.map(({ canonical_merchant_name: name, sum_amount: amount }, index) => (
        <MerchantListItem
          key={name}
          merchantName={name ?? ''}
          amount={amount}
          rank={index + 1}
          index={index}
          location={VIEW_MERCHANT_DETAILS_LOCATIONS.TOP_MERCHANTS_TILE}
          sectionPosition={sectionPosition}
        />
      ))}
    </Tile>
  );
}
