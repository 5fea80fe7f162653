/*
 * Checks what the service clients send and how they take the answers, with the shell's HTTP
 * function replaced by a fake. sentBy puts the fake transport in place, makes one call through the
 * real clients and hands back the request that reached the transport. The tables run it for one
 * call after another; the tests on articles also look at requests without identity and at
 * failures.
 */
import { type HttpRequest, sendHttp } from 'shell/http';
import { environment } from '@/constants/environment';
import { fakeTransport } from '@/testing/fakeTransport';
import { getServiceClients, type ServiceClients } from '.';
import { browserSessionId, getPageviewId, startPageView } from './pageView';

jest.mock('shell/http', () => ({ sendHttp: jest.fn() }));

/**
 * Gives back the first request only. If the client rejects the answer, so does this function, on
 * which the tests of unusable answers rely.
 */
const sentBy = async (call: (clients: ServiceClients) => Promise<unknown>, body: unknown = { data: {} }) => {
  const { nets, requests } = fakeTransport(() => ({ body }));
  jest.mocked(sendHttp).mockImplementation(nets);
  await call(getServiceClients());
  return requests[0];
};

const bill = { id: 'b1', amount: 1250 };
/**
 * The part that the services' addresses share in the sandbox; cutting it off leaves the method and
 * path that the table names.
 */
const sandbox = environment.IDENTITY_BASE_URL.replace('/identity', '');

// Each row holds the method and address, the JSON expected in the request, the call, and the data
// answered. A GET has no body and shows true in its place. The data has to suit the call's reader,
// which is why createBills is answered with a list.
it.each<[string, HttpRequest['json'], (clients: ServiceClients) => Promise<unknown>, data: unknown]>([
  ['POST /api/my-bills/v1/bills', { bills: [bill] }, ({ MyBillsSDK }) => MyBillsSDK.createBills({ bills: [bill] }), []],
  ['PUT /api/my-bills/v1/bills/b1', { bill }, ({ MyBillsSDK }) => MyBillsSDK.updateBill({ bill }), {}],
  ['DELETE /api/my-bills/v1/bills/b1', {}, ({ MyBillsSDK }) => MyBillsSDK.deleteBill({ billId: 'b1' }), {}],
  [
    'GET /bills-services/api/v1/get_estimate?client_id=c&biller_id=7&bill_amount=50',
    true,
    ({ BillsServicesSDK }) => BillsServicesSDK.getSavingsEstimate({ client_id: 'c', biller_id: '7', bill_amount: 50 }),
    {},
  ],
  [
    'POST /factory/v1/eval/facts',
    { facts: ['my_bills'], include_input_values: false },
    ({ FactorySDK }) =>
      FactorySDK.evaluateFactsV1({ facts: ['my_bills'], includeInputValues: false, identityId: null }),
    {},
  ],
  [
    'GET /wealth-recommender/balances/v1/identities/me/summary',
    true,
    ({ WealthRecommenderSDK }) => WealthRecommenderSDK.getAccountBalances(),
    {},
  ],
  [
    'GET /search/v2/suggest?query=debt&client_id=quillhaven_mobile&suggester=term_by_popularity',
    true,
    ({ SearchServiceSDK }) => SearchServiceSDK.fetchArticleSearchSuggestions({ query: 'debt' }),
    {},
  ],
  [
    'POST /api/marketplace/offers/v1/banking/search?a=1&b=2&b=3',
    { query: [] },
    ({ BankingProductsSDK }) => BankingProductsSDK.search({ query: [] }, { a: 1, b: [2, 3] }),
    {},
  ],
  ['POST /calculations/debt/v2/goal/', {}, ({ CalculationsSDK }) => CalculationsSDK.getDebtGoalDetails({}), {}],
])('%s', async (address, json, call, data) => {
  const request = await sentBy(call, { data });
  expect(`${request.method} ${request.url.replace(sandbox, '')}`).toBe(address);
  // The round trip through JSON compares what would really be sent: keys left undefined, such as
  // evaluate_timeout_ms, drop out, while include_input_values stays because false is a value.
  expect(JSON.parse(JSON.stringify(request.json))).toEqual(json);
});

// The answers arrive without an HTTP error but lack what was asked for: no body at all, an object
// where a list of bills belongs, and data without the profile.
it.each<[string, (clients: ServiceClients) => Promise<unknown>, unknown]>([
  ['facts', ({ FactorySDK }) => FactorySDK.evaluateFactsV1({ facts: ['my_bills'] }), null],
  ['bills', ({ MyBillsSDK }) => MyBillsSDK.createBills({ bills: [bill] }), { data: { item: bill } }],
  ['a profile', ({ IdentitySDK }) => IdentitySDK.readMyProfile({ id: 'm1' }, 'financial_profile'), { data: {} }],
])('fails when the answer to a request for %s holds none', async (_, call, body) => {
  await expect(sentBy(call, body)).rejects.toBeTruthy();
});

it('sends every request with the same headers and time-out', async () => {
  // Must come before the call, as the request takes its page view headers from the view that is
  // current when it is sent.
  startPageView('app://credit');
  const request = await sentBy(({ HomeSDK }) => HomeSDK.getHomeValue({}));
  expect(request.timeout).toBe(10_000);
  expect(request.headers).toMatchObject({
    'X-Browser-Session-ID': browserSessionId,
    'X-Pageview-ID': getPageviewId(),
    'X-Originating-URL': 'app://credit',
    'X-Caller-Client-ID': environment.CLIENT_ID,
    'X-Originating-Application-ID': environment.APP_ID,
  });
});

describe('articles', () => {
  const post = { id: 1, content: { structured: [] } };
  const fetchLatest = ({ WpApiSDK }: ServiceClients) =>
    WpApiSDK.fetchArticlesForCategory({ category: 'latest', pageSize: 30 });

  it('are asked for without saying who reads', async () => {
    const latest = await sentBy(fetchLatest, [post]);
    // "latest" is no category to filter by, so it doesn't show in the address, whereas "cards"
    // below is added as categories[] in its encoded form.
    expect(latest.url).toBe(
      `${environment.QH_WP_API_BASE_URL}/qh/v1/articles?_embed=true&structured_content_add_containers=true&per_page=30`,
    );
    expect(latest.withCredentials).toBeFalsy();
    // Neither the session and page view headers nor the client's IDs may go along; an extra header
    // makes this fail.
    expect(Object.keys(latest.headers ?? {})).toEqual(['User-Agent']);

    const cards = await sentBy(
      ({ WpApiSDK }) => WpApiSDK.fetchArticlesForCategory({ category: 'cards', pageSize: 5 }),
      [post],
    );
    expect(cards.url).toContain('&per_page=5&categories%5B%5D=cards');
  });

  it('that could not be fetched are a failure, not an empty list', async () => {
    // The body is a well-formed empty list, so only the status tells this failure from a category
    // without articles.
    jest.mocked(sendHttp).mockImplementation(fakeTransport(() => ({ statusCode: 500, body: [] })).nets);
    await expect(fetchLatest(getServiceClients())).rejects.toMatchObject({ resp: { statusCode: 500 } });
    // Here the transport itself rejects: its error has to come out as err and the response inside
    // it as resp.
    jest.mocked(sendHttp).mockRejectedValue({ code: 'ETIMEDOUT', response: { statusCode: 0 } });
    await expect(fetchLatest(getServiceClients())).rejects.toMatchObject({
      err: { code: 'ETIMEDOUT' },
      resp: { statusCode: 0 },
    });
  });
});
