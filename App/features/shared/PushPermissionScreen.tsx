/*
 * Explains push notifications and takes one of two answers. Accepting dispatches the request for
 * the permission and leaves the flow where it is, while postponing records the dismissal and moves
 * the flow on through `skip`. The view and both answers are tracked.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useMount } from '@/components/hooks';
import { PrimingView } from '@/components/layout/PrimingView';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { PUSH_KEYS } from '@/constants/notifications';
import { pushNotifications } from '@/Images/illustrations';
import { t } from '@/i18n';
import { askForPushPermissions, recordAppActivity } from '@/store/actions/plain';
import { useAppDispatch } from '@/store/useAppDispatch';

const { VIEWED_PROMPT, ANSWERED_PROMPT } = LEGACY_AMPLITUDE_EVENT_CONFIGS.NOTIFICATIONS.PRIMING_PROMPT;

interface Props {
  /** Moves the flow on. It moves by itself once the phone knows what the member permits. */
  skip: () => void;
}

/** Says what notifications are good for, before the phone asks for the permission. */
export function PushPermissionScreen({ skip }: Props) {
  const dispatch = useAppDispatch();
  useMount(() => trackLegacyAmplitudeEvent(VIEWED_PROMPT));

  const accept = () => {
    dispatch(askForPushPermissions(PUSH_KEYS.MASTER));
    // Says that the member pressed the button, not that the phone granted the permission. `skip`
    // is not called here, because the flow waits for the phone's answer.
    trackLegacyAmplitudeEvent(ANSWERED_PROMPT, { accepted: true });
  };
  const postpone = () => {
    trackLegacyAmplitudeEvent(ANSWERED_PROMPT, { accepted: false });
    // Dispatched before `skip`, so that the dismissal is already on its way when the flow moves
    // on.
    dispatch(recordAppActivity(APP_ACTIVITY_TYPES.DISMISSED_PUSH_NOTIFICATION_PRIMING));
    skip();
  };

  return (
    <PrimingView
      picture={pushNotifications}
      title={t('pushNotificationPromptTitle')}
      subtitle={t('pushNotificationGenericPrompt')}
    >
      <Button onPress={accept}>{t('enableNotifications')}</Button>
      <Link onPress={postpone}>{t('maybeLater')}</Link>
    </PrimingView>
  );
}
