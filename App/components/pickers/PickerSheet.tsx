import { type ReactNode, useContext, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal } from 'shell/Modal';
import { WindowInsets } from 'shell/windowInsets';
import { DesignTokens } from '@/theme';
import { useReducedMotion } from '../hooks';
import { Backdrop } from '../overlays/Backdrop';
import { DoneButtonBar } from './DoneButtonBar';

/** Closes the sheet, and answers what comes next. */
type Leave = () => (() => void) | undefined;

interface Props {
  /** Wheels. */
  children: ReactNode;
  /** What is to be picked. */
  label?: string;
  isOpen: boolean;
  /** The member pressed beside the sheet, or the Escape key of a browser. */
  onClose: () => void;
  /** Comes before it when that wasn't a press. */
  onRequestClose?: () => void;
  onDone: Leave;
  /** An arrow shows only when it leads somewhere. */
  onNext?: Leave;
  onPrevious?: Leave;
}

/** Holds a picker where the keyboard would be. */
export function PickerSheet({ children, label, isOpen, onClose, onRequestClose, onDone, onNext, onPrevious }: Props) {
  const next = useRef<() => void>(undefined);
  const isMotionReduced = useReducedMotion();
  const toLeave = (leave: Leave) => () => {
    next.current = leave();
  };
  return (
    <Modal
      transparent
      visible={isOpen}
      accessibilityLabel={label}
      animationType={isMotionReduced ? 'none' : 'slide'}
      // While the sheet is there, no field can have the focus.
      onDismiss={() => {
        next.current?.();
        next.current = undefined;
      }}
      onRequestClose={() => {
        onRequestClose?.();
        onClose();
      }}
    >
      {/* From the bottom up, so that the keyboard's focus begins in the wheel. */}
      <View style={styles.window}>
        <View style={[styles.wheels, { paddingBottom: useContext(WindowInsets).bottom }]}>{children}</View>
        <DoneButtonBar
          onDone={toLeave(onDone)}
          onNext={onNext && toLeave(onNext)}
          onPrevious={onPrevious && toLeave(onPrevious)}
        />
        <Backdrop style={styles.clear} onPress={onClose} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, flexDirection: 'column-reverse' },
  wheels: {
    flexDirection: 'row',
    backgroundColor: DesignTokens.colors['neutral-lightest'],
  },
  clear: { flex: 1 },
});
