/*
 * Sets an icon beside a label that can carry a tooltip. Callers restyle the row, the label and the
 * tooltip's icon separately, and their styles come after the built-in ones, so they win where both
 * set the same property.
 */
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { ProductAnnotation } from '../../offers/offerShapes';

const { colors } = DesignTokens;

/**
 * Everything about the note itself comes from ProductAnnotation; only the looks are added here.
 * That lets a caller spread an annotation straight into the props, as the header does.
 */
interface Props extends ProductAnnotation {
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  tooltipStyle?: StyleProp<ImageStyle>;
}

/** A note about an offer, after an icon. */
export const AnnotationView = ({ icon, label, tooltip, style, labelStyle, tooltipStyle }: Props) => (
  <View style={[styles.row, style]}>
    <MaterialIcons name={icon} size={Metrics.icons.tiny} color={colors['neutral-light']} />
    <View style={styles.note}>
      <TextWithInlineTooltip
        automationNodeName="LabelText"
        type={TOOLTIP_TYPES.MARKETPLACE_ANNOTATION}
        text={label}
        textStyle={[styles.label, labelStyle]}
        inlineImageStyle={tooltipStyle}
        tooltipTitle={tooltip?.title}
        tooltipText={tooltip?.text}
        tooltipAutoSentenceCase={false}
      />
    </View>
  </View>
);

/**
 * The icon stays level with the top of a label that wraps, and the label takes the remaining
 * width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Metrics.SPACING_XS },
  note: { flex: 1 },
  label: { ...Fonts.style.legal, color: colors['neutral-darker'] },
});
