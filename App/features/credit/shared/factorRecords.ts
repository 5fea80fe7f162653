/*
 * Derives the shapes of the credit factor records from the generated query types, so that a change
 * in a query shows up here as a type error or a new field. The queries ask for different fields of
 * the same things, so their types are merged: shared fields stay as they are, and those that just
 * some queries ask for become optional. The merged records, sections and questions then meet in
 * one answer type that can hold the result of the different queries.
 */
import type { CREDIT_FACTOR_NAMES } from '@/constants/credit';
import type {
  CreditFactorCellFieldsFragment,
  CreditFactorDetailsFieldsFragment,
  CreditFactorDetailsTradelineSectionsFieldsFragment,
  GetAgeAndMixOfAccountsCreditFactorDataQuery,
  GetCreditUtilizationCreditFactorDataQuery,
  GetPaymentHistoryCreditFactorDataQuery,
  GetRecentInquiriesCreditFactorCellDataQuery,
  GetRecentInquiriesCreditFactorDataQuery,
} from '@/graphql/generated/operations';

/** The records of the factor queries. Each query asks for some of their fields. */

type Present<Field> = NonNullable<Field>;
/**
 * Present is applied twice here and below, since both creditFactors and the factor inside it can
 * be null.
 */
type Age = Present<Present<GetAgeAndMixOfAccountsCreditFactorDataQuery['creditFactors']>['ageAndMixOfAccounts']>;
type Utilization = Present<Present<GetCreditUtilizationCreditFactorDataQuery['creditFactors']>['creditUtilization']>;
type PaymentHistory = Present<Present<GetPaymentHistoryCreditFactorDataQuery['creditFactors']>['paymentHistory']>;
type Inquiries = Present<Present<GetRecentInquiriesCreditFactorDataQuery['creditFactors']>['recentInquiries']>;
type InquiriesCell = Present<Present<GetRecentInquiriesCreditFactorCellDataQuery['creditFactors']>['recentInquiries']>;

/**
 * An intersection, so a metric has the fields of the cell and those of the details page.
 */
export type CoreMetric = Present<CreditFactorCellFieldsFragment['coreMetric']> &
  Present<CreditFactorDetailsFieldsFragment['coreMetric']>;

type MetadataOf<Section extends { trackingMetadata?: unknown } | null | undefined> = Present<
  Present<Section>['trackingMetadata']
>;
/**
 * Joins the metadata of four queries; the inquiries keep theirs under a section of another name.
 */
export type TrackingMetadata = MetadataOf<Age['priorityTradelineSection']> &
  MetadataOf<Utilization['priorityTradelineSection']> &
  MetadataOf<PaymentHistory['priorityTradelineSection']> &
  MetadataOf<Inquiries['priorityInquirySection']>;

export interface PrioritySection
  extends Pick<Present<CreditFactorCellFieldsFragment['priorityTradelineSection']>, 'sentiment'> {
  trackingMetadata?: TrackingMetadata | null;
}

type SectionsOf<Factor extends { tradelineSections?: unknown }> = Present<Factor['tradelineSections']>;

/**
 * What is left of a section without its list, so that accounts and inquiries can each add a list
 * of their own.
 */
export type ItemSection = Omit<SectionsOf<PaymentHistory>[number], '__typename' | 'tradelines'>;

/** Amounts are dollars. */
export type TradelineRecord =
  SectionsOf<CreditFactorDetailsTradelineSectionsFieldsFragment>[number]['tradelines'][number] &
    Partial<
      SectionsOf<Age>[number]['tradelines'][number] &
        SectionsOf<Utilization>[number]['tradelines'][number] &
        SectionsOf<PaymentHistory>[number]['tradelines'][number]
    >;

export interface TradelineSection extends ItemSection {
  tradelines: readonly TradelineRecord[];
}

/**
 * Two queries fill this record with different fields, so all of them are optional and a reader
 * must allow for a missing one.
 */
export type InquiryRecord = Partial<
  Present<Inquiries['inquirySections']>[number]['inquiries'][number] &
    Present<InquiriesCell['inquirySections']>[number]['inquiries'][number]
>;

interface InquirySection extends ItemSection {
  inquiries: readonly InquiryRecord[];
}

export type CommonQuestion = Present<CreditFactorDetailsFieldsFragment['commonQuestions']>[number];

/**
 * Partial, because a query brings some of the fields; a missing field and a null one both have to
 * be expected.
 */
export interface CreditFactorRecord extends Partial<Omit<CreditFactorDetailsFieldsFragment, 'coreMetric'>> {
  coreMetric?: CoreMetric | null;
  priorityTradelineSection?: PrioritySection | null;
  priorityInquirySection?: PrioritySection | null;
  tradelineSections?: readonly TradelineSection[] | null;
  inquirySections?: readonly InquirySection[] | null;
}

/**
 * The values of the name table, not its keys, since the answer is indexed by these names.
 */
type FactorName = (typeof CREDIT_FACTOR_NAMES)[keyof typeof CREDIT_FACTOR_NAMES];

/**
 * Each level can be absent or null: the whole answer's creditFactors, a factor in it, and the
 * number of accounts.
 */
export interface CreditFactorAnswer {
  creditFactors?: (Partial<Record<FactorName, CreditFactorRecord | null>> & { numTradelines?: number | null }) | null;
}
