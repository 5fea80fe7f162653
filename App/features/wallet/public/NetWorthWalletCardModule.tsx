/*
 * Picks what to show under a credit card account by its wallet card state: a form that asks for
 * the card, a note on how to report a missing one, or nothing. The form saves through accountCard,
 * either with the chosen offer or by marking the card as not found. Neither save has a follow-up
 * step here; the view changes when the account arrives with another state. The wallet cards must
 * be cached before the state can be relied on, which useWalletCards sees to.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useSave } from '@/components/forms';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { InlineLinkLoader } from '@/features/marketplace/public/InlineLinkLoader';
import { WalletCardState } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { CreditCardIdentificationRadioList } from '../identify/CreditCardIdentificationRadioList';
import { emailAboutMissingCard } from '../identify/emailAboutMissingCard';
import type { CandidateOffer, IdentifiableAccount } from '../identify/useCandidateOffers';
import { identifyAccountCard, markAccountCardNotFound } from './accountCard';
import { useWalletCards } from './useWalletCards';

const { colors } = DesignTokens;

/**
 * Passed to the radio list, which has less room here than on the full identification screen; that
 * screen sets no limit.
 */
const COLLAPSED_ITEM_LIMIT = 4;

interface Props {
  /**
   * Adds to the account the two fields that choose the view: its state, and whether its card was
   * added in this session.
   */
  account: IdentifiableAccount & {
    _walletCardState?: WalletCardState | null;
    _walletCard?: { _addedInSession?: boolean | null } | null;
  };
}

/** Ends the details of a credit card account: asks which card it is, until the member has answered. */
export function NetWorthWalletCardModule({ account }: Props) {
  // Called for its query as much as for its result, since it is what loads the wallet cards when
  // they aren't cached.
  const { areKnown } = useWalletCards();
  const { _walletCardState: state, _walletCard: card } = account;

  // Without areKnown the question would flash up for accounts that already have a card, because
  // they pass for unreported until the cards arrive.
  if (state === WalletCardState.Unreported && areKnown) {
    return (
      <ModuleSpacer>
        <NetWorthUnreportedWalletCardModule account={account} />
      </ModuleSpacer>
    );
  }
  // The note follows an answer given in this session. An unidentified card from earlier falls
  // through to null and isn't brought up again.
  if (state === WalletCardState.Unidentified && card?._addedInSession) {
    return (
      <ModuleSpacer>
        <NetWorthUnidentifiedWalletCardModule />
      </ModuleSpacer>
    );
  }
  return null;
}

/**
 * Wrapped around each view and not around the whole choice, so that an account with nothing to
 * show gets no empty padding or stray border.
 */
const ModuleSpacer = ({ children }: { children: ReactNode }) => <View style={styles.module}>{children}</View>;

function NetWorthUnreportedWalletCardModule({ account }: Props) {
  // The choice lives here until it is saved, and is lost if the form unmounts.
  const [selectedOffer, setSelectedOffer] = useState<CandidateOffer>();
  // The offer id comes in as an argument at the press. If the wallet already has that product,
  // identifyAccountCard moves its card to this account and doesn't add a second one.
  const [save, isSaving] = useSave({ send: (offerId: string) => identifyAccountCard(account.id, offerId) });
  // A save of its own, so the button's loading state stands for saving alone. Either save locks
  // the list.
  const [giveUp, isGivingUp] = useSave({ send: () => markAccountCardNotFound(account.id) });

  // The two actions shut each other out: saving disables the link, and giving up disables the
  // button. Both write the same account's card, so running them together could leave either answer
  // in place.
  return (
    <>
      <AppText automationNodeName="TitleText" accessibilityRole="header" style={styles.title}>
        {t('creditCardIdentificationTitle')}
      </AppText>
      <CreditCardIdentificationRadioList
        financialAccount={account}
        selectedOffer={selectedOffer}
        onSelect={setSelectedOffer}
        disabled={isSaving || isGivingUp}
        collapsedItemLimit={COLLAPSED_ITEM_LIMIT}
      />
      <Button
        enabled={!!selectedOffer && !isGivingUp}
        isLoading={isSaving}
        onPress={() => selectedOffer && save(selectedOffer.id)}
        style={styles.button}
      >
        {t('save')}
      </Button>
      <InlineLinkLoader automationNodeName="MissingCard" disabled={isSaving} onPress={() => giveUp()}>
        {t('myWalletMissingCardLink')}
      </InlineLinkLoader>
    </>
  );
}

/**
 * The sentence is an array of a link and plain text. The link needs a key because React elements
 * in an array are told apart by it; strings need none.
 */
const NetWorthUnidentifiedWalletCardModule = () => (
  <>
    <AppText accessibilityRole="header" style={styles.title}>
      {t('missingWalletCardTitle')}
    </AppText>
    <TextWithInlineLink
      textStyle={styles.text}
      customStyles={styles.sentence}
      stringAndLinkArray={[
        <Link key="link" style={Fonts.style.bodySmall} onPress={emailAboutMissingCard}>
          {t('missingWalletCardDescriptionPart1')}
        </Link>,
        t('missingWalletCardDescriptionPart2'),
      ]}
    />
    <AppText style={styles.text}>{t('missingWalletCardDescriptionPart3')}</AppText>
  </>
);

/**
 * The module's own padding insets the content, so the button's horizontal margin is set to zero to
 * line up with the text.
 */
const styles = StyleSheet.create({
  module: {
    marginTop: Metrics.SPACING_SMALL,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_XL,
    borderTopWidth: Metrics.standardBorderWidth,
    borderColor: colors['neutral-lighter'],
  },
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  button: { marginHorizontal: 0 },
  sentence: { marginTop: Metrics.SPACING_SMALL, marginBottom: Metrics.SPACING_XL },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
});
