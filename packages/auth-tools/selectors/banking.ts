import type { IdentityState } from '../reducers';

/** Offers of banks, as rows. */
export const selectBestSavingsAccounts = (identity: IdentityState) => identity.banking.bestSavingsAccounts;
export const selectBanks = (identity: IdentityState) => identity.banking.banks;
