import { useSyncExternalStore } from 'react';
import { type ModalProps, Modal as NativeModal } from 'react-native';
import { currentDialog, onDialogsChange } from './dialogs/dialogs';
import { PassingShield } from './PassingShield';

/** A window over the app. It gives way to what stands in for the phone's own dialogs. */
export const Modal = ({ visible = true, children, ...props }: ModalProps) => {
  const isInTheWay = useSyncExternalStore(onDialogsChange, currentDialog) !== undefined;
  return (
    <NativeModal visible={visible && !isInTheWay} {...props}>
      {children}
      <PassingShield />
    </NativeModal>
  );
};
