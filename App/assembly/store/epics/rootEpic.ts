import { combineEpics } from 'redux-observable';
import { catchError } from 'rxjs';
import { createNamedLogger } from '@/boot/logging';
import { TapirClient } from '@/devtools/debugClient';
import { pollingEpic } from '@/store/requests/polling';
import { retryEpic } from '@/store/requests/retry';
import type { AppEpic } from '@/store/state';
import { encryptionEpic } from './encryption';

const logger = createNamedLogger('store/epics');

export const rootEpic: AppEpic = (...streams) =>
  combineEpics(
    pollingEpic,
    retryEpic,
    encryptionEpic,
    TapirClient.redux.createEpic(),
  )(...streams).pipe(
    // One action that an epic can't bear must not end all of them.
    catchError((error, epics) => {
      logger.error('An epic failed', error);
      return epics;
    }),
  );
