/*
 * Explains a monthly code of the report in a dialog. A table built when the module loads maps
 * codes to explanations, and the modal looks its status up there at each render. The caller opens
 * it through the ref, so the status has to be set by the caller as well.
 */
import type { Ref } from 'react';
import { Modal, type ModalHandle } from '@/components/overlays/Modal';
import { t } from '@/i18n';
import { ExternalLinks } from '@/sdk/links';
import { disputable, type Explanation, PaymentExplanation } from '../shared/PaymentExplanation';
import { PAYMENT_CODES, PAYMENT_CODES_LATE_PAYMENT_TEXT } from './paymentCodes';

/**
 * The default serves the types: the texts come from a Partial record, whose values may be
 * undefined.
 */
const late = (text = '') => ({ title: t('creditReportPaymentCodeTitleLatePayment'), text });

/** By the report's codes, which aren't those of the payment calendar. */
export const PAYMENT_CODE_TEXTS: Partial<Record<string, Explanation>> = {
  [PAYMENT_CODES.UNKNOWN_PAYMENT_HISTORY]: {
    title: t('creditReportPaymentCodeTitleUnknownPaymentHistory'),
    text: t('creditReportPaymentCodeTextFindThroughEquifax'),
    link: { linkText: t('creditReportPaymentCodeTextFindThroughEquifaxLink'), url: ExternalLinks.EQUIFAX_DISPUTES },
  },
  ...Object.fromEntries(Object.entries(PAYMENT_CODES_LATE_PAYMENT_TEXT).map(([code, text]) => [code, late(text)])),
  [PAYMENT_CODES['120_DAYS_OVER']]: late(t('creditReportPaymentCodeTextPastDue')),
  [PAYMENT_CODES.PAYMENT_PLAN]: disputable(
    'creditReportPaymentCodeTitlePaymentPlan',
    'creditReportPaymentCodeTextPaymentPlan',
  ),
  [PAYMENT_CODES.REPOSSESSION_OR_FORECLOSURE]: disputable(
    'creditReportPaymentCodeTitleRepossessionOrForeclosure',
    'creditReportPaymentCodeTextTookBackProperty',
  ),
  [PAYMENT_CODES.ACCOUNTS_IN_COLLECTIONS]: disputable(
    'creditReportPaymentCodeTitleAccountInCollections',
    'creditReportPaymentCodeTextDebtSold',
  ),
};

export function PaymentCodeModal({ status = '', ref }: { status?: string; ref: Ref<ModalHandle> }) {
  // A code without an entry, such as 'C', or the default '' gives undefined, and the modal then
  // has neither title nor content. '2' gives the late payment title with the text for 60 days.
  const explanation = PAYMENT_CODE_TEXTS[status];
  return (
    <Modal ref={ref} title={explanation?.title} tapBackgroundToDismiss={false}>
      {explanation && <PaymentExplanation {...explanation} />}
    </Modal>
  );
}
