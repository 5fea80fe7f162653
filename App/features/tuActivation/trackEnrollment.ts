import { analytics } from '@/analytics';

/** The member has asked for their score, whatever comes of it. */
export const trackEnrollment = (verification_type: 'BASIC_VERIFICATION' | 'FULL_VERIFICATION') =>
  analytics.track('credit_score_enrollment_changed', {
    feature_name: 'credit_score',
    enrollment_change_type: 'enroll',
    additional_attributes: { credit_bureau: 'TRANSUNION', verification_type },
  });
