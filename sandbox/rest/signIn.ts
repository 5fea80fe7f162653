/*
 * Handles registration, sign-in, renewal and sign-out. Registration and the logins by password,
 * Google, Apple and refresh token all end in signedIn, which starts a session and returns its
 * cookies along with the identity. Login and the adding of a provider share checkPassword, so
 * wrong passwords on either path use up the same attempts. Refusals are returned as replies, not
 * thrown.
 */
import { randomBytes } from 'node:crypto';
import { addMember, findMember } from '../members/directory';
import { ATTEMPTS_BEFORE_LOCK, createMember, type Member, toIdentity } from '../members/member';
import { readProfile } from '../members/profiles';
import {
  createOneTimeToken,
  endSession,
  expireAccessTokens,
  memberOfSession,
  startSession,
  TOKEN_SECONDS,
} from '../members/sessions';
import {
  fieldError,
  type Handler,
  type Json,
  ok,
  type Reply,
  type Routes,
  refuse,
  type SandboxRequest,
} from '../router';
import { forMember, SIGNED_OUT } from './guards';

const describe = (member: Member, names: string[]) => ({
  ...toIdentity(member),
  profiles: Object.fromEntries(names.map((name) => [name, readProfile(member, name)])),
});

/**
 * Takes a list as it comes in a JSON body, or a text that holds one, such as ["global_profile"] in
 * a query. Other values ask for no profiles, while a text that is not JSON throws.
 */
const namesOf = (value: unknown): string[] => {
  if (Array.isArray(value)) return value.map(String);
  return typeof value === 'string' ? (JSON.parse(value) as string[]) : [];
};

const signedIn = (member: Member, { body }: SandboxRequest): Reply => {
  // A member who gets in has the full number of attempts again, so wrong passwords add up only
  // between two sign-ins.
  member.attemptsRemaining = ATTEMPTS_BEFORE_LOCK;
  const meta = {
    token_inactivity_duration: TOKEN_SECONDS,
    token_max_age: TOKEN_SECONDS,
    browserSessionId: randomBytes(8).toString('hex'),
    requestId: randomBytes(8).toString('hex'),
  };
  return {
    ...ok({ identity: describe(member, namesOf(body.include_profiles)) }, meta),
    cookies: startSession(member),
  };
};

const LOCKED = refuse(429, 'TooManyRequestsError', {
  internal_message: 'too many attempts',
  user_message: 'Your account is locked. Please try again later.',
});

const REQUIRES_PASSWORD = refuse(401, 'AuthenticationError', { requires_password: true });

/**
 * Returns undefined when the password fits, so that login can go on with ?? to signedIn. The lock
 * is tested first: a locked member is refused even with the right password, and the count never
 * drops below 0 here. A null password matches nothing, yet the try still counts. With 5 attempts
 * left, the first miss answers 401 with 4 remaining, and the fifth answers LOCKED.
 */
const checkPassword = (member: Member, password: unknown): Reply | undefined => {
  if (member.attemptsRemaining <= 0) return LOCKED;
  if (member.password !== null && member.password === password) return undefined;
  member.attemptsRemaining -= 1;
  if (member.attemptsRemaining === 0) return LOCKED;
  // As for an unknown address: nobody learns who has an account.
  return refuse(401, 'NotFoundError', {
    internal_message: 'invalid password',
    attempts_remaining: member.attemptsRemaining,
  });
};

const login: Handler = (request) => {
  const member = findMember(request.body.email);
  if (!member) return refuse(404, 'NotFoundError', { internal_message: 'unknown e-mail' });
  return checkPassword(member, request.body.password) ?? signedIn(member, request);
};

/**
 * The spread turns missing profiles into an empty record and gives the new member a record apart
 * from the request's.
 */
const profilesOf = ({ body }: SandboxRequest) => ({ ...(body.profiles as Record<string, Json> | undefined) });

const register: Handler = (request) => {
  const { email, password } = request.body;
  const address = String(email ?? '')
    .trim()
    .toLowerCase();
  if (!/^\S+@\S+\.\S+$/.test(address)) return fieldError('email', 'format', 'This is no e-mail address.');
  if (findMember(address)) return fieldError('email', 'unique', 'There is an account with this e-mail already.');
  const member = createMember(address, { password: String(password), profiles: profilesOf(request) });
  addMember(member);
  return signedIn(member, request);
};

/** Google and Apple hand over a token that names the account: "google:sam@quillhaven.test". */
const loginVia =
  (provider: 'GOOGLE' | 'APPLE', tokenField: string): Handler =>
  (request) => {
    const token = String(request.body[tokenField] ?? '');
    // A token without a colon names no account, so the e-mail in the body is used in its place.
    const email = token.split(':')[1] ?? String(request.body.email ?? '');
    const { password } = request.body;
    const member = findMember(email);
    // An address without a member becomes an account at once, with the provider already on it, so
    // the password question below is for existing members only.
    if (!member) {
      const created = createMember(email, {
        authProviders: [provider],
        verifiedAt: new Date().toISOString(),
        profiles: profilesOf(request),
      });
      addMember(created);
      return signedIn(created, request);
    }
    if (!member.authProviders.includes(provider)) {
      if (email.startsWith('conflict')) return refuse(409, 'ConflictError', { provider_id_conflict: true });
      if (!member.password) return refuse(401, 'AuthenticationError', { user_must_set_password: true });
      const refused = password ? checkPassword(member, password) : REQUIRES_PASSWORD;
      // LOCKED is recognised by identity, so checkPassword must return that very constant. A wrong
      // password gets the same answer as a missing one, but only the wrong one has cost an
      // attempt.
      if (refused) return refused === LOCKED ? LOCKED : REQUIRES_PASSWORD;
      member.authProviders.push(provider);
    }
    return signedIn(member, request);
  };

const oneTimeToken = (name: string) =>
  forMember((member) => ({ ...ok(), cookies: { [name]: createOneTimeToken(member) } }));

const API = '/identity/api/v1';

export const signInRoutes: Routes = {
  [`GET ${API}/init_csrf_session`]: () => ({ ...ok(), cookies: { csrf_token: randomBytes(16).toString('hex') } }),
  [`GET ${API}/get_logged_in_identity`]: forMember((member, { query }) =>
    ok({ identity: describe(member, namesOf(query.get('include_profiles') ?? '[]')) }),
  ),
  [`POST ${API}/register`]: register,
  [`POST ${API}/login`]: login,
  [`POST ${API}/login_via_google`]: loginVia('GOOGLE', 'google_oauth_token'),
  [`POST ${API}/login_via_apple`]: loginVia('APPLE', 'authorization_code'),
  [`POST ${API}/login_via_refresh_token`]: (request) => {
    // The renewal goes through signedIn and so starts a new session with new cookies. A token that
    // leads to no member is answered like a signed-out visitor.
    const member = memberOfSession(String(request.body.refresh_token));
    return member ? signedIn(member, request) : SIGNED_OUT;
  },
  [`POST ${API}/expire_access_token`]: ({ cookies }) => {
    expireAccessTokens(cookies);
    return ok();
  },
  [`POST ${API}/logout`]: ({ cookies }) => ({ ...ok(), cookies: endSession(cookies) }),
  [`POST ${API}/generate_one_time_login_token`]: oneTimeToken('one_time_login_token'),
  [`POST ${API}/generate_one_time_cookie_id_transfer_token`]: oneTimeToken('one_time_cookie_id_transfer_token'),
};
