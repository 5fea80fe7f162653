import { initClientCSRF } from 'auth-tools/actions';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHCore } from '@/boot/native';
import { getCookies } from '@/sdk/cookies';
import { showForceUpgradeMessageIfNecessary } from './launchMessages';
import { fetchAnonymousStartupData } from './startupData';
import { waitBriefly } from './waitBriefly';

const logger = createNamedLogger('fsm/auth/data');

/** Requests that change something need it. */
const fetchCsrfSession = async () => {
  const { csrf_token: csrfToken } = await getCookies();
  if (csrfToken) return;
  const start = Date.now();
  await getStore().dispatch(initClientCSRF());
  QHCore.injectTimeToInteractEventProps({ csrfSessionInit: Date.now() - start });
};

/** The flags say whether this app may be used at all, also when they come late. */
const fetchFlags = async () => {
  const flags = fetchAnonymousStartupData();
  if (await waitBriefly(flags)) return;
  flags.then(showForceUpgradeMessageIfNecessary).catch((error) => logger.warn('The flags are not known', error));
};

/** What was asked for as soon as the script ran. Each answer counts once. */
let early: { csrfSession?: Promise<unknown>; flags?: Promise<unknown> } = {};

const askForVisitor = async () => {
  const { access_token: accessToken, refresh_token: refreshToken } = await getCookies();
  if (accessToken || refreshToken) return;
  // Signing in and registering wait for the session themselves.
  early = { csrfSession: waitBriefly(fetchCsrfSession()), flags: fetchFlags() };
  // Whoever takes them hears of their failures.
  for (const answer of Object.values(early)) answer.catch(() => {});
};

/** To be called as soon as the script runs: asks for all that a visitor's first screen waits for. Members need none of it. */
export const askEarly = () => {
  askForVisitor().catch((error) => logger.warn('Nothing was asked for early', error));
};

export const takeCsrfSession = async () => {
  const { csrfSession = fetchCsrfSession() } = early;
  early.csrfSession = undefined;
  try {
    await csrfSession;
  } catch (error) {
    early = {};
    throw error;
  }
};

export const takeFlags = async () => {
  const { flags = fetchFlags() } = early;
  early = {};
  await flags;
};
