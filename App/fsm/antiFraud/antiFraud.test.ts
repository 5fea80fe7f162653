import { createRequestMiddleware, JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE } from 'auth-tools/core';
import { modal } from '../base';
import { takePhone } from '../base/testPhone';
import { AntiFraudSmsFSM, AntiFraudVerificationFSM, getAntiFraudConfig } from '.';

const refusal = (decision: string) => ({ data: { error: { type: 'AntiFraudError', data: { decision } } }, resp: {} });
const PHONE_CHECK = refusal('REQUIRES_PHONE_VERIFICATION');

const sdk = {
  sendSmsVerification: jest.fn(async () => {}),
  sendSmsReverification: jest.fn(async () => {}),
  verifySmsCode: jest.fn(async (code: string) => {
    if (code !== '1234') throw { data: {}, resp: {} };
  }),
  readMyProfile: jest.fn(async () => ({ phone_number: '15550001111' })),
  readProfile: jest.fn(async () => ({ phone_number: '15550001111' })),
};

const phone = takePhone({
  preloaded: { identity: {} },
  middlewares: [createRequestMiddleware(JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE, { IdentitySDK: sdk })],
});
