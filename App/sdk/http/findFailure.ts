import type { HttpResponse } from 'shell/http';

/** What a failed request leaves: the services put their reasons under `data.error`. */
export interface ServiceResponseError {
  /** Absent when a reply came whose status says no. */
  err?: unknown;
  resp?: HttpResponse;
  data?: unknown;
}

/** Reads what the client of a service hands back. */
export const findFailure = (err: unknown, resp?: HttpResponse, data?: unknown): ServiceResponseError | undefined => {
  if (err || !resp || resp.statusCode < 200 || resp.statusCode >= 300) return { err, resp, data };
  // A success is empty or JSON: a proxy's page with status 200 is no answer of the service.
  if (data && typeof data !== 'object') return { err: new Error('The reply is not JSON'), resp, data };
  return undefined;
};
