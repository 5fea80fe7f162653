/*
 * Draws the section heading and, below it, one row for each entry of the FACTORS table, in the
 * table's order. The table ties each factor to the query that feeds its row and the screen that a
 * press opens. The rows share no data: each runs its own query and renders nothing until its
 * answer has a core metric, so they can appear at different moments and one missing row does not
 * hold up the others.
 */
import { type TypedDocumentNode, useQuery } from '@apollo/client';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenConfigRecord } from 'shell/navigation';
import { CREDIT_FACTOR_NAMES, CREDIT_FACTORS } from '@/constants/credit';
import {
  GetAgeAndMixOfAccountsCreditFactorCellDataDocument,
  GetBalancesCreditFactorCellDataDocument,
  GetCreditUtilizationCreditFactorCellDataDocument,
  GetPaymentHistoryCreditFactorCellDataDocument,
  GetRecentInquiriesCreditFactorCellDataDocument,
} from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import type { CreditFactorKey } from '@/store/facts/creditFacts';
import { Metrics } from '@/theme';
import type { CreditFactorAnswer } from '../shared/factorRecords';
import { CreditFactorCell } from './CreditFactorCell';
import { CreditScoreSectionHeader } from './CreditScoreSectionHeader';
import { getCreditFactorsConfig } from './getCreditFactorsConfig';

const Screens = ScreenConfigs.CreditScore;

interface Factor {
  creditFactor: CreditFactorKey;
  /**
   * The variables type allows no keys, which is why the row can run the query without passing
   * options.
   */
  query: TypedDocumentNode<CreditFactorAnswer, Record<string, never>>;
  screen: ScreenConfigRecord;
}

/** From higher to lower impact. */
const FACTORS: Factor[] = [
  {
    creditFactor: CREDIT_FACTORS.PAYMENT_HISTORY,
    query: GetPaymentHistoryCreditFactorCellDataDocument,
    screen: Screens.FactorPaymentHistory,
  },
  {
    creditFactor: CREDIT_FACTORS.CREDIT_UTILIZATION,
    query: GetCreditUtilizationCreditFactorCellDataDocument,
    screen: Screens.FactorCreditUtilization,
  },
  {
    creditFactor: CREDIT_FACTORS.AGE_AND_MIX_OF_ACCOUNTS,
    query: GetAgeAndMixOfAccountsCreditFactorCellDataDocument,
    screen: Screens.FactorAgeAndMixOfAccounts,
  },
  {
    creditFactor: CREDIT_FACTORS.BALANCES,
    query: GetBalancesCreditFactorCellDataDocument,
    screen: Screens.FactorBalances,
  },
  {
    creditFactor: CREDIT_FACTORS.RECENT_INQUIRIES,
    query: GetRecentInquiriesCreditFactorCellDataDocument,
    screen: Screens.FactorRecentInquiries,
  },
];

/**
 * It takes no props, so memo keeps a render of the parent from running it again. A row's index is
 * its place in FACTORS plus one, not its place among the visible rows: if the second row stays
 * away, the third is still number 3.
 */
export const CreditFactorsV2Section = memo(function CreditFactorsV2Section() {
  return (
    <View style={styles.section}>
      <CreditScoreSectionHeader text={t('creditFactors')} subtext={t('creditFactorsSubtitle')} />
      {FACTORS.map((factor, position) => (
        <FactorCell key={factor.creditFactor} {...factor} index={position + 1} />
      ))}
    </View>
  );
});

/** Fetches its own figures, and stays away without them. */
function FactorCell({ creditFactor, query, screen, index }: Factor & { index: number }) {
  // All hooks have to run before the early return below, or their number would change once the
  // data arrives.
  const { push } = useNavigate();
  // Loading and failure both leave this undefined, so neither shows in the row.
  const factors = useQuery(query).data?.creditFactors;
  // The answer holds its factors under names of its own, so the key goes through
  // CREDIT_FACTOR_NAMES first.
  const factor = factors?.[CREDIT_FACTOR_NAMES[creditFactor]];
  if (!factor?.coreMetric) return null;

  // For inquiries the count runs over all sections: two sections with 2 and 3 inquiries give 5.
  // The other factors take the account count, which sits beside the factors in the answer and not
  // within one. Either can be missing, and then the cell gets 0.
  const count =
    creditFactor === CREDIT_FACTORS.RECENT_INQUIRIES
      ? factor.inquirySections?.flatMap(({ inquiries }) => inquiries).length
      : factors?.numTradelines;
  return (
    <CreditFactorCell
      creditFactor={creditFactor}
      config={getCreditFactorsConfig(creditFactor, factor.coreMetric)}
      coreMetric={factor.coreMetric}
      prioritySection={factor.priorityTradelineSection ?? factor.priorityInquirySection}
      numTradelines={count ?? 0}
      index={index}
      onPress={() => push(screen)}
    />
  );
}

const styles = StyleSheet.create({ section: { paddingBottom: Metrics.SPACING_MEDIUM } });
