/*
 * Confirms that bills were added, with a text that depends on their number and their average
 * monthly spend.
 */
import { computeAverageMonthlyBillsSpend } from 'auth-tools/bills';
import type { Bill } from 'auth-tools/types';
import { ConfirmationScreen } from '@/components/layout/ConfirmationScreen';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';

interface Props {
  billsAdded?: readonly Bill[] | null;
  shouldShowHowItWorks: boolean;
  onSubmit: () => void;
}

/**
 * The average is checked before the count, so a single bill with an average of 0 gets the text
 * without an amount, with a count of 1.
 */
const getSuccessText = (bills: readonly Bill[]) => {
  const average = computeAverageMonthlyBillsSpend(bills);
  if (average === 0) return t('billsAddedSuccessNoAverage', { count: bills.length });
  const averageSpend = formatCurrency(average);
  if (bills.length === 1) return t('billsAddedSuccessOneBill', { averageSpend });
  return t('billsAddedSuccessDefault', { numBills: bills.length, averageSpend });
};

/**
 * A missing or null list is treated as an empty one.
 */
export const BillsAddedSuccessScreen = ({ billsAdded, shouldShowHowItWorks, onSubmit }: Props) => (
  <ConfirmationScreen
    titleName="SuccessText"
    title={getSuccessText(billsAdded ?? [])}
    cta={t(shouldShowHowItWorks ? 'next' : 'done')}
    onSubmit={onSubmit}
  />
);
