/*
 * Decides what a member sees of their bills: two tabs when there are any, or sample bills with a
 * call to action when the list is empty. The bills come from the store, with the ones from the
 * props as a stand-by, and a refresh dispatches the fetch again. Both the plus button in the top
 * bar and the invitations on the screen start the same add flow, told apart by the origin they
 * pass. A separate hook reports page views, for which it combines loading state and visibility.
 */
import { fetchMyBills } from 'auth-tools/actions/bills';
import { getMyBills, getMyUpcomingBills } from 'auth-tools/selectors';
import type { Bill } from 'auth-tools/types';
import { useContext, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useTopBarButtonPressed } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { VisibilityContext } from '@/components/contexts';
import { useLatest, usePrevious } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { SegmentedView } from '@/components/SegmentedView';
import { EmptyStateCTA } from '@/components/states/EmptyStateCTA';
import { ADD_BILLS_FLOW_ORIGIN_TYPES, BILLS_SCREEN_TABS } from '@/constants/bills';
import { SAMPLE_DATA } from '@/constants/sampleData';
import { PAGE_STATES } from '@/constants/screens';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { PageImpression } from '@/navigation/PageImpression';
import { getEffectiveDate } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { AllBillsList } from './AllBillsList';
import { UpcomingBillsList } from './UpcomingBillsList';
import { useStartAddBillsFlow } from './useStartAddBillsFlow';

/** @public */
export const BILLS_SEGMENT_KEYS = {
  ALL_BILLS: 'all-bills',
  UPCOMING_BILLS: 'upcoming-bills',
} as const;

const { BILLS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH;

const billsPageImpression = (status: 'enrolled' | 'unenrolled') => ({
  event_type: 'bills_page_impression',
  additional_attributes: { bills_enrollment_status: status },
});
/**
 * The impression settings are built once at module level, so the components get the same objects
 * in every render.
 */
const UNENROLLED_IMPRESSION = billsPageImpression('unenrolled');
const UPCOMING_IMPRESSION = { manualPageImpressions: false, payloadFields: billsPageImpression('enrolled') };
const ALL_BILLS_IMPRESSION = { manualPageImpressions: false };

interface Props {
  /** Shown until the member's own have been fetched. */
  allBills?: readonly Bill[];
}

/** What is due this month and the next, and all bills as such. A member without any sees an example. */
export function BillsScreen({ allBills: givenBills }: Props) {
  const dispatch = useAppDispatch();
  // An empty list from the store wins over the given one, since ?? passes over null and undefined
  // only. A member who has just lost the last bill therefore gets the example and not stale bills.
  const allBills = useMember(getMyBills) ?? givenBills;
  const isLoading = useIsRequestPending(fetchMyBills.NAME);
  const startAddBillsFlow = useStartAddBillsFlow();

  useLegacyPageView(allBills, isLoading);
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId === Buttons.plusButton.id) startAddBillsFlow(ADD_BILLS_FLOW_ORIGIN_TYPES.PLUS_BUTTON);
  });

  // An empty array is truthy, so it counts as content and leads to the example. Only when there is
  // no list at all, neither stored nor given, is shouldRenderContent false.
  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!!allBills}
      handleRefresh={() => dispatch(fetchMyBills())}
    >
      {allBills?.length ? (
        <Segments allBills={allBills} />
      ) : (
        <PageImpression entityName="upcoming_bills" payload={UNENROLLED_IMPRESSION}>
          <UpcomingBillsList
            predictedBills={SAMPLE_DATA.UPCOMING_BILLS_V2}
            onPressAddBills={startAddBillsFlow}
            showSampleData
          />
          <EmptyStateCTA
            headerText={t('billsScreenAddBillsCTAHeader')}
            buttonText={t('addBillsCTA')}
            onPress={() => startAddBillsFlow(ADD_BILLS_FLOW_ORIGIN_TYPES.BILLS_EMPTY_STATE_CTA)}
          />
        </PageImpression>
      )}
    </LoadableScreen>
  );
}

/**
 * Rendered only with at least one bill. The upcoming bills can still be empty then, and
 * UpcomingBillsList has its own view for that case.
 */
function Segments({ allBills }: Required<Props>) {
  // The date comes from the state and not from the clock, so the selection follows the effective
  // date.
  const predictedBills = useSelector((state: RootState) =>
    getMyUpcomingBills(state.identity, { date: getEffectiveDate(state) }),
  );
  const startAddBillsFlow = useStartAddBillsFlow();
  // Kept in this component, so the choice of tab is lost when the last bill goes and the example
  // takes its place.
  const [currentSegmentKey, setSegmentKey] = useState<string>(BILLS_SEGMENT_KEYS.UPCOMING_BILLS);

  // Called without a key, it stays on the current segment but still sends the event.
  const handleChangeSegment = (key = currentSegmentKey) => {
    setSegmentKey(key);
    const isUpcoming = key === BILLS_SEGMENT_KEYS.UPCOMING_BILLS;
    trackLegacyAmplitudeEvent(BILLS.CHANGE_TAB, {
      tab: isUpcoming ? BILLS_SCREEN_TABS.UPCOMING_BILLS : BILLS_SCREEN_TABS.ALL_BILLS,
    });
  };

  return (
    <SegmentedView
      currentSegmentKey={currentSegmentKey}
      onChangeSegment={handleChangeSegment}
      segmentConfigs={[
        {
          segmentKey: BILLS_SEGMENT_KEYS.UPCOMING_BILLS,
          segmentTitle: t('upcomingBills'),
          SegmentComponent: <UpcomingBillsList predictedBills={predictedBills} onPressAddBills={startAddBillsFlow} />,
          pageImpressionConfig: UPCOMING_IMPRESSION,
        },
        {
          segmentKey: BILLS_SEGMENT_KEYS.ALL_BILLS,
          segmentTitle: t('allBills'),
          SegmentComponent: <AllBillsList allBills={allBills} />,
          pageImpressionConfig: ALL_BILLS_IMPRESSION,
        },
      ]}
    />
  );
}

/** Reports each time the member comes to the screen, but not before the first fetch has ended. */
const useLegacyPageView = (allBills: Props['allBills'], isLoading: boolean) => {
  // Anything but true counts as not visible, including a context without a value.
  const isVisible = useContext(VisibilityContext) === true;
  const wasLoading = usePrevious(isLoading);
  const [hasScreenLoaded, setLoaded] = useState(false);
  // Setting state during render makes React render again at once, before the effects run. The
  // check of hasScreenLoaded stops this from looping, and as nothing sets it back, later refreshes
  // don't touch it.
  if (wasLoading && !isLoading && !hasScreenLoaded) setLoaded(true);

  // Read through a ref, so the effect below can use the current bills without depending on them.
  // With allBills as a dependency, each refresh that brought a new list would count as another
  // page view.
  const trackLegacyPageView = useLatest(() => {
    // No list after the fetch has ended is reported as an error, an empty list as empty, and one
    // with bills as connected.
    const loadedState = allBills?.length ? PAGE_STATES.CONNECTED : PAGE_STATES.EMPTY;
    trackLegacyAmplitudeEvent(BILLS.VIEWED_PAGE, { pageState: allBills ? loadedState : PAGE_STATES.ERROR });
  });
  // Runs when either flag changes. Leaving the screen turns isVisible off without a report; coming
  // back turns it on and sends the next one.
  useEffect(() => {
    if (hasScreenLoaded && isVisible) trackLegacyPageView.current();
  }, [hasScreenLoaded, isVisible, trackLegacyPageView]);
};
