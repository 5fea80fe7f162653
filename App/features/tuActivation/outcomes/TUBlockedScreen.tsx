/*
 * Maps what is known about a member without a score to one set of texts, and leaves the drawing to
 * `OutcomePage`. Whether another try is offered is worked out once and used twice: it can choose
 * the texts during onboarding, and it takes away the skip handler. No state is kept here, and both
 * presses go straight back to the caller.
 */
import { isWorthRetrying } from '../public/isWorthRetrying';
import { OutcomePage, type OutcomeTexts } from './OutcomePage';

const title = 'noCreditDataOnboardingTitle';
const elsewhere = { title: 'blockedTUDuplicateEmailTitle', subtitle: 'onboardingBlockedTUDuplicateSubtitle' } as const;

const TEXTS = {
  onHold: { title, subtitle: 'onboardingBlockedTUSubtitle', button: 'continue' },
  tryAgain: { title, subtitle: 'onboardingBlockedTUOnboardingTryAgainSubtitle', button: 'continue' },
  onHoldInOnboarding: { title, subtitle: 'onboardingBlockedTUOnboardingSubtitle', button: 'linkAccounts' },
  shortHistory: {
    title: 'onboardingBlockedTUOnboardingOtherTitle',
    subtitle: 'onboardingBlockedTUOnboardingOtherSubtitle',
    button: 'linkAccounts',
  },
  elsewhere: { ...elsewhere, button: 'continue' },
  elsewhereInOnboarding: { ...elsewhere, button: 'linkAccounts' },
} satisfies Record<string, OutcomeTexts>;

interface Props {
  onPrimaryPress: () => void;
  onSecondaryPress?: () => void;
  isUsedInOnboarding?: boolean;
  thinFileReason?: string;
  hasRetried?: boolean;
  /** Another account of the member's has the score. */
  isEnrolledElsewhere?: boolean;
}

/** TransUnion gives the member no score. */
export function TUBlockedScreen({
  onPrimaryPress,
  onSecondaryPress,
  isUsedInOnboarding,
  thinFileReason,
  hasRetried,
  isEnrolledElsewhere,
}: Props) {
  // One retry at most: 'NO_DATA' gives true at first and false once `hasRetried` is set, which
  // also brings the skip handler back.
  const isRetryOffered = !hasRetried && isWorthRetrying(thinFileReason);
  const chooseTexts = () => {
    // Has to come first, since an enrolment elsewhere outranks whatever the thin-file reason says.
    if (isEnrolledElsewhere) return isUsedInOnboarding ? TEXTS.elsewhereInOnboarding : TEXTS.elsewhere;
    if (!isUsedInOnboarding) return TEXTS.onHold;
    if (isRetryOffered) return TEXTS.tryAgain;
    return thinFileReason === 'OTHER' ? TEXTS.shortHistory : TEXTS.onHoldInOnboarding;
  };
  return (
    <OutcomePage
      texts={chooseTexts()}
      onPress={onPrimaryPress}
      onSkip={isRetryOffered ? undefined : onSecondaryPress}
    />
  );
}
