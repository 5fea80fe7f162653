/*
 * Makes one titled sample of each entry in PAYMENT_HISTORIES, whose key becomes the title, and
 * draws its history with PaymentHistoryCalendar in a ScreenExampleCell.
 */
import { PaymentHistoryCalendar } from '@/features/credit/calendar/PaymentHistoryCalendar';
import { Samples } from '../Samples';
import { ScreenExampleCell } from '../ScreenExampleCell';
import { PAYMENT_HISTORIES } from './paymentHistories';

const SAMPLES = Object.entries(PAYMENT_HISTORIES).map(([title, history]) => ({
  title,
  renderComponent: () => <PaymentHistoryCalendar history={history} />,
}));

export const PaymentHistoryCalendarExample = () => <Samples of={ScreenExampleCell} samples={SAMPLES} />;
PaymentHistoryCalendarExample.displayName = 'Payment History Calendar';
