import { useState } from 'react';
import { Scrubber, usePlot } from '@/components/charts';
import { SPENDING_BY_MONTHS_GRAPH } from '@/constants/charts';
import { t } from '@/i18n';
import { getFormattedSpending } from '../public/getFormattedSpending';
import { LineChartTooltip } from '../public/LineChartTooltip';
import type { SpendingSeries } from '../public/SpendingGraphPoint';
import { formatOrdinalDay } from './formatOrdinalDay';

const { DAYS_IN_MONTH } = SPENDING_BY_MONTHS_GRAPH;

export interface ScrubCallbacks {
  onStartScrub: () => void;
  /** Told the touched day of the month, less one. */
  onScrub: (index: number) => void;
  onEndScrub: () => void;
}

interface Props extends ScrubCallbacks {
  primary: SpendingSeries;
  secondary: SpendingSeries;
  graphHeight: number;
}

/** Follows a finger over all 31 days, also those that a month lacks or that are still to come. */
export function DayScrubber({ primary, secondary, graphHeight, onStartScrub, onScrub, onEndScrub }: Props) {
  const { x } = usePlot();
  const [isScrubbing, setScrubbing] = useState(false);

  const scrub = (index: number | null) => {
    if (index === null) onEndScrub();
    else {
      if (!isScrubbing) onStartScrub();
      onScrub(index);
    }
    setScrubbing(index !== null);
  };

  const describeDay = (index: number) => {
    const timeframe1 = getFormattedSpending(primary[index]?.cumulativeValue);
    // What the month is compared with is complete, but may be shorter.
    const timeframe2 = getFormattedSpending((secondary[index] ?? secondary.at(-1))?.cumulativeValue);
    const day = formatOrdinalDay(DAYS_IN_MONTH[index]);
    return `${t('timeframe1VsTimeframe2', { timeframe1, timeframe2 })} ${t('spentByDay', { day })}`;
  };

  return (
    <Scrubber
      stops={DAYS_IN_MONTH}
      label={t('howThisMonthCompares')}
      describeStop={describeDay}
      // The latest day that has a figure.
      restsAt={primary.length - 1}
      onScrub={scrub}
    >
      {(index) => <LineChartTooltip x={x(DAYS_IN_MONTH[index])} graphHeight={graphHeight} />}
    </Scrubber>
  );
}
