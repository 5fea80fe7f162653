/*
 * Runs lists of actions through the whole `identity` reducer and checks what the linking of an
 * institution leaves in the state. The whole reducer is needed because one action can change
 * `yodlee`, `profiles` and `financialData` together, and some tests compare them. Every run begins
 * with a fresh state, so the order of the actions in a list is what a test is about.
 */
import * as actions from '../actions';
import type { Action } from '../core';
import { linked } from '../selectors/testIdentity';
import { identity } from '.';

/**
 * Reducing undefined gives the initial state, over which the actions are then folded in order.
 * Without arguments the result serves as the baseline for comparisons.
 */
const stateAfter = (...done: Action[]) =>
  done.reduce<ReturnType<typeof identity>>(identity, identity(undefined, actions.restartTUFlow()));
const linkingAfter = (...done: Action[]) => stateAfter(...done).yodlee.onboarding;

const start = actions.startYodleeOnboarding({
  providerId: 643,
  topProviderType: 'BANKING',
  shouldSkipErrorScreen: true,
});
const refusal = { resp: { statusCode: 422 } };

it('forgets a linking when it ends, but not the institutions seen', () => {
  const seen = [linked('p1', { state: 'ACTIVE' })];
  const read = actions.readYodleeProfile.success({
    payload: { profileType: 'yodlee_profile', data: { provider_accounts: seen } },
  });
  const steps = [read, start, actions.selectProvider({ id: 'i1', externalId: '643' })];
  expect(linkingAfter(...steps)).toMatchObject({ selectedProviderId: '643', topProviderType: 'BANKING' });
  // Each end is applied to the same steps. Only the accounts seen may differ from the initial
  // state.
  for (const end of [actions.closeYodleeOnboarding(), actions.resetPlaidOnboarding()]) {
    expect(linkingAfter(...steps, end)).toEqual({ ...linkingAfter(), providerAccounts: seen });
  }
});

it('may begin anew with the same kind of institution, or with the details of a migration', () => {
  const kept = linkingAfter(start, actions.resetYodleeOnboarding({ preserveProviderType: true }));
  expect(kept).toMatchObject({ topProviderType: 'BANKING', migrationDetails: null, selectedProviderId: null });
  // Having no `preserveProviderType` key, this object is stored whole as the migration details.
  const next = { oldAccountIds: ['a1'], portalId: 'p1' };
  const { yodlee, financialData } = stateAfter(start, actions.resetYodleeOnboarding(next));
  expect(yodlee.onboarding).toMatchObject({ topProviderType: null, migrationDetails: next });
  expect(financialData.selectedPortalId).toBe('p1');
});

it('remembers why a login failed until the next', () => {
  const failed = [start, actions.loginToProvider.fail({ payload: refusal })];
  expect(linkingAfter(...failed).lastAsyncError).toEqual({ action: 'FAIL_loginToProvider', error: refusal });
  expect(linkingAfter(...failed, actions.loginToProvider.start()).lastAsyncError).toBeNull();
});

it('tells two logins at one institution apart', () => {
  // Both logins share provider 643, so only the connection's own id can tell that the MFA answer
  // is for p2. The unknown p3 is added last, without a state.
  const provider = { id: 643 };
  const steps = [
    actions.readYodleeProfile.success({
      payload: {
        profileType: 'yodlee_profile',
        data: { provider_accounts: ['p1', 'p2'].map((id) => linked(id, { state: 'ACTIVE', provider })) },
      },
    }),
    actions.attemptProviderMFA.success({ payload: { id: 'p2', state: 'ERROR', provider_id: 643 } }),
    actions.loginToProvider.success({ payload: { id: 'p3', provider_id: 5, provider_account_id: 9 } }),
  ];
  const { yodlee, profiles, financialData } = stateAfter(...steps);
  for (const list of [yodlee.onboarding.providerAccounts, profiles.yodlee_profile?.provider_accounts]) {
    expect(list?.map(({ provider_account_state: { id, state } }) => [id, state])).toEqual([
      ['p1', 'ACTIVE'],
      ['p2', 'ERROR'],
      ['p3', undefined],
    ]);
  }
  // The two ids of the login answer go to different places: 9 is its `provider_account_id`, 'p3'
  // its `id`.
  expect([yodlee.onboarding.selectedProviderAccountId, financialData.selectedPortalId]).toEqual([9, 'p3']);
});

it('still asks to move a connection after its institutions have been read again', () => {
  const read = (primary_action: string) =>
    actions.readYodleeProfile.success({
      payload: {
        profileType: 'yodlee_profile',
        data: { provider_accounts: [linked('p1', { error_resolutions: { primary_action } })] },
      },
    });
  const reinitialized = actions.reinitializePortal.success({
    payload: {
      data: {
        reinitializeFinancialPortal: {
          details: { recommendedInstitutionId: 'i2' },
          financialPortal: { id: 'p1', primaryClientAction: 'MIGRATE' },
        },
      },
    },
  });
  // The first read says FIX, the portal's answer turns it into MIGRATE, and the REFRESH of the
  // second read must not replace that.
  const { providerAccounts, migrationDetails } = linkingAfter(read('FIX'), reinitialized, read('REFRESH'));
  expect(migrationDetails).toEqual({ recommendedMarketplaceInstitutionId: 'i2' });
  expect(providerAccounts?.[0]?.provider_account_state.error_resolutions).toEqual({ primary_action: 'MIGRATE' });
});
