import { useEffect } from 'react';
import { Navigation, useScreen } from 'shell/navigation';
import { useLatest } from '@/components/hooks';
import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { useGetTuDrivenFdpActivationValuePropsDataQuery } from '@/graphql/generated/hooks';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { declineLinkingOffer } from '@/store/actions';
import { useQueued } from '@/store/offline/useQueued';

/** Invites the member to link the accounts on their credit report, until they have dismissed the invitation once. */
export const useLinkingTakeover = () => {
  const { screenId } = useScreen();
  const present = useLatest(useNavigate().present);
  const { data, error } = useGetTuDrivenFdpActivationValuePropsDataQuery({
    fetchPolicy: APOLLO_FETCH_POLICY.NETWORK_ONLY,
  });
  // Whatever becomes of that, only another answer invites again: the member must get past a server that refuses it.
  const isDeclining = useLatest(useQueued(declineLinkingOffer).length > 0);
  const mayInvite = !error && !data?.membershipAppActivity?.valuePropTakeoverDismissedAt;
  const opportunities = mayInvite ? data?.accountLinkingOpportunities : undefined;

  useEffect(() => {
    // Nothing may cover what the member has opened meanwhile. Home asks again when the app starts anew.
    if (isDeclining.current || Navigation.getFrontScreenId() !== screenId) return;
    const { eligibility, creditCardLinkingOpportunities, loanLinkingOpportunities } = opportunities ?? {};
    if (eligibility !== 'ALL' && eligibility !== 'CCS_AND_LOANS') return;
    present.current(
      withProps(ScreenConfigs.FinancialData.TuDrivenFdpActivationValueProps, {
        eligibility,
        creditCardLinkingOpportunities,
        loanLinkingOpportunities,
      }),
    );
  }, [opportunities, isDeclining, present, screenId]);
};
