import { type Day, firstDayOfMonth } from 'auth-tools/days';
import { useMemo, useRef } from 'react';
import type { UserInsight } from './UserInsight';

/** It speaks of "this month". */
const isOfCashFlow = ({ relatedFeatures }: UserInsight) => !!relatedFeatures?.includes('CASH_FLOW');

/** The insights or, until they have been loaded anew, the last ones. In a new month those about cash flow are wrong. */
export const useLastKnownInsights = <Insight extends UserInsight>(
  insights: readonly Insight[] | null | undefined,
  today: Day,
) => {
  const month = firstDayOfMonth(today);
  const last = useRef({ insights, month });
  if (insights) last.current = { insights, month };
  const known = last.current;
  return useMemo(
    () => (known.month === month ? known.insights : known.insights?.filter((insight) => !isOfCashFlow(insight))),
    [known, month],
  );
};
