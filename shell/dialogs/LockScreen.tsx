/*
 * Shows one open dialog as a full-screen lock with icon, title, message, PIN pad and buttons. The
 * dialog and its answer function come as props from the entry that currentDialog gives. The pad
 * and the buttons both end in that same answer, which takes the dialog off the list before it
 * passes the answer on. The screen keeps no state of its own, so it goes when the host draws the
 * next dialog or none.
 */
import { useContext, useEffect } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { WindowInsets } from '../windowInsets';
import { DialogIcon } from './DialogIcon';
import { DialogWindow } from './DialogWindow';
import type { currentDialog } from './dialogs';
import { PinPad } from './PinPad';

/** Fills the window until the member has shown who they are, or has left. */
export const LockScreen = ({ dialog, answer }: NonNullable<ReturnType<typeof currentDialog>>) => {
  // Added to the padding and not to the size, so the background still reaches the window's edges:
  // a top inset of 40 gives 64 above the content.
  const { top, bottom } = useContext(WindowInsets);
  // A field of the app keeps its focus.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <DialogWindow aria-label={dialog.title}>
      <ScrollView
        style={styles.screen}
        contentContainerStyle={[styles.content, { paddingTop: 24 + top, paddingBottom: 24 + bottom }]}
        role="alertdialog"
        aria-label={dialog.title}
      >
        {dialog.icon && <DialogIcon name={dialog.icon} />}
        <Text style={styles.title} accessibilityRole="header">
          {dialog.title}
        </Text>
        <Text style={styles.message}>{dialog.message}</Text>
        {dialog.pin && <PinPad {...dialog.pin} onAnswer={answer} />}
        <View style={styles.choices}>
          {dialog.buttons.map((button) => (
            <Pressable key={button.label} role="button" style={styles.choice} onPress={() => answer(button.answer)}>
              <Text style={styles.label}>{button.label}</Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </DialogWindow>
  );
};

/**
 * flexGrow lets short content fill the screen and sit in its middle, while longer content still
 * scrolls.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: '#eef7ff' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24 },
  title: { fontSize: 22, fontWeight: '600', textAlign: 'center', color: '#000000' },
  message: { fontSize: 15, textAlign: 'center', color: '#64666a' },
  choices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 16 },
  choice: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 20 },
  label: { fontSize: 16, fontWeight: '600', color: '#005fb9' },
});
