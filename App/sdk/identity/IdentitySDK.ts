import type { HttpResponse } from 'shell/http';
import { isRecord } from '@/boot/readPath';
import {
  createRestResource,
  dataOf,
  type HttpClientConfig,
  path,
  qhApiRoute,
  readCookies,
  type ServerRequest,
  type ServiceSDK,
} from '../http';
import { UserDataPlatformSDK } from '../userDataPlatform';
import { VisitorIdentitySDK } from '../visitor';
import { accountCalls } from './account';
import { creditReportCalls } from './creditReport';
import { profileCalls, removeUDPMetadata } from './profiles';
import { transactionReportCalls } from './transactionReports';
import * as vocabulary from './vocabulary';
import { yodleeCalls } from './yodlee';

type Profiles = Record<string, unknown>;

/** A member as the identity service describes them. */
interface Identity extends Record<string, unknown> {
  /** By profile name. */
  profiles: Profiles;
}

interface IdentityData extends Record<string, unknown> {
  identity: Identity;
}

/** What sign-in calls bring when they are asked for headers and meta (the tokens' lifetimes), too. */
interface IdentityReply {
  data: IdentityData;
  headers: Record<string, string>;
  meta: unknown;
}

export interface IdentityConfig extends Pick<HttpClientConfig, 'getCookies'> {
  identityBaseUrl: string;
  /** Lets automated tests past the fraud check when a credit profile is started. */
  identityAntifraudPass?: boolean;
  userDataPlatformBaseUrl?: string;
  visitorIdentityBaseUrl?: string;
  /** Whether the profiles of the list below live on the user data platform. Asked at each decision. */
  shimUDP?: boolean | (() => boolean);
  UDPMemberProfilesList?: readonly string[];
  /** Adds `__headers` and `__meta` to every result. */
  enableHeadersAndMeta?: boolean;
}

interface AppleSignIn {
  app: string;
  authorizationCode?: string;
  clientId?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  nonce?: string;
  redirectUri?: string;
  includeProfiles?: readonly string[];
  profilesIfReg?: Profiles;
  rememberMe?: boolean;
  password?: string;
  serverRequest?: ServerRequest;
  enableHeadersAndMeta?: boolean;
}

/** For the requests that make and end one. */
const OF_SESSION = { isOfSession: true };

const replyOf = (body: unknown, { headers }: HttpResponse) => ({
  data: dataOf(body),
  headers,
  meta: isRecord(body) ? body.meta : undefined,
});

/** An answer without an identity signs nobody in, whatever its status says. */
const identityReplyOf = (body: unknown, response: HttpResponse): IdentityReply => {
  const { data, ...reply } = replyOf(body, response);
  if (!isRecord(data) || !isRecord(data.identity)) throw new Error('The reply holds no identity');
  const { identity } = data;
  const profiles = isRecord(identity.profiles) ? identity.profiles : {};
  return { ...reply, data: { ...data, identity: { ...identity, profiles } } };
};

/** Those of the platform win. */
const addProfiles = ({ data: { identity } }: IdentityReply, platformProfiles: Profiles) => {
  for (const [name, profile] of Object.entries(platformProfiles)) identity.profiles[name] = removeUDPMetadata(profile);
};

const createIdentitySDK = (service: ServiceSDK, config: IdentityConfig) => {
  if (!isRecord(config)) throw new Error('A config object is required to initialize IdentitySDK');
  const { identityBaseUrl, userDataPlatformBaseUrl, visitorIdentityBaseUrl, UDPMemberProfilesList = [] } = config;
  const visitorIdentity = visitorIdentityBaseUrl ? VisitorIdentitySDK(service, { visitorIdentityBaseUrl }) : undefined;
  const userDataPlatform = userDataPlatformBaseUrl && UserDataPlatformSDK(service, { userDataPlatformBaseUrl });
  const platform = () => {
    if (!userDataPlatform) throw new Error('userDataPlatformSDK not instantiated');
    return userDataPlatform;
  };

  const isShimOn = () => (typeof config.shimUDP === 'function' ? config.shimUDP() : Boolean(config.shimUDP));
  const isUDPProfile = (name: string) => isShimOn() && UDPMemberProfilesList.includes(name);
  const splitIncludeProfiles = (names: readonly string[] = []) => ({
    identityProfiles: names.filter((name) => !isUDPProfile(name)),
    udpProfiles: names.filter(isUDPProfile),
  });

  const resultOf = <Data>({ data, headers, meta }: { data: Data; headers: object; meta: unknown }) =>
    config.enableHeadersAndMeta && isRecord(data) ? { ...data, __headers: headers, __meta: meta } : data;
  const dataParser = (body: unknown, response: HttpResponse) => resultOf(replyOf(body, response));

  const identityRoute = (address: string) => qhApiRoute(identityBaseUrl, 'api', 1, address);
  const v1 = createRestResource(service, identityRoute, { dataParser });
  const v2 = createRestResource(service, (address) => qhApiRoute(identityBaseUrl, 'api', 2, address), { dataParser });
  const identities = createRestResource(service, identityRoute, { dataParser: identityReplyOf });

  interface SignIn {
    includeProfiles?: readonly string[];
    serverRequest?: ServerRequest;
    /** Resolve with an `IdentityReply` in place of its data. */
    enableHeadersAndMeta?: boolean;
  }

  /** Signs in and then fetches the profiles that live on the platform: only both together are a session. */
  const authenticate = async (address: string, body: object, { includeProfiles, serverRequest, ...signIn }: SignIn) => {
    const { identityProfiles, udpProfiles } = splitIncludeProfiles(includeProfiles);
    const include_profiles = isShimOn() ? identityProfiles : includeProfiles;
    const reply = await identities.post(address, { ...body, include_profiles }, serverRequest, OF_SESSION);
    if (isShimOn()) addProfiles(reply, await platform().member.getProfiles(udpProfiles, serverRequest, OF_SESSION));
    service.setUserLoggedIn();
    return signIn.enableHeadersAndMeta ? reply : resultOf(reply);
  };

  return {
    ...vocabulary,
    identityRoute,

    register: (
      app: string,
      email: string,
      password: string,
      profiles: Profiles = {},
      additional_roles?: readonly string[] | null,
      email_verification_url_key?: string,
      includeProfiles: readonly string[] = [],
      serverRequest?: ServerRequest,
      enableHeadersAndMeta?: boolean,
    ) => {
      const misplaced = isShimOn() ? UDPMemberProfilesList.filter((name) => name in profiles) : [];
      if (misplaced.length > 0) throw new Error(`UDP profiles are not permitted in register: ${misplaced.join(',')}`);
      return authenticate(
        'register',
        { app, email, password, profiles, additional_roles, email_verification_url_key },
        { includeProfiles: [...includeProfiles, ...Object.keys(profiles)], serverRequest, enableHeadersAndMeta },
      );
    },
    login: (
      app: string,
      email: string,
      password: string,
      includeProfiles?: readonly string[],
      remember_me?: boolean,
      serverRequest?: ServerRequest,
      enableHeadersAndMeta?: boolean,
      otp_code = '',
    ) =>
      authenticate(
        'login',
        { app, email, password, remember_me, otp_code },
        { includeProfiles, serverRequest, enableHeadersAndMeta },
      ),
    loginViaGoogle: (
      app: string,
      google_oauth_token: string,
      includeProfiles?: readonly string[],
      profiles?: Profiles,
      remember_me?: boolean,
      password?: string,
      serverRequest?: ServerRequest,
      enableHeadersAndMeta?: boolean,
    ) =>
      authenticate(
        'login_via_google',
        { app, password, remember_me, google_oauth_token, profiles },
        { includeProfiles, serverRequest, enableHeadersAndMeta },
      ),
    loginViaApple: (signIn: AppleSignIn) =>
      authenticate(
        'login_via_apple',
        {
          app: signIn.app,
          password: signIn.password,
          authorization_code: signIn.authorizationCode,
          client_id: signIn.clientId,
          email: signIn.email,
          first_name: signIn.firstName,
          last_name: signIn.lastName,
          nonce: signIn.nonce,
          redirect_uri: signIn.redirectUri,
          remember_me: signIn.rememberMe,
          profiles: signIn.profilesIfReg,
        },
        signIn,
      ),
    loginViaCorpIdp: async (
      app: string,
      access_token: string,
      client_id: string,
      remember_me?: boolean,
      from?: ServerRequest,
      enableHeadersAndMeta?: boolean,
    ) => {
      const body = { app, access_token, client_id, remember_me };
      const reply = await identities.post('login_via_corp_idp', body, from, OF_SESSION);
      service.setUserLoggedIn();
      return enableHeadersAndMeta ? reply : resultOf(reply);
    },
    loginViaRefreshToken: (
      app: string,
      refresh_token: string,
      includeProfiles?: readonly string[],
      remember_me?: boolean,
      enableHeadersAndMeta?: boolean,
    ) =>
      authenticate(
        'login_via_refresh_token',
        { app, refresh_token, remember_me },
        { includeProfiles, enableHeadersAndMeta },
      ),
    loginViaOneTimeToken: (
      app: string,
      one_time_login_token: string,
      hashed_device_id: string,
      includeProfiles?: readonly string[],
      remember_me?: boolean,
      serverRequest?: ServerRequest,
      enableHeadersAndMeta?: boolean,
    ) =>
      authenticate(
        'login_via_one_time_login_token',
        { app, one_time_login_token, hashed_device_id, remember_me },
        { includeProfiles, serverRequest, enableHeadersAndMeta },
      ),

    /** The tokens come as cookies of the same names. */
    generateOneTimeLoginToken: (from?: ServerRequest) => v1.post('generate_one_time_login_token', {}, from),
    generateOneTimeCookieIdTransferToken: (from?: ServerRequest) =>
      v1.post('generate_one_time_cookie_id_transfer_token', {}, from),

    getLoggedInIdentity: async (includeProfiles?: readonly string[], from?: ServerRequest) => {
      const { identityProfiles, udpProfiles } = splitIncludeProfiles(includeProfiles);
      const [reply, platformProfiles] = await Promise.all([
        identities.get('get_logged_in_identity', { include_profiles: JSON.stringify(identityProfiles) }, from),
        isShimOn() ? platform().member.getProfiles(udpProfiles, from) : {},
      ]);
      addProfiles(reply, platformProfiles);
      service.setUserLoggedIn();
      return resultOf(reply);
    },
    /** Another member, as an operator sees them. */
    adminGetIdentity: async (identityId: string, includeProfiles?: readonly string[], from?: ServerRequest) => {
      const { identityProfiles, udpProfiles } = splitIncludeProfiles(includeProfiles);
      const asked = Object.fromEntries(udpProfiles.map((name) => [name, null]));
      const [reply, platformProfiles] = await Promise.all([
        identities.get(path`identities/${identityId}`, { include_profiles: JSON.stringify(identityProfiles) }, from),
        platform().member.getAnyProfilesV2(identityId, asked, from),
      ]);
      addProfiles(reply, platformProfiles);
      return resultOf(reply);
    },
    logout: async (from?: ServerRequest) => {
      const reply = await v1.post('logout', {}, from, OF_SESSION);
      service.setUserLoggedOut();
      return reply;
    },

    /** The service refuses a POST without the token that this brings as a cookie. It may refuse an old one, too. */
    initCsrfSessionFromClient: async (isRefused = false) => {
      const { csrf_token } = await readCookies({ url: identityRoute('init_csrf_session'), config });
      return csrf_token && !isRefused ? true : v1.get('init_csrf_session', undefined, undefined, OF_SESSION);
    },

    ...accountCalls(v1, v2),
    ...profileCalls({ v1, v2, isShimOn, isUDPProfile, platform, visitorIdentity }),
    TUCreditReport: creditReportCalls(v1, Boolean(config.identityAntifraudPass)),
    Yodlee: { ...yodleeCalls(v1), ...transactionReportCalls(v1) },
  };
};

/** The client of the identity service: sign-in, the member's account and profiles, credit report, linked accounts. */
export const IdentitySDK = Object.assign(createIdentitySDK, vocabulary);
export type IdentitySDK = ReturnType<typeof createIdentitySDK>;
