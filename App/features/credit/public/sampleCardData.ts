/*
 * Holds made-up contents for the credit cards, keyed by card type. The factors and the gauge carry
 * a second set under `emptyState`, with values of its own.
 */
import { CREDIT_SCORE_CARD_TYPES } from '@/constants/credit';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;

/**
 * Looked up once, when the module loads, so the translations must be ready by then.
 */
const EXCELLENT = t('creditFactorStatusExcellent');
const GOOD = t('creditFactorStatusGood');
const POOR = t('creditFactorStatusPoor');

/**
 * Spread twice below. The `emptyState` copy replaces two entries after its spread, so payment
 * history turns from 100% to 90% there and open accounts from 1 to 2; the other four stay shared.
 */
const factors = {
  creditUtilization: { value: '8%', status: EXCELLENT },
  paymentHistory: { value: '100%', status: EXCELLENT },
  derogatoryMarks: { value: '1', status: GOOD },
  ageOfAccounts: { value: '4 yrs 3 mon', status: t('creditFactorStatusAverage') },
  openAccounts: { value: '1', status: POOR },
  hardInquiries: { value: '1', status: GOOD },
};

/** What the credit cards show to a member who has no score yet. */
export const SAMPLE_CARD_DATA = {
  [CREDIT_SCORE_CARD_TYPES.FACTORS]: {
    ...factors,
    emptyState: {
      ...factors,
      paymentHistory: { value: '90%', status: POOR },
      openAccounts: { value: '2', status: POOR },
    },
  },
  [CREDIT_SCORE_CARD_TYPES.GAUGE]: {
    creditStatus: t('creditScoreEmptyStateStatus'),
    creditScorePercentage: 70,
    statusTextColor: colors['neutral-lighter'],
    gaugeColor: colors['neutral-darker'],
    creditScoreDelta7: 10,
    deltaTextColor: colors['neutral-light'],
    transUnionLogoColor: colors['neutral-light'],
    formattedUpdateText: t('creditScoreEmptyStateUpdateText'),
    emptyState: { creditScore: 700, creditStatus: GOOD, deltaSevenDay: -7, deltaThirtyDay: 10 },
  },
  [CREDIT_SCORE_CARD_TYPES.REPORT]: { numOpenAccounts: 1, numInquiries: 1, numPublicRecords: 0 },
};
