import { randomUUID } from 'node:crypto';
import type { Money } from './money';

/** A credit card that the member holds: which product it is, and which linked account belongs to it, if known. */
export interface WalletCard {
  id: string;
  /** The offer's number in the catalogue. */
  legacyId: number | null;
  accountId: string | null;
}

export const createWalletCard = (facts: Partial<WalletCard>): WalletCard => ({
  id: randomUUID(),
  legacyId: null,
  accountId: null,
  ...facts,
});

/** Two cards that are known, one with its account; the other linked ones are left for the member to identify. */
export const createSettledWallet = ({ accounts }: Money): WalletCard[] => [
  createWalletCard({ legacyId: 101, accountId: accounts.find(({ name }) => name === 'Harbor Cash Back')?.id }),
  createWalletCard({ legacyId: 114 }),
];
