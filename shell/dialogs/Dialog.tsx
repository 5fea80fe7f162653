/*
 * Draws one dialog as a card over a dimmed backdrop and hands the chosen answer to `answer`. Each
 * button brings its own answer. A request to close the window and a tap beside the card both go
 * through `dismiss`, which does nothing unless the dialog has an answer for it. This component
 * keeps no state: whoever renders it decides when the dialog goes.
 */
import { useContext } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { WindowInsets } from '../windowInsets';
import { DialogIcon } from './DialogIcon';
import { DialogWindow } from './DialogWindow';
import type { currentDialog, DialogButton } from './dialogs';

/** A question of the phone over everything else. */
export const Dialog = ({ dialog, answer }: NonNullable<ReturnType<typeof currentDialog>>) => {
  // Added to the 24 around the card, so that it keeps clear of the screen's edges: an inset of 47
  // makes 71.
  const { top, bottom } = useContext(WindowInsets);
  // Only undefined rules dismissal out; null or false would be answers like others.
  const canDismiss = dialog.dismissAnswer !== undefined;
  const dismiss = () => {
    if (canDismiss) answer(dialog.dismissAnswer);
  };
  return (
    <DialogWindow transparent animationType="fade" onRequestClose={dismiss} aria-label={dialog.title}>
      {/* A view of its own on phones, too: what lies outside would lie under it otherwise. */}
      <View style={[styles.backdrop, { paddingTop: 24 + top, paddingBottom: 24 + bottom }]} collapsable={false}>
        <View style={styles.card} role="alertdialog" aria-label={dialog.title}>
          <ScrollView bounces={false}>
            <View style={styles.content}>
              {dialog.icon && <DialogIcon name={dialog.icon} />}
              <Text style={styles.title} accessibilityRole="header">
                {dialog.title}
              </Text>
              {dialog.message && <Text style={styles.message}>{dialog.message}</Text>}
            </View>
            {dialog.buttons.map((button) => (
              <Choice key={button.label} {...button} onPress={() => answer(button.answer)} />
            ))}
          </ScrollView>
        </View>
        {canDismiss && <Pressable style={styles.outside} onPress={dismiss} accessible={false} tabIndex={-1} />}
      </View>
    </DialogWindow>
  );
};

/**
 * `style` is looked up by name in the styles below, so a new kind of button needs an entry of the
 * same name there. The label is also the button's key in the list, so two buttons of one dialog
 * must not share it.
 */
const Choice = ({ label, style = 'default', onPress }: DialogButton<unknown> & { onPress(): void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
    <Text style={[styles.label, styles[style]]}>{label}</Text>
  </Pressable>
);

/**
 * The card grows no higher than the space inside the backdrop's padding. A longer message scrolls
 * in it together with the buttons, which therefore stay within reach.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.47)',
  },
  /** Last in the page, so that the keyboard begins in the card, and yet under it. */
  outside: { position: 'absolute', inset: 0, zIndex: -1 },
  card: {
    width: '100%',
    maxWidth: 300,
    maxHeight: '100%',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: '#ffffff',
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.25)',
  },
  content: { alignItems: 'center', gap: 8, paddingHorizontal: 20, paddingVertical: 24 },
  title: { fontSize: 17, fontWeight: '600', lineHeight: 22, textAlign: 'center', color: '#000000' },
  message: { maxWidth: '100%', fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#64666a' },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d8d9da',
    // The card cuts off what lies outside.
    outlineOffset: -3,
  },
  pressed: { backgroundColor: '#f7f7f7' },
  label: { maxWidth: '100%', fontSize: 16, lineHeight: 22, textAlign: 'center' },
  default: { fontWeight: '600', color: '#005fb9' },
  cancel: { color: '#64666a' },
  destructive: { fontWeight: '600', color: '#b40000' },
});
