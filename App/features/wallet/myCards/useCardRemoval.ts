/*
 * Removes a reported card on the server and then brings the Apollo cache into line, so that lists
 * show the change without being fetched again. The hook hands its work to useSave in two parts:
 * send tracks the removal and runs the mutation, and onSaved tidies the cache, rereads the
 * recommendations, shows a toast and leaves. The offer's legacy id ties these steps together, as
 * the mutation, the failure toast and the cache search use it.
 */
import type { Reference, StoreObject } from '@apollo/client';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useSave } from '@/components/forms';
import { enqueueToastWithAnalyticsTracking, tellFailure } from '@/components/toasts';
import { TOAST_TYPE } from '@/constants/toasts';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { cache } from '@/graphql/cache';
import { rereadQueries } from '@/graphql/client/rereadQueries';
import { useRemoveCardMutation } from '@/graphql/generated/hooks';
import { GetWalletCardByLegacyOfferIdDocument } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import type { UserCard } from '../rewards/UserCard';
import { trackEnrollmentChange } from '../trackEnrollmentChange';
import { RECOMMENDATION_QUERIES } from '../walletCache';

/** Takes a card out of those that the member holds, and then leaves the screen. */
export const useCardRemoval = ({ offer }: UserCard, numberOfCards: number) => {
  const leave = useLeaveScreen();
  const [removeCard] = useRemoveCardMutation();
  const legacyId = offer.details?.legacyId ?? 0;
  const cardName = transformHtmlEntities(offer.name);

  const [remove, isRemoving] = useSave({
    canLeave: true,
    send: async () => {
      // Both events go out ahead of the request, so they record the try, whatever its outcome.
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.PYCR_REMOVE_CARD, {
        cardName,
        program: offer.details?.programName,
      });
      // The count is worked out here and not read again: a member with 3 cards gives before 3,
      // after 2 and cardsAdded -1.
      trackEnrollmentChange({
        before: numberOfCards,
        after: numberOfCards - 1,
        cardsAdded: -1,
        linked: [],
        unlinked: [offer],
      });
      try {
        const { data } = await removeCard({ variables: { cardId: legacyId } });
        // A mutation can resolve without confirming the removal. Throwing inside the try sends
        // that case through the same failure toast as a network error.
        if (!data?.removeUserReportedCreditCard) throw new Error('The server did not say that the card is removed');
      } catch (failure) {
        // The key separates failures by card: legacy id 42 gives "42", so another card's failure
        // has a key of its own.
        const kind = { type: TOAST_TYPE.PYCR_REMOVE_CARD_FAILURE, dedupeKey: String(legacyId) };
        tellFailure(failure, t('PYCRRemoveCardFailureToast'), kind);
        // Thrown again so that send rejects; swallowing it would make the failed removal look like
        // a finished one to useSave.
        throw failure;
      }
    },
    onSaved: () => {
      // The cache is changed before the screen is left, so the screen behind no longer finds the
      // card in the list.
      forgetCard(legacyId);
      rereadQueries(RECOMMENDATION_QUERIES);
      enqueueToastWithAnalyticsTracking({
        type: TOAST_TYPE.PYCR_REMOVE_CARD_SUCCESS,
        messageText: t('rewardsPYCRCardRemovalToast', { cardName }),
      });
      return leave();
    },
  });

  return { remove, isRemoving };
};

/** Changes the list in place: reading it first would give nothing once its offers are too old. */
const forgetCard = (legacyId: number) => {
  // This reads from the cache alone and gives null when the query isn't fully there; then there is
  // nothing to evict.
  const held = cache.readQuery({ query: GetWalletCardByLegacyOfferIdDocument, variables: { legacyId } });
  const walletCard = held?._walletCardByLegacyOfferId;
  if (walletCard) cache.evict({ id: cache.identify(walletCard) });

  // Without an id, modify works on the root query's fields. If the list isn't cached, the function
  // below isn't called.
  cache.modify<{ userReportedCreditCards: { cards: readonly { offer: Reference }[] } | null }>({
    fields: {
      userReportedCreditCards(reported, { readField }) {
        // A null or a bare reference has no cards to filter; returning the same value leaves the
        // field as it is.
        if (!reported || !('cards' in reported)) return reported;
        // The list holds references, so readField has to look up the details. Removing 42 from
        // offers 17, 42 and 58 keeps 17 and 58; an offer without cached details is kept too.
        const isOther = ({ offer }: { offer: Reference }) =>
          readField<StoreObject>('details', offer)?.legacyId !== legacyId;
        return { ...reported, cards: reported.cards.filter(isOther) };
      },
    },
  });
};
