// Generated from App/graphql/**/*.graphql by `npm run codegen`: never edit.
export type Maybe<T> = T | null;
/**
 * Same as Maybe, but for arguments and input fields, where it mostly comes with a question mark. A
 * caller then has three choices: leave the key out, send null, or send a value. The first two can
 * differ in effect: the wallet card update keeps a field that is left out and clears one that is
 * null.
 */
export type InputMaybe<T> = Maybe<T>;
/**
 * Copies T key by key, keeping the optional and readonly marks, so the result has the shape of T.
 * The constraint accepts object type aliases, which TypeScript lets stand in for an index
 * signature; an interface without one is refused.
 */
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/**
 * Takes the keys K out of T and puts them back as optional and nullable: MakeOptional<{ a: string;
 * b: number }, 'b'> is { a: string; b?: number | null }. The Omit is what makes this work, since
 * intersecting with the unchanged T would leave b required and not null.
 */
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
/**
 * Like MakeOptional, but adds no question mark: MakeMaybe<{ a: string; b: number }, 'b'> is { a:
 * string; b: number | null }, so the key must still be given even when its value is null.
 */
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
/**
 * Gives the keys K the type never, so no value can be put there and the key has to stay absent. T
 * serves just to limit K to keys that exist.
 */
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
/**
 * Models data that may arrive in parts: either the whole of T, or an object in which just the
 * fragment name and __typename may carry a value and each other key of T is typed never. Code has
 * to tell the two apart before it reads a field, because the second form has none of the data.
 */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * An id is a string on both sides, even if it looks like a number, so '42' === 42 is false and
   * ids should be compared as strings. To TypeScript it is the same type as String, Date or
   * DateTime: passing an account id where a portal id is expected compiles.
   */
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  /**
   * GraphQL limits Int to signed 32 bits, at most 2147483647, and to whole numbers. TypeScript
   * sees a plain number, so 1.5 or 3000000000 compiles as a variable and is refused when the
   * request runs.
   */
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /**
   * Typed unknown, so a reader must check or cast the shape before using it. Nothing ties the
   * content to a type here: a changed server payload shows up at run time, not at compile time.
   */
  JSON: { input: unknown; output: unknown; }
  /** An ISO 8601 point in time. */
  DateTime: { input: string; output: string; }
  /** A point in time with the device's offset from UTC: "2024-02-01T00:00:00-05:00". */
  DateTimeWithTimeOffset: { input: string; output: string; }
  /** A calendar day: "2024-02-01". */
  Date: { input: string; output: string; }
  /** A whole number that may exceed 32 bits. */
  BigInt: { input: number; output: number; }
};

/**
 * Root of everything that can be read. A field with a question mark may be missing (not selected)
 * or null (no answer), so test with == null or ?. to cover both. Arguments are not part of the
 * field: they have their own types below, named after the parent and the field, such as
 * QueryAbExperimentsArgs. Fields with a leading underscore follow the same pattern with the
 * underscore kept, as in Query_FeatureFlagArgs.
 */
export type Query = {
  __typename?: 'Query';
  /** The signed-in member's identity record, under the key "identity". */
  rawIdentity?: Maybe<RawIdentity>;
  /** One of the member's profiles by name, such as "onboarding_profile". */
  rawIdentityProfile?: Maybe<RawIdentityProfile>;
  globalIdentityProfile?: Maybe<GlobalIdentityProfile>;
  financialIdentityProfile?: Maybe<FinancialIdentityProfile>;
  /**
   * Reads the switches that the mutation updateSubscriptionProfile changes. Both give the same
   * type, which has no id field, so a cache that finds objects by id can't merge the mutation's
   * answer into this one by itself.
   */
  subscriptionIdentityProfile?: Maybe<SubscriptionIdentityProfile>;
  termsOfServiceIdentityProfile?: Maybe<TermsOfServiceIdentityProfile>;
  /** What the member has already seen or closed. */
  membershipAppActivity?: Maybe<MembershipAppActivityResponse>;
  /** Answered for signed-out visitors too. */
  featureFlags?: Maybe<Array<FeatureFlag>>;
  /** The variants assigned to a member or a device. */
  abExperiments?: Maybe<Array<Experiment>>;
  /**
   * Detailed state of the member's credit authentication, the same type that
   * initializeCreditProfile and deactivateCreditProfile return. Use this one when the pending
   * questions or the timestamps are needed; creditScoreActivationStatus gives the condensed form.
   */
  tuAuthenticationStatusProfile?: Maybe<CreditProfileAuthStatusProfile>;
  /**
   * Condenses the activation to one status plus an optional reason for a block. Unlike the profile
   * in the field above, its id and status can't be null once the object is there.
   */
  creditScoreActivationStatus?: Maybe<CreditScoreActivationStatusResponse>;
  /**
   * The full credit report with its derived figures. It is null for a member without one, and most
   * figures inside are nullable on their own, so a present report doesn't promise a present score.
   */
  tuCreditReportIdentityProfile?: Maybe<TuCreditReportIdentityProfile>;
  creditFactors?: Maybe<CreditFactors>;
  /**
   * The insights come inside a wrapper object whose list can't be null. An empty list therefore
   * means no insights, while a null wrapper means that there was no answer.
   */
  userInsights?: Maybe<UserInsightsResponse>;
  /**
   * Other cards of the home feed, in a type unrelated to the insights. The list itself may be
   * null, unlike the list inside UserInsightsResponse, so guard it before mapping.
   */
  nonInsightFeedCards?: Maybe<Array<FeedCard>>;
  /**
   * Takes its currentDate as a String, while the history field below takes a Date. Both are
   * strings in TypeScript, so swapping the formats compiles.
   */
  cashFlowBreakdown?: Maybe<CashFlowBreakdown>;
  cashFlowHistoryBreakdown?: Maybe<CashFlowHistoryBreakdownResponse>;
  cashFlowTopTakeaways?: Maybe<Array<CashFlowTopTakeaway>>;
  /**
   * Returns the same wrapper as financialAccountsByPortal, so code that reads accounts can serve
   * both.
   */
  financialAccounts?: Maybe<GetFinancialAccountsResponse>;
  /**
   * The accounts of one connection, asked for by the portal's id. The same accounts can be reached
   * through FinancialPortal.accounts, but there the list is nullable, whereas here it is not once
   * the wrapper exists.
   */
  financialAccountsByPortal?: Maybe<GetFinancialAccountsResponse>;
  /**
   * Null both when the field has no answer and when there is nothing to return for the id, so the
   * result alone can't tell a deleted account from a failed lookup.
   */
  financialAccountById?: Maybe<FinancialAccount>;
  /**
   * Sums per kind of account in cents. Divide by 100 before showing them, unlike the Float figures
   * of the net worth fields, which have their own types.
   */
  financialAccountTypeSums?: Maybe<FinancialAccountTypeSumsResponse>;
  /** Every connection, also those that never got past the login. */
  financialPortals?: Maybe<GetPortalsResponse>;
  /**
   * Same response type as financialPortals, which also holds connections that never got past the
   * login. Counting from the wrong one of the two may therefore include attempts that have no
   * accounts.
   */
  linkedFinancialPortals?: Maybe<GetPortalsResponse>;
  financialPortalById?: Maybe<FinancialPortal>;
  /** Null when the member has no connection to that institution. */
  financialPortalByInstitutionId?: Maybe<FinancialPortal>;
  /**
   * Searches institutions by text. The response carries an optional total beside the list, so the
   * length of the list shouldn't be taken as the number of matches when a limit was sent.
   */
  institutionsForAccountLinkingByKeyword?: Maybe<AccountAggregationInstitutionsResponse>;
  topInstitutionsForAccountLinking?: Maybe<AccountAggregationInstitutionsResponse>;
  accountAggregationInstitutionById?: Maybe<AccountAggregationInstitutionResponse>;
  /** Institutions of the credit report that the member hasn't linked yet. */
  accountLinkingOpportunities?: Maybe<AccountLinkingOpportunitiesResponse>;
  /**
   * A query, though it hands out a token to start linking an institution with. Take care with
   * cached answers: a repeated read from a cache gives the earlier token again.
   */
  initializeLinkToken?: Maybe<InitializeLinkTokenResponse>;
  /**
   * Pages of transactions, newest first. The answer's pagination object carries the resultSetToken
   * that the following pages have to send back to keep the order stable.
   */
  financialTransactions?: Maybe<FinancialTransactionsResponse>;
  financialTransactionById?: Maybe<FinancialTransaction>;
  /**
   * One pair of sums over the whole range, not a list by month;
   * financialTransactionsSpendingByMonth gives the monthly figures.
   */
  financialTransactionsSpendingAndEarningForMonthRange?: Maybe<SpendingAndEarningForMonthRangeResponse>;
  financialTransactionsProjectionForMonth?: Maybe<ProjectionForMonthResponse>;
  /**
   * Brings two series, one for the target month and one for the month before, so a comparison
   * chart needs a single request.
   */
  financialTransactionsSpendingByDateForMonth?: Maybe<SpendingByDateForMonthResponse>;
  financialTransactionsSpendingByMonth?: Maybe<SpendingByMonthResponse>;
  financialTransactionsAverageSpendingByDayOfTheMonth?: Maybe<AverageSpendingByDayOfTheMonthResponse>;
  financialTransactionsTopMerchantsBySpending?: Maybe<TopMerchantsBySpendingResponse>;
  financialTransactionsTopCategoriesBySpending?: Maybe<TopCategoriesBySpendingResponse>;
  /**
   * Totals along with the sums by kind from which a breakdown can be drawn. They are Floats,
   * whereas account balances are whole cents: don't add one to the other without converting.
   */
  netWorthBalancesByFinancialDataCategorization?: Maybe<NetWorthBalances>;
  /**
   * Holds just the link between an account and its visibility in the net worth. Names and balances
   * have to be joined from financialAccounts through financialAccountId.
   */
  netWorthAccounts?: Maybe<NetWorthAccountsResponse>;
  netWorthAccountByFinancialAccountId?: Maybe<NetWorthAccountResponse>;
  /**
   * Things of value that are no accounts. The items are typed by an interface, so an address or a
   * nickname can be read just after narrowing to the concrete type.
   */
  netWorthRealAssets?: Maybe<NetWorthRealAssetsResponse>;
  netWorthRealAsset?: Maybe<NetWorthRealAssetResponse>;
  /** One value a day, oldest first. */
  netWorthHistory?: Maybe<NetWorthHistoryResponse>;
  netWorthHistorySnapshotNotification?: Maybe<NetWorthHistorySnapshotNotificationResponse>;
  /**
   * Looks up a home by address and gives one result or an error type. An address that fits several
   * properties needs the variant below, whose data can also be a list of possibilities.
   */
  netWorthHomeValueResultByAddress?: Maybe<NetWorthHomeValueResultResponse>;
  /**
   * Same input as the field above, but data is an interface: check type for RESULT or POSSIBILITY
   * before reading further fields.
   */
  netWorthHomeValueResultWithPossibilitiesByAddress?: Maybe<NetWorthHomeValueResultWithPossibilitiesResponse>;
  /**
   * Looks up one property by its id and source, as given by a chosen possibility. That step is
   * needed because a possibility has no value field, while a result does.
   */
  netWorthHomeValueResultByPropertyId?: Maybe<NetWorthHomeValueResultResponse>;
  wealthRecommenderUser?: Maybe<WealthRecommenderUser>;
  netWorthRecommendations?: Maybe<NetWorthRecommendationsResponse>;
  netWorthContributionSummaries?: Maybe<NetWorthContributionSummariesResponse>;
  /**
   * The cards in the member's wallet, each tied to an account, an offer or both. This is a
   * separate list from userReportedCreditCards below, with its own ids and its own mutations.
   */
  userWalletCards?: Maybe<UserWalletCardsResponse>;
  /**
   * Cards that the member reported, keyed by the offer's legacy id. The mutation that sets them
   * replaces the whole list, so read this one first before adding a card.
   */
  userReportedCreditCards?: Maybe<UserReportedCreditCardsResult>;
  recommendedRewardsCreditCards?: Maybe<RecommendedRewardsCreditCardsResponse>;
  rewardsContent?: Maybe<RewardsContentResponse>;
  userBestCreditCardRecommendations?: Maybe<UserBestCreditCardRecommendationsResponse>;
  bccPage?: Maybe<BccPage>;
  roundup?: Maybe<Roundup>;
  article?: Maybe<Article>;
  /**
   * Answers with an interface that has just id, name, productType and versionId. Fields of a
   * credit card or banking offer need a fragment on the concrete type.
   */
  marketplaceEntityV2?: Maybe<MarketplaceEntityInterface>;
  /**
   * Finds an offer of the first generation by its whole-number legacy id, not by the string id
   * that CreditCardOffer carries in its own id field.
   */
  creditCardOfferByLegacyId?: Maybe<CreditCardOffer>;
  creditCardOffersByLegacyIds?: Maybe<CreditCardOffersResponse>;
  creditCardOffersByKeyword?: Maybe<CreditCardOffersResponse>;
  creditCardOffersByNamedQuery?: Maybe<CreditCardOffersResponse>;
  /**
   * The one list here that gives second-generation offers by institution; the other
   * creditCardOffers fields return CreditCardOffersResponse. Code written for one can't read the
   * other, since the first generation nests most facts under details and the second has them at
   * the top.
   */
  creditCardOffersForAccountAggregationInstitution?: Maybe<CreditCardOffersV2Response>;
  /**
   * The list can't be null but its entries can. Filter the nulls out before using index or length,
   * or the position of a tab will be off.
   */
  mainTabs: Array<Maybe<Tab>>;
  /**
   * Not nullable, so the reader gets a plain true or false; there is no state for an answer that
   * isn't known yet.
   */
  _hasAcknowledgedPlaidTermsOfService: Scalars['Boolean']['output'];
  /**
   * A flat list without a wrapper, unlike userWalletCards, and not nullable: no cards means an
   * empty list.
   */
  _userWalletCards: Array<UserWalletCard>;
  /**
   * Takes the whole-number legacy id of the offer, not the wallet card's own id or the offer's
   * string id. Null when there is no such card.
   */
  _walletCardByLegacyOfferId?: Maybe<UserWalletCard>;
  _creditCardAccounts: Array<FinancialAccount>;
  /**
   * Takes a WalletCardState as its argument, so one field can answer for each of the states.
   */
  _readCreditCardAccountsByWalletCardState: Array<FinancialAccount>;
  _unreportedCreditCardAccounts: Array<FinancialAccount>;
  _reportedCreditCardAccounts: Array<FinancialAccount>;
  _unidentifiedCreditCardAccounts: Array<FinancialAccount>;
  _identifiedCreditCardAccounts: Array<FinancialAccount>;
  /**
   * Nullable, unlike the account lists beside it, so it needs a default such as ?? [] before it is
   * mapped.
   */
  _unidentifiedWalletCards?: Maybe<Array<UserWalletCard>>;
  /** Returns a list of simulated operation errors */
  simulatedOperationErrors: Array<SimulatedOperationError>;
  /**
   * Switches with optional typed properties. They form a type of their own and aren't FeatureFlag
   * objects, so a flag's overrideValue and an entry here are separate things.
   */
  localFeatureOverrides: Array<LocalFeatureOverride>;
  /** PFM Rewards Info A/B Experiment */
  _isPfmRewardsInfoEnabled: Scalars['Boolean']['output'];
  /**
   * The whole experiment behind the boolean above. It can be null while the boolean can't, so
   * prefer the boolean for a decision and this one for the variant's details.
   */
  _pfmRewardsInfoAbExperiment?: Maybe<Experiment>;
  /** Fifth Tab Shopping Gateway A/B Experiment */
  _isFifthTabShoppingGatewayExperimentEnabled: Scalars['Boolean']['output'];
  _fifthTabShoppingGatewayExperiment?: Maybe<Experiment>;
  /** CC Offers Improvements V1 experiment */
  _isCcOffersImprovementsV1ExperimentEnabled: Scalars['Boolean']['output'];
  _isCcOffersPlacedAboveUias: Scalars['Boolean']['output'];
  /**
   * Null when there is no such experiment. The two booleans above still have a value then, because
   * they are not nullable.
   */
  _ccOffersImprovementsV1Experiment?: Maybe<Experiment>;
  /** User ID for querying A/B experiment variants */
  _abUserId?: Maybe<Scalars['String']['output']>;
  /** User Platform (ios/android) for differentiating between platform-specific A/B experiments */
  _userPlatform?: Maybe<Scalars['String']['output']>;
  /** All the cached A/B experiments */
  _abExperiments: Array<Maybe<Experiment>>;
  /** The specified cached A/B experiment */
  _abExperiment?: Maybe<Experiment>;
  /** The specified A/B experiment variant */
  _abExperimentVariant?: Maybe<Variant>;
  /** The assigned variant ID of the specified A/B experiment */
  _abExperimentAssignedVariantId?: Maybe<Scalars['String']['output']>;
  /** The override variant ID of the specified A/B experiment */
  _abExperimentOverrideVariantId?: Maybe<Scalars['String']['output']>;
  /** The active variant ID of the specified A/B experiment */
  _abExperimentActiveVariantId?: Maybe<Scalars['String']['output']>;
  /** The active variant of the specified A/B experiment */
  _abExperimentActiveVariant?: Maybe<Variant>;
  /** The data of the active variant of the specified A/B experiment */
  _abExperimentActiveVariantData?: Maybe<Scalars['JSON']['output']>;
  /** The A/B experiment's variant's active value */
  _isAbExperimentVariantActive: Scalars['Boolean']['output'];
  /** All the cached feature flags */
  _featureFlags: Array<Maybe<FeatureFlag>>;
  /** The specified cached feature flag */
  _featureFlag?: Maybe<FeatureFlag>;
  /** The specified cached feature flag data (if FF is enabled) */
  _featureFlagData?: Maybe<Scalars['JSON']['output']>;
  /** The feature flag enabled value (true/false) */
  _isFeatureFlagEnabled: Scalars['Boolean']['output'];
  /**
   * First of a group of account lists, each a plain array that is empty rather than null. The
   * element is the full FinancialAccount, so balances here are in cents.
   */
  _netWorthCheckingAccounts: Array<FinancialAccount>;
  _netWorthSavingsAccounts: Array<FinancialAccount>;
  _netWorthInvestmentAccounts: Array<FinancialAccount>;
  _netWorthRetirementAccounts: Array<FinancialAccount>;
  _netWorthLoanAccounts: Array<FinancialAccount>;
  _netWorthCreditCardAccounts: Array<FinancialAccount>;
  /**
   * Lists with Group in the name stand next to narrower lists of the same element type. An account
   * may be in more than one list, so compare by id before adding balances from several of them.
   */
  _netWorthCashGroupAccounts: Array<FinancialAccount>;
  _netWorthDebtGroupAccounts: Array<FinancialAccount>;
  _netWorthInvestmentGroupAccounts: Array<FinancialAccount>;
  /**
   * The two checklist booleans are separate fields rather than one state, so the types permit any
   * combination of true and false. Test them in a fixed order where just one result may be shown.
   */
  _isNetWorthActivationChecklistFullyLinked: Scalars['Boolean']['output'];
  _isNetWorthActivationChecklistLinkedWithoutInvestments: Scalars['Boolean']['output'];
  /**
   * Elements are interface objects, either a home kept up to date by the server or something the
   * member entered. isSelfReported is the shared field for telling them apart.
   */
  _netWorthRealAssets: Array<NetWorthRealAsset>;
  _netWorthRealAssetById?: Maybe<NetWorthRealAsset>;
  _netWorthHomeAssets: Array<NetWorthRealAsset>;
  /**
   * Pairs of group type and amount, ready for a breakdown. The amount may be null, so skip or
   * default it before summing: a null would count as 0 in JavaScript and hide that the figure is
   * missing.
   */
  _netWorthBalancesByFinancialDataCategorizationGroups: Array<NetWorthAccountGroupData>;
  /**
   * One entry per interval with the points belonging to it, so switching the interval of a chart
   * can pick another entry instead of asking again.
   */
  _netWorthHistoryGraph: Array<NetWorthHistoryGraphHistoryData>;
  _financialAccounts: Array<FinancialAccount>;
  /**
   * Null for an id that isn't found, while the list fields around it fall back to an empty array.
   * A caller needs a null check here and none there.
   */
  _financialAccountById?: Maybe<FinancialAccount>;
  _financialAccountsByPortalId: Array<FinancialAccount>;
  _checkingAccounts: Array<FinancialAccount>;
  _adminActivatedAccounts: Array<FinancialAccount>;
  _iavVerifiedAccounts: Array<FinancialAccount>;
  _savingsAccounts: Array<FinancialAccount>;
  /**
   * A single account rather than a list. It may be null until createManualTransactionAccount has
   * been called.
   */
  _manualTransactionAccount?: Maybe<FinancialAccount>;
  _moneyMarketAccounts: Array<FinancialAccount>;
  _mortgageAccounts: Array<FinancialAccount>;
  _authenticatedAccounts: Array<FinancialAccount>;
  /**
   * Plain list of connections without the wrapper that financialPortals has. Both hold the same
   * element type.
   */
  _financialPortals: Array<FinancialPortal>;
  /**
   * Expects the id of the marketplace institution. A portal carries several institution ids, and
   * sourceInstitutionId, the one used by the aggregator, doesn't fit here.
   */
  _financialPortalByMarketplaceInstitutionId?: Maybe<FinancialPortal>;
  _financialPortalById?: Maybe<FinancialPortal>;
  _adminActivatedPortals: Array<FinancialPortal>;
  _errorPortals: Array<FinancialPortal>;
  _userActionRequiredPortals: Array<FinancialPortal>;
  /**
   * A portal has a single authState, so it can't be in ERROR and USER_ACTION_REQUIRED at once.
   * Joining lists for those two states gives no duplicates.
   */
  _errorOrUserActionRequiredPortals: Array<FinancialPortal>;
  _authenticatedPortals: Array<FinancialPortal>;
  _financialPortalsWithoutAccounts: Array<FinancialPortal>;
  _syncingPortals: Array<FinancialPortal>;
  _syncedPortals: Array<FinancialPortal>;
  _refreshingPortals: Array<FinancialPortal>;
  /**
   * Syncing and refreshing are separate flags on a portal, so nothing in the types stops one from
   * having both. Adding the lengths of two such lists could count a connection twice.
   */
  _syncingOrRefreshingPortals: Array<FinancialPortal>;
  _isTuSmsVerificationRequired: Scalars['Boolean']['output'];
  _isTuRateLimited: Scalars['Boolean']['output'];
  _isTuDuplicateEmail: Scalars['Boolean']['output'];
  /**
   * The address that belongs to the duplicate state above. It is nullable, so the boolean being
   * true doesn't let TypeScript assume that there is a text.
   */
  _tuDuplicateEmail?: Maybe<Scalars['String']['output']>;
  _tuEnrollFailed: Scalars['Boolean']['output'];
  /**
   * Blocked, activated and pending are three independent booleans. Exactly one being true is not
   * expressed in the types, so a switch over them needs a final case for none.
   */
  _isCreditScoreBlocked: Scalars['Boolean']['output'];
  _isCreditScoreActivated: Scalars['Boolean']['output'];
  _isCreditScorePending: Scalars['Boolean']['output'];
  /**
   * Offers reshaped to ProductOfferEntity, one flat type shared by banking, credit card and loan
   * lists. That lets one card component show them all, at the price of JSON fields for the parts
   * that differ.
   */
  _bankingOffers: Array<ProductOfferEntity>;
  _filteredCreditCardOffers: Array<ProductOfferEntity>;
  _bestCreditCardOffers: Array<ProductOfferEntity>;
  _personalLoanOffers: Array<ProductOfferEntity>;
  _bestCreditCardCategoryData: Array<BestCreditCardCategoryData>;
};


/**
 * profileType is free text, so a misspelt name compiles and fails at run time. The answer repeats
 * the name, which lets cached profiles be told apart.
 */
export type QueryRawIdentityProfileArgs = {
  profileType: Scalars['String']['input'];
};


/**
 * uuid is a String and not an ID, as it may stand for a member or a device. The list is required
 * and may not contain null, though an empty one is valid for the type.
 */
export type QueryAbExperimentsArgs = {
  uuid: Scalars['String']['input'];
  testNames: Array<Scalars['String']['input']>;
};


/**
 * All four arguments may be left out. effectiveDate is a String, not the Date or DateTime scalar,
 * so the schema gives it no format to check against.
 */
export type QueryUserInsightsArgs = {
  filter?: InputMaybe<UserInsightsFilterInput>;
  effectiveDate?: InputMaybe<Scalars['String']['input']>;
  rankingModelName?: InputMaybe<Scalars['String']['input']>;
  shouldRegenerate?: InputMaybe<Scalars['Boolean']['input']>;
};


export type QueryNonInsightFeedCardsArgs = {
  onlyTemplates?: InputMaybe<Array<Scalars['String']['input']>>;
};


export type QueryCashFlowBreakdownArgs = {
  currentDate: Scalars['String']['input'];
};


/**
 * A Date is a calendar day, so build it from local parts. Taking the first ten characters of
 * toISOString() gives the day in UTC: at 20:00 on 2024-02-01 with an offset of -05:00 that is
 * already 2024-02-02.
 */
export type QueryCashFlowHistoryBreakdownArgs = {
  currentDate: Scalars['Date']['input'];
  numPreviousMonthsToInclude: Scalars['Int']['input'];
};


export type QueryCashFlowTopTakeawaysArgs = {
  currentDate: Scalars['String']['input'];
};


export type QueryFinancialAccountsByPortalArgs = {
  financialPortalId: Scalars['ID']['input'];
};


export type QueryFinancialAccountByIdArgs = {
  financialAccountId: Scalars['ID']['input'];
};


export type QueryFinancialPortalByIdArgs = {
  financialPortalId: Scalars['ID']['input'];
};


/**
 * The institution's id in the marketplace, not the portal's own id. Both are plain strings to
 * TypeScript, so a mix-up compiles and most likely ends in null, which here also means that the
 * member has no such connection.
 */
export type QueryFinancialPortalByInstitutionIdArgs = {
  marketplaceInstitutionId: Scalars['ID']['input'];
};


/**
 * limit caps the list of hits and namedQuery selects a prepared query by its name. Both may be
 * left out; keyword may not, although an empty string satisfies the type.
 */
export type QueryInstitutionsForAccountLinkingByKeywordArgs = {
  keyword: Scalars['String']['input'];
  limit?: InputMaybe<Scalars['Int']['input']>;
  namedQuery?: InputMaybe<Scalars['String']['input']>;
};


/**
 * productType comes from AccountAggregationProductType, whose values differ in part from those of
 * MarketplaceProductTypeEnum: STUDENT_LOANS here, EDUCATION_LOANS there.
 */
export type QueryTopInstitutionsForAccountLinkingArgs = {
  productType?: InputMaybe<AccountAggregationProductType>;
  yodleeOnly?: InputMaybe<Scalars['Boolean']['input']>;
};


export type QueryAccountAggregationInstitutionByIdArgs = {
  accountAggregationInstitutionId: Scalars['ID']['input'];
};


/**
 * Neither argument is required, so the field can be asked without variables. A token belongs to
 * the arguments it was made with, so don't reuse one that was fetched for another redirectUri.
 */
export type QueryInitializeLinkTokenArgs = {
  iavEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  redirectUri?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The first page goes without a token: { limit: 50, offset: 0 }. The next one sends { limit: 50,
 * offset: 50, resultSetToken } with the token from the first answer. Without it a transaction that
 * arrives in between could shift the rows and repeat or skip one.
 */
export type QueryFinancialTransactionsArgs = {
  filter?: InputMaybe<FinancialTransactionsFilterInput>;
  pagination?: InputMaybe<AdvancedOffsetPaginationInput>;
};


export type QueryFinancialTransactionByIdArgs = {
  transactionId: Scalars['ID']['input'];
};


/**
 * Each end of the range is named by a day within the month, so 2024-02-01 and 2024-02-29 stand for
 * the same month. To cover a single month, send dates from that month for both ends.
 */
export type QueryFinancialTransactionsSpendingAndEarningForMonthRangeArgs = {
  dateInStartMonth: Scalars['Date']['input'];
  dateInEndMonth: Scalars['Date']['input'];
  filter?: InputMaybe<FinancialTransactionsFilterInput>;
};


/**
 * A day within the month, as in the other transaction queries, not a month number or a text such
 * as 2024-02.
 */
export type QueryFinancialTransactionsProjectionForMonthArgs = {
  dateInTargetMonth: Scalars['Date']['input'];
};


export type QueryFinancialTransactionsSpendingByDateForMonthArgs = {
  dateInTargetMonth: Scalars['Date']['input'];
};


/**
 * With days in January and March 2024 as the two ends, the answer has three entries, dated
 * 2024-01-01, 2024-02-01 and 2024-03-01, as months without spending are listed too. The argument
 * names differ from those of the range query above, so variables can't be shared.
 */
export type QueryFinancialTransactionsSpendingByMonthArgs = {
  dateInTargetStartMonth: Scalars['Date']['input'];
  dateInTargetEndMonth: Scalars['Date']['input'];
  filter?: InputMaybe<FinancialTransactionsFilterInput>;
};


export type QueryFinancialTransactionsAverageSpendingByDayOfTheMonthArgs = {
  dateInTargetStartMonth: Scalars['Date']['input'];
  dateInTargetEndMonth: Scalars['Date']['input'];
};


/**
 * Takes pagination, but the response holds just the merchants and no pagination object. No
 * resultSetToken comes back, so steps through the list can rest on limit and offset alone.
 */
export type QueryFinancialTransactionsTopMerchantsBySpendingArgs = {
  dateInTargetStartMonth: Scalars['Date']['input'];
  dateInTargetEndMonth: Scalars['Date']['input'];
  pagination?: InputMaybe<AdvancedOffsetPaginationInput>;
};


/**
 * Same two dates as the merchants query, without pagination. The answer holds the categories of
 * the range in one list.
 */
export type QueryFinancialTransactionsTopCategoriesBySpendingArgs = {
  dateInTargetStartMonth: Scalars['Date']['input'];
  dateInTargetEndMonth: Scalars['Date']['input'];
};


/**
 * Wants the id of the financial account. The visibility mutation wants the id of the net worth
 * account instead, which is the id field of what this query returns.
 */
export type QueryNetWorthAccountByFinancialAccountIdArgs = {
  financialAccountId: Scalars['ID']['input'];
};


export type QueryNetWorthRealAssetArgs = {
  netWorthRealAssetId: Scalars['ID']['input'];
};


/**
 * effectiveDate must carry the device's offset, because the same instant falls on different days
 * in different zones: 2024-02-01T00:00:00-05:00 is 05:00 UTC. A value ending in Z compiles just as
 * well, since both scalars are strings, but would shift the day.
 */
export type QueryNetWorthHistoryArgs = {
  netWorthFilter: NetWorthHistoryFiltersEnum;
  effectiveDate: Scalars['DateTimeWithTimeOffset']['input'];
};


/**
 * source may be left out here, whereas the lookup by property id requires it.
 */
export type QueryNetWorthHomeValueResultByAddressArgs = {
  address: NetWorthHomeValueResultAddressInput;
  source?: InputMaybe<NetWorthHomeValueResultSourceEnum>;
};


export type QueryNetWorthHomeValueResultWithPossibilitiesByAddressArgs = {
  address: NetWorthHomeValueResultAddressInput;
  source?: InputMaybe<NetWorthHomeValueResultSourceEnum>;
};


/**
 * Both values come from one possibility and have to stay together: a property id has meaning just
 * for the source that issued it.
 */
export type QueryNetWorthHomeValueResultByPropertyIdArgs = {
  propertyId: Scalars['ID']['input'];
  source: NetWorthHomeValueResultSourceEnum;
};


/**
 * The filter sits one level deep in an input object: { input: { recommendationType: 'GAS' } }.
 * Leaving input out sends no filter at all.
 */
export type QueryRecommendedRewardsCreditCardsArgs = {
  input?: InputMaybe<RecommendationTypeInput>;
};


/**
 * Names and programs are two separate lists. The type doesn't tie their lengths, so don't expect
 * entry n of one to be paired with entry n of the other.
 */
export type QueryRewardsContentArgs = {
  cardNames: Array<Scalars['String']['input']>;
  cardPrograms: Array<Scalars['String']['input']>;
  numResults?: InputMaybe<Scalars['Int']['input']>;
};


/**
 * Shares its input type with the roundup and article queries. The value can be a slug or an id,
 * but the field asked decides the kind of page, so a roundup's slug belongs in the roundup query.
 */
export type QueryBccPageArgs = {
  input: PostIdentifierInput;
};


export type QueryRoundupArgs = {
  input: PostIdentifierInput;
};


export type QueryArticleArgs = {
  input: PostIdentifierInput;
};


export type QueryMarketplaceEntityV2Args = {
  id: Scalars['ID']['input'];
};


/**
 * The argument is called id but is an Int: the legacy id found in CreditCardOfferDetails.legacyId.
 * The string id of an offer won't pass.
 */
export type QueryCreditCardOfferByLegacyIdArgs = {
  id: Scalars['Int']['input'];
};


/**
 * Nothing in the response promises the order of the ids or one offer for each. Match the offers by
 * details.legacyId instead of by position: asking for [7, 9] may bring a single offer.
 */
export type QueryCreditCardOffersByLegacyIdsArgs = {
  ids: Array<Scalars['Int']['input']>;
};


/**
 * namedQuery is optional beside the keyword, while the query by name below requires it and takes
 * no keyword.
 */
export type QueryCreditCardOffersByKeywordArgs = {
  keyword: Scalars['String']['input'];
  namedQuery?: InputMaybe<Scalars['String']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryCreditCardOffersByNamedQueryArgs = {
  namedQuery: Scalars['String']['input'];
};


/**
 * Takes the id of an account linking institution, not that of a CreditCardInstitution, though both
 * are strings.
 */
export type QueryCreditCardOffersForAccountAggregationInstitutionArgs = {
  accountAggregationInstitutionId: Scalars['ID']['input'];
};


/**
 * The argument is legacyId, although the field speaks of a legacy offer id: variables must use the
 * shorter name.
 */
export type Query_WalletCardByLegacyOfferIdArgs = {
  legacyId: Scalars['Int']['input'];
};


/**
 * Takes one of the WalletCardState values, which are written in mixed case: 'Unreported' matches,
 * 'UNREPORTED' doesn't compile.
 */
export type Query_ReadCreditCardAccountsByWalletCardStateArgs = {
  state: WalletCardState;
};


/**
 * This and the argument types that follow identify an experiment by name, not by its experimentId.
 * The name is free text, so an unknown one compiles and has to be handled as null by the nullable
 * fields.
 */
export type Query_AbExperimentArgs = {
  abExperimentName: Scalars['String']['input'];
};


/**
 * variantId is the variant's id, not its variantName. Sending the name compiles and finds nothing.
 */
export type Query_AbExperimentVariantArgs = {
  abExperimentName: Scalars['String']['input'];
  variantId: Scalars['String']['input'];
};


export type Query_AbExperimentAssignedVariantIdArgs = {
  abExperimentName: Scalars['String']['input'];
};


export type Query_AbExperimentOverrideVariantIdArgs = {
  abExperimentName: Scalars['String']['input'];
};


export type Query_AbExperimentActiveVariantIdArgs = {
  abExperimentName: Scalars['String']['input'];
};


export type Query_AbExperimentActiveVariantArgs = {
  abExperimentName: Scalars['String']['input'];
};


export type Query_AbExperimentActiveVariantDataArgs = {
  abExperimentName: Scalars['String']['input'];
};


/**
 * The answer is a plain boolean, so an unknown experiment or variant can't be told from an
 * inactive one. Ask for the active variant id where that matters.
 */
export type Query_IsAbExperimentVariantActiveArgs = {
  abExperimentName: Scalars['String']['input'];
  variantId: Scalars['String']['input'];
};


export type Query_FeatureFlagArgs = {
  featureFlagName: Scalars['String']['input'];
};


/**
 * defaultData gives the caller a value to name for the case without data. The result stays
 * nullable and unknown in type, so the shape of the default isn't carried over to it.
 */
export type Query_FeatureFlagDataArgs = {
  featureFlagName: Scalars['String']['input'];
  defaultData?: InputMaybe<Scalars['JSON']['input']>;
};


/**
 * The field's result can't be null, so a default is the place to say what a missing flag should
 * mean. false and a default left out are different inputs, even where they lead to the same
 * answer.
 */
export type Query_IsFeatureFlagEnabledArgs = {
  featureFlagName: Scalars['String']['input'];
  defaultValue?: InputMaybe<Scalars['Boolean']['input']>;
};


export type Query_NetWorthRealAssetByIdArgs = {
  id: Scalars['ID']['input'];
};


/**
 * Has the filter but no effectiveDate, unlike netWorthHistory, so the two can't share one set of
 * variables.
 */
export type Query_NetWorthHistoryGraphArgs = {
  netWorthFilter: NetWorthHistoryFiltersEnum;
};


export type Query_FinancialAccountByIdArgs = {
  financialAccountId: Scalars['ID']['input'];
};


export type Query_FinancialAccountsByPortalIdArgs = {
  financialPortalId: Scalars['ID']['input'];
};


export type Query_FinancialPortalByMarketplaceInstitutionIdArgs = {
  marketplaceInstitutionId: Scalars['ID']['input'];
};


/**
 * The id of the portal itself. The field next to it finds a portal by the marketplace institution
 * instead; both arguments are strings.
 */
export type Query_FinancialPortalByIdArgs = {
  financialPortalId: Scalars['ID']['input'];
};


/**
 * identifier may be left out or null. It is free text, so nothing here says which values are
 * known.
 */
export type Query_BankingOffersArgs = {
  identifier?: InputMaybe<Scalars['String']['input']>;
};


export type Query_BestCreditCardOffersArgs = {
  identifier?: InputMaybe<Scalars['String']['input']>;
};


export type Query_PersonalLoanOffersArgs = {
  identifier?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Root of all changes. Most results are nullable, so a call that came back is not yet proof that
 * the change was made: look at the success flag or at the returned object. Answers that carry the
 * changed object with its id let a cache update itself; those with just a SuccessResponse leave
 * cached data as it was.
 */
export type Mutation = {
  __typename?: 'Mutation';
  updateSubscriptionProfile?: Maybe<SubscriptionIdentityProfile>;
  /**
   * Answers with a success flag and not with the profile, so a cached list of acknowledgements has
   * to be read again or extended by hand.
   */
  acknowledgeTermsOfService?: Maybe<SuccessResponse>;
  /**
   * Returns just the id of the stored device, not the values sent.
   */
  addMobileAppDevice?: Maybe<MobileAppProfileDevice>;
  /** Changes the given fields only; null clears one. */
  updateMembershipAppActivity?: Maybe<MembershipAppActivityResponse>;
  /** A partly failed batch fails with the code MULTI_STATUS_ERROR and one result per message. */
  publishWrenMessages?: Maybe<SuccessResponse>;
  /**
   * Takes no arguments and gives a bare boolean that may also be null, so compare with true
   * instead of relying on the call having returned.
   */
  publishViewedPYCRExperience?: Maybe<Scalars['Boolean']['output']>;
  /**
   * First step of the credit authentication: sends who the member is and gets a status profile,
   * which may hold questions still to be answered. The answers then go to
   * authenticateCreditProfileQuestions or authenticateCreditProfile.
   */
  initializeCreditProfile?: Maybe<CreditProfileAuthStatusProfile>;
  /**
   * Takes the same answers as the mutation below but can return just the report. It has no way to
   * hand back further questions, so use the other one where a second round may follow.
   */
  authenticateCreditProfile?: Maybe<TuCreditReportIdentityProfile>;
  /** The report, or the status profile with the next questions. */
  authenticateCreditProfileQuestions?: Maybe<AuthenticateCreditProfileResponseUnion>;
  /**
   * Without arguments, like the refresh and deactivate mutations below, hence no Args type for it.
   * Enrolling and refreshing both give the report; deactivating gives the status profile, so a
   * cached report isn't replaced by that call.
   */
  enrollCreditProfile?: Maybe<TuCreditReportIdentityProfile>;
  refreshCreditProfile?: Maybe<TuCreditReportIdentityProfile>;
  deactivateCreditProfile?: Maybe<CreditProfileAuthStatusProfile>;
  /**
   * Gives what is needed to open the login again for an existing connection: details with tokens,
   * and the portal. Each part may be null on its own.
   */
  reinitializeFinancialPortal?: Maybe<ReinitializeFinancialPortalResponse>;
  /** Moves a connection to its new aggregator for good, or drops the new one. */
  finishPortalMigration?: Maybe<FinancialPortalResponse>;
  /**
   * Returns the portal, whose refresh flags tell whether the work is still going on. An answer
   * doesn't mean that fresh data is already there.
   */
  refreshFinancialPortal?: Maybe<FinancialPortal>;
  /**
   * The answer carries no portal id, so the caller must remember which connection to drop from its
   * lists, together with that connection's accounts.
   */
  deleteFinancialPortal?: Maybe<SuccessResponse>;
  /** Tells the server what happens while a member links an institution. AUTHENTICATION_SUCCESS creates the connection. */
  publishFinancialDataLinkEvent?: Maybe<PublishFinancialDataLinkEventResponse>;
  /**
   * Hides an account as a whole. updateNetWorthAccountVisibility is a separate switch for the net
   * worth and takes another id.
   */
  updateFinancialAccountVisibility?: Maybe<FinancialAccount>;
  /** The account that holds transactions the member enters by hand. */
  createManualTransactionAccount?: Maybe<FinancialAccountResponse>;
  /**
   * Adds an account with values from the member. The answer's account may be null inside a present
   * wrapper, so check both levels.
   */
  createUserFinancialAccount?: Maybe<FinancialAccountResponse>;
  updateUserFinancialAccount?: Maybe<FinancialAccountResponse>;
  deleteUserFinancialAccount?: Maybe<SuccessResponse>;
  /**
   * Returns the transaction itself, unlike the account mutations above, which wrap their result.
   * Sums that were fetched earlier don't change with it.
   */
  createFinancialTransaction?: Maybe<FinancialTransaction>;
  updateFinancialTransaction?: Maybe<FinancialTransaction>;
  /**
   * The deleted id isn't in the answer, so keep it from the arguments if a list has to be updated.
   */
  deleteFinancialTransaction?: Maybe<SuccessResponse>;
  /**
   * Returns the changed transaction with its id. Hidden ones are left out of the sums, so figures
   * on spending that were fetched before are out of date after this call.
   */
  updateFinancialTransactionVisibility?: Maybe<FinancialTransaction>;
  /** Gives every transaction of the merchant, past and future, this category. */
  updateFinancialMerchantTransactionCategory?: Maybe<SuccessResponse>;
  /**
   * Returns the net worth account, so its flag can be updated from the answer, while the net worth
   * totals have to be read again.
   */
  updateNetWorthAccountVisibility?: Maybe<UpdateNetWorthAccountVisibilityResponse>;
  /**
   * Adds a home whose value comes from a source. Home by address is the earlier step: its result
   * supplies the property id, the source and the value that this mutation requires.
   */
  addNetWorthHomeIntegrated?: Maybe<NetWorthHomeIntegratedResponse>;
  addNetWorthRealAssetSelfReported?: Maybe<NetWorthRealAssetSelfReportedResponse>;
  editNetWorthRealAssetSelfReported?: Maybe<NetWorthRealAssetSelfReportedResponse>;
  /**
   * Works on both kinds of real asset by id, since the switch belongs to the shared interface and
   * so does the answer.
   */
  updateNetWorthRealAssetIsHiddenFromNetWorth?: Maybe<NetWorthRealAssetResponse>;
  deleteNetWorthRealAsset?: Maybe<SuccessResponse>;
  addUserWalletCard?: Maybe<AddUserWalletCardResponse>;
  /** A field given as null is cleared; one left out keeps its value. */
  updateUserWalletCard?: Maybe<UpdateUserWalletCardResponse>;
  /**
   * Has a response type of its own with one success flag. It has the same shape as SuccessResponse
   * but another __typename, so a check on that name must list both.
   */
  removeUserWalletCard?: Maybe<RemoveUserWalletCardResponse>;
  /** Takes the whole list: a reported card that is not in it is removed. */
  setUserReportedCreditCards?: Maybe<UserReportedCreditCardsResult>;
  /**
   * Takes the whole-number legacy id of the card and gives it back, which is enough to remove the
   * card from a cached list.
   */
  removeUserReportedCreditCard?: Maybe<RemoveUserReportedCreditCardResult>;
  /** Set when a financial portal is attempting to be deleted. */
  setFinancialPortalIsDeleting: Scalars['Boolean']['output'];
};


/**
 * identityId has to be given beside the profile, as a String and not an ID. The switches sit in
 * the nested input, not at the top level.
 */
export type MutationUpdateSubscriptionProfileArgs = {
  subscriptionProfile: UpdateSubscriptionProfileInput;
  identityId: Scalars['String']['input'];
};


/**
 * type, source and version travel inside one input object. All three identify what was accepted,
 * so an acknowledgement of one version doesn't match another.
 */
export type MutationAcknowledgeTermsOfServiceArgs = {
  input: AcknowledgeTermsOfServiceInput;
};


export type MutationAddMobileAppDeviceArgs = {
  device: MobileAppProfileDeviceInput;
};


/**
 * The nested object is partial by design: put in just the fields that changed. Copying a whole
 * response into it would also send the nulls, and a null clears its field.
 */
export type MutationUpdateMembershipAppActivityArgs = {
  membershipAppActivity: MembershipAppActivityInput;
};


/**
 * Sends a batch. If part of it fails, the call fails as a whole with a result for each message, so
 * a retry should send just the failed ones or the others would be counted twice.
 */
export type MutationPublishWrenMessagesArgs = {
  messages: Array<WrenMessageInput>;
};


/**
 * trustSessionId is optional and separate from the customer data, so it isn't part of what is
 * checked about the person.
 */
export type MutationInitializeCreditProfileArgs = {
  customer: CreditProfileAuthCustomerInput;
  trustSessionId?: InputMaybe<Scalars['String']['input']>;
};


export type MutationAuthenticateCreditProfileArgs = {
  answers: Array<CreditProfileAuthAnswerInput>;
};


/**
 * One entry for each answered question. The shape is the same as for authenticateCreditProfile;
 * what differs is the result, which may bring another set of questions.
 */
export type MutationAuthenticateCreditProfileQuestionsArgs = {
  answers: Array<CreditProfileAuthAnswerInput>;
};


/**
 * redirectUri may be left out, as with the token for a new connection. The portal id is what makes
 * this a repair of an existing connection rather than a new one.
 */
export type MutationReinitializeFinancialPortalArgs = {
  financialPortalId: Scalars['ID']['input'];
  redirectUri?: InputMaybe<Scalars['String']['input']>;
};


/**
 * shouldMigrate decides between moving to the new aggregator and dropping the new connection. It
 * is optional and nullable, so state it openly at each call: the move is for good, and the types
 * don't tell which way a missing value goes.
 */
export type MutationFinishPortalMigrationArgs = {
  financialPortalId: Scalars['ID']['input'];
  shouldMigrate?: InputMaybe<Scalars['Boolean']['input']>;
};


/**
 * isAutoRefresh separates a refresh that the app starts from one asked for by the member. The
 * portal has matching flags, isAutoRefreshing and isManualRefreshing.
 */
export type MutationRefreshFinancialPortalArgs = {
  financialPortalId: Scalars['ID']['input'];
  isAutoRefresh?: InputMaybe<Scalars['Boolean']['input']>;
};


export type MutationDeleteFinancialPortalArgs = {
  financialPortalId: Scalars['ID']['input'];
};


/**
 * Just event is required by the type, though AUTHENTICATION_SUCCESS is the one that creates a
 * connection and needs to say for which institution. The compiler won't notice missing ids, so the
 * caller has to make sure that the fields fitting the event are filled.
 */
export type MutationPublishFinancialDataLinkEventArgs = {
  event: ProxyEventType;
  eventBody?: InputMaybe<Scalars['JSON']['input']>;
  financialPortalId?: InputMaybe<Scalars['ID']['input']>;
  sourceEntityId?: InputMaybe<Scalars['ID']['input']>;
  source?: InputMaybe<FinancialDataSource>;
  sourceInstitutionId?: InputMaybe<Scalars['ID']['input']>;
  migrationMarketplaceInstitutionId?: InputMaybe<Scalars['ID']['input']>;
  isMigrate?: InputMaybe<Scalars['Boolean']['input']>;
  linkToken?: InputMaybe<Scalars['String']['input']>;
};


/**
 * isHidden is the wanted state and not a toggle, so repeating the call with the same value changes
 * nothing further.
 */
export type MutationUpdateFinancialAccountVisibilityArgs = {
  financialAccountId: Scalars['ID']['input'];
  isHidden: Scalars['Boolean']['input'];
};


/**
 * balance is in cents: 150000 for 1,500 dollars, and positive for a debt. type and subtype are
 * independent enums, so the caller must keep them in step, for example BANK with CHECKING and the
 * details CHECKING_ACCOUNT; a loan paired with SAVINGS would compile.
 */
export type MutationCreateUserFinancialAccountArgs = {
  balance: Scalars['BigInt']['input'];
  name: Scalars['String']['input'];
  subtype: FinancialAccountSubtype;
  subtypeDetails: Scalars['String']['input'];
  type: FinancialAccountType;
};


/**
 * Just the id is required and the rest may be left out. When type changes, send the subtype and
 * its details as well, or the account could be left with a pair that doesn't fit.
 */
export type MutationUpdateUserFinancialAccountArgs = {
  balance?: InputMaybe<Scalars['BigInt']['input']>;
  financialAccountId: Scalars['ID']['input'];
  name?: InputMaybe<Scalars['String']['input']>;
  subtype?: InputMaybe<FinancialAccountSubtype>;
  subtypeDetails?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<FinancialAccountType>;
};


export type MutationDeleteUserFinancialAccountArgs = {
  financialAccountId: Scalars['ID']['input'];
};


/**
 * amount is an Int, like the transaction's amount in cents: 1234 for 12.34 dollars. It never
 * carries a sign, as type says whether the money came in or went out.
 */
export type MutationCreateFinancialTransactionArgs = {
  accountId: Scalars['ID']['input'];
  amount: Scalars['Int']['input'];
  category: FinancialTransactionCategory;
  date: Scalars['DateTime']['input'];
  description?: InputMaybe<Scalars['String']['input']>;
  merchantName: Scalars['String']['input'];
  type: FinancialTransactionType;
};


/**
 * Not a partial update: amount, category and date have to be sent each time, so pass the current
 * values for what stays. There is no accountId or description here, which means that this mutation
 * can't move a transaction to another account or change its description.
 */
export type MutationUpdateFinancialTransactionArgs = {
  amount: Scalars['Int']['input'];
  category: FinancialTransactionCategory;
  date: Scalars['DateTime']['input'];
  merchantName?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<FinancialTransactionType>;
  transactionId: Scalars['ID']['input'];
};


export type MutationDeleteFinancialTransactionArgs = {
  transactionId: Scalars['ID']['input'];
};


/**
 * Addresses one transaction. To treat a merchant as a whole there is just the category mutation
 * below.
 */
export type MutationUpdateFinancialTransactionVisibilityArgs = {
  transactionId: Scalars['ID']['input'];
  isHidden: Scalars['Boolean']['input'];
};


/**
 * Needs the merchant's name beside a transaction id, because the category applies to each
 * transaction of that merchant. Lists and category sums that were loaded before go stale well
 * beyond the one transaction.
 */
export type MutationUpdateFinancialMerchantTransactionCategoryArgs = {
  transactionId: Scalars['ID']['input'];
  category: FinancialTransactionCategory;
  merchantName: Scalars['String']['input'];
};


/**
 * netWorthAccountId is NetWorthAccount.id, not its financialAccountId. Both are strings on the
 * same object, so the wrong one compiles.
 */
export type MutationUpdateNetWorthAccountVisibilityArgs = {
  netWorthAccountId: Scalars['ID']['input'];
  isHiddenFromNetWorth: Scalars['Boolean']['input'];
};


/**
 * The address and the source's data are sent separately. The input wants a street, city, state and
 * zip code that aren't null, while the address that comes with a lookup has nullable parts, so
 * they must be checked in between.
 */
export type MutationAddNetWorthHomeIntegratedArgs = {
  address: NetWorthHomeIntegratedAddressInput;
  externalInfo: NetWorthHomeIntegratedExternalInfoInput;
};


/**
 * Works for all three asset types, so a home can also be entered by hand. amount is a Float here
 * and not whole cents.
 */
export type MutationAddNetWorthRealAssetSelfReportedArgs = {
  type: NetWorthRealAssetTypeEnum;
  amount: Scalars['Float']['input'];
  nickname: Scalars['String']['input'];
};


/**
 * The type can't be changed, just the amount and the nickname. Changing a car into a home means
 * deleting the entry and adding a new one.
 */
export type MutationEditNetWorthRealAssetSelfReportedArgs = {
  amount?: InputMaybe<Scalars['Float']['input']>;
  netWorthRealAssetId: Scalars['ID']['input'];
  nickname?: InputMaybe<Scalars['String']['input']>;
};


export type MutationUpdateNetWorthRealAssetIsHiddenFromNetWorthArgs = {
  netWorthRealAssetId: Scalars['ID']['input'];
  isHiddenFromNetWorth: Scalars['Boolean']['input'];
};


export type MutationDeleteNetWorthRealAssetArgs = {
  netWorthRealAssetId: Scalars['ID']['input'];
};


/**
 * Both links are optional in the input, so an empty object satisfies the compiler even though it
 * would describe no card.
 */
export type MutationAddUserWalletCardArgs = {
  input: AddUserWalletCardInput;
};


/**
 * Serialising to JSON drops keys that are undefined and keeps null. { userWalletCardId,
 * marketplaceOfferId: undefined } therefore leaves the offer alone, while marketplaceOfferId: null
 * removes it. Take care with values that come from optional chaining.
 */
export type MutationUpdateUserWalletCardArgs = {
  input: UpdateUserWalletCardInput;
};


/**
 * The wallet card's own id as a string. The mutation for reported cards below takes a number
 * instead, which keeps the two apart at compile time.
 */
export type MutationRemoveUserWalletCardArgs = {
  id: Scalars['ID']['input'];
};


/**
 * With cards 1 and 2 reported, sending just card 3 leaves card 3 alone. To add one, send 1, 2 and
 * 3; an empty list removes them all.
 */
export type MutationSetUserReportedCreditCardsArgs = {
  cards: Array<UserReportedCreditCardInput>;
};


export type MutationRemoveUserReportedCreditCardArgs = {
  cardId: Scalars['Int']['input'];
};


/**
 * isDeleting may be left out, so the mark can be set by naming just the portal. If the deletion
 * fails, it has to be taken back with false or the portal stays marked.
 */
export type MutationSetFinancialPortalIsDeletingArgs = {
  financialPortalId: Scalars['ID']['input'];
  isDeleting?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * success is a value and not a formality: the call may return normally with false, so read it
 * before telling the member that something worked.
 */
export type SuccessResponse = {
  __typename?: 'SuccessResponse';
  success: Scalars['Boolean']['output'];
};

/**
 * data holds the whole record as unknown content. The typed profiles next to it are the better
 * choice for fields that they cover.
 */
export type RawIdentity = {
  __typename?: 'RawIdentity';
  data?: Maybe<Scalars['JSON']['output']>;
};

/**
 * The name of the profile sits beside its data, so several profiles can be kept in one list and
 * still be told apart. data may be null even if the profile exists.
 */
export type RawIdentityProfile = {
  __typename?: 'RawIdentityProfile';
  profileType: Scalars['String']['output'];
  data?: Maybe<Scalars['JSON']['output']>;
};

export type GlobalIdentityProfile = {
  __typename?: 'GlobalIdentityProfile';
  firstName?: Maybe<Scalars['String']['output']>;
  lastName?: Maybe<Scalars['String']['output']>;
};

/**
 * A null means that the income isn't known and must not be treated as zero, since dividing by it
 * or comparing with spending would give a false result. The yearly and monthly figures are
 * separate; don't derive one from the other, as just the monthly one is called net.
 */
export type FinancialIdentityProfile = {
  __typename?: 'FinancialIdentityProfile';
  annualIncome?: Maybe<Scalars['Float']['output']>;
  monthlyNetIncome?: Maybe<Scalars['Float']['output']>;
};

/** pushEnabled and emailEnabled are the master switches of their channels. */
export type SubscriptionIdentityProfile = {
  /**
   * Twelve switches in two channels of six. To decide on a push message, test pushEnabled together
   * with the switch for its topic: pushSpendingAlertsEnabled alone may be true while the channel
   * is off.
   */
  __typename?: 'SubscriptionIdentityProfile';
  pushEnabled: Scalars['Boolean']['output'];
  pushCreditMonitoringEnabled: Scalars['Boolean']['output'];
  pushMarketingUpdatesEnabled: Scalars['Boolean']['output'];
  pushSpendingAlertsEnabled: Scalars['Boolean']['output'];
  pushTransactionalMarketingEnabled: Scalars['Boolean']['output'];
  pushPersonalizedContentEnabled: Scalars['Boolean']['output'];
  emailEnabled: Scalars['Boolean']['output'];
  emailCreditMonitoringEnabled: Scalars['Boolean']['output'];
  emailSpendingAlertsEnabled: Scalars['Boolean']['output'];
  emailTransactionalMarketingEnabled: Scalars['Boolean']['output'];
  emailMarketingEnabled: Scalars['Boolean']['output'];
  emailPersonalizedContentEnabled: Scalars['Boolean']['output'];
};

/**
 * Same twelve names as in the profile, but each optional, so a single switch can be sent. They
 * also accept null, which is not the same as false.
 */
export type UpdateSubscriptionProfileInput = {
  pushEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  pushCreditMonitoringEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  pushMarketingUpdatesEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  pushSpendingAlertsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  pushTransactionalMarketingEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  pushPersonalizedContentEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  emailEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  emailCreditMonitoringEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  emailSpendingAlertsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  emailTransactionalMarketingEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  emailMarketingEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  emailPersonalizedContentEnabled?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * Look for an entry that matches type, source and version together. A null list and an empty one
 * both mean that nothing was found, so treat them alike.
 */
export type TermsOfServiceIdentityProfile = {
  __typename?: 'TermsOfServiceIdentityProfile';
  acknowledgements?: Maybe<Array<TermsOfServiceAcknowledgement>>;
};

export type TermsOfServiceAcknowledgement = {
  __typename?: 'TermsOfServiceAcknowledgement';
  type: Scalars['String']['output'];
  source: Scalars['String']['output'];
  version: Scalars['String']['output'];
};

export type AcknowledgeTermsOfServiceInput = {
  type: Scalars['String']['input'];
  source: Scalars['String']['input'];
  version: Scalars['String']['input'];
};

/**
 * Timestamps instead of booleans, with null for something not yet seen or closed. That also allows
 * a rule such as showing a tip again after some time.
 */
export type MembershipAppActivityResponse = {
  __typename?: 'MembershipAppActivityResponse';
  creditFactorChangesSeenAt?: Maybe<Scalars['DateTime']['output']>;
  hideTransactionTipSeenAt?: Maybe<Scalars['DateTime']['output']>;
  /** Time of dismissal by opportunity key. */
  netWorthGhostCtasDismissed?: Maybe<Scalars['JSON']['output']>;
  netWorthHideAccountTipDismissedAt?: Maybe<Scalars['DateTime']['output']>;
  netWorthSnapshotNotificationDismissedAt?: Maybe<Scalars['DateTime']['output']>;
  valuePropTakeoverDismissedAt?: Maybe<Scalars['DateTime']['output']>;
};

/**
 * Mirrors the response with each field optional. The map of dismissed hints is the exception to
 * the partial update: it is replaced as a whole, so merge the new key into the stored map before
 * sending it.
 */
export type MembershipAppActivityInput = {
  creditFactorChangesSeenAt?: InputMaybe<Scalars['DateTime']['input']>;
  hideTransactionTipSeenAt?: InputMaybe<Scalars['DateTime']['input']>;
  /** The whole map; it replaces the stored one. */
  netWorthGhostCtasDismissed?: InputMaybe<Scalars['JSON']['input']>;
  netWorthHideAccountTipDismissedAt?: InputMaybe<Scalars['DateTime']['input']>;
  netWorthSnapshotNotificationDismissedAt?: InputMaybe<Scalars['DateTime']['input']>;
  valuePropTakeoverDismissedAt?: InputMaybe<Scalars['DateTime']['input']>;
};

/**
 * The fields are required, including the one for push permission, so a device is reported with its
 * full state each time. A member who has no push token can't be described by this input, since
 * deviceId may not be null.
 */
export type MobileAppProfileDeviceInput = {
  /** The push token. */
  deviceId: Scalars['String']['input'];
  /** "ios" or "android". */
  deviceType: Scalars['String']['input'];
  pushNotificationsEnabled: Scalars['Boolean']['input'];
  appVersion: Scalars['String']['input'];
  deviceLastLogin: Scalars['DateTime']['input'];
};

export type MobileAppProfileDevice = {
  __typename?: 'MobileAppProfileDevice';
  id: Scalars['ID']['output'];
};

/** One analytics event. */
export type WrenMessageInput = {
  /**
   * Belongs to the routing of the message together with type, while payload takes any JSON. The
   * compiler doesn't check that a payload fits its type.
   */
  exchangeId: Scalars['String']['input'];
  type: Scalars['String']['input'];
  payload: Scalars['JSON']['input'];
};

/**
 * overrideValue has three states, and false is one of them. Combine as overrideValue ?? value:
 * with value true and override false this gives false, whereas || would give true and ignore the
 * override.
 */
export type FeatureFlag = {
  __typename?: 'FeatureFlag';
  name: Scalars['String']['output'];
  value: Scalars['Boolean']['output'];
  /** Data of the flag; may hold the app versions it is meant for. */
  extraData?: Maybe<Scalars['JSON']['output']>;
  /** The override value for the feature flag (optional boolean) */
  overrideValue?: Maybe<Scalars['Boolean']['output']>;
};

/**
 * Holds ids and whole variants side by side. An override goes before the assignment: with
 * assignedVariant a and overrideVariantId b, variant b applies. The id still has to be looked up
 * in variants, where it may be missing, so the result of the search needs a null check.
 */
export type Experiment = {
  __typename?: 'Experiment';
  experimentId: Scalars['ID']['output'];
  experimentName: Scalars['String']['output'];
  /** Id of the variant this member gets. */
  assignedVariant?: Maybe<Scalars['ID']['output']>;
  rampNum?: Maybe<Scalars['Int']['output']>;
  usesEEE?: Maybe<Scalars['Boolean']['output']>;
  variants: Array<Variant>;
  /** Active variant (for EEE analytics) */
  activeVariant?: Maybe<Variant>;
  /** The variant ID to use over any experiment-assigned variant */
  overrideVariantId?: Maybe<Scalars['String']['output']>;
};

/**
 * customData is unknown JSON specific to the variant, so the code that runs the experiment has to
 * check it and have a fallback for null.
 */
export type Variant = {
  __typename?: 'Variant';
  variantId: Scalars['ID']['output'];
  variantName: Scalars['String']['output'];
  customData?: Maybe<Scalars['JSON']['output']>;
};

/**
 * Each timestamp marks one event and may stay filled after a later one, so activatedAt being set
 * doesn't prove that the profile is active now. Read status for the present state and the dates
 * for its history.
 */
export type CreditProfileAuthStatusProfile = {
  __typename?: 'CreditProfileAuthStatusProfile';
  status?: Maybe<CreditProfileAuthStatus>;
  authenticatedAt?: Maybe<Scalars['DateTime']['output']>;
  activatedAt?: Maybe<Scalars['DateTime']['output']>;
  deactivatedAt?: Maybe<Scalars['DateTime']['output']>;
  reactivatedAt?: Maybe<Scalars['DateTime']['output']>;
  blockedAt?: Maybe<Scalars['DateTime']['output']>;
  /** Verification questions still to answer. */
  questions?: Maybe<Array<CreditProfileAuthQuestion>>;
  /** The credit bureau knows too little about the member. */
  hasThinFile?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Explains hasThinFile and has no use without it. It is an enum with four values, among them
   * OTHER, so a message is needed for the general case too.
   */
  thinFileReason?: Maybe<CreditProfileAuthThinFileReason>;
  isDeceased?: Maybe<Scalars['Boolean']['output']>;
  notEnoughData?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Counts credit pulls within a moving window of a day, so a value that was loaded earlier may be
   * too high by now.
   */
  numPullsInPast24Hours?: Maybe<Scalars['Int']['output']>;
  tuId?: Maybe<Scalars['String']['output']>;
  /**
   * The status before the present one, of the same enum. Null when there is none, as for a profile
   * that never changed.
   */
  previousStatus?: Maybe<CreditProfileAuthStatus>;
  message?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
};

/**
 * sequence gives the order but may be null, so a sort needs a fallback. text and the list of
 * answers can't be null, which means that a question can be shown without further checks.
 */
export type CreditProfileAuthQuestion = {
  __typename?: 'CreditProfileAuthQuestion';
  id: Scalars['ID']['output'];
  type?: Maybe<Scalars['String']['output']>;
  text: Scalars['String']['output'];
  sequence?: Maybe<Scalars['Int']['output']>;
  answers: Array<CreditProfileAuthAnswer>;
};

/**
 * The id goes back to the server, paired with the id of its question; the text is just for
 * display. Two questions may offer answers with the same text, so don't match by it.
 */
export type CreditProfileAuthAnswer = {
  __typename?: 'CreditProfileAuthAnswer';
  id: Scalars['ID']['output'];
  text: Scalars['String']['output'];
  sequence?: Maybe<Scalars['Int']['output']>;
};

/**
 * Both ids are strings, so swapping them compiles. Build the pair from the question being shown
 * and the answer chosen from its own list.
 */
export type CreditProfileAuthAnswerInput = {
  questionId: Scalars['ID']['input'];
  answerId: Scalars['ID']['input'];
};

/** With either the last four digits of the Social Security number or all of them. */
export type CreditProfileAuthCustomerInput = {
  firstName: Scalars['String']['input'];
  lastName: Scalars['String']['input'];
  /**
   * A String and not the Date scalar, so the schema doesn't fix its format.
   */
  dateOfBirth: Scalars['String']['input'];
  /**
   * A string because leading zeros count: as a number, 0042 would turn into 42. This field and
   * fullSsn are both optional to the compiler, so giving neither or both passes the type check and
   * must be prevented by the caller.
   */
  partialSsn?: InputMaybe<Scalars['String']['input']>;
  fullSsn?: InputMaybe<Scalars['String']['input']>;
  mailingAddress: CreditProfileAuthAddressInput;
  previousAddress?: InputMaybe<CreditProfileAuthAddressInput>;
};

/**
 * state is a plain String, not StateCodeEnum, so the value isn't checked at compile time.
 * addressLine2 is the one part that may be left out.
 */
export type CreditProfileAuthAddressInput = {
  addressLine1: Scalars['String']['input'];
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  state: Scalars['String']['input'];
  zipCode: Scalars['String']['input'];
};

/**
 * Select __typename and branch on it. A TuCreditReportIdentityProfile means that the member got
 * through; a CreditProfileAuthStatusProfile may hold new questions, so the answers are sent again
 * with the same mutation until the report comes or the status ends it.
 */
export type AuthenticateCreditProfileResponseUnion = TuCreditReportIdentityProfile | CreditProfileAuthStatusProfile;

/**
 * Common base for activation states. It has no __typename of its own, so a function that takes
 * this type can read just id and status.
 */
export type MembershipFeatureActivationStatusInterface = {
  id: Scalars['ID']['output'];
  status: MembershipFeatureActivationStatusEnum;
};

/**
 * blockedReason goes with a BLOCKED status, and thinFileReason refines the reason THIN_FILE. The
 * types don't enforce either link, so handle a blocked status without a reason too.
 */
export type CreditScoreActivationStatusResponse = MembershipFeatureActivationStatusInterface & {
  __typename?: 'CreditScoreActivationStatusResponse';
  id: Scalars['ID']['output'];
  status: MembershipFeatureActivationStatusEnum;
  blockedReason?: Maybe<CreditScoreBlockedReasonEnum>;
  thinFileReason?: Maybe<CreditProfileAuthThinFileReason>;
};

/**
 * One flat record of the report, in which each field is nullable: a member may have a report
 * without any score or without cards. Counts, sums and fractions stand side by side as plain
 * numbers, so the unit has to be known from the field and not from the type.
 */
export type TuCreditReportIdentityProfile = {
  __typename?: 'TuCreditReportIdentityProfile';
  /**
   * Nullable, unlike most ids in this schema. A cache or a list can't rely on it as a key without
   * a fallback.
   */
  id?: Maybe<Scalars['ID']['output']>;
  inquiryDate?: Maybe<Scalars['DateTime']['output']>;
  safetyCheckPassed?: Maybe<Scalars['Boolean']['output']>;
  hasReportErrors?: Maybe<Scalars['Boolean']['output']>;
  isStale?: Maybe<Scalars['Boolean']['output']>;
  reportPulledAt?: Maybe<Scalars['DateTime']['output']>;
  /**
   * The date of the pull again, but as a String and not as a DateTime. Use reportPulledAt for
   * calculations and sorting.
   */
  reportPulledAtIterableDatetime?: Maybe<Scalars['String']['output']>;
  nextReportPullAt?: Maybe<Scalars['DateTime']['output']>;
  /** 300 to 850. */
  vantageScore3?: Maybe<Scalars['Int']['output']>;
  /**
   * A bucket ready for display, so the app doesn't need its own limits between the ranges. The
   * buckets are EXCELLENT, GOOD, AVERAGE and POOR, which is not the scale of the credit factors.
   */
  vantageScore3Bucket?: Maybe<TuVantageScore3Buckets>;
  /**
   * A String rather than an enum, unlike the bucket above, so a switch over it needs a default
   * case.
   */
  vantageScore3Bin?: Maybe<Scalars['String']['output']>;
  vantageScore3Bin7Days?: Maybe<Scalars['String']['output']>;
  vantageScore3Bin28Days?: Maybe<Scalars['String']['output']>;
  /**
   * A Float without a stated range. Check whether a value is meant as a fraction before turning it
   * into a percentage.
   */
  creditScorePopulationRank?: Maybe<Scalars['Float']['output']>;
  /**
   * Direction and delta are separate fields and both may be null. Prefer the direction for
   * choosing an arrow, since a missing delta treated as 0 would look like no change.
   */
  vantageScore3ChangeDirection?: Maybe<TuVantageScore3ChangeDirections>;
  vantageScore3ChangeDirection7Days?: Maybe<TuVantageScore3ChangeDirections>;
  vantageScore3ChangeDirection28Days?: Maybe<TuVantageScore3ChangeDirections>;
  /**
   * Signed difference in points. The variants for 7 and 28 days cover their own periods, so they
   * can't be added up: the 28 days include the 7.
   */
  vantageScore3Delta?: Maybe<Scalars['Int']['output']>;
  vantageScore3Delta7Days?: Maybe<Scalars['Int']['output']>;
  vantageScore3Delta28Days?: Maybe<Scalars['Int']['output']>;
  vantageScore3DeltaBucket?: Maybe<TuVantageScore3DeltaBuckets>;
  /**
   * Measured from the member's registration and not from the last pull, so it can be positive
   * while the latest change is negative.
   */
  vantageScore3DeltaSinceReg?: Maybe<Scalars['Int']['output']>;
  numAccounts?: Maybe<Scalars['Int']['output']>;
  numOpenAccounts?: Maybe<Scalars['Int']['output']>;
  numClosedAccounts?: Maybe<Scalars['Int']['output']>;
  numInquiries?: Maybe<Scalars['Int']['output']>;
  numRecentInquiries?: Maybe<Scalars['Int']['output']>;
  numDerogatoryAccounts?: Maybe<Scalars['Int']['output']>;
  numDelinquentAccounts?: Maybe<Scalars['Int']['output']>;
  numPublicRecords?: Maybe<Scalars['Int']['output']>;
  numMissedPayments?: Maybe<Scalars['Int']['output']>;
  /** A fraction: 0.08 for 8 %. */
  percentUtilization?: Maybe<Scalars['Float']['output']>;
  /**
   * The change of a fraction, so 0.02 is two percentage points: from 0.08 to 0.10. Multiply by 100
   * for display, as with the fraction itself.
   */
  percentUtilizationDelta?: Maybe<Scalars['Float']['output']>;
  percentOnTimePayments?: Maybe<Scalars['Float']['output']>;
  percentOnTimePaymentsDelta?: Maybe<Scalars['Float']['output']>;
  sumAgeOfCredit?: Maybe<Scalars['Float']['output']>;
  sumAgeOfCreditDelta?: Maybe<Scalars['Float']['output']>;
  /**
   * The field for the average stands beside sums of the same figure. The names are close enough
   * for a mix-up that the compiler won't catch, as all are Floats.
   */
  avgAgeOfCredit?: Maybe<Scalars['Float']['output']>;
  sumAvailableCredit?: Maybe<Scalars['Float']['output']>;
  sumBalances?: Maybe<Scalars['Float']['output']>;
  sumMonthlyPayments?: Maybe<Scalars['Float']['output']>;
  /**
   * Covers no named period, unlike numOpenAccountsDelta28Days further down. The two can differ for
   * the same report, so pick the one that fits the text shown.
   */
  numOpenAccountsDelta?: Maybe<Scalars['Int']['output']>;
  sumRevolvingDebtBalances?: Maybe<Scalars['Float']['output']>;
  sumAssetBackedDebtBalances?: Maybe<Scalars['Float']['output']>;
  /**
   * From here on kinds of debt come in pairs, a count and a sum of balances. A count of 0 and a
   * null count mean different things: none of that kind, or not known.
   */
  numCreditCardAccounts?: Maybe<Scalars['Int']['output']>;
  sumCreditCardBalances?: Maybe<Scalars['Float']['output']>;
  sumCreditCardLimits?: Maybe<Scalars['Float']['output']>;
  numStudentLoanAccounts?: Maybe<Scalars['Int']['output']>;
  sumStudentLoanBalances?: Maybe<Scalars['Float']['output']>;
  numAutoLoanAccounts?: Maybe<Scalars['Int']['output']>;
  sumAutoLoanBalances?: Maybe<Scalars['Float']['output']>;
  numPersonalLoanAccounts?: Maybe<Scalars['Int']['output']>;
  sumPersonalLoanBalances?: Maybe<Scalars['Float']['output']>;
  numMortgageAccounts?: Maybe<Scalars['Int']['output']>;
  sumMortgageBalances?: Maybe<Scalars['Float']['output']>;
  numOtherLoanAccounts?: Maybe<Scalars['Int']['output']>;
  sumOtherLoanBalances?: Maybe<Scalars['Float']['output']>;
  numHelocAccounts?: Maybe<Scalars['Int']['output']>;
  sumHelocBalances?: Maybe<Scalars['Float']['output']>;
  numUtilityAccounts?: Maybe<Scalars['Int']['output']>;
  sumUtilityBalances?: Maybe<Scalars['Float']['output']>;
  numOtherAccounts?: Maybe<Scalars['Int']['output']>;
  sumOtherBalances?: Maybe<Scalars['Float']['output']>;
  qhSumBalancesOpenRevolvingLineOfCredit?: Maybe<Scalars['Float']['output']>;
  qhSumCreditLimitOpenRevolvingLineOfCredit?: Maybe<Scalars['Float']['output']>;
  /**
   * A second utilization figure beside percentUtilization. The two may differ, so a screen should
   * use one of them throughout and take the change over 28 days from the same family of names.
   */
  qhPercentUtilization?: Maybe<Scalars['Float']['output']>;
  qhNumMissedPaymentsRecent?: Maybe<Scalars['Int']['output']>;
  qhAvgAgeOfCreditOpenMonths?: Maybe<Scalars['Float']['output']>;
  qhSumBalancesOpen?: Maybe<Scalars['Float']['output']>;
  /**
   * Buckets for three of the qh figures, with the values POOR, FAIR and GOOD. They can be null
   * separately from the figures they describe.
   */
  qhNumMissedPaymentsRecentBucket?: Maybe<TuCreditFactorBucket>;
  qhPercentUtilizationBucket?: Maybe<TuCreditFactorBucket>;
  qhAvgAgeOfCreditOpenBucket?: Maybe<TuCreditFactorBucket>;
  qhNumOntimeAccounts?: Maybe<Scalars['Int']['output']>;
  /**
   * First of ten fields for the 28 day view. The ten fields that start at
   * qhPercentUtilizationDelta28Days repeat them in the same order with Delta in the name, so each
   * figure exists as a current value, a 28 day value and a 28 day change.
   */
  qhPercentUtilization28Days?: Maybe<Scalars['Float']['output']>;
  qhNumOntimeAccounts28Days?: Maybe<Scalars['Int']['output']>;
  numAccounts28Days?: Maybe<Scalars['Int']['output']>;
  numDerogatoryAccounts28Days?: Maybe<Scalars['Int']['output']>;
  numOpenAccounts28Days?: Maybe<Scalars['Int']['output']>;
  numClosedAccounts28Days?: Maybe<Scalars['Int']['output']>;
  qhSumBalancesOpen28Days?: Maybe<Scalars['Float']['output']>;
  qhSumCreditLimitOpenRevolvingLineOfCredit28Days?: Maybe<Scalars['Float']['output']>;
  numInquiries28Days?: Maybe<Scalars['Int']['output']>;
  qhAvgAgeOfCreditOpenMonths28Days?: Maybe<Scalars['Float']['output']>;
  /**
   * First of the ten changes. They are provided, so there is no need to subtract; doing so with a
   * null on one side would give a number that looks real, as null counts as 0.
   */
  qhPercentUtilizationDelta28Days?: Maybe<Scalars['Float']['output']>;
  qhNumOntimeAccountsDelta28Days?: Maybe<Scalars['Int']['output']>;
  numAccountsDelta28Days?: Maybe<Scalars['Int']['output']>;
  numDerogatoryAccountsDelta28Days?: Maybe<Scalars['Int']['output']>;
  numOpenAccountsDelta28Days?: Maybe<Scalars['Int']['output']>;
  numClosedAccountsDelta28Days?: Maybe<Scalars['Int']['output']>;
  qhSumBalancesOpenDelta28Days?: Maybe<Scalars['Float']['output']>;
  qhSumCreditLimitOpenRevolvingLineOfCreditDelta28Days?: Maybe<Scalars['Float']['output']>;
  numInquiriesDelta28Days?: Maybe<Scalars['Int']['output']>;
  qhAvgAgeOfCreditOpenMonthsDelta28Days?: Maybe<Scalars['Float']['output']>;
  currentAddress?: Maybe<TuAddress>;
  inquiries?: Maybe<Array<TuInquiry>>;
  /**
   * The credit accounts behind the figures. The list can be long and each entry has dozens of
   * fields, so select what is shown. A null list is not the same as an empty one, which says that
   * there are no accounts.
   */
  tradelines?: Maybe<Array<TuTradeline>>;
  employers?: Maybe<Array<TuEmployer>>;
  /**
   * The entries have no key field that is sure to be filled, unlike tradelines and inquiries, so a
   * rendered list needs a key from somewhere else.
   */
  publicRecords?: Maybe<Array<TuPublicRecord>>;
};

/**
 * Each part may be null, so the address can't be passed on to an input that requires a street and
 * a city without checks.
 */
export type TuAddress = {
  __typename?: 'TuAddress';
  addressLine1?: Maybe<Scalars['String']['output']>;
  addressLine2?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  zipCode?: Maybe<Scalars['String']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
  latitude?: Maybe<Scalars['Float']['output']>;
  isValidated?: Maybe<Scalars['Boolean']['output']>;
  validatedAt?: Maybe<Scalars['DateTime']['output']>;
  validatedBy?: Maybe<Scalars['String']['output']>;
};

/**
 * An entry in the report for a look at the member's credit. The list under the credit factors uses
 * CreditFactorInquiry, which has the same fields under another __typename.
 */
export type TuInquiry = {
  __typename?: 'TuInquiry';
  subscriberName?: Maybe<Scalars['String']['output']>;
  inquiryType?: Maybe<Scalars['String']['output']>;
  bureau?: Maybe<Scalars['String']['output']>;
  inquiredAt?: Maybe<Scalars['DateTime']['output']>;
  industry?: Maybe<Scalars['String']['output']>;
  /**
   * The one field here that can't be null and therefore the one to use as a key in lists, where
   * names and dates may repeat or be missing.
   */
  compositeKey: Scalars['String']['output'];
};

/** A credit account as the bureau lists it. */
export type TuTradeline = {
  __typename?: 'TuTradeline';
  accountType?: Maybe<Scalars['String']['output']>;
  /** One of C, I, M, O, R, Y. */
  accountTypeSymbol?: Maybe<Scalars['String']['output']>;
  accountSubtype?: Maybe<Scalars['String']['output']>;
  accountSubtypeSymbol?: Maybe<Scalars['String']['output']>;
  accountNumberLast4?: Maybe<Scalars['String']['output']>;
  accountNumberHash?: Maybe<Scalars['String']['output']>;
  accountDesignator?: Maybe<Scalars['String']['output']>;
  accountCondition?: Maybe<Scalars['String']['output']>;
  /**
   * Takes the values Open and Closed in mixed case, while openClosedSymbol below takes OPEN and
   * CLOSED. Comparing one with the other's constant gives false, or an error from the compiler.
   */
  openClosed?: Maybe<TuTradelineOpenClosed>;
  openClosedSymbol?: Maybe<CreditFactorTradelineOpenClosedSymbol>;
  highBalance?: Maybe<Scalars['Float']['output']>;
  /**
   * The day on which the creditor reported the data, so the balance is as of then and may be older
   * than the report itself.
   */
  dateReportedAt?: Maybe<Scalars['DateTime']['output']>;
  dateOpenedAt?: Maybe<Scalars['DateTime']['output']>;
  dateClosedAt?: Maybe<Scalars['DateTime']['output']>;
  dateVerifiedAt?: Maybe<Scalars['DateTime']['output']>;
  dateAccountStatus?: Maybe<Scalars['DateTime']['output']>;
  currentBalance?: Maybe<Scalars['Float']['output']>;
  creditorName?: Maybe<Scalars['String']['output']>;
  bureau?: Maybe<Scalars['String']['output']>;
  /**
   * May be null although the account has a limit that can be derived. qhCreditLimitNormalized
   * below is the companion to use for utilization.
   */
  creditLimit?: Maybe<Scalars['Float']['output']>;
  creditType?: Maybe<Scalars['String']['output']>;
  disputeFlag?: Maybe<Scalars['String']['output']>;
  payStatus?: Maybe<Scalars['String']['output']>;
  payStatusSymbol?: Maybe<Scalars['String']['output']>;
  payStatusDescription?: Maybe<Scalars['String']['output']>;
  remark?: Maybe<Scalars['String']['output']>;
  paymentFrequency?: Maybe<Scalars['String']['output']>;
  worstPayStatus?: Maybe<Scalars['String']['output']>;
  worstPayStatusSymbol?: Maybe<Scalars['String']['output']>;
  /**
   * Counts how often the worst status occurred and says nothing without worstPayStatus, which may
   * be null.
   */
  worstPayStatusCount?: Maybe<Scalars['Int']['output']>;
  amountPastDue?: Maybe<Scalars['Float']['output']>;
  collateral?: Maybe<Scalars['String']['output']>;
  lastPaymentDate?: Maybe<Scalars['DateTime']['output']>;
  /**
   * Counts of late payments by how late they were. They are single figures; the months in which
   * they happened are in payHistoryBreakDown.
   */
  late30Count?: Maybe<Scalars['Int']['output']>;
  late60Count?: Maybe<Scalars['Int']['output']>;
  late90Count?: Maybe<Scalars['Int']['output']>;
  monthlyPayment?: Maybe<Scalars['Float']['output']>;
  monthsReviewed?: Maybe<Scalars['Int']['output']>;
  termMonths?: Maybe<Scalars['Int']['output']>;
  payHistoryStatus?: Maybe<Scalars['String']['output']>;
  payHistoryStartDate?: Maybe<Scalars['DateTime']['output']>;
  /**
   * One entry per month with a coded status. Nothing in the type fixes the order, so sort by date
   * before drawing a row of months.
   */
  payHistoryBreakDown?: Maybe<Array<TuPayHistoryMonth>>;
  /**
   * Can't be null, unlike accountNumberLast4 or the creditor's name. It is what ties a tradeline
   * to the entry with the same field under the credit factors.
   */
  compositeKey: Scalars['String']['output'];
  derogatoryTradelineReason?: Maybe<Scalars['String']['output']>;
  /**
   * Says whether the account counts towards utilization. Adding up balances and limits of all
   * accounts instead would give another percentage than the one reported.
   */
  isIncludedInUtilization?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Stands beside the raw creditLimit and is the one that the credit factor tradelines offer. Use
   * it for comparisons with those.
   */
  qhCreditLimitNormalized?: Maybe<Scalars['Float']['output']>;
  qhUtilizationPct?: Maybe<Scalars['Float']['output']>;
  qhDateOpenedAtNormalized?: Maybe<Scalars['DateTime']['output']>;
  /** Whole months since the account was opened. */
  qhMonthsOpened?: Maybe<Scalars['Int']['output']>;
  /**
   * A String and not the enum of credit factor buckets, so its values aren't checked at compile
   * time.
   */
  qhPayStatusBucket?: Maybe<Scalars['String']['output']>;
  qhLastMissedPaymentDate?: Maybe<Scalars['DateTime']['output']>;
};

/**
 * Both fields are required, so a month without information still has an entry with the status
 * UNKNOWN instead of null.
 */
export type TuPayHistoryMonth = {
  __typename?: 'TuPayHistoryMonth';
  status: CreditHistoryPayStatusCode;
  date: Scalars['DateTime']['output'];
};

export type TuEmployer = {
  __typename?: 'TuEmployer';
  name?: Maybe<Scalars['String']['output']>;
  dateReportedAt?: Maybe<Scalars['DateTime']['output']>;
  dateUpdatedAt?: Maybe<Scalars['DateTime']['output']>;
};

/**
 * A court record with each field nullable. Show it so that a record with just a classification
 * still makes sense.
 */
export type TuPublicRecord = {
  __typename?: 'TuPublicRecord';
  courtName?: Maybe<Scalars['String']['output']>;
  filedAt?: Maybe<Scalars['DateTime']['output']>;
  referenceNumber?: Maybe<Scalars['String']['output']>;
  subscriberCode?: Maybe<Scalars['String']['output']>;
  bureau?: Maybe<Scalars['String']['output']>;
  classification?: Maybe<Scalars['String']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
};

/**
 * Five factors under fixed names instead of a list, since each has its own screen. One may be null
 * while the others are there, so check them one by one.
 */
export type CreditFactors = {
  __typename?: 'CreditFactors';
  /** Number of credit accounts in the report. */
  numTradelines?: Maybe<Scalars['Int']['output']>;
  ageAndMixOfAccounts?: Maybe<CreditFactor>;
  balances?: Maybe<CreditFactor>;
  creditUtilization?: Maybe<CreditFactor>;
  paymentHistory?: Maybe<CreditFactor>;
  recentInquiries?: Maybe<CreditFactor>;
};

/**
 * Shared by all factors, but filled by kind: the account factors use the tradeline sections and
 * recent inquiries use the inquiry sections. The unused pair is what tells a generic screen which
 * list to draw, so test both for null.
 */
export type CreditFactor = {
  __typename?: 'CreditFactor';
  coreMetric?: Maybe<CreditFactorCoreMetric>;
  impactLevel?: Maybe<CreditFactorImpactLevel>;
  reportPulledAt?: Maybe<Scalars['DateTime']['output']>;
  /**
   * Describes the highlighted section but holds no tradelines. The accounts themselves are in
   * tradelineSections, where isPriority marks the entry that matches.
   */
  priorityTradelineSection?: Maybe<CreditFactorPrioritySection>;
  tradelineSections?: Maybe<Array<CreditFactorTradelineSection>>;
  /** Recent inquiries only, in place of the tradeline sections. */
  priorityInquirySection?: Maybe<CreditFactorPrioritySection>;
  inquirySections?: Maybe<Array<CreditFactorInquirySection>>;
  commonQuestions?: Maybe<Array<CreditFactorCommonQuestion>>;
  moreInfoLinks?: Maybe<Array<CreditFactorLink>>;
};

/**
 * value is text in different forms, so don't parse it without knowing the factor. An age such as
 * 5.4 is years and months, not a decimal: 5.4 years would be almost 5 years and 5 months. Split at
 * the point instead.
 */
export type CreditFactorCoreMetric = {
  __typename?: 'CreditFactorCoreMetric';
  /** The key figure as text: "5.4" for 5 years and 4 months, dollars, a percentage or a count. */
  value?: Maybe<Scalars['String']['output']>;
  /** What the value is counted out of; payment history only. */
  secondaryValue?: Maybe<Scalars['String']['output']>;
  commentary?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  displayName?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
};

/** The section that a factor highlights. */
export type CreditFactorPrioritySection = {
  __typename?: 'CreditFactorPrioritySection';
  abbreviatedTitle?: Maybe<Scalars['String']['output']>;
  isPriority?: Maybe<Scalars['Boolean']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  /**
   * May be null for a highlight that is neither good nor bad, since the enum has just NEGATIVE and
   * POSITIVE.
   */
  sentiment?: Maybe<CreditFactorSentiment>;
  title?: Maybe<Scalars['String']['output']>;
  trackingMetadata?: Maybe<CreditFactorTrackingMetadata>;
};

/** Facts about the highlighted section for analytics; each factor fills its own. */
export type CreditFactorTrackingMetadata = {
  __typename?: 'CreditFactorTrackingMetadata';
  /**
   * The fields are Strings, not enums, and go to analytics as they come. As each factor fills its
   * own, most of them are null in any one object.
   */
  highlightStatus?: Maybe<Scalars['String']['output']>;
  accountStatusChange?: Maybe<Scalars['String']['output']>;
  inquiryStatusChange?: Maybe<Scalars['String']['output']>;
  paymentDerogatoryType?: Maybe<Scalars['String']['output']>;
  paymentStatusChange?: Maybe<Scalars['String']['output']>;
  utilizationCurrentBucket?: Maybe<Scalars['String']['output']>;
  utilizationDirectionChange?: Maybe<Scalars['String']['output']>;
};

/**
 * isPriority may be null, so test for true. key is nullable too and can't serve as a list key on
 * its own.
 */
export type CreditFactorTradelineSection = {
  __typename?: 'CreditFactorTradelineSection';
  isPriority?: Maybe<Scalars['Boolean']['output']>;
  key?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  subtitle?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  tradelines: Array<CreditFactorTradeline>;
};

/**
 * A shorter tradeline made for display, with a name and logo for the creditor. It shares
 * compositeKey with TuTradeline, which has the full set of fields.
 */
export type CreditFactorTradeline = {
  __typename?: 'CreditFactorTradeline';
  accountNumberLast4?: Maybe<Scalars['String']['output']>;
  accountType?: Maybe<Scalars['String']['output']>;
  accountTypeSymbol?: Maybe<Scalars['String']['output']>;
  compositeKey: Scalars['String']['output'];
  creditorDisplayName?: Maybe<Scalars['String']['output']>;
  creditorLogo?: Maybe<Scalars['String']['output']>;
  currentBalance?: Maybe<Scalars['Float']['output']>;
  /**
   * Takes OPEN and CLOSED. Null is a third case, so writing it as not CLOSED would count an
   * unknown account as open.
   */
  openClosedSymbol?: Maybe<CreditFactorTradelineOpenClosedSymbol>;
  /**
   * The raw status; payStatusDisplayName below is the text for the member. Keep logic on this one,
   * as display texts may be reworded.
   */
  payStatus?: Maybe<Scalars['String']['output']>;
  payStatusDisplayName?: Maybe<Scalars['String']['output']>;
  /**
   * Beside the limit, qhUtilizationPct gives the finished fraction. It is null where it can't be
   * told, which must not be shown as 0 %.
   */
  qhCreditLimitNormalized?: Maybe<Scalars['Float']['output']>;
  qhMonthsOpened?: Maybe<Scalars['Int']['output']>;
  /** A fraction: 0.25 for 25 %. */
  qhUtilizationPct?: Maybe<Scalars['Float']['output']>;
  tradelineDisplayName?: Maybe<Scalars['String']['output']>;
};

/**
 * Has no key field, unlike the tradeline section. The entries inside do have one in compositeKey.
 */
export type CreditFactorInquirySection = {
  __typename?: 'CreditFactorInquirySection';
  isPriority?: Maybe<Scalars['Boolean']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  inquiries: Array<CreditFactorInquiry>;
};

/**
 * Same fields as TuInquiry, so one component can show both if it doesn't depend on __typename.
 */
export type CreditFactorInquiry = {
  __typename?: 'CreditFactorInquiry';
  bureau?: Maybe<Scalars['String']['output']>;
  compositeKey: Scalars['String']['output'];
  industry?: Maybe<Scalars['String']['output']>;
  inquiredAt?: Maybe<Scalars['DateTime']['output']>;
  inquiryType?: Maybe<Scalars['String']['output']>;
  subscriberName?: Maybe<Scalars['String']['output']>;
};

/**
 * The answer is a list of paragraphs, so the spacing is left to the app. key and question can't be
 * null, while the link may be.
 */
export type CreditFactorCommonQuestion = {
  __typename?: 'CreditFactorCommonQuestion';
  answerParagraphs: Array<Scalars['String']['output']>;
  key: Scalars['String']['output'];
  learnMoreLink?: Maybe<CreditFactorLink>;
  question: Scalars['String']['output'];
};

/**
 * mobileTarget is the way within the app and target the general one. Both are nullable, so a link
 * needs a check that at least one is there before it is shown.
 */
export type CreditFactorLink = {
  __typename?: 'CreditFactorLink';
  mobileTarget?: Maybe<Scalars['String']['output']>;
  target?: Maybe<Scalars['String']['output']>;
  text?: Maybe<Scalars['String']['output']>;
};

export type UserInsightsFilterInput = {
  /** Insights meant for any of these places; an empty list means all. */
  eligibleModules?: InputMaybe<Array<UserInsightEligibleModulesEnum>>;
  /**
   * Excludes by slug, which names a kind of insight, so each insight of that kind is left out and
   * not just one instance.
   */
  ineligibleInsightSlugs?: InputMaybe<Array<Scalars['String']['input']>>;
  relatedFeatures?: InputMaybe<Array<MembershipFeatureEnum>>;
};

/**
 * Wraps a list of interface objects. The concrete types are FeedCardInsight,
 * RecommendationInsight, FinancialInsight and CreditScoreInsight.
 */
export type UserInsightsResponse = {
  __typename?: 'UserInsightsResponse';
  userInsights: Array<UserInsightInterface>;
};

/**
 * What all insights share. There is no __typename in this type, so code that holds the interface
 * can't read it without a cast or a query type that selects it. id marks the instance and slug the
 * kind: two insights may have the same slug and different texts.
 */
export type UserInsightInterface = {
  id: Scalars['ID']['output'];
  /** Names the kind of insight. */
  slug: Scalars['String']['output'];
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  tip?: Maybe<UserInsightTip>;
  /**
   * impact, urgency and the ranking score are separate numbers. The first two have no stated
   * range, so don't compare them with the score, which runs from 0 to 1.
   */
  impact?: Maybe<Scalars['Float']['output']>;
  urgency?: Maybe<Scalars['Float']['output']>;
  sentiment?: Maybe<UserInsightSentimentEnum>;
  relatedFeatures?: Maybe<Array<MembershipFeatureEnum>>;
  eligibleModules?: Maybe<Array<UserInsightEligibleModulesEnum>>;
  /**
   * Null for an insight that wasn't ranked. A sort has to place such entries on purpose, because
   * comparing with undefined gives no usable order.
   */
  personalizedRankingScore?: Maybe<UserInsightRankingScore>;
  gain?: Maybe<UserInsightGain>;
  /** The first one is the insight's call to action. */
  actions?: Maybe<Array<UserInsightAction>>;
  bodyImage?: Maybe<UserInsightBodyImage>;
  /**
   * Typed by an interface with one field. Branch on dataVisualizationType or __typename to reach
   * the data of a particular chart.
   */
  dataVisualization?: Maybe<UserInsightDataVisualizationInterface>;
  /** Must be incrememented when a local schema change is introduced that breaks any assumptions of the prev schema */
  metaVersion?: Maybe<Scalars['Int']['output']>;
  /** The time this insight (instance) first surfaced to the App (time values in days) */
  origination?: Maybe<Scalars['Int']['output']>;
  /** The times of this insight's impression events (time values in days) */
  seenTimes?: Maybe<Array<Scalars['Int']['output']>>;
  /** The times of this insight's interaction (CTA taken) events (time values in days) */
  interactionTimes?: Maybe<Array<Scalars['Int']['output']>>;
};

/**
 * Adds expiresInDays to the shared fields. The fields are listed again because the type is the
 * interface intersected with the full selection of the object, which changes nothing about their
 * meaning.
 */
export type FeedCardInsight = UserInsightInterface & {
  __typename?: 'FeedCardInsight';
  id: Scalars['ID']['output'];
  slug: Scalars['String']['output'];
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  tip?: Maybe<UserInsightTip>;
  impact?: Maybe<Scalars['Float']['output']>;
  urgency?: Maybe<Scalars['Float']['output']>;
  sentiment?: Maybe<UserInsightSentimentEnum>;
  relatedFeatures?: Maybe<Array<MembershipFeatureEnum>>;
  eligibleModules?: Maybe<Array<UserInsightEligibleModulesEnum>>;
  personalizedRankingScore?: Maybe<UserInsightRankingScore>;
  gain?: Maybe<UserInsightGain>;
  actions?: Maybe<Array<UserInsightAction>>;
  bodyImage?: Maybe<UserInsightBodyImage>;
  dataVisualization?: Maybe<UserInsightDataVisualizationInterface>;
  /** Days from the first showing until the insight counts as new again. */
  expiresInDays?: Maybe<Scalars['Int']['output']>;
  /**
   * Together with the three fields below it forms the record of how the insight was shown. With
   * origination 19750 and expiresInDays 7, the insight counts as new again from day 19757.
   */
  metaVersion?: Maybe<Scalars['Int']['output']>;
  origination?: Maybe<Scalars['Int']['output']>;
  seenTimes?: Maybe<Array<Scalars['Int']['output']>>;
  interactionTimes?: Maybe<Array<Scalars['Int']['output']>>;
};

/**
 * Adds isStale to the shared fields, and has no expiry in days as feed cards do.
 */
export type RecommendationInsight = UserInsightInterface & {
  __typename?: 'RecommendationInsight';
  id: Scalars['ID']['output'];
  slug: Scalars['String']['output'];
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  tip?: Maybe<UserInsightTip>;
  impact?: Maybe<Scalars['Float']['output']>;
  urgency?: Maybe<Scalars['Float']['output']>;
  sentiment?: Maybe<UserInsightSentimentEnum>;
  relatedFeatures?: Maybe<Array<MembershipFeatureEnum>>;
  eligibleModules?: Maybe<Array<UserInsightEligibleModulesEnum>>;
  personalizedRankingScore?: Maybe<UserInsightRankingScore>;
  gain?: Maybe<UserInsightGain>;
  actions?: Maybe<Array<UserInsightAction>>;
  bodyImage?: Maybe<UserInsightBodyImage>;
  dataVisualization?: Maybe<UserInsightDataVisualizationInterface>;
  /**
   * Nullable, so test for true: a missing value shouldn't hide an insight.
   */
  isStale?: Maybe<Scalars['Boolean']['output']>;
  metaVersion?: Maybe<Scalars['Int']['output']>;
  origination?: Maybe<Scalars['Int']['output']>;
  seenTimes?: Maybe<Array<Scalars['Int']['output']>>;
  interactionTimes?: Maybe<Array<Scalars['Int']['output']>>;
};

/**
 * Adds no field beyond the interface. The __typename is what separates it from a credit score
 * insight, so it must be selected where the source matters.
 */
export type FinancialInsight = UserInsightInterface & {
  __typename?: 'FinancialInsight';
  id: Scalars['ID']['output'];
  slug: Scalars['String']['output'];
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  tip?: Maybe<UserInsightTip>;
  impact?: Maybe<Scalars['Float']['output']>;
  urgency?: Maybe<Scalars['Float']['output']>;
  sentiment?: Maybe<UserInsightSentimentEnum>;
  relatedFeatures?: Maybe<Array<MembershipFeatureEnum>>;
  eligibleModules?: Maybe<Array<UserInsightEligibleModulesEnum>>;
  personalizedRankingScore?: Maybe<UserInsightRankingScore>;
  gain?: Maybe<UserInsightGain>;
  actions?: Maybe<Array<UserInsightAction>>;
  bodyImage?: Maybe<UserInsightBodyImage>;
  dataVisualization?: Maybe<UserInsightDataVisualizationInterface>;
  metaVersion?: Maybe<Scalars['Int']['output']>;
  origination?: Maybe<Scalars['Int']['output']>;
  seenTimes?: Maybe<Array<Scalars['Int']['output']>>;
  interactionTimes?: Maybe<Array<Scalars['Int']['output']>>;
};

/**
 * Like FinancialInsight in shape, with its own __typename. Code that just shows title and
 * description can treat both as the interface.
 */
export type CreditScoreInsight = UserInsightInterface & {
  __typename?: 'CreditScoreInsight';
  id: Scalars['ID']['output'];
  slug: Scalars['String']['output'];
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  tip?: Maybe<UserInsightTip>;
  impact?: Maybe<Scalars['Float']['output']>;
  urgency?: Maybe<Scalars['Float']['output']>;
  sentiment?: Maybe<UserInsightSentimentEnum>;
  relatedFeatures?: Maybe<Array<MembershipFeatureEnum>>;
  eligibleModules?: Maybe<Array<UserInsightEligibleModulesEnum>>;
  personalizedRankingScore?: Maybe<UserInsightRankingScore>;
  gain?: Maybe<UserInsightGain>;
  actions?: Maybe<Array<UserInsightAction>>;
  bodyImage?: Maybe<UserInsightBodyImage>;
  dataVisualization?: Maybe<UserInsightDataVisualizationInterface>;
  metaVersion?: Maybe<Scalars['Int']['output']>;
  origination?: Maybe<Scalars['Int']['output']>;
  seenTimes?: Maybe<Array<Scalars['Int']['output']>>;
  interactionTimes?: Maybe<Array<Scalars['Int']['output']>>;
};

export type UserInsightTip = {
  __typename?: 'UserInsightTip';
  label?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
};

export type UserInsightRankingScore = {
  __typename?: 'UserInsightRankingScore';
  /** 0 to 1. */
  score?: Maybe<Scalars['Float']['output']>;
  modelExecutionIds?: Maybe<Array<Scalars['String']['output']>>;
};

/**
 * A range whose ends are nullable separately, so there may be a minimum without a maximum. The
 * numbers need gainUnit to make sense; at present the enum knows points of the credit score.
 */
export type UserInsightGain = {
  __typename?: 'UserInsightGain';
  minGain?: Maybe<Scalars['Float']['output']>;
  maxGain?: Maybe<Scalars['Float']['output']>;
  gainUnit?: Maybe<UserInsightGainUnitEnum>;
  description?: Maybe<Scalars['String']['output']>;
};

/**
 * slug identifies the action for tracking and appAction says where it leads. Without an appAction
 * there is nothing to open, so don't draw a button for it.
 */
export type UserInsightAction = {
  __typename?: 'UserInsightAction';
  slug?: Maybe<Scalars['String']['output']>;
  appAction?: Maybe<AppAction>;
};

export type AppAction = {
  __typename?: 'AppAction';
  text?: Maybe<Scalars['String']['output']>;
  /** A deep link, used when the app knows it. */
  mobileTarget?: Maybe<Scalars['String']['output']>;
  /** A web address for all other cases. */
  target?: Maybe<Scalars['String']['output']>;
  /**
   * Says how to read the targets: a web link, a screen of the app or one of several special flows.
   * Those flows may have no address at all, so check the type before looking for a target.
   */
  targetType?: Maybe<AppActionTargetType>;
  /**
   * Null and false differ from true in one way that matters: just true says that following the
   * action completes it.
   */
  leadsToUserActionFulfillment?: Maybe<Scalars['Boolean']['output']>;
};

export type UserInsightBodyImage = {
  __typename?: 'UserInsightBodyImage';
  imageUri?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
};

/** The chart of an insight. */
export type UserInsightDataVisualizationInterface = {
  /**
   * The one shared field. It is an enum, so a switch over it can be checked for completeness by
   * the compiler.
   */
  dataVisualizationType: UserInsightDataVisualizationTypeEnum;
};

/**
 * Carries the same response type as the query for spending by date, with the target month and the
 * month before, so the chart code can be shared.
 */
export type SpendingByMonthsDataVisualization = UserInsightDataVisualizationInterface & {
  __typename?: 'SpendingByMonthsDataVisualization';
  dataVisualizationType: UserInsightDataVisualizationTypeEnum;
  spendingByDateForTargetAndPriorMonthToDate?: Maybe<SpendingByDateForMonthResponse>;
};

/**
 * Reuses the response of the top categories query. Income is negative in it and should be left out
 * of a chart on spending.
 */
export type SpendingByTopCategoriesDataVisualization = UserInsightDataVisualizationInterface & {
  __typename?: 'SpendingByTopCategoriesDataVisualization';
  dataVisualizationType: UserInsightDataVisualizationTypeEnum;
  topCategoriesBySpending?: Maybe<TopCategoriesBySpendingResponse>;
};

/**
 * A chart without data of its own: the type alone says what to draw. The two activation types that
 * follow work the same way.
 */
export type CreditScoreActivationVisualization = UserInsightDataVisualizationInterface & {
  __typename?: 'CreditScoreActivationVisualization';
  dataVisualizationType: UserInsightDataVisualizationTypeEnum;
};

export type FinancialAccountsActivationVisualization = UserInsightDataVisualizationInterface & {
  __typename?: 'FinancialAccountsActivationVisualization';
  dataVisualizationType: UserInsightDataVisualizationTypeEnum;
};

export type MyCardsActivationVisualization = UserInsightDataVisualizationInterface & {
  __typename?: 'MyCardsActivationVisualization';
  dataVisualizationType: UserInsightDataVisualizationTypeEnum;
};

/** How far the score could rise. */
export type VazuvuRazezavDataVisualization = UserInsightDataVisualizationInterface & {
  __typename?: 'VazuvuRazezavDataVisualization';
  dataVisualizationType: UserInsightDataVisualizationTypeEnum;
  /**
   * Has the same type as in the visualization for score changes. Look at dataVisualizationType and
   * not at the presence of this field to tell the two apart.
   */
  creditScoreChangeInfo?: Maybe<CreditScoreChangeInfo>;
};

/**
 * Same content type as the visualization above it. The projected fields are nullable, so don't
 * assume that both scores are there.
 */
export type WhyDidMyScoreChangeDataVisualization = UserInsightDataVisualizationInterface & {
  __typename?: 'WhyDidMyScoreChangeDataVisualization';
  dataVisualizationType: UserInsightDataVisualizationTypeEnum;
  creditScoreChangeInfo?: Maybe<CreditScoreChangeInfo>;
};

/**
 * Scores come with the matching buckets. Going from 690 to 720 is a gain of 30 points, and whether
 * it crosses into another bucket is told by comparing the two bucket fields, not by limits kept in
 * the app.
 */
export type CreditScoreChangeInfo = {
  __typename?: 'CreditScoreChangeInfo';
  currentScore?: Maybe<Scalars['Int']['output']>;
  projectedScore?: Maybe<Scalars['Int']['output']>;
  currentBucket?: Maybe<TuVantageScore3Buckets>;
  projectedBucket?: Maybe<TuVantageScore3Buckets>;
};

/** A card of the home feed that the server lays out. */
export type FeedCard = {
  __typename?: 'FeedCard';
  id: Scalars['ID']['output'];
  slug?: Maybe<Scalars['String']['output']>;
  /**
   * Null if the card has no template, in which case there is no renderId and nothing says how to
   * draw it. Skip such cards.
   */
  cardTemplate?: Maybe<FeedCardTemplate>;
  recommendation?: Maybe<FeedCardRecommendation>;
  fields?: Maybe<FeedCardContent>;
  /**
   * Free text and not an enum. A null list says nothing about platforms, so decide on purpose
   * whether that means all or none.
   */
  displayPlatforms?: Maybe<Array<Scalars['String']['output']>>;
  /**
   * The card's position as given by the server. It may be null, so keep the order of the list as a
   * fallback.
   */
  indexInStatement?: Maybe<Scalars['Int']['output']>;
};

export type FeedCardTemplate = {
  __typename?: 'FeedCardTemplate';
  id: Scalars['ID']['output'];
  /** Names the template that draws the card, such as "BASIC_TEMPLATE". */
  renderId: Scalars['String']['output'];
};

/**
 * The action sits directly on the recommendation, with separate fields for the target in the app
 * and the general one. Its actionType is a String and not AppActionTargetType.
 */
export type FeedCardRecommendation = {
  __typename?: 'FeedCardRecommendation';
  id: Scalars['ID']['output'];
  actionTarget?: Maybe<Scalars['String']['output']>;
  actionText?: Maybe<Scalars['String']['output']>;
  actionType?: Maybe<Scalars['String']['output']>;
  actionMobileTarget?: Maybe<Scalars['String']['output']>;
};

/**
 * Typed fields for what many templates share and data for the rest. What data must contain depends
 * on renderId, so the check belongs to the template that reads it.
 */
export type FeedCardContent = {
  __typename?: 'FeedCardContent';
  /** Further fields of the template. */
  data?: Maybe<Scalars['JSON']['output']>;
  primaryAction?: Maybe<FeedCardPrimaryAction>;
  cardActions?: Maybe<Array<FeedCardAction>>;
  primaryCta?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
};

/**
 * type is a plain String here as well. Both targets are nullable, so the card needs a state
 * without a link.
 */
export type FeedCardPrimaryAction = {
  __typename?: 'FeedCardPrimaryAction';
  mobileTarget?: Maybe<Scalars['String']['output']>;
  target?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
};

/**
 * Uses href where the primary action has target and mobileTarget, so the two can't be handed to
 * the same link function unchanged.
 */
export type FeedCardAction = {
  __typename?: 'FeedCardAction';
  href?: Maybe<Scalars['String']['output']>;
  id?: Maybe<Scalars['ID']['output']>;
  type?: Maybe<Scalars['String']['output']>;
};

/**
 * Holds a single figure that can be negative once the month's spending is higher than the income.
 * Null means that it isn't known.
 */
export type CashFlowBreakdown = {
  __typename?: 'CashFlowBreakdown';
  /** What is left of this month's income. */
  remaining?: Maybe<Scalars['Float']['output']>;
};

export type CashFlowHistoryBreakdownResponse = {
  __typename?: 'CashFlowHistoryBreakdownResponse';
  /** One entry a month. */
  cashFlowHistoryBreakdown?: Maybe<Array<CashFlowHistoryMonth>>;
  /**
   * An average over the months of the answer, given by the server. Computing it again from the
   * entries may differ, since their remaining can be null.
   */
  averageSavingsRemaining?: Maybe<Scalars['Float']['output']>;
};

/**
 * One month of the history. earning and estimatedIncome are separate figures, so a screen must
 * choose which of them it compares with spending. All sums may be null for a month without data.
 */
export type CashFlowHistoryMonth = {
  __typename?: 'CashFlowHistoryMonth';
  date: Scalars['Date']['output'];
  spending?: Maybe<Scalars['Float']['output']>;
  earning?: Maybe<Scalars['Float']['output']>;
  estimatedIncome?: Maybe<Scalars['Float']['output']>;
  remaining?: Maybe<Scalars['Float']['output']>;
  upcomingBills?: Maybe<Scalars['Float']['output']>;
};

/**
 * A short statement about the member's cash flow with its texts ready to show. theme, subtheme and
 * condition are Strings for selecting and tracking, not for display.
 */
export type CashFlowTopTakeaway = {
  __typename?: 'CashFlowTopTakeaway';
  label?: Maybe<Scalars['String']['output']>;
  body?: Maybe<Scalars['String']['output']>;
  takeaway?: Maybe<Scalars['String']['output']>;
  theme?: Maybe<Scalars['String']['output']>;
  subtheme?: Maybe<Scalars['String']['output']>;
  condition?: Maybe<Scalars['String']['output']>;
  actions?: Maybe<Array<CashFlowTopTakeawayAction>>;
};

export type CashFlowTopTakeawayAction = {
  __typename?: 'CashFlowTopTakeawayAction';
  name?: Maybe<Scalars['String']['output']>;
  text?: Maybe<Scalars['String']['output']>;
  target?: Maybe<Scalars['String']['output']>;
  mobileTarget?: Maybe<Scalars['String']['output']>;
  /**
   * A String here, while AppAction uses the enum AppActionTargetType. Compare with the enum's
   * values, but keep a branch for anything else.
   */
  targetType?: Maybe<Scalars['String']['output']>;
};

/**
 * The inner object has the same idea as the field's name: one total for the range. It is nullable
 * inside the wrapper, so there are two levels to check.
 */
export type SpendingAndEarningForMonthRangeResponse = {
  __typename?: 'SpendingAndEarningForMonthRangeResponse';
  spendingAndEarningForMonthRange?: Maybe<SpendingAndEarning>;
};

export type SpendingAndEarning = {
  __typename?: 'SpendingAndEarning';
  spending?: Maybe<Scalars['Float']['output']>;
  earning?: Maybe<Scalars['Float']['output']>;
};

/**
 * Holds an earning but no spending, so a projection of what remains has to take the spending side
 * from another query.
 */
export type ProjectionForMonthResponse = {
  __typename?: 'ProjectionForMonthResponse';
  earning?: Maybe<Scalars['Float']['output']>;
};

/**
 * Two series that share the day of the month as their axis. They can differ in length: in March
 * 2024 the target month has 31 days and the prior month 29. Join them by day and not by position.
 */
export type SpendingByDateForMonthResponse = {
  __typename?: 'SpendingByDateForMonthResponse';
  spendingByDayOfTheMonthForPriorMonth: Array<SpendingOnDay>;
  spendingByDayOfTheMonthForTargetMonth: Array<SpendingOnDay>;
};

export type AverageSpendingByDayOfTheMonthResponse = {
  __typename?: 'AverageSpendingByDayOfTheMonthResponse';
  averageSpendingByDayOfTheMonth: Array<SpendingOnDay>;
};

/**
 * dayOfTheMonth starts at 1 while array positions start at 0, and nothing here promises an entry
 * for each day. Look a day up by this field: for day 5, index 4 may hold something else if an
 * earlier day is absent.
 */
export type SpendingOnDay = {
  __typename?: 'SpendingOnDay';
  dayOfTheMonth: Scalars['Int']['output'];
  amount: Scalars['Float']['output'];
};

export type SpendingByMonthResponse = {
  __typename?: 'SpendingByMonthResponse';
  /** Every month of the range, also those without spending. */
  spendingByMonth: Array<SpendingInMonth>;
};

/**
 * The date stands for the whole month. Parsing 2024-02-01 with new Date gives midnight UTC, which
 * is still January 31 in New York, so take year and month from the text or format it in UTC.
 */
export type SpendingInMonth = {
  __typename?: 'SpendingInMonth';
  /** The first of the month. */
  date: Scalars['Date']['output'];
  amount: Scalars['Float']['output'];
};

export type TopMerchantsBySpendingResponse = {
  __typename?: 'TopMerchantsBySpendingResponse';
  topMerchantsBySpending: Array<MerchantSpending>;
};

/**
 * The name is all that identifies the merchant, as there is no id. Two spellings of one merchant
 * are two entries.
 */
export type MerchantSpending = {
  __typename?: 'MerchantSpending';
  merchantName: Scalars['String']['output'];
  amount: Scalars['Float']['output'];
};

export type TopCategoriesBySpendingResponse = {
  __typename?: 'TopCategoriesBySpendingResponse';
  /** Income comes as a negative amount. */
  topCategoriesBySpending: Array<CategorySpending>;
};

/**
 * As income is negative, the total of the list is no sum of spending. With 300 for groceries and
 * -2000 for income it would be -1700; drop the INCOME entry first.
 */
export type CategorySpending = {
  __typename?: 'CategorySpending';
  category: FinancialTransactionCategory;
  amount: Scalars['Float']['output'];
};

/**
 * The list can't be null once the wrapper is there, so an empty one reliably means no connections.
 */
export type GetPortalsResponse = {
  __typename?: 'GetPortalsResponse';
  portals: Array<FinancialPortal>;
};

/**
 * The portal may be null inside the wrapper, as after a migration that was dropped, where there is
 * no portal to return.
 */
export type FinancialPortalResponse = {
  __typename?: 'FinancialPortalResponse';
  portal?: Maybe<FinancialPortal>;
};

/** A member's connection to an institution. */
export type FinancialPortal = {
  __typename?: 'FinancialPortal';
  id: Scalars['ID']['output'];
  identityId?: Maybe<Scalars['ID']['output']>;
  createdAt?: Maybe<Scalars['DateTime']['output']>;
  updatedAt?: Maybe<Scalars['DateTime']['output']>;
  /**
   * Names the aggregator or other origin of the data. sourceEntityId and sourceInstitutionId are
   * ids in that system, so they are unique just together with it.
   */
  source?: Maybe<FinancialDataSource>;
  primarySource?: Maybe<FinancialDataSource>;
  /** The connection's id at the aggregator. */
  sourceEntityId?: Maybe<Scalars['ID']['output']>;
  /** The institution's id at the aggregator. */
  sourceInstitutionId?: Maybe<Scalars['ID']['output']>;
  canonicalInstitutionId?: Maybe<Scalars['ID']['output']>;
  sequenceNumber?: Maybe<Scalars['Int']['output']>;
  /**
   * Raw JSON about a migration. For typed access use migrationDetails, which covers the accounts
   * and portals involved.
   */
  activeMigration?: Maybe<Scalars['JSON']['output']>;
  /**
   * One value for the state of the login. Note the value NULL in the enum: it is a text, so a
   * portal without a state may have null or 'NULL', and a check for null alone misses the second.
   */
  authState?: Maybe<FinancialPortalAuthState>;
  authStateSetAt?: Maybe<Scalars['DateTime']['output']>;
  /**
   * Accounts and transactions are read separately and have a state each, so accounts can be
   * complete while transactions are still in progress. Both enums also have a text value NULL.
   */
  accountsState?: Maybe<FinancialPortalProductState>;
  transactionsState?: Maybe<FinancialPortalProductState>;
  /**
   * A code from an enum, despite the name, and not a text for the member. errorName is the free
   * text beside it.
   */
  errorMessage?: Maybe<FinancialPortalErrorMessage>;
  errorName?: Maybe<Scalars['String']['output']>;
  /** "HIGH", "NORMAL" or "MUTED". */
  errorPriority?: Maybe<Scalars['String']['output']>;
  /** What the member can do about the connection's state. */
  primaryClientAction?: Maybe<FinancialPortalPrimaryClientAction>;
  /**
   * A second way out, from the same set of actions as the primary one. Either can be null on its
   * own.
   */
  secondaryClientAction?: Maybe<FinancialPortalPrimaryClientAction>;
  /** The aggregator is still reading a new connection's data. */
  isActiveSync?: Maybe<Scalars['Boolean']['output']>;
  /**
   * The refresh flags below are nullable booleans, so test them for true. isActiveSync concerns
   * the first reading of a new connection and isn't a refresh.
   */
  isAutoRefreshing?: Maybe<Scalars['Boolean']['output']>;
  isBalanceRefreshing?: Maybe<Scalars['Boolean']['output']>;
  isManualRefreshing?: Maybe<Scalars['Boolean']['output']>;
  isRefreshing?: Maybe<Scalars['Boolean']['output']>;
  lastRefreshedAt?: Maybe<Scalars['DateTime']['output']>;
  migrationDetails?: Maybe<FinancialPortalMigrationDetails>;
  marketplaceInstitution?: Maybe<AccountAggregationInstitution>;
  /**
   * The accounts and their portal refer to each other: FinancialAccount.financialPortal leads back
   * here. A query has to stop at one level, and code that walks the objects must not follow both
   * directions.
   */
  accounts?: Maybe<Array<FinancialAccount>>;
  /** Whether the financial portal is currently being deleted (by the client) */
  isDeleting: Scalars['Boolean']['output'];
};

/** The move of a connection from one aggregator to another. */
export type FinancialPortalMigrationDetails = {
  __typename?: 'FinancialPortalMigrationDetails';
  /** New account id by old account id; empty where an account found no counterpart. */
  accountsMapping?: Maybe<Scalars['JSON']['output']>;
  /**
   * Null means that the member hasn't been asked or hasn't answered, which is not the same as a
   * no.
   */
  hasUserConfirmed?: Maybe<Scalars['Boolean']['output']>;
  /**
   * One end of the link between the old and the new portal; migratedToFinancialPortalId is the
   * other. A portal normally needs just one of them, depending on whether it is the old or the new
   * one.
   */
  migratedFromFinancialPortalId?: Maybe<Scalars['ID']['output']>;
  migratedToFinancialPortalId?: Maybe<Scalars['ID']['output']>;
  /**
   * New and old ids are plain lists that aren't paired by position. Use accountsMapping to learn
   * which new account replaces which old one.
   */
  newAccountIds?: Maybe<Array<Scalars['ID']['output']>>;
  oldAccountIds?: Maybe<Array<Scalars['ID']['output']>>;
  recommendedMarketplaceInstitutionId?: Maybe<Scalars['ID']['output']>;
};

/**
 * total may be larger than the list when a limit was set, and may be null. Use it for a count to
 * display and not for loops.
 */
export type AccountAggregationInstitutionsResponse = {
  __typename?: 'AccountAggregationInstitutionsResponse';
  institutions: Array<AccountAggregationInstitution>;
  total?: Maybe<Scalars['Int']['output']>;
};

export type AccountAggregationInstitutionResponse = {
  __typename?: 'AccountAggregationInstitutionResponse';
  institution?: Maybe<AccountAggregationInstitution>;
};

/**
 * id is the marketplace's own id, and externalId the one at the aggregator. Queries that ask for
 * an accountAggregationInstitutionId want the first.
 */
export type AccountAggregationInstitution = {
  __typename?: 'AccountAggregationInstitution';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  /**
   * Lower case values such as plaid, while a portal's source has PLAID. A direct comparison
   * between the two fails, so convert one of them.
   */
  aggregatorType?: Maybe<MarketplaceAggregatorType>;
  countryCodes?: Maybe<Array<InstitutionCountryCode>>;
  displayStatus?: Maybe<AccountAggregationInstitutionDisplayStatus>;
  /** The institution's id at its aggregator. */
  externalId?: Maybe<Scalars['ID']['output']>;
  /** Instant account verification works here. */
  iavEnabled?: Maybe<Scalars['Boolean']['output']>;
  /**
   * A separate switch beside iavEnabled, so both can be true. Check that this one isn't true
   * before offering instant verification.
   */
  iavAdminDeactivated?: Maybe<Scalars['Boolean']['output']>;
  loginUrl?: Maybe<Scalars['String']['output']>;
  logoUrl?: Maybe<Scalars['String']['output']>;
  /**
   * A second logo field that may be filled where logoUrl isn't, or the other way round. Both are
   * nullable, so end with a placeholder.
   */
  topInstitutionLogo?: Maybe<Scalars['String']['output']>;
};

/**
 * eligibility says which of the two lists are meant to be offered; the lists themselves are always
 * arrays once the object is there. Read it first, since an empty list alone doesn't tell whether
 * the member is excluded or has linked everything.
 */
export type AccountLinkingOpportunitiesResponse = {
  __typename?: 'AccountLinkingOpportunitiesResponse';
  eligibility: AccountLinkingOpportunityEligibilityEnum;
  creditCardLinkingOpportunities: Array<AccountLinkingOpportunity>;
  loanLinkingOpportunities: Array<AccountLinkingOpportunity>;
};

/**
 * Each institution appears with a count, not with its accounts. The canonical id may be null, in
 * which case there is nothing to search by except the name.
 */
export type AccountLinkingOpportunity = {
  __typename?: 'AccountLinkingOpportunity';
  institutionCanonicalId?: Maybe<Scalars['ID']['output']>;
  institutionCanonicalName?: Maybe<Scalars['String']['output']>;
  institutionLogoUrl?: Maybe<Scalars['String']['output']>;
  /** How many of the member's accounts are at that institution. */
  numberOfAccounts: Scalars['Int']['output'];
};

export type InitializeLinkTokenResponse = {
  __typename?: 'InitializeLinkTokenResponse';
  token: Scalars['String']['output'];
};

export type ReinitializeFinancialPortalResponse = {
  __typename?: 'ReinitializeFinancialPortalResponse';
  details?: Maybe<ReinitializeFinancialPortalDetails>;
  financialPortal?: Maybe<FinancialPortal>;
};

/**
 * Tokens for opening the login again plus a recommended institution, in both its own id and the
 * one at the aggregator. Each field is nullable, so check the token before starting the login.
 */
export type ReinitializeFinancialPortalDetails = {
  __typename?: 'ReinitializeFinancialPortalDetails';
  linkToken?: Maybe<Scalars['String']['output']>;
  publicToken?: Maybe<Scalars['String']['output']>;
  recommendedInstitutionId?: Maybe<Scalars['ID']['output']>;
  recommendedSourceInstitutionId?: Maybe<Scalars['ID']['output']>;
};

/**
 * portal is there when the event led to one and null for events that just inform. success and
 * portal are independent, so a true flag doesn't let the caller skip the null check.
 */
export type PublishFinancialDataLinkEventResponse = {
  __typename?: 'PublishFinancialDataLinkEventResponse';
  portal?: Maybe<FinancialPortal>;
  success: Scalars['Boolean']['output'];
};

/**
 * Not nullable inside, so accounts can be mapped without a guard once the wrapper exists.
 */
export type GetFinancialAccountsResponse = {
  __typename?: 'GetFinancialAccountsResponse';
  accounts: Array<FinancialAccount>;
};

export type FinancialAccountResponse = {
  __typename?: 'FinancialAccountResponse';
  financialAccount?: Maybe<FinancialAccount>;
};

/**
 * Joins data of the institution with the app's own view of it. The fields with an underscore
 * relate the account to the wallet and the net worth; isHidden and _isHiddenFromNetWorth are
 * separate switches, and an account can be left out of one view and remain in the other.
 */
export type FinancialAccount = {
  __typename?: 'FinancialAccount';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  /** The last digits of the account number. */
  mask?: Maybe<Scalars['String']['output']>;
  /** In cents; what is owed on cards and loans is positive. */
  balance?: Maybe<Scalars['BigInt']['output']>;
  currency?: Maybe<Scalars['String']['output']>;
  /**
   * The broad kind, which can't be null, while subtype can. A checking account is BANK with
   * CHECKING; BANK itself is no subtype, so compare each field with its own enum.
   */
  type: FinancialAccountType;
  subtype?: Maybe<FinancialAccountSubtype>;
  /** Refines the subtype, such as "CHECKING_ACCOUNT" or "MORTGAGE". */
  subtypeDetails?: Maybe<Scalars['String']['output']>;
  status?: Maybe<FinancialAccountStatus>;
  isHidden: Scalars['Boolean']['output'];
  /** USER marks an account that the member entered. */
  primarySource?: Maybe<FinancialDataSource>;
  /**
   * Unknown JSON with further details of the account. Prefer the typed fields beside it and check
   * the shape before use.
   */
  extra?: Maybe<Scalars['JSON']['output']>;
  /**
   * A nullable boolean beside verificationState, which is free text. Decide on this one and treat
   * null as not verified.
   */
  iavVerified?: Maybe<Scalars['Boolean']['output']>;
  verificationState?: Maybe<Scalars['String']['output']>;
  autoRefreshRequired?: Maybe<Scalars['Boolean']['output']>;
  createdAt?: Maybe<Scalars['DateTime']['output']>;
  updatedAt?: Maybe<Scalars['DateTime']['output']>;
  /**
   * Accounts and transactions have separate times of their last synchronisation. A fresh balance
   * doesn't mean that the list of transactions is equally fresh.
   */
  lastSyncedAt?: Maybe<Scalars['DateTime']['output']>;
  transactionsSyncedAt?: Maybe<Scalars['DateTime']['output']>;
  financialPortal?: Maybe<FinancialPortal>;
  /** The user's wallet card associated with the financial account. */
  _walletCard?: Maybe<UserWalletCard>;
  /** The state of the wallet card associated with the financial account. */
  _walletCardState: WalletCardState;
  /**
   * Not nullable, so it can be used in a filter directly. The matching stored flag is on
   * NetWorthAccount, which is linked by the financial account's id.
   */
  _isHiddenFromNetWorth: Scalars['Boolean']['output'];
  _isSelfReported: Scalars['Boolean']['output'];
};

/** In cents. */
export type FinancialAccountTypeSumsResponse = {
  __typename?: 'FinancialAccountTypeSumsResponse';
  /**
   * Whole cents, so 123456 is 1,234.56 dollars. The categories are separate fields and each may be
   * null; treat null as missing and not as an empty category.
   */
  assets?: Maybe<Scalars['BigInt']['output']>;
  banks?: Maybe<Scalars['BigInt']['output']>;
  bills?: Maybe<Scalars['BigInt']['output']>;
  creditCards?: Maybe<Scalars['BigInt']['output']>;
  debts?: Maybe<Scalars['BigInt']['output']>;
  investments?: Maybe<Scalars['BigInt']['output']>;
  loans?: Maybe<Scalars['BigInt']['output']>;
  other?: Maybe<Scalars['BigInt']['output']>;
};

/**
 * pagination is nullable while the list isn't. Without a resultSetToken a following page can still
 * be requested by offset, but its order is then not pinned.
 */
export type FinancialTransactionsResponse = {
  __typename?: 'FinancialTransactionsResponse';
  pagination?: Maybe<AdvancedOffsetPagination>;
  /** Newest first. */
  transactions: Array<FinancialTransaction>;
};

export type FinancialTransaction = {
  __typename?: 'FinancialTransaction';
  id: Scalars['ID']['output'];
  /** In cents, never negative: type gives the direction. */
  amount: Scalars['Int']['output'];
  /**
   * Supplies the sign that amount lacks. A DEBIT of 1250 is money going out, -12.50 dollars, and a
   * CREDIT of 1250 is money coming in. Summing amounts without looking at this field adds income
   * to spending.
   */
  type: FinancialTransactionType;
  category: FinancialTransactionCategory;
  merchantName?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  /**
   * A point in time, unlike the plain days used by the transaction queries. Converting it to
   * another time zone can move the transaction to the neighbouring day or month.
   */
  date: Scalars['DateTime']['output'];
  currency?: Maybe<Scalars['String']['output']>;
  /**
   * A pending transaction can still change or vanish once it is booked, so don't keep its amount
   * as final.
   */
  isPending: Scalars['Boolean']['output'];
  /** Left out of every sum. */
  isHidden: Scalars['Boolean']['output'];
  accountId?: Maybe<Scalars['ID']['output']>;
  account?: Maybe<FinancialAccount>;
};

/**
 * The fields narrow the result together, and each may be left out. category and categories take
 * Strings, so older names pass, whereas excludeCategories takes enum values and refuses them at
 * compile time.
 */
export type FinancialTransactionsFilterInput = {
  accountId?: InputMaybe<Scalars['ID']['input']>;
  /** Categories, also under their older names, such as "income". */
  categories?: InputMaybe<Array<Scalars['String']['input']>>;
  category?: InputMaybe<Scalars['String']['input']>;
  excludeAccountTypes?: InputMaybe<Array<FinancialAccountType>>;
  excludeCategories?: InputMaybe<Array<FinancialTransactionCategory>>;
  /**
   * Two fields deal with hidden transactions: this one leaves them out, while isHidden selects by
   * the flag. Setting both to true asks for contradicting things.
   */
  excludeHiddenTransactions?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * Disabled and hidden accounts are covered by two separate switches, so including one group
   * doesn't bring in the other.
   */
  includeDisabledAccounts?: InputMaybe<Scalars['Boolean']['input']>;
  includeHiddenAccounts?: InputMaybe<Scalars['Boolean']['input']>;
  includeTags?: InputMaybe<Array<Scalars['String']['input']>>;
  isHidden?: InputMaybe<Scalars['Boolean']['input']>;
  merchantName?: InputMaybe<Scalars['String']['input']>;
};

/**
 * limit and offset count rows, not pages: page 3 with a limit of 25 starts at offset 50.
 */
export type AdvancedOffsetPaginationInput = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  /** Given back by the first page; pins the order for the ones that follow. */
  resultSetToken?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Repeats the limit and offset that were applied. These may be used for the next request: offset
 * plus limit is the start of the following page.
 */
export type AdvancedOffsetPagination = {
  __typename?: 'AdvancedOffsetPagination';
  limit?: Maybe<Scalars['Int']['output']>;
  offset?: Maybe<Scalars['Int']['output']>;
  resultSetToken?: Maybe<Scalars['String']['output']>;
};

/**
 * Home values are kept in separate totals, so each figure exists with and without them. Use one
 * pair throughout: assets including homes together with debts excluding mortgages would mix two
 * views, as the mortgage belongs to the home's equity.
 */
export type NetWorthBalances = {
  __typename?: 'NetWorthBalances';
  totalAssets?: Maybe<Scalars['Float']['output']>;
  totalAssetsIncludingHomeValues?: Maybe<Scalars['Float']['output']>;
  totalDebts?: Maybe<Scalars['Float']['output']>;
  totalDebtsExcludingMortgages?: Maybe<Scalars['Float']['output']>;
  totalHomeEquity?: Maybe<Scalars['Float']['output']>;
  totalNetWorth?: Maybe<Scalars['Float']['output']>;
  totalNetWorthIncludingHomeEquity?: Maybe<Scalars['Float']['output']>;
  assetSums?: Maybe<NetWorthAssetSums>;
  debtSums?: Maybe<NetWorthDebtSums>;
};

/**
 * The parts behind the assets. Each is nullable, so a sum needs ?? 0, at the risk of showing a
 * missing figure as nothing; check whether all are null before showing a total.
 */
export type NetWorthAssetSums = {
  __typename?: 'NetWorthAssetSums';
  checkingSum?: Maybe<Scalars['Float']['output']>;
  savingsSum?: Maybe<Scalars['Float']['output']>;
  investmentSum?: Maybe<Scalars['Float']['output']>;
  retirementSum?: Maybe<Scalars['Float']['output']>;
  homeValueSum?: Maybe<Scalars['Float']['output']>;
  autoValueSum?: Maybe<Scalars['Float']['output']>;
  personalPropertyValueSum?: Maybe<Scalars['Float']['output']>;
};

/** Positive numbers. */
export type NetWorthDebtSums = {
  __typename?: 'NetWorthDebtSums';
  /**
   * Debts are positive here, so a net figure subtracts them: 50,000 in assets and 20,000 in debts
   * make 30,000. Adding them with the assets would give 70,000.
   */
  loanSum?: Maybe<Scalars['Float']['output']>;
  creditCardSum?: Maybe<Scalars['Float']['output']>;
  nonMortgageLoanSum?: Maybe<Scalars['Float']['output']>;
  mortgageSum?: Maybe<Scalars['Float']['output']>;
};

export type NetWorthAccountsResponse = {
  __typename?: 'NetWorthAccountsResponse';
  accounts: Array<NetWorthAccount>;
};

export type NetWorthAccountResponse = {
  __typename?: 'NetWorthAccountResponse';
  account?: Maybe<NetWorthAccount>;
};

export type UpdateNetWorthAccountVisibilityResponse = {
  __typename?: 'UpdateNetWorthAccountVisibilityResponse';
  account?: Maybe<NetWorthAccount>;
};

/**
 * Links the two ids that the net worth screens need: id for the mutation that changes visibility,
 * and financialAccountId for finding the balance and the name.
 */
export type NetWorthAccount = {
  __typename?: 'NetWorthAccount';
  id: Scalars['ID']['output'];
  financialAccountId: Scalars['ID']['output'];
  isHiddenFromNetWorth: Scalars['Boolean']['output'];
};

export type NetWorthRealAssetsResponse = {
  __typename?: 'NetWorthRealAssetsResponse';
  assets: Array<NetWorthRealAsset>;
};

export type NetWorthRealAssetResponse = {
  __typename?: 'NetWorthRealAssetResponse';
  asset?: Maybe<NetWorthRealAsset>;
};

export type NetWorthHomeIntegratedResponse = {
  __typename?: 'NetWorthHomeIntegratedResponse';
  asset?: Maybe<NetWorthHomeIntegrated>;
};

export type NetWorthRealAssetSelfReportedResponse = {
  __typename?: 'NetWorthRealAssetSelfReportedResponse';
  asset?: Maybe<NetWorthRealAssetSelfReported>;
};

/**
 * Shared part of the two asset types, without a __typename of its own. amount may be null, for
 * example while there is no value yet, so leave it out of a sum on purpose and not by accident.
 */
export type NetWorthRealAsset = {
  id: Scalars['ID']['output'];
  type: NetWorthRealAssetTypeEnum;
  isHiddenFromNetWorth: Scalars['Boolean']['output'];
  amount?: Maybe<Scalars['Float']['output']>;
  lastReportedOrSyncedAt?: Maybe<Scalars['DateTime']['output']>;
  isSelfReported: Scalars['Boolean']['output'];
};

/** A home whose value the server keeps up to date. */
export type NetWorthHomeIntegrated = NetWorthRealAsset & {
  __typename?: 'NetWorthHomeIntegrated';
  id: Scalars['ID']['output'];
  type: NetWorthRealAssetTypeEnum;
  isHiddenFromNetWorth: Scalars['Boolean']['output'];
  amount?: Maybe<Scalars['Float']['output']>;
  lastReportedOrSyncedAt?: Maybe<Scalars['DateTime']['output']>;
  isSelfReported: Scalars['Boolean']['output'];
  address?: Maybe<NetWorthHomeAddress>;
  /**
   * Where the value comes from and what that source gave. amount on the asset is the figure to
   * show; this object is for naming the source.
   */
  externalInfo?: Maybe<NetWorthHomeExternalInfo>;
};

/** A thing whose value the member enters. */
export type NetWorthRealAssetSelfReported = NetWorthRealAsset & {
  __typename?: 'NetWorthRealAssetSelfReported';
  id: Scalars['ID']['output'];
  type: NetWorthRealAssetTypeEnum;
  isHiddenFromNetWorth: Scalars['Boolean']['output'];
  amount?: Maybe<Scalars['Float']['output']>;
  lastReportedOrSyncedAt?: Maybe<Scalars['DateTime']['output']>;
  isSelfReported: Scalars['Boolean']['output'];
  /**
   * The member's own name for the thing. It exists just on this type, so a mixed list needs a
   * fallback title for homes that have an address instead.
   */
  nickname?: Maybe<Scalars['String']['output']>;
};

/**
 * Each part is nullable, though the input types of the same address require all but the second
 * line. A stored address can't be sent back without checks.
 */
export type NetWorthHomeAddress = {
  __typename?: 'NetWorthHomeAddress';
  addressLine1?: Maybe<Scalars['String']['output']>;
  addressLine2?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  zipCode?: Maybe<Scalars['String']['output']>;
};

/**
 * Keeps the source and its value, while the property id and link that were sent when the home was
 * added can't be read back here.
 */
export type NetWorthHomeExternalInfo = {
  __typename?: 'NetWorthHomeExternalInfo';
  source?: Maybe<NetWorthHomeValueResultSourceEnum>;
  value?: Maybe<Scalars['Float']['output']>;
};

export type NetWorthHomeIntegratedAddressInput = {
  addressLine1: Scalars['String']['input'];
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  state: Scalars['String']['input'];
  zipCode: Scalars['String']['input'];
};

/**
 * value is required, but the lookup's value may be null. A home that was found without a value
 * therefore can't be added this way; the entry by hand remains.
 */
export type NetWorthHomeIntegratedExternalInfoInput = {
  source: NetWorthHomeValueResultSourceEnum;
  propertyId: Scalars['ID']['input'];
  url?: InputMaybe<Scalars['String']['input']>;
  value: Scalars['Float']['input'];
};

/**
 * Repeats the filter it was asked with, so an answer that arrives late can be matched with the tab
 * now shown.
 */
export type NetWorthHistoryResponse = {
  __typename?: 'NetWorthHistoryResponse';
  netWorthFilter: NetWorthHistoryFiltersEnum;
  history: Array<NetWorthHistoryDataPoint>;
};

/**
 * A null value is a gap in the history. Draw it as a break or bridge it, but don't turn it into 0,
 * which would look like the loss of the whole net worth on that day.
 */
export type NetWorthHistoryDataPoint = {
  __typename?: 'NetWorthHistoryDataPoint';
  date: Scalars['DateTime']['output'];
  value?: Maybe<Scalars['Float']['output']>;
};

export type NetWorthHistorySnapshotNotificationResponse = {
  __typename?: 'NetWorthHistorySnapshotNotificationResponse';
  /** The history still has gaps, which the member should know. */
  showSnapshotNotification: Scalars['Boolean']['output'];
};

export type NetWorthHomeValueResultAddressInput = {
  addressLine1: Scalars['String']['input'];
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  state: Scalars['String']['input'];
  zipCode: Scalars['String']['input'];
};

/**
 * data and error are both nullable, so success isn't told by the request alone. Check error first
 * and then data, and be ready for neither being there.
 */
export type NetWorthHomeValueResultResponse = {
  __typename?: 'NetWorthHomeValueResultResponse';
  data?: Maybe<NetWorthHomeValueResultResponseData>;
  error?: Maybe<NetWorthHomeValueResultResponseError>;
};

/**
 * data is the interface, which has just type. RESULT goes with the type that has a value and
 * POSSIBILITY with the one that has a list to choose from.
 */
export type NetWorthHomeValueResultWithPossibilitiesResponse = {
  __typename?: 'NetWorthHomeValueResultWithPossibilitiesResponse';
  data?: Maybe<NetWorthHomeValueResultResponseDataInterface>;
  error?: Maybe<NetWorthHomeValueResultResponseError>;
};

/**
 * Carries a code and no text, so the app supplies the wording. HomeAlreadyExistsError is a case of
 * its own, which calls for another message than a failed lookup.
 */
export type NetWorthHomeValueResultResponseError = {
  __typename?: 'NetWorthHomeValueResultResponseError';
  errorType: NetWorthHomeValueResultResponseErrorTypeEnum;
};

/**
 * type is the discriminator between the two kinds of answer. It is the enum's full union in both
 * implementing types, so checking it doesn't narrow the TypeScript type by itself; __typename
 * does.
 */
export type NetWorthHomeValueResultResponseDataInterface = {
  type: NetWorthHomeValueResultTypeEnum;
};

export type NetWorthHomeValueResultResponseData = NetWorthHomeValueResultResponseDataInterface & {
  __typename?: 'NetWorthHomeValueResultResponseData';
  type: NetWorthHomeValueResultTypeEnum;
  source: NetWorthHomeValueResultSourceEnum;
  propertyId: Scalars['ID']['output'];
  url?: Maybe<Scalars['String']['output']>;
  /**
   * Nullable even for a home that was found. Check it before the home is added, because that input
   * requires a number.
   */
  value?: Maybe<Scalars['Float']['output']>;
  address?: Maybe<NetWorthHomeAddress>;
};

/** Several properties fit the address; the member picks one. */
export type NetWorthHomeValuePossibilityResponseData = NetWorthHomeValueResultResponseDataInterface & {
  __typename?: 'NetWorthHomeValuePossibilityResponseData';
  type: NetWorthHomeValueResultTypeEnum;
  possibilities: Array<NetWorthHomeValuePossibility>;
};

/**
 * One of several matches, without a value. Send its propertyId and source to
 * netWorthHomeValueResultByPropertyId to get the rest.
 */
export type NetWorthHomeValuePossibility = {
  __typename?: 'NetWorthHomeValuePossibility';
  source: NetWorthHomeValueResultSourceEnum;
  propertyId: Scalars['ID']['output'];
  url?: Maybe<Scalars['String']['output']>;
  address?: Maybe<NetWorthHomeAddress>;
};

/**
 * Targets and recommendations are separate pairs for checking and savings. All are nullable, so a
 * missing target must not be read as a target of 0.
 */
export type WealthRecommenderUser = {
  __typename?: 'WealthRecommenderUser';
  id: Scalars['ID']['output'];
  checkingTargetBalance?: Maybe<Scalars['Float']['output']>;
  savingsTargetBalance?: Maybe<Scalars['Float']['output']>;
  recommendedChecking?: Maybe<Scalars['Float']['output']>;
  recommendedSavings?: Maybe<Scalars['Float']['output']>;
  isDebtWarningDismissed?: Maybe<Scalars['Boolean']['output']>;
};

export type NetWorthRecommendationsResponse = {
  __typename?: 'NetWorthRecommendationsResponse';
  recommendations: Array<NetWorthRecommendation>;
};

/**
 * type tells which kind of advice it is, and with it what details has to contain. Both details
 * fields are unknown JSON, so each kind needs its own check before the data is used.
 */
export type NetWorthRecommendation = {
  __typename?: 'NetWorthRecommendation';
  id: Scalars['ID']['output'];
  identityId?: Maybe<Scalars['ID']['output']>;
  type: NetWorthRecommendationType;
  status: NetWorthRecommendationStatus;
  details?: Maybe<Scalars['JSON']['output']>;
  secureDetails?: Maybe<Scalars['JSON']['output']>;
  version?: Maybe<Scalars['Int']['output']>;
  completedAt?: Maybe<Scalars['DateTime']['output']>;
  createdAt?: Maybe<Scalars['DateTime']['output']>;
  updatedAt?: Maybe<Scalars['DateTime']['output']>;
};

export type NetWorthContributionSummariesResponse = {
  __typename?: 'NetWorthContributionSummariesResponse';
  contributionSummaries: Array<NetWorthContributionSummary>;
};

/**
 * Sums for completed and pending contributions are given next to the total, along with the single
 * entries. Entries can also be FAILED or CANCELLED, so adding up the list without a look at status
 * can exceed the sums.
 */
export type NetWorthContributionSummary = {
  __typename?: 'NetWorthContributionSummary';
  date: Scalars['DateTime']['output'];
  month?: Maybe<Scalars['String']['output']>;
  completedContributionSum?: Maybe<Scalars['Float']['output']>;
  pendingContributionSum?: Maybe<Scalars['Float']['output']>;
  totalContributionSum?: Maybe<Scalars['Float']['output']>;
  contributions: Array<NetWorthContribution>;
};

/**
 * Source and destination have the same type and either may be null, for instance when just one
 * side of the movement is known. transferId is nullable as well.
 */
export type NetWorthContribution = {
  __typename?: 'NetWorthContribution';
  contributionId: Scalars['ID']['output'];
  amount: Scalars['Float']['output'];
  date: Scalars['DateTime']['output'];
  status: NetWorthContributionStatus;
  type: NetWorthContributionType;
  transferId?: Maybe<Scalars['ID']['output']>;
  sourceFinancialAccountData?: Maybe<NetWorthContributionFinancialAccountData>;
  destinationFinancialAccountData?: Maybe<NetWorthContributionFinancialAccountData>;
};

/**
 * A copy of the account's name and last four digits, so a contribution can be shown without
 * loading the account. Both ids are nullable, so a link to the account or the transaction isn't
 * sure to be possible.
 */
export type NetWorthContributionFinancialAccountData = {
  __typename?: 'NetWorthContributionFinancialAccountData';
  financialAccountId?: Maybe<Scalars['ID']['output']>;
  financialAccountLastFour?: Maybe<Scalars['String']['output']>;
  financialAccountName?: Maybe<Scalars['String']['output']>;
  financialAccountTransactionDate?: Maybe<Scalars['DateTime']['output']>;
  financialAccountTransactionId?: Maybe<Scalars['ID']['output']>;
  financialAccountType?: Maybe<NetWorthContributionFinancialAccountType>;
};

export type UserWalletCardsResponse = {
  __typename?: 'UserWalletCardsResponse';
  cards: Array<UserWalletCard>;
};

/**
 * Joins a linked account with a card product; either side may be missing. The account and the
 * offer lead back to the card through their own _walletCard fields, so follow the relation in one
 * direction.
 */
export type UserWalletCard = {
  __typename?: 'UserWalletCard';
  id: Scalars['ID']['output'];
  /** The linked account this card belongs to. */
  financialAccount?: Maybe<FinancialAccount>;
  /** Null while nobody knows which product the card is. */
  offer?: Maybe<CreditCardsOfferV2>;
  /** Whether the wallet card was added in the current session */
  _addedInSession?: Maybe<Scalars['Boolean']['output']>;
  /** Whether the wallet card has an offer associated with it. */
  _hasOffer: Scalars['Boolean']['output'];
};

/**
 * The offer's id here is the string id of CreditCardsOfferV2 and not its legacyId. A card can be
 * added from either side, by a known product or by a linked account.
 */
export type AddUserWalletCardInput = {
  marketplaceOfferId?: InputMaybe<Scalars['ID']['input']>;
  financialAccountId?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * userWalletCardId picks the card and the other two say what changes. Leave out what stays: null
 * would cut the link to the account or the product.
 */
export type UpdateUserWalletCardInput = {
  userWalletCardId: Scalars['ID']['input'];
  marketplaceOfferId?: InputMaybe<Scalars['ID']['input']>;
  financialAccountId?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * card may be null inside the wrapper. On success it has the new id, which later updates and the
 * removal need.
 */
export type AddUserWalletCardResponse = {
  __typename?: 'AddUserWalletCardResponse';
  card?: Maybe<UserWalletCard>;
};

export type UpdateUserWalletCardResponse = {
  __typename?: 'UpdateUserWalletCardResponse';
  card?: Maybe<UserWalletCard>;
};

export type RemoveUserWalletCardResponse = {
  __typename?: 'RemoveUserWalletCardResponse';
  success: Scalars['Boolean']['output'];
};

/**
 * The cards come back as full RewardsCreditCard objects, though just an id and a name were sent.
 * Their number for the input is offer.details.legacyId.
 */
export type UserReportedCreditCardsResult = {
  __typename?: 'UserReportedCreditCardsResult';
  cards: Array<RewardsCreditCard>;
};

export type RemoveUserReportedCreditCardResult = {
  __typename?: 'RemoveUserReportedCreditCardResult';
  cardId?: Maybe<Scalars['Int']['output']>;
};

/**
 * The name is sent along with the id and both are required, so the caller needs the offer loaded
 * and not just its number.
 */
export type UserReportedCreditCardInput = {
  /** The offer's legacy id. */
  cardId: Scalars['Int']['input'];
  cardName: Scalars['String']['input'];
};

/**
 * The offer can't be null, but rates and texts can. A category without a rate is not the same as a
 * rate of 0.
 */
export type RewardsCreditCard = {
  __typename?: 'RewardsCreditCard';
  offer: CreditCardOffer;
  rewardCategoryRates?: Maybe<CreditCardOfferRewardCategoryRates>;
  categoryCopyOverrides?: Maybe<RewardCategoryCopyOverrides>;
};

/** Per cent cash back, or points per dollar. */
export type CreditCardOfferRewardCategoryRates = {
  __typename?: 'CreditCardOfferRewardCategoryRates';
  /**
   * One field for each of six categories. The unit isn't part of the number: 3 can be 3 % or 3
   * points, which is told by the offer's rewardType. Don't rank cards by this number across units.
   */
  dining?: Maybe<Scalars['Float']['output']>;
  entertainment?: Maybe<Scalars['Float']['output']>;
  gas?: Maybe<Scalars['Float']['output']>;
  groceries?: Maybe<Scalars['Float']['output']>;
  shopping?: Maybe<Scalars['Float']['output']>;
  travel?: Maybe<Scalars['Float']['output']>;
};

/** Texts that replace the app's own for a card's category. */
export type RewardCategoryCopyOverrides = {
  __typename?: 'RewardCategoryCopyOverrides';
  dining?: Maybe<RewardCategoryCopyOverride>;
  entertainment?: Maybe<RewardCategoryCopyOverride>;
  gas?: Maybe<RewardCategoryCopyOverride>;
  groceries?: Maybe<RewardCategoryCopyOverride>;
  shopping?: Maybe<RewardCategoryCopyOverride>;
  travel?: Maybe<RewardCategoryCopyOverride>;
};

/**
 * The two texts are nullable separately, so each needs its own fallback to the app's text.
 */
export type RewardCategoryCopyOverride = {
  __typename?: 'RewardCategoryCopyOverride';
  categoryName?: Maybe<Scalars['String']['output']>;
  disclaimer?: Maybe<Scalars['String']['output']>;
};

/**
 * One required field, so to ask without a filter leave out the whole input and don't send an empty
 * object.
 */
export type RecommendationTypeInput = {
  recommendationType: RewardsCreditCardRecommendationType;
};

export type RecommendedRewardsCreditCardsResponse = {
  __typename?: 'RecommendedRewardsCreditCardsResponse';
  cards: Array<RecommendedRewardsCreditCard>;
};

/**
 * The details and the card are nullable, so an entry may have a type and nothing to show. Filter
 * these before counting the recommendations.
 */
export type RecommendedRewardsCreditCard = {
  __typename?: 'RecommendedRewardsCreditCard';
  recommendationType: RewardsCreditCardRecommendationType;
  recommendationDetails?: Maybe<RewardsCreditCardRecommendationDetails>;
  rewardsCreditCard?: Maybe<RewardsCreditCard>;
};

export type RewardsCreditCardRecommendationDetails = {
  __typename?: 'RewardsCreditCardRecommendationDetails';
  /** What the member spends in the category a month. */
  categorySpendingAmount?: Maybe<Scalars['Float']['output']>;
  categoryType?: Maybe<RewardsCreditCardRecommendationType>;
  /**
   * Current and new rate each have a unit of their own. 2 in CASH against 3 in POINTS is no rise
   * by one, so compare the numbers just when the units are equal.
   */
  currentBestRate?: Maybe<Scalars['Float']['output']>;
  currentBestRateUnit?: Maybe<CreditCardOfferRewardType>;
  newBestRate?: Maybe<Scalars['Float']['output']>;
  newBestRateUnit?: Maybe<CreditCardOfferRewardType>;
  /** Over two years. */
  rewardIncrease?: Maybe<Scalars['Float']['output']>;
};

/**
 * The results are typed by the smallest post interface: id, date, link and slug. Titles and
 * authors need a fragment on the concrete type, such as ContentSearchResult.
 */
export type RewardsContentResponse = {
  __typename?: 'RewardsContentResponse';
  total?: Maybe<Scalars['Int']['output']>;
  searchResults: Array<PostInterface>;
};


/**
 * An argument on a nested field, and so named after its parent type and not after Query. It is
 * passed at searchResults and not at rewardsContent.
 */
export type RewardsContentResponseSearchResultsArgs = {
  sortDir?: InputMaybe<ContentSortDirection>;
};

export type CreditCardOffersResponse = {
  __typename?: 'CreditCardOffersResponse';
  offers: Array<CreditCardOffer>;
};

/**
 * First generation of the offer. Most facts are in details and derivedDetails, both nullable, so
 * access needs ?. at each step. CreditCardsOfferV2 has the same kind of facts at the top level,
 * with other types for some.
 */
export type CreditCardOffer = {
  __typename?: 'CreditCardOffer';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  status?: Maybe<MarketplaceStatusEnum>;
  details?: Maybe<CreditCardOfferDetails>;
  derivedDetails?: Maybe<CreditCardOfferDerivedDetails>;
  institution?: Maybe<CreditCardInstitution>;
  product?: Maybe<CreditCardProduct>;
  /**
   * Offers within an offer, so the type refers to itself. A query can ask for a fixed depth just
   * by writing out each level.
   */
  relatedCreditCardOffers?: Maybe<Array<CreditCardOffer>>;
};

/**
 * What was worked out for the offer, next to the plain facts in details. approvalLikelihood is a
 * fraction, so 0.85 is 85 %.
 */
export type CreditCardOfferDerivedDetails = {
  __typename?: 'CreditCardOfferDerivedDetails';
  applyLink?: Maybe<Scalars['String']['output']>;
  /** 0 to 1. */
  approvalLikelihood?: Maybe<Scalars['Float']['output']>;
  termsFeesRedirectLink?: Maybe<Scalars['String']['output']>;
};

export type CreditCardOfferDetails = {
  __typename?: 'CreditCardOfferDetails';
  /** The card's id in the app's own links and lists. */
  legacyId: Scalars['Int']['output'];
  slug?: Maybe<Scalars['String']['output']>;
  /**
   * A number here and a String in the second generation. Code that formats both needs two paths:
   * calling toFixed on the other one would fail.
   */
  annualFee?: Maybe<Scalars['Float']['output']>;
  annualFeeDetails?: Maybe<Scalars['String']['output']>;
  /** Phone number for applying. */
  applyPayPerCall?: Maybe<Scalars['String']['output']>;
  balanceTransferFee?: Maybe<Scalars['Float']['output']>;
  balanceTransferFeeDescription?: Maybe<Scalars['String']['output']>;
  /**
   * Counted in billingCycleUnits, so 15 means 15 months just if the unit says so. The unit is
   * nullable and has to be handled when it is missing.
   */
  balanceTransferInfoTime?: Maybe<Scalars['Int']['output']>;
  balanceTransferIntroApr?: Maybe<Scalars['Float']['output']>;
  /** The unit of the intro times, such as "months". */
  billingCycleUnits?: Maybe<Scalars['String']['output']>;
  consBullets?: Maybe<Array<Scalars['String']['output']>>;
  customDetailsList?: Maybe<Array<Scalars['String']['output']>>;
  /** Per cent. */
  foreignTransactionFee?: Maybe<Scalars['Float']['output']>;
  /** Image addresses come without a scheme: "//…". */
  imageSource?: Maybe<Scalars['String']['output']>;
  imageSourceLarge?: Maybe<Scalars['String']['output']>;
  imageSourceMedium?: Maybe<Scalars['String']['output']>;
  isMonetizing?: Maybe<Scalars['Boolean']['output']>;
  issuerInfoUrl?: Maybe<Scalars['String']['output']>;
  /**
   * Comes in two versions, and the next field leaves out the link to the terms. Use one of them,
   * not both, or the points appear twice.
   */
  marketingBullets?: Maybe<Array<Scalars['String']['output']>>;
  marketingBulletsWithoutTermsFeesLink?: Maybe<Array<Scalars['String']['output']>>;
  /**
   * Highest score of the range that the offer is meant for, with minFico as the lower end. Either
   * may be null, which leaves the range open on that side.
   */
  maxFico?: Maybe<Scalars['Int']['output']>;
  minFico?: Maybe<Scalars['Int']['output']>;
  ongoingApr?: Maybe<Scalars['String']['output']>;
  /** Ids such as "has-free-checked-bags". */
  perks?: Maybe<Array<Scalars['String']['output']>>;
  programName?: Maybe<Scalars['String']['output']>;
  prosBullets?: Maybe<Array<Scalars['String']['output']>>;
  /**
   * A text, while the two intro fields below are numbers. It may hold a range or words, so show it
   * as it is and don't calculate with it.
   */
  purchaseApr?: Maybe<Scalars['String']['output']>;
  purchaseIntroApr?: Maybe<Scalars['Float']['output']>;
  purchaseIntroTerm?: Maybe<Scalars['Int']['output']>;
  /** 0 to 5. */
  rating?: Maybe<Scalars['Float']['output']>;
  relatedCardIds?: Maybe<Array<Scalars['Int']['output']>>;
  /**
   * A list of pairs with a fine set of categories, unlike the six fixed fields of
   * CreditCardOfferRewardCategoryRates. A category that is absent from the list has no entry at
   * all.
   */
  rewardCategoriesBestRates?: Maybe<Array<CreditCardOfferRewardCategoryRate>>;
  rewardRateNotes?: Maybe<Scalars['String']['output']>;
  rewardType?: Maybe<CreditCardOfferRewardType>;
  termsFeesLink?: Maybe<Scalars['String']['output']>;
};

export type CreditCardOfferRewardCategoryRate = {
  __typename?: 'CreditCardOfferRewardCategoryRate';
  category: CreditCardOfferRewardCategoryType;
  rate: Scalars['Float']['output'];
};

/**
 * Just an id and a name. For a logo or a rating look at the offer itself.
 */
export type CreditCardInstitution = {
  __typename?: 'CreditCardInstitution';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
};

export type CreditCardProduct = {
  __typename?: 'CreditCardProduct';
  id: Scalars['ID']['output'];
};

/**
 * The part that offers for investment and savings accounts have in common. There is no id, so a
 * list of them needs a key such as the slug, which may be null.
 */
export type AccountOfferInterface = {
  imageUrl?: Maybe<Scalars['String']['output']>;
  rating?: Maybe<Scalars['Float']['output']>;
  reviewUrl?: Maybe<Scalars['String']['output']>;
  providerName?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
};

/**
 * Same fields as SavingsAccountOffer. The two differ by __typename alone, so select it where the
 * kind of account matters.
 */
export type InvestmentAccountOffer = AccountOfferInterface & {
  __typename?: 'InvestmentAccountOffer';
  imageUrl?: Maybe<Scalars['String']['output']>;
  rating?: Maybe<Scalars['Float']['output']>;
  reviewUrl?: Maybe<Scalars['String']['output']>;
  providerName?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
};

export type SavingsAccountOffer = AccountOfferInterface & {
  __typename?: 'SavingsAccountOffer';
  imageUrl?: Maybe<Scalars['String']['output']>;
  rating?: Maybe<Scalars['Float']['output']>;
  reviewUrl?: Maybe<Scalars['String']['output']>;
  providerName?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
};

/**
 * The base of the second-generation marketplace types. id is the entity's id and versionId that of
 * its version, so keep links and comparisons on id.
 */
export type MarketplaceEntityInterface = {
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
};

/**
 * Has the same fields as MarketplaceEntityInterface. TypeScript compares shapes, so any entity is
 * accepted where an institution is expected; the name alone gives no protection.
 */
export type MarketplaceInstitutionInterface = {
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
};

/**
 * Extends the entity's fields by the institution, which is typed by its interface here. The
 * concrete offers narrow it to their own institution type.
 */
export type MarketplaceOfferInterface = {
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
  isMonetizing?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Read through the interface, an institution has just the shared fields. Its rating or logo can
   * be reached through a concrete type such as BankingOfferV2.
   */
  institution?: Maybe<MarketplaceInstitutionInterface>;
};

/** What a product card shows. */
export type MarketplaceEntityWithPlacementInterface = {
  analyticsProps?: Maybe<MarketplaceAnalyticsProps>;
  cta?: Maybe<EntityPlacementCta>;
  displayName?: Maybe<Scalars['String']['output']>;
  image?: Maybe<EntityPlacementImage>;
  /**
   * Part of the placement data, while isMonetizing belongs to the offer. Both are nullable
   * booleans and can appear on the same object, so take care to read the intended one.
   */
  monetizable?: Maybe<Scalars['Boolean']['output']>;
};

/**
 * A list of awards or null. An offer without awards may have either null or an empty list, so test
 * the length after a default.
 */
export type MarketplaceEntityWithBestOfAwardsInterface = {
  bestOfAwards?: Maybe<Array<BestOfAward>>;
};

export type MarketplaceEntityWithStarRatingInterface = {
  /** 0 to 5. */
  starRating?: Maybe<Scalars['Float']['output']>;
  starRatingTooltip?: Maybe<Scalars['String']['output']>;
};

export type MarketplaceEntityWithReviewInterface = {
  reviewLink?: Maybe<Scalars['String']['output']>;
};

/**
 * Ids as Strings for tracking. They repeat ids that exist elsewhere on the entity, so that events
 * can be sent without loading institution and product.
 */
export type MarketplaceAnalyticsProps = {
  __typename?: 'MarketplaceAnalyticsProps';
  institutionId?: Maybe<Scalars['String']['output']>;
  offerId?: Maybe<Scalars['String']['output']>;
  productId?: Maybe<Scalars['String']['output']>;
};

/**
 * The button of a card. link and text are nullable separately: without a link there is nothing to
 * open, whatever type says.
 */
export type EntityPlacementCta = {
  __typename?: 'EntityPlacementCta';
  link?: Maybe<Scalars['String']['output']>;
  subtext?: Maybe<Scalars['String']['output']>;
  text?: Maybe<Scalars['String']['output']>;
  type?: Maybe<EntityPlacementCtaTypeEnum>;
};

/**
 * Three sizes of one image with a text for screen readers. The larger sizes may be null, so fall
 * back to source.
 */
export type EntityPlacementImage = {
  __typename?: 'EntityPlacementImage';
  alt?: Maybe<Scalars['String']['output']>;
  source?: Maybe<Scalars['String']['output']>;
  sourceLarge?: Maybe<Scalars['String']['output']>;
  sourceMedium?: Maybe<Scalars['String']['output']>;
};

/** A highlight of an offer. */
export type EntityPlacementDriver = {
  __typename?: 'EntityPlacementDriver';
  description?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
  valueTooltip?: Maybe<Scalars['String']['output']>;
};

/**
 * A driver with an id, in contrast to EntityPlacementDriver. Its explanation is in tooltip and not
 * in valueTooltip, so the two need separate handling.
 */
export type RawDriver = {
  __typename?: 'RawDriver';
  id?: Maybe<Scalars['ID']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  tooltip?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
};

/**
 * Both parts can't be null. The same category can return in another year, so a key needs the two
 * together.
 */
export type BestOfAward = {
  __typename?: 'BestOfAward';
  category: Scalars['String']['output'];
  year: Scalars['Int']['output'];
};

export type CreditCardOffersV2Response = {
  __typename?: 'CreditCardOffersV2Response';
  offers: Array<CreditCardsOfferV2>;
};

/**
 * Second generation of the card offer, put together from six interfaces. That lets general
 * components take it as a placement, a rated or a reviewed entity. Intersecting narrows the fields
 * that an interface types loosely: institution is the credit card institution here.
 */
export type CreditCardsOfferV2 = MarketplaceEntityInterface & MarketplaceOfferInterface & MarketplaceEntityWithPlacementInterface & MarketplaceEntityWithBestOfAwardsInterface & MarketplaceEntityWithStarRatingInterface & MarketplaceEntityWithReviewInterface & {
  __typename?: 'CreditCardsOfferV2';
  id: Scalars['ID']['output'];
  /** The same card's id among the first-generation offers. */
  legacyId: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
  isMonetizing?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Narrower than in MarketplaceOfferInterface. It satisfies both the interface's type and its
   * own, so it can be passed to code that expects either.
   */
  institution?: Maybe<CreditCardsInstitutionV2>;
  product?: Maybe<CreditCardsProductV2>;
  analyticsProps?: Maybe<MarketplaceAnalyticsProps>;
  cta?: Maybe<EntityPlacementCta>;
  displayName?: Maybe<Scalars['String']['output']>;
  image?: Maybe<EntityPlacementImage>;
  monetizable?: Maybe<Scalars['Boolean']['output']>;
  bestOfAwards?: Maybe<Array<BestOfAward>>;
  starRating?: Maybe<Scalars['Float']['output']>;
  starRatingTooltip?: Maybe<Scalars['String']['output']>;
  reviewLink?: Maybe<Scalars['String']['output']>;
  /**
   * A formatted text, whereas the first generation has a number in a field with the same name.
   * Don't test it against 0 to find cards without a fee.
   */
  annualFee?: Maybe<Scalars['String']['output']>;
  annualFeeDetails?: Maybe<Scalars['String']['output']>;
  /** 0 to 1. */
  approvalLikelihood?: Maybe<Scalars['Float']['output']>;
  aprIntroMessageList?: Maybe<Array<Scalars['String']['output']>>;
  balanceTransferFeeDescription?: Maybe<Scalars['String']['output']>;
  consBullets?: Maybe<Array<Scalars['String']['output']>>;
  customDetailsList?: Maybe<Array<Scalars['String']['output']>>;
  foreignTransactionFeeDescription?: Maybe<Scalars['String']['output']>;
  issuerInfoPageUrl?: Maybe<Scalars['String']['output']>;
  latePaymentFeeDescription?: Maybe<Scalars['String']['output']>;
  marketingBullets?: Maybe<Array<Scalars['String']['output']>>;
  maxFico?: Maybe<Scalars['Int']['output']>;
  minFico?: Maybe<Scalars['Int']['output']>;
  ongoingApr?: Maybe<Scalars['String']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  placementDrivers?: Maybe<Array<EntityPlacementDriver>>;
  prosBullets?: Maybe<Array<Scalars['String']['output']>>;
  /**
   * A text here. The first generation has purchaseIntroTerm as a whole number with a separate
   * unit.
   */
  purchaseIntroTime?: Maybe<Scalars['String']['output']>;
  termsAndFeesLink?: Maybe<Scalars['String']['output']>;
  /** The user's wallet card associated with the credit card offer */
  _walletCard?: Maybe<UserWalletCard>;
  /**
   * Whether the marketplace offer is eligible to be added to a user's wallet. Some offers and institutions
   * like Amex currently do not allow us to add their products to a user's wallet.
   */
  _isEligibleToBeAddedToWallet: Scalars['Boolean']['output'];
};

/**
 * The base fields and nothing for display: no logo and no review link, in contrast to
 * BankingInstitutionV2.
 */
export type CreditCardsInstitutionV2 = MarketplaceEntityInterface & MarketplaceInstitutionInterface & {
  __typename?: 'CreditCardsInstitutionV2';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
};

/**
 * Product behind an offer. Several offers may share one product, so don't use its id as the key of
 * a list of offers.
 */
export type CreditCardsProductV2 = MarketplaceEntityInterface & {
  __typename?: 'CreditCardsProductV2';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
};

/**
 * Shares the six interfaces with the card offer, so both fit the same product card. Fees and rates
 * are texts, ready for display and not for sorting.
 */
export type BankingOfferV2 = MarketplaceEntityInterface & MarketplaceOfferInterface & MarketplaceEntityWithPlacementInterface & MarketplaceEntityWithBestOfAwardsInterface & MarketplaceEntityWithStarRatingInterface & MarketplaceEntityWithReviewInterface & {
  __typename?: 'BankingOfferV2';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
  isMonetizing?: Maybe<Scalars['Boolean']['output']>;
  institution?: Maybe<BankingInstitutionV2>;
  product?: Maybe<BankingProductV2>;
  analyticsProps?: Maybe<MarketplaceAnalyticsProps>;
  cta?: Maybe<EntityPlacementCta>;
  displayName?: Maybe<Scalars['String']['output']>;
  image?: Maybe<EntityPlacementImage>;
  monetizable?: Maybe<Scalars['Boolean']['output']>;
  bestOfAwards?: Maybe<Array<BestOfAward>>;
  starRating?: Maybe<Scalars['Float']['output']>;
  starRatingTooltip?: Maybe<Scalars['String']['output']>;
  reviewLink?: Maybe<Scalars['String']['output']>;
  accountDetails?: Maybe<Array<Scalars['String']['output']>>;
  applyLink?: Maybe<Scalars['String']['output']>;
  /**
   * Belongs to displayApy below and explains it, as federallyInsuredAnnotation does for insurance.
   * Show such a note along with its value.
   */
  apyAnnotation?: Maybe<Scalars['String']['output']>;
  balanceToAvoidFees?: Maybe<Scalars['String']['output']>;
  bonusDetails?: Maybe<Scalars['String']['output']>;
  consBullets?: Maybe<Array<Scalars['String']['output']>>;
  displayApy?: Maybe<Scalars['String']['output']>;
  federallyInsuredAnnotation?: Maybe<Scalars['String']['output']>;
  feeAtm?: Maybe<Scalars['String']['output']>;
  feeEarlyClosure?: Maybe<Scalars['String']['output']>;
  feeMonthly?: Maybe<Scalars['String']['output']>;
  feeMonthlySubCopy?: Maybe<Scalars['String']['output']>;
  feeOverdraft?: Maybe<Scalars['String']['output']>;
  placementDrivers?: Maybe<Array<EntityPlacementDriver>>;
  prosBullets?: Maybe<Array<Scalars['String']['output']>>;
  /**
   * Drivers in another type than placementDrivers, with an id by which a single fact can be picked
   * out. Use placementDrivers for the list on the card.
   */
  rawDrivers?: Maybe<Array<RawDriver>>;
  subProductTypeLabel?: Maybe<Scalars['String']['output']>;
};

/**
 * Unlike the other two V2 institutions it also has placement, rating and review fields. A product
 * card can therefore be filled from the institution if the offer lacks something.
 */
export type BankingInstitutionV2 = MarketplaceEntityInterface & MarketplaceInstitutionInterface & MarketplaceEntityWithPlacementInterface & MarketplaceEntityWithStarRatingInterface & MarketplaceEntityWithReviewInterface & {
  __typename?: 'BankingInstitutionV2';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
  analyticsProps?: Maybe<MarketplaceAnalyticsProps>;
  cta?: Maybe<EntityPlacementCta>;
  displayName?: Maybe<Scalars['String']['output']>;
  image?: Maybe<EntityPlacementImage>;
  monetizable?: Maybe<Scalars['Boolean']['output']>;
  starRating?: Maybe<Scalars['Float']['output']>;
  starRatingTooltip?: Maybe<Scalars['String']['output']>;
  reviewLink?: Maybe<Scalars['String']['output']>;
};

/**
 * Holds its own reference to the institution, beside the one on the offer. Both are nullable, so
 * one can back up the other.
 */
export type BankingProductV2 = MarketplaceEntityInterface & {
  __typename?: 'BankingProductV2';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
  institution?: Maybe<BankingInstitutionV2>;
};

/**
 * Has the six interfaces of the other offers but no product and no slug. Code that builds a link
 * from the slug needs another way for loans.
 */
export type PersonalLoansOfferV2 = MarketplaceEntityInterface & MarketplaceOfferInterface & MarketplaceEntityWithPlacementInterface & MarketplaceEntityWithBestOfAwardsInterface & MarketplaceEntityWithStarRatingInterface & MarketplaceEntityWithReviewInterface & {
  __typename?: 'PersonalLoansOfferV2';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
  isMonetizing?: Maybe<Scalars['Boolean']['output']>;
  institution?: Maybe<PersonalLoansInstitutionV2>;
  analyticsProps?: Maybe<MarketplaceAnalyticsProps>;
  cta?: Maybe<EntityPlacementCta>;
  displayName?: Maybe<Scalars['String']['output']>;
  image?: Maybe<EntityPlacementImage>;
  monetizable?: Maybe<Scalars['Boolean']['output']>;
  bestOfAwards?: Maybe<Array<BestOfAward>>;
  starRating?: Maybe<Scalars['Float']['output']>;
  starRatingTooltip?: Maybe<Scalars['String']['output']>;
  reviewLink?: Maybe<Scalars['String']['output']>;
  applyLink?: Maybe<Scalars['String']['output']>;
  consBullets?: Maybe<Array<Scalars['String']['output']>>;
  disclaimer?: Maybe<Scalars['String']['output']>;
  feesBullets?: Maybe<Array<Scalars['String']['output']>>;
  keyFactsBullets?: Maybe<Array<Scalars['String']['output']>>;
  monthlyPayment?: Maybe<Scalars['String']['output']>;
  placementDrivers?: Maybe<Array<EntityPlacementDriver>>;
  prosBullets?: Maybe<Array<Scalars['String']['output']>>;
  qualificationsBullets?: Maybe<Array<Scalars['String']['output']>>;
};

/**
 * Same fields as CreditCardsInstitutionV2 under another __typename.
 */
export type PersonalLoansInstitutionV2 = MarketplaceEntityInterface & MarketplaceInstitutionInterface & {
  __typename?: 'PersonalLoansInstitutionV2';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  productType?: Maybe<MarketplaceProductTypeEnum>;
  versionId?: Maybe<Scalars['ID']['output']>;
};

export type PostIdentifierInput = {
  /** A slug, such as "best-personal-loans", or an id. */
  identifier: Scalars['ID']['input'];
};

/**
 * The smallest common part of all posts. Title, authors and image are separate interfaces, because
 * not each kind of post has them.
 */
export type PostInterface = {
  id: Scalars['ID']['output'];
  date?: Maybe<Scalars['DateTime']['output']>;
  link?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
};

/**
 * Split off so that a component can ask for a title and nothing else. The field takes a format
 * argument, which decides whether markup has to be handled.
 */
export type PostWithTitleInterface = {
  title?: Maybe<Scalars['String']['output']>;
};


/**
 * format chooses between HTML and plain text. Name it in each query: tags or entities from an HTML
 * title would show up as characters in a native text element.
 */
export type PostWithTitleInterfaceTitleArgs = {
  format?: InputMaybe<RenderedTextFormatEnum>;
};

export type PostWithAuthorsInterface = {
  authors?: Maybe<Array<Author>>;
};

/**
 * featuredMedia can be null, and so can each level below it, down to the list of sizes.
 */
export type PostWithFeaturedImageInterface = {
  featuredMedia?: Maybe<MediaItem>;
};

/**
 * Implements all four post interfaces, so a search hit can be shown as a card without loading the
 * article behind it.
 */
export type ContentSearchResult = PostInterface & PostWithTitleInterface & PostWithAuthorsInterface & PostWithFeaturedImageInterface & {
  __typename?: 'ContentSearchResult';
  id: Scalars['ID']['output'];
  date?: Maybe<Scalars['DateTime']['output']>;
  link?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  authors?: Maybe<Array<Author>>;
  featuredMedia?: Maybe<MediaItem>;
};


export type ContentSearchResultTitleArgs = {
  format?: InputMaybe<RenderedTextFormatEnum>;
};

/**
 * The full article, with the fields of a search result and the content itself. The many flags for
 * display are nullable, so decide for each what a missing one means.
 */
export type Article = PostInterface & PostWithTitleInterface & PostWithAuthorsInterface & PostWithFeaturedImageInterface & {
  __typename?: 'Article';
  id: Scalars['ID']['output'];
  date?: Maybe<Scalars['DateTime']['output']>;
  link?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  authors?: Maybe<Array<Author>>;
  featuredMedia?: Maybe<MediaItem>;
  advertiserDisclosureType?: Maybe<Scalars['String']['output']>;
  articleType?: Maybe<ArticleTypeEnum>;
  /**
   * The body as one string. It takes no format argument, unlike the title.
   */
  content?: Maybe<Scalars['String']['output']>;
  /**
   * The date meant for readers, beside date from the post interface. Fall back to date when it is
   * null.
   */
  displayDate?: Maybe<Scalars['DateTime']['output']>;
  /**
   * Two flags concern the author: this one hides the name and showAuthorBox asks for the box. They
   * may contradict each other, so let the hiding one win.
   */
  hideAuthor?: Maybe<Scalars['Boolean']['output']>;
  isPublished?: Maybe<Scalars['Boolean']['output']>;
  layout?: Maybe<ArticleLayoutEnum>;
  pageTaxonomy?: Maybe<Scalars['JSON']['output']>;
  pageTemplate?: Maybe<Scalars['String']['output']>;
  pageType?: Maybe<Scalars['String']['output']>;
  postTypeLabel?: Maybe<Scalars['String']['output']>;
  showAdvertiserDisclosure?: Maybe<Scalars['Boolean']['output']>;
  showAuthorBox?: Maybe<Scalars['Boolean']['output']>;
  showEditorialDisclaimer?: Maybe<Scalars['Boolean']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  synopsis?: Maybe<Scalars['String']['output']>;
  type?: Maybe<PostTypeEnum>;
};


export type ArticleTitleArgs = {
  format?: InputMaybe<RenderedTextFormatEnum>;
};

/**
 * There is no id, so the name serves as the key within one article. link and tagline may be
 * missing.
 */
export type Author = {
  __typename?: 'Author';
  name: Scalars['String']['output'];
  link?: Maybe<Scalars['String']['output']>;
  tagline?: Maybe<Scalars['String']['output']>;
  avatarUrls?: Maybe<Array<AvatarUrl>>;
};


/**
 * Takes a list of sizes, but the answer has just addresses and doesn't repeat the size. Ask for
 * one size at a time if it matters which address is which.
 */
export type AuthorAvatarUrlsArgs = {
  sizes?: InputMaybe<Array<AvatarSizeEnum>>;
};

export type AvatarUrl = {
  __typename?: 'AvatarUrl';
  url: Scalars['String']['output'];
};

export type MediaItem = {
  __typename?: 'MediaItem';
  sourceUrl?: Maybe<Scalars['String']['output']>;
  mediaDetails?: Maybe<MediaDetails>;
};

/**
 * An object between the image and its sizes, and nullable like them. Reading an address takes ?.
 * on each level and a check of the list.
 */
export type MediaDetails = {
  __typename?: 'MediaDetails';
  /** By name, such as "primary-m". */
  sizes?: Maybe<Array<MediaSize>>;
};


/**
 * Names are plain Strings in lower case with hyphens, such as primary-m, and not the values of
 * MediaItemImageSizeEnum, where the same size is written PRIMARY_M.
 */
export type MediaDetailsSizesArgs = {
  sizes?: InputMaybe<Array<Scalars['String']['input']>>;
};

/**
 * Has an address but no name of the size. Request a single size to be sure what the first entry
 * is.
 */
export type MediaSize = {
  __typename?: 'MediaSize';
  sourceUrl: Scalars['String']['output'];
};

/** A list of products on one theme. */
export type Roundup = PostInterface & PostWithTitleInterface & {
  __typename?: 'Roundup';
  id: Scalars['ID']['output'];
  date?: Maybe<Scalars['DateTime']['output']>;
  link?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  /**
   * The one section that this type offers, nullable like its content. The cards are two levels
   * further down, in categorySections and productCards.
   */
  productCardsSection?: Maybe<RoundupProductCardsSection>;
};


/** A list of products on one theme. */
export type RoundupTitleArgs = {
  /**
   * Same argument as for the other titles: without it the format of the text isn't stated by the
   * query.
   */
  format?: InputMaybe<RenderedTextFormatEnum>;
};

export type RoundupProductCardsSection = {
  __typename?: 'RoundupProductCardsSection';
  categorySections?: Maybe<Array<RoundupCategorySection>>;
};

/**
 * One heading with its cards. A product can appear under several headings, so keys must be unique
 * within the section and not within the page.
 */
export type RoundupCategorySection = {
  __typename?: 'RoundupCategorySection';
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  productCards?: Maybe<Array<RoundupProductCard>>;
};

export type RoundupProductCard = {
  __typename?: 'RoundupProductCard';
  /**
   * Typed by the offer interface, so a roundup can mix banking, card and loan offers. Use
   * __typename to pick the right fragment and skip kinds that the app can't show.
   */
  marketplaceEntity?: Maybe<MarketplaceOfferInterface>;
  /**
   * Drivers chosen for this roundup, apart from the placementDrivers on the offer. The argument
   * driversVariant selects between two sets.
   */
  drivers?: Maybe<Array<EntityPlacementDriver>>;
  /** Certificates of deposit only, like the two that follow. */
  oneYearApyEntity?: Maybe<BankingOfferV2>;
  /**
   * Offers for longer terms next to the one for a year. Each is a full BankingOfferV2 and may be
   * null where a bank doesn't offer that term.
   */
  threeYearApyEntity?: Maybe<BankingOfferV2>;
  fiveYearApyEntity?: Maybe<BankingOfferV2>;
};


/**
 * Belongs to the field drivers. Asking for both variants in one query needs an alias for each, as
 * one field can't have two arguments at once.
 */
export type RoundupProductCardDriversArgs = {
  driversVariant?: InputMaybe<DriversVariationTypeEnum>;
};

/** The page of the best credit cards. */
export type BccPage = {
  __typename?: 'BccPage';
  sections: Array<BccPageSection>;
};

/**
 * identifier is the steady name of the section, so use it for links and keys; both titles are
 * nullable and may be reworded.
 */
export type BccPageSection = {
  __typename?: 'BccPageSection';
  identifier: Scalars['String']['output'];
  /** Which drivers the section's cards show. */
  driversCategory?: Maybe<BccPageSectionDriversEnum>;
  shortTitle?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  /**
   * Not nullable, but may be empty. An empty section should be dropped as a whole along with its
   * heading.
   */
  cards: Array<BccPageCard>;
};

/**
 * Uses the page's card type, so recommendations can be drawn with the same component as the
 * sections. There is no section around them and so no driversCategory to choose the drivers by.
 */
export type UserBestCreditCardRecommendationsResponse = {
  __typename?: 'UserBestCreditCardRecommendationsResponse';
  recommendations: Array<BccPageCard>;
};

/**
 * A post about a card, which wraps the actual offer. id is the post's id; the product's facts are
 * in creditCardOffer, which may be null.
 */
export type BccPageCard = PostInterface & PostWithTitleInterface & {
  __typename?: 'BccPageCard';
  id: Scalars['ID']['output'];
  /**
   * Separate from id and nullable. Don't use one in place of the other when looking for a card.
   */
  cardId?: Maybe<Scalars['ID']['output']>;
  date?: Maybe<Scalars['DateTime']['output']>;
  link?: Maybe<Scalars['String']['output']>;
  slug?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  bottomLine?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  modified?: Maybe<Scalars['DateTime']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  type?: Maybe<PostTypeEnum>;
  creditCardOffer?: Maybe<CreditCardsOfferV2>;
  /**
   * Two sets of drivers on one card. The section's driversCategory decides: CLASSIC leads to this
   * one and REWARDS to rewardsDrivers. A missing category needs a default.
   */
  classicDrivers?: Maybe<Array<EntityPlacementDriver>>;
  rewardsDrivers?: Maybe<Array<EntityPlacementDriver>>;
};


/**
 * The title is the editorial one and may contain markup, depending on format. The offer's own name
 * is in creditCardOffer.name.
 */
export type BccPageCardTitleArgs = {
  format?: InputMaybe<RenderedTextFormatEnum>;
};

/**
 * Each enum is a frozen-in-type constant object plus a type of the same name. as const keeps the
 * literal values, so the type below can be built from them; without it each would widen to string.
 * The object exists at run time and can be listed with Object.values. This list has 55 codes: the
 * 50 states, DC and four territories, AS, GU, PR and VI.
 */
export const StateCodeEnum = {
  Ak: 'AK',
  Al: 'AL',
  Ar: 'AR',
  As: 'AS',
  Az: 'AZ',
  Ca: 'CA',
  Co: 'CO',
  Ct: 'CT',
  Dc: 'DC',
  De: 'DE',
  Fl: 'FL',
  Ga: 'GA',
  Gu: 'GU',
  Hi: 'HI',
  Ia: 'IA',
  Id: 'ID',
  Il: 'IL',
  In: 'IN',
  Ks: 'KS',
  Ky: 'KY',
  La: 'LA',
  Ma: 'MA',
  Md: 'MD',
  Me: 'ME',
  Mi: 'MI',
  Mn: 'MN',
  Mo: 'MO',
  Ms: 'MS',
  Mt: 'MT',
  Nc: 'NC',
  Nd: 'ND',
  Ne: 'NE',
  Nh: 'NH',
  Nj: 'NJ',
  Nm: 'NM',
  Nv: 'NV',
  Ny: 'NY',
  Oh: 'OH',
  Ok: 'OK',
  Or: 'OR',
  Pa: 'PA',
  Pr: 'PR',
  Ri: 'RI',
  Sc: 'SC',
  Sd: 'SD',
  Tn: 'TN',
  Tx: 'TX',
  Ut: 'UT',
  Va: 'VA',
  Vi: 'VI',
  Vt: 'VT',
  Wa: 'WA',
  Wi: 'WI',
  Wv: 'WV',
  Wy: 'WY'
} as const;

/**
 * Builds the union of the object's values: 'AK' | 'AL' and so on, not of its keys. Code may write
 * StateCodeEnum.Ak or the text 'AK', and both are accepted. The pattern is the same for the enums
 * that follow, and each type follows its object without further changes.
 */
export type StateCodeEnum = typeof StateCodeEnum[keyof typeof StateCodeEnum];
/**
 * Names the app that a request or record belongs to. Values are upper case with underscores, as
 * sent to the server, while the keys are for use in code.
 */
export const AppTypeEnum = {
  QuillhavenMobile: 'QUILLHAVEN_MOBILE',
  QuillhavenWeb: 'QUILLHAVEN_WEB',
  Qhadmin: 'QHADMIN'
} as const;

export type AppTypeEnum = typeof AppTypeEnum[keyof typeof AppTypeEnum];
/**
 * A general sort direction. Content searches use ContentSortDirection instead, which has other
 * words, so the two can't be exchanged.
 */
export const OrderDirectionEnum = {
  Asc: 'ASC',
  Desc: 'DESC'
} as const;

export type OrderDirectionEnum = typeof OrderDirectionEnum[keyof typeof OrderDirectionEnum];
/**
 * Names notification switches as values, with more of them than SubscriptionIdentityProfile has
 * fields: 19 against 12. Cash back rewards, product announcements and profile updates, for
 * example, have no boolean there, so a mapping between the two can't be complete.
 */
export const SubscriptionTypeEnum = {
  EmailEnabled: 'EMAIL_ENABLED',
  EmailCashBackRewardsEnabled: 'EMAIL_CASH_BACK_REWARDS_ENABLED',
  EmailCreditMonitoringEnabled: 'EMAIL_CREDIT_MONITORING_ENABLED',
  EmailMarketingEnabled: 'EMAIL_MARKETING_ENABLED',
  EmailPersonalizedContentEnabled: 'EMAIL_PERSONALIZED_CONTENT_ENABLED',
  EmailProductAnnouncementsEnabled: 'EMAIL_PRODUCT_ANNOUNCEMENTS_ENABLED',
  EmailProfileUpdatesEnabled: 'EMAIL_PROFILE_UPDATES_ENABLED',
  EmailProgressUpdatesEnabled: 'EMAIL_PROGRESS_UPDATES_ENABLED',
  EmailSpendingAlertsEnabled: 'EMAIL_SPENDING_ALERTS_ENABLED',
  EmailTransactionalMarketingEnabled: 'EMAIL_TRANSACTIONAL_MARKETING_ENABLED',
  PushEnabled: 'PUSH_ENABLED',
  PushCashBackRewardsEnabled: 'PUSH_CASH_BACK_REWARDS_ENABLED',
  PushCreditMonitoringEnabled: 'PUSH_CREDIT_MONITORING_ENABLED',
  PushMarketingUpdatesEnabled: 'PUSH_MARKETING_UPDATES_ENABLED',
  PushPersonalizedContentEnabled: 'PUSH_PERSONALIZED_CONTENT_ENABLED',
  PushProductAnnouncementsEnabled: 'PUSH_PRODUCT_ANNOUNCEMENTS_ENABLED',
  PushProfileUpdatesEnabled: 'PUSH_PROFILE_UPDATES_ENABLED',
  PushSpendingAlertsEnabled: 'PUSH_SPENDING_ALERTS_ENABLED',
  PushTransactionalMarketingEnabled: 'PUSH_TRANSACTIONAL_MARKETING_ENABLED'
} as const;

export type SubscriptionTypeEnum = typeof SubscriptionTypeEnum[keyof typeof SubscriptionTypeEnum];
/**
 * Areas of the membership that an insight can relate to. The same feature may have another
 * spelling in other enums, so compare just with values from this one.
 */
export const MembershipFeatureEnum = {
  AppLock: 'APP_LOCK',
  AutoValue: 'AUTO_VALUE',
  Bills: 'BILLS',
  Billshark: 'BILLSHARK',
  CardLinkedOffers: 'CARD_LINKED_OFFERS',
  CashFlow: 'CASH_FLOW',
  CreditScore: 'CREDIT_SCORE',
  Debt: 'DEBT',
  EmailNotifications: 'EMAIL_NOTIFICATIONS',
  FinancialAccountAggregation: 'FINANCIAL_ACCOUNT_AGGREGATION',
  HomeEquity: 'HOME_EQUITY',
  HomeValue: 'HOME_VALUE',
  GeolocationBrowser: 'GEOLOCATION_BROWSER',
  GeolocationNative: 'GEOLOCATION_NATIVE',
  Membership: 'MEMBERSHIP',
  MoneyTransfer: 'MONEY_TRANSFER',
  NetWorth: 'NET_WORTH',
  PlayYourCardsRight: 'PLAY_YOUR_CARDS_RIGHT',
  PushNotifications: 'PUSH_NOTIFICATIONS'
} as const;

export type MembershipFeatureEnum = typeof MembershipFeatureEnum[keyof typeof MembershipFeatureEnum];
/**
 * Degraded lies between the two ends: something is there but not in full. A check for ACTIVATED
 * alone would treat such a member like one who never started.
 */
export const MembershipFeatureActivationStatusEnum = {
  Unactivated: 'UNACTIVATED',
  Degraded: 'DEGRADED',
  Blocked: 'BLOCKED',
  Activated: 'ACTIVATED'
} as const;

export type MembershipFeatureActivationStatusEnum = typeof MembershipFeatureActivationStatusEnum[keyof typeof MembershipFeatureActivationStatusEnum];
export const CacheControlScope = {
  Public: 'PUBLIC',
  Private: 'PRIVATE'
} as const;

export type CacheControlScope = typeof CacheControlScope[keyof typeof CacheControlScope];
/**
 * Like StateCodeEnum without AS, GU, PR and VI: 51 codes, the states and DC. Each value here fits
 * the larger enum, but not the other way round, so a code from there has to be checked before it
 * is used here.
 */
export const StateAbbreviationsEnum = {
  Ak: 'AK',
  Al: 'AL',
  Ar: 'AR',
  Az: 'AZ',
  Ca: 'CA',
  Co: 'CO',
  Ct: 'CT',
  Dc: 'DC',
  De: 'DE',
  Fl: 'FL',
  Ga: 'GA',
  Hi: 'HI',
  Ia: 'IA',
  Id: 'ID',
  Il: 'IL',
  In: 'IN',
  Ks: 'KS',
  Ky: 'KY',
  La: 'LA',
  Ma: 'MA',
  Md: 'MD',
  Me: 'ME',
  Mi: 'MI',
  Mn: 'MN',
  Mo: 'MO',
  Ms: 'MS',
  Mt: 'MT',
  Nc: 'NC',
  Nd: 'ND',
  Ne: 'NE',
  Nh: 'NH',
  Nj: 'NJ',
  Nm: 'NM',
  Nv: 'NV',
  Ny: 'NY',
  Oh: 'OH',
  Ok: 'OK',
  Or: 'OR',
  Pa: 'PA',
  Ri: 'RI',
  Sc: 'SC',
  Sd: 'SD',
  Tn: 'TN',
  Tx: 'TX',
  Ut: 'UT',
  Va: 'VA',
  Vt: 'VT',
  Wa: 'WA',
  Wi: 'WI',
  Wv: 'WV',
  Wy: 'WY'
} as const;

export type StateAbbreviationsEnum = typeof StateAbbreviationsEnum[keyof typeof StateAbbreviationsEnum];
/**
 * Four levels with HIGHEST at the top. The values are words, so sorting them as text gives no
 * sensible order; use a table of ranks.
 */
export const CreditFactorImpactLevel = {
  Highest: 'HIGHEST',
  High: 'HIGH',
  Medium: 'MEDIUM',
  Low: 'LOW'
} as const;

export type CreditFactorImpactLevel = typeof CreditFactorImpactLevel[keyof typeof CreditFactorImpactLevel];
/**
 * Has no neutral value, in contrast to the sentiment of insights, which also uses CAUTIONARY where
 * this one has NEGATIVE.
 */
export const CreditFactorSentiment = {
  Negative: 'NEGATIVE',
  Positive: 'POSITIVE'
} as const;

export type CreditFactorSentiment = typeof CreditFactorSentiment[keyof typeof CreditFactorSentiment];
/**
 * Full words, although the name speaks of a symbol. Two other enums describe the same state as
 * Open and Closed and as single letters.
 */
export const CreditFactorTradelineOpenClosedSymbol = {
  Closed: 'CLOSED',
  Open: 'OPEN'
} as const;

export type CreditFactorTradelineOpenClosedSymbol = typeof CreditFactorTradelineOpenClosedSymbol[keyof typeof CreditFactorTradelineOpenClosedSymbol];
/**
 * Status of one month of payments. A number in the value gets an underscore in the key, so
 * LATE_30_DAYS is Late_30Days. UNKNOWN means no information and must not be counted as on time or
 * late.
 */
export const CreditHistoryPayStatusCode = {
  Current: 'CURRENT',
  Unknown: 'UNKNOWN',
  Late_30Days: 'LATE_30_DAYS',
  Late_60Days: 'LATE_60_DAYS',
  Late_90Days: 'LATE_90_DAYS',
  Late_120Days: 'LATE_120_DAYS',
  Late_150Days: 'LATE_150_DAYS',
  PaymentPlan: 'PAYMENT_PLAN',
  Repossession: 'REPOSSESSION',
  CollectionChargeoff: 'COLLECTION_CHARGEOFF'
} as const;

export type CreditHistoryPayStatusCode = typeof CreditHistoryPayStatusCode[keyof typeof CreditHistoryPayStatusCode];
export const CreditScoreHistoryIntervalEnum = {
  All: 'ALL',
  Month: 'MONTH',
  Week: 'WEEK'
} as const;

export type CreditScoreHistoryIntervalEnum = typeof CreditScoreHistoryIntervalEnum[keyof typeof CreditScoreHistoryIntervalEnum];
/**
 * The order of the entries is not the order of quality. For a scale, arrange them as POOR,
 * AVERAGE, GOOD, EXCELLENT yourself.
 */
export const TuVantageScore3Buckets = {
  Excellent: 'EXCELLENT',
  Average: 'AVERAGE',
  Good: 'GOOD',
  Poor: 'POOR'
} as const;

export type TuVantageScore3Buckets = typeof TuVantageScore3Buckets[keyof typeof TuVantageScore3Buckets];
/**
 * Size and direction of a change in one value. No change is written NO_CHANGE here and NOCHANGE in
 * the enum for directions, so a shared comparison would miss one of them.
 */
export const TuVantageScore3DeltaBuckets = {
  SmallIncrease: 'SMALL_INCREASE',
  LargeIncrease: 'LARGE_INCREASE',
  SmallDecrease: 'SMALL_DECREASE',
  LargeDecrease: 'LARGE_DECREASE',
  NoChange: 'NO_CHANGE'
} as const;

export type TuVantageScore3DeltaBuckets = typeof TuVantageScore3DeltaBuckets[keyof typeof TuVantageScore3DeltaBuckets];
export const TuVantageScore3ChangeDirections = {
  Increase: 'INCREASE',
  Nochange: 'NOCHANGE',
  Decrease: 'DECREASE'
} as const;

export type TuVantageScore3ChangeDirections = typeof TuVantageScore3ChangeDirections[keyof typeof TuVantageScore3ChangeDirections];
/**
 * Three steps for single figures such as utilization. FAIR stands where the score buckets have
 * AVERAGE, and there is no EXCELLENT.
 */
export const TuCreditFactorBucket = {
  Poor: 'POOR',
  Fair: 'FAIR',
  Good: 'GOOD'
} as const;

export type TuCreditFactorBucket = typeof TuCreditFactorBucket[keyof typeof TuCreditFactorBucket];
/**
 * Mixed case values, as the raw tradeline has them. Lower or upper case texts don't match without
 * conversion.
 */
export const TuTradelineOpenClosed = {
  Open: 'Open',
  Closed: 'Closed'
} as const;

export type TuTradelineOpenClosed = typeof TuTradelineOpenClosed[keyof typeof TuTradelineOpenClosed];
export const TuTradelineOpenClosedSymbol = {
  O: 'O',
  C: 'C'
} as const;

export type TuTradelineOpenClosedSymbol = typeof TuTradelineOpenClosedSymbol[keyof typeof TuTradelineOpenClosedSymbol];
/**
 * Deactivated and inactive are two values, so a test for one leaves out the other. A profile that
 * has passed the questions can be AUTHENTICATED without being ACTIVE yet.
 */
export const CreditProfileAuthStatus = {
  Active: 'ACTIVE',
  Authenticated: 'AUTHENTICATED',
  Blocked: 'BLOCKED',
  Deactivated: 'DEACTIVATED',
  Inactive: 'INACTIVE',
  Pending: 'PENDING'
} as const;

export type CreditProfileAuthStatus = typeof CreditProfileAuthStatus[keyof typeof CreditProfileAuthStatus];
/**
 * Reasons for a thin file. DUPLICATE and FAIL_VERIFICATION are about the person's identity and not
 * about a lack of credit history, so one message for all four would mislead.
 */
export const CreditProfileAuthThinFileReason = {
  Duplicate: 'DUPLICATE',
  NoData: 'NO_DATA',
  FailVerification: 'FAIL_VERIFICATION',
  Other: 'OTHER'
} as const;

export type CreditProfileAuthThinFileReason = typeof CreditProfileAuthThinFileReason[keyof typeof CreditProfileAuthThinFileReason];
/**
 * Why there is no score. THIN_FILE can be refined by the enum above, while RATE_LIMITED is a
 * matter of waiting and not of the member's data.
 */
export const CreditScoreBlockedReasonEnum = {
  Deceased: 'DECEASED',
  DuplicateEmail: 'DUPLICATE_EMAIL',
  NotEnoughData: 'NOT_ENOUGH_DATA',
  RateLimited: 'RATE_LIMITED',
  ThinFile: 'THIN_FILE'
} as const;

export type CreditScoreBlockedReasonEnum = typeof CreditScoreBlockedReasonEnum[keyof typeof CreditScoreBlockedReasonEnum];
/**
 * Values in mixed case that don't follow from the key by a simple rule: BlockedTu is 'BlockedTU'.
 * Use the constants and don't build the text.
 */
export const DebtActivationState = {
  Unknown: 'Unknown',
  Unactivated: 'Unactivated',
  Activated: 'Activated',
  BlockedTu: 'BlockedTU',
  BlockedDti: 'BlockedDTI',
  BlockedNoDebtTradelines: 'BlockedNoDebtTradelines'
} as const;

export type DebtActivationState = typeof DebtActivationState[keyof typeof DebtActivationState];
/**
 * Lower case with underscores, unlike the upper case account types. credit_card here and
 * CREDIT_CARD there need a conversion before they can be compared.
 */
export const DebtTypes = {
  CreditCard: 'credit_card',
  AutoLoan: 'auto_loan',
  PersonalLoan: 'personal_loan',
  StudentLoan: 'student_loan',
  Deferred: 'deferred'
} as const;

export type DebtTypes = typeof DebtTypes[keyof typeof DebtTypes];
/**
 * Where data comes from: aggregators, a source of home values, or the member, who is marked by
 * USER. An institution's aggregatorType writes the same aggregators in lower case.
 */
export const FinancialDataSource = {
  Quillhaven: 'QUILLHAVEN',
  Plaid: 'PLAID',
  Qa: 'QA',
  Redfin: 'REDFIN',
  User: 'USER',
  Yodlee: 'YODLEE'
} as const;

export type FinancialDataSource = typeof FinancialDataSource[keyof typeof FinancialDataSource];
/**
 * 'NULL' is a text and passes a check for null or undefined. Test for it by name, or a portal
 * without a state will be treated as if it had one.
 */
export const FinancialPortalAuthState = {
  Authenticated: 'AUTHENTICATED',
  Error: 'ERROR',
  Init: 'INIT',
  Null: 'NULL',
  UserActionRequired: 'USER_ACTION_REQUIRED'
} as const;

export type FinancialPortalAuthState = typeof FinancialPortalAuthState[keyof typeof FinancialPortalAuthState];
/**
 * PARTIAL_DATA_RETRIEVED means that something can be shown already but isn't complete. 'NULL' is a
 * text here too.
 */
export const FinancialPortalProductState = {
  DataRetrieved: 'DATA_RETRIEVED',
  Null: 'NULL',
  PartialDataRetrieved: 'PARTIAL_DATA_RETRIEVED',
  RetrievalFailed: 'RETRIEVAL_FAILED',
  RetrievalInProgress: 'RETRIEVAL_IN_PROGRESS'
} as const;

export type FinancialPortalProductState = typeof FinancialPortalProductState[keyof typeof FinancialPortalProductState];
/**
 * Codes that call for different reactions: wrong credentials and a required login are for the
 * member to solve, an institution that is down calls for waiting, and an unsupported product can't
 * be solved at all. Keep a default branch, as OTHER_ERROR and INTERNAL_ERROR say little.
 */
export const FinancialPortalErrorMessage = {
  DataNotReady: 'DATA_NOT_READY',
  DataRetrievalFailed: 'DATA_RETRIEVAL_FAILED',
  InstitutionDown: 'INSTITUTION_DOWN',
  InstitutionNotSupported: 'INSTITUTION_NOT_SUPPORTED',
  InstitutionRequiresUserAction: 'INSTITUTION_REQUIRES_USER_ACTION',
  InternalError: 'INTERNAL_ERROR',
  InvalidCredentials: 'INVALID_CREDENTIALS',
  InvalidMfa: 'INVALID_MFA',
  InvalidMicrodepositAmount: 'INVALID_MICRODEPOSIT_AMOUNT',
  LoginRequired: 'LOGIN_REQUIRED',
  MfaNotSupported: 'MFA_NOT_SUPPORTED',
  MfaRequired: 'MFA_REQUIRED',
  NoDataOrAccount: 'NO_DATA_OR_ACCOUNT',
  NoEligibleAccounts: 'NO_ELIGIBLE_ACCOUNTS',
  NoInvestmentAccounts: 'NO_INVESTMENT_ACCOUNTS',
  NoLiabilityAccounts: 'NO_LIABILITY_ACCOUNTS',
  NoPropertyValue: 'NO_PROPERTY_VALUE',
  OtherError: 'OTHER_ERROR',
  PortalBlocked: 'PORTAL_BLOCKED',
  PortalLocked: 'PORTAL_LOCKED',
  ProductNotSupported: 'PRODUCT_NOT_SUPPORTED',
  TooManyVerificationAttempts: 'TOO_MANY_VERIFICATION_ATTEMPTS'
} as const;

export type FinancialPortalErrorMessage = typeof FinancialPortalErrorMessage[keyof typeof FinancialPortalErrorMessage];
/**
 * What to offer the member for a connection. FIX and LEGACY_FIX are separate ways to repair, and
 * MIGRATE has a target already while SEARCH_TO_MIGRATE first needs an institution to be chosen.
 */
export const FinancialPortalPrimaryClientAction = {
  Fix: 'FIX',
  GoToSite: 'GO_TO_SITE',
  Migrate: 'MIGRATE',
  Refresh: 'REFRESH',
  SearchToMigrate: 'SEARCH_TO_MIGRATE',
  TryOtherInstitution: 'TRY_OTHER_INSTITUTION',
  Unlink: 'UNLINK',
  UserConfirmation: 'USER_CONFIRMATION',
  LegacyFix: 'LEGACY_FIX'
} as const;

export type FinancialPortalPrimaryClientAction = typeof FinancialPortalPrimaryClientAction[keyof typeof FinancialPortalPrimaryClientAction];
/**
 * Lower case, in contrast to FinancialDataSource. UNKNOWN has no counterpart there, so a
 * conversion by toUpperCase needs a check of the result.
 */
export const MarketplaceAggregatorType = {
  Plaid: 'plaid',
  Yodlee: 'yodlee',
  Unknown: 'unknown'
} as const;

export type MarketplaceAggregatorType = typeof MarketplaceAggregatorType[keyof typeof MarketplaceAggregatorType];
export const AccountAggregationInstitutionDisplayStatus = {
  Active: 'ACTIVE',
  Inactive: 'INACTIVE',
  Unavailable: 'UNAVAILABLE'
} as const;

export type AccountAggregationInstitutionDisplayStatus = typeof AccountAggregationInstitutionDisplayStatus[keyof typeof AccountAggregationInstitutionDisplayStatus];
/**
 * Kinds of product to search institutions for. Four of the values also exist in
 * MarketplaceProductTypeEnum; INVESTMENT_ACCOUNTS and STUDENT_LOANS don't.
 */
export const AccountAggregationProductType = {
  Banking: 'BANKING',
  CreditCards: 'CREDIT_CARDS',
  InvestmentAccounts: 'INVESTMENT_ACCOUNTS',
  Mortgages: 'MORTGAGES',
  PersonalLoans: 'PERSONAL_LOANS',
  StudentLoans: 'STUDENT_LOANS'
} as const;

export type AccountAggregationProductType = typeof AccountAggregationProductType[keyof typeof AccountAggregationProductType];
/**
 * Decides which opportunities may be offered. NONE should hide the whole section, even if a list
 * has entries.
 */
export const AccountLinkingOpportunityEligibilityEnum = {
  All: 'ALL',
  CcsAndLoans: 'CCS_AND_LOANS',
  None: 'NONE'
} as const;

export type AccountLinkingOpportunityEligibilityEnum = typeof AccountLinkingOpportunityEligibilityEnum[keyof typeof AccountLinkingOpportunityEligibilityEnum];
export const InstitutionCountryCode = {
  Ca: 'CA',
  Us: 'US'
} as const;

export type InstitutionCountryCode = typeof InstitutionCountryCode[keyof typeof InstitutionCountryCode];
export const PlaidInstitutionHealthStatus = {
  Degraded: 'DEGRADED',
  Down: 'DOWN',
  Healthy: 'HEALTHY'
} as const;

export type PlaidInstitutionHealthStatus = typeof PlaidInstitutionHealthStatus[keyof typeof PlaidInstitutionHealthStatus];
/**
 * What can be reported while the member links an institution. Just AUTHENTICATION_SUCCESS creates
 * a connection; FLOW_CLOSED and EXIT are different events and don't stand for success.
 */
export const ProxyEventType = {
  AuthenticationSuccess: 'AUTHENTICATION_SUCCESS',
  SourceEvent: 'SOURCE_EVENT',
  ResetLogin: 'RESET_LOGIN',
  FlowOpened: 'FLOW_OPENED',
  FlowClosed: 'FLOW_CLOSED',
  InstitutionSearched: 'INSTITUTION_SEARCHED',
  Exit: 'EXIT'
} as const;

export type ProxyEventType = typeof ProxyEventType[keyof typeof ProxyEventType];
/**
 * Broad kinds of account. BANK and INSURANCE have no subtype of the same name, so a subtype can't
 * be compared with this enum.
 */
export const FinancialAccountType = {
  Bank: 'BANK',
  Bill: 'BILL',
  CreditCard: 'CREDIT_CARD',
  Insurance: 'INSURANCE',
  Investment: 'INVESTMENT',
  Loan: 'LOAN',
  Other: 'OTHER',
  RealEstate: 'REAL_ESTATE',
  Reward: 'REWARD',
  Stuff: 'STUFF',
  Vehicle: 'VEHICLE'
} as const;

export type FinancialAccountType = typeof FinancialAccountType[keyof typeof FinancialAccountType];
/**
 * Finer than the type: BANK is split into CHECKING and SAVINGS, and RETIREMENT stands beside
 * INVESTMENT. INVALID is a real value that may arrive, so a switch should handle it and not fail.
 */
export const FinancialAccountSubtype = {
  Bill: 'BILL',
  Checking: 'CHECKING',
  CreditCard: 'CREDIT_CARD',
  Invalid: 'INVALID',
  Investment: 'INVESTMENT',
  Loan: 'LOAN',
  Other: 'OTHER',
  RealEstate: 'REAL_ESTATE',
  Retirement: 'RETIREMENT',
  Reward: 'REWARD',
  Savings: 'SAVINGS',
  Stuff: 'STUFF',
  Vehicle: 'VEHICLE'
} as const;

export type FinancialAccountSubtype = typeof FinancialAccountSubtype[keyof typeof FinancialAccountSubtype];
/**
 * Same two values as MarketplaceStatusEnum. TypeScript compares the texts, so it would accept one
 * in place of the other.
 */
export const FinancialAccountStatus = {
  Active: 'ACTIVE',
  Inactive: 'INACTIVE'
} as const;

export type FinancialAccountStatus = typeof FinancialAccountStatus[keyof typeof FinancialAccountStatus];
/**
 * The direction of a transaction, needed because its amount has no sign. CREDIT here has nothing
 * to do with credit cards.
 */
export const FinancialTransactionType = {
  Credit: 'CREDIT',
  Debit: 'DEBIT'
} as const;

export type FinancialTransactionType = typeof FinancialTransactionType[keyof typeof FinancialTransactionType];
/**
 * INCOME and TRANSFERS are categories like the others, so a sum over all categories is no sum of
 * spending. Filters by Strings also accept older names that aren't in this list.
 */
export const FinancialTransactionCategory = {
  Entertainment: 'ENTERTAINMENT',
  Fees: 'FEES',
  Groceries: 'GROCERIES',
  Health: 'HEALTH',
  Housing: 'HOUSING',
  Income: 'INCOME',
  Other: 'OTHER',
  Restaurants: 'RESTAURANTS',
  Shopping: 'SHOPPING',
  Transfers: 'TRANSFERS',
  Transport: 'TRANSPORT',
  Travel: 'TRAVEL',
  Utilities: 'UTILITIES'
} as const;

export type FinancialTransactionCategory = typeof FinancialTransactionCategory[keyof typeof FinancialTransactionCategory];
/**
 * Finer marks than the categories; a filter takes them as plain Strings in includeTags. TAX_REFUND
 * and REFUND are separate tags, so including one doesn't include the other.
 */
export const FinancialTransactionTag = {
  AccountFee: 'ACCOUNT_FEE',
  AccountFeeAnnual: 'ACCOUNT_FEE_ANNUAL',
  BankFeeAtm: 'BANK_FEE_ATM',
  BankFeeOverdraft: 'BANK_FEE_OVERDRAFT',
  CashWithdrawal: 'CASH_WITHDRAWAL',
  CheckPayment: 'CHECK_PAYMENT',
  Deposit: 'DEPOSIT',
  Education: 'EDUCATION',
  InvestmentIncome: 'INVESTMENT_INCOME',
  PayrollDeposit: 'PAYROLL_DEPOSIT',
  RebalanceTransfer: 'REBALANCE_TRANSFER',
  Refund: 'REFUND',
  RentPayment: 'RENT_PAYMENT',
  TaxRefund: 'TAX_REFUND'
} as const;

export type FinancialTransactionTag = typeof FinancialTransactionTag[keyof typeof FinancialTransactionTag];
/**
 * One value says yes and the rest give a reason against. Treat UNKNOWN as not eligible: a test for
 * the absence of a reason would let it through.
 */
export const MoneyTransferAccountEligibilityStatusEnum = {
  Eligible: 'ELIGIBLE',
  AccountDetailsUnavailable: 'ACCOUNT_DETAILS_UNAVAILABLE',
  AccountNotVerified: 'ACCOUNT_NOT_VERIFIED',
  InsufficientIavData: 'INSUFFICIENT_IAV_DATA',
  AccountNameNotMatching: 'ACCOUNT_NAME_NOT_MATCHING',
  Unknown: 'UNKNOWN',
  UnsupportedAccountType: 'UNSUPPORTED_ACCOUNT_TYPE',
  UnsupportedMoneyMarketAccount: 'UNSUPPORTED_MONEY_MARKET_ACCOUNT'
} as const;

export type MoneyTransferAccountEligibilityStatusEnum = typeof MoneyTransferAccountEligibilityStatusEnum[keyof typeof MoneyTransferAccountEligibilityStatusEnum];
/**
 * Both values also exist as account subtypes, so they fit where a FinancialAccountSubtype is
 * expected. The reverse needs a check, since money market or retirement accounts don't qualify.
 */
export const MoneyTransferFinancialAccountTypeEnum = {
  Checking: 'CHECKING',
  Savings: 'SAVINGS'
} as const;

export type MoneyTransferFinancialAccountTypeEnum = typeof MoneyTransferFinancialAccountTypeEnum[keyof typeof MoneyTransferFinancialAccountTypeEnum];
/**
 * ACCOUNT_READY is the state in which transfers can be made; the others say what is missing.
 * Compare with it directly instead of excluding states one by one, so that new values stay
 * excluded.
 */
export const MoneyTransferAccountStatusEnum = {
  AccountAchUnverified: 'ACCOUNT_ACH_UNVERIFIED',
  AccountInactive: 'ACCOUNT_INACTIVE',
  AccountNameMatchFailed: 'ACCOUNT_NAME_MATCH_FAILED',
  AccountNotInAchSystem: 'ACCOUNT_NOT_IN_ACH_SYSTEM',
  AccountReady: 'ACCOUNT_READY',
  AccountRemovedInAch: 'ACCOUNT_REMOVED_IN_ACH',
  AccountUninitialized: 'ACCOUNT_UNINITIALIZED',
  AccountUnlinked: 'ACCOUNT_UNLINKED',
  Unknown: 'UNKNOWN'
} as const;

export type MoneyTransferAccountStatusEnum = typeof MoneyTransferAccountStatusEnum[keyof typeof MoneyTransferAccountStatusEnum];
/**
 * Two values say that a cancellation was started and by whom, and CANCELLED is the end of it. A
 * transfer in one of the first two is not finished yet.
 */
export const MoneyTransferTransferStatusEnum = {
  Created: 'CREATED',
  Cancelled: 'CANCELLED',
  CancelInitiatedBySecurity: 'CANCEL_INITIATED_BY_SECURITY',
  CancelInitiatedByUser: 'CANCEL_INITIATED_BY_USER',
  Completed: 'COMPLETED',
  Failed: 'FAILED',
  FailedDuringActivation: 'FAILED_DURING_ACTIVATION',
  MockTransfer: 'MOCK_TRANSFER',
  Pending: 'PENDING',
  PendingBalanceCheck: 'PENDING_BALANCE_CHECK',
  Uninitialized: 'UNINITIALIZED'
} as const;

export type MoneyTransferTransferStatusEnum = typeof MoneyTransferTransferStatusEnum[keyof typeof MoneyTransferTransferStatusEnum];
export const MoneyTransferTransferTypeEnum = {
  NextDay: 'NEXT_DAY',
  Standard: 'STANDARD'
} as const;

export type MoneyTransferTransferTypeEnum = typeof MoneyTransferTransferTypeEnum[keyof typeof MoneyTransferTransferTypeEnum];
/**
 * States of the person rather than of an account, so both this and the account status have to
 * allow a transfer.
 */
export const MoneyTransferUserStatus = {
  Unknown: 'UNKNOWN',
  UserAchDisabled: 'USER_ACH_DISABLED',
  UserAchEnabled: 'USER_ACH_ENABLED',
  UserAchKba: 'USER_ACH_KBA',
  UserAchRetryWithFullSsn: 'USER_ACH_RETRY_WITH_FULL_SSN',
  UserInactive: 'USER_INACTIVE',
  UserNotInAchSystem: 'USER_NOT_IN_ACH_SYSTEM',
  UserReady: 'USER_READY',
  UserUninitialized: 'USER_UNINITIALIZED'
} as const;

export type MoneyTransferUserStatus = typeof MoneyTransferUserStatus[keyof typeof MoneyTransferUserStatus];
/**
 * A fixed name by which the account for entries by hand can be recognised. An account that the
 * member named differently isn't affected.
 */
export const FinancialAccountAccountNames = {
  QhManualTransactionAccount: 'QH_MANUAL_TRANSACTION_ACCOUNT'
} as const;

export type FinancialAccountAccountNames = typeof FinancialAccountAccountNames[keyof typeof FinancialAccountAccountNames];
/**
 * The aggregator's own broad kinds. DEPOSITORY and CREDIT have no equal in FinancialAccountType,
 * so a translation is needed.
 */
export const PlaidAccountType = {
  Credit: 'CREDIT',
  Depository: 'DEPOSITORY',
  Investment: 'INVESTMENT',
  Loan: 'LOAN',
  Other: 'OTHER'
} as const;

export type PlaidAccountType = typeof PlaidAccountType[keyof typeof PlaidAccountType];
/**
 * Two of the three values are pending, and they differ in who has to act. There is no value for an
 * account that needs no verification.
 */
export const PlaidVerificationStatus = {
  ManuallyVerified: 'MANUALLY_VERIFIED',
  PendingAutomaticVerification: 'PENDING_AUTOMATIC_VERIFICATION',
  PendingManualVerification: 'PENDING_MANUAL_VERIFICATION'
} as const;

export type PlaidVerificationStatus = typeof PlaidVerificationStatus[keyof typeof PlaidVerificationStatus];
export const UserFinancialTransactionRuleType = {
  Category: 'CATEGORY',
  Hide: 'HIDE',
  Tag: 'TAG'
} as const;

export type UserFinancialTransactionRuleType = typeof UserFinancialTransactionRuleType[keyof typeof UserFinancialTransactionRuleType];
/**
 * Chooses the series of the net worth history. Filters other than TOTAL give a part of the net
 * worth, and for CREDIT_CARDS and LOANS that part is debt, so a rise there is no good news.
 */
export const NetWorthHistoryFiltersEnum = {
  Total: 'TOTAL',
  Cash: 'CASH',
  Investments: 'INVESTMENTS',
  Property: 'PROPERTY',
  CreditCards: 'CREDIT_CARDS',
  Loans: 'LOANS'
} as const;

export type NetWorthHistoryFiltersEnum = typeof NetWorthHistoryFiltersEnum[keyof typeof NetWorthHistoryFiltersEnum];
/**
 * The kinds that can be added by hand or by a source. In the sums they appear as home, auto and
 * personal property values.
 */
export const NetWorthRealAssetTypeEnum = {
  Home: 'HOME',
  Auto: 'AUTO',
  PersonalProperty: 'PERSONAL_PROPERTY'
} as const;

export type NetWorthRealAssetTypeEnum = typeof NetWorthRealAssetTypeEnum[keyof typeof NetWorthRealAssetTypeEnum];
/**
 * A single source so far. It is still a required part of a property's identity, so pass on the
 * value received instead of writing a constant.
 */
export const NetWorthHomeValueResultSourceEnum = {
  Redfin: 'REDFIN'
} as const;

export type NetWorthHomeValueResultSourceEnum = typeof NetWorthHomeValueResultSourceEnum[keyof typeof NetWorthHomeValueResultSourceEnum];
/**
 * Discriminates the answers to an address lookup: RESULT has the home with a value, POSSIBILITY a
 * list of homes to choose from.
 */
export const NetWorthHomeValueResultTypeEnum = {
  Result: 'RESULT',
  Possibility: 'POSSIBILITY'
} as const;

export type NetWorthHomeValueResultTypeEnum = typeof NetWorthHomeValueResultTypeEnum[keyof typeof NetWorthHomeValueResultTypeEnum];
/**
 * Values in mixed case equal to the keys. The names separate a retry from a fatal error and wrong
 * input from no result, so the app can decide whether to offer another try or another address.
 */
export const NetWorthHomeValueResultResponseErrorTypeEnum = {
  HomeSourceApiRetryError: 'HomeSourceApiRetryError',
  HomeSourceApiInputError: 'HomeSourceApiInputError',
  HomeSourceApiNoResultError: 'HomeSourceApiNoResultError',
  HomeSourceApiFatalError: 'HomeSourceApiFatalError',
  InvalidInputError: 'InvalidInputError',
  HomeSourceApiServiceError: 'HomeSourceApiServiceError',
  HomeAlreadyExistsError: 'HomeAlreadyExistsError',
  HomeSourceApiMultipleResultsError: 'HomeSourceApiMultipleResultsError'
} as const;

export type NetWorthHomeValueResultResponseErrorTypeEnum = typeof NetWorthHomeValueResultResponseErrorTypeEnum[keyof typeof NetWorthHomeValueResultResponseErrorTypeEnum];
/**
 * Each value is also a FinancialAccountSubtype, so an account's subtype can be compared with it
 * directly.
 */
export const NetWorthContributionFinancialAccountType = {
  Checking: 'CHECKING',
  Investment: 'INVESTMENT',
  Retirement: 'RETIREMENT',
  Savings: 'SAVINGS'
} as const;

export type NetWorthContributionFinancialAccountType = typeof NetWorthContributionFinancialAccountType[keyof typeof NetWorthContributionFinancialAccountType];
/**
 * Just COMPLETED and PENDING belong in a contribution sum. FAILED and CANCELLED entries keep their
 * amount, so filter before adding.
 */
export const NetWorthContributionStatus = {
  Cancelled: 'CANCELLED',
  Completed: 'COMPLETED',
  Failed: 'FAILED',
  Pending: 'PENDING'
} as const;

export type NetWorthContributionStatus = typeof NetWorthContributionStatus[keyof typeof NetWorthContributionStatus];
/**
 * REBALANCE moves money between the member's own accounts, whereas a DEPOSIT brings in new money.
 * INVALID may arrive and needs a branch.
 */
export const NetWorthContributionType = {
  Contribution: 'CONTRIBUTION',
  Deposit: 'DEPOSIT',
  Invalid: 'INVALID',
  Rebalance: 'REBALANCE'
} as const;

export type NetWorthContributionType = typeof NetWorthContributionType[keyof typeof NetWorthContributionType];
export const NetWorthRecommendationCategory = {
  All: 'ALL',
  BigPictureMoves: 'BIG_PICTURE_MOVES',
  Iao: 'IAO',
  QuickWins: 'QUICK_WINS'
} as const;

export type NetWorthRecommendationCategory = typeof NetWorthRecommendationCategory[keyof typeof NetWorthRecommendationCategory];
/**
 * NEW and IN_PROGRESS are open, the other two are closed. DISMISSED was closed by the member
 * without acting and shouldn't count as done.
 */
export const NetWorthRecommendationStatus = {
  Completed: 'COMPLETED',
  Dismissed: 'DISMISSED',
  InProgress: 'IN_PROGRESS',
  New: 'NEW'
} as const;

export type NetWorthRecommendationStatus = typeof NetWorthRecommendationStatus[keyof typeof NetWorthRecommendationStatus];
/**
 * The kind of advice, which also decides how the JSON in details has to be read. New kinds can be
 * added, so skip what isn't known.
 */
export const NetWorthRecommendationType = {
  CheckingToSavings: 'CHECKING_TO_SAVINGS',
  IntegratedAccountOpening: 'INTEGRATED_ACCOUNT_OPENING',
  LeftoverIncome: 'LEFTOVER_INCOME',
  NewDeposit: 'NEW_DEPOSIT',
  Refund: 'REFUND',
  SavingsToInvestment: 'SAVINGS_TO_INVESTMENT'
} as const;

export type NetWorthRecommendationType = typeof NetWorthRecommendationType[keyof typeof NetWorthRecommendationType];
/**
 * Wider than HomeOwnershipMortgageLoanType, whose four values are all in here. Passing one from
 * there to here compiles; the reverse needs a check.
 */
export const MortgagesOfferV2LoanTypeEnum = {
  Cashout: 'CASHOUT',
  Conventional: 'CONVENTIONAL',
  Fha: 'FHA',
  Hel: 'HEL',
  Heloc: 'HELOC',
  Jumbo: 'JUMBO',
  Usda: 'USDA',
  Va: 'VA'
} as const;

export type MortgagesOfferV2LoanTypeEnum = typeof MortgagesOfferV2LoanTypeEnum[keyof typeof MortgagesOfferV2LoanTypeEnum];
export const MortgagesProductV2TypeEnum = {
  HomeEquity: 'HOME_EQUITY',
  Purchase: 'PURCHASE',
  Refinance: 'REFINANCE'
} as const;

export type MortgagesProductV2TypeEnum = typeof MortgagesProductV2TypeEnum[keyof typeof MortgagesProductV2TypeEnum];
/**
 * Each value exists in PrequalEmploymentTypeEnum too, which also knows MILITARY, RETIRED and
 * OTHER. A form shared by both has to leave those out for mortgages.
 */
export const MortgageEmploymentTypeEnum = {
  FullTime: 'FULL_TIME',
  PartTime: 'PART_TIME',
  SelfEmployed: 'SELF_EMPLOYED',
  Unemployed: 'UNEMPLOYED'
} as const;

export type MortgageEmploymentTypeEnum = typeof MortgageEmploymentTypeEnum[keyof typeof MortgageEmploymentTypeEnum];
/**
 * Lower case, unlike MortgagesProductV2TypeEnum with PURCHASE and REFINANCE. The two look alike in
 * code through their keys, but the texts differ.
 */
export const MortgageLoanPurposeEnum = {
  Purchase: 'purchase',
  Refinance: 'refinance'
} as const;

export type MortgageLoanPurposeEnum = typeof MortgageLoanPurposeEnum[keyof typeof MortgageLoanPurposeEnum];
export const MortgagePropertyPurposeEnum = {
  Primary: 'PRIMARY',
  Secondary: 'SECONDARY',
  Investment: 'INVESTMENT'
} as const;

export type MortgagePropertyPurposeEnum = typeof MortgagePropertyPurposeEnum[keyof typeof MortgagePropertyPurposeEnum];
/**
 * Terms and rate types in one value. The first four are fixed for the whole term; the ARM values
 * name the fixed years first, so FIVE_ONE_ARM is fixed for five years and then adjusts each year.
 */
export const HomeOwnershipMortgageLoanProgram = {
  ThirtyYearFixed: 'THIRTY_YEAR_FIXED',
  TwentyYearFixed: 'TWENTY_YEAR_FIXED',
  FifteenYearFixed: 'FIFTEEN_YEAR_FIXED',
  TenYearFixed: 'TEN_YEAR_FIXED',
  SevenOneArm: 'SEVEN_ONE_ARM',
  FiveOneArm: 'FIVE_ONE_ARM',
  ThreeOneArm: 'THREE_ONE_ARM'
} as const;

export type HomeOwnershipMortgageLoanProgram = typeof HomeOwnershipMortgageLoanProgram[keyof typeof HomeOwnershipMortgageLoanProgram];
export const HomeOwnershipMortgageLoanType = {
  Conventional: 'CONVENTIONAL',
  Fha: 'FHA',
  Va: 'VA',
  Usda: 'USDA'
} as const;

export type HomeOwnershipMortgageLoanType = typeof HomeOwnershipMortgageLoanType[keyof typeof HomeOwnershipMortgageLoanType];
/**
 * Whether an offer is still on the market. An inactive one may still be returned by id, for a card
 * that a member already has, so check this before showing an apply button.
 */
export const MarketplaceStatusEnum = {
  Active: 'ACTIVE',
  Inactive: 'INACTIVE'
} as const;

export type MarketplaceStatusEnum = typeof MarketplaceStatusEnum[keyof typeof MarketplaceStatusEnum];
export const MarketplaceEntityTypeEnum = {
  Default: 'DEFAULT',
  Institutions: 'INSTITUTIONS',
  Offers: 'OFFERS',
  Products: 'PRODUCTS'
} as const;

export type MarketplaceEntityTypeEnum = typeof MarketplaceEntityTypeEnum[keyof typeof MarketplaceEntityTypeEnum];
/**
 * Product area of a marketplace entity. DEFAULT is a value of its own and may arrive, so it needs
 * a branch and shouldn't be mistaken for a missing type.
 */
export const MarketplaceProductTypeEnum = {
  AutoLoans: 'AUTO_LOANS',
  Banking: 'BANKING',
  CreditCards: 'CREDIT_CARDS',
  Default: 'DEFAULT',
  EducationLoans: 'EDUCATION_LOANS',
  Expansion: 'EXPANSION',
  FirstTimeHomeBuyerPrograms: 'FIRST_TIME_HOME_BUYER_PROGRAMS',
  Insurance: 'INSURANCE',
  Investing: 'INVESTING',
  Mortgages: 'MORTGAGES',
  Moving: 'MOVING',
  PersonalLoans: 'PERSONAL_LOANS',
  SmallMediumBusinessLoans: 'SMALL_MEDIUM_BUSINESS_LOANS',
  Software: 'SOFTWARE',
  Taxes: 'TAXES',
  Utilities: 'UTILITIES'
} as const;

export type MarketplaceProductTypeEnum = typeof MarketplaceProductTypeEnum[keyof typeof MarketplaceProductTypeEnum];
/**
 * Decides the wording and the handling of the button. READ_REVIEW leads to an article, so tracking
 * it as an application would be wrong.
 */
export const EntityPlacementCtaTypeEnum = {
  ApplyNow: 'APPLY_NOW',
  Prequal: 'PREQUAL',
  ReadReview: 'READ_REVIEW'
} as const;

export type EntityPlacementCtaTypeEnum = typeof EntityPlacementCtaTypeEnum[keyof typeof EntityPlacementCtaTypeEnum];
/**
 * Selects which set of drivers a roundup card gives. It is sent as an argument and doesn't come
 * back with the answer.
 */
export const DriversVariationTypeEnum = {
  DefaultDrivers: 'DEFAULT_DRIVERS',
  NativeDrivers: 'NATIVE_DRIVERS'
} as const;

export type DriversVariationTypeEnum = typeof DriversVariationTypeEnum[keyof typeof DriversVariationTypeEnum];
/**
 * Pairs with the two lists on a card: CLASSIC with classicDrivers, REWARDS with rewardsDrivers.
 */
export const BccPageSectionDriversEnum = {
  Classic: 'CLASSIC',
  Rewards: 'REWARDS'
} as const;

export type BccPageSectionDriversEnum = typeof BccPageSectionDriversEnum[keyof typeof BccPageSectionDriversEnum];
export const ReviewSectionTypeEnum = {
  BankExperience: 'BANK_EXPERIENCE',
  Default: 'DEFAULT',
  MarketplaceEntity: 'MARKETPLACE_ENTITY',
  OverdraftFee: 'OVERDRAFT_FEE'
} as const;

export type ReviewSectionTypeEnum = typeof ReviewSectionTypeEnum[keyof typeof ReviewSectionTypeEnum];
/**
 * CD, CHECKING and SAVINGS plus DEFAULT for reviews that don't fall into one of them.
 */
export const ReviewSubproductTypeEnum = {
  Cd: 'CD',
  Checking: 'CHECKING',
  Default: 'DEFAULT',
  Savings: 'SAVINGS'
} as const;

export type ReviewSubproductTypeEnum = typeof ReviewSubproductTypeEnum[keyof typeof ReviewSubproductTypeEnum];
export const ComparisonTableLocationEnum = {
  AboveFullReview: 'ABOVE_FULL_REVIEW',
  PageBottom: 'PAGE_BOTTOM',
  ReviewContentSections: 'REVIEW_CONTENT_SECTIONS'
} as const;

export type ComparisonTableLocationEnum = typeof ComparisonTableLocationEnum[keyof typeof ComparisonTableLocationEnum];
export const RoundupTypeEnum = {
  MarketingRoundup: 'MARKETING_ROUNDUP',
  OrganicRoundup: 'ORGANIC_ROUNDUP'
} as const;

export type RoundupTypeEnum = typeof RoundupTypeEnum[keyof typeof RoundupTypeEnum];
/**
 * Says how the products for cross-selling are found: by a prepared query, by a fixed list or in
 * the default way.
 */
export const RoundupCrossSellSourceEnum = {
  Default: 'DEFAULT',
  NamedQuery: 'NAMED_QUERY',
  SpecificEntities: 'SPECIFIC_ENTITIES'
} as const;

export type RoundupCrossSellSourceEnum = typeof RoundupCrossSellSourceEnum[keyof typeof RoundupCrossSellSourceEnum];
/**
 * Facts that a summary list can show for a bank product. DEFAULT leaves the choice open and isn't
 * a fact itself, so don't look for a column with that name.
 */
export const RoundupSummaryListQuickFactsEnum = {
  Apy: 'APY',
  Bonus: 'BONUS',
  Default: 'DEFAULT',
  MinimumBalance: 'MINIMUM_BALANCE',
  MonthlyFee: 'MONTHLY_FEE',
  OutOfNetworkAtmFee: 'OUT_OF_NETWORK_ATM_FEE'
} as const;

export type RoundupSummaryListQuickFactsEnum = typeof RoundupSummaryListQuickFactsEnum[keyof typeof RoundupSummaryListQuickFactsEnum];
/**
 * Building blocks of a roundup page. RECAP and RECAP_WITH_ACCORDION are two separate sections, so
 * a search by the beginning of the name would find both.
 */
export const RoundupTemplateSectionTypeEnum = {
  Header: 'HEADER',
  Insurance: 'INSURANCE',
  RecapWithAccordion: 'RECAP_WITH_ACCORDION',
  IntroContent: 'INTRO_CONTENT',
  GeodataDropdown: 'GEODATA_DROPDOWN',
  ProductCards: 'PRODUCT_CARDS',
  SummaryTablePretty: 'SUMMARY_TABLE_PRETTY',
  SmbAggregatorPartnership: 'SMB_AGGREGATOR_PARTNERSHIP',
  LearnContent: 'LEARN_CONTENT',
  CrossSellModule: 'CROSS_SELL_MODULE',
  UpdatedDate: 'UPDATED_DATE',
  Methodology: 'METHODOLOGY',
  Recap: 'RECAP',
  Faq: 'FAQ',
  AuthorBox: 'AUTHOR_BOX',
  FooterPosts: 'FOOTER_POSTS',
  CompareBar: 'COMPARE_BAR'
} as const;

export type RoundupTemplateSectionTypeEnum = typeof RoundupTemplateSectionTypeEnum[keyof typeof RoundupTemplateSectionTypeEnum];
export const ProductCardComponentEnum = {
  Institution: 'INSTITUTION',
  Keto: 'KETO',
  MarketplaceProductCard: 'MARKETPLACE_PRODUCT_CARD',
  Slim: 'SLIM'
} as const;

export type ProductCardComponentEnum = typeof ProductCardComponentEnum[keyof typeof ProductCardComponentEnum];
export const ProductCardContentTabEnum = {
  KeyFacts: 'KEY_FACTS',
  ProductDetails: 'PRODUCT_DETAILS',
  ProsCons: 'PROS_CONS',
  WhyWeLikeIt: 'WHY_WE_LIKE_IT'
} as const;

export type ProductCardContentTabEnum = typeof ProductCardContentTabEnum[keyof typeof ProductCardContentTabEnum];
/**
 * The same eight values as in the enum below, in another order. Since TypeScript compares the
 * texts, the two types are interchangeable.
 */
export const PersonalLoanPurpose = {
  Business: 'BUSINESS',
  ConsolidateDebt: 'CONSOLIDATE_DEBT',
  EmergencyExpense: 'EMERGENCY_EXPENSE',
  HomeImprovement: 'HOME_IMPROVEMENT',
  Moving: 'MOVING',
  Other: 'OTHER',
  RefinanceCreditCard: 'REFINANCE_CREDIT_CARD',
  Vacation: 'VACATION'
} as const;

export type PersonalLoanPurpose = typeof PersonalLoanPurpose[keyof typeof PersonalLoanPurpose];
/**
 * Order matters if a form lists Object.values: this enum starts with consolidating debt, the one
 * above is alphabetical.
 */
export const PersonalLoansPrequalLoanPurposeEnum = {
  ConsolidateDebt: 'CONSOLIDATE_DEBT',
  RefinanceCreditCard: 'REFINANCE_CREDIT_CARD',
  Vacation: 'VACATION',
  Business: 'BUSINESS',
  Moving: 'MOVING',
  HomeImprovement: 'HOME_IMPROVEMENT',
  EmergencyExpense: 'EMERGENCY_EXPENSE',
  Other: 'OTHER'
} as const;

export type PersonalLoansPrequalLoanPurposeEnum = typeof PersonalLoansPrequalLoanPurposeEnum[keyof typeof PersonalLoansPrequalLoanPurposeEnum];
/**
 * Kinds of offer outside the usual personal loans. Some of them, such as BANKRUPTCY or CONTINGENT,
 * are no loans, so don't append the word loan to a label.
 */
export const PersonalLoansOfferV2ExpandedMarketplaceCategoryEnum = {
  Bankruptcy: 'BANKRUPTCY',
  CoSignLoans: 'CO_SIGN_LOANS',
  Contingent: 'CONTINGENT',
  CreditBuilderLoans: 'CREDIT_BUILDER_LOANS',
  DebtManagementPlans: 'DEBT_MANAGEMENT_PLANS',
  FriendsFamilyLoans: 'FRIENDS_FAMILY_LOANS',
  HighInterestPersonalLoans: 'HIGH_INTEREST_PERSONAL_LOANS',
  HomeEquityLoans: 'HOME_EQUITY_LOANS',
  PaycheckAdvance: 'PAYCHECK_ADVANCE',
  SecuredLoans: 'SECURED_LOANS'
} as const;

export type PersonalLoansOfferV2ExpandedMarketplaceCategoryEnum = typeof PersonalLoansOfferV2ExpandedMarketplaceCategoryEnum[keyof typeof PersonalLoansOfferV2ExpandedMarketplaceCategoryEnum];
export const PersonalLoansPrequalBestBets = {
  LowestApr: 'LOWEST_APR',
  LowestMonthlyPayment: 'LOWEST_MONTHLY_PAYMENT'
} as const;

export type PersonalLoansPrequalBestBets = typeof PersonalLoansPrequalBestBets[keyof typeof PersonalLoansPrequalBestBets];
export const PrequalServiceIdEnum = {
  PrequalService: 'PREQUAL_SERVICE',
  PersonalLoansService: 'PERSONAL_LOANS_SERVICE',
  StudentLoansService: 'STUDENT_LOANS_SERVICE',
  Homeownership: 'HOMEOWNERSHIP',
  CcPrequalService: 'CC_PREQUAL_SERVICE'
} as const;

export type PrequalServiceIdEnum = typeof PrequalServiceIdEnum[keyof typeof PrequalServiceIdEnum];
/**
 * RESOLVED says that the request is finished and not that there are offers. ERROR is the other way
 * to end, so polling must stop at both.
 */
export const PrequalOverallStatusTypesEnum = {
  Pending: 'PENDING',
  Resolved: 'RESOLVED',
  Error: 'ERROR'
} as const;

export type PrequalOverallStatusTypesEnum = typeof PrequalOverallStatusTypesEnum[keyof typeof PrequalOverallStatusTypesEnum];
export const CreditCardPrequalIssuersEnum = {
  Chase: 'CHASE',
  CapitalOne: 'CAPITAL_ONE',
  AmericanExpress: 'AMERICAN_EXPRESS'
} as const;

export type CreditCardPrequalIssuersEnum = typeof CreditCardPrequalIssuersEnum[keyof typeof CreditCardPrequalIssuersEnum];
export const PrequalResidencyOwnershipEnum = {
  Rent: 'RENT',
  OwnFully: 'OWN_FULLY',
  OwnMortgage: 'OWN_MORTGAGE'
} as const;

export type PrequalResidencyOwnershipEnum = typeof PrequalResidencyOwnershipEnum[keyof typeof PrequalResidencyOwnershipEnum];
/**
 * Degrees in no strict order of rank: the professional ones follow each other without a scale.
 * Don't compare positions to find the higher one.
 */
export const PrequalDegreeTypeEnum = {
  HighSchoolDiploma: 'HIGH_SCHOOL_DIPLOMA',
  Associate: 'ASSOCIATE',
  Bachelors: 'BACHELORS',
  Masters: 'MASTERS',
  Pharmd: 'PHARMD',
  Mba: 'MBA',
  Phd: 'PHD',
  Jd: 'JD',
  Dds: 'DDS',
  Md: 'MD'
} as const;

export type PrequalDegreeTypeEnum = typeof PrequalDegreeTypeEnum[keyof typeof PrequalDegreeTypeEnum];
/**
 * Wider than the mortgage form's enum, with military, retirement and other as additions. Send just
 * values that the target form knows.
 */
export const PrequalEmploymentTypeEnum = {
  FullTime: 'FULL_TIME',
  PartTime: 'PART_TIME',
  SelfEmployed: 'SELF_EMPLOYED',
  Military: 'MILITARY',
  Retired: 'RETIRED',
  Unemployed: 'UNEMPLOYED',
  Other: 'OTHER'
} as const;

export type PrequalEmploymentTypeEnum = typeof PrequalEmploymentTypeEnum[keyof typeof PrequalEmploymentTypeEnum];
export const AutoInsuranceProviderId = {
  Mock: 'MOCK',
  Quinstreet: 'QUINSTREET'
} as const;

export type AutoInsuranceProviderId = typeof AutoInsuranceProviderId[keyof typeof AutoInsuranceProviderId];
/**
 * Coarse ranges for a member's own estimate. FAIR stands where the score buckets have AVERAGE, so
 * a bucket has to be translated before it is prefilled.
 */
export const QuinStreetCreditScoreRangeEnum = {
  Excellent: 'EXCELLENT',
  Good: 'GOOD',
  Fair: 'FAIR',
  Poor: 'POOR'
} as const;

export type QuinStreetCreditScoreRangeEnum = typeof QuinStreetCreditScoreRangeEnum[keyof typeof QuinStreetCreditScoreRangeEnum];
export const GenderEnum = {
  Male: 'MALE',
  Female: 'FEMALE',
  NonBinary: 'NON_BINARY'
} as const;

export type GenderEnum = typeof GenderEnum[keyof typeof GenderEnum];
/**
 * Five states of a driving licence. TEMPORARY and PERMIT are neither VALID nor NO_LICENSE, so a
 * yes or no question can't be mapped to it fully.
 */
export const LicenseStatusEnum = {
  Valid: 'VALID',
  Temporary: 'TEMPORARY',
  Suspended: 'SUSPENDED',
  NoLicense: 'NO_LICENSE',
  Permit: 'PERMIT'
} as const;

export type LicenseStatusEnum = typeof LicenseStatusEnum[keyof typeof LicenseStatusEnum];
export const PrequalCitizenshipStatusEnum = {
  Citizen: 'CITIZEN',
  PermanentResident: 'PERMANENT_RESIDENT',
  Other: 'OTHER'
} as const;

export type PrequalCitizenshipStatusEnum = typeof PrequalCitizenshipStatusEnum[keyof typeof PrequalCitizenshipStatusEnum];
/**
 * Ids of lenders as one word in upper case, so they don't match display names by a simple change
 * of case. Keep a table of names beside them.
 */
export const PersonalLoansPrequalProviderIdEnum = {
  Avant: 'AVANT',
  Bestegg: 'BESTEGG',
  Discover: 'DISCOVER',
  Freedomplus: 'FREEDOMPLUS',
  Goldmansachs: 'GOLDMANSACHS',
  Lendingclub: 'LENDINGCLUB',
  Lendingpoint: 'LENDINGPOINT',
  Lightstream: 'LIGHTSTREAM',
  Onemain: 'ONEMAIN',
  Opploans: 'OPPLOANS',
  Payoff: 'PAYOFF',
  Prosper: 'PROSPER',
  Sofi: 'SOFI',
  Universalcredit: 'UNIVERSALCREDIT',
  Upgrade: 'UPGRADE',
  Upstart: 'UPSTART'
} as const;

export type PersonalLoansPrequalProviderIdEnum = typeof PersonalLoansPrequalProviderIdEnum[keyof typeof PersonalLoansPrequalProviderIdEnum];
/**
 * Not the enum used by BccPageSection.driversCategory. REWARDS exists in both, so a comparison may
 * compile and cover just that one value.
 */
export const BccPageSectionDriverCategoriesEnum = {
  BalanceTransfer: 'BALANCE_TRANSFER',
  LowInterest: 'LOW_INTEREST',
  NoCredit: 'NO_CREDIT',
  NoForeignTrans: 'NO_FOREIGN_TRANS',
  Rewards: 'REWARDS'
} as const;

export type BccPageSectionDriverCategoriesEnum = typeof BccPageSectionDriverCategoriesEnum[keyof typeof BccPageSectionDriverCategoriesEnum];
/**
 * The shape of an article. It is nullable on Article, so a plain layout is needed as a fallback.
 */
export const ArticleTypeEnum = {
  GeneralAnswer: 'GENERAL_ANSWER',
  HeroBanner: 'HERO_BANNER',
  Listicle: 'LISTICLE',
  StepByStep: 'STEP_BY_STEP',
  TableOfContents: 'TABLE_OF_CONTENTS'
} as const;

export type ArticleTypeEnum = typeof ArticleTypeEnum[keyof typeof ArticleTypeEnum];
export const ArticleLayoutEnum = {
  Default: 'DEFAULT',
  Full: 'FULL',
  Sidebar: 'SIDEBAR'
} as const;

export type ArticleLayoutEnum = typeof ArticleLayoutEnum[keyof typeof ArticleLayoutEnum];
/**
 * Passed to title fields. HTML needs something that can interpret it, while PLAIN_TEXT can go
 * straight into a text element.
 */
export const RenderedTextFormatEnum = {
  Html: 'HTML',
  PlainText: 'PLAIN_TEXT'
} as const;

export type RenderedTextFormatEnum = typeof RenderedTextFormatEnum[keyof typeof RenderedTextFormatEnum];
export const ContentUserPagePageTypeEnum = {
  Author: 'AUTHOR',
  Editor: 'EDITOR'
} as const;

export type ContentUserPagePageTypeEnum = typeof ContentUserPagePageTypeEnum[keyof typeof ContentUserPagePageTypeEnum];
/**
 * Lower case values, unlike most enums here. EMAIL has an address behind it and not a page, so it
 * needs another kind of link.
 */
export const AuthorSocialMediaLinkTypeEnum = {
  Twitter: 'twitter',
  Email: 'email',
  Facebook: 'facebook',
  Linkedin: 'linkedin'
} as const;

export type AuthorSocialMediaLinkTypeEnum = typeof AuthorSocialMediaLinkTypeEnum[keyof typeof AuthorSocialMediaLinkTypeEnum];
/**
 * The underscore before a number is kept in the key, so SIZE_24 is Size_24. The numbers name the
 * size; choose the next larger one for dense screens.
 */
export const AvatarSizeEnum = {
  Size_24: 'SIZE_24',
  Size_48: 'SIZE_48',
  Size_96: 'SIZE_96'
} as const;

export type AvatarSizeEnum = typeof AvatarSizeEnum[keyof typeof AvatarSizeEnum];
/**
 * Names of image sizes in upper case. Most PRIMARY sizes have an UNCROPPED partner that keeps the
 * whole picture; PRIMARY_XXL and PRIMARY_XXXL have none, so don't build the name by appending the
 * suffix.
 */
export const MediaItemImageSizeEnum = {
  BbArticle: 'BB_ARTICLE',
  Full: 'FULL',
  Large: 'LARGE',
  Medium: 'MEDIUM',
  MediumLarge: 'MEDIUM_LARGE',
  PrimaryL: 'PRIMARY_L',
  PrimaryLUncropped: 'PRIMARY_L_UNCROPPED',
  PrimaryM: 'PRIMARY_M',
  PrimaryMUncropped: 'PRIMARY_M_UNCROPPED',
  PrimaryS: 'PRIMARY_S',
  PrimarySUncropped: 'PRIMARY_S_UNCROPPED',
  PrimaryXl: 'PRIMARY_XL',
  PrimaryXlUncropped: 'PRIMARY_XL_UNCROPPED',
  PrimaryXs: 'PRIMARY_XS',
  PrimaryXsUncropped: 'PRIMARY_XS_UNCROPPED',
  PrimaryXxl: 'PRIMARY_XXL',
  PrimaryXxs: 'PRIMARY_XXS',
  PrimaryXxsUncropped: 'PRIMARY_XXS_UNCROPPED',
  PrimaryXxxl: 'PRIMARY_XXXL',
  Square: 'SQUARE',
  Square_160: 'SQUARE_160',
  Square_350: 'SQUARE_350'
} as const;

export type MediaItemImageSizeEnum = typeof MediaItemImageSizeEnum[keyof typeof MediaItemImageSizeEnum];
/**
 * Each kind of post that the content system knows, including technical ones such as blocks and
 * navigation items. The app has types for a few of them, so treat the others as not showable.
 */
export const PostTypeEnum = {
  Article: 'ARTICLE',
  Banner: 'BANNER',
  BccPage: 'BCC_PAGE',
  BccPageCard: 'BCC_PAGE_CARD',
  Block: 'BLOCK',
  BlockGroup: 'BLOCK_GROUP',
  ContentPack: 'CONTENT_PACK',
  EngPost: 'ENG_POST',
  GnavItem: 'GNAV_ITEM',
  HouseAd: 'HOUSE_AD',
  Hub: 'HUB',
  Landing: 'LANDING',
  Lender: 'LENDER',
  Page: 'PAGE',
  Post: 'POST',
  PressRelease: 'PRESS_RELEASE',
  Review: 'REVIEW',
  Reviewer: 'REVIEWER',
  Roundup: 'ROUNDUP',
  TablepressTable: 'TABLEPRESS_TABLE',
  UrlRecord: 'URL_RECORD',
  UserPage: 'USER_PAGE'
} as const;

export type PostTypeEnum = typeof PostTypeEnum[keyof typeof PostTypeEnum];
/**
 * A subset of PostTypeEnum with two values. They fit there without conversion, while a value from
 * there has to be checked first.
 */
export const PostType = {
  Article: 'ARTICLE',
  Post: 'POST'
} as const;

export type PostType = typeof PostType[keyof typeof PostType];
/**
 * Another subset of PostTypeEnum, with ARTICLE as the one value it shares with PostType.
 */
export const ContentType = {
  Article: 'ARTICLE',
  Review: 'REVIEW',
  Roundup: 'ROUNDUP'
} as const;

export type ContentType = typeof ContentType[keyof typeof ContentType];
export const HubTypeEnum = {
  Category: 'CATEGORY',
  Topic: 'TOPIC'
} as const;

export type HubTypeEnum = typeof HubTypeEnum[keyof typeof HubTypeEnum];
/**
 * Arrangement of a hub's entries. Unknown or DEFAULT values should fall back to one layout so that
 * the content stays visible.
 */
export const HubLayoutEnum = {
  Default: 'DEFAULT',
  FeatureVertical: 'FEATURE_VERTICAL',
  ThreeInline: 'THREE_INLINE',
  TwoInline: 'TWO_INLINE'
} as const;

export type HubLayoutEnum = typeof HubLayoutEnum[keyof typeof HubLayoutEnum];
export const HubWhatToShowEnum = {
  Default: 'DEFAULT',
  LatestContent: 'LATEST_CONTENT',
  Manual: 'MANUAL'
} as const;

export type HubWhatToShowEnum = typeof HubWhatToShowEnum[keyof typeof HubWhatToShowEnum];
/**
 * MANUAL means a list put together by editors, whose order should be kept. The other values leave
 * the selection to a rule.
 */
export const ContentPackCurationTypeEnum = {
  Default: 'DEFAULT',
  Manual: 'MANUAL',
  MobileContentRecs: 'MOBILE_CONTENT_RECS'
} as const;

export type ContentPackCurationTypeEnum = typeof ContentPackCurationTypeEnum[keyof typeof ContentPackCurationTypeEnum];
export const ContentPackListDisplayTypeEnum = {
  Card: 'CARD',
  Carousel: 'CAROUSEL',
  Default: 'DEFAULT'
} as const;

export type ContentPackListDisplayTypeEnum = typeof ContentPackListDisplayTypeEnum[keyof typeof ContentPackListDisplayTypeEnum];
/**
 * AUTH_LINK leads to a place for members who are signed in, so check the session first; WEB_LINK
 * can be opened as it is.
 */
export const HouseAdCtaTypeEnum = {
  AuthLink: 'AUTH_LINK',
  WebLink: 'WEB_LINK'
} as const;

export type HouseAdCtaTypeEnum = typeof HouseAdCtaTypeEnum[keyof typeof HouseAdCtaTypeEnum];
export const HouseAdTemplateEnum = {
  EntryBanner: 'ENTRY_BANNER',
  Horizontal: 'HORIZONTAL',
  Vertical: 'VERTICAL'
} as const;

export type HouseAdTemplateEnum = typeof HouseAdTemplateEnum[keyof typeof HouseAdTemplateEnum];
/**
 * Topics of editorial content. Some overlap, such as TAXES with INCOME_TAXES and PERSONAL_TAXES,
 * and the enum has no hierarchy: filtering by the broad one doesn't say that the narrow ones are
 * included. Use the constants, as a few spellings can't be guessed from the words.
 */
export const ContentCategory = {
  Advisors: 'ADVISORS',
  AirlineCreditCards: 'AIRLINE_CREDIT_CARDS',
  AutoInsurance: 'AUTO_INSURANCE',
  AutoLoans: 'AUTO_LOANS',
  BalanceTransferCreditCards: 'BALANCE_TRANSFER_CREDIT_CARDS',
  Banking: 'BANKING',
  BankingBasics: 'BANKING_BASICS',
  BankingNews: 'BANKING_NEWS',
  BanksAndCreditUnions: 'BANKS_AND_CREDIT_UNIONS',
  BestCreditCards: 'BEST_CREDIT_CARDS',
  Bills: 'BILLS',
  BlackFriday: 'BLACK_FRIDAY',
  BlackFridayAdLeaks: 'BLACK_FRIDAY_AD_LEAKS',
  Brokers: 'BROKERS',
  BusinessCreditCards: 'BUSINESS_CREDIT_CARDS',
  Careers: 'CAREERS',
  CarInsurancEstimates: 'CAR_INSURANC_ESTIMATES',
  CashBackCreditCards: 'CASH_BACK_CREDIT_CARDS',
  Cds: 'CDS',
  CellPhones: 'CELL_PHONES',
  CheckingAccounts: 'CHECKING_ACCOUNTS',
  CollegeSavings: 'COLLEGE_SAVINGS',
  CompareCardOffers: 'COMPARE_CARD_OFFERS',
  CorporateNews: 'CORPORATE_NEWS',
  CorporateTaxRates: 'CORPORATE_TAX_RATES',
  CreditCards: 'CREDIT_CARDS',
  CreditCardBasics: 'CREDIT_CARD_BASICS',
  CreditCardData: 'CREDIT_CARD_DATA',
  CreditCardReviews: 'CREDIT_CARD_REVIEWS',
  CreditCardsAverageFairCredit: 'CREDIT_CARDS_AVERAGE_FAIR_CREDIT',
  CreditCardsBadCredit: 'CREDIT_CARDS_BAD_CREDIT',
  CreditScore: 'CREDIT_SCORE',
  DailyDeals: 'DAILY_DEALS',
  EmployeeEqutiy: 'EMPLOYEE_EQUTIY',
  EnergyGasWater: 'ENERGY_GAS_WATER',
  EnergyTaxIncentives: 'ENERGY_TAX_INCENTIVES',
  EstatePlanning: 'ESTATE_PLANNING',
  Finance: 'FINANCE',
  FinancialPlanning: 'FINANCIAL_PLANNING',
  Finanzas: 'FINANZAS',
  FindingHealthInsurance: 'FINDING_HEALTH_INSURANCE',
  FindingRightMortgage: 'FINDING_RIGHT_MORTGAGE',
  GovernmentPolicy: 'GOVERNMENT_POLICY',
  Health: 'HEALTH',
  HolidayTipsNews: 'HOLIDAY_TIPS_NEWS',
  HomeAffordability: 'HOME_AFFORDABILITY',
  Homeownership: 'HOMEOWNERSHIP',
  HomeownershipCosts: 'HOMEOWNERSHIP_COSTS',
  HomeownersInsurance: 'HOMEOWNERS_INSURANCE',
  HomeSearch: 'HOME_SEARCH',
  HowToStartABusiness: 'HOW_TO_START_A_BUSINESS',
  IncomeTaxes: 'INCOME_TAXES',
  Insurance: 'INSURANCE',
  InternetTv: 'INTERNET_TV',
  Investing: 'INVESTING',
  InvestingData: 'INVESTING_DATA',
  InvestingStrategy: 'INVESTING_STRATEGY',
  Investments: 'INVESTMENTS',
  InvestmentTaxes: 'INVESTMENT_TAXES',
  Ira: 'IRA',
  LifeInsurance: 'LIFE_INSURANCE',
  Loans: 'LOANS',
  LowInterestNoFeeCreditCards: 'LOW_INTEREST_NO_FEE_CREDIT_CARDS',
  LoyaltyPrograms: 'LOYALTY_PROGRAMS',
  MakingMoney: 'MAKING_MONEY',
  ManagingHealthInsurance: 'MANAGING_HEALTH_INSURANCE',
  ManagingMedicalBills: 'MANAGING_MEDICAL_BILLS',
  ManagingMoney: 'MANAGING_MONEY',
  ManagingYourMortgage: 'MANAGING_YOUR_MORTGAGE',
  MedicalCosts: 'MEDICAL_COSTS',
  Money: 'MONEY',
  MoneyMarketAccounts: 'MONEY_MARKET_ACCOUNTS',
  MoneyTransfer: 'MONEY_TRANSFER',
  MortgageProcess: 'MORTGAGE_PROCESS',
  MortgageRates: 'MORTGAGE_RATES',
  Mortgages: 'MORTGAGES',
  MyQuillhaven: 'MY_QUILLHAVEN',
  OtherRetirementAccounts: 'OTHER_RETIREMENT_ACCOUNTS',
  OtherVehicleInsurance: 'OTHER_VEHICLE_INSURANCE',
  PaydayLoans: 'PAYDAY_LOANS',
  PayingOffDebt: 'PAYING_OFF_DEBT',
  Pensions: 'PENSIONS',
  PersonalFinance: 'PERSONAL_FINANCE',
  PersonalLoans: 'PERSONAL_LOANS',
  PersonalLoansReviews: 'PERSONAL_LOANS_REVIEWS',
  PersonalTaxes: 'PERSONAL_TAXES',
  PetInsurance: 'PET_INSURANCE',
  PrepaidDebitCards: 'PREPAID_DEBIT_CARDS',
  ProductComparisons: 'PRODUCT_COMPARISONS',
  Promos: 'PROMOS',
  PropertyTaxes: 'PROPERTY_TAXES',
  RefinanceAutoLoans: 'REFINANCE_AUTO_LOANS',
  RentersInsurance: 'RENTERS_INSURANCE',
  Retirement_401K: 'RETIREMENT_401K',
  RetirementIncome: 'RETIREMENT_INCOME',
  RetirementPlanning: 'RETIREMENT_PLANNING',
  RewardOptimization: 'REWARD_OPTIMIZATION',
  RewardsCreditCards: 'REWARDS_CREDIT_CARDS',
  RothIra: 'ROTH_IRA',
  RunningYourBusiness: 'RUNNING_YOUR_BUSINESS',
  SavingsAccounts: 'SAVINGS_ACCOUNTS',
  SellingYourHome: 'SELLING_YOUR_HOME',
  Shopping: 'SHOPPING',
  ShoppingNews: 'SHOPPING_NEWS',
  ShoppingTips: 'SHOPPING_TIPS',
  SmallBusiness: 'SMALL_BUSINESS',
  SmallBusinessLegal: 'SMALL_BUSINESS_LEGAL',
  SmallBusinessLoans: 'SMALL_BUSINESS_LOANS',
  SmallBusinessTaxes: 'SMALL_BUSINESS_TAXES',
  SocialSecurity: 'SOCIAL_SECURITY',
  StartingABusiness: 'STARTING_A_BUSINESS',
  StoreSavingsGuide: 'STORE_SAVINGS_GUIDE',
  StudentCreditCards: 'STUDENT_CREDIT_CARDS',
  StudentLoans: 'STUDENT_LOANS',
  Studies: 'STUDIES',
  Taxes: 'TAXES',
  Travel: 'TRAVEL',
  TravelCreditCards: 'TRAVEL_CREDIT_CARDS',
  TravelDeals: 'TRAVEL_DEALS',
  TravelInsurance: 'TRAVEL_INSURANCE',
  Utilities: 'UTILITIES',
  VacationAndTripPlanning: 'VACATION_AND_TRIP_PLANNING'
} as const;

export type ContentCategory = typeof ContentCategory[keyof typeof ContentCategory];
/**
 * Order of search results by date, and the one argument of searchResults. Earliest first
 * corresponds to ASC in the general enum, but the texts aren't interchangeable.
 */
export const ContentSortDirection = {
  MostRecent: 'MOST_RECENT',
  Earliest: 'EARLIEST'
} as const;

export type ContentSortDirection = typeof ContentSortDirection[keyof typeof ContentSortDirection];
/**
 * INCLUDE keeps the order of the ids that were asked for, while the others sort by a property.
 * DATE is the publication and MODIFIED_DATE the last change.
 */
export const OrderByFieldEnum = {
  Date: 'DATE',
  Id: 'ID',
  Include: 'INCLUDE',
  ModifiedDate: 'MODIFIED_DATE',
  Slug: 'SLUG'
} as const;

export type OrderByFieldEnum = typeof OrderByFieldEnum[keyof typeof OrderByFieldEnum];
export const LayoutVerticalAlignEnum = {
  Bottom: 'BOTTOM',
  Center: 'CENTER',
  Top: 'TOP'
} as const;

export type LayoutVerticalAlignEnum = typeof LayoutVerticalAlignEnum[keyof typeof LayoutVerticalAlignEnum];
export const GlobalNavItemLevelEnum = {
  Default: 'DEFAULT',
  L0: 'L0',
  L1: 'L1',
  L2: 'L2',
  L3: 'L3'
} as const;

export type GlobalNavItemLevelEnum = typeof GlobalNavItemLevelEnum[keyof typeof GlobalNavItemLevelEnum];
/**
 * NONE and DEFAULT are different: the first asks for no bold text, the second leaves the decision
 * to the table.
 */
export const TableBoldingEnum = {
  Default: 'DEFAULT',
  FirstColumn: 'FIRST_COLUMN',
  FirstRow: 'FIRST_ROW',
  FirstRowColumn: 'FIRST_ROW_COLUMN',
  None: 'NONE'
} as const;

export type TableBoldingEnum = typeof TableBoldingEnum[keyof typeof TableBoldingEnum];
/**
 * Same two values as CacheControlScope, so the compiler wouldn't notice one used for the other.
 */
export const TableVisibilityEnum = {
  Private: 'PRIVATE',
  Public: 'PUBLIC'
} as const;

export type TableVisibilityEnum = typeof TableVisibilityEnum[keyof typeof TableVisibilityEnum];
export const TableCenteringOptionsEnum = {
  First: 'FIRST',
  Last: 'LAST'
} as const;

export type TableCenteringOptionsEnum = typeof TableCenteringOptionsEnum[keyof typeof TableCenteringOptionsEnum];
/**
 * Places where an insight may appear, used in the filter and on the insight itself. Two of the
 * values, for score changes and CREDIT_BOOSTER, also exist as types of visualization, so check
 * which field a comparison reads.
 */
export const UserInsightEligibleModulesEnum = {
  WhyDidMyScoreChange: 'WHY_DID_MY_SCORE_CHANGE',
  CreditBooster: 'CREDIT_BOOSTER',
  MemberHome: 'MEMBER_HOME',
  CreditScore: 'CREDIT_SCORE',
  CashFlow: 'CASH_FLOW',
  NetWorth: 'NET_WORTH',
  MemberHomeActivationHooks: 'MEMBER_HOME_ACTIVATION_HOOKS',
  CreditScoreActivationHooks: 'CREDIT_SCORE_ACTIVATION_HOOKS',
  TuActivationComplete: 'TU_ACTIVATION_COMPLETE'
} as const;

export type UserInsightEligibleModulesEnum = typeof UserInsightEligibleModulesEnum[keyof typeof UserInsightEligibleModulesEnum];
/**
 * Three steps from good to careful. There is no NEGATIVE, so colours made for the credit factor
 * sentiment need a separate mapping for CAUTIONARY.
 */
export const UserInsightSentimentEnum = {
  Positive: 'POSITIVE',
  Neutral: 'NEUTRAL',
  Cautionary: 'CAUTIONARY'
} as const;

export type UserInsightSentimentEnum = typeof UserInsightSentimentEnum[keyof typeof UserInsightSentimentEnum];
/**
 * Discriminator for the chart of an insight. Branch on it before reading data, and draw the
 * insight without a chart for a value that isn't known.
 */
export const UserInsightDataVisualizationTypeEnum = {
  SpendingByTopCategories: 'SPENDING_BY_TOP_CATEGORIES',
  SpendingByMonths: 'SPENDING_BY_MONTHS',
  CreditScoreActivation: 'CREDIT_SCORE_ACTIVATION',
  FinancialAccountsActivation: 'FINANCIAL_ACCOUNTS_ACTIVATION',
  WhyDidMyScoreChange: 'WHY_DID_MY_SCORE_CHANGE',
  CreditBooster: 'CREDIT_BOOSTER',
  MyCardsActivation: 'MY_CARDS_ACTIVATION'
} as const;

export type UserInsightDataVisualizationTypeEnum = typeof UserInsightDataVisualizationTypeEnum[keyof typeof UserInsightDataVisualizationTypeEnum];
/**
 * Groups in which insights are made anew. They don't match the places where insights appear one to
 * one, although CREDIT_BOOSTER is in both enums.
 */
export const UserInsightRegenerationGroupEnum = {
  CreditBooster: 'CREDIT_BOOSTER',
  CreditReport: 'CREDIT_REPORT',
  CreditScoreActivation: 'CREDIT_SCORE_ACTIVATION',
  MyBills: 'MY_BILLS',
  MyCardsActivation: 'MY_CARDS_ACTIVATION',
  NetWorthActivation: 'NET_WORTH_ACTIVATION',
  Optimize: 'OPTIMIZE',
  Spending: 'SPENDING'
} as const;

export type UserInsightRegenerationGroupEnum = typeof UserInsightRegenerationGroupEnum[keyof typeof UserInsightRegenerationGroupEnum];
export const UserInsightInventorySourceEnum = {
  CreditService: 'CREDIT_SERVICE',
  RecommendationService: 'RECOMMENDATION_SERVICE',
  FinancialInsightsService: 'FINANCIAL_INSIGHTS_SERVICE',
  MyCardsService: 'MY_CARDS_SERVICE'
} as const;

export type UserInsightInventorySourceEnum = typeof UserInsightInventorySourceEnum[keyof typeof UserInsightInventorySourceEnum];
/**
 * One unit so far. Read it anyway before writing points, so that a later unit such as money isn't
 * labelled wrongly.
 */
export const UserInsightGainUnitEnum = {
  CreditScorePoints: 'CREDIT_SCORE_POINTS'
} as const;

export type UserInsightGainUnitEnum = typeof UserInsightGainUnitEnum[keyof typeof UserInsightGainUnitEnum];
/**
 * WEB_LINK and NAVIGATION use the targets given with the action; the other values name a flow that
 * the app starts itself. An older app may meet a value it doesn't know, so fall back to the web
 * address.
 */
export const AppActionTargetType = {
  WebLink: 'WEB_LINK',
  Navigation: 'NAVIGATION',
  Billshark: 'BILLSHARK',
  MyBillsSuggested: 'MY_BILLS_SUGGESTED',
  LinkAccount: 'LINK_ACCOUNT',
  LinkHome: 'LINK_HOME',
  SelfReportedIncome: 'SELF_REPORTED_INCOME'
} as const;

export type AppActionTargetType = typeof AppActionTargetType[keyof typeof AppActionTargetType];
export const RecommendationGuidanceTargetType = {
  WebLink: 'WEB_LINK'
} as const;

export type RecommendationGuidanceTargetType = typeof RecommendationGuidanceTargetType[keyof typeof RecommendationGuidanceTargetType];
/**
 * Many fine categories, some close to each other: CAR_RENTAL and RENTAL_CARS, HOTEL and LODGING,
 * ALL and OVERALL. Code that groups rates has to list both of a pair. There is no SHOPPING here,
 * though the fixed rates have that field.
 */
export const CreditCardOfferRewardCategoryType = {
  All: 'ALL',
  Airfare: 'AIRFARE',
  Bookstores: 'BOOKSTORES',
  Business: 'BUSINESS',
  CarRental: 'CAR_RENTAL',
  CarWashes: 'CAR_WASHES',
  Charity: 'CHARITY',
  Dining: 'DINING',
  Discount: 'DISCOUNT',
  Drugstores: 'DRUGSTORES',
  Entertainment: 'ENTERTAINMENT',
  Gas: 'GAS',
  Groceries: 'GROCERIES',
  HomeImprove: 'HOME_IMPROVE',
  Hotel: 'HOTEL',
  Lodging: 'LODGING',
  Movies: 'MOVIES',
  Office: 'OFFICE',
  Other: 'OTHER',
  Parking: 'PARKING',
  Playstation: 'PLAYSTATION',
  RentalCars: 'RENTAL_CARS',
  Telecom: 'TELECOM',
  Travel: 'TRAVEL',
  Utilities: 'UTILITIES',
  Wireless: 'WIRELESS',
  Overall: 'OVERALL'
} as const;

export type CreditCardOfferRewardCategoryType = typeof CreditCardOfferRewardCategoryType[keyof typeof CreditCardOfferRewardCategoryType];
/**
 * The unit of a reward rate. CASH makes it a percentage, POINTS and MILES a number per dollar, and
 * NO_REWARDS leaves the rate without meaning.
 */
export const CreditCardOfferRewardType = {
  Cash: 'CASH',
  Points: 'POINTS',
  NoRewards: 'NO_REWARDS',
  Miles: 'MILES'
} as const;

export type CreditCardOfferRewardType = typeof CreditCardOfferRewardType[keyof typeof CreditCardOfferRewardType];
/**
 * Both the filter and the result of card recommendations. ALL makes sense as a filter;
 * COMPLEMENTARY and OVERALL aren't spending categories, so categoryType can't be shown as one
 * without a check.
 */
export const RewardsCreditCardRecommendationType = {
  All: 'ALL',
  Complementary: 'COMPLEMENTARY',
  Entertainment: 'ENTERTAINMENT',
  Dining: 'DINING',
  Gas: 'GAS',
  Groceries: 'GROCERIES',
  Travel: 'TRAVEL',
  Overall: 'OVERALL',
  Other: 'OTHER'
} as const;

export type RewardsCreditCardRecommendationType = typeof RewardsCreditCardRecommendationType[keyof typeof RewardsCreditCardRecommendationType];
export const RewardsCreditCardRecommendationLevel = {
  Full: 'FULL',
  Partial: 'PARTIAL'
} as const;

export type RewardsCreditCardRecommendationLevel = typeof RewardsCreditCardRecommendationLevel[keyof typeof RewardsCreditCardRecommendationLevel];
/**
 * The same six categories as the fields of CreditCardOfferRewardCategoryRates, but in upper case.
 * GAS leads to the field gas by toLowerCase.
 */
export const TopCategory = {
  Gas: 'GAS',
  Groceries: 'GROCERIES',
  Dining: 'DINING',
  Entertainment: 'ENTERTAINMENT',
  Shopping: 'SHOPPING',
  Travel: 'TRAVEL'
} as const;

export type TopCategory = typeof TopCategory[keyof typeof TopCategory];
/**
 * TO_BE_CLOSED is still open, so its balance can be used for now. Just CLOSED says that it is
 * over.
 */
export const RewardAccountStatus = {
  Active: 'ACTIVE',
  Inactive: 'INACTIVE',
  ToBeClosed: 'TO_BE_CLOSED',
  Closed: 'CLOSED'
} as const;

export type RewardAccountStatus = typeof RewardAccountStatus[keyof typeof RewardAccountStatus];
/**
 * Units of a balance. They can't be added up: 1,000 miles and 1,000 dollars have nothing in common
 * but the number.
 */
export const RewardAccountBalanceUnit = {
  Miles: 'MILES',
  Points: 'POINTS',
  Segments: 'SEGMENTS',
  Dollars: 'DOLLARS',
  Credits: 'CREDITS'
} as const;

export type RewardAccountBalanceUnit = typeof RewardAccountBalanceUnit[keyof typeof RewardAccountBalanceUnit];
/**
 * What the number of a balance means. BALANCE_TO_LEVEL and BALANCE_TO_REWARD say how much is still
 * missing, so showing them as a balance would turn their meaning round.
 */
export const RewardAccountBalanceType = {
  Balance: 'BALANCE',
  BalanceToLevel: 'BALANCE_TO_LEVEL',
  BalanceToReward: 'BALANCE_TO_REWARD',
  ExpiringBalance: 'EXPIRING_BALANCE',
  TotalBalance: 'TOTAL_BALANCE'
} as const;

export type RewardAccountBalanceType = typeof RewardAccountBalanceType[keyof typeof RewardAccountBalanceType];
/**
 * Describes one entry of the tab bar as data: two images for its two states, texts for analytics,
 * and the screen to open. Entries in mainTabs may be null, so filter the list before the bar is
 * built.
 */
export type Tab = {
  __typename?: 'Tab';
  id: Scalars['String']['output'];
  /**
   * Unknown JSON, so the compiler can't check that it names an existing screen. Whoever builds the
   * navigation has to validate it.
   */
  screen: Scalars['JSON']['output'];
  title: Scalars['String']['output'];
  image: Scalars['String']['output'];
  selectedImage: Scalars['String']['output'];
  testID?: Maybe<Scalars['String']['output']>;
  engageEvent: Scalars['String']['output'];
  navigationSourceTrackingCode: Scalars['String']['output'];
  useLegacyAutomation?: Maybe<Scalars['Boolean']['output']>;
};

/** CollapsibleChecklistModuleEnum represents all the collapsible modules that requires state persistance */
export const CollapsibleChecklistModuleEnum = {
  MyWalletHome: 'MY_WALLET_HOME'
} as const;

export type CollapsibleChecklistModuleEnum = typeof CollapsibleChecklistModuleEnum[keyof typeof CollapsibleChecklistModuleEnum];
/**
 * Keeps whether a module is folded. id is an enum value and not free text, so there can be one
 * state for each module.
 */
export type CollapsibleChecklistModuleState = {
  __typename?: 'CollapsibleChecklistModuleState';
  id: CollapsibleChecklistModuleEnum;
  isOpen: Scalars['Boolean']['output'];
};

/**
 * Concerns the card that belongs to an account, in mixed case values. On FinancialAccount the
 * state can't be null, while the card itself can, so read the state first and then ask for the
 * card.
 */
export const WalletCardState = {
  Unreported: 'Unreported',
  Unidentified: 'Unidentified',
  Identified: 'Identified'
} as const;

/**
 * Used as an argument too, in Query_ReadCreditCardAccountsByWalletCardStateArgs, so a new state
 * has to be handled both where accounts are filtered and where they are shown.
 */
export type WalletCardState = typeof WalletCardState[keyof typeof WalletCardState];
export type SimulatedOperationFieldError = {
  __typename?: 'SimulatedOperationFieldError';
  /** The name of the simulated operation field */
  name: Scalars['String']['output'];
  /** The condition in which the operation field should simulate an error */
  isSimulatedError: Scalars['Boolean']['output'];
};

/**
 * An error to be simulated for an operation, matched by name. The list of fields is nullable:
 * without it just the operation is named, and each listed field has its own switch, so being in
 * the list isn't enough to make it fail.
 */
export type SimulatedOperationError = {
  __typename?: 'SimulatedOperationError';
  /** The operation name to simulate an error for */
  operationName: Scalars['String']['output'];
  /** The operation fields to simulate an error for */
  simulatedOperationFieldErrors?: Maybe<Array<SimulatedOperationFieldError>>;
};

/**
 * First of three property types that differ in the name of their value field. That keeps
 * booleanValue, numberValue and stringValue apart in a query, where fields with one name but
 * different types would clash.
 */
export type LocalFeatureOverrideBooleanProperty = {
  __typename?: 'LocalFeatureOverrideBooleanProperty';
  name: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  booleanValue?: Maybe<Scalars['Boolean']['output']>;
};

/**
 * possibleNumberValues lists the choices and can't be null. numberValue may be null while nothing
 * is set, and 0 is a valid value, so test for null and not for truth.
 */
export type LocalFeatureOverrideNumberProperty = {
  __typename?: 'LocalFeatureOverrideNumberProperty';
  name: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  numberValue?: Maybe<Scalars['Float']['output']>;
  possibleNumberValues: Array<Scalars['Float']['output']>;
};

/**
 * Built like the number property. An empty string is a value here and differs from null, so don't
 * use || to apply a default.
 */
export type LocalFeatureOverrideStringProperty = {
  __typename?: 'LocalFeatureOverrideStringProperty';
  name: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  stringValue?: Maybe<Scalars['String']['output']>;
  possibleStringValues: Array<Scalars['String']['output']>;
};

/**
 * Select __typename and branch on it before reading a value. name and description exist on all
 * three types and can be read without narrowing.
 */
export type LocalFeatureOverrideProperty = LocalFeatureOverrideBooleanProperty | LocalFeatureOverrideNumberProperty | LocalFeatureOverrideStringProperty;

/**
 * value and toggleable are nullable booleans: an entry may exist without being set, and one that
 * can't be toggled may still have a value. The properties refine the override and are nullable as
 * a list.
 */
export type LocalFeatureOverride = {
  __typename?: 'LocalFeatureOverride';
  name: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['Boolean']['output']>;
  toggleable?: Maybe<Scalars['Boolean']['output']>;
  properties?: Maybe<Array<LocalFeatureOverrideProperty>>;
};

/**
 * Groups for the breakdown of the net worth. CREDIT_CARD, LOAN, MORTGAGE and NON_MORTGAGE_LOAN are
 * debts and the rest are assets. LOAN stands next to its two parts, so adding all three would
 * count a loan twice.
 */
export const NetWorthAccountGroupTypeEnum = {
  Checking: 'CHECKING',
  CreditCard: 'CREDIT_CARD',
  HomeValue: 'HOME_VALUE',
  Investment: 'INVESTMENT',
  Loan: 'LOAN',
  Mortgage: 'MORTGAGE',
  NonMortgageLoan: 'NON_MORTGAGE_LOAN',
  Retirement: 'RETIREMENT',
  Savings: 'SAVINGS',
  Auto: 'AUTO',
  PersonalProperty: 'PERSONAL_PROPERTY'
} as const;

export type NetWorthAccountGroupTypeEnum = typeof NetWorthAccountGroupTypeEnum[keyof typeof NetWorthAccountGroupTypeEnum];
/**
 * Periods for the history chart. ALL has no fixed length, so its axis must come from the data and
 * not from a number of days.
 */
export const NetWorthHistoryGraphIntervalsEnum = {
  OneMonth: 'ONE_MONTH',
  ThreeMonths: 'THREE_MONTHS',
  SixMonths: 'SIX_MONTHS',
  OneYear: 'ONE_YEAR',
  All: 'ALL'
} as const;

export type NetWorthHistoryGraphIntervalsEnum = typeof NetWorthHistoryGraphIntervalsEnum[keyof typeof NetWorthHistoryGraphIntervalsEnum];
/**
 * One group with its sum, in place of the single fields of NetWorthAssetSums and NetWorthDebtSums.
 * As a list it can be drawn in a loop, and the type decides on which side it belongs.
 */
export type NetWorthAccountGroupData = {
  __typename?: 'NetWorthAccountGroupData';
  type: NetWorthAccountGroupTypeEnum;
  amount?: Maybe<Scalars['Float']['output']>;
};

/**
 * Each interval has its own array of points, and the shorter periods repeat points of the longer
 * ones. Don't join the arrays. A point's value may be null.
 */
export type NetWorthHistoryGraphHistoryData = {
  __typename?: 'NetWorthHistoryGraphHistoryData';
  interval: NetWorthHistoryGraphIntervalsEnum;
  history: Array<NetWorthHistoryDataPoint>;
};

/** An offer of any kind as one flat card. */
export type ProductOfferEntity = {
  /**
   * Flattens offers of different kinds so that one component can show them. Most ids and texts are
   * required here although they are nullable on the offers, so whoever builds it has to supply
   * fallbacks. It has no id field; marketplaceId is the one to use as a key.
   */
  __typename?: 'ProductOfferEntity';
  approvalLikelihood?: Maybe<Scalars['Float']['output']>;
  bestOfAwards?: Maybe<Array<BestOfAward>>;
  /**
   * JSON like drivers and detailedDrivers, so the button's link and text lose the types that
   * EntityPlacementCta gives them. Check the shape when reading.
   */
  cta: Scalars['JSON']['output'];
  detailedDrivers?: Maybe<Scalars['JSON']['output']>;
  displayName: Scalars['String']['output'];
  drivers: Scalars['JSON']['output'];
  federallyInsuredAnnotation?: Maybe<Scalars['String']['output']>;
  imageSource: Scalars['String']['output'];
  institutionId: Scalars['String']['output'];
  marketplaceId: Scalars['String']['output'];
  maxFico?: Maybe<Scalars['Int']['output']>;
  minFico?: Maybe<Scalars['Int']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  productId: Scalars['String']['output'];
  reviewLink: Scalars['String']['output'];
  /**
   * Not nullable, while the rating on the offers is. A 0 may therefore stand for an offer without
   * a rating and shouldn't be drawn as a bad one without a thought.
   */
  starRating: Scalars['Float']['output'];
  /**
   * The original offer, typed for credit cards. Expect null for banking and loan offers and use
   * the flat fields for them.
   */
  offer?: Maybe<CreditCardsOfferV2>;
};

/**
 * Describes a category for the screen and for analytics in one object. categoryIdentifier is the
 * value for logic and title the text for the member, so don't compare by title.
 */
export type BestCreditCardCategoryData = {
  __typename?: 'BestCreditCardCategoryData';
  analyticsCategory: Scalars['String']['output'];
  title: Scalars['String']['output'];
  categoryIdentifier: Scalars['String']['output'];
  /**
   * Any JSON, required even when there is nothing to add, so an empty object is the natural
   * filler. It goes along with analyticsCategory in events.
   */
  analyticsAdditionalAttributes: Scalars['JSON']['output'];
};
