/*
 * Resolvers for a member's wallet, read and changed in two ways over the one array
 * `member.wallet`. The wallet roots address a single card by its own `id`, while the reported-card
 * roots address a product by `legacyId` and pass over cards without one. Input goes through
 * `toFacts` before it is stored, and `show` looks up account and offer again at each read.
 */
import { toCardOffer, toRewardsCard } from '../../catalog/creditCardOffers';
import { findCard } from '../../catalog/creditCards';
import type { Member } from '../../members/member';
import { recommendCards } from '../../members/recommendedCards';
import { createWalletCard, type WalletCard } from '../../members/wallet';
import { failure } from '../failure';
import { showAccount } from '../linkedAccounts';

interface CardInput {
  /**
   * Not stored itself: `toFacts` looks the card up and keeps its `legacyId`, or null if no card is
   * found.
   */
  marketplaceOfferId?: string | null;
  financialAccountId?: string | null;
}

/** Only the fields that were given: null clears one, a missing one keeps its value. */
const toFacts = (input: CardInput): Partial<WalletCard> => ({
  ...('marketplaceOfferId' in input && { legacyId: findCard(input.marketplaceOfferId)?.legacyId ?? null }),
  ...('financialAccountId' in input && { accountId: input.financialAccountId ?? null }),
});

const show = (member: Member, card: WalletCard) => {
  // A card whose account is no longer among the member's accounts still shows, with
  // `financialAccount` null.
  const account = member.money.accounts.find(({ id }) => id === card.accountId);
  const offer = findCard(card.legacyId);
  return {
    id: card.id,
    financialAccount: account ? showAccount(member, account) : null,
    offer: offer ? toCardOffer(offer, member) : null,
  };
};

/** Reported cards are those of the wallet whose product is known. */
const reportedCards = (_: object, member: Member) => ({
  cards: member.wallet.flatMap(({ legacyId }) => {
    const card = findCard(legacyId);
    return card ? toRewardsCard(card, member) : [];
  }),
});

export const walletRoots = {
  userWalletCards: (_: object, member: Member) => ({ cards: member.wallet.map((card) => show(member, card)) }),
  addUserWalletCard: ({ input }: { input: CardInput }, member: Member) => {
    const card = createWalletCard(toFacts(input));
    member.wallet.push(card);
    return { card: show(member, card) };
  },
  updateUserWalletCard: ({ input }: { input: CardInput & { userWalletCardId: string } }, member: Member) => {
    const card = member.wallet.find(({ id }) => id === input.userWalletCardId);
    if (!card) throw failure('wallet card not found', { status: 404 });
    // `Object.assign` changes the card inside the wallet, so nothing has to be put back. Fields
    // that `toFacts` leaves out stay as they were.
    return { card: show(member, Object.assign(card, toFacts(input))) };
  },
  removeUserWalletCard: ({ id }: { id: string }, member: Member) => {
    member.wallet = member.wallet.filter((card) => card.id !== id);
    return { success: true };
  },

  userReportedCreditCards: reportedCards,
  // The list replaces the known products. With products 5, 7 and null in the wallet and 7 and 9
  // reported, 5 goes, 7 and null stay with their ids and accounts, and 9 is created.
  setUserReportedCreditCards: ({ cards }: { cards: { cardId: number }[] }, member: Member) => {
    const reported = new Set(cards.map(({ cardId }) => cardId));
    const kept = member.wallet.filter(({ legacyId }) => legacyId === null || reported.has(legacyId));
    // Must run after the filter above, which still needs the full set. What remains in it
    // afterwards is new to the wallet.
    for (const { legacyId } of kept) if (legacyId !== null) reported.delete(legacyId);
    member.wallet = [...kept, ...[...reported].map((legacyId) => createWalletCard({ legacyId }))];
    return reportedCards({}, member);
  },
  removeUserReportedCreditCard: ({ cardId }: { cardId: number }, member: Member) => {
    // Takes out every card of that product; cards with a null `legacyId` never match a number and
    // stay.
    member.wallet = member.wallet.filter(({ legacyId }) => legacyId !== cardId);
    return { cardId };
  },
  recommendedRewardsCreditCards: ({ input }: { input?: { recommendationType: string } | null }, member: Member) => {
    const type = input?.recommendationType ?? 'ALL';
    return {
      cards: recommendCards(member)
        .filter(({ kind }) => type === 'ALL' || type === kind)
        .map(({ kind, card, details }) => ({
          recommendationType: kind,
          recommendationDetails: details,
          rewardsCreditCard: toRewardsCard(card, member),
        })),
    };
  },
};
