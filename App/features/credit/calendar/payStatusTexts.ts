/*
 * Holds the words for each payment status, both for the key under the calendar and for the
 * explanation that a press opens. Small builders cover the statuses that differ only in a number
 * or share a pattern, and the table at the end joins them to their status.
 */
import { t } from '@/i18n';
import { ExternalLinks } from '@/sdk/links';
import { disputable, type Explanation } from '../shared/PaymentExplanation';
import { type PAY_STATUS_COLORS, PAY_STATUSES } from './payStatuses';

/**
 * Derived from the colours, so a status can't exist without one.
 */
export type PayStatus = keyof typeof PAY_STATUS_COLORS;

interface PayStatusText extends Explanation {
  /** In the key under the calendar. */
  label?: string;
}

/**
 * late(30) puts 30 into both the label and the text, while the title is the same for every late
 * payment.
 */
const late = (days: number) => ({
  label: t('paymentHistoryLegendNameDaysLate', { days }),
  title: t('latePayment'),
  text: t('tradelinePaymentHistoryLateTooltipBody', { days }),
});
/**
 * One object for two statuses, so 120 and 150 days read the same and a change reaches both.
 */
const veryLate = {
  label: t('paymentHistoryLegendName120PlusDaysLate'),
  title: t('latePayment'),
  text: t('tradelinePaymentHistoryVeryLateTooltipBody'),
};

/**
 * The Record type demands an entry for every status: a new colour without texts does not compile.
 */
export const PAY_STATUS_TEXTS: Record<PayStatus, PayStatusText> = {
  [PAY_STATUSES.CURRENT]: {
    label: t('current'),
    title: t('current'),
    text: t('tradelinePaymentHistoryCurrentTooltipBody'),
  },
  [PAY_STATUSES.LATE_30_DAYS]: late(30),
  [PAY_STATUSES.LATE_60_DAYS]: late(60),
  [PAY_STATUSES.LATE_90_DAYS]: late(90),
  [PAY_STATUSES.LATE_120_DAYS]: veryLate,
  [PAY_STATUSES.LATE_150_DAYS]: veryLate,
  [PAY_STATUSES.COLLECTION_CHARGEOFF]: disputable(
    'accountInCollections',
    'tradelinePaymentHistoryCollectionsTooltipBody',
  ),
  [PAY_STATUSES.PAYMENT_PLAN]: disputable('paymentPlan', 'tradelinePaymentHistoryPlanTooltipBody'),
  [PAY_STATUSES.REPOSSESSION]: disputable('repoOrForeclosure', 'tradelinePaymentHistoryRepoTooltipBody'),
  [PAY_STATUSES.SERIOUS_NEGATIVE_MARK]: {
    label: t('paymentHistoryLegendNameSeriousNegativeMark'),
    title: t('paymentHistoryLegendNameSeriousNegativeMark'),
    text: t('tradelinePaymentHistoryNegativeMarkTooltipBody'),
  },
  [PAY_STATUSES.UNKNOWN]: {
    label: t('unknown'),
    title: t('unknownPaymentHistory'),
    text: t('tradelinePaymentHistoryUnknownTooltipBody'),
    link: { linkText: t('equifax'), url: ExternalLinks.EQUIFAX },
  },
};
