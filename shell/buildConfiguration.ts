import { addressOption } from './address';

/** The server that serves the app: the page's own in a browser, the development server elsewhere. */
const server = globalThis.location?.origin ?? 'http://localhost:8081';
const sandbox = `${server}/sandbox`;

/**
 * Where the app points. By default the sandbox answers everything; to use a real back end, put its addresses here.
 * Service addresses have no slash at the end, those of the site and the help centre have one.
 */
export const buildConfiguration = {
  /** "production", "beta", "staging" or "development". */
  RELEASE_STAGE: addressOption('stage') ?? 'development',
  APP_ID: 'quillhaven-mobile',
  CLIENT_ID: 'quillhaven-mobile',

  APOLLO_BASE_URL: `${sandbox}/graphql`,
  IDENTITY_BASE_URL: `${sandbox}/identity`,
  MEMBER_DATA_BASE_URL: `${sandbox}/member-data`,
  FACTORY_BASE_URL: `${sandbox}/factory`,
  BILLS_SERVICES_BASE_URL: `${sandbox}/bills-services`,
  CALCULATIONS_BASE_URL: `${sandbox}/calculations`,
  DIYSERVICES_BASE_URL: `${sandbox}/diy-services`,
  HOME_BASE_URL: `${sandbox}/home`,
  WEALTH_RECOMMENDER_BASE_URL: `${sandbox}/wealth-recommender`,
  QH_API_BASE_URL: `${sandbox}/api`,
  QUILLHAVEN_API_BASE_URL: `${sandbox}/offers`,
  QH_SEARCH_SERVICE_API_BASE_URL: `${sandbox}/search`,
  QH_WP_API_BASE_URL: `${sandbox}/content`,
  QH_SITE_URL: `${sandbox}/site/`,
  HELP_CENTRE_URL: `${sandbox}/help/`,

  /** Finds addresses. Google's own wants a `GOOGLE_PLACES_KEY` as well. */
  GOOGLE_PLACES_BASE_URL: `${sandbox}/places`,

  PLAID_ENVIRONMENT: 'sandbox',
  /** Serves the page on which a member links a bank. */
  PLAID_LINK_BASE_URL: `${sandbox}/plaid`,
  /** The API as test banks reach it. */
  QH_TEST_API_BASE_URL: `${sandbox}/api`,
};
