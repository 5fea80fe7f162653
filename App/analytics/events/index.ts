/*
 * Joins the tables of all categories into one tree and has nameEvents derive each event's name
 * from its place in it. A category is given as a function, so its table is read and named only
 * when its key is first accessed, and the result is kept for later reads. GLOBAL_EVENTS is spread
 * instead: its table is read at once and its entries stand at the top level, such as
 * GLOBAL_LOADER.SHOW.
 */
import { ACCOUNTS } from './categories/accounts';
import { APPSFLYER } from './categories/appsflyer';
import { AUTH } from './categories/auth';
import { BILLSHARK } from './categories/billshark';
import { CASH_DASH } from './categories/cashDash';
import { CASH_FLOW } from './categories/cashFlow';
import { CONTENT } from './categories/content';
import { CREDIT_CARDS } from './categories/creditCards';
import { CREDIT_SCORE } from './categories/creditScore';
import { DWH } from './categories/dwh';
import { FEATURE_DISCOVERY } from './categories/featureDiscovery';
import { FINANCIAL_PROFILE } from './categories/financialProfile';
import { GLOBAL_EVENTS } from './categories/globalEvents';
import { HOME } from './categories/home';
import { KNOW_MY_WALLET } from './categories/knowMyWallet';
import { LOCATION } from './categories/location';
import { MARKET } from './categories/market';
import { MAXIMIZE } from './categories/maximize';
import { MOMENT_OF_DELIGHT } from './categories/momentOfDelight';
import { NET_WORTH } from './categories/netWorth';
import { NOTIFICATIONS } from './categories/notifications';
import { ONBOARDING } from './categories/onboarding';
import { PERF } from './categories/perf';
import { PROFILE_COMPLETION } from './categories/profileCompletion';
import { SETTINGS } from './categories/settings';
import { TRANSACTIONS } from './categories/transactions';
import { UIA } from './categories/uia';
import { YODLEE } from './categories/yodlee';
import { nameEvents } from './nameEvents';

export { ArticleErrorReason } from './categories/content';
export { AmplitudePropConfigTypes, type EventPropConfigs } from './defineEvent';
export type { AmplitudeEventConfig } from './nameEvents';

/** Every legacy event of the app, by category: hand one of its leaves to `trackLegacyAmplitudeEvent`. */
export const LEGACY_AMPLITUDE_EVENT_CONFIGS = nameEvents({
  // The keys here are part of the names that get sent, so renaming one renames the events below
  // it.
  ACCOUNTS: () => ACCOUNTS,
  APPSFLYER: () => APPSFLYER,
  AUTH: () => AUTH,
  BILLSHARK: () => BILLSHARK,
  // This key has an entry in OLD_NAMES, so TOGGLE_DATE under MV_M is sent as
  // ZodeDazu.MvM.ToggleDate.
  CASH_DASH: () => CASH_DASH,
  CASH_FLOW: () => CASH_FLOW,
  CONTENT: () => CONTENT,
  CREDIT_CARDS: () => CREDIT_CARDS,
  // The usual case: the key turns into CreditScore, and VIEW_CARD below it into
  // CreditScore.ViewCard.
  CREDIT_SCORE: () => CREDIT_SCORE,
  // Events below this key don't get its name in front, so their own keys must differ from each
  // other across all groups.
  DWH: () => DWH,
  FEATURE_DISCOVERY: () => FEATURE_DISCOVERY,
  FINANCIAL_PROFILE: () => FINANCIAL_PROFILE,
  HOME: () => HOME,
  KNOW_MY_WALLET: () => KNOW_MY_WALLET,
  LOCATION: () => LOCATION,
  MARKET: () => MARKET,
  MAXIMIZE: () => MAXIMIZE,
  MOMENT_OF_DELIGHT: () => MOMENT_OF_DELIGHT,
  NET_WORTH: () => NET_WORTH,
  NOTIFICATIONS: () => NOTIFICATIONS,
  ONBOARDING: () => ONBOARDING,
  PERF: () => PERF,
  PROFILE_COMPLETION: () => PROFILE_COMPLETION,
  SETTINGS: () => SETTINGS,
  TRANSACTIONS: () => TRANSACTIONS,
  UIA: () => UIA,
  YODLEE: () => YODLEE,
  ...GLOBAL_EVENTS,
});
