import { type ModalProps, Modal as NativeModal } from 'react-native';
import { PassingShield } from './PassingShield';

export const Modal = ({ children, ...props }: ModalProps) => (
  <NativeModal {...props}>
    {children}
    <PassingShield />
  </NativeModal>
);
