import { getShouldShowSpendingTileLinkingState } from 'auth-tools/selectors';
import { useState } from 'react';
import { useGetNetWorthHistoryGraphQuery } from '@/graphql/generated/hooks';
import { useMember } from '@/store/useMember';
import { NetWorthAccountTypeFilter } from './filter/NetWorthAccountTypeFilter';
import { NetWorthHistoryGraph } from './graph/NetWorthHistoryGraph';
import type { HistoryPoint, Interval } from './historyIntervals';
import { NetWorthChangeTile } from './NetWorthChangeTile';
import { NetWorthHistoryIncompleteSnapshotsCard } from './NetWorthHistoryIncompleteSnapshotsCard';
import { useSelectedFilter } from './useSelectedFilter';

interface Props {
  /** The chosen category's history could not be fetched. */
  hasFailed: boolean;
  onScrubbingChange: (isScrubbing: boolean) => void;
}

/** The top of the tab. It holds the point under the finger, so that the list below isn't drawn anew for each. */
export function NetWorthHistorySection({ hasFailed, onScrubbingChange }: Props) {
  const netWorthFilter = useSelectedFilter().value;
  const { data } = useGetNetWorthHistoryGraphQuery({ variables: { netWorthFilter }, fetchPolicy: 'cache-only' });
  const history = data?._netWorthHistoryGraph;
  const [scrubbed, setScrubbed] = useState<HistoryPoint | null>(null);
  const [chosenInterval, chooseInterval] = useState<Interval>();

  // The history may come after the tab is shown; the first with any points decides.
  const quarterStart = history?.find(({ interval }) => interval === 'THREE_MONTHS')?.history[0];
  if (!chosenInterval && quarterStart) chooseInterval(quarterStart.value == null ? 'ONE_MONTH' : 'THREE_MONTHS');
  const selectedInterval = chosenInterval ?? 'ONE_MONTH';

  const scrub = (point: HistoryPoint | null) => {
    setScrubbed(point);
    onScrubbingChange(point !== null);
  };

  return (
    <>
      <NetWorthAccountTypeFilter />
      <NetWorthChangeTile history={history} selectedInterval={selectedInterval} scrubbedSnapshot={scrubbed} />
      <NetWorthHistoryGraph
        history={history}
        hasFailed={hasFailed}
        isFirstBankSyncing={useMember(getShouldShowSpendingTileLinkingState)}
        selectedInterval={selectedInterval}
        setSelectedInterval={chooseInterval}
        onScrub={scrub}
      />
      <NetWorthHistoryIncompleteSnapshotsCard />
    </>
  );
}
