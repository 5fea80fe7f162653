/*
 * Tests the HTTP layer from the headers of a request to the promise that a service's caller gets.
 * Most tests put a fake transport under the client or the service, choose its reply, and look at
 * the requests it recorded or at how the call settled. The test of replies that never come uses
 * the real `sendHttp` over a mocked `fetch` instead. The last groups cover polling, a change of
 * member while a request is under way, and the making of paths.
 */
import { LateReplyError } from 'auth-tools/core';
import { type HttpResponse, sendHttp } from 'shell/http';
import { provideStore } from '@/boot/getStore';
import { forgetOutdated, reread } from '@/sdk/reread';
import { provideSession } from '@/sdk/session';
import { createTestStore } from '@/testing/createTestStore';
import { fakeTransport } from '@/testing/fakeTransport';
import {
  createNewHttpClient,
  createRestResource,
  type HttpClientConfig,
  type HttpRequest,
  listOf,
  mapOf,
  numeric,
  path,
  recordOf,
  ServiceSDK,
} from '.';

const URL = 'https://api.test/bills';

/**
 * The route builder puts the host before the path, so `get('bills')` asks for the same address as
 * `URL`.
 */
const serviceOver = (nets: HttpClientConfig['nets'], config: HttpClientConfig = {}) =>
  createRestResource(ServiceSDK({ nets, ...config }), (address) => `https://api.test/${address}`);

describe('a request', () => {
  // Returns the request as the transport received it, after the client has added its headers,
  // query and defaults.
  const send = async (request: Partial<HttpRequest>, config: HttpClientConfig = {}) => {
    const { nets, requests } = fakeTransport();
    await createNewHttpClient({ nets, ...config }).fetch({ url: URL, method: 'GET', ...request });
    return requests[0];
  };

  it('says who calls, and copies the CSRF token from its cookie', async () => {
    // The line break shows that values are cleaned. `access_token` is a core cookie too, but
    // without a `serverRequest` no cookie header is made of it.
    const cookies = { csrf_token: 'c\n1', access_token: 'secret', test_state: 'on' };
    const config: HttpClientConfig = {
      applicationID: 'quillhaven-mobile',
      clientID: 'phone',
      // Answers for the bare address alone. The request below has params, so the token would be
      // missing if the query were added before the cookies are read.
      getCookies: async ({ url }): Promise<Record<string, string>> => (url === URL ? cookies : {}),
      getCookieIdOverride: () => 'device',
      // A getter that returns nothing has to leave its header out.
      getPageviewId: () => undefined,
    };
    // 'X-Request-ID' is also a core header, so 'mine' gives way to a new UUID, while `Accept` has
    // no rival and stays.
    const { headers, withCredentials } = await send(
      { params: { a: 1 }, headers: { 'X-Request-ID': 'mine', Accept: 'text/plain' } },
      config,
    );
    // The list is complete: one more header with a value would fail the test.
    expect(headers).toEqual({
      Accept: 'text/plain',
      'X-Caller-Client-ID': 'phone',
      'X-Client-Version': '9.15.0-dev',
      'X-Cookie-ID': 'device',
      'X-Header-CSRF-Token': 'c 1',
      'X-Originating-Application-ID': 'quillhaven-mobile',
      'X-Originating-User-Agent': expect.stringMatching(/^Quillhaven\/9/),
      'X-Request-ID': expect.stringMatching(/^[\da-f-]{36}$/),
      'X-Test-State': 'on',
    });
    expect(withCredentials).toBe(true);
  });

  // Undefined is left out, but null is written as the text "null". A list becomes one value joined
  // by commas, and names are encoded like values.
  it.each([
    [
      { params: { a: 'x y', 'b&': 1, absent: undefined, nothing: null, list: ['p', 'q'] } },
      'a=x%20y&b%26=1&nothing=null&list=p%2Cq',
    ],
    [{ params: {} }, undefined],
  ])('writes %j into the address', async (request, query) => {
    expect((await send(request)).url).toBe(query ? `${URL}?${query}` : URL);
  });

  // Without a body, a GET asks for JSON and a POST sends an empty record. A raw body switches that
  // default off. A timeout of 0 counts as none given, so the 5000 ms apply.
  it.each([
    [{}, { json: true }],
    [{ method: 'POST' as const }, { json: {} }],
    [{ method: 'POST' as const, json: { a: 1 } }, { json: { a: 1 } }],
    [
      { method: 'POST' as const, body: 'raw' },
      { body: 'raw', json: undefined },
    ],
    [{ timeout: 0 }, { timeout: 5000 }],
  ])('%j is sent with %j', async (request, sent) => {
    expect(await send(request)).toMatchObject(sent);
  });

  it('forwards the headers of the request that a server is answering', async () => {
    const incoming: Record<string, string> = { 'X-Request-ID': 'r1', Host: 'site.test', 'User-Agent': 'Browser' };
    const serverRequest = {
      get: (name: string) => incoming[name],
      protocol: 'https',
      originalUrl: '/home',
      ip: '1.2.3.4',
    };
    // There is no `getCookies` here, so the cookie header is made of these two alone, and
    // `test_state` is taken out of it.
    const { headers } = await send({ serverRequest, cookies: { a: '1', test_state: 'on' } });
    expect(headers).toMatchObject({
      Cookie: 'a=1;',
      'X-Request-ID': 'r1',
      'X-Originating-IP': '1.2.3.4',
      'X-Originating-URL': 'https://site.test/home',
      'X-Originating-User-Agent': 'Browser',
    });
  });
});

describe('a reply', () => {
  const html = { headers: { 'content-type': 'text/html' }, body: '<html>Welcome</html>' };

  // The empty 204 passes three steps: the client doesn't expect JSON of that status, `findFailure`
  // accepts an empty body, and `dataOf` finds no data in it.
  it.each<[string, Partial<HttpResponse>, unknown]>([
    ['wrapped data', { body: { data: [1], meta: {} } }, [1]],
    ['nothing, with status 204', { statusCode: 204, body: '' }, undefined],
  ])('resolves with %s', async (_, response, result) => {
    await expect(serviceOver(fakeTransport(() => response).nets).get('bills')).resolves.toEqual(result);
  });

  // The failures arise in different places. Broken or empty JSON is thrown by the client, whereas
  // the status and the page are found by `findFailure`. An error status alone leaves `err`
  // undefined, because a reply did come.
  it.each<[string, Partial<HttpResponse>, unknown]>([
    ['an error status', { statusCode: 422, body: { error: { type: 'InvalidInputError' } } }, undefined],
    ['a page instead of an answer', html, new Error('The reply is not JSON')],
    ['broken JSON', { body: '{"data":' }, new Error('Failed to JSON.parse body')],
    ['an empty body that calls itself JSON', { body: '' }, new Error('Failed to JSON.parse body')],
  ])('fails with %s', async (_, response, err) => {
    await expect(serviceOver(fakeTransport(() => response).nets).get('bills')).rejects.toMatchObject({
      err,
      resp: { statusCode: response.statusCode ?? 200, url: URL },
      data: response.body,
    });
  });

  it.each<[string, Partial<HttpResponse>, number]>([
    ['has read again what could not be read', { body: { data: [] } }, 2],
    ['has nothing read again when it is a page', html, 1],
  ])('%s', async (_, response, times) => {
    jest.useFakeTimers();
    // It fails each time, so the number of calls tells whether something had it read again.
    const read = jest.fn().mockRejectedValue(new Error('The service is down'));
    reread('bills', read);
    await jest.advanceTimersByTimeAsync(5000);
    // The page makes this call fail, which doesn't matter here: what counts is whether the reply
    // was noted as an answer.
    await Promise.allSettled([serviceOver(fakeTransport(() => response).nets).get('offers')]);
    await jest.advanceTimersByTimeAsync(0);
    forgetOutdated();
    jest.useRealTimers();
    expect(read).toHaveBeenCalledTimes(times);
  });

  describe('that is read', () => {
    // `names` and `months` have readers, so a null there is removed. `more`, in the next test, has
    // none and keeps its null.
    const read = recordOf<{ months?: Record<string, number>; names?: string[] }>({
      months: mapOf(numeric),
      names: listOf(),
    });
    const ask = (data: unknown) =>
      serviceOver(fakeTransport(() => ({ body: { data } })).nets).get('sums', {}, undefined, { read });

    it('has numbers where they came as text, and no nulls', async () => {
      await expect(ask({ months: { may: '12.50', june: 3 }, names: null, more: null })).resolves.toEqual({
        months: { may: 12.5, june: 3 },
        more: null,
      });
    });

    // In turn: no record, a list in place of a record, a number in place of a map, text that is no
    // number, blank text, and a record in place of a list. The blank needs its own check, since
    // `Number(' ')` is 0.
    it.each([null, [], { months: 5 }, { months: { may: 'much' } }, { months: { may: ' ' } }, { names: {} }])(
      'is a failure when it is %j',
      async (data) => {
        // The status is still 200 and the whole body is kept, so a caller can tell an unreadable
        // answer from a refusal.
        await expect(ask(data)).rejects.toMatchObject({ resp: { statusCode: 200 }, data: { data } });
      },
    );
  });

  it('that never comes is a failure with status 0', async () => {
    const fetch = jest.spyOn(globalThis, 'fetch');
    // This promise settles only when its signal is aborted, so it is the 10 ms of `xhrTimeout`
    // that end the wait.
    fetch.mockImplementation(
      (_url, init) =>
        new Promise((_, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('aborted')))),
    );
    const service = serviceOver(sendHttp, { xhrTimeout: 10 });
    await expect(service.get('bills')).rejects.toMatchObject({
      err: { code: 'ETIMEDOUT' },
      resp: { statusCode: 0, url: URL },
    });

    // Now `fetch` itself fails at once. The status is 0 again, and the code tells the two cases
    // apart.
    fetch.mockRejectedValue(new TypeError('Network request failed'));
    await expect(service.get('bills')).rejects.toMatchObject({
      err: { code: 'ENETWORK' },
      resp: { statusCode: 0, url: URL },
    });
    fetch.mockRestore();
  });
});

it('polls until the work is done, and hands back what it was told last', async () => {
  const statuses = [202, 202, 200];
  // The body carries the number of requests so far, which shows below which reply was sent back
  // with which request.
  const { nets, requests } = fakeTransport(() => ({ statusCode: statuses.shift(), body: { data: requests.length } }));
  const outcome = await new Promise((resolve) => {
    ServiceSDK({ nets }).poll({ url: URL, method: 'POST', callback: (...args) => resolve(args) }, 1000, 1);
  });
  // Success is reported with null, not undefined, as the error.
  expect(outcome).toEqual([null, expect.objectContaining({ statusCode: 200 }), { data: 3 }]);
  // The first body is the default of a POST. Each later one is the whole previous reply, including
  // its `data` wrapper.
  expect(requests.map(({ json }) => json)).toEqual([{}, { data: 1 }, { data: 2 }]);
});

describe('what a member has asked for is not sent for the next one', () => {
  const signIn = (id: string) => {
    // A new store with another identity stands for a change of member.
    const store = createTestStore({ identity: { current: { id } } });
    provideStore(() => store);
  };
  const signInNext = async () => signIn('somebody else');
  // The session is reported as valid, but by then it belongs to somebody else, so a good session
  // alone mustn't let the request go on.
  const check = async () => {
    await signInNext();
    return true;
  };

  beforeEach(() => {
    signIn('ann');
    provideSession({ check, ensureCsrfToken: async () => {} });
  });

  it('after a refusal', async () => {
    const loggedOut = { statusCode: 401, body: { error: { data: { user_is_logged_out: true } } } };
    const { nets, requests } = fakeTransport(() => loggedOut);
    await expect(serviceOver(nets).post('bills')).rejects.toMatchObject({ err: expect.any(LateReplyError) });
    // A second request would have been Ann's bill sent in the next member's session.
    expect(requests).toHaveLength(1);
  });

  it('when it has waited for its turn', async () => {
    const { nets, requests } = fakeTransport();
    // The member changes after the request has been handed over and before its reply arrives.
    const service = serviceOver(async (request) => {
      await signInNext();
      return nets(request);
    });
    // With `hasFigures`, changes to the same address go through `changeInTurn`, so the second save
    // waits for the first.
    const save = () => service.put('bills', {}, undefined, { hasFigures: true });
    const late = { reason: { err: expect.any(LateReplyError) } };
    // Both saves note Ann as their member when they are called. The first fails because its reply
    // comes too late, the second because the check before sending finds somebody else.
    expect(await Promise.allSettled([save(), save()])).toMatchObject([late, late]);
    expect(requests).toHaveLength(1);
  });
});

// A missing id throws instead of ending up in the address as "undefined". Slashes within an id are
// encoded, so 'a/../b' stays one segment and can't lead to another path.
it('never makes a path whose id is missing', () => {
  const id: string | undefined = undefined;
  expect(() => path`bills/${id}`).toThrow('No id for bills/…');
  expect(path`bills/${'a/../b'}/${7}`).toBe('bills/a%2F..%2Fb/7');
});
