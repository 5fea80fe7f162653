/*
 * Renders a label with an optional tooltip, and below it a value with an optional descriptor.
 * Opening the tooltip sends an event that names the figure by its field type. The component is
 * wrapped twice: inside for the automation tree, outside in memo, so that it renders again only
 * when a prop changes by shallow comparison. A tooltip object built anew by the parent counts as
 * such a change.
 */
import type { ProductType } from 'marketplace/entityConstants';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { snakeCase } from '@/formatters/letterCase';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { ProductOverviewInfo } from '../../offers/offerShapes';

const { colors } = DesignTokens;

interface Props extends ProductOverviewInfo {
  productType: ProductType;
  /**
   * Serves tracking only.
   */
  productPosition?: number;
  largeSpacing?: boolean;
  /**
   * Affects the value alone; label and descriptor keep their small font.
   */
  largeFontText?: boolean;
  /**
   * Not read by the cell. The automation wrapper is told to look for a prop of this name, so
   * renaming it means changing indexPropName too.
   */
  index?: number;
}

/** One figure of an offer under its label. */
export const HighlightCell = memo(
  configureAutomationTaxonomyNode({ indexPropName: 'index' })(function HighlightCell({
    label,
    value,
    descriptor,
    tooltip,
    fieldType = '',
    productType,
    productPosition,
    largeSpacing,
    largeFontText,
  }: Props) {
    // The type in the event is derived from fieldType, in snake case and upper case, so renaming a
    // field type changes what gets reported. The default covers a figure without one, as snakeCase
    // then still receives a string.
    const trackTooltipOpened = () =>
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MARKET.ELEMENT_INTERACTION, {
        elementValue: value,
        productType,
        productPosition,
        elementType: snakeCase(fieldType).toUpperCase(),
      });

    // The large font comes last in the style list and so overrides the small one. The descriptor
    // is tested first, which keeps an empty one from taking up a gap in the line.
    return (
      <View style={{ marginTop: largeSpacing ? Metrics.SPACING_LARGE : Metrics.SPACING_SMALL }}>
        <TextWithInlineTooltip
          type={TOOLTIP_TYPES.MARKETPLACE_HIGHLIGHT_CELL}
          text={label}
          textStyle={styles.label}
          inlineImageStyle={styles.infoIcon}
          tooltipTitle={tooltip?.title}
          tooltipText={tooltip?.text}
          tooltipAutoSentenceCase={false}
          trackTooltipOpened={trackTooltipOpened}
        />
        <View style={styles.line}>
          <AppText automationNodeName="ValueText" style={[styles.value, largeFontText && Fonts.style.body]}>
            {value}
          </AppText>
          {!!descriptor && (
            <AppText automationNodeName="ValueDescriptor" style={styles.label}>
              {descriptor}
            </AppText>
          )}
        </View>
      </View>
    );
  }),
);

/**
 * Only the value may shrink, so a long one wraps and leaves room for the descriptor, which sits at
 * its lower edge.
 */
const styles = StyleSheet.create({
  label: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  infoIcon: { marginBottom: 2, tintColor: colors['neutral-darker'] },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: Metrics.SPACING_XS },
  value: { ...Fonts.style.bodySmall, flexShrink: 1, color: colors['neutral-darkest'] },
});
