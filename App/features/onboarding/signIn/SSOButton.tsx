/*
 * Draws the Apple and Google buttons and runs the sign-in behind them. Both exported buttons wrap
 * SSOButton, which tracks the press, calls authenticate for its provider and, on failure, lets
 * explain choose a screen or a toast. An account that needs its password is handed to the
 * VerifyPassword screen with the same provider and authType, so that the attempt can go on there.
 */
import { useContext, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { isMustSetPasswordError, isProviderIdConfictError, isRequiresPasswordError } from '@/boot/errors';
import { AppleSignIn } from '@/boot/native';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { AnalyticsContext, ImpressionContext } from '@/components/contexts';
import { showErrorToast } from '@/components/toasts';
import { LEGACY_AUTH_TYPES, OnboardingAuthTypes } from '@/constants/session';
import { appleMark, googleMark } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { useIsEntering } from './useIsEntering';
import { type ThirdParty, useThirdPartySignIn } from './useThirdPartySignIn';

const { AppleIDConflict, MustSetPassword, VerifyPassword } = ScreenConfigs.Onboarding;

/**
 * Indexed by authProvider, so a further provider needs an entry here. "as const" keeps the
 * translation keys as literal types and not plain strings.
 */
const LOOKS = {
  APPLE: { icon: appleMark, signIn: 'appleLogInButtonTitle', signUp: 'appleSignUpButtonTitle' },
  GOOGLE: { icon: googleMark, signIn: 'googleLogInButtonTitle', signUp: 'googleSignUpButtonTitle' },
} as const;

interface Props {
  /**
   * Goes to authenticate and decides whether an enrolment is tracked; SignIn when left out.
   */
  authType?: OnboardingAuthTypes;
  /** Of the screen: a new member's account remembers where it was made. */
  pageImpressionId?: string;
  /** Names the button in analytics. */
  entityName?: string;
  /**
   * Changes the label only. A button for new members needs authType Register as well.
   */
  isSignUp?: boolean;
}

/** Signs a member in, or makes an account, by what they have at Apple or Google. */
function SSOButton({
  authProvider,
  authType = OnboardingAuthTypes.SignIn,
  pageImpressionId,
  entityName,
  isSignUp = false,
  style,
}: Props & { authProvider: ThirdParty; style?: ViewStyle }) {
  const authenticate = useThirdPartySignIn(authProvider);
  const { present } = useNavigate();
  const analytics = useContext(AnalyticsContext);
  // Belongs to the impression around the button and goes with the interaction event, while
  // pageImpressionId goes to authenticate. The two aren't interchangeable.
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const isEntering = useIsEntering();
  const [isLoading, setLoading] = useState(false);
  const look = LOOKS[authProvider];

  /** Other failures say in a toast what happened. */
  const explain = (failure: unknown) => {
    // Apple's conflict has a screen of its own and is tested first. The same error with GOOGLE
    // falls through to the last test and gives a toast.
    if (authProvider === 'APPLE' && isProviderIdConfictError(failure)) present(AppleIDConflict);
    else if (isMustSetPasswordError(failure)) present(MustSetPassword);
    else if (isRequiresPasswordError(failure)) present(withProps(VerifyPassword, { authProvider, authType }));
    else if (isProviderIdConfictError(failure)) showErrorToast(t('googleEmailConflict'));
  };

  const signIn = async () => {
    // Both events are sent before authentication, so they count presses, including those that come
    // to nothing.
    trackInteraction({ impression_id: impressionId, entity_name: entityName });
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.BUTTON_PRESSED, {
      authType: LEGACY_AUTH_TYPES[authProvider],
      authProvider,
    });
    setLoading(true);
    try {
      await authenticate({ authType, pageImpressionId });
    } catch (failure) {
      // Only a failure ends the loading state, and it does so before explain, so the button is
      // ready again when the member comes back from a presented screen.
      setLoading(false);
      explain(failure);
      return;
    }
    // Reached only when authenticate has resolved, so a failed registration isn't counted as an
    // enrolment, nor is a plain sign-in.
    if (authType !== OnboardingAuthTypes.Register) return;
    analytics?.track('membership_enrollment_changed', {
      feature_name: 'membership',
      enrollment_change_type: 'enroll',
      additional_attributes: { authentication_provider: authProvider },
    });
  };

  // The pressed button stays enabled to show its progress, even when isEntering turns true. A
  // button that isn't loading is disabled meanwhile, so a second way in can't be started.
  return (
    <Button
      type={ButtonTypes.SSO}
      leftIconSource={look.icon}
      enabled={isLoading || !isEntering}
      isLoading={isLoading}
      onPress={signIn}
      style={style}
    >
      {t(isSignUp ? look.signUp : look.signIn)}
    </Button>
  );
}

/** Shows nothing where Apple's sign-in isn't offered. */
export const AppleSignInButton = (props: Props) =>
  AppleSignIn.constants.IS_SUPPORTED ? <SSOButton {...props} authProvider="APPLE" /> : null;

/**
 * The margins are taken out of the props and passed on as style, since SSOButton has no props of
 * those names.
 */
export const GoogleSignInButton = ({
  marginTop,
  marginBottom,
  ...props
}: Props & Pick<ViewStyle, 'marginTop' | 'marginBottom'>) => (
  <SSOButton {...props} authProvider="GOOGLE" style={{ marginTop, marginBottom }} />
);
