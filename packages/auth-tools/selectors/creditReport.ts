import dayjs from 'dayjs';
import { createSelector } from 'reselect';
import { INQUIRY_TYPES_LABELS } from '@/constants/credit';
import { camelCaseKeys } from '@/formatters/camelCaseKeys';
import { formatMoney } from '@/formatters/formatMoney';
import type { IdentityState } from '../reducers';
import { formatAccountName } from '../transUnion';

/** The report by itself: all there is on it, in its own order. */

/** The identity service and GraphQL spell some keys of the report differently; here they are all alike. */
const getReport = createSelector(
  [(identity: IdentityState) => identity.profiles.tu_credit_report_profile],
  (profile) => ({
    tradelines: camelCaseKeys(profile?.tradelines ?? []),
    inquiries: camelCaseKeys(profile?.inquiries ?? []),
    publicRecords: camelCaseKeys(profile?.public_records ?? []),
  }),
);

type Tradeline = ReturnType<typeof getReport>['tradelines'][number];

/** "3/05/2019" */
const formatDate = (date?: string | null) => (date ? dayjs(date).format('M/DD/YYYY') : 'N/A');

const formatName = (name?: string | null) => name && formatAccountName(name);

const getIsOpen = ({ openClosed }: Tradeline) => openClosed === 'Open';

interface DetailsCell {
  title: string;
  detail?: string | null;
  color?: 'green' | 'grey' | 'red';
}

const PAY_STATUS_COLORS: Partial<Record<string, DetailsCell['color']>> = {
  Current: 'green',
  'Too New to Rate': 'grey',
  Unknown: 'grey',
};

const getDetailsTable = (line: Tradeline): DetailsCell[][] => [
  [
    { title: 'Date reported', detail: formatDate(line.dateReportedAt) },
    { title: 'Date opened', detail: formatDate(line.dateOpenedAt) },
  ],
  [
    { title: 'Account type', detail: line.accountType },
    {
      title: 'Credit limit',
      detail: line.accountType === 'Revolving' ? formatMoney(line.creditLimit || line.highBalance) : 'N/A',
    },
  ],
  [
    { title: 'Account disputed', detail: line.disputeFlag === 'Account not disputed' ? 'No' : 'Yes' },
    { title: 'Amount past due', detail: formatMoney(line.amountPastDue) },
  ],
  [
    { title: 'Remarks', detail: line.remark || 'None' },
    { title: 'Payment status', detail: line.payStatus, color: PAY_STATUS_COLORS[line.payStatus ?? ''] ?? 'red' },
  ],
];

/** A row for this year and each of the two before it, this year last; null in the months of which nothing is known. */
const getHistory = ({ payHistoryBreakDown, payHistoryStatus }: Tradeline) => {
  const grid = [0, 1, 2].map(() => Array<string | null>(12).fill(null));
  // A moment of the month's first day is still the month before in Hawaii: only the day counts, as it is written.
  const latest = payHistoryBreakDown?.[0]?.date?.slice(0, 'YYYY-MM-DD'.length);
  if (!latest || !payHistoryStatus) return grid;

  const today = dayjs();
  for (const [monthsBack, code] of [...payHistoryStatus].entries()) {
    const month = dayjs(latest).subtract(monthsBack, 'month');
    const row = 2 - (today.year() - month.year());
    if (row === 0 && month.month() === today.month() - 1) break;
    if (grid[row]) grid[row][month.month()] = code;
  }
  return grid;
};

/** All accounts, open and closed, in the order of the report and ready to show. */
export const getAccounts = createSelector([getReport], ({ tradelines }) =>
  tradelines.map((line) => ({
    annotation: line.accountType === 'Revolving' ? 'Credit Card' : line.accountType,
    balance: getIsOpen(line) ? formatMoney(line.currentBalance) : 'Closed',
    detailsTable: getDetailsTable(line),
    history: getHistory(line),
    isOpen: getIsOpen(line),
    name: formatName(line.creditorName),
    lastFour: line.accountNumberLast4,
  })),
);

export const getOpenMortgageAccounts = createSelector([getReport], ({ tradelines }) =>
  tradelines.filter((line) => line.accountType === 'Mortgage' && getIsOpen(line)),
);
export const hasOpenMortgageAccounts = (identity: IdentityState) => getOpenMortgageAccounts(identity).length > 0;

/** The mortgage on which the most is owed; null without one. */
export const getTargetMortgageAccount = (identity: IdentityState) =>
  getOpenMortgageAccounts(identity).reduce<Tradeline | null>(
    (target, line) => (target && (target.currentBalance ?? 0) >= (line.currentBalance ?? 0) ? target : line),
    null,
  );

interface ReportCell {
  value?: string | null;
  annotation?: string | null;
}

export const getInquiriesReport = createSelector([getReport], ({ inquiries }) =>
  inquiries.map((inquiry): ReportCell[] => [
    { value: formatName(inquiry.subscriberName), annotation: formatDate(inquiry.inquiredAt) },
    { value: INQUIRY_TYPES_LABELS[inquiry.inquiryType ?? ''] },
  ]),
);

export const getPublicRecordsReport = createSelector([getReport], ({ publicRecords }) =>
  publicRecords.map((record): ReportCell[] => [
    { value: record.courtName, annotation: record.referenceNumber },
    { value: formatDate(record.filedAt) },
  ]),
);

/** Its fields named as the report's others are; empty without one. */
export const getAddressFromTuProfile = createSelector(
  [(identity: IdentityState) => identity.profiles.tu_credit_report_profile?.current_address],
  (address) => {
    const { address_line_1, address_line_2, city, state, zip_code } = address ?? {};
    return { addressLine1: address_line_1, addressLine2: address_line_2, city, state, zipCode: zip_code };
  },
);
