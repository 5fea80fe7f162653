export interface Cookie {
  name: string;
  value: string;
}

interface Request {
  method?: string;
  headers?: [string, string][];
  credentials?: string;
  redirect?: RequestRedirect;
}

export interface Reply {
  status: number;
  url: string;
  redirected: boolean;
  headers: [string, string][];
  body: Buffer;
}

/** Where the app's build expects its back end. */
const EXPECTED = 'http://localhost:8081';

/** The phone's connection, which keeps the cookies too. */
export class Network {
  isOffline = false;
  readonly cookies = new Map<string, Cookie>();
  /** Names of requests that get no answer: the end of their path or a GraphQL operation. */
  readonly broken = new Set<string>();
  private open = new Set<Promise<unknown>>();
  readonly sent: { url: string; wasOk: boolean }[] = [];

  constructor(private readonly address: string) {}

  get state() {
    return { type: this.isOffline ? 'none' : 'wifi' };
  }

  get isBusy() {
    return this.open.size > 0;
  }

  async untilReply() {
    await Promise.race(this.open);
  }

  async send(url: string, request: Request, body?: Uint8Array): Promise<Reply> {
    const reply = this.exchange(url.replace(EXPECTED, this.address), request, body && Buffer.from(body).toString());
    this.open.add(reply);
    try {
      return await reply;
    } finally {
      this.open.delete(reply);
    }
  }

  private async exchange(url: string, request: Request, body?: string): Promise<Reply> {
    const last = new URL(url).pathname.split('/').at(-1) ?? '';
    const name = last === 'graphql' ? JSON.parse(body ?? '{}').operationName : last;
    if (this.isOffline || this.broken.has(name)) throw new Error('Network request failed');
    const headers = new Headers(request.headers);
    const usesCookies = request.credentials === 'include';
    if (usesCookies) {
      headers.set(
        'x-sandbox-cookie',
        [...this.cookies.values()].map((cookie) => `${cookie.name}=${cookie.value}`).join('; '),
      );
    }
    const response = await fetch(url, { method: request.method, headers, body, redirect: request.redirect });
    if (usesCookies) this.keepCookies(JSON.parse(response.headers.get('x-sandbox-set-cookie') ?? '[]'));
    this.sent.push({ url, wasOk: response.ok });
    return {
      status: response.status,
      // The app tells its services apart by it.
      url: response.url.replace(this.address, EXPECTED),
      redirected: response.redirected,
      headers: [...response.headers],
      body: Buffer.from(await response.arrayBuffer()),
    };
  }

  private keepCookies(lines: string[]) {
    for (const line of lines) {
      const [, name, value] = /^([^=]+)=([^;]*)/.exec(line) ?? [];
      if (/max-age=0/i.test(line)) this.cookies.delete(name);
      else this.cookies.set(name, { name, value });
    }
  }
}
