import type { Reference, StoreObject } from '@apollo/client';
import { useState } from 'react';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { enqueueToastWithAnalyticsTracking, tellFailure } from '@/components/toasts';
import { TOAST_TYPE } from '@/constants/toasts';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { cache } from '@/graphql/cache';
import { useRemoveCardMutation } from '@/graphql/generated/hooks';
import { GetWalletCardByLegacyOfferIdDocument } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import type { UserCard } from '../rewards/UserCard';
import { trackEnrollmentChange } from '../trackEnrollmentChange';
import { RECOMMENDATION_QUERIES, refetchWatched } from '../walletCache';

const logger = createNamedLogger('wallet/useCardRemoval');

/** Takes a card out of those that the member holds, and then leaves the screen. */
export const useCardRemoval = ({ offer }: UserCard, numberOfCards: number) => {
  const leave = useLeaveScreen();
  const [removeCard, { loading }] = useRemoveCardMutation();
  const [isRemoved, setRemoved] = useState(false);
  const legacyId = offer.details?.legacyId ?? 0;
  const cardName = transformHtmlEntities(offer.name);

  const remove = async () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.PYCR_REMOVE_CARD, {
      cardName,
      program: offer.details?.programName,
    });
    trackEnrollmentChange({
      before: numberOfCards,
      after: numberOfCards - 1,
      cardsAdded: -1,
      linked: [],
      unlinked: [offer],
    });
    try {
      const { data } = await removeCard({ variables: { cardId: legacyId } });
      if (!data?.removeUserReportedCreditCard) throw new Error('The server did not say that the card is removed');
    } catch (error) {
      logger.warn('the card was not removed', error);
      tellFailure(error, t('PYCRRemoveCardFailureToast'), { type: TOAST_TYPE.PYCR_REMOVE_CARD_FAILURE });
      return;
    }
    setRemoved(true);
    forgetCard(legacyId);
    refetchWatched(RECOMMENDATION_QUERIES);
    enqueueToastWithAnalyticsTracking({
      type: TOAST_TYPE.PYCR_REMOVE_CARD_SUCCESS,
      messageText: t('rewardsPYCRCardRemovalToast', { cardName }),
    });
    leave();
  };

  return { remove, isRemoving: loading || isRemoved };
};

/** Changes the list in place: reading it first would give nothing once its offers are too old. */
const forgetCard = (legacyId: number) => {
  const held = cache.readQuery({ query: GetWalletCardByLegacyOfferIdDocument, variables: { legacyId } });
  const walletCard = held?._walletCardByLegacyOfferId;
  if (walletCard) cache.evict({ id: cache.identify(walletCard) });

  cache.modify<{ userReportedCreditCards: { cards: readonly { offer: Reference }[] } | null }>({
    fields: {
      userReportedCreditCards(reported, { readField }) {
        if (!reported || !('cards' in reported)) return reported;
        const isOther = ({ offer }: { offer: Reference }) =>
          readField<StoreObject>('details', offer)?.legacyId !== legacyId;
        return { ...reported, cards: reported.cards.filter(isOther) };
      },
    },
  });
};
