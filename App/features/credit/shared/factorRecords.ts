import type { CREDIT_FACTOR_NAMES } from '@/constants/credit';
import type { CreditFactorImpactLevel } from '@/graphql/generated/operations';
import type { AppActionLink } from '@/store/factory/creditFacts';

/** The records of the factor queries. Each query asks for some of their fields. */

type Texts<Name extends string> = Partial<Record<Name, string | null>>;

export type CoreMetric = Texts<'value' | 'secondaryValue' | 'displayName' | 'label' | 'description' | 'commentary'>;

export type TrackingMetadata = Texts<
  | 'highlightStatus'
  | 'accountStatusChange'
  | 'inquiryStatusChange'
  | 'paymentDerogatoryType'
  | 'paymentStatusChange'
  | 'utilizationCurrentBucket'
  | 'utilizationDirectionChange'
>;

export interface PrioritySection {
  sentiment?: string | null;
  trackingMetadata?: TrackingMetadata | null;
}

/** Amounts are dollars. */
export interface TradelineRecord
  extends Texts<
    | 'accountNumberLast4'
    | 'accountType'
    | 'accountTypeSymbol'
    | 'creditorDisplayName'
    | 'creditorLogo'
    | 'openClosedSymbol'
    | 'payStatus'
    | 'payStatusDisplayName'
    | 'tradelineDisplayName'
  > {
  compositeKey: string;
  currentBalance?: number | null;
  qhCreditLimitNormalized?: number | null;
  qhMonthsOpened?: number | null;
  qhUtilizationPct?: number | null;
}

export type InquiryRecord = Texts<
  'compositeKey' | 'bureau' | 'industry' | 'inquiredAt' | 'inquiryType' | 'subscriberName'
>;

export interface ItemSection extends Texts<'key' | 'label' | 'title' | 'subtitle'> {
  isPriority?: boolean | null;
}

export interface TradelineSection extends ItemSection {
  tradelines: readonly TradelineRecord[];
}

interface InquirySection extends ItemSection {
  inquiries: readonly InquiryRecord[];
}

export interface CommonQuestion extends Texts<'key' | 'question'> {
  answerParagraphs?: readonly string[] | null;
  learnMoreLink?: AppActionLink | null;
}

export interface CreditFactorRecord {
  coreMetric?: CoreMetric | null;
  impactLevel?: CreditFactorImpactLevel | null;
  reportPulledAt?: string | null;
  commonQuestions?: readonly CommonQuestion[] | null;
  moreInfoLinks?: readonly AppActionLink[] | null;
  priorityTradelineSection?: PrioritySection | null;
  priorityInquirySection?: PrioritySection | null;
  tradelineSections?: readonly TradelineSection[] | null;
  inquirySections?: readonly InquirySection[] | null;
}

type FactorName = (typeof CREDIT_FACTOR_NAMES)[keyof typeof CREDIT_FACTOR_NAMES];

export interface CreditFactorAnswer {
  creditFactors?: (Partial<Record<FactorName, CreditFactorRecord | null>> & { numTradelines?: number | null }) | null;
}
