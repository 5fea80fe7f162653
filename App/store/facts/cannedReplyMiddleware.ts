/*
 * Swaps the request of an action for a prepared reply when there is one, and passes every other
 * action on untouched. It has to run before the middleware that carries out the request.
 */
import type { RequestAction } from 'auth-tools/core';
import type { AppMiddleware } from '../state';
import { evaluateFacts } from './evaluateFacts';

/** Replies that test builds give in place of the service. */
export const CANNED_REPLIES = {
  byActionName: {} as Record<string, unknown>,
  byFactKey: {} as Record<string, unknown>,
};

const findReply = ({ actionName, meta }: Partial<RequestAction>) => {
  // Actions without a name look up the empty string.
  if (actionName !== evaluateFacts.actionName) return CANNED_REPLIES.byActionName[actionName ?? ''];
  // These are the keys that evaluateFacts puts in its meta. If several have a reply, the last one
  // wins; replies are not merged.
  const { facts = [] } = meta as { facts?: string[] };
  return facts
    .map((key) => CANNED_REPLIES.byFactKey[key])
    .filter((reply) => reply !== undefined)
    .at(-1);
};

export const cannedReplyMiddleware: AppMiddleware = () => (next) => (action) => {
  const reply = findReply(action as Partial<RequestAction>);
  const cannedRequest = { ...action, makeRequest: async () => reply };
  // Only undefined means no reply, so a canned null, false or 0 is still delivered.
  return next(reply === undefined ? action : cannedRequest);
};
