import { ApolloError } from '@apollo/client/core';
import { type Action, allowRebuilding, REQUEST_DROPPED, type RequestAction, type RequestMeta } from 'auth-tools/core';
import { delay, filter, mergeMap, of, Subject } from 'rxjs';
import { v4 as uuid } from 'uuid';
import { createNamedLogger } from '@/boot/logging';
import { HTTP_STATUS_CODES } from '@/constants/http';
import { NETWORK_STATUS } from '@/constants/network';
import { REQUEST_MAX_RETRIES, REQUEST_RETRY_INITIAL_DELAY_MS } from '@/constants/requests';
import { areServersDown } from '@/sdk/reread';
import type { AppDispatch, AppEpic, RootState } from '../state';
import { ASYNC_ACTION_CREATORS, isPollingAction, rebuildRequest, type TracedAction } from './registry';

const logger = createNamedLogger('lib/retry');

/** What the actions of a request say about its attempts. */
interface RetryRecord {
  /** Most attempts after the first. */
  retries: number;
  failures: number;
  /** Names one request across all its attempts. */
  retryId: string | null;
  shouldRetry(failure: Action): boolean;
}

type Outcome = Action<{ resp?: { statusCode?: number } } | undefined, (RequestMeta & Partial<RetryRecord>) | undefined>;

/** What the GraphQL client gives up on, it has tried often enough by itself. */
const isWorthRetrying = ({ payload }: Outcome) =>
  !areServersDown() &&
  !(payload instanceof ApolloError) &&
  payload?.resp?.statusCode !== HTTP_STATUS_CODES.UNAUTHORIZED;

/** @public */
export const RETRY_DEFAULTS: RetryRecord = {
  retries: REQUEST_MAX_RETRIES,
  failures: 0,
  retryId: null,
  shouldRetry: (failure) => isWorthRetrying(failure as Outcome),
};

const enabledOptions = new Map<string, Partial<RetryRecord>>();

/** From now on failures of this request are retried without anybody asking for it. */
export const enableRetryAction = ({ actionName }: { actionName: string }, options: Partial<RetryRecord> = {}) => {
  allowRebuilding(actionName);
  enabledOptions.set(actionName, options);
};

/** @public */
export const disableRetryAction = ({ actionName }: { actionName: string }) => {
  enabledOptions.delete(actionName);
};

for (const name of [
  'readProfile',
  'getCreditFactorHistory',
  'getTransactions',
  'getTransactionsMonthCashFlow',
  'getDailyTransactionsCashFlow',
  'getTopMerchants',
  'getCashFlowProjection',
]) {
  const creator = ASYNC_ACTION_CREATORS[name];
  if (!creator) throw new Error(`Cannot retry "${name}": there is no such request`);
  enableRetryAction(creator);
}

/** The next attempt at the request of `action`. @public */
export const retriableAction = (action: TracedAction, overrides: Partial<RetryRecord> = {}) => {
  if (isPollingAction(action)) logger.error('Trying to retry a polling action.');
  const name = 'actionName' in action ? action.actionName : (action as Outcome).meta?.actionName;
  return rebuildRequest(action, { ...RETRY_DEFAULTS, retryId: uuid(), ...enabledOptions.get(name ?? '') }, overrides);
};

const outcomes = new Subject<{ outcome: Outcome; willBeRetried: boolean }>();

/** Dispatches a request that is retried when it fails; the promise brings its final outcome. */
export const retriableDispatch = <Payload>(
  dispatch: AppDispatch,
  action: RequestAction<Payload>,
  overrides: Partial<RetryRecord> = {},
) => {
  const attempt = retriableAction(action, overrides);
  const { retryId } = attempt.meta;
  const successType = attempt.successActionCreator().type;
  const ends = [successType, attempt.failActionCreator().type, REQUEST_DROPPED];

  return new Promise<Payload>((resolve, reject) => {
    const waiting = outcomes.subscribe(({ outcome, willBeRetried }) => {
      if (outcome.meta?.retryId !== retryId || willBeRetried || !ends.includes(outcome.type)) return;
      waiting.unsubscribe();
      if (outcome.type === successType) resolve(outcome.payload as Payload);
      else reject(outcome.payload);
    });
    logger.log(`Retrying "${attempt.actionName}" if it fails`);
    dispatch(attempt);
  });
};

const mayRetry = (action: Outcome) => {
  const { meta } = action;
  if (meta?.asyncType !== 'fail') return false;
  const { retryId, failures = 0, retries = 0, shouldRetry = RETRY_DEFAULTS.shouldRetry } = meta;
  return (retryId ? failures < retries : enabledOptions.has(meta.actionName)) && shouldRetry(action);
};

/** Whether another attempt follows this failure by itself. */
export const willBeRetried = (action: Action, { appStatus }: RootState) =>
  appStatus.networkStatus !== NETWORK_STATUS.OFFLINE && mayRetry(action as Outcome);

/** Repeats failed requests after a pause that doubles with each failure. */
export const retryEpic: AppEpic = (actions, states) =>
  actions.pipe(
    filter((action) => {
      const isAttempt = willBeRetried(action, states.value);
      outcomes.next({ outcome: action as Outcome, willBeRetried: isAttempt });
      return isAttempt;
    }),
    mergeMap((action) => {
      const { failures = 0 } = (action as Outcome).meta ?? {};
      const pause = REQUEST_RETRY_INITIAL_DELAY_MS * 2 ** failures;
      return of(retriableAction(action, { failures: failures + 1 }) as unknown as Action).pipe(delay(pause));
    }),
  );
