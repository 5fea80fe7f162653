/*
 * Draws a right-aligned text button under a top border, for closing what sits above it. It holds
 * no state and leaves the closing to onDone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NoFeedbackTouchable } from '@/components/buttons/NoFeedbackTouchable';
import { DesignTokens } from '@/theme';
import { constants, fontStyles } from '../styles';

const { colors } = DesignTokens;

/**
 * The arrow around onDone drops the press event, so a handler with optional parameters doesn't
 * receive it by mistake. The hit slop widens the touch area beyond the small label.
 */
export const DoneButtonBar = ({ onDone, dismissButtonText }: { onDone: () => void; dismissButtonText: string }) => (
  <View style={styles.bar}>
    <NoFeedbackTouchable hitSlop={constants.DEFAULT_HIT_SLOP} onPress={() => onDone()}>
      <Text style={styles.label}>{dismissButtonText}</Text>
    </NoFeedbackTouchable>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-end',
    padding: constants.SPACING_SMALL,
    borderTopWidth: constants.DEFAULT_BORDER_WIDTH,
    borderColor: colors['neutral-lighter'],
  },
  label: { ...fontStyles.doneBarButton, color: colors.blue },
});
