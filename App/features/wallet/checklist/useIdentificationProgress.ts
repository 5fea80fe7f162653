import { useGetMyWalletIdentificationDataQuery } from '@/graphql/generated/hooks';
import type { GetMyWalletIdentificationDataQuery } from '@/graphql/generated/operations';
import { t } from '@/i18n';

/** Only an identified account has `_walletCard`. */
export type CardAccount = GetMyWalletIdentificationDataQuery['_identifiedCreditCardAccounts'][number];

/** How far the member is with telling us their cards. An account whose card they didn't find is not counted. */
export const useIdentificationProgress = () => {
  // A product that the card search has brought lacks its medium picture.
  const { data } = useGetMyWalletIdentificationDataQuery({ returnPartialData: true });
  const unreported: CardAccount[] = data?._unreportedCreditCardAccounts ?? [];
  const identified = data?._identifiedCreditCardAccounts ?? [];
  const accounts = [...unreported, ...identified];
  const counts = { numLinkedAccounts: identified.length, totalAccounts: accounts.length };

  return {
    unreported,
    identified,
    accounts,
    progress: accounts.length > 0 ? (identified.length / accounts.length) * 100 : 0,
    progressText: t('myWalletHomeLinkedAccountsProgress', counts),
  };
};
