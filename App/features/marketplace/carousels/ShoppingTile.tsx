/*
 * Draws one category of the marketplace as a picture over a title, and opens that category when
 * pressed. The tile doesn't know where it leads: it calls the handler it was given and tells it
 * the container of the current screen. Its impression combines the place of the row, which the
 * parent passes in, with the tile's own index and category.
 */
import { StyleSheet } from 'react-native';
import { useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { pascalCase } from '@/formatters';
import type { Picture } from '@/Images/picture';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { Origin } from '../marketplaceNavigation';

const { colors } = DesignTokens;

/** Where the row of categories stands, as analytics names it. */
export interface ShoppingPlace {
  /**
   * Joined to the section name without a separator, so it has to bring one: home_ gives
   * home_shopping_categories_carousel.
   */
  analyticsPrefix?: string;
  /**
   * Where the row stands among the sections of the screen. The place of a tile within the row is
   * its index.
   */
  sectionIndex?: number;
}

/**
 * The empty default keeps the word undefined out of the name when there is no prefix. It is
 * exported so that others can report the same section name as the tiles.
 */
export const getShoppingSectionName = ({ analyticsPrefix = '' }: ShoppingPlace) =>
  `${analyticsPrefix}shopping_categories_carousel`;

export interface ShoppingCategory {
  /**
   * Identifies the category in the impression and the press event, and gives the automation node
   * its name.
   */
  type: string;
  title: string;
  imageSource: Picture;
  /**
   * Receives the container in which the tile was pressed as the origin of the navigation.
   */
  onPress: (origin: Origin) => void;
}

type Props = ShoppingCategory & ShoppingPlace & { index: number };

/**
 * The outer function reads the type from the props to name the node, so tiles of different types
 * can be told apart in UI tests.
 */
export const ShoppingTile = configureAutomationTaxonomyNode({
  extractNodeNameFromProps: ({ type }: Props) => `${pascalCase(type)}ShoppingTile`,
})(function ShoppingTile({ type, title, imageSource, onPress, index, ...place }: Props) {
  const { containerId } = useScreen();
  // The handler runs first and the event follows, so a handler that throws leaves no press event
  // behind.
  const open = useDebouncedPress(() => {
    onPress({ containerId });
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MARKET.BROWSE_MORE.TILE_PRESSED, { tileType: type });
  });

  return (
    <ImpressionWrapper
      eventType="shopping_category_impression"
      entityName="shopping_category_tile"
      payload={{
        section_name: getShoppingSectionName(place),
        section_position: place.sectionIndex,
        element_position: index,
        additional_attributes: { shopping_category: type },
      }}
      shouldFlexContainer={false}
    >
      <HighlightTouchable enableAndroidEffect backgroundColor={colors.white} style={styles.tile} onPress={open}>
        <QHImage automationNodeName="TileImage" source={imageSource} style={styles.picture} />
        <AppText automationNodeName="TitleText" style={styles.title}>
          {title}
        </AppText>
      </HighlightTouchable>
    </ImpressionWrapper>
  );
});

/**
 * The height is a minimum, so a title that wraps onto more lines makes the tile taller and isn't
 * cut off. The width is fixed, which makes long titles wrap.
 */
const styles = StyleSheet.create({
  tile: {
    width: 140,
    minHeight: 130,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.SPACING_XS,
    borderWidth: Metrics.standardBorderWidth,
    borderColor: colors['neutral-lighter'],
    borderRadius: Metrics.largeBorderRadius,
  },
  picture: { width: 68, height: 68 },
  title: { ...Fonts.style.body, textAlign: 'center', color: colors['neutral-darkest'] },
});
