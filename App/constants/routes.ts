/** A link into the app is this, "/" and a route. */
export const QH_APP_URL_PREFIX = 'quillhaven-app://open';

/** The route before any screen has appeared. */
export const INITIAL_ROUTE = 'app-bootstrap';

/** The routes of a feature's screens begin with its prefix and "/". */
export const ROUTE_PREFIXES = {
  AUTH: 'auth',
  ONBOARDING: 'onboarding',
  YODLEE: 'yodlee',
  FDP: 'fdp',
  SMS: 'sms',
  TU_ACTIVATION: 'tu-activation',
  SETTINGS: 'settings',
  CLO: 'card-linked-offers',
  CASH_DASH: 'zodedazu',
  CREDIT: 'credit',
  HOME_OWNERSHIP: 'homeownership',
  REWARDS: 'rewards',
  MARKET: 'market',
  CONTACT_INFO: 'contact-info',
  CASH_FLOW: 'cash-flow',
  NET_WORTH: 'net-worth',
  MAXIMIZE: 'maximize',
  MY_WALLET: 'my-wallet',
} as const;

const { MARKET } = ROUTE_PREFIXES;

/** The routes that code names. */
export const ROUTES = {
  ACCOUNTS: 'accounts',
  ARTICLE: 'article-screen',
  CREDIT_FACTORS: 'credit-factors',
  CREDIT_REPORT: {
    AVERAGE_AGE: 'creditfactoraverageage',
    FULL: 'creditreport',
    DEROGATORY: 'creditfactorderogatory',
    INQUIRIES: 'creditfactorinquiries',
    PAY_HISTORY: 'creditfactorpayhistory',
    TOTAL_ACCOUNTS: 'creditfactortotalaccounts',
    UTILIZATION: 'creditfactorutilization',
  },
  CREDIT_SCORE: 'creditscore',
  CREDIT: 'credit',
  HOME: 'home',
  MARKET: {
    MAIN: `${MARKET}/main`,
    CREDIT_CARDS: {
      BROWSE: `${MARKET}/credit-cards`,
      OFFER_DETAILS: `${MARKET}/credit-card-offer-details`,
      ALL_OFFERS: `${MARKET}/credit-card-all-offers`,
    },
    BANKING: {
      BROWSE: `${MARKET}/banking`,
      OFFER_DETAILS: `${MARKET}/banking-offer-details`,
      ALL_OFFERS: `${MARKET}/banking-all-offers`,
    },
    PERSONAL_LOANS: {
      BROWSE: `${MARKET}/personal-loans`,
      OFFER_DETAILS: `${MARKET}/personal-loans-offer-details`,
      ALL_OFFERS: `${MARKET}/personal-loans-all-offers`,
    },
  },
  MONEY: 'money',
  REWARDS: 'rewards',
  PROFILE_COMPLETION: 'profile-completion',
  MAXIMIZE: 'maximize',
} as const;
