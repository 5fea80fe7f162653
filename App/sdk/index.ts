/*
 * Builds the program's service clients from the environment's settings and hands out one set of
 * them. initQhApiSdk runs first, because the ServiceSDK it returns is passed on to most of the
 * other clients; CalculationsSDK and WpApiSDK get only their own settings. Nothing is built at
 * import: the first getServiceClients call does the work and later calls return the same object.
 */
import { environment } from '@/constants/environment';
import { REQUEST_TIMEOUT_MS } from '@/constants/requests';
import { getCookiesAsDictionary, getDeviceId } from './cookies';
import { UDPMemberProfilesList } from './identityProfiles';
import { initQhApiSdk } from './initQhApiSdk';
import { browserSessionId, getPageviewId, getUrl } from './pageView';
import {
  BankingProductsSDK,
  BillsServicesSDK,
  CalculationsSDK,
  FactorySDK,
  HomeSDK,
  HouseSDK,
  MyBillsSDK,
  OfferSDK,
  SearchServiceSDK,
  WealthRecommenderSDK,
  WpApiSDK,
} from './services';

export { identityProfilesToExclude, identityProfilesToInclude } from './identityProfiles';
export { initQhApiSdk };

/**
 * Each run makes a separate set with an HTTP client of its own, so other code should go through
 * getServiceClients.
 */
const makeServiceClients = () => {
  const { CLIENT_ID: clientID, QH_API_BASE_URL } = environment;
  const apiSdk = initQhApiSdk({
    applicationID: environment.APP_ID,
    clientID,
    identityBaseUrl: environment.IDENTITY_BASE_URL,
    diyServicesBaseUrl: environment.DIYSERVICES_BASE_URL,
    userDataPlatformBaseUrl: environment.MEMBER_DATA_BASE_URL,
    identityAntifraudPass: Boolean(environment.IDENTITY_ANTIFRAUD_PASS),
    shimUDP: true,
    UDPMemberProfilesList,
    xhrTimeout: REQUEST_TIMEOUT_MS,
    getCookies: ({ url }) => getCookiesAsDictionary(url),
    getCookieIdOverride: getDeviceId,
    // Wrapped in a function so that the imported value is read when it is asked for, not when the
    // clients are made.
    getBrowserSessionIdOverride: () => browserSessionId,
    getPageviewId,
    getUrl,
  });
  const { ServiceSDK, IdentitySDK, DiyServicesSDK } = apiSdk;

  return {
    apiSdk,
    ServiceSDK,
    IdentitySDK,
    DiyServicesSDK,
    HomeSDK: HomeSDK({ ServiceSDK, homeBaseUrl: environment.HOME_BASE_URL }),
    HouseSDK: HouseSDK({ ServiceSDK, houseBaseUrl: `${QH_API_BASE_URL}/house-service` }),
    WealthRecommenderSDK: WealthRecommenderSDK({
      ServiceSDK,
      wealthRecommenderBaseUrl: environment.WEALTH_RECOMMENDER_BASE_URL,
    }),
    FactorySDK: FactorySDK({ ServiceSDK, factoryBaseUrl: environment.FACTORY_BASE_URL }),
    MyBillsSDK: MyBillsSDK({ ServiceSDK, myBillsServiceBaseUrl: `${QH_API_BASE_URL}/my-bills` }),
    BillsServicesSDK: BillsServicesSDK({ ServiceSDK, billsServicesBaseUrl: environment.BILLS_SERVICES_BASE_URL }),
    CalculationsSDK: CalculationsSDK({ clientID, calculationsBaseUrl: environment.CALCULATIONS_BASE_URL }),
    offerSDK: OfferSDK({ ServiceSDK, offerBaseUrl: `${QH_API_BASE_URL}/marketplace`, version: 1 }),
    /** No screen needs it, so it isn't in the start's script. */
    loadMarketplaceSDK: async () => {
      // The module is fetched at the first call and comes from the module cache afterwards, but
      // each call makes a new client, so a caller who wants a single one must keep it.
      const { MarketplaceSDK } = await import('marketplace/clients/MarketplaceSDK');
      return MarketplaceSDK({ ServiceSDK, marketplaceBaseUrl: `${QH_API_BASE_URL}/marketplace` });
    },
    BankingProductsSDK: BankingProductsSDK({ ServiceSDK, clientID, bankingProductsBaseUrl: QH_API_BASE_URL }),
    SearchServiceSDK: SearchServiceSDK({
      ServiceSDK,
      searchServiceApiBaseUrl: environment.QH_SEARCH_SERVICE_API_BASE_URL,
    }),
    WpApiSDK: WpApiSDK({ wpApiBaseUrl: environment.QH_WP_API_BASE_URL }),
  };
};

/**
 * Inferred from the function, so a client added there is typed here without a second list to
 * maintain.
 */
export type ServiceClients = ReturnType<typeof makeServiceClients>;

/**
 * Lives as long as the module, so whatever the clients hold is shared by all callers in the same
 * process or page.
 */
let clients: ServiceClients | undefined;

/** The one set of service clients, made at the first call. They share one HTTP client, and so headers and time-out. */
export const getServiceClients = (): ServiceClients => {
  // Assigned only once building has succeeded; if it throws, clients stays undefined and the next
  // call tries again.
  clients ??= makeServiceClients();
  return clients;
};
