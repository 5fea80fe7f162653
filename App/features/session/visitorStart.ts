import { initClientCSRF } from 'auth-tools/actions';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { QHCore } from '@/boot/native';
import { CLIENT_CSRF_INITIALIZED } from '@/constants/graphql';
import { getCookies } from '@/sdk/cookies';
import { addLocalData } from '@/store/actions';
import { showForceUpgradeMessageIfNecessary } from './launchMessages';
import { emptyCacheOfFormerMember, fetchAnonymousStartupData } from './startupData';
import { waitBriefly } from './waitBriefly';

const logger = createNamedLogger('fsm/auth/data');

const fetchCsrfSession = async (isRefused: boolean) => {
  const { dispatch, getState } = getStore();
  const { csrf_token: csrfToken } = await getCookies();
  if (csrfToken && !isRefused) {
    // Forgotten when the cookies could not be read, and others wait for it.
    if (!getState().local[CLIENT_CSRF_INITIALIZED]) dispatch(addLocalData(CLIENT_CSRF_INITIALIZED, true));
    return;
  }
  const start = Date.now();
  await dispatch(initClientCSRF(isRefused));
  QHCore.injectTimeToInteractEventProps({ csrfSessionInit: Date.now() - start });
};

let csrfSession: Promise<void> | undefined;

/** Requests that change something need the session that this brings, unless there is one. Those under way share it. */
export const ensureCsrfToken = async (isRefused = false) => {
  // A look at the cookies that is under way finds the refused token, and is content with it.
  if (isRefused) await csrfSession?.catch(() => {});
  csrfSession ??= fetchCsrfSession(isRefused).finally(() => {
    csrfSession = undefined;
  });
  return csrfSession;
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
  early = { csrfSession: waitBriefly(ensureCsrfToken()), flags: fetchFlags() };
  // Whoever takes them hears of their failures.
  for (const answer of Object.values(early)) answer.catch(() => {});
};

/** To be called as soon as the script runs: asks for all that a visitor's first screen waits for. Members need none of it. */
export const askEarly = () => {
  askForVisitor().catch((error) => logger.warn('Nothing was asked for early', error));
};

export const takeCsrfSession = async () => {
  const { csrfSession: session = ensureCsrfToken() } = early;
  early.csrfSession = undefined;
  try {
    await session;
  } catch (error) {
    early = {};
    throw error;
  }
};

export const takeFlags = async () => {
  // The cache takes the answers to all that was asked before along.
  if (await emptyCacheOfFormerMember()) early = {};
  const { flags = fetchFlags() } = early;
  early = {};
  await flags;
};
