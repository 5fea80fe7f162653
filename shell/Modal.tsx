import { useSyncExternalStore } from 'react';
import { type ModalProps, Modal as NativeModal, StyleSheet, View } from 'react-native';
import { currentDialog, onDialogsChange } from './dialogs/dialogs';
import { PassingShield } from './PassingShield';
import { useIsCovered } from './useIsCovered';

/** A window over the app. It gives way to what covers its screen, and to what stands in for the phone's own dialogs. */
export const Modal = ({ visible = true, children, ...props }: ModalProps) => {
  const isCovered = useIsCovered();
  const hasDialog = useSyncExternalStore(onDialogsChange, currentDialog) !== undefined;
  return (
    <NativeModal visible={visible && !isCovered && !hasDialog} {...props}>
      {/*
        A view of its own: what has a `zIndex` in it would else lie above the shield. The screen under it hears of no touch,
        or a swipe here would leave that screen.
      */}
      <View style={styles.content} collapsable={false} onTouchStart={(event) => event.stopPropagation()}>
        {children}
      </View>
      <PassingShield />
    </NativeModal>
  );
};

const styles = StyleSheet.create({ content: { flex: 1 } });
