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
    borderColor: '#005fb9',
    borderRadius: 8,
    // The border shows the focus; a browser would put a frame around it.
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: 24,
    letterSpacing: 12,
    // The last digit has its space behind it, too.
    paddingLeft: 12,
    textAlign: 'center',
    color: '#000000',
  },
  wrongField: { borderColor: '#b40000' },
  hint: { fontSize: 13, lineHeight: 18, color: '#b40000' },
});
