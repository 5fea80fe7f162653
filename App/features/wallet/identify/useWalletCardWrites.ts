import { createNamedLogger } from '@/boot/logging';
import { cache } from '@/graphql/cache';
import { useAddUserWalletCardMutation, useUpdateUserWalletCardMutation } from '@/graphql/generated/hooks';
import { OfferWalletCardFragmentDoc } from '@/graphql/generated/operations';
import type { CandidateOffer, IdentifiableAccount } from './useCandidateOffers';

const logger = createNamedLogger('wallet/useWalletCardWrites');

export const logFailedWrite = (error: unknown) => logger.warn('the card was not saved', error);

/** The wallet card that has this product now. An attempt that failed halfway may have made one since it was picked. */
export const findWalletCardId = ({ id, _walletCard }: CandidateOffer) => {
  const cacheId = cache.identify({ __typename: 'CreditCardsOfferV2', id });
  const offer = cache.readFragment({ id: cacheId, fragment: OfferWalletCardFragmentDoc });
  return (offer?._walletCard ?? _walletCard)?.id;
};

/** The two answers to "Which card is this?". Both reject when a request fails. */
export const useWalletCardWrites = ({ id: financialAccountId, _walletCard: previous }: IdentifiableAccount) => {
  const [addCard, adding] = useAddUserWalletCardMutation();
  const [updateCard, updating] = useUpdateUserWalletCardMutation();
  const update = (userWalletCardId: string, accountId: string | null, marketplaceOfferId: string | null) =>
    updateCard({ variables: { input: { userWalletCardId, financialAccountId: accountId, marketplaceOfferId } } });

  /** A product is in the wallet once: if it is there, its card moves here. The account's old card stays, on its own. */
  const identifyAs = async (offer: CandidateOffer) => {
    const chosenId = findWalletCardId(offer);
    if (chosenId) await update(chosenId, financialAccountId, offer.id);
    else await addCard({ variables: { input: { financialAccountId, marketplaceOfferId: offer.id } } });
    if (previous?.offer && previous.id !== chosenId) await update(previous.id, null, previous.offer.id);
  };

  const markNotFound = async () => {
    if (previous) await update(previous.id, financialAccountId, null);
    else await addCard({ variables: { input: { financialAccountId } } });
  };

  return { identifyAs, markNotFound, isWriting: adding.loading || updating.loading };
};
