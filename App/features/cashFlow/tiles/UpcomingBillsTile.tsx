/*
 * Shows either the next unpaid bills or an invitation to add some, depending on the member's bills
 * in the store. Only a list that is known to be empty brings the invitation; while the bills are
 * unknown, NextBills stands in with its placeholder, so nobody is invited too early. Because the
 * choice is read from the store, the tile changes over by itself when the first bill arrives
 * there.
 */
import { fetchMyBills } from 'auth-tools/actions';
import { getMyBills, getMyUpcomingBills, getWorkingSuggestedBills } from 'auth-tools/selectors';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Link } from '@/components/buttons/Link';
import { Tile } from '@/components/layout/Tile';
import { MissingPart } from '@/components/states/MissingPart';
import { AppText } from '@/components/text/AppText';
import { VIEW_BILL_CTA_LOCATIONS } from '@/constants/bills';
import { SAMPLE_DATA } from '@/constants/sampleData';
import { getIsBillInstancePaid } from '@/features/bills/public/getIsBillInstancePaid';
import { MasterBillCell } from '@/features/bills/public/MasterBillCell';
import { UpcomingBillCell } from '@/features/bills/public/UpcomingBillCell';
import { useStartFlow } from '@/fsm/useStartFlow';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { loadBills } from '../tab/loadCashFlowData';
import { TILE_LIST_ITEM_LIMIT } from './tileListItemLimit';
import { tileStyles } from './tileStyles';

const { BILLS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH;
/**
 * The rows, the way to all bills and the flow that adds some all report this one place.
 */
const LOCATION = VIEW_BILL_CTA_LOCATIONS.UPCOMING_BILLS_TILE;

interface Props {
  sectionPosition?: number;
}

/** The next three bills to pay, or an invitation to keep track of some for a member who is known to have none. */
export const UpcomingBillsTile = (props: Props) =>
  useMember((identity) => getMyBills(identity)?.length === 0) ? <SuggestedBills /> : <NextBills {...props} />;

const getUpcomingBills = (state: RootState) => getMyUpcomingBills(state.identity, { date: getEffectiveDate(state) });

function NextBills({ sectionPosition }: Props) {
  // Paid bills go out before the cut. With a limit of 3 and the first of five bills paid, the
  // second to the fourth are shown; cutting first would leave two. If the selector has no list,
  // both steps are skipped and bills stays undefined.
  const bills = useSelector(getUpcomingBills)
    ?.filter((bill) => !getIsBillInstancePaid(bill))
    .slice(0, TILE_LIST_ITEM_LIMIT);
  // Only the placeholder reads this, so a refresh doesn't hide bills that are still in the store.
  const areBillsLoading = useIsRequestPending(fetchMyBills.NAME);
  const dispatch = useAppDispatch();
  const { push } = useNavigate();

  const seeAll = () => {
    push(ScreenConfigs.Spending.AllBills);
    trackLegacyAmplitudeEvent(BILLS.VIEW_UPCOMING_BILLS, { from: LOCATION });
  };

  // The retry asks for the bills and the suggestions alone, unlike that of MissingTileData, which
  // loads the whole tab. The key joins the id and the due date, so that two dates of the same bill
  // remain two rows.
  return (
    <Tile title={t('upcomingBills')} onPress={seeAll}>
      {!bills && <MissingPart isLoading={areBillsLoading} onRetry={() => loadBills(dispatch)} />}
      {bills?.length === 0 && <AppText style={tileStyles.emptyText}>{t('noUpcomingBillsLong')}</AppText>}
      {bills?.map((bill, index) => (
        <UpcomingBillCell
          key={`${bill.id}-${bill.next_due_date}`}
          bill={bill}
          index={index}
          location={LOCATION}
          sectionName="upcoming_bills"
          sectionPosition={sectionPosition}
        />
      ))}
    </Tile>
  );
}

/**
 * Loads the flow's module when the member asks for it. The containerId comes from startFlow, which
 * is why the function is passed to it and not called.
 */
const startAddingBills = async (containerId: string) => {
  const { ModalBillsFSM } = await import('@/features/bills/flows/ModalBillsFSM');
  ModalBillsFSM.create({ containerId, addBillsLocation: LOCATION }).$start();
};

/**
 * Drawn for a member whose list of bills is empty, so the rows are suggestions or samples and not
 * bills that are being tracked.
 */
function SuggestedBills() {
  const startFlow = useStartFlow();
  const suggested = useMember(getWorkingSuggestedBills);
  // Suggestions that haven't arrived and an empty list of them both fall back to the samples, so
  // the tile needs no placeholder. When suggestions arrive later they replace the samples, even if
  // there is only one; the two are not mixed.
  const bills = (suggested?.length ? suggested : SAMPLE_DATA.UPCOMING_BILLS_V2).slice(0, TILE_LIST_ITEM_LIMIT);

  // The tile and the link share this handler, so both start the same flow and report the same
  // event.
  const addBills = () => {
    startFlow(startAddingBills);
    trackLegacyAmplitudeEvent(BILLS.LAUNCH_ADD_FLOW, { from: LOCATION });
  };

  // A bill without an id takes its name as key, so such names must differ within the list.
  return (
    <Tile
      title={t('upcomingBills')}
      subtitle={t('upcomingBillsTileEmptyStateSubtitle')}
      isTappable={false}
      backgroundColor={DesignTokens.colors['neutral-lightest']}
      onPress={addBills}
    >
      {bills.map((bill, index) => (
        <MasterBillCell key={bill.id ?? bill.name} showSampleData bill={bill} index={index} location={LOCATION} />
      ))}
      <View style={styles.link}>
        <Link onPress={addBills}>{t('upcomingBillsTileCTA')}</Link>
      </View>
    </Tile>
  );
}

const styles = StyleSheet.create({
  link: { ...ApplicationStyles.screen.borderTop, marginTop: Metrics.SPACING_XS, paddingTop: Metrics.SPACING_MEDIUM },
});
