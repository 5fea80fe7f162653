import { makeVar } from '@apollo/client';
import type { UserFinancialAccountSubcategory } from 'net-worth-cache';
import type { UserFinancialAccountCategory } from '@/constants/accounts';

/** The product that a credit card account is. */
interface WalletCardOffer {
  id: string;
  displayName?: string | null;
  image?: { source?: string | null } | null;
  /** The card in the member's wallet that has this product already. */
  _walletCard?: { id: string } | null;
}

export interface AccountFormData {
  readonly name?: string;
  /** Dollars, with the server's sign: what is owed is positive. */
  readonly balance?: number;
  readonly category?: UserFinancialAccountCategory;
  readonly subcategory?: UserFinancialAccountSubcategory;
  readonly walletCardOffer?: WalletCardOffer;
}

interface SharedFormData extends AccountFormData {
  /** Whose it is: a link may open a second form over the first. */
  readonly owner?: symbol;
}

/**
 * How the screens that choose something for an account tell its form. What is typed there never comes back here. It is
 * empty before a flow has begun, and after it has ended.
 */
export const userFinancialAccountFormDataVar = makeVar<SharedFormData>({});
