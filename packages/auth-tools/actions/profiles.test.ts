/*
 * Runs the profile creators against faked services and checks what is sent, what the store hears
 * and what the caller gets back. Most cases turn on whether a profile is created or updated, which
 * depends on the identity in the state or, for offline work, on the profile handed to the creator.
 */
import { createTestRequests } from '@/testing/createTestRequests';
import { readProfile, updateName, updateProfile, updateSubscriptionsOptimistic } from './profiles';

it('writes a profile, new or known, and tells the store how it is now', async () => {
  // Only `global_profile` is known, and though empty it counts: the name goes out as PUT, the
  // investing profile as POST.
  const { dispatch, actions, requests } = createTestRequests({
    rest: () => ({ body: { data: { first_name: 'Ann', legal_first_name: 'Anna' } } }),
    identity: { profiles: { global_profile: {} } },
  });
  await dispatch(updateName({ first_name: 'Ann' }));
  await dispatch(updateProfile({ profileType: 'investing_profile', data: {}, showMessages: true }));
  expect(requests.map(({ method, url }) => [method, url.replace(/.*profiles\//, '')])).toEqual([
    ['PUT', 'global_profile'],
    ['POST', 'investing_profile'],
  ]);
  // Index 1 follows the start action of the first update. `legal_first_name` was not sent, so the
  // payload must be the service's answer.
  expect(actions[1]).toMatchObject({
    type: 'SUCCESS_updateProfile',
    payload: { profileType: 'global_profile', data: { legal_first_name: 'Anna' } },
    meta: { updating: 'name', showMessages: false, profileType: 'global_profile' },
  });
});

it('updates a profile that is there already, since the answer to its creation got lost', async () => {
  const refusal = { statusCode: 422, body: { error: { data: { internal_message: 'record already exists' } } } };
  const { dispatch, requests } = createTestRequests({
    rest: ({ method }) => (method === 'POST' ? refusal : { body: { data: { annual_income: 5 } } }),
  });
  // The state knows no such profile, so POST comes first; its refusal leads to the PUT whose
  // answer the caller receives.
  const saving = dispatch(updateProfile({ profileType: 'financial_profile', data: { annual_income: 5 } }));
  await expect(saving).resolves.toMatchObject({ data: { annual_income: 5 } });
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'PUT']);
});

it('reads a profile without what came around it', async () => {
  const rest = () => ({ body: { data: { first_name: 'Ann', __meta: {}, __headers: {} } } });
  const { dispatch } = createTestRequests({ rest });
  await expect(dispatch(readProfile({ profileType: 'global_profile' }))).resolves.toEqual({
    data: { first_name: 'Ann' },
    profileType: 'global_profile',
  });
});

it('brings settings changed offline to the place where they are kept', async () => {
  const IdentitySDK = { createMyProfile: jest.fn(), updateMyProfile: jest.fn() };
  // `shimUDP` selects the two mocked methods; a call to any other would throw.
  const opts = { IdentitySDK, shimUDP: true } as never;
  // Runs the effect directly, as a queue would later do, without a store.
  const work = (current: object | undefined) => {
    const { meta } = updateSubscriptionsOptimistic({ pushEnabled: true }, { pushEnabled: true }, 'm1', current);
    return meta && updateSubscriptionsOptimistic.doWork(meta.offline.effect, opts);
  };
  // No current profile means create; an empty one means update, with the same arguments.
  await work(undefined);
  await work({});
  const call = [{ id: 'm1' }, 'subscription_profile_v3', { pushEnabled: true }];
  expect([IdentitySDK.createMyProfile.mock.calls, IdentitySDK.updateMyProfile.mock.calls]).toEqual([[call], [call]]);
});

it('sends nothing while nobody is signed in', async () => {
  // An identity without an id must be refused before anything is sent, hence the empty list of
  // requests.
  const { dispatch, requests } = createTestRequests({ identity: { current: {} } });
  await expect(dispatch(updateName({ first_name: 'Ann' }))).rejects.toThrow('No id');
  expect(requests).toEqual([]);
});
