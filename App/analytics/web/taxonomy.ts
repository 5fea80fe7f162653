const keyOf = (value: string) =>
  value
    .toUpperCase()
    .replaceAll('&', 'AND')
    .replace(/[^A-Z0-9]+/g, '_')
    .replace(/^_|_$/g, '');

/** A key is its value in capitals: "Travel & Rewards" is `TRAVEL_AND_REWARDS`. The others don't follow the rule. */
const taxonomy = (values: string, others: Readonly<Record<string, string>>): Readonly<Record<string, string>> => ({
  ...Object.fromEntries(
    values
      .trim()
      .split(/;\s+/)
      .map((value) => [keyOf(value), value]),
  ),
  ...others,
});

// Where a web page stands in the site

const UNKNOWN = 'UNKNOWN';

export const VERTICAL = taxonomy(
  `
  UNKNOWN; Auto Insurance; Auto Loans; Banking; Bills; Community; Corporate; Credit; Credit Cards; Debt;
  Deciding to Buy; Health; Homeowners Insurance; Investing; Life Insurance; Making Money; Managing Money;
  Other Insurance; Other Loans; Owning a Home; Personal Loans; Selling a Home; Shopping; Shopping for a Home;
  Shopping for a Mortgage; Small Business; Student Loans; Taxes; Travel; Utilities; Your Account; Your Car;
  Your Credit Score; Your House; Your Member Home; Your Money; Your Offers; Your Rewards; Your Transfers
`,
  { YOUR_DASHBOARD: UNKNOWN, YOUR_HOME: UNKNOWN },
);

export const TOPIC = taxonomy(
  `
  UNKNOWN; About; Adjustable Rate Mortgages; Advisors; Airline Credit Cards; Airline Fees; Airport Details; All Deals;
  Applying for a Mortgage; Ask An Advisor; Auto Insurance Basics; Auto Insurer Reviews; Auto Lender Reviews;
  Auto Loans Basics; Balance Transfer Credit Cards; Bank & Credit Union Reviews; Bank Bonuses & Promotions;
  Banking Basics; Banking News; Bankruptcy; Best Credit Cards; Best Places Studies; Best-Of Awards; Black Friday;
  Brokerages; Budgeting; Business Credit Cards; Buying Auto Insurance; Buying Homeowners Insurance;
  Buying Life Insurance; Buying a Car; Buying a Second Home; CDs; Car Title Loans; Careers; Cash Back Credit Cards;
  Cash Management Accounts; Cell Phones; Checking Accounts; Closing Costs and Process; College Savings;
  Community Account Help; Community Basics; Company Blog; Compare Products; Cost of Home Improvements; Cost of Living;
  Credit Building; Credit Card Basics; Credit Card Data; Credit Card Promos; Credit Cards for Average or Fair Credit;
  Credit Cards for Bad Credit; Credit Counseling; Credit Profile Security; Credit Report; Credit Score;
  Credit Score Range; Credit Scores for Mortgages; Daily Deals; Debt Collection; Debt Consolidation;
  Debt Consolidation Loan; Debt Payoff; Debt Settlement; Deciding to Rent vs. Buy; Disability Insurance; Down Payment;
  Energy, Gas & Water; Engineering Blog; Estate Planning; FHA Loans; Financial Account Aggregation;
  Financial Education; Financial Health; Find Institutions; Finding Health Insurance; First-time Home Buyers;
  Free Money; Frugal Living; General Discussion; General Homebuying & Mortgages Tips;
  General Mortgage Lender & Broker Tips; Get Offer; Get Stock Quotes; Getting a Personal Loan; Gig Economy;
  Handling Bills; Having a Car; Holiday Tips & News; Holidays; Home Affordability; Home Equity; Home PR Studies;
  Home Value; Homeowners Insurance Basics; Homeowners Insurer Reviews; Hospital Details; Housing & Mortgage Trends;
  How I Bought a Home; How to Save; Inspections and Appraisals; Integrated Account Opening; Internet & TV;
  Investing Strategy; Investment Properties; Leadership; Legal; Life & Money; Life Insurance Basics;
  Life Insurer Reviews; Login; Long Term Care Insurance; Low Interest & No Fee Credit Cards; Loyalty Programs;
  Making an Offer on a Home; Managing Health Insurance; Managing Medical Bills; Managing Your Mortgage; Medical Costs;
  Member Home; Member Marketplace; Money Market Accounts; Money Transfer; Mortgage Insurance; Mortgage Rates;
  Mortgage Refinance; Mortgage Term; Moving; Nearby Deals; Net Worth; Non-Government Loan Types;
  Nontraditional Mortgages; Onboarding; Online Deals; Other Vehicle Insurance; Our Writers; Parenting; Partners;
  Pawnshop Loans; Payday Loans; Paying for College; Personal Loan Lender Reviews; Personal Loan Rates; Pet Insurance;
  Planning for College; Prepaid Debit Cards; Prequalifying and Preapproval; Press Kit; Press Releases & News;
  Product Comparisons; Property Taxes; Refinancing Student Debt; Registration; Relationships; Renters Insurance;
  Repaying Student Debt; Retirement Accounts; Reverse Mortgages; Reward Optimization; Rewards Credit Cards;
  Running Your Business; Savings Accounts; Scams; Security; Selecting a Mortgage Lender; Selling a Home; Settings;
  Shopping News; Shopping Tips; Small Business Lender Reviews; Small Business Loans; Social Security;
  Starting a Business; Student Credit Cards; Student Loan Lender Reviews; Tax Planning; Tax Preparation;
  Tips for Homeowners; Travel & Rewards; Travel Credit Cards; Travel Deals; Travel Insurance; Types of Homes to Buy;
  Types of Personal Loans; USDA Loans; User Questions; User Reviews; VA Loans; Vacations & Trip Planning; Weddings;
  What Affects Your Credit Score; Working with Real Estate Agents; Your Balances; Your Bills; Your Car; Your Cards;
  Your Credit Score; Your Connected Accounts; Your Debt; Your House; Your Rewards; Your Savings; Your Spending;
  Your Transfers
`,
  {
    COLLEGE_AND_EARLY_ADULTHOOD: 'College / Early Adulthood',
    HELP_AND_FAQS: 'Help / FAQs',
    MEMBER_SIGNUP_AND_SIGNIN: 'Member Sign-Up / Sign In',
    PREQUAL_FLOW: 'Pre-Qual Flow',
    ACCOUNTS_AND_SETTINGS: UNKNOWN,
    YOUR_DASHBOARD: UNKNOWN,
    YOUR_HOME: UNKNOWN,
  },
);

export const PAGE_TEMPLATE = taxonomy(
  `
  UNKNOWN; Calculator; Column; Dashboard; Dashboard Detail; Essay; General Answer; Guides; Head-to-Head;
  Head-to-Head (Product); Home Page; Investigative; Legacy; Lifestyle; Listicle; Onboarding; PreQual; Recommendation;
  Recommendation Detail; Resource; Review (Institution); Review (Product); Roundup; Step-by-Step; Studies;
  Timely Story; Tool; Topic Hub; Vertical Hub
`,
  { IAA: 'Insights and Actions' },
);

export const PAGE_TYPE = taxonomy(
  `
  UNKNOWN; Article; Calculator; Hub; Member Home; Offers; Offer Detail; Recommendation; Review; Roundup; Settings;
  Signup; Tool
`,
  { HOMEPAGE: 'Home Page', IAA: 'Insights and Actions', DASHBOARD: UNKNOWN, ONBOARDING: UNKNOWN },
);

export const FUNNEL_STAGE = taxonomy(
  `
  UNKNOWN; Decide; Learn; Learn-Decide; Manage; Navigate; Onboard; PreQual; Register; Transact
`,
  { ACCOUNT: UNKNOWN },
);
