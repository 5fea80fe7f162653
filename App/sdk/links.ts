/*
 * Builds the web addresses that lead out of the app, as plain strings grouped in constant objects.
 * Paths are joined to one of several bases: the blog, the main site, the production site, the help
 * centre or a partner's host. All of it is worked out once, when the module loads, so a base URL
 * that changes in the environment later doesn't reach these strings.
 */
import { environment } from '@/constants/environment';
import { getBlogUrl, getQHUrl } from './url';
import { PARTNERS, PRODUCTION_SITE_URL, STORE_URL, SUPPORT_EMAIL } from './url/hosts';

/**
 * Adds no slash of its own: the paths given here start without one, so the production address has
 * to end with one. Unlike the help centre's, this base isn't read from the environment.
 */
const onProductionSite = (path: string) => PRODUCTION_SITE_URL + path;
/**
 * The base has to end with a slash here too, since "hc" follows it directly. The language is fixed
 * to en-us.
 */
const inHelpCentre = (path: string) => `${environment.HELP_CENTRE_URL}hc/en-us/${path}`;

/**
 * Partner hosts are the other way round: the templates write the slash after them, so those must
 * not end with one. Some addresses stand under two names, such as CA_PRIVACY_URL and
 * DO_NOT_SELL_MY_INFO_URL, or TRANSUNION_URL and TRANSUNION_DISPUTE_URL; when such a page moves,
 * both entries have to change.
 */
export const ExternalLinks = {
  PRIVACY_URL: getBlogUrl('privacy-policy/'),
  TERMS_URL: getBlogUrl('terms-of-use/'),
  CA_PRIVACY_URL: onProductionSite('blog/quillhaven-california-privacy-policy/'),
  DO_NOT_SELL_MY_INFO_URL: onProductionSite('blog/quillhaven-california-privacy-policy/'),
  ADV_URL: getBlogUrl('how-we-make-money/'),
  HOW_TO_BUILD_CREDIT_URL: getBlogUrl('finance/how-to-build-credit/'),
  STORE_URL,
  TRANSUNION_URL: `${PARTNERS.TRANSUNION}/credit-disputes/dispute-your-credit`,
  BILLSHARK_TERMS_URL: `${PARTNERS.BILLSHARK}/quillhaventerms`,
  FINANCIAL_TERMS_URL: onProductionSite('blog/financial-account-access-terms-of-use'),
  SECURITY_URL: onProductionSite('l/security'),
  FIX_CREDIT_REPORT: getBlogUrl('finance/long-fix-error-credit-report/'),
  PERSONAL_LOANS: getQHUrl('personal-loans'),
  INVESTMENT_ACCOUNTS: getBlogUrl('investing/best-online-brokers-for-stock-trading'),
  INVESTING_101: getQHUrl('article/investing/investing-101'),
  MORTGAGES: getQHUrl('mortgages/mortgage-rates'),
  STUDENT_LOANS: getQHUrl('refinancing-student-loans/results'),
  SAVINGS_ACCOUNTS: getQHUrl('banking/best-savings-accounts'),
  AUTO_INSURANCE: getQHUrl('insurance/compare-car-insurance-rates'),
  AUTO_LOANS: getBlogUrl('loans/best-car-loans-for-good-fair-and-bad-credit'),
  LIFE_INSURANCE: getBlogUrl('life-insurance'),
  OUR_PARTNERS: getBlogUrl('our-partners'),
  TRANSUNION_DISPUTE_URL: `${PARTNERS.TRANSUNION}/credit-disputes/dispute-your-credit`,
  CREDIT_COUNSELLING: onProductionSite('blog/finance/credit-counseling/'),
  EQUIFAX: `${PARTNERS.EQUIFAX}/personal/`,
  EQUIFAX_DISPUTES: `${PARTNERS.EQUIFAX}/personal/disputes/`,
  SAVINGS_METHODOLOGY_FAQ: onProductionSite('blog/savings-methodology-faq/'),
  DWOLLA_TERMS_OF_SERVICE: `${PARTNERS.DWOLLA}/legal/tos/`,
  DWOLLA_PRIVACY: `${PARTNERS.DWOLLA}/legal/privacy/`,
  RADIUS_BANK_PRIVACY_POLICY: `${PARTNERS.RADIUS_BANK}/legal/privacy/`,
  RADIUS_BANK_CREATE_LOGIN: `${PARTNERS.RADIUS_BANK_ACCOUNTS}/login?`,
  BEST_CREDIT_CARDS_GAS: getQHUrl('best/credit-cards/gas'),
  BEST_CREDIT_CARDS_GROCERIES: getQHUrl('best/credit-cards/groceries'),
  BEST_CREDIT_CARDS_DINING: getQHUrl('best/credit-cards/restaurants'),
  BEST_CREDIT_CARDS_ENTERTAINMENT: getBlogUrl('credit-cards/best-credit-card-offers-for-entertainment'),
} as const;

/**
 * One article serves two entries below, which differ only in the anchor they add after "#". The
 * path must therefore stay free of an anchor or query of its own.
 */
const LINK_ACCOUNT_ARTICLE = inHelpCentre(
  'articles/115003110626-I-tried-to-link-a-bank-account-to-my-Quillhaven-account-but-am-getting-an-error-message-What-should-I-do-',
);

/**
 * Has to come after ExternalLinks, from which it takes the bank's privacy policy while the module
 * loads.
 */
export const QH_SUPPORT_URLS = {
  BILLSHARK: inHelpCentre('sections/115001108663'),
  CHANGE_EMAIL: inHelpCentre('articles/115001636743-How-do-I-change-my-email'),
  RADIUS_BANK_PRIVACY_POLICY: ExternalLinks.RADIUS_BANK_PRIVACY_POLICY,
  RADIUS_BANK_CONTACT: `${PARTNERS.RADIUS_BANK}/contact/customer-service/`,
  RADIUS_BANK_ELECTRONIC_FUNDS_DISCLOSURE: `${PARTNERS.RADIUS_BANK}/legal/personal-deposit-agreement/`,
  CREDIT_SCORE: inHelpCentre('sections/360003156691-Credit-score-credit-report'),
  MEMBERSHIP: inHelpCentre('categories/115001250746-Getting-started-with-Quillhaven'),
  TU_DISPUTE_FAQ: inHelpCentre(
    'articles/115001636863-I-don-t-recognize-an-account-that-s-listed-on-my-credit-report-How-do-I-find-out-more-about-it-',
  ),
  LINK_ACCOUNT: `${LINK_ACCOUNT_ARTICLE}#Right_Bank_Wrong_Account`,
  LINK_ACCOUNT_TECHNICAL_ISSUES: `${LINK_ACCOUNT_ARTICLE}#Technical_Issues`,
  /** The help centre knows the article by this text, tail included. */
  YODLEE_TO_PLAID_MIGRATION_LOST_DATA_DISCLAIMER: inHelpCentre(
    'articles/360058198151-I-m-re-linking-my-bank-account-Why-am-I-being-told-some-of-my-account-info-may-not-carry-over-&sa=D&source=editors&ust=1615415634133000&usg=0000000000000000000000000000',
  ),
  YODLEE_TO_PLAID_MIGRATION_MISMATCHED_ACCOUNTS: inHelpCentre(
    'articles/360057717732-I-m-re-linking-my-bank-account-Why-am-I-being-told-you-can-t-access-one-of-my-accounts-',
  ),
} as const;

export const QH_SUPPORT_EMAILS = { SUPPORT: SUPPORT_EMAIL } as const;
