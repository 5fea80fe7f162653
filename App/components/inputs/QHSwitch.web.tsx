/*
 * Draws a track and a thumb, and lays a real checkbox without any look of its own over them to
 * take clicks, keys and focus. The state belongs to the owner: a change reports the opposite of
 * `value`, and the thumb moves when the new `value` comes back.
 */
import { StyleSheet, type SwitchProps, View } from 'react-native';
import { DesignTokens, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** Browsers have no switch: this is a checkbox in the clothes of one. */
export function QHSwitch({ value = false, disabled = false, onValueChange, accessibilityLabel, testID }: SwitchProps) {
  // The input comes last so that it lies above the thumb.
  return (
    <View style={[styles.track, value && styles.trackOn]}>
      <View style={styles.thumb} />
      <input
        type="checkbox"
        role="switch"
        aria-checked={value}
        aria-label={accessibilityLabel}
        data-testid={testID}
        checked={value}
        disabled={disabled}
        onChange={() => onValueChange?.(!value)}
        style={TARGET}
      />
    </View>
  );
}

/** Taller than the switch, for fingers. */
const TARGET = { position: 'absolute', inset: '-7px 0', margin: 0, borderRadius: 8, appearance: 'none' } as const;

/**
 * `alignItems` moves the thumb from one end to the other; its 26 and twice the padding of 2 fill
 * the height of 30.
 */
const styles = StyleSheet.create({
  track: {
    width: Metrics.switchWidth,
    height: 30,
    padding: 2,
    borderRadius: 15,
    alignItems: 'flex-start',
    backgroundColor: colors['neutral-light'],
  },
  trackOn: { alignItems: 'flex-end', backgroundColor: colors.green },
  thumb: {
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
});
