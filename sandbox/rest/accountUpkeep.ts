/*
 * Keeps up a member's account: password, e-mail address, phone, verification, profiles and
 * closing. Most routes pass through memberRoutes, which puts the API base into each key and calls
 * the handler only when the request has a member; the routes above that spread work without a
 * session. Handlers change the member object directly or through the directory and profile
 * helpers, and answer with ok, refuse or fieldError. The e-mail change and the phone check share
 * phoneChecks: a refused change opens an entry, a right code marks it, and the repeated change
 * uses it up.
 */
import { findMember, findMemberById, removeMember, renameMember } from '../members/directory';
import { ATTEMPTS_BEFORE_LOCK, addRole, type Member } from '../members/member';
import { readProfile, writeProfile } from '../members/profiles';
import { endSession } from '../members/sessions';
import { fieldError, ok, type Routes, refuse } from '../router';
import { type MemberHandler, memberRoutes } from './guards';

const SECURITY_QUESTIONS = [
  'What was the name of your first pet?',
  'On which street did you grow up?',
  'What was the first concert you went to?',
  'Which teacher do you remember best?',
  'Where did you spend your first holiday?',
];

/** Every verification code of the sandbox, by mail and by phone. */
const CODE = '123456';
const EXPIRED_CODE = '000000';

/** The sandbox sends no mail; the console shows what would be in it. */
const mail = (to: unknown, text: string) => console.info(`Sandbox message to ${to}: ${text}`);

/**
 * Built once and returned for each wrong password, so a caller must not alter the reply it gets.
 */
const WRONG_PASSWORD = refuse(401, 'AuthenticationError', { internal_message: 'invalid password' });

const EMAIL_TAKEN = refuse(422, 'InvalidInputError', {
  fields: { email: [{ type: 'unique', internal_message: 'must be unique' }] },
});

/** By what stands before the @ of a new address. */
const SUSPECT_ADDRESSES = new Map([
  ['phonecheck', 'REQUIRES_PHONE_VERIFICATION'],
  ['denied', 'DENY'],
]);

/** For who was asked for their phone: whether they have entered a right code since. */
const phoneChecks = new WeakMap<Member, boolean>();

/** What the fraud check says. A tester's choice, sent in a header, holds over the address. */
const judgeEmailChange = (member: Member, newEmail: string, testState: string) => {
  const decision = /"decision":"(\w+)"/.exec(testState)?.[1] ?? SUSPECT_ADDRESSES.get(newEmail.split('@')[0]);
  if (decision !== 'REQUIRES_PHONE_VERIFICATION') return decision ?? 'PERMIT';
  // Three states count here: no entry means never asked, false means asked, true means a right
  // code came in. Deleting the entry makes the pass good for one change only.
  if (phoneChecks.get(member)) {
    phoneChecks.delete(member);
    return 'PERMIT';
  }
  // The entry has to exist before the code is entered, because verify_sms_code marks only members
  // it finds here.
  phoneChecks.set(member, false);
  return decision;
};

const write: MemberHandler = (member, { params, body }) => ok(writeProfile(member, params.name ?? '', body));

/**
 * Stands in the full keys and also serves as base for memberRoutes, which turns 'POST /verify'
 * into 'POST /identity/api/v1/verify'.
 */
const API = '/identity/api/v1';

export const accountUpkeepRoutes: Routes = {
  [`GET ${API}/security_questions`]: () => ok(SECURITY_QUESTIONS),
  [`POST ${API}/send_password_reset_email`]: ({ body }) => {
    const member = findMember(body.email);
    // The member's id is the token, and reset_password looks the member up by it. An unknown
    // address gets the same reply but no message.
    if (member) mail(member.email, `reset your password with the token ${member.id}.`);
    return ok();
  },
  [`POST ${API}/reset_password`]: ({ body }) => {
    const member = findMemberById(String(body.password_reset_token));
    if (!member) return refuse(400, 'InvalidTokenError', { user_message: 'This link is no longer valid.' });
    member.password = String(body.password);
    // Sign-in refuses a member with no attempts left even when the password is right, so a new
    // password alone wouldn't end the lock.
    member.attemptsRemaining = ATTEMPTS_BEFORE_LOCK;
    return ok();
  },
  [`POST ${API}/unsubscribe`]: () => ok(),
  'POST /identity/api/v2/unsubscribe': () => ok(),

  ...memberRoutes(API, {
    'POST /set_security_challenge': (member, { body }) => {
      if (!body.answer) return fieldError('answer', 'required', 'Please answer the question.');
      // The role is the only trace of the challenge; the answer itself isn't kept.
      addRole(member, 'quillhaven/has_security_challenge');
      return ok();
    },
    'POST /update_email': (member, { body, headers }) => {
      if (member.password !== body.password) return WRONG_PASSWORD;
      if (findMember(body.new_email)) return EMAIL_TAKEN;
      // Comes after the password and the uniqueness check because judging can use up a phone
      // check. Were it first, a mistyped password would cost the member the pass just earned.
      const decision = judgeEmailChange(member, String(body.new_email), String(headers['x-test-state'] ?? ''));
      if (decision !== 'PERMIT') return refuse(403, 'AntiFraudError', { decision });
      renameMember(member, String(body.new_email));
      // The earlier verification was for the old address, so the new one starts unverified until
      // /verify is called.
      member.verifiedAt = null;
      return ok(true);
    },
    'POST /update_password': (member, { body }) => {
      if (member.password !== body.old_password) {
        return refuse(401, 'AuthenticationError', { internal_message: 'invalid old_password' });
      }
      // The old password has just been matched, so comparing the two sent values is the same as
      // comparing the new one with the stored one.
      if (body.new_password === body.old_password) {
        return fieldError('password', 'new_value', 'New password must be different from old password.');
      }
      member.password = String(body.new_password);
      return ok();
    },
    'POST /create_password': (member, { body }) => {
      member.password = String(body.password);
      member.authProviders.push('QUILLHAVEN');
      return ok();
    },
    'POST /resend_verification_email': (member) => {
      // The link carries the same CODE that /verify compares with.
      mail(member.email, `quillhaven-app://open/email-verification?verify_token=${CODE}`);
      return ok();
    },
    'POST /verify': (member, { body }) => {
      if (body.email_verification_token !== CODE) {
        return refuse(400, 'InvalidTokenError', { user_message: 'This link is no longer valid.' });
      }
      member.verifiedAt = new Date().toISOString();
      return ok();
    },
    'POST /send_sms_verification': (member, { body }) => {
      // The number is written to the profile before a code is entered; whether it was verified
      // shows only in the role that verify_sms_code adds.
      writeProfile(member, 'global_profile', { phone_number: body.phone_number });
      mail(body.phone_number, `your code is ${CODE}.`);
      return ok();
    },
    'POST /verify_sms_code': (member, { body }) => {
      const code = body.sms_verification_code;
      if (code === CODE) {
        addRole(member, 'quillhaven/has_verified_phone');
        // Without the has check, a code entered for another reason would leave a pass for a later
        // e-mail change.
        if (phoneChecks.has(member)) phoneChecks.set(member, true);
        return ok();
      }
      // Both cases are a 400 and differ only in this field: 000000 gives EXPIRED_TOKEN, 111111
      // gives TOKEN_NOT_FOUND.
      const token_api_error = code === EXPIRED_CODE ? 'EXPIRED_TOKEN' : 'TOKEN_NOT_FOUND';
      return refuse(400, 'InvalidTokenError', { token_api_error });
    },
    'POST /identities/me/app_lock': () => ok(),
    'POST /tos/acknowledge': (member, { body }) => {
      member.acceptedTerms.push(body);
      return ok();
    },
    'POST /deactivate': (member, { cookies }) => {
      removeMember(member);
      // The cookies that endSession returns have to go out with the reply, so they are added to
      // what ok gives.
      return { ...ok(), cookies: endSession(cookies) };
    },

    'GET /identities/:id/profiles/:name': (member, { params }) => {
      const profile = readProfile(member, params.name ?? '');
      return profile ? ok(profile) : refuse(404, 'NotFoundError');
    },
    'POST /identities/:id/profiles/:name': write,
    'PUT /identities/:id/profiles/:name': write,
  }),
};
