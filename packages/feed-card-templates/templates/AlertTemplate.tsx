/*
 * Draws a pressable row with an icon chosen by category and a single text. The whole row is one
 * touch target, built on Touchable directly instead of the card container and footer used by most
 * other templates, so it sets the container test id and the pressed colour itself. A press goes to
 * the host's handler with the card's action, or with a default navigation action if the card has
 * none.
 */
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import * as icons from '@/Images/feedCards';
import { bell } from '@/Images/globalIcons';
import { DesignTokens } from '@/theme';
import { changeHexColorByAmount } from '../colorHelpers';
import { CARD_ACTION_TYPES, NAVIGATION_TARGETS } from '../constants';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyles } from '../styles';
import type { AlertTemplatePropTypes } from '../templateProps';
import { TEST_IDS } from '../testIds';

/**
 * Both the resting background and the pressed one derive from this colour, so they change
 * together.
 */
const { white } = DesignTokens.colors;
/**
 * Keeps an alert without an action pressable: the host still hears of the press, with an unknown
 * target.
 */
const DEFAULT_ACTION = { type: CARD_ACTION_TYPES.NAVIGATION, target: NAVIGATION_TARGETS.UNKNOWN };

/**
 * Keyed by the category the card's data carries. A missing category reads DEFAULT, and one that
 * isn't listed here falls back to the same bell.
 */
const ICONS = {
  DEFAULT: bell,
  IMPORTANT_NEGATIVE: icons.errorCircle,
  IMPORTANT_POSITIVE: icons.checkBadge,
  NEW_FEATURE: icons.star,
  CREDIT_SCORE: icons.creditScore,
  SPENDING: icons.dollarGrey,
  HOME: icons.forSale,
  CASH_BACK: icons.creditCards,
};

/** A notice of one line. */
export function AlertTemplate({ templateFields, handleCardAction }: AlertTemplatePropTypes) {
  // An empty title gives way to the body, not just a missing one. The payload belongs to the
  // card's own action, so it is left out when the default action stands in.
  const { title, body, alert_category, primary_action, primary_action_payload } = templateFields;
  return (
    <Touchable
      testID={TEST_IDS.cardContainer}
      activeOpacity={1}
      onPress={reportOnPress(
        handleCardAction,
        primary_action ?? DEFAULT_ACTION,
        primary_action && primary_action_payload,
      )}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <QHImage source={ICONS[alert_category ?? 'DEFAULT'] ?? bell} style={styles.icon} />
      <Text style={styles.text}>{title || body}</Text>
    </Touchable>
  );
}

/**
 * The height is a minimum, so text that wraps can make the row taller. The text's flex gives it
 * the width left over by the fixed icon.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constants.SPACING_SMALL,
    minHeight: 40,
    paddingVertical: constants.SPACING_MEDIUM,
    paddingHorizontal: constants.SPACING_LARGE,
    backgroundColor: white,
  },
  pressed: { backgroundColor: changeHexColorByAmount(white, constants.WHOLE_CARD_TOUCH_HIGHLIGHT) },
  icon: { width: 24, height: 24 },
  text: { ...fontStyles.bodySmall, flex: 1 },
});
