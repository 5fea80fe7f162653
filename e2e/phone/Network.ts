import { createRandom } from '../../sandbox/random';
import { answer } from '../../sandbox/server';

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
  /** Comes after the rest. */
  body: Buffer | Promise<Buffer>;
}

export interface Exchange {
  reply: Reply;
  cookieLines: string[];
}

/** From something that stands before the server. */
export const failure = (url: string, status: number): Exchange => ({
  reply: { status, url, redirected: false, headers: [['content-type', 'text/html']], body: Buffer.from('<html>') },
  cookieLines: [],
});

/** Of a millisecond. No two requests take the same time, so a run takes the same steps each time. */
const PARTS = 1_000_000;

/** The phone's connection, which keeps the cookies too. */
export class Network {
  isOffline = false;
  readonly cookies = new Map<string, Cookie>();
  /** How long the next request is on its way, there and back, in the phone's time. */
  private delay = () => 0;
  /** Brings a request to the server and its answer back, unless something else happens to it. */
  carry = (exchange: () => Promise<Exchange>, _request: { name: string; url: string }) => exchange();
  /** Requests that the app waits for. None is left when it starts anew. */
  readonly underWay = new Set<Request>();
  private open = new Set<Promise<unknown>>();
  readonly sent: { url: string; wasOk: boolean }[] = [];

  constructor(private readonly wait: (milliseconds: number) => Promise<unknown>) {}

  /** Has each request take at least and at most so many milliseconds. The seed decides how many. */
  takeTime(seed: string, least: number, most: number) {
    const { between } = createRandom(seed);
    this.delay = () => between(least * PARTS, most * PARTS) / PARTS;
  }

  /** By which the server knows who is here. */
  get session() {
    return Object.fromEntries([...this.cookies.values()].map(({ name, value }) => [name, value]));
  }

  get state() {
    return { type: this.isOffline ? 'none' : 'wifi' };
  }

  /** The server works. That takes none of the phone's time. */
  get isBusy() {
    return this.open.size > 0;
  }

  async untilReply() {
    await Promise.race(this.open);
  }

  async send(url: string, request: Request, body?: Uint8Array): Promise<Reply> {
    const text = body && Buffer.from(body).toString();
    const last = new URL(url).pathname.split('/').at(-1) ?? '';
    const name = last === 'graphql' ? JSON.parse(text ?? '{}').operationName : last;
    const way = this.delay() / 2;
    const connect = () => {
      if (this.isOffline) throw new Error('Network request failed');
    };
    const travel = async () => {
      connect();
      await this.wait(way);
      connect();
    };
    this.underWay.add(request);
    try {
      await travel();
      const { reply, cookieLines } = await this.carry(
        () => {
          const exchange = this.exchange(url, request, text);
          this.open.add(exchange);
          return exchange.finally(() => this.open.delete(exchange));
        },
        { name, url },
      );
      await travel();
      // The app has cancelled it or was ended: it hears nothing more, and gets no cookies.
      if (!this.underWay.has(request)) return new Promise(() => {});
      this.keepCookies(cookieLines);
      this.sent.push({ url, wasOk: reply.status < 400 });
      return reply;
    } finally {
      this.underWay.delete(request);
    }
  }

  private async exchange(
    url: string,
    { method = 'GET', headers = [], credentials }: Request,
    body = '',
  ): Promise<Exchange> {
    const sent: Record<string, string> = { host: new URL(url).host };
    for (const [name, value] of headers) sent[name.toLowerCase()] = value;
    const usesCookies = credentials === 'include';
    if (usesCookies) {
      const cookies = Object.entries(this.session).map(([name, value]) => `${name}=${value}`);
      sent['x-sandbox-cookie'] = cookies.join('; ');
    }
    const found = await answer({ method, url, headers: sent, body });
    if (typeof found === 'string') throw new Error(`Network request failed: ${found}`);
    const { status, text, headers: received } = found;
    const reply = { status, url, redirected: false, headers: Object.entries(received), body: Buffer.from(text) };
    return { reply, cookieLines: JSON.parse((usesCookies && received['x-sandbox-set-cookie']) || '[]') };
  }

  private keepCookies(lines: string[]) {
    for (const line of lines) {
      const [, name, value] = /^([^=]+)=([^;]*)/.exec(line) ?? [];
      if (/max-age=0/i.test(line)) this.cookies.delete(name);
      else this.cookies.set(name, { name, value });
    }
  }
}
