import { Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DialogIcon } from './DialogIcon';
import type { currentDialog, DialogButton } from './dialogs';
import { PinField } from './PinField';

/** A question of the phone over everything else. */
export const Dialog = ({ dialog, answer }: NonNullable<ReturnType<typeof currentDialog>>) => {
  const canDismiss = dialog.dismissAnswer !== undefined;
  const dismiss = () => {
    if (canDismiss) answer(dialog.dismissAnswer);
  };
  return (
    <Modal transparent animationType="fade" onRequestClose={dismiss}>
      <View style={[styles.backdrop, dialog.isLock && styles.lock]}>
        <View style={styles.card} role="alertdialog" aria-label={dialog.title}>
          <ScrollView bounces={false}>
            <View style={styles.content}>
              {dialog.icon && <DialogIcon name={dialog.icon} />}
              <Text style={styles.title} role="heading">
                {dialog.title}
              </Text>
              {dialog.message && <Text style={styles.message}>{dialog.message}</Text>}
              {dialog.pin && <PinField {...dialog.pin} onAccepted={answer} />}
            </View>
            {dialog.buttons.map((button) => (
              <Choice key={button.label} {...button} onPress={() => answer(button.answer)} />
            ))}
          </ScrollView>
        </View>
        {canDismiss && <Pressable style={styles.outside} onPress={dismiss} accessible={false} tabIndex={-1} />}
      </View>
    </Modal>
  );
};

const Choice = ({ label, style = 'default', onPress }: DialogButton<unknown> & { onPress(): void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
    <Text style={[styles.label, styles[style]]}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: '#10182866' },
  lock: { backgroundColor: '#eef1f5' },
  /** Last in the page, so that the keyboard begins in the card, and yet under it. */
  outside: { position: 'absolute', inset: 0, zIndex: -1 },
  card: {
    width: '100%',
    maxWidth: 300,
    maxHeight: '100%',
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: '#ffffff',
    boxShadow: '0 12px 40px #10182833',
  },
  content: { alignItems: 'center', gap: 8, paddingHorizontal: 20, paddingVertical: 24 },
  title: { fontSize: 17, fontWeight: '600', lineHeight: 22, textAlign: 'center', color: '#101828' },
  message: { maxWidth: '100%', fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#475467' },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d0d5dd',
  },
  pressed: { backgroundColor: '#f2f4f7' },
  label: { maxWidth: '100%', fontSize: 16, lineHeight: 22, textAlign: 'center' },
  default: { fontWeight: '600', color: '#175cd3' },
  cancel: { color: '#344054' },
  destructive: { fontWeight: '600', color: '#b42318' },
});
