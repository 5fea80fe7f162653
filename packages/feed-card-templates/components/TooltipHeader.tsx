/*
 * Draws a small label with an icon beside it. Given details text and a tooltip component from the
 * host, the icon belongs to the tooltip; otherwise it calls onPress, and without that only the
 * label is left. The tooltip sits inside KeepsPresses, so that a tap on it doesn't also press the
 * card.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TouchableIcon } from '@/components/buttons/TouchableIcon';
import { sentenceCase } from '@/formatters';
import { learnMore } from '@/Images/feedCards';
import { DesignTokens, Metrics } from '@/theme';
import { externalComponents } from '../externalComponents';
import { constants, fontStyles } from '../styles';
import { KeepsPresses } from './KeepsPresses';

interface Props {
  /**
   * Put into sentence case for the label, but handed to the tooltip and the icon as it came.
   */
  title: string;
  detailsText?: string | null;
  /** For the icon, when there is no tooltip to show. */
  onPress?: (() => void) | null;
}

/** The small line above a title. */
export const TooltipHeader = (props: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{sentenceCase(props.title.toLowerCase())}</Text>
    <LearnMore {...props} />
  </View>
);

function LearnMore({ title, detailsText, onPress }: Props) {
  // Read at each render and not at import, so a component that the host sets after this module has
  // loaded is still found.
  const { ToolTip } = externalComponents;
  if (detailsText && ToolTip) {
    return (
      <KeepsPresses>
        <ToolTip icon={learnMore} title={title}>
          <Text style={fontStyles.bodySmall}>{detailsText}</Text>
        </ToolTip>
      </KeepsPresses>
    );
  }
  // Also reached when there are details but the host has filled no ToolTip slot.
  if (!onPress) return null;
  return (
    <TouchableIcon
      icon={learnMore}
      iconStyle={styles.icon}
      accessibilityLabel={title}
      hitSlop={constants.DEFAULT_HIT_SLOP}
      onPress={() => onPress()}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constants.SPACING_XXS,
    marginHorizontal: constants.SPACING_LARGE,
  },
  label: { ...fontStyles.bodyXs, color: DesignTokens.colors['neutral-darker'] },
  icon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny },
});
