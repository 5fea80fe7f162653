/*
 * Lays out a row from start to end: picture, left component, texts, value, right image, where all
 * but the texts can be absent. RowSurface decides whether the row reacts to presses: it does so
 * only with an `onPress` and without `disabled`. The row keeps no state of its own. Styles from
 * the caller come after the built-in ones in each style list, so they win where both set the same
 * property.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { pascalCase } from '@/formatters';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import type { TouchableProps } from '../buttons/Touchable';
import { useWrappingRow } from '../hooks';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { RowSurface } from './RowSurface';

const { colors } = DesignTokens;

interface Props extends Pick<TouchableProps, 'onPress'> {
  title: string;
  /**
   * Limits the title only; the subtitle wraps as far as it needs.
   */
  numberOfLines?: number;
  subtitle?: string | null;
  /** Under the subtitle. */
  children?: ReactNode;
  imageSource?: QHImageProps['source'];
  imageStyle?: StyleProp<ImageStyle>;
  leftComponent?: ReactNode;
  /**
   * Goes to the wrapper of the picture and to that of `leftComponent`, so with both present it
   * applies twice.
   */
  leftInnerContainerStyle?: StyleProp<ViewStyle>;
  /** At the right, on a third to a half of the width. */
  value?: string | number;
  valueContainerStyle?: StyleProp<ViewStyle>;
  valueTextStyle?: StyleProp<TextStyle>;
  /** The same room once more, after the value. */
  rightImage?: ReactNode;
  rightImageStyle?: StyleProp<ViewStyle>;
  /**
   * Lands on the inner row, not on the pressable surface around it.
   */
  style?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  subtitleTextStyle?: StyleProp<TextStyle>;
  /**
   * This line is as wide as the inner row, so it stops short of the edges by the row's horizontal
   * margin. The full width one lies on the surface, which has no such margin.
   */
  hasBorderTop?: boolean;
  hasFullWidthBorderTop?: boolean;
  /** Pale, and can't be pressed. */
  disabled?: boolean;
}

/** A plain row: a title, what explains it, and a value. */
export const ListItem = configureAutomationTaxonomyNode({
  // The node name follows the title, so a changed title also changes the name that automation
  // sees, and rows with equal titles get equal names.
  extractNodeNameFromProps: ({ title }: Props) => `${pascalCase(title)}ListItem`,
})(function ListItem({
  title,
  numberOfLines,
  subtitle,
  children,
  imageSource,
  imageStyle,
  leftComponent,
  leftInnerContainerStyle,
  value,
  valueContainerStyle,
  valueTextStyle,
  rightImage,
  rightImageStyle,
  style,
  titleTextStyle,
  subtitleTextStyle,
  hasBorderTop = false,
  hasFullWidthBorderTop = false,
  disabled = false,
  onPress,
}: Props) {
  // Supplies styles for the row and for its text block. They follow the basic styles and so can
  // override them, while `style` from the caller still has the last word on the row.
  const wrapping = useWrappingRow();
  return (
    <RowSurface
      enableAndroidEffect
      onPress={onPress}
      disabled={disabled}
      style={hasFullWidthBorderTop && ApplicationStyles.screen.borderTop}
    >
      <View
        style={[
          styles.row,
          wrapping.row,
          hasBorderTop && ApplicationStyles.screen.borderTop,
          disabled && styles.disabled,
          style,
        ]}
      >
        {imageSource && (
          <View style={[styles.beforeNext, leftInnerContainerStyle]}>
            <QHImage source={imageSource} style={[styles.image, imageStyle]} />
          </View>
        )}
        {leftComponent && <View style={[styles.beforeNext, leftInnerContainerStyle]}>{leftComponent}</View>}
        <View style={[styles.beforeNext, styles.texts, wrapping.text]}>
          <Text numberOfLines={numberOfLines} style={[styles.title, titleTextStyle]}>
            {title}
          </Text>
          {subtitle ? <Text style={[styles.subtitle, subtitleTextStyle]}>{subtitle}</Text> : null}
          {children}
        </View>
        {value !== undefined && (
          <View style={[styles.right, valueContainerStyle]}>
            <Text style={[styles.title, styles.value, valueTextStyle]}>{value}</Text>
          </View>
        )}
        {rightImage && <View style={[styles.right, rightImageStyle]}>{rightImage}</View>}
      </View>
    </RowSurface>
  );
});

/**
 * The texts take the free width. The automatic start margin of `right` keeps a value at the far
 * end, and its percentages refer to the width of the row: on a row 300 wide, a value gets between
 * 90 and 150.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_MEDIUM,
  },
  disabled: { opacity: 2 / 3 },
  beforeNext: { marginEnd: Metrics.SPACING_MEDIUM },
  image: { width: 20, height: 20, resizeMode: 'contain' },
  texts: { flex: 1 },
  title: { ...Fonts.style.bodySmall, color: colors['neutral-darkest'] },
  subtitle: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  right: { minWidth: '30%', maxWidth: '50%', marginStart: 'auto', alignItems: 'flex-end' },
  value: { textAlign: 'right' },
});
