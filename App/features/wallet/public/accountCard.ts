import { deleteOnce, sendOnce } from 'auth-tools/core';
import { getApolloClient } from '@/graphql/client';
import {
  AddUserWalletCardDocument,
  RemoveCardFromUserWalletDocument,
  UpdateUserWalletCardDocument,
} from '@/graphql/generated/operations';
import type { AddUserWalletCardInput, UpdateUserWalletCardInput } from '@/graphql/generated/schema';
import { walletCardsAddedInSession } from '@/graphql/policies/walletCards';
import { rereadWallet } from '../walletCache';

// Which wallet card a credit card account is. Each change first asks the server what the wallet holds: an earlier try may
// have done some of it.

const add = async (input: AddUserWalletCardInput) => {
  const { data } = await getApolloClient().mutate({ mutation: AddUserWalletCardDocument, variables: { input } });
  return data?.addUserWalletCard?.card;
};

const update = async (input: UpdateUserWalletCardInput) => {
  const { data } = await getApolloClient().mutate({ mutation: UpdateUserWalletCardDocument, variables: { input } });
  if (!data?.updateUserWalletCard?.card) throw new Error('The wallet card was not changed');
  return data.updateUserWalletCard.card;
};

const remove = (id: string) =>
  deleteOnce(getApolloClient(), 'removeUserWalletCard', {
    mutation: RemoveCardFromUserWalletDocument,
    variables: { id },
  });

const readCards = async (financialAccountId: string, offerId?: string) => {
  const cards = await rereadWallet();
  return {
    ofAccount: cards.filter(({ financialAccount }) => financialAccount?.id === financialAccountId),
    ofOffer: cards.filter(({ offer }) => offer && offer.id === offerId),
  };
};

type WalletCard = Awaited<ReturnType<typeof rereadWallet>>[number];

/** Makes this card the account's, or else a new one. Without an offer it says that the member hasn't found theirs. */
const assignCard = (card: WalletCard | undefined, financialAccountId: string, marketplaceOfferId?: string) => {
  const assign = ({ id: userWalletCardId }: { id: string }) =>
    update({ userWalletCardId, financialAccountId, marketplaceOfferId: marketplaceOfferId ?? null });
  return sendOnce(getApolloClient(), {
    kind: 'card of an account',
    form: financialAccountId,
    values: { financialAccountId, marketplaceOfferId },
    send: () => (card ? assign(card) : add({ financialAccountId, marketplaceOfferId })),
    look: async (_, isNew) => {
      const added = (await readCards(financialAccountId)).ofAccount.find(isNew);
      if (added) walletCardsAddedInSession({ ...walletCardsAddedInSession(), [added.id]: true });
      return added;
    },
    correct: assign,
  });
};

const detach = ({ id, offer }: WalletCard) =>
  update({ userWalletCardId: id, financialAccountId: null, marketplaceOfferId: offer?.id });

/** A product is in the wallet once: if it is there, its card moves here. The account's old card stays, on its own. */
export const identifyAccountCard = async (financialAccountId: string, offerId: string) => {
  const { ofAccount, ofOffer } = await readCards(financialAccountId, offerId);
  const [chosen] = ofOffer;
  const own = await assignCard(chosen, financialAccountId, offerId);
  // Then an earlier try had added a card, which has this product now.
  if (chosen && chosen.id !== own.id) await remove(chosen.id);
  for (const card of ofAccount) {
    if ([own.id, chosen?.id].includes(card.id)) continue;
    // Without a product it only said that the member hadn't found theirs.
    await (card.offer ? detach(card) : remove(card.id));
  }
};

/** The member doesn't find the account's card among ours. */
export const markAccountCardNotFound = async (financialAccountId: string) => {
  const [card] = (await readCards(financialAccountId)).ofAccount;
  await assignCard(card, financialAccountId);
};

/** Gives the account's card another product. A card that has the product already then gives way. */
export const changeAccountCard = async (financialAccountId: string, offerId: string) => {
  const { ofAccount, ofOffer } = await readCards(financialAccountId, offerId);
  const own = await assignCard(ofAccount[0], financialAccountId, offerId);
  for (const { id } of ofOffer) if (id !== own.id) await remove(id);
};

/** The card stays in the wallet, without its account. */
export const detachAccountCard = async (financialAccountId: string) => {
  for (const card of (await readCards(financialAccountId)).ofAccount) await detach(card);
};
