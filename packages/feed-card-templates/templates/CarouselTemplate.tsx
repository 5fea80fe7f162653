/*
 * Draws a title, a horizontally scrolling row of picture tiles and a footer. Two kinds of press
 * exist side by side: the card and its footer report the card's action, while a tile reports the
 * action of its own item. Tile sizes are worked out once, when the module loads, and feed the
 * style sheet at the bottom.
 */
import { FlatList, StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DesignTokens, Metrics } from '@/theme';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { CardImage } from '../components/CardImage';
import { CardTitle } from '../components/CardTitle';
import type { CarouselItemPropType } from '../records';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyles } from '../styles';
import type { CarouselTemplatePropTypes } from '../templateProps';

/**
 * Takes 60% of the screen but stops at 200. A screen 320 wide gives 192, and one 390 wide would
 * give 234 and so gets 200. The height follows from it, 126 for a tile of 200.
 */
const TILE_WIDTH = Math.min(0.6 * Metrics.screenWidth, 200);

/** A row of pictures, each with an action of its own. */
export function CarouselTemplate({ templateFields, handleCardAction }: CarouselTemplatePropTypes) {
  const { title, items, primary_cta, primary_action } = templateFields;
  // A missing list of items becomes an empty one below, leaving just title and footer. Tiles are
  // keyed by position, which works because they hold no state of their own.
  const handleCardPress = reportOnPress(handleCardAction, primary_action);
  return (
    <CardContainer onPress={handleCardPress}>
      <CardTitle title={title} />
      <FlatList
        horizontal
        data={items ?? []}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <CarouselItem item={item} onPress={reportOnPress(handleCardAction, item.primary_action)} />
        )}
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        contentContainerStyle={styles.tiles}
      />
      <CardFooter primaryCta={primary_cta} onPressPrimaryCta={handleCardPress} showTopDivider />
    </CardContainer>
  );
}

/**
 * The picture comes first and fills the tile absolutely, so the label is drawn on top of it. An
 * empty label colour counts as missing in both the text colour and the background test. The two
 * tests must agree, or white text could end up without its dark background.
 */
const CarouselItem = ({ item, onPress }: { item: CarouselItemPropType; onPress?: () => void }) => (
  <Touchable
    activeOpacity={constants.TOUCH_OPACITY}
    onPress={onPress}
    style={[styles.tile, !item.primary_cta_color && styles.underWhite]}
  >
    <CardImage image={{ url: item.background_image }} resizeMode="cover" style={StyleSheet.absoluteFill} />
    <Text style={[styles.label, { color: item.primary_cta_color || DesignTokens.colors.white }]}>
      {item.primary_cta}
    </Text>
  </Touchable>
);

/**
 * Hiding the overflow clips the picture to the tile's rounded corners.
 */
const styles = StyleSheet.create({
  tiles: { gap: constants.SPACING_XS, paddingHorizontal: constants.SPACING_XS, paddingBottom: constants.SPACING_LARGE },
  tile: {
    width: TILE_WIDTH,
    height: 0.63 * TILE_WIDTH,
    overflow: 'hidden',
    borderRadius: constants.DEFAULT_BORDER_RADIUS,
  },
  // Without the picture the white label would stand on white.
  underWhite: { backgroundColor: DesignTokens.colors['blue-dark'] },
  label: { ...fontStyles.titleSmall, margin: constants.SPACING_SMALL },
});
