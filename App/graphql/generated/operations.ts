// Generated from App/graphql/**/*.graphql by `npm run codegen`: never edit.
import type * as Types from './schema';
export type * from './schema';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
import { gql } from '../wrappers/gql';
export type GetFinancialDataProfileForUserQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetFinancialDataProfileForUserQuery = { __typename?: 'Query', financialAccounts?: { __typename?: 'GetFinancialAccountsResponse', accounts: Array<{ __typename?: 'FinancialAccount', autoRefreshRequired?: boolean | null, balance?: number | null, createdAt?: string | null, currency?: string | null, extra?: unknown | null, iavVerified?: boolean | null, id: string, isHidden: boolean, lastSyncedAt?: string | null, mask?: string | null, name: string, primarySource?: Types.FinancialDataSource | null, status?: Types.FinancialAccountStatus | null, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, transactionsSyncedAt?: string | null, type: Types.FinancialAccountType, updatedAt?: string | null, verificationState?: string | null, financialPortal?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, createdAt?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, id: string, identityId?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, updatedAt?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null }> } | null, linkedFinancialPortals?: { __typename?: 'GetPortalsResponse', portals: Array<{ __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, isRefreshing?: boolean | null, lastRefreshedAt?: string | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, logoUrl?: string | null, iavEnabled?: boolean | null, iavAdminDeactivated?: boolean | null, externalId?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null } | null }> } | null, financialAccountTypeSums?: { __typename?: 'FinancialAccountTypeSumsResponse', assets?: number | null, banks?: number | null, bills?: number | null, creditCards?: number | null, debts?: number | null, investments?: number | null, loans?: number | null, other?: number | null } | null };

export type GetFinancialAccountsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetFinancialAccountsQuery = { __typename?: 'Query', financialAccounts?: { __typename?: 'GetFinancialAccountsResponse', accounts: Array<{ __typename?: 'FinancialAccount', autoRefreshRequired?: boolean | null, balance?: number | null, createdAt?: string | null, currency?: string | null, extra?: unknown | null, iavVerified?: boolean | null, id: string, isHidden: boolean, lastSyncedAt?: string | null, mask?: string | null, name: string, primarySource?: Types.FinancialDataSource | null, status?: Types.FinancialAccountStatus | null, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, transactionsSyncedAt?: string | null, type: Types.FinancialAccountType, updatedAt?: string | null, verificationState?: string | null, financialPortal?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, createdAt?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, id: string, identityId?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, updatedAt?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null }> } | null };

export type GetFinancialAccountsByPortalQueryVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialAccountsByPortalQuery = { __typename?: 'Query', financialAccountsByPortal?: { __typename?: 'GetFinancialAccountsResponse', accounts: Array<{ __typename?: 'FinancialAccount', autoRefreshRequired?: boolean | null, balance?: number | null, createdAt?: string | null, currency?: string | null, extra?: unknown | null, iavVerified?: boolean | null, id: string, isHidden: boolean, lastSyncedAt?: string | null, mask?: string | null, name: string, primarySource?: Types.FinancialDataSource | null, status?: Types.FinancialAccountStatus | null, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, transactionsSyncedAt?: string | null, type: Types.FinancialAccountType, updatedAt?: string | null, verificationState?: string | null, financialPortal?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, createdAt?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, id: string, identityId?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, updatedAt?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null }> } | null };

export type GetFinancialAccountByIdQueryVariables = Types.Exact<{
  financialAccountId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialAccountByIdQuery = { __typename?: 'Query', financialAccountById?: { __typename?: 'FinancialAccount', id: string, name: string, balance?: number | null, status?: Types.FinancialAccountStatus | null, lastSyncedAt?: string | null, mask?: string | null, type: Types.FinancialAccountType, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, isHidden: boolean, extra?: unknown | null, _walletCardState: Types.WalletCardState, primarySource?: Types.FinancialDataSource | null, updatedAt?: string | null, _walletCard?: { __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, legacyId: number, image?: { __typename?: 'EntityPlacementImage', source?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null } | null } | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, isAutoRefreshing?: boolean | null, errorMessage?: Types.FinancialPortalErrorMessage | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, logoUrl?: string | null, loginUrl?: string | null } | null } | null } | null };

export type GetSelfReportedFinancialAccountDetailsByIdQueryVariables = Types.Exact<{
  financialAccountId: Types.Scalars['ID']['input'];
}>;


export type GetSelfReportedFinancialAccountDetailsByIdQuery = { __typename?: 'Query', financialAccountById?: { __typename?: 'FinancialAccount', autoRefreshRequired?: boolean | null, balance?: number | null, createdAt?: string | null, currency?: string | null, extra?: unknown | null, iavVerified?: boolean | null, id: string, isHidden: boolean, lastSyncedAt?: string | null, mask?: string | null, name: string, primarySource?: Types.FinancialDataSource | null, status?: Types.FinancialAccountStatus | null, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, transactionsSyncedAt?: string | null, type: Types.FinancialAccountType, updatedAt?: string | null, verificationState?: string | null, _walletCard?: { __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, legacyId: number, image?: { __typename?: 'EntityPlacementImage', source?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null } | null } | null, financialPortal?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, createdAt?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, id: string, identityId?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, updatedAt?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null } | null };

export type GetFinancialPortalMarketplaceLogoUrlByFinancialAccountIdUpdateScreenQueryVariables = Types.Exact<{
  financialAccountId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialPortalMarketplaceLogoUrlByFinancialAccountIdUpdateScreenQuery = { __typename?: 'Query', _financialAccountById?: { __typename?: 'FinancialAccount', id: string, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', logoUrl?: string | null } | null } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, legacyId: number, image?: { __typename?: 'EntityPlacementImage', source?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null } | null } | null } | null };

export type UpdateFinancialAccountVisibilityMutationVariables = Types.Exact<{
  financialAccountId: Types.Scalars['ID']['input'];
  isHidden: Types.Scalars['Boolean']['input'];
}>;


export type UpdateFinancialAccountVisibilityMutation = { __typename?: 'Mutation', updateFinancialAccountVisibility?: { __typename?: 'FinancialAccount', id: string, isHidden: boolean } | null };

export type GetManualTransactionAccountQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetManualTransactionAccountQuery = { __typename?: 'Query', manualTransactionAccount?: { __typename?: 'FinancialAccount', id: string } | null };

export type CreateManualTransactionAccountMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type CreateManualTransactionAccountMutation = { __typename?: 'Mutation', createManualTransactionAccount?: { __typename?: 'FinancialAccountResponse', financialAccount?: { __typename?: 'FinancialAccount', id: string } | null } | null };

export type AddUserFinancialAccountUpdateFinancialAccountScreenMutationVariables = Types.Exact<{
  balance: Types.Scalars['BigInt']['input'];
  name: Types.Scalars['String']['input'];
  subtype: Types.FinancialAccountSubtype;
  subtypeDetails: Types.Scalars['String']['input'];
  type: Types.FinancialAccountType;
}>;


export type AddUserFinancialAccountUpdateFinancialAccountScreenMutation = { __typename?: 'Mutation', createUserFinancialAccount?: { __typename?: 'FinancialAccountResponse', financialAccount?: { __typename?: 'FinancialAccount', autoRefreshRequired?: boolean | null, balance?: number | null, createdAt?: string | null, currency?: string | null, extra?: unknown | null, iavVerified?: boolean | null, id: string, isHidden: boolean, lastSyncedAt?: string | null, mask?: string | null, name: string, primarySource?: Types.FinancialDataSource | null, status?: Types.FinancialAccountStatus | null, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, transactionsSyncedAt?: string | null, type: Types.FinancialAccountType, updatedAt?: string | null, verificationState?: string | null, financialPortal?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, createdAt?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, id: string, identityId?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, updatedAt?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null } | null } | null };

export type EditUserFinancialAccountUpdateFinancialAccountScreenMutationVariables = Types.Exact<{
  balance?: Types.InputMaybe<Types.Scalars['BigInt']['input']>;
  financialAccountId: Types.Scalars['ID']['input'];
  name?: Types.InputMaybe<Types.Scalars['String']['input']>;
  subtype?: Types.InputMaybe<Types.FinancialAccountSubtype>;
  subtypeDetails?: Types.InputMaybe<Types.Scalars['String']['input']>;
  type?: Types.InputMaybe<Types.FinancialAccountType>;
}>;


export type EditUserFinancialAccountUpdateFinancialAccountScreenMutation = { __typename?: 'Mutation', updateUserFinancialAccount?: { __typename?: 'FinancialAccountResponse', financialAccount?: { __typename?: 'FinancialAccount', autoRefreshRequired?: boolean | null, balance?: number | null, createdAt?: string | null, currency?: string | null, extra?: unknown | null, iavVerified?: boolean | null, id: string, isHidden: boolean, lastSyncedAt?: string | null, mask?: string | null, name: string, primarySource?: Types.FinancialDataSource | null, status?: Types.FinancialAccountStatus | null, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, transactionsSyncedAt?: string | null, type: Types.FinancialAccountType, updatedAt?: string | null, verificationState?: string | null, financialPortal?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, createdAt?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, id: string, identityId?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, updatedAt?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null } | null } | null };

export type DeleteSelfReportedFinancialAccountDetailsScreenMutationVariables = Types.Exact<{
  financialAccountId: Types.Scalars['ID']['input'];
}>;


export type DeleteSelfReportedFinancialAccountDetailsScreenMutation = { __typename?: 'Mutation', deleteUserFinancialAccount?: { __typename?: 'SuccessResponse', success: boolean } | null };

export type FinancialAccountFragmentFragment = { __typename?: 'FinancialAccount', autoRefreshRequired?: boolean | null, balance?: number | null, createdAt?: string | null, currency?: string | null, extra?: unknown | null, iavVerified?: boolean | null, id: string, isHidden: boolean, lastSyncedAt?: string | null, mask?: string | null, name: string, primarySource?: Types.FinancialDataSource | null, status?: Types.FinancialAccountStatus | null, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, transactionsSyncedAt?: string | null, type: Types.FinancialAccountType, updatedAt?: string | null, verificationState?: string | null, financialPortal?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, createdAt?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, id: string, identityId?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, updatedAt?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null };

export type FinancialAccountsForUserFragmentFragment = { __typename?: 'Query', financialAccounts?: { __typename?: 'GetFinancialAccountsResponse', accounts: Array<{ __typename?: 'FinancialAccount', autoRefreshRequired?: boolean | null, balance?: number | null, createdAt?: string | null, currency?: string | null, extra?: unknown | null, iavVerified?: boolean | null, id: string, isHidden: boolean, lastSyncedAt?: string | null, mask?: string | null, name: string, primarySource?: Types.FinancialDataSource | null, status?: Types.FinancialAccountStatus | null, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, transactionsSyncedAt?: string | null, type: Types.FinancialAccountType, updatedAt?: string | null, verificationState?: string | null, financialPortal?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, createdAt?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, id: string, identityId?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, updatedAt?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null }> } | null };

export type FinancialAccountTypeSumsFragmentFragment = { __typename?: 'Query', financialAccountTypeSums?: { __typename?: 'FinancialAccountTypeSumsResponse', assets?: number | null, banks?: number | null, bills?: number | null, creditCards?: number | null, debts?: number | null, investments?: number | null, loans?: number | null, other?: number | null } | null };

export type PublishWrenMessagesMutationVariables = Types.Exact<{
  messages: Array<Types.WrenMessageInput> | Types.WrenMessageInput;
}>;


export type PublishWrenMessagesMutation = { __typename?: 'Mutation', publishMessages?: { __typename?: 'SuccessResponse', success: boolean } | null };

export type GetArticleQueryVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
}>;


export type GetArticleQuery = { __typename?: 'Query', article?: { __typename?: 'Article', advertiserDisclosureType?: string | null, articleType?: Types.ArticleTypeEnum | null, content?: string | null, displayDate?: string | null, hideAuthor?: boolean | null, id: string, isPublished?: boolean | null, layout?: Types.ArticleLayoutEnum | null, link?: string | null, pageTaxonomy?: unknown | null, pageTemplate?: string | null, pageType?: string | null, postTypeLabel?: string | null, showAdvertiserDisclosure?: boolean | null, showAuthorBox?: boolean | null, showEditorialDisclaimer?: boolean | null, slug?: string | null, status?: string | null, synopsis?: string | null, title?: string | null, type?: Types.PostTypeEnum | null, authors?: Array<{ __typename?: 'Author', name: string, link?: string | null, tagline?: string | null, avatarUrls?: Array<{ __typename?: 'AvatarUrl', url: string }> | null }> | null, featuredMedia?: { __typename?: 'MediaItem', mediaDetails?: { __typename?: 'MediaDetails', sizes?: Array<{ __typename?: 'MediaSize', sourceUrl: string }> | null } | null } | null } | null };

export type GetRewardsContentQueryVariables = Types.Exact<{
  cardNames: Array<Types.Scalars['String']['input']> | Types.Scalars['String']['input'];
  cardPrograms: Array<Types.Scalars['String']['input']> | Types.Scalars['String']['input'];
  sortDir?: Types.InputMaybe<Types.ContentSortDirection>;
  numResults?: Types.InputMaybe<Types.Scalars['Int']['input']>;
}>;


export type GetRewardsContentQuery = { __typename?: 'Query', rewardsContent?: { __typename?: 'RewardsContentResponse', total?: number | null, searchResults: Array<
      | { __typename?: 'ContentSearchResult', title?: string | null, slug?: string | null, date?: string | null, id: string, link?: string | null, featuredMedia?: { __typename?: 'MediaItem', sourceUrl?: string | null } | null, authors?: Array<{ __typename?: 'Author', name: string }> | null }
      | { __typename?: 'Article', title?: string | null, slug?: string | null, date?: string | null, id: string, link?: string | null, featuredMedia?: { __typename?: 'MediaItem', sourceUrl?: string | null } | null, authors?: Array<{ __typename?: 'Author', name: string }> | null }
      | { __typename?: 'Roundup', title?: string | null, slug?: string | null, date?: string | null, id: string, link?: string | null }
      | { __typename?: 'BccPageCard', title?: string | null, slug?: string | null, date?: string | null, id: string, link?: string | null }
    > } | null };

export type GetArticleFragment = { __typename?: 'Article', advertiserDisclosureType?: string | null, articleType?: Types.ArticleTypeEnum | null, content?: string | null, displayDate?: string | null, hideAuthor?: boolean | null, id: string, isPublished?: boolean | null, layout?: Types.ArticleLayoutEnum | null, link?: string | null, pageTaxonomy?: unknown | null, pageTemplate?: string | null, pageType?: string | null, postTypeLabel?: string | null, showAdvertiserDisclosure?: boolean | null, showAuthorBox?: boolean | null, showEditorialDisclaimer?: boolean | null, slug?: string | null, status?: string | null, synopsis?: string | null, title?: string | null, type?: Types.PostTypeEnum | null, authors?: Array<{ __typename?: 'Author', name: string, link?: string | null, tagline?: string | null, avatarUrls?: Array<{ __typename?: 'AvatarUrl', url: string }> | null }> | null, featuredMedia?: { __typename?: 'MediaItem', mediaDetails?: { __typename?: 'MediaDetails', sizes?: Array<{ __typename?: 'MediaSize', sourceUrl: string }> | null } | null } | null };

export type GetArticleAuthorFragment = { __typename?: 'Author', name: string, link?: string | null, tagline?: string | null, avatarUrls?: Array<{ __typename?: 'AvatarUrl', url: string }> | null };

type GetArticleMedia_ContentSearchResult_Fragment = { __typename?: 'ContentSearchResult', featuredMedia?: { __typename?: 'MediaItem', mediaDetails?: { __typename?: 'MediaDetails', sizes?: Array<{ __typename?: 'MediaSize', sourceUrl: string }> | null } | null } | null };

type GetArticleMedia_Article_Fragment = { __typename?: 'Article', featuredMedia?: { __typename?: 'MediaItem', mediaDetails?: { __typename?: 'MediaDetails', sizes?: Array<{ __typename?: 'MediaSize', sourceUrl: string }> | null } | null } | null };

export type GetArticleMediaFragment =
  | GetArticleMedia_ContentSearchResult_Fragment
  | GetArticleMedia_Article_Fragment
;

export type FetchCashFlowHistoryQueryVariables = Types.Exact<{
  currentDate: Types.Scalars['Date']['input'];
  numPreviousMonthsToInclude: Types.Scalars['Int']['input'];
}>;


export type FetchCashFlowHistoryQuery = { __typename?: 'Query', cashFlowHistoryBreakdown?: { __typename?: 'CashFlowHistoryBreakdownResponse', averageSavingsRemaining?: number | null, cashFlowHistoryBreakdown?: Array<{ __typename?: 'CashFlowHistoryMonth', date: string, spending?: number | null, earning?: number | null, estimatedIncome?: number | null, remaining?: number | null, upcomingBills?: number | null }> | null } | null };

export type GetCashFlowTopTakeawaysQueryVariables = Types.Exact<{
  currentDate: Types.Scalars['String']['input'];
}>;


export type GetCashFlowTopTakeawaysQuery = { __typename?: 'Query', cashFlowTopTakeaways?: Array<{ __typename?: 'CashFlowTopTakeaway', label?: string | null, body?: string | null, takeaway?: string | null, theme?: string | null, subtheme?: string | null, condition?: string | null, actions?: Array<{ __typename?: 'CashFlowTopTakeawayAction', name?: string | null, text?: string | null, target?: string | null, mobileTarget?: string | null, targetType?: string | null }> | null }> | null };

export type GetFinancialTransactionsSpendingAndEarningForMonthRangeQueryVariables = Types.Exact<{
  dateInStartMonth: Types.Scalars['Date']['input'];
  dateInEndMonth: Types.Scalars['Date']['input'];
  filter?: Types.InputMaybe<Types.FinancialTransactionsFilterInput>;
}>;


export type GetFinancialTransactionsSpendingAndEarningForMonthRangeQuery = { __typename?: 'Query', financialTransactionsSpendingAndEarningForMonthRange?: { __typename?: 'SpendingAndEarningForMonthRangeResponse', spendingAndEarningForMonthRange?: { __typename?: 'SpendingAndEarning', spending?: number | null, earning?: number | null } | null } | null };

export type GetFinancialTransactionsProjectionForMonthQueryVariables = Types.Exact<{
  dateInTargetMonth: Types.Scalars['Date']['input'];
}>;


export type GetFinancialTransactionsProjectionForMonthQuery = { __typename?: 'Query', financialTransactionsProjectionForMonth?: { __typename?: 'ProjectionForMonthResponse', earning?: number | null } | null };

export type GetFinancialTransactionsSpendingByDateForMonthQueryVariables = Types.Exact<{
  dateInTargetMonth: Types.Scalars['Date']['input'];
}>;


export type GetFinancialTransactionsSpendingByDateForMonthQuery = { __typename?: 'Query', financialTransactionsSpendingByDateForMonth?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', dayOfTheMonth: number, amount: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', dayOfTheMonth: number, amount: number }> } | null };

export type GetFinancialTransactionsSpendingByMonthQueryVariables = Types.Exact<{
  dateInTargetStartMonth: Types.Scalars['Date']['input'];
  dateInTargetEndMonth: Types.Scalars['Date']['input'];
  filter?: Types.InputMaybe<Types.FinancialTransactionsFilterInput>;
}>;


export type GetFinancialTransactionsSpendingByMonthQuery = { __typename?: 'Query', financialTransactionsSpendingByMonth?: { __typename?: 'SpendingByMonthResponse', spendingByMonth: Array<{ __typename?: 'SpendingInMonth', amount: number, date: string }> } | null };

export type GetFinancialTransactionsAverageSpendingByDayOfTheMonthQueryVariables = Types.Exact<{
  dateInTargetStartMonth: Types.Scalars['Date']['input'];
  dateInTargetEndMonth: Types.Scalars['Date']['input'];
}>;


export type GetFinancialTransactionsAverageSpendingByDayOfTheMonthQuery = { __typename?: 'Query', financialTransactionsAverageSpendingByDayOfTheMonth?: { __typename?: 'AverageSpendingByDayOfTheMonthResponse', averageSpendingByDayOfTheMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null };

export type GetFinancialTransactionsTopMerchantsBySpendingQueryVariables = Types.Exact<{
  dateInTargetStartMonth: Types.Scalars['Date']['input'];
  dateInTargetEndMonth: Types.Scalars['Date']['input'];
  pagination?: Types.InputMaybe<Types.AdvancedOffsetPaginationInput>;
}>;


export type GetFinancialTransactionsTopMerchantsBySpendingQuery = { __typename?: 'Query', financialTransactionsTopMerchantsBySpending?: { __typename?: 'TopMerchantsBySpendingResponse', topMerchantsBySpending: Array<{ __typename?: 'MerchantSpending', amount: number, merchantName: string }> } | null };

export type GetFinancialTransactionsTopCategoriesBySpendingQueryVariables = Types.Exact<{
  dateInTargetStartMonth: Types.Scalars['Date']['input'];
  dateInTargetEndMonth: Types.Scalars['Date']['input'];
}>;


export type GetFinancialTransactionsTopCategoriesBySpendingQuery = { __typename?: 'Query', financialTransactionsTopCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null };

export type GetCreditScoreActivationStatusQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetCreditScoreActivationStatusQuery = { __typename?: 'Query', creditScoreActivationStatus?: { __typename?: 'CreditScoreActivationStatusResponse', id: string, status: Types.MembershipFeatureActivationStatusEnum, blockedReason?: Types.CreditScoreBlockedReasonEnum | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null } | null };

export type TuAuthenticationStatusProfileQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type TuAuthenticationStatusProfileQuery = { __typename?: 'Query', tuAuthenticationStatusProfile?: { __typename?: 'CreditProfileAuthStatusProfile', status?: Types.CreditProfileAuthStatus | null, authenticatedAt?: string | null, activatedAt?: string | null, deactivatedAt?: string | null, reactivatedAt?: string | null, blockedAt?: string | null, hasThinFile?: boolean | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null, isDeceased?: boolean | null, notEnoughData?: boolean | null, numPullsInPast24Hours?: number | null, tuId?: string | null, previousStatus?: Types.CreditProfileAuthStatus | null, message?: string | null, description?: string | null, questions?: Array<{ __typename?: 'CreditProfileAuthQuestion', id: string, type?: string | null, text: string, sequence?: number | null, answers: Array<{ __typename?: 'CreditProfileAuthAnswer', id: string, text: string, sequence?: number | null }> }> | null } | null };

export type TuActivationFsmQueryQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type TuActivationFsmQueryQuery = { __typename?: 'Query', tuAuthenticationStatusProfile?: { __typename?: 'CreditProfileAuthStatusProfile', status?: Types.CreditProfileAuthStatus | null, authenticatedAt?: string | null, activatedAt?: string | null, deactivatedAt?: string | null, reactivatedAt?: string | null, blockedAt?: string | null, hasThinFile?: boolean | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null, isDeceased?: boolean | null, notEnoughData?: boolean | null, numPullsInPast24Hours?: number | null, tuId?: string | null, previousStatus?: Types.CreditProfileAuthStatus | null, message?: string | null, description?: string | null, questions?: Array<{ __typename?: 'CreditProfileAuthQuestion', id: string, type?: string | null, text: string, sequence?: number | null, answers: Array<{ __typename?: 'CreditProfileAuthAnswer', id: string, text: string, sequence?: number | null }> }> | null } | null, creditScoreActivationStatus?: { __typename?: 'CreditScoreActivationStatusResponse', id: string, status: Types.MembershipFeatureActivationStatusEnum, blockedReason?: Types.CreditScoreBlockedReasonEnum | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null } | null };

export type GetTuAuthenticationStatusProfileQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetTuAuthenticationStatusProfileQuery = { __typename?: 'Query', tuAuthenticationStatusProfile?: { __typename?: 'CreditProfileAuthStatusProfile', status?: Types.CreditProfileAuthStatus | null, authenticatedAt?: string | null, activatedAt?: string | null, deactivatedAt?: string | null, reactivatedAt?: string | null, blockedAt?: string | null, hasThinFile?: boolean | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null, isDeceased?: boolean | null, notEnoughData?: boolean | null, numPullsInPast24Hours?: number | null, tuId?: string | null, previousStatus?: Types.CreditProfileAuthStatus | null, message?: string | null, description?: string | null, questions?: Array<{ __typename?: 'CreditProfileAuthQuestion', id: string, type?: string | null, text: string, sequence?: number | null, answers: Array<{ __typename?: 'CreditProfileAuthAnswer', id: string, text: string, sequence?: number | null }> }> | null } | null };

export type GetTuAuthenticationStatusActivationQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetTuAuthenticationStatusActivationQuery = { __typename?: 'Query', tuAuthenticationStatusProfile?: { __typename?: 'CreditProfileAuthStatusProfile', status?: Types.CreditProfileAuthStatus | null } | null };

export type IsTuSmsVerificationRequiredQueryQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type IsTuSmsVerificationRequiredQueryQuery = { __typename?: 'Query', _isTuSmsVerificationRequired: boolean };

export type IsTuRateLimitedQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type IsTuRateLimitedQuery = { __typename?: 'Query', _isTuRateLimited: boolean };

export type IsTuDuplicateEmailQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type IsTuDuplicateEmailQuery = { __typename?: 'Query', _isTuDuplicateEmail: boolean, _tuDuplicateEmail?: string | null };

export type TuEnrollFailedQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type TuEnrollFailedQuery = { __typename?: 'Query', _tuEnrollFailed: boolean };

export type DerivedCreditScoreActivationStatusQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type DerivedCreditScoreActivationStatusQuery = { __typename?: 'Query', _isCreditScoreBlocked: boolean, _isCreditScoreActivated: boolean, _isCreditScorePending: boolean };

export type InitializeCreditProfileMutationVariables = Types.Exact<{
  customer: Types.CreditProfileAuthCustomerInput;
  trustSessionId?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type InitializeCreditProfileMutation = { __typename?: 'Mutation', initializeCreditProfile?: { __typename?: 'CreditProfileAuthStatusProfile', status?: Types.CreditProfileAuthStatus | null, authenticatedAt?: string | null, activatedAt?: string | null, deactivatedAt?: string | null, reactivatedAt?: string | null, blockedAt?: string | null, hasThinFile?: boolean | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null, isDeceased?: boolean | null, notEnoughData?: boolean | null, numPullsInPast24Hours?: number | null, tuId?: string | null, previousStatus?: Types.CreditProfileAuthStatus | null, message?: string | null, description?: string | null, questions?: Array<{ __typename?: 'CreditProfileAuthQuestion', id: string, type?: string | null, text: string, sequence?: number | null, answers: Array<{ __typename?: 'CreditProfileAuthAnswer', id: string, text: string, sequence?: number | null }> }> | null } | null };

export type AuthenticateCreditProfileMutationVariables = Types.Exact<{
  answers: Array<Types.CreditProfileAuthAnswerInput> | Types.CreditProfileAuthAnswerInput;
}>;


export type AuthenticateCreditProfileMutation = { __typename?: 'Mutation', authenticateCreditProfile?: { __typename?: 'TuCreditReportIdentityProfile', id?: string | null, inquiryDate?: string | null, safetyCheckPassed?: boolean | null, hasReportErrors?: boolean | null, isStale?: boolean | null, reportPulledAt?: string | null, reportPulledAtIterableDatetime?: string | null, nextReportPullAt?: string | null, vantageScore3?: number | null, vantageScore3Bucket?: Types.TuVantageScore3Buckets | null, vantageScore3Bin?: string | null, vantageScore3Bin7Days?: string | null, vantageScore3Bin28Days?: string | null, creditScorePopulationRank?: number | null, vantageScore3ChangeDirection7Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection28Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection?: Types.TuVantageScore3ChangeDirections | null, vantageScore3Delta?: number | null, vantageScore3Delta7Days?: number | null, vantageScore3Delta28Days?: number | null, vantageScore3DeltaBucket?: Types.TuVantageScore3DeltaBuckets | null, numAccounts?: number | null, numOpenAccounts?: number | null, numClosedAccounts?: number | null, numInquiries?: number | null, numRecentInquiries?: number | null, numDerogatoryAccounts?: number | null, numDelinquentAccounts?: number | null, numPublicRecords?: number | null, percentUtilization?: number | null, percentOnTimePayments?: number | null, sumAgeOfCredit?: number | null, sumAvailableCredit?: number | null, sumBalances?: number | null, sumMonthlyPayments?: number | null, percentUtilizationDelta?: number | null, percentOnTimePaymentsDelta?: number | null, sumAgeOfCreditDelta?: number | null, numOpenAccountsDelta?: number | null, sumRevolvingDebtBalances?: number | null, sumAssetBackedDebtBalances?: number | null, numCreditCardAccounts?: number | null, sumCreditCardBalances?: number | null, sumCreditCardLimits?: number | null, numStudentLoanAccounts?: number | null, sumStudentLoanBalances?: number | null, numAutoLoanAccounts?: number | null, sumAutoLoanBalances?: number | null, numPersonalLoanAccounts?: number | null, sumPersonalLoanBalances?: number | null, numMortgageAccounts?: number | null, sumMortgageBalances?: number | null, numOtherLoanAccounts?: number | null, sumOtherLoanBalances?: number | null, numHelocAccounts?: number | null, sumHelocBalances?: number | null, numUtilityAccounts?: number | null, sumUtilityBalances?: number | null, numOtherAccounts?: number | null, sumOtherBalances?: number | null, numMissedPayments?: number | null, vantageScore3DeltaSinceReg?: number | null, avgAgeOfCredit?: number | null, qhSumBalancesOpenRevolvingLineOfCredit?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit?: number | null, qhPercentUtilization?: number | null, qhNumMissedPaymentsRecent?: number | null, qhAvgAgeOfCreditOpenMonths?: number | null, qhSumBalancesOpen?: number | null, qhNumMissedPaymentsRecentBucket?: Types.TuCreditFactorBucket | null, qhPercentUtilizationBucket?: Types.TuCreditFactorBucket | null, qhAvgAgeOfCreditOpenBucket?: Types.TuCreditFactorBucket | null, qhNumOntimeAccounts?: number | null, qhPercentUtilization28Days?: number | null, qhNumOntimeAccounts28Days?: number | null, numAccounts28Days?: number | null, numDerogatoryAccounts28Days?: number | null, numOpenAccounts28Days?: number | null, numClosedAccounts28Days?: number | null, qhSumBalancesOpen28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit28Days?: number | null, numInquiries28Days?: number | null, qhAvgAgeOfCreditOpenMonths28Days?: number | null, qhPercentUtilizationDelta28Days?: number | null, qhNumOntimeAccountsDelta28Days?: number | null, numAccountsDelta28Days?: number | null, numDerogatoryAccountsDelta28Days?: number | null, numOpenAccountsDelta28Days?: number | null, numClosedAccountsDelta28Days?: number | null, qhSumBalancesOpenDelta28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCreditDelta28Days?: number | null, numInquiriesDelta28Days?: number | null, qhAvgAgeOfCreditOpenMonthsDelta28Days?: number | null, currentAddress?: { __typename?: 'TuAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null, longitude?: number | null, latitude?: number | null, isValidated?: boolean | null, validatedAt?: string | null, validatedBy?: string | null } | null, inquiries?: Array<{ __typename?: 'TuInquiry', subscriberName?: string | null, inquiryType?: string | null, bureau?: string | null, inquiredAt?: string | null, industry?: string | null, compositeKey: string }> | null, tradelines?: Array<{ __typename?: 'TuTradeline', accountType?: string | null, accountTypeSymbol?: string | null, accountSubtype?: string | null, accountSubtypeSymbol?: string | null, accountNumberLast4?: string | null, accountDesignator?: string | null, accountCondition?: string | null, openClosed?: Types.TuTradelineOpenClosed | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, highBalance?: number | null, dateReportedAt?: string | null, dateOpenedAt?: string | null, dateClosedAt?: string | null, dateVerifiedAt?: string | null, dateAccountStatus?: string | null, currentBalance?: number | null, creditorName?: string | null, bureau?: string | null, creditLimit?: number | null, disputeFlag?: string | null, payStatus?: string | null, payStatusDescription?: string | null, remark?: string | null, paymentFrequency?: string | null, worstPayStatus?: string | null, worstPayStatusSymbol?: string | null, amountPastDue?: number | null, collateral?: string | null, lastPaymentDate?: string | null, late30Count?: number | null, late60Count?: number | null, late90Count?: number | null, monthlyPayment?: number | null, monthsReviewed?: number | null, termMonths?: number | null, worstPayStatusCount?: number | null, payHistoryStatus?: string | null, payHistoryStartDate?: string | null, accountNumberHash?: string | null, creditType?: string | null, compositeKey: string, qhCreditLimitNormalized?: number | null, qhUtilizationPct?: number | null, qhDateOpenedAtNormalized?: string | null, qhMonthsOpened?: number | null, derogatoryTradelineReason?: string | null, payStatusSymbol?: string | null, qhPayStatusBucket?: string | null, qhLastMissedPaymentDate?: string | null, isIncludedInUtilization?: boolean | null, payHistoryBreakDown?: Array<{ __typename?: 'TuPayHistoryMonth', status: Types.CreditHistoryPayStatusCode, date: string }> | null }> | null, employers?: Array<{ __typename?: 'TuEmployer', name?: string | null, dateReportedAt?: string | null, dateUpdatedAt?: string | null }> | null, publicRecords?: Array<{ __typename?: 'TuPublicRecord', courtName?: string | null, filedAt?: string | null, referenceNumber?: string | null, subscriberCode?: string | null, bureau?: string | null, classification?: string | null, status?: string | null, type?: string | null }> | null } | null };

export type AuthenticateCreditProfileQuestionsMutationVariables = Types.Exact<{
  answers: Array<Types.CreditProfileAuthAnswerInput> | Types.CreditProfileAuthAnswerInput;
}>;


export type AuthenticateCreditProfileQuestionsMutation = { __typename?: 'Mutation', authenticateCreditProfileQuestions?:
    | { __typename?: 'TuCreditReportIdentityProfile', id?: string | null, inquiryDate?: string | null, safetyCheckPassed?: boolean | null, hasReportErrors?: boolean | null, isStale?: boolean | null, reportPulledAt?: string | null, reportPulledAtIterableDatetime?: string | null, nextReportPullAt?: string | null, vantageScore3?: number | null, vantageScore3Bucket?: Types.TuVantageScore3Buckets | null, vantageScore3Bin?: string | null, vantageScore3Bin7Days?: string | null, vantageScore3Bin28Days?: string | null, creditScorePopulationRank?: number | null, vantageScore3ChangeDirection7Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection28Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection?: Types.TuVantageScore3ChangeDirections | null, vantageScore3Delta?: number | null, vantageScore3Delta7Days?: number | null, vantageScore3Delta28Days?: number | null, vantageScore3DeltaBucket?: Types.TuVantageScore3DeltaBuckets | null, numAccounts?: number | null, numOpenAccounts?: number | null, numClosedAccounts?: number | null, numInquiries?: number | null, numRecentInquiries?: number | null, numDerogatoryAccounts?: number | null, numDelinquentAccounts?: number | null, numPublicRecords?: number | null, percentUtilization?: number | null, percentOnTimePayments?: number | null, sumAgeOfCredit?: number | null, sumAvailableCredit?: number | null, sumBalances?: number | null, sumMonthlyPayments?: number | null, percentUtilizationDelta?: number | null, percentOnTimePaymentsDelta?: number | null, sumAgeOfCreditDelta?: number | null, numOpenAccountsDelta?: number | null, sumRevolvingDebtBalances?: number | null, sumAssetBackedDebtBalances?: number | null, numCreditCardAccounts?: number | null, sumCreditCardBalances?: number | null, sumCreditCardLimits?: number | null, numStudentLoanAccounts?: number | null, sumStudentLoanBalances?: number | null, numAutoLoanAccounts?: number | null, sumAutoLoanBalances?: number | null, numPersonalLoanAccounts?: number | null, sumPersonalLoanBalances?: number | null, numMortgageAccounts?: number | null, sumMortgageBalances?: number | null, numOtherLoanAccounts?: number | null, sumOtherLoanBalances?: number | null, numHelocAccounts?: number | null, sumHelocBalances?: number | null, numUtilityAccounts?: number | null, sumUtilityBalances?: number | null, numOtherAccounts?: number | null, sumOtherBalances?: number | null, numMissedPayments?: number | null, vantageScore3DeltaSinceReg?: number | null, avgAgeOfCredit?: number | null, qhSumBalancesOpenRevolvingLineOfCredit?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit?: number | null, qhPercentUtilization?: number | null, qhNumMissedPaymentsRecent?: number | null, qhAvgAgeOfCreditOpenMonths?: number | null, qhSumBalancesOpen?: number | null, qhNumMissedPaymentsRecentBucket?: Types.TuCreditFactorBucket | null, qhPercentUtilizationBucket?: Types.TuCreditFactorBucket | null, qhAvgAgeOfCreditOpenBucket?: Types.TuCreditFactorBucket | null, qhNumOntimeAccounts?: number | null, qhPercentUtilization28Days?: number | null, qhNumOntimeAccounts28Days?: number | null, numAccounts28Days?: number | null, numDerogatoryAccounts28Days?: number | null, numOpenAccounts28Days?: number | null, numClosedAccounts28Days?: number | null, qhSumBalancesOpen28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit28Days?: number | null, numInquiries28Days?: number | null, qhAvgAgeOfCreditOpenMonths28Days?: number | null, qhPercentUtilizationDelta28Days?: number | null, qhNumOntimeAccountsDelta28Days?: number | null, numAccountsDelta28Days?: number | null, numDerogatoryAccountsDelta28Days?: number | null, numOpenAccountsDelta28Days?: number | null, numClosedAccountsDelta28Days?: number | null, qhSumBalancesOpenDelta28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCreditDelta28Days?: number | null, numInquiriesDelta28Days?: number | null, qhAvgAgeOfCreditOpenMonthsDelta28Days?: number | null, currentAddress?: { __typename?: 'TuAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null, longitude?: number | null, latitude?: number | null, isValidated?: boolean | null, validatedAt?: string | null, validatedBy?: string | null } | null, inquiries?: Array<{ __typename?: 'TuInquiry', subscriberName?: string | null, inquiryType?: string | null, bureau?: string | null, inquiredAt?: string | null, industry?: string | null, compositeKey: string }> | null, tradelines?: Array<{ __typename?: 'TuTradeline', accountType?: string | null, accountTypeSymbol?: string | null, accountSubtype?: string | null, accountSubtypeSymbol?: string | null, accountNumberLast4?: string | null, accountDesignator?: string | null, accountCondition?: string | null, openClosed?: Types.TuTradelineOpenClosed | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, highBalance?: number | null, dateReportedAt?: string | null, dateOpenedAt?: string | null, dateClosedAt?: string | null, dateVerifiedAt?: string | null, dateAccountStatus?: string | null, currentBalance?: number | null, creditorName?: string | null, bureau?: string | null, creditLimit?: number | null, disputeFlag?: string | null, payStatus?: string | null, payStatusDescription?: string | null, remark?: string | null, paymentFrequency?: string | null, worstPayStatus?: string | null, worstPayStatusSymbol?: string | null, amountPastDue?: number | null, collateral?: string | null, lastPaymentDate?: string | null, late30Count?: number | null, late60Count?: number | null, late90Count?: number | null, monthlyPayment?: number | null, monthsReviewed?: number | null, termMonths?: number | null, worstPayStatusCount?: number | null, payHistoryStatus?: string | null, payHistoryStartDate?: string | null, accountNumberHash?: string | null, creditType?: string | null, compositeKey: string, qhCreditLimitNormalized?: number | null, qhUtilizationPct?: number | null, qhDateOpenedAtNormalized?: string | null, qhMonthsOpened?: number | null, derogatoryTradelineReason?: string | null, payStatusSymbol?: string | null, qhPayStatusBucket?: string | null, qhLastMissedPaymentDate?: string | null, isIncludedInUtilization?: boolean | null, payHistoryBreakDown?: Array<{ __typename?: 'TuPayHistoryMonth', status: Types.CreditHistoryPayStatusCode, date: string }> | null }> | null, employers?: Array<{ __typename?: 'TuEmployer', name?: string | null, dateReportedAt?: string | null, dateUpdatedAt?: string | null }> | null, publicRecords?: Array<{ __typename?: 'TuPublicRecord', courtName?: string | null, filedAt?: string | null, referenceNumber?: string | null, subscriberCode?: string | null, bureau?: string | null, classification?: string | null, status?: string | null, type?: string | null }> | null }
    | { __typename?: 'CreditProfileAuthStatusProfile', status?: Types.CreditProfileAuthStatus | null, authenticatedAt?: string | null, activatedAt?: string | null, deactivatedAt?: string | null, reactivatedAt?: string | null, blockedAt?: string | null, hasThinFile?: boolean | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null, isDeceased?: boolean | null, notEnoughData?: boolean | null, numPullsInPast24Hours?: number | null, tuId?: string | null, previousStatus?: Types.CreditProfileAuthStatus | null, message?: string | null, description?: string | null, questions?: Array<{ __typename?: 'CreditProfileAuthQuestion', id: string, type?: string | null, text: string, sequence?: number | null, answers: Array<{ __typename?: 'CreditProfileAuthAnswer', id: string, text: string, sequence?: number | null }> }> | null }
   | null };

export type EnrollCreditProfileMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type EnrollCreditProfileMutation = { __typename?: 'Mutation', enrollCreditProfile?: { __typename?: 'TuCreditReportIdentityProfile', id?: string | null, inquiryDate?: string | null, safetyCheckPassed?: boolean | null, hasReportErrors?: boolean | null, isStale?: boolean | null, reportPulledAt?: string | null, reportPulledAtIterableDatetime?: string | null, nextReportPullAt?: string | null, vantageScore3?: number | null, vantageScore3Bucket?: Types.TuVantageScore3Buckets | null, vantageScore3Bin?: string | null, vantageScore3Bin7Days?: string | null, vantageScore3Bin28Days?: string | null, creditScorePopulationRank?: number | null, vantageScore3ChangeDirection7Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection28Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection?: Types.TuVantageScore3ChangeDirections | null, vantageScore3Delta?: number | null, vantageScore3Delta7Days?: number | null, vantageScore3Delta28Days?: number | null, vantageScore3DeltaBucket?: Types.TuVantageScore3DeltaBuckets | null, numAccounts?: number | null, numOpenAccounts?: number | null, numClosedAccounts?: number | null, numInquiries?: number | null, numRecentInquiries?: number | null, numDerogatoryAccounts?: number | null, numDelinquentAccounts?: number | null, numPublicRecords?: number | null, percentUtilization?: number | null, percentOnTimePayments?: number | null, sumAgeOfCredit?: number | null, sumAvailableCredit?: number | null, sumBalances?: number | null, sumMonthlyPayments?: number | null, percentUtilizationDelta?: number | null, percentOnTimePaymentsDelta?: number | null, sumAgeOfCreditDelta?: number | null, numOpenAccountsDelta?: number | null, sumRevolvingDebtBalances?: number | null, sumAssetBackedDebtBalances?: number | null, numCreditCardAccounts?: number | null, sumCreditCardBalances?: number | null, sumCreditCardLimits?: number | null, numStudentLoanAccounts?: number | null, sumStudentLoanBalances?: number | null, numAutoLoanAccounts?: number | null, sumAutoLoanBalances?: number | null, numPersonalLoanAccounts?: number | null, sumPersonalLoanBalances?: number | null, numMortgageAccounts?: number | null, sumMortgageBalances?: number | null, numOtherLoanAccounts?: number | null, sumOtherLoanBalances?: number | null, numHelocAccounts?: number | null, sumHelocBalances?: number | null, numUtilityAccounts?: number | null, sumUtilityBalances?: number | null, numOtherAccounts?: number | null, sumOtherBalances?: number | null, numMissedPayments?: number | null, vantageScore3DeltaSinceReg?: number | null, avgAgeOfCredit?: number | null, qhSumBalancesOpenRevolvingLineOfCredit?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit?: number | null, qhPercentUtilization?: number | null, qhNumMissedPaymentsRecent?: number | null, qhAvgAgeOfCreditOpenMonths?: number | null, qhSumBalancesOpen?: number | null, qhNumMissedPaymentsRecentBucket?: Types.TuCreditFactorBucket | null, qhPercentUtilizationBucket?: Types.TuCreditFactorBucket | null, qhAvgAgeOfCreditOpenBucket?: Types.TuCreditFactorBucket | null, qhNumOntimeAccounts?: number | null, qhPercentUtilization28Days?: number | null, qhNumOntimeAccounts28Days?: number | null, numAccounts28Days?: number | null, numDerogatoryAccounts28Days?: number | null, numOpenAccounts28Days?: number | null, numClosedAccounts28Days?: number | null, qhSumBalancesOpen28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit28Days?: number | null, numInquiries28Days?: number | null, qhAvgAgeOfCreditOpenMonths28Days?: number | null, qhPercentUtilizationDelta28Days?: number | null, qhNumOntimeAccountsDelta28Days?: number | null, numAccountsDelta28Days?: number | null, numDerogatoryAccountsDelta28Days?: number | null, numOpenAccountsDelta28Days?: number | null, numClosedAccountsDelta28Days?: number | null, qhSumBalancesOpenDelta28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCreditDelta28Days?: number | null, numInquiriesDelta28Days?: number | null, qhAvgAgeOfCreditOpenMonthsDelta28Days?: number | null, currentAddress?: { __typename?: 'TuAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null, longitude?: number | null, latitude?: number | null, isValidated?: boolean | null, validatedAt?: string | null, validatedBy?: string | null } | null, inquiries?: Array<{ __typename?: 'TuInquiry', subscriberName?: string | null, inquiryType?: string | null, bureau?: string | null, inquiredAt?: string | null, industry?: string | null, compositeKey: string }> | null, tradelines?: Array<{ __typename?: 'TuTradeline', accountType?: string | null, accountTypeSymbol?: string | null, accountSubtype?: string | null, accountSubtypeSymbol?: string | null, accountNumberLast4?: string | null, accountDesignator?: string | null, accountCondition?: string | null, openClosed?: Types.TuTradelineOpenClosed | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, highBalance?: number | null, dateReportedAt?: string | null, dateOpenedAt?: string | null, dateClosedAt?: string | null, dateVerifiedAt?: string | null, dateAccountStatus?: string | null, currentBalance?: number | null, creditorName?: string | null, bureau?: string | null, creditLimit?: number | null, disputeFlag?: string | null, payStatus?: string | null, payStatusDescription?: string | null, remark?: string | null, paymentFrequency?: string | null, worstPayStatus?: string | null, worstPayStatusSymbol?: string | null, amountPastDue?: number | null, collateral?: string | null, lastPaymentDate?: string | null, late30Count?: number | null, late60Count?: number | null, late90Count?: number | null, monthlyPayment?: number | null, monthsReviewed?: number | null, termMonths?: number | null, worstPayStatusCount?: number | null, payHistoryStatus?: string | null, payHistoryStartDate?: string | null, accountNumberHash?: string | null, creditType?: string | null, compositeKey: string, qhCreditLimitNormalized?: number | null, qhUtilizationPct?: number | null, qhDateOpenedAtNormalized?: string | null, qhMonthsOpened?: number | null, derogatoryTradelineReason?: string | null, payStatusSymbol?: string | null, qhPayStatusBucket?: string | null, qhLastMissedPaymentDate?: string | null, isIncludedInUtilization?: boolean | null, payHistoryBreakDown?: Array<{ __typename?: 'TuPayHistoryMonth', status: Types.CreditHistoryPayStatusCode, date: string }> | null }> | null, employers?: Array<{ __typename?: 'TuEmployer', name?: string | null, dateReportedAt?: string | null, dateUpdatedAt?: string | null }> | null, publicRecords?: Array<{ __typename?: 'TuPublicRecord', courtName?: string | null, filedAt?: string | null, referenceNumber?: string | null, subscriberCode?: string | null, bureau?: string | null, classification?: string | null, status?: string | null, type?: string | null }> | null } | null };

export type RefreshCreditProfileMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type RefreshCreditProfileMutation = { __typename?: 'Mutation', refreshCreditProfile?: { __typename?: 'TuCreditReportIdentityProfile', id?: string | null, inquiryDate?: string | null, safetyCheckPassed?: boolean | null, hasReportErrors?: boolean | null, isStale?: boolean | null, reportPulledAt?: string | null, reportPulledAtIterableDatetime?: string | null, nextReportPullAt?: string | null, vantageScore3?: number | null, vantageScore3Bucket?: Types.TuVantageScore3Buckets | null, vantageScore3Bin?: string | null, vantageScore3Bin7Days?: string | null, vantageScore3Bin28Days?: string | null, creditScorePopulationRank?: number | null, vantageScore3ChangeDirection7Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection28Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection?: Types.TuVantageScore3ChangeDirections | null, vantageScore3Delta?: number | null, vantageScore3Delta7Days?: number | null, vantageScore3Delta28Days?: number | null, vantageScore3DeltaBucket?: Types.TuVantageScore3DeltaBuckets | null, numAccounts?: number | null, numOpenAccounts?: number | null, numClosedAccounts?: number | null, numInquiries?: number | null, numRecentInquiries?: number | null, numDerogatoryAccounts?: number | null, numDelinquentAccounts?: number | null, numPublicRecords?: number | null, percentUtilization?: number | null, percentOnTimePayments?: number | null, sumAgeOfCredit?: number | null, sumAvailableCredit?: number | null, sumBalances?: number | null, sumMonthlyPayments?: number | null, percentUtilizationDelta?: number | null, percentOnTimePaymentsDelta?: number | null, sumAgeOfCreditDelta?: number | null, numOpenAccountsDelta?: number | null, sumRevolvingDebtBalances?: number | null, sumAssetBackedDebtBalances?: number | null, numCreditCardAccounts?: number | null, sumCreditCardBalances?: number | null, sumCreditCardLimits?: number | null, numStudentLoanAccounts?: number | null, sumStudentLoanBalances?: number | null, numAutoLoanAccounts?: number | null, sumAutoLoanBalances?: number | null, numPersonalLoanAccounts?: number | null, sumPersonalLoanBalances?: number | null, numMortgageAccounts?: number | null, sumMortgageBalances?: number | null, numOtherLoanAccounts?: number | null, sumOtherLoanBalances?: number | null, numHelocAccounts?: number | null, sumHelocBalances?: number | null, numUtilityAccounts?: number | null, sumUtilityBalances?: number | null, numOtherAccounts?: number | null, sumOtherBalances?: number | null, numMissedPayments?: number | null, vantageScore3DeltaSinceReg?: number | null, avgAgeOfCredit?: number | null, qhSumBalancesOpenRevolvingLineOfCredit?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit?: number | null, qhPercentUtilization?: number | null, qhNumMissedPaymentsRecent?: number | null, qhAvgAgeOfCreditOpenMonths?: number | null, qhSumBalancesOpen?: number | null, qhNumMissedPaymentsRecentBucket?: Types.TuCreditFactorBucket | null, qhPercentUtilizationBucket?: Types.TuCreditFactorBucket | null, qhAvgAgeOfCreditOpenBucket?: Types.TuCreditFactorBucket | null, qhNumOntimeAccounts?: number | null, qhPercentUtilization28Days?: number | null, qhNumOntimeAccounts28Days?: number | null, numAccounts28Days?: number | null, numDerogatoryAccounts28Days?: number | null, numOpenAccounts28Days?: number | null, numClosedAccounts28Days?: number | null, qhSumBalancesOpen28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit28Days?: number | null, numInquiries28Days?: number | null, qhAvgAgeOfCreditOpenMonths28Days?: number | null, qhPercentUtilizationDelta28Days?: number | null, qhNumOntimeAccountsDelta28Days?: number | null, numAccountsDelta28Days?: number | null, numDerogatoryAccountsDelta28Days?: number | null, numOpenAccountsDelta28Days?: number | null, numClosedAccountsDelta28Days?: number | null, qhSumBalancesOpenDelta28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCreditDelta28Days?: number | null, numInquiriesDelta28Days?: number | null, qhAvgAgeOfCreditOpenMonthsDelta28Days?: number | null, currentAddress?: { __typename?: 'TuAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null, longitude?: number | null, latitude?: number | null, isValidated?: boolean | null, validatedAt?: string | null, validatedBy?: string | null } | null, inquiries?: Array<{ __typename?: 'TuInquiry', subscriberName?: string | null, inquiryType?: string | null, bureau?: string | null, inquiredAt?: string | null, industry?: string | null, compositeKey: string }> | null, tradelines?: Array<{ __typename?: 'TuTradeline', accountType?: string | null, accountTypeSymbol?: string | null, accountSubtype?: string | null, accountSubtypeSymbol?: string | null, accountNumberLast4?: string | null, accountDesignator?: string | null, accountCondition?: string | null, openClosed?: Types.TuTradelineOpenClosed | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, highBalance?: number | null, dateReportedAt?: string | null, dateOpenedAt?: string | null, dateClosedAt?: string | null, dateVerifiedAt?: string | null, dateAccountStatus?: string | null, currentBalance?: number | null, creditorName?: string | null, bureau?: string | null, creditLimit?: number | null, disputeFlag?: string | null, payStatus?: string | null, payStatusDescription?: string | null, remark?: string | null, paymentFrequency?: string | null, worstPayStatus?: string | null, worstPayStatusSymbol?: string | null, amountPastDue?: number | null, collateral?: string | null, lastPaymentDate?: string | null, late30Count?: number | null, late60Count?: number | null, late90Count?: number | null, monthlyPayment?: number | null, monthsReviewed?: number | null, termMonths?: number | null, worstPayStatusCount?: number | null, payHistoryStatus?: string | null, payHistoryStartDate?: string | null, accountNumberHash?: string | null, creditType?: string | null, compositeKey: string, qhCreditLimitNormalized?: number | null, qhUtilizationPct?: number | null, qhDateOpenedAtNormalized?: string | null, qhMonthsOpened?: number | null, derogatoryTradelineReason?: string | null, payStatusSymbol?: string | null, qhPayStatusBucket?: string | null, qhLastMissedPaymentDate?: string | null, isIncludedInUtilization?: boolean | null, payHistoryBreakDown?: Array<{ __typename?: 'TuPayHistoryMonth', status: Types.CreditHistoryPayStatusCode, date: string }> | null }> | null, employers?: Array<{ __typename?: 'TuEmployer', name?: string | null, dateReportedAt?: string | null, dateUpdatedAt?: string | null }> | null, publicRecords?: Array<{ __typename?: 'TuPublicRecord', courtName?: string | null, filedAt?: string | null, referenceNumber?: string | null, subscriberCode?: string | null, bureau?: string | null, classification?: string | null, status?: string | null, type?: string | null }> | null } | null };

export type DeactivateCreditProfileMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type DeactivateCreditProfileMutation = { __typename?: 'Mutation', deactivateCreditProfile?: { __typename?: 'CreditProfileAuthStatusProfile', status?: Types.CreditProfileAuthStatus | null, authenticatedAt?: string | null, activatedAt?: string | null, deactivatedAt?: string | null, reactivatedAt?: string | null, blockedAt?: string | null, hasThinFile?: boolean | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null, isDeceased?: boolean | null, notEnoughData?: boolean | null, numPullsInPast24Hours?: number | null, tuId?: string | null, previousStatus?: Types.CreditProfileAuthStatus | null, message?: string | null, description?: string | null, questions?: Array<{ __typename?: 'CreditProfileAuthQuestion', id: string, type?: string | null, text: string, sequence?: number | null, answers: Array<{ __typename?: 'CreditProfileAuthAnswer', id: string, text: string, sequence?: number | null }> }> | null } | null };

export type TuAuthenticationStatusFieldsFragment = { __typename?: 'CreditProfileAuthStatusProfile', status?: Types.CreditProfileAuthStatus | null, authenticatedAt?: string | null, activatedAt?: string | null, deactivatedAt?: string | null, reactivatedAt?: string | null, blockedAt?: string | null, hasThinFile?: boolean | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null, isDeceased?: boolean | null, notEnoughData?: boolean | null, numPullsInPast24Hours?: number | null, tuId?: string | null, previousStatus?: Types.CreditProfileAuthStatus | null, message?: string | null, description?: string | null, questions?: Array<{ __typename?: 'CreditProfileAuthQuestion', id: string, type?: string | null, text: string, sequence?: number | null, answers: Array<{ __typename?: 'CreditProfileAuthAnswer', id: string, text: string, sequence?: number | null }> }> | null };

export type TuAuthenticationStatusProfileFragmentFragment = { __typename?: 'Query', tuAuthenticationStatusProfile?: { __typename?: 'CreditProfileAuthStatusProfile', status?: Types.CreditProfileAuthStatus | null, authenticatedAt?: string | null, activatedAt?: string | null, deactivatedAt?: string | null, reactivatedAt?: string | null, blockedAt?: string | null, hasThinFile?: boolean | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null, isDeceased?: boolean | null, notEnoughData?: boolean | null, numPullsInPast24Hours?: number | null, tuId?: string | null, previousStatus?: Types.CreditProfileAuthStatus | null, message?: string | null, description?: string | null, questions?: Array<{ __typename?: 'CreditProfileAuthQuestion', id: string, type?: string | null, text: string, sequence?: number | null, answers: Array<{ __typename?: 'CreditProfileAuthAnswer', id: string, text: string, sequence?: number | null }> }> | null } | null };

export type CreditScoreActivationStatusFragmentFragment = { __typename?: 'Query', creditScoreActivationStatus?: { __typename?: 'CreditScoreActivationStatusResponse', id: string, status: Types.MembershipFeatureActivationStatusEnum, blockedReason?: Types.CreditScoreBlockedReasonEnum | null, thinFileReason?: Types.CreditProfileAuthThinFileReason | null } | null };

export type TuCreditReportIdentityProfileFragmentFragment = { __typename?: 'TuCreditReportIdentityProfile', id?: string | null, inquiryDate?: string | null, safetyCheckPassed?: boolean | null, hasReportErrors?: boolean | null, isStale?: boolean | null, reportPulledAt?: string | null, reportPulledAtIterableDatetime?: string | null, nextReportPullAt?: string | null, vantageScore3?: number | null, vantageScore3Bucket?: Types.TuVantageScore3Buckets | null, vantageScore3Bin?: string | null, vantageScore3Bin7Days?: string | null, vantageScore3Bin28Days?: string | null, creditScorePopulationRank?: number | null, vantageScore3ChangeDirection7Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection28Days?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection?: Types.TuVantageScore3ChangeDirections | null, vantageScore3Delta?: number | null, vantageScore3Delta7Days?: number | null, vantageScore3Delta28Days?: number | null, vantageScore3DeltaBucket?: Types.TuVantageScore3DeltaBuckets | null, numAccounts?: number | null, numOpenAccounts?: number | null, numClosedAccounts?: number | null, numInquiries?: number | null, numRecentInquiries?: number | null, numDerogatoryAccounts?: number | null, numDelinquentAccounts?: number | null, numPublicRecords?: number | null, percentUtilization?: number | null, percentOnTimePayments?: number | null, sumAgeOfCredit?: number | null, sumAvailableCredit?: number | null, sumBalances?: number | null, sumMonthlyPayments?: number | null, percentUtilizationDelta?: number | null, percentOnTimePaymentsDelta?: number | null, sumAgeOfCreditDelta?: number | null, numOpenAccountsDelta?: number | null, sumRevolvingDebtBalances?: number | null, sumAssetBackedDebtBalances?: number | null, numCreditCardAccounts?: number | null, sumCreditCardBalances?: number | null, sumCreditCardLimits?: number | null, numStudentLoanAccounts?: number | null, sumStudentLoanBalances?: number | null, numAutoLoanAccounts?: number | null, sumAutoLoanBalances?: number | null, numPersonalLoanAccounts?: number | null, sumPersonalLoanBalances?: number | null, numMortgageAccounts?: number | null, sumMortgageBalances?: number | null, numOtherLoanAccounts?: number | null, sumOtherLoanBalances?: number | null, numHelocAccounts?: number | null, sumHelocBalances?: number | null, numUtilityAccounts?: number | null, sumUtilityBalances?: number | null, numOtherAccounts?: number | null, sumOtherBalances?: number | null, numMissedPayments?: number | null, vantageScore3DeltaSinceReg?: number | null, avgAgeOfCredit?: number | null, qhSumBalancesOpenRevolvingLineOfCredit?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit?: number | null, qhPercentUtilization?: number | null, qhNumMissedPaymentsRecent?: number | null, qhAvgAgeOfCreditOpenMonths?: number | null, qhSumBalancesOpen?: number | null, qhNumMissedPaymentsRecentBucket?: Types.TuCreditFactorBucket | null, qhPercentUtilizationBucket?: Types.TuCreditFactorBucket | null, qhAvgAgeOfCreditOpenBucket?: Types.TuCreditFactorBucket | null, qhNumOntimeAccounts?: number | null, qhPercentUtilization28Days?: number | null, qhNumOntimeAccounts28Days?: number | null, numAccounts28Days?: number | null, numDerogatoryAccounts28Days?: number | null, numOpenAccounts28Days?: number | null, numClosedAccounts28Days?: number | null, qhSumBalancesOpen28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCredit28Days?: number | null, numInquiries28Days?: number | null, qhAvgAgeOfCreditOpenMonths28Days?: number | null, qhPercentUtilizationDelta28Days?: number | null, qhNumOntimeAccountsDelta28Days?: number | null, numAccountsDelta28Days?: number | null, numDerogatoryAccountsDelta28Days?: number | null, numOpenAccountsDelta28Days?: number | null, numClosedAccountsDelta28Days?: number | null, qhSumBalancesOpenDelta28Days?: number | null, qhSumCreditLimitOpenRevolvingLineOfCreditDelta28Days?: number | null, numInquiriesDelta28Days?: number | null, qhAvgAgeOfCreditOpenMonthsDelta28Days?: number | null, currentAddress?: { __typename?: 'TuAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null, longitude?: number | null, latitude?: number | null, isValidated?: boolean | null, validatedAt?: string | null, validatedBy?: string | null } | null, inquiries?: Array<{ __typename?: 'TuInquiry', subscriberName?: string | null, inquiryType?: string | null, bureau?: string | null, inquiredAt?: string | null, industry?: string | null, compositeKey: string }> | null, tradelines?: Array<{ __typename?: 'TuTradeline', accountType?: string | null, accountTypeSymbol?: string | null, accountSubtype?: string | null, accountSubtypeSymbol?: string | null, accountNumberLast4?: string | null, accountDesignator?: string | null, accountCondition?: string | null, openClosed?: Types.TuTradelineOpenClosed | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, highBalance?: number | null, dateReportedAt?: string | null, dateOpenedAt?: string | null, dateClosedAt?: string | null, dateVerifiedAt?: string | null, dateAccountStatus?: string | null, currentBalance?: number | null, creditorName?: string | null, bureau?: string | null, creditLimit?: number | null, disputeFlag?: string | null, payStatus?: string | null, payStatusDescription?: string | null, remark?: string | null, paymentFrequency?: string | null, worstPayStatus?: string | null, worstPayStatusSymbol?: string | null, amountPastDue?: number | null, collateral?: string | null, lastPaymentDate?: string | null, late30Count?: number | null, late60Count?: number | null, late90Count?: number | null, monthlyPayment?: number | null, monthsReviewed?: number | null, termMonths?: number | null, worstPayStatusCount?: number | null, payHistoryStatus?: string | null, payHistoryStartDate?: string | null, accountNumberHash?: string | null, creditType?: string | null, compositeKey: string, qhCreditLimitNormalized?: number | null, qhUtilizationPct?: number | null, qhDateOpenedAtNormalized?: string | null, qhMonthsOpened?: number | null, derogatoryTradelineReason?: string | null, payStatusSymbol?: string | null, qhPayStatusBucket?: string | null, qhLastMissedPaymentDate?: string | null, isIncludedInUtilization?: boolean | null, payHistoryBreakDown?: Array<{ __typename?: 'TuPayHistoryMonth', status: Types.CreditHistoryPayStatusCode, date: string }> | null }> | null, employers?: Array<{ __typename?: 'TuEmployer', name?: string | null, dateReportedAt?: string | null, dateUpdatedAt?: string | null }> | null, publicRecords?: Array<{ __typename?: 'TuPublicRecord', courtName?: string | null, filedAt?: string | null, referenceNumber?: string | null, subscriberCode?: string | null, bureau?: string | null, classification?: string | null, status?: string | null, type?: string | null }> | null };

export type GetCreditScoreProfileDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetCreditScoreProfileDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', numTradelines?: number | null, ageAndMixOfAccounts?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, accountStatusChange?: string | null } | null } | null } | null, balances?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null } | null } | null, creditUtilization?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, utilizationCurrentBucket?: string | null, utilizationDirectionChange?: string | null } | null } | null } | null, paymentHistory?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, paymentDerogatoryType?: string | null, paymentStatusChange?: string | null } | null } | null } | null, recentInquiries?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, inquirySections?: Array<{ __typename?: 'CreditFactorInquirySection', inquiries: Array<{ __typename?: 'CreditFactorInquiry', bureau?: string | null }> }> | null, priorityInquirySection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, inquiryStatusChange?: string | null } | null } | null } | null } | null, userInsights?: { __typename?: 'UserInsightsResponse', userInsights: Array<
      | { __typename?: 'FeedCardInsight', expiresInDays?: number | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'RecommendationInsight', isStale?: boolean | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'FinancialInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'CreditScoreInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
    > } | null, vazuvuRazezavsInsights?: { __typename?: 'UserInsightsResponse', userInsights: Array<
      | { __typename?: 'FeedCardInsight', expiresInDays?: number | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'RecommendationInsight', isStale?: boolean | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'FinancialInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'CreditScoreInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
    > } | null, whyDidMyScoreChangeInsights?: { __typename?: 'UserInsightsResponse', userInsights: Array<
      | { __typename?: 'FeedCardInsight', expiresInDays?: number | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'RecommendationInsight', isStale?: boolean | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'FinancialInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'CreditScoreInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
    > } | null, creditScoreInsights?: { __typename?: 'UserInsightsResponse', userInsights: Array<
      | { __typename?: 'FeedCardInsight', expiresInDays?: number | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'RecommendationInsight', isStale?: boolean | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'FinancialInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'CreditScoreInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
    > } | null, tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3?: number | null } | null, userBestCreditCardRecommendations?: { __typename?: 'UserBestCreditCardRecommendationsResponse', recommendations: Array<{ __typename?: 'BccPageCard', bottomLine?: string | null, cardId?: string | null, date?: string | null, description?: string | null, id: string, link?: string | null, modified?: string | null, slug?: string | null, status?: string | null, title?: string | null, type?: Types.PostTypeEnum | null, creditCardOffer?: { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null } | null, classicDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, rewardsDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> } | null };

export type GetAgeAndMixOfAccountsCreditFactorCellDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAgeAndMixOfAccountsCreditFactorCellDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', numTradelines?: number | null, ageAndMixOfAccounts?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, accountStatusChange?: string | null } | null } | null } | null } | null };

export type GetBalancesCreditFactorCellDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetBalancesCreditFactorCellDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', numTradelines?: number | null, balances?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null } | null } | null } | null };

export type GetCreditUtilizationCreditFactorCellDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetCreditUtilizationCreditFactorCellDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', numTradelines?: number | null, creditUtilization?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, utilizationCurrentBucket?: string | null, utilizationDirectionChange?: string | null } | null } | null } | null } | null };

export type GetPaymentHistoryCreditFactorCellDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetPaymentHistoryCreditFactorCellDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', numTradelines?: number | null, paymentHistory?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, paymentDerogatoryType?: string | null, paymentStatusChange?: string | null } | null } | null } | null } | null };

export type GetRecentInquiriesCreditFactorCellDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetRecentInquiriesCreditFactorCellDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', recentInquiries?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, inquirySections?: Array<{ __typename?: 'CreditFactorInquirySection', inquiries: Array<{ __typename?: 'CreditFactorInquiry', bureau?: string | null }> }> | null, priorityInquirySection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, inquiryStatusChange?: string | null } | null } | null } | null } | null };

export type GetAgeAndMixOfAccountsCreditFactorDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAgeAndMixOfAccountsCreditFactorDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', ageAndMixOfAccounts?: { __typename?: 'CreditFactor', impactLevel?: Types.CreditFactorImpactLevel | null, reportPulledAt?: string | null, tradelineSections?: Array<{ __typename?: 'CreditFactorTradelineSection', isPriority?: boolean | null, label?: string | null, title?: string | null, tradelines: Array<{ __typename?: 'CreditFactorTradeline', accountTypeSymbol?: string | null, creditorLogo?: string | null, qhMonthsOpened?: number | null, accountNumberLast4?: string | null, accountType?: string | null, compositeKey: string, creditorDisplayName?: string | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, payStatus?: string | null, tradelineDisplayName?: string | null }> }> | null, commonQuestions?: Array<{ __typename?: 'CreditFactorCommonQuestion', answerParagraphs: Array<string>, key: string, question: string, learnMoreLink?: { __typename?: 'CreditFactorLink', target?: string | null, text?: string | null } | null }> | null, coreMetric?: { __typename?: 'CreditFactorCoreMetric', commentary?: string | null, description?: string | null, displayName?: string | null, label?: string | null } | null, moreInfoLinks?: Array<{ __typename?: 'CreditFactorLink', mobileTarget?: string | null, target?: string | null, text?: string | null }> | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, accountStatusChange?: string | null } | null } | null } | null } | null };

export type GetBalancesCreditFactorDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetBalancesCreditFactorDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', balances?: { __typename?: 'CreditFactor', impactLevel?: Types.CreditFactorImpactLevel | null, reportPulledAt?: string | null, tradelineSections?: Array<{ __typename?: 'CreditFactorTradelineSection', isPriority?: boolean | null, label?: string | null, title?: string | null, tradelines: Array<{ __typename?: 'CreditFactorTradeline', accountTypeSymbol?: string | null, creditorLogo?: string | null, currentBalance?: number | null, accountNumberLast4?: string | null, accountType?: string | null, compositeKey: string, creditorDisplayName?: string | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, payStatus?: string | null, tradelineDisplayName?: string | null }> }> | null, commonQuestions?: Array<{ __typename?: 'CreditFactorCommonQuestion', answerParagraphs: Array<string>, key: string, question: string, learnMoreLink?: { __typename?: 'CreditFactorLink', target?: string | null, text?: string | null } | null }> | null, coreMetric?: { __typename?: 'CreditFactorCoreMetric', commentary?: string | null, description?: string | null, displayName?: string | null, label?: string | null } | null, moreInfoLinks?: Array<{ __typename?: 'CreditFactorLink', mobileTarget?: string | null, target?: string | null, text?: string | null }> | null } | null } | null };

export type GetCreditUtilizationCreditFactorDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetCreditUtilizationCreditFactorDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', creditUtilization?: { __typename?: 'CreditFactor', impactLevel?: Types.CreditFactorImpactLevel | null, reportPulledAt?: string | null, tradelineSections?: Array<{ __typename?: 'CreditFactorTradelineSection', isPriority?: boolean | null, label?: string | null, title?: string | null, tradelines: Array<{ __typename?: 'CreditFactorTradeline', accountTypeSymbol?: string | null, creditorLogo?: string | null, currentBalance?: number | null, qhCreditLimitNormalized?: number | null, qhUtilizationPct?: number | null, accountNumberLast4?: string | null, accountType?: string | null, compositeKey: string, creditorDisplayName?: string | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, payStatus?: string | null, tradelineDisplayName?: string | null }> }> | null, commonQuestions?: Array<{ __typename?: 'CreditFactorCommonQuestion', answerParagraphs: Array<string>, key: string, question: string, learnMoreLink?: { __typename?: 'CreditFactorLink', target?: string | null, text?: string | null } | null }> | null, coreMetric?: { __typename?: 'CreditFactorCoreMetric', commentary?: string | null, description?: string | null, displayName?: string | null, label?: string | null } | null, moreInfoLinks?: Array<{ __typename?: 'CreditFactorLink', mobileTarget?: string | null, target?: string | null, text?: string | null }> | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, utilizationCurrentBucket?: string | null, utilizationDirectionChange?: string | null } | null } | null } | null } | null };

export type GetPaymentHistoryCreditFactorDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetPaymentHistoryCreditFactorDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', paymentHistory?: { __typename?: 'CreditFactor', impactLevel?: Types.CreditFactorImpactLevel | null, reportPulledAt?: string | null, tradelineSections?: Array<{ __typename?: 'CreditFactorTradelineSection', key?: string | null, subtitle?: string | null, title?: string | null, isPriority?: boolean | null, label?: string | null, tradelines: Array<{ __typename?: 'CreditFactorTradeline', payStatusDisplayName?: string | null, accountNumberLast4?: string | null, accountType?: string | null, compositeKey: string, creditorDisplayName?: string | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, payStatus?: string | null, tradelineDisplayName?: string | null }> }> | null, commonQuestions?: Array<{ __typename?: 'CreditFactorCommonQuestion', answerParagraphs: Array<string>, key: string, question: string, learnMoreLink?: { __typename?: 'CreditFactorLink', target?: string | null, text?: string | null } | null }> | null, coreMetric?: { __typename?: 'CreditFactorCoreMetric', commentary?: string | null, description?: string | null, displayName?: string | null, label?: string | null } | null, moreInfoLinks?: Array<{ __typename?: 'CreditFactorLink', mobileTarget?: string | null, target?: string | null, text?: string | null }> | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, paymentDerogatoryType?: string | null, paymentStatusChange?: string | null } | null } | null } | null } | null };

export type GetRecentInquiriesCreditFactorDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetRecentInquiriesCreditFactorDataQuery = { __typename?: 'Query', creditFactors?: { __typename?: 'CreditFactors', recentInquiries?: { __typename?: 'CreditFactor', impactLevel?: Types.CreditFactorImpactLevel | null, reportPulledAt?: string | null, inquirySections?: Array<{ __typename?: 'CreditFactorInquirySection', isPriority?: boolean | null, label?: string | null, title?: string | null, inquiries: Array<{ __typename?: 'CreditFactorInquiry', compositeKey: string, industry?: string | null, inquiredAt?: string | null, inquiryType?: string | null, subscriberName?: string | null }> }> | null, commonQuestions?: Array<{ __typename?: 'CreditFactorCommonQuestion', answerParagraphs: Array<string>, key: string, question: string, learnMoreLink?: { __typename?: 'CreditFactorLink', target?: string | null, text?: string | null } | null }> | null, coreMetric?: { __typename?: 'CreditFactorCoreMetric', commentary?: string | null, description?: string | null, displayName?: string | null, label?: string | null } | null, moreInfoLinks?: Array<{ __typename?: 'CreditFactorLink', mobileTarget?: string | null, target?: string | null, text?: string | null }> | null, priorityInquirySection?: { __typename?: 'CreditFactorPrioritySection', trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, inquiryStatusChange?: string | null } | null } | null } | null } | null };

export type CreditFactorCellFieldsFragment = { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null } | null };

export type AgeAndMixOfAccountsPriorityTrackingMetadataFragment = { __typename?: 'CreditFactor', priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, accountStatusChange?: string | null } | null } | null };

export type CreditUtilizationPriorityTrackingMetadataFragment = { __typename?: 'CreditFactor', priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, utilizationCurrentBucket?: string | null, utilizationDirectionChange?: string | null } | null } | null };

export type PaymentHistoryPriorityTrackingMetadataFragment = { __typename?: 'CreditFactor', priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, paymentDerogatoryType?: string | null, paymentStatusChange?: string | null } | null } | null };

export type RecentInquiriesPriorityTrackingMetadataFragment = { __typename?: 'CreditFactor', priorityInquirySection?: { __typename?: 'CreditFactorPrioritySection', trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, inquiryStatusChange?: string | null } | null } | null };

export type AgeAndMixOfAccountsCreditFactorCellFieldsFragment = { __typename?: 'CreditFactors', numTradelines?: number | null, ageAndMixOfAccounts?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, accountStatusChange?: string | null } | null } | null } | null };

export type BalancesCreditFactorCellFieldsFragment = { __typename?: 'CreditFactors', numTradelines?: number | null, balances?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null } | null } | null };

export type CreditUtilizationCreditFactorCellFieldsFragment = { __typename?: 'CreditFactors', numTradelines?: number | null, creditUtilization?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, utilizationCurrentBucket?: string | null, utilizationDirectionChange?: string | null } | null } | null } | null };

export type PaymentHistoryCreditFactorCellFieldsFragment = { __typename?: 'CreditFactors', numTradelines?: number | null, paymentHistory?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, priorityTradelineSection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, paymentDerogatoryType?: string | null, paymentStatusChange?: string | null } | null } | null } | null };

export type RecentInquiriesCreditFactorCellFieldsFragment = { __typename?: 'CreditFactors', recentInquiries?: { __typename?: 'CreditFactor', coreMetric?: { __typename?: 'CreditFactorCoreMetric', value?: string | null, secondaryValue?: string | null } | null, inquirySections?: Array<{ __typename?: 'CreditFactorInquirySection', inquiries: Array<{ __typename?: 'CreditFactorInquiry', bureau?: string | null }> }> | null, priorityInquirySection?: { __typename?: 'CreditFactorPrioritySection', abbreviatedTitle?: string | null, isPriority?: boolean | null, label?: string | null, sentiment?: Types.CreditFactorSentiment | null, title?: string | null, trackingMetadata?: { __typename?: 'CreditFactorTrackingMetadata', highlightStatus?: string | null, inquiryStatusChange?: string | null } | null } | null } | null };

export type CreditFactorDetailsFieldsFragment = { __typename?: 'CreditFactor', impactLevel?: Types.CreditFactorImpactLevel | null, reportPulledAt?: string | null, commonQuestions?: Array<{ __typename?: 'CreditFactorCommonQuestion', answerParagraphs: Array<string>, key: string, question: string, learnMoreLink?: { __typename?: 'CreditFactorLink', target?: string | null, text?: string | null } | null }> | null, coreMetric?: { __typename?: 'CreditFactorCoreMetric', commentary?: string | null, description?: string | null, displayName?: string | null, label?: string | null } | null, moreInfoLinks?: Array<{ __typename?: 'CreditFactorLink', mobileTarget?: string | null, target?: string | null, text?: string | null }> | null };

export type CreditFactorDetailsTradelineSectionsFieldsFragment = { __typename?: 'CreditFactor', tradelineSections?: Array<{ __typename?: 'CreditFactorTradelineSection', isPriority?: boolean | null, label?: string | null, title?: string | null, tradelines: Array<{ __typename?: 'CreditFactorTradeline', accountNumberLast4?: string | null, accountType?: string | null, compositeKey: string, creditorDisplayName?: string | null, openClosedSymbol?: Types.CreditFactorTradelineOpenClosedSymbol | null, payStatus?: string | null, tradelineDisplayName?: string | null }> }> | null };

export type GetLocalFeatureOverrideQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetLocalFeatureOverrideQuery = { __typename?: 'Query', localFeatureOverrides: Array<{ __typename?: 'LocalFeatureOverride', name: string, description?: string | null, value?: boolean | null, toggleable?: boolean | null, properties?: Array<
      | { __typename?: 'LocalFeatureOverrideBooleanProperty', name: string, description?: string | null, booleanValue?: boolean | null }
      | { __typename?: 'LocalFeatureOverrideNumberProperty', name: string, description?: string | null, numberValue?: number | null, possibleNumberValues: Array<number> }
      | { __typename?: 'LocalFeatureOverrideStringProperty', name: string, description?: string | null, stringValue?: string | null, possibleStringValues: Array<string> }
    > | null }> };

export type GetErrorSimulationDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetErrorSimulationDataQuery = { __typename?: 'Query', simulatedOperationErrors: Array<{ __typename?: 'SimulatedOperationError', operationName: string, simulatedOperationFieldErrors?: Array<{ __typename?: 'SimulatedOperationFieldError', name: string, isSimulatedError: boolean }> | null }> };

export type ResetCreditFactorNotificationsDevMenuMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type ResetCreditFactorNotificationsDevMenuMutation = { __typename?: 'Mutation', updateMembershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', creditFactorChangesSeenAt?: string | null } | null };

export type ResetHideTransactionAlertStateDevMenuMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type ResetHideTransactionAlertStateDevMenuMutation = { __typename?: 'Mutation', updateMembershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', hideTransactionTipSeenAt?: string | null } | null };

export type ResetNetWorthHideAccountNotificationStateDevMenuMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type ResetNetWorthHideAccountNotificationStateDevMenuMutation = { __typename?: 'Mutation', updateMembershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', netWorthHideAccountTipDismissedAt?: string | null } | null };

export type ResetNetWorthHistorySnapshotNotificationStateDevMenuMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type ResetNetWorthHistorySnapshotNotificationStateDevMenuMutation = { __typename?: 'Mutation', updateMembershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', netWorthSnapshotNotificationDismissedAt?: string | null } | null };

export type ResetNetWorthGhostCtasStateDevMenuMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type ResetNetWorthGhostCtasStateDevMenuMutation = { __typename?: 'Mutation', updateMembershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', netWorthGhostCtasDismissed?: unknown | null } | null };

export type AbExperimentsQueryVariables = Types.Exact<{
  abUserId: Types.Scalars['String']['input'];
  abExperimentNames: Array<Types.Scalars['String']['input']> | Types.Scalars['String']['input'];
}>;


export type AbExperimentsQuery = { __typename?: 'Query', abExperiments?: Array<{ __typename?: 'Experiment', overrideVariantId?: string | null, experimentName: string, experimentId: string, assignedVariant?: string | null, rampNum?: number | null, usesEEE?: boolean | null, activeVariant?: { __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null } | null, variants: Array<{ __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null }> }> | null };

export type FeatureFlagsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type FeatureFlagsQuery = { __typename?: 'Query', featureFlags?: Array<{ __typename?: 'FeatureFlag', name: string, value: boolean, extraData?: unknown | null, overrideValue?: boolean | null }> | null };

export type AbExperimentsLocalQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type AbExperimentsLocalQuery = { __typename?: 'Query', _abExperiments: Array<{ __typename?: 'Experiment', overrideVariantId?: string | null, experimentName: string, experimentId: string, assignedVariant?: string | null, rampNum?: number | null, usesEEE?: boolean | null, activeVariant?: { __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null } | null, variants: Array<{ __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null }> } | null> };

export type AbExperimentLocalQueryVariables = Types.Exact<{
  abExperimentName: Types.Scalars['String']['input'];
}>;


export type AbExperimentLocalQuery = { __typename?: 'Query', _abExperiment?: { __typename?: 'Experiment', overrideVariantId?: string | null, experimentName: string, experimentId: string, assignedVariant?: string | null, rampNum?: number | null, usesEEE?: boolean | null, activeVariant?: { __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null } | null, variants: Array<{ __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null }> } | null };

export type FeatureFlagsLocalQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type FeatureFlagsLocalQuery = { __typename?: 'Query', _featureFlags: Array<{ __typename?: 'FeatureFlag', name: string, value: boolean, extraData?: unknown | null, overrideValue?: boolean | null } | null> };

export type FeatureFlagLocalQueryVariables = Types.Exact<{
  featureFlagName: Types.Scalars['String']['input'];
}>;


export type FeatureFlagLocalQuery = { __typename?: 'Query', _featureFlag?: { __typename?: 'FeatureFlag', name: string, value: boolean, extraData?: unknown | null, overrideValue?: boolean | null } | null };

export type FeatureFlagDataLocalQueryVariables = Types.Exact<{
  featureFlagName: Types.Scalars['String']['input'];
  defaultData?: Types.InputMaybe<Types.Scalars['JSON']['input']>;
}>;


export type FeatureFlagDataLocalQuery = { __typename?: 'Query', _featureFlagData?: unknown | null };

export type FeatureFlagEnabledLocalQueryVariables = Types.Exact<{
  featureFlagName: Types.Scalars['String']['input'];
  defaultValue?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
}>;


export type FeatureFlagEnabledLocalQuery = { __typename?: 'Query', _isFeatureFlagEnabled: boolean };

export type PfmRewardsInfoAbExperimentQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type PfmRewardsInfoAbExperimentQuery = { __typename?: 'Query', _isPfmRewardsInfoEnabled: boolean, _pfmRewardsInfoAbExperiment?: { __typename?: 'Experiment', overrideVariantId?: string | null, experimentName: string, experimentId: string, assignedVariant?: string | null, rampNum?: number | null, usesEEE?: boolean | null, activeVariant?: { __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null } | null, variants: Array<{ __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null }> } | null };

export type FifthTabShoppingGatewayAbExperimentQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type FifthTabShoppingGatewayAbExperimentQuery = { __typename?: 'Query', _isFifthTabShoppingGatewayExperimentEnabled: boolean, _fifthTabShoppingGatewayExperiment?: { __typename?: 'Experiment', overrideVariantId?: string | null, experimentName: string, experimentId: string, assignedVariant?: string | null, rampNum?: number | null, usesEEE?: boolean | null, activeVariant?: { __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null } | null, variants: Array<{ __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null }> } | null };

export type VariantFieldsCanonicalFragment = { __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null };

export type AbExperimentFieldsCanonicalFragment = { __typename?: 'Experiment', experimentName: string, experimentId: string, assignedVariant?: string | null, rampNum?: number | null, usesEEE?: boolean | null, variants: Array<{ __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null }> };

export type AbExperimentFieldsAllFragment = { __typename?: 'Experiment', overrideVariantId?: string | null, experimentName: string, experimentId: string, assignedVariant?: string | null, rampNum?: number | null, usesEEE?: boolean | null, activeVariant?: { __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null } | null, variants: Array<{ __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null }> };

export type FeatureFlagFieldsFragment = { __typename?: 'FeatureFlag', name: string, value: boolean, extraData?: unknown | null, overrideValue?: boolean | null };

export type ExperimentOverrideVariantFieldFragment = { __typename?: 'Experiment', overrideVariantId?: string | null };

export type FeatureFlagOverrideValueFieldFragment = { __typename?: 'FeatureFlag', overrideValue?: boolean | null };

export type GetUserInsightsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetUserInsightsQuery = { __typename?: 'Query', userInsights?: { __typename?: 'UserInsightsResponse', userInsights: Array<
      | { __typename?: 'FeedCardInsight', expiresInDays?: number | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'RecommendationInsight', isStale?: boolean | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'FinancialInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
      | { __typename?: 'CreditScoreInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null }
    > } | null };

export type GetUserInsightsByEligibleModulesQueryVariables = Types.Exact<{
  currentDate: Types.Scalars['String']['input'];
  eligibleModules: Array<Types.UserInsightEligibleModulesEnum> | Types.UserInsightEligibleModulesEnum;
  ineligibleInsightSlugs?: Types.InputMaybe<Array<Types.Scalars['String']['input']> | Types.Scalars['String']['input']>;
}>;


export type GetUserInsightsByEligibleModulesQuery = { __typename?: 'Query', userInsights?: { __typename?: 'UserInsightsResponse', userInsights: Array<
      | { __typename?: 'FeedCardInsight', expiresInDays?: number | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null, dataVisualization?:
          | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
          | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
          | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
          | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
         | null }
      | { __typename?: 'RecommendationInsight', isStale?: boolean | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null, dataVisualization?:
          | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
          | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
          | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
          | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
         | null }
      | { __typename?: 'FinancialInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null, dataVisualization?:
          | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
          | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
          | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
          | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
         | null }
      | { __typename?: 'CreditScoreInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null, dataVisualization?:
          | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
          | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
          | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
          | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
         | null }
    > } | null };

export type GetMomentOfDelightDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetMomentOfDelightDataQuery = { __typename?: 'Query', tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3?: number | null } | null, userInsights?: { __typename?: 'UserInsightsResponse', userInsights: Array<
      | { __typename?: 'FeedCardInsight', id: string, slug: string, description?: string | null, impact?: number | null, urgency?: number | null }
      | { __typename?: 'RecommendationInsight', id: string, slug: string, description?: string | null, impact?: number | null, urgency?: number | null }
      | { __typename?: 'FinancialInsight', id: string, slug: string, description?: string | null, impact?: number | null, urgency?: number | null }
      | { __typename?: 'CreditScoreInsight', id: string, slug: string, description?: string | null, impact?: number | null, urgency?: number | null }
    > } | null };

type UserInsightFields_FeedCardInsight_Fragment = { __typename?: 'FeedCardInsight', expiresInDays?: number | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null };

type UserInsightFields_RecommendationInsight_Fragment = { __typename?: 'RecommendationInsight', isStale?: boolean | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null };

type UserInsightFields_FinancialInsight_Fragment = { __typename?: 'FinancialInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null };

type UserInsightFields_CreditScoreInsight_Fragment = { __typename?: 'CreditScoreInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null };

export type UserInsightFieldsFragment =
  | UserInsightFields_FeedCardInsight_Fragment
  | UserInsightFields_RecommendationInsight_Fragment
  | UserInsightFields_FinancialInsight_Fragment
  | UserInsightFields_CreditScoreInsight_Fragment
;

type UserInsightDataVisualizationFields_FeedCardInsight_Fragment = { __typename?: 'FeedCardInsight', dataVisualization?:
    | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
    | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
    | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
    | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
   | null };

type UserInsightDataVisualizationFields_RecommendationInsight_Fragment = { __typename?: 'RecommendationInsight', dataVisualization?:
    | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
    | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
    | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
    | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
   | null };

type UserInsightDataVisualizationFields_FinancialInsight_Fragment = { __typename?: 'FinancialInsight', dataVisualization?:
    | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
    | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
    | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
    | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
   | null };

type UserInsightDataVisualizationFields_CreditScoreInsight_Fragment = { __typename?: 'CreditScoreInsight', dataVisualization?:
    | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
    | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
    | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
    | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
    | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
   | null };

export type UserInsightDataVisualizationFieldsFragment =
  | UserInsightDataVisualizationFields_FeedCardInsight_Fragment
  | UserInsightDataVisualizationFields_RecommendationInsight_Fragment
  | UserInsightDataVisualizationFields_FinancialInsight_Fragment
  | UserInsightDataVisualizationFields_CreditScoreInsight_Fragment
;

type UserInsightLocalFieldsFragment_FeedCardInsight_Fragment = { __typename?: 'FeedCardInsight', metaVersion?: number | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null };

type UserInsightLocalFieldsFragment_RecommendationInsight_Fragment = { __typename?: 'RecommendationInsight', metaVersion?: number | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null };

type UserInsightLocalFieldsFragment_FinancialInsight_Fragment = { __typename?: 'FinancialInsight', metaVersion?: number | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null };

type UserInsightLocalFieldsFragment_CreditScoreInsight_Fragment = { __typename?: 'CreditScoreInsight', metaVersion?: number | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null };

export type UserInsightLocalFieldsFragmentFragment =
  | UserInsightLocalFieldsFragment_FeedCardInsight_Fragment
  | UserInsightLocalFieldsFragment_RecommendationInsight_Fragment
  | UserInsightLocalFieldsFragment_FinancialInsight_Fragment
  | UserInsightLocalFieldsFragment_CreditScoreInsight_Fragment
;

export type InstitutionAutocompleteQueryVariables = Types.Exact<{
  keyword: Types.Scalars['String']['input'];
  limit?: Types.InputMaybe<Types.Scalars['Int']['input']>;
  namedQuery?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type InstitutionAutocompleteQuery = { __typename?: 'Query', institutionsForAccountLinkingByKeyword?: { __typename?: 'AccountAggregationInstitutionsResponse', total?: number | null, institutions: Array<{ __typename?: 'AccountAggregationInstitution', countryCodes?: Array<Types.InstitutionCountryCode> | null, externalId?: string | null, id: string, name: string, logoUrl?: string | null, loginUrl?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null, displayStatus?: Types.AccountAggregationInstitutionDisplayStatus | null, iav_enabled?: boolean | null, iav_admin_deactivated?: boolean | null }> } | null };

export type AccountAggInstitutionsQueryVariables = Types.Exact<{
  keyword: Types.Scalars['String']['input'];
  namedQuery?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type AccountAggInstitutionsQuery = { __typename?: 'Query', institutionsForAccountLinkingByKeyword?: { __typename?: 'AccountAggregationInstitutionsResponse', total?: number | null, institutions: Array<{ __typename?: 'AccountAggregationInstitution', aggregatorType?: Types.MarketplaceAggregatorType | null, displayStatus?: Types.AccountAggregationInstitutionDisplayStatus | null, externalId?: string | null, iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string }> } | null };

export type GetTopInstitutionsForLinkingForProvidersScreenQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetTopInstitutionsForLinkingForProvidersScreenQuery = { __typename?: 'Query', topInstitutionsForAccountLinking?: { __typename?: 'AccountAggregationInstitutionsResponse', institutions: Array<{ __typename?: 'AccountAggregationInstitution', id: string, name: string, logoUrl?: string | null, loginUrl?: string | null, topInstitutionLogo?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null, iavEnabled?: boolean | null, iavAdminDeactivated?: boolean | null, externalId?: string | null }> } | null };

export type GetTopInstitutionsForLinkingQueryVariables = Types.Exact<{
  productType?: Types.InputMaybe<Types.AccountAggregationProductType>;
  yodleeOnly?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
}>;


export type GetTopInstitutionsForLinkingQuery = { __typename?: 'Query', topInstitutionsForAccountLinking?: { __typename?: 'AccountAggregationInstitutionsResponse', institutions: Array<{ __typename?: 'AccountAggregationInstitution', aggregatorType?: Types.MarketplaceAggregatorType | null, displayStatus?: Types.AccountAggregationInstitutionDisplayStatus | null, externalId?: string | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, name: string, topInstitutionLogo?: string | null }> } | null };

export type GetMarketplaceInstitutionByIdQueryVariables = Types.Exact<{
  accountAggregationInstitutionId: Types.Scalars['ID']['input'];
}>;


export type GetMarketplaceInstitutionByIdQuery = { __typename?: 'Query', accountAggregationInstitutionById?: { __typename?: 'AccountAggregationInstitutionResponse', institution?: { __typename?: 'AccountAggregationInstitution', id: string, aggregatorType?: Types.MarketplaceAggregatorType | null, displayStatus?: Types.AccountAggregationInstitutionDisplayStatus | null, name: string, externalId?: string | null, loginUrl?: string | null, logoUrl?: string | null } | null } | null };

export type GetAccountLinkingOpportunitiesDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAccountLinkingOpportunitiesDataQuery = { __typename?: 'Query', accountLinkingOpportunities?: { __typename?: 'AccountLinkingOpportunitiesResponse', eligibility: Types.AccountLinkingOpportunityEligibilityEnum, creditCardLinkingOpportunities: Array<{ __typename?: 'AccountLinkingOpportunity', institutionCanonicalId?: string | null, institutionCanonicalName?: string | null, institutionLogoUrl?: string | null, numberOfAccounts: number }>, loanLinkingOpportunities: Array<{ __typename?: 'AccountLinkingOpportunity', institutionCanonicalId?: string | null, institutionCanonicalName?: string | null, institutionLogoUrl?: string | null, numberOfAccounts: number }> } | null, membershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', netWorthGhostCtasDismissed?: unknown | null } | null };

export type GetTuDrivenFdpActivationValuePropsDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetTuDrivenFdpActivationValuePropsDataQuery = { __typename?: 'Query', accountLinkingOpportunities?: { __typename?: 'AccountLinkingOpportunitiesResponse', eligibility: Types.AccountLinkingOpportunityEligibilityEnum, creditCardLinkingOpportunities: Array<{ __typename?: 'AccountLinkingOpportunity', institutionCanonicalId?: string | null, institutionCanonicalName?: string | null, institutionLogoUrl?: string | null, numberOfAccounts: number }>, loanLinkingOpportunities: Array<{ __typename?: 'AccountLinkingOpportunity', institutionCanonicalId?: string | null, institutionCanonicalName?: string | null, institutionLogoUrl?: string | null, numberOfAccounts: number }> } | null, membershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', valuePropTakeoverDismissedAt?: string | null } | null };

export type DismissValuePropTakeoverTuDrivenFdpActivationValuePropsScreenMutationVariables = Types.Exact<{
  dismissedAt: Types.Scalars['DateTime']['input'];
}>;


export type DismissValuePropTakeoverTuDrivenFdpActivationValuePropsScreenMutation = { __typename?: 'Mutation', updateMembershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', valuePropTakeoverDismissedAt?: string | null } | null };

export type AccountLinkingOpportunityFieldsFragment = { __typename?: 'AccountLinkingOpportunity', institutionCanonicalId?: string | null, institutionCanonicalName?: string | null, institutionLogoUrl?: string | null, numberOfAccounts: number };

export type GetInitializedLinkTokenQueryVariables = Types.Exact<{
  iavEnabled?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
  redirectUri?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type GetInitializedLinkTokenQuery = { __typename?: 'Query', initializeLinkToken?: { __typename?: 'InitializeLinkTokenResponse', token: string } | null };

export type ReinitializeFinancialPortalMutationVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
  redirectUri?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type ReinitializeFinancialPortalMutation = { __typename?: 'Mutation', reinitializeFinancialPortal?: { __typename?: 'ReinitializeFinancialPortalResponse', financialPortal?: { __typename?: 'FinancialPortal', id: string, sourceInstitutionId?: string | null, sourceEntityId?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, id: string } | null } | null, details?: { __typename?: 'ReinitializeFinancialPortalDetails', linkToken?: string | null } | null } | null };

export type ReinitializeFinancialPortalFromYodleeFsmMutationVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
}>;


export type ReinitializeFinancialPortalFromYodleeFsmMutation = { __typename?: 'Mutation', reinitializeFinancialPortal?: { __typename?: 'ReinitializeFinancialPortalResponse', financialPortal?: { __typename?: 'FinancialPortal', id: string, sourceInstitutionId?: string | null, sourceEntityId?: string | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, id: string } | null } | null, details?: { __typename?: 'ReinitializeFinancialPortalDetails', publicToken?: string | null, recommendedInstitutionId?: string | null } | null } | null };

export type ReinitializeFinancialPortalMutationMutationVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
  redirectUri?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type ReinitializeFinancialPortalMutationMutation = { __typename?: 'Mutation', reinitializeFinancialPortal?: { __typename?: 'ReinitializeFinancialPortalResponse', details?: { __typename?: 'ReinitializeFinancialPortalDetails', publicToken?: string | null, recommendedInstitutionId?: string | null, recommendedSourceInstitutionId?: string | null } | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null } | null } | null };

export type FinishPortalMigrationFromPlaidFsmMutationVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
  shouldMigrate: Types.Scalars['Boolean']['input'];
}>;


export type FinishPortalMigrationFromPlaidFsmMutation = { __typename?: 'Mutation', finishPortalMigration?: { __typename?: 'FinancialPortalResponse', portal?: { __typename?: 'FinancialPortal', id: string, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', migratedToFinancialPortalId?: string | null } | null } | null } | null };

export type FinishPortalMigrationMutationVariables = Types.Exact<{
  portalId: Types.Scalars['ID']['input'];
  shouldMigrate?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
}>;


export type FinishPortalMigrationMutation = { __typename?: 'Mutation', finishPortalMigration?: { __typename?: 'FinancialPortalResponse', portal?: { __typename?: 'FinancialPortal', id: string, primarySource?: Types.FinancialDataSource | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null } | null } | null };

export type SetFinancialPortalIsDeletingMutationVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
  isDeleting: Types.Scalars['Boolean']['input'];
}>;


export type SetFinancialPortalIsDeletingMutation = { __typename?: 'Mutation', setFinancialPortalIsDeleting: boolean };

export type SetFinancialPortalIsDeletingFromPlaidFsmMutationVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
  isDeleting: Types.Scalars['Boolean']['input'];
}>;


export type SetFinancialPortalIsDeletingFromPlaidFsmMutation = { __typename?: 'Mutation', setFinancialPortalIsDeleting: boolean };

export type SetFinancialPortalIsDeletingFromYodleeFsmMutationVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
  isDeleting: Types.Scalars['Boolean']['input'];
}>;


export type SetFinancialPortalIsDeletingFromYodleeFsmMutation = { __typename?: 'Mutation', setFinancialPortalIsDeleting: boolean };

export type DeleteFinancialPortalMutationVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
}>;


export type DeleteFinancialPortalMutation = { __typename?: 'Mutation', deleteFinancialPortal?: { __typename?: 'SuccessResponse', success: boolean } | null };

export type RefreshFinancialPortalMutationMutationVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
  isAutoRefresh?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
}>;


export type RefreshFinancialPortalMutationMutation = { __typename?: 'Mutation', refreshFinancialPortal?: { __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, isRefreshing?: boolean | null, lastRefreshedAt?: string | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, logoUrl?: string | null, iavEnabled?: boolean | null, iavAdminDeactivated?: boolean | null, externalId?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null } | null } | null };

export type PublishFinancialDataLinkEventMutationVariables = Types.Exact<{
  event: Types.ProxyEventType;
  eventBody?: Types.InputMaybe<Types.Scalars['JSON']['input']>;
  financialPortalId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
  sourceEntityId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
  source?: Types.InputMaybe<Types.FinancialDataSource>;
  sourceInstitutionId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
  migrationMarketplaceInstitutionId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
  isMigrate?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
  linkToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type PublishFinancialDataLinkEventMutation = { __typename?: 'Mutation', publishFinancialDataLinkEvent?: { __typename?: 'PublishFinancialDataLinkEventResponse', success: boolean, portal?: { __typename?: 'FinancialPortal', id: string, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', accountsMapping?: unknown | null, migratedToFinancialPortalId?: string | null } | null, accounts?: Array<{ __typename?: 'FinancialAccount', id: string, type: Types.FinancialAccountType, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, mask?: string | null, name: string }> | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, logoUrl?: string | null } | null } | null } | null };

export type NotifyPlaidLinkEventMutationVariables = Types.Exact<{
  event: Types.ProxyEventType;
  eventBody?: Types.InputMaybe<Types.Scalars['JSON']['input']>;
  financialPortalId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
  isMigrate?: Types.InputMaybe<Types.Scalars['Boolean']['input']>;
  linkToken?: Types.InputMaybe<Types.Scalars['String']['input']>;
  marketplaceInstitutionId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
  source?: Types.InputMaybe<Types.FinancialDataSource>;
  sourceEntityId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
  sourceInstitutionId?: Types.InputMaybe<Types.Scalars['ID']['input']>;
}>;


export type NotifyPlaidLinkEventMutation = { __typename?: 'Mutation', publishFinancialDataLinkEvent?: { __typename?: 'PublishFinancialDataLinkEventResponse', success: boolean } | null };

export type ReinitializeFinancialPortalMutationPortalFragment = { __typename?: 'FinancialPortal', id: string, sourceInstitutionId?: string | null, sourceEntityId?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, id: string } | null };

export type MainTabsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type MainTabsQuery = { __typename?: 'Query', mainTabs: Array<{ __typename?: 'Tab', id: string, screen: unknown, title: string, image: string, selectedImage: string, testID?: string | null, engageEvent: string, navigationSourceTrackingCode: string, useLegacyAutomation?: boolean | null } | null> };

export type GetMarketplaceScreenDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetMarketplaceScreenDataQuery = { __typename?: 'Query', highYieldOnlineSavingsAccounts?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, bestOfMonthPersonalLoans?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3?: number | null } | null, userBestCreditCardRecommendations?: { __typename?: 'UserBestCreditCardRecommendationsResponse', recommendations: Array<{ __typename?: 'BccPageCard', bottomLine?: string | null, cardId?: string | null, date?: string | null, description?: string | null, id: string, link?: string | null, modified?: string | null, slug?: string | null, status?: string | null, title?: string | null, type?: Types.PostTypeEnum | null, creditCardOffer?: { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null } | null, classicDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, rewardsDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> } | null };

export type GetCreditCardOffersCarouselDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetCreditCardOffersCarouselDataQuery = { __typename?: 'Query', tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3?: number | null } | null, userBestCreditCardRecommendations?: { __typename?: 'UserBestCreditCardRecommendationsResponse', recommendations: Array<{ __typename?: 'BccPageCard', bottomLine?: string | null, cardId?: string | null, date?: string | null, description?: string | null, id: string, link?: string | null, modified?: string | null, slug?: string | null, status?: string | null, title?: string | null, type?: Types.PostTypeEnum | null, creditCardOffer?: { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null } | null, classicDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, rewardsDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> } | null };

export type GetFilteredCreditCardProductOffersQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetFilteredCreditCardProductOffersQuery = { __typename?: 'Query', _filteredCreditCardOffers: Array<{ __typename?: 'ProductOfferEntity', approvalLikelihood?: number | null, minFico?: number | null, maxFico?: number | null, phoneNumber?: string | null, cta: unknown, detailedDrivers?: unknown | null, displayName: string, drivers: unknown, imageSource: string, institutionId: string, marketplaceId: string, productId: string, reviewLink: string, starRating: number, offer?: { __typename?: 'CreditCardsOfferV2', id: string, legacyId: number, _isEligibleToBeAddedToWallet: boolean, _walletCard?: { __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null } | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }> };

export type GetPersonalLoansProductOffersQueryVariables = Types.Exact<{
  identifier: Types.Scalars['String']['input'];
}>;


export type GetPersonalLoansProductOffersQuery = { __typename?: 'Query', _personalLoanOffers: Array<{ __typename?: 'ProductOfferEntity', cta: unknown, detailedDrivers?: unknown | null, displayName: string, drivers: unknown, imageSource: string, institutionId: string, marketplaceId: string, productId: string, reviewLink: string, starRating: number, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }> };

export type GetBankingProductOffersQueryVariables = Types.Exact<{
  identifier: Types.Scalars['String']['input'];
}>;


export type GetBankingProductOffersQuery = { __typename?: 'Query', _bankingOffers: Array<{ __typename?: 'ProductOfferEntity', federallyInsuredAnnotation?: string | null, cta: unknown, detailedDrivers?: unknown | null, displayName: string, drivers: unknown, imageSource: string, institutionId: string, marketplaceId: string, productId: string, reviewLink: string, starRating: number, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }> };

export type GetRoundupQueryVariables = Types.Exact<{
  identifier: Types.Scalars['ID']['input'];
}>;


export type GetRoundupQuery = { __typename?: 'Query', roundup?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null };

export type GetAllBankingCategoryOffersQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAllBankingCategoryOffersQuery = { __typename?: 'Query', highYieldOnlineSavingsAccounts?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, cdRates?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, oneYearApyEntity?: { __typename?: 'BankingOfferV2', apyAnnotation?: string | null, displayApy?: string | null } | null, threeYearApyEntity?: { __typename?: 'BankingOfferV2', apyAnnotation?: string | null, displayApy?: string | null } | null, fiveYearApyEntity?: { __typename?: 'BankingOfferV2', apyAnnotation?: string | null, displayApy?: string | null } | null }> | null }> | null } | null } | null, checkingAccounts?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, moneyMarketAccounts?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, cashManagementAccounts?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null };

export type GetAllPersonalLoansCategoryOffersQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAllPersonalLoansCategoryOffersQuery = { __typename?: 'Query', bestOfMonthPersonalLoans?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, smallPersonalLoans?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, emergencyLoans?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, debtConsolidationLoans?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, fastPersonalLoans?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, homeImprovementLoans?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null, installmentLoans?: { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
            | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
            | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
           | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null } | null };

export type BestCreditCardsPageQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type BestCreditCardsPageQuery = { __typename?: 'Query', bccPage?: { __typename?: 'BccPage', sections: Array<{ __typename?: 'BccPageSection', identifier: string, driversCategory?: Types.BccPageSectionDriversEnum | null, shortTitle?: string | null, title?: string | null, cards: Array<{ __typename?: 'BccPageCard', creditCardOffer?: { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null } | null, classicDrivers?: Array<{ __typename?: 'EntityPlacementDriver', label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, rewardsDrivers?: Array<{ __typename?: 'EntityPlacementDriver', label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> }> } | null, userWalletCards?: { __typename?: 'UserWalletCardsResponse', cards: Array<{ __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, legacyId: number, image?: { __typename?: 'EntityPlacementImage', source?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null } | null }> } | null };

export type GetBestCreditCardCategoryDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetBestCreditCardCategoryDataQuery = { __typename?: 'Query', _bestCreditCardCategoryData: Array<{ __typename?: 'BestCreditCardCategoryData', analyticsCategory: string, title: string, categoryIdentifier: string, analyticsAdditionalAttributes: unknown }> };

export type GetBestCreditCardProductOffersQueryVariables = Types.Exact<{
  identifier: Types.Scalars['String']['input'];
}>;


export type GetBestCreditCardProductOffersQuery = { __typename?: 'Query', _bestCreditCardOffers: Array<{ __typename?: 'ProductOfferEntity', approvalLikelihood?: number | null, minFico?: number | null, maxFico?: number | null, phoneNumber?: string | null, cta: unknown, detailedDrivers?: unknown | null, displayName: string, drivers: unknown, imageSource: string, institutionId: string, marketplaceId: string, productId: string, reviewLink: string, starRating: number, offer?: { __typename?: 'CreditCardsOfferV2', id: string, legacyId: number, _isEligibleToBeAddedToWallet: boolean, _walletCard?: { __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null } | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }> };

export type GetMarketplaceOfferEntityV2QueryVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
}>;


export type GetMarketplaceOfferEntityV2Query = { __typename?: 'Query', marketplaceEntityV2?:
    | { __typename?: 'CreditCardsOfferV2', id: string }
    | { __typename?: 'CreditCardsInstitutionV2', id: string }
    | { __typename?: 'CreditCardsProductV2', id: string }
    | { __typename?: 'BankingOfferV2', id: string, apyAnnotation?: string | null, accountDetails?: Array<string> | null, applyLink?: string | null, balanceToAvoidFees?: string | null, bonusDetails?: string | null, consBullets?: Array<string> | null, displayApy?: string | null, federallyInsuredAnnotation?: string | null, feeAtm?: string | null, feeEarlyClosure?: string | null, feeMonthly?: string | null, feeMonthlySubCopy?: string | null, feeOverdraft?: string | null, prosBullets?: Array<string> | null, slug?: string | null, starRating?: number | null, starRatingTooltip?: string | null, subProductTypeLabel?: string | null, displayName?: string | null, monetizable?: boolean | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'BankingProductV2', institution?: { __typename?: 'BankingInstitutionV2', displayName?: string | null } | null } | null, rawDrivers?: Array<{ __typename?: 'RawDriver', id?: string | null, description?: string | null, label?: string | null, value?: string | null, tooltip?: string | null }> | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
    | { __typename?: 'BankingInstitutionV2', id: string }
    | { __typename?: 'BankingProductV2', id: string }
    | { __typename?: 'PersonalLoansOfferV2', id: string, applyLink?: string | null, consBullets?: Array<string> | null, disclaimer?: string | null, feesBullets?: Array<string> | null, keyFactsBullets?: Array<string> | null, monthlyPayment?: string | null, qualificationsBullets?: Array<string> | null, reviewLink?: string | null, prosBullets?: Array<string> | null, starRating?: number | null, starRatingTooltip?: string | null, displayName?: string | null, monetizable?: boolean | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
    | { __typename?: 'PersonalLoansInstitutionV2', id: string }
   | null };

export type GetMarketplaceCreditCardEntityV2QueryVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
  featureFlagName: Types.Scalars['String']['input'];
}>;


export type GetMarketplaceCreditCardEntityV2Query = { __typename?: 'Query', _featureFlagData?: unknown | null, marketplaceEntityV2?:
    | { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null }
    | { __typename?: 'CreditCardsInstitutionV2' }
    | { __typename?: 'CreditCardsProductV2' }
    | { __typename?: 'BankingOfferV2' }
    | { __typename?: 'BankingInstitutionV2' }
    | { __typename?: 'BankingProductV2' }
    | { __typename?: 'PersonalLoansOfferV2' }
    | { __typename?: 'PersonalLoansInstitutionV2' }
   | null };

export type GetCreditCardOfferQueryVariables = Types.Exact<{
  legacyId: Types.Scalars['Int']['input'];
  featureFlagName: Types.Scalars['String']['input'];
}>;


export type GetCreditCardOfferQuery = { __typename?: 'Query', _featureFlagData?: unknown | null, creditCardOfferByLegacyId?: { __typename?: 'CreditCardOffer', id: string, name: string, status?: Types.MarketplaceStatusEnum | null, relatedCreditCardOffers?: Array<{ __typename?: 'CreditCardOffer', id: string, name: string, status?: Types.MarketplaceStatusEnum | null, derivedDetails?: { __typename?: 'CreditCardOfferDerivedDetails', applyLink?: string | null, approvalLikelihood?: number | null, termsFeesRedirectLink?: string | null } | null, details?: { __typename?: 'CreditCardOfferDetails', annualFee?: number | null, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, rewardType?: Types.CreditCardOfferRewardType | null, annualFeeDetails?: string | null, applyPayPerCall?: string | null, balanceTransferFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferInfoTime?: number | null, balanceTransferIntroApr?: number | null, billingCycleUnits?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFee?: number | null, imageSource?: string | null, imageSourceLarge?: string | null, imageSourceMedium?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, legacyId: number, marketingBullets?: Array<string> | null, marketingBulletsWithoutTermsFeesLink?: Array<string> | null, maxFico?: number | null, minFico?: number | null, ongoingApr?: string | null, prosBullets?: Array<string> | null, rating?: number | null, relatedCardIds?: Array<number> | null, slug?: string | null, rewardCategoriesBestRates?: Array<{ __typename?: 'CreditCardOfferRewardCategoryRate', category: Types.CreditCardOfferRewardCategoryType, rate: number }> | null } | null, institution?: { __typename?: 'CreditCardInstitution', id: string, name: string } | null, product?: { __typename?: 'CreditCardProduct', id: string } | null }> | null, derivedDetails?: { __typename?: 'CreditCardOfferDerivedDetails', applyLink?: string | null, approvalLikelihood?: number | null, termsFeesRedirectLink?: string | null } | null, details?: { __typename?: 'CreditCardOfferDetails', annualFee?: number | null, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, rewardType?: Types.CreditCardOfferRewardType | null, annualFeeDetails?: string | null, applyPayPerCall?: string | null, balanceTransferFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferInfoTime?: number | null, balanceTransferIntroApr?: number | null, billingCycleUnits?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFee?: number | null, imageSource?: string | null, imageSourceLarge?: string | null, imageSourceMedium?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, legacyId: number, marketingBullets?: Array<string> | null, marketingBulletsWithoutTermsFeesLink?: Array<string> | null, maxFico?: number | null, minFico?: number | null, ongoingApr?: string | null, prosBullets?: Array<string> | null, rating?: number | null, relatedCardIds?: Array<number> | null, slug?: string | null, rewardCategoriesBestRates?: Array<{ __typename?: 'CreditCardOfferRewardCategoryRate', category: Types.CreditCardOfferRewardCategoryType, rate: number }> | null } | null, institution?: { __typename?: 'CreditCardInstitution', id: string, name: string } | null, product?: { __typename?: 'CreditCardProduct', id: string } | null } | null };

export type CompareCardsQueryQueryVariables = Types.Exact<{
  legacyIds: Array<Types.Scalars['Int']['input']> | Types.Scalars['Int']['input'];
}>;


export type CompareCardsQueryQuery = { __typename?: 'Query', creditCardOffersByLegacyIds?: { __typename?: 'CreditCardOffersResponse', offers: Array<{ __typename?: 'CreditCardOffer', id: string, name: string, status?: Types.MarketplaceStatusEnum | null, derivedDetails?: { __typename?: 'CreditCardOfferDerivedDetails', applyLink?: string | null, approvalLikelihood?: number | null, termsFeesRedirectLink?: string | null } | null, details?: { __typename?: 'CreditCardOfferDetails', annualFee?: number | null, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, rewardType?: Types.CreditCardOfferRewardType | null, annualFeeDetails?: string | null, applyPayPerCall?: string | null, balanceTransferFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferInfoTime?: number | null, balanceTransferIntroApr?: number | null, billingCycleUnits?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFee?: number | null, imageSource?: string | null, imageSourceLarge?: string | null, imageSourceMedium?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, legacyId: number, marketingBullets?: Array<string> | null, marketingBulletsWithoutTermsFeesLink?: Array<string> | null, maxFico?: number | null, minFico?: number | null, ongoingApr?: string | null, prosBullets?: Array<string> | null, rating?: number | null, relatedCardIds?: Array<number> | null, slug?: string | null, rewardCategoriesBestRates?: Array<{ __typename?: 'CreditCardOfferRewardCategoryRate', category: Types.CreditCardOfferRewardCategoryType, rate: number }> | null } | null, institution?: { __typename?: 'CreditCardInstitution', id: string, name: string } | null, product?: { __typename?: 'CreditCardProduct', id: string } | null }> } | null, tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3Bucket?: Types.TuVantageScore3Buckets | null, vantageScore3?: number | null } | null };

export type GetMemberHomeDataQueryVariables = Types.Exact<{
  currentDate: Types.Scalars['String']['input'];
  onlyTemplates: Array<Types.Scalars['String']['input']> | Types.Scalars['String']['input'];
  ineligibleInsightSlugs?: Types.InputMaybe<Array<Types.Scalars['String']['input']> | Types.Scalars['String']['input']>;
  isMyWalletEnabled: Types.Scalars['Boolean']['input'];
}>;


export type GetMemberHomeDataQuery = { __typename?: 'Query', globalIdentityProfile?: { __typename?: 'GlobalIdentityProfile', firstName?: string | null } | null, userInsights?: { __typename?: 'UserInsightsResponse', userInsights: Array<
      | { __typename?: 'FeedCardInsight', expiresInDays?: number | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null, dataVisualization?:
          | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
          | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
          | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
          | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
         | null }
      | { __typename?: 'RecommendationInsight', isStale?: boolean | null, id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null, dataVisualization?:
          | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
          | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
          | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
          | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
         | null }
      | { __typename?: 'FinancialInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null, dataVisualization?:
          | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
          | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
          | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
          | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
         | null }
      | { __typename?: 'CreditScoreInsight', id: string, slug: string, title?: string | null, description?: string | null, impact?: number | null, urgency?: number | null, sentiment?: Types.UserInsightSentimentEnum | null, relatedFeatures?: Array<Types.MembershipFeatureEnum> | null, eligibleModules?: Array<Types.UserInsightEligibleModulesEnum> | null, origination?: number | null, seenTimes?: Array<number> | null, interactionTimes?: Array<number> | null, tip?: { __typename?: 'UserInsightTip', label?: string | null, description?: string | null } | null, personalizedRankingScore?: { __typename?: 'UserInsightRankingScore', score?: number | null, modelExecutionIds?: Array<string> | null } | null, gain?: { __typename?: 'UserInsightGain', minGain?: number | null, maxGain?: number | null, gainUnit?: Types.UserInsightGainUnitEnum | null, description?: string | null } | null, actions?: Array<{ __typename?: 'UserInsightAction', slug?: string | null, appAction?: { __typename?: 'AppAction', text?: string | null, mobileTarget?: string | null, target?: string | null, targetType?: Types.AppActionTargetType | null, leadsToUserActionFulfillment?: boolean | null } | null }> | null, bodyImage?: { __typename?: 'UserInsightBodyImage', imageUri?: string | null, label?: string | null } | null, dataVisualization?:
          | { __typename?: 'SpendingByMonthsDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, spendingByDateForTargetAndPriorMonthToDate?: { __typename?: 'SpendingByDateForMonthResponse', spendingByDayOfTheMonthForPriorMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }>, spendingByDayOfTheMonthForTargetMonth: Array<{ __typename?: 'SpendingOnDay', amount: number, dayOfTheMonth: number }> } | null }
          | { __typename?: 'SpendingByTopCategoriesDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, topCategoriesBySpending?: { __typename?: 'TopCategoriesBySpendingResponse', topCategoriesBySpending: Array<{ __typename?: 'CategorySpending', amount: number, category: Types.FinancialTransactionCategory }> } | null }
          | { __typename?: 'CreditScoreActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'FinancialAccountsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'MyCardsActivationVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum }
          | { __typename?: 'VazuvuRazezavDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, projectedScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null, projectedBucket?: Types.TuVantageScore3Buckets | null } | null }
          | { __typename?: 'WhyDidMyScoreChangeDataVisualization', dataVisualizationType: Types.UserInsightDataVisualizationTypeEnum, creditScoreChangeInfo?: { __typename?: 'CreditScoreChangeInfo', currentScore?: number | null, currentBucket?: Types.TuVantageScore3Buckets | null } | null }
         | null }
    > } | null, userWalletCards?: { __typename?: 'UserWalletCardsResponse', cards: Array<{ __typename?: 'UserWalletCard', id: string, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, productId?: string | null } | null, image?: { __typename?: 'EntityPlacementImage', source?: string | null, sourceMedium?: string | null } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null } | null }> } | null, tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3?: number | null, reportPulledAt?: string | null, vantageScore3Bucket?: Types.TuVantageScore3Buckets | null, vantageScore3Delta?: number | null, vantageScore3Delta7Days?: number | null, vantageScore3DeltaBucket?: Types.TuVantageScore3DeltaBuckets | null, vantageScore3ChangeDirection?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection7Days?: Types.TuVantageScore3ChangeDirections | null } | null, netWorthBalancesByFinancialDataCategorization?: { __typename?: 'NetWorthBalances', totalNetWorth?: number | null, totalNetWorthIncludingHomeEquity?: number | null } | null, cashFlowBreakdown?: { __typename?: 'CashFlowBreakdown', remaining?: number | null } | null, nonInsightFeedCards?: Array<{ __typename?: 'FeedCard', id: string, slug?: string | null, displayPlatforms?: Array<string> | null, indexInStatement?: number | null, cardTemplate?: { __typename?: 'FeedCardTemplate', id: string, renderId: string } | null, recommendation?: { __typename?: 'FeedCardRecommendation', id: string, actionTarget?: string | null, actionText?: string | null, actionType?: string | null, actionMobileTarget?: string | null } | null, fields?: { __typename?: 'FeedCardContent', data?: unknown | null, primaryCta?: string | null, title?: string | null, primaryAction?: { __typename?: 'FeedCardPrimaryAction', mobileTarget?: string | null, target?: string | null, type?: string | null } | null, cardActions?: Array<{ __typename?: 'FeedCardAction', href?: string | null, id?: string | null, type?: string | null }> | null } | null }> | null };

export type GetMemberHomeCreditCardsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetMemberHomeCreditCardsQuery = { __typename?: 'Query', tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3?: number | null } | null, userBestCreditCardRecommendations?: { __typename?: 'UserBestCreditCardRecommendationsResponse', recommendations: Array<{ __typename?: 'BccPageCard', bottomLine?: string | null, cardId?: string | null, date?: string | null, description?: string | null, id: string, link?: string | null, modified?: string | null, slug?: string | null, status?: string | null, title?: string | null, type?: Types.PostTypeEnum | null, creditCardOffer?: { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null } | null, classicDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, rewardsDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> } | null };

export type GetCreditScoreDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetCreditScoreDataQuery = { __typename?: 'Query', tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3?: number | null, reportPulledAt?: string | null, vantageScore3Bucket?: Types.TuVantageScore3Buckets | null, vantageScore3Delta?: number | null, vantageScore3Delta7Days?: number | null, vantageScore3DeltaBucket?: Types.TuVantageScore3DeltaBuckets | null, vantageScore3ChangeDirection?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection7Days?: Types.TuVantageScore3ChangeDirections | null } | null };

export type GetTotalNetWorthBalanceQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetTotalNetWorthBalanceQuery = { __typename?: 'Query', netWorthBalancesByFinancialDataCategorization?: { __typename?: 'NetWorthBalances', totalNetWorth?: number | null, totalNetWorthIncludingHomeEquity?: number | null } | null };

export type GetCashFlowRemainingQueryVariables = Types.Exact<{
  currentDate: Types.Scalars['String']['input'];
}>;


export type GetCashFlowRemainingQuery = { __typename?: 'Query', cashFlowBreakdown?: { __typename?: 'CashFlowBreakdown', remaining?: number | null } | null };

export type CreditScoreDataFragment = { __typename?: 'Query', tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3?: number | null, reportPulledAt?: string | null, vantageScore3Bucket?: Types.TuVantageScore3Buckets | null, vantageScore3Delta?: number | null, vantageScore3Delta7Days?: number | null, vantageScore3DeltaBucket?: Types.TuVantageScore3DeltaBuckets | null, vantageScore3ChangeDirection?: Types.TuVantageScore3ChangeDirections | null, vantageScore3ChangeDirection7Days?: Types.TuVantageScore3ChangeDirections | null } | null };

export type TotalNetWorthBalanceFragment = { __typename?: 'Query', netWorthBalancesByFinancialDataCategorization?: { __typename?: 'NetWorthBalances', totalNetWorth?: number | null, totalNetWorthIncludingHomeEquity?: number | null } | null };

export type CashFlowRemainingFragment = { __typename?: 'Query', cashFlowBreakdown?: { __typename?: 'CashFlowBreakdown', remaining?: number | null } | null };

export type NonInsightFeedCardsFragment = { __typename?: 'Query', nonInsightFeedCards?: Array<{ __typename?: 'FeedCard', id: string, slug?: string | null, displayPlatforms?: Array<string> | null, indexInStatement?: number | null, cardTemplate?: { __typename?: 'FeedCardTemplate', id: string, renderId: string } | null, recommendation?: { __typename?: 'FeedCardRecommendation', id: string, actionTarget?: string | null, actionText?: string | null, actionType?: string | null, actionMobileTarget?: string | null } | null, fields?: { __typename?: 'FeedCardContent', data?: unknown | null, primaryCta?: string | null, title?: string | null, primaryAction?: { __typename?: 'FeedCardPrimaryAction', mobileTarget?: string | null, target?: string | null, type?: string | null } | null, cardActions?: Array<{ __typename?: 'FeedCardAction', href?: string | null, id?: string | null, type?: string | null }> | null } | null }> | null };

export type FeedCardFieldsFragment = { __typename?: 'FeedCard', id: string, slug?: string | null, displayPlatforms?: Array<string> | null, indexInStatement?: number | null, cardTemplate?: { __typename?: 'FeedCardTemplate', id: string, renderId: string } | null, recommendation?: { __typename?: 'FeedCardRecommendation', id: string, actionTarget?: string | null, actionText?: string | null, actionType?: string | null, actionMobileTarget?: string | null } | null, fields?: { __typename?: 'FeedCardContent', data?: unknown | null, primaryCta?: string | null, title?: string | null, primaryAction?: { __typename?: 'FeedCardPrimaryAction', mobileTarget?: string | null, target?: string | null, type?: string | null } | null, cardActions?: Array<{ __typename?: 'FeedCardAction', href?: string | null, id?: string | null, type?: string | null }> | null } | null };

export type UserWalletCardMemberHomeFragmentFragment = { __typename?: 'UserWalletCard', id: string, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, productId?: string | null } | null, image?: { __typename?: 'EntityPlacementImage', source?: string | null, sourceMedium?: string | null } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null } | null };

export type CollapsibleChecklistModuleStateFragmentFragment = { __typename?: 'CollapsibleChecklistModuleState', id: Types.CollapsibleChecklistModuleEnum, isOpen: boolean };

export type GetNetWorthScreenDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthScreenDataQuery = { __typename?: 'Query', linkedFinancialPortals?: { __typename?: 'GetPortalsResponse', portals: Array<{ __typename?: 'FinancialPortal', id: string }> } | null, netWorthAccounts?: { __typename?: 'NetWorthAccountsResponse', accounts: Array<{ __typename?: 'NetWorthAccount', id: string, financialAccountId: string, isHiddenFromNetWorth: boolean }> } | null };

export type GetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQuery = { __typename?: 'Query', netWorthBalancesByFinancialDataCategorization?: { __typename?: 'NetWorthBalances', totalAssets?: number | null, totalAssetsIncludingHomeValues?: number | null, totalDebts?: number | null, totalDebtsExcludingMortgages?: number | null, totalHomeEquity?: number | null, totalNetWorth?: number | null, totalNetWorthIncludingHomeEquity?: number | null, assetSums?: { __typename?: 'NetWorthAssetSums', checkingSum?: number | null, savingsSum?: number | null, investmentSum?: number | null, retirementSum?: number | null, homeValueSum?: number | null, autoValueSum?: number | null, personalPropertyValueSum?: number | null } | null, debtSums?: { __typename?: 'NetWorthDebtSums', loanSum?: number | null, creditCardSum?: number | null, nonMortgageLoanSum?: number | null, mortgageSum?: number | null } | null } | null };

export type GetWealthRecommenderNetWorthBalancesByFinancialDataCategorizationJsatQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetWealthRecommenderNetWorthBalancesByFinancialDataCategorizationJsatQuery = { __typename?: 'Query', netWorthBalancesByFinancialDataCategorization?: { __typename?: 'NetWorthBalances', totalAssets?: number | null, totalAssetsIncludingHomeValues?: number | null, totalDebts?: number | null, totalDebtsExcludingMortgages?: number | null, totalHomeEquity?: number | null, totalNetWorth?: number | null, totalNetWorthIncludingHomeEquity?: number | null, assetSums?: { __typename?: 'NetWorthAssetSums', checkingSum?: number | null, savingsSum?: number | null, investmentSum?: number | null, retirementSum?: number | null, homeValueSum?: number | null, autoValueSum?: number | null, personalPropertyValueSum?: number | null } | null, debtSums?: { __typename?: 'NetWorthDebtSums', loanSum?: number | null, creditCardSum?: number | null, nonMortgageLoanSum?: number | null, mortgageSum?: number | null } | null } | null };

export type GetNetWorthBalancesGroupsNetWorthSummaryQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthBalancesGroupsNetWorthSummaryQuery = { __typename?: 'Query', _netWorthBalancesByFinancialDataCategorizationGroups: Array<{ __typename?: 'NetWorthAccountGroupData', type: Types.NetWorthAccountGroupTypeEnum, amount?: number | null }> };

export type GetNetWorthAccountsAndBreakdownDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthAccountsAndBreakdownDataQuery = { __typename?: 'Query', netWorthBalancesByFinancialDataCategorization?: { __typename?: 'NetWorthBalances', assetSums?: { __typename?: 'NetWorthAssetSums', checkingSum?: number | null, savingsSum?: number | null, investmentSum?: number | null, retirementSum?: number | null, homeValueSum?: number | null, autoValueSum?: number | null, personalPropertyValueSum?: number | null } | null, debtSums?: { __typename?: 'NetWorthDebtSums', loanSum?: number | null, creditCardSum?: number | null, nonMortgageLoanSum?: number | null, mortgageSum?: number | null } | null } | null, _netWorthLoanAccounts: Array<{ __typename?: 'FinancialAccount', _isHiddenFromNetWorth: boolean, _isSelfReported: boolean, name: string, id: string, balance?: number | null, isHidden: boolean, lastSyncedAt?: string | null, updatedAt?: string | null, mask?: string | null, type: Types.FinancialAccountType, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, canonicalInstitutionId?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null }>, _netWorthCreditCardAccounts: Array<{ __typename?: 'FinancialAccount', _isHiddenFromNetWorth: boolean, _isSelfReported: boolean, name: string, id: string, balance?: number | null, isHidden: boolean, lastSyncedAt?: string | null, updatedAt?: string | null, mask?: string | null, type: Types.FinancialAccountType, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, canonicalInstitutionId?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null }>, _netWorthCashGroupAccounts: Array<{ __typename?: 'FinancialAccount', _isHiddenFromNetWorth: boolean, _isSelfReported: boolean, name: string, id: string, balance?: number | null, isHidden: boolean, lastSyncedAt?: string | null, updatedAt?: string | null, mask?: string | null, type: Types.FinancialAccountType, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, canonicalInstitutionId?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null }>, _netWorthInvestmentGroupAccounts: Array<{ __typename?: 'FinancialAccount', _isHiddenFromNetWorth: boolean, _isSelfReported: boolean, name: string, id: string, balance?: number | null, isHidden: boolean, lastSyncedAt?: string | null, updatedAt?: string | null, mask?: string | null, type: Types.FinancialAccountType, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, canonicalInstitutionId?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null }>, _netWorthRealAssets: Array<
    | { __typename?: 'NetWorthHomeIntegrated', id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean, address?: { __typename?: 'NetWorthHomeAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null } | null, externalInfo?: { __typename?: 'NetWorthHomeExternalInfo', source?: Types.NetWorthHomeValueResultSourceEnum | null, value?: number | null } | null }
    | { __typename?: 'NetWorthRealAssetSelfReported', nickname?: string | null, id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean }
  > };

export type GetFinancialPortalsNetWorthAccountsAndBreakdownQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetFinancialPortalsNetWorthAccountsAndBreakdownQuery = { __typename?: 'Query', _financialPortals: Array<{ __typename?: 'FinancialPortal', id: string }> };

export type GetNetWorthHistoryQueryVariables = Types.Exact<{
  netWorthFilter: Types.NetWorthHistoryFiltersEnum;
  effectiveDate: Types.Scalars['DateTimeWithTimeOffset']['input'];
}>;


export type GetNetWorthHistoryQuery = { __typename?: 'Query', netWorthHistory?: { __typename?: 'NetWorthHistoryResponse', netWorthFilter: Types.NetWorthHistoryFiltersEnum, history: Array<{ __typename?: 'NetWorthHistoryDataPoint', date: string, value?: number | null }> } | null };

export type GetNetWorthHistoryGraphQueryVariables = Types.Exact<{
  netWorthFilter: Types.NetWorthHistoryFiltersEnum;
}>;


export type GetNetWorthHistoryGraphQuery = { __typename?: 'Query', _netWorthHistoryGraph: Array<{ __typename?: 'NetWorthHistoryGraphHistoryData', interval: Types.NetWorthHistoryGraphIntervalsEnum, history: Array<{ __typename?: 'NetWorthHistoryDataPoint', date: string, value?: number | null }> }> };

export type GetNetWorthHistorySnapshotNotificationQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthHistorySnapshotNotificationQuery = { __typename?: 'Query', netWorthHistorySnapshotNotification?: { __typename?: 'NetWorthHistorySnapshotNotificationResponse', showSnapshotNotification: boolean } | null, membershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', netWorthSnapshotNotificationDismissedAt?: string | null } | null };

export type DismissNetWorthSnapshotNotificationHistoryIncompleteCardMutationVariables = Types.Exact<{
  dismissedAt: Types.Scalars['DateTime']['input'];
}>;


export type DismissNetWorthSnapshotNotificationHistoryIncompleteCardMutation = { __typename?: 'Mutation', updateMembershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', netWorthSnapshotNotificationDismissedAt?: string | null } | null };

export type GetAccountsListDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAccountsListDataQuery = { __typename?: 'Query', financialPortalsWithoutAccounts: Array<{ __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, primarySource?: Types.FinancialDataSource | null, errorMessage?: Types.FinancialPortalErrorMessage | null, isActiveSync?: boolean | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, aggregatorType?: Types.MarketplaceAggregatorType | null, externalId?: string | null, name: string, logoUrl?: string | null } | null }> };

export type GetAccountsListYodleeAccountRowDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetAccountsListYodleeAccountRowDataQuery = { __typename?: 'Query', financialPortals: Array<{ __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, isActiveSync?: boolean | null, isRefreshing?: boolean | null, primarySource?: Types.FinancialDataSource | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', logoUrl?: string | null } | null }> };

export type DismissGhostCtaMutationVariables = Types.Exact<{
  netWorthGhostCtasDismissed: Types.Scalars['JSON']['input'];
}>;


export type DismissGhostCtaMutation = { __typename?: 'Mutation', updateMembershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', netWorthGhostCtasDismissed?: unknown | null } | null };

export type GetNetWorthActivationChecklistDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthActivationChecklistDataQuery = { __typename?: 'Query', _netWorthCheckingAccounts: Array<{ __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, isHidden: boolean, financialPortal?: { __typename?: 'FinancialPortal', marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, logoUrl?: string | null } | null } | null }>, _netWorthSavingsAccounts: Array<{ __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, isHidden: boolean, financialPortal?: { __typename?: 'FinancialPortal', marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, logoUrl?: string | null } | null } | null }>, _netWorthInvestmentGroupAccounts: Array<{ __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, isHidden: boolean, financialPortal?: { __typename?: 'FinancialPortal', marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, logoUrl?: string | null } | null } | null }>, _netWorthDebtGroupAccounts: Array<{ __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, isHidden: boolean, financialPortal?: { __typename?: 'FinancialPortal', marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, logoUrl?: string | null } | null } | null }>, _financialPortalsWithoutAccounts: Array<{ __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, primarySource?: Types.FinancialDataSource | null, errorMessage?: Types.FinancialPortalErrorMessage | null, isActiveSync?: boolean | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, aggregatorType?: Types.MarketplaceAggregatorType | null, externalId?: string | null, name: string, logoUrl?: string | null } | null }> };

export type GetIsActivationChecklistFullyLinkedQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetIsActivationChecklistFullyLinkedQuery = { __typename?: 'Query', _isNetWorthActivationChecklistFullyLinked: boolean };

export type GetNetWorthAccountsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthAccountsQuery = { __typename?: 'Query', netWorthAccounts?: { __typename?: 'NetWorthAccountsResponse', accounts: Array<{ __typename?: 'NetWorthAccount', id: string, financialAccountId: string, isHiddenFromNetWorth: boolean }> } | null };

export type GetNetWorthAccountByFinancialAccountIdQueryVariables = Types.Exact<{
  financialAccountId: Types.Scalars['ID']['input'];
}>;


export type GetNetWorthAccountByFinancialAccountIdQuery = { __typename?: 'Query', netWorthAccountByFinancialAccountId?: { __typename?: 'NetWorthAccountResponse', account?: { __typename?: 'NetWorthAccount', id: string, financialAccountId: string, isHiddenFromNetWorth: boolean } | null } | null };

export type UpdateNetWorthAccountVisibilityMutationVariables = Types.Exact<{
  netWorthAccountId: Types.Scalars['ID']['input'];
  isHiddenFromNetWorth: Types.Scalars['Boolean']['input'];
}>;


export type UpdateNetWorthAccountVisibilityMutation = { __typename?: 'Mutation', updateNetWorthAccountVisibility?: { __typename?: 'UpdateNetWorthAccountVisibilityResponse', account?: { __typename?: 'NetWorthAccount', id: string, financialAccountId: string, isHiddenFromNetWorth: boolean } | null } | null };

export type NetWorthAccountAndBreakdownAccountFieldsFragment = { __typename?: 'FinancialAccount', _isHiddenFromNetWorth: boolean, _isSelfReported: boolean, name: string, id: string, balance?: number | null, isHidden: boolean, lastSyncedAt?: string | null, updatedAt?: string | null, mask?: string | null, type: Types.FinancialAccountType, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, canonicalInstitutionId?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null };

export type NetWorthActivationChecklistAccountDataFragment = { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, isHidden: boolean, financialPortal?: { __typename?: 'FinancialPortal', marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, logoUrl?: string | null } | null } | null };

export type HistoryFragment = { __typename?: 'NetWorthHistoryResponse', netWorthFilter: Types.NetWorthHistoryFiltersEnum, history: Array<{ __typename?: 'NetWorthHistoryDataPoint', date: string, value?: number | null }> };

export type EntityPlacementDriverFragmentFragment = { __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null };

export type EntityRawDriverFragmentFragment = { __typename?: 'RawDriver', id?: string | null, description?: string | null, label?: string | null, value?: string | null, tooltip?: string | null };

type MarketplaceEntityWithPlacementFragment_CreditCardsOfferV2_Fragment = { __typename?: 'CreditCardsOfferV2', displayName?: string | null, monetizable?: boolean | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null };

type MarketplaceEntityWithPlacementFragment_BankingOfferV2_Fragment = { __typename?: 'BankingOfferV2', displayName?: string | null, monetizable?: boolean | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null };

type MarketplaceEntityWithPlacementFragment_BankingInstitutionV2_Fragment = { __typename?: 'BankingInstitutionV2', displayName?: string | null, monetizable?: boolean | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null };

type MarketplaceEntityWithPlacementFragment_PersonalLoansOfferV2_Fragment = { __typename?: 'PersonalLoansOfferV2', displayName?: string | null, monetizable?: boolean | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null };

export type MarketplaceEntityWithPlacementFragmentFragment =
  | MarketplaceEntityWithPlacementFragment_CreditCardsOfferV2_Fragment
  | MarketplaceEntityWithPlacementFragment_BankingOfferV2_Fragment
  | MarketplaceEntityWithPlacementFragment_BankingInstitutionV2_Fragment
  | MarketplaceEntityWithPlacementFragment_PersonalLoansOfferV2_Fragment
;

type MarketplaceEntityWithBestOfAwardsFragment_CreditCardsOfferV2_Fragment = { __typename?: 'CreditCardsOfferV2', bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null };

type MarketplaceEntityWithBestOfAwardsFragment_BankingOfferV2_Fragment = { __typename?: 'BankingOfferV2', bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null };

type MarketplaceEntityWithBestOfAwardsFragment_PersonalLoansOfferV2_Fragment = { __typename?: 'PersonalLoansOfferV2', bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null };

export type MarketplaceEntityWithBestOfAwardsFragmentFragment =
  | MarketplaceEntityWithBestOfAwardsFragment_CreditCardsOfferV2_Fragment
  | MarketplaceEntityWithBestOfAwardsFragment_BankingOfferV2_Fragment
  | MarketplaceEntityWithBestOfAwardsFragment_PersonalLoansOfferV2_Fragment
;

export type CreditCardsOfferV2FragmentFragment = { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null };

export type MarketplaceBankingOfferV2FragmentFragment = { __typename?: 'BankingOfferV2', apyAnnotation?: string | null, accountDetails?: Array<string> | null, applyLink?: string | null, balanceToAvoidFees?: string | null, bonusDetails?: string | null, consBullets?: Array<string> | null, displayApy?: string | null, federallyInsuredAnnotation?: string | null, feeAtm?: string | null, feeEarlyClosure?: string | null, feeMonthly?: string | null, feeMonthlySubCopy?: string | null, feeOverdraft?: string | null, prosBullets?: Array<string> | null, slug?: string | null, starRating?: number | null, starRatingTooltip?: string | null, subProductTypeLabel?: string | null, displayName?: string | null, monetizable?: boolean | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'BankingProductV2', institution?: { __typename?: 'BankingInstitutionV2', displayName?: string | null } | null } | null, rawDrivers?: Array<{ __typename?: 'RawDriver', id?: string | null, description?: string | null, label?: string | null, value?: string | null, tooltip?: string | null }> | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null };

export type MarketplacePersonalLoansOfferV2FragmentFragment = { __typename?: 'PersonalLoansOfferV2', applyLink?: string | null, consBullets?: Array<string> | null, disclaimer?: string | null, feesBullets?: Array<string> | null, keyFactsBullets?: Array<string> | null, monthlyPayment?: string | null, qualificationsBullets?: Array<string> | null, reviewLink?: string | null, prosBullets?: Array<string> | null, starRating?: number | null, starRatingTooltip?: string | null, displayName?: string | null, monetizable?: boolean | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null };

type UniversalProductCard_CreditCardsOfferV2_Fragment = { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null };

type UniversalProductCard_BankingOfferV2_Fragment = { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null };

type UniversalProductCard_PersonalLoansOfferV2_Fragment = { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null };

export type UniversalProductCardFragment =
  | UniversalProductCard_CreditCardsOfferV2_Fragment
  | UniversalProductCard_BankingOfferV2_Fragment
  | UniversalProductCard_PersonalLoansOfferV2_Fragment
;

export type BankingCdApyFragmentFragment = { __typename?: 'BankingOfferV2', apyAnnotation?: string | null, displayApy?: string | null };

export type RoundupFieldsFragment = { __typename?: 'Roundup', id: string, slug?: string | null, productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', title?: string | null, description?: string | null, productCards?: Array<{ __typename?: 'RoundupProductCard', marketplaceEntity?:
          | { __typename?: 'CreditCardsOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
          | { __typename?: 'BankingOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, federallyInsuredAnnotation?: string | null, subProductTypeLabel?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'BankingInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
          | { __typename?: 'PersonalLoansOfferV2', id: string, name: string, productType?: Types.MarketplaceProductTypeEnum | null, versionId?: string | null, starRating?: number | null, starRatingTooltip?: string | null, reviewLink?: string | null, isMonetizing?: boolean | null, displayName?: string | null, monetizable?: boolean | null, institution?: { __typename?: 'PersonalLoansInstitutionV2', id: string, name: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null }
         | null, drivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> | null }> | null } | null };

export type CdRoundupApyFieldsFragment = { __typename?: 'Roundup', productCardsSection?: { __typename?: 'RoundupProductCardsSection', categorySections?: Array<{ __typename?: 'RoundupCategorySection', productCards?: Array<{ __typename?: 'RoundupProductCard', oneYearApyEntity?: { __typename?: 'BankingOfferV2', apyAnnotation?: string | null, displayApy?: string | null } | null, threeYearApyEntity?: { __typename?: 'BankingOfferV2', apyAnnotation?: string | null, displayApy?: string | null } | null, fiveYearApyEntity?: { __typename?: 'BankingOfferV2', apyAnnotation?: string | null, displayApy?: string | null } | null }> | null }> | null } | null };

export type BestCreditCardRecommendationsFieldsFragment = { __typename?: 'BccPageCard', bottomLine?: string | null, cardId?: string | null, date?: string | null, description?: string | null, id: string, link?: string | null, modified?: string | null, slug?: string | null, status?: string | null, title?: string | null, type?: Types.PostTypeEnum | null, creditCardOffer?: { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null } | null, classicDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, rewardsDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null };

export type BestCreditCardsRecommendationsDataFragment = { __typename?: 'Query', userBestCreditCardRecommendations?: { __typename?: 'UserBestCreditCardRecommendationsResponse', recommendations: Array<{ __typename?: 'BccPageCard', bottomLine?: string | null, cardId?: string | null, date?: string | null, description?: string | null, id: string, link?: string | null, modified?: string | null, slug?: string | null, status?: string | null, title?: string | null, type?: Types.PostTypeEnum | null, creditCardOffer?: { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null } | null, classicDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, rewardsDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> } | null };

export type CreditCardOffersCarouselDataFragment = { __typename?: 'Query', tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3?: number | null } | null, userBestCreditCardRecommendations?: { __typename?: 'UserBestCreditCardRecommendationsResponse', recommendations: Array<{ __typename?: 'BccPageCard', bottomLine?: string | null, cardId?: string | null, date?: string | null, description?: string | null, id: string, link?: string | null, modified?: string | null, slug?: string | null, status?: string | null, title?: string | null, type?: Types.PostTypeEnum | null, creditCardOffer?: { __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null } | null, classicDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, rewardsDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null }> } | null };

export type BaseCreditCardDetailsFragmentFragment = { __typename?: 'CreditCardOfferDetails', annualFeeDetails?: string | null, applyPayPerCall?: string | null, balanceTransferFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferInfoTime?: number | null, balanceTransferIntroApr?: number | null, billingCycleUnits?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFee?: number | null, imageSource?: string | null, imageSourceLarge?: string | null, imageSourceMedium?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, legacyId: number, marketingBullets?: Array<string> | null, marketingBulletsWithoutTermsFeesLink?: Array<string> | null, maxFico?: number | null, minFico?: number | null, ongoingApr?: string | null, prosBullets?: Array<string> | null, rating?: number | null, relatedCardIds?: Array<number> | null, rewardRateNotes?: string | null, slug?: string | null };

export type RewardsCreditCardDetailsFragmentFragment = { __typename?: 'CreditCardOfferDetails', annualFee?: number | null, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, rewardType?: Types.CreditCardOfferRewardType | null, annualFeeDetails?: string | null, applyPayPerCall?: string | null, balanceTransferFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferInfoTime?: number | null, balanceTransferIntroApr?: number | null, billingCycleUnits?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFee?: number | null, imageSource?: string | null, imageSourceLarge?: string | null, imageSourceMedium?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, legacyId: number, marketingBullets?: Array<string> | null, marketingBulletsWithoutTermsFeesLink?: Array<string> | null, maxFico?: number | null, minFico?: number | null, ongoingApr?: string | null, prosBullets?: Array<string> | null, rating?: number | null, relatedCardIds?: Array<number> | null, slug?: string | null, rewardCategoriesBestRates?: Array<{ __typename?: 'CreditCardOfferRewardCategoryRate', category: Types.CreditCardOfferRewardCategoryType, rate: number }> | null };

export type AllCreditCardOfferFieldsFragmentFragment = { __typename?: 'CreditCardOffer', id: string, name: string, status?: Types.MarketplaceStatusEnum | null, derivedDetails?: { __typename?: 'CreditCardOfferDerivedDetails', applyLink?: string | null, approvalLikelihood?: number | null, termsFeesRedirectLink?: string | null } | null, details?: { __typename?: 'CreditCardOfferDetails', annualFee?: number | null, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, rewardType?: Types.CreditCardOfferRewardType | null, annualFeeDetails?: string | null, applyPayPerCall?: string | null, balanceTransferFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferInfoTime?: number | null, balanceTransferIntroApr?: number | null, billingCycleUnits?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFee?: number | null, imageSource?: string | null, imageSourceLarge?: string | null, imageSourceMedium?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, legacyId: number, marketingBullets?: Array<string> | null, marketingBulletsWithoutTermsFeesLink?: Array<string> | null, maxFico?: number | null, minFico?: number | null, ongoingApr?: string | null, prosBullets?: Array<string> | null, rating?: number | null, relatedCardIds?: Array<number> | null, slug?: string | null, rewardCategoriesBestRates?: Array<{ __typename?: 'CreditCardOfferRewardCategoryRate', category: Types.CreditCardOfferRewardCategoryType, rate: number }> | null } | null, institution?: { __typename?: 'CreditCardInstitution', id: string, name: string } | null, product?: { __typename?: 'CreditCardProduct', id: string } | null };

export type ProductOfferFieldsFragment = { __typename?: 'ProductOfferEntity', cta: unknown, detailedDrivers?: unknown | null, displayName: string, drivers: unknown, imageSource: string, institutionId: string, marketplaceId: string, productId: string, reviewLink: string, starRating: number, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null };

type AccountOfferFragment_InvestmentAccountOffer_Fragment = { __typename?: 'InvestmentAccountOffer', imageUrl?: string | null, rating?: number | null, reviewUrl?: string | null, providerName?: string | null, slug?: string | null };

type AccountOfferFragment_SavingsAccountOffer_Fragment = { __typename?: 'SavingsAccountOffer', imageUrl?: string | null, rating?: number | null, reviewUrl?: string | null, providerName?: string | null, slug?: string | null };

export type AccountOfferFragmentFragment =
  | AccountOfferFragment_InvestmentAccountOffer_Fragment
  | AccountOfferFragment_SavingsAccountOffer_Fragment
;

export type GetFinancialPortalByIdQueryVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialPortalByIdQuery = { __typename?: 'Query', financialPortalById?: { __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, secondaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, logoUrl?: string | null, loginUrl?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null, externalId?: string | null } | null } | null };

export type GetFinancialPortalByIdFromPlaidFsmQueryVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialPortalByIdFromPlaidFsmQuery = { __typename?: 'Query', financialPortalById?: { __typename?: 'FinancialPortal', id: string, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', accountsMapping?: unknown | null, migratedToFinancialPortalId?: string | null } | null, accounts?: Array<{ __typename?: 'FinancialAccount', id: string, type: Types.FinancialAccountType, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, mask?: string | null, name: string }> | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, logoUrl?: string | null } | null } | null };

export type GetPortalByIdWithMigrationDetailsQueryVariables = Types.Exact<{
  portalId: Types.Scalars['ID']['input'];
}>;


export type GetPortalByIdWithMigrationDetailsQuery = { __typename?: 'Query', financialPortalById?: { __typename?: 'FinancialPortal', id: string, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', accountsMapping?: unknown | null, newAccountIds?: Array<string> | null, oldAccountIds?: Array<string> | null, recommendedMarketplaceInstitutionId?: string | null } | null } | null };

export type GetFinancialPortalByInstitutionIdForAccountLinkingFsmQueryVariables = Types.Exact<{
  marketplaceInstitutionId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialPortalByInstitutionIdForAccountLinkingFsmQuery = { __typename?: 'Query', financialPortalByInstitutionId?: { __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, errorMessage?: Types.FinancialPortalErrorMessage | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, aggregatorType?: Types.MarketplaceAggregatorType | null, externalId?: string | null, loginUrl?: string | null, logoUrl?: string | null } | null } | null };

export type GetFinancialPortalByInstitutionIdQueryVariables = Types.Exact<{
  marketplaceInstitutionId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialPortalByInstitutionIdQuery = { __typename?: 'Query', financialPortalByInstitutionId?: { __typename?: 'FinancialPortal', id: string, sourceInstitutionId?: string | null, sourceEntityId?: string | null, authState?: Types.FinancialPortalAuthState | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string } | null } | null };

export type GetPortalByInstitutionIdQueryVariables = Types.Exact<{
  marketplaceInstitutionId: Types.Scalars['ID']['input'];
}>;


export type GetPortalByInstitutionIdQuery = { __typename?: 'Query', financialPortalByInstitutionId?: { __typename?: 'FinancialPortal', id: string, errorMessage?: Types.FinancialPortalErrorMessage | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, primarySource?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', aggregatorType?: Types.MarketplaceAggregatorType | null, externalId?: string | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null };

export type GetFinancialPortalByInstitutionQueryVariables = Types.Exact<{
  marketplaceInstitutionId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialPortalByInstitutionQuery = { __typename?: 'Query', financialPortalByInstitutionId?: { __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, sourceInstitutionId?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, aggregatorType?: Types.MarketplaceAggregatorType | null, name: string, loginUrl?: string | null, logoUrl?: string | null } | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', accountsMapping?: unknown | null, migratedFromFinancialPortalId?: string | null, migratedToFinancialPortalId?: string | null, recommendedMarketplaceInstitutionId?: string | null } | null } | null };

export type GetFinancialPortalsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetFinancialPortalsQuery = { __typename?: 'Query', financialPortals?: { __typename?: 'GetPortalsResponse', portals: Array<{ __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, isRefreshing?: boolean | null, lastRefreshedAt?: string | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, logoUrl?: string | null, iavEnabled?: boolean | null, iavAdminDeactivated?: boolean | null, externalId?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null } | null }> } | null };

export type GetLinkedFinancialPortalsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetLinkedFinancialPortalsQuery = { __typename?: 'Query', linkedFinancialPortals?: { __typename?: 'GetPortalsResponse', portals: Array<{ __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, isRefreshing?: boolean | null, lastRefreshedAt?: string | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, logoUrl?: string | null, iavEnabled?: boolean | null, iavAdminDeactivated?: boolean | null, externalId?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null } | null }> } | null };

export type GetTotalPortalsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetTotalPortalsQuery = { __typename?: 'Query', linkedFinancialPortals?: { __typename?: 'GetPortalsResponse', portals: Array<{ __typename?: 'FinancialPortal', id: string }> } | null };

export type GetTotalPortalsForLinkedAccountsCheckQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetTotalPortalsForLinkedAccountsCheckQuery = { __typename?: 'Query', linkedFinancialPortals?: { __typename?: 'GetPortalsResponse', portals: Array<{ __typename?: 'FinancialPortal', id: string }> } | null };

export type GetFinancialPortalByIdForYodleeFsmQueryVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialPortalByIdForYodleeFsmQuery = { __typename?: 'Query', _financialPortalById?: { __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, errorMessage?: Types.FinancialPortalErrorMessage | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, externalId?: string | null } | null } | null };

export type GetFinancialPortalByMarketplaceInstitutionIdFromYodleeFsmQueryVariables = Types.Exact<{
  marketplaceInstitutionId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialPortalByMarketplaceInstitutionIdFromYodleeFsmQuery = { __typename?: 'Query', _financialPortalByMarketplaceInstitutionId?: { __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, errorMessage?: Types.FinancialPortalErrorMessage | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, externalId?: string | null } | null } | null };

export type GetFinancialPortalsActivationQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetFinancialPortalsActivationQuery = { __typename?: 'Query', _financialPortals: Array<{ __typename?: 'FinancialPortal', isActiveSync?: boolean | null, id: string, authState?: Types.FinancialPortalAuthState | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null }> };

export type GetFinancialPortalsForManageAccountsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetFinancialPortalsForManageAccountsQuery = { __typename?: 'Query', _financialPortals: Array<{ __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, accountsState?: Types.FinancialPortalProductState | null, transactionsState?: Types.FinancialPortalProductState | null, isActiveSync?: boolean | null, primarySource?: Types.FinancialDataSource | null, errorMessage?: Types.FinancialPortalErrorMessage | null, isDeleting: boolean, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, logoUrl?: string | null, loginUrl?: string | null, id: string, aggregatorType?: Types.MarketplaceAggregatorType | null, externalId?: string | null } | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null }> };

export type GetFinancialPortalByIdForManageProviderAccountQueryVariables = Types.Exact<{
  financialPortalId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialPortalByIdForManageProviderAccountQuery = { __typename?: 'Query', _financialPortalById?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, authState?: Types.FinancialPortalAuthState | null, errorMessage?: Types.FinancialPortalErrorMessage | null, id: string, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, transactionsState?: Types.FinancialPortalProductState | null, isDeleting: boolean, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, logoUrl?: string | null, loginUrl?: string | null, externalId?: string | null } | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null, migratedToFinancialPortalId?: string | null } | null } | null };

export type FinancialPortalFragmentFragment = { __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, isRefreshing?: boolean | null, lastRefreshedAt?: string | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, logoUrl?: string | null, iavEnabled?: boolean | null, iavAdminDeactivated?: boolean | null, externalId?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null } | null };

export type FinancialPortalsForUserFragmentFragment = { __typename?: 'Query', financialPortals?: { __typename?: 'GetPortalsResponse', portals: Array<{ __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, isRefreshing?: boolean | null, lastRefreshedAt?: string | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, logoUrl?: string | null, iavEnabled?: boolean | null, iavAdminDeactivated?: boolean | null, externalId?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null } | null }> } | null };

export type LinkedFinancialPortalsForUserFragmentFragment = { __typename?: 'Query', linkedFinancialPortals?: { __typename?: 'GetPortalsResponse', portals: Array<{ __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, isRefreshing?: boolean | null, lastRefreshedAt?: string | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, logoUrl?: string | null, iavEnabled?: boolean | null, iavAdminDeactivated?: boolean | null, externalId?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null } | null }> } | null };

export type GetFinancialPortalByIdQueryMarketplaceInstitutionFragment = { __typename?: 'AccountAggregationInstitution', id: string, name: string, logoUrl?: string | null, loginUrl?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null, externalId?: string | null };

export type GetFinancialPortalByIdQueryPortalFragment = { __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, secondaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, logoUrl?: string | null, loginUrl?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null, externalId?: string | null } | null };

export type GetFinancialPortalsForManageAccountsQueryPortalFragment = { __typename?: 'FinancialPortal', id: string, authState?: Types.FinancialPortalAuthState | null, accountsState?: Types.FinancialPortalProductState | null, transactionsState?: Types.FinancialPortalProductState | null, isActiveSync?: boolean | null, primarySource?: Types.FinancialDataSource | null, errorMessage?: Types.FinancialPortalErrorMessage | null, isDeleting: boolean, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', name: string, logoUrl?: string | null, loginUrl?: string | null, id: string, aggregatorType?: Types.MarketplaceAggregatorType | null, externalId?: string | null } | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null };

export type GetFinancialPortalByIdForManageProviderAccountQueryPortalFragment = { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, authState?: Types.FinancialPortalAuthState | null, errorMessage?: Types.FinancialPortalErrorMessage | null, id: string, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, transactionsState?: Types.FinancialPortalProductState | null, isDeleting: boolean, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, logoUrl?: string | null, loginUrl?: string | null, externalId?: string | null } | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null, migratedToFinancialPortalId?: string | null } | null };

export type IsDeletingFragment = { __typename: 'FinancialPortal', isDeleting: boolean };

export type GetNetWorthRealAssetsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthRealAssetsQuery = { __typename?: 'Query', netWorthRealAssets?: { __typename?: 'NetWorthRealAssetsResponse', assets: Array<
      | { __typename?: 'NetWorthHomeIntegrated', id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean, address?: { __typename?: 'NetWorthHomeAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null } | null, externalInfo?: { __typename?: 'NetWorthHomeExternalInfo', source?: Types.NetWorthHomeValueResultSourceEnum | null, value?: number | null } | null }
      | { __typename?: 'NetWorthRealAssetSelfReported', nickname?: string | null, id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean }
    > } | null };

export type GetNetWorthRealAssetQueryVariables = Types.Exact<{
  netWorthRealAssetId: Types.Scalars['ID']['input'];
}>;


export type GetNetWorthRealAssetQuery = { __typename?: 'Query', netWorthRealAsset?: { __typename?: 'NetWorthRealAssetResponse', asset?:
      | { __typename?: 'NetWorthHomeIntegrated', id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean, address?: { __typename?: 'NetWorthHomeAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null } | null, externalInfo?: { __typename?: 'NetWorthHomeExternalInfo', source?: Types.NetWorthHomeValueResultSourceEnum | null, value?: number | null } | null }
      | { __typename?: 'NetWorthRealAssetSelfReported', nickname?: string | null, id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean }
     | null } | null };

export type FetchNetWorthHomeDetailsQueryVariables = Types.Exact<{
  netWorthRealAssetId: Types.Scalars['ID']['input'];
}>;


export type FetchNetWorthHomeDetailsQuery = { __typename?: 'Query', netWorthRealAsset?: { __typename?: 'NetWorthRealAssetResponse', asset?:
      | { __typename?: 'NetWorthHomeIntegrated', id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean, address?: { __typename?: 'NetWorthHomeAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null } | null, externalInfo?: { __typename?: 'NetWorthHomeExternalInfo', source?: Types.NetWorthHomeValueResultSourceEnum | null, value?: number | null } | null }
      | { __typename?: 'NetWorthRealAssetSelfReported', nickname?: string | null, id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean }
     | null } | null };

export type AddNetWorthHomeIntegratedMutationVariables = Types.Exact<{
  address: Types.NetWorthHomeIntegratedAddressInput;
  externalInfo: Types.NetWorthHomeIntegratedExternalInfoInput;
}>;


export type AddNetWorthHomeIntegratedMutation = { __typename?: 'Mutation', addNetWorthHomeIntegrated?: { __typename?: 'NetWorthHomeIntegratedResponse', asset?: { __typename?: 'NetWorthHomeIntegrated', id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean, address?: { __typename?: 'NetWorthHomeAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null } | null, externalInfo?: { __typename?: 'NetWorthHomeExternalInfo', source?: Types.NetWorthHomeValueResultSourceEnum | null, value?: number | null } | null } | null } | null };

export type AddNetWorthRealAssetSelfReportedMutationVariables = Types.Exact<{
  type: Types.NetWorthRealAssetTypeEnum;
  amount: Types.Scalars['Float']['input'];
  nickname: Types.Scalars['String']['input'];
}>;


export type AddNetWorthRealAssetSelfReportedMutation = { __typename?: 'Mutation', addNetWorthRealAssetSelfReported?: { __typename?: 'NetWorthRealAssetSelfReportedResponse', asset?: { __typename?: 'NetWorthRealAssetSelfReported', id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, nickname?: string | null, isSelfReported: boolean } | null } | null };

export type EditNetWorthRealAssetSelfReportedMutationVariables = Types.Exact<{
  netWorthRealAssetId: Types.Scalars['ID']['input'];
  amount?: Types.InputMaybe<Types.Scalars['Float']['input']>;
  nickname?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type EditNetWorthRealAssetSelfReportedMutation = { __typename?: 'Mutation', editNetWorthRealAssetSelfReported?: { __typename?: 'NetWorthRealAssetSelfReportedResponse', asset?: { __typename?: 'NetWorthRealAssetSelfReported', id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, nickname?: string | null, isSelfReported: boolean } | null } | null };

export type UpdateNetWorthRealAssetIsHiddenFromNetWorthMutationVariables = Types.Exact<{
  netWorthRealAssetId: Types.Scalars['ID']['input'];
  isHiddenFromNetWorth: Types.Scalars['Boolean']['input'];
}>;


export type UpdateNetWorthRealAssetIsHiddenFromNetWorthMutation = { __typename?: 'Mutation', updateNetWorthRealAssetIsHiddenFromNetWorth?: { __typename?: 'NetWorthRealAssetResponse', asset?:
      | { __typename?: 'NetWorthHomeIntegrated', id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean, address?: { __typename?: 'NetWorthHomeAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null } | null, externalInfo?: { __typename?: 'NetWorthHomeExternalInfo', source?: Types.NetWorthHomeValueResultSourceEnum | null, value?: number | null } | null }
      | { __typename?: 'NetWorthRealAssetSelfReported', nickname?: string | null, id: string, type: Types.NetWorthRealAssetTypeEnum, isHiddenFromNetWorth: boolean, amount?: number | null, lastReportedOrSyncedAt?: string | null, isSelfReported: boolean }
     | null } | null };

export type DeleteNetWorthRealAssetMutationVariables = Types.Exact<{
  netWorthRealAssetId: Types.Scalars['ID']['input'];
}>;


export type DeleteNetWorthRealAssetMutation = { __typename?: 'Mutation', deleteNetWorthRealAsset?: { __typename?: 'SuccessResponse', success: boolean } | null };

export type NetWorthHomeValueResultByAddressQueryVariables = Types.Exact<{
  address: Types.NetWorthHomeValueResultAddressInput;
  source?: Types.InputMaybe<Types.NetWorthHomeValueResultSourceEnum>;
}>;


export type NetWorthHomeValueResultByAddressQuery = { __typename?: 'Query', netWorthHomeValueResultByAddress?: { __typename?: 'NetWorthHomeValueResultResponse', data?: { __typename?: 'NetWorthHomeValueResultResponseData', source: Types.NetWorthHomeValueResultSourceEnum, propertyId: string, url?: string | null, value?: number | null, address?: { __typename?: 'NetWorthHomeAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null } | null } | null, error?: { __typename?: 'NetWorthHomeValueResultResponseError', errorType: Types.NetWorthHomeValueResultResponseErrorTypeEnum } | null } | null };

export type FetchNetWorthHomeValueResultWithPossibilitiesByAddressQueryVariables = Types.Exact<{
  address: Types.NetWorthHomeValueResultAddressInput;
  source?: Types.InputMaybe<Types.NetWorthHomeValueResultSourceEnum>;
}>;


export type FetchNetWorthHomeValueResultWithPossibilitiesByAddressQuery = { __typename?: 'Query', netWorthHomeValueResultWithPossibilitiesByAddress?: { __typename?: 'NetWorthHomeValueResultWithPossibilitiesResponse', data?:
      | { __typename?: 'NetWorthHomeValueResultResponseData', source: Types.NetWorthHomeValueResultSourceEnum, propertyId: string, url?: string | null, value?: number | null, type: Types.NetWorthHomeValueResultTypeEnum, address?: { __typename?: 'NetWorthHomeAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null } | null }
      | { __typename?: 'NetWorthHomeValuePossibilityResponseData', type: Types.NetWorthHomeValueResultTypeEnum, possibilities: Array<{ __typename?: 'NetWorthHomeValuePossibility', source: Types.NetWorthHomeValueResultSourceEnum, propertyId: string, url?: string | null, address?: { __typename?: 'NetWorthHomeAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zipCode?: string | null } | null }> }
     | null, error?: { __typename?: 'NetWorthHomeValueResultResponseError', errorType: Types.NetWorthHomeValueResultResponseErrorTypeEnum } | null } | null };

export type NetWorthHomeValueResultByPropertyIdQueryVariables = Types.Exact<{
  propertyId: Types.Scalars['ID']['input'];
  source: Types.NetWorthHomeValueResultSourceEnum;
}>;


export type NetWorthHomeValueResultByPropertyIdQuery = { __typename?: 'Query', netWorthHomeValueResultByPropertyId?: { __typename?: 'NetWorthHomeValueResultResponse', data?: { __typename?: 'NetWorthHomeValueResultResponseData', source: Types.NetWorthHomeValueResultSourceEnum, propertyId: string, value?: number | null } | null } | null };

export type TuCreditReportIdentityProfileAddAHomeAddressQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type TuCreditReportIdentityProfileAddAHomeAddressQuery = { __typename?: 'Query', tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', currentAddress?: { __typename?: 'TuAddress', city?: string | null, state?: string | null, addressLine1?: string | null, addressLine2?: string | null, zipCode?: string | null } | null } | null };

export type HomeAssetsAddHomeAddressQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type HomeAssetsAddHomeAddressQuery = { __typename?: 'Query', _netWorthHomeAssets: Array<
    | { __typename?: 'NetWorthHomeIntegrated', id: string }
    | { __typename?: 'NetWorthRealAssetSelfReported', id: string }
  > };

export type GetHomeAssetsAndMortgagesConfirmHomeValueScreenQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetHomeAssetsAndMortgagesConfirmHomeValueScreenQuery = { __typename?: 'Query', _netWorthHomeAssets: Array<
    | { __typename?: 'NetWorthHomeIntegrated', id: string }
    | { __typename?: 'NetWorthRealAssetSelfReported', id: string }
  >, _mortgageAccounts: Array<{ __typename?: 'FinancialAccount', id: string }> };

export type GetNetWorthRealAssetByIdConfirmSelfReportedHomeValueScreenQueryVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
}>;


export type GetNetWorthRealAssetByIdConfirmSelfReportedHomeValueScreenQuery = { __typename?: 'Query', _netWorthRealAssetById?:
    | { __typename?: 'NetWorthHomeIntegrated', amount?: number | null }
    | { __typename?: 'NetWorthRealAssetSelfReported', amount?: number | null }
   | null };

export type GetUserCardsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetUserCardsQuery = { __typename?: 'Query', userReportedCreditCards?: { __typename?: 'UserReportedCreditCardsResult', cards: Array<{ __typename?: 'RewardsCreditCard', rewardCategoryRates?: { __typename?: 'CreditCardOfferRewardCategoryRates', dining?: number | null, entertainment?: number | null, gas?: number | null, groceries?: number | null, travel?: number | null, shopping?: number | null } | null, categoryCopyOverrides?: { __typename?: 'RewardCategoryCopyOverrides', dining?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, entertainment?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, gas?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, groceries?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, travel?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, shopping?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null } | null, offer: { __typename?: 'CreditCardOffer', id: string, name: string, status?: Types.MarketplaceStatusEnum | null, derivedDetails?: { __typename?: 'CreditCardOfferDerivedDetails', applyLink?: string | null, approvalLikelihood?: number | null, termsFeesRedirectLink?: string | null } | null, details?: { __typename?: 'CreditCardOfferDetails', annualFee?: number | null, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, rewardType?: Types.CreditCardOfferRewardType | null, annualFeeDetails?: string | null, applyPayPerCall?: string | null, balanceTransferFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferInfoTime?: number | null, balanceTransferIntroApr?: number | null, billingCycleUnits?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFee?: number | null, imageSource?: string | null, imageSourceLarge?: string | null, imageSourceMedium?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, legacyId: number, marketingBullets?: Array<string> | null, marketingBulletsWithoutTermsFeesLink?: Array<string> | null, maxFico?: number | null, minFico?: number | null, ongoingApr?: string | null, prosBullets?: Array<string> | null, rating?: number | null, relatedCardIds?: Array<number> | null, slug?: string | null, rewardCategoriesBestRates?: Array<{ __typename?: 'CreditCardOfferRewardCategoryRate', category: Types.CreditCardOfferRewardCategoryType, rate: number }> | null } | null, institution?: { __typename?: 'CreditCardInstitution', id: string, name: string } | null, product?: { __typename?: 'CreditCardProduct', id: string } | null } }> } | null };

export type AddUserCardsMutationVariables = Types.Exact<{
  cards: Array<Types.UserReportedCreditCardInput> | Types.UserReportedCreditCardInput;
}>;


export type AddUserCardsMutation = { __typename?: 'Mutation', setUserReportedCreditCards?: { __typename?: 'UserReportedCreditCardsResult', cards: Array<{ __typename?: 'RewardsCreditCard', offer: { __typename?: 'CreditCardOffer', name: string, id: string, status?: Types.MarketplaceStatusEnum | null, details?: { __typename?: 'CreditCardOfferDetails', legacyId: number, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, imageSourceLarge?: string | null, rewardType?: Types.CreditCardOfferRewardType | null } | null }, rewardCategoryRates?: { __typename?: 'CreditCardOfferRewardCategoryRates', dining?: number | null, entertainment?: number | null, gas?: number | null, groceries?: number | null, travel?: number | null, shopping?: number | null } | null }> } | null };

export type RemoveCardMutationVariables = Types.Exact<{
  cardId: Types.Scalars['Int']['input'];
}>;


export type RemoveCardMutation = { __typename?: 'Mutation', removeUserReportedCreditCard?: { __typename?: 'RemoveUserReportedCreditCardResult', cardId?: number | null } | null };

export type RecommendedRewardsCreditCardsQueryVariables = Types.Exact<{
  input?: Types.InputMaybe<Types.RecommendationTypeInput>;
}>;


export type RecommendedRewardsCreditCardsQuery = { __typename?: 'Query', recommendedRewardsCreditCards?: { __typename?: 'RecommendedRewardsCreditCardsResponse', cards: Array<{ __typename?: 'RecommendedRewardsCreditCard', recommendationType: Types.RewardsCreditCardRecommendationType, recommendationDetails?: { __typename?: 'RewardsCreditCardRecommendationDetails', categorySpendingAmount?: number | null, categoryType?: Types.RewardsCreditCardRecommendationType | null, currentBestRate?: number | null, currentBestRateUnit?: Types.CreditCardOfferRewardType | null, newBestRate?: number | null, newBestRateUnit?: Types.CreditCardOfferRewardType | null, rewardIncrease?: number | null } | null, rewardsCreditCard?: { __typename?: 'RewardsCreditCard', offer: { __typename?: 'CreditCardOffer', id: string, name: string, derivedDetails?: { __typename?: 'CreditCardOfferDerivedDetails', applyLink?: string | null } | null, details?: { __typename?: 'CreditCardOfferDetails', annualFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferIntroApr?: number | null, balanceTransferInfoTime?: number | null, foreignTransactionFee?: number | null, imageSourceLarge?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, programName?: string | null, perks?: Array<string> | null, purchaseApr?: string | null, purchaseIntroApr?: number | null, purchaseIntroTerm?: number | null, rewardType?: Types.CreditCardOfferRewardType | null, rewardRateNotes?: string | null, termsFeesLink?: string | null } | null, institution?: { __typename?: 'CreditCardInstitution', id: string, name: string } | null }, rewardCategoryRates?: { __typename?: 'CreditCardOfferRewardCategoryRates', dining?: number | null, entertainment?: number | null, gas?: number | null, groceries?: number | null, shopping?: number | null, travel?: number | null } | null, categoryCopyOverrides?: { __typename?: 'RewardCategoryCopyOverrides', dining?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, entertainment?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, gas?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, groceries?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, travel?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, shopping?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null } | null } | null }> } | null };

export type RecommendedRewardsCreditCardBootstrapQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type RecommendedRewardsCreditCardBootstrapQuery = { __typename?: 'Query', recommendedRewardsCreditCards?: { __typename?: 'RecommendedRewardsCreditCardsResponse', cards: Array<{ __typename?: 'RecommendedRewardsCreditCard', recommendationType: Types.RewardsCreditCardRecommendationType }> } | null, tuCreditReportIdentityProfile?: { __typename?: 'TuCreditReportIdentityProfile', vantageScore3Bucket?: Types.TuVantageScore3Buckets | null } | null };

export type CreditCardsAutocompleteQueryVariables = Types.Exact<{
  keyword: Types.Scalars['String']['input'];
  namedQuery?: Types.InputMaybe<Types.Scalars['String']['input']>;
  limit?: Types.InputMaybe<Types.Scalars['Int']['input']>;
}>;


export type CreditCardsAutocompleteQuery = { __typename?: 'Query', creditCardOffersByKeyword?: { __typename?: 'CreditCardOffersResponse', offers: Array<{ __typename?: 'CreditCardOffer', id: string, name: string, status?: Types.MarketplaceStatusEnum | null, details?: { __typename?: 'CreditCardOfferDetails', imageSourceLarge?: string | null, legacyId: number } | null, institution?: { __typename?: 'CreditCardInstitution', id: string } | null, product?: { __typename?: 'CreditCardProduct', id: string } | null }> } | null };

export type GetPopularRewardsCardsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetPopularRewardsCardsQuery = { __typename?: 'Query', popularCards?: { __typename?: 'CreditCardOffersResponse', offers: Array<{ __typename?: 'CreditCardOffer', id: string, name: string, status?: Types.MarketplaceStatusEnum | null, details?: { __typename?: 'CreditCardOfferDetails', imageSourceLarge?: string | null, legacyId: number } | null, institution?: { __typename?: 'CreditCardInstitution', id: string } | null, product?: { __typename?: 'CreditCardProduct', id: string } | null }> } | null };

export type PublishViewedPycrExperienceMutationVariables = Types.Exact<{ [key: string]: never; }>;


export type PublishViewedPycrExperienceMutation = { __typename?: 'Mutation', publishViewedPYCRExperience?: boolean | null };

export type RewardsUserCardsFieldsFragment = { __typename?: 'RewardsCreditCard', offer: { __typename?: 'CreditCardOffer', id: string, name: string, status?: Types.MarketplaceStatusEnum | null, derivedDetails?: { __typename?: 'CreditCardOfferDerivedDetails', applyLink?: string | null, approvalLikelihood?: number | null, termsFeesRedirectLink?: string | null } | null, details?: { __typename?: 'CreditCardOfferDetails', annualFee?: number | null, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, rewardType?: Types.CreditCardOfferRewardType | null, annualFeeDetails?: string | null, applyPayPerCall?: string | null, balanceTransferFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferInfoTime?: number | null, balanceTransferIntroApr?: number | null, billingCycleUnits?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFee?: number | null, imageSource?: string | null, imageSourceLarge?: string | null, imageSourceMedium?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, legacyId: number, marketingBullets?: Array<string> | null, marketingBulletsWithoutTermsFeesLink?: Array<string> | null, maxFico?: number | null, minFico?: number | null, ongoingApr?: string | null, prosBullets?: Array<string> | null, rating?: number | null, relatedCardIds?: Array<number> | null, slug?: string | null, rewardCategoriesBestRates?: Array<{ __typename?: 'CreditCardOfferRewardCategoryRate', category: Types.CreditCardOfferRewardCategoryType, rate: number }> | null } | null, institution?: { __typename?: 'CreditCardInstitution', id: string, name: string } | null, product?: { __typename?: 'CreditCardProduct', id: string } | null } };

export type UserCardsFieldsFragment = { __typename?: 'RewardsCreditCard', offer: { __typename?: 'CreditCardOffer', name: string, status?: Types.MarketplaceStatusEnum | null, id: string, details?: { __typename?: 'CreditCardOfferDetails', legacyId: number, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, imageSourceLarge?: string | null, rating?: number | null, rewardType?: Types.CreditCardOfferRewardType | null, slug?: string | null } | null } };

export type CreditCardOfferRewardCategoryRatesFieldsFragment = { __typename?: 'CreditCardOfferRewardCategoryRates', dining?: number | null, entertainment?: number | null, gas?: number | null, groceries?: number | null, travel?: number | null, shopping?: number | null };

export type CategoryCopyOverridesFieldsFragment = { __typename?: 'RewardCategoryCopyOverrides', dining?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, entertainment?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, gas?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, groceries?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, travel?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, shopping?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null };

export type GetBasicInfoFormDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetBasicInfoFormDataQuery = { __typename?: 'Query', globalIdentityProfile?: { __typename?: 'GlobalIdentityProfile', firstName?: string | null, lastName?: string | null } | null, financialIdentityProfile?: { __typename?: 'FinancialIdentityProfile', annualIncome?: number | null, monthlyNetIncome?: number | null } | null };

export type FirstLastNameQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type FirstLastNameQuery = { __typename?: 'Query', globalIdentityProfile?: { __typename?: 'GlobalIdentityProfile', firstName?: string | null, lastName?: string | null } | null };

export type GetSubscriptionProfileQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetSubscriptionProfileQuery = { __typename?: 'Query', subscriptionIdentityProfile?: { __typename?: 'SubscriptionIdentityProfile', pushEnabled: boolean, pushCreditMonitoringEnabled: boolean, pushMarketingUpdatesEnabled: boolean, pushSpendingAlertsEnabled: boolean, pushTransactionalMarketingEnabled: boolean, pushPersonalizedContentEnabled: boolean, emailEnabled: boolean, emailCreditMonitoringEnabled: boolean, emailSpendingAlertsEnabled: boolean, emailTransactionalMarketingEnabled: boolean, emailMarketingEnabled: boolean, emailPersonalizedContentEnabled: boolean } | null };

export type UpdateSubscriptionProfileMutationVariables = Types.Exact<{
  subscriptionProfile: Types.UpdateSubscriptionProfileInput;
  identityId: Types.Scalars['String']['input'];
}>;


export type UpdateSubscriptionProfileMutation = { __typename?: 'Mutation', updateSubscriptionProfile?: { __typename?: 'SubscriptionIdentityProfile', pushEnabled: boolean, pushCreditMonitoringEnabled: boolean, pushMarketingUpdatesEnabled: boolean, pushSpendingAlertsEnabled: boolean, pushTransactionalMarketingEnabled: boolean, pushPersonalizedContentEnabled: boolean, emailEnabled: boolean, emailCreditMonitoringEnabled: boolean, emailSpendingAlertsEnabled: boolean, emailTransactionalMarketingEnabled: boolean, emailMarketingEnabled: boolean, emailPersonalizedContentEnabled: boolean } | null };

export type AddMobileAppDeviceMutationVariables = Types.Exact<{
  device: Types.MobileAppProfileDeviceInput;
}>;


export type AddMobileAppDeviceMutation = { __typename?: 'Mutation', addMobileAppDevice?: { __typename?: 'MobileAppProfileDevice', id: string } | null };

export type SubscriptionProfileFieldsFragment = { __typename?: 'SubscriptionIdentityProfile', pushEnabled: boolean, pushCreditMonitoringEnabled: boolean, pushMarketingUpdatesEnabled: boolean, pushSpendingAlertsEnabled: boolean, pushTransactionalMarketingEnabled: boolean, pushPersonalizedContentEnabled: boolean, emailEnabled: boolean, emailCreditMonitoringEnabled: boolean, emailSpendingAlertsEnabled: boolean, emailTransactionalMarketingEnabled: boolean, emailMarketingEnabled: boolean, emailPersonalizedContentEnabled: boolean };

export type StartupQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type StartupQuery = { __typename?: 'Query', identity?: { __typename?: 'RawIdentity', data?: unknown | null } | null, globalProfile?: { __typename?: 'RawIdentityProfile', profileType: string, data?: unknown | null } | null, myQuillhavenProfile?: { __typename?: 'RawIdentityProfile', profileType: string, data?: unknown | null } | null, tuAuthenticationStatusProfile?: { __typename?: 'RawIdentityProfile', profileType: string, data?: unknown | null } | null, tuCreditReportProfile?: { __typename?: 'RawIdentityProfile', profileType: string, data?: unknown | null } | null, onboardingProfile?: { __typename?: 'RawIdentityProfile', profileType: string, data?: unknown | null } | null, financialProfile?: { __typename?: 'RawIdentityProfile', profileType: string, data?: unknown | null } | null, subscriptionProfile?: { __typename?: 'RawIdentityProfile', profileType: string, data?: unknown | null } | null, featureFlags?: Array<{ __typename?: 'FeatureFlag', name: string, value: boolean, extraData?: unknown | null, overrideValue?: boolean | null }> | null, financialAccounts?: { __typename?: 'GetFinancialAccountsResponse', accounts: Array<{ __typename?: 'FinancialAccount', autoRefreshRequired?: boolean | null, balance?: number | null, createdAt?: string | null, currency?: string | null, extra?: unknown | null, iavVerified?: boolean | null, id: string, isHidden: boolean, lastSyncedAt?: string | null, mask?: string | null, name: string, primarySource?: Types.FinancialDataSource | null, status?: Types.FinancialAccountStatus | null, subtype?: Types.FinancialAccountSubtype | null, subtypeDetails?: string | null, transactionsSyncedAt?: string | null, type: Types.FinancialAccountType, updatedAt?: string | null, verificationState?: string | null, financialPortal?: { __typename?: 'FinancialPortal', accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, createdAt?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, id: string, identityId?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, lastRefreshedAt?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, updatedAt?: string | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', iavAdminDeactivated?: boolean | null, iavEnabled?: boolean | null, id: string, loginUrl?: string | null, logoUrl?: string | null, name: string } | null } | null }> } | null, linkedFinancialPortals?: { __typename?: 'GetPortalsResponse', portals: Array<{ __typename?: 'FinancialPortal', createdAt?: string | null, id: string, identityId?: string | null, primarySource?: Types.FinancialDataSource | null, sequenceNumber?: number | null, source?: Types.FinancialDataSource | null, sourceEntityId?: string | null, updatedAt?: string | null, accountsState?: Types.FinancialPortalProductState | null, activeMigration?: unknown | null, authState?: Types.FinancialPortalAuthState | null, authStateSetAt?: string | null, canonicalInstitutionId?: string | null, errorMessage?: Types.FinancialPortalErrorMessage | null, errorName?: string | null, errorPriority?: string | null, isActiveSync?: boolean | null, isAutoRefreshing?: boolean | null, isBalanceRefreshing?: boolean | null, isManualRefreshing?: boolean | null, isRefreshing?: boolean | null, lastRefreshedAt?: string | null, primaryClientAction?: Types.FinancialPortalPrimaryClientAction | null, sourceInstitutionId?: string | null, transactionsState?: Types.FinancialPortalProductState | null, migrationDetails?: { __typename?: 'FinancialPortalMigrationDetails', hasUserConfirmed?: boolean | null } | null, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string, loginUrl?: string | null, logoUrl?: string | null, iavEnabled?: boolean | null, iavAdminDeactivated?: boolean | null, externalId?: string | null, aggregatorType?: Types.MarketplaceAggregatorType | null } | null }> } | null, financialAccountTypeSums?: { __typename?: 'FinancialAccountTypeSumsResponse', assets?: number | null, banks?: number | null, bills?: number | null, creditCards?: number | null, debts?: number | null, investments?: number | null, loans?: number | null, other?: number | null } | null };

export type AnonymousStartupDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type AnonymousStartupDataQuery = { __typename?: 'Query', featureFlags?: Array<{ __typename?: 'FeatureFlag', name: string, value: boolean, extraData?: unknown | null, overrideValue?: boolean | null }> | null };

export type AbTestDataQueryVariables = Types.Exact<{
  abUserId: Types.Scalars['String']['input'];
  abExperimentNames: Array<Types.Scalars['String']['input']> | Types.Scalars['String']['input'];
}>;


export type AbTestDataQuery = { __typename?: 'Query', abExperiments?: Array<{ __typename?: 'Experiment', experimentName: string, experimentId: string, assignedVariant?: string | null, rampNum?: number | null, usesEEE?: boolean | null, variants: Array<{ __typename?: 'Variant', variantId: string, variantName: string, customData?: unknown | null }> }> | null };

export type RefetchRawIdentityProfileQueryVariables = Types.Exact<{
  profileType: Types.Scalars['String']['input'];
}>;


export type RefetchRawIdentityProfileQuery = { __typename?: 'Query', rawIdentityProfile?: { __typename?: 'RawIdentityProfile', profileType: string, data?: unknown | null } | null };

export type RefetchRawIdentityQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type RefetchRawIdentityQuery = { __typename?: 'Query', rawIdentity?: { __typename?: 'RawIdentity', data?: unknown | null } | null };

export type StartupProfileFieldsFragment = { __typename?: 'RawIdentityProfile', profileType: string, data?: unknown | null };

export type GetTermsOfServiceQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetTermsOfServiceQuery = { __typename?: 'Query', termsOfServiceIdentityProfile?: { __typename?: 'TermsOfServiceIdentityProfile', acknowledgements?: Array<{ __typename?: 'TermsOfServiceAcknowledgement', type: string, source: string, version: string }> | null } | null };

export type GetHasAcknowledgedTermsOfServiceQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetHasAcknowledgedTermsOfServiceQuery = { __typename?: 'Query', _hasAcknowledgedPlaidTermsOfService: boolean };

export type AcknowledgeTermsOfServiceMutationVariables = Types.Exact<{
  input: Types.AcknowledgeTermsOfServiceInput;
}>;


export type AcknowledgeTermsOfServiceMutation = { __typename?: 'Mutation', acknowledgeTermsOfService?: { __typename?: 'SuccessResponse', success: boolean } | null };

export type GetFinancialTransactionsQueryVariables = Types.Exact<{
  filter?: Types.InputMaybe<Types.FinancialTransactionsFilterInput>;
  pagination?: Types.InputMaybe<Types.AdvancedOffsetPaginationInput>;
}>;


export type GetFinancialTransactionsQuery = { __typename?: 'Query', financialTransactions?: { __typename?: 'FinancialTransactionsResponse', pagination?: { __typename?: 'AdvancedOffsetPagination', limit?: number | null, offset?: number | null, resultSetToken?: string | null } | null, transactions: Array<{ __typename?: 'FinancialTransaction', amount: number, category: Types.FinancialTransactionCategory, currency?: string | null, date: string, description?: string | null, id: string, isHidden: boolean, isPending: boolean, merchantName?: string | null, type: Types.FinancialTransactionType, account?: { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null } | null }> } | null };

export type GetFinancialTransactionByIdQueryVariables = Types.Exact<{
  transactionId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialTransactionByIdQuery = { __typename?: 'Query', financialTransactionById?: { __typename?: 'FinancialTransaction', amount: number, category: Types.FinancialTransactionCategory, currency?: string | null, date: string, description?: string | null, id: string, isHidden: boolean, isPending: boolean, merchantName?: string | null, type: Types.FinancialTransactionType, account?: { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null } | null } | null };

export type GetFinancialTransactionByIdForTransactionDetailsQueryVariables = Types.Exact<{
  transactionId: Types.Scalars['ID']['input'];
}>;


export type GetFinancialTransactionByIdForTransactionDetailsQuery = { __typename?: 'Query', financialTransactionById?: { __typename?: 'FinancialTransaction', amount: number, category: Types.FinancialTransactionCategory, description?: string | null, merchantName?: string | null, accountId?: string | null, type: Types.FinancialTransactionType, date: string, id: string, isPending: boolean, isHidden: boolean, account?: { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null } | null } | null };

export type GetHideTransactionTipSeenAtFdpTransactionDetailsScreenQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetHideTransactionTipSeenAtFdpTransactionDetailsScreenQuery = { __typename?: 'Query', membershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', hideTransactionTipSeenAt?: string | null } | null };

export type CreateFinancialTransactionMutationVariables = Types.Exact<{
  accountId: Types.Scalars['ID']['input'];
  amount: Types.Scalars['Int']['input'];
  category: Types.FinancialTransactionCategory;
  date: Types.Scalars['DateTime']['input'];
  description?: Types.InputMaybe<Types.Scalars['String']['input']>;
  merchantName: Types.Scalars['String']['input'];
  type: Types.FinancialTransactionType;
}>;


export type CreateFinancialTransactionMutation = { __typename?: 'Mutation', createFinancialTransaction?: { __typename?: 'FinancialTransaction', amount: number, category: Types.FinancialTransactionCategory, currency?: string | null, date: string, description?: string | null, id: string, isHidden: boolean, isPending: boolean, merchantName?: string | null, type: Types.FinancialTransactionType, account?: { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null } | null } | null };

export type UpdateFinancialTransactionMutationVariables = Types.Exact<{
  amount: Types.Scalars['Int']['input'];
  category: Types.FinancialTransactionCategory;
  date: Types.Scalars['DateTime']['input'];
  merchantName?: Types.InputMaybe<Types.Scalars['String']['input']>;
  type?: Types.InputMaybe<Types.FinancialTransactionType>;
  transactionId: Types.Scalars['ID']['input'];
}>;


export type UpdateFinancialTransactionMutation = { __typename?: 'Mutation', updateFinancialTransaction?: { __typename?: 'FinancialTransaction', amount: number, category: Types.FinancialTransactionCategory, currency?: string | null, date: string, description?: string | null, id: string, isHidden: boolean, isPending: boolean, merchantName?: string | null, type: Types.FinancialTransactionType, account?: { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null } | null } | null };

export type DeleteFinancialTransactionMutationVariables = Types.Exact<{
  transactionId: Types.Scalars['ID']['input'];
}>;


export type DeleteFinancialTransactionMutation = { __typename?: 'Mutation', deleteFinancialTransaction?: { __typename?: 'SuccessResponse', success: boolean } | null };

export type UpdateFinancialTransactionVisibilityMutationVariables = Types.Exact<{
  transactionId: Types.Scalars['ID']['input'];
  isHidden: Types.Scalars['Boolean']['input'];
}>;


export type UpdateFinancialTransactionVisibilityMutation = { __typename?: 'Mutation', updateFinancialTransactionVisibility?: { __typename?: 'FinancialTransaction', amount: number, category: Types.FinancialTransactionCategory, currency?: string | null, date: string, description?: string | null, id: string, isHidden: boolean, isPending: boolean, merchantName?: string | null, type: Types.FinancialTransactionType, account?: { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null } | null } | null };

export type UpdateFinancialMerchantTransactionCategoryMutationVariables = Types.Exact<{
  transactionId: Types.Scalars['ID']['input'];
  category: Types.FinancialTransactionCategory;
  merchantName: Types.Scalars['String']['input'];
}>;


export type UpdateFinancialMerchantTransactionCategoryMutation = { __typename?: 'Mutation', updateFinancialMerchantTransactionCategory?: { __typename?: 'SuccessResponse', success: boolean } | null };

export type UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchMutationVariables = Types.Exact<{
  seenAt: Types.Scalars['DateTime']['input'];
}>;


export type UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchMutation = { __typename?: 'Mutation', updateMembershipAppActivity?: { __typename?: 'MembershipAppActivityResponse', hideTransactionTipSeenAt?: string | null } | null };

export type FinancialTransactionFragmentFragment = { __typename?: 'FinancialTransaction', amount: number, category: Types.FinancialTransactionCategory, currency?: string | null, date: string, description?: string | null, id: string, isHidden: boolean, isPending: boolean, merchantName?: string | null, type: Types.FinancialTransactionType, account?: { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null } | null };

export type GetFinancialTransactionByIdForTransactionDetailsQueryMarketplaceInstitutionFragment = { __typename?: 'AccountAggregationInstitution', id: string, name: string };

export type GetFinancialTransactionByIdForTransactionDetailsQueryAccountFragment = { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null };

export type GetFinancialTransactionByIdForTransactionDetailsQueryTransactionFragment = { __typename?: 'FinancialTransaction', amount: number, category: Types.FinancialTransactionCategory, description?: string | null, merchantName?: string | null, accountId?: string | null, type: Types.FinancialTransactionType, date: string, id: string, isPending: boolean, isHidden: boolean, account?: { __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null } | null };

export type AddUserWalletCardMutationVariables = Types.Exact<{
  input: Types.AddUserWalletCardInput;
}>;


export type AddUserWalletCardMutation = { __typename?: 'Mutation', addUserWalletCard?: { __typename?: 'AddUserWalletCardResponse', card?: { __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, legacyId: number, image?: { __typename?: 'EntityPlacementImage', source?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null } | null } | null } | null };

export type UpdateUserWalletCardMutationVariables = Types.Exact<{
  input: Types.UpdateUserWalletCardInput;
}>;


export type UpdateUserWalletCardMutation = { __typename?: 'Mutation', updateUserWalletCard?: { __typename?: 'UpdateUserWalletCardResponse', card?: { __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, legacyId: number, image?: { __typename?: 'EntityPlacementImage', source?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null } | null } | null } | null };

export type RemoveCardFromUserWalletMutationVariables = Types.Exact<{
  id: Types.Scalars['ID']['input'];
}>;


export type RemoveCardFromUserWalletMutation = { __typename?: 'Mutation', removeUserWalletCard?: { __typename?: 'RemoveUserWalletCardResponse', success: boolean } | null };

export type GetMyWalletCardsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetMyWalletCardsQuery = { __typename?: 'Query', userWalletCards?: { __typename?: 'UserWalletCardsResponse', cards: Array<{ __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, legacyId: number, image?: { __typename?: 'EntityPlacementImage', source?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null } | null }> } | null, userReportedCreditCards?: { __typename?: 'UserReportedCreditCardsResult', cards: Array<{ __typename?: 'RewardsCreditCard', rewardCategoryRates?: { __typename?: 'CreditCardOfferRewardCategoryRates', dining?: number | null, entertainment?: number | null, gas?: number | null, groceries?: number | null, travel?: number | null, shopping?: number | null } | null, categoryCopyOverrides?: { __typename?: 'RewardCategoryCopyOverrides', dining?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, entertainment?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, gas?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, groceries?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, travel?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null, shopping?: { __typename?: 'RewardCategoryCopyOverride', categoryName?: string | null, disclaimer?: string | null } | null } | null, offer: { __typename?: 'CreditCardOffer', id: string, name: string, status?: Types.MarketplaceStatusEnum | null, derivedDetails?: { __typename?: 'CreditCardOfferDerivedDetails', applyLink?: string | null, approvalLikelihood?: number | null, termsFeesRedirectLink?: string | null } | null, details?: { __typename?: 'CreditCardOfferDetails', annualFee?: number | null, perks?: Array<string> | null, programName?: string | null, rewardRateNotes?: string | null, rewardType?: Types.CreditCardOfferRewardType | null, annualFeeDetails?: string | null, applyPayPerCall?: string | null, balanceTransferFee?: number | null, balanceTransferFeeDescription?: string | null, balanceTransferInfoTime?: number | null, balanceTransferIntroApr?: number | null, billingCycleUnits?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFee?: number | null, imageSource?: string | null, imageSourceLarge?: string | null, imageSourceMedium?: string | null, isMonetizing?: boolean | null, issuerInfoUrl?: string | null, legacyId: number, marketingBullets?: Array<string> | null, marketingBulletsWithoutTermsFeesLink?: Array<string> | null, maxFico?: number | null, minFico?: number | null, ongoingApr?: string | null, prosBullets?: Array<string> | null, rating?: number | null, relatedCardIds?: Array<number> | null, slug?: string | null, rewardCategoriesBestRates?: Array<{ __typename?: 'CreditCardOfferRewardCategoryRate', category: Types.CreditCardOfferRewardCategoryType, rate: number }> | null } | null, institution?: { __typename?: 'CreditCardInstitution', id: string, name: string } | null, product?: { __typename?: 'CreditCardProduct', id: string } | null } }> } | null };

export type GetCreditCardOffersForInstitutionQueryVariables = Types.Exact<{
  accountAggregationInstitutionId: Types.Scalars['ID']['input'];
}>;


export type GetCreditCardOffersForInstitutionQuery = { __typename?: 'Query', creditCardOffersForAccountAggregationInstitution?: { __typename?: 'CreditCardOffersV2Response', offers: Array<{ __typename?: 'CreditCardsOfferV2', annualFee?: string | null, annualFeeDetails?: string | null, approvalLikelihood?: number | null, aprIntroMessageList?: Array<string> | null, balanceTransferFeeDescription?: string | null, consBullets?: Array<string> | null, customDetailsList?: Array<string> | null, foreignTransactionFeeDescription?: string | null, id: string, isMonetizing?: boolean | null, issuerInfoPageUrl?: string | null, latePaymentFeeDescription?: string | null, legacyId: number, marketingBullets?: Array<string> | null, maxFico?: number | null, minFico?: number | null, name: string, ongoingApr?: string | null, phoneNumber?: string | null, purchaseIntroTime?: string | null, prosBullets?: Array<string> | null, reviewLink?: string | null, starRating?: number | null, slug?: string | null, termsAndFeesLink?: string | null, displayName?: string | null, monetizable?: boolean | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null, bestOfAwards?: Array<{ __typename?: 'BestOfAward', year: number, category: string }> | null, institution?: { __typename?: 'CreditCardsInstitutionV2', id: string, name: string } | null, placementDrivers?: Array<{ __typename?: 'EntityPlacementDriver', description?: string | null, label?: string | null, valueTooltip?: string | null, value?: string | null }> | null, product?: { __typename?: 'CreditCardsProductV2', id: string } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null, cta?: { __typename?: 'EntityPlacementCta', link?: string | null, subtext?: string | null, text?: string | null, type?: Types.EntityPlacementCtaTypeEnum | null } | null, image?: { __typename?: 'EntityPlacementImage', alt?: string | null, source?: string | null, sourceLarge?: string | null, sourceMedium?: string | null } | null }> } | null };

export type GetMyWalletIdentificationDataQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetMyWalletIdentificationDataQuery = { __typename?: 'Query', _unreportedCreditCardAccounts: Array<{ __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null }>, _identifiedCreditCardAccounts: Array<{ __typename?: 'FinancialAccount', id: string, name: string, mask?: string | null, financialPortal?: { __typename?: 'FinancialPortal', id: string, marketplaceInstitution?: { __typename?: 'AccountAggregationInstitution', id: string, name: string } | null } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, productId?: string | null } | null, image?: { __typename?: 'EntityPlacementImage', source?: string | null, sourceMedium?: string | null } | null } | null } | null }> };

export type GetWalletCardsWithoutFinancialAccountQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetWalletCardsWithoutFinancialAccountQuery = { __typename?: 'Query', _unidentifiedWalletCards?: Array<{ __typename?: 'UserWalletCard', id: string, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, productId?: string | null } | null, image?: { __typename?: 'EntityPlacementImage', source?: string | null, sourceMedium?: string | null } | null, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null } | null }> | null };

export type GetWalletCardByLegacyOfferIdQueryVariables = Types.Exact<{
  legacyId: Types.Scalars['Int']['input'];
}>;


export type GetWalletCardByLegacyOfferIdQuery = { __typename?: 'Query', _walletCardByLegacyOfferId?: { __typename?: 'UserWalletCard', id: string } | null };

export type WalletCardFragmentFragment = { __typename?: 'UserWalletCard', id: string, _addedInSession?: boolean | null, financialAccount?: { __typename?: 'FinancialAccount', id: string } | null, offer?: { __typename?: 'CreditCardsOfferV2', id: string, displayName?: string | null, legacyId: number, image?: { __typename?: 'EntityPlacementImage', source?: string | null } | null, analyticsProps?: { __typename?: 'MarketplaceAnalyticsProps', institutionId?: string | null, offerId?: string | null, productId?: string | null } | null } | null };

export type OfferWalletCardFragment = { __typename?: 'CreditCardsOfferV2', id: string, _isEligibleToBeAddedToWallet: boolean, _walletCard?: { __typename?: 'UserWalletCard', id: string } | null };

export type GetWealthRecommenderUserQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetWealthRecommenderUserQuery = { __typename?: 'Query', wealthRecommenderUser?: { __typename?: 'WealthRecommenderUser', checkingTargetBalance?: number | null, id: string, isDebtWarningDismissed?: boolean | null, recommendedChecking?: number | null, recommendedSavings?: number | null, savingsTargetBalance?: number | null } | null };

export type GetNetWorthRecommendationsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthRecommendationsQuery = { __typename?: 'Query', netWorthRecommendations?: { __typename?: 'NetWorthRecommendationsResponse', recommendations: Array<{ __typename?: 'NetWorthRecommendation', completedAt?: string | null, createdAt?: string | null, details?: unknown | null, id: string, identityId?: string | null, secureDetails?: unknown | null, status: Types.NetWorthRecommendationStatus, type: Types.NetWorthRecommendationType, updatedAt?: string | null, version?: number | null }> } | null };

export type GetNetWorthContributionSummariesQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetNetWorthContributionSummariesQuery = { __typename?: 'Query', netWorthContributionSummaries?: { __typename?: 'NetWorthContributionSummariesResponse', contributionSummaries: Array<{ __typename?: 'NetWorthContributionSummary', date: string, month?: string | null, completedContributionSum?: number | null, pendingContributionSum?: number | null, totalContributionSum?: number | null, contributions: Array<{ __typename?: 'NetWorthContribution', amount: number, contributionId: string, date: string, status: Types.NetWorthContributionStatus, transferId?: string | null, type: Types.NetWorthContributionType, destinationFinancialAccountData?: { __typename?: 'NetWorthContributionFinancialAccountData', financialAccountId?: string | null, financialAccountLastFour?: string | null, financialAccountName?: string | null, financialAccountTransactionDate?: string | null, financialAccountTransactionId?: string | null, financialAccountType?: Types.NetWorthContributionFinancialAccountType | null } | null, sourceFinancialAccountData?: { __typename?: 'NetWorthContributionFinancialAccountData', financialAccountId?: string | null, financialAccountLastFour?: string | null, financialAccountName?: string | null, financialAccountTransactionDate?: string | null, financialAccountTransactionId?: string | null, financialAccountType?: Types.NetWorthContributionFinancialAccountType | null } | null }> }> } | null };

export const FinancialAccountFragmentFragmentDoc = gql`
    fragment FinancialAccountFragment on FinancialAccount {
  autoRefreshRequired
  balance
  createdAt
  currency
  extra
  financialPortal {
    accountsState
    activeMigration
    authState
    authStateSetAt
    canonicalInstitutionId
    createdAt
    errorMessage
    errorName
    errorPriority
    id
    identityId
    isActiveSync
    isAutoRefreshing
    isBalanceRefreshing
    isManualRefreshing
    lastRefreshedAt
    marketplaceInstitution {
      iavAdminDeactivated
      iavEnabled
      id
      loginUrl
      logoUrl
      name
    }
    primarySource
    sequenceNumber
    source
    sourceEntityId
    sourceInstitutionId
    transactionsState
    updatedAt
  }
  iavVerified
  id
  isHidden
  lastSyncedAt
  mask
  name
  primarySource
  status
  subtype
  subtypeDetails
  transactionsSyncedAt
  type
  updatedAt
  verificationState
}
    ` as unknown as DocumentNode<FinancialAccountFragmentFragment, unknown>;
export const FinancialAccountsForUserFragmentFragmentDoc = gql`
    fragment FinancialAccountsForUserFragment on Query {
  financialAccounts {
    accounts {
      ...FinancialAccountFragment
    }
  }
}
    ${FinancialAccountFragmentFragmentDoc}` as unknown as DocumentNode<FinancialAccountsForUserFragmentFragment, unknown>;
export const FinancialAccountTypeSumsFragmentFragmentDoc = gql`
    fragment FinancialAccountTypeSumsFragment on Query {
  financialAccountTypeSums {
    assets
    banks
    bills
    creditCards
    debts
    investments
    loans
    other
  }
}
    ` as unknown as DocumentNode<FinancialAccountTypeSumsFragmentFragment, unknown>;
export const GetArticleAuthorFragmentDoc = gql`
    fragment GetArticleAuthor on Author {
  name
  link
  tagline
  avatarUrls(sizes: [SIZE_96, SIZE_48]) {
    url
  }
}
    ` as unknown as DocumentNode<GetArticleAuthorFragment, unknown>;
export const GetArticleMediaFragmentDoc = gql`
    fragment GetArticleMedia on PostWithFeaturedImageInterface {
  featuredMedia {
    mediaDetails {
      sizes(sizes: ["primary-m", "primary-s"]) {
        sourceUrl
      }
    }
  }
}
    ` as unknown as DocumentNode<GetArticleMediaFragment, unknown>;
export const GetArticleFragmentDoc = gql`
    fragment GetArticle on Article {
  advertiserDisclosureType
  articleType
  authors {
    ...GetArticleAuthor
  }
  content
  displayDate
  hideAuthor
  id
  isPublished
  layout
  link
  pageTaxonomy
  pageTemplate
  pageType
  postTypeLabel
  showAdvertiserDisclosure
  showAuthorBox
  showEditorialDisclaimer
  slug
  status
  synopsis
  title(format: PLAIN_TEXT)
  type
  ...GetArticleMedia
}
    ${GetArticleAuthorFragmentDoc}
${GetArticleMediaFragmentDoc}` as unknown as DocumentNode<GetArticleFragment, unknown>;
export const TuAuthenticationStatusFieldsFragmentDoc = gql`
    fragment TuAuthenticationStatusFields on CreditProfileAuthStatusProfile {
  status
  authenticatedAt
  activatedAt
  deactivatedAt
  reactivatedAt
  blockedAt
  questions {
    id
    type
    text
    sequence
    answers {
      id
      text
      sequence
    }
  }
  hasThinFile
  thinFileReason
  isDeceased
  notEnoughData
  numPullsInPast24Hours
  tuId
  previousStatus
  message
  description
}
    ` as unknown as DocumentNode<TuAuthenticationStatusFieldsFragment, unknown>;
export const TuAuthenticationStatusProfileFragmentFragmentDoc = gql`
    fragment TuAuthenticationStatusProfileFragment on Query {
  tuAuthenticationStatusProfile {
    status
    authenticatedAt
    activatedAt
    deactivatedAt
    reactivatedAt
    blockedAt
    questions {
      id
      type
      text
      sequence
      answers {
        id
        text
        sequence
      }
    }
    hasThinFile
    thinFileReason
    isDeceased
    notEnoughData
    numPullsInPast24Hours
    tuId
    previousStatus
    message
    description
  }
}
    ` as unknown as DocumentNode<TuAuthenticationStatusProfileFragmentFragment, unknown>;
export const CreditScoreActivationStatusFragmentFragmentDoc = gql`
    fragment CreditScoreActivationStatusFragment on Query {
  creditScoreActivationStatus {
    id
    status
    blockedReason
    thinFileReason
  }
}
    ` as unknown as DocumentNode<CreditScoreActivationStatusFragmentFragment, unknown>;
export const TuCreditReportIdentityProfileFragmentFragmentDoc = gql`
    fragment TuCreditReportIdentityProfileFragment on TuCreditReportIdentityProfile {
  id
  inquiryDate
  safetyCheckPassed
  hasReportErrors
  isStale
  reportPulledAt
  reportPulledAtIterableDatetime
  nextReportPullAt
  vantageScore3
  vantageScore3Bucket
  vantageScore3Bin
  vantageScore3Bin7Days
  vantageScore3Bin28Days
  creditScorePopulationRank
  vantageScore3ChangeDirection7Days
  vantageScore3ChangeDirection28Days
  vantageScore3ChangeDirection
  vantageScore3Delta
  vantageScore3Delta7Days
  vantageScore3Delta28Days
  vantageScore3DeltaBucket
  numAccounts
  numOpenAccounts
  numClosedAccounts
  numInquiries
  numRecentInquiries
  numDerogatoryAccounts
  numDelinquentAccounts
  numPublicRecords
  percentUtilization
  percentOnTimePayments
  sumAgeOfCredit
  sumAvailableCredit
  sumBalances
  sumMonthlyPayments
  percentUtilizationDelta
  percentOnTimePaymentsDelta
  sumAgeOfCreditDelta
  numOpenAccountsDelta
  sumRevolvingDebtBalances
  sumAssetBackedDebtBalances
  numCreditCardAccounts
  sumCreditCardBalances
  sumCreditCardLimits
  numStudentLoanAccounts
  sumStudentLoanBalances
  numAutoLoanAccounts
  sumAutoLoanBalances
  numPersonalLoanAccounts
  sumPersonalLoanBalances
  numMortgageAccounts
  sumMortgageBalances
  numOtherLoanAccounts
  sumOtherLoanBalances
  numHelocAccounts
  sumHelocBalances
  numUtilityAccounts
  sumUtilityBalances
  numOtherAccounts
  sumOtherBalances
  numMissedPayments
  vantageScore3DeltaSinceReg
  avgAgeOfCredit
  qhSumBalancesOpenRevolvingLineOfCredit
  qhSumCreditLimitOpenRevolvingLineOfCredit
  qhPercentUtilization
  qhNumMissedPaymentsRecent
  qhAvgAgeOfCreditOpenMonths
  qhSumBalancesOpen
  qhNumMissedPaymentsRecentBucket
  qhPercentUtilizationBucket
  qhAvgAgeOfCreditOpenBucket
  qhNumOntimeAccounts
  qhPercentUtilization28Days
  qhNumOntimeAccounts28Days
  numAccounts28Days
  numDerogatoryAccounts28Days
  numOpenAccounts28Days
  numClosedAccounts28Days
  qhSumBalancesOpen28Days
  qhSumCreditLimitOpenRevolvingLineOfCredit28Days
  numInquiries28Days
  qhAvgAgeOfCreditOpenMonths28Days
  qhPercentUtilizationDelta28Days
  qhNumOntimeAccountsDelta28Days
  numAccountsDelta28Days
  numDerogatoryAccountsDelta28Days
  numOpenAccountsDelta28Days
  numClosedAccountsDelta28Days
  qhSumBalancesOpenDelta28Days
  qhSumCreditLimitOpenRevolvingLineOfCreditDelta28Days
  numInquiriesDelta28Days
  qhAvgAgeOfCreditOpenMonthsDelta28Days
  currentAddress {
    addressLine1
    addressLine2
    city
    state
    zipCode
    longitude
    latitude
    isValidated
    validatedAt
    validatedBy
  }
  inquiries {
    subscriberName
    inquiryType
    bureau
    inquiredAt
    industry
    compositeKey
  }
  tradelines {
    accountType
    accountTypeSymbol
    accountSubtype
    accountSubtypeSymbol
    accountNumberLast4
    accountDesignator
    accountCondition
    openClosed
    openClosedSymbol
    highBalance
    dateReportedAt
    dateOpenedAt
    dateClosedAt
    dateVerifiedAt
    dateAccountStatus
    currentBalance
    creditorName
    bureau
    creditLimit
    disputeFlag
    payStatus
    payStatusDescription
    remark
    paymentFrequency
    worstPayStatus
    worstPayStatusSymbol
    amountPastDue
    collateral
    lastPaymentDate
    late30Count
    late60Count
    late90Count
    monthlyPayment
    monthsReviewed
    termMonths
    worstPayStatusCount
    payHistoryStatus
    payHistoryStartDate
    payHistoryBreakDown {
      status
      date
    }
    accountNumberHash
    creditType
    compositeKey
    qhCreditLimitNormalized
    qhUtilizationPct
    qhDateOpenedAtNormalized
    qhMonthsOpened
    derogatoryTradelineReason
    payStatusSymbol
    qhPayStatusBucket
    qhLastMissedPaymentDate
    isIncludedInUtilization
  }
  employers {
    name
    dateReportedAt
    dateUpdatedAt
  }
  publicRecords {
    courtName
    filedAt
    referenceNumber
    subscriberCode
    bureau
    classification
    status
    type
  }
}
    ` as unknown as DocumentNode<TuCreditReportIdentityProfileFragmentFragment, unknown>;
export const CreditFactorCellFieldsFragmentDoc = gql`
    fragment CreditFactorCellFields on CreditFactor {
  coreMetric {
    value
    secondaryValue
  }
  priorityTradelineSection {
    abbreviatedTitle
    isPriority
    label
    sentiment
    title
  }
}
    ` as unknown as DocumentNode<CreditFactorCellFieldsFragment, unknown>;
export const AgeAndMixOfAccountsPriorityTrackingMetadataFragmentDoc = gql`
    fragment AgeAndMixOfAccountsPriorityTrackingMetadata on CreditFactor {
  priorityTradelineSection {
    trackingMetadata {
      highlightStatus
      accountStatusChange
    }
  }
}
    ` as unknown as DocumentNode<AgeAndMixOfAccountsPriorityTrackingMetadataFragment, unknown>;
export const AgeAndMixOfAccountsCreditFactorCellFieldsFragmentDoc = gql`
    fragment AgeAndMixOfAccountsCreditFactorCellFields on CreditFactors {
  ageAndMixOfAccounts {
    ...CreditFactorCellFields
    ...AgeAndMixOfAccountsPriorityTrackingMetadata
  }
  numTradelines
}
    ${CreditFactorCellFieldsFragmentDoc}
${AgeAndMixOfAccountsPriorityTrackingMetadataFragmentDoc}` as unknown as DocumentNode<AgeAndMixOfAccountsCreditFactorCellFieldsFragment, unknown>;
export const BalancesCreditFactorCellFieldsFragmentDoc = gql`
    fragment BalancesCreditFactorCellFields on CreditFactors {
  balances {
    ...CreditFactorCellFields
  }
  numTradelines
}
    ${CreditFactorCellFieldsFragmentDoc}` as unknown as DocumentNode<BalancesCreditFactorCellFieldsFragment, unknown>;
export const CreditUtilizationPriorityTrackingMetadataFragmentDoc = gql`
    fragment CreditUtilizationPriorityTrackingMetadata on CreditFactor {
  priorityTradelineSection {
    trackingMetadata {
      highlightStatus
      utilizationCurrentBucket
      utilizationDirectionChange
    }
  }
}
    ` as unknown as DocumentNode<CreditUtilizationPriorityTrackingMetadataFragment, unknown>;
export const CreditUtilizationCreditFactorCellFieldsFragmentDoc = gql`
    fragment CreditUtilizationCreditFactorCellFields on CreditFactors {
  creditUtilization {
    ...CreditFactorCellFields
    ...CreditUtilizationPriorityTrackingMetadata
  }
  numTradelines
}
    ${CreditFactorCellFieldsFragmentDoc}
${CreditUtilizationPriorityTrackingMetadataFragmentDoc}` as unknown as DocumentNode<CreditUtilizationCreditFactorCellFieldsFragment, unknown>;
export const PaymentHistoryPriorityTrackingMetadataFragmentDoc = gql`
    fragment PaymentHistoryPriorityTrackingMetadata on CreditFactor {
  priorityTradelineSection {
    trackingMetadata {
      highlightStatus
      paymentDerogatoryType
      paymentStatusChange
    }
  }
}
    ` as unknown as DocumentNode<PaymentHistoryPriorityTrackingMetadataFragment, unknown>;
export const PaymentHistoryCreditFactorCellFieldsFragmentDoc = gql`
    fragment PaymentHistoryCreditFactorCellFields on CreditFactors {
  paymentHistory {
    ...CreditFactorCellFields
    ...PaymentHistoryPriorityTrackingMetadata
  }
  numTradelines
}
    ${CreditFactorCellFieldsFragmentDoc}
${PaymentHistoryPriorityTrackingMetadataFragmentDoc}` as unknown as DocumentNode<PaymentHistoryCreditFactorCellFieldsFragment, unknown>;
export const RecentInquiriesPriorityTrackingMetadataFragmentDoc = gql`
    fragment RecentInquiriesPriorityTrackingMetadata on CreditFactor {
  priorityInquirySection {
    trackingMetadata {
      highlightStatus
      inquiryStatusChange
    }
  }
}
    ` as unknown as DocumentNode<RecentInquiriesPriorityTrackingMetadataFragment, unknown>;
export const RecentInquiriesCreditFactorCellFieldsFragmentDoc = gql`
    fragment RecentInquiriesCreditFactorCellFields on CreditFactors {
  recentInquiries {
    ...RecentInquiriesPriorityTrackingMetadata
    coreMetric {
      value
      secondaryValue
    }
    inquirySections {
      inquiries {
        bureau
      }
    }
    priorityInquirySection {
      abbreviatedTitle
      isPriority
      label
      sentiment
      title
    }
  }
}
    ${RecentInquiriesPriorityTrackingMetadataFragmentDoc}` as unknown as DocumentNode<RecentInquiriesCreditFactorCellFieldsFragment, unknown>;
export const CreditFactorDetailsFieldsFragmentDoc = gql`
    fragment CreditFactorDetailsFields on CreditFactor {
  commonQuestions {
    answerParagraphs
    key
    learnMoreLink {
      target
      text
    }
    question
  }
  coreMetric {
    commentary
    description
    displayName
    label
  }
  impactLevel
  moreInfoLinks {
    mobileTarget
    target
    text
  }
  reportPulledAt
}
    ` as unknown as DocumentNode<CreditFactorDetailsFieldsFragment, unknown>;
export const CreditFactorDetailsTradelineSectionsFieldsFragmentDoc = gql`
    fragment CreditFactorDetailsTradelineSectionsFields on CreditFactor {
  tradelineSections {
    isPriority
    label
    title
    tradelines {
      accountNumberLast4
      accountType
      compositeKey
      creditorDisplayName
      openClosedSymbol
      payStatus
      tradelineDisplayName
    }
  }
}
    ` as unknown as DocumentNode<CreditFactorDetailsTradelineSectionsFieldsFragment, unknown>;
export const VariantFieldsCanonicalFragmentDoc = gql`
    fragment VariantFieldsCanonical on Variant {
  variantId
  variantName
  customData
}
    ` as unknown as DocumentNode<VariantFieldsCanonicalFragment, unknown>;
export const AbExperimentFieldsCanonicalFragmentDoc = gql`
    fragment AbExperimentFieldsCanonical on Experiment {
  experimentName
  experimentId
  assignedVariant
  rampNum
  usesEEE
  variants {
    ...VariantFieldsCanonical
  }
}
    ${VariantFieldsCanonicalFragmentDoc}` as unknown as DocumentNode<AbExperimentFieldsCanonicalFragment, unknown>;
export const AbExperimentFieldsAllFragmentDoc = gql`
    fragment AbExperimentFieldsAll on Experiment {
  ...AbExperimentFieldsCanonical
  overrideVariantId @client
  activeVariant @client {
    ...VariantFieldsCanonical
  }
}
    ${AbExperimentFieldsCanonicalFragmentDoc}
${VariantFieldsCanonicalFragmentDoc}` as unknown as DocumentNode<AbExperimentFieldsAllFragment, unknown>;
export const FeatureFlagFieldsFragmentDoc = gql`
    fragment FeatureFlagFields on FeatureFlag {
  name
  value
  extraData
  overrideValue @client
}
    ` as unknown as DocumentNode<FeatureFlagFieldsFragment, unknown>;
export const ExperimentOverrideVariantFieldFragmentDoc = gql`
    fragment ExperimentOverrideVariantField on Experiment {
  overrideVariantId @client
}
    ` as unknown as DocumentNode<ExperimentOverrideVariantFieldFragment, unknown>;
export const FeatureFlagOverrideValueFieldFragmentDoc = gql`
    fragment FeatureFlagOverrideValueField on FeatureFlag {
  overrideValue @client
}
    ` as unknown as DocumentNode<FeatureFlagOverrideValueFieldFragment, unknown>;
export const UserInsightFieldsFragmentDoc = gql`
    fragment UserInsightFields on UserInsightInterface {
  id
  slug
  title
  description
  tip {
    label
    description
  }
  impact
  urgency
  sentiment
  relatedFeatures
  eligibleModules
  personalizedRankingScore {
    score
    modelExecutionIds
  }
  gain {
    minGain
    maxGain
    gainUnit
    description
  }
  actions {
    slug
    appAction {
      text
      mobileTarget
      target
      targetType
      leadsToUserActionFulfillment
    }
  }
  bodyImage {
    imageUri
    label
  }
  ... on RecommendationInsight {
    isStale
  }
  ... on FeedCardInsight {
    expiresInDays
  }
  origination @client
  seenTimes @client
  interactionTimes @client
}
    ` as unknown as DocumentNode<UserInsightFieldsFragment, unknown>;
export const UserInsightDataVisualizationFieldsFragmentDoc = gql`
    fragment UserInsightDataVisualizationFields on UserInsightInterface {
  dataVisualization {
    dataVisualizationType
    ... on SpendingByMonthsDataVisualization {
      spendingByDateForTargetAndPriorMonthToDate {
        spendingByDayOfTheMonthForPriorMonth {
          amount
          dayOfTheMonth
        }
        spendingByDayOfTheMonthForTargetMonth {
          amount
          dayOfTheMonth
        }
      }
    }
    ... on SpendingByTopCategoriesDataVisualization {
      topCategoriesBySpending {
        topCategoriesBySpending {
          amount
          category
        }
      }
    }
    ... on VazuvuRazezavDataVisualization {
      creditScoreChangeInfo {
        currentScore
        projectedScore
        currentBucket
        projectedBucket
      }
    }
    ... on WhyDidMyScoreChangeDataVisualization {
      creditScoreChangeInfo {
        currentScore
        currentBucket
      }
    }
  }
}
    ` as unknown as DocumentNode<UserInsightDataVisualizationFieldsFragment, unknown>;
export const UserInsightLocalFieldsFragmentFragmentDoc = gql`
    fragment UserInsightLocalFieldsFragment on UserInsightInterface {
  metaVersion @client
  origination @client
  seenTimes @client
  interactionTimes @client
}
    ` as unknown as DocumentNode<UserInsightLocalFieldsFragmentFragment, unknown>;
export const AccountLinkingOpportunityFieldsFragmentDoc = gql`
    fragment AccountLinkingOpportunityFields on AccountLinkingOpportunity {
  institutionCanonicalId
  institutionCanonicalName
  institutionLogoUrl
  numberOfAccounts
}
    ` as unknown as DocumentNode<AccountLinkingOpportunityFieldsFragment, unknown>;
export const ReinitializeFinancialPortalMutationPortalFragmentDoc = gql`
    fragment ReinitializeFinancialPortalMutationPortal on FinancialPortal {
  id
  sourceInstitutionId
  sourceEntityId
  marketplaceInstitution {
    name
    id
  }
}
    ` as unknown as DocumentNode<ReinitializeFinancialPortalMutationPortalFragment, unknown>;
export const CreditScoreDataFragmentDoc = gql`
    fragment CreditScoreData on Query {
  tuCreditReportIdentityProfile {
    vantageScore3
    reportPulledAt
    vantageScore3Bucket
    vantageScore3Delta
    vantageScore3Delta7Days
    vantageScore3DeltaBucket
    vantageScore3ChangeDirection
    vantageScore3ChangeDirection7Days
  }
}
    ` as unknown as DocumentNode<CreditScoreDataFragment, unknown>;
export const TotalNetWorthBalanceFragmentDoc = gql`
    fragment TotalNetWorthBalance on Query {
  netWorthBalancesByFinancialDataCategorization {
    totalNetWorth
    totalNetWorthIncludingHomeEquity
  }
}
    ` as unknown as DocumentNode<TotalNetWorthBalanceFragment, unknown>;
export const CashFlowRemainingFragmentDoc = gql`
    fragment CashFlowRemaining on Query {
  cashFlowBreakdown(currentDate: $currentDate) {
    remaining
  }
}
    ` as unknown as DocumentNode<CashFlowRemainingFragment, unknown>;
export const FeedCardFieldsFragmentDoc = gql`
    fragment FeedCardFields on FeedCard {
  id
  slug
  cardTemplate {
    id
    renderId
  }
  recommendation {
    id
    actionTarget
    actionText
    actionType
    actionMobileTarget
  }
  fields {
    data
    primaryAction {
      mobileTarget
      target
      type
    }
    cardActions {
      href
      id
      type
    }
    primaryCta
    title
  }
  displayPlatforms
  indexInStatement
}
    ` as unknown as DocumentNode<FeedCardFieldsFragment, unknown>;
export const NonInsightFeedCardsFragmentDoc = gql`
    fragment NonInsightFeedCards on Query {
  nonInsightFeedCards(onlyTemplates: $onlyTemplates) {
    ...FeedCardFields
  }
}
    ${FeedCardFieldsFragmentDoc}` as unknown as DocumentNode<NonInsightFeedCardsFragment, unknown>;
export const UserWalletCardMemberHomeFragmentFragmentDoc = gql`
    fragment UserWalletCardMemberHomeFragment on UserWalletCard {
  id
  financialAccount {
    id
  }
  offer {
    id
    displayName
    analyticsProps {
      institutionId
      productId
    }
    image {
      source
      sourceMedium
    }
    _walletCard @client {
      id
    }
  }
}
    ` as unknown as DocumentNode<UserWalletCardMemberHomeFragmentFragment, unknown>;
export const CollapsibleChecklistModuleStateFragmentFragmentDoc = gql`
    fragment CollapsibleChecklistModuleStateFragment on CollapsibleChecklistModuleState {
  id @client
  isOpen @client
}
    ` as unknown as DocumentNode<CollapsibleChecklistModuleStateFragmentFragment, unknown>;
export const NetWorthAccountAndBreakdownAccountFieldsFragmentDoc = gql`
    fragment NetWorthAccountAndBreakdownAccountFields on FinancialAccount {
  _isHiddenFromNetWorth @client
  _isSelfReported @client
  name
  id
  balance
  isHidden
  lastSyncedAt
  updatedAt
  mask
  financialPortal {
    id
    canonicalInstitutionId
    marketplaceInstitution {
      id
      name
    }
  }
  type
  subtype
  subtypeDetails
}
    ` as unknown as DocumentNode<NetWorthAccountAndBreakdownAccountFieldsFragment, unknown>;
export const NetWorthActivationChecklistAccountDataFragmentDoc = gql`
    fragment NetWorthActivationChecklistAccountData on FinancialAccount {
  id
  name
  mask
  isHidden
  financialPortal {
    marketplaceInstitution {
      name
      logoUrl
    }
  }
}
    ` as unknown as DocumentNode<NetWorthActivationChecklistAccountDataFragment, unknown>;
export const HistoryFragmentDoc = gql`
    fragment History on NetWorthHistoryResponse {
  netWorthFilter
  history {
    date
    value
  }
}
    ` as unknown as DocumentNode<HistoryFragment, unknown>;
export const EntityPlacementDriverFragmentFragmentDoc = gql`
    fragment EntityPlacementDriverFragment on EntityPlacementDriver {
  description
  label
  valueTooltip
  value
}
    ` as unknown as DocumentNode<EntityPlacementDriverFragmentFragment, unknown>;
export const EntityRawDriverFragmentFragmentDoc = gql`
    fragment EntityRawDriverFragment on RawDriver {
  id
  description
  label
  value
  tooltip
}
    ` as unknown as DocumentNode<EntityRawDriverFragmentFragment, unknown>;
export const MarketplaceEntityWithPlacementFragmentFragmentDoc = gql`
    fragment MarketplaceEntityWithPlacementFragment on MarketplaceEntityWithPlacementInterface {
  cta {
    link
    subtext
    text
    type
  }
  displayName
  image {
    alt
    source
    sourceLarge
    sourceMedium
  }
  monetizable
  analyticsProps {
    institutionId
    offerId
    productId
  }
}
    ` as unknown as DocumentNode<MarketplaceEntityWithPlacementFragmentFragment, unknown>;
export const MarketplaceEntityWithBestOfAwardsFragmentFragmentDoc = gql`
    fragment MarketplaceEntityWithBestOfAwardsFragment on MarketplaceEntityWithBestOfAwardsInterface {
  bestOfAwards {
    year
    category
  }
}
    ` as unknown as DocumentNode<MarketplaceEntityWithBestOfAwardsFragmentFragment, unknown>;
export const MarketplaceBankingOfferV2FragmentFragmentDoc = gql`
    fragment MarketplaceBankingOfferV2Fragment on BankingOfferV2 {
  apyAnnotation
  accountDetails
  applyLink
  balanceToAvoidFees
  bonusDetails
  consBullets
  displayApy
  federallyInsuredAnnotation
  feeAtm
  feeEarlyClosure
  feeMonthly
  feeMonthlySubCopy
  feeOverdraft
  placementDrivers {
    ...EntityPlacementDriverFragment
  }
  product {
    institution {
      displayName
    }
  }
  rawDrivers {
    ...EntityRawDriverFragment
  }
  prosBullets
  slug
  starRating
  starRatingTooltip
  subProductTypeLabel
  ...MarketplaceEntityWithPlacementFragment
  ...MarketplaceEntityWithBestOfAwardsFragment
}
    ${EntityPlacementDriverFragmentFragmentDoc}
${EntityRawDriverFragmentFragmentDoc}
${MarketplaceEntityWithPlacementFragmentFragmentDoc}
${MarketplaceEntityWithBestOfAwardsFragmentFragmentDoc}` as unknown as DocumentNode<MarketplaceBankingOfferV2FragmentFragment, unknown>;
export const MarketplacePersonalLoansOfferV2FragmentFragmentDoc = gql`
    fragment MarketplacePersonalLoansOfferV2Fragment on PersonalLoansOfferV2 {
  applyLink
  consBullets
  disclaimer
  feesBullets
  keyFactsBullets
  monthlyPayment
  placementDrivers {
    ...EntityPlacementDriverFragment
  }
  qualificationsBullets
  reviewLink
  prosBullets
  starRating
  starRatingTooltip
  ...MarketplaceEntityWithPlacementFragment
  ...MarketplaceEntityWithBestOfAwardsFragment
}
    ${EntityPlacementDriverFragmentFragmentDoc}
${MarketplaceEntityWithPlacementFragmentFragmentDoc}
${MarketplaceEntityWithBestOfAwardsFragmentFragmentDoc}` as unknown as DocumentNode<MarketplacePersonalLoansOfferV2FragmentFragment, unknown>;
export const UniversalProductCardFragmentDoc = gql`
    fragment UniversalProductCard on MarketplaceOfferInterface {
  isMonetizing
  institution {
    id
    name
  }
  ...MarketplaceEntityWithPlacementFragment
  ...MarketplaceEntityWithBestOfAwardsFragment
  ... on MarketplaceEntityInterface {
    id
    name
    productType
    versionId
  }
  ... on BankingOfferV2 {
    federallyInsuredAnnotation
    subProductTypeLabel
  }
  ... on MarketplaceEntityWithStarRatingInterface {
    starRating
    starRatingTooltip
  }
  ... on MarketplaceEntityWithReviewInterface {
    reviewLink
  }
}
    ${MarketplaceEntityWithPlacementFragmentFragmentDoc}
${MarketplaceEntityWithBestOfAwardsFragmentFragmentDoc}` as unknown as DocumentNode<UniversalProductCardFragment, unknown>;
export const RoundupFieldsFragmentDoc = gql`
    fragment RoundupFields on Roundup {
  id
  slug
  productCardsSection {
    categorySections {
      title
      description
      productCards {
        marketplaceEntity {
          ...UniversalProductCard
        }
        drivers(driversVariant: NATIVE_DRIVERS) {
          ...EntityPlacementDriverFragment
        }
      }
    }
  }
}
    ${UniversalProductCardFragmentDoc}
${EntityPlacementDriverFragmentFragmentDoc}` as unknown as DocumentNode<RoundupFieldsFragment, unknown>;
export const BankingCdApyFragmentFragmentDoc = gql`
    fragment BankingCdApyFragment on BankingOfferV2 {
  apyAnnotation
  displayApy
}
    ` as unknown as DocumentNode<BankingCdApyFragmentFragment, unknown>;
export const CdRoundupApyFieldsFragmentDoc = gql`
    fragment CdRoundupApyFields on Roundup {
  productCardsSection {
    categorySections {
      productCards {
        oneYearApyEntity {
          ...BankingCdApyFragment
        }
        threeYearApyEntity {
          ...BankingCdApyFragment
        }
        fiveYearApyEntity {
          ...BankingCdApyFragment
        }
      }
    }
  }
}
    ${BankingCdApyFragmentFragmentDoc}` as unknown as DocumentNode<CdRoundupApyFieldsFragment, unknown>;
export const CreditCardsOfferV2FragmentFragmentDoc = gql`
    fragment CreditCardsOfferV2Fragment on CreditCardsOfferV2 {
  analyticsProps {
    institutionId
    offerId
    productId
  }
  annualFee
  annualFeeDetails
  approvalLikelihood
  aprIntroMessageList
  balanceTransferFeeDescription
  bestOfAwards {
    year
    category
  }
  consBullets
  customDetailsList
  foreignTransactionFeeDescription
  id
  institution {
    id
    name
  }
  isMonetizing
  issuerInfoPageUrl
  latePaymentFeeDescription
  legacyId
  marketingBullets
  maxFico
  minFico
  name
  ongoingApr
  phoneNumber
  placementDrivers {
    ...EntityPlacementDriverFragment
  }
  purchaseIntroTime
  product {
    id
  }
  prosBullets
  reviewLink
  starRating
  slug
  termsAndFeesLink
  ...MarketplaceEntityWithPlacementFragment
  _walletCard @client {
    id
  }
}
    ${EntityPlacementDriverFragmentFragmentDoc}
${MarketplaceEntityWithPlacementFragmentFragmentDoc}` as unknown as DocumentNode<CreditCardsOfferV2FragmentFragment, unknown>;
export const BestCreditCardRecommendationsFieldsFragmentDoc = gql`
    fragment BestCreditCardRecommendationsFields on BccPageCard {
  bottomLine
  cardId
  date
  description
  id
  link
  modified
  slug
  status
  title
  type
  creditCardOffer {
    ...CreditCardsOfferV2Fragment
  }
  classicDrivers {
    ...EntityPlacementDriverFragment
  }
  rewardsDrivers {
    ...EntityPlacementDriverFragment
  }
}
    ${CreditCardsOfferV2FragmentFragmentDoc}
${EntityPlacementDriverFragmentFragmentDoc}` as unknown as DocumentNode<BestCreditCardRecommendationsFieldsFragment, unknown>;
export const BestCreditCardsRecommendationsDataFragmentDoc = gql`
    fragment BestCreditCardsRecommendationsData on Query {
  userBestCreditCardRecommendations {
    recommendations {
      ...BestCreditCardRecommendationsFields
    }
  }
}
    ${BestCreditCardRecommendationsFieldsFragmentDoc}` as unknown as DocumentNode<BestCreditCardsRecommendationsDataFragment, unknown>;
export const CreditCardOffersCarouselDataFragmentDoc = gql`
    fragment CreditCardOffersCarouselData on Query {
  tuCreditReportIdentityProfile {
    vantageScore3
  }
  ...BestCreditCardsRecommendationsData
}
    ${BestCreditCardsRecommendationsDataFragmentDoc}` as unknown as DocumentNode<CreditCardOffersCarouselDataFragment, unknown>;
export const ProductOfferFieldsFragmentDoc = gql`
    fragment ProductOfferFields on ProductOfferEntity {
  bestOfAwards {
    year
    category
  }
  cta
  detailedDrivers
  displayName
  drivers
  imageSource
  institutionId
  marketplaceId
  productId
  reviewLink
  starRating
}
    ` as unknown as DocumentNode<ProductOfferFieldsFragment, unknown>;
export const AccountOfferFragmentFragmentDoc = gql`
    fragment AccountOfferFragment on AccountOfferInterface {
  imageUrl
  rating
  reviewUrl
  providerName
  slug
}
    ` as unknown as DocumentNode<AccountOfferFragmentFragment, unknown>;
export const FinancialPortalFragmentFragmentDoc = gql`
    fragment FinancialPortalFragment on FinancialPortal {
  createdAt
  id
  identityId
  primarySource
  sequenceNumber
  source
  sourceEntityId
  updatedAt
  accountsState
  activeMigration
  authState
  authStateSetAt
  canonicalInstitutionId
  errorMessage
  errorName
  errorPriority
  isActiveSync
  isAutoRefreshing
  isBalanceRefreshing
  isManualRefreshing
  isRefreshing
  lastRefreshedAt
  migrationDetails {
    hasUserConfirmed
  }
  marketplaceInstitution {
    id
    name
    loginUrl
    logoUrl
    iavEnabled
    iavAdminDeactivated
    externalId
    aggregatorType
  }
  primaryClientAction
  sourceInstitutionId
  transactionsState
}
    ` as unknown as DocumentNode<FinancialPortalFragmentFragment, unknown>;
export const FinancialPortalsForUserFragmentFragmentDoc = gql`
    fragment FinancialPortalsForUserFragment on Query {
  financialPortals {
    portals {
      ...FinancialPortalFragment
    }
  }
}
    ${FinancialPortalFragmentFragmentDoc}` as unknown as DocumentNode<FinancialPortalsForUserFragmentFragment, unknown>;
export const LinkedFinancialPortalsForUserFragmentFragmentDoc = gql`
    fragment LinkedFinancialPortalsForUserFragment on Query {
  linkedFinancialPortals {
    portals {
      ...FinancialPortalFragment
    }
  }
}
    ${FinancialPortalFragmentFragmentDoc}` as unknown as DocumentNode<LinkedFinancialPortalsForUserFragmentFragment, unknown>;
export const GetFinancialPortalByIdQueryMarketplaceInstitutionFragmentDoc = gql`
    fragment GetFinancialPortalByIdQueryMarketplaceInstitution on AccountAggregationInstitution {
  id
  name
  logoUrl
  loginUrl
  aggregatorType
  externalId
}
    ` as unknown as DocumentNode<GetFinancialPortalByIdQueryMarketplaceInstitutionFragment, unknown>;
export const GetFinancialPortalByIdQueryPortalFragmentDoc = gql`
    fragment GetFinancialPortalByIdQueryPortal on FinancialPortal {
  createdAt
  id
  identityId
  primarySource
  sequenceNumber
  source
  sourceEntityId
  updatedAt
  accountsState
  activeMigration
  authState
  authStateSetAt
  canonicalInstitutionId
  errorMessage
  errorName
  secondaryClientAction
  isAutoRefreshing
  isBalanceRefreshing
  isManualRefreshing
  lastRefreshedAt
  marketplaceInstitution {
    ...GetFinancialPortalByIdQueryMarketplaceInstitution
  }
  sourceInstitutionId
  transactionsState
}
    ${GetFinancialPortalByIdQueryMarketplaceInstitutionFragmentDoc}` as unknown as DocumentNode<GetFinancialPortalByIdQueryPortalFragment, unknown>;
export const GetFinancialPortalsForManageAccountsQueryPortalFragmentDoc = gql`
    fragment GetFinancialPortalsForManageAccountsQueryPortal on FinancialPortal {
  id
  authState
  accountsState
  transactionsState
  isActiveSync
  primarySource
  errorMessage
  marketplaceInstitution {
    name
    logoUrl
    loginUrl
    id
    aggregatorType
    externalId
  }
  migrationDetails {
    hasUserConfirmed
  }
  isDeleting @client
}
    ` as unknown as DocumentNode<GetFinancialPortalsForManageAccountsQueryPortalFragment, unknown>;
export const GetFinancialPortalByIdForManageProviderAccountQueryPortalFragmentDoc = gql`
    fragment GetFinancialPortalByIdForManageProviderAccountQueryPortal on FinancialPortal {
  accountsState
  authState
  errorMessage
  id
  isActiveSync
  isAutoRefreshing
  isBalanceRefreshing
  isManualRefreshing
  lastRefreshedAt
  primarySource
  transactionsState
  marketplaceInstitution {
    id
    name
    logoUrl
    loginUrl
    externalId
  }
  migrationDetails {
    hasUserConfirmed
    migratedToFinancialPortalId
  }
  isDeleting @client
}
    ` as unknown as DocumentNode<GetFinancialPortalByIdForManageProviderAccountQueryPortalFragment, unknown>;
export const IsDeletingFragmentDoc = gql`
    fragment isDeleting on FinancialPortal {
  __typename
  isDeleting @client
}
    ` as unknown as DocumentNode<IsDeletingFragment, unknown>;
export const BaseCreditCardDetailsFragmentFragmentDoc = gql`
    fragment BaseCreditCardDetailsFragment on CreditCardOfferDetails {
  annualFeeDetails
  applyPayPerCall
  balanceTransferFee
  balanceTransferFeeDescription
  balanceTransferInfoTime
  balanceTransferIntroApr
  billingCycleUnits
  consBullets
  customDetailsList
  foreignTransactionFee
  imageSource
  imageSourceLarge
  imageSourceMedium
  isMonetizing
  issuerInfoUrl
  legacyId
  marketingBullets
  marketingBulletsWithoutTermsFeesLink
  maxFico
  minFico
  ongoingApr
  prosBullets
  rating
  relatedCardIds
  rewardRateNotes
  slug
}
    ` as unknown as DocumentNode<BaseCreditCardDetailsFragmentFragment, unknown>;
export const RewardsCreditCardDetailsFragmentFragmentDoc = gql`
    fragment RewardsCreditCardDetailsFragment on CreditCardOfferDetails {
  ...BaseCreditCardDetailsFragment
  annualFee
  perks
  programName
  rewardCategoriesBestRates {
    category
    rate
  }
  rewardRateNotes
  rewardType
}
    ${BaseCreditCardDetailsFragmentFragmentDoc}` as unknown as DocumentNode<RewardsCreditCardDetailsFragmentFragment, unknown>;
export const AllCreditCardOfferFieldsFragmentFragmentDoc = gql`
    fragment AllCreditCardOfferFieldsFragment on CreditCardOffer {
  id
  name
  status
  derivedDetails {
    applyLink
    approvalLikelihood
    termsFeesRedirectLink
  }
  details {
    ...RewardsCreditCardDetailsFragment
  }
  institution {
    id
    name
  }
  product {
    id
  }
}
    ${RewardsCreditCardDetailsFragmentFragmentDoc}` as unknown as DocumentNode<AllCreditCardOfferFieldsFragmentFragment, unknown>;
export const RewardsUserCardsFieldsFragmentDoc = gql`
    fragment RewardsUserCardsFields on RewardsCreditCard {
  offer {
    ...AllCreditCardOfferFieldsFragment
  }
}
    ${AllCreditCardOfferFieldsFragmentFragmentDoc}` as unknown as DocumentNode<RewardsUserCardsFieldsFragment, unknown>;
export const UserCardsFieldsFragmentDoc = gql`
    fragment UserCardsFields on RewardsCreditCard {
  offer {
    name
    status
    id
    details {
      legacyId
      perks
      programName
      rewardRateNotes
      imageSourceLarge
      rating
      rewardType
      slug
    }
  }
}
    ` as unknown as DocumentNode<UserCardsFieldsFragment, unknown>;
export const CreditCardOfferRewardCategoryRatesFieldsFragmentDoc = gql`
    fragment CreditCardOfferRewardCategoryRatesFields on CreditCardOfferRewardCategoryRates {
  dining
  entertainment
  gas
  groceries
  travel
  shopping
}
    ` as unknown as DocumentNode<CreditCardOfferRewardCategoryRatesFieldsFragment, unknown>;
export const CategoryCopyOverridesFieldsFragmentDoc = gql`
    fragment CategoryCopyOverridesFields on RewardCategoryCopyOverrides {
  dining {
    categoryName
    disclaimer
  }
  entertainment {
    categoryName
    disclaimer
  }
  gas {
    categoryName
    disclaimer
  }
  groceries {
    categoryName
    disclaimer
  }
  travel {
    categoryName
    disclaimer
  }
  shopping {
    categoryName
    disclaimer
  }
}
    ` as unknown as DocumentNode<CategoryCopyOverridesFieldsFragment, unknown>;
export const SubscriptionProfileFieldsFragmentDoc = gql`
    fragment SubscriptionProfileFields on SubscriptionIdentityProfile {
  pushEnabled
  pushCreditMonitoringEnabled
  pushMarketingUpdatesEnabled
  pushSpendingAlertsEnabled
  pushTransactionalMarketingEnabled
  pushPersonalizedContentEnabled
  emailEnabled
  emailCreditMonitoringEnabled
  emailSpendingAlertsEnabled
  emailTransactionalMarketingEnabled
  emailMarketingEnabled
  emailPersonalizedContentEnabled
}
    ` as unknown as DocumentNode<SubscriptionProfileFieldsFragment, unknown>;
export const StartupProfileFieldsFragmentDoc = gql`
    fragment StartupProfileFields on RawIdentityProfile {
  profileType
  data
}
    ` as unknown as DocumentNode<StartupProfileFieldsFragment, unknown>;
export const FinancialTransactionFragmentFragmentDoc = gql`
    fragment FinancialTransactionFragment on FinancialTransaction {
  account {
    id
    name
    mask
    financialPortal {
      id
      marketplaceInstitution {
        id
        name
      }
    }
  }
  amount
  category
  currency
  date
  description
  id
  isHidden
  isPending
  merchantName
  type
}
    ` as unknown as DocumentNode<FinancialTransactionFragmentFragment, unknown>;
export const GetFinancialTransactionByIdForTransactionDetailsQueryMarketplaceInstitutionFragmentDoc = gql`
    fragment GetFinancialTransactionByIdForTransactionDetailsQueryMarketplaceInstitution on AccountAggregationInstitution {
  id
  name
}
    ` as unknown as DocumentNode<GetFinancialTransactionByIdForTransactionDetailsQueryMarketplaceInstitutionFragment, unknown>;
export const GetFinancialTransactionByIdForTransactionDetailsQueryAccountFragmentDoc = gql`
    fragment GetFinancialTransactionByIdForTransactionDetailsQueryAccount on FinancialAccount {
  id
  name
  mask
  financialPortal {
    id
    marketplaceInstitution {
      ...GetFinancialTransactionByIdForTransactionDetailsQueryMarketplaceInstitution
    }
  }
}
    ${GetFinancialTransactionByIdForTransactionDetailsQueryMarketplaceInstitutionFragmentDoc}` as unknown as DocumentNode<GetFinancialTransactionByIdForTransactionDetailsQueryAccountFragment, unknown>;
export const GetFinancialTransactionByIdForTransactionDetailsQueryTransactionFragmentDoc = gql`
    fragment GetFinancialTransactionByIdForTransactionDetailsQueryTransaction on FinancialTransaction {
  amount
  category
  description
  merchantName
  account {
    ...GetFinancialTransactionByIdForTransactionDetailsQueryAccount
  }
  accountId
  type
  date
  id
  isPending
  isHidden
}
    ${GetFinancialTransactionByIdForTransactionDetailsQueryAccountFragmentDoc}` as unknown as DocumentNode<GetFinancialTransactionByIdForTransactionDetailsQueryTransactionFragment, unknown>;
export const WalletCardFragmentFragmentDoc = gql`
    fragment WalletCardFragment on UserWalletCard {
  id
  _addedInSession @client
  financialAccount {
    id
  }
  offer {
    id
    displayName
    image {
      source
    }
    legacyId
    analyticsProps {
      institutionId
      offerId
      productId
    }
  }
}
    ` as unknown as DocumentNode<WalletCardFragmentFragment, unknown>;
export const OfferWalletCardFragmentDoc = gql`
    fragment OfferWalletCard on CreditCardsOfferV2 {
  id
  _isEligibleToBeAddedToWallet @client
  _walletCard @client {
    id
  }
}
    ` as unknown as DocumentNode<OfferWalletCardFragment, unknown>;
export const GetFinancialDataProfileForUserDocument = gql`
    query GetFinancialDataProfileForUser {
  ...FinancialAccountsForUserFragment
  ...LinkedFinancialPortalsForUserFragment
  ...FinancialAccountTypeSumsFragment
}
    ${FinancialAccountsForUserFragmentFragmentDoc}
${LinkedFinancialPortalsForUserFragmentFragmentDoc}
${FinancialAccountTypeSumsFragmentFragmentDoc}` as unknown as DocumentNode<GetFinancialDataProfileForUserQuery, GetFinancialDataProfileForUserQueryVariables>;
export const GetFinancialAccountsDocument = gql`
    query getFinancialAccounts {
  ...FinancialAccountsForUserFragment
}
    ${FinancialAccountsForUserFragmentFragmentDoc}` as unknown as DocumentNode<GetFinancialAccountsQuery, GetFinancialAccountsQueryVariables>;
export const GetFinancialAccountsByPortalDocument = gql`
    query GetFinancialAccountsByPortal($financialPortalId: ID!) {
  financialAccountsByPortal(financialPortalId: $financialPortalId) {
    accounts {
      ...FinancialAccountFragment
    }
  }
}
    ${FinancialAccountFragmentFragmentDoc}` as unknown as DocumentNode<GetFinancialAccountsByPortalQuery, GetFinancialAccountsByPortalQueryVariables>;
export const GetFinancialAccountByIdDocument = gql`
    query GetFinancialAccountById($financialAccountId: ID!) {
  financialAccountById(financialAccountId: $financialAccountId) {
    id
    name
    balance
    status
    lastSyncedAt
    mask
    type
    subtype
    subtypeDetails
    isHidden
    extra
    _walletCardState @client
    _walletCard @client {
      ...WalletCardFragment
    }
    financialPortal {
      id
      authState
      isAutoRefreshing
      errorMessage
      marketplaceInstitution {
        id
        name
        logoUrl
        loginUrl
      }
    }
    primarySource
    updatedAt
  }
}
    ${WalletCardFragmentFragmentDoc}` as unknown as DocumentNode<GetFinancialAccountByIdQuery, GetFinancialAccountByIdQueryVariables>;
export const GetSelfReportedFinancialAccountDetailsByIdDocument = gql`
    query GetSelfReportedFinancialAccountDetailsById($financialAccountId: ID!) {
  financialAccountById(financialAccountId: $financialAccountId) {
    ...FinancialAccountFragment
    _walletCard @client {
      ...WalletCardFragment
    }
  }
}
    ${FinancialAccountFragmentFragmentDoc}
${WalletCardFragmentFragmentDoc}` as unknown as DocumentNode<GetSelfReportedFinancialAccountDetailsByIdQuery, GetSelfReportedFinancialAccountDetailsByIdQueryVariables>;
export const GetFinancialPortalMarketplaceLogoUrlByFinancialAccountIdUpdateScreenDocument = gql`
    query GetFinancialPortalMarketplaceLogoUrlByFinancialAccountIdUpdateScreen($financialAccountId: ID!) {
  _financialAccountById(financialAccountId: $financialAccountId) @client {
    id
    financialPortal {
      id
      marketplaceInstitution {
        logoUrl
      }
    }
    _walletCard @client {
      ...WalletCardFragment
    }
  }
}
    ${WalletCardFragmentFragmentDoc}` as unknown as DocumentNode<GetFinancialPortalMarketplaceLogoUrlByFinancialAccountIdUpdateScreenQuery, GetFinancialPortalMarketplaceLogoUrlByFinancialAccountIdUpdateScreenQueryVariables>;
export const UpdateFinancialAccountVisibilityDocument = gql`
    mutation UpdateFinancialAccountVisibility($financialAccountId: ID!, $isHidden: Boolean!) {
  updateFinancialAccountVisibility(
    financialAccountId: $financialAccountId
    isHidden: $isHidden
  ) {
    id
    isHidden
  }
}
    ` as unknown as DocumentNode<UpdateFinancialAccountVisibilityMutation, UpdateFinancialAccountVisibilityMutationVariables>;
export const GetManualTransactionAccountDocument = gql`
    query GetManualTransactionAccount {
  manualTransactionAccount: _manualTransactionAccount @client {
    id
  }
}
    ` as unknown as DocumentNode<GetManualTransactionAccountQuery, GetManualTransactionAccountQueryVariables>;
export const CreateManualTransactionAccountDocument = gql`
    mutation CreateManualTransactionAccount {
  createManualTransactionAccount {
    financialAccount {
      id
    }
  }
}
    ` as unknown as DocumentNode<CreateManualTransactionAccountMutation, CreateManualTransactionAccountMutationVariables>;
export const AddUserFinancialAccountUpdateFinancialAccountScreenDocument = gql`
    mutation AddUserFinancialAccountUpdateFinancialAccountScreen($balance: BigInt!, $name: String!, $subtype: FinancialAccountSubtype!, $subtypeDetails: String!, $type: FinancialAccountType!) {
  createUserFinancialAccount(
    balance: $balance
    name: $name
    subtype: $subtype
    subtypeDetails: $subtypeDetails
    type: $type
  ) {
    financialAccount {
      ...FinancialAccountFragment
    }
  }
}
    ${FinancialAccountFragmentFragmentDoc}` as unknown as DocumentNode<AddUserFinancialAccountUpdateFinancialAccountScreenMutation, AddUserFinancialAccountUpdateFinancialAccountScreenMutationVariables>;
export const EditUserFinancialAccountUpdateFinancialAccountScreenDocument = gql`
    mutation EditUserFinancialAccountUpdateFinancialAccountScreen($balance: BigInt, $financialAccountId: ID!, $name: String, $subtype: FinancialAccountSubtype, $subtypeDetails: String, $type: FinancialAccountType) {
  updateUserFinancialAccount(
    balance: $balance
    financialAccountId: $financialAccountId
    name: $name
    subtype: $subtype
    subtypeDetails: $subtypeDetails
    type: $type
  ) {
    financialAccount {
      ...FinancialAccountFragment
    }
  }
}
    ${FinancialAccountFragmentFragmentDoc}` as unknown as DocumentNode<EditUserFinancialAccountUpdateFinancialAccountScreenMutation, EditUserFinancialAccountUpdateFinancialAccountScreenMutationVariables>;
export const DeleteSelfReportedFinancialAccountDetailsScreenDocument = gql`
    mutation DeleteSelfReportedFinancialAccountDetailsScreen($financialAccountId: ID!) {
  deleteUserFinancialAccount(financialAccountId: $financialAccountId) {
    success
  }
}
    ` as unknown as DocumentNode<DeleteSelfReportedFinancialAccountDetailsScreenMutation, DeleteSelfReportedFinancialAccountDetailsScreenMutationVariables>;
export const PublishWrenMessagesDocument = gql`
    mutation PublishWrenMessages($messages: [WrenMessageInput!]!) {
  publishMessages: publishWrenMessages(messages: $messages) {
    success
  }
}
    ` as unknown as DocumentNode<PublishWrenMessagesMutation, PublishWrenMessagesMutationVariables>;
export const GetArticleDocument = gql`
    query GetArticle($id: ID!) {
  article(input: {identifier: $id}) {
    ...GetArticle
  }
}
    ${GetArticleFragmentDoc}` as unknown as DocumentNode<GetArticleQuery, GetArticleQueryVariables>;
export const GetRewardsContentDocument = gql`
    query GetRewardsContent($cardNames: [String!]!, $cardPrograms: [String!]!, $sortDir: ContentSortDirection, $numResults: Int) {
  rewardsContent(
    cardNames: $cardNames
    cardPrograms: $cardPrograms
    numResults: $numResults
  ) {
    total
    searchResults(sortDir: $sortDir) {
      slug
      date
      id
      link
      ... on PostWithTitleInterface {
        title
      }
      ... on PostWithFeaturedImageInterface {
        featuredMedia {
          sourceUrl
        }
      }
      ... on PostWithAuthorsInterface {
        authors {
          name
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<GetRewardsContentQuery, GetRewardsContentQueryVariables>;
export const FetchCashFlowHistoryDocument = gql`
    query FetchCashFlowHistory($currentDate: Date!, $numPreviousMonthsToInclude: Int!) {
  cashFlowHistoryBreakdown(
    currentDate: $currentDate
    numPreviousMonthsToInclude: $numPreviousMonthsToInclude
  ) {
    cashFlowHistoryBreakdown {
      date
      spending
      earning
      estimatedIncome
      remaining
      upcomingBills
    }
    averageSavingsRemaining
  }
}
    ` as unknown as DocumentNode<FetchCashFlowHistoryQuery, FetchCashFlowHistoryQueryVariables>;
export const GetCashFlowTopTakeawaysDocument = gql`
    query GetCashFlowTopTakeaways($currentDate: String!) {
  cashFlowTopTakeaways(currentDate: $currentDate) {
    label
    body
    takeaway
    theme
    subtheme
    condition
    actions {
      name
      text
      target
      mobileTarget
      targetType
    }
  }
}
    ` as unknown as DocumentNode<GetCashFlowTopTakeawaysQuery, GetCashFlowTopTakeawaysQueryVariables>;
export const GetFinancialTransactionsSpendingAndEarningForMonthRangeDocument = gql`
    query GetFinancialTransactionsSpendingAndEarningForMonthRange($dateInStartMonth: Date!, $dateInEndMonth: Date!, $filter: FinancialTransactionsFilterInput) {
  financialTransactionsSpendingAndEarningForMonthRange(
    dateInStartMonth: $dateInStartMonth
    dateInEndMonth: $dateInEndMonth
    filter: $filter
  ) {
    spendingAndEarningForMonthRange {
      spending
      earning
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialTransactionsSpendingAndEarningForMonthRangeQuery, GetFinancialTransactionsSpendingAndEarningForMonthRangeQueryVariables>;
export const GetFinancialTransactionsProjectionForMonthDocument = gql`
    query GetFinancialTransactionsProjectionForMonth($dateInTargetMonth: Date!) {
  financialTransactionsProjectionForMonth(dateInTargetMonth: $dateInTargetMonth) {
    earning
  }
}
    ` as unknown as DocumentNode<GetFinancialTransactionsProjectionForMonthQuery, GetFinancialTransactionsProjectionForMonthQueryVariables>;
export const GetFinancialTransactionsSpendingByDateForMonthDocument = gql`
    query GetFinancialTransactionsSpendingByDateForMonth($dateInTargetMonth: Date!) {
  financialTransactionsSpendingByDateForMonth(
    dateInTargetMonth: $dateInTargetMonth
  ) {
    spendingByDayOfTheMonthForPriorMonth {
      dayOfTheMonth
      amount
    }
    spendingByDayOfTheMonthForTargetMonth {
      dayOfTheMonth
      amount
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialTransactionsSpendingByDateForMonthQuery, GetFinancialTransactionsSpendingByDateForMonthQueryVariables>;
export const GetFinancialTransactionsSpendingByMonthDocument = gql`
    query GetFinancialTransactionsSpendingByMonth($dateInTargetStartMonth: Date!, $dateInTargetEndMonth: Date!, $filter: FinancialTransactionsFilterInput) {
  financialTransactionsSpendingByMonth(
    dateInTargetStartMonth: $dateInTargetStartMonth
    dateInTargetEndMonth: $dateInTargetEndMonth
    filter: $filter
  ) {
    spendingByMonth {
      amount
      date
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialTransactionsSpendingByMonthQuery, GetFinancialTransactionsSpendingByMonthQueryVariables>;
export const GetFinancialTransactionsAverageSpendingByDayOfTheMonthDocument = gql`
    query GetFinancialTransactionsAverageSpendingByDayOfTheMonth($dateInTargetStartMonth: Date!, $dateInTargetEndMonth: Date!) {
  financialTransactionsAverageSpendingByDayOfTheMonth(
    dateInTargetStartMonth: $dateInTargetStartMonth
    dateInTargetEndMonth: $dateInTargetEndMonth
  ) {
    averageSpendingByDayOfTheMonth {
      amount
      dayOfTheMonth
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialTransactionsAverageSpendingByDayOfTheMonthQuery, GetFinancialTransactionsAverageSpendingByDayOfTheMonthQueryVariables>;
export const GetFinancialTransactionsTopMerchantsBySpendingDocument = gql`
    query GetFinancialTransactionsTopMerchantsBySpending($dateInTargetStartMonth: Date!, $dateInTargetEndMonth: Date!, $pagination: AdvancedOffsetPaginationInput) {
  financialTransactionsTopMerchantsBySpending(
    dateInTargetStartMonth: $dateInTargetStartMonth
    dateInTargetEndMonth: $dateInTargetEndMonth
    pagination: $pagination
  ) {
    topMerchantsBySpending {
      amount
      merchantName
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialTransactionsTopMerchantsBySpendingQuery, GetFinancialTransactionsTopMerchantsBySpendingQueryVariables>;
export const GetFinancialTransactionsTopCategoriesBySpendingDocument = gql`
    query GetFinancialTransactionsTopCategoriesBySpending($dateInTargetStartMonth: Date!, $dateInTargetEndMonth: Date!) {
  financialTransactionsTopCategoriesBySpending(
    dateInTargetStartMonth: $dateInTargetStartMonth
    dateInTargetEndMonth: $dateInTargetEndMonth
  ) {
    topCategoriesBySpending {
      amount
      category
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialTransactionsTopCategoriesBySpendingQuery, GetFinancialTransactionsTopCategoriesBySpendingQueryVariables>;
export const GetCreditScoreActivationStatusDocument = gql`
    query GetCreditScoreActivationStatus {
  ...CreditScoreActivationStatusFragment
}
    ${CreditScoreActivationStatusFragmentFragmentDoc}` as unknown as DocumentNode<GetCreditScoreActivationStatusQuery, GetCreditScoreActivationStatusQueryVariables>;
export const TuAuthenticationStatusProfileDocument = gql`
    query TuAuthenticationStatusProfile {
  ...TuAuthenticationStatusProfileFragment
}
    ${TuAuthenticationStatusProfileFragmentFragmentDoc}` as unknown as DocumentNode<TuAuthenticationStatusProfileQuery, TuAuthenticationStatusProfileQueryVariables>;
export const TuActivationFsmQueryDocument = gql`
    query TuActivationFsmQuery {
  ...TuAuthenticationStatusProfileFragment
  ...CreditScoreActivationStatusFragment
}
    ${TuAuthenticationStatusProfileFragmentFragmentDoc}
${CreditScoreActivationStatusFragmentFragmentDoc}` as unknown as DocumentNode<TuActivationFsmQueryQuery, TuActivationFsmQueryQueryVariables>;
export const GetTuAuthenticationStatusProfileDocument = gql`
    query GetTuAuthenticationStatusProfile {
  tuAuthenticationStatusProfile {
    ...TuAuthenticationStatusFields
  }
}
    ${TuAuthenticationStatusFieldsFragmentDoc}` as unknown as DocumentNode<GetTuAuthenticationStatusProfileQuery, GetTuAuthenticationStatusProfileQueryVariables>;
export const GetTuAuthenticationStatusActivationDocument = gql`
    query GetTuAuthenticationStatusActivation {
  tuAuthenticationStatusProfile {
    status
  }
}
    ` as unknown as DocumentNode<GetTuAuthenticationStatusActivationQuery, GetTuAuthenticationStatusActivationQueryVariables>;
export const IsTuSmsVerificationRequiredQueryDocument = gql`
    query IsTuSmsVerificationRequiredQuery {
  _isTuSmsVerificationRequired @client
}
    ` as unknown as DocumentNode<IsTuSmsVerificationRequiredQueryQuery, IsTuSmsVerificationRequiredQueryQueryVariables>;
export const IsTuRateLimitedDocument = gql`
    query IsTuRateLimited {
  _isTuRateLimited @client
}
    ` as unknown as DocumentNode<IsTuRateLimitedQuery, IsTuRateLimitedQueryVariables>;
export const IsTuDuplicateEmailDocument = gql`
    query IsTuDuplicateEmail {
  _isTuDuplicateEmail @client
  _tuDuplicateEmail @client
}
    ` as unknown as DocumentNode<IsTuDuplicateEmailQuery, IsTuDuplicateEmailQueryVariables>;
export const TuEnrollFailedDocument = gql`
    query TuEnrollFailed {
  _tuEnrollFailed @client
}
    ` as unknown as DocumentNode<TuEnrollFailedQuery, TuEnrollFailedQueryVariables>;
export const DerivedCreditScoreActivationStatusDocument = gql`
    query DerivedCreditScoreActivationStatus {
  _isCreditScoreBlocked @client
  _isCreditScoreActivated @client
  _isCreditScorePending @client
}
    ` as unknown as DocumentNode<DerivedCreditScoreActivationStatusQuery, DerivedCreditScoreActivationStatusQueryVariables>;
export const InitializeCreditProfileDocument = gql`
    mutation InitializeCreditProfile($customer: CreditProfileAuthCustomerInput!, $trustSessionId: String) {
  initializeCreditProfile(customer: $customer, trustSessionId: $trustSessionId) {
    ...TuAuthenticationStatusFields
  }
}
    ${TuAuthenticationStatusFieldsFragmentDoc}` as unknown as DocumentNode<InitializeCreditProfileMutation, InitializeCreditProfileMutationVariables>;
export const AuthenticateCreditProfileDocument = gql`
    mutation AuthenticateCreditProfile($answers: [CreditProfileAuthAnswerInput!]!) {
  authenticateCreditProfile(answers: $answers) {
    ...TuCreditReportIdentityProfileFragment
  }
}
    ${TuCreditReportIdentityProfileFragmentFragmentDoc}` as unknown as DocumentNode<AuthenticateCreditProfileMutation, AuthenticateCreditProfileMutationVariables>;
export const AuthenticateCreditProfileQuestionsDocument = gql`
    mutation AuthenticateCreditProfileQuestions($answers: [CreditProfileAuthAnswerInput!]!) {
  authenticateCreditProfileQuestions(answers: $answers) {
    ...TuCreditReportIdentityProfileFragment
    ...TuAuthenticationStatusFields
  }
}
    ${TuCreditReportIdentityProfileFragmentFragmentDoc}
${TuAuthenticationStatusFieldsFragmentDoc}` as unknown as DocumentNode<AuthenticateCreditProfileQuestionsMutation, AuthenticateCreditProfileQuestionsMutationVariables>;
export const EnrollCreditProfileDocument = gql`
    mutation EnrollCreditProfile {
  enrollCreditProfile {
    ...TuCreditReportIdentityProfileFragment
  }
}
    ${TuCreditReportIdentityProfileFragmentFragmentDoc}` as unknown as DocumentNode<EnrollCreditProfileMutation, EnrollCreditProfileMutationVariables>;
export const RefreshCreditProfileDocument = gql`
    mutation RefreshCreditProfile {
  refreshCreditProfile {
    ...TuCreditReportIdentityProfileFragment
  }
}
    ${TuCreditReportIdentityProfileFragmentFragmentDoc}` as unknown as DocumentNode<RefreshCreditProfileMutation, RefreshCreditProfileMutationVariables>;
export const DeactivateCreditProfileDocument = gql`
    mutation DeactivateCreditProfile {
  deactivateCreditProfile {
    ...TuAuthenticationStatusFields
  }
}
    ${TuAuthenticationStatusFieldsFragmentDoc}` as unknown as DocumentNode<DeactivateCreditProfileMutation, DeactivateCreditProfileMutationVariables>;
export const GetCreditScoreProfileDataDocument = gql`
    query GetCreditScoreProfileData {
  creditFactors {
    ...AgeAndMixOfAccountsCreditFactorCellFields
    ...BalancesCreditFactorCellFields
    ...CreditUtilizationCreditFactorCellFields
    ...PaymentHistoryCreditFactorCellFields
    ...RecentInquiriesCreditFactorCellFields
  }
  userInsights(
    filter: {relatedFeatures: [CREDIT_SCORE], eligibleModules: [CREDIT_SCORE]}
    rankingModelName: "model_a"
  ) {
    userInsights {
      ...UserInsightFields
    }
  }
  vazuvuRazezavsInsights: userInsights(
    filter: {eligibleModules: [CREDIT_BOOSTER]}
    rankingModelName: "model_a"
  ) {
    userInsights {
      ...UserInsightFields
    }
  }
  whyDidMyScoreChangeInsights: userInsights(
    filter: {eligibleModules: [WHY_DID_MY_SCORE_CHANGE]}
    rankingModelName: "model_a"
  ) {
    userInsights {
      ...UserInsightFields
    }
  }
  creditScoreInsights: userInsights(
    filter: {eligibleModules: [CREDIT_SCORE]}
    rankingModelName: "model_a"
  ) {
    userInsights {
      ...UserInsightFields
    }
  }
  ...CreditCardOffersCarouselData
}
    ${AgeAndMixOfAccountsCreditFactorCellFieldsFragmentDoc}
${BalancesCreditFactorCellFieldsFragmentDoc}
${CreditUtilizationCreditFactorCellFieldsFragmentDoc}
${PaymentHistoryCreditFactorCellFieldsFragmentDoc}
${RecentInquiriesCreditFactorCellFieldsFragmentDoc}
${UserInsightFieldsFragmentDoc}
${CreditCardOffersCarouselDataFragmentDoc}` as unknown as DocumentNode<GetCreditScoreProfileDataQuery, GetCreditScoreProfileDataQueryVariables>;
export const GetAgeAndMixOfAccountsCreditFactorCellDataDocument = gql`
    query GetAgeAndMixOfAccountsCreditFactorCellData {
  creditFactors {
    ...AgeAndMixOfAccountsCreditFactorCellFields
  }
}
    ${AgeAndMixOfAccountsCreditFactorCellFieldsFragmentDoc}` as unknown as DocumentNode<GetAgeAndMixOfAccountsCreditFactorCellDataQuery, GetAgeAndMixOfAccountsCreditFactorCellDataQueryVariables>;
export const GetBalancesCreditFactorCellDataDocument = gql`
    query GetBalancesCreditFactorCellData {
  creditFactors {
    ...BalancesCreditFactorCellFields
  }
}
    ${BalancesCreditFactorCellFieldsFragmentDoc}` as unknown as DocumentNode<GetBalancesCreditFactorCellDataQuery, GetBalancesCreditFactorCellDataQueryVariables>;
export const GetCreditUtilizationCreditFactorCellDataDocument = gql`
    query GetCreditUtilizationCreditFactorCellData {
  creditFactors {
    ...CreditUtilizationCreditFactorCellFields
  }
}
    ${CreditUtilizationCreditFactorCellFieldsFragmentDoc}` as unknown as DocumentNode<GetCreditUtilizationCreditFactorCellDataQuery, GetCreditUtilizationCreditFactorCellDataQueryVariables>;
export const GetPaymentHistoryCreditFactorCellDataDocument = gql`
    query GetPaymentHistoryCreditFactorCellData {
  creditFactors {
    ...PaymentHistoryCreditFactorCellFields
  }
}
    ${PaymentHistoryCreditFactorCellFieldsFragmentDoc}` as unknown as DocumentNode<GetPaymentHistoryCreditFactorCellDataQuery, GetPaymentHistoryCreditFactorCellDataQueryVariables>;
export const GetRecentInquiriesCreditFactorCellDataDocument = gql`
    query GetRecentInquiriesCreditFactorCellData {
  creditFactors {
    ...RecentInquiriesCreditFactorCellFields
  }
}
    ${RecentInquiriesCreditFactorCellFieldsFragmentDoc}` as unknown as DocumentNode<GetRecentInquiriesCreditFactorCellDataQuery, GetRecentInquiriesCreditFactorCellDataQueryVariables>;
export const GetAgeAndMixOfAccountsCreditFactorDataDocument = gql`
    query GetAgeAndMixOfAccountsCreditFactorData {
  creditFactors {
    ageAndMixOfAccounts {
      ...CreditFactorDetailsFields
      ...CreditFactorDetailsTradelineSectionsFields
      ...AgeAndMixOfAccountsPriorityTrackingMetadata
      tradelineSections {
        tradelines {
          accountTypeSymbol
          creditorLogo
          qhMonthsOpened
        }
      }
    }
  }
}
    ${CreditFactorDetailsFieldsFragmentDoc}
${CreditFactorDetailsTradelineSectionsFieldsFragmentDoc}
${AgeAndMixOfAccountsPriorityTrackingMetadataFragmentDoc}` as unknown as DocumentNode<GetAgeAndMixOfAccountsCreditFactorDataQuery, GetAgeAndMixOfAccountsCreditFactorDataQueryVariables>;
export const GetBalancesCreditFactorDataDocument = gql`
    query GetBalancesCreditFactorData {
  creditFactors {
    balances {
      ...CreditFactorDetailsFields
      ...CreditFactorDetailsTradelineSectionsFields
      tradelineSections {
        tradelines {
          accountTypeSymbol
          creditorLogo
          currentBalance
        }
      }
    }
  }
}
    ${CreditFactorDetailsFieldsFragmentDoc}
${CreditFactorDetailsTradelineSectionsFieldsFragmentDoc}` as unknown as DocumentNode<GetBalancesCreditFactorDataQuery, GetBalancesCreditFactorDataQueryVariables>;
export const GetCreditUtilizationCreditFactorDataDocument = gql`
    query GetCreditUtilizationCreditFactorData {
  creditFactors {
    creditUtilization {
      ...CreditFactorDetailsFields
      ...CreditFactorDetailsTradelineSectionsFields
      ...CreditUtilizationPriorityTrackingMetadata
      tradelineSections {
        tradelines {
          accountTypeSymbol
          creditorLogo
          currentBalance
          qhCreditLimitNormalized
          qhUtilizationPct
        }
      }
    }
  }
}
    ${CreditFactorDetailsFieldsFragmentDoc}
${CreditFactorDetailsTradelineSectionsFieldsFragmentDoc}
${CreditUtilizationPriorityTrackingMetadataFragmentDoc}` as unknown as DocumentNode<GetCreditUtilizationCreditFactorDataQuery, GetCreditUtilizationCreditFactorDataQueryVariables>;
export const GetPaymentHistoryCreditFactorDataDocument = gql`
    query GetPaymentHistoryCreditFactorData {
  creditFactors {
    paymentHistory {
      ...CreditFactorDetailsFields
      ...CreditFactorDetailsTradelineSectionsFields
      ...PaymentHistoryPriorityTrackingMetadata
      tradelineSections {
        key
        subtitle
        title
        tradelines {
          payStatusDisplayName
        }
      }
    }
  }
}
    ${CreditFactorDetailsFieldsFragmentDoc}
${CreditFactorDetailsTradelineSectionsFieldsFragmentDoc}
${PaymentHistoryPriorityTrackingMetadataFragmentDoc}` as unknown as DocumentNode<GetPaymentHistoryCreditFactorDataQuery, GetPaymentHistoryCreditFactorDataQueryVariables>;
export const GetRecentInquiriesCreditFactorDataDocument = gql`
    query GetRecentInquiriesCreditFactorData {
  creditFactors {
    recentInquiries {
      ...CreditFactorDetailsFields
      ...RecentInquiriesPriorityTrackingMetadata
      inquirySections {
        isPriority
        label
        title
        inquiries {
          compositeKey
          industry
          inquiredAt
          inquiryType
          subscriberName
        }
      }
    }
  }
}
    ${CreditFactorDetailsFieldsFragmentDoc}
${RecentInquiriesPriorityTrackingMetadataFragmentDoc}` as unknown as DocumentNode<GetRecentInquiriesCreditFactorDataQuery, GetRecentInquiriesCreditFactorDataQueryVariables>;
export const GetLocalFeatureOverrideDocument = gql`
    query GetLocalFeatureOverride {
  localFeatureOverrides @client {
    name
    description
    value
    toggleable
    properties {
      ... on LocalFeatureOverrideBooleanProperty {
        name
        description
        booleanValue
      }
      ... on LocalFeatureOverrideNumberProperty {
        name
        description
        numberValue
        possibleNumberValues
      }
      ... on LocalFeatureOverrideStringProperty {
        name
        description
        stringValue
        possibleStringValues
      }
    }
  }
}
    ` as unknown as DocumentNode<GetLocalFeatureOverrideQuery, GetLocalFeatureOverrideQueryVariables>;
export const GetErrorSimulationDataDocument = gql`
    query GetErrorSimulationData {
  simulatedOperationErrors @client {
    operationName
    simulatedOperationFieldErrors {
      name
      isSimulatedError
    }
  }
}
    ` as unknown as DocumentNode<GetErrorSimulationDataQuery, GetErrorSimulationDataQueryVariables>;
export const ResetCreditFactorNotificationsDevMenuDocument = gql`
    mutation ResetCreditFactorNotificationsDevMenu {
  updateMembershipAppActivity(
    membershipAppActivity: {creditFactorChangesSeenAt: null}
  ) {
    creditFactorChangesSeenAt
  }
}
    ` as unknown as DocumentNode<ResetCreditFactorNotificationsDevMenuMutation, ResetCreditFactorNotificationsDevMenuMutationVariables>;
export const ResetHideTransactionAlertStateDevMenuDocument = gql`
    mutation ResetHideTransactionAlertStateDevMenu {
  updateMembershipAppActivity(
    membershipAppActivity: {hideTransactionTipSeenAt: null}
  ) {
    hideTransactionTipSeenAt
  }
}
    ` as unknown as DocumentNode<ResetHideTransactionAlertStateDevMenuMutation, ResetHideTransactionAlertStateDevMenuMutationVariables>;
export const ResetNetWorthHideAccountNotificationStateDevMenuDocument = gql`
    mutation ResetNetWorthHideAccountNotificationStateDevMenu {
  updateMembershipAppActivity(
    membershipAppActivity: {netWorthHideAccountTipDismissedAt: null}
  ) {
    netWorthHideAccountTipDismissedAt
  }
}
    ` as unknown as DocumentNode<ResetNetWorthHideAccountNotificationStateDevMenuMutation, ResetNetWorthHideAccountNotificationStateDevMenuMutationVariables>;
export const ResetNetWorthHistorySnapshotNotificationStateDevMenuDocument = gql`
    mutation ResetNetWorthHistorySnapshotNotificationStateDevMenu {
  updateMembershipAppActivity(
    membershipAppActivity: {netWorthSnapshotNotificationDismissedAt: null}
  ) {
    netWorthSnapshotNotificationDismissedAt
  }
}
    ` as unknown as DocumentNode<ResetNetWorthHistorySnapshotNotificationStateDevMenuMutation, ResetNetWorthHistorySnapshotNotificationStateDevMenuMutationVariables>;
export const ResetNetWorthGhostCtasStateDevMenuDocument = gql`
    mutation ResetNetWorthGhostCtasStateDevMenu {
  updateMembershipAppActivity(
    membershipAppActivity: {netWorthGhostCtasDismissed: {}}
  ) {
    netWorthGhostCtasDismissed
  }
}
    ` as unknown as DocumentNode<ResetNetWorthGhostCtasStateDevMenuMutation, ResetNetWorthGhostCtasStateDevMenuMutationVariables>;
export const AbExperimentsDocument = gql`
    query AbExperiments($abUserId: String!, $abExperimentNames: [String!]!) {
  abExperiments(uuid: $abUserId, testNames: $abExperimentNames) {
    ...AbExperimentFieldsAll
  }
}
    ${AbExperimentFieldsAllFragmentDoc}` as unknown as DocumentNode<AbExperimentsQuery, AbExperimentsQueryVariables>;
export const FeatureFlagsDocument = gql`
    query FeatureFlags {
  featureFlags {
    ...FeatureFlagFields
  }
}
    ${FeatureFlagFieldsFragmentDoc}` as unknown as DocumentNode<FeatureFlagsQuery, FeatureFlagsQueryVariables>;
export const AbExperimentsLocalDocument = gql`
    query AbExperimentsLocal {
  _abExperiments @client {
    ...AbExperimentFieldsAll
  }
}
    ${AbExperimentFieldsAllFragmentDoc}` as unknown as DocumentNode<AbExperimentsLocalQuery, AbExperimentsLocalQueryVariables>;
export const AbExperimentLocalDocument = gql`
    query AbExperimentLocal($abExperimentName: String!) {
  _abExperiment(abExperimentName: $abExperimentName) @client {
    ...AbExperimentFieldsAll
  }
}
    ${AbExperimentFieldsAllFragmentDoc}` as unknown as DocumentNode<AbExperimentLocalQuery, AbExperimentLocalQueryVariables>;
export const FeatureFlagsLocalDocument = gql`
    query FeatureFlagsLocal {
  _featureFlags @client {
    ...FeatureFlagFields
  }
}
    ${FeatureFlagFieldsFragmentDoc}` as unknown as DocumentNode<FeatureFlagsLocalQuery, FeatureFlagsLocalQueryVariables>;
export const FeatureFlagLocalDocument = gql`
    query FeatureFlagLocal($featureFlagName: String!) {
  _featureFlag(featureFlagName: $featureFlagName) @client {
    ...FeatureFlagFields
  }
}
    ${FeatureFlagFieldsFragmentDoc}` as unknown as DocumentNode<FeatureFlagLocalQuery, FeatureFlagLocalQueryVariables>;
export const FeatureFlagDataLocalDocument = gql`
    query FeatureFlagDataLocal($featureFlagName: String!, $defaultData: JSON) {
  _featureFlagData(featureFlagName: $featureFlagName, defaultData: $defaultData) @client
}
    ` as unknown as DocumentNode<FeatureFlagDataLocalQuery, FeatureFlagDataLocalQueryVariables>;
export const FeatureFlagEnabledLocalDocument = gql`
    query FeatureFlagEnabledLocal($featureFlagName: String!, $defaultValue: Boolean) {
  _isFeatureFlagEnabled(
    featureFlagName: $featureFlagName
    defaultValue: $defaultValue
  ) @client
}
    ` as unknown as DocumentNode<FeatureFlagEnabledLocalQuery, FeatureFlagEnabledLocalQueryVariables>;
export const PfmRewardsInfoAbExperimentDocument = gql`
    query PfmRewardsInfoAbExperiment {
  _isPfmRewardsInfoEnabled @client
  _pfmRewardsInfoAbExperiment @client {
    ...AbExperimentFieldsAll
  }
}
    ${AbExperimentFieldsAllFragmentDoc}` as unknown as DocumentNode<PfmRewardsInfoAbExperimentQuery, PfmRewardsInfoAbExperimentQueryVariables>;
export const FifthTabShoppingGatewayAbExperimentDocument = gql`
    query FifthTabShoppingGatewayAbExperiment {
  _isFifthTabShoppingGatewayExperimentEnabled @client
  _fifthTabShoppingGatewayExperiment @client {
    ...AbExperimentFieldsAll
  }
}
    ${AbExperimentFieldsAllFragmentDoc}` as unknown as DocumentNode<FifthTabShoppingGatewayAbExperimentQuery, FifthTabShoppingGatewayAbExperimentQueryVariables>;
export const GetUserInsightsDocument = gql`
    query GetUserInsights {
  userInsights {
    userInsights {
      ...UserInsightFields
    }
  }
}
    ${UserInsightFieldsFragmentDoc}` as unknown as DocumentNode<GetUserInsightsQuery, GetUserInsightsQueryVariables>;
export const GetUserInsightsByEligibleModulesDocument = gql`
    query GetUserInsightsByEligibleModules($currentDate: String!, $eligibleModules: [UserInsightEligibleModulesEnum!]!, $ineligibleInsightSlugs: [String!]) {
  userInsights(
    filter: {eligibleModules: $eligibleModules, ineligibleInsightSlugs: $ineligibleInsightSlugs}
    effectiveDate: $currentDate
    rankingModelName: ""
  ) {
    userInsights {
      ...UserInsightFields
      ...UserInsightDataVisualizationFields
    }
  }
}
    ${UserInsightFieldsFragmentDoc}
${UserInsightDataVisualizationFieldsFragmentDoc}` as unknown as DocumentNode<GetUserInsightsByEligibleModulesQuery, GetUserInsightsByEligibleModulesQueryVariables>;
export const GetMomentOfDelightDataDocument = gql`
    query getMomentOfDelightData {
  tuCreditReportIdentityProfile {
    vantageScore3
  }
  userInsights(
    filter: {eligibleModules: [TU_ACTIVATION_COMPLETE]}
    shouldRegenerate: true
  ) {
    userInsights {
      id
      slug
      description
      impact
      urgency
    }
  }
}
    ` as unknown as DocumentNode<GetMomentOfDelightDataQuery, GetMomentOfDelightDataQueryVariables>;
export const InstitutionAutocompleteDocument = gql`
    query institutionAutocomplete($keyword: String!, $limit: Int, $namedQuery: String) {
  institutionsForAccountLinkingByKeyword(
    keyword: $keyword
    limit: $limit
    namedQuery: $namedQuery
  ) {
    institutions {
      countryCodes
      externalId
      id
      name
      logoUrl
      loginUrl
      aggregatorType
      displayStatus
      iav_enabled: iavEnabled
      iav_admin_deactivated: iavAdminDeactivated
    }
    total
  }
}
    ` as unknown as DocumentNode<InstitutionAutocompleteQuery, InstitutionAutocompleteQueryVariables>;
export const AccountAggInstitutionsDocument = gql`
    query accountAggInstitutions($keyword: String!, $namedQuery: String) {
  institutionsForAccountLinkingByKeyword(
    keyword: $keyword
    limit: 50
    namedQuery: $namedQuery
  ) {
    institutions {
      aggregatorType
      displayStatus
      externalId
      iavAdminDeactivated
      iavEnabled
      id
      loginUrl
      logoUrl
      name
    }
    total
  }
}
    ` as unknown as DocumentNode<AccountAggInstitutionsQuery, AccountAggInstitutionsQueryVariables>;
export const GetTopInstitutionsForLinkingForProvidersScreenDocument = gql`
    query getTopInstitutionsForLinkingForProvidersScreen {
  topInstitutionsForAccountLinking(yodleeOnly: true) {
    institutions {
      id
      name
      logoUrl
      loginUrl
      topInstitutionLogo
      aggregatorType
      iavEnabled
      iavAdminDeactivated
      externalId
    }
  }
}
    ` as unknown as DocumentNode<GetTopInstitutionsForLinkingForProvidersScreenQuery, GetTopInstitutionsForLinkingForProvidersScreenQueryVariables>;
export const GetTopInstitutionsForLinkingDocument = gql`
    query GetTopInstitutionsForLinking($productType: AccountAggregationProductType, $yodleeOnly: Boolean) {
  topInstitutionsForAccountLinking(
    productType: $productType
    yodleeOnly: $yodleeOnly
  ) {
    institutions {
      aggregatorType
      displayStatus
      externalId
      iavEnabled
      id
      loginUrl
      name
      topInstitutionLogo
    }
  }
}
    ` as unknown as DocumentNode<GetTopInstitutionsForLinkingQuery, GetTopInstitutionsForLinkingQueryVariables>;
export const GetMarketplaceInstitutionByIdDocument = gql`
    query GetMarketplaceInstitutionById($accountAggregationInstitutionId: ID!) {
  accountAggregationInstitutionById(
    accountAggregationInstitutionId: $accountAggregationInstitutionId
  ) {
    institution {
      id
      aggregatorType
      displayStatus
      name
      externalId
      loginUrl
      logoUrl
    }
  }
}
    ` as unknown as DocumentNode<GetMarketplaceInstitutionByIdQuery, GetMarketplaceInstitutionByIdQueryVariables>;
export const GetAccountLinkingOpportunitiesDataDocument = gql`
    query GetAccountLinkingOpportunitiesData {
  accountLinkingOpportunities {
    eligibility
    creditCardLinkingOpportunities {
      ...AccountLinkingOpportunityFields
    }
    loanLinkingOpportunities {
      ...AccountLinkingOpportunityFields
    }
  }
  membershipAppActivity {
    netWorthGhostCtasDismissed
  }
}
    ${AccountLinkingOpportunityFieldsFragmentDoc}` as unknown as DocumentNode<GetAccountLinkingOpportunitiesDataQuery, GetAccountLinkingOpportunitiesDataQueryVariables>;
export const GetTuDrivenFdpActivationValuePropsDataDocument = gql`
    query GetTuDrivenFdpActivationValuePropsData {
  accountLinkingOpportunities {
    eligibility
    creditCardLinkingOpportunities {
      ...AccountLinkingOpportunityFields
    }
    loanLinkingOpportunities {
      ...AccountLinkingOpportunityFields
    }
  }
  membershipAppActivity {
    valuePropTakeoverDismissedAt
  }
}
    ${AccountLinkingOpportunityFieldsFragmentDoc}` as unknown as DocumentNode<GetTuDrivenFdpActivationValuePropsDataQuery, GetTuDrivenFdpActivationValuePropsDataQueryVariables>;
export const DismissValuePropTakeoverTuDrivenFdpActivationValuePropsScreenDocument = gql`
    mutation DismissValuePropTakeoverTuDrivenFdpActivationValuePropsScreen($dismissedAt: DateTime!) {
  updateMembershipAppActivity(
    membershipAppActivity: {valuePropTakeoverDismissedAt: $dismissedAt}
  ) {
    valuePropTakeoverDismissedAt
  }
}
    ` as unknown as DocumentNode<DismissValuePropTakeoverTuDrivenFdpActivationValuePropsScreenMutation, DismissValuePropTakeoverTuDrivenFdpActivationValuePropsScreenMutationVariables>;
export const GetInitializedLinkTokenDocument = gql`
    query GetInitializedLinkToken($iavEnabled: Boolean, $redirectUri: String) {
  initializeLinkToken(iavEnabled: $iavEnabled, redirectUri: $redirectUri) {
    token
  }
}
    ` as unknown as DocumentNode<GetInitializedLinkTokenQuery, GetInitializedLinkTokenQueryVariables>;
export const ReinitializeFinancialPortalDocument = gql`
    mutation ReinitializeFinancialPortal($financialPortalId: ID!, $redirectUri: String) {
  reinitializeFinancialPortal(
    financialPortalId: $financialPortalId
    redirectUri: $redirectUri
  ) {
    financialPortal {
      ...ReinitializeFinancialPortalMutationPortal
    }
    details {
      linkToken
    }
  }
}
    ${ReinitializeFinancialPortalMutationPortalFragmentDoc}` as unknown as DocumentNode<ReinitializeFinancialPortalMutation, ReinitializeFinancialPortalMutationVariables>;
export const ReinitializeFinancialPortalFromYodleeFsmDocument = gql`
    mutation ReinitializeFinancialPortalFromYodleeFSM($financialPortalId: ID!) {
  reinitializeFinancialPortal(financialPortalId: $financialPortalId) {
    financialPortal {
      id
      sourceInstitutionId
      sourceEntityId
      primaryClientAction
      marketplaceInstitution {
        name
        id
      }
    }
    details {
      publicToken
      recommendedInstitutionId
    }
  }
}
    ` as unknown as DocumentNode<ReinitializeFinancialPortalFromYodleeFsmMutation, ReinitializeFinancialPortalFromYodleeFsmMutationVariables>;
export const ReinitializeFinancialPortalMutationDocument = gql`
    mutation ReinitializeFinancialPortalMutation($financialPortalId: ID!, $redirectUri: String) {
  reinitializeFinancialPortal(
    financialPortalId: $financialPortalId
    redirectUri: $redirectUri
  ) {
    details {
      publicToken
      recommendedInstitutionId
      recommendedSourceInstitutionId
    }
    financialPortal {
      id
      primaryClientAction
    }
  }
}
    ` as unknown as DocumentNode<ReinitializeFinancialPortalMutationMutation, ReinitializeFinancialPortalMutationMutationVariables>;
export const FinishPortalMigrationFromPlaidFsmDocument = gql`
    mutation FinishPortalMigrationFromPlaidFSM($financialPortalId: ID!, $shouldMigrate: Boolean!) {
  finishPortalMigration(
    financialPortalId: $financialPortalId
    shouldMigrate: $shouldMigrate
  ) {
    portal {
      id
      migrationDetails {
        migratedToFinancialPortalId
      }
    }
  }
}
    ` as unknown as DocumentNode<FinishPortalMigrationFromPlaidFsmMutation, FinishPortalMigrationFromPlaidFsmMutationVariables>;
export const FinishPortalMigrationDocument = gql`
    mutation FinishPortalMigration($portalId: ID!, $shouldMigrate: Boolean) {
  finishPortalMigration(
    financialPortalId: $portalId
    shouldMigrate: $shouldMigrate
  ) {
    portal {
      id
      migrationDetails {
        hasUserConfirmed
      }
      primarySource
    }
  }
}
    ` as unknown as DocumentNode<FinishPortalMigrationMutation, FinishPortalMigrationMutationVariables>;
export const SetFinancialPortalIsDeletingDocument = gql`
    mutation SetFinancialPortalIsDeleting($financialPortalId: ID!, $isDeleting: Boolean!) {
  setFinancialPortalIsDeleting(
    financialPortalId: $financialPortalId
    isDeleting: $isDeleting
  ) @client
}
    ` as unknown as DocumentNode<SetFinancialPortalIsDeletingMutation, SetFinancialPortalIsDeletingMutationVariables>;
export const SetFinancialPortalIsDeletingFromPlaidFsmDocument = gql`
    mutation SetFinancialPortalIsDeletingFromPlaidFSM($financialPortalId: ID!, $isDeleting: Boolean!) {
  setFinancialPortalIsDeleting(
    financialPortalId: $financialPortalId
    isDeleting: $isDeleting
  ) @client
}
    ` as unknown as DocumentNode<SetFinancialPortalIsDeletingFromPlaidFsmMutation, SetFinancialPortalIsDeletingFromPlaidFsmMutationVariables>;
export const SetFinancialPortalIsDeletingFromYodleeFsmDocument = gql`
    mutation SetFinancialPortalIsDeletingFromYodleeFSM($financialPortalId: ID!, $isDeleting: Boolean!) {
  setFinancialPortalIsDeleting(
    financialPortalId: $financialPortalId
    isDeleting: $isDeleting
  ) @client
}
    ` as unknown as DocumentNode<SetFinancialPortalIsDeletingFromYodleeFsmMutation, SetFinancialPortalIsDeletingFromYodleeFsmMutationVariables>;
export const DeleteFinancialPortalDocument = gql`
    mutation DeleteFinancialPortal($financialPortalId: ID!) {
  deleteFinancialPortal(financialPortalId: $financialPortalId) {
    success
  }
}
    ` as unknown as DocumentNode<DeleteFinancialPortalMutation, DeleteFinancialPortalMutationVariables>;
export const RefreshFinancialPortalMutationDocument = gql`
    mutation RefreshFinancialPortalMutation($financialPortalId: ID!, $isAutoRefresh: Boolean) {
  refreshFinancialPortal(
    financialPortalId: $financialPortalId
    isAutoRefresh: $isAutoRefresh
  ) {
    ...FinancialPortalFragment
  }
}
    ${FinancialPortalFragmentFragmentDoc}` as unknown as DocumentNode<RefreshFinancialPortalMutationMutation, RefreshFinancialPortalMutationMutationVariables>;
export const PublishFinancialDataLinkEventDocument = gql`
    mutation PublishFinancialDataLinkEvent($event: ProxyEventType!, $eventBody: JSON, $financialPortalId: ID, $sourceEntityId: ID, $source: FinancialDataSource, $sourceInstitutionId: ID, $migrationMarketplaceInstitutionId: ID, $isMigrate: Boolean, $linkToken: String) {
  publishFinancialDataLinkEvent(
    event: $event
    eventBody: $eventBody
    financialPortalId: $financialPortalId
    sourceEntityId: $sourceEntityId
    migrationMarketplaceInstitutionId: $migrationMarketplaceInstitutionId
    source: $source
    sourceInstitutionId: $sourceInstitutionId
    isMigrate: $isMigrate
    linkToken: $linkToken
  ) {
    portal {
      id
      migrationDetails {
        accountsMapping
        migratedToFinancialPortalId
      }
      accounts {
        id
        type
        subtype
        subtypeDetails
        mask
        name
      }
      marketplaceInstitution {
        id
        name
        logoUrl
      }
    }
    success
  }
}
    ` as unknown as DocumentNode<PublishFinancialDataLinkEventMutation, PublishFinancialDataLinkEventMutationVariables>;
export const NotifyPlaidLinkEventDocument = gql`
    mutation NotifyPlaidLinkEvent($event: ProxyEventType!, $eventBody: JSON, $financialPortalId: ID, $isMigrate: Boolean, $linkToken: String, $marketplaceInstitutionId: ID, $source: FinancialDataSource, $sourceEntityId: ID, $sourceInstitutionId: ID) {
  publishFinancialDataLinkEvent(
    event: $event
    eventBody: $eventBody
    financialPortalId: $financialPortalId
    isMigrate: $isMigrate
    linkToken: $linkToken
    migrationMarketplaceInstitutionId: $marketplaceInstitutionId
    source: $source
    sourceEntityId: $sourceEntityId
    sourceInstitutionId: $sourceInstitutionId
  ) {
    success
  }
}
    ` as unknown as DocumentNode<NotifyPlaidLinkEventMutation, NotifyPlaidLinkEventMutationVariables>;
export const MainTabsDocument = gql`
    query MainTabs {
  mainTabs @client {
    id
    screen
    title
    image
    selectedImage
    testID
    engageEvent
    navigationSourceTrackingCode
    useLegacyAutomation
  }
}
    ` as unknown as DocumentNode<MainTabsQuery, MainTabsQueryVariables>;
export const GetMarketplaceScreenDataDocument = gql`
    query GetMarketplaceScreenData {
  highYieldOnlineSavingsAccounts: roundup(
    input: {identifier: "high-yield-online-savings-accounts"}
  ) {
    ...RoundupFields
  }
  bestOfMonthPersonalLoans: roundup(input: {identifier: "best-personal-loans"}) {
    ...RoundupFields
  }
  ...CreditCardOffersCarouselData
}
    ${RoundupFieldsFragmentDoc}
${CreditCardOffersCarouselDataFragmentDoc}` as unknown as DocumentNode<GetMarketplaceScreenDataQuery, GetMarketplaceScreenDataQueryVariables>;
export const GetCreditCardOffersCarouselDataDocument = gql`
    query GetCreditCardOffersCarouselData {
  ...CreditCardOffersCarouselData
}
    ${CreditCardOffersCarouselDataFragmentDoc}` as unknown as DocumentNode<GetCreditCardOffersCarouselDataQuery, GetCreditCardOffersCarouselDataQueryVariables>;
export const GetFilteredCreditCardProductOffersDocument = gql`
    query GetFilteredCreditCardProductOffers {
  _filteredCreditCardOffers @client {
    ...ProductOfferFields
    approvalLikelihood
    minFico
    maxFico
    phoneNumber
    offer {
      id
      legacyId
      _isEligibleToBeAddedToWallet @client
      _walletCard @client {
        id
        _addedInSession @client
      }
    }
  }
}
    ${ProductOfferFieldsFragmentDoc}` as unknown as DocumentNode<GetFilteredCreditCardProductOffersQuery, GetFilteredCreditCardProductOffersQueryVariables>;
export const GetPersonalLoansProductOffersDocument = gql`
    query GetPersonalLoansProductOffers($identifier: String!) {
  _personalLoanOffers(identifier: $identifier) @client {
    ...ProductOfferFields
  }
}
    ${ProductOfferFieldsFragmentDoc}` as unknown as DocumentNode<GetPersonalLoansProductOffersQuery, GetPersonalLoansProductOffersQueryVariables>;
export const GetBankingProductOffersDocument = gql`
    query GetBankingProductOffers($identifier: String!) {
  _bankingOffers(identifier: $identifier) @client {
    ...ProductOfferFields
    federallyInsuredAnnotation
  }
}
    ${ProductOfferFieldsFragmentDoc}` as unknown as DocumentNode<GetBankingProductOffersQuery, GetBankingProductOffersQueryVariables>;
export const GetRoundupDocument = gql`
    query GetRoundup($identifier: ID!) {
  roundup(input: {identifier: $identifier}) {
    ...RoundupFields
  }
}
    ${RoundupFieldsFragmentDoc}` as unknown as DocumentNode<GetRoundupQuery, GetRoundupQueryVariables>;
export const GetAllBankingCategoryOffersDocument = gql`
    query GetAllBankingCategoryOffers {
  highYieldOnlineSavingsAccounts: roundup(
    input: {identifier: "high-yield-online-savings-accounts"}
  ) {
    ...RoundupFields
  }
  cdRates: roundup(input: {identifier: "cd-rates"}) {
    ...RoundupFields
    ...CdRoundupApyFields
  }
  checkingAccounts: roundup(input: {identifier: "checking-accounts"}) {
    ...RoundupFields
  }
  moneyMarketAccounts: roundup(input: {identifier: "money-market-accounts"}) {
    ...RoundupFields
  }
  cashManagementAccounts: roundup(input: {identifier: "cash-management-accounts"}) {
    ...RoundupFields
  }
}
    ${RoundupFieldsFragmentDoc}
${CdRoundupApyFieldsFragmentDoc}` as unknown as DocumentNode<GetAllBankingCategoryOffersQuery, GetAllBankingCategoryOffersQueryVariables>;
export const GetAllPersonalLoansCategoryOffersDocument = gql`
    query GetAllPersonalLoansCategoryOffers {
  bestOfMonthPersonalLoans: roundup(input: {identifier: "best-personal-loans"}) {
    ...RoundupFields
  }
  smallPersonalLoans: roundup(input: {identifier: "small-personal-loans"}) {
    ...RoundupFields
  }
  emergencyLoans: roundup(input: {identifier: "emergency-loans-bad-credit"}) {
    ...RoundupFields
  }
  debtConsolidationLoans: roundup(input: {identifier: "consolidation-loans"}) {
    ...RoundupFields
  }
  fastPersonalLoans: roundup(
    input: {identifier: "quick-personal-loans-fast-cash"}
  ) {
    ...RoundupFields
  }
  homeImprovementLoans: roundup(
    input: {identifier: "personal-loans-home-improvement"}
  ) {
    ...RoundupFields
  }
  installmentLoans: roundup(input: {identifier: "installment-loans-bad-credit"}) {
    ...RoundupFields
  }
}
    ${RoundupFieldsFragmentDoc}` as unknown as DocumentNode<GetAllPersonalLoansCategoryOffersQuery, GetAllPersonalLoansCategoryOffersQueryVariables>;
export const BestCreditCardsPageDocument = gql`
    query bestCreditCardsPage {
  bccPage(input: {identifier: "the-best-credit-cards"}) {
    sections {
      identifier
      driversCategory
      shortTitle
      title
      cards {
        creditCardOffer {
          ...CreditCardsOfferV2Fragment
        }
        classicDrivers {
          label
          valueTooltip
          value
        }
        rewardsDrivers {
          label
          valueTooltip
          value
        }
      }
    }
  }
  userWalletCards {
    cards {
      ...WalletCardFragment
    }
  }
}
    ${CreditCardsOfferV2FragmentFragmentDoc}
${WalletCardFragmentFragmentDoc}` as unknown as DocumentNode<BestCreditCardsPageQuery, BestCreditCardsPageQueryVariables>;
export const GetBestCreditCardCategoryDataDocument = gql`
    query GetBestCreditCardCategoryData {
  _bestCreditCardCategoryData @client {
    analyticsCategory
    title
    categoryIdentifier
    analyticsAdditionalAttributes
  }
}
    ` as unknown as DocumentNode<GetBestCreditCardCategoryDataQuery, GetBestCreditCardCategoryDataQueryVariables>;
export const GetBestCreditCardProductOffersDocument = gql`
    query GetBestCreditCardProductOffers($identifier: String!) {
  _bestCreditCardOffers(identifier: $identifier) @client {
    ...ProductOfferFields
    approvalLikelihood
    minFico
    maxFico
    phoneNumber
    offer {
      id
      legacyId
      _isEligibleToBeAddedToWallet @client
      _walletCard @client {
        id
        _addedInSession @client
      }
    }
  }
}
    ${ProductOfferFieldsFragmentDoc}` as unknown as DocumentNode<GetBestCreditCardProductOffersQuery, GetBestCreditCardProductOffersQueryVariables>;
export const GetMarketplaceOfferEntityV2Document = gql`
    query GetMarketplaceOfferEntityV2($id: ID!) {
  marketplaceEntityV2(id: $id) {
    id
    ... on BankingOfferV2 {
      ...MarketplaceBankingOfferV2Fragment
    }
    ... on PersonalLoansOfferV2 {
      ...MarketplacePersonalLoansOfferV2Fragment
    }
  }
}
    ${MarketplaceBankingOfferV2FragmentFragmentDoc}
${MarketplacePersonalLoansOfferV2FragmentFragmentDoc}` as unknown as DocumentNode<GetMarketplaceOfferEntityV2Query, GetMarketplaceOfferEntityV2QueryVariables>;
export const GetMarketplaceCreditCardEntityV2Document = gql`
    query GetMarketplaceCreditCardEntityV2($id: ID!, $featureFlagName: String!) {
  _featureFlagData(featureFlagName: $featureFlagName) @client
  marketplaceEntityV2(id: $id) {
    ... on CreditCardsOfferV2 {
      ...CreditCardsOfferV2Fragment
    }
  }
}
    ${CreditCardsOfferV2FragmentFragmentDoc}` as unknown as DocumentNode<GetMarketplaceCreditCardEntityV2Query, GetMarketplaceCreditCardEntityV2QueryVariables>;
export const GetCreditCardOfferDocument = gql`
    query GetCreditCardOffer($legacyId: Int!, $featureFlagName: String!) {
  _featureFlagData(featureFlagName: $featureFlagName) @client
  creditCardOfferByLegacyId(id: $legacyId) {
    ...AllCreditCardOfferFieldsFragment
    relatedCreditCardOffers {
      ...AllCreditCardOfferFieldsFragment
    }
  }
}
    ${AllCreditCardOfferFieldsFragmentFragmentDoc}` as unknown as DocumentNode<GetCreditCardOfferQuery, GetCreditCardOfferQueryVariables>;
export const CompareCardsQueryDocument = gql`
    query CompareCardsQuery($legacyIds: [Int!]!) {
  creditCardOffersByLegacyIds(ids: $legacyIds) {
    offers {
      ...AllCreditCardOfferFieldsFragment
    }
  }
  tuCreditReportIdentityProfile {
    vantageScore3Bucket
    vantageScore3
  }
}
    ${AllCreditCardOfferFieldsFragmentFragmentDoc}` as unknown as DocumentNode<CompareCardsQueryQuery, CompareCardsQueryQueryVariables>;
export const GetMemberHomeDataDocument = gql`
    query GetMemberHomeData($currentDate: String!, $onlyTemplates: [String!]!, $ineligibleInsightSlugs: [String!], $isMyWalletEnabled: Boolean!) {
  globalIdentityProfile {
    firstName
  }
  ...CreditScoreData
  ...TotalNetWorthBalance
  ...CashFlowRemaining
  ...NonInsightFeedCards
  userInsights(
    filter: {eligibleModules: [MEMBER_HOME], ineligibleInsightSlugs: $ineligibleInsightSlugs}
    effectiveDate: $currentDate
    rankingModelName: "model_a"
  ) {
    userInsights {
      ...UserInsightFields
      ...UserInsightDataVisualizationFields
    }
  }
  userWalletCards @include(if: $isMyWalletEnabled) {
    cards {
      ...UserWalletCardMemberHomeFragment
    }
  }
}
    ${CreditScoreDataFragmentDoc}
${TotalNetWorthBalanceFragmentDoc}
${CashFlowRemainingFragmentDoc}
${NonInsightFeedCardsFragmentDoc}
${UserInsightFieldsFragmentDoc}
${UserInsightDataVisualizationFieldsFragmentDoc}
${UserWalletCardMemberHomeFragmentFragmentDoc}` as unknown as DocumentNode<GetMemberHomeDataQuery, GetMemberHomeDataQueryVariables>;
export const GetMemberHomeCreditCardsDocument = gql`
    query GetMemberHomeCreditCards {
  ...CreditCardOffersCarouselData
}
    ${CreditCardOffersCarouselDataFragmentDoc}` as unknown as DocumentNode<GetMemberHomeCreditCardsQuery, GetMemberHomeCreditCardsQueryVariables>;
export const GetCreditScoreDataDocument = gql`
    query GetCreditScoreData {
  ...CreditScoreData
}
    ${CreditScoreDataFragmentDoc}` as unknown as DocumentNode<GetCreditScoreDataQuery, GetCreditScoreDataQueryVariables>;
export const GetTotalNetWorthBalanceDocument = gql`
    query GetTotalNetWorthBalance {
  ...TotalNetWorthBalance
}
    ${TotalNetWorthBalanceFragmentDoc}` as unknown as DocumentNode<GetTotalNetWorthBalanceQuery, GetTotalNetWorthBalanceQueryVariables>;
export const GetCashFlowRemainingDocument = gql`
    query GetCashFlowRemaining($currentDate: String!) {
  ...CashFlowRemaining
}
    ${CashFlowRemainingFragmentDoc}` as unknown as DocumentNode<GetCashFlowRemainingQuery, GetCashFlowRemainingQueryVariables>;
export const GetNetWorthScreenDataDocument = gql`
    query GetNetWorthScreenData {
  linkedFinancialPortals {
    portals {
      id
    }
  }
  netWorthAccounts {
    accounts {
      id
      financialAccountId
      isHiddenFromNetWorth
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthScreenDataQuery, GetNetWorthScreenDataQueryVariables>;
export const GetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenDocument = gql`
    query GetNetWorthBalancesByFinancialDataCategorizationNetWorthScreen {
  netWorthBalancesByFinancialDataCategorization {
    totalAssets
    totalAssetsIncludingHomeValues
    totalDebts
    totalDebtsExcludingMortgages
    totalHomeEquity
    totalNetWorth
    totalNetWorthIncludingHomeEquity
    assetSums {
      checkingSum
      savingsSum
      investmentSum
      retirementSum
      homeValueSum
      autoValueSum
      personalPropertyValueSum
    }
    debtSums {
      loanSum
      creditCardSum
      nonMortgageLoanSum
      mortgageSum
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQuery, GetNetWorthBalancesByFinancialDataCategorizationNetWorthScreenQueryVariables>;
export const GetWealthRecommenderNetWorthBalancesByFinancialDataCategorizationJsatDocument = gql`
    query GetWealthRecommenderNetWorthBalancesByFinancialDataCategorizationJsat {
  netWorthBalancesByFinancialDataCategorization {
    totalAssets
    totalAssetsIncludingHomeValues
    totalDebts
    totalDebtsExcludingMortgages
    totalHomeEquity
    totalNetWorth
    totalNetWorthIncludingHomeEquity
    assetSums {
      checkingSum
      savingsSum
      investmentSum
      retirementSum
      homeValueSum
      autoValueSum
      personalPropertyValueSum
    }
    debtSums {
      loanSum
      creditCardSum
      nonMortgageLoanSum
      mortgageSum
    }
  }
}
    ` as unknown as DocumentNode<GetWealthRecommenderNetWorthBalancesByFinancialDataCategorizationJsatQuery, GetWealthRecommenderNetWorthBalancesByFinancialDataCategorizationJsatQueryVariables>;
export const GetNetWorthBalancesGroupsNetWorthSummaryDocument = gql`
    query GetNetWorthBalancesGroupsNetWorthSummary {
  _netWorthBalancesByFinancialDataCategorizationGroups @client {
    type
    amount
  }
}
    ` as unknown as DocumentNode<GetNetWorthBalancesGroupsNetWorthSummaryQuery, GetNetWorthBalancesGroupsNetWorthSummaryQueryVariables>;
export const GetNetWorthAccountsAndBreakdownDataDocument = gql`
    query GetNetWorthAccountsAndBreakdownData {
  netWorthBalancesByFinancialDataCategorization {
    assetSums {
      checkingSum
      savingsSum
      investmentSum
      retirementSum
      homeValueSum
      autoValueSum
      personalPropertyValueSum
    }
    debtSums {
      loanSum
      creditCardSum
      nonMortgageLoanSum
      mortgageSum
    }
  }
  _netWorthLoanAccounts @client {
    ...NetWorthAccountAndBreakdownAccountFields
  }
  _netWorthCreditCardAccounts @client {
    ...NetWorthAccountAndBreakdownAccountFields
  }
  _netWorthCashGroupAccounts @client {
    ...NetWorthAccountAndBreakdownAccountFields
  }
  _netWorthInvestmentGroupAccounts @client {
    ...NetWorthAccountAndBreakdownAccountFields
  }
  _netWorthRealAssets @client {
    id
    type
    isHiddenFromNetWorth
    amount
    lastReportedOrSyncedAt
    isSelfReported
    ... on NetWorthHomeIntegrated {
      address {
        addressLine1
        addressLine2
        city
        state
        zipCode
      }
      externalInfo {
        source
        value
      }
    }
    ... on NetWorthRealAssetSelfReported {
      nickname
    }
  }
}
    ${NetWorthAccountAndBreakdownAccountFieldsFragmentDoc}` as unknown as DocumentNode<GetNetWorthAccountsAndBreakdownDataQuery, GetNetWorthAccountsAndBreakdownDataQueryVariables>;
export const GetFinancialPortalsNetWorthAccountsAndBreakdownDocument = gql`
    query GetFinancialPortalsNetWorthAccountsAndBreakdown {
  _financialPortals @client {
    id
  }
}
    ` as unknown as DocumentNode<GetFinancialPortalsNetWorthAccountsAndBreakdownQuery, GetFinancialPortalsNetWorthAccountsAndBreakdownQueryVariables>;
export const GetNetWorthHistoryDocument = gql`
    query GetNetWorthHistory($netWorthFilter: NetWorthHistoryFiltersEnum!, $effectiveDate: DateTimeWithTimeOffset!) {
  netWorthHistory(netWorthFilter: $netWorthFilter, effectiveDate: $effectiveDate) {
    netWorthFilter
    history {
      date
      value
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthHistoryQuery, GetNetWorthHistoryQueryVariables>;
export const GetNetWorthHistoryGraphDocument = gql`
    query GetNetWorthHistoryGraph($netWorthFilter: NetWorthHistoryFiltersEnum!) {
  _netWorthHistoryGraph(netWorthFilter: $netWorthFilter) @client {
    interval
    history {
      date
      value
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthHistoryGraphQuery, GetNetWorthHistoryGraphQueryVariables>;
export const GetNetWorthHistorySnapshotNotificationDocument = gql`
    query GetNetWorthHistorySnapshotNotification {
  netWorthHistorySnapshotNotification {
    showSnapshotNotification
  }
  membershipAppActivity {
    netWorthSnapshotNotificationDismissedAt
  }
}
    ` as unknown as DocumentNode<GetNetWorthHistorySnapshotNotificationQuery, GetNetWorthHistorySnapshotNotificationQueryVariables>;
export const DismissNetWorthSnapshotNotificationHistoryIncompleteCardDocument = gql`
    mutation DismissNetWorthSnapshotNotificationHistoryIncompleteCard($dismissedAt: DateTime!) {
  updateMembershipAppActivity(
    membershipAppActivity: {netWorthSnapshotNotificationDismissedAt: $dismissedAt}
  ) {
    netWorthSnapshotNotificationDismissedAt
  }
}
    ` as unknown as DocumentNode<DismissNetWorthSnapshotNotificationHistoryIncompleteCardMutation, DismissNetWorthSnapshotNotificationHistoryIncompleteCardMutationVariables>;
export const GetAccountsListDataDocument = gql`
    query GetAccountsListData {
  financialPortalsWithoutAccounts: _financialPortalsWithoutAccounts @client {
    id
    authState
    primarySource
    errorMessage
    migrationDetails {
      hasUserConfirmed
    }
    isActiveSync
    marketplaceInstitution {
      id
      aggregatorType
      externalId
      name
      logoUrl
    }
  }
}
    ` as unknown as DocumentNode<GetAccountsListDataQuery, GetAccountsListDataQueryVariables>;
export const GetAccountsListYodleeAccountRowDataDocument = gql`
    query GetAccountsListYodleeAccountRowData {
  financialPortals: _financialPortals @client {
    id
    authState
    isActiveSync
    isRefreshing
    primarySource
    migrationDetails {
      hasUserConfirmed
    }
    marketplaceInstitution {
      logoUrl
    }
  }
}
    ` as unknown as DocumentNode<GetAccountsListYodleeAccountRowDataQuery, GetAccountsListYodleeAccountRowDataQueryVariables>;
export const DismissGhostCtaDocument = gql`
    mutation DismissGhostCta($netWorthGhostCtasDismissed: JSON!) {
  updateMembershipAppActivity(
    membershipAppActivity: {netWorthGhostCtasDismissed: $netWorthGhostCtasDismissed}
  ) {
    netWorthGhostCtasDismissed
  }
}
    ` as unknown as DocumentNode<DismissGhostCtaMutation, DismissGhostCtaMutationVariables>;
export const GetNetWorthActivationChecklistDataDocument = gql`
    query GetNetWorthActivationChecklistData {
  _netWorthCheckingAccounts @client {
    ...NetWorthActivationChecklistAccountData
  }
  _netWorthSavingsAccounts @client {
    ...NetWorthActivationChecklistAccountData
  }
  _netWorthInvestmentGroupAccounts @client {
    ...NetWorthActivationChecklistAccountData
  }
  _netWorthDebtGroupAccounts @client {
    ...NetWorthActivationChecklistAccountData
  }
  _financialPortalsWithoutAccounts @client {
    id
    authState
    primarySource
    errorMessage
    migrationDetails {
      hasUserConfirmed
    }
    isActiveSync
    marketplaceInstitution {
      id
      aggregatorType
      externalId
      name
      logoUrl
    }
  }
}
    ${NetWorthActivationChecklistAccountDataFragmentDoc}` as unknown as DocumentNode<GetNetWorthActivationChecklistDataQuery, GetNetWorthActivationChecklistDataQueryVariables>;
export const GetIsActivationChecklistFullyLinkedDocument = gql`
    query GetIsActivationChecklistFullyLinked {
  _isNetWorthActivationChecklistFullyLinked @client
}
    ` as unknown as DocumentNode<GetIsActivationChecklistFullyLinkedQuery, GetIsActivationChecklistFullyLinkedQueryVariables>;
export const GetNetWorthAccountsDocument = gql`
    query GetNetWorthAccounts {
  netWorthAccounts {
    accounts {
      id
      financialAccountId
      isHiddenFromNetWorth
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthAccountsQuery, GetNetWorthAccountsQueryVariables>;
export const GetNetWorthAccountByFinancialAccountIdDocument = gql`
    query GetNetWorthAccountByFinancialAccountId($financialAccountId: ID!) {
  netWorthAccountByFinancialAccountId(financialAccountId: $financialAccountId) {
    account {
      id
      financialAccountId
      isHiddenFromNetWorth
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthAccountByFinancialAccountIdQuery, GetNetWorthAccountByFinancialAccountIdQueryVariables>;
export const UpdateNetWorthAccountVisibilityDocument = gql`
    mutation UpdateNetWorthAccountVisibility($netWorthAccountId: ID!, $isHiddenFromNetWorth: Boolean!) {
  updateNetWorthAccountVisibility(
    netWorthAccountId: $netWorthAccountId
    isHiddenFromNetWorth: $isHiddenFromNetWorth
  ) {
    account {
      id
      financialAccountId
      isHiddenFromNetWorth
    }
  }
}
    ` as unknown as DocumentNode<UpdateNetWorthAccountVisibilityMutation, UpdateNetWorthAccountVisibilityMutationVariables>;
export const GetFinancialPortalByIdDocument = gql`
    query getFinancialPortalById($financialPortalId: ID!) {
  financialPortalById(financialPortalId: $financialPortalId) {
    ...GetFinancialPortalByIdQueryPortal
  }
}
    ${GetFinancialPortalByIdQueryPortalFragmentDoc}` as unknown as DocumentNode<GetFinancialPortalByIdQuery, GetFinancialPortalByIdQueryVariables>;
export const GetFinancialPortalByIdFromPlaidFsmDocument = gql`
    query GetFinancialPortalByIdFromPlaidFSM($financialPortalId: ID!) {
  financialPortalById(financialPortalId: $financialPortalId) {
    id
    migrationDetails {
      accountsMapping
      migratedToFinancialPortalId
    }
    accounts {
      id
      type
      subtype
      subtypeDetails
      mask
      name
    }
    marketplaceInstitution {
      id
      name
      logoUrl
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialPortalByIdFromPlaidFsmQuery, GetFinancialPortalByIdFromPlaidFsmQueryVariables>;
export const GetPortalByIdWithMigrationDetailsDocument = gql`
    query GetPortalByIdWithMigrationDetails($portalId: ID!) {
  financialPortalById(financialPortalId: $portalId) {
    id
    migrationDetails {
      accountsMapping
      newAccountIds
      oldAccountIds
      recommendedMarketplaceInstitutionId
    }
  }
}
    ` as unknown as DocumentNode<GetPortalByIdWithMigrationDetailsQuery, GetPortalByIdWithMigrationDetailsQueryVariables>;
export const GetFinancialPortalByInstitutionIdForAccountLinkingFsmDocument = gql`
    query GetFinancialPortalByInstitutionIdForAccountLinkingFSM($marketplaceInstitutionId: ID!) {
  financialPortalByInstitutionId(
    marketplaceInstitutionId: $marketplaceInstitutionId
  ) {
    id
    authState
    errorMessage
    marketplaceInstitution {
      id
      name
      aggregatorType
      externalId
      loginUrl
      logoUrl
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialPortalByInstitutionIdForAccountLinkingFsmQuery, GetFinancialPortalByInstitutionIdForAccountLinkingFsmQueryVariables>;
export const GetFinancialPortalByInstitutionIdDocument = gql`
    query GetFinancialPortalByInstitutionId($marketplaceInstitutionId: ID!) {
  financialPortalByInstitutionId(
    marketplaceInstitutionId: $marketplaceInstitutionId
  ) {
    id
    sourceInstitutionId
    sourceEntityId
    authState
    marketplaceInstitution {
      id
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialPortalByInstitutionIdQuery, GetFinancialPortalByInstitutionIdQueryVariables>;
export const GetPortalByInstitutionIdDocument = gql`
    query GetPortalByInstitutionId($marketplaceInstitutionId: ID!) {
  financialPortalByInstitutionId(
    marketplaceInstitutionId: $marketplaceInstitutionId
  ) {
    id
    errorMessage
    marketplaceInstitution {
      aggregatorType
      externalId
      id
      loginUrl
      logoUrl
      name
    }
    primaryClientAction
    primarySource
    sourceEntityId
    sourceInstitutionId
  }
}
    ` as unknown as DocumentNode<GetPortalByInstitutionIdQuery, GetPortalByInstitutionIdQueryVariables>;
export const GetFinancialPortalByInstitutionDocument = gql`
    query GetFinancialPortalByInstitution($marketplaceInstitutionId: ID!) {
  financialPortalByInstitutionId(
    marketplaceInstitutionId: $marketplaceInstitutionId
  ) {
    id
    authState
    sourceInstitutionId
    marketplaceInstitution {
      id
      aggregatorType
      name
      loginUrl
      logoUrl
    }
    migrationDetails {
      accountsMapping
      migratedFromFinancialPortalId
      migratedToFinancialPortalId
      recommendedMarketplaceInstitutionId
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialPortalByInstitutionQuery, GetFinancialPortalByInstitutionQueryVariables>;
export const GetFinancialPortalsDocument = gql`
    query GetFinancialPortals {
  ...FinancialPortalsForUserFragment
}
    ${FinancialPortalsForUserFragmentFragmentDoc}` as unknown as DocumentNode<GetFinancialPortalsQuery, GetFinancialPortalsQueryVariables>;
export const GetLinkedFinancialPortalsDocument = gql`
    query GetLinkedFinancialPortals {
  ...LinkedFinancialPortalsForUserFragment
}
    ${LinkedFinancialPortalsForUserFragmentFragmentDoc}` as unknown as DocumentNode<GetLinkedFinancialPortalsQuery, GetLinkedFinancialPortalsQueryVariables>;
export const GetTotalPortalsDocument = gql`
    query GetTotalPortals {
  linkedFinancialPortals {
    portals {
      id
    }
  }
}
    ` as unknown as DocumentNode<GetTotalPortalsQuery, GetTotalPortalsQueryVariables>;
export const GetTotalPortalsForLinkedAccountsCheckDocument = gql`
    query GetTotalPortalsForLinkedAccountsCheck {
  linkedFinancialPortals {
    portals {
      id
    }
  }
}
    ` as unknown as DocumentNode<GetTotalPortalsForLinkedAccountsCheckQuery, GetTotalPortalsForLinkedAccountsCheckQueryVariables>;
export const GetFinancialPortalByIdForYodleeFsmDocument = gql`
    query GetFinancialPortalByIdForYodleeFSM($financialPortalId: ID!) {
  _financialPortalById(financialPortalId: $financialPortalId) @client {
    id
    authState
    errorMessage
    marketplaceInstitution {
      id
      name
      loginUrl
      externalId
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialPortalByIdForYodleeFsmQuery, GetFinancialPortalByIdForYodleeFsmQueryVariables>;
export const GetFinancialPortalByMarketplaceInstitutionIdFromYodleeFsmDocument = gql`
    query GetFinancialPortalByMarketplaceInstitutionIdFromYodleeFSM($marketplaceInstitutionId: ID!) {
  _financialPortalByMarketplaceInstitutionId(
    marketplaceInstitutionId: $marketplaceInstitutionId
  ) @client {
    id
    authState
    errorMessage
    marketplaceInstitution {
      id
      name
      loginUrl
      externalId
    }
  }
}
    ` as unknown as DocumentNode<GetFinancialPortalByMarketplaceInstitutionIdFromYodleeFsmQuery, GetFinancialPortalByMarketplaceInstitutionIdFromYodleeFsmQueryVariables>;
export const GetFinancialPortalsActivationDocument = gql`
    query GetFinancialPortalsActivation {
  _financialPortals @client {
    isActiveSync
    id
    marketplaceInstitution {
      id
      name
    }
    authState
  }
}
    ` as unknown as DocumentNode<GetFinancialPortalsActivationQuery, GetFinancialPortalsActivationQueryVariables>;
export const GetFinancialPortalsForManageAccountsDocument = gql`
    query GetFinancialPortalsForManageAccounts {
  _financialPortals @client {
    ...GetFinancialPortalsForManageAccountsQueryPortal
  }
}
    ${GetFinancialPortalsForManageAccountsQueryPortalFragmentDoc}` as unknown as DocumentNode<GetFinancialPortalsForManageAccountsQuery, GetFinancialPortalsForManageAccountsQueryVariables>;
export const GetFinancialPortalByIdForManageProviderAccountDocument = gql`
    query GetFinancialPortalByIdForManageProviderAccount($financialPortalId: ID!) {
  _financialPortalById(financialPortalId: $financialPortalId) @client {
    ...GetFinancialPortalByIdForManageProviderAccountQueryPortal
  }
}
    ${GetFinancialPortalByIdForManageProviderAccountQueryPortalFragmentDoc}` as unknown as DocumentNode<GetFinancialPortalByIdForManageProviderAccountQuery, GetFinancialPortalByIdForManageProviderAccountQueryVariables>;
export const GetNetWorthRealAssetsDocument = gql`
    query GetNetWorthRealAssets {
  netWorthRealAssets {
    assets {
      id
      type
      isHiddenFromNetWorth
      amount
      lastReportedOrSyncedAt
      isSelfReported
      ... on NetWorthHomeIntegrated {
        address {
          addressLine1
          addressLine2
          city
          state
          zipCode
        }
        externalInfo {
          source
          value
        }
      }
      ... on NetWorthRealAssetSelfReported {
        nickname
      }
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthRealAssetsQuery, GetNetWorthRealAssetsQueryVariables>;
export const GetNetWorthRealAssetDocument = gql`
    query GetNetWorthRealAsset($netWorthRealAssetId: ID!) {
  netWorthRealAsset(netWorthRealAssetId: $netWorthRealAssetId) {
    asset {
      id
      type
      isHiddenFromNetWorth
      amount
      lastReportedOrSyncedAt
      isSelfReported
      ... on NetWorthHomeIntegrated {
        address {
          addressLine1
          addressLine2
          city
          state
          zipCode
        }
        externalInfo {
          source
          value
        }
      }
      ... on NetWorthRealAssetSelfReported {
        nickname
      }
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthRealAssetQuery, GetNetWorthRealAssetQueryVariables>;
export const FetchNetWorthHomeDetailsDocument = gql`
    query FetchNetWorthHomeDetails($netWorthRealAssetId: ID!) {
  netWorthRealAsset(netWorthRealAssetId: $netWorthRealAssetId) {
    asset {
      id
      type
      isHiddenFromNetWorth
      amount
      lastReportedOrSyncedAt
      isSelfReported
      ... on NetWorthHomeIntegrated {
        address {
          addressLine1
          addressLine2
          city
          state
          zipCode
        }
        externalInfo {
          source
          value
        }
      }
      ... on NetWorthRealAssetSelfReported {
        nickname
      }
    }
  }
}
    ` as unknown as DocumentNode<FetchNetWorthHomeDetailsQuery, FetchNetWorthHomeDetailsQueryVariables>;
export const AddNetWorthHomeIntegratedDocument = gql`
    mutation AddNetWorthHomeIntegrated($address: NetWorthHomeIntegratedAddressInput!, $externalInfo: NetWorthHomeIntegratedExternalInfoInput!) {
  addNetWorthHomeIntegrated(address: $address, externalInfo: $externalInfo) {
    asset {
      id
      type
      isHiddenFromNetWorth
      amount
      lastReportedOrSyncedAt
      address {
        addressLine1
        addressLine2
        city
        state
        zipCode
      }
      externalInfo {
        source
        value
      }
      isSelfReported
    }
  }
}
    ` as unknown as DocumentNode<AddNetWorthHomeIntegratedMutation, AddNetWorthHomeIntegratedMutationVariables>;
export const AddNetWorthRealAssetSelfReportedDocument = gql`
    mutation AddNetWorthRealAssetSelfReported($type: NetWorthRealAssetTypeEnum!, $amount: Float!, $nickname: String!) {
  addNetWorthRealAssetSelfReported(
    type: $type
    amount: $amount
    nickname: $nickname
  ) {
    asset {
      id
      type
      isHiddenFromNetWorth
      amount
      lastReportedOrSyncedAt
      nickname
      isSelfReported
    }
  }
}
    ` as unknown as DocumentNode<AddNetWorthRealAssetSelfReportedMutation, AddNetWorthRealAssetSelfReportedMutationVariables>;
export const EditNetWorthRealAssetSelfReportedDocument = gql`
    mutation EditNetWorthRealAssetSelfReported($netWorthRealAssetId: ID!, $amount: Float, $nickname: String) {
  editNetWorthRealAssetSelfReported(
    amount: $amount
    netWorthRealAssetId: $netWorthRealAssetId
    nickname: $nickname
  ) {
    asset {
      id
      type
      isHiddenFromNetWorth
      amount
      lastReportedOrSyncedAt
      nickname
      isSelfReported
    }
  }
}
    ` as unknown as DocumentNode<EditNetWorthRealAssetSelfReportedMutation, EditNetWorthRealAssetSelfReportedMutationVariables>;
export const UpdateNetWorthRealAssetIsHiddenFromNetWorthDocument = gql`
    mutation UpdateNetWorthRealAssetIsHiddenFromNetWorth($netWorthRealAssetId: ID!, $isHiddenFromNetWorth: Boolean!) {
  updateNetWorthRealAssetIsHiddenFromNetWorth(
    netWorthRealAssetId: $netWorthRealAssetId
    isHiddenFromNetWorth: $isHiddenFromNetWorth
  ) {
    asset {
      id
      type
      isHiddenFromNetWorth
      amount
      lastReportedOrSyncedAt
      isSelfReported
      ... on NetWorthHomeIntegrated {
        address {
          addressLine1
          addressLine2
          city
          state
          zipCode
        }
        externalInfo {
          source
          value
        }
      }
      ... on NetWorthRealAssetSelfReported {
        nickname
      }
    }
  }
}
    ` as unknown as DocumentNode<UpdateNetWorthRealAssetIsHiddenFromNetWorthMutation, UpdateNetWorthRealAssetIsHiddenFromNetWorthMutationVariables>;
export const DeleteNetWorthRealAssetDocument = gql`
    mutation DeleteNetWorthRealAsset($netWorthRealAssetId: ID!) {
  deleteNetWorthRealAsset(netWorthRealAssetId: $netWorthRealAssetId) {
    success
  }
}
    ` as unknown as DocumentNode<DeleteNetWorthRealAssetMutation, DeleteNetWorthRealAssetMutationVariables>;
export const NetWorthHomeValueResultByAddressDocument = gql`
    query NetWorthHomeValueResultByAddress($address: NetWorthHomeValueResultAddressInput!, $source: NetWorthHomeValueResultSourceEnum) {
  netWorthHomeValueResultByAddress(address: $address, source: $source) {
    data {
      source
      propertyId
      url
      value
      address {
        addressLine1
        addressLine2
        city
        state
        zipCode
      }
    }
    error {
      errorType
    }
  }
}
    ` as unknown as DocumentNode<NetWorthHomeValueResultByAddressQuery, NetWorthHomeValueResultByAddressQueryVariables>;
export const FetchNetWorthHomeValueResultWithPossibilitiesByAddressDocument = gql`
    query FetchNetWorthHomeValueResultWithPossibilitiesByAddress($address: NetWorthHomeValueResultAddressInput!, $source: NetWorthHomeValueResultSourceEnum) {
  netWorthHomeValueResultWithPossibilitiesByAddress(
    address: $address
    source: $source
  ) {
    data {
      type
      ... on NetWorthHomeValueResultResponseData {
        source
        propertyId
        url
        value
        address {
          addressLine1
          addressLine2
          city
          state
          zipCode
        }
      }
      ... on NetWorthHomeValuePossibilityResponseData {
        possibilities {
          source
          propertyId
          url
          address {
            addressLine1
            addressLine2
            city
            state
            zipCode
          }
        }
      }
    }
    error {
      errorType
    }
  }
}
    ` as unknown as DocumentNode<FetchNetWorthHomeValueResultWithPossibilitiesByAddressQuery, FetchNetWorthHomeValueResultWithPossibilitiesByAddressQueryVariables>;
export const NetWorthHomeValueResultByPropertyIdDocument = gql`
    query NetWorthHomeValueResultByPropertyId($propertyId: ID!, $source: NetWorthHomeValueResultSourceEnum!) {
  netWorthHomeValueResultByPropertyId(propertyId: $propertyId, source: $source) {
    data {
      source
      propertyId
      value
    }
  }
}
    ` as unknown as DocumentNode<NetWorthHomeValueResultByPropertyIdQuery, NetWorthHomeValueResultByPropertyIdQueryVariables>;
export const TuCreditReportIdentityProfileAddAHomeAddressDocument = gql`
    query tuCreditReportIdentityProfileAddAHomeAddress {
  tuCreditReportIdentityProfile {
    currentAddress {
      city
      state
      addressLine1
      addressLine2
      zipCode
    }
  }
}
    ` as unknown as DocumentNode<TuCreditReportIdentityProfileAddAHomeAddressQuery, TuCreditReportIdentityProfileAddAHomeAddressQueryVariables>;
export const HomeAssetsAddHomeAddressDocument = gql`
    query homeAssetsAddHomeAddress {
  _netWorthHomeAssets @client {
    id
  }
}
    ` as unknown as DocumentNode<HomeAssetsAddHomeAddressQuery, HomeAssetsAddHomeAddressQueryVariables>;
export const GetHomeAssetsAndMortgagesConfirmHomeValueScreenDocument = gql`
    query GetHomeAssetsAndMortgagesConfirmHomeValueScreen {
  _netWorthHomeAssets @client {
    id
  }
  _mortgageAccounts @client {
    id
  }
}
    ` as unknown as DocumentNode<GetHomeAssetsAndMortgagesConfirmHomeValueScreenQuery, GetHomeAssetsAndMortgagesConfirmHomeValueScreenQueryVariables>;
export const GetNetWorthRealAssetByIdConfirmSelfReportedHomeValueScreenDocument = gql`
    query GetNetWorthRealAssetByIdConfirmSelfReportedHomeValueScreen($id: ID!) {
  _netWorthRealAssetById(id: $id) @client {
    amount
  }
}
    ` as unknown as DocumentNode<GetNetWorthRealAssetByIdConfirmSelfReportedHomeValueScreenQuery, GetNetWorthRealAssetByIdConfirmSelfReportedHomeValueScreenQueryVariables>;
export const GetUserCardsDocument = gql`
    query GetUserCards {
  userReportedCreditCards {
    cards {
      ...RewardsUserCardsFields
      rewardCategoryRates {
        ...CreditCardOfferRewardCategoryRatesFields
      }
      categoryCopyOverrides {
        ...CategoryCopyOverridesFields
      }
    }
  }
}
    ${RewardsUserCardsFieldsFragmentDoc}
${CreditCardOfferRewardCategoryRatesFieldsFragmentDoc}
${CategoryCopyOverridesFieldsFragmentDoc}` as unknown as DocumentNode<GetUserCardsQuery, GetUserCardsQueryVariables>;
export const AddUserCardsDocument = gql`
    mutation AddUserCards($cards: [UserReportedCreditCardInput!]!) {
  setUserReportedCreditCards(cards: $cards) {
    cards {
      offer {
        name
        id
        status
        details {
          legacyId
          perks
          programName
          rewardRateNotes
          imageSourceLarge
          rewardType
        }
      }
      rewardCategoryRates {
        dining
        entertainment
        gas
        groceries
        travel
        shopping
      }
    }
  }
}
    ` as unknown as DocumentNode<AddUserCardsMutation, AddUserCardsMutationVariables>;
export const RemoveCardDocument = gql`
    mutation RemoveCard($cardId: Int!) {
  removeUserReportedCreditCard(cardId: $cardId) {
    cardId
  }
}
    ` as unknown as DocumentNode<RemoveCardMutation, RemoveCardMutationVariables>;
export const RecommendedRewardsCreditCardsDocument = gql`
    query recommendedRewardsCreditCards($input: RecommendationTypeInput) {
  recommendedRewardsCreditCards(input: $input) {
    cards {
      recommendationDetails {
        categorySpendingAmount
        categoryType
        currentBestRate
        currentBestRateUnit
        newBestRate
        newBestRateUnit
        rewardIncrease
      }
      recommendationType
      rewardsCreditCard {
        offer {
          derivedDetails {
            applyLink
          }
          details {
            annualFee
            balanceTransferFeeDescription
            balanceTransferIntroApr
            balanceTransferInfoTime
            foreignTransactionFee
            imageSourceLarge
            isMonetizing
            issuerInfoUrl
            programName
            perks
            purchaseApr
            purchaseIntroApr
            purchaseIntroTerm
            rewardType
            rewardRateNotes
            termsFeesLink
          }
          institution {
            id
            name
          }
          id
          name
        }
        rewardCategoryRates {
          dining
          entertainment
          gas
          groceries
          shopping
          travel
        }
        categoryCopyOverrides {
          ...CategoryCopyOverridesFields
        }
      }
    }
  }
}
    ${CategoryCopyOverridesFieldsFragmentDoc}` as unknown as DocumentNode<RecommendedRewardsCreditCardsQuery, RecommendedRewardsCreditCardsQueryVariables>;
export const RecommendedRewardsCreditCardBootstrapDocument = gql`
    query RecommendedRewardsCreditCardBootstrap {
  recommendedRewardsCreditCards(input: {recommendationType: ALL}) {
    cards {
      recommendationType
    }
  }
  tuCreditReportIdentityProfile {
    vantageScore3Bucket
  }
}
    ` as unknown as DocumentNode<RecommendedRewardsCreditCardBootstrapQuery, RecommendedRewardsCreditCardBootstrapQueryVariables>;
export const CreditCardsAutocompleteDocument = gql`
    query creditCardsAutocomplete($keyword: String!, $namedQuery: String, $limit: Int) {
  creditCardOffersByKeyword(
    keyword: $keyword
    namedQuery: $namedQuery
    limit: $limit
  ) {
    offers {
      id
      name
      status
      details {
        imageSourceLarge
        legacyId
      }
      institution {
        id
      }
      product {
        id
      }
    }
  }
}
    ` as unknown as DocumentNode<CreditCardsAutocompleteQuery, CreditCardsAutocompleteQueryVariables>;
export const GetPopularRewardsCardsDocument = gql`
    query GetPopularRewardsCards {
  popularCards: creditCardOffersByNamedQuery(
    namedQuery: "native_playyourcardsright_popular_cards"
  ) {
    offers {
      id
      name
      status
      details {
        imageSourceLarge
        legacyId
      }
      institution {
        id
      }
      product {
        id
      }
    }
  }
}
    ` as unknown as DocumentNode<GetPopularRewardsCardsQuery, GetPopularRewardsCardsQueryVariables>;
export const PublishViewedPycrExperienceDocument = gql`
    mutation PublishViewedPYCRExperience {
  publishViewedPYCRExperience
}
    ` as unknown as DocumentNode<PublishViewedPycrExperienceMutation, PublishViewedPycrExperienceMutationVariables>;
export const GetBasicInfoFormDataDocument = gql`
    query GetBasicInfoFormData {
  globalIdentityProfile {
    firstName
    lastName
  }
  financialIdentityProfile {
    annualIncome
    monthlyNetIncome
  }
}
    ` as unknown as DocumentNode<GetBasicInfoFormDataQuery, GetBasicInfoFormDataQueryVariables>;
export const FirstLastNameDocument = gql`
    query firstLastName {
  globalIdentityProfile {
    firstName
    lastName
  }
}
    ` as unknown as DocumentNode<FirstLastNameQuery, FirstLastNameQueryVariables>;
export const GetSubscriptionProfileDocument = gql`
    query GetSubscriptionProfile {
  subscriptionIdentityProfile {
    ...SubscriptionProfileFields
  }
}
    ${SubscriptionProfileFieldsFragmentDoc}` as unknown as DocumentNode<GetSubscriptionProfileQuery, GetSubscriptionProfileQueryVariables>;
export const UpdateSubscriptionProfileDocument = gql`
    mutation UpdateSubscriptionProfile($subscriptionProfile: UpdateSubscriptionProfileInput!, $identityId: String!) {
  updateSubscriptionProfile(
    subscriptionProfile: $subscriptionProfile
    identityId: $identityId
  ) {
    ...SubscriptionProfileFields
  }
}
    ${SubscriptionProfileFieldsFragmentDoc}` as unknown as DocumentNode<UpdateSubscriptionProfileMutation, UpdateSubscriptionProfileMutationVariables>;
export const AddMobileAppDeviceDocument = gql`
    mutation AddMobileAppDevice($device: MobileAppProfileDeviceInput!) {
  addMobileAppDevice: addMobileAppDevice(device: $device) {
    id
  }
}
    ` as unknown as DocumentNode<AddMobileAppDeviceMutation, AddMobileAppDeviceMutationVariables>;
export const StartupDocument = gql`
    query Startup {
  identity: rawIdentity {
    data
  }
  globalProfile: rawIdentityProfile(profileType: "global_profile") {
    ...StartupProfileFields
  }
  myQuillhavenProfile: rawIdentityProfile(profileType: "my_quillhaven_profile") {
    ...StartupProfileFields
  }
  tuAuthenticationStatusProfile: rawIdentityProfile(
    profileType: "tu_authentication_status_profile"
  ) {
    ...StartupProfileFields
  }
  tuCreditReportProfile: rawIdentityProfile(
    profileType: "tu_credit_report_profile"
  ) {
    ...StartupProfileFields
  }
  onboardingProfile: rawIdentityProfile(profileType: "onboarding_profile") {
    ...StartupProfileFields
  }
  financialProfile: rawIdentityProfile(profileType: "financial_profile") {
    ...StartupProfileFields
  }
  subscriptionProfile: rawIdentityProfile(profileType: "subscription_profile_v3") {
    ...StartupProfileFields
  }
  featureFlags {
    ...FeatureFlagFields
  }
  ...FinancialAccountsForUserFragment
  ...LinkedFinancialPortalsForUserFragment
  ...FinancialAccountTypeSumsFragment
}
    ${StartupProfileFieldsFragmentDoc}
${FeatureFlagFieldsFragmentDoc}
${FinancialAccountsForUserFragmentFragmentDoc}
${LinkedFinancialPortalsForUserFragmentFragmentDoc}
${FinancialAccountTypeSumsFragmentFragmentDoc}` as unknown as DocumentNode<StartupQuery, StartupQueryVariables>;
export const AnonymousStartupDataDocument = gql`
    query AnonymousStartupData {
  featureFlags {
    ...FeatureFlagFields
  }
}
    ${FeatureFlagFieldsFragmentDoc}` as unknown as DocumentNode<AnonymousStartupDataQuery, AnonymousStartupDataQueryVariables>;
export const AbTestDataDocument = gql`
    query AbTestData($abUserId: String!, $abExperimentNames: [String!]!) {
  abExperiments(uuid: $abUserId, testNames: $abExperimentNames) {
    ...AbExperimentFieldsCanonical
  }
}
    ${AbExperimentFieldsCanonicalFragmentDoc}` as unknown as DocumentNode<AbTestDataQuery, AbTestDataQueryVariables>;
export const RefetchRawIdentityProfileDocument = gql`
    query RefetchRawIdentityProfile($profileType: String!) {
  rawIdentityProfile(profileType: $profileType) {
    ...StartupProfileFields
  }
}
    ${StartupProfileFieldsFragmentDoc}` as unknown as DocumentNode<RefetchRawIdentityProfileQuery, RefetchRawIdentityProfileQueryVariables>;
export const RefetchRawIdentityDocument = gql`
    query RefetchRawIdentity {
  rawIdentity {
    data
  }
}
    ` as unknown as DocumentNode<RefetchRawIdentityQuery, RefetchRawIdentityQueryVariables>;
export const GetTermsOfServiceDocument = gql`
    query GetTermsOfService {
  termsOfServiceIdentityProfile {
    acknowledgements {
      type
      source
      version
    }
  }
}
    ` as unknown as DocumentNode<GetTermsOfServiceQuery, GetTermsOfServiceQueryVariables>;
export const GetHasAcknowledgedTermsOfServiceDocument = gql`
    query GetHasAcknowledgedTermsOfService {
  _hasAcknowledgedPlaidTermsOfService @client
}
    ` as unknown as DocumentNode<GetHasAcknowledgedTermsOfServiceQuery, GetHasAcknowledgedTermsOfServiceQueryVariables>;
export const AcknowledgeTermsOfServiceDocument = gql`
    mutation AcknowledgeTermsOfService($input: AcknowledgeTermsOfServiceInput!) {
  acknowledgeTermsOfService(input: $input) {
    success
  }
}
    ` as unknown as DocumentNode<AcknowledgeTermsOfServiceMutation, AcknowledgeTermsOfServiceMutationVariables>;
export const GetFinancialTransactionsDocument = gql`
    query GetFinancialTransactions($filter: FinancialTransactionsFilterInput, $pagination: AdvancedOffsetPaginationInput) {
  financialTransactions(filter: $filter, pagination: $pagination) {
    pagination {
      limit
      offset
      resultSetToken
    }
    transactions {
      ...FinancialTransactionFragment
    }
  }
}
    ${FinancialTransactionFragmentFragmentDoc}` as unknown as DocumentNode<GetFinancialTransactionsQuery, GetFinancialTransactionsQueryVariables>;
export const GetFinancialTransactionByIdDocument = gql`
    query GetFinancialTransactionById($transactionId: ID!) {
  financialTransactionById(transactionId: $transactionId) {
    ...FinancialTransactionFragment
  }
}
    ${FinancialTransactionFragmentFragmentDoc}` as unknown as DocumentNode<GetFinancialTransactionByIdQuery, GetFinancialTransactionByIdQueryVariables>;
export const GetFinancialTransactionByIdForTransactionDetailsDocument = gql`
    query GetFinancialTransactionByIdForTransactionDetails($transactionId: ID!) {
  financialTransactionById(transactionId: $transactionId) {
    ...GetFinancialTransactionByIdForTransactionDetailsQueryTransaction
  }
}
    ${GetFinancialTransactionByIdForTransactionDetailsQueryTransactionFragmentDoc}` as unknown as DocumentNode<GetFinancialTransactionByIdForTransactionDetailsQuery, GetFinancialTransactionByIdForTransactionDetailsQueryVariables>;
export const GetHideTransactionTipSeenAtFdpTransactionDetailsScreenDocument = gql`
    query GetHideTransactionTipSeenAtFdpTransactionDetailsScreen {
  membershipAppActivity {
    hideTransactionTipSeenAt
  }
}
    ` as unknown as DocumentNode<GetHideTransactionTipSeenAtFdpTransactionDetailsScreenQuery, GetHideTransactionTipSeenAtFdpTransactionDetailsScreenQueryVariables>;
export const CreateFinancialTransactionDocument = gql`
    mutation CreateFinancialTransaction($accountId: ID!, $amount: Int!, $category: FinancialTransactionCategory!, $date: DateTime!, $description: String, $merchantName: String!, $type: FinancialTransactionType!) {
  createFinancialTransaction(
    accountId: $accountId
    amount: $amount
    category: $category
    date: $date
    description: $description
    merchantName: $merchantName
    type: $type
  ) {
    ...FinancialTransactionFragment
  }
}
    ${FinancialTransactionFragmentFragmentDoc}` as unknown as DocumentNode<CreateFinancialTransactionMutation, CreateFinancialTransactionMutationVariables>;
export const UpdateFinancialTransactionDocument = gql`
    mutation UpdateFinancialTransaction($amount: Int!, $category: FinancialTransactionCategory!, $date: DateTime!, $merchantName: String, $type: FinancialTransactionType, $transactionId: ID!) {
  updateFinancialTransaction(
    amount: $amount
    category: $category
    date: $date
    merchantName: $merchantName
    type: $type
    transactionId: $transactionId
  ) {
    ...FinancialTransactionFragment
  }
}
    ${FinancialTransactionFragmentFragmentDoc}` as unknown as DocumentNode<UpdateFinancialTransactionMutation, UpdateFinancialTransactionMutationVariables>;
export const DeleteFinancialTransactionDocument = gql`
    mutation DeleteFinancialTransaction($transactionId: ID!) {
  deleteFinancialTransaction(transactionId: $transactionId) {
    success
  }
}
    ` as unknown as DocumentNode<DeleteFinancialTransactionMutation, DeleteFinancialTransactionMutationVariables>;
export const UpdateFinancialTransactionVisibilityDocument = gql`
    mutation UpdateFinancialTransactionVisibility($transactionId: ID!, $isHidden: Boolean!) {
  updateFinancialTransactionVisibility(
    transactionId: $transactionId
    isHidden: $isHidden
  ) {
    ...FinancialTransactionFragment
  }
}
    ${FinancialTransactionFragmentFragmentDoc}` as unknown as DocumentNode<UpdateFinancialTransactionVisibilityMutation, UpdateFinancialTransactionVisibilityMutationVariables>;
export const UpdateFinancialMerchantTransactionCategoryDocument = gql`
    mutation UpdateFinancialMerchantTransactionCategory($transactionId: ID!, $category: FinancialTransactionCategory!, $merchantName: String!) {
  updateFinancialMerchantTransactionCategory(
    transactionId: $transactionId
    category: $category
    merchantName: $merchantName
  ) {
    success
  }
}
    ` as unknown as DocumentNode<UpdateFinancialMerchantTransactionCategoryMutation, UpdateFinancialMerchantTransactionCategoryMutationVariables>;
export const UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchDocument = gql`
    mutation UpdateHideTransactionTipSeenAtFdpHideTransactionSwitch($seenAt: DateTime!) {
  updateMembershipAppActivity(
    membershipAppActivity: {hideTransactionTipSeenAt: $seenAt}
  ) {
    hideTransactionTipSeenAt
  }
}
    ` as unknown as DocumentNode<UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchMutation, UpdateHideTransactionTipSeenAtFdpHideTransactionSwitchMutationVariables>;
export const AddUserWalletCardDocument = gql`
    mutation AddUserWalletCard($input: AddUserWalletCardInput!) {
  addUserWalletCard(input: $input) {
    card {
      ...WalletCardFragment
    }
  }
}
    ${WalletCardFragmentFragmentDoc}` as unknown as DocumentNode<AddUserWalletCardMutation, AddUserWalletCardMutationVariables>;
export const UpdateUserWalletCardDocument = gql`
    mutation updateUserWalletCard($input: UpdateUserWalletCardInput!) {
  updateUserWalletCard(input: $input) {
    card {
      ...WalletCardFragment
    }
  }
}
    ${WalletCardFragmentFragmentDoc}` as unknown as DocumentNode<UpdateUserWalletCardMutation, UpdateUserWalletCardMutationVariables>;
export const RemoveCardFromUserWalletDocument = gql`
    mutation RemoveCardFromUserWallet($id: ID!) {
  removeUserWalletCard(id: $id) {
    success
  }
}
    ` as unknown as DocumentNode<RemoveCardFromUserWalletMutation, RemoveCardFromUserWalletMutationVariables>;
export const GetMyWalletCardsDocument = gql`
    query GetMyWalletCards {
  userWalletCards {
    cards {
      ...WalletCardFragment
    }
  }
  userReportedCreditCards {
    cards {
      ...RewardsUserCardsFields
      rewardCategoryRates {
        ...CreditCardOfferRewardCategoryRatesFields
      }
      categoryCopyOverrides {
        ...CategoryCopyOverridesFields
      }
    }
  }
}
    ${WalletCardFragmentFragmentDoc}
${RewardsUserCardsFieldsFragmentDoc}
${CreditCardOfferRewardCategoryRatesFieldsFragmentDoc}
${CategoryCopyOverridesFieldsFragmentDoc}` as unknown as DocumentNode<GetMyWalletCardsQuery, GetMyWalletCardsQueryVariables>;
export const GetCreditCardOffersForInstitutionDocument = gql`
    query GetCreditCardOffersForInstitution($accountAggregationInstitutionId: ID!) {
  creditCardOffersForAccountAggregationInstitution(
    accountAggregationInstitutionId: $accountAggregationInstitutionId
  ) {
    offers {
      ...CreditCardsOfferV2Fragment
    }
  }
}
    ${CreditCardsOfferV2FragmentFragmentDoc}` as unknown as DocumentNode<GetCreditCardOffersForInstitutionQuery, GetCreditCardOffersForInstitutionQueryVariables>;
export const GetMyWalletIdentificationDataDocument = gql`
    query GetMyWalletIdentificationData {
  _unreportedCreditCardAccounts @client {
    id
    name
    mask
    financialPortal {
      id
      marketplaceInstitution {
        id
        name
      }
    }
  }
  _identifiedCreditCardAccounts @client {
    id
    name
    mask
    financialPortal {
      id
      marketplaceInstitution {
        id
        name
      }
    }
    _walletCard @client {
      id
      offer {
        id
        displayName
        analyticsProps {
          institutionId
          productId
        }
        image {
          source
          sourceMedium
        }
      }
    }
  }
}
    ` as unknown as DocumentNode<GetMyWalletIdentificationDataQuery, GetMyWalletIdentificationDataQueryVariables>;
export const GetWalletCardsWithoutFinancialAccountDocument = gql`
    query GetWalletCardsWithoutFinancialAccount {
  _unidentifiedWalletCards @client {
    ...UserWalletCardMemberHomeFragment
  }
}
    ${UserWalletCardMemberHomeFragmentFragmentDoc}` as unknown as DocumentNode<GetWalletCardsWithoutFinancialAccountQuery, GetWalletCardsWithoutFinancialAccountQueryVariables>;
export const GetWalletCardByLegacyOfferIdDocument = gql`
    query GetWalletCardByLegacyOfferId($legacyId: Int!) {
  _walletCardByLegacyOfferId(legacyId: $legacyId) @client {
    id
  }
}
    ` as unknown as DocumentNode<GetWalletCardByLegacyOfferIdQuery, GetWalletCardByLegacyOfferIdQueryVariables>;
export const GetWealthRecommenderUserDocument = gql`
    query GetWealthRecommenderUser {
  wealthRecommenderUser {
    checkingTargetBalance
    id
    isDebtWarningDismissed
    recommendedChecking
    recommendedSavings
    savingsTargetBalance
  }
}
    ` as unknown as DocumentNode<GetWealthRecommenderUserQuery, GetWealthRecommenderUserQueryVariables>;
export const GetNetWorthRecommendationsDocument = gql`
    query GetNetWorthRecommendations {
  netWorthRecommendations {
    recommendations {
      completedAt
      createdAt
      details
      id
      identityId
      secureDetails
      status
      type
      updatedAt
      version
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthRecommendationsQuery, GetNetWorthRecommendationsQueryVariables>;
export const GetNetWorthContributionSummariesDocument = gql`
    query GetNetWorthContributionSummaries {
  netWorthContributionSummaries {
    contributionSummaries {
      date
      month
      completedContributionSum
      pendingContributionSum
      totalContributionSum
      contributions {
        amount
        contributionId
        date
        destinationFinancialAccountData {
          financialAccountId
          financialAccountLastFour
          financialAccountName
          financialAccountTransactionDate
          financialAccountTransactionId
          financialAccountType
        }
        sourceFinancialAccountData {
          financialAccountId
          financialAccountLastFour
          financialAccountName
          financialAccountTransactionDate
          financialAccountTransactionId
          financialAccountType
        }
        status
        transferId
        type
      }
    }
  }
}
    ` as unknown as DocumentNode<GetNetWorthContributionSummariesQuery, GetNetWorthContributionSummariesQueryVariables>;