/*
 * Signs in with Apple through a popup and turns its message into a promise. A fresh state goes out
 * with the popup's address and has to come back in the message. A message from the popup or its
 * closing, whichever is noticed first, settles the promise and cleans up.
 */
import { v4 as uuid } from 'uuid';
import { createNamedLogger } from '@/boot/logging';
import { APPLE_SIGNIN_POST_MESSAGE_SOURCE } from '../constants';
import type { RequestOptions } from '../core';
import { isAnyMobileDevice } from '../userAgent';

const logger = createNamedLogger('web-apple-sdk');

const POLL_INTERVAL_MS = 200;
/**
 * Width and height alike, in pixels.
 */
const POPUP_SIZE = 700;

/** @public */
export const AppleAuthErrors = {
  /** Or never opened. */
  POPUP_CLOSED_BY_USER: 'POPUP_CLOSED_BY_USER',
  CROSS_ORIGIN_POST_MESSAGE: 'CROSS_ORIGIN_POST_MESSAGE',
  STATE_PARAM_MISMATCH: 'STATE_PARAM_MISMATCH',
} as const;

type AppleTokenInfo = Awaited<ReturnType<RequestOptions['getAppleTokenInfo']>>;

interface AppleMessage {
  source?: string;
  responseData: AppleTokenInfo & { state?: string; error?: unknown };
}

const isAppleMessage = (data: unknown): data is AppleMessage =>
  (data as AppleMessage | null)?.source === APPLE_SIGNIN_POST_MESSAGE_SOURCE;

/** @public */
export const openPopup = (state: string) => {
  const { width, height } = window.screen;
  // On a screen 1920 wide, (1920 - 700) / 2 puts the left edge at 610.
  const centre = (space: number) => Math.floor((space - POPUP_SIZE) / 2);
  const popup = window.open(
    `/home/apple-signin/interstitial.html?state=${state}`,
    'appleAuthPopup',
    isAnyMobileDevice ? '' : `height=${POPUP_SIZE}, width=${POPUP_SIZE}, top=${centre(height)}, left=${centre(width)}`,
  );
  // The browser returns null when it blocks the popup. The first poll then fails with
  // `POPUP_CLOSED_BY_USER`.
  if (!popup) logger.error('Failed to open popup window');
  return popup;
};

/** Signs in with Apple on a web page. A retry with a password uses what Apple said the first time. */
export const getWebAppleTokenInfo = async ({
  usingPassword,
  email,
  code,
}: {
  usingPassword?: boolean;
  email?: string;
  code?: string;
} = {}): Promise<AppleTokenInfo> => {
  if (usingPassword && email && code) return { user: { email }, code };

  const state = uuid();
  const popup = openPopup(state);
  const { origin } = window.location;

  return new Promise((resolve, reject) => {
    // Every ending goes through here, so timer, listener and popup don't outlive the promise.
    // `poll` is declared further down, which works because this runs only from callbacks, after it
    // is set.
    const finish = (settle: () => void) => {
      clearInterval(poll);
      window.removeEventListener('message', onMessage);
      if (popup && !popup.closed) popup.close();
      settle();
    };
    const fail = (error: unknown) => finish(() => reject(error));

    const onMessage = (message: MessageEvent<unknown>) => {
      // Other scripts post messages to the window too; those are ignored and the wait goes on.
      if (!isAppleMessage(message.data)) return;
      const { responseData } = message.data;
      // The origin comes first, as the content means nothing if it is wrong. A reported error
      // comes before the state, so that the caller learns the actual reason.
      if (message.origin !== origin) fail(AppleAuthErrors.CROSS_ORIGIN_POST_MESSAGE);
      else if (responseData.error) fail(responseData.error);
      else if (responseData.state !== state) fail(AppleAuthErrors.STATE_PARAM_MISMATCH);
      else
        finish(() => resolve({ ...responseData, redirect_uri: `${origin}/home/apple-signin/redirect-handler.html` }));
    };
    window.addEventListener('message', onMessage);

    // The opener gets no event when a popup closes, so it has to keep asking.
    const poll = setInterval(() => {
      if (!popup || popup.closed) fail(AppleAuthErrors.POPUP_CLOSED_BY_USER);
    }, POLL_INTERVAL_MS);
  });
};
