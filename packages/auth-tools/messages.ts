/*
 * Decides what a member reads when a request succeeds or fails. Two reducers map an action to a
 * text, but they are called as plain functions with null as state, so no message is remembered
 * between actions. Failure handlers find the server's reason in the payload or under `resp` in the
 * meta, depending on the action, and mostly look it up in the tables here, with a general text for
 * unknown reasons. The middleware asks both reducers about each action, dispatches a text it gets
 * as an action of the app's own making, and then passes the original on.
 */
import { readPath, readText } from '@/boot/readPath';
import { ANTI_FRAUD_ERROR_TYPE } from '@/constants/antiFraud';
import type { AppMiddleware } from '@/store/state';
import * as actions from './actions';
import { type Action, createReducer, outcomeOf } from './core';
import { isBureauRefusal } from './transUnion/isBureauRefusal';

/** What a member reads when a request has ended, or nothing. */
type Message = string | null | undefined;

/**
 * These four read the error as the server sent it, nested under the meta's `resp`. Handlers that
 * take the reason from the payload instead use paths of their own.
 */
const errorTypeOf = (meta: object) => readText(meta, 'resp.data.error.type');
const errorDataOf = (meta: object) => readPath(meta, 'resp.data.error.data');
/**
 * The first complaint about the password only; further ones are not shown.
 */
const passwordMessageOf = (meta: object) => readText(errorDataOf(meta), 'fields.password.0.user_message');
const internalMessageOf = (meta: object) => readText(errorDataOf(meta), 'internal_message');

/** The text for what the server said, or the one for all else. */
const choose = (texts: Readonly<Record<string, Message>>, said: string | undefined, otherwise: string): Message =>
  said !== undefined && Object.hasOwn(texts, said) ? texts[said] : otherwise;

const AGAIN_LATER = 'Please try again later.';
const UNSUBSCRIBE_ERROR = 'Unable to unsubscribe. Manage your email communications from your Account Settings page.';

/** Failures with one text, whatever the reason. */
const PLAIN_ERRORS: readonly [{ FAIL_TYPE: string }, string][] = [
  [actions.setSecurityQuestion, 'Error saving security questions.'],
  [actions.getProviderDetails, 'Oops, something went wrong. Please try again.'],
  [actions.deactivateTUCustomer, 'Failed to remove account.'],
  [actions.unsubscribe, UNSUBSCRIBE_ERROR],
  [actions.unsubscribeV2, UNSUBSCRIBE_ERROR],
  [actions.attemptProviderMFA, `Something went wrong verifying your account. ${AGAIN_LATER}`],
  [actions.updateFinancialAccountVisibility, `Something went wrong while hiding your account. ${AGAIN_LATER}`],
  [actions.deleteTransactionTag, `We ran into a problem processing your request. ${AGAIN_LATER}`],
  [actions.createTransaction, `Something went wrong with creating this transaction. ${AGAIN_LATER}`],
  [actions.deleteTransaction, `Something went wrong with deleting this transaction. ${AGAIN_LATER}`],
  [actions.editTransaction, `Something went wrong with editing this transaction. ${AGAIN_LATER}`],
  [actions.changeBillCategory, `Something went wrong recategorizing your bill. ${AGAIN_LATER}`],
  [actions.deleteBill, `Something went wrong deleting your bill. ${AGAIN_LATER}`],
  [actions.setBillPaidDate, `Something went wrong when trying to update your bill. ${AGAIN_LATER}`],
];

/**
 * Keyed by error type. InvalidInputError is not among them because the sign-in handler builds its
 * text from the refused fields.
 */
const SIGN_IN_ERRORS = {
  NotFoundError: 'Invalid email address or password.',
  TooManyRequestsError:
    'Too many failed login attempts. Please try again later or click on the forgot password link below.',
};

/** Known already to the member who closed the window, and beyond mending to all others. */
const APPLE_POPUP_ERRORS: unknown[] = ['POPUP_CLOSED_BY_USER', 'CROSS_ORIGIN_POST_MESSAGE', 'STATE_PARAM_MISMATCH'];

/**
 * Keyed by the server's internal message, which must match to the letter. An entry of null means
 * silence on purpose: `choose` tests whether the key exists, not whether its text is set, so these
 * reasons do not end in the general text. Removing such a line would make the general text appear.
 */
const TU_CUSTOMER_ERRORS = {
  'credit profile already active for user': 'We already have this credit account on record.',
  // The activation's page and the credit tab say where the score is.
  'Active TU Enrollment already exists for SSN': null,
  'failed Schematics input validation':
    'An invalid input was detected in your request. Please refresh the page and verify all your information is correct.',
  'User has attempted authentication too many times':
    'Too many unsuccessful verification attempts to connect to your account. Please try again in 30 days.',
  'User requires SMS verification': null,
};

/**
 * Keyed by the `updating` of the action's meta. A part of the profile that is not listed gets the
 * general text of the handler.
 */
const PROFILE_ERRORS = {
  name: 'Failed to update name.',
  subscriptions: 'Failed to update notification preferences.',
  creditPurpose: 'Failed to update credit score purpose.',
  financial_profile: 'Failed to update onboarding profile.',
  onboarding_profile: 'Failed to update onboarding profile.',
};

const SMS_ERRORS = {
  'phone number associated with identity is already verified': 'This phone number is already verified.',
  'too many send_sms_verification requests since previous request':
    'Please wait a few seconds before requesting a new code.',
  'phone number already used to verify an account': 'This phone number has already been used for SMS verification.',
  'Not a valid phone number':
    'This is not a valid US phone number. Please enter a mobile number supplied by a US phone carrier. Online phone numbers will not work.',
};

/**
 * Keyed by `token_api_error`, a field of the error's data, and not by the error type. Too many
 * attempts are told by the type and come into play only when no key here matches.
 */
const SMS_CODE_ERRORS = {
  TOKEN_NOT_FOUND: "Hm. That's not the right code — try again.",
  EXPIRED_TOKEN: 'Hm. That code is expired. Click "Send another code" to get a new one.',
};

/**
 * Shared by the savings estimate and the account's creation. The latter adds the server's reason
 * to the InvalidInputError text when there is one.
 */
const BILLSHARK_ERRORS = {
  AuthenticationError: 'An error occurred while authenticating your account.',
  NotFoundError: 'There was a problem finding that biller.',
  InvalidInputError: 'There was a problem with your input.',
  InternalError: `Something went wrong while submitting your request. ${AGAIN_LATER}`,
  ServiceUnavailableError: `Something went wrong while submitting your request. ${AGAIN_LATER}`,
};
const UNKNOWN_ERROR = 'An error occurred while processing your request.';

/**
 * Any `authType` other than 'signin', a missing one included, reads as a registration.
 */
const thirdPartyErrorOf = (account: 'Google' | 'Apple', authType: string) =>
  `Failed to ${authType === 'signin' ? 'sign in' : 'register'} with your ${account} account.`;

/** Why a registration was refused. */
const isAddressTaken = (failure: unknown) =>
  readPath(failure, 'resp.statusCode') === 404 || readPath(failure, 'data.error.data.fields.email.0.type') === 'unique';

/** The text for the failure that an action reports. */
export const getErrorMessages = createReducer<Message>(null, (on) => {
  // One handler for each entry, closing over its text. An action that needs to tell its reasons
  // apart belongs below and not in that list.
  for (const [{ FAIL_TYPE }, text] of PLAIN_ERRORS) on(FAIL_TYPE, () => text);

  // Signing in

  on(actions.register.fail, (_, __, meta) =>
    isAddressTaken(readPath(meta, 'resp'))
      ? 'An account with that email address already exists. Please try signing in.'
      : 'There was an error with your registration. Please try registering again or contact support.',
  );
  // Three ways out: a text by error type, the names of the refused fields, or a bare remark if the
  // server named none.
  on(actions.signin.fail, (_, __, meta) => {
    if (errorTypeOf(meta) !== 'InvalidInputError') {
      return choose(SIGN_IN_ERRORS, errorTypeOf(meta), `We're having trouble logging you in. ${AGAIN_LATER}`);
    }
    // The keys of `fields` are the names of the inputs: { email: [], password: [] } becomes
    // "Email, Password". The complaints in the arrays are not read, and missing fields count as an
    // empty object.
    const fields = Object.keys(readPath(errorDataOf(meta), 'fields') ?? {});
    const names = fields.map((field) => field.charAt(0).toUpperCase() + field.slice(1));
    return names.length ? `Missing or invalid input: ${names.join(', ')}` : 'Invalid input.';
  });
  on(actions.authenticateWithGoogle.fail, (_, failure, { authType }) => {
    // The member closed the window and needs no message about it.
    if (readPath(failure, 'error') === 'popup_closed_by_user') return null;
    return readPath(failure, 'provider_id_conflict')
      ? 'A Quillhaven account already exists for this Google email address.'
      : thirdPartyErrorOf('Google', authType);
  });
  // The payload comes in two shapes: a bare code when the popup failed, or an answer with
  // `data.error.data` when the server refused.
  on(actions.authenticateWithApple.fail, (_, failure, { authType, usingPassword }) => {
    const data = readPath(failure, 'data.error.data');
    // `includes` compares the payload itself, so only a bare code matches. A member who must set a
    // password first gets no error either.
    if (APPLE_POPUP_ERRORS.includes(failure) || readPath(data, 'user_must_set_password')) return null;
    // A request for a password is no failure the first time. Only when one was sent along, which
    // `usingPassword` tells, has it been refused.
    if (readPath(data, 'requires_password')) return usingPassword ? 'Invalid password' : null;
    return readPath(data, 'provider_id_conflict')
      ? 'A Quillhaven account already exists for this Apple ID.'
      : thirdPartyErrorOf('Apple', authType);
  });
  // The payload is shown as it comes if it is text; anything else stays unmentioned.
  on(actions.authenticateWithCorpIdp.fail, (_, failure) => (typeof failure === 'string' ? failure : null));
  // Yields undefined when `err` is no text, such as an object with an error code. The middleware
  // treats that like null and says nothing.
  on([actions.signout.fail, actions.sendPasswordResetEmail.fail, actions.verifyEmail.fail], (_, __, meta) =>
    readText(meta, 'resp.err'),
  );

  // The member's account

  on(actions.resetPassword.fail, (_, __, meta) =>
    errorTypeOf(meta) === 'AuthenticationError' ? 'Incorrect answer to security question.' : 'An error has occurred.',
  );
  // The activation's page says it.
  on(actions.setTUAuthentication.fail, () => null);
  // Unanswered, they may hold all the same. Their screens say so.
  on(actions.updatePassword.fail, (_, __, meta) => {
    // Has to come first: the texts below all claim that the password was not changed, which holds
    // only if the server refused.
    if (outcomeOf(readPath(meta, 'resp')) !== 'refused') return null;
    if (internalMessageOf(meta) === 'invalid old_password') return 'Please check your old password and try again.';
    // The type of the complaint decides before its text does. After that the server's own words
    // are preferred, and the general text is left for a refusal that gives none.
    return readPath(errorDataOf(meta), 'fields.password.0.type') === 'new_value'
      ? 'New password must be different from old password.'
      : (passwordMessageOf(meta) ?? 'Failed to update password.');
  });
  // Silent unless refused, for the same reason as with updatePassword.
  on(actions.createPassword.fail, (_, __, meta) =>
    outcomeOf(readPath(meta, 'resp')) === 'refused'
      ? (passwordMessageOf(meta) ?? 'Failed to create your password.')
      : null,
  );
  // What a suspicion asks for has screens of its own.
  on(actions.updateEmail.fail, (_, __, meta) => (errorTypeOf(meta) === ANTI_FRAUD_ERROR_TYPE ? null : undefined));
  // The caller chose with `showMessages` whether a message appears at all; `updating` only picks
  // which one.
  on(actions.updateProfileFail, (_, __, { showMessages, updating }) =>
    showMessages ? choose(PROFILE_ERRORS, updating, 'Failed to update profile.') : null,
  );
  // The internal message is tried first. Only if it is not in the table does the inner error
  // decide between a hint at the phone number and the general text.
  on([actions.sendSmsVerification.fail, actions.sendSmsReverification.fail], (_, __, meta) =>
    choose(
      SMS_ERRORS,
      internalMessageOf(meta),
      readPath(errorDataOf(meta), 'inner_error.type') === 'TwilioRestException'
        ? 'An error occurred while sending your verification code. Please check that you have a valid phone number.'
        : UNKNOWN_ERROR,
    ),
  );
  // A known token error wins over the error type, so an expired code is called expired even when
  // the type is TooManyRequestsError.
  on(actions.verifySmsCode.fail, (_, __, meta) =>
    choose(
      SMS_CODE_ERRORS,
      readText(errorDataOf(meta), 'token_api_error'),
      errorTypeOf(meta) === 'TooManyRequestsError'
        ? 'Hm. You\'ve entered an incorrect code too many times. Wait 3 minutes, then click "Send another code" to get a new one.'
        : 'Sorry, there was an issue on our end. It could be a few different things. Try clicking "Send another code," or wait and try again later.',
    ),
  );
  // Without an answer nobody knows whether the bureau has the member's information. The activation says so.
  on(actions.createTUCustomer.fail, (_, failure) =>
    isBureauRefusal(failure)
      ? choose(
          TU_CUSTOMER_ERRORS,
          readText(failure, 'internal_message'),
          'We are unable to find your information at this point.',
        )
      : null,
  );

  // Linked accounts and transactions

  on(actions.refreshProviderAccount.fail, (_, failure, meta) =>
    errorTypeOf(meta) === 'TooManyRequestsError' ||
    [
      'error requesting data from source: TooManyRequestsError',
      'provider account state already refreshed recently',
    ].includes(readText(failure, 'graphQLErrors.0.message') ?? '')
      ? 'Hang on there. You can refresh each account once every 15 minutes.'
      : 'An error occurred while refreshing your account. Try again later.',
  );
  // Hiding a transaction is done by tagging it 'ignored', so that tag has a text of its own. It
  // takes both the tag and an InternalError; other combinations get the text for tags in general.
  on(actions.createTransactionTag.fail, (_, __, meta) =>
    errorTypeOf(meta) === 'InternalError' && meta.tag === 'ignored'
      ? `Something went wrong while hiding your transaction. ${AGAIN_LATER}`
      : `We ran into a problem processing your request. ${AGAIN_LATER}`,
  );
  on(
    actions.createMerchantCategoryRule.fail,
    (_, __, { canonicalMerchantName, category }) =>
      `Something went wrong recategorizing your ${canonicalMerchantName} transactions to the ${category} category`,
  );

  // Bills

  on([actions.createBills.fail, actions.updateBill.fail], (_, failure) => {
    // Here the error is read from the payload and not from the meta.
    const error = readPath(failure, 'data.error');
    // The server's name for the pair that must be unique.
    const problems = readPath(readPath(error, 'data.fields'), 'identity_id, name');
    // `problems` can be anything the server sent, so it is checked for being a list first. One
    // entry of type 'unique' is enough, but the error type must fit as well.
    const isNameTaken = Array.isArray(problems) && problems.some((problem) => readPath(problem, 'type') === 'unique');
    return readPath(error, 'type') === 'InvalidInputError' && isNameTaken
      ? 'Hm, looks like you repeated a bill name. Try again'
      : 'Hm, some wires were crossed. Try again.';
  });
  on(actions.getSavingsEstimate.fail, (_, __, meta) => choose(BILLSHARK_ERRORS, errorTypeOf(meta), UNKNOWN_ERROR));
  on(actions.createBillsharkAccount.fail, (_, __, meta) => {
    // `||` lets an empty user message fall through to the internal one. With '' and 'no such
    // state' the member reads "There was a problem with your input: no such state".
    const reason = readText(errorDataOf(meta), 'user_message') || internalMessageOf(meta);
    // Without a reason this is passed over, and the table's plain InvalidInputError text is used
    // at the end.
    if (errorTypeOf(meta) === 'InvalidInputError' && reason) return `There was a problem with your input: ${reason}`;
    return errorTypeOf(meta) === 'DuplicationError'
      ? "Looks like you've already registered for Billshark with this email. Please try again."
      : choose(BILLSHARK_ERRORS, errorTypeOf(meta), UNKNOWN_ERROR);
  });
});

const PROFILE_SUCCESSES = {
  name: 'Your name has been successfully updated.',
  subscriptions: 'Notification preferences updated.',
};

/** The text for the success that an action reports; most need none. */
export const getSuccessMessages = createReducer<Message>(null, (on) => {
  on(actions.signout.success, () => 'You have been signed out.');
  on(actions.updatePassword.success, () => 'Your password has been successfully updated.');
  on(actions.deactivateOtp.success, () => "You've successfully opted-out of MFA.");
  on(actions.deactivateUser.success, () => 'Your account has been successfully deleted.');
  on(actions.createPassword.success, () => 'Your password has been successfully created.');
  on(actions.deleteTransaction.success, () => 'Transaction deleted.');
  // A part of the profile without an entry gives undefined, and the middleware then dispatches
  // nothing.
  on(actions.updateProfileSuccess, (_, __, { showMessages, updating }) =>
    showMessages ? PROFILE_SUCCESSES[updating as keyof typeof PROFILE_SUCCESSES] : null,
  );
  // Sent for the first code and for later ones alike, so the caller has to ask for the
  // confirmation.
  on([actions.sendSmsVerification.success, actions.sendSmsReverification.success], (_, __, { showMessages }) =>
    showMessages ? "We've sent you a new verification code." : null,
  );
});

type MessageAction = (text: string) => Action;

/** Turns the texts into actions, for apps whose messages are part of their store. */
export const createMessagesMiddleware =
  (successAction: MessageAction, errorAction: MessageAction): AppMiddleware =>
  ({ dispatch }) =>
  (next) =>
  (action) => {
    // Checked when an action arrives and not when the middleware is created, so a missing creator
    // shows at the first dispatch, before that action reaches the reducers.
    if (typeof successAction !== 'function' || typeof errorAction !== 'function') {
      throw new Error('Messages middleware requires success and error action creator functions');
    }
    const success = getSuccessMessages(null, action);
    // In Redux this dispatch starts at the head of the chain and so comes through here again. It
    // ends there as long as the action made from the text has no text of its own in either
    // reducer.
    if (success) dispatch(successAction(success));
    const error = getErrorMessages(null, action);
    if (error) dispatch(errorAction(error));
    // Last, so that the message is in the store before the reducers see the action that caused it.
    return next(action);
  };
