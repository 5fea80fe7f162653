/*
 * Works out how far the member has got with net worth, cash flow and credit score. One memoized
 * selector per feature turns its active, blocked and loading flags into a record, and
 * `getProfiles` gathers the three in a fixed order. The status list, the groups for display and
 * the analytics summary all derive from that tuple, so they are recomputed only when a record
 * changes.
 */
import { createSelector } from 'reselect';
import {
  DEFAULT_FEATURE_ACTIVATION_STATES,
  FeatureEnrollmentStatus,
  PROFILE_COMPLETION_TYPES,
  PROFILE_COMPLETION_TYPES_BY_INTEREST,
} from '@/constants/featureActivation';
import type { ValueOf } from '@/constants/ValueOf';
import type { RootState } from '../state';
import {
  getIsTUActiveFromIdentity,
  getIsTUBlocked,
  getIsYodleeActiveFromIdentity,
  getOnboardingInterest,
} from './member';
import { getIsCreditScoreTileLoading, getIsNetWorthProfileCompletionDataLoading } from './tileLoading';

const { ACTIVATED, BLOCKED, UNACTIVATED } = DEFAULT_FEATURE_ACTIVATION_STATES;
type ProfileCompletionStatus = ValueOf<typeof DEFAULT_FEATURE_ACTIVATION_STATES>;

/** @public */
export const getProfileCompletionStatus = ({
  isActive,
  isBlocked,
}: {
  isActive?: boolean;
  isBlocked?: boolean;
}): ProfileCompletionStatus => {
  // Blocked is tested first and wins over active. A flag that is left out counts as false, so an
  // empty object gives Unactivated.
  if (isBlocked) return BLOCKED;
  return isActive ? ACTIVATED : UNACTIVATED;
};

/** @public */
export const getEnrollmentStatusFromProfileCompletionStatus = (status: ProfileCompletionStatus) =>
  status === ACTIVATED ? FeatureEnrollmentStatus.Enrolled : FeatureEnrollmentStatus.Unenrolled;

type ProfileType = ValueOf<typeof PROFILE_COMPLETION_TYPES>;

/** How far the member has got with one of the main features. */
interface ProfileCompletion {
  profileType: ProfileType;
  status: ProfileCompletionStatus;
  isLoading: boolean;
  shouldRenderContent: true;
}

/**
 * Each call makes a selector with its own cache, so a change in one feature's flags leaves the
 * records of the others as the same objects.
 */
const createProfileSelector = (
  profileType: ProfileType,
  getIsActive: (state: RootState) => boolean,
  getIsBlocked: (state: RootState) => boolean,
  getIsLoading: (state: RootState) => boolean,
) =>
  createSelector(
    [getIsActive, getIsBlocked, getIsLoading],
    (isActive, isBlocked, isLoading): ProfileCompletion => ({
      profileType,
      status: getProfileCompletionStatus({ isActive, isBlocked }),
      isLoading,
      shouldRenderContent: true,
    }),
  );

/**
 * Stands in for a flag that a feature doesn't have: net worth and cash flow can't be blocked, and
 * cash flow never reports loading.
 */
const never = () => false;

export const getNetWorthProfileCompletionData = createProfileSelector(
  PROFILE_COMPLETION_TYPES.NET_WORTH,
  getIsYodleeActiveFromIdentity,
  never,
  getIsNetWorthProfileCompletionDataLoading,
);
export const getCashFlowProfileCompletionData = createProfileSelector(
  PROFILE_COMPLETION_TYPES.CASH_FLOW,
  getIsYodleeActiveFromIdentity,
  never,
  never,
);
export const getCreditScoreProfileCompletionData = createProfileSelector(
  PROFILE_COMPLETION_TYPES.CREDIT_SCORE,
  getIsTUActiveFromIdentity,
  getIsTUBlocked,
  getIsCreditScoreTileLoading,
);

/**
 * The order matters: `getAnalyticsEnrollmentData` takes the statuses apart by position, so moving
 * a feature here would report it under another one's name.
 */
const getProfiles = createSelector(
  [getNetWorthProfileCompletionData, getCashFlowProfileCompletionData, getCreditScoreProfileCompletionData],
  (...profiles) => profiles,
);

/** Of net worth, cash flow and credit score. */
export const getProfileCompletionStatuses = createSelector([getProfiles], (profiles) =>
  profiles.map(({ status }) => status),
);

/**
 * Only Activated counts as progress, so Unactivated, Unactivated, Blocked also gives true.
 */
export const getAreAllProfilesUnactivated = (state: RootState) =>
  !getProfileCompletionStatuses(state).includes('Activated');

/** By status; what the member came for is first in its group. */
export const getProfileCompletionData = createSelector([getProfiles, getOnboardingInterest], (profiles, interest) => {
  // An interest without an entry leaves this undefined. Nothing is preferred then, and the order
  // of `getProfiles` stands.
  const preferred = PROFILE_COMPLETION_TYPES_BY_INTEREST[interest ?? ''];
  const isPreferred = (profile: ProfileCompletion) => profile.profileType === preferred;
  const groups: Partial<Record<ProfileCompletionStatus, ProfileCompletion[]>> = {};
  for (const profile of [...profiles.filter(isPreferred), ...profiles.filter((one) => !isPreferred(one))]) {
    // A status that no feature has gets no key at all, so readers must expect undefined rather
    // than an empty array.
    groups[profile.status] = [...(groups[profile.status] ?? []), profile];
  }
  return groups;
});

/**
 * With only credit score activated, the statuses map to unenrolled, unenrolled, enrolled and the
 * count is 1. Blocked is reported as unenrolled.
 */
export const getAnalyticsEnrollmentData = createSelector([getProfileCompletionStatuses], (statuses) => {
  const enrollments = statuses.map(getEnrollmentStatusFromProfileCompletionStatus);
  const [netWorth, cashFlow, creditScore] = enrollments;
  return {
    credit_score_enrollment_status: creditScore,
    net_worth_enrollment_status: netWorth,
    cash_flow_enrollment_status: cashFlow,
    enrollment_count: enrollments.filter((status) => status === FeatureEnrollmentStatus.Enrolled).length,
  };
});
