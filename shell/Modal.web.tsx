import { type ModalProps, Modal as NativeModal } from 'react-native';
import { PassingShield } from './PassingShield';
import { useIsCovered } from './useIsCovered';

/** A window over the app, for as long as nothing covers its screen. */
export const Modal = ({ visible = true, children, ...props }: ModalProps) => {
  const isCovered = useIsCovered();
  return (
    <NativeModal visible={visible && !isCovered} {...props}>
      {children}
      <PassingShield />
    </NativeModal>
  );
};
