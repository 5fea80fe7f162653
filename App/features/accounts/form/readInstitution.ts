import { getApolloClient } from '@/graphql/client';
import { GetFinancialPortalMarketplaceLogoUrlByFinancialAccountIdUpdateScreenDocument as CachedAccountDocument } from '@/graphql/generated/operations';

/** What the cache knows of an account's institution. */
export const readInstitution = (financialAccountId: string) =>
  getApolloClient().readQuery({ query: CachedAccountDocument, variables: { financialAccountId } })
    ?._financialAccountById?.financialPortal?.marketplaceInstitution;
