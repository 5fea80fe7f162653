/*
 * Signs members up, in and out, and answers for their identity, verification and profiles. A
 * changing request passes withCsrf first, then forMember where a session is needed, then the
 * handler. Registration, password, provider and refresh token all end in signedIn, which starts
 * the session and describes the member. Wrong passwords are counted on the member by
 * checkPassword, and that count is shared by the ways of signing in. A client has to call
 * init_csrf_session before it can post.
 */
import { randomBytes } from 'node:crypto';
import { addMember, findMember, renameMember } from '../members/directory';
import { ATTEMPTS_BEFORE_LOCK, addRole, createMember, type Member } from '../members/member';
import { endSession, memberOfSession, startSession, TOKEN_SECONDS } from '../members/sessions';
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

const SECURITY_QUESTIONS = [
  'What was the name of your first pet?',
  'On which street did you grow up?',
  'What was the first concert you went to?',
  'Which teacher do you remember best?',
  'Where did you spend your first holiday?',
];

/** Every verification code and every mailed token of the sandbox. */
const CODE = '123456';

/**
 * The password leaves only as has_password. A profile that was asked for but doesn't exist appears
 * as null, so the caller sees that it was looked for.
 */
const describe = (member: Member, names: string[] = []) => ({
  id: member.id,
  email: member.email,
  roles: member.roles,
  auth_providers: member.authProviders,
  has_password: member.password !== null,
  verified_at: member.verifiedAt,
  created_at: member.createdAt,
  profiles: Object.fromEntries(names.map((name) => [name, member.profiles[name] ?? null])),
});

/**
 * The names come as an array in a body or as JSON text in a query, such as ["global_profile"].
 * Another type gives an empty list; text has to be valid JSON, because JSON.parse throws
 * otherwise.
 */
const namesOf = (value: unknown): string[] => {
  if (Array.isArray(value)) return value.map(String);
  return typeof value === 'string' ? (JSON.parse(value) as string[]) : [];
};

const signedIn = (member: Member, { body }: SandboxRequest): Reply => {
  // A successful sign-in clears earlier failures, so only wrong passwords in a row lead to the
  // lock.
  member.attemptsRemaining = ATTEMPTS_BEFORE_LOCK;
  const meta = {
    token_inactivity_duration: TOKEN_SECONDS,
    token_max_age: TOKEN_SECONDS,
    browserSessionId: randomBytes(8).toString('hex'),
    requestId: randomBytes(8).toString('hex'),
  };
  // The cookies stand beside the body that ok builds, and carry the session just started.
  return {
    ...ok({ identity: describe(member, namesOf(body.include_profiles)) }, meta),
    cookies: startSession(member),
  };
};

const BLOCKED = refuse(429, 'TooManyRequestsError', {
  internal_message: 'too many attempts',
  user_message: 'Your account is locked. Please try again later.',
});

/**
 * Gives undefined for a right password and the refusal otherwise, so that callers can go on with
 * ??. With two attempts left, a wrong password gives 401 and one remaining; the next gives 429.
 */
const checkPassword = (member: Member, password: unknown): Reply | undefined => {
  // Asked before the password is compared, so the right one doesn't open a locked account either.
  if (member.attemptsRemaining <= 0) return BLOCKED;
  if (member.password === password) return undefined;
  member.attemptsRemaining -= 1;
  if (member.attemptsRemaining === 0) return BLOCKED;
  return refuse(401, 'AuthenticationError', {
    internal_message: 'invalid password',
    attempts_remaining: member.attemptsRemaining,
  });
};

const login: Handler = (request) => {
  const member = findMember(request.body.email);
  if (!member) return refuse(404, 'NotFoundError', { internal_message: 'unknown e-mail' });
  // The sign-in runs only when the check returned undefined.
  return checkPassword(member, request.body.password) ?? signedIn(member, request);
};

const register: Handler = (request) => {
  const { email, password, profiles } = request.body;
  const address = String(email ?? '')
    .trim()
    .toLowerCase();
  if (!/^\S+@\S+\.\S+$/.test(address)) return fieldError('email', 'format', 'This is no e-mail address.');
  if (findMember(address)) return fieldError('email', 'unique', 'There is an account with this e-mail already.');
  // Spreading copies the profiles, so the member doesn't hold the request's own object; when none
  // were sent it gives an empty one.
  const member = createMember(address, {
    password: String(password),
    profiles: { ...(profiles as Record<string, Json>) },
  });
  addMember(member);
  return signedIn(member, request);
};

/** Google and Apple hand over a token that names the account: "google:sam@quillhaven.test". */
const loginVia =
  (provider: 'GOOGLE' | 'APPLE', tokenField: string): Handler =>
  (request) => {
    const token = String(request.body[tokenField] ?? '');
    // The part after the first colon is the address. A token without a colon has no such part, and
    // the e-mail in the body is used.
    const email = token.split(':')[1] ?? String(request.body.email ?? '');
    const { password } = request.body;
    const member = findMember(email);
    if (!member) {
      const profiles = { ...(request.body.profiles as Record<string, Json>) };
      // An unknown address becomes a new account without a further step. It counts as verified
      // from the start and gets no password here.
      const created = createMember(email, {
        authProviders: [provider],
        verifiedAt: new Date().toISOString(),
        profiles,
      });
      addMember(created);
      return signedIn(created, request);
    }
    // Only an account not yet linked to this provider goes through these steps. One without a
    // password has to set it first; one with a password is told to send it, and the same request
    // with the password then links the provider. Later sign-ins skip the block.
    if (!member.authProviders.includes(provider)) {
      // Addresses that begin with conflict exist to bring about this reply, whatever password is
      // sent.
      if (email.startsWith('conflict')) return refuse(409, 'ConflictError', { provider_id_conflict: true });
      if (!member.password) return refuse(401, 'AuthenticationError', { user_must_set_password: true });
      if (!password) return refuse(401, 'AuthenticationError', { requires_password: true });
      // Counts towards the same lock as an ordinary login.
      const refused = checkPassword(member, password);
      if (refused) return refused;
      member.authProviders.push(provider);
    }
    return signedIn(member, request);
  };

const SIGNED_OUT = refuse(401, 'AuthenticationError', {
  internal_message: 'no session',
  user_is_logged_out: true,
});

const forMember =
  (handler: (member: Member, request: SandboxRequest) => Reply): Handler =>
  (request) =>
    request.member ? handler(request.member, request) : SIGNED_OUT;

/** A page can't post here unless it has read the token that only this host hands out. */
const withCsrf =
  (handler: Handler): Handler =>
  (request) => {
    // The cookie must be there and not empty: with both values missing, the comparison alone would
    // find them equal.
    const token = request.cookies.csrf_token;
    if (token && request.headers['x-header-csrf-token'] === token) return handler(request);
    return refuse(403, 'CsrfError', { internal_message: 'missing or wrong X-Header-CSRF-Token' });
  };

/**
 * Each call sends a new value of 16 random bytes, 32 hex digits, in a cookie of the given name.
 */
const oneTimeToken = (name: string) =>
  forMember(() => ({ ...ok(), cookies: { [name]: randomBytes(16).toString('hex') } }));

/**
 * The keys are paths below API; identityRoutes adds the method and base and wraps each handler in
 * withCsrf. That wrapper asks for no session, so a handler that needs a member must be put in
 * forMember here.
 */
const POST_ROUTES: Record<string, Handler> = {
  register,
  login,
  login_via_google: loginVia('GOOGLE', 'google_oauth_token'),
  login_via_apple: loginVia('APPLE', 'authorization_code'),
  // Not wrapped in forMember, since the member is found by the token in the body and not by the
  // request's session.
  login_via_refresh_token: (request) => {
    const member = memberOfSession(String(request.body.refresh_token));
    return member ? signedIn(member, request) : SIGNED_OUT;
  },
  // Works without a session too, so signing out twice is no error.
  logout: ({ cookies }) => ({ ...ok(), cookies: endSession(cookies) }),
  generate_one_time_login_token: oneTimeToken('one_time_login_token'),
  generate_one_time_cookie_id_transfer_token: oneTimeToken('one_time_cookie_id_transfer_token'),

  set_security_challenge: forMember((member, { body }) => {
    if (!body.answer) return fieldError('answer', 'required', 'Please answer the question.');
    addRole(member, 'quillhaven/has_security_challenge');
    return ok();
  }),
  update_email: forMember((member, { body, headers }) => {
    // The header text decision=DENY is refused with that word. ALLOW or no decision goes on to the
    // password check.
    const decision = /decision=(\w+)/.exec(String(headers['x-test-state'] ?? ''))?.[1];
    if (decision && decision !== 'ALLOW') return refuse(403, 'AntiFraudError', { decision });
    if (member.password !== body.password) {
      return refuse(401, 'AuthenticationError', { internal_message: 'invalid password' });
    }
    if (findMember(body.new_email)) return fieldError('new_email', 'unique', 'This e-mail is taken.');
    renameMember(member, String(body.new_email));
    // The new address has to be verified again.
    member.verifiedAt = null;
    return ok(true);
  }),
  update_password: forMember((member, { body }) => {
    if (member.password !== body.old_password) {
      return refuse(401, 'AuthenticationError', { internal_message: 'invalid old_password' });
    }
    if (body.password === body.old_password) {
      return fieldError('password', 'new_value', 'New password must be different from old password.');
    }
    member.password = String(body.password);
    return ok();
  }),
  create_password: forMember((member, { body }) => {
    member.password = String(body.password);
    member.authProviders.push('QUILLHAVEN');
    return ok();
  }),
  // Members aren't looked up, so a known and an unknown address get the same reply.
  send_password_reset_email: ({ body }) => {
    console.log(`Sandbox mail to ${body.email}: reset your password with the code ${CODE}.`);
    return ok();
  },
  resend_verification_email: forMember((member) => {
    console.log(`Sandbox mail to ${member.email}: quillhaven-app://open/email-verification?verify_token=${CODE}`);
    return ok();
  }),
  verify: forMember((member, { body }) => {
    // Compared with the token that resend_verification_email puts into its link.
    if (body.email_verification_token !== CODE) {
      return refuse(400, 'InvalidTokenError', { user_message: 'This link is no longer valid.' });
    }
    member.verifiedAt = new Date().toISOString();
    return ok();
  }),
  send_sms_verification: forMember((_, { body }) => {
    console.log(`Sandbox message to ${body.phone_number}: your code is ${CODE}.`);
    return ok();
  }),
  verify_sms_code: forMember((member, { body }) => {
    // Has its own reply so that the app's message for an expired code can be seen; other wrong
    // codes count as not found.
    if (body.sms_verification_code === '000000') {
      return refuse(400, 'InvalidTokenError', { token_api_error: 'EXPIRED_TOKEN' });
    }
    if (body.sms_verification_code !== CODE) {
      return refuse(400, 'InvalidTokenError', { token_api_error: 'TOKEN_NOT_FOUND' });
    }
    addRole(member, 'quillhaven/has_verified_phone');
    return ok();
  }),
  'identities/me/app_lock': forMember(() => ok()),
};

const profileOf = forMember((member, { params }) => {
  const profile = member.profiles[params.name ?? ''];
  return profile ? ok(profile) : refuse(404, 'NotFoundError');
});

/** Callers send only what changed and keep the reply as the whole profile. */
const writeProfile = forMember((member, { params, body }) => {
  const name = params.name ?? '';
  // Merges one level deep: { a: 1, b: 2 } with { b: 3 } sent becomes { a: 1, b: 3 }, but a nested
  // object is replaced whole. A profile that doesn't exist yet starts from nothing.
  member.profiles[name] = { ...member.profiles[name], ...body };
  return ok(member.profiles[name]);
});

const API = '/identity/api/v1';

export const identityRoutes: Routes = {
  // Has to stay outside withCsrf, since it hands out the very token that the check asks for. The
  // client repeats the cookie's value in the x-header-csrf-token header.
  [`GET ${API}/init_csrf_session`]: () => ({ ...ok(), cookies: { csrf_token: randomBytes(16).toString('hex') } }),
  [`GET ${API}/get_logged_in_identity`]: forMember((member, { query }) =>
    ok({ identity: describe(member, namesOf(query.get('include_profiles') ?? '[]')) }),
  ),
  [`GET ${API}/security_questions`]: () => ok(SECURITY_QUESTIONS),
  [`GET ${API}/identities/:id/profiles/:name`]: profileOf,
  [`POST ${API}/identities/:id/profiles/:name`]: withCsrf(writeProfile),
  [`PUT ${API}/identities/:id/profiles/:name`]: withCsrf(writeProfile),
  ...Object.fromEntries(
    Object.entries(POST_ROUTES).map(([path, handler]) => [`POST ${API}/${path}`, withCsrf(handler)]),
  ),
};
