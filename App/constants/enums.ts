/*
 * Collects the app's enumerations as constant objects, each paired with a type of the same name
 * that is the union of its values. Code can thus write a named entry where it needs a value and
 * use the same name for a parameter's type, without a TypeScript enum. The values are plain
 * strings for accounts, transactions, net worth, onboarding, events and product lists. Their
 * spelling varies from table to table, so a value from one table cannot be assumed to match a
 * similar one in another.
 */
import type { FinancialTransactionCategory } from '@/graphql/generated/operations';

/**
 * Gives the union of a table's values. It yields exact strings only because the tables are
 * declared `as const`; without that, ButtonTypes would widen to string and accept any text.
 */
type ValueOf<Table> = Table[keyof Table];

export const ButtonTypes = {
  Normal: 'normal',
  Light: 'light',
  LightGreen: 'lightGreen',
  SSO: 'sso',
} as const;
/**
 * Types and values live in separate namespaces, so the shared name is legal and one import brings
 * both: ButtonTypes.SSO is the string 'sso', while a parameter of type ButtonTypes takes any of
 * the four strings.
 */
export type ButtonTypes = ValueOf<typeof ButtonTypes>;

export const ArticleType = {
  GeneralAnswer: 'general_answer',
  Legacy: 'legacy',
  Lifestyle: 'lifestyle',
  Listicle: 'listicle',
  Resource: 'resource',
  StepByStep: 'step_by_step',
  Unknown: 'unknown',
} as const;
/**
 * 'unknown' is a member like the rest, so a switch over article types has to cover it.
 */
export type ArticleType = ValueOf<typeof ArticleType>;

/** The fields of an article that a search asks for. */
export const SearchResultKeys = ['author_names', 'link', 'media_urls', 'published_at', 'title_sanitized'] as const;

/** The category of a member's account; the tables after it hold the subcategories of each. */
export const UserFinancialAccountCategory = {
  Cash: 'CASH',
  CreditCard: 'CREDIT_CARD',
  Investment: 'INVESTMENT',
  Loan: 'LOAN',
  Retirement: 'RETIREMENT',
} as const;
/**
 * 'CREDIT_CARD' is a category here and also a subcategory in UserCreditCardSubcategory. The string
 * alone does not tell which is meant, so keep the two fields apart.
 */
export type UserFinancialAccountCategory = ValueOf<typeof UserFinancialAccountCategory>;

/**
 * The key SavingsAccounts is plural but its value, 'SAVINGS_ACCOUNT', is not. Compare with the
 * entry rather than with text derived from the key.
 */
export const UserCashSubcategory = {
  Cd: 'CD',
  CheckingAccount: 'CHECKING_ACCOUNT',
  Commuter: 'COMMUTER',
  Fsa: 'FSA',
  MoneyMarket: 'MONEY_MARKET',
  PaymentApp: 'PAYMENT_APP',
  PrepaidCard: 'PREPAID_CARD',
  SavingsAccounts: 'SAVINGS_ACCOUNT',
} as const;
export type UserCashSubcategory = ValueOf<typeof UserCashSubcategory>;

/**
 * Keys that begin with a digit need quotes here and brackets where they are read, as in
 * UserRetirementSubcategory['401k'], which is '401K'.
 */
export const UserRetirementSubcategory = {
  '401a': '401A',
  '401k': '401K',
  '401kRoth': '401K_ROTH',
  '403b': '403B',
  '403bRoth': '403B_ROTH',
  '457Plan': '457_PLAN',
  EmployeeSavingsPlan: 'EMPLOYEE_SAVINGS_PLAN',
  Ira: 'IRA',
  IraRoth: 'IRA_ROTH',
  IraSep: 'IRA_SEP',
  IraSimple: 'IRA_SIMPLE',
  OtherRetirement: 'OTHER_RETIREMENT',
  PensionPlan: 'PENSION_PLAN',
  ProfitSharingPlan: 'PROFIT_SHARING_PLAN',
  ThriftSavingsPlan: 'THRIFT_SAVINGS_PLAN',
} as const;
export type UserRetirementSubcategory = ValueOf<typeof UserRetirementSubcategory>;

/**
 * CashManagementAccount is listed here and not among the cash subcategories, so code that picks
 * accounts by the cash table does not find it.
 */
export const UserInvestmentSubcategory = {
  '529Plan': '529_PLAN',
  Annuity: 'ANNUITY',
  Brokerage: 'BROKERAGE',
  CashManagementAccount: 'CASH_MANAGEMENT_ACCOUNT',
  EducationSavingsAccount: 'EDUCATION_SAVINGS_ACCOUNT',
  EmployeeStockOptionPlan: 'EMPLOYEE_STOCK_OPTION_PLAN',
  EmployeeStockPlan: 'EMPLOYEE_STOCK_PLAN',
  Hra: 'HRA',
  Hsa: 'HSA',
  OtherInvestment: 'OTHER_INVESTMENT',
  Trust: 'TRUST',
  UtmaUgmaMinorsAccount: 'UTMA_UGMA_MINORS_ACCOUNT',
} as const;
export type UserInvestmentSubcategory = ValueOf<typeof UserInvestmentSubcategory>;

export const UserCreditCardSubcategory = {
  ChargeCard: 'CHARGE_CARD',
  CreditCard: 'CREDIT_CARD',
  OtherCard: 'OTHER_CARD',
  StoreCard: 'STORE_CARD',
} as const;
export type UserCreditCardSubcategory = ValueOf<typeof UserCreditCardSubcategory>;

/**
 * HomeLoan and Mortgage are separate values; a test for one does not match the other.
 */
export const UserLoanSubcategory = {
  AutoLoan: 'AUTO_LOAN',
  HomeLoan: 'HOME_LOAN',
  LineOfCredit: 'LINE_OF_CREDIT',
  Mortgage: 'MORTGAGE',
  OtherLoan: 'OTHER_LOAN',
  PersonalLoan: 'PERSONAL_LOAN',
  StudentLoan: 'STUDENT_LOAN',
} as const;
export type UserLoanSubcategory = ValueOf<typeof UserLoanSubcategory>;

/** What money was spent on, or where it came from. */
export const TransactionCategoriesV2 = {
  ENTERTAINMENT: 'ENTERTAINMENT',
  FEES: 'FEES',
  GROCERIES: 'GROCERIES',
  HEALTH: 'HEALTH',
  HOUSING: 'HOUSING',
  INCOME: 'INCOME',
  OTHER: 'OTHER',
  RESTAURANTS: 'RESTAURANTS',
  SHOPPING: 'SHOPPING',
  TRANSFERS: 'TRANSFERS',
  TRANSPORT: 'TRANSPORT',
  TRAVEL: 'TRAVEL',
  UTILITIES: 'UTILITIES',
} as const satisfies { [Name in FinancialTransactionCategory]: Name };
/**
 * The `satisfies` check above keeps this union equal to the schema's category type: a category
 * missing here, or one too many, fails to compile.
 */
export type TransactionCategoriesV2 = ValueOf<typeof TransactionCategoriesV2>;

export const TransactionsListLocation = {
  TRANSACTIONS_SCREEN: 'TransactionsScreen',
  MERCHANT_DETAILS: 'MerchantDetails',
  BILL_DETAILS: 'BillDetails',
} as const;
export type TransactionsListLocation = ValueOf<typeof TransactionsListLocation>;

export const TopProviderType = {
  BANKING: 'BANKING',
  CREDIT_CARDS: 'CREDIT_CARDS',
  DEFAULT: 'DEFAULT',
  INVESTMENT_ACCOUNTS: 'INVESTMENT_ACCOUNTS',
  MORTGAGES: 'MORTGAGES',
  PERSONAL_LOANS: 'PERSONAL_LOANS',
  STUDENT_LOANS: 'STUDENT_LOANS',
} as const;
export type TopProviderType = ValueOf<typeof TopProviderType>;

/** Whether a member uses a feature yet. */
export const ActivationStateTypes = {
  ACTIVATED: 'Activated',
  UNACTIVATED: 'Unactivated',
} as const;
export type ActivationStateTypes = ValueOf<typeof ActivationStateTypes>;

/**
 * Repeats the two states above and adds 'Blocked'. A value of ActivationStateTypes can therefore
 * be assigned to this type, but not the other way round until 'Blocked' has been ruled out.
 */
export const ActivationWithBlockStateTypes = {
  ACTIVATED: 'Activated',
  UNACTIVATED: 'Unactivated',
  BLOCKED: 'Blocked',
} as const;
export type ActivationWithBlockStateTypes = ValueOf<typeof ActivationWithBlockStateTypes>;

/** The same, as the home screen reports it. */
export const FeatureEnrollmentStatus = {
  Enrolled: 'enrolled',
  Unenrolled: 'unenrolled',
} as const;
/**
 * The words differ from those of the activation states, so 'Activated' has to be mapped to
 * 'enrolled'; comparing the two directly is never true.
 */
export type FeatureEnrollmentStatus = ValueOf<typeof FeatureEnrollmentStatus>;

/** The features behind the home screen's top numbers. */
export const profileCompletionTypes = {
  CASH_FLOW: 'cash_flow',
  CREDIT_SCORE: 'credit_score',
  NET_WORTH: 'net_worth',
  PLAY_YOUR_CARDS_RIGHT: 'play_your_cards_right',
} as const;
/**
 * Table and type both begin with a small letter, unlike the others here, so imports have to match
 * that spelling.
 */
export type profileCompletionTypes = ValueOf<typeof profileCompletionTypes>;

export const ProfileChangeDirections = {
  UP: 'UP',
  Down: 'DOWN',
} as const;
/**
 * The keys are spelled UP and Down while the values are 'UP' and 'DOWN'. Looking the table up by
 * value would thus find 'UP' but not 'DOWN'.
 */
export type ProfileChangeDirections = ValueOf<typeof ProfileChangeDirections>;

/** How a change reads: it colours the arrow beside the figure. */
export const ProfileChangeSentiments = {
  Positive: 'POSITIVE',
  Negative: 'NEGATIVE',
  Neutral: 'NEUTRAL',
} as const;
/**
 * credit.ts declares a type with the same strings. Both are unions of literals, so the compiler
 * accepts a value of one where the other is expected.
 */
export type ProfileChangeSentiments = ValueOf<typeof ProfileChangeSentiments>;

export const NetWorthBreakdownItems = {
  NetWorth: 'NetWorth',
  Assets: 'Assets',
  Debts: 'Debts',
  HomeEquity: 'HomeEquity',
  OtherProperties: 'OtherProperties',
} as const;
export type NetWorthBreakdownItems = ValueOf<typeof NetWorthBreakdownItems>;

/** Whether the address form came filled in from the member's credit report. */
export const NetWorthAddressScreenPageState = {
  NoTUPrefill: 'NoTUPrefill',
  TUPrefill: 'TUPrefill',
} as const;
export type NetWorthAddressScreenPageState = ValueOf<typeof NetWorthAddressScreenPageState>;

/** Whether the member goes on to add a mortgage. */
export const NetWorthConfirmHomeValueScreenCtaTypes = {
  AddMortgageNext: 'addMortgageNext',
  EndAfterHomeValue: 'endAfterHomeValue',
} as const;
export type NetWorthConfirmHomeValueScreenCtaTypes = ValueOf<typeof NetWorthConfirmHomeValueScreenCtaTypes>;

export const NetWorthAccountVisibilityType = {
  HideFromNetWorthOnly: 'hideFromNetWorthOnly',
  HideEverywhere: 'hideEverywhere',
} as const;
/**
 * Neither value stands for a visible account, so that state has to be expressed in another way,
 * such as by leaving the value out.
 */
export type NetWorthAccountVisibilityType = ValueOf<typeof NetWorthAccountVisibilityType>;

/**
 * The four strings combine two causes with two answers each: 'cant_find_value' and
 * 'technical_issue' come first, and what follows tells the answers apart.
 */
export const HomeValueResultErrorAnalyticsMessage = {
  CantFindValueGoBack: 'cant_find_value_go_back',
  CantFindValueGotIt: 'cant_find_value_got_it',
  TechnicalIssueHelp: 'technical_issue_help',
  TechnicalIssueTryAgain: 'technical_issue_try_again',
} as const;
export type HomeValueResultErrorAnalyticsMessage = ValueOf<typeof HomeValueResultErrorAnalyticsMessage>;

export const NetWorthFilterColorsEnum = {
  GREEN: 'green',
  BLUE: 'blue',
} as const;
export type NetWorthFilterColorsEnum = ValueOf<typeof NetWorthFilterColorsEnum>;

export const NetWorthFinancialAssetType = {
  Account: 'ACCOUNT',
} as const;
/**
 * With one entry the union is the single string 'ACCOUNT'. A second entry widens the type wherever
 * it is used, and code that assumes an account then has to check.
 */
export type NetWorthFinancialAssetType = ValueOf<typeof NetWorthFinancialAssetType>;

/**
 * Finer than UserFinancialAccountCategory and in lower case. Loans appear as 'loan', 'mortgage'
 * and 'non_mortgage_loan', so a category such as 'LOAN' needs a mapping before it can be compared
 * with a group.
 */
export const BreakdownAccountGroupType = {
  CHECKING: 'checking',
  CREDIT_CARD: 'credit_card',
  HOME_VALUE: 'home_value',
  INVESTMENT: 'investment',
  LOAN: 'loan',
  MORTGAGE: 'mortgage',
  NON_MORTGAGE_LOAN: 'non_mortgage_loan',
  RETIREMENT: 'retirement',
  SAVINGS: 'savings',
  AUTO: 'auto',
  PERSONAL_PROPERTY: 'personal_property',
} as const;
export type BreakdownAccountGroupType = ValueOf<typeof BreakdownAccountGroupType>;

/** The path that onboarding takes. */
export const OnboardingAuthTypes = {
  Register: 'register',
  SignIn: 'signin',
} as const;
export type OnboardingAuthTypes = ValueOf<typeof OnboardingAuthTypes>;

export const AppLaunchFailureReason = {
  Offline: 'offline',
  PoorConnection: 'poor_connection',
  ServiceError: 'service_error',
  Unknown: 'unknown',
} as const;
/**
 * 'unknown' gives a launch that failed for none of the named causes a value to report.
 */
export type AppLaunchFailureReason = ValueOf<typeof AppLaunchFailureReason>;

/** Events that may open a survey or a request for a review. */
export const EngageEvents = {
  ViewHomeTab: 'View Home Tab',
  ViewCreditTab: 'View Credit Tab',
  ViewCashflowTab: 'View Cash Flow Tab',
  ViewNetworthTab: 'View Net Worth Tab',
  ViewOptimizeTab: 'View Optimize Tab',
  ViewCreditCardDetails: 'View Credit Card Details',
  ViewFullCreditReport: 'View Full Credit Report',
  AddBill: 'Add Bill',
  AddHomeValue: 'Add Home Value',
  AddIncome: 'Add Income',
  ClickApplyNow: 'Click Apply Now',
  ClickLearnContent: 'Click on Content',
  ClickTopNumberTile: 'Click Top Number',
  ClickUIAInsights: 'Click UI&A Insights',
  EditTransaction: 'Edit Transaction',
  FeedCardAction: 'Click on Feed Card',
  LinkFinancialInstitution: 'Link Financial Institution',
  LinkRewardsCard: 'Link Rewards Card',
  RunSimulation: 'Run Simulation',
  SetIdealBalance: 'Set Ideal Balance',
  TuAuthSuccess: 'TU Authentication Successful',
  ViewContentPackArticle: 'View Content Pack Article',
  ViewMoMSpending: 'View MoM Spending',
  ViewPYCR: 'View PYCR',
  ViewTransaction: 'View Transaction',
} as const;
/**
 * Holds the same strings as the type in engageEvents.ts, so values of the two are interchangeable.
 * A text changed in only one of the tables ends that.
 */
export type EngageEvents = ValueOf<typeof EngageEvents>;

/** The lists of recommended products in the marketplace. */
export const BankingRoundupIdentifiers = {
  HighYieldOnlineSavingsAccounts: 'high-yield-online-savings-accounts',
  CdRates: 'cd-rates',
  CheckingAccounts: 'checking-accounts',
  MoneyMarketAccounts: 'money-market-accounts',
  CashManagementAccounts: 'cash-management-accounts',
} as const;
export type BankingRoundupIdentifiers = ValueOf<typeof BankingRoundupIdentifiers>;

export const PersonalLoansRoundupIdentifiers = {
  BestPersonalLoans: 'best-personal-loans',
  SmallPersonalLoans: 'small-personal-loans',
  EmergencyLoans: 'emergency-loans-bad-credit',
  DebtConsolidationLoans: 'consolidation-loans',
  FastPersonalLoans: 'quick-personal-loans-fast-cash',
  HomeImprovementLoans: 'personal-loans-home-improvement',
  InstallmentLoans: 'installment-loans-bad-credit',
} as const;
/**
 * Identifiers cannot be worked out from their keys: EmergencyLoans is 'emergency-loans-bad-credit'
 * and FastPersonalLoans is 'quick-personal-loans-fast-cash'. Read them from the table.
 */
export type PersonalLoansRoundupIdentifiers = ValueOf<typeof PersonalLoansRoundupIdentifiers>;
