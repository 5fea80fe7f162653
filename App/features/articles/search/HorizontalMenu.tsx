/*
 * Lays out the choices in a horizontal row and reports impressions of the menu and of its items.
 * The outer component opens the menu's impression and the inner one reads its id, so drags are
 * reported under the menu. Each item then opens an impression of its own, whose id travels with
 * the press. The owner keeps the selection and passes it back in.
 */
import { useContext, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { ImpressionContext } from '@/components/contexts';
import { useOnce } from '@/components/hooks';
import { type ImpressionSettings, ImpressionWrapper } from '@/components/impressions';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { HorizontalMenuItem, type MenuItem } from './HorizontalMenuItem';

interface ItemsProps {
  items: readonly MenuItem[];
  selectedItem?: Pick<MenuItem, 'key'>;
  /**
   * The id here is that of the item's impression, while a drag passes that of the whole menu.
   */
  onPressMenuItem: (item: MenuItem, itemImpressionId?: string) => void;
  onScrollBeginDrag?: (menuImpressionId?: string) => void;
  /** Each item adds its place and its key. Without it they report nothing. */
  horizontalMenuItemImpressionData?: Omit<ImpressionSettings, 'payload'>;
}

interface Props extends ItemsProps {
  /** Without it the menu reports nothing. */
  horizontalMenuImpressionData?: ImpressionSettings;
}

/**
 * The wrappers stay in place without impression data, and this turns their events off.
 */
const NO_IMPRESSION = { eventType: '', disableEventEmission: true };

/** A row of choices, one of which is selected. It scrolls when they don't fit. */
export const HorizontalMenu = configureAutomationTaxonomyNode()(function HorizontalMenu({
  horizontalMenuImpressionData = NO_IMPRESSION,
  ...items
}: Props) {
  return (
    <ImpressionWrapper {...horizontalMenuImpressionData}>
      <Items {...items} />
    </ImpressionWrapper>
  );
});

function Items({
  items,
  selectedItem,
  onPressMenuItem,
  onScrollBeginDrag,
  horizontalMenuItemImpressionData = NO_IMPRESSION,
}: ItemsProps) {
  // Has to be read below the menu's wrapper. In `HorizontalMenu` itself the hook would see the
  // context around the menu, not the one that the wrapper provides.
  const menuImpressionId = useContext(ImpressionContext)?.impressionId;
  const row = useRef<ScrollView>(null);
  // Only the item selected at the start gets a layout handler, so choosing another one later
  // doesn't move the row. The handler stops short of the item's left edge to leave part of its
  // neighbour in view.
  const firstKey = useOnce(selectedItem?.key);
  /** A screen that draws the menu anew begins where the member left it. */
  const scrollToItem = ({ nativeEvent }: LayoutChangeEvent) =>
    row.current?.scrollTo({ x: nativeEvent.layout.x - Metrics.SPACING_XXXXL, animated: false });

  // The payload follows the spread, so each item reports its own place and key: the third has
  // position 2.
  return (
    <VisibilityScrollView
      ref={row}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.menu}
      contentContainerStyle={styles.items}
      onScrollBeginDrag={() => onScrollBeginDrag?.(menuImpressionId)}
    >
      {items.map((item, index) => (
        <View key={item.key} onLayout={item.key === firstKey ? scrollToItem : undefined}>
          <ImpressionWrapper
            shouldFlexContainer={false}
            {...horizontalMenuItemImpressionData}
            payload={{ element_position: index, additional_attributes: { category: item.key } }}
          >
            <HorizontalMenuItem
              item={item}
              index={index}
              isSelected={item.key === selectedItem?.key}
              onPress={onPressMenuItem}
            />
          </ImpressionWrapper>
        </View>
      ))}
    </VisibilityScrollView>
  );
}

/**
 * A scroll view grows and shrinks by default. Without the two zeros the menu would compete with
 * the list below it for height.
 */
const styles = StyleSheet.create({
  menu: {
    ...ApplicationStyles.screen.borderBottom,
    flexGrow: 0,
    flexShrink: 0,
    backgroundColor: DesignTokens.colors.white,
  },
  items: { paddingHorizontal: Metrics.SPACING_XS, paddingVertical: Metrics.SPACING_XS },
});
