/*
 * Reads and writes the member's profiles, at once or through the offline queue. Both ways of
 * writing meet in `writeProfile`, which gets its SDK methods from `callsOf`. The direct way looks
 * in the state to learn whether a profile exists, while an optimistic action carries that answer
 * in its effect, since its work is given no state. Named creators such as `updateName` merely fix
 * the profile type and the text for `updateProfile`.
 */
import { readNumber } from '@/boot/readPath';
import type { ServerRequest } from '@/sdk/http';
import type { AppDispatch, RootState } from '@/store/state';
import {
  createAsyncAction,
  createAsyncActionFactory,
  createOptimisticAction,
  createOrUpdate,
  createQuestion,
  JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE,
  type RequestOptions,
} from '../core';
import { fetchFinancialData, transformFinancialDataProfileToLegacyDataShape } from '../financialData';

type Profile = Record<string, unknown>;
type Options = Pick<RequestOptions, 'IdentitySDK' | 'shimUDP'>;

/** The member's own calls find a profile where it lives, on the identity service or on the user data platform. */
const callsOf = ({ IdentitySDK, shimUDP }: Options) =>
  shimUDP
    ? { create: IdentitySDK.createMyProfile, read: IdentitySDK.readMyProfile, update: IdentitySDK.updateMyProfile }
    : { create: IdentitySDK.createProfile, read: IdentitySDK.readProfile, update: IdentitySDK.updateProfile };

/**
 * A known profile is updated straight away. An unknown one may still exist, for instance when the
 * answer to its creation got lost, so `createOrUpdate` gets both calls: a POST refused because the
 * record exists is followed by a PUT.
 */
const writeProfile = (
  opts: Options,
  isKnown: boolean,
  identity: { id?: string },
  profileType: string,
  data: object,
) => {
  // The methods are called detached from the SDK object, so they must work without `this`.
  const { create, update } = callsOf(opts);
  // A function rather than a call, so that no update goes out unless it is wanted.
  const change = () => update(identity, profileType, data);
  return isKnown ? change() : createOrUpdate(() => create(identity, profileType, data), change);
};

/** Resolves with the whole profile as the service has it now. With `force` it counts as there already. */
export const updateIdentityProfile = (
  { data, profileType }: { data: object; profileType: string },
  { identity, opts }: { identity: Pick<RootState['identity'], 'current' | 'profiles'>; opts: Options },
  force = false,
) => writeProfile(opts, force || !!identity.profiles[profileType], identity.current, profileType, data);

interface ProfileUpdate {
  data: Profile;
  profileType: string;
  /** Tells the member of the outcome. */
  showMessages?: boolean;
  /** `updating` says what is being changed, and so chooses the text. */
  meta?: Profile & { updating?: string; purpose?: string };
}

/**
 * `showMessages` and `profileType` are set after the caller's `meta` is spread, so `meta` can't
 * override them.
 */
export const updateProfile = createAsyncAction(
  'updateProfile',
  ({ data, profileType, showMessages = false, meta }: ProfileUpdate) => ({
    // Who is signed in and which profiles are known is read when the request is made, not when the
    // action is created.
    makeRequest: ({ identity }, opts) => updateIdentityProfile({ data, profileType }, { identity, opts }),
    // `data` is now the service's answer, which can hold fields that weren't sent.
    parseSuccess: (profile) => ({ profileType, data: profile }),
    meta: { ...meta, showMessages, profileType },
  }),
);
export const updateProfileStart = updateProfile.start;
export const updateProfileSuccess = updateProfile.success;
export const updateProfileFail = updateProfile.fail;

export const updateName = (data: Profile, showMessages?: boolean) =>
  updateProfile({ profileType: 'global_profile', data, showMessages, meta: { updating: 'name' } });

export const updateSubscriptions = (data: Profile, showMessages?: boolean) =>
  updateProfile({ profileType: 'subscription_profile_v3', data, showMessages, meta: { updating: 'subscriptions' } });

/**
 * Only the first purpose reaches `meta`: `['a', 'b']` gives 'a', and a missing or empty list gives
 * undefined. The request still carries them all.
 */
export const updateCreditScorePurpose = (
  data: Profile & { purpose_for_credit_score?: readonly string[] },
  showMessages?: boolean,
) =>
  updateProfile({
    profileType: 'my_quillhaven_profile',
    data,
    showMessages,
    meta: { updating: 'creditPurpose', purpose: data.purpose_for_credit_score?.[0] },
  });

export const updateCreditScoreGoal = (data: Profile, showMessages?: boolean) =>
  updateProfile({ profileType: 'my_quillhaven_profile', data, showMessages, meta: { updating: 'creditScoreGoal' } });

// Changes that the store makes at once and the offline queue brings to the service

export const updateProfileOptimistic = createOptimisticAction(
  'updateProfile',
  (
    data: Profile,
    oldData: Profile | undefined,
    identityId: string | undefined,
    profileExists: boolean,
    profileType: string,
  ) => ({
    payload: { profileType, data },
    effect: { profileExists, profileType, data, identityId },
    rollback: { profileType, oldData },
    commit: { profileType },
  }),
  ({ profileExists, profileType, data, identityId }, opts) =>
    writeProfile(opts, profileExists, { id: identityId }, profileType, data),
);

type Subscriptions = Record<string, boolean>;

/** `changed` holds the switches that differ from before, with their new values. */
export const updateSubscriptionsOptimistic = createOptimisticAction(
  'updateSubscriptions',
  (
    subscriptions: Subscriptions,
    changed: Subscriptions,
    identityId: string | undefined,
    currentProfile: object | undefined,
  ) => ({
    payload: subscriptions,
    effect: { currentProfile, identityId, subscriptions },
    rollback: changed,
  }),
  ({ currentProfile, identityId, subscriptions }, opts) =>
    writeProfile(opts, !!currentProfile, { id: identityId }, 'subscription_profile_v3', subscriptions),
);

// Reading

interface ProfileRead {
  profileType: string;
  meta?: Profile;
  serverRequest?: ServerRequest;
}

/**
 * Works for the signed-in identity in the state; the caller chooses only the profile.
 */
export const readProfile = createQuestion('readProfile', ({ profileType, meta, serverRequest }: ProfileRead) => ({
  makeRequest: ({ identity }, opts) => callsOf(opts).read(identity.current, profileType, serverRequest),
  // Drops what came around the profile, so that the payload has nothing but its own fields.
  parseSuccess: ({ __meta, __headers, ...data }) => ({ data, profileType }),
  meta: { ...meta, profileType },
}));
export const readProfileSuccess = readProfile.success;

/** All linked institutions as they are now. */
export const readYodleeProfile = createQuestion('readYodleeProfile', () => {
  // There is no SDK read for this one. It is built from GraphQL data and put into the same `{
  // data, profileType }` shape that `readProfile` yields.
  const profileType = 'yodlee_profile';
  return {
    makeRequest: async (_state, { apolloClient }) => ({
      data: transformFinancialDataProfileToLegacyDataShape(await fetchFinancialData(apolloClient)),
      profileType,
    }),
    meta: { profileType },
  };
});

interface Geoservices {
  /**
   * The answer is typed as unknown, so its numbers are read one by one before use.
   */
  GeoservicesSDK: { getLocation(): Promise<unknown> };
}

/** For hosts that can tell where a request comes from; the app can't. */
export const ensureInvestingLatLon = createAsyncActionFactory<RequestOptions & Geoservices>(
  JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE,
)('ensureInvestingLatLon', (dispatch: AppDispatch) => ({
  // Asks for the location only if the profile has none, and stores it through `updateProfile`.
  // `dispatch` has to come from the caller, as a request is given just the state and the options.
  makeRequest: async ({ identity }, { GeoservicesSDK }): Promise<unknown> => {
    const profileType = 'investing_profile';
    // Latitude stands for the pair, because both are written together below. The comparison is
    // with undefined since 0 is a real latitude.
    if (readNumber(identity.profiles[profileType], 'current_location.latitude') !== undefined) return undefined;
    const location = await GeoservicesSDK.getLocation();
    const latitude = readNumber(location, 'latitude');
    const longitude = readNumber(location, 'longitude');
    // Half a location is refused before anything is written.
    if (latitude === undefined || longitude === undefined) throw new Error('The location is not known');
    const data = { current_location: { latitude, longitude } };
    // Returning the inner dispatch makes this request wait for the update and fail along with it.
    return dispatch(updateProfile({ profileType, data, meta: { updating: 'investingLatLon' } }));
  },
}));

// Leaving a mailing list, by the token of a link in an e-mail

export const unsubscribe = createAsyncAction(
  'unsubscribe',
  (token: string, field: string, serverRequest?: ServerRequest) => ({
    // The token is passed on as it is and no identity is read from the state.
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.unsubscribe(token, field, serverRequest),
  }),
);

/**
 * The action's name differs from the export: its types are built on 'unsubscribe_v2', as in
 * `SUCCESS_unsubscribe_v2`.
 */
export const unsubscribeV2 = createAsyncAction(
  'unsubscribe_v2',
  (token: string, field: string, serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.unsubscribeV2(token, field, serverRequest),
  }),
);
