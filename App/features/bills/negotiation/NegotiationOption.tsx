/*
 * Draws a card that can be pressed as a whole, with a title and two facts: the time involved and
 * the fee. A tooltip explaining the fee can be laid over it. The card is purely driven by its
 * props, and the texts for time and fee arrive already formatted.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { Ionicons } from '@/components/images/Ionicons';
import { LabelInlineToolTip } from '@/components/overlays/LabelInlineToolTip';
import type { TooltipOptions } from '@/components/overlays/useTooltip';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  title: string;
  timeInvolved: string;
  estimatedFee: string;
  /**
   * Without it, or with an empty text, no tooltip is drawn and tooltipType has no effect.
   */
  estimatedFeeTooltip?: string;
  tooltipType?: TooltipOptions['type'];
  /**
   * Comes after the card's own style, so its values win where both set the same one.
   */
  customStyles?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** One way to lower a bill, with what it takes. */
export function NegotiationOption({
  title,
  timeInvolved,
  estimatedFee,
  estimatedFeeTooltip,
  tooltipType,
  customStyles,
  onPress,
}: Props) {
  return (
    <View style={[styles.card, customStyles]}>
      <HighlightTouchable onPress={() => onPress()} style={styles.content}>
        <View style={styles.row}>
          <AppText style={styles.title}>{title}</AppText>
          <Ionicons name="chevron-forward" size={Metrics.icons.small} color={colors['neutral-light']} />
        </View>
        <Fact label={t('billsharkTimeInvolved')} value={timeInvolved} />
        <Fact label={t('billsharkCalcFee')} value={estimatedFee} />
      </HighlightTouchable>
      {/* On the card, not in it: screen readers can't reach a button inside another. */}
      {estimatedFeeTooltip ? (
        <View style={styles.tooltip}>
          <LabelInlineToolTip type={tooltipType} title={t('billsharkCalcFee')} tooltipText={estimatedFeeTooltip} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The second style adds an end margin to the shared row, which keeps the value clear of the corner
 * where the tooltip lies.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={[styles.row, styles.fact]}>
    <AppText style={styles.label}>{label}</AppText>
    <AppText style={styles.value}>{value}</AppText>
  </View>
);

/**
 * The tooltip is placed against the card, not the row it belongs to. Its bottom offset equals the
 * content's padding and its height is one line of the facts' text, so it lines up with the last
 * row. The fee must therefore stay the last fact, and a change to the padding or the text style
 * has to be made in both places.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Metrics.SPACING_MEDIUM,
    borderWidth: Metrics.standardBorderWidth,
    borderColor: colors['neutral-lighter'],
  },
  content: { gap: Metrics.SPACING_XXS, padding: Metrics.SPACING_MEDIUM },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  fact: { marginEnd: Metrics.SPACING_XXL },
  title: { ...Fonts.style.titleSmall, flex: 1, color: colors.blue },
  label: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  value: { ...Fonts.style.bodySmall, color: colors['neutral-darkest'] },
  tooltip: {
    position: 'absolute',
    right: Metrics.SPACING_MEDIUM,
    bottom: Metrics.SPACING_MEDIUM,
    height: Fonts.style.bodySmall.lineHeight,
    justifyContent: 'center',
  },
});
