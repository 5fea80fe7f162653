import { type Action, REQUEST_DROPPED, type RequestAction, type RequestMeta } from 'auth-tools/core';
import { delay, filter, mergeMap, of, Subject, tap } from 'rxjs';
import { v4 as uuid } from 'uuid';
import { createNamedLogger } from '@/boot/logging';
import type { AppDispatch, AppEpic } from '../state';
import { isPollingAction, isRetryAction, rebuildRequest, type TracedAction } from './registry';

const logger = createNamedLogger('lib/polling');

/** What the actions of a polled request say about the run; times are in milliseconds. */
interface PollingRecord {
  /** Pause between a reply and the next request. */
  interval: number;
  /** No further request once the run is older than this; 0 is no limit. */
  timeout: number;
  /** Names one run across all its requests. */
  pollingId: string | null;
  initialPollTime: number | null;
  /** A failure ends the run. */
  fastFail: boolean;
  isComplete(payload: unknown): boolean;
}

type Poll = Action & { meta: RequestMeta & PollingRecord };

/** @public */
export const POLLING_DEFAULTS: PollingRecord = {
  interval: 5000,
  timeout: 300_000,
  pollingId: null,
  initialPollTime: null,
  fastFail: true,
  isComplete: () => false,
};

/** The next request of the run that `action` belongs to, or the first of a new run. @public */
export const createPollingAction = (action: TracedAction, overrides: Partial<PollingRecord> = {}) => {
  if (isRetryAction(action)) logger.error('Trying to poll a retriable action.');
  return rebuildRequest(action, { ...POLLING_DEFAULTS, pollingId: uuid(), initialPollTime: Date.now() }, overrides);
};

/** @public */
export const hasExceededTimeout = ({ meta: { timeout, initialPollTime } }: Poll) =>
  !!timeout && Date.now() - (initialPollTime ?? 0) > timeout;

const isSettledPoll = (action: Action): action is Poll =>
  isPollingAction(action) &&
  (action.type === REQUEST_DROPPED || ['success', 'fail'].includes((action as Poll).meta.asyncType));

const isComplete = ({ meta, payload }: Poll) => meta.isComplete(payload);

const isCancelled = (poll: Poll) =>
  poll.type === REQUEST_DROPPED ||
  (poll.meta.asyncType === 'fail' && poll.meta.fastFail) ||
  (!isComplete(poll) && hasExceededTimeout(poll));

const settledPolls = new Subject<Poll>();

/** Repeats a request until `isComplete` accepts a reply; the promise brings that reply. */
export const pollingDispatch = <Payload>(
  dispatch: AppDispatch,
  action: RequestAction<Payload>,
  overrides: Partial<PollingRecord> = {},
) => {
  const firstPoll = createPollingAction(action, overrides);
  const { pollingId } = firstPoll.meta;

  return new Promise<Payload>((resolve, reject) => {
    const waiting = settledPolls.pipe(filter(({ meta }) => meta.pollingId === pollingId)).subscribe((poll) => {
      const hasFailed = isCancelled(poll);
      if (!hasFailed && !isComplete(poll)) return;
      waiting.unsubscribe();
      if (hasFailed || poll.meta.asyncType === 'fail') reject(poll.payload);
      else resolve(poll.payload as Payload);
    });
    dispatch(firstPoll);
  });
};

export const pollingEpic: AppEpic = (actions) =>
  actions.pipe(
    filter(isSettledPoll),
    tap((poll) => settledPolls.next(poll)),
    filter((poll) => !isCancelled(poll) && !isComplete(poll)),
    mergeMap((poll) => of(createPollingAction(poll) as unknown as Action).pipe(delay(poll.meta.interval))),
  );
