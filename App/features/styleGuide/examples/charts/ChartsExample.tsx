/*
 * Shows the line chart for short series that rise, fall, stay level or have only two points. Each
 * series is written as a compact map from date to value and unfolded into the list of points that
 * the chart takes.
 */
import { TimeSeriesLineChart } from '@/components/charts';
import { Samples } from '../Samples';

const SERIES: Record<string, number>[] = [
  { '2016-01-05': 680, '2016-01-12': 720, '2016-01-19': 720, '2016-01-26': 800 },
  { '2016-01-01': 780, '2016-02-01': 770, '2016-03-01': 735, '2016-04-01': 745 },
  { '2016-01-05': 680, '2016-01-12': 680, '2016-01-19': 685, '2016-01-26': 690 },
  { '2016-01-05': 680, '2016-01-12': 680, '2016-01-19': 680, '2016-01-26': 681 },
  { '2016-01-05': 780, '2016-01-12': 760 },
  { '2016-01-05': 680, '2016-01-12': 680, '2016-01-19': 680, '2016-01-26': 680 },
  { '2016-01-05': 680, '2016-01-12': 675, '2016-01-25': 685, '2016-01-26': 680 },
];

/**
 * Object.entries keeps the order in which these date keys are written, so each series must be
 * written from oldest to newest.
 */
const SAMPLES = SERIES.map((series) => ({
  data: Object.entries(series).map(([date, value]) => ({ date, value })),
}));

export const ChartsExample = () => <Samples of={TimeSeriesLineChart} samples={SAMPLES} />;
ChartsExample.displayName = 'ChartsExample';
