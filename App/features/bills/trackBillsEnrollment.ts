import { analytics } from '@/analytics';

type Change = 'enroll' | 'increase_enrollment' | 'decrease_enrollment' | 'unenroll';

/** The member has these bills from now on, or no more. */
export const trackBillsEnrollment = (change: Change, billIds: readonly (string | undefined)[]) =>
  analytics.track('bills_enrollment_changed', {
    feature_name: 'bills',
    enrollment_change_type: change,
    additional_attributes: { bills_changed: billIds.length, bill_ids_changed: billIds },
  });
