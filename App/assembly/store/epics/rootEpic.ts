/*
 * Joins the polling, retry, encryption and tapir epics into one stream that logs an error and
 * carries on.
 */
import { combineEpics } from 'redux-observable';
import { catchError } from 'rxjs';
import { createNamedLogger } from '@/boot/logging';
import * as tapir from '@/devtools/tapir/redux';
import { pollingEpic } from '@/store/requestPolicies/polling';
import { retryEpic } from '@/store/requestPolicies/retry';
import type { AppEpic } from '@/store/state';
import { encryptionEpic } from './encryption';

const logger = createNamedLogger('store/epics');

export const rootEpic: AppEpic = (...streams) =>
  combineEpics(
    pollingEpic,
    retryEpic,
    encryptionEpic,
    tapir.createEpic(),
  )(...streams).pipe(
    // One action that an epic can't bear must not end all of them.
    catchError((error, epics) => {
      logger.error('An epic failed', error);
      // `epics` is the stream that failed; returning it subscribes to the four again, without
      // calling the epics anew.
      return epics;
    }),
  );
