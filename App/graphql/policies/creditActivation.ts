import type { TypePolicies } from '@apollo/client';
import { CreditProfileAuthStatus, MembershipFeatureActivationStatusEnum } from '@/graphql/generated/schema';
import { ROOT_QUERY, readPath } from './fields';

/** What the device itself saw go wrong. Nothing takes it back before the member signs out. */
const flag = (stored = false) => stored;

/** How far a member is with the credit score. */
export const creditActivationPolicies: TypePolicies = {
  Query: {
    fields: {
      _isTuSmsVerificationRequired: flag,
      _isTuRateLimited: flag,
      _isTuDuplicateEmail: flag,
      _tuEnrollFailed: flag,
      _tuDuplicateEmail: (stored = null) => stored,
      _isCreditScoreActivated: (_, { readField }) =>
        readPath(readField, ROOT_QUERY, 'creditScoreActivationStatus', 'status') ===
        MembershipFeatureActivationStatusEnum.Activated,
      _isCreditScorePending: (_, { readField }) =>
        readPath(readField, ROOT_QUERY, 'tuAuthenticationStatusProfile', 'status') === CreditProfileAuthStatus.Pending,
      _isCreditScoreBlocked: (_, { readField }) =>
        readPath(readField, ROOT_QUERY, 'creditScoreActivationStatus', 'status') ===
          MembershipFeatureActivationStatusEnum.Blocked ||
        readField<boolean>('_tuEnrollFailed') === true ||
        readField<boolean>('_isTuRateLimited') === true,
    },
  },
};
