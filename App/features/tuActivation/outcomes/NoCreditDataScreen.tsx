/*
 * Shows the shared outcome page for a member without a score, with texts that depend on whether
 * the flow is part of onboarding.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { OutcomePage, type OutcomeTexts } from './OutcomePage';

const IN_ONBOARDING: OutcomeTexts = {
  title: 'noCreditDataOnboardingTitle',
  subtitle: 'noCreditDataOnboardingSubtitle',
  button: 'linkAccounts',
};
const ELSEWHERE: OutcomeTexts = { title: 'noCreditDataTitle', subtitle: 'noCreditDataSubtitle', button: 'continue' };

interface Props {
  onPrimaryPress: () => void;
  /**
   * Without it, the page shows no skip link.
   */
  onSecondaryPress?: () => void;
  isUsedInOnboarding?: boolean;
}

/** Nobody has refused the member, but no score has come. */
export function NoCreditDataScreen({ onPrimaryPress, onSecondaryPress, isUsedInOnboarding }: Props) {
  // Records the press before handing over, so the event is sent even if the callback then fails.
  // Skipping records nothing here.
  const goOn = () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MOMENT_OF_DELIGHT.PRESSED_LINKED_ACCOUNTS);
    onPrimaryPress();
  };
  return (
    <OutcomePage texts={isUsedInOnboarding ? IN_ONBOARDING : ELSEWHERE} onPress={goOn} onSkip={onSecondaryPress} />
  );
}
