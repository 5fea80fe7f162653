/*
 * Ties an account to a card in the member's wallet, or unties it. Both functions first look up the
 * account's present card in the Apollo cache, and that decides what is sent: a change to that
 * card, a new card or nothing. An add or update that brings no card back is thrown as an error.
 */
import { getApolloClient } from '@/graphql/client';
import {
  AddUserWalletCardDocument,
  GetFinancialPortalMarketplaceLogoUrlByFinancialAccountIdUpdateScreenDocument as CachedAccountDocument,
  RemoveCardFromUserWalletDocument,
  UpdateUserWalletCardDocument,
} from '@/graphql/generated/operations';
import type { UpdateUserWalletCardInput } from '@/graphql/generated/schema';
import type { WalletCardOffer } from '../flows/userFinancialAccountFormDataVar';

/** What the cache knows of an account's institution and wallet card. */
export const readCachedAccount = (financialAccountId: string) =>
  getApolloClient().readQuery({ query: CachedAccountDocument, variables: { financialAccountId } })
    ?._financialAccountById;

const updateCard = async (input: UpdateUserWalletCardInput) => {
  const { data } = await getApolloClient().mutate({ mutation: UpdateUserWalletCardDocument, variables: { input } });
  if (!data?.updateUserWalletCard?.card) throw new Error('The wallet card was not changed');
};

/** Makes an account a card of this product. A card that has the product already gives way. */
export const saveWalletCard = async (financialAccountId: string, offer: WalletCardOffer) => {
  const client = getApolloClient();
  // readQuery gives null unless the cache holds the whole query, and the account is then treated
  // as having no card.
  const ownCard = readCachedAccount(financialAccountId)?._walletCard;
  const input = { financialAccountId, marketplaceOfferId: offer.id };

  // The account's own card is spared, since it is updated below. If the account has card A and the
  // product is on card B, B is removed and A takes the product.
  if (offer._walletCard && offer._walletCard.id !== ownCard?.id) {
    await client.mutate({ mutation: RemoveCardFromUserWalletDocument, variables: { id: offer._walletCard.id } });
  }
  if (ownCard) return updateCard({ ...input, userWalletCardId: ownCard.id });
  const { data } = await client.mutate({ mutation: AddUserWalletCardDocument, variables: { input } });
  if (!data?.addUserWalletCard?.card) throw new Error('The wallet card was not added');
};

/** The card stays in the wallet, without its account. */
export const detachWalletCard = async (financialAccountId: string) => {
  const card = readCachedAccount(financialAccountId)?._walletCard;
  // A null account id unties the card, and its present product is sent along. Without a cached
  // card nothing is sent.
  if (card)
    await updateCard({ userWalletCardId: card.id, financialAccountId: null, marketplaceOfferId: card.offer?.id });
};
