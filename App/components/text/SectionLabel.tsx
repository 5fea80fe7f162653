/*
 * Puts a small-caps heading in a row, with an information tooltip beside it when there is text for
 * one. The header role sits on the label alone, so the tooltip stays outside the heading.
 * `sectionIndex` isn't read by the component itself: the wrapper is told its name through
 * `indexPropName`.
 */
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { LabelInlineToolTip } from '../overlays/LabelInlineToolTip';
import type { TooltipOptions } from '../overlays/useTooltip';
import { SmallCapsText } from './SmallCapsText';

interface Props {
  label: string;
  tooltipType?: TooltipOptions['type'];
  tooltipTitle?: string;
  /** Without it there is no tooltip. */
  tooltipText?: string;
  /** The place among its siblings, by which UI tests find it. */
  sectionIndex?: number;
}

/** The heading over a section of a list. */
export const SectionLabel = configureAutomationTaxonomyNode({ indexPropName: 'sectionIndex' })(function SectionLabel({
  label,
  tooltipType,
  tooltipTitle,
  tooltipText,
}: Props) {
  // An empty `tooltipText` counts as none, and then its `View` is left out together with its
  // margin.
  return (
    <View style={styles.row}>
      <SmallCapsText accessibilityRole="header" style={styles.label}>
        {label}
      </SmallCapsText>
      {tooltipText ? (
        <View style={styles.tooltip}>
          <LabelInlineToolTip type={tooltipType} title={tooltipTitle} tooltipText={tooltipText} />
        </View>
      ) : null}
    </View>
  );
});

/**
 * `flexShrink` makes a long label wrap within the row, so that it doesn't push the tooltip out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: Metrics.SPACING_MEDIUM },
  label: {
    ...Fonts.style.titleXs,
    flexShrink: 1,
    marginTop: Metrics.SPACING_MEDIUM,
    marginEnd: Metrics.SPACING_XXXS,
    marginBottom: Metrics.SPACING_XS,
    color: DesignTokens.colors['neutral-darker'],
  },
  tooltip: { marginTop: isAndroid ? 7 : 8 },
});
