/*
 * Looks up one account by its key in the credit factors fact and stacks its header and sections in
 * a fixed order. Until the account is found, FactScreen gets no details to show. That holds for
 * the dispute section as well, although it takes no account. The other sections decide from the
 * tradeline what they leave out.
 */
import { useSelector } from 'react-redux';
import { FACT_KEYS } from '@/store/facts/factKeys';
import { factorySelectors } from '@/store/facts/selectors';
import { FactScreen } from '../shared/FactScreen';
import { TradelineDetailsHeader } from './TradelineDetailsHeader';
import {
  TradelineAgeAndAccountTypeSection,
  TradelineBalanceAndUtilizationSection,
  TradelineContactInfoSection,
  TradelineDisputeErrorSection,
  TradelineMoreInfoSection,
  TradelinePaymentHistorySection,
} from './tradelineSections';

export function TradelineDetailsScreen({ tradelineKey }: { tradelineKey: string }) {
  // The empty object stands in until the fact has loaded, because `Object.hasOwn` throws on
  // undefined.
  const tradelines = useSelector(factorySelectors.getAllCreditFactorsFact)?.tradelines ?? {};
  // The key may come from a link, and "constructor" is no account.
  const tradeline = Object.hasOwn(tradelines, tradelineKey) ? tradelines[tradelineKey] : undefined;
  return (
    <FactScreen facts={[FACT_KEYS.ALL_CREDIT_FACTORS]}>
      {tradeline && (
        <>
          <TradelineDetailsHeader tradeline={tradeline} />
          <TradelinePaymentHistorySection tradeline={tradeline} />
          <TradelineBalanceAndUtilizationSection tradeline={tradeline} />
          <TradelineAgeAndAccountTypeSection tradeline={tradeline} />
          <TradelineMoreInfoSection tradeline={tradeline} />
          <TradelineContactInfoSection tradeline={tradeline} />
          <TradelineDisputeErrorSection />
        </>
      )}
    </FactScreen>
  );
}
