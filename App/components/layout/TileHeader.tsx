/*
 * Draws a title row with an optional arrow and, beneath it, a line reserved for the subtitle. It
 * handles no presses itself: Tile wraps it in a touchable when the tile has an onPress, and sets
 * isTappable to match.
 */
import { StyleSheet, View } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getLegacyAutomationLabelProps } from '../automation';
import { Ionicons } from '../images/Ionicons';
import { AppText } from '../text/AppText';

const { colors } = DesignTokens;

/**
 * Tile extends these props and passes them on, so an isTappable given to a Tile overrides the
 * value derived from its onPress.
 */
export interface TileHeaderProps {
  title: string;
  subtitle?: string;
  /** Shows an arrow. */
  isTappable?: boolean;
}

/** The title of a tile. The line of the subtitle is there without one too, so that tiles line up. */
export const TileHeader = ({ title, subtitle, isTappable = true }: TileHeaderProps) => (
  <View {...getLegacyAutomationLabelProps('header')} style={styles.header}>
    <View style={styles.row}>
      <AppText automationNodeName="TitleText" style={styles.title}>
        {title}
      </AppText>
      {isTappable && (
        <Ionicons
          name="chevron-forward"
          automationNodeName="ArrowIcon"
          size={Metrics.icons.small}
          color={colors['neutral-light']}
        />
      )}
    </View>
    <View style={styles.subtitleLine}>
      {subtitle ? (
        <AppText automationNodeName="SubtitleText" style={styles.subtitle}>
          {subtitle}
        </AppText>
      ) : null}
    </View>
  </View>
);

/**
 * The title's flex of 1 pushes the arrow to the far end of the row. The subtitle line has a
 * minimum height of one bodySmall line, not a fixed one, so a longer subtitle can still wrap and
 * grow.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: Metrics.SPACING_MEDIUM },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { ...Fonts.style.titleSmall, flex: 1, color: colors['neutral-darkest'] },
  subtitleLine: { minHeight: Fonts.style.bodySmall.lineHeight },
  subtitle: { ...Fonts.style.bodySmall, marginBottom: Metrics.SPACING_XS, color: colors['neutral-darker'] },
});
