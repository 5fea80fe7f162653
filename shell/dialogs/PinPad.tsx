/*
 * Draws a row of dots, a PIN field and a pad of keys over one shared state. The field lies unseen
 * over the dots and takes the focus, and its inputMode keeps the phone's own keyboard away. Typing
 * and key presses both go through change, which decides whether to wait, to show a problem or to
 * answer. The dots follow from the length of the PIN, so the digits themselves are never drawn.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import type { Dialog } from './dialogs';

/**
 * The pad takes the dialog's pin settings as they are, so the lock can spread them into it.
 */
type Props = NonNullable<Dialog<unknown>['pin']> & { onAnswer(answer: unknown): void };

/** Takes the PIN from its keys or from a keyboard, and checks it as soon as the last digit is there. */
export const PinPad = ({ length, check, onAnswer }: Props) => {
  const [pin, setPin] = useState('');
  // Without a problem a space is shown, which keeps the line's height, so the keys don't jump.
  const [problem, setProblem] = useState<string>();

  // Takes the whole new PIN, not just the added digit: with "12" entered, the key 3 passes "123"
  // and Delete passes "1".
  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    // An incomplete PIN gets an empty verdict, so the first digit after a wrong PIN also clears
    // the message.
    const verdict = digits.length === length ? check(digits) : {};
    // A refused PIN is emptied, so the next try starts at the first dot.
    setPin(verdict.problem ? '' : digits);
    setProblem(verdict.problem);
    // A field that goes while a key is still being handled makes browsers scroll the page behind it.
    if (verdict.answer) setTimeout(() => onAnswer(verdict.answer));
  };
  return (
    <>
      <View style={styles.dots}>
        {[...Array(length).keys()].map((place) => (
          <View key={place} style={[styles.dot, place < pin.length && styles.filled]} />
        ))}
        <TextInput
          aria-label="PIN"
          autoFocus
          secureTextEntry
          inputMode="none"
          autoComplete="off"
          maxLength={length}
          value={pin}
          onChangeText={change}
          style={styles.field}
        />
      </View>
      <Text style={styles.problem} role="alert">
        {problem ?? ' '}
      </Text>
      <View style={styles.keys}>
        {[...'1234567890'].map((digit) => (
          <Key key={digit} label={digit} onPress={() => change(pin + digit)} />
        ))}
        <Key label="Delete" isQuiet onPress={() => change(pin.slice(0, -1))} />
      </View>
    </>
  );
};

const Key = ({ label, isQuiet, onPress }: { label: string; isQuiet?: boolean; onPress(): void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.key, !isQuiet && styles.raised, pressed && styles.pressed]}
  >
    <Text style={!isQuiet && styles.digit}>{label}</Text>
  </Pressable>
);

/**
 * Three keys and two gaps make a row of 256. The fourth row has only 0 and Delete, and flex-end
 * moves them right: 0 comes under 8, Delete under 9.
 */
const KEY_SIZE = 72;
const KEY_GAP = 20;

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: 20, padding: 16 },
  dot: { width: 14, height: 14, borderWidth: 1.5, borderColor: '#005fb9', borderRadius: 7 },
  filled: { backgroundColor: '#005fb9' },
  field: { ...StyleSheet.absoluteFill, opacity: 0 },
  problem: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#b40000' },
  keys: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: KEY_GAP,
    width: 3 * KEY_SIZE + 2 * KEY_GAP,
    marginTop: 8,
  },
  key: {
    width: KEY_SIZE,
    height: KEY_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: KEY_SIZE / 2,
  },
  raised: { backgroundColor: '#ffffff' },
  pressed: { backgroundColor: '#d3e8fc' },
  digit: { fontSize: 30 },
});
