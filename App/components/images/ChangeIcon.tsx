/*
 * Shows an up or down arrow for a change, with a translated label for screen readers. Direction
 * and sentiment are independent: the first picks the picture and the label, the second just the
 * tint, so a rise can be red. Without a known direction nothing is drawn.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { ProfileChangeDirections, ProfileChangeSentiments } from '@/constants/credit';
import { GLOBAL_ICONS } from '@/constants/icons';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { QHImage } from './QHImage';

const { colors } = DesignTokens;

/**
 * A direction without an entry here has no arrow, and the component then draws nothing.
 */
const ARROWS = {
  [ProfileChangeDirections.UP]: GLOBAL_ICONS.upArrowGrey,
  [ProfileChangeDirections.Down]: GLOBAL_ICONS.downArrowRed,
};

/**
 * Used when the caller gives no `iconColor`. A missing sentiment counts as neutral.
 */
const TINTS = {
  [ProfileChangeSentiments.Positive]: colors['green-light'],
  [ProfileChangeSentiments.Negative]: colors.red,
  [ProfileChangeSentiments.Neutral]: colors['neutral-dark'],
};

interface Props {
  changeDirection?: ProfileChangeDirections | null;
  changeSentiment?: ProfileChangeSentiments | null;
  /** In the place of the sentiment's colour. */
  iconColor?: ColorValue;
}

/** The arrow beside a figure: it points where the figure went, in the colour of what that means for the member. */
export const ChangeIcon = configureAutomationTaxonomyNode()(function ChangeIcon({
  changeDirection,
  changeSentiment,
  iconColor,
}: Props) {
  // Null and undefined stop before the lookup and end up like a direction without an arrow: not
  // even the empty box is left.
  const arrow = changeDirection && ARROWS[changeDirection];
  if (!arrow) return null;
  return (
    <View style={styles.box}>
      <QHImage
        source={arrow}
        accessibilityLabel={t(changeDirection === ProfileChangeDirections.UP ? 'changeUp' : 'changeDown')}
        tintColor={iconColor ?? TINTS[changeSentiment ?? ProfileChangeSentiments.Neutral]}
        style={styles.arrow}
      />
    </View>
  );
});

/**
 * The arrow is smaller than its box and centred in it.
 */
const styles = StyleSheet.create({
  box: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: Metrics.icons.xs, height: Metrics.icons.xs },
});
