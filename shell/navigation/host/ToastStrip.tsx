/*
 * Shows the toast that shownToast picks from the navigation state, as a card in a pile above the
 * bottom inset and any visible tab bar. The card announces its text, runs a clock and removes
 * itself through dismissToasts, by time or by a press. When a card is taken down earlier, its
 * cleanup adds up in seenFor how long it was on view, which decides whether it stays in the queue.
 */
import { useEffect, useMemo } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { announce } from 'shell/announce';
import { PassingShield } from 'shell/PassingShield';
import { attempt } from '../events';
import { isTabBarVisible, shownToast } from '../model';
import { dismissToasts, useNavigationPicture } from '../store';
import type { DismissType, QueuedToast } from '../types';
import { regularFont, strongFont } from './fonts';
import { Cross } from './Icon';
import { Pile } from './Pile';
import { TAB_BAR_HEIGHT } from './TabBar';

/**
 * There is no entry for 'indefinite', so the clock's effect returns before it looks here.
 */
const MILLISECONDS = { short: 4000, long: 8000 };
/** Then it has been read, and doesn't come back when a more urgent one has taken its place. */
const READING_MS = 1000;
export const TOAST_MARGIN = 12;
/** Of the message. When larger text leaves less, the buttons go under it. */
const LEAST_WIDTH = 100;
/** How long those have been seen whose place was taken. */
const seenFor = new WeakMap<QueuedToast, number>();

/** The message strip above the tab bar: one toast at a time. */
export function ToastStrip({ onHeightChange }: { onHeightChange: (height: number) => void }) {
  const toast = useNavigationPicture(({ state }) => shownToast(state));
  // With an inset of 34 and a bar of 49 the toast sits 34 + 49 + 12 = 95 from the bottom, and 46
  // once the bar is gone.
  const isOverTabBar = useNavigationPicture(({ state }) => isTabBarVisible(state));
  const insets = useSafeAreaInsets();
  // The messageId tells the pile whether this is another toast. No toast gives an empty list.
  const items = useMemo(() => (toast ? [{ id: toast.messageId, toast }] : []), [toast]);

  return (
    <Pile items={items} motion="peek">
      {(item) => (
        <View
          style={[styles.place, { bottom: insets.bottom + (isOverTabBar ? TAB_BAR_HEIGHT : 0) + TOAST_MARGIN }]}
          pointerEvents="box-none"
          onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}
        >
          <ToastCard toast={item.toast} />
        </View>
      )}
    </Pile>
  );
}

function ToastCard({ toast }: { toast: QueuedToast }) {
  const { messageText, buttonText, duration = 'short', dismissible = true } = toast;
  // The message's least width grows with the text: at a scale of 1.5 it is 150.
  const { fontScale } = useWindowDimensions();
  // Compares the object, not its messageId: enqueueToast makes a new object each time, so a later
  // toast with the same id doesn't match.
  const leave = (dismissType: DismissType) => {
    dismissToasts((queued) => queued === toast, dismissType).catch(console.error);
  };

  useEffect(() => announce(messageText), [messageText]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the clock starts once, when the toast shows
  useEffect(() => {
    // Leaves no cleanup either, so an indefinite toast is never counted as read and can come back
    // after a more urgent one.
    if (duration === 'indefinite') return;
    const shownAt = performance.now();
    // A toast that comes back gets its full time again: a short one displaced after 600 ms has
    // another 4000 ms.
    const timer = setTimeout(() => leave('normal'), MILLISECONDS[duration]);
    return () => {
      clearTimeout(timer);
      // Adds up over several showings. After 600 ms the toast stays queued; 500 ms more make 1100,
      // and it leaves. The keyboard or a modal can take the card down as well, not just another
      // toast.
      const seen = (seenFor.get(toast) ?? 0) + performance.now() - shownAt;
      seenFor.set(toast, seen);
      if (seen >= READING_MS) leave('normal');
    };
  }, []);

  return (
    <View style={styles.card} accessibilityRole="alert" accessibilityLiveRegion="polite">
      <Text style={[styles.text, { minWidth: fontScale * LEAST_WIDTH }, regularFont()]}>{messageText}</Text>
      {buttonText && (
        <Pressable
          accessibilityRole="button"
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          onPress={() => {
            // The handler is started before the toast is dismissed. Without one, the button still
            // dismisses it.
            if (toast.onButtonPressed) attempt(toast.onButtonPressed);
            leave('button');
          }}
        >
          <Text style={[styles.buttonText, strongFont()]}>{buttonText}</Text>
        </Pressable>
      )}
      {dismissible && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Dismiss"
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          onPress={() => leave('normal')}
        >
          <Cross size={24} color="#c9ccd1" />
        </Pressable>
      )}
      <PassingShield />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: TOAST_MARGIN, right: TOAST_MARGIN },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: 52,
    paddingLeft: 16,
    paddingRight: 4,
    borderRadius: 8,
    backgroundColor: '#24272b',
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.25)',
  },
  text: { flex: 1, paddingVertical: 14, fontSize: 15, lineHeight: 20, color: 'white' },
  button: { minWidth: 44, minHeight: 44, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 15, color: '#81d6b8' },
  pressed: { opacity: 0.6 },
});
