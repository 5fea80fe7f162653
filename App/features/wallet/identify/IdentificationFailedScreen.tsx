/*
 * Tells the member that their card was not found, and offers a link to write to us and a button to
 * leave. `failedContentType` picks the title and the words around the link; the second paragraph
 * and the button are the same in both cases. The view is tracked on mount. The close button in the
 * top bar and the button at the bottom both end in the same `leave`.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTopBarButtonPressed } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { ImpressionContext } from '@/components/contexts';
import { useMount } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { unlinkedWalletCard as UnknownCard } from '@/Images/wallet';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { emailAboutMissingCard } from './emailAboutMissingCard';

const { colors } = DesignTokens;
const { DONT_SEE_CARD } = LEGACY_AMPLITUDE_EVENT_CONFIGS.KNOW_MY_WALLET;
/**
 * Shared by the impression and the press of the link, so that the two events name the same
 * element.
 */
const LINK_NAME = 'know_my_wallet_let_us_know';

/**
 * The values are numbers from 0 in the order written, and the fallback in the screen relies on the
 * first being 0.
 */
export enum FailedIdentificationContentType {
  /** The member says so. */
  DONT_SEE_YOUR_CARD,
  /** We had no card to offer. */
  SORRY_COULDNT_FIND_CARD,
}

/**
 * Translated once when the module loads, not on each render. Each text is split at the link, which
 * comes first in the sentence, with `afterLink` following it.
 */
const CONTENT = {
  [FailedIdentificationContentType.DONT_SEE_YOUR_CARD]: {
    title: t('myWalletDontSeeYourCardTitle'),
    link: t('myWalletDontSeeYourCardLink'),
    afterLink: t('myWalletDontSeeYourCardDescription1'),
  },
  [FailedIdentificationContentType.SORRY_COULDNT_FIND_CARD]: {
    title: t('myWalletCouldNotFindCardTitle'),
    link: t('myWalletCouldNotFindCardLink'),
    afterLink: t('myWalletCouldNotFindCardDescription1'),
  },
};

/** Ends an identification that did not find the member's card. */
export function IdentificationFailedScreen({
  failedContentType = FailedIdentificationContentType.DONT_SEE_YOUR_CARD,
}: {
  failedContentType?: FailedIdentificationContentType;
}) {
  // The default parameter covers just `undefined`. A null or a number without an entry here falls
  // back to `CONTENT[0]`, the text for `DONT_SEE_YOUR_CARD`.
  const { title, link, afterLink } = CONTENT[failedContentType] ?? CONTENT[0];
  const leave = useLeaveScreen();

  useMount(() => trackLegacyAmplitudeEvent(DONT_SEE_CARD.VIEWED_PAGE));
  // Hears every button of the top bar, hence the check of the id.
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId === Buttons.closeButton.id) leave();
  });

  // Needs a `key` because it is handed over as an element of an array.
  const contactLink = (
    <ImpressionWrapper
      key="link"
      eventType="element_impression"
      entityName={LINK_NAME}
      payload={{ section_name: 'know_my_wallet_dont_see_card' }}
    >
      <ContactUsLink linkText={link} />
    </ImpressionWrapper>
  );

  return (
    <>
      <View style={styles.message}>
        <UnknownCard size={Metrics.images.xl} style={styles.picture} />
        <AppText automationNodeName="Title" accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        <TextWithInlineLink
          automationNodeName="Description1"
          stringAndLinkArray={[contactLink, afterLink]}
          textStyle={styles.text}
          customStyles={styles.sentence}
        />
        <AppText automationNodeName="Description2" style={styles.text}>
          {t('myWalletCouldNotFindCardDescription2')}
        </AppText>
      </View>
      <Button onPress={leave}>{t('myWalletCouldNotFindCardButtonCta')}</Button>
    </>
  );
}

/**
 * A component of its own so that `useContext` runs beneath `ImpressionWrapper`. Called in the
 * screen itself, it would read the context from above the wrapper and not what is provided within
 * it.
 */
function ContactUsLink({ linkText }: { linkText: string }) {
  // Without a context the id is undefined, and the press is still tracked and the email still
  // started.
  const impressionId = useContext(ImpressionContext)?.impressionId;
  // Both events are sent before the email is started, so they don't depend on how that goes.
  const write = () => {
    trackInteraction({ entity_name: LINK_NAME, impression_id: impressionId });
    trackLegacyAmplitudeEvent(DONT_SEE_CARD.EMAIL_US);
    emailAboutMissingCard();
  };
  return (
    <Link style={Fonts.style.bodySmall} onPress={write}>
      {linkText}
    </Link>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Metrics.SPACING_XL },
  picture: { marginBottom: Metrics.SPACING_XXXL },
  title: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  sentence: { justifyContent: 'center', marginTop: Metrics.SPACING_MEDIUM, marginBottom: Metrics.SPACING_SMALL },
  text: { ...Fonts.style.bodySmall, textAlign: 'center', color: colors['neutral-darker'] },
});
