/*
 * Shows the cash flow chart for many months of money, ordinary and extreme. Each budget is paired
 * with the chart and its label key, and ChartWithLabel then prints the figures above the drawing.
 */
import { CashFlowLeftChart } from '@/features/cashFlow/public/CashFlowLeftChart';
import { Samples } from '../Samples';
import { ChartWithLabel } from './ChartWithLabel';
import { editable, type MonthBudget } from './MonthBudget';

/**
 * Covers zero, negative and overspent months. With editable(4000, 1500, 2500), spending and bills
 * use up the income exactly; editable(2000, 3000, 1000) comes to twice the income. Plain objects
 * have no onPressEdit, and some also leave upcomingBills undefined.
 */
const BUDGETS: MonthBudget[] = [
  editable(4000, 1500),
  editable(0, 0),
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
  editable(4000, 2000, 2000),
  editable(4000, 0, 500),
  editable(4000, 0),
  editable(4000, 0, 2500),
  editable(4000, 0, 4000),
  editable(2000, 3000, 1000),
  { estimatedIncome: 100, spent: 156, upcomingBills: 32, hideEstimatedIncomeValue: true },
  { estimatedIncome: 343, spent: 156, upcomingBills: 32, hideEstimatedIncomeValue: true },
];

const SAMPLES = BUDGETS.map(
  (budget) => ({ budget, chart: CashFlowLeftChart, labelKey: 'cashFlowLeftChartStyleguideLabel' }) as const,
);

export const CashFlowLeftChartExample = () => <Samples of={ChartWithLabel} samples={SAMPLES} />;
CashFlowLeftChartExample.displayName = 'CashFlowLeftChart';
