import { ApolloError } from '@apollo/client/core';
import { createMoneyWithBrokenLink } from 'sandbox/members/sampleMoney';
import { clearMemberData } from '@/store/actions/plain';
import type { RootState } from '@/store/state';
import { createTestRequests } from '@/testing/createTestRequests';
import { createTestStore } from '@/testing/createTestStore';
import * as actions from '../actions';
import type { Action } from '../core';
import { identityLinkedTo, linked } from '../selectors/testIdentity';
import type { Profiles } from '../types';

const stateAfter = (before: Partial<RootState['identity']>, ...done: Action[]) => {
  const store = createTestStore({ identity: before });
  for (const action of done) store.dispatch(action);
  return store.getState().identity;
};

const member = (profiles: Record<string, unknown>) => ({ identity: { id: 'm1', email: 'ann@x.test', profiles } });

it('is filled by a sign-in and a read of the linked institutions', async () => {
  const { dispatch, actions: done } = createTestRequests({
    rest: () => ({
      body: { data: member({ global_profile: { first_name: 'Ann' } }), meta: { token_max_age: 86_400 } },
    }),
    member: { money: createMoneyWithBrokenLink() },
    identity: { current: {} },
  });
  await dispatch(actions.signin('ann@x.test', 'secret', true, undefined, true));
  await dispatch(actions.readYodleeProfile());

  const { isSignedIn, current, profiles, requests } = stateAfter({}, ...done);
  expect([isSignedIn, current]).toEqual([true, { id: 'm1', email: 'ann@x.test' }]);
  expect(profiles.global_profile).toEqual({ first_name: 'Ann' });
  expect(requests.signin).toEqual({ hasPendingRequests: false, pendingRequests: [] });

  const { provider_accounts: institutions = [], ...sums } = profiles.yodlee_profile ?? {};
  expect(sums).toMatchObject({ sum_bank_balances: 16_262.55, sum_credit_card_balances: 2328.49 });
  expect(institutions).toMatchObject([
    {
      provider_account_state: { state: 'ACTIVE', provider_id: 11195, primary_source: 'YODLEE' },
      accounts: [
        {
          account_name: 'Everyday Checking',
          balance: 3412.55,
          yodlee_account_type: 'bank',
          bank_account_type: 'CHECKING',
          qh_type: 'CHECKING',
          qh_enabled: true,
        },
        { qh_type: 'SAVINGS' },
        { yodlee_account_type: 'creditCard', credit_account_type: 'CREDIT', qh_type: undefined },
      ],
    },
    { provider_account_state: { state: 'ACTIVE', provider_id: 'institution-2', provider_account_id: Number.NaN } },
    {
      provider_account_state: {
        state: 'ERROR',
        status_code: '402',
        error_priority: 'HIGH_PRIORITY',
        error_resolutions: { primary_action: 'FIX' },
      },
    },
  ]);
});

it('renews the profiles that a read of the identity brings, and keeps those that it is to leave alone', () => {
  const before: Profiles = { global_profile: { first_name: 'Ann' }, goals_profile: {}, yodlee_profile: {} };
  const { profiles } = stateAfter(
    { profiles: before },
    actions.requestIdentity.success({
      payload: member({ global_profile: null, tu_credit_report_profile: { vantage_score_3: 700 } }),
      meta: { profilesToExclude: ['global_profile', 'yodlee_profile', 'financial_profile'] },
    }),
  );
  expect(profiles).toEqual({
    global_profile: { first_name: 'Ann' },
    yodlee_profile: {},
    tu_credit_report_profile: { vantage_score_3: 700 },
  });
});

describe('an answer that was asked for before the member changed something', () => {
  const HOUR = 3_600_000;
  const answer = member({ global_profile: { first_name: 'Ann' }, financial_profile: { monthly_net_income: 3000 } });
  const read = (payload: typeof answer, requestStartTime: number) =>
    actions.requestIdentity.success({ payload, meta: { requestStartTime } });
  const before = [
    read(answer, Date.now()),
    actions.updateProfile.success({
      payload: { profileType: 'financial_profile', data: { monthly_net_income: 4000 } },
      meta: { showMessages: false, profileType: 'financial_profile' },
    }),
    actions.updateEmail.success({ meta: { newEmail: 'ann@y.test' } }),
  ];

  it('leaves that as it is, and renews the rest', () => {
    const late = structuredClone(answer);
    late.identity.profiles.global_profile = { first_name: 'Anna' };
    const { current, profiles } = stateAfter({}, ...before, read(late, Date.now() - HOUR));
    expect(current.email).toBe('ann@y.test');
    expect(profiles).toEqual({
      global_profile: { first_name: 'Anna' },
      financial_profile: { monthly_net_income: 4000 },
    });
  });

  it('knows nothing of a bank that is being linked, which stays', () => {
    const login = actions.loginToProvider.success({ payload: { id: 'p2', provider_account_id: 5 } });
    const older = member({ yodlee_profile: { provider_accounts: [] } });
    const countBanks = (askedAt: number) =>
      stateAfter({}, ...before, login, read(older, askedAt)).profiles.yodlee_profile?.provider_accounts?.length;
    expect([Date.now() - HOUR, Date.now() + HOUR].map(countBanks)).toEqual([1, 0]);
  });

  it('is none for those who ask afterwards, or sign in next', () => {
    expect(stateAfter({}, ...before, read(answer, Date.now() + HOUR)).current.email).toBe('ann@x.test');
    const next = { identity: { id: 'm2', email: 'bob@x.test', profiles: {} } };
    const signin = actions.signin.success({ payload: next, meta: { requestStartTime: Date.now() - HOUR } });
    expect(stateAfter({}, ...before, actions.softSignout(), signin).current.email).toBe('bob@x.test');
  });
});

const REFUSAL = { graphQLErrors: [{ message: 'No file' }] };

it.each([
  [REFUSAL, true],
  [{ graphQLErrors: [], networkError: new Error('Timed out') }, undefined],
])("only the server's refusal blocks an enrolment: %j", (payload, isBlocked) => {
  expect(stateAfter({}, actions.enrollTUCustomer.fail({ payload })).flags.enrollFailed).toBe(isBlocked);
});

it('keeps the credit report when nothing newer comes', () => {
  const profiles: Profiles = { tu_credit_report_profile: { report_pulled_at: '1' } };
  expect(stateAfter({ profiles }, actions.refreshTUCreditProfile.success()).profiles).toEqual(profiles);
});

it('keeps what the bureau said before when it gives no answer', () => {
  const refusal = {
    internal_message: 'User requires SMS verification',
    phone_number: '5035550100',
    tu_authentication_status_profile: { status: 'PENDING', has_thin_file: true },
  };
  const refused = actions.createTUCustomer.fail({ payload: refusal });
  const unanswered = actions.createTUCustomer.fail({ payload: new ApolloError({ networkError: new Error('Gone') }) });
  expect(stateAfter({}, refused, unanswered)).toEqual({
    ...stateAfter({}, refused),
    lastChanges: expect.anything(),
  });
});

it('keeps nothing of a member who has left', () => {
  const traces: Action[] = [
    actions.signin.success({ payload: member({ global_profile: { first_name: 'Ann' } }) }),
    actions.enrollTUCustomer.fail({ payload: REFUSAL }),
    actions.createTUCustomer.fail({ payload: { phone_number: '5035550100', require_sms: true } }),
    actions.getCreditFactorHistory.success({ payload: { vantage_score_3_history: [{ value: 700, pulled_at: '' }] } }),
    actions.getYodleeTopTakeaways.success({ payload: { top_takeaways: ['You spent less'] } }),
    actions.readYodleeProfile.success({
      payload: { profileType: 'yodlee_profile', data: { provider_accounts: [linked('p1', { state: 'ACTIVE' })] } },
    }),
    actions.loginToProvider.success({ payload: { id: 'p2', provider_account_id: 5 } }),
    actions.getBillers.success({ payload: { billers: [{ id: 1, name: 'Mobile' }] } }),
    actions.addTempData('basicInfo', { name: 'Ann' }),
  ];
  expect(stateAfter({}, ...traces, actions.signout.success(), clearMemberData())).toEqual(stateAfter({}));
});

it('ends the session at a sign-out, which may only renew it, and keeps the rest', () => {
  const before = {
    isSignedIn: true,
    current: { id: 'm1' },
    profiles: { global_profile: {} },
    myBills: { myBills: [] },
  };
  const { isSignedIn, current, profiles, myBills, flags } = stateAfter(
    { ...before, flags: { enrollFailed: true } },
    actions.softSignout(),
  );
  expect({ isSignedIn, current, profiles, myBills, flags }).toEqual({
    isSignedIn: false,
    current: {},
    profiles: {},
    myBills: {},
    flags: { enrollFailed: true },
  });
});

it.each([
  [{ data: { error: { data: { requires_password: true, provider_id_conflict: true } } } }, 'requires_password'],
  ['POPUP_CLOSED_BY_USER', 'popup_closed_by_user'],
  [{ error: 'popup_closed_by_user' }, 'popup_closed_by_user'],
  [null, 'other'],
])('tells why a sign-in with Apple failed: %j', (payload, reason) => {
  const failed = stateAfter({}, actions.authenticateWithApple.fail({ payload }));
  expect(failed.temp).toMatchObject({
    lastThirdPartyAuthFailProvider: 'APPLE',
    lastThirdPartyAuthFailReason: reason,
  });
  expect(stateAfter(failed, actions.authenticateWithGoogle.success({ payload: member({}) })).temp).toEqual({});
});

describe('TransUnion', () => {
  const questions = [{ id: 'street' }] as never;

  it.each([
    ['more questions', { status: 'PENDING', questions }, 'loop', { status: 'PENDING', questions }],
    ['a refusal', { status: 'BLOCKED', questions: null }, 'false', { status: 'BLOCKED', questions: null }],
    ['the report', { vantage_score_3: 700, current_address: null }, 'true', { status: 'ACTIVE', questions: null }],
  ] as const)('answers with %s', (_, payload, result, status) => {
    const { profiles, tracking, current } = stateAfter({}, actions.setTUAuthentication.success({ payload }));
    expect(profiles.tu_authentication_status_profile).toEqual(status);
    expect(profiles.tu_credit_report_profile?.vantage_score_3).toBe(result === 'true' ? 700 : undefined);
    expect(tracking.lastTUAuthenticateResult).toBe(result);
    expect(current.roles).toEqual(result === 'true' ? ['quillhaven/has_activated_transunion'] : undefined);
  });
});

describe('a change shown before the server has agreed', () => {
  const card = { id: 'a1', balance: 250.5, qh_enabled: true, yodlee_account_type: 'creditCard' };
  const providerAccount = { ...linked('p1', { state: 'ERROR' }, [card]), sum_debts: null };
  const { profiles } = identityLinkedTo(providerAccount);
  const before = {
    profiles: { yodlee_profile: { ...profiles.yodlee_profile, sum_credit_card_balances: 350.6, sum_debts: 350.6 } },
  };

  it('hides an account and its balance until it fails', () => {
    const meta = { id: 'a1', qhEnabled: false, asyncType: 'start' };
    const hidden = stateAfter(before, actions.updateFinancialAccountVisibility.start({ meta }));
    expect(hidden.profiles.yodlee_profile).toMatchObject({
      sum_credit_card_balances: 100.1,
      sum_debts: 100.1,
      provider_accounts: [{ sum_debts: null, accounts: [{ qh_enabled: false }] }],
    });
    const old = actions.readYodleeProfile.success({
      payload: { profileType: '', data: before.profiles.yodlee_profile },
    });
    expect(stateAfter(hidden, old).profiles).toEqual(hidden.profiles);
    const shown = stateAfter(hidden, actions.updateFinancialAccountVisibility.fail({ meta }));
    expect(shown.profiles).toEqual(before.profiles);
  });

  it('goes back to the state before a failed refresh, or keeps the one read meanwhile', () => {
    const meta = { providerAccountStateId: 'p1' };
    const connection = (identity: RootState['identity']) =>
      identity.profiles.yodlee_profile?.provider_accounts?.[0]?.provider_account_state;
    const started = stateAfter(before, actions.refreshProviderAccount.start({ meta }));
    expect(connection(started)).toMatchObject({ state: 'LOGIN_IN_PROGRESS', is_refreshing: true });

    const failed = actions.refreshProviderAccount.fail({ meta });
    expect(connection(stateAfter(started, failed))).toMatchObject({ state: 'ERROR', is_refreshing: false });
    const read = identityLinkedTo(linked('p1', { state: 'ACTIVE', is_refreshing: true }));
    expect(connection(stateAfter(read, failed))).toMatchObject({ state: 'ACTIVE', is_refreshing: false });
  });

  it('turns only the changed switches back', () => {
    const subscriptions = { pushEnabled: true, emailEnabled: true };
    const change = actions.updateSubscriptionsOptimistic(subscriptions, { pushEnabled: true }, 'm1', undefined);
    const { type, meta } = change.meta?.offline.rollback ?? { type: '', meta: {} };
    const rollback = { type, payload: new Error(), meta: { ...meta, endedAction: change } };
    expect(stateAfter({}, change).profiles.subscription_profile_v3).toEqual(subscriptions);
    expect(stateAfter({}, change, rollback).profiles.subscription_profile_v3).toEqual({
      pushEnabled: false,
      emailEnabled: true,
    });
  });
});
