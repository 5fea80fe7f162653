import * as authToolsActions from 'auth-tools/actions';
import {
  type Action,
  type AsyncActionNames,
  allowRebuilding,
  createQuestion,
  type RequestAction,
  type RequestDescription,
  type RequestOptions,
} from 'auth-tools/core';
import { camelCase } from '@/formatters/letterCase';
import { evaluateFacts } from '../facts/evaluateFacts';
import { decorateCachedAction } from './caching';

type RequestCreator = ((...args: never[]) => RequestAction) & AsyncActionNames;

/** By name, the requests that can be made again from one of their actions. */
export const ASYNC_ACTION_CREATORS = { ...authToolsActions, evaluateFacts } as unknown as Record<
  string,
  RequestCreator | undefined
>;

/** Like `createQuestion`; the request can also be retried, polled and cached. */
export const createAndSupportRetryAction = <Args extends unknown[], Result, Payload = Result, Meta = object>(
  name: string,
  describe: (...args: Args) => RequestDescription<Result, Payload, unknown, Meta, RequestOptions>,
) => {
  const creator = createQuestion(name, describe);
  ASYNC_ACTION_CREATORS[name] = creator as unknown as RequestCreator;
  return decorateCachedAction(creator);
};

/** A request that was dispatched, or the start, success or failure that tells of it. */
export type TracedAction = RequestAction | Action;

const metaOf = ({ meta }: TracedAction) => (meta ?? {}) as Record<string, unknown>;

export const isRetryAction = (action: TracedAction) => !!metaOf(action).retryId;
export const isPollingAction = (action: TracedAction) => !!metaOf(action).pollingId;

/**
 * Builds the request of `action` once more. Its meta stays, which reducers need, and is joined by a record of attempts:
 * the defaults, then what the action carries from an earlier attempt, then the overrides.
 */
export const rebuildRequest = <Attempt extends object>(
  action: TracedAction,
  defaults: Attempt,
  overrides: Partial<Attempt> = {},
) => {
  const { actionName, actionCreatorArgs = [] } = ('actionName' in action ? action : metaOf(action)) as {
    actionName: string;
    actionCreatorArgs?: never[];
  };
  const create = ASYNC_ACTION_CREATORS[actionName] ?? ASYNC_ACTION_CREATORS[camelCase(actionName)];
  if (!create) throw new Error(`No request is registered as "${actionName}"`);

  allowRebuilding(create.actionName);
  const request = create(...actionCreatorArgs);
  const carried = Object.fromEntries(Object.entries(metaOf(action)).filter(([key]) => key in defaults));
  return { ...request, meta: { ...request.meta, ...defaults, ...carried, ...overrides } };
};
