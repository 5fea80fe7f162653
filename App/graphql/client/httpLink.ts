import { HttpLink } from '@apollo/client/core';
import { onError } from '@apollo/client/link/error';
import { unlessAborted } from 'shell/unlessAborted';
import { getStore } from '@/boot/getStore';
import { environment } from '@/constants/environment';
import { APOLLO_ERROR_MESSAGES } from '@/constants/graphql';
import { NETWORK_STATUS } from '@/constants/network';
import { REQUEST_TIMEOUT_MS } from '@/constants/requests';

/** An operation sets its own time-out with the context `{ fetchOptions: { timeout } }`. */
type FetchOptions = RequestInit & { timeout?: number };

/** Sends nothing while the phone is offline, and waits for no answer for ever, nor for its last byte. */
const customFetch = async (
  url: RequestInfo | URL,
  { timeout = REQUEST_TIMEOUT_MS, signal, ...options }: FetchOptions = {},
) => {
  if (getStore().getState().appStatus.networkStatus === NETWORK_STATUS.OFFLINE) {
    throw new Error(APOLLO_ERROR_MESSAGES.NO_CONNECTION);
  }
  const controller = new AbortController();
  signal?.addEventListener('abort', () => controller.abort());
  let isTimedOut = false;
  const timer = setTimeout(() => {
    isTimedOut = true;
    controller.abort();
  }, timeout);
  try {
    const response = await fetch(url, { ...options, signal: controller.signal });
    const text = await unlessAborted(response.text(), controller.signal);
    return Object.assign(response, { text: async () => text });
  } catch (error) {
    if (!isTimedOut) throw error;
    throw Object.assign(new Error(error instanceof Error ? error.message : String(error)), { name: 'RequestTimeout' });
  } finally {
    clearTimeout(timer);
  }
};

/** The error of a broken answer may quote it, and errors are reported. */
const withoutQuotes = onError(({ networkError }) => {
  if (networkError?.name !== 'ServerParseError') return;
  networkError.message = 'The reply is not JSON';
  networkError.stack = undefined;
});

export const httpLink = withoutQuotes.concat(new HttpLink({ uri: environment.APOLLO_BASE_URL, fetch: customFetch }));
