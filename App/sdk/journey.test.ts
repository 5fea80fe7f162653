// Plays one member's session against the sandbox, served over real HTTP on a local port: an early
// login, registration, reloading, a profile written and read back, sign-out and a second login.
// The two mocks replace the money and GraphQL parts with stubs that give empty objects, so the
// identity and member-data routes are what is exercised. Results are printed for reading; a call
// whose rejection isn't caught fails the run.
jest.mock('../../sandbox/members/money', () => new Proxy({}, { get: (_t, k) => (k === '__esModule' ? true : () => ({})) }));
jest.mock('../../sandbox/graphql/answer', () => ({ answerGraphQL: () => ({}) }));
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { environment } from '@/constants/environment';
import { createSandbox } from '../../sandbox/server';

it('registers, reloads, signs out and in again', async () => {
  const sandbox = createSandbox();
  const server = createServer((request, response) => sandbox(request, response, () => response.end()));
  // Port 0 lets the system choose a free one, which is known only once the server listens.
  await new Promise<void>((done) => server.listen(0, done));
  const port = (server.address() as AddressInfo).port;
  environment.IDENTITY_BASE_URL = `http://localhost:${port}/sandbox/identity`;
  environment.MEMBER_DATA_BASE_URL = `http://localhost:${port}/sandbox/member-data`;
  // Required here and not imported at the top, so that the module loads after the two base URLs
  // have been set.
  const { getServiceClients, identityProfilesToInclude } = require('.');
  const { getCookies, clearCookiesForLogout } = require('./cookies');
  const { IdentitySDK } = getServiceClients();

  const early = await IdentitySDK.login('quillhaven-mobile', 'a@b.test', 'pw').catch((e: unknown) => e);
  console.log('early', early.resp?.statusCode, early.data, early.err);
  await IdentitySDK.initCsrfSessionFromClient();
  const reg = await IdentitySDK.register(
    'quillhaven-mobile',
    'new@b.test',
    'Secret123',
    { global_profile: { first_name: 'N' } },
    null,
    'myqh',
    identityProfilesToInclude,
    undefined,
    true,
  );
  console.log(JSON.stringify(reg));
  console.log(await getCookies());
  console.log(JSON.stringify(await IdentitySDK.getLoggedInIdentity(identityProfilesToInclude)));
  console.log(await IdentitySDK.updateMyProfile(reg.data.identity, 'financial_profile', { a: 1 }));
  console.log(await IdentitySDK.readMyProfile(reg.data.identity, 'financial_profile'));
  await IdentitySDK.logout();
  await clearCookiesForLogout();
  console.log(await getCookies());
  // The rejection is turned into a value, so that the run goes on to the second login.
  const out = await IdentitySDK.getLoggedInIdentity().catch((e: unknown) => e);
  console.log(out.resp.statusCode, out.data);
  await IdentitySDK.initCsrfSessionFromClient();
  console.log(
    JSON.stringify(
      await IdentitySDK.login(
        'quillhaven-mobile',
        'new@b.test',
        'Secret123',
        ['financial_profile'],
        true,
        undefined,
        true,
      ),
    ),
  );
  server.close();
});
