/*
 * Fixes the identifiers of the marketplace's product lists, one family for banking and one for
 * personal loans. Each object shares its name with the union of its values, so a single import
 * gives both the lookup and the type.
 */
import type { ValueOf } from './ValueOf';

/** The lists of recommended products in the marketplace. */
export const BankingRoundupIdentifiers = {
  HighYieldOnlineSavingsAccounts: 'high-yield-online-savings-accounts',
  CdRates: 'cd-rates',
  CheckingAccounts: 'checking-accounts',
  MoneyMarketAccounts: 'money-market-accounts',
  CashManagementAccounts: 'cash-management-accounts',
} as const;
export type BankingRoundupIdentifiers = ValueOf<typeof BankingRoundupIdentifiers>;

/**
 * A value can't be worked out from its key: `FastPersonalLoans` is
 * 'quick-personal-loans-fast-cash'. Go through this object.
 */
export const PersonalLoansRoundupIdentifiers = {
  BestPersonalLoans: 'best-personal-loans',
  SmallPersonalLoans: 'small-personal-loans',
  EmergencyLoans: 'emergency-loans-bad-credit',
  DebtConsolidationLoans: 'consolidation-loans',
  FastPersonalLoans: 'quick-personal-loans-fast-cash',
  HomeImprovementLoans: 'personal-loans-home-improvement',
  InstallmentLoans: 'installment-loans-bad-credit',
} as const;
export type PersonalLoansRoundupIdentifiers = ValueOf<typeof PersonalLoansRoundupIdentifiers>;
