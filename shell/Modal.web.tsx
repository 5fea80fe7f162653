import { useContext } from 'react';
import { type ModalProps, Modal as NativeModal } from 'react-native';
import { NavigationContext } from './navigation/screenContext';
import { PassingShield } from './PassingShield';

/** A window over the app, for as long as no other screen lies over its own. */
export const Modal = ({ visible = true, children, ...props }: ModalProps) => {
  const isScreenCovered = useContext(NavigationContext)?.isTopmostScreen === false;
  return (
    <NativeModal visible={visible && !isScreenCovered} {...props}>
      {children}
      <PassingShield />
    </NativeModal>
  );
};
