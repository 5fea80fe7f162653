import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal } from 'shell/Modal';
import { WindowInsets } from 'shell/windowInsets';
import { DesignTokens, Metrics } from '@/theme';
import { useReducedMotion } from '../hooks';
import { Backdrop } from '../overlays/Backdrop';

interface Props {
  children: ReactNode;
  /** What is to be picked. */
  label?: string;
  isOpen: boolean;
  /** The member pressed beside the dialog, or the phone's back button. */
  onClose: () => void;
}

/** Holds a picker on Android. */
export function PickerDialog({ children, label, isOpen, onClose }: Props) {
  const isMotionReduced = useReducedMotion();
  const { bottom } = useContext(WindowInsets);
  return (
    <Modal
      accessibilityLabel={label}
      transparent
      visible={isOpen}
      animationType={isMotionReduced ? 'none' : 'fade'}
      onRequestClose={onClose}
    >
      <View style={[styles.window, { paddingVertical: Metrics.SPACING_XXXL + bottom }]}>
        <View style={styles.card}>{children}</View>
        {/* After the card, so that the keyboard's focus begins there. */}
        <Backdrop onPress={onClose} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', paddingHorizontal: Metrics.SPACING_XXXL },
  card: {
    zIndex: 1,
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: DesignTokens.colors.white,
  },
});
