import { doNothing } from '../doNothing';

/** What the charts of a month's money are given. */
export interface MonthBudget {
  estimatedIncome: number;
  spent: number;
  upcomingBills?: number;
  onPressEdit?: () => void;
  hideEstimatedIncomeValue?: boolean;
}

/** A month whose income can be edited. */
export const editable = (estimatedIncome: number, spent: number, upcomingBills = 0): MonthBudget => ({
  estimatedIncome,
  spent,
  upcomingBills,
  onPressEdit: doNothing,
});
