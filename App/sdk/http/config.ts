import type { HttpTransport } from 'shell/http';

export type Cookies = Record<string, string>;

/** The request that a server is answering while it makes one of ours. The app has none. */
export interface ServerRequest {
  get(header: string): string | undefined;
  ip?: string;
  protocol: string;
  originalUrl: string;
  query?: Record<string, string | undefined>;
}

/** The analytics object of a web page, where there is one. */
export interface PageAnalytics {
  getGlobalProp(name: string): string | undefined;
  setUserProp(name: string, value: string): void;
}

/** What the values of the core headers may depend on. */
export interface RequestContext {
  url: string;
  config: HttpClientConfig;
  serverRequest?: ServerRequest;
}

export interface HttpClientConfig {
  nets?: HttpTransport;
  qha?: PageAnalytics;
  /** Milliseconds that a request may take when it doesn't say so itself. */
  xhrTimeout?: number;
  applicationID?: string;
  clientID?: string;
  getCookies?(context: RequestContext): Promise<Cookies>;
  getCookieIdOverride?(context: RequestContext): string | undefined;
  getBrowserSessionIdOverride?(context: RequestContext): string | undefined;
  getPageviewId?(): string | undefined;
  getUrl?(): string | undefined;
}
