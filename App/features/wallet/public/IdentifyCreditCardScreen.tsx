/*
 * Lets the member pick the product that a linked account is, and records the account when there is
 * none to pick. The outer component checks for an account first, so CardChoice and its hooks run
 * only with one; otherwise LeaveAtOnce is rendered. The choice belongs to the parent: the list
 * calls setSelectedOffer, the parent passes the offer back, and the button calls
 * onIdentificationSuccess. What this code keeps itself is the list's word that no card matches,
 * which swaps the form for the failure screen and starts the background record.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { Link } from '@/components/buttons/Link';
import { RaisedButton } from '@/components/forms/RaisedButton';
import { useLatest } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { getAccountDisplayName } from '@/features/accountLinking/public/accountDisplay';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { CreditCardIdentificationRadioList } from '../identify/CreditCardIdentificationRadioList';
import { FailedIdentificationContentType, IdentificationFailedScreen } from '../identify/IdentificationFailedScreen';
import type { CandidateOffer, IdentifiableAccount } from '../identify/useCandidateOffers';
import { LeaveAtOnce } from '../LeaveAtOnce';
import { IDENTIFICATION_FORM } from '../trackCardChoice';
import { markAccountCardNotFound } from './accountCard';

const { colors } = DesignTokens;
const logger = createNamedLogger('wallet/IdentifyCreditCardScreen');

interface Props {
  /**
   * The screen still checks for this at run time, although the type requires it.
   */
  financialAccount: IdentifiableAccount;
  /**
   * Null and undefined both mean that nothing is chosen yet, which keeps the button off.
   */
  selectedOffer?: CandidateOffer | null;
  /**
   * Has to change selectedOffer in the parent, or the pick won't show and the button stays as it
   * was.
   */
  setSelectedOffer: (offer: CandidateOffer) => void;
  /** The button. */
  onIdentificationSuccess: () => void;
  /** "I don't see my card"; without it there is no such link. */
  onIdentificationFail?: () => void;
  /**
   * True while the parent saves: it locks the list and the "don't see my card" link, and the
   * button shows the wait.
   */
  isLoading?: boolean;
  buttonText?: string;
  screenTitle?: string;
}

/** "Which card is this?" The screen around it holds the choice and saves it. */
export const IdentifyCreditCardScreen = (props: Props) =>
  props.financialAccount ? <CardChoice {...props} /> : <LeaveAtOnce />;

function CardChoice({
  financialAccount,
  selectedOffer,
  setSelectedOffer,
  onIdentificationSuccess,
  onIdentificationFail,
  isLoading,
  buttonText = t('save'),
  screenTitle,
}: Props) {
  // The list sets this through the setter it is given; nothing else here does.
  const [noCardMatches, setNoCardMatches] = useState(false);
  // Saving takes the chosen card off the candidates, and it may have been the only one.
  const isNotFound = noCardMatches && !selectedOffer;
  // Stands above the early return because React needs the same hooks in the same order on each
  // render.
  useRecordNotFound(financialAccount, isNotFound);

  if (isNotFound) {
    return <IdentificationFailedScreen failedContentType={FailedIdentificationContentType.SORRY_COULDNT_FIND_CARD} />;
  }
  // The button needs a choice that differs from the account's present card: with offer A stored,
  // picking A leaves it off and picking B turns it on. An account without a wallet card accepts
  // any choice, since an id never equals undefined.
  return (
    <>
      {screenTitle ? <ScreenConfig topBar={{ title: screenTitle }} /> : null}
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <AppText automationNodeName="TitleText" accessibilityRole="header" style={styles.title}>
          {t('creditCardIdentificationTitle')}
        </AppText>
        <AppText automationNodeName="SubTitleText" style={styles.subtitle}>
          {getAccountDisplayName(financialAccount)}
        </AppText>
        <ImpressionWrapper
          eventType="form_impression"
          entityName={IDENTIFICATION_FORM}
          payload={{ form_name: IDENTIFICATION_FORM }}
        >
          <CreditCardIdentificationRadioList
            financialAccount={financialAccount}
            selectedOffer={selectedOffer}
            onSelect={setSelectedOffer}
            disabled={isLoading}
            setNoCardMatches={setNoCardMatches}
          />
        </ImpressionWrapper>
      </ScrollView>
      <RaisedButton
        enabled={!!selectedOffer && selectedOffer.id !== financialAccount._walletCard?.offer?.id}
        isLoading={isLoading}
        onPress={onIdentificationSuccess}
        SecondaryCta={onIdentificationFail && <WayOut disabled={isLoading} onPress={onIdentificationFail} />}
      >
        {buttonText}
      </RaisedButton>
    </>
  );
}

/**
 * The link below the button, with an impression of its own. It is built only when the parent
 * passes onIdentificationFail, so that impression isn't reported on screens without the link.
 */
const WayOut = ({ disabled, onPress }: { disabled?: boolean; onPress: () => void }) => (
  <ImpressionWrapper
    eventType="element_impression"
    entityName="know_my_wallet_i_dont_see_my_card"
    payload={{ section_name: 'know_my_wallet_identify_card' }}
  >
    <View style={styles.wayOut}>
      <Link disabled={disabled} onPress={onPress}>
        {t('identifyCardDontSeeCard')}
      </Link>
    </View>
  </ImpressionWrapper>
);

/** An account for which there is no card to choose is not asked about again. */
const useRecordNotFound = (account: IdentifiableAccount, isNotFound: boolean) => {
  // The ref holds the newest closure, so the effect sees the current account without having to run
  // again whenever the account object changes.
  const record = useLatest(() => {
    // An account that has a wallet card is left alone. Marking it would send that card an update
    // with a null offer and so wipe the product it already has.
    if (account._walletCard) return;
    // Nobody waits for this call, so the rejection is caught here; a failure is logged and the
    // member still sees the failure screen.
    markAccountCardNotFound(account.id).catch((error) => logger.warn('the account stays unreported', error));
  });
  // Runs when isNotFound turns true, not on each render. Marking the account changes the wallet,
  // and the render that follows must not send the request again.
  useEffect(() => {
    if (isNotFound) record.current();
  }, [isNotFound, record]);
};

const styles = StyleSheet.create({
  content: { padding: Metrics.SPACING_MEDIUM },
  title: { ...Fonts.style.title, color: colors['neutral-darkest'] },
  subtitle: { ...Fonts.style.body, marginTop: Metrics.SPACING_XXS, color: colors['neutral-darker'] },
  wayOut: { marginBottom: Metrics.SPACING_MEDIUM },
});
