/*
 * Lists event names in one constant table, with a type of the same name for its values. Key and
 * text can differ, as ClickLearnContent is 'Click on Content', so use the entry and do not build
 * the text from the key.
 */
import type { ValueOf } from './ValueOf';

/** Events that may open a survey or a request for a review. */
export const EngageEvents = {
  ViewHomeTab: 'View Home Tab',
  ViewCreditTab: 'View Credit Tab',
  ViewCashflowTab: 'View Cash Flow Tab',
  ViewNetworthTab: 'View Net Worth Tab',
  ViewOptimizeTab: 'View Optimize Tab',
  ViewCreditCardDetails: 'View Credit Card Details',
  ViewFullCreditReport: 'View Full Credit Report',
  AddBill: 'Add Bill',
  AddHomeValue: 'Add Home Value',
  AddIncome: 'Add Income',
  ClickApplyNow: 'Click Apply Now',
  ClickLearnContent: 'Click on Content',
  ClickTopNumberTile: 'Click Top Number',
  ClickUIAInsights: 'Click UI&A Insights',
  EditTransaction: 'Edit Transaction',
  FeedCardAction: 'Click on Feed Card',
  LinkFinancialInstitution: 'Link Financial Institution',
  LinkRewardsCard: 'Link Rewards Card',
  RunSimulation: 'Run Simulation',
  SetIdealBalance: 'Set Ideal Balance',
  TuAuthSuccess: 'TU Authentication Successful',
  ViewContentPackArticle: 'View Content Pack Article',
  ViewMoMSpending: 'View MoM Spending',
  ViewPYCR: 'View PYCR',
  ViewTransaction: 'View Transaction',
} as const;
/**
 * The union of the texts, not of the keys: 'Add Bill' fits and 'AddBill' does not.
 */
export type EngageEvents = ValueOf<typeof EngageEvents>;
