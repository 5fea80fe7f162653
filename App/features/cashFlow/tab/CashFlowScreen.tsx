/*
 * Draws the cash flow tab from what useCashFlowData reports: a loading state, a first-time view
 * for a member without accounts, or the month's list. The same empty flag steers the refresh
 * control, the view and the analytics, so the three agree. In the month's view the height of the
 * list's header goes into a ref, and each scroll event is compared with it to pick the colours of
 * the top bar, the status bar and the list.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { ScreenConfig } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { LoadableScreen } from '@/components/LoadableScreen';
import { withActionSheetProvider } from '@/components/overlays/withActionSheetProvider';
import { Buttons } from '@/navigation/buttons';
import { PageImpression } from '@/navigation/PageImpression';
import { useMenuButton } from '@/navigation/useMenuButton';
import { DesignTokens } from '@/theme';
import { CashFlowFTUE } from '../firstTime/CashFlowFTUE';
import { CashFlowSectionList } from './CashFlowSectionList';
import { getHasBills } from './monthSelectors';
import { useAddSheet } from './useAddSheet';
import { useCashFlowData } from './useCashFlowData';

const { colors } = DesignTokens;
const SUMMARY_COLOR = colors['blue-lightest'];

const toStatus = (isEnrolled: boolean) => (isEnrolled ? 'enrolled' : 'unenrolled');

/** The tab: where this month's money went, or how to get there for a member without accounts. */
export const CashFlowScreen = withActionSheetProvider(function CashFlowScreen() {
  // The empty state also withholds refresh from the loader, since such a member has nothing to ask
  // for.
  const { isEmptyState, isLoading, canShowContent, refresh } = useCashFlowData();
  const hasBills = useSelector(getHasBills);
  useMenuButton();

  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={canShowContent}
      enableRefreshControl={!isEmptyState}
      handleRefresh={isEmptyState ? undefined : refresh}
    >
      <PageImpression
        eventType="cash_flow_page_impression"
        payload={{
          additional_attributes: {
            bills_enrollment_status: toStatus(hasBills),
            financial_account_aggregation_status: toStatus(!isEmptyState),
            page_state: isEmptyState ? 'first_time_user' : 'connected',
          },
        }}
      >
        {isEmptyState ? (
          <ScreenConfig drawUnderSystemStatusBar topBar={{ showBorder: false }}>
            <CashFlowFTUE />
          </ScreenConfig>
        ) : (
          <Month />
        )}
      </PageImpression>
    </LoadableScreen>
  );
});

/** The bars take the summary's colour for as long as it is in sight, so that it seems to reach up under them. */
function Month() {
  const openAddSheet = useAddSheet();
  // A ref is enough, because a new height needs no drawing by itself: the next scroll event reads
  // it. It is 0 until the header has been laid out.
  const summaryHeight = useRef(0);
  // With a header of 300, an offset of 300 keeps the summary's colour and 301 turns the bars white
  // and brings the border. Setting the value it already has doesn't draw Month again, so frequent
  // scroll events cost little.
  const [isPastSummary, setPastSummary] = useState(false);
  const backgroundColor = isPastSummary ? colors.white : SUMMARY_COLOR;
  const addButton = { ...Buttons.yodleeStartButton, onPress: openAddSheet };

  return (
    <ScreenConfig
      drawUnderTopBar={false}
      topBar={{ backgroundColor, showBorder: isPastSummary, [isAndroid ? 'leftButton' : 'rightButton']: addButton }}
      systemStatusBar={{ backgroundColor }}
    >
      <CashFlowSectionList
        style={{ backgroundColor }}
        summaryBackgroundColor={SUMMARY_COLOR}
        handleHeaderLayout={({ nativeEvent }) => {
          summaryHeight.current = nativeEvent.layout.height;
        }}
        onScroll={({ nativeEvent }) => setPastSummary(nativeEvent.contentOffset.y > summaryHeight.current)}
      />
    </ScreenConfig>
  );
}
