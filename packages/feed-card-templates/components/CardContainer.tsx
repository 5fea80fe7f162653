/*
 * Draws the white, rounded frame of a card and wraps the children in a touchable only when there
 * is an onPress. The test id sits on the touchable if there is one and on the frame otherwise, so
 * a single element carries it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DesignTokens } from '@/theme';
import { constants } from '../styles';
import { TEST_IDS } from '../testIds';

/** A card that takes a tap anywhere. Keyboards and screen readers reach the same action by the button in it. */
export const CardContainer = ({ children, onPress }: { children: ReactNode; onPress?: (() => void) | null }) => (
  <View style={styles.card} testID={onPress ? undefined : TEST_IDS.cardContainer}>
    {onPress ? (
      <Touchable
        testID={TEST_IDS.cardContainer}
        accessible={false}
        accessibilityRole={undefined}
        focusable={false}
        activeOpacity={constants.WHOLE_CARD_TOUCH_OPACITY}
        unstable_pressDelay={constants.CARD_TOUCH_DELAY_MS}
        onPress={() => onPress()}
      >
        {children}
      </Touchable>
    ) : (
      children
    )}
  </View>
);

/**
 * Hiding the overflow clips children that reach the edge, such as a picture, to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: constants.DEFAULT_BORDER_RADIUS,
    backgroundColor: DesignTokens.colors.white,
  },
});
