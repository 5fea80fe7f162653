// For hosts that keep the score in a slice of its own. The app's store has it in the member's profile.
import { readPath, readText } from '@/boot/readPath';
import { environment } from '@/constants/environment';
import type { ServerRequest } from '@/sdk/http';
import { initQhApiSdk } from '@/sdk/initQhApiSdk';

/** @public */
export const RECEIVE_CREDIT_SCORE = 'RECEIVE_CREDIT_SCORE';

interface ScoreAction {
  type: string;
  creditScore?: number;
}

type RequestContext = ServerRequest & { log?: { error?(detail: unknown, message: string): void } };

/**
 * Shared by all calls and made at the first read, not at import. The request is not kept in it but
 * passed along with each call.
 */
let sdk: ReturnType<typeof initQhApiSdk> | undefined;

const readScore = async (request?: RequestContext) => {
  sdk ??= initQhApiSdk({
    clientID: environment.CLIENT_ID,
    applicationID: 'quillhaven web',
    identityBaseUrl: environment.IDENTITY_BASE_URL,
  });
  return (await sdk.IdentitySDK.TUCreditReport.getCreditScore(request)).vantage_score_3;
};

/** Never rejects. */
export const fetchCreditScore =
  (request?: RequestContext, response?: object) =>
  async (dispatch: (action: ScoreAction) => void, getState: () => unknown) => {
    // An id in either place is enough. Without one, no request goes out.
    if (!readPath(response, 'locals.data.IdentityStore.currentIdentity.id') && !readPath(getState(), 'identity.id'))
      return;
    try {
      const score = await readScore(request);
      // A missing score or a 0 dispatches nothing, so the slice keeps what it had.
      if (score) dispatch({ type: RECEIVE_CREDIT_SCORE, creditScore: score });
    } catch (failure) {
      const error = readPath(failure, 'data.error') ?? {};
      // A `NotFoundError` ends quietly. Other failures are logged only if the request brings a
      // logger, so a call without a request logs nothing.
      if (readText(error, 'type') !== 'NotFoundError') request?.log?.error?.(error, 'error fetching credit score');
    }
  };

/**
 * An action without a score sets the slice back to 0.
 */
export const creditScore = (state = 0, action: ScoreAction) =>
  action.type === RECEIVE_CREDIT_SCORE ? action.creditScore || 0 : state;

/** @public */
export const Actions = { fetchCreditScore };
/** @public */
export const Reducers = { creditScore };
