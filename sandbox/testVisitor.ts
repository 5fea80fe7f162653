import { createServer, type IncomingHttpHeaders, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Json } from './router';
import { createSandbox } from './server';

/** @public */
export interface Answer {
  status: number;
  headers: IncomingHttpHeaders;
  /** The text, if it is no JSON. */
  body: Json & { data?: Json; errors?: { message: string; extensions?: Json }[]; error?: { type: string; data: Json } };
  text: string;
}

/** Somebody who talks to a running sandbox as the app does, with cookies of their own. */
const createVisitor = (getPort: () => number) => {
  const cookies: Record<string, string> = {};

  const call = (method: string, path: string, body?: unknown, headers: Record<string, string> = {}) =>
    new Promise<Answer>((resolve, reject) => {
      const jar = Object.entries(cookies).map(([name, value]) => `${name}=${value}`);
      const sent = request(
        {
          port: getPort(),
          agent: false,
          method,
          path: `/sandbox${path}`,
          headers: {
            'x-sandbox-cookie': jar.join('; '),
            'x-header-csrf-token': cookies.csrf_token ?? '',
            ...headers,
          },
        },
        (response) => {
          const chunks: Buffer[] = [];
          response.on('data', (chunk: Buffer) => chunks.push(chunk));
          response.on('error', reject);
          response.on('end', () => {
            const lines = JSON.parse(String(response.headers['x-sandbox-set-cookie'] ?? '[]')) as string[];
            for (const line of lines) {
              const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(line) ?? [];
              cookies[name] = value;
            }
            const text = Buffer.concat(chunks).toString();
            const isJson = response.headers['content-type'] === 'application/json';
            resolve({
              status: response.statusCode ?? 0,
              headers: response.headers,
              text,
              body: isJson ? JSON.parse(text) : {},
            });
          });
        },
      );
      sent.on('error', reject);
      sent.end(body === undefined ? undefined : JSON.stringify(body));
    });

  return {
    cookies,
    call,
    signIn: async (email: string, password = 'Quillhaven1') => {
      await call('GET', '/identity/api/v1/init_csrf_session');
      return call('POST', '/identity/api/v1/login', { email, password });
    },
    /** The data of a GraphQL answer; any error fails the test. */
    ask: async <T = Json>(query: string, variables: Json = {}): Promise<T> => {
      const { body } = await call('POST', '/graphql', { query, variables });
      if (body.errors) throw new Error(JSON.stringify(body.errors));
      return body.data as T;
    },
  };
};

/** A sandbox on a free port. */
export const startSandbox = async () => {
  const sandbox = createSandbox();
  const server = createServer((incoming, response) => sandbox(incoming, response, () => response.end()));
  // A test may think for longer than a connection usually waits.
  server.keepAliveTimeout = 0;
  await new Promise<void>((ready) => server.listen(0, ready));
  const { port } = server.address() as AddressInfo;
  return {
    port,
    newVisitor: () => createVisitor(() => port),
    stop: () =>
      new Promise((stopped) => {
        server.close(stopped);
        server.closeAllConnections();
      }),
  };
};

/** For the tests of one file: a member who is signed in to a sandbox of their own. */
export const takeVisitor = (email: string) => {
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;
  const visitor = createVisitor(() => sandbox.port);
  beforeAll(async () => {
    sandbox = await startSandbox();
    await visitor.signIn(email);
  });
  afterAll(() => sandbox.stop());
  return visitor;
};
