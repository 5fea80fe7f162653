/*
 * Checks which addresses the platform's client asks for, and that changes without an id are
 * refused before anything is sent. A fake transport notes the requests in `requests`, which both
 * tests read.
 */
import { fakeTransport } from '@/testing/fakeTransport';
import { ServiceSDK } from './http';
import { UserDataPlatformSDK } from './userDataPlatform';

const { nets, requests } = fakeTransport();
const {
  userReportedFinancialAccounts: accounts,
  visitor,
  member,
} = UserDataPlatformSDK(ServiceSDK({ nets }), {
  userDataPlatformBaseUrl: 'https://udp.test',
});

// Empties the array in place, since the transport and the tests share this one.
beforeEach(() => requests.splice(0));

it('addresses records by person and id', async () => {
  await accounts.getAllMy({ limit: 2 });
  await accounts.patchMy(7, { name: 'Car' });
  await member.profileApi('global_profile', 2).get('m1');
  await visitor.getProfiles();
  // `%5B%5D` is an encoded `[]`, the list of names when none are given.
  expect(requests.map(({ method, url }) => `${method} ${url.replace('https://udp.test', '')}`)).toEqual([
    'GET /visitor-data/v1/identities/me/user_reported_financial_accounts?limit=2',
    'PATCH /visitor-data/v1/identities/me/user_reported_financial_accounts/7',
    'GET /member-data/v2/identities/m1/global_profile',
    'GET /visitor-data/v1/identities/me/profiles?include_profiles=%5B%5D',
  ]);
});

it('reads a whole collection without an id, but changes and deletes nothing', async () => {
  await accounts.getMy('');
  expect(requests).toHaveLength(1);
  // The call throws at once instead of giving a rejected promise, so it is wrapped in a function
  // and not awaited.
  expect(() => accounts.deleteMy('')).toThrow('No id');
  expect(() => accounts.putMy(undefined, {})).toThrow('No id');
  expect(() => member.profileApi('global_profile').delete(undefined)).toThrow('No id');
  // Still only the read from above.
  expect(requests).toHaveLength(1);
});
