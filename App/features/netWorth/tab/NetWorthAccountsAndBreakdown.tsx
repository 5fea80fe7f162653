/*
 * Builds the scrolling list of the tab from what the Apollo cache already holds: both queries are
 * cache-only and send nothing, so the data must have been loaded elsewhere. Accounts, linking
 * suggestions and queued dismissals go through getAccountGroups, and the category in
 * netWorthFilterVar then picks the groups that the list gets. The sections above the accounts are
 * the list's header, so they scroll with it. Presses on the links come back here to be tracked
 * with their place.
 */
import { useReactiveVar } from '@apollo/client';
import { netWorthFilterVar } from 'net-worth';
import { useState } from 'react';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { ImpressionWrapper } from '@/components/impressions';
import { FeatureFlagNames } from '@/constants/featureFlags';
import type { NetWorthBreakdownItems } from '@/constants/netWorth';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import {
  useGetFinancialPortalsNetWorthAccountsAndBreakdownQuery,
  useGetNetWorthAccountsAndBreakdownDataQuery,
} from '@/graphql/generated/hooks';
import type { GetAccountLinkingOpportunitiesDataQuery } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { dismissLinkingSuggestion } from '@/store/actions';
import { useQueued } from '@/store/offline/useQueued';
import { NetWorthHistorySection } from '../history/NetWorthHistorySection';
import { AccountsList } from '../public/AccountsList';
import { NetWorthSummary } from '../summary/NetWorthSummary';
import { SELF_REPORTED_PROPERTY, trackLinkAccounts } from '../tracking';
import { getAccountGroups } from './getAccountGroups';
import { NetWorthGrowYourMoneyCell } from './NetWorthGrowYourMoneyCell';
import { NetWorthUserInsights } from './NetWorthUserInsights';

const HEADER = 'NET_WORTH_ACCOUNTS_GROUP_SECTION_HEADER';
const FOOTER = 'NET_WORTH_ACCOUNTS_GROUP_SECTION_FOOTER';

/**
 * Section headers and footers share this object, so their impressions carry the same event and
 * entity names.
 */
const LINK_IMPRESSION = { eventType: 'link_an_account_impression', entityName: 'net_worth_link_account_button' };
const ANALYTICS_CONFIG = {
  accountRowImpression: {
    eventType: 'net_worth_account_details_impression',
    entityName: 'net_worth_account_details',
    selfReportedEntityName: 'net_worth_manual_account_details',
  },
  sectionHeaderImpression: LINK_IMPRESSION,
  sectionFooterImpression: LINK_IMPRESSION,
  providerRowImpression: { eventType: 'net_worth_pending_portal_impression', entityName: 'net_worth_pending_portal' },
};

interface Props {
  /**
   * May be undefined; getAccountGroups then falls back to an empty object and the groups get no
   * suggestions from it.
   */
  linkingOpportunitiesData?: GetAccountLinkingOpportunitiesDataQuery;
  /**
   * Matters just while the history flag is on, as the summary doesn't receive it.
   */
  hasHistoryFailed: boolean;
  /**
   * The reverse: it goes to the summary and has no effect while the history flag is on.
   */
  initialCarouselItemKey?: NetWorthBreakdownItems;
}

/** The body of the tab: history or summary, insights, and the accounts of the chosen category. */
export function NetWorthAccountsAndBreakdown({
  linkingOpportunitiesData,
  hasHistoryFailed,
  initialCarouselItemKey,
}: Props) {
  const { present } = useNavigate();
  const hasHistory = useIsFeatureFlagEnabled(FeatureFlagNames.NetWorthHistory);
  const filter = useReactiveVar(netWorthFilterVar);
  // Set by the history section. While it is true the list can't scroll, so a sideways drag there
  // doesn't move the page as well.
  const [isScrubbing, setScrubbing] = useState(false);
  const { data, previousData } = useGetNetWorthAccountsAndBreakdownDataQuery({ fetchPolicy: 'cache-only' });
  const portals = useGetFinancialPortalsNetWorthAccountsAndBreakdownQuery({ fetchPolicy: 'cache-only' }).data
    ?._financialPortals;
  // The number that the next linked account would have: 2 portals give 3, while an empty or still
  // unknown list gives 1.
  const nthYodleeAccount = (portals?.length ?? 0) + 1;
  const dismissals = useQueued(dismissLinkingSuggestion);
  // When the cache can't answer the query in full, data is undefined. The previous result then
  // keeps the accounts in place, where five empty groups would otherwise appear.
  const groups = getAccountGroups(data ?? previousData, linkingOpportunitiesData, dismissals);

  // The button at the bottom passes true and the property link in the list passes false. The flag
  // picks the tracked location and also decides whether the selection screen shows the account
  // choice.
  const offerAssets = (isManualAdd: boolean) => {
    trackLinkAccounts(isManualAdd ? 'NET_WORTH_BOTTOM_GREEN_BANNER' : FOOTER, SELF_REPORTED_PROPERTY);
    present(withProps(ScreenConfigs.NetWorth.SelfReportedSelection, { isManualAdd, shouldShowAccount: isManualAdd }));
  };

  // The filter 'TOTAL' lets every group through, while 'LOANS' leaves the loans group alone.
  // Filtering keeps the order that getAccountGroups made, with empty groups last.
  return (
    <AccountsList
      accountGroupsData={groups.filter(({ type }) => filter === 'TOTAL' || type === filter)}
      analyticsConfig={ANALYTICS_CONFIG}
      scrollEnabled={!isScrubbing}
      onPressSectionHeaderLink={({ sectionName }) =>
        trackLinkAccounts(HEADER, { nthYodleeAccount, section: sectionName })
      }
      onPressSectionFooterLink={({ sectionName }) =>
        trackLinkAccounts(FOOTER, { nthYodleeAccount, section: sectionName })
      }
      onPressAddProperty={() => offerAssets(false)}
      ListHeaderComponent={
        <>
          {hasHistory ? (
            <NetWorthHistorySection hasFailed={hasHistoryFailed} onScrubbingChange={setScrubbing} />
          ) : (
            <>
              <NetWorthGrowYourMoneyCell />
              <NetWorthSummary initialCarouselItemKey={initialCarouselItemKey} />
            </>
          )}
          <NetWorthUserInsights sectionIndex={1} />
        </>
      }
      ListFooterComponent={
        <ImpressionWrapper
          eventType="link_an_account_impression"
          entityName="net_worth_add_something_manually_button"
          payload={{ section_name: 'bottom_of_page' }}
          shouldFlexContainer={false}
        >
          <Button type={ButtonTypes.LightGreen} onPress={() => offerAssets(true)}>
            {t('addSomethingManually')}
          </Button>
        </ImpressionWrapper>
      }
    />
  );
}
