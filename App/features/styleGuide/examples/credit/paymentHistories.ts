import { toDay } from 'auth-tools/days';
import dayjs from 'dayjs';

const lastDecember = dayjs().startOf('year').subtract(1, 'month');

/** A status for each month back from last December; a blank is a month without an entry. */
const createPaymentHistory = (statuses: string[]) =>
  statuses.flatMap((status, months) =>
    status === ' ' ? [] : [{ date: `${toDay(lastDecember.subtract(months, 'month'))}T08:00:00.000Z`, status }],
  );

export const PAYMENT_HISTORIES = {
  'Simple case': createPaymentHistory([...'CCCCC1CCCCC']),
  'History with gaps': createPaymentHistory([...'CCCCC1CC', ...' '.repeat(9), ...'1CC1CCC']),
  'All statuses': createPaymentHistory(['C', 'U', '1', '2', '3', '4', '5', '7', '8R', '9', 'foo']),
};
