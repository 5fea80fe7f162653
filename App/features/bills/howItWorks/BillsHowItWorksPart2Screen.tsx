/*
 * Shows the second page of the explainer, a list of example bills in the same cells that the third
 * page uses. They are all unpaid here and can't be pressed, as no real bill stands behind them.
 */
import { BILLS_FEEDBACK_LOCATIONS } from '@/constants/bills';
import { t } from '@/i18n';
import { UpcomingBillCell } from '../public/UpcomingBillCell';
import { ExplainerPage, type ExplainerProps } from './ExplainerPage';
import { EXAMPLE_BILLS } from './exampleBills';

export const BillsHowItWorksPart2Screen = ({ onSubmit }: ExplainerProps) => (
  <ExplainerPage
    title={t('billsHowItWorksPart2MainText')}
    feedbackLocation={BILLS_FEEDBACK_LOCATIONS.HOW_IT_WORKS_PART_2}
    hasArrow
    onSubmit={onSubmit}
  >
    {EXAMPLE_BILLS.map((bill, index) => (
      <UpcomingBillCell key={bill.id} bill={bill} index={index} isPressable={false} isPaid={false} />
    ))}
  </ExplainerPage>
);
