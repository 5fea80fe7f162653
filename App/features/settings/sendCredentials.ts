import { outcomeOf, LateReplyError, type RequestAction } from 'auth-tools/core';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { requestIdentity } from '@/store/actions/requests';
import type { RootState } from '@/store/state';

const logger = createNamedLogger('settings/sendCredentials');

/** Nobody knows yet whether the last change holds. Made again, it would be refused if it does. */
let isUncertain = false;

const rereadIdentity = async () => {
  isUncertain = true;
  await getStore().dispatch(requestIdentity());
  isUncertain = false;
};

/**
 * Changes what the member signs in with. When only the answer was lost, the change may hold all the same: then the
 * identity is read anew, and `isDone` says whether it shows the change. Answers true when it does.
 */
export const sendCredentials = async (
  request: RequestAction,
  isDone: (identity: RootState['identity']) => boolean = () => false,
) => {
  const { dispatch, getState } = getStore();
  if (isUncertain) {
    await rereadIdentity();
    if (isDone(getState().identity)) return true;
  }
  try {
    return await dispatch(request);
  } catch (failure) {
    if (outcomeOf(failure) === 'refused' || failure instanceof LateReplyError) throw failure;
    await rereadIdentity().catch((error) => logger.warn('the change stays uncertain', error));
    if (isDone(getState().identity)) return true;
    throw failure;
  }
};
