import type { OptimisticActionCreator } from 'auth-tools/core';
import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '../state';

/** What the offline queue still has to bring to the server of one kind of change. A screen takes it for done. */
export const useQueued = <Effect>(creator: OptimisticActionCreator<never[], unknown, Effect>) =>
  useSelector(
    ({ offline }: RootState) =>
      offline.outbox.flatMap((action) =>
        action?.type === creator.getType() ? [action.meta.offline.effect as Effect] : [],
      ),
    shallowEqual,
  );
