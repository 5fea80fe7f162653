/*
 * Takes the first three sample bills and moves their due dates to September, keeping year and day
 * where the month allows: the 31st becomes the 30th.
 */
import { toDay } from 'auth-tools/days';
import dayjs from 'dayjs';
import { SAMPLE_DATA } from '@/constants/sampleData';

/**
 * Months count from 0 in dayjs.
 */
const SEPTEMBER = 8;

export const EXAMPLE_BILLS = SAMPLE_DATA.UPCOMING_BILLS_V2.slice(0, 3).map((bill) => ({
  ...bill,
  next_due_date: toDay(dayjs(bill.next_due_date).month(SEPTEMBER)),
}));
