/*
 * Draws one category of a filter in one of two forms. With a text it is a pill that holds a small
 * picture and the label; without one it is a round button with the picture alone. The caller
 * supplies the colours and says whether the category is selected. The index is not read in the
 * body: it is the prop that the automation wrapper is told to use.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Pill } from '@/components/buttons/Pill';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage, type QHImageProps } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

interface Props {
  handleOnPress: () => void;
  image?: QHImageProps['source'];
  /** Without it the button is a circle around the picture. */
  text?: string;
  /**
   * Goes to the circle only, which has no text that could be read out.
   */
  accessibilityLabel?: string;
  iconStyle: { tintColor: string };
  /**
   * The circle takes the whole style, the pill just the colour in it.
   */
  btnStyle: { backgroundColor: string };
  textStyle: { color: ColorValue };
  isSelected: boolean;
  /**
   * Stops presses on the circle only.
   */
  isDisabled: boolean;
  index: number;
}

/**
 * The icon with the same space on both sides. Half of it is the corner radius, which is what makes
 * the square a circle, so width, height and radius must keep deriving from it.
 */
export const CIRCLE_SIZE = Metrics.icons.small + 2 * Metrics.SPACING_XS;

/** One category of a filter. */
export const FilterButton = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function FilterButton({
  handleOnPress,
  image,
  text,
  accessibilityLabel,
  iconStyle,
  btnStyle,
  textStyle,
  isSelected,
  isDisabled,
}: Props) {
  // An empty text counts as none and gives the circle.
  if (text) {
    // It may look disabled, but it always works.
    return (
      <Pill isSelected={isSelected} backgroundColor={btnStyle.backgroundColor} onPress={handleOnPress}>
        <View style={styles.row}>
          {image && <QHImage source={image} style={[styles.smallIcon, iconStyle]} />}
          <AppText style={[styles.label, textStyle]}>{text}</AppText>
        </View>
      </Pill>
    );
  }
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      aria-pressed={isSelected}
      disabled={isDisabled}
      hitSlop={Metrics.defaultHitSlop}
      onPress={handleOnPress}
      style={[styles.circle, btnStyle]}
    >
      {image && <QHImage source={image} style={[styles.icon, iconStyle]} />}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  label: Fonts.style.titleXs,
  smallIcon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny },
  icon: { width: Metrics.icons.small, height: Metrics.icons.small },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderWidth: Metrics.hairlineBorderWidth,
    borderColor: DesignTokens.colors['neutral-lighter'],
    borderRadius: CIRCLE_SIZE / 2,
  },
});
