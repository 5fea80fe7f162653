/*
 * Reads and saves visitors' profiles, reads their product shopping actions and searches for credit
 * card offers. The actions share one factory, whose options add two clients to the usual ones.
 * Profiles and shopping actions go through `UserDataPlatformSDK`; the offer search uses the
 * callback-based `ServiceSDK.http`, wrapped in a promise.
 */
import { environment } from '@/constants/environment';
import type { ServerRequest, ServiceSDK } from '@/sdk/http';
import type { UserDataPlatformSDK } from '@/sdk/userDataPlatform';
import {
  createAsyncActionFactory,
  createOrUpdate,
  JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE,
  type RequestOptions,
} from '../core';

/** For hosts whose visitors have no account. The app's store has no such clients and asks for none of these. */
const createVisitorRequest = createAsyncActionFactory<
  RequestOptions & { UserDataPlatformSDK: UserDataPlatformSDK; ServiceSDK: ServiceSDK }
>(JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE);

interface Call {
  serverRequest?: ServerRequest;
}

/**
 * Both profile actions take version 1 when none is given.
 */
type ProfileCall = Call & { profileType: string; version?: number };

export const updateVisitorProfile = createVisitorRequest(
  'updateVisitorProfile',
  ({ profileType, profileData, version = 1, serverRequest }: ProfileCall & { profileData: object }) => ({
    makeRequest: ({ identity }, { UserDataPlatformSDK }) => {
      const api = UserDataPlatformSDK.profileApi(profileType, version);
      const update = () => api.patchMy(profileData, serverRequest);
      // A profile in the store is known to exist and is patched directly. One that the store lacks
      // may still exist on the server, so `createOrUpdate` gets both the creation and the update.
      return identity.visitorData.profiles[profileType]
        ? update()
        : createOrUpdate(() => api.postMy(profileData, serverRequest), update);
    },
    meta: { profileType },
  }),
);

export const readVisitorProfile = createVisitorRequest(
  'readVisitorProfile',
  ({ profileType, params, version = 1, serverRequest }: ProfileCall & { params?: object }) => ({
    makeRequest: (_state, { UserDataPlatformSDK }) =>
      UserDataPlatformSDK.profileApi(profileType, version).getMy(params, serverRequest),
    meta: { profileType },
  }),
);

/**
 * The default `{}` lets it be called with no argument at all.
 */
export const readVisitorProductShoppingActions = createVisitorRequest(
  'readVisitorProductShoppingActions',
  ({ params, serverRequest }: Call & { params?: object } = {}) => ({
    makeRequest: (_state, { UserDataPlatformSDK }) =>
      UserDataPlatformSDK.productShoppingActions.getAllMy(params, serverRequest),
  }),
);

const CREDIT_CARD_SEARCH = '/marketplace/offers/v0/credit_cards/search';

/**
 * `payload` is sent as the JSON body, while `meta` isn't sent and is passed on with the action.
 */
export const getOffers = createVisitorRequest(
  'getOffers',
  ({ payload = {}, meta = {} }: { payload?: object; meta?: object } = {}) => ({
    makeRequest: (_state, { ServiceSDK }) =>
      new Promise<unknown>((resolve, reject) => {
        const { QUILLHAVEN_API_BASE_URL, CLIENT_ID } = environment;
        ServiceSDK.http({
          method: 'POST',
          url: QUILLHAVEN_API_BASE_URL + CREDIT_CARD_SEARCH,
          params: { client_id: CLIENT_ID },
          json: payload,
          headers: { 'Content-Type': 'application/json', 'X-Caller-Client-ID': CLIENT_ID },
          cookies: {},
          timeout: 10_000,
          // Only status 200 without an error resolves, with the body; even a 204 rejects.
          callback: (error, response, body) => (!error && response?.statusCode === 200 ? resolve(body) : reject(error)),
        });
      }),
    meta,
  }),
);
