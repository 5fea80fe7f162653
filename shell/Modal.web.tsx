import { useEffect, useState } from 'react';
import { type ModalProps, Modal as NativeModal, StyleSheet, View } from 'react-native';

const DOUBLE_TAP_MS = 300;

export const Modal = ({ children, ...props }: ModalProps) => (
  <NativeModal {...props}>
    {children}
    <PassingShield />
  </NativeModal>
);

/** A browser draws a window at once, under the second tap of the hasty finger that opened it. */
function PassingShield() {
  const [isThere, setThere] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setThere(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isThere && <View style={StyleSheet.absoluteFill} />;
}
