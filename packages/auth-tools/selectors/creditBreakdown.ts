/*
 * Shapes the credit report for the screens: the score and its factors, accounts, inquiries, public
 * records, address and personal details. Accounts, inquiries and records come formatted from
 * `creditReport` and are only split or bundled here, while the score, the address and the personal
 * details are taken from the profiles. Without a report the score has fixed figures to fall back
 * on.
 */
import dayjs from 'dayjs';
import { createSelector } from 'reselect';
import type { IdentityState } from '../reducers';
import {
  CREDIT_SCORE_MAX,
  CREDIT_SCORE_MIN,
  type CreditFactorRow,
  getCreditScoreStatus,
  parseTUData,
} from '../transUnion';
import * as creditReport from './creditReport';
import { getGlobalProfile } from './personalDetails';
import { getTuCreditReportProfile } from './transUnionStatus';

/** What the credit screens show of the credit report. */

const DAY = 24 * 60 * 60 * 1000;
/**
 * The absolute value lets it serve past and future dates alike. A day that has begun counts in
 * full: 36 hours are 1.5 days and give 2.
 */
const countDaysFromNow = (date?: string | null) => (date ? Math.ceil(Math.abs(dayjs().diff(date)) / DAY) : undefined);

/**
 * One array stands behind several factors below, so it must not be changed in place.
 */
const NO_ACCOUNTS: { accounts: CreditFactorRow[] } = { accounts: [] };
/**
 * Has the factors that screens read without checking. The "$0" also keeps
 * `getTotalCreditCardUsageValue` working, which turns it into 0.
 */
const NO_CREDIT_DATA = {
  averageAgeData: NO_ACCOUNTS,
  creditUtilData: { ...NO_ACCOUNTS, total_usage: '$0', credit_util: '0' },
  derogatoryData: NO_ACCOUNTS,
  inquiriesData: NO_ACCOUNTS,
  payHistoryData: NO_ACCOUNTS,
  totalAccountsData: NO_ACCOUNTS,
  simulatorData: {},
  creditScore: undefined,
};

/** The factors of the score, and the score itself. There is more to read once `creditScore` is there. */
export const getParsedCreditData = createSelector([getTuCreditReportProfile], (profile) => {
  if (!profile) return NO_CREDIT_DATA;
  // The 0 is only for the status and the percentage; `value` passes a missing score on as it is.
  // The percentage counts from zero and not from the minimum: with a maximum of 850, a score of
  // 680 gives 80.
  const score = profile.vantage_score_3 ?? 0;
  return {
    ...parseTUData(profile),
    creditScore: {
      value: profile.vantage_score_3,
      status: getCreditScoreStatus(score),
      percentage: Math.round((score / CREDIT_SCORE_MAX) * 100),
      min: CREDIT_SCORE_MIN,
      max: CREDIT_SCORE_MAX,
      lastUpdatedDays: countDaysFromNow(profile.report_pulled_at),
      nextUpdatedDays: countDaysFromNow(profile.next_report_pull_at),
    },
  };
});

/** What is owed on credit cards: "$1,234". */
export const getTotalCreditCardUsage = (identity: IdentityState) =>
  getParsedCreditData(identity).creditUtilData.total_usage;
/** The same as a number of whole dollars. */
export const getTotalCreditCardUsageValue = (identity: IdentityState) =>
  Number(getTotalCreditCardUsage(identity).replace(/[^\d-]/g, ''));

export const getAccounts = createSelector([creditReport.getAccounts], (accounts) => ({
  open: accounts.filter(({ isOpen }) => isOpen),
  closed: accounts.filter(({ isOpen }) => !isOpen),
}));

export const getCreditReports = createSelector(
  [creditReport.getInquiriesReport, creditReport.getPublicRecordsReport],
  (inquiries, publicRecords) => ({ inquiries, publicRecords }),
);

export const getTUCurrentAddress = (identity: IdentityState) => getTuCreditReportProfile(identity)?.current_address;
/** As the address form fills it in. */
export const getAddressFromTuProfile = createSelector([getTUCurrentAddress], (address) =>
  address
    ? {
        street: address.address_line_1,
        unit: address.address_line_2,
        city: address.city,
        addressState: address.state,
        zip: address.zip_code,
      }
    : null,
);

/** Who the member is, as the top of the credit report shows it: lines of text. */
export const getUserInfo = createSelector([getTuCreditReportProfile, getGlobalProfile], (profile, globalProfile) => {
  const { full_name: fullName, first_name: first, legal_first_name: legal, last_name: last } = globalProfile ?? {};
  // A pair with a missing part ends up as an empty or missing value, which the filter below
  // removes. The order here is the order shown.
  const names = [fullName, first && last && `${first} ${last}`, legal && last && `${legal} ${last}`];
  const address = profile?.current_address;
  // Sorted as a copy, because `sort` would change the array in the state. Latest first; an
  // employer without a date counts as 1970 and goes to the end.
  const employers = [...(profile?.employers ?? [])].sort((one, other) =>
    dayjs(other.date_updated_at ?? 0).diff(one.date_updated_at ?? 0),
  );
  // The set drops names that read exactly alike, as when the full name is just first and last
  // name.
  return {
    names: [...new Set(names.filter((name): name is string => !!name))],
    addresses: address
      ? [
          [
            `${address.address_line_1 ?? ''} ${address.address_line_2 ?? ''}`.trim(),
            address.city ?? '',
            `${address.state ?? ''}, ${address.zip_code ?? ''}`,
          ],
        ]
      : [],
    employers: employers.map(({ name }) => name),
  };
});
