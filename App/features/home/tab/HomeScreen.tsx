/*
 * Puts the home list on screen under a top bar whose buttons it turns into navigation. The bar
 * hook supplies both the screen options and the scroll handler, and both are passed down to
 * MemberHome, which applies them. The screen holds no member data itself; apart from the buttons,
 * it only reports how long it took to mount.
 */
import { View } from 'react-native';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { useMount, useOnce } from '@/components/hooks';
import { Buttons } from '@/navigation/buttons';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles } from '@/theme';
import { useTopBarOverIllustration } from '../header/useTopBarOverIllustration';
import { MemberHome } from './MemberHome';
import { useTopBarButtonPressedWithNSII } from './useTopBarButtonPressedWithNSII';

const { HOME, PERF } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
const logger = createNamedLogger('HomeScreen');

export function HomeScreen() {
  const { push, present } = useNavigate();
  const { screenConfig, onScroll } = useTopBarOverIllustration();

  // Read during the first render and kept, so that later renders don't move the start. A start at
  // 5000 and a mount at 5180 report 180 ms. The span ends at the mount, whether or not the list's
  // data has arrived.
  const startedAt = useOnce(() => Date.now());
  useMount(() => {
    const totalDuration = Date.now() - startedAt;
    trackLegacyAmplitudeEvent(PERF.SCREEN_TIME_TO_INTERACTIVE, { totalDuration });
    analytics.track('page_became_interactive', { additional_attributes: { total_duration: totalDuration } });
  });

  useTopBarButtonPressedWithNSII(({ buttonId }) => {
    switch (buttonId) {
      case Buttons.searchButton.id:
        trackLegacyAmplitudeEvent(HOME.PRESSED_SEARCH);
        return push(ScreenConfigs.Content.ContentSearchScreen);
      case Buttons.notificationsButton.id:
        return push(ScreenConfigs.MemberHome.Notifications);
      case Buttons.menuButton.id:
        return present(ScreenConfigs.Shared.More);
      default:
        // A top bar button without a case above navigates nowhere and leaves only this entry.
        logger.error(`Unexpected top bar button ${buttonId} on Home screen`);
    }
  });

  return (
    <View {...getLegacyAutomationLabelProps('homeScreen')} style={ApplicationStyles.screen.mainContainer}>
      <MemberHome baseScreenConfig={screenConfig} updateScreenHeaderOnScroll={onScroll} />
    </View>
  );
}
