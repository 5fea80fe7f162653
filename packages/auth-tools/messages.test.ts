/*
 * Checks which text a member gets for a finished request, and that the middleware sends it ahead
 * of the action behind it. The failures run through one table of name, action and expected text,
 * where null and undefined are told apart. The success texts and the middleware have a test each.
 */
import {
  authenticateWithApple,
  createBills,
  createBillsharkAccount,
  createTUCustomer,
  refreshProviderAccount,
  sendSmsVerification,
  signin,
  signout,
  updateProfileFail,
  updateProfileSuccess,
} from './actions';
import { createMessagesMiddleware, getErrorMessages, getSuccessMessages } from './messages';

/**
 * Builds the meta of a request that the server answered with an error, in the nesting from which
 * the reducer reads type and data. Failures read from the payload are written out in their rows
 * instead.
 */
const refused = (type: string, data: object = {}) => ({ resp: { data: { error: { type, data } } } });

it.each([
  ['wrong password', signin.fail({ meta: refused('NotFoundError') }), 'Invalid email address or password.'],
  [
    'missing fields',
    signin.fail({ meta: refused('InvalidInputError', { fields: { email: [], password: [] } }) }),
    'Missing or invalid input: Email, Password',
  ],
  ['nothing said', signin.fail({ meta: {} }), "We're having trouble logging you in. Please try again later."],
  ['a closed popup', authenticateWithApple.fail({ payload: 'POPUP_CLOSED_BY_USER', meta: {} }), null],
  [
    'a phone number in use',
    sendSmsVerification.fail({
      meta: refused('InvalidInputError', { internal_message: 'phone number already used to verify an account' }),
    }),
    'This phone number has already been used for SMS verification.',
  ],
  [
    'a phone that must be verified first',
    createTUCustomer.fail({ payload: { internal_message: 'User requires SMS verification' } }),
    null,
  ],
  [
    'a refresh too early',
    refreshProviderAccount.fail({
      payload: { graphQLErrors: [{ message: 'provider account state already refreshed recently' }] },
      meta: {},
    }),
    'Hang on there. You can refresh each account once every 15 minutes.',
  ],
  [
    'a bill of the same name',
    createBills.fail({
      payload: {
        data: { error: { type: 'InvalidInputError', data: { fields: { 'identity_id, name': [{ type: 'unique' }] } } } },
      },
    }),
    'Hm, looks like you repeated a bill name. Try again',
  ],
  ['a bill, the server down', createBills.fail({ payload: {} }), 'Hm, some wires were crossed. Try again.'],
  [
    'an input that only the log explains',
    createBillsharkAccount.fail({
      meta: refused('InvalidInputError', { user_message: '', internal_message: 'no such state' }),
    }),
    'There was a problem with your input: no such state',
  ],
  ['a name', updateProfileFail({ meta: { showMessages: true, updating: 'name' } }), 'Failed to update name.'],
  ['a name, quietly', updateProfileFail({ meta: { showMessages: false, updating: 'name' } }), null],
  ['a failure that is no text', signout.fail({ meta: { resp: { err: { code: 'ETIMEDOUT' } } } }), undefined],
  ['an action without a message', { type: 'Anything', payload: undefined }, null],
])('explains a failure: %s', (_, action, message) => {
  // The reducer serves as a plain function here: the null passed as state comes back when no
  // handler matches, as in the last row. `toBe` also holds the row whose error is an object, not a
  // text, to undefined.
  expect(getErrorMessages(null, action)).toBe(message);
});

it('confirms a change where the caller asks for it', () => {
  // The same update with and without the flag, so that only `showMessages` can make the
  // difference.
  const update = (showMessages: boolean) => updateProfileSuccess({ meta: { showMessages, updating: 'subscriptions' } });
  expect(getSuccessMessages(null, update(true))).toBe('Notification preferences updated.');
  expect(getSuccessMessages(null, update(false))).toBeNull();
});

it('turns messages into actions ahead of the one that caused them', () => {
  const seen: string[] = [];
  // Puts the text into the action's type, so that one list can record messages and ordinary
  // actions alike.
  const say = (text: string) => ({ type: text, payload: undefined });
  // This dispatch only records and does not run the middleware again. `next` below writes to the
  // same list, which makes the order of the two visible.
  const store = { dispatch: (({ type }: { type: string }) => seen.push(type)) as never, getState: jest.fn() };
  createMessagesMiddleware(say, say)(store)(({ type }) => seen.push(type))(signout.success());
  expect(seen).toEqual(['You have been signed out.', 'SUCCESS_signout']);
});
