/*
 * Draws a pressable row with a radio mark, an optional picture and a label, and hands its value to
 * the owner when pressed. The generic outer component binds the value to the press; the inner row
 * deals only with looks, accessibility and automation names. Neither keeps the selection: the
 * owner passes `isSelected` to each row and so sees to it that just one is chosen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import {
  type AutomationProps,
  configureAutomationTaxonomyNode,
  getLegacyAutomationLabelPropsFromOwnProps,
} from '../automation';
import { Touchable } from '../buttons/Touchable';
import { AppText, type AppTextProps } from '../text/AppText';
import { RADIO_MARK_SIZE, RadioMark } from './RadioMark';

const { colors } = DesignTokens;

/** Where the label begins and ends, for what stands above or below a list of these rows. */
export const RADIO_BUTTON_SIZE = RADIO_MARK_SIZE;
/**
 * Without a picture the label's text begins at this margin plus the mark's size plus
 * `TEXT_LEFT_PADDING`. A picture pushes it further by its own width and another
 * `TEXT_LEFT_PADDING`.
 */
export const RADIO_BUTTON_LEFT_MARGIN = Metrics.SPACING_MEDIUM;
export const TEXT_LEFT_PADDING = Metrics.SPACING_SMALL;
export const TEXT_RIGHT_PADDING = Metrics.SPACING_MEDIUM;

interface RowProps {
  label: string;
  /** Between the mark and the label. */
  picture?: ReactNode;
  isSelected: boolean;
  /**
   * Off by default while the bottom border is on, so stacked rows get one line between them, not
   * two; the first row can ask for the upper one.
   */
  showTopBorder?: boolean;
  showBottomBorder?: boolean;
  /** A blue shine behind the selected row. */
  highlightSelected?: boolean;
  disabled?: boolean;
  /**
   * No `style` here, since the row sets the label's own after these props.
   */
  textProps?: Omit<AppTextProps, 'style'>;
  accessibilityLabel?: string;
  testID?: string;
}

interface Props<Value> extends RowProps, AutomationProps {
  value: Value;
  /**
   * Also called when the selected row is pressed again.
   */
  onPress: (value: Value) => void;
}

/** One answer of a list from which the member picks one. */
export const RadioButton = <Value,>({ value, onPress, ...row }: Props<Value>) => (
  <Row {...row} onPress={() => onPress(value)} />
);

/**
 * Takes a plain `onPress` without the value, so the automation wrapper need not carry the type
 * parameter.
 */
const Row = configureAutomationTaxonomyNode({ defaultNodeName: 'RadioButton' })(function Row({
  label,
  picture,
  isSelected,
  onPress,
  showTopBorder = false,
  showBottomBorder = true,
  highlightSelected = true,
  disabled,
  textProps,
  ...ownProps
}: RowProps & { onPress: () => void }) {
  return (
    <Touchable
      {...getLegacyAutomationLabelPropsFromOwnProps(ownProps)}
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.row,
        showTopBorder && ApplicationStyles.screen.borderTop,
        showBottomBorder && ApplicationStyles.screen.borderBottom,
        isSelected && highlightSelected && styles.highlighted,
        disabled && styles.disabled,
      ]}
    >
      <RadioMark isSelected={isSelected} />
      {picture && <View style={styles.picture}>{picture}</View>}
      <AppText {...textProps} style={styles.label}>
        {label}
      </AppText>
    </Touchable>
  );
});

/**
 * The highlight adds two hex digits for opacity, 05 being 5 of 255 or about 2%. That works only
 * while the theme's blue is written as six hex digits.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Metrics.SPACING_MEDIUM,
    paddingStart: RADIO_BUTTON_LEFT_MARGIN,
    backgroundColor: colors.white,
  },
  highlighted: { backgroundColor: `${colors.blue}05` },
  disabled: { opacity: Metrics.disabledOpacity },
  picture: { marginStart: TEXT_LEFT_PADDING },
  label: {
    ...Fonts.style.body,
    flex: 1,
    paddingStart: TEXT_LEFT_PADDING,
    paddingEnd: TEXT_RIGHT_PADDING,
    color: colors['neutral-darkest'],
  },
});
