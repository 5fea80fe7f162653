import { LateReplyError } from 'auth-tools/core/outcomeOf';
import { getStore } from '@/boot/getStore';

/** A request that was refused because nobody is signed in. */
export interface UnauthenticatedRequest {
  requestName: string;
  requestId?: string;
  url: string;
  httpStatusCode: number;
  httpMethod: string;
}

/** What the clients need of the session machine, which stands far above them. */
interface SessionKeeper {
  /** Has the session renewed, once for all who ask. Says whether it is good again. */
  check(request: UnauthenticatedRequest): Promise<boolean>;
  /** Fetches the token that every change has to carry, unless there is one that the service hasn't refused. */
  ensureCsrfToken(isRefused?: boolean): Promise<unknown>;
}

let keeper: SessionKeeper | undefined;

export const provideSession = (next: SessionKeeper) => {
  keeper = next;
};

export const ensureCsrfToken = async (isRefused?: boolean) => {
  await keeper?.ensureCsrfToken(isRefused);
};

const getMemberId = () => getStore().getState().identity.current.id;

/** For what is sent later, or again: the function fails when the member has left who is here now. */
export const expectMember = () => {
  const memberId = keeper && getMemberId();
  return () => {
    if (memberId && getMemberId() !== memberId) throw new LateReplyError('The member has left');
  };
};

/**
 * Sends a request, and once more if its session had run out: a refused request did nothing. It waits until the session
 * is renewed, and goes again for the same member only. `readRefusal` gets the reply, or the failure.
 */
export const sendInSession = async <Reply>(
  send: () => Promise<Reply>,
  readRefusal: (outcome: unknown) => UnauthenticatedRequest | undefined,
): Promise<Reply> => {
  if (!keeper) return send();
  const checkMember = expectMember();
  const attempt = send();
  const refusal = readRefusal(await attempt.catch((failure: unknown) => failure));
  if (!refusal) return attempt;
  checkMember();
  const isRenewed = await keeper.check(refusal);
  checkMember();
  return isRenewed ? send() : attempt;
};
