import { refreshTUCreditProfile } from 'auth-tools/actions';
import {
  getIsCreditReportStale,
  getIsTUBlocked,
  getTuCreditReportProfile,
  isActive as isTUActive,
} from 'auth-tools/selectors';
import { memo, useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { createNamedLogger } from '@/boot/logging';
import { useGetCreditScoreProfileDataLazyQuery } from '@/graphql/generated/hooks';
import { fetchLegacyCreditScoreData } from '@/store/actions/requests';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import type { SegmentRequest } from '../overview/useSegment';
import { CreditScoreProfile } from './CreditScoreProfile';
import { CreditScoreProfileBlockedState } from './CreditScoreProfileBlockedState';
import { useActivation } from './useActivation';

const logger = createNamedLogger('CreditScoreProfileContainer');

interface Props extends SegmentRequest {
  initialFocusedTarget?: string;
  /** Holds the profile back until it has been refreshed once. */
  shouldForceRefresh?: boolean;
  /** The onboarding leads to the activation itself. */
  inOnboarding?: boolean;
  skipValueProps?: () => void;
}

/** Tells one report from the next; nothing while there is none. */
const getReportVersion = ({ identity }: RootState) => {
  const profile = getTuCreditReportProfile(identity);
  return profile ? `pulled ${profile.report_pulled_at}` : undefined;
};

/** Loads what the credit tab shows, anew for every report. */
export const CreditScoreProfileContainer = memo(function CreditScoreProfileContainer({
  shouldForceRefresh,
  inOnboarding,
  skipValueProps,
  ...props
}: Props) {
  const dispatch = useAppDispatch();
  const activation = useActivation();
  const isBlockedState = useMember(getIsTUBlocked);
  const isActive = useMember(isTUActive);
  const isLoading = useIsRequestPending(fetchLegacyCreditScoreData.NAME, refreshTUCreditProfile.NAME);
  const isReportStale = useMember(getIsCreditReportStale);
  const reportVersion = useSelector(getReportVersion);
  const [isRefreshed, setRefreshed] = useState(false);
  const [runQuery, { data, loading }] = useGetCreditScoreProfileDataLazyQuery({
    // Every run asks the server, too.
    fetchPolicy: 'cache-and-network',
    returnPartialData: true,
    notifyOnNetworkStatusChange: true,
  });

  const load = useCallback(() => {
    Promise.all([dispatch(fetchLegacyCreditScoreData(dispatch)), runQuery()]).catch((error) =>
      logger.warn('the profile was not loaded', error),
    );
  }, [dispatch, runQuery]);

  useEffect(() => {
    if (reportVersion) load();
  }, [reportVersion, load]);

  const refresh = async () => {
    await dispatch(refreshTUCreditProfile());
    load();
    setRefreshed(true);
  };

  if (isBlockedState) return <CreditScoreProfileBlockedState />;
  return (
    <CreditScoreProfile
      {...props}
      creditScoreData={data}
      isEmptyState={!isActive}
      isLoading={isLoading || loading}
      isDataStale={(shouldForceRefresh || isReportStale) && !isRefreshed}
      refreshCreditProfileScreen={refresh}
      startTu={inOnboarding ? undefined : activation.startTu}
      startTuSkipValueProps={inOnboarding ? skipValueProps : activation.skipValueProps}
    />
  );
});
