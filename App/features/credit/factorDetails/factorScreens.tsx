/*
 * Defines one screen per credit factor, each as a thin setup of CreditFactorWrapper. The wrapper
 * loads the query's answer, picks the record by the factor key and calls the child function with
 * it; that function takes the sections it needs and hands them to a list. Key, query and tooltip
 * type must belong to the same factor, because an answer without a record under that key leaves
 * the wrapper with nothing to show.
 */
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { CREDIT_FACTORS } from '@/constants/credit';
import { CREDIT_FACTOR_TOOLTIP_TYPES } from '@/constants/tooltips';
import {
  GetAgeAndMixOfAccountsCreditFactorDataDocument,
  GetBalancesCreditFactorDataDocument,
  GetCreditUtilizationCreditFactorDataDocument,
  GetPaymentHistoryCreditFactorDataDocument,
  GetRecentInquiriesCreditFactorDataDocument,
} from '@/graphql/generated/operations';
import {
  AgeAndMixOfAccountsTradelineCell,
  BalancesTradelineCell,
  CreditUtilizationTradelineCell,
} from '../tradelines/tradelineCells';
import { CreditFactorWrapper } from './CreditFactorWrapper';
import { ExpandableInquiryList } from './ExpandableInquiryList';
import { ExpandableTradelineList } from './ExpandableTradelineList';
import { PaymentHistorySections } from './PaymentHistorySections';

/** The five factors' screens differ in their query and in how they list what lies behind the figure. */

export const AgeAndMixOfAccountsScreen = () => (
  <CreditFactorWrapper
    creditFactor={CREDIT_FACTORS.AGE_AND_MIX_OF_ACCOUNTS}
    query={GetAgeAndMixOfAccountsCreditFactorDataDocument}
    tooltipType={CREDIT_FACTOR_TOOLTIP_TYPES.AGE_AND_MIX_OF_ACCOUNTS}
  >
    {({ tradelineSections }) => (
      <ExpandableTradelineList tradelineSections={tradelineSections} Row={AgeAndMixOfAccountsTradelineCell} />
    )}
  </CreditFactorWrapper>
);

/**
 * The separator stands outside the list, so it is drawn even when there are no accounts.
 */
export const BalancesScreen = () => (
  <CreditFactorWrapper
    creditFactor={CREDIT_FACTORS.BALANCES}
    query={GetBalancesCreditFactorDataDocument}
    tooltipType={CREDIT_FACTOR_TOOLTIP_TYPES.BALANCES}
  >
    {({ tradelineSections }) => (
      <>
        <ListItemSeparator />
        <ExpandableTradelineList tradelineSections={tradelineSections} Row={BalancesTradelineCell} />
      </>
    )}
  </CreditFactorWrapper>
);

/**
 * Shares its list with the two screens above; the cell passed as Row makes the difference.
 */
export const CreditUtilizationScreen = () => (
  <CreditFactorWrapper
    creditFactor={CREDIT_FACTORS.CREDIT_UTILIZATION}
    query={GetCreditUtilizationCreditFactorDataDocument}
    tooltipType={CREDIT_FACTOR_TOOLTIP_TYPES.CREDIT_UTILIZATION}
  >
    {({ tradelineSections }) => (
      <ExpandableTradelineList tradelineSections={tradelineSections} Row={CreditUtilizationTradelineCell} />
    )}
  </CreditFactorWrapper>
);

/**
 * Needs its own sections component, since ExpandableItemList shows just the first section that is
 * not a priority one, and here every such group has to appear.
 */
export const PaymentHistoryScreen = () => (
  <CreditFactorWrapper
    creditFactor={CREDIT_FACTORS.PAYMENT_HISTORY}
    query={GetPaymentHistoryCreditFactorDataDocument}
    tooltipType={CREDIT_FACTOR_TOOLTIP_TYPES.PAYMENT_HISTORY}
  >
    {({ tradelineSections }) => <PaymentHistorySections tradelineSections={tradelineSections} />}
  </CreditFactorWrapper>
);

/**
 * The one screen that lists inquiries instead of accounts, so it reads inquirySections.
 */
export const RecentInquiriesScreen = () => (
  <CreditFactorWrapper
    creditFactor={CREDIT_FACTORS.RECENT_INQUIRIES}
    query={GetRecentInquiriesCreditFactorDataDocument}
    tooltipType={CREDIT_FACTOR_TOOLTIP_TYPES.RECENT_INQUIRIES}
  >
    {({ inquirySections }) => <ExpandableInquiryList inquirySections={inquirySections} />}
  </CreditFactorWrapper>
);
