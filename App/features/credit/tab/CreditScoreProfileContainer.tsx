/*
 * Connects the credit tab to the store and to its requests. A blocked member gets the blocked
 * state, and all others the profile, as a sample if TransUnion isn't active. Data is loaded
 * whenever the report version changes and after each refresh, and the flags from the store and the
 * hooks are merged into the few that the profile knows.
 */
import { refreshTUCreditProfile } from 'auth-tools/actions';
import {
  getIsCreditReportStale,
  getIsTUBlocked,
  getTuCreditReportProfile,
  isActive as isTUActive,
} from 'auth-tools/selectors';
import { memo, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { createNamedLogger } from '@/boot/logging';
import { useLatest } from '@/components/hooks';
import { fetchLegacyCreditScoreData } from '@/store/actions/requests';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import type { SegmentRequest } from '../overview/useSegment';
import { CreditScoreProfile } from './CreditScoreProfile';
import { CreditScoreProfileBlockedState } from './CreditScoreProfileBlockedState';
import { useActivation } from './useActivation';
import { useCreditScoreData } from './useCreditScoreData';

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
  // The result is a string, so useSelector compares it by value. A profile object replaced by one
  // with the same pull time doesn't set off another load.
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
  // Set by the first refresh that succeeds and never reset, so later ones can't hide the profile
  // again.
  const [isRefreshed, setRefreshed] = useState(false);
  const { loadData, isDataLoading, ...data } = useCreditScoreData();

  const load = useLatest(() => {
    // Both requests start at once, and a failure of one doesn't stop the other. The error ends
    // here in the log, so callers needn't wait or catch.
    Promise.all([dispatch(fetchLegacyCreditScoreData(dispatch)), loadData()]).catch((error) =>
      logger.warn('the profile was not loaded', error),
    );
  });

  useEffect(() => {
    // Without a report there is nothing to load.
    if (reportVersion) load.current();
  }, [reportVersion, load]);

  const refresh = async () => {
    try {
      await dispatch(refreshTUCreditProfile());
      setRefreshed(true);
    } finally {
      // Loads even if the refresh failed or brought the same report, which the effect above would
      // not notice. The error still reaches the caller, and CreditScoreProfile logs it.
      load.current();
    }
  };

  // Has to stay below all hooks, since React needs them to run in the same order on every render.
  if (isBlockedState) return <CreditScoreProfileBlockedState />;
  return (
    <CreditScoreProfile
      {...props}
      {...data}
      isEmptyState={!isActive}
      isLoading={isLoading || isDataLoading}
      isDataStale={(shouldForceRefresh || isReportStale) && !isRefreshed}
      refreshCreditProfileScreen={refresh}
      startTu={inOnboarding ? undefined : activation.startTu}
      startTuSkipValueProps={inOnboarding ? skipValueProps : activation.skipValueProps}
    />
  );
});
