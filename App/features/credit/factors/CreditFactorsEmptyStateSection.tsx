/*
 * Shows sample factors under a card header, inside an impression wrapper. The rows are built once,
 * when the module loads, from the shared sample data, and every render reuses them with the
 * caller's press handler added.
 */
import { ImpressionWrapper } from '@/components/impressions';
import { CREDIT_SCORE_CARD_TYPES } from '@/constants/credit';
import { type TextKey, t } from '@/i18n';
import { SAMPLE_CARD_DATA } from '../public/sampleCardData';
import { CardHeader } from './CardHeader';
import { FactorRowPresentational } from './FactorRowPresentational';

const { creditUtilization, paymentHistory, derogatoryMarks, ageOfAccounts, openAccounts, hardInquiries } =
  SAMPLE_CARD_DATA[CREDIT_SCORE_CARD_TYPES.FACTORS].emptyState;

/**
 * Without a text key the value is shown as it is, which is how the average age is handled.
 */
const row = (name: string, title: TextKey, { value, status }: { value: string; status: string }, text?: TextKey) => {
  // For '8%' the text comes back as '8 used', and swapping its first run of digits for the whole
  // value gives '8% used'. A value such as '1' does not end in a percent sign and keeps the text
  // unchanged.
  const counted = text ? t(text, { count: value }) : value;
  // A count in a text is cut to its number, and so loses its percent sign.
  return {
    automationNodeName: name,
    title: t(title),
    status,
    value: value.endsWith('%') ? counted.replace(/\d+/, value) : counted,
  };
};

/**
 * The order here is the order on screen. Titles double as React keys, so they must differ.
 */
const ROWS = [
  row('CreditUtilizationFactor', 'creditFactorTitleUtilization', creditUtilization, 'creditFactorValueUtilization'),
  row('PaymentHistoryFactor', 'creditFactorTitlePayHistory', paymentHistory, 'creditFactorValuePaymentHistory'),
  row('DerogatoryMarksFactor', 'creditFactorTitleDerogatory', derogatoryMarks, 'creditFactorValueDerogatory'),
  row('AverageAgeFactor', 'creditFactorTitleAverageAge', ageOfAccounts),
  row('TotalAccountsFactor', 'creditFactorTitleTotalAccounts', openAccounts, 'creditFactorValueOpenAccounts'),
  row('HardInquiriesFactor', 'creditFactorTitleInquiries', hardInquiries, 'creditFactorValueHardInquiries'),
];

/** Sample factors for a member without a score. */
export const CreditFactorsEmptyStateSection = ({ onPressEmptyState }: { onPressEmptyState?: () => void }) => (
  <ImpressionWrapper
    eventType="element_impression"
    entityName="unenrolled_credit_score_impression"
    shouldFlexContainer={false}
    payload={{ section_position: 2, section_name: 'credit_factor_overview_row' }}
  >
    <CardHeader title={t('creditFactors')} />
    {ROWS.map((sample) => (
      <FactorRowPresentational key={sample.title} {...sample} isEmptyState onPress={onPressEmptyState} />
    ))}
  </ImpressionWrapper>
);
