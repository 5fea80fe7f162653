/*
 * Runs the anti-fraud flow from its first request to its end state, with a simulated phone and a
 * mocked identity service. The answers queued on `request` steer it: a refusal leads to the phone
 * step, to DENY or to ERROR, and an accepted request to `callback` and then COMPLETE. `phone`
 * records which screens appeared and which failures they were told. Refusals have to be queued
 * before `attempt()`, which makes the first request at once.
 */
import { readProfile } from 'auth-tools/actions/profiles';
import { sendSmsVerification, verifySmsCode } from 'auth-tools/actions/smsVerification';
import { createRequestMiddleware, JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE } from 'auth-tools/core';
import { getStore } from '@/boot/getStore';
import { getLocalFeatureOverridePropertyValue } from '@/devtools/overrides';
import { takeFlowPhone } from '@/testing/takeFlowPhone';
import { modal } from '../base';
import { AntiFraudSmsFSM, AntiFraudVerificationFSM, getAntiFraudConfig } from '.';

jest.mock('@/devtools/overrides', () => ({ getLocalFeatureOverridePropertyValue: jest.fn() }));

/**
 * The type and the decision must sit at these depths, because `getIsAntiFraudError` and
 * `getAntiFraudErrorType` read them by path.
 */
const refusal = (decision: string) => ({ data: { error: { type: 'AntiFraudError', data: { decision } } } });
const needsPhone = refusal('REQUIRES_PHONE_VERIFICATION');
/**
 * Has no `type`, so it doesn't count as an anti-fraud refusal: `submitSmsCode` passes it to the
 * screen and the phone step stays open.
 */
const wrongCode = { data: { error: { data: { token_api_error: 'TOKEN_NOT_FOUND' } } } };

/** The identity service knows the code 1234 and the member's number once it has been sent a code. */
const identityService = {
  sendSmsVerification: jest.fn(async (_number: string) => {}),
  sendSmsReverification: jest.fn(async (_number: string) => {}),
  verifySmsCode: jest.fn((code: string) => (code === '1234' ? Promise.resolve() : Promise.reject(wrongCode))),
  readMyProfile: async () => ({ phone_number: '15550001111' }),
};

const phone = takeFlowPhone({}, [
  createRequestMiddleware(JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE, { IdentitySDK: identityService, shimUDP: true }),
]);
const request = jest.fn(async (_context: object) => 'changed');
const callback = jest.fn(async (_result: unknown, _context: object) => {});

beforeEach(() => {
  // The reset drops refusals left in the queue, but also the default answer, which is therefore
  // set again.
  request.mockReset().mockResolvedValue('changed');
  identityService.sendSmsReverification.mockClear();
});

/**
 * Returns once the phone is at rest, which may be in the middle of the flow, at a screen that
 * waits for input.
 */
const attempt = async () => {
  const flow = modal(AntiFraudVerificationFSM, { closeOnInactive: false }).create({
    containerId: phone.containerId,
    resumableRequest: request,
    callback,
  });
  flow.$attemptAntiFraudVerification();
  await phone.rest();
  return flow;
};

/** The member's phone has been verified before. */
const haveVerifiedPhone = async () => {
  // After these three the phone step skips the number screen and opens at the code screen.
  const { dispatch } = getStore();
  await dispatch(sendSmsVerification('15550001111'));
  await dispatch(readProfile({ profileType: 'global_profile' }));
  await dispatch(verifySmsCode('1234'));
};

it('leaves a member alone whose request is accepted', async () => {
  const flow = await attempt();
  expect(flow.getCurrentState().name).toBe('COMPLETE');
  expect(callback).toHaveBeenCalledWith('changed', request.mock.calls[0][0]);
  expect(phone.seen).toEqual(['home']);
});

it('asks for a code, as often as the service wants one, and then makes the request again', async () => {
  await haveVerifiedPhone();
  // Two refusals, then the default answer: the third request is the one that succeeds.
  request.mockRejectedValueOnce(needsPhone).mockRejectedValueOnce(needsPhone);
  const flow = await attempt();
  expect(phone.seen).toEqual(['home', 'sms/verify-sms-code']);
  expect(identityService.sendSmsReverification).toHaveBeenCalledWith('15550001111');

  // The service rejects the code before `attemptVerification` runs, so the request count stays at
  // 1.
  await phone.press('submit', '0000');
  expect(phone.failures).toEqual([wrongCode]);
  expect(request).toHaveBeenCalledTimes(1);

  // The code is right but the second request is refused. The step completes, is rewound to
  // VERIFY_CODE and sends a second code, on the screen that already stands.
  await phone.press('submit', '1234');
  expect(phone.failures).toEqual([wrongCode, needsPhone]);
  expect(identityService.sendSmsReverification).toHaveBeenCalledTimes(2);

  await phone.press('submit', '1234');
  expect([flow.getCurrentState().name, request.mock.calls.length]).toEqual(['COMPLETE', 3]);
  expect(phone.seen).toEqual(['home', 'sms/verify-sms-code']);
});

it('asks for the phone number first when there is none', async () => {
  request.mockRejectedValueOnce(needsPhone);
  const flow = await attempt();
  await phone.press('submit', '15550001111');
  await phone.press('submit', '1234');
  expect(phone.seen).toEqual(['home', 'sms/enter-mobile-number', 'sms/verify-sms-code']);
  // The number screen has sent the code itself, so entering VERIFY_CODE from there must not send
  // another.
  expect(identityService.sendSmsReverification).not.toHaveBeenCalled();
  expect(flow.getCurrentState().name).toBe('COMPLETE');
});

it('ends in DENY, also after a right code', async () => {
  await haveVerifiedPhone();
  request.mockRejectedValueOnce(needsPhone).mockRejectedValueOnce(refusal('DENY'));
  const flow = await attempt();
  await phone.press('submit', '1234');
  // The refusal moves the flow to DENY and is also thrown on to the code screen, since this wasn't
  // the first attempt.
  expect([flow.getCurrentState().name, phone.failures]).toEqual(['DENY', [refusal('DENY')]]);
});

it('ends in ERROR when nothing else would end it', async () => {
  // The first is an anti-fraud error with a decision that the flow doesn't handle, the second no
  // anti-fraud error at all.
  for (const failure of [refusal('PERMIT'), new Error('offline')]) {
    request.mockRejectedValueOnce(failure);
    expect((await attempt()).getCurrentState().name).toBe('ERROR');
  }
  // Here the request succeeds and only the callback fails.
  callback.mockRejectedValueOnce(new Error('callback'));
  expect((await attempt()).getCurrentState().name).toBe('ERROR');
});

it('ends when the member closes the code screen', async () => {
  await haveVerifiedPhone();
  request.mockRejectedValueOnce(needsPhone);
  const flow = await attempt();
  const end = flow.whileActive();
  await phone.pressTopRight();
  expect([(await end).name, phone.modals]).toEqual(['NAVIGATION_DISMISS', 0]);
});

it('refuses a step that can not do its work', () => {
  // A flow, but no subclass of `AntiFraudSmsFSM`. The cast gets it past the type checker, so that
  // the check in `initialize` is what refuses it.
  const Other = modal(AntiFraudVerificationFSM) as unknown as typeof AntiFraudSmsFSM;
  const create = (antiFraudSmsFSMClass: typeof AntiFraudSmsFSM) => () =>
    modal(AntiFraudVerificationFSM).create({ antiFraudSmsFSMClass });
  expect(create(Other)).toThrow('is not an instance of AntiFraudSmsFSM');
  expect(create(modal(AntiFraudSmsFSM))).not.toThrow();
  expect(() => modal(AntiFraudSmsFSM).create()).toThrow(
    'Specified prop attemptVerification: undefined is not a valid function',
  );
});

it('asks the service for the decision that a tester has chosen', () => {
  expect(getAntiFraudConfig('updateEmail')).toEqual({});
  jest.mocked(getLocalFeatureOverridePropertyValue).mockReturnValueOnce('DENY');
  // Compared as a string, so the order of the keys counts too.
  expect(getAntiFraudConfig('updateEmail').headers).toEqual({
    'X-Test-State': '{"antifraud":{"ask_permission_overrides":[{"ask":"UPDATE_EMAIL","decision":"DENY"}]}}',
  });
});
