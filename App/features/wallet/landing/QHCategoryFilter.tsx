/*
 * Draws a horizontally scrolling row of category buttons and reports a press through setCategory.
 * It holds no state: the parent owns selectedCategory and must pass the new value back before
 * another button looks selected. For each category the row looks up its visuals, has getColors
 * turn selection and disabling into three colours, and hands those to FilterButton.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { QHImageProps } from '@/components/images/QHImage';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { CIRCLE_SIZE, FilterButton } from './FilterButton';

const { colors } = DesignTokens;

interface CategoryVisuals {
  id: string;
  name: string;
  image?: QHImageProps['source'];
  /** Behind the picture while the category is selected. */
  color?: string;
}

interface Props<Category extends string> {
  /** In this order. */
  categories: readonly Category[];
  visualsConfig: Readonly<Record<Category, CategoryVisuals>>;
  selectedCategory: Category;
  setCategory: (category: Category) => void;
  isDisabled?: boolean;
  /** Buttons with picture and name instead of circles with a picture. */
  showTextLabel?: boolean;
  hideBottomBorder?: boolean;
}

/**
 * The default covers a category whose visuals have no colour: its background is green while
 * selected.
 */
const getColors = (isSelected: boolean, isDisabled: boolean, ownColor: string = colors.green) => {
  if (isSelected) {
    // Disabling greys the background of the selected button, whatever its own colour. Of the
    // others it changes the icon alone, as their text and background are the same either way.
    return { icon: colors.white, text: colors.white, background: isDisabled ? colors['neutral-darker'] : ownColor };
  }
  return {
    icon: colors[isDisabled ? 'neutral-darker' : 'neutral-darkest'],
    text: colors['neutral-darker'],
    background: colors.white,
  };
};

/** A row of categories, of which one is selected. */
export function QHCategoryFilter<Category extends string>({
  categories,
  visualsConfig,
  selectedCategory,
  setCategory,
  isDisabled = false,
  showTextLabel = false,
  hideBottomBorder = false,
}: Props<Category>) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, !hideBottomBorder && ApplicationStyles.screen.borderBottom]}
      contentContainerStyle={styles.buttons}
    >
      {categories.map((category, index) => {
        const { image, name, color } = visualsConfig[category];
        const isSelected = category === selectedCategory;
        const { icon, text, background } = getColors(isSelected, isDisabled, color);
        // A labelled button shows the category key itself, such as TRAVEL, while the accessibility
        // label is the name from the visuals in both layouts.
        return (
          <View key={category} style={showTextLabel ? styles.labelSlot : styles.circleSlot}>
            <FilterButton
              index={index}
              image={image}
              text={showTextLabel ? category : undefined}
              accessibilityLabel={name}
              iconStyle={{ tintColor: icon }}
              btnStyle={{ backgroundColor: background }}
              textStyle={{ color: text }}
              isSelected={isSelected}
              isDisabled={isDisabled}
              handleOnPress={() => setCategory(category)}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * Zero grow and shrink keep the row at the height of its buttons, since a ScrollView otherwise
 * stretches in its parent. The growing content lets space-between spread a few buttons over the
 * full width.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  buttons: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
  },
  labelSlot: { marginEnd: Metrics.SPACING_XS },
  /** Five of them fill the row. */
  circleSlot: { width: (Metrics.screenWidth - Metrics.SPACING_MEDIUM - CIRCLE_SIZE / 2) / 5 },
});
