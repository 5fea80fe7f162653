import { type ColorValue, StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Pill } from '@/components/buttons/Pill';
import type { PressEvent } from '@/components/buttons/Touchable';
import { QHImage, type QHImageProps } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  title: string;
  pillText: string;
  onPress: (event: PressEvent) => void;
  imageSource?: QHImageProps['source'];
  imageTintColor?: ColorValue;
  pillIconSource?: QHImageProps['source'];
  pillIconTintColor?: ColorValue;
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
  return (
    <View style={styles.row}>
      {imageSource && (
        <QHImage automationNodeName="Icon" source={imageSource} tintColor={imageTintColor} style={styles.icon} />
      )}
      <AppText automationNodeName="Title" numberOfLines={1} style={styles.title}>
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
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Metrics.components.cell.standardHeight,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
  },
  icon: { width: Metrics.icons.small, height: Metrics.icons.small, marginEnd: Metrics.SPACING_MEDIUM },
  title: { ...Fonts.style.body, flex: 1, marginEnd: Metrics.SPACING_XS, color: colors['neutral-darkest'] },
  pill: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  pillIcon: { width: Metrics.icons.smaller, height: Metrics.icons.smaller },
  pillText: { ...Fonts.style.bodySmall, color: colors['neutral-darkest'] },
});
