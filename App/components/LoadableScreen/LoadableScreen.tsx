import { type ReactNode, useCallback, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useIsLate } from 'shell/useIsLate';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { getAppIsActive, getIsOffline } from '@/store/selectors/appStatus';
import type { RootState } from '@/store/state';
import { ApplicationStyles } from '@/theme';
import { AnalyticsContext, NavigationContext, VisibilityContext } from '../contexts';
import { useLatest, useMount, useOnVisible, usePrevious } from '../hooks';
import { UncoveredView } from '../layout/UncoveredView';
import { RefreshControlContext } from '../scrolling/RefreshControlContext';
import { LoadingSpinner } from '../states/LoadingSpinner';
import { LoadFailure, type LoadFailureTitles } from './LoadFailure';
import { WithPageImpression } from './WithPageImpression';

const logger = createNamedLogger('LoadableScreen');

interface Props extends LoadFailureTitles {
  isLoading: boolean;
  /** There is something to show, if only from the last time. */
  shouldRenderContent: boolean;
  /** Fetches the screen's data. Without it the screen never tries again. */
  handleRefresh?: () => unknown;
  refreshOnMount?: boolean;
  /** The lists inside can be pulled down to refresh. */
  enableRefreshControl?: boolean;
  /** Seconds after which a member who comes back to the app finds the screen refreshed. */
  inactivityRefreshTimeout?: number;
  LoadingView?: ReactNode;
  /** Called once, when the member first sees the content. */
  onInitialLoadFinish?: () => void;
  children?: ReactNode;
}

const AN_HOUR = 3600;
/** For testers, who don't wait an hour. */
const SHORT_TIMEOUT = 10;

const LateSpinner = () => useIsLate() && <LoadingSpinner />;

const DEFAULT_LOADING_VIEW = (
  <WithPageImpression entityName="generic_loadablescreen_loading">
    <UncoveredView style={ApplicationStyles.screen.mainContainer}>
      <LateSpinner />
    </UncoveredView>
  </WithPageImpression>
);

/**
 * Around the content of a screen that has to be fetched: shows that it is loading or why there is none, and fetches it
 * again when the phone is back online, and when the member comes back after long or to a screen that failed.
 * The screen's config must set `manualPageImpressions`, and the content reports a page impression of its own.
 */
export function LoadableScreen({
  isLoading,
  shouldRenderContent,
  handleRefresh,
  refreshOnMount = true,
  enableRefreshControl = false,
  inactivityRefreshTimeout,
  LoadingView = DEFAULT_LOADING_VIEW,
  onInitialLoadFinish,
  children,
  ...titles
}: Props) {
  const latestRefresh = useLatest(handleRefresh);
  const lastRefreshAt = useRef<number>(undefined);
  // The first refresh hasn't begun when the screen is first drawn, and not every `isLoading` hears of a later one.
  const [isRefreshing, setRefreshing] = useState(refreshOnMount && !!handleRefresh);

  const refresh = useCallback(() => {
    if (!latestRefresh.current) return;
    lastRefreshAt.current = Date.now();
    setRefreshing(true);
    Promise.resolve(latestRefresh.current())
      .catch((error) => logger.warn('the screen was not refreshed', error))
      .finally(() => setRefreshing(false));
  }, [latestRefresh]);
  useMount(() => {
    if (isRefreshing) refresh();
  });

  const hasFailed = !shouldRenderContent && !isLoading && !isRefreshing;
  const timeout = useRefreshTimeout(inactivityRefreshTimeout);
  const isOffline = useSelector(getIsOffline);
  // The phone's clock may have been set back since.
  const isOutdated = () =>
    !isOffline && lastRefreshAt.current !== undefined && Math.abs(Date.now() - lastRefreshAt.current) >= timeout * 1000;
  // While another tab is in front, nobody here hears that the member has come back.
  useOnVisible(() => (hasFailed || isOutdated()) && refresh(), { skipFirst: true });

  const appIsActive = useSelector(getAppIsActive);
  const before = usePrevious({ isOffline, appIsActive });
  useEffect(() => {
    if (!before) return;
    const isReconnected = before.isOffline && !isOffline;
    const isReactivated = !before.appIsActive && appIsActive;
    const isBack = isReconnected || isReactivated;
    if ((isReconnected && !shouldRenderContent) || (isReactivated && hasFailed) || (isBack && isOutdated())) refresh();
  });

  useReports({ shouldRenderContent, hasFailed, onInitialLoadFinish });

  const refreshing = isLoading && shouldRenderContent;
  const refreshControl = useMemo(
    () => ({ enableRefreshControl, refreshing, onRefresh: refresh }),
    [enableRefreshControl, refreshing, refresh],
  );

  if (hasFailed) return <LoadFailure {...titles} onRetry={handleRefresh && refresh} />;
  if (!shouldRenderContent) return LoadingView;
  return <RefreshControlContext.Provider value={refreshControl}>{children}</RefreshControlContext.Provider>;
}

const isRefreshTimeoutOverridden = ({ devMenu }: RootState) => devMenu.refreshTimeoutOverridden;

/** Seconds after which a member who comes back to the app finds new figures. */
export const useRefreshTimeout = (timeout = AN_HOUR) =>
  useSelector(isRefreshTimeoutOverridden) ? SHORT_TIMEOUT : timeout;

interface Progress extends Pick<Props, 'shouldRenderContent' | 'onInitialLoadFinish'> {
  hasFailed: boolean;
}

/** Tells analytics how long the member waited for the content, and when they saw none. */
const useReports = ({ shouldRenderContent, hasFailed, onInitialLoadFinish }: Progress) => {
  const analytics = useContext(AnalyticsContext);
  const { componentName, segmentKey } = useContext(NavigationContext) ?? {};
  const isVisible = useContext(VisibilityContext) === true;
  const firstSeenAt = useRef<number>(undefined);
  const isInteractive = useRef(false);

  const reportProgress = useLatest(() => {
    if (!isVisible) return;
    firstSeenAt.current ??= Date.now();
    if (!shouldRenderContent || isInteractive.current) return;
    isInteractive.current = true;

    const totalDuration = Date.now() - firstSeenAt.current;
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.PERF.SCREEN_TIME_TO_INTERACTIVE, {
      totalDuration,
      currentSegmentKey: segmentKey,
    });
    analytics?.track('page_became_interactive', {
      additional_attributes: { total_duration: totalDuration, current_segment_key: segmentKey },
    });
    onInitialLoadFinish?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are what it waits for
  useEffect(() => reportProgress.current(), [isVisible, shouldRenderContent]);

  const isFailureSeen = hasFailed && isVisible;
  useEffect(() => {
    if (!isFailureSeen) return;
    const { VIEWED_LOADABLE_SCREEN_ERROR } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
    trackLegacyAmplitudeEvent(VIEWED_LOADABLE_SCREEN_ERROR, { componentName, segmentKey });
  }, [isFailureSeen, componentName, segmentKey]);
};
