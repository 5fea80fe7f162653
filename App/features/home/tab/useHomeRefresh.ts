import { refreshTUCreditProfile } from 'auth-tools/actions';
import { getIsCreditReportStale } from 'auth-tools/selectors';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { createNamedLogger } from '@/boot/logging';
import { useOnVisible } from '@/components/hooks';
import { useRefreshTimeout } from '@/components/LoadableScreen';
import { rereadQueries } from '@/graphql/client/rereadQueries';
import { getAppIsActive } from '@/store/selectors/appStatus';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';

/** A quicker answer would look as if the pull had done nothing. */
const MINIMUM_REFRESH_MS = 1000;

const logger = createNamedLogger('MemberHome');

/**
 * What a pull does: it renews a stale credit report, and then loads the tab again. Who comes back after long finds it
 * loaded again, too.
 */
export const useHomeRefresh = (refetch: () => Promise<unknown>) => {
  const dispatch = useAppDispatch();
  const isCreditReportStale = useMember(getIsCreditReportStale);
  const isRenewingReport = useIsRequestPending(refreshTUCreditProfile.NAME);
  const [wasJustPulled, setWasJustPulled] = useState(false);
  const isRefreshing = wasJustPulled || isRenewingReport;
  const appIsActive = useSelector(getAppIsActive);
  const timeout = useRefreshTimeout();
  const lastRefreshAt = useRef(Date.now());

  const rereadAfterLong = useCallback(() => {
    // The phone's clock may have been set back since.
    if (Math.abs(Date.now() - lastRefreshAt.current) < timeout * 1000) return;
    lastRefreshAt.current = Date.now();
    rereadQueries(['GetMemberHomeData']);
  }, [timeout]);
  useEffect(() => {
    if (appIsActive) rereadAfterLong();
  }, [appIsActive, rereadAfterLong]);
  // While another tab is in front, nobody here hears that the member has come back.
  useOnVisible(rereadAfterLong);

  useEffect(() => {
    if (!wasJustPulled) return;
    const timer = setTimeout(() => setWasJustPulled(false), MINIMUM_REFRESH_MS);
    return () => clearTimeout(timer);
  }, [wasJustPulled]);

  const refresh = useCallback(async () => {
    // A tile that failed can be tapped twice, and each renewal asks the credit bureau.
    if (isRefreshing) return;
    setWasJustPulled(true);
    lastRefreshAt.current = Date.now();
    // The other numbers don't depend on the credit bureau.
    if (isCreditReportStale)
      await dispatch(refreshTUCreditProfile()).catch((error) => logger.warn('The credit report stays stale', error));
    await refetch().catch((error) => logger.warn('The home tab was not refreshed', error));
  }, [dispatch, isCreditReportStale, isRefreshing, refetch]);

  return { refresh, isRefreshing };
};
