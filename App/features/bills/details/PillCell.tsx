/*
 * Draws a row with an optional icon, a title, and a pill that holds text and an optional icon of
 * its own. It keeps no state: the bill rows pass in what the pill says and what a press does. The
 * title and the pill share a line as long as both fit.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Pill } from '@/components/buttons/Pill';
import type { PressEvent } from '@/components/buttons/Touchable';
import { useWrappingRow } from '@/components/hooks';
import { QHImage, type QHImageProps } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  title: string;
  pillText: string;
  /**
   * Gets the press event as well, from which the due date row reads the impression id for its
   * tracking.
   */
  onPress: (event: PressEvent) => void;
  imageSource?: QHImageProps['source'];
  imageTintColor?: ColorValue;
  /**
   * May be left out, as it is for an unpaid bill; the tint has no effect then.
   */
  pillIconSource?: QHImageProps['source'];
  pillIconTintColor?: ColorValue;
  /**
   * Read by the automation wrapper through indexPropName and not by the row itself.
   */
  index?: number;
}

/** A row whose value is a pill. Only the pill can be pressed. */
export const PillCell = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function PillCell({
  title,
  pillText,
  onPress,
  imageSource,
  imageTintColor,
  pillIconSource,
  pillIconTintColor,
}: Props) {
  // Just the line limit is taken from the hook, since the wrapping is set in the body style.
  const { lines } = useWrappingRow();
  return (
    <View style={styles.row}>
      {imageSource && (
        <QHImage automationNodeName="Icon" source={imageSource} tintColor={imageTintColor} style={styles.icon} />
      )}
      <View style={styles.body}>
        <AppText automationNodeName="Title" numberOfLines={lines} style={styles.title}>
          {title}
        </AppText>
        <Pill onPress={onPress}>
          <View style={styles.pill}>
            {pillIconSource && (
              <QHImage
                automationNodeName="PillIcon"
                source={pillIconSource}
                tintColor={pillIconTintColor}
                style={styles.pillIcon}
              />
            )}
            <AppText automationNodeName="PillText" style={styles.pillText}>
              {pillText}
            </AppText>
          </View>
        </Pill>
      </View>
    </View>
  );
});

/**
 * The row has a minimum height and no fixed one, so it can grow when the pill wraps. The title
 * grows to fill its line, which pushes the pill to the end, and flex-end keeps the pill there on a
 * line of its own. The space beside the icon is the icon's own margin, so a row without an icon
 * has no gap at the start.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Metrics.components.cell.standardHeight,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_XXS,
  },
  icon: { width: Metrics.icons.small, height: Metrics.icons.small, marginEnd: Metrics.SPACING_MEDIUM },
  /** Where both don't fit beside each other, the pill goes under the title. */
  body: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Metrics.SPACING_XS,
  },
  title: { ...Fonts.style.body, flexGrow: 1, flexShrink: 1, color: colors['neutral-darkest'] },
  pill: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  pillIcon: { width: Metrics.icons.smaller, height: Metrics.icons.smaller },
  pillText: { ...Fonts.style.bodySmall, color: colors['neutral-darkest'] },
});
