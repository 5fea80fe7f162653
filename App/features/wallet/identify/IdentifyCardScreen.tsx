import { useRef, useState } from 'react';
import { useTopBarButtonPressed } from 'shell/navigation';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useMount, useUnmount } from '@/components/hooks';
import { Buttons } from '@/navigation/buttons';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { type CardAccount, useIdentificationProgress } from '../checklist/useIdentificationProgress';
import { LeaveAtOnce } from '../LeaveAtOnce';
import { IdentifyCreditCardScreen } from '../public/IdentifyCreditCardScreen';
import { IDENTIFICATION_FORM } from '../trackCardChoice';
import type { CandidateOffer } from './useCandidateOffers';
import { findWalletCardId, logFailedWrite, useWalletCardWrites } from './useWalletCardWrites';

const { IDENTIFY_CARD } = LEGACY_AMPLITUDE_EVENT_CONFIGS.KNOW_MY_WALLET;
const { IdentificationSuccess, IdentificationFailed } = ScreenConfigs.MyWallet;

/** The modal that a row of the home tab's checklist opens. It works on the account as it was then. */
export const IdentifyCardScreen = ({ financialAccount }: { financialAccount?: CardAccount }) =>
  financialAccount ? <Identification account={financialAccount} /> : <LeaveAtOnce />;

function Identification({ account }: { account: CardAccount }) {
  const { push, close } = useNavigate();
  const { unreported, identified } = useIdentificationProgress();
  const { identifyAs, markNotFound, isWriting } = useWalletCardWrites(account);
  const [selectedOffer, setSelectedOffer] = useState<CandidateOffer | null | undefined>(account._walletCard?.offer);

  useMount(() => trackLegacyAmplitudeEvent(IDENTIFY_CARD.VIEWED_PAGE));
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId !== Buttons.closeButton.id) return;
    analytics.track('form_cancelled', { form_name: IDENTIFICATION_FORM });
    close();
  });

  const isGone = useRef(false);
  useUnmount(() => {
    isGone.current = true;
  });
  /** Once a request has ended. The member may have closed the modal meanwhile. */
  const goOnTo = (move: () => void) => () => isGone.current || move();

  const deservesCelebration = (offer: CandidateOffer) => {
    const cardId = findWalletCardId(offer);
    const portalId = account.financialPortal?.id;
    const isLastOpen = unreported.length === 1 && unreported[0]?.id === account.id;
    const hasIdentifiedSibling =
      !!portalId && identified.some(({ financialPortal }) => financialPortal?.id === portalId);
    // The account that loses its card is open again.
    const takesAnothersCard = !!cardId && identified.some(({ _walletCard }) => _walletCard?.id === cardId);
    return isLastOpen && !hasIdentifiedSibling && !takesAnothersCard;
  };

  const save = () => {
    if (!selectedOffer) return;
    const next = deservesCelebration(selectedOffer) ? () => push(IdentificationSuccess) : close;
    analytics.track('form_submitted', { form_name: IDENTIFICATION_FORM });
    trackLegacyAmplitudeEvent(IDENTIFY_CARD.CARD_SELECTED);
    identifyAs(selectedOffer).then(goOnTo(next), logFailedWrite);
  };

  return (
    <IdentifyCreditCardScreen
      financialAccount={account}
      selectedOffer={selectedOffer}
      setSelectedOffer={setSelectedOffer}
      isLoading={isWriting}
      onIdentificationSuccess={save}
      onIdentificationFail={() =>
        markNotFound().then(
          goOnTo(() => push(IdentificationFailed)),
          logFailedWrite,
        )
      }
    />
  );
}
