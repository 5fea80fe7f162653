import { firstDayOfMonth, toDay } from 'auth-tools/days';
import { type ReactNode, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useLastKnown, usePrevious } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { TIME_INTERVALS, type TimeIntervalKey } from '@/constants/dates';
import { PageImpression } from '@/navigation/PageImpression';
import { getEffectiveDate } from '@/store/selectors';

export interface TabProps {
  intervalKey: TimeIntervalKey;
  entityName: string;
}

interface Props<Sums> extends TabProps {
  /** The period that is shown. It changes with the day, too. */
  window: ReturnType<typeof useSpendingWindow>;
  /** Null until they have been read. */
  sums: Sums | null;
  isLoading: boolean;
  refetch: () => unknown;
  children: (sums: Sums) => ReactNode;
}

/** The first and the last day of a period. */
export const useSpendingWindow = (intervalKey: TimeIntervalKey) => {
  const today = useSelector(getEffectiveDate);
  return { startDate: toDay(TIME_INTERVALS[intervalKey].getStartDate(today)), endDate: today };
};

/** Fetches each period that is chosen, unless the store has it already. */
export function TopSpendingTab<Sums>({
  window,
  intervalKey,
  entityName,
  sums,
  isLoading,
  refetch,
  children,
}: Props<Sums>) {
  const period = Object.values(window).join();
  const isNewWindowMissing = usePrevious(period) !== period && !sums;
  useEffect(() => {
    if (isNewWindowMissing) refetch();
  });
  // Yesterday's stay until today's are there. In a new month they would pass for its own.
  const known = useLastKnown(sums, `${intervalKey} ${firstDayOfMonth(window.endDate)}`);

  return (
    <LoadableScreen
      isLoading={isLoading || isNewWindowMissing}
      shouldRenderContent={!!known}
      refreshOnMount={!sums}
      handleRefresh={refetch}
    >
      <PageImpression entityName={entityName}>{known && children(known)}</PageImpression>
    </LoadableScreen>
  );
}
