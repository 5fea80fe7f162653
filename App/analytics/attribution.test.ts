/*
 * Dispatches actions to a store that runs the attribution middleware, then compares the native
 * calls that were recorded with the expected ones, in order. `start` empties the shared `reports`
 * array and builds the store, so it has to come first in a test; `told` reads the array at the
 * end.
 */
import { register, setTUAuthentication, signout } from 'auth-tools/actions';
import dayjs from 'dayjs';
import { reports } from 'shell/reports';
import { receivedInternalWebViewEvent } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { attributionMiddleware } from './attribution';

const start = (vantageScore?: number, age?: number) => {
  reports.length = 0;
  // The extra day puts the birthday at yesterday, so 33 gives someone who has just turned 33.
  const date_of_birth = age && dayjs().subtract(age, 'year').subtract(1, 'day').format('YYYY-MM-DD');
  const profiles = {
    global_profile: date_of_birth ? { date_of_birth } : {},
    tu_credit_report_profile: { vantage_score_3: vantageScore },
  };
  return createTestStore({ identity: { profiles } }, [attributionMiddleware]);
};

const told = () => reports.map(({ operation, values }) => [operation, ...values]);

it('tells the phone who is signed in, and of a registration', () => {
  const { dispatch } = start();
  const identity = { id: 'm1', email: 'ada@quillhaven.test', profiles: {} };
  dispatch(register.success({ payload: { identity } }));
  dispatch(signout.success());
  // User info precedes the registration because the middleware compares identities first. Signing
  // out sends empty strings for id and email, while the device id stays.
  expect(told()).toEqual([
    ['QHCore.setUserInfo', 'm1', 'device-id-under-test', 'ada@quillhaven.test'],
    ['QHAppsFlyer.trackEvent', 'register', { af_content_type: 'email', af_content_id: 'mobile_ios' }],
    ['QHCore.setUserInfo', '', 'device-id-under-test', ''],
  ]);
});

it.each([
  [700, 33, 'good', '30-34'],
  [500, 19, 'poor', '<20'],
  [800, 70, 'excellent', '>70'],
  [undefined, undefined, 'excellent', 'unknown'],
])('tells once of an activated credit score (%s) at the age of %s', (score, age, category, bucket) => {
  const { dispatch } = start(score, age);
  // Further questions are no credit report, so this success must add nothing to `reports`.
  dispatch(setTUAuthentication.success({ payload: { status: 'PENDING', questions: [] } }));
  dispatch(setTUAuthentication.success({ payload: { vantage_score_3: score } }));
  expect(told()).toEqual([
    ['QHAppsFlyer.trackEvent', 'activation_credit_score', { af_content_type: category, af_content_id: bucket }],
  ]);
});

it('passes on what an embedded page reports', () => {
  const { dispatch } = start();
  dispatch(receivedInternalWebViewEvent('applied', { af_content_type: 'Card', af_content_id: 7, amount: 5 }));
  // An event without a name is dropped.
  dispatch(receivedInternalWebViewEvent(''));
  expect(told()).toEqual([
    ['QHAppsFlyer.trackEvent', 'applied', { af_content_type: 'card', af_content_id: 7, amount: 5 }],
  ]);
});
