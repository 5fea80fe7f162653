import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { HIDDEN, INERT } from '../hidden';
import { Dialog } from './Dialog';
import { currentDialog, onDialogsChange } from './dialogs';
import { LockScreen } from './LockScreen';

/** Draws the phone's own dialogs over the app, of which a lock leaves nothing to see or hear. */
export const DialogHost = ({ children }: { children?: ReactNode }) => {
  const current = useSyncExternalStore(onDialogsChange, currentDialog, currentDialog);
  const isLocked = !!current?.dialog.isLock;
  const Question = isLocked ? LockScreen : Dialog;
  return (
    <>
      <View style={[styles.app, isLocked && HIDDEN]} {...(isLocked && INERT)}>
        {children}
      </View>
      {current && <Question key={current.id} {...current} />}
    </>
  );
};

const styles = StyleSheet.create({ app: { flex: 1 } });
