/*
 * Drives the activation on a simulated phone, with members kept in a sandbox. A test signs in a
 * new member with `arrive`, starts with `begin` and answers screens through the callbacks they
 * were given. The last four digits decide the way: 0000 leads to the full number, 1111 to a phone
 * check before it, 2222 and 3333 to the blocked screen, 4444 to a thin file and 6789 straight to
 * the verification questions. Failures come from `addFault`, late replies from `holdReplies`.
 */
import { signout } from 'auth-tools/actions';
import { addFault } from 'sandbox/faults';
import { activate, findThinFile, introduce } from 'sandbox/members/credit/activation';
import { createSettledFile } from 'sandbox/members/credit/file';
import { addMember } from 'sandbox/members/directory';
import { createMember, type Member } from 'sandbox/members/member';
import { SAMPLE_ADDRESS, SAMPLE_ANSWERS, sampleCustomer } from '@/testing/sampleCustomer';
import { takePhone } from '@/testing/takePhone';

const phone = takePhone();

const LINKING_INTRO = 'onboarding/account-linking-intro';
const WRONG_ANSWERS = [{ question_id: 'street', answer_id: 'street-none' }];

/**
 * From the bureau, an error like this counts as an answer, and the flow goes on to
 * `no-credit-data`. `SERVICE_DOWN` arrives with status 200 as well, but the 503 inside its error
 * makes it no answer: the submit rejects and the member stays.
 */
const REFUSAL = { status: 200, body: { errors: [{ message: 'Refused' }] } };
const SERVICE_DOWN = {
  errors: [{ message: 'Down', extensions: { code: 'INTERNAL_SERVER_ERROR', response: { status: 503 } } }],
};

/**
 * A name with a slash is taken as a whole route: `legal-name` becomes `tu-activation/legal-name`,
 * while `onboarding/value-prop-intro` stays as it is. The route `failed` has no slash and lies
 * outside the activation, so its test asks the phone directly.
 */
const routeOf = (step: string) => (step.includes('/') ? step : `tu-activation/${step}`);
const untilAt = (step: string) => phone.untilSeen(routeOf(step));
/**
 * Looks at the last route without waiting, which suits the cases where the member must not have
 * moved.
 */
const expectAt = (step: string) => expect(phone.seen.at(-1)).toBe(routeOf(step));

/**
 * Waits first, because the press goes to the screen that is shown at that moment. A callback that
 * rejects makes this reject too, and the tests of failures rely on it.
 */
const answer = async (step: string, callback: string, ...args: unknown[]) => {
  await untilAt(step);
  await phone.press(callback, ...args);
};

let count = 0;

/** Signs in a member of their own, up to the press that begins the activation. */
const arrive = async (facts: Partial<Member> = {}) => {
  count += 1;
  const roles = ['quillhaven/has_security_challenge'];
  const member = createMember(`member${count}@quillhaven.test`, { password: 'Quillhaven1', roles, ...facts });
  addMember(member);
  phone.launch();
  await phone.signIn(member.email, 'onboarding/value-prop-intro');
  // The sandbox works on this same object. Tests change its `credit` later, and the phone finds
  // the change when it next asks.
  return member;
};

const begin = () => phone.press('onPrimaryPress');

/**
 * `beforeDigits` runs when the address is in and the digits are not, the last moment to change
 * what the flow knows before it would ask the bureau.
 */
const enterBasics = async (digits: string, beforeDigits?: () => Promise<unknown>) => {
  await answer('legal-name', 'submit', 'Nora', 'Whitfield');
  await answer('birthdate', 'submit', '1990-02-01');
  await answer('enter-address', 'submit', SAMPLE_ADDRESS);
  await beforeDigits?.();
  await answer('short-ssn', 'submit', sampleCustomer(digits));
};

const beginWith = async (digits: string) => {
  const member = await arrive();
  await begin();
  await answer('credit-check-info', 'onButtonPress');
  await enterBasics(digits);
  return member;
};

/**
 * The first two submits hand over just their own value. The last one carries the whole customer
 * with the full number, as `VerifyAddressScreen` sends it.
 */
const enterFullNumber = async (ssn: string) => {
  await answer('enter-full-ssn', 'submit', ssn);
  await answer('verify-prev-address', 'submit', SAMPLE_ADDRESS);
  await answer('verify-address', 'submit', sampleCustomer(ssn));
};

/**
 * The second round stands on the same route as the first, so the second press has no new screen to
 * wait for.
 */
const answerBothRounds = async () => {
  await answer('verification-questions', 'submit', SAMPLE_ANSWERS);
  await phone.press('submit', SAMPLE_ANSWERS);
};

const reported = () => (require('shell/reports') as typeof import('shell/reports')).reports;

/** What the store is told about each screen that appears. */
const watchScreenActions = () => {
  const plainActions: typeof import('@/store/actions/plain') = require('@/store/actions/plain');
  const original = plainActions.screenTransitioned;
  const spy = jest.spyOn(plainActions, 'screenTransitioned');
  // The spy takes the place of the action creator but lacks its `getType`. Code that reads the
  // action's type from the creator would break without it.
  return Object.assign(spy, { getType: original.getType });
};

it.each([
  ['0000', 'additional-questions-info'],
  ['2222', 'onboarding-tu-blocked'],
  ['3333', 'onboarding-tu-blocked'],
])('leads a member whose number ends in %s to "%s"', async (digits, step) => {
  await beginWith(digits);
  await untilAt(step);
  // The prop may be missing, hence the `!!`. It tells the two blocked members apart: it is set for
  // 3333 and not for 2222.
  expect(!!phone.shown.isEnrolledElsewhere).toBe(digits === '3333');
});

it('goes through the phone check and the full number to the score, and keeps the number to itself', async () => {
  await beginWith('1111');
  const actions = watchScreenActions();
  await answer('additional-questions-info', 'onButtonPress');
  await untilAt('sms/enter-mobile-number');
  await phone.goBack();
  await answer('additional-questions-info', 'onButtonPress');

  // A mistyped number must not hold the member.
  await answer('sms/enter-mobile-number', 'submit', '15035550000');
  await untilAt('sms/verify-sms-code');
  await phone.goBack();
  await phone.goBack();
  await answer('additional-questions-info', 'onButtonPress');
  await answer('sms/enter-mobile-number', 'submit', '15035550142');
  await answer('sms/verify-sms-code', 'submit', '123456');

  await untilAt('enter-full-ssn');
  await phone.goBack();
  // Once the phone check is passed, going back leaves the member at the full number.
  expectAt('enter-full-ssn');
  await enterFullNumber('987651111');
  await answerBothRounds();
  await untilAt('moment-of-delight');
  expect(phone.shown.creditScore).toBe(694);

  const details = reported().filter(({ operation }) => operation === 'QHTransUnion.addDetail');
  // One detail for the short number, one for the full number and one for each round of questions:
  // 1 + 1 + 2 = 4. Their first value is the session id, and a set of size 1 shows that they share
  // it.
  expect(details).toHaveLength(4);
  expect(new Set(details.map(({ values }) => values[0])).size).toBe(1);
  // Proves that the spy saw the screen that gets the full number as a prop. Otherwise the search
  // below could pass without having looked at it.
  expect(actions).toHaveBeenCalledWith('tu-activation/verify-address', expect.anything());
  const told = JSON.stringify([actions.mock.calls, phone.state, phone.disk, reported()]);
  // With its quotes, 1111 matches as a string of its own and not as the end of a longer number.
  // The birth date and the street are looked for in the actions alone.
  expect(told).not.toMatch(/987651111|"1111"/);
  expect(JSON.stringify(actions.mock.calls)).not.toMatch(/1990-02-01|Alder Ct/);
});

it('grants one second attempt after wrong answers', async () => {
  await beginWith('6789');
  await answer('verification-questions', 'submit', WRONG_ANSWERS);
  await answer('onboarding-tu-blocked', 'onPrimaryPress');
  // The second attempt starts at the name, without `credit-check-info`. This time the digits lead
  // to a thin file, so the blocked screen gives `NO_DATA` as the reason.
  await enterBasics('4444');
  await untilAt('onboarding-tu-blocked');
  expect(phone.shown).toMatchObject({ hasRetried: true, thinFileReason: 'NO_DATA' });
  await phone.press('onSecondaryPress');
  await untilAt('onboarding/push-notifications');
});

it('leaves a member who gets their score at the second attempt free to link no accounts', async () => {
  await beginWith('6789');
  await answer('verification-questions', 'submit', WRONG_ANSWERS);
  await answer('onboarding-tu-blocked', 'onPrimaryPress');
  // The same digits as before: it was the wrong answers that blocked the first attempt, not the
  // number.
  await enterBasics('6789');
  await answerBothRounds();
  await answer('moment-of-delight', 'onButtonPress');
  await untilAt(LINKING_INTRO);
});

it('ends for a member who has got their score elsewhere meanwhile, and asks the bureau nothing', async () => {
  const { credit } = await arrive();
  await begin();
  await answer('credit-check-info', 'onButtonPress');
  const { fetchStatus }: typeof import('./Bureau') = require('./Bureau');
  // The score appears in the sandbox, and `fetchStatus` brings it into the cache while the member
  // is still before the short number. Submitting the digits must then end the flow without
  // creating a credit profile.
  await enterBasics('6789', async () => {
    activate(credit, createSettledFile());
    await fetchStatus();
  });
  await untilAt(LINKING_INTRO);
  expect(phone.requests).not.toContain('InitializeCreditProfile');
});

it('asks nothing of a member who has a score', async () => {
  const { credit } = await arrive();
  activate(credit, createSettledFile());
  await begin();
  await untilAt(LINKING_INTRO);
  expect(phone.seen.join()).not.toContain('tu-activation');
});

it('says so when the phone is offline at the start', async () => {
  await arrive();
  phone.app.setAirplaneMode(true);
  // Waits until the store knows about the lost connection. Beginning earlier would test an app
  // that still takes itself to be online.
  await phone.until(() => phone.state.appStatus.networkStatus === 'OFFLINE');
  await begin();
  await phone.untilSeen('failed');
});

it('goes on with the known name when it can’t be fetched, one step for two taps', async () => {
  await arrive({ profiles: { global_profile: { first_name: 'Hana', last_name: 'Weiss' } } });
  addFault({ match: 'firstLastName', ...REFUSAL });
  await begin();
  await untilAt('credit-check-info');
  // Both taps go out before either has finished. If each moved the flow, the member would be past
  // `legal-name`, which is step 1.
  await Promise.all([phone.press('onButtonPress'), phone.press('onButtonPress')]);
  await untilAt('legal-name');
  expect(phone.shown).toMatchObject({ firstName: 'Hana', lastName: 'Weiss', stepNumber: 1, totalSteps: 10 });
});

it('takes a name again that was not saved', async () => {
  await arrive();
  await begin();
  await answer('credit-check-info', 'onButtonPress');
  await untilAt('legal-name');
  // The fault is used up by the first save. Nothing removes it, and the same press then goes
  // through.
  addFault({ match: 'global_profile', status: 400 });
  await expect(phone.press('submit', 'Nora', 'Whitfield')).rejects.toBeDefined();
  expectAt('legal-name');
  await phone.press('submit', 'Nora', 'Whitfield');
  await untilAt('birthdate');
});

it.each([
  ['the answers are refused', 'AuthenticateCreditProfileQuestions'],
  ['the score doesn’t come', 'getMomentOfDelightData'],
])('offers a way on when %s', async (_case, match) => {
  await beginWith('6789');
  await answer('verification-questions', 'submit', SAMPLE_ANSWERS);
  // Set after the first round, so that it strikes either the answers of the second round or the
  // fetching of the score after them.
  addFault({ match, ...REFUSAL });
  await phone.press('submit', SAMPLE_ANSWERS);
  await untilAt('no-credit-data');
});

it('offers a way on when the bureau has neither a score nor more questions', async () => {
  const { credit } = await beginWith('6789');
  await untilAt('verification-questions');
  // The questions go from the record too, or the status fetched after the answers would bring them
  // back. This has to follow the wait above: without a `status` the change would land in a
  // throwaway object.
  Object.assign(credit.status ?? {}, { questions: null });
  addFault({
    match: 'AuthenticateCreditProfileQuestions',
    status: 200,
    body: { data: { authenticateCreditProfileQuestions: null } },
  });
  await phone.press('submit', SAMPLE_ANSWERS);
  await untilAt('no-credit-data');
});

describe('without an answer from the bureau', () => {
  const CREATE = 'InitializeCreditProfile';
  // Expects exactly one toast. As it is called after both failures of a test, the toast of the
  // first must be gone by the second.
  const expectToBeTold = () => {
    const texts = phone.app.Navigation.toast.findBy(() => true).map(({ messageText }) => messageText);
    expect(texts).toEqual([expect.stringMatching('Oops')]);
  };
  const countRequests = (name: string) => phone.requests.filter((request) => request === name).length;

  it.each([
    ['the server is out of order', { match: CREATE, status: 503 }],
    ['the connection is cut', { match: CREATE, disconnect: true }],
    ['its service is out of order', { match: CREATE, status: 200, body: SERVICE_DOWN }],
  ])('a member stays on both verifications when %s, and tries again', async (_case, fault) => {
    await arrive();
    await begin();
    await answer('credit-check-info', 'onButtonPress');
    addFault(fault);
    await expect(enterBasics('0000')).rejects.toBeTruthy();
    expectAt('short-ssn');
    expectToBeTold();
    await phone.press('submit', sampleCustomer('0000'));
    await answer('additional-questions-info', 'onButtonPress');

    // The first fault is spent, so the full verification needs one of its own.
    addFault(fault);
    await expect(enterFullNumber('987650000')).rejects.toBeTruthy();
    expectAt('verify-address');
    expectToBeTold();
    await phone.press('submit', sampleCustomer('987650000'));
    await untilAt('verification-questions');
  });

  it('a request that arrived all the same is not sent again', async () => {
    const { credit } = await arrive();
    await begin();
    await answer('credit-check-info', 'onButtonPress');
    addFault({ match: CREATE, disconnect: true });
    await expect(enterBasics('6789')).rejects.toBeTruthy();
    // Puts the sandbox where the cut request would have left it. On the next submit the bureau
    // code sees a status that differs from the one before, and takes it as the decision instead of
    // sending again.
    introduce(credit, { partialSsn: '6789', mailingAddress: credit.address });
    await phone.press('submit', sampleCustomer('6789'));
    await untilAt('verification-questions');
    // The one request counted is the one that was cut.
    expect(countRequests(CREATE)).toBe(1);

    addFault({ match: 'AuthenticateCreditProfileQuestions', disconnect: true });
    await expect(phone.press('submit', SAMPLE_ANSWERS)).rejects.toBeTruthy();
    expectAt('verification-questions');
    activate(credit, createSettledFile());
    await phone.press('submit', SAMPLE_ANSWERS);
    await untilAt('moment-of-delight');
    expect(countRequests('AuthenticateCreditProfileQuestions')).toBe(1);
  });

  it('a member can log out, which is no error', async () => {
    await beginWith('6789');
    await untilAt('verification-questions');
    const errors: unknown[] = [];
    const { addCustomErrorHandler }: typeof import('@/boot/logging') = require('@/boot/logging');
    addCustomErrorHandler((...values) => errors.push(values));
    // Holds the reply until the member has signed out. The pending submit must then reject with
    // that reason, while the error handler above collects nothing.
    const arriveLate = phone.holdReplies('AuthenticateCreditProfileQuestions');
    const outcome = phone.press('submit', SAMPLE_ANSWERS);
    await phone.until(() => phone.requests.includes('AuthenticateCreditProfileQuestions'));
    phone.dispatch(signout());
    await phone.untilSeen('onboarding/presentation');
    arriveLate();
    await expect(outcome).rejects.toThrow('has signed out');
    expect(errors).toEqual([]);
  });

  it('the member can’t go back, but can close the flow', async () => {
    await arrive();
    const { TuActivationFSM }: typeof import('./TuActivationFSM') = require('./TuActivationFSM');
    const { modal }: typeof import('@/fsm/base') = require('@/fsm/base');
    // Built by hand as a modal, so that the test holds the `flow` it has to dismiss.
    const flow = modal(TuActivationFSM).create({ containerId: String(phone.shown.containerId) });
    flow.$performNextTransition();
    await answer('credit-check-info', 'onButtonPress');
    const arriveLate = phone.holdReplies(CREATE);
    const outcome = enterBasics('2222');
    await phone.until(() => phone.requests.includes(CREATE));
    await phone.goBack();
    expectAt('short-ssn');
    await flow.$dismiss();
    await untilAt('onboarding/value-prop-intro');
    // The reply for 2222 would lead to the blocked screen. Released after the flow has closed, it
    // must not bring up any screen.
    arriveLate();
    await outcome;
    expectAt('onboarding/value-prop-intro');
  });
});

describe('a member who left an earlier attempt', () => {
  it('goes on at the birth date, with no way back to the loading screen', async () => {
    const { credit } = await arrive();
    // The sandbox already knows this member's number and address, so the flow passes over the
    // introduction, the name and the address.
    introduce(credit, { partialSsn: '0000', mailingAddress: credit.address });
    await begin();
    await untilAt('birthdate');
    await phone.goBack();
    expectAt('birthdate');
  });

  it('is asked for the birth date after the phone check', async () => {
    const { credit } = await arrive();
    introduce(credit, { partialSsn: '6789', mailingAddress: credit.address });
    const { IsTuSmsVerificationRequiredQueryDocument: query } = require('@/graphql/generated/operations');
    // Puts the need for a phone check straight into the cache, since the digits 6789 don't call
    // for one by themselves.
    phone.app.getApolloClient().writeQuery({ query, data: { _isTuSmsVerificationRequired: true } });
    await begin();
    await untilAt('sms/enter-mobile-number');
    await phone.goBack();
    // Makes a profile request fail on the way. The member must still reach `verify-address`, with
    // the birth date and the number as they were entered.
    addFault({ match: 'global_profile', status: 400 });
    await answer('sms/enter-mobile-number', 'submit', '15035550142');
    await answer('sms/verify-sms-code', 'submit', '123456');
    await answer('birthdate', 'submit', '1985-06-07');
    await answer('enter-full-ssn', 'submit', '987656789');
    await answer('verify-prev-address', 'submit', SAMPLE_ADDRESS);
    await untilAt('verify-address');
    expect(phone.shown).toMatchObject({ birthdate: '1985-06-07', fullSSN: '987656789' });
  });
});

it('lets a member with a thin file try again from the credit tab, and closes when they are blocked again', async () => {
  const { credit } = await arrive();
  findThinFile(credit, 'NO_DATA');
  const {
    CreditTabTuActivationFSM,
  }: typeof import('./CreditTabTuActivationFSM') = require('./CreditTabTuActivationFSM');
  const flow = CreditTabTuActivationFSM.create({ containerId: String(phone.shown.containerId) });
  flow.skipValueProps();
  await answer('credit-check-info', 'onButtonPress');
  await enterBasics('4444');
  // The screen beneath the modal, which shows again when the flow closes. The digits 4444 have led
  // to a thin file once more, and the flow completes without a blocked screen of its own.
  await untilAt('onboarding/value-prop-intro');
  expect(flow.hasEnteredState(flow.getStates().COMPLETE)).toBe(true);
  expect(phone.seen).not.toContain(routeOf('onboarding-tu-blocked'));
});
