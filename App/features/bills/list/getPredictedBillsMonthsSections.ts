/*
 * Splits a flat list of bills into two sections, this month and the next, with a header and
 * ready-made rows for each. The header carries the paid and the upcoming bills separately, and the
 * rows are chosen from these according to its flags. The order of the bills is kept within each
 * group.
 */
import type { Bill } from 'auth-tools/types';
import dayjs from 'dayjs';
import { LONG_MONTH_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';
import { getIsBillInstancePaid } from '../public/getIsBillInstancePaid';

/**
 * The type field decides what data is: a bill or the text of a label.
 */
export type MonthRow = { type: 'BILL'; data: Bill } | { type: 'SECTION_LABEL'; data: string };

export interface MonthHeader {
  monthLabel: string;
  /** 0 for this month. */
  monthsFromNow: number;
  paidBills: readonly Bill[];
  upcomingBills: readonly Bill[];
  showPaidBills: boolean;
  showSampleData: boolean;
}

const billRows = (bills: readonly Bill[]) => bills.map((data): MonthRow => ({ type: 'BILL', data }));

/**
 * Sample data shows the bills as they come, paid or not. Otherwise a month with one paid and two
 * upcoming bills has two rows when folded, and five when unfolded: label, one bill, label, two
 * bills.
 */
const getMonthSectionData = (bills: readonly Bill[], header: MonthHeader): MonthRow[] => {
  if (header.showSampleData) return billRows(bills);
  if (!header.showPaidBills) return billRows(header.upcomingBills);
  return [
    { type: 'SECTION_LABEL', data: t('paidBills') },
    ...billRows(header.paidBills),
    { type: 'SECTION_LABEL', data: t('upcomingBills') },
    ...billRows(header.upcomingBills),
  ];
};

/** This month and the next, also when nothing is due in one. */
export const getPredictedBillsMonthsSections = (
  predictedBills: readonly Bill[],
  showPaidBillsForMonth: Readonly<Record<number, boolean>>,
  showSampleData: boolean,
) => {
  const today = dayjs();
  // Compares by month, not by day: a bill due earlier this month, or in a past month, gives 0, and
  // one due in any later month gives 1.
  const getMonthsFromNow = (bill: Bill) => (dayjs(bill.next_due_date).isAfter(today, 'month') ? 1 : 0);

  // Both sections exist even without bills. Adding a month to 31 January gives the end of
  // February, so the label doesn't skip a month. An unfolded month folds by itself once it has no
  // paid bills.
  return [0, 1].map((monthsFromNow) => {
    const bills = predictedBills.filter((bill) => getMonthsFromNow(bill) === monthsFromNow);
    const paidBills = bills.filter(getIsBillInstancePaid);
    const header: MonthHeader = {
      monthLabel: today.add(monthsFromNow, 'month').format(LONG_MONTH_DATE_FORMAT),
      monthsFromNow,
      paidBills,
      upcomingBills: bills.filter((bill) => !paidBills.includes(bill)),
      showPaidBills: !!showPaidBillsForMonth[monthsFromNow] && paidBills.length > 0,
      showSampleData,
    };
    return { key: String(monthsFromNow), header, data: getMonthSectionData(bills, header) };
  });
};
