/*
 * Adds the card of a marketplace offer to the member's wallet, takes it out again, and tells a
 * component where the offer stands between the two. The hook reads the offer from the cache by its
 * id, so eligibility and the wallet card's id come from there. A claim sends the mutation through
 * sendOnce and then marks the card's id in a reactive variable, which the hook watches to work out
 * isJustClaimed. Both actions report to analytics before their request goes out.
 */
import { useReactiveVar } from '@apollo/client';
import { queryServer, sendOnce } from 'auth-tools/core';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { tellFailure } from '@/components/toasts';
import { cache, useFragment } from '@/graphql/cache';
import { getApolloClient } from '@/graphql/client';
import { useRemoveCardFromUserWalletMutation } from '@/graphql/generated/hooks';
import {
  AddUserWalletCardDocument,
  GetMyWalletCardsDocument,
  OfferWalletCardFragmentDoc,
} from '@/graphql/generated/operations';
import { walletCardsAddedInSession } from '@/graphql/policies/walletCards';
import { t } from '@/i18n';

const { CREDIT_CARDS } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

const addToWallet = async (marketplaceOfferId: string) => {
  const client = getApolloClient();
  // Both functions below look for the same thing, the wallet card of this offer, and the id of the
  // resulting card is the key marked afterwards.
  const card = await sendOnce(client, {
    kind: 'wallet card',
    values: marketplaceOfferId,
    send: async () => {
      const variables = { input: { marketplaceOfferId } };
      const { data } = await client.mutate({ mutation: AddUserWalletCardDocument, variables });
      return data?.addUserWalletCard?.card;
    },
    // Finds the card by its offer, since the wallet card's own id isn't known before an answer to
    // the mutation has arrived.
    look: async () => {
      const { data } = await queryServer(client, { query: GetMyWalletCardsDocument });
      return data.userWalletCards?.cards.find(({ offer }) => offer?.id === marketplaceOfferId);
    },
  });
  // An earlier try may have added it without an answer that says so.
  walletCardsAddedInSession({ ...walletCardsAddedInSession(), [card.id]: true });
};

/** Puts the card of an offer into the member's wallet, and takes it out again. A failure changes nothing. */
export const useWalletClaim = (marketplaceOfferId: string) => {
  const { data: offer } = useFragment(OfferWalletCardFragmentDoc, {
    id: cache.identify({ __typename: 'CreditCardsOfferV2', id: marketplaceOfferId }),
  });
  // Subscribes the component, so that the write at the end of a claim renders it again.
  const addedInSession = useReactiveVar(walletCardsAddedInSession);
  const [removeCard] = useRemoveCardFromUserWalletMutation();
  // Undefined as long as the cached offer has no wallet card. Then isJustClaimed is false and undo
  // returns at once.
  const id = offer?._walletCard?.id;

  return {
    isEligible: offer?._isEligibleToBeAddedToWallet === true,
    isJustClaimed: !!id && addedInSession[id] === true,

    async claim() {
      trackInteraction({ entity_name: 'i_already_have_this_card' });
      trackLegacyAmplitudeEvent(CREDIT_CARDS.I_ALREADY_HAVE_THIS_CARD);
      // The catch turns a failure into a message, so awaiting claim doesn't tell the caller
      // whether the card was added.
      await addToWallet(marketplaceOfferId).catch((error) => tellFailure(error, t('errorMessageRecoverable')));
    },

    async undo() {
      // Stands before the tracking, so that an undo with nothing to remove isn't counted.
      if (!id) return;
      trackLegacyAmplitudeEvent(CREDIT_CARDS.UNDO_I_ALREADY_HAVE_THIS_CARD);
      trackInteraction({ entity_name: 'undo_i_already_have_this_card' });
      await removeCard({ variables: { id } }).catch((error) => tellFailure(error, t('errorMessageRecoverable')));
    },
  };
};
