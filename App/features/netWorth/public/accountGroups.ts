import type { ProviderType } from 'auth-tools/constants';
import type { YodleeAccount } from 'auth-tools/types';
import type { RealAsset } from 'net-worth/types';
import type {
  GetAccountsListDataQuery,
  NetWorthAccountAndBreakdownAccountFieldsFragment,
} from '@/graphql/generated/operations';
import type { LinkingOpportunity } from './linkingOpportunities';

/** Its balance is in cents. */
export type ListedAccount = NetWorthAccountAndBreakdownAccountFieldsFragment;
/** An account of the aggregation profile. Its balance is in dollars. */
export type LegacyAccount = YodleeAccount & { isHiddenFromNetWorth?: boolean };
/** An institution that has brought no account yet. */
export type PendingPortal = GetAccountsListDataQuery['financialPortalsWithoutAccounts'][number];

/** One section of the accounts list. */
export interface AccountGroup {
  groupTitle: string;
  /** "PROPERTY" holds real assets, every other type accounts. */
  type: string;
  accounts: readonly (ListedAccount | LegacyAccount | RealAsset)[];
  providerType?: ProviderType;
  /** The link of a group without accounts. */
  linkText?: string;
  /** The link under the accounts; none without it. */
  linkAnotherAccountText?: string;
  linkingOpportunities?: readonly LinkingOpportunity[];
  /** Dollars. */
  balanceSum?: number | null;
  isNegativeBalanceSum?: boolean;
}

/** What the member wants to link: something for a group, or a pending portal anew. */
export interface LinkRequest {
  providerType?: ProviderType;
  sectionName?: string;
  type?: string;
  financialPortal?: PendingPortal;
  marketplaceInstitution?: PendingPortal['marketplaceInstitution'];
}

export interface ImpressionNames {
  eventType: string;
  entityName: string;
  selfReportedEntityName?: string;
}

/** What isn't named here sends no impression. */
export type AccountsListAnalyticsConfig = Partial<
  Record<
    'accountRowImpression' | 'sectionHeaderImpression' | 'sectionFooterImpression' | 'providerRowImpression',
    ImpressionNames
  >
>;
