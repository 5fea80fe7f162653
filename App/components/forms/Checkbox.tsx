/*
 * A check box with an optional label, pressable as a whole. It keeps no state: the parent passes
 * isSelected, hears the opposite value on a press and must pass that back for the box to change.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { Touchable } from '../buttons/Touchable';
import { MaterialIcons } from '../images/MaterialIcons';
import { AppText } from '../text/AppText';

const { colors } = DesignTokens;

interface Props {
  isSelected?: boolean;
  /** Gets the new state. */
  onPress: (isSelected: boolean) => void;
  /** Comes right after it: a check box is left as soon as it is pressed. */
  onBlur?: (isSelected: boolean) => void;
  /**
   * Is shown beside the box and also read out by screen readers. Without it no text is rendered.
   */
  label?: string;
  disabled?: boolean;
  /**
   * Goes to the touchable, after the dimming of a disabled box, so an opacity given here wins.
   * containerStyle goes to the row inside.
   */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Each part that is left out falls back to its own default.
   */
  checkboxStyle?: { selectedColor?: string; outlineColor?: string; iconSize?: number };
}

/**
 * Renders again only when a prop changes by identity. Handlers or style objects created anew on
 * each render of the parent undo that.
 */
export const Checkbox = memo(
  configureAutomationTaxonomyNode()(function Checkbox({
    isSelected = false,
    onPress,
    onBlur,
    label,
    disabled = false,
    style,
    containerStyle,
    labelStyle,
    checkboxStyle: { selectedColor = colors.green, outlineColor = colors['neutral-light'], iconSize = SIZE } = {},
  }: Props) {
    // Both handlers get the same new value, computed from the prop of this render. onPress runs
    // first, so a form hears of the change before it hears that the field was left.
    const toggle = () => {
      onPress(!isSelected);
      onBlur?.(!isSelected);
    };
    return (
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={isSelected}
        accessibilityLabel={label}
        hitSlop={Metrics.defaultHitSlop}
        disabled={disabled}
        onPress={toggle}
        style={[disabled && styles.disabled, style]}
      >
        <View style={[styles.row, containerStyle]}>
          <MaterialIcons
            name={isSelected ? 'check-box' : 'check-box-outline-blank'}
            size={iconSize}
            color={isSelected ? selectedColor : outlineColor}
            style={styles.box}
          />
          {label ? <AppText style={[styles.label, labelStyle]}>{label}</AppText> : null}
        </View>
      </Touchable>
    );
  }),
);

/**
 * May stand below the component, since the default that uses it is read on rendering, when the
 * module has loaded.
 */
const SIZE = Metrics.images.tiny;

/**
 * The label takes the rest of the row, so a long text wraps beside the box.
 */
const styles = StyleSheet.create({
  disabled: { opacity: Metrics.disabledOpacity },
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { marginStart: Metrics.SPACING_XXXS, marginEnd: Metrics.SPACING_XS },
  label: { ...Fonts.style.body, flex: 1, color: colors['neutral-darkest'] },
});
