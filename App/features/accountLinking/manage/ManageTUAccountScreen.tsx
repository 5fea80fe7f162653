/*
 * Shows the credit bureau connection in the shared `ManageAccount` view and lets the member end
 * it. The connection, the progress and the time of the last report are all read from the store. A
 * deactivation therefore reports back through the store: `isDeleting` follows the request, and
 * `hasTUAccount` turning false closes the screen.
 */
import { deactivateTUCustomer } from 'auth-tools/actions';
import { getTuCreditReportProfile, isActive } from 'auth-tools/selectors';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { creditBureauMark } from '@/Images/illustrations';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';
import { getIsDeletingTU } from './getIsDeletingTU';
import { ManageAccount } from './ManageAccount';

const logger = createNamedLogger('ManageTUAccountScreen');

/** The member's connection to the credit bureau. The screen goes when the connection does. */
export function ManageTUAccountScreen() {
  const dispatch = useAppDispatch();
  const hasTUAccount = useMember(isActive);
  const isDeleting = useSelector(getIsDeletingTU);
  // Undefined as long as there is no report profile.
  const lastUpdatedTime = useMember((identity) => getTuCreditReportProfile(identity)?.report_pulled_at);
  // With the flag off, the view below gets no `onConfirmDelete`, and so no way to start a
  // deactivation.
  const mayDelete = useIsFeatureFlagEnabled('DeactivateTU');

  const leave = useLeaveScreen();
  // Runs on mount as well, so opening the screen without a connection leaves it at once.
  useEffect(() => {
    if (!hasTUAccount) leave();
  }, [hasTUAccount, leave]);

  const deactivate = () => {
    // Not awaited, since the outcome shows in the store. The catch keeps a failure from becoming
    // an unhandled rejection.
    dispatch(deactivateTUCustomer()).catch((error) => logger.warn('the credit score is still linked', error));
    analytics.track('credit_score_enrollment_changed', {
      feature_name: 'credit_score',
      enrollment_change_type: 'unenroll',
      additional_attributes: { credit_bureau: 'TRANSUNION' },
    });
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CREDIT_SCORE.DEACTIVATED);
  };

  return (
    <ManageAccount
      accountName={t('transunion')}
      logoSource={creditBureauMark}
      accountLinkedText={t('tuDetailsAccountLinkedText')}
      deleteAlertDescription={t('removeTUAlertDescription')}
      lastUpdatedTime={lastUpdatedTime}
      isDeleting={isDeleting}
      isError={false}
      isLinking={false}
      onConfirmDelete={mayDelete ? deactivate : undefined}
    />
  );
}
