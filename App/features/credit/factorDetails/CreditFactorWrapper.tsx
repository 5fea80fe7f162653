/*
 * Loads a factor's record through Apollo and the tips through the Redux store, then lays out the
 * sections that the factor screens share. The query is lazy, so nothing is requested until
 * LoadableScreen calls the fetchAll it is given. The part that differs between factors comes from
 * the children function, which receives the loaded record.
 */
import { type TypedDocumentNode, useLazyQuery } from '@apollo/client';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { LoadableScreen } from '@/components/LoadableScreen';
import { CREDIT_FACTOR_NAMES } from '@/constants/credit';
import { PageImpression } from '@/navigation/PageImpression';
import type { CreditFactorKey } from '@/store/facts/creditFacts';
import { evaluateFacts } from '@/store/facts/evaluateFacts';
import { FACT_KEYS } from '@/store/facts/factKeys';
import { factorySelectors } from '@/store/facts/selectors';
import { getAllCreditFactorTipsFact } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles, Metrics } from '@/theme';
import { CreditFactorCommonQuestions } from '../questions/CreditFactorCommonQuestions';
import { DisputeTU } from '../shared/DisputeTU';
import type { CreditFactorAnswer, CreditFactorRecord } from '../shared/factorRecords';
import { CreditFactorTips } from '../tips/CreditFactorTips';
import { useTipImpressions } from '../tips/useTipImpressions';
import { CreditFactorHeader, CreditFactorImpactLevel, CreditFactorUpdatedAt } from './CreditFactorHeader';
import { CreditFactorMoreInfo } from './CreditFactorMoreInfo';

interface Props {
  creditFactor: CreditFactorKey;
  /**
   * Takes no variables, which is why runQuery can be called without arguments.
   */
  query: TypedDocumentNode<CreditFactorAnswer, Record<string, never>>;
  tooltipType: ComponentProps<typeof CreditFactorHeader>['tooltipType'];
  /** Draws the accounts or inquiries behind the factor. */
  children: (factor: CreditFactorRecord) => ReactNode;
}

/**
 * Defined outside the component so that useSelector gets the same function on each render.
 */
const getAreTipsLoading = (state: RootState) =>
  factorySelectors.getHasPendingRequestsForFact(state, FACT_KEYS.ALL_CREDIT_FACTOR_TIPS);

/** The screen of a factor: it loads the factor and the tips side by side, and shows them when both are there. */
export function CreditFactorWrapper({ creditFactor, query, tooltipType, children }: Props) {
  const dispatch = useAppDispatch();
  // With this policy a cached answer appears at once while the network is still asked, so data can
  // be present while loading is true.
  const [runQuery, { data, loading, called }] = useLazyQuery(query, { fetchPolicy: 'cache-and-network' });
  const allTips = useSelector(getAllCreditFactorTipsFact);
  const isLoading = useSelector(getAreTipsLoading) || loading;
  const factor = data?.creditFactors?.[CREDIT_FACTOR_NAMES[creditFactor]];
  // Tips need only be loaded, not exist for this factor: a missing entry becomes an empty list
  // below and does not hold the screen back.
  const isReady = !!factor && !!allTips;
  // The tradeline section wins if both are present; the inquiry section is consulted only when
  // there is no tradeline section.
  const trackingMetadata = (factor?.priorityTradelineSection ?? factor?.priorityInquirySection)?.trackingMetadata;
  const tips = allTips?.[creditFactor] ?? [];

  // Being ready is not enough, since cached data may be about to change. The flag turns true only
  // after a fetch was started and both loads have ended.
  useTipImpressions({ creditFactor, trackingMetadata }, tips, called && isReady && !isLoading);

  // Settles after both loads succeed, or as soon as one of them rejects.
  const fetchAll = () => Promise.all([runQuery(), dispatch(evaluateFacts([FACT_KEYS.ALL_CREDIT_FACTOR_TIPS]))]);

  // The children are evaluated even while LoadableScreen holds them back, hence the check on
  // factor inside.
  return (
    <LoadableScreen isLoading={isLoading} shouldRenderContent={isReady} handleRefresh={fetchAll}>
      <PageImpression>
        <ScrollView style={ApplicationStyles.screen.mainContainer} contentContainerStyle={styles.content}>
          {factor && (
            <>
              <CreditFactorImpactLevel impactLevel={factor.impactLevel} />
              <CreditFactorHeader coreMetric={factor.coreMetric} tooltipType={tooltipType} />
              <CreditFactorUpdatedAt reportPulledAt={factor.reportPulledAt} />
              {children(factor)}
              <CreditFactorTips creditFactor={creditFactor} tips={tips} trackingMetadata={trackingMetadata} />
              <DisputeTU />
              <CreditFactorCommonQuestions creditFactor={creditFactor} commonQuestions={factor.commonQuestions} />
              <CreditFactorMoreInfo creditFactor={creditFactor} moreInfoLinks={factor.moreInfoLinks} />
            </>
          )}
        </ScrollView>
      </PageImpression>
    </LoadableScreen>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: Metrics.SPACING_XXXL } });
