import type { IncomingMessage, ServerResponse } from 'node:http';
import { OWN_HOST } from './addresses';
import { addFault, clearFaults, type Fault, takeFault, watchChange } from './faults';
import { findMisspelling } from './findMisspelling';
import { answerGraphQL, failAnswer } from './graphql/answer';
import { messages } from './graphql/roots/member';
import { memberOfSession } from './members/sessions';
import { routes } from './rest';
import { createRouter, type Json, ok, type Reply, refuse, type SandboxRequest } from './router';

type Mounted = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

const findRoute = createRouter({
  ...routes,
  'POST /graphql': answerGraphQL,
  'GET /messages': () => ok(messages),
  'POST /faults': ({ body }) => {
    const problem = findMisspelling(body);
    if (problem) return refuse(422, 'InvalidInputError', { internal_message: problem });
    addFault(body as Fault);
    return ok();
  },
  'DELETE /faults': () => {
    clearFaults();
    return ok();
  },
});

const readBody = async (request: IncomingMessage): Promise<Json> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  try {
    return JSON.parse(Buffer.concat(chunks).toString() || '{}') as Json;
  } catch {
    return {};
  }
};

/** The page can't see the cookies of other hosts, so the app's cookie jar sends and gets them in headers of their own. */
const parseCookies = (text = ''): Record<string, string> =>
  Object.fromEntries(
    text
      .split('; ')
      .filter(Boolean)
      .map((pair) => {
        const at = pair.indexOf('=');
        return [pair.slice(0, at), decodeURIComponent(pair.slice(at + 1))];
      }),
  );

const cookieLine = ([name, value]: [string, string | null]) =>
  value === null ? `${name}=; Path=/; Max-Age=0` : `${name}=${encodeURIComponent(value)}; Path=/; Max-Age=2592000`;

const send = (response: ServerResponse, { status = 200, body = {}, contentType, headers, cookies }: Reply) => {
  if (response.destroyed) return;
  const { host = 'localhost' } = response.req.headers;
  if (cookies) response.setHeader('x-sandbox-set-cookie', JSON.stringify(Object.entries(cookies).map(cookieLine)));
  for (const [name, value] of Object.entries(headers ?? {})) response.setHeader(name, value);
  response.setHeader('content-type', contentType ?? 'application/json');
  response.setHeader('cache-control', 'no-store');
  response.statusCode = status;
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  response.end(text.replaceAll(OWN_HOST, host));
};

const TICK_MS = 10;

/** In small steps: what holds up the app in a test, which shares the process, holds up its answer as well. */
const wait = async (ms: number) => {
  for (let left = ms; left > 0; left -= TICK_MS) await new Promise((wake) => setTimeout(wake, TICK_MS));
};

const answer = async (request: IncomingMessage, response: ServerResponse, url: URL) => {
  const method = request.method ?? 'GET';
  const path = url.pathname.replace(/^\/sandbox/, '');
  const body = await readBody(request);

  const fault = path === '/faults' ? undefined : takeFault(path, String(body.operationName ?? path));
  if (fault?.delayMs) await wait(fault.delayMs);
  if (fault && !fault.afterwards) {
    if (fault.disconnect) return void request.socket.destroy();
    if (fault.status) return send(response, { status: fault.status, body: fault.body });
  }

  const found = findRoute(method, path);
  if (!found) return send(response, refuse(404, 'NotFoundError', { internal_message: `no route ${method} ${path}` }));

  const cookies = parseCookies(String(request.headers['x-sandbox-cookie'] ?? ''));
  const accessToken = String(request.headers['x-access-token'] ?? cookies.access_token ?? '');
  const asked: SandboxRequest = {
    method,
    path,
    params: found.params,
    query: url.searchParams,
    body,
    headers: request.headers,
    cookies,
    member: memberOfSession(accessToken),
    failingField: fault?.field,
  };
  const takeFaultOfChange = watchChange(asked.member);
  const reply = await found.handler(asked);
  const { disconnect, status, body: failure }: Fault = takeFaultOfChange() ?? fault ?? {};
  // Without a first byte a browser would send the request again by itself.
  if (disconnect) return void response.write(' ', () => request.socket.destroy());
  if (!status) return send(response, reply);
  send(response, path === '/graphql' ? failAnswer(reply, status) : { status, body: failure });
};

/** Answers everything below /sandbox/ and leaves the rest to the server it is mounted in. */
export const createSandbox = (): Mounted => (request, response, next) => {
  const url = new URL(request.url ?? '/', 'http://localhost');
  if (!url.pathname.startsWith('/sandbox/')) return next();
  answer(request, response, url).catch((error: unknown) => {
    console.error(`Sandbox: ${request.method} ${url.pathname} failed`, error);
    send(response, refuse(500, 'InternalError', { internal_message: String(error) }));
  });
};
