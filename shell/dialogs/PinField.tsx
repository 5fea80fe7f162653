import { useState } from 'react';
import { StyleSheet, Text, TextInput } from 'react-native';

interface PinFieldProps {
  length: number;
  check(pin: string): boolean;
  answer: unknown;
  onAccepted(answer: unknown): void;
}

/** Checks the PIN as soon as its last digit is typed. */
export const PinField = ({ length, check, answer, onAccepted }: PinFieldProps) => {
  const [pin, setPin] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    const isComplete = digits.length === length;
    const isRight = isComplete && check(digits);
    setPin(isComplete && !isRight ? '' : digits);
    setIsWrong(isComplete && !isRight);
    // A field that goes while a key is still being handled makes browsers scroll the page behind it.
    if (isRight) setTimeout(() => onAccepted(answer));
  };
  return (
    <>
      <TextInput
        aria-label="PIN"
        autoFocus
        secureTextEntry
        inputMode="numeric"
        autoComplete="off"
        maxLength={length}
        value={pin}
        onChangeText={change}
        style={[styles.field, isWrong && styles.wrongField]}
      />
      <Text style={styles.hint} role="alert">
        {isWrong ? 'Wrong PIN. Please try again.' : ' '}
      </Text>
    </>
  );
};

const styles = StyleSheet.create({
  field: {
    width: 180,
    height: 52,
    marginTop: 8,
    borderWidth: 1,
    borderColor: '#98a2b3',
    borderRadius: 10,
    fontSize: 24,
    letterSpacing: 12,
    textAlign: 'center',
    color: '#101828',
  },
  wrongField: { borderColor: '#b42318' },
  hint: { fontSize: 13, lineHeight: 18, color: '#b42318' },
});
