import type { IncomingHttpHeaders, IncomingMessage, ServerResponse } from 'node:http';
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

/** A request, whichever way it comes. */
interface Question {
  method: string;
  /** Its path and what follows, or all of it. */
  url: string;
  headers: IncomingHttpHeaders;
  body: string;
}

interface Answer {
  status: number;
  headers: Record<string, string>;
  text: string;
}

/** What a fault leaves of an answer: nothing, or its beginning. */
type Loss = 'all is lost' | 'the end is lost';

const parseBody = (text: string): Json => {
  try {
    return JSON.parse(text || '{}') as Json;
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

const toAnswer = (
  { status = 200, body = {}, contentType, headers, cookies }: Reply,
  { headers: { host = 'localhost' } }: Question,
): Answer => ({
  status,
  headers: {
    ...(cookies && { 'x-sandbox-set-cookie': JSON.stringify(Object.entries(cookies).map(cookieLine)) }),
    ...headers,
    'content-type': contentType ?? 'application/json',
    'cache-control': 'no-store',
  },
  text: (typeof body === 'string' ? body : JSON.stringify(body)).replaceAll(OWN_HOST, host),
});

const TICK_MS = 10;

/** In small steps: what holds up the app in a test, which shares the process, holds up its answer as well. */
const wait = async (ms: number) => {
  for (let left = ms; left > 0; left -= TICK_MS) await new Promise((wake) => setTimeout(wake, TICK_MS));
};

/** A service says why it refuses. Whatever fails, or stands before the service, doesn't. */
const failRequest = ({ status = 500, body }: Fault): Reply =>
  body === undefined && status < 500 ? refuse(status, 'RefusedByFaultError') : { status, body };

const findReply = async ({ method, url, headers, body: text }: Question): Promise<Reply | Loss> => {
  const { pathname, searchParams: query } = new URL(url, 'http://localhost');
  const path = pathname.replace(/^\/sandbox/, '');
  const body = parseBody(text);

  const fault = path === '/faults' ? undefined : takeFault(path, String(body.operationName ?? path));
  if (fault?.delayMs) await wait(fault.delayMs);
  if (fault && !fault.afterwards) {
    if (fault.disconnect) return 'all is lost';
    if (fault.status) return failRequest(fault);
  }

  const found = findRoute(method, path);
  if (!found) return refuse(404, 'NotFoundError', { internal_message: `no route ${method} ${path}` });

  const cookies = parseCookies(String(headers['x-sandbox-cookie'] ?? ''));
  const accessToken = String(headers['x-access-token'] ?? cookies.access_token ?? '');
  const asked: SandboxRequest = {
    method,
    path,
    params: found.params,
    query,
    body,
    headers,
    cookies,
    member: memberOfSession(accessToken),
    failingField: fault?.field,
  };
  const takeFaultOfChange = watchChange(asked.member);
  const reply = await found.handler(asked);
  const failure: Fault = takeFaultOfChange() ?? fault ?? {};
  if (failure.disconnect) return 'the end is lost';
  if (!failure.status) return reply;
  return path === '/graphql' ? failAnswer(reply, failure.status) : failRequest(failure);
};

/** Answers everything below /sandbox/. */
export const answer = async (question: Question): Promise<Answer | Loss> => {
  const reply = await findReply(question).catch((error: unknown) => {
    console.error(`Sandbox: ${question.method} ${question.url.replace(/\?.*/, '')} failed`, error);
    return refuse(500, 'InternalError', { internal_message: String(error) });
  });
  return typeof reply === 'string' ? reply : toAnswer(reply, question);
};

const readBody = async (request: IncomingMessage) => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks).toString();
};

const serve = async (request: IncomingMessage, response: ServerResponse) => {
  const { method = 'GET', url = '', headers, socket } = request;
  const answered = await answer({ method, url, headers, body: await readBody(request) });
  if (answered === 'all is lost') return void socket.destroy();
  // Without a first byte a browser would send the request again by itself.
  if (answered === 'the end is lost') return void response.write(' ', () => socket.destroy());
  if (response.destroyed) return;
  for (const [name, value] of Object.entries(answered.headers)) response.setHeader(name, value);
  response.statusCode = answered.status;
  response.end(answered.text);
};

/** Leaves what isn't below /sandbox/ to the server it is mounted in. */
export const createSandbox = (): Mounted => (request, response, next) => {
  if (!request.url?.startsWith('/sandbox/')) return next();
  // Whoever asked may be gone before all is read.
  serve(request, response).catch((error: unknown) => console.error('Sandbox: nobody waits for the answer', error));
};
