import { getApolloClient } from '@/graphql/client';
import {
  AddUserWalletCardDocument,
  RemoveCardFromUserWalletDocument,
  UpdateUserWalletCardDocument,
} from '@/graphql/generated/operations';
import type { AddUserWalletCardInput, UpdateUserWalletCardInput } from '@/graphql/generated/schema';
import { rereadWallet } from '../walletCache';

// Which wallet card a credit card account is. Each change first asks the server what the wallet holds: an earlier try may
// have done some of it, and lost the answer.

const add = async (input: AddUserWalletCardInput) => {
  const { data } = await getApolloClient().mutate({ mutation: AddUserWalletCardDocument, variables: { input } });
  if (!data?.addUserWalletCard?.card) throw new Error('The wallet card was not added');
};

const update = async (input: UpdateUserWalletCardInput) => {
  const { data } = await getApolloClient().mutate({ mutation: UpdateUserWalletCardDocument, variables: { input } });
  if (!data?.updateUserWalletCard?.card) throw new Error('The wallet card was not changed');
};

const remove = (id: string) =>
  getApolloClient().mutate({ mutation: RemoveCardFromUserWalletDocument, variables: { id } });

const readCards = async (financialAccountId: string, offerId?: string) => {
  const cards = await rereadWallet();
  return {
    ofAccount: cards.filter(({ financialAccount }) => financialAccount?.id === financialAccountId),
    ofOffer: cards.filter(({ offer }) => offer && offer.id === offerId),
  };
};

/** By account, the products whose cards its tries were to add. What got no answer is there only for that try. */
const addedByTry = new Map<string, Set<string>>();

/** A product is in the wallet once: if it is there, its card moves here. The account's old card stays, on its own. */
export const identifyAccountCard = async (financialAccountId: string, offerId: string) => {
  const { ofAccount, ofOffer } = await readCards(financialAccountId, offerId);
  const added = addedByTry.get(financialAccountId) ?? new Set();
  addedByTry.set(financialAccountId, added);

  const [chosen] = ofOffer;
  const input = { financialAccountId, marketplaceOfferId: offerId };
  if (!chosen) {
    added.add(offerId);
    await add(input);
  } else if (!ofAccount.includes(chosen)) {
    added.delete(offerId);
    await update({ ...input, userWalletCardId: chosen.id });
  }
  for (const { id, offer } of ofAccount) {
    if (id === chosen?.id) continue;
    // Without a product it only said that the member hadn't found theirs.
    if (!offer || added.has(offer.id)) await remove(id);
    else await update({ userWalletCardId: id, financialAccountId: null, marketplaceOfferId: offer.id });
  }
  addedByTry.delete(financialAccountId);
};

/** The member doesn't find the account's card among ours. */
export const markAccountCardNotFound = async (financialAccountId: string) => {
  const [card] = (await readCards(financialAccountId)).ofAccount;
  if (card) await update({ userWalletCardId: card.id, financialAccountId, marketplaceOfferId: null });
  else await add({ financialAccountId });
};

/** Gives the account's card another product. A card that has the product already gives way. */
export const changeAccountCard = async (financialAccountId: string, offerId: string) => {
  const { ofAccount, ofOffer } = await readCards(financialAccountId, offerId);
  const [own] = ofAccount;
  for (const { id } of ofOffer) if (id !== own?.id) await remove(id);
  const input = { financialAccountId, marketplaceOfferId: offerId };
  if (own) await update({ ...input, userWalletCardId: own.id });
  else await add(input);
};

/** The card stays in the wallet, without its account. */
export const detachAccountCard = async (financialAccountId: string) => {
  for (const { id, offer } of (await readCards(financialAccountId)).ofAccount) {
    await update({ userWalletCardId: id, financialAccountId: null, marketplaceOfferId: offer?.id });
  }
};
