/*
 * Builds three screens out of one private component. Each exported wrapper fixes a step, and the
 * step picks the analytics names, the texts and the content. A wrapper spreads the props before it
 * sets the step, so a caller cannot replace it. Both buttons report the interaction first and run
 * their handler afterwards.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { GenericActionScreen } from '@/components/layout/GenericActionScreen';
import { ACCOUNT_LINKING_CTA_LOCATIONS } from '@/constants/accountLinking';
import { accountLinking, chainLinkingFinish } from '@/Images/accountLinking';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { ScreensSharedBody } from './ScreensSharedBody';

interface Props {
  onPressPrimary?: () => void;
  onPressSecondary?: () => void;
  isUsedInOnboarding?: boolean;
}

/** What analytics calls each way to leave a screen. */
const ENTITY_NAMES = {
  Intro: {
    primary: 'chain_link_first_account',
    secondary: 'chain_link_first_account_later',
    close: 'exit_chain_link_first_account',
  },
  FollowUp: {
    primary: 'chain_link_another_account',
    secondary: 'done_chain_linking_accounts',
    close: 'exit_chain_link_another_account',
  },
  Finished: {
    primary: 'see_net_worth_after_chain_linking_account',
    secondary: 'close_chain_link_account_confirmation',
    close: 'exit_chain_link_account_confirmation',
  },
};

function ChainLinkingScreen({ step, isUsedInOnboarding, ...props }: Props & { step: keyof typeof ENTITY_NAMES }) {
  const leave = useLeaveScreen();
  // A handler left out falls back to leaving the screen, so both buttons work without any props.
  const { onPressPrimary = leave, onPressSecondary = leave } = props;
  const { primary, secondary, close } = ENTITY_NAMES[step];
  // Intro and FollowUp show the bullets and send the legacy event as well. Finished does neither,
  // and `isUsedInOnboarding` has no effect on it.
  const asksForMore = step !== 'Finished';

  const content = asksForMore
    ? {
        iconSource: accountLinking,
        subtitle: t('chainLinkingScreensSharedBodyTitle'),
        body: <ScreensSharedBody shouldUseNewBulletStyles={isUsedInOnboarding} />,
        isUsedInOnboarding,
      }
    : { iconSource: chainLinkingFinish, body: t('chainLinkingFinishedScreenBody') };

  // The step is part of the translation keys: "Intro" gives `chainLinkingIntroScreenTitle`. A
  // renamed step needs renamed keys.
  return (
    <GenericActionScreen
      {...content}
      title={t(`chainLinking${step}ScreenTitle`)}
      primaryCtaText={t(`chainLinking${step}ScreenPrimaryCta`)}
      secondaryCtaText={t(`chainLinking${step}ScreenSecondaryCta`)}
      onPressPrimary={() => {
        trackInteraction({ entity_name: primary });
        if (asksForMore) {
          trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.LINK_ACCOUNTS, {
            ctaLocation: ACCOUNT_LINKING_CTA_LOCATIONS.TU_CHAIN_LINK,
          });
        }
        onPressPrimary();
      }}
      onPressSecondary={() => {
        trackInteraction({ entity_name: secondary });
        onPressSecondary();
      }}
      onPressClose={() => trackInteraction({ entity_name: close, action: 'close' })}
    />
  );
}

export const ChainLinkingIntroScreen = (props: Props) => <ChainLinkingScreen {...props} step="Intro" />;
export const ChainLinkingFollowUpScreen = (props: Props) => <ChainLinkingScreen {...props} step="FollowUp" />;
export const ChainLinkingFinishedScreen = (props: Props) => <ChainLinkingScreen {...props} step="Finished" />;
