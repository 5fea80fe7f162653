import { useContext, useSyncExternalStore } from 'react';
import { type ModalProps, Modal as NativeModal, StyleSheet, View } from 'react-native';
import { currentDialog, onDialogsChange } from './dialogs/dialogs';
import { NavigationContext } from './navigation/screenContext';
import { PassingShield } from './PassingShield';

/** A window over the app. It gives way to screens over its own, and to what stands in for the phone's own dialogs. */
export const Modal = ({ visible = true, children, ...props }: ModalProps) => {
  const isScreenCovered = useContext(NavigationContext)?.isTopmostScreen === false;
  const hasDialog = useSyncExternalStore(onDialogsChange, currentDialog) !== undefined;
  return (
    <NativeModal visible={visible && !isScreenCovered && !hasDialog} {...props}>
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
