/*
 * Builds the calls to a platform that keeps records about people, in one half for members and one
 * for visitors. `UserDataPlatformSDK` settles the half and the version, which make the route, and
 * `dataApiFactory` makes the calls over that route in three forms: one record for each person,
 * several for each person, or records without a person. Reads and new records may lack an id;
 * changes and deletions build their address with `path` and throw without one. Where a call takes
 * `from`, it is handed on to the request.
 */
import {
  createRestResource,
  listOf,
  path,
  qhApiRoute,
  type RequestFields,
  recordOf,
  type ServerRequest,
  type ServiceSDK,
} from './http';
import { PROFILES } from './identity/vocabulary';

/**
 * Undefined is allowed so that an id that isn't known yet can be passed; whether it is left out or
 * refused depends on the call.
 */
type Id = string | number | undefined;

/** For reads and new records, which may leave ids out: without one they address the collection. @public */
export const dataApiEndpoint = (entity: string, identity?: Id, entityId?: Id) =>
  `/${[identity && `identities/${identity}`, entity, entityId].filter(Boolean).join('/')}`;

/** The same call for whoever is asking. */
const mine =
  <Rest extends unknown[], Reply>(call: (identity: Id, ...rest: Rest) => Reply) =>
  (...rest: Rest) =>
    call('me', ...rest);

type Json = Record<string, unknown>;

/** A record comes as an `item`, several come as `items`. */
const item = { read: recordOf<{ item?: Json }>({ item: recordOf() }) };
const items = { read: recordOf<{ items?: Json[] }>({ items: listOf(recordOf()) }) };

/** Makes the calls for what the platform keeps: one record or many, about a person or by themselves. @public */
export const dataApiFactory = (service: ServiceSDK, route: (path: string) => string) => {
  // The route already holds half and version, so each factory serves a single version of one half.
  const api = createRestResource(service, route);

  // A person has one record of this kind, so the address ends with the entity and takes no record
  // id: `/identities/m1/global_profile`.
  const getSingularIdentityEntityAPI = (entity: string) => {
    // Changes use this instead of `dataApiEndpoint`, which would drop an absent identity and so
    // address the whole collection.
    const one = (identity: Id) => path`/identities/${identity}/${entity}`;
    // `hasFigures` is true for the financial profile alone, and goes along with post, put and
    // patch but not with reads.
    const change = { ...item, hasFigures: entity === PROFILES.FINANCIAL_PROFILE };
    const calls = {
      // `item` is spread last, so `fields` can add settings but can't replace the reader.
      get: (identity: Id, params?: object, from?: ServerRequest, fields?: RequestFields) =>
        api.get(dataApiEndpoint(entity, identity), params, from, { ...fields, ...item }),
      post: (identity: Id, body?: object, from?: ServerRequest) =>
        api.post(dataApiEndpoint(entity, identity), body, from, change),
      put: (identity: Id, body?: object, from?: ServerRequest) => api.put(one(identity), body, from, change),
      patch: (identity: Id, body?: object, from?: ServerRequest) => api.patch(one(identity), body, from, change),
      // The empty object holds the second place, so that `from` stays the third argument as in the
      // other calls.
      delete: (identity: Id, from?: ServerRequest) => api.delete(one(identity), {}, from),
    };
    // Each `My` call is its namesake with `me` filled in and the other arguments moved up:
    // `getMy(params)` is `get('me', params)`.
    return {
      ...calls,
      getMy: mine(calls.get),
      postMy: mine(calls.post),
      putMy: mine(calls.put),
      patchMy: mine(calls.patch),
      deleteMy: mine(calls.delete),
    };
  };

  // A person may have several records of this kind, so a record id follows the entity:
  // `/identities/me/user_reported_financial_accounts/7`.
  const getPluralIdentityEntityAPI = (entity: string) => {
    // Needs both ids. If the last were left out, a deletion would be aimed at the collection.
    const one = (identity: Id, id: Id) => path`/identities/${identity}/${entity}/${id}`;
    const calls = {
      getAll: (identity: Id, params?: object, from?: ServerRequest) =>
        api.get(dataApiEndpoint(entity, identity), params, from, items),
      // Without an id this asks the same address as `getAll`.
      get: (identity: Id, id: Id, params?: object, from?: ServerRequest) =>
        api.get(dataApiEndpoint(entity, identity, id), params, from, item),
      post: (identity: Id, body?: object, from?: ServerRequest) =>
        api.post(dataApiEndpoint(entity, identity), body, from, item),
      put: (identity: Id, id: Id, body?: object, from?: ServerRequest) => api.put(one(identity, id), body, from, item),
      patch: (identity: Id, id: Id, body?: object, from?: ServerRequest) =>
        api.patch(one(identity, id), body, from, item),
      delete: (identity: Id, id: Id, from?: ServerRequest) => api.delete(one(identity, id), {}, from),
    };
    return {
      ...calls,
      getAllMy: mine(calls.getAll),
      getMy: mine(calls.get),
      postMy: mine(calls.post),
      putMy: mine(calls.put),
      patchMy: mine(calls.patch),
      deleteMy: mine(calls.delete),
    };
  };

  // These records belong to no person, so the address begins with the entity and there are no `My`
  // calls.
  const getPluralEntityAPI = (entity: string) => ({
    getAll: (params?: object, from?: ServerRequest) => api.get(`/${entity}`, params, from, items),
    // The undefined identity drops out of the address: entity `offers` with id 7 gives
    // `/offers/7`.
    get: (id: Id, params?: object, from?: ServerRequest) =>
      api.get(dataApiEndpoint(entity, undefined, id), params, from, item),
    post: (body?: object, from?: ServerRequest) => api.post(`/${entity}`, body, from, item),
    put: (id: Id, body?: object, from?: ServerRequest) => api.put(path`/${entity}/${id}`, body, from, item),
    patch: (id: Id, body?: object, from?: ServerRequest) => api.patch(path`/${entity}/${id}`, body, from, item),
    delete: (id: Id, from?: ServerRequest) => api.delete(path`/${entity}/${id}`, {}, from),
  });

  return { getSingularIdentityEntityAPI, getPluralIdentityEntityAPI, getPluralEntityAPI };
};

/**
 * The profiles travel as JSON text in one parameter. An empty list is sent as `[]`, so the
 * parameter is there even when nothing is named.
 */
const including = (profiles: object) => ({ include_profiles: JSON.stringify(profiles) });

/** The user data platform: one half for signed-in members, one for visitors. */
export const UserDataPlatformSDK = (service: ServiceSDK, config: { userDataPlatformBaseUrl: string }) => {
  const { userDataPlatformBaseUrl } = config;
  // Checked while the client is built, so a missing setting shows at once and not at the first
  // request.
  if (!userDataPlatformBaseUrl) throw new Error('UserDataPlatformSDK requires a valid userDataPlatformBaseUrl');

  // Takes half and version first and returns a function of the address alone, which is the form
  // that `createRestResource` is given.
  const getUserDataPlatformRoute = (half: string, version: number) => (address: string) =>
    qhApiRoute(userDataPlatformBaseUrl, half, version, address);

  // Both halves get the same calls and differ only in the word that the route puts into the
  // address.
  const buildHalf = (half: 'member-data' | 'visitor-data') => {
    // Makes a new set of calls each time and keeps none; they hold no state of their own, so it
    // doesn't matter which set is used.
    const api = (version: number) => dataApiFactory(service, getUserDataPlatformRoute(half, version));
    const profileApi = (name: string, version = 1) => api(version).getSingularIdentityEntityAPI(name);
    // Lets out only listing and adding, though the factory makes the other calls for this entity
    // too.
    const shoppingActions = (version: number) => {
      const { getAllMy, postMy } = api(version).getPluralIdentityEntityAPI('product_shopping_actions');
      return { getAllMy, postMy };
    };
    return {
      profileApi,
      /** By name. */
      getProfiles: (names: readonly string[] = [], from?: ServerRequest, fields?: RequestFields): Promise<Json> =>
        profileApi('profiles').getMy(including(names), from, fields),
      // Takes an object where the first version takes a list of names, so the default is sent as
      // `{}`.
      getProfilesV2: (profiles: object = {}, from?: ServerRequest): Promise<Json> =>
        profileApi('profiles', 2).getMy(including(profiles), from),
      productShoppingActions: shoppingActions(1),
      productShoppingActionsV2: shoppingActions(2),
    };
  };

  const member = {
    ...buildHalf('member-data'),
    // Uses `get` and not `getMy`, so it reads the profiles of the identity given. `member` is
    // looked up when the call is made, by which time it has been assigned.
    getAnyProfilesV2: (identity: string, profiles: object = {}, from?: ServerRequest): Promise<Json> =>
      member.profileApi('profiles', 2).get(identity, including(profiles), from),
  };
  // Serves both the change of email and the reported accounts below.
  const visitorRoute = getUserDataPlatformRoute('visitor-data', 1);
  const visitor = {
    ...buildHalf('visitor-data'),
    // The parameter has the name of the field that is sent, hence its underscore.
    updateEmail: (new_email: string, from?: ServerRequest) =>
      createRestResource(service, visitorRoute).post('update_email', { new_email }, from),
  };

  // Whatever stands here outside `member` belongs to the visitor half: `financialProfile` asks
  // `visitor-data`. The member's own is reached by `member.profileApi('financial_profile')`.
  return {
    member,
    visitor,
    profileApi: visitor.profileApi,
    financialProfile: visitor.profileApi('financial_profile'),
    globalProfile: visitor.profileApi('global_profile'),
    homeConsumerProfile: visitor.profileApi('home_consumer_profile'),
    wpSelfReportedDataProfile: visitor.profileApi('wp_self_reported_data_profile'),
    userReportedFinancialAccounts: dataApiFactory(service, visitorRoute).getPluralIdentityEntityAPI(
      'user_reported_financial_accounts',
    ),
    productShoppingActions: visitor.productShoppingActions,
    productShoppingActionsV2: visitor.productShoppingActionsV2,
  };
};

/**
 * Shares its name with the function, so one import gives both the maker and the type of what it
 * makes.
 */
export type UserDataPlatformSDK = ReturnType<typeof UserDataPlatformSDK>;
