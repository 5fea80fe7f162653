import { type Day, firstDayOfMonth } from 'auth-tools/days';
import { useMemo } from 'react';
import { useLastKnown } from '@/components/hooks';
import type { UserInsight } from './UserInsight';

/** It speaks of "this month". */
const isOfCashFlow = ({ relatedFeatures }: UserInsight) => !!relatedFeatures?.includes('CASH_FLOW');

/** The insights or, until they have been loaded anew, the last ones. In a new month those about cash flow are wrong. */
export const useLastKnownInsights = <Insight extends UserInsight>(
  insights: readonly Insight[] | null | undefined,
  today: Day,
) => {
  const month = firstDayOfMonth(today);
  const known = useLastKnown(insights);
  const isOutdated = useLastKnown(insights && month) !== month;
  return useMemo(() => (isOutdated ? known?.filter((insight) => !isOfCashFlow(insight)) : known), [known, isOutdated]);
};
