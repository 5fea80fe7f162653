/*
 * Sends real requests through sendHttp to a small server on this machine and checks what comes
 * back, from replies and raw bytes to errors and cookies. The server's routes are fixed, and its
 * address is known only once it listens. Cookies travel under the sandbox's own header names,
 * which the routes write and read. Airplane mode and the cookie jar are shared by the tests, so
 * each change to them is undone.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { cookies } from './cookies';
import { type HttpRequest, sendHttp } from './http';
import { setAirplaneMode } from './network';
import { unlessAborted } from './unlessAborted';

/**
 * The lines go as one JSON array, which sendHttp parses and hands to the jar. The body is "{}" so
 * that it reads as JSON.
 */
const setCookies = (response: ServerResponse, lines: string[]) => {
  response.setHeader('x-sandbox-set-cookie', JSON.stringify(lines));
  response.end('{}');
};

const ROUTES: Record<string, (request: IncomingMessage, response: ServerResponse) => void> = {
  '/json': (_, response) => response.writeHead(404, { 'X-Request-ID': 'r1' }).end('{"error":{"type":"NotFoundError"}}'),
  '/page': (_, response) => response.end('<html>'),
  '/slow': () => {},
  '/echo': (request, response) => {
    // Decodes across chunks, so a character split between two of them stays whole.
    request.setEncoding('utf8');
    let body = '';
    request.on('data', (text) => {
      body += text;
    });
    request.on('end', () => response.end(JSON.stringify({ body, type: request.headers['content-type'] })));
  },
  '/api/login': (_, response) =>
    setCookies(response, [
      'access_token=a1; Path=/; HttpOnly; Expires=Wed, 21 Oct 2099 07:28:00 GMT',
      'refresh_token=r=1; Path=/',
      'foreign=1; Path=/; Domain=example.com',
    ]),
  '/api/logout': (_, response) => setCookies(response, ['access_token=; Path=/; Max-Age=0']),
  '/whoami': (request, response) => response.end(JSON.stringify(request.headers['x-sandbox-cookie'] ?? 'nobody')),
};

/**
 * Looks up the exact path with its query. An unknown one gets no reply at all, just like /slow,
 * and would hang a request without a time-out.
 */
const server = createServer((request, response) => ROUTES[request.url ?? '']?.(request, response));
let address = '';

beforeAll(async () => {
  await new Promise<void>((listening) => {
    // Port 0 lets the system choose a free one, so the address can't be read before the server
    // listens.
    server.listen(0, listening);
  });
  address = `http://localhost:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  // close() alone only stops new connections and would leave one that still waits for its reply.
  server.closeAllConnections();
  server.close();
});

/**
 * The test's own fields come last and win, even an undefined one: "json: undefined" turns JSON off
 * and brings bytes.
 */
const send = (path: string, request: Partial<HttpRequest> = {}) =>
  sendHttp({ url: address + path, method: 'GET', json: true, ...request });

it('brings every answer, whatever its status', async () => {
  const { response, body } = await send('/json');
  expect(body).toEqual({ error: { type: 'NotFoundError' } });
  // Fetch gives header names in lower case, whatever the server wrote.
  expect(response).toMatchObject({ statusCode: 404, method: 'GET', body, headers: { 'x-request-id': 'r1' } });
});

it('leaves a body that is no JSON as it came', async () => {
  expect((await send('/page')).body).toBe('<html>');
  expect((await send('/page', { json: undefined })).body).toEqual(new Uint8Array(Buffer.from('<html>')));
});

it('leaves no token in the response, which is kept and logged', async () => {
  const { response } = await send('/json', { headers: { 'X-Header-CSRF-Token': 'secret', 'X-Request-ID': 'r1' } });
  // Accept was added by sendHttp. The token header is missing only from this record; the request
  // itself still carries it.
  expect(response.rawRequest.headers).toEqual({ Accept: 'application/json', 'X-Request-ID': 'r1' });
});

it('sends a record as JSON', async () => {
  // POST, because a GET is sent without its body.
  const { body } = await send('/echo', { method: 'POST', json: { amount: 5 } });
  expect(body).toEqual({ body: '{"amount":5}', type: 'application/json' });
});

describe('without an answer it fails with a response of status 0', () => {
  const aborted = new AbortController();
  // Aborted before the request starts. Its event won't fire again, so sendHttp has to look at the
  // signal's state as well.
  aborted.abort();

  it.each<[string, Partial<HttpRequest>, string]>([
    ['a time-out', { timeout: 50 }, 'ETIMEDOUT'],
    ['a dead server', { url: 'http://localhost:9/' }, 'ENETWORK'],
    ['an abort', { signal: aborted.signal }, 'EABORTED'],
  ])('%s', async (_, request, code) => {
    // Built inside the test, because the table above is evaluated before the server has its
    // address.
    const url = request.url ?? `${address}/slow`;
    await expect(send('/slow', request)).rejects.toMatchObject({
      code,
      response: { statusCode: 0, method: 'GET', url },
    });
  });

  it('a phone in airplane mode', async () => {
    setAirplaneMode(true);
    await expect(send('/json')).rejects.toMatchObject({ code: 'EOFFLINE', response: { statusCode: 0 } });
    setAirplaneMode(false);
  });
});

it('waits for no body whose head comes just after the abort', async () => {
  // The promise never settles, so only the signal, already aborted, can end the wait.
  await expect(unlessAborted(new Promise(() => {}), AbortSignal.abort())).rejects.toThrow('aborted');
});

describe('cookies', () => {
  afterEach(() => cookies.clearAll());

  it('are kept from a reply, readable by the app, and sent back', async () => {
    const { response } = await send('/api/login', { withCredentials: true });
    // The reply's cookie header is dropped from the response, as its name contains "cookie".
    expect(JSON.stringify(response)).not.toContain('a1');
    expect(await cookies.get(address)).toMatchObject({
      access_token: { name: 'access_token', value: 'a1', path: '/', httpOnly: true },
      refresh_token: { value: 'r=1' },
    });
    // The whole header is compared, which also shows that the cookie for example.com was not taken
    // from localhost. In "r=1" only the first equals sign of the line parts name and value.
    expect((await send('/whoami', { withCredentials: true })).body).toBe('access_token=a1; refresh_token=r=1');
    expect((await send('/whoami')).body).toBe('nobody');

    // Max-Age=0 removes the one cookie and leaves the other.
    await send('/api/logout', { withCredentials: true });
    expect(Object.keys(await cookies.get(address))).toEqual(['refresh_token']);
  });

  it('go only to the addresses that they are for', async () => {
    const home = 'https://identity.example.com/api/v1/login';
    await cookies.set(home, { name: 'host', value: '1', path: '/' });
    await cookies.set(home, { name: 'site', value: '1', path: '/', domain: '.example.com' });
    await cookies.set(home, { name: 'api', value: '1', path: '/api' });
    await cookies.set(home, { name: 'safe', value: '1', path: '/', secure: true });
    await cookies.set(home, { name: 'old', value: '1', path: '/', expires: '2020-01-01T00:00:00.000Z' });

    const namesFor = async (url: string) => Object.keys(await cookies.get(url));
    // The expired cookie is missing even where its host and path fit.
    expect(await namesFor('https://identity.example.com/api')).toEqual(['host', 'site', 'api', 'safe']);
    // Plain http leaves out the secure cookie, and /apiary is not below /api, though it begins
    // with the same letters.
    expect(await namesFor('http://identity.example.com/apiary')).toEqual(['host', 'site']);
    // A cookie without a domain stays with the host that set it; one for .example.com also goes to
    // example.com itself.
    expect(await namesFor('https://example.com/')).toEqual(['site']);
    // The end of the name fits, but not after a dot.
    expect(await namesFor('https://badexample.com/')).toEqual([]);
  });
});
