import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { Backdrop } from './Backdrop';
import { DoneButtonBar, type DoneButtonBarProps } from './DoneButtonBar';
import { useReducedMotion } from './hooks';
import { DesignTokens } from './theme';

interface Props extends DoneButtonBarProps {
  /** Wheels. */
  children: ReactNode;
  isOpen: boolean;
  /** The member pressed beside the sheet, or the Escape key of a browser. */
  onClose: () => void;
  /** Comes before it when that wasn't a press. */
  onRequestClose?: () => void;
}

/** Holds a picker where the keyboard would be. */
export function PickerSheet({ children, isOpen, onClose, onRequestClose, ...bar }: Props) {
  const isMotionReduced = useReducedMotion();
  return (
    <Modal
      transparent
      visible={isOpen}
      animationType={isMotionReduced ? 'none' : 'slide'}
      onRequestClose={() => {
        onRequestClose?.();
        onClose();
      }}
    >
      {/* From the bottom up, so that the keyboard's focus begins in the wheel. */}
      <View style={styles.window}>
        <View style={styles.wheels}>{children}</View>
        <DoneButtonBar {...bar} />
        <Backdrop style={styles.clear} onPress={onClose} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, flexDirection: 'column-reverse' },
  wheels: { flexDirection: 'row', backgroundColor: DesignTokens.colors['neutral-lightest'] },
  clear: { flex: 1 },
});
