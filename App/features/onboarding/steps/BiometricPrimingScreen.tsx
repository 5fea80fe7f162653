/*
 * Asks whether the app should be unlocked by biometrics and moves the flow on through `complete`.
 * Accepting runs the system's prompt by way of `enroll`; declining records the dismissal first.
 * Some failed prompts leave the member on the screen, where they can try again or decline.
 */
import { useSelector } from 'react-redux';
import { isAndroid } from 'shell/platform';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { QHAppLock } from '@/boot/native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useMount, useOnce } from '@/components/hooks';
import { PrimingView } from '@/components/layout/PrimingView';
import { APP_ACTIVITY_TYPES } from '@/constants/activityTypes';
import { t } from '@/i18n';
import { recordAppActivity } from '@/store/actions';
import {
  getBiometricTypeDisplayString,
  promptUserToEnableBiometricAppLock,
  reportAppLockEnrollment,
} from '@/store/appLock';
import { getIsBiometricAppLockEnabled } from '@/store/selectors';
import { useAppDispatch } from '@/store/useAppDispatch';
import { faceUnlock, padlock } from '../pictures';

const logger = createNamedLogger('BiometricPrimingScreen');

const { VIEWED_PROMPT, ANSWERED_PROMPT } = LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.BIOMETRICS.PRIMING_PROMPT;

interface Props {
  /** Moves the flow on. */
  complete: () => void;
}

/** Offers to unlock the app with the member's face or finger. */
export function BiometricPrimingScreen({ complete }: Props) {
  const dispatch = useAppDispatch();
  const isEnabled = useSelector(getIsBiometricAppLockEnabled);
  // Read once, so the title, the button and the description name the same method for as long as
  // the screen is shown.
  const biometricTypeLabel = useOnce(getBiometricTypeDisplayString);
  const title = t('biometricPrimingTitle', { biometricTypeLabel });

  useMount(() => trackLegacyAmplitudeEvent(VIEWED_PROMPT));

  const dismiss = () => {
    // Recorded before `complete`, which may take this screen away.
    dispatch(recordAppActivity(APP_ACTIVITY_TYPES.DISMISSED_BIOMETRIC_VERIFICATION_PRIMING));
    complete();
  };

  const enroll = async () => {
    // A prompt that fails does not end the step by itself. On Android, or while an iPhone still
    // grants the permission, nothing further happens and both choices stay open.
    if (await promptUserToEnableBiometricAppLock()) {
      // Not awaited: the lock is on already, so a report that fails is logged and does not hold
      // the member up.
      reportAppLockEnrollment().catch((error) => logger.error('The enrolment was not reported', error));
      complete();
    } else if (!isAndroid && !(await QHAppLock.hasBiometricVerificationPermission())) {
      // The phone would refuse every time.
      dismiss();
    }
  };

  const accept = () => {
    trackLegacyAmplitudeEvent(ANSWERED_PROMPT, { accepted: true });
    enroll().catch((error) => logger.error('Biometric unlock was not turned on', error));
  };
  const decline = () => {
    trackLegacyAmplitudeEvent(ANSWERED_PROMPT, { accepted: false });
    dismiss();
  };

  // If the lock is on already, the button is disabled and the link reads "continue". It then calls
  // `complete` directly, so neither a refusal nor a dismissal is recorded.
  return (
    <PrimingView
      picture={QHAppLock.deviceSupportsFacialRecognition ? faceUnlock : padlock}
      title={title}
      subtitle={t('biometricPrimingDescription', { biometricTypeLabel })}
    >
      <Button enabled={!isEnabled} onPress={accept}>
        {title}
      </Button>
      <Link onPress={isEnabled ? complete : decline}>{t(isEnabled ? 'continue' : 'maybeLater')}</Link>
    </PrimingView>
  );
}
