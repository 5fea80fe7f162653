/*
 * Renders a label with a switch, plus an optional picture, description and tooltip. The switch is
 * controlled: its position comes from `value`, and a flip goes through `toggle`, which first
 * reports to analytics and then calls `onChange`. The owner must store the new position for it to
 * last. Analytics and the impression id come from contexts, and the cell works without either.
 */
import { useContext } from 'react';
import { type ColorValue, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { AnalyticsContext, ImpressionContext } from '../contexts';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { QHSwitch } from '../inputs/QHSwitch';
import { AppText } from '../text/AppText';
import { TextWithInlineTooltip, type TextWithInlineTooltipProps } from '../text/TextWithInlineTooltip';

const { colors } = DesignTokens;

interface Props extends Pick<TextWithInlineTooltipProps, 'tooltipTitle' | 'trackTooltipOpened'> {
  label: string;
  description?: string;
  /**
   * The position to show. No copy of it is kept here.
   */
  value: boolean;
  onChange?: (value: boolean) => void;
  disabled?: boolean;
  /** Names the switch in analytics. */
  entityName?: string;
  /** Text and type together make the label a tooltip. */
  tooltipText?: string;
  /**
   * Without a type, or with an empty tooltip text, the label falls back to plain text and the
   * other tooltip props have no effect.
   */
  tooltipType?: TextWithInlineTooltipProps['type'];
  tooltipIconStyle?: StyleProp<ImageStyle>;
  imageSource?: QHImageProps['source'];
  imageTintColor?: ColorValue;
  largeImageMargin?: boolean;
}

/** A row with a switch at its end. */
export const SwitchCell = configureAutomationTaxonomyNode()(function SwitchCell({
  label,
  description,
  value,
  onChange,
  disabled = false,
  entityName,
  tooltipText,
  tooltipType,
  tooltipIconStyle,
  imageSource,
  imageTintColor,
  largeImageMargin = false,
  ...tooltip
}: Props) {
  const analytics = useContext(AnalyticsContext);
  // Stays undefined outside an impression; the event is sent all the same.
  const impressionId = useContext(ImpressionContext)?.impressionId;

  // `position` is the new state, not the current `value`: flipping a switch that is off reports
  // `toggle_position: true`.
  const toggle = (position: boolean) => {
    analytics?.track('toggle_interacted', {
      entity_name: entityName,
      impression_id: impressionId,
      action: 'toggle',
      interaction_type: 'press',
      additional_attributes: { toggle_position: position },
    });
    // Comes after tracking, so the event is recorded before anything the owner does in response.
    // Without a handler the flip is still tracked.
    onChange?.(position);
  };

  // `disabled` dims the whole row but blocks only the switch; the tooltip isn't told about it.
  // Label and description are also handed to the switch, so a screen reader that lands on it can
  // tell what it controls.
  return (
    <View style={[styles.row, disabled && styles.disabled]}>
      {imageSource && (
        <QHImage
          source={imageSource}
          resizeMode="contain"
          style={[styles.image, largeImageMargin && styles.largeImageMargin, { tintColor: imageTintColor }]}
        />
      )}
      <View style={styles.texts}>
        <View style={styles.top}>
          {tooltipText && tooltipType ? (
            <View style={styles.label}>
              <TextWithInlineTooltip
                {...tooltip}
                text={label}
                textStyle={styles.labelText}
                type={tooltipType}
                tooltipText={tooltipText}
                inlineImageStyle={[styles.tooltipIcon, tooltipIconStyle]}
              />
            </View>
          ) : (
            <AppText automationNodeName="Label" style={[styles.label, styles.labelText]}>
              {label}
            </AppText>
          )}
          <QHSwitch
            accessibilityLabel={label}
            accessibilityHint={description}
            value={value}
            disabled={disabled}
            onValueChange={toggle}
          />
        </View>
        {description && (
          <AppText automationNodeName="Description" style={styles.description}>
            {description}
          </AppText>
        )}
      </View>
    </View>
  );
});

/**
 * The end margin of the description equals the switch width plus a medium space, which keeps its
 * lines from running under the switch. The picture centres itself because the row aligns its items
 * to the top.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
  },
  disabled: { opacity: Metrics.disabledOpacity },
  image: {
    width: Metrics.images.tiny,
    height: Metrics.images.tiny,
    alignSelf: 'center',
    marginEnd: Metrics.SPACING_MEDIUM,
  },
  largeImageMargin: { marginEnd: Metrics.SPACING_XXXL },
  texts: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flex: 1, marginEnd: Metrics.SPACING_XXXS },
  labelText: { ...Fonts.style.body, color: colors['neutral-darkest'] },
  tooltipIcon: { tintColor: colors['neutral-darker'] },
  description: {
    ...Fonts.style.bodySmall,
    color: colors['neutral-darker'],
    marginTop: Metrics.SPACING_XXS,
    marginBottom: 6,
    marginEnd: Metrics.switchWidth + Metrics.SPACING_MEDIUM,
  },
});
