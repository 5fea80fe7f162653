import type { ComponentType } from 'react';
import { AccountLogoExample } from '../examples/basics/AccountLogoExample';
import { ButtonExample } from '../examples/basics/ButtonExample';
import { CardListItemExample } from '../examples/basics/CardListItemExample';
import { CellExample } from '../examples/basics/CellExample';
import { FeatureCtaExample } from '../examples/basics/FeatureCtaExample';
import { LinkCellExample } from '../examples/basics/LinkCellExample';
import { TooltipBannerExample } from '../examples/basics/TooltipBannerExample';
import { TypeExample } from '../examples/basics/TypeExample';
import { CompareCardsGridExample } from '../examples/cards/CompareCardsGridExample';
import { LandingCreditCardCellExample } from '../examples/cards/LandingCreditCardCellExample';
import { PYCRAddCardScreenExample } from '../examples/cards/PYCRAddCardScreenExample';
import { QHCategoryFilterExample } from '../examples/cards/QHCategoryFilterExample';
import { TogglableRowExample } from '../examples/cards/TogglableRowExample';
import { ApprovalOddsGraphExample } from '../examples/charts/ApprovalOddsGraphExample';
import { CashFlowLeftChartExample } from '../examples/charts/CashFlowLeftChartExample';
import { ChartsExample } from '../examples/charts/ChartsExample';
import { LeftToSaveChartExample } from '../examples/charts/LeftToSaveChartExample';
import { MonthlyBarChartExample } from '../examples/charts/MonthlyBarChartExample';
import { CreditFactorCellExample } from '../examples/credit/CreditFactorCellExample';
import { CreditFactorDetailCellExample } from '../examples/credit/CreditFactorDetailCellExample';
import { CreditScoreHistoryExample } from '../examples/credit/CreditScoreHistoryExample';
import { CreditScoreRangeExample } from '../examples/credit/CreditScoreRangeExample';
import { CreditUtilizationPercentageExample } from '../examples/credit/CreditUtilizationPercentageExample';
import { PaymentHistoryCalendarExample } from '../examples/credit/PaymentHistoryCalendarExample';
import { QHCurrencyInputExample } from '../examples/inputs/QHCurrencyInputExample';
import { QHPercentageInputExample } from '../examples/inputs/QHPercentageInputExample';
import { QHPhoneNumberInputExample } from '../examples/inputs/QHPhoneNumberInputExample';
import { QHTextInputV2Example } from '../examples/inputs/QHTextInputV2Example';
import { SearchBarExample } from '../examples/inputs/SearchBarExample';
import { SliderExample } from '../examples/inputs/SliderExample';
import { YodleeProviderFormsExample } from '../examples/loginForms/YodleeProviderFormsExample';
import { NetWorthHistoryExample } from '../examples/netWorth/NetWorthHistoryExample';
import { NetWorthSummaryExample } from '../examples/netWorth/NetWorthSummaryExample';
import { BillsScreenExample } from '../examples/spending/BillsScreenExample';
import { MerchantListItemExample } from '../examples/spending/MerchantListItemExample';
import { SpendingByMonthsTilesExample } from '../examples/spending/SpendingByMonthsTilesExample';
import { SpendingCategoryTileExample } from '../examples/spending/SpendingCategoryTileExample';
import { TopSpendingCategoryCellExample } from '../examples/spending/TopSpendingCategoryCellExample';

/** All that the style guide shows. An example's `displayName` is its name in the list. */
export const EXAMPLES: readonly ComponentType[] = [
  AccountLogoExample,
  ApprovalOddsGraphExample,
  BillsScreenExample,
  ButtonExample,
  CashFlowLeftChartExample,
  CellExample,
  ChartsExample,
  CompareCardsGridExample,
  CreditFactorCellExample,
  CreditFactorDetailCellExample,
  CreditScoreHistoryExample,
  CreditScoreRangeExample,
  CreditUtilizationPercentageExample,
  FeatureCtaExample,
  LandingCreditCardCellExample,
  LeftToSaveChartExample,
  LinkCellExample,
  CardListItemExample,
  MerchantListItemExample,
  MonthlyBarChartExample,
  NetWorthSummaryExample,
  QHCategoryFilterExample,
  QHCurrencyInputExample,
  QHPercentageInputExample,
  QHPhoneNumberInputExample,
  QHTextInputV2Example,
  PaymentHistoryCalendarExample,
  PYCRAddCardScreenExample,
  SearchBarExample,
  SliderExample,
  SpendingByMonthsTilesExample,
  SpendingCategoryTileExample,
  TogglableRowExample,
  TooltipBannerExample,
  TopSpendingCategoryCellExample,
  TypeExample,
  YodleeProviderFormsExample,
  NetWorthHistoryExample,
];
