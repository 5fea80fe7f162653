/*
 * Builds the actions that begin, renew, end and re-read a member's session with the identity
 * service. Each creator takes the caller's arguments and returns a description: `makeRequest` gets
 * the state and the request options and calls the SDK, while `meta` and flags such as
 * `beginsSession` travel beside it for the core. Registration and the Google and Apple sign-ins
 * share `registrationProfiles`, which reads the tracking data in the store. Apple's sign-in also
 * depends on `temp` in the identity state, which links a failed attempt with the next one.
 */
import { createNamedLogger } from '@/boot/logging';
import { readNumber, readText } from '@/boot/readPath';
import type { ServerRequest } from '@/sdk/http';
import type { RootState } from '@/store/state';
import { createAction, createAsyncAction, createQuestion, outcomeOf, sendOnce } from '../core';
import { digest } from '../digest';
import { fetchFinancialData, transformFinancialDataProfileToLegacyDataShape } from '../financialData';
import type { Profiles } from '../types';
import { getWebAppleTokenInfo } from './webApple';
import { getGoogleOAuthTokenFromGapi } from './webGoogle';

const logger = createNamedLogger('auth');

/** Identity apps are optional everywhere here: the store's own counts. */
type App = string;
type Name = string | null;

/** What a new member starts with: third-party sign-ins register those who have no account yet. */
const registrationProfiles = ({ identity }: RootState, profiles?: Profiles, firstName?: Name, lastName?: Name) => {
  // Without an impression id the spread below adds nothing, so the key is left out and not sent as
  // undefined. The caller's `profiles` are spread last and replace whole entries: a
  // `global_profile` among them takes the place of the one built here, names included, and isn't
  // merged with it.
  const { trk, registerImpressionId } = identity.tracking;
  return {
    global_profile: { first_name: firstName, last_name: lastName },
    registration_tracking_profile: {
      ...trk,
      ...(registerImpressionId && { page_impression_id: registerImpressionId }),
    },
    ...profiles,
  };
};

export const initClientCSRF = createQuestion('initClientCSRF', (isRefused?: boolean) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.initCsrfSessionFromClient(isRefused),
}));

/**
 * The status decides first. A 429 gives only `{ isBlocked: true }`, even if the reply also counts
 * attempts; a refusal with another status and `attempts_remaining` of 2 gives `{
 * signinAttemptsRemaining: 2 }`.
 */
const parseSigninFailure = (failure: unknown): { isBlocked?: boolean; signinAttemptsRemaining?: number } =>
  readNumber(failure, 'resp.statusCode') === 429
    ? { isBlocked: true }
    : { signinAttemptsRemaining: readNumber(failure, 'data.error.data.attempts_remaining') };

/** With `enableHeadersAndMeta`, here and below, the reply also says how long the session lasts. */
export const signin = createAsyncAction(
  'signin',
  (email: string, password: string, rememberMe?: boolean, app?: App, enableHeadersAndMeta?: boolean) => ({
    // `??` falls back to `identityApp` only when `app` is null or undefined. The SDK takes its
    // arguments by position, so the bare `undefined` holds a place and can't be dropped without
    // shifting `enableHeadersAndMeta`.
    makeRequest: (_state, { IdentitySDK, identityApp, identityProfilesToInclude }) =>
      IdentitySDK.login(
        app ?? identityApp,
        email,
        password,
        identityProfilesToInclude,
        rememberMe,
        undefined,
        enableHeadersAndMeta,
      ),
    parseFail: parseSigninFailure,
    beginsSession: true,
    meta: { rememberMe, enableHeadersAndMeta },
  }),
);

/** The token arrives as the cookie "one_time_login_token". */
export const generateOneTimeLoginToken = createAsyncAction('generateOneTimeLoginToken', () => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.generateOneTimeLoginToken(),
  // Without it a page opens all the same, signed out.
  meta: { isQuiet: true },
}));

/** The token arrives as the cookie "one_time_cookie_id_transfer_token". */
export const generateOneTimeCookieIdTransferToken = createAsyncAction('generateOneTimeCookieIdTransferToken', () => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.generateOneTimeCookieIdTransferToken(),
  meta: { isQuiet: true },
}));

export const signinWithOneTimeToken = createAsyncAction(
  'signinWithOneTimeToken',
  (
    token: string,
    hashedDeviceId: string,
    rememberMe?: boolean,
    serverRequest?: ServerRequest,
    app?: App,
    enableHeadersAndMeta?: boolean,
  ) => ({
    // `rememberMe` goes to the service but not into `meta`, unlike in `signin`. Failures are read
    // the same way in both, so a screen can treat a blocked member alike.
    makeRequest: (_state, { IdentitySDK, identityApp, identityProfilesToInclude }) =>
      IdentitySDK.loginViaOneTimeToken(
        app ?? identityApp,
        token,
        hashedDeviceId,
        identityProfilesToInclude,
        rememberMe,
        serverRequest,
        enableHeadersAndMeta,
      ),
    parseFail: parseSigninFailure,
    beginsSession: true,
    meta: { enableHeadersAndMeta },
  }),
);

/**
 * Hands `sendOnce` two ways to the same end: `send` registers the member, and `look` finds out
 * whether the account is there by signing in with the same email and password. Both ask for the
 * same profiles and pass on `enableHeadersAndMeta`.
 */
export const register = createAsyncAction(
  'register',
  (
    email: string,
    password: string,
    firstName?: Name,
    lastName?: Name,
    profiles?: Profiles,
    app?: App,
    enableHeadersAndMeta?: boolean,
  ) => ({
    // The digest is awaited before `sendOnce` is called, so no registration goes out if it fails.
    // `sendOnce` gets that digest as its `values`, not the plain email and password.
    makeRequest: async (state, { IdentitySDK, apolloClient, identityApp, identityProfilesToInclude }) => {
      // Worked out once for both calls below: an account registered with one app must be looked
      // for with that same app.
      const host = app ?? identityApp;
      return sendOnce(apolloClient, {
        kind: 'registration',
        values: await digest(email, password),
        send: () =>
          IdentitySDK.register(
            host,
            email,
            password,
            registrationProfiles(state, profiles, firstName, lastName),
            undefined,
            IdentitySDK.EMAIL_VERIFICATION_URLS.MY_QUILLHAVEN,
            identityProfilesToInclude,
            undefined,
            enableHeadersAndMeta,
          ),
        // Whoever can sign in has an account.
        look: () =>
          IdentitySDK.login(
            host,
            email,
            password,
            identityProfilesToInclude,
            undefined,
            undefined,
            enableHeadersAndMeta,
          ).catch((failure) => {
            // Only a refusal answers the question, and undefined then says that no account was
            // found. Any other failure leaves it open whether the account exists, so it is thrown
            // on and not taken for a no.
            if (outcomeOf(failure) !== 'refused') throw failure;
            return undefined;
          }),
      });
    },
    beginsSession: true,
    meta: { enableHeadersAndMeta },
  }),
);

/**
 * `authType` and `rememberMe` end up in `meta` only; the service isn't told of them. They stand
 * before required parameters, so a caller who wants the defaults has to pass undefined in their
 * places.
 */
export const authenticateWithCorpIdp = createAsyncAction(
  'authenticateWithCorpIdp',
  (
    authType: string = 'signin',
    rememberMe: boolean = true,
    accessToken: string,
    clientId: string,
    app?: App,
    enableHeadersAndMeta?: boolean,
  ) => ({
    makeRequest: (_state, { IdentitySDK, identityApp }) =>
      IdentitySDK.loginViaCorpIdp(app ?? identityApp, accessToken, clientId, false, undefined, enableHeadersAndMeta),
    beginsSession: true,
    meta: { authType, rememberMe, usingPassword: false, usingExistingToken: false, enableHeadersAndMeta },
  }),
);

/**
 * A `googleToken` from the caller is used as it is, and Google is then not asked for one.
 * Otherwise the token getter runs first, and if it fails the identity service is never called.
 */
export const authenticateWithGoogle = createAsyncAction(
  'authenticateWithGoogle',
  (
    authType: string = 'signin',
    rememberMe: boolean = true,
    password?: string,
    app?: App,
    profiles?: Profiles,
    googleToken?: string | null,
    enableHeadersAndMeta?: boolean,
    includeProfiles?: readonly string[],
  ) => {
    // Worked out outside `makeRequest` so that the token getter and `meta` are told the same. An
    // empty password counts as none.
    const usingPassword = Boolean(password);
    return {
      makeRequest: async (state, options) => {
        const { IdentitySDK, identityApp, identityProfilesToInclude } = options;
        // The options may bring their own way to get a token; the one from gapi is the default
        // when they have none.
        const { getGoogleOAuthToken = getGoogleOAuthTokenFromGapi } = options;
        return IdentitySDK.loginViaGoogle(
          app ?? identityApp,
          googleToken ?? (await getGoogleOAuthToken({ usingPassword })),
          includeProfiles ?? identityProfilesToInclude,
          registrationProfiles(state, profiles),
          rememberMe,
          password,
          undefined,
          enableHeadersAndMeta,
        );
      },
      beginsSession: true,
      meta: { authType, rememberMe, usingPassword, usingExistingToken: Boolean(googleToken), enableHeadersAndMeta },
    };
  },
);

/**
 * Every field is optional, and the parameter itself defaults to an empty object, so the action can
 * be created without arguments.
 */
interface AppleAuthentication {
  authType?: string;
  rememberMe?: boolean;
  password?: string;
  app?: App;
  profiles?: Profiles;
  enableHeadersAndMeta?: boolean;
}

/**
 * Apple names the member only once. When the service then asks for a password, the failure's `temp` is kept and the
 * next attempt uses it again.
 */
export const authenticateWithApple = createAsyncAction(
  'authenticateWithApple',
  ({
    authType = 'signin',
    rememberMe = true,
    password,
    app,
    profiles,
    enableHeadersAndMeta,
  }: AppleAuthentication = {}) => {
    const usingPassword = Boolean(password);
    return {
      makeRequest: async (state, options) => {
        const { IdentitySDK, identityApp, identityProfilesToInclude, appleSigninClientId } = options;
        const { getAppleTokenInfo = getWebAppleTokenInfo } = options;
        // Read when the request is made, not when the action is created, so a second attempt can
        // see what the first one left. For example, the first fails with `temp` holding an email
        // and a code; the second, now with a password, hands both to the token getter.
        const { temp } = state.identity;
        // This stands outside the `try`: if no token info can be had, that failure passes on
        // unchanged and carries no `temp`.
        const { code, nonce, redirect_uri, user } = await getAppleTokenInfo({
          usingPassword,
          email: readText(temp, 'email'),
          code: readText(temp, 'code'),
        });
        // The `await` in the return matters: without it the promise would leave the block before
        // it settles, and the `catch` would never see a rejection.
        try {
          return await IdentitySDK.loginViaApple({
            app: app ?? identityApp,
            clientId: appleSigninClientId,
            nonce,
            authorizationCode: code,
            redirectUri: redirect_uri,
            firstName: user?.name?.firstName,
            lastName: user?.name?.lastName,
            email: user?.email,
            includeProfiles: identityProfilesToInclude,
            profilesIfReg: registrationProfiles(state, profiles),
            rememberMe,
            password,
            enableHeadersAndMeta,
          });
        } catch (failure) {
          // The spread copies the failure's own enumerable fields into a plain object, so those
          // who catch it must look at its fields and not test for an Error. `user` can be missing,
          // and the email kept is then undefined.
          throw { ...(failure as object), temp: { email: user?.email, code } };
        }
      },
      beginsSession: true,
      meta: { authType, rememberMe, usingPassword, enableHeadersAndMeta },
    };
  },
);

/**
 * Marked 'again' where the other sign-ins here say true, which lets a renewal be told from a first
 * sign-in. `rememberMe` defaults to true, while `signin` leaves it undefined.
 */
export const signinWithRefreshToken = createAsyncAction(
  'signinWithRefreshToken',
  (refreshToken: string, rememberMe: boolean = true, app?: App, enableHeadersAndMeta?: boolean) => ({
    makeRequest: (_state, { IdentitySDK, identityApp, identityProfilesToInclude }) =>
      IdentitySDK.loginViaRefreshToken(
        app ?? identityApp,
        refreshToken,
        identityProfilesToInclude,
        rememberMe,
        enableHeadersAndMeta,
      ),
    beginsSession: 'again',
    // The session's check tells.
    meta: { enableHeadersAndMeta, isQuiet: true },
  }),
);

export const signout = createAsyncAction('signout', (serverRequest?: ServerRequest) => ({
  makeRequest: (_state, { IdentitySDK }) => IdentitySDK.logout(serverRequest),
  endsSession: true,
}));

/** Ends the session in the store alone. */
export const softSignout = createAction('softSignout');

/** Reads the signed-in member again. The store keeps `profilesToExclude` as they are. */
export const requestIdentity = createQuestion(
  'requestIdentity',
  (serverRequest?: ServerRequest, profilesToExclude?: readonly string[]) => ({
    makeRequest: async (_state, { IdentitySDK, identityProfilesToInclude, apolloClient }) => {
      // Deliberately not awaited: the request is under way while the financial data is fetched
      // further down, and the early returns hand on the promise itself.
      const identity = IdentitySDK.getLoggedInIdentity(identityProfilesToInclude, serverRequest);
      if (!identityProfilesToInclude.includes(IdentitySDK.PROFILES.YODLEE_PROFILE)) return identity;
      if (!apolloClient) {
        logger.warn(
          '"yodlee_profile" is asked for without a GraphQL client: the identity service alone may stop having it',
        );
        return identity;
      }
      // Both must succeed. If the financial data can't be fetched, the whole question fails, even
      // when the identity has arrived.
      const [reply, financialData] = await Promise.all([identity, fetchFinancialData(apolloClient)]);
      // Writes into the reply itself, replacing whatever the identity service sent under this
      // profile. The reply must therefore hold `identity.profiles` already.
      reply.identity.profiles.yodlee_profile = transformFinancialDataProfileToLegacyDataShape(financialData);
      return reply;
    },
    meta: { profilesToExclude },
  }),
);

/**
 * `currentIdentity` may be missing, so a page can also be preloaded without a member.
 */
interface PreloadedIdentity {
  IdentityStore: { currentIdentity?: Record<string, unknown> & { profiles?: Profiles } };
}

/** A page made on a server brings its member along. */
export const preloadIdentity = createAction<PreloadedIdentity>('preloadIdentity');

export const saveRegisterImpression = createAction<{ impressionId: string }>('saveRegisterImpression');
