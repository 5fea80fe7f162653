/*
 * Feeds hand-made failures to the error readers, the recoverability check, the network error
 * handler and the email error text. The failures are plain objects in the shape of a response
 * record, so no request is sent. One table runs each failure through both the check and the
 * handler, which shows that the two answers are independent.
 */
import { Navigation } from 'shell/navigation';
import {
  handleNetworkError,
  isRecoverableError,
  parseErrorDetails,
  parseGraphQLErrorDetails,
  updateEmailError,
} from '.';

const response = (statusCode: number) => ({ resp: { statusCode, url: '/login', method: 'POST' } });

it('reads every kind of failure into one shape', () => {
  const data = { error: { type: 'AuthError', data: { internal_message: 'no', user_message: 'Sorry' } } };
  const rawRequest = { _response: { error: {} }, _responseType: 'json', headers: { 'X-Access-Token': 'secret' } };
  // The raw request carries a token header on purpose: an exact comparison fails if it turns up in
  // the details. Only `_response` comes through, as JSON text.
  expect(parseErrorDetails({ data, err: null, resp: { ...response(401).resp, rawRequest } })).toEqual({
    url: '/login',
    requestUrl: '/login',
    httpMethod: 'POST',
    httpStatusCode: 401,
    internalMessage: 'no',
    userMessage: 'Sorry',
    errorType: 'AuthError',
    responseText: '{"error":{}}',
  });
  expect(parseErrorDetails({ data })).toEqual({});
  expect(parseErrorDetails(Object.assign(new Error('lost'), { networkError: { statusCode: 503 } }))).toMatchObject({
    httpStatusCode: 503,
    systemErrorMessage: 'lost',
  });
  expect(
    parseGraphQLErrorDetails({
      message: 'failed',
      extensions: { code: 'UNAUTHENTICATED', response: { status: 401, body: { error: { data: {} } } } },
    }),
  ).toMatchObject({ code: 'UNAUTHENTICATED', httpStatusCode: 401, internalMessage: 'failed' });
});

it.each([
  ['no answer', response(0), true, false],
  ['a time-out', { resp: {}, err: { code: 'ETIMEDOUT' } }, true, false],
  ['a fault of the server', response(503), true, true],
  ['a refusal', response(404), false, true],
  ['a failure without a status', {}, false, true],
])('%s: recoverable or not, with a toast or not', async (_, failure, isRecoverable, showsToast) => {
  // The stub keeps a real toast from being queued and counts the calls. It is restored at the end
  // of each row, so that the next row counts from zero.
  const enqueue = jest.spyOn(Navigation.toast, 'enqueue').mockReturnValue(undefined);
  expect(isRecoverableError(failure)).toBe(isRecoverable);
  // `toBe` asks for the very same object: callers further down the chain must get the failure
  // itself, not a copy.
  await expect(handleNetworkError(failure)).rejects.toBe(failure);
  expect(enqueue.mock.calls).toEqual(
    showsToast ? [[{ messageText: 'Oops, something went wrong.', visibleInModals: true }]] : [],
  );
  enqueue.mockRestore();
});

it('says first that the password is wrong', () => {
  const fields = { email: [{ internal_message: 'must be unique' }] };
  const failure = (data: object) => ({ data: { error: { data } } });
  // Both reasons are present here, and the password wins. With the same `fields` alone, the text
  // about the account comes out.
  expect(updateEmailError(failure({ fields, internal_message: 'invalid password' }))).toMatch(/^Your password/);
  expect(updateEmailError(failure({ fields }))).toMatch(/already have an account/);
});
