/*
 * Shows the left-to-save chart for a range of monthly budgets, each under its figures.
 * ChartWithLabel does the drawing; this code supplies the budgets, the chart and the label key.
 */
import { LeftToSaveChart } from '@/features/bills/howItWorks/LeftToSaveChart';
import { Samples } from '../Samples';
import { ChartWithLabel } from './ChartWithLabel';
import { editable, type MonthBudget } from './MonthBudget';

/**
 * In the last two months spending and bills add up to 188: more than an income of 100, but 155
 * less than one of 343. Both hide the income's value and can't be edited.
 */
const BUDGETS: MonthBudget[] = [
  editable(4000, 1500),
  { estimatedIncome: 4000, spent: 500 },
  editable(4000, 3000),
  editable(4000, 4000),
  editable(4000, 0),
  editable(2000, 4000),
  editable(1000, 4000),
  editable(3000, 4000),
  editable(-1000, 4000),
  editable(4000, -1000),
  editable(0, 0),
  editable(0, -102),
  editable(4000, 1500, 1000),
  { estimatedIncome: 4000, spent: 500, upcomingBills: 500 },
  editable(4000, 1500, 2500),
  editable(4000, 4000, 1000),
  editable(4000, 0, 500),
  editable(4000, 0, 2500),
  editable(4000, 0, 4000),
  editable(2000, 3000, 1000),
  { estimatedIncome: 100, spent: 156, upcomingBills: 32, hideEstimatedIncomeValue: true },
  { estimatedIncome: 343, spent: 156, upcomingBills: 32, hideEstimatedIncomeValue: true },
];

/**
 * "as const" keeps labelKey a literal type; as a plain string it wouldn't fit the two keys that
 * ChartWithLabel accepts.
 */
const SAMPLES = BUDGETS.map(
  (budget) => ({ budget, chart: LeftToSaveChart, labelKey: 'leftToSaveChartStyleguideLabel' }) as const,
);

export const LeftToSaveChartExample = () => <Samples of={ChartWithLabel} samples={SAMPLES} />;
LeftToSaveChartExample.displayName = 'Left to Save Chart';
