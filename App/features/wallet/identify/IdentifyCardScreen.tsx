/*
 * Lets the member say which card an account is, or that it can't be found, and picks the screen
 * that follows. The chosen offer is held here and handed to the form, whose success callback saves
 * it and whose failure callback records the account as not found. Saving the last open account can
 * lead to the success screen, otherwise the modal closes; giving up leads to the failure screen.
 * Without an account the screen leaves at once.
 */
import { useState } from 'react';
import { useTopBarButtonPressed } from 'shell/navigation';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useSave } from '@/components/forms';
import { useMount, useOnce } from '@/components/hooks';
import { Buttons } from '@/navigation/buttons';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { type CardAccount, useIdentificationProgress } from '../checklist/useIdentificationProgress';
import { LeaveAtOnce } from '../LeaveAtOnce';
import { identifyAccountCard, markAccountCardNotFound } from '../public/accountCard';
import { IdentifyCreditCardScreen } from '../public/IdentifyCreditCardScreen';
import { IDENTIFICATION_FORM } from '../trackCardChoice';
import type { CandidateOffer } from './useCandidateOffers';

const { IDENTIFY_CARD } = LEGACY_AMPLITUDE_EVENT_CONFIGS.KNOW_MY_WALLET;
const { IdentificationSuccess, IdentificationFailed } = ScreenConfigs.MyWallet;

/** The modal that a row of the home tab's checklist opens. It works on the account as it was then. */
export const IdentifyCardScreen = ({ financialAccount }: { financialAccount?: CardAccount }) =>
  financialAccount ? <Identification account={financialAccount} /> : <LeaveAtOnce />;

function Identification({ account }: { account: CardAccount }) {
  const { push, close } = useNavigate();
  // A try whose answer got lost may have changed it by the time that the member tries again.
  const { unreported, identified } = useOnce(useIdentificationProgress());
  // An account that has a card already opens with its offer selected. While there is none, the
  // success callback below does nothing.
  const [selectedOffer, setSelectedOffer] = useState<CandidateOffer | null | undefined>(account._walletCard?.offer);

  useMount(() => trackLegacyAmplitudeEvent(IDENTIFY_CARD.VIEWED_PAGE));
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId !== Buttons.closeButton.id) return;
    analytics.track('form_cancelled', { form_name: IDENTIFICATION_FORM });
    close();
  });

  // With this account as the only unreported one, the result is true unless one of the other two
  // tests objects. With two unreported ones it is false at once.
  const deservesCelebration = (offer: CandidateOffer) => {
    const portalId = account.financialPortal?.id;
    const isLastOpen = unreported.length === 1 && unreported[0]?.id === account.id;
    // Without the test of portalId, two accounts that have no portal would pass for siblings, as
    // undefined equals undefined.
    const hasIdentifiedSibling =
      !!portalId && identified.some(({ financialPortal }) => financialPortal?.id === portalId);
    // The account that loses its card is open again.
    const takesAnothersCard = identified.some(({ _walletCard }) => _walletCard?.offer?.id === offer.id);
    return isLastOpen && !hasIdentifiedSibling && !takesAnothersCard;
  };

  const [save, isSaving] = useSave({
    send: async (offer: CandidateOffer) => {
      // Only chosen here; onSaved calls it, so nothing navigates before the request has succeeded.
      const next = deservesCelebration(offer) ? () => push(IdentificationSuccess) : close;
      // Both events go out before the request, so a submission that fails is counted too, and a
      // second try counts again.
      analytics.track('form_submitted', { form_name: IDENTIFICATION_FORM });
      trackLegacyAmplitudeEvent(IDENTIFY_CARD.CARD_SELECTED);
      await identifyAccountCard(account.id, offer.id);
      return next;
    },
    onSaved: (next) => next(),
  });
  const [giveUp, isGivingUp] = useSave({
    send: () => markAccountCardNotFound(account.id),
    onSaved: () => push(IdentificationFailed),
  });

  return (
    <IdentifyCreditCardScreen
      financialAccount={account}
      selectedOffer={selectedOffer}
      setSelectedOffer={setSelectedOffer}
      isLoading={isSaving || isGivingUp}
      onIdentificationSuccess={() => selectedOffer && save(selectedOffer)}
      onIdentificationFail={() => giveUp()}
    />
  );
}
