import { useEffect, useState } from 'react';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useLastKnown } from '../hooks';
import { useSave } from './useSave';

interface Deletion {
  /** `deleteOnce` bears being sent again. */
  send: () => Promise<unknown>;
  /** What the member reads of a failure, unless the request has told them already. */
  explain?: () => string;
}

/**
 * For a screen about one thing, which the member may delete: then the screen leaves. The app forgets the thing before
 * that, so it is to be drawn as it was. Also after a try that seems to have failed, it may turn out to be gone.
 */
export const useDeletion = <Thing>(thing: Thing, deletion: Deletion) => {
  const leave = useLeaveScreen();
  const lastKnown = useLastKnown(thing);
  const [hasTried, setTried] = useState(false);
  const [isDeleted, setDeleted] = useState(false);
  const [remove, isSending] = useSave({
    ...deletion,
    canLeave: true,
    send: () => {
      setTried(true);
      return deletion.send();
    },
    onSaved: () => setDeleted(true),
  });

  const isGone = isDeleted || (hasTried && !isSending && !thing);
  useEffect(() => {
    if (isGone) leave();
  }, [isGone, leave]);
  return { thing: hasTried ? lastKnown : thing, remove, isRemoving: isSending || isGone };
};
