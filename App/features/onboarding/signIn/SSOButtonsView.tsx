/*
 * Stacks the third-party buttons for signing in or signing up. A single flag, isSignUp, sets the
 * label, the authType and the names used in analytics, so these can't disagree. Where Apple's
 * sign-in isn't supported, only Google's button remains.
 */
import { StyleSheet, View } from 'react-native';
import { AppleSignIn } from '@/boot/native';
import { Link } from '@/components/buttons/Link';
import { ImpressionWrapper } from '@/components/impressions';
import { OnboardingAuthTypes } from '@/constants/session';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { Fonts, Metrics } from '@/theme';
import { AppleSignInButton, GoogleSignInButton } from './SSOButton';

interface Props {
  pageImpressionId?: string;
  isSignUp?: boolean;
}

/** The ways in that need no password of ours. */
export function SSOButtonsView({ pageImpressionId, isSignUp = false }: Props) {
  const { present } = useNavigate();
  // AppleSignInButton tests this too, but the test is needed here to leave out its
  // ImpressionWrapper as well, which would otherwise wrap a button that isn't there. The
  // disclaimer link depends on it too.
  const isAppleOffered = AppleSignIn.constants.IS_SUPPORTED;
  const authType = isSignUp ? OnboardingAuthTypes.Register : OnboardingAuthTypes.SignIn;
  const purpose = isSignUp ? 'reg' : 'login';
  // With isSignUp true this is 'apple_authentication_reg_button', otherwise
  // 'apple_authentication_login_button'. Wrapper and button get the same name, so that impressions
  // and presses can be matched.
  const appleEntity = `apple_authentication_${purpose}_button`;
  const googleEntity = `google_authentication_${purpose}_button`;
  const buttonProps = { pageImpressionId, isSignUp, authType };

  return (
    <View>
      {isAppleOffered && (
        <ImpressionWrapper eventType="element_impression" entityName={appleEntity}>
          <AppleSignInButton {...buttonProps} entityName={appleEntity} />
        </ImpressionWrapper>
      )}
      <ImpressionWrapper eventType="element_impression" entityName={googleEntity}>
        <GoogleSignInButton {...buttonProps} entityName={googleEntity} />
      </ImpressionWrapper>
      {isAppleOffered && (
        <ImpressionWrapper eventType="element_impression" entityName="fyi_continuing_this_way_button">
          <View style={styles.link}>
            <Link
              automationNodeName="SSODisclaimerLink"
              style={Fonts.style.bodySmall}
              onPress={() => present(ScreenConfigs.Onboarding.SSODisclaimer)}
            >
              {t('SSODisclaimerLink')}
            </Link>
          </View>
        </ImpressionWrapper>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ link: { alignItems: 'center', marginTop: Metrics.SPACING_XS } });
