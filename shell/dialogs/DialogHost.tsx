import { useSyncExternalStore } from 'react';
import { Dialog } from './Dialog';
import { currentDialog, onDialogsChange } from './dialogs';

/** Draws the phone's own dialogs over everything else. The app's frame renders it once. */
export const DialogHost = () => {
  const current = useSyncExternalStore(onDialogsChange, currentDialog, currentDialog);
  return current && <Dialog key={current.id} {...current} />;
};
