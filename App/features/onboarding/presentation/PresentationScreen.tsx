/*
 * Lays out the carousel above two buttons side by side, for signing in and for registering, which
 * call the functions given as props. Shortly after mounting it also loads the later screens in the
 * background. In test mode a debug toolbar follows below the buttons.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAutomationLabel } from '@/components/automation';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { ImpressionWrapper } from '@/components/impressions';
import { IS_TEST_MODE } from '@/constants/testMode';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics, Responsive } from '@/theme';
import { DebugToolbar } from './DebugToolbar';
import { PresentationCarousel } from './PresentationCarousel';

/**
 * Milliseconds after mounting, which leaves the first drawing to itself.
 */
const NEXT_SCREENS_DELAY = 500;

interface Props {
  signin: () => void;
  register: () => void;
}

/** What whoever isn't signed in sees first. */
export function PresentationScreen({ signin, register }: Props) {
  const { top } = useSafeAreaInsets();

  // The next tap opens one of the later screens: their script comes while the visitor looks at this one.
  useEffect(() => {
    // A module that has been loaded is kept, so a later import of the same one finds it ready. The
    // empty catch keeps a failed load from becoming an unhandled rejection: the visitor has asked
    // for nothing yet.
    const timer = setTimeout(() => import('../screens').catch(() => {}), NEXT_SCREENS_DELAY);
    // A visitor who leaves within the half second cancels a load that hasn't begun.
    return () => clearTimeout(timer);
  }, []);

  return (
    <View
      testID="presentationScreen"
      style={[
        styles.screen,
        { paddingTop: top + (Responsive.tabletScreen ? Metrics.SPACING_XXXXL : Metrics.SPACING_XL) },
      ]}
    >
      <PresentationCarousel />
      <View style={styles.footer}>
        <View {...useAutomationLabel('linkToSignInScreen')} style={styles.action}>
          <ImpressionWrapper eventType="element_impression" entityName="login_link">
            <Button
              type={ButtonTypes.LightGreen}
              testID="presentation-screen-signin"
              onPress={signin}
              style={styles.button}
            >
              {t('signIn')}
            </Button>
          </ImpressionWrapper>
        </View>
        <View {...useAutomationLabel('linkToRegistrationScreen')} style={styles.action}>
          <ImpressionWrapper eventType="element_impression" entityName="member_sign_up_button">
            <Button testID="presentation-screen-register" onPress={register} style={styles.button}>
              {t('signUpTitle')}
            </Button>
          </ImpressionWrapper>
        </View>
      </View>
      {IS_TEST_MODE && <DebugToolbar />}
    </View>
  );
}

/**
 * Spacing between and around the buttons comes from the footer's gap and margins, so the buttons
 * set their own margin to 0. The bottom margin depends on whether the toolbar follows.
 */
const styles = StyleSheet.create({
  screen: ApplicationStyles.screen.mainContainer,
  footer: {
    flexDirection: 'row',
    gap: Metrics.SPACING_MEDIUM,
    marginTop: Metrics.SPACING_XL,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: IS_TEST_MODE ? Metrics.SPACING_XXXS : Metrics.SPACING_XS,
  },
  action: ApplicationStyles.flex1,
  button: { margin: 0 },
});
