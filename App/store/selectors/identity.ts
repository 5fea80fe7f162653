/*
 * Reads and derives what is known of one member from the identity slice, from name and address
 * through pending requests and simulations to the credit score and report. Simple selectors read a
 * field or fill a gap with a default, many of them on top of the shared selectors in `member`. The
 * larger results built from the credit report, such as the parsed factors and the accounts, go
 * through `createSelector` and keep their identity until their source changes. Callers share those
 * objects, so they must not change them.
 */
import type { IdentityState } from 'auth-tools/reducers';
import * as member from 'auth-tools/selectors';
import {
  CREDIT_SCORE_MAX,
  CREDIT_SCORE_MIN,
  type CreditFactorRow,
  getCreditScoreStatus,
  parseTUData,
} from 'auth-tools/transUnion';
import dayjs from 'dayjs';
import { createSelector } from 'reselect';
import { readPath } from '@/boot/readPath';
import {
  MAX_MORTGAGE_CREDIT_SCORE_BAND_RANGE,
  MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE,
  MORTGAGE_CREDIT_SCORE_BAND_RANGES,
} from '@/constants/credit';
import { categoryForCreditScore } from './categoryForCreditScore';
import * as report from './creditReport';

/** What the store knows of the member. All take the identity slice; the index has most of them over the whole state. */

export {
  getDateOfBirth as getBirthdateFromIdentity,
  getEmail as getEmailAddress,
  getFirstName,
  getIdentityId,
  getIdentityId as getCurrentId,
  getLastName,
  getLegalFirstName,
  getProviderAccountsNeedingMfa as getProviderAccountsInMFARequired,
  getTuCreditReportProfile,
  isEmailVerified,
  isSignedIn as getIsSignedIn,
} from 'auth-tools/selectors';
export { hasOpenMortgageAccounts } from './creditReport';

export const googleAuthRequiresPassword = ({ flags }: IdentityState) => flags.googleAuthRequiresPassword;
export const getHasPassword = ({ current }: IdentityState) => current.has_password ?? false;
export const getRoles = ({ current }: IdentityState) => current.roles ?? 'No roles';
/** In milliseconds since the epoch. */
export const getUserCreatedDate = ({ current }: IdentityState) =>
  current.created_at ? dayjs(current.created_at).valueOf() : null;

export const getProfiles = ({ profiles }: IdentityState) => profiles;
/**
 * Both names are needed; a first name alone gives false.
 */
export const getUserHasName = (identity: IdentityState) =>
  !!member.getFirstName(identity) && !!member.getLastName(identity);
export const getPhoneNumber = (identity: IdentityState) => member.getPhoneNumber(identity) ?? '';
export const getGlobalBirthDate = (identity: IdentityState) => member.getDateOfBirth(identity) ?? '';

/**
 * Makes a selector for one field of the mailing address. A missing address and a missing field
 * both read as an empty string, so callers needn't tell them apart.
 */
const addressField = (field: 'address_line_1' | 'address_line_2' | 'city' | 'state' | 'zip_code') => {
  return (identity: IdentityState) => member.getMailingAddress(identity)?.[field] ?? '';
};
export const getGlobalAddressLine1 = addressField('address_line_1');
export const getGlobalAddressLine2 = addressField('address_line_2');
export const getGlobalAddressCity = addressField('city');
export const getGlobalAddressState = addressField('state');
export const getGlobalAddressZipCode = addressField('zip_code');

// What screens keep while the member joins or proves who they are

export const getTempData = ({ temp }: IdentityState, key: string) => readPath(temp, key);
export const getBirthdate = ({ temp }: IdentityState) => temp.birthdate;
export const getAddress = ({ temp }: IdentityState) => temp.onboardingAddress;
export const getTempSMSVerificationPhoneNumber = ({ temp }: IdentityState) => temp.smsVerificationPhoneNumber;
/** Where the last code went. */
export const getSMSVerificationPhoneNumber = ({ smsVerification }: IdentityState) => smsVerification.mobileNumber;

export const getPendingRequests = ({ requests }: IdentityState, name: string) => requests[name]?.pendingRequests ?? [];
export const isRequestPending = (identity: IdentityState, name: string) =>
  getPendingRequests(identity, name).length > 0;

// Credit score simulations: null while one runs

const hasResult = (score?: number | null) => score != null && !Number.isNaN(score);

/**
 * The strict comparison matters: a key that was never started is undefined, and that must not
 * count as loading.
 */
export const isSimulationLoading = ({ creditSimulator }: IdentityState, key: string) => creditSimulator[key] === null;
/**
 * A result of 0 counts as run, which a test for truthiness would miss. NaN is neither loading nor
 * run.
 */
export const hasSimulationRun = ({ creditSimulator }: IdentityState, key: string) => hasResult(creditSimulator[key]);
export const getSimulationsLoading = (identity: IdentityState) =>
  Object.keys(identity.creditSimulator).filter((key) => isSimulationLoading(identity, key));
export const getSimulationsRun = (identity: IdentityState) =>
  Object.keys(identity.creditSimulator).filter((key) => hasSimulationRun(identity, key));

// Credit score

export const getCreditScore = (identity: IdentityState) => member.getCreditScore(identity) ?? null;

export const getCreditScoreCategory = (identity: IdentityState) => {
  const score = getCreditScore(identity);
  // A score of 0 is treated like a missing one, so no category is worked out for it.
  return score ? categoryForCreditScore(score) : null;
};

/**
 * Depends on the profile object alone, so the date selectors below can read from the summary
 * without having it built again each time.
 */
export const getCreditScoreSummary = createSelector([member.getTuCreditReportProfile], (profile) => ({
  scoreValue: profile?.vantage_score_3 ?? null,
  lastUpdateDate: profile?.report_pulled_at,
  nextUpdateDate: profile?.next_report_pull_at,
  delta: profile?.vantage_score_3_delta,
}));

/**
 * Missing dates must be caught before dayjs sees them: given undefined, it would return the
 * current time.
 */
const toDate = (date?: string | null) => (date ? dayjs(date).toDate() : null);
export const getCreditScoreLastUpateAt = (identity: IdentityState) =>
  toDate(getCreditScoreSummary(identity).lastUpdateDate);
export const getCreditScoreNextUpateAt = (identity: IdentityState) =>
  toDate(getCreditScoreSummary(identity).nextUpdateDate);

export const getVantageScoreHistory = member.getCreditScoreHistory;
/** Oldest first; null until it was read. */
export const getCreditScoreHistory = createSelector(
  [getVantageScoreHistory],
  (history) =>
    history
      ?.map(({ pulled_at, value }) => ({ date: dayjs(pulled_at).toDate(), value }))
      .sort((one, other) => one.date.getTime() - other.date.getTime()) ?? null,
);

/** How lenders band the score for a mortgage. */
export const getMortgageCreditScoreBandRange = (identity: IdentityState) => {
  // A missing score becomes 0 and is then banded like any other low number, so callers get a band
  // in any case.
  const score = getCreditScore(identity) ?? 0;
  if (score < MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE.min) return MIN_MORTGAGE_CREDIT_SCORE_BAND_RANGE;
  // Both limits belong to a band, so a score equal to `min` or `max` fits. What fits no listed
  // band ends in the highest one, since scores under the lowest minimum have already been dealt
  // with.
  return (
    MORTGAGE_CREDIT_SCORE_BAND_RANGES.find(({ min, max }) => min <= score && score <= max) ??
    MAX_MORTGAGE_CREDIT_SCORE_BAND_RANGE
  );
};

/** A refusal stays on record after a later attempt has succeeded. */
const wasRefused = (identity: IdentityState) =>
  !member.isActive(identity) && (member.enrollFailed(identity) || !!member.isRateLimited(identity));

/**
 * One true entry is enough, so the order doesn't affect the result. The first entry is disregarded
 * once the member is active; the others are asked directly.
 */
const BLOCKS = [
  wasRefused,
  member.isBlocked,
  member.isDeceased,
  member.notEnoughData,
  member.isTransunionDuplicate,
  member.isTransunionNoData,
  member.isTransunionFailVerification,
  member.isTransunionOtherThinFile,
];
/** TransUnion won't give this member a score. */
export const getIsTUBlocked = (identity: IdentityState) => BLOCKS.some((isBlocked) => isBlocked(identity));

// Credit report

const DAY = 24 * 60 * 60 * 1000;
/**
 * Rounds up to whole days and drops the sign, so it serves past and future dates alike: a report
 * pulled 36 hours ago and one due in 36 hours both give 2. Without a date the result is undefined.
 */
const countDaysFromNow = (date?: string | null) => (date ? Math.ceil(Math.abs(dayjs().diff(date)) / DAY) : undefined);

const NO_ACCOUNTS: { accounts: CreditFactorRow[] } = { accounts: [] };
/**
 * Takes the place of the parsed report while there is no profile, so readers can go straight to a
 * factor without a check. `total_usage` has to be text here, because the credit card usage
 * selectors parse it. The lists share one empty array, so nothing may be pushed to them.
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
export const getParsedCreditData = createSelector([member.getTuCreditReportProfile], (profile) => {
  if (!profile) return NO_CREDIT_DATA;
  // Only the status and the percentage work with this 0; `value` below passes on the score as the
  // profile has it.
  const score = profile.vantage_score_3 ?? 0;
  // If the maximum is 850, a score of 680 gives a percentage of 80. The day counts are taken from
  // the clock when this runs and are then kept with the rest until the profile changes.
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

/**
 * Whatever isn't marked as open lands in `closed`, so each account is in exactly one of the two
 * lists.
 */
export const getAccounts = createSelector([report.getAccounts], (accounts) => ({
  open: accounts.filter(({ isOpen }) => isOpen),
  closed: accounts.filter(({ isOpen }) => !isOpen),
}));

export const getCreditReports = createSelector(
  [report.getInquiriesReport, report.getPublicRecordsReport],
  (inquiries, publicRecords) => ({ inquiries, publicRecords }),
);

export const getAddressFromTuProfile = createSelector([member.getTuCreditReportProfile], (profile) => {
  // The empty object lets the destructuring succeed without a profile or address; the result is
  // then an object whose fields are undefined.
  const { address_line_1, address_line_2, city, state, zip_code } = profile?.current_address ?? {};
  return { addressLine1: address_line_1, addressLine2: address_line_2, city, state, zipCode: zip_code };
});

/** Who the member is, as the top of the credit report shows it: lines of text. */
export const getUserInfo = createSelector(
  [member.getTuCreditReportProfile, member.getGlobalProfile],
  (profile, globalProfile) => {
    const { full_name: fullName, first_name: first, legal_first_name: legal, last_name: last } = globalProfile ?? {};
    // A name is put together only when both of its parts are there; otherwise the entry is falsy
    // and is filtered out below, so no "undefined" gets into the text.
    const names = [fullName, first && last && `${first} ${last}`, legal && last && `${legal} ${last}`];
    const address = profile?.current_address;
    // Copied first, because `sort` works in place and the array belongs to the store. The latest
    // update comes first; an employer without a date counts as updated in 1970 and so goes to the
    // end.
    const employers = [...(profile?.employers ?? [])].sort((one, other) =>
      dayjs(other.date_updated_at ?? 0).diff(one.date_updated_at ?? 0),
    );
    // The Set drops repeated names and keeps the first of them: the full name "Ann Lee" with first
    // name "Ann", legal name "Anna" and last name "Lee" gives ["Ann Lee", "Anna Lee"].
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
  },
);
