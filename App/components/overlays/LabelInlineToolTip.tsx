/*
 * Wraps ToolTip with spacing for use beside a label, and turns theme names for colour and size
 * into an icon style.
 */
import { StyleSheet, View } from 'react-native';
import { type ColorToken, DesignTokens, Fonts, Metrics } from '@/theme';
import { AppText } from '../text/AppText';
import { ToolTip } from './ToolTip';
import type { TooltipOptions } from './useTooltip';

const { colors } = DesignTokens;

interface Props extends Pick<TooltipOptions, 'type'> {
  tooltipText: string;
  title?: string;
  /**
   * A token name, looked up in the theme's colors and applied as a tint; a raw colour value won't
   * do.
   */
  iconColor?: ColorToken;
  iconSize?: keyof typeof Metrics.icons;
  testID?: string;
}

/** An information icon for the end of a label. */
export function LabelInlineToolTip({ type, tooltipText, title, iconColor, iconSize, testID }: Props) {
  // Stays undefined without iconSize, and then no width or height is passed on. Otherwise the one
  // number serves for both, which keeps the icon square.
  const size = iconSize && Metrics.icons[iconSize];
  return (
    <View style={styles.container}>
      <ToolTip
        type={type}
        testID={testID}
        title={title}
        iconStyle={[iconColor && { tintColor: colors[iconColor] }, size !== undefined && { width: size, height: size }]}
      >
        <AppText automationNodeName="TooltipText" style={styles.text}>
          {tooltipText}
        </AppText>
      </ToolTip>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingStart: Metrics.SPACING_XXS },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
});
