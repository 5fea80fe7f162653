import type { HttpRequest, HttpResponse } from 'shell/http';
import { fakeTransport } from '@/testing/fakeTransport';
import { ServiceSDK } from '../http';
import { type IdentityConfig, IdentitySDK, PROFILES } from '.';

const IDENTITY = 'https://identity.test/api/v1/';
const MEMBER_DATA = 'https://udp.test/member-data/v1/identities/me/';

const signedIn = {
  data: { identity: { id: 'm1', profiles: { global_profile: { first_name: 'Ann' } } } },
  meta: { token_max_age: 86400 },
};
const platformProfiles = { data: { financial_profile: { _t: 'p', _v: 1, annual_income: 70000 } } };

const createClient = (
  answer: (request: HttpRequest) => Partial<HttpResponse> = () => ({}),
  config: Partial<IdentityConfig> = {},
) => {
  const { nets, requests } = fakeTransport(answer);
  const identity = IdentitySDK(ServiceSDK({ nets }), {
    identityBaseUrl: 'https://identity.test',
    userDataPlatformBaseUrl: 'https://udp.test',
    shimUDP: true,
    UDPMemberProfilesList: [PROFILES.BANKING_PROFILE, PROFILES.FINANCIAL_PROFILE],
    ...config,
  });
  return { identity, requests, sent: () => requests.map(({ method, url, json }) => [method, url, json]) };
};

const answerSignIn = ({ url }: HttpRequest) => ({ body: url.startsWith(IDENTITY) ? signedIn : platformProfiles });

describe('signing in', () => {
  it('asks each service for its profiles and joins them', async () => {
    const { identity, sent } = createClient(answerSignIn);
    const include = [PROFILES.TU_CREDIT_REPORT_PROFILE, PROFILES.FINANCIAL_PROFILE];
    const reply = await identity.login('quillhaven-mobile', 'ann@x.test', 'pw', include, true, undefined, true);

    expect(sent()).toEqual([
      [
        'POST',
        `${IDENTITY}login`,
        {
          app: 'quillhaven-mobile',
          email: 'ann@x.test',
          password: 'pw',
          remember_me: true,
          otp_code: '',
          include_profiles: ['tu_credit_report_profile'],
        },
      ],
      ['GET', `${MEMBER_DATA}profiles?include_profiles=%5B%22financial_profile%22%5D`, true],
    ]);
    expect(reply).toMatchObject({
      data: {
        identity: {
          id: 'm1',
          profiles: { global_profile: { first_name: 'Ann' }, financial_profile: { annual_income: 70000 } },
        },
      },
      meta: { token_max_age: 86400 },
    });
  });

  it.each<[string, (request: HttpRequest) => Partial<HttpResponse>]>([
    ['the reply holds no identity', () => ({ body: { data: {} } })],
    ['a page comes in place of the reply', () => ({ headers: {}, body: '<html>' })],
    [
      'the member’s profiles can’t be had',
      (request) => ({ ...answerSignIn(request), statusCode: request.url.startsWith(IDENTITY) ? 200 : 500 }),
    ],
  ])('fails when %s', async (_, answer) => {
    const { identity } = createClient(answer);
    await expect(identity.loginViaRefreshToken('app', 'token')).rejects.toMatchObject({ resp: expect.anything() });
  });

  it('registers no profile that lives elsewhere', () => {
    const { identity, requests } = createClient();
    const profiles = { financial_profile: {}, global_profile: {}, banking_profile: {} };
    expect(() => identity.register('app', 'ann@x.test', 'pw', profiles)).toThrow(
      'UDP profiles are not permitted in register: banking_profile,financial_profile',
    );
    expect(requests).toEqual([]);
  });

  it('fetches a CSRF cookie only when there is none', async () => {
    const { identity, requests } = createClient(undefined, { getCookies: async () => ({ csrf_token: 'c' }) });
    expect(await identity.initCsrfSessionFromClient()).toBe(true);
    expect(requests).toEqual([]);

    const other = createClient();
    await other.identity.initCsrfSessionFromClient();
    expect(other.sent()).toEqual([['GET', `${IDENTITY}init_csrf_session`, true]]);
  });
});

describe('a profile', () => {
  const ann = { id: 'm1' };

  it('is kept where it belongs', async () => {
    const { identity, sent } = createClient(() => ({ body: { data: { item: { _t: 'p', _v: 2, a: 1 } } } }));
    expect(await identity.updateMyProfile(ann, PROFILES.FINANCIAL_PROFILE, { a: 1 })).toEqual({ a: 1 });
    expect(await identity.deleteMyProfile(ann, PROFILES.FINANCIAL_PROFILE)).toBe(true);
    await identity.updateMyProfile(ann, PROFILES.GLOBAL_PROFILE, { a: 1 });
    await identity.readMemberOrVisitorProfileV2(true, ann, PROFILES.GLOBAL_PROFILE);
    await identity.createMemberOrVisitorProfile(false, ann, PROFILES.GLOBAL_PROFILE, { a: 1 });
    expect(sent()).toEqual([
      ['PATCH', `${MEMBER_DATA}financial_profile`, { a: 1 }],
      ['DELETE', `${MEMBER_DATA}financial_profile`, {}],
      ['PUT', `${IDENTITY}identities/m1/profiles/global_profile`, { a: 1 }],
      ['GET', `${IDENTITY}identities/m1/profiles/global_profile_v2`, true],
      ['POST', 'https://udp.test/visitor-data/v1/identities/me/global_profile', { a: 1 }],
    ]);
  });
});

describe('transaction reports', () => {
  const TRANSACTIONS = `${IDENTITY}financial_accounts/transactions`;
  const lists = { excludeTags: ['ignored'], excludeCategories: ['omit'] };

  it.each<[string, (yodlee: ReturnType<typeof createClient>['identity']['Yodlee']) => Promise<unknown>]>([
    [
      '/cash_flow/monthly?day_in_start_month=2024-01-01',
      (yodlee) =>
        yodlee.getTransactionsCashFlowMonthly({ dayInStartMonth: '2024-01-01', includeDisabledAccounts: true }),
    ],
    [
      '/cash_flow?category_version=1&exclude_tags=["ignored"]&show_qh_disabled=true',
      (yodlee) => yodlee.getTransactionsCashFlow({ ...lists, includeDisabledAccounts: true }),
    ],
    [
      '/spending/monthly?category_version=1&exclude_tags=["ignored"]&exclude_categories_v2=["omit"]',
      (yodlee) => yodlee.getTransactionsSpendingMonthly({ ...lists, categoryVersion: 1 }),
    ],
    [
      '/summary?exclude_tags=["ignored"]&exclude_categories=["omit"]',
      (yodlee) => yodlee.getTransactionsSummary({ ...lists, categoryVersion: 2 }),
    ],
    [
      '/cash_flow/top?category_v2=food&category_version=2&exclude_tags=["ignored"]&exclude_categories_v2=["omit"]',
      (yodlee) => yodlee.getCashFlowTopSummary({ ...lists, category: 'food', categoryVersion: 2 }),
    ],
    [
      '/summary?status=POSTED',
      (yodlee) => yodlee.getTransactionsSummary({ accountId: null, merchantName: null, status: 'POSTED' }),
    ],
    [
      '/cash_flow/top?category_version=3',
      (yodlee) => yodlee.getCashFlowTopSummary({ category: 'food', categoryVersion: 3 }),
    ],
    [
      '?category_version=1&exclude_tags=["ignored"]&exclude_categories=["omit"]',
      (yodlee) => yodlee.getTransactions({ ...lists, useGet: true }),
    ],
  ])('ask for %s', async (address, ask) => {
    const { identity, requests } = createClient();
    await ask(identity.Yodlee);
    expect(decodeURIComponent(requests[0].url)).toBe(TRANSACTIONS + address);
  });

  it('posts the filters of the transaction list', async () => {
    const { identity, requests } = createClient();
    await identity.Yodlee.getTransactions({ ...lists, limit: 20 });
    expect(requests[0]).toMatchObject({
      method: 'POST',
      url: TRANSACTIONS,
      json: { category_version: 1, exclude_tags: ['ignored'], exclude_categories: ['omit'], limit: 20 },
    });
  });
});
