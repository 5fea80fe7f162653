import { toDay } from 'auth-tools/days';
import { type ReactNode, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { usePrevious } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { TIME_INTERVALS, type TimeIntervalKey } from '@/constants/dates';
import { PageImpression } from '@/navigation/PageImpression';
import { getEffectiveDate } from '@/store/selectors';

export interface TabProps {
  intervalKey: TimeIntervalKey;
  entityName: string;
}

interface Props extends Pick<TabProps, 'entityName'> {
  /** The period that is shown. It changes with the day, too. */
  window: ReturnType<typeof useSpendingWindow>;
  hasContent: boolean;
  isLoading: boolean;
  refetch: () => unknown;
  children: ReactNode;
}

/** The first and the last day of a period. */
export const useSpendingWindow = (intervalKey: TimeIntervalKey) => {
  const today = useSelector(getEffectiveDate);
  return { startDate: toDay(TIME_INTERVALS[intervalKey].getStartDate(today)), endDate: today };
};

/** Fetches each period that is chosen, unless the store has it already. */
export function TopSpendingTab({ window, entityName, hasContent, isLoading, refetch, children }: Props) {
  const period = Object.values(window).join();
  const isNewWindowMissing = usePrevious(period) !== period && !hasContent;
  useEffect(() => {
    if (isNewWindowMissing) refetch();
  });

  return (
    <LoadableScreen
      isLoading={isLoading || isNewWindowMissing}
      shouldRenderContent={hasContent}
      refreshOnMount={!hasContent}
      handleRefresh={refetch}
    >
      <PageImpression entityName={entityName}>{children}</PageImpression>
    </LoadableScreen>
  );
}
