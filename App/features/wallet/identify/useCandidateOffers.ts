import { useState } from 'react';
import {
  useGetCreditCardOffersForInstitutionQuery,
  useGetWalletCardsWithoutFinancialAccountQuery,
} from '@/graphql/generated/hooks';

/** A card product that an account may be. */
export interface CandidateOffer {
  id: string;
  displayName?: string | null;
  image?: { source?: string | null } | null;
  analyticsProps?: { institutionId?: string | null; productId?: string | null } | null;
  /** The card in the member's wallet that has this product already. */
  _walletCard?: { id: string } | null;
}

export interface IdentifiableAccount {
  id: string;
  name?: string | null;
  mask?: string | null;
  /** An account that the member entered by hand has none. */
  financialPortal?: { marketplaceInstitution?: { id: string; name?: string | null } | null } | null;
  _walletCard?: { id: string; offer?: CandidateOffer | null } | null;
}

/** The cards that an account may be: the member's own that have no account, and those that its institution issues. */
export const useCandidateOffers = (account: IdentifiableAccount) => {
  const currentOffer = account._walletCard?.offer;
  const institutionId = account.financialPortal?.marketplaceInstitution?.id;

  // A product that the card search has brought lacks its medium picture.
  const wallet = useGetWalletCardsWithoutFinancialAccountQuery({ returnPartialData: true });
  const institution = useGetCreditCardOffersForInstitutionQuery({
    variables: { accountAggregationInstitutionId: institutionId ?? '' },
    skip: !institutionId,
    notifyOnNetworkStatusChange: true,
  });

  const looseOffers = wallet.data?._unidentifiedWalletCards?.flatMap(({ offer }) => (offer?.id ? [offer] : [])) ?? [];
  // Fixed once: a row must not vanish under the member's finger when saving gives its card an account.
  const [ownOffers, setOwnOffers] = useState<CandidateOffer[]>();
  if (!ownOffers && !wallet.loading) setOwnOffers(currentOffer ? [currentOffer, ...looseOffers] : looseOffers);

  const issued = institution.data?.creditCardOffersForAccountAggregationInstitution?.offers;
  const institutionOffers: CandidateOffer[] = issued?.filter(({ id }) => id !== currentOffer?.id) ?? [];
  // A request that failed doesn't say that there are no cards.
  const isSettled = !wallet.loading && !institution.loading && !institution.error;

  return {
    ownOffers: ownOffers ?? [],
    institutionOffers,
    isLoading: institution.loading && institutionOffers.length === 0,
    /** Only after a failure. */
    retry: institution.error && !issued ? institution.refetch : undefined,
    hasNoMatch: isSettled && institutionOffers.length + looseOffers.length === 0,
  };
};
