/*
 * Joins the loading of the net worth data to its display. useNetWorthScreenData supplies the flags
 * that LoadableScreen works with, the refresh function, and the values for analytics, and the rest
 * of its result goes on to the body. The page impression sits inside the loadable part, next to
 * the content it describes.
 */
import { useEffect } from 'react';
import { Navigation, ScreenConfig, useScreen } from 'shell/navigation';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { LoadableScreen } from '@/components/LoadableScreen';
import { withActionSheetProvider } from '@/components/overlays/withActionSheetProvider';
import type { NetWorthBreakdownItems } from '@/constants/netWorth';
import { PAGE_STATES } from '@/constants/screens';
import { PageImpression } from '@/navigation/PageImpression';
import { useMenuButton } from '@/navigation/useMenuButton';
import { NET_WORTH_EVENTS } from '../tracking';
import { NetWorthAccountsAndBreakdown } from './NetWorthAccountsAndBreakdown';
import { useAddSheet } from './useAddSheet';
import { useNetWorthScreenData } from './useNetWorthScreenData';

interface Props {
  initialCarouselItemKey?: NetWorthBreakdownItems;
}

/** The fourth tab: what the member has, less what they owe. */
export const NetWorthScreen = withActionSheetProvider(function NetWorthScreen({ initialCarouselItemKey }: Props) {
  // What remains in content is hasHistoryFailed and linkingOpportunitiesData, which are props of
  // the body. A field added to the hook's result is passed down too unless it is taken out here.
  const { refresh, isLoading, isReady, portalCount, hasAccounts, balances, ...content } = useNetWorthScreenData();
  // A link that arrives while a modal is open shows the screen there, and the member must get back.
  const isTab = !Navigation.isModal(useScreen().containerId);
  useMenuButton();
  // Opens an action sheet through the provider's hook, so this component has to stay wrapped in
  // withActionSheetProvider.
  useAddSheet(portalCount);

  // Waits for isReady, then sends again whenever balances is a new object, for instance after a
  // refresh with other sums. A total of 0 still counts as CONNECTED; null or undefined means
  // EMPTY.
  useEffect(() => {
    if (!isReady) return;
    const pageState = balances?.totalAssetsIncludingHomeValues == null ? PAGE_STATES.EMPTY : PAGE_STATES.CONNECTED;
    trackLegacyAmplitudeEvent(NET_WORTH_EVENTS.VIEWED_PAGE, { pageState });
  }, [isReady, balances]);

  return (
    <LoadableScreen isLoading={isLoading} shouldRenderContent={isReady} handleRefresh={refresh} enableRefreshControl>
      <PageImpression
        eventType="financial_account_page_impression"
        entityName="net_worth"
        payload={{
          additional_attributes: { financial_account_aggregation_status: hasAccounts ? 'enrolled' : 'unenrolled' },
        }}
      >
        <ScreenConfig topBar={{ hideBackButton: isTab }}>
          <NetWorthAccountsAndBreakdown {...content} initialCarouselItemKey={initialCarouselItemKey} />
        </ScreenConfig>
      </PageImpression>
    </LoadableScreen>
  );
});
