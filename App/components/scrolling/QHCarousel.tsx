/*
 * Puts the rendered items as pages into a native carousel and tells each page whether it is in
 * view. The native view reports the page it has settled on; that index goes into state, and from
 * there into one `VisibilityContext` per page. A page counts as in view only if the carousel
 * itself does too.
 */
import { memo, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { type CarouselViewProps, QHCarouselView } from 'shell/views/QHCarouselView';
import { VisibilityContext } from '../contexts';

export const CarouselAlignment = { Left: 'left', Center: 'center' } as const;

interface Props<Item> extends Omit<CarouselViewProps, 'children' | 'onSnapToItem'> {
  data: readonly Item[];
  renderItem: (info: { item: Item; index: number }) => ReactNode;
  /**
   * Where it gives undefined, the position serves as the key.
   */
  keyExtractor?: (item: Item, index: number) => string | undefined;
  /** Hears which page the carousel has settled on. */
  onSnapToItem?: (index: number) => void;
}

/** Where the native view lets the neighbouring pages show. */
const getSpacerWidths = (margin: number, isCentered: boolean) => {
  // A margin of 20 gives 20 on both sides when centred, else 0 and 20.
  if (isAndroid) return { left: isCentered ? margin : 0, right: margin };
  // The same 20 lies wholly on the right here: 40 when centred, else 20.
  return { left: 0, right: isCentered ? 2 * margin : margin };
};

/**
 * `memo` drops the type parameter, hence the cast at the export.
 */
function Carousel<Item>({
  data,
  renderItem,
  keyExtractor,
  onSnapToItem,
  style,
  alignment = CarouselAlignment.Center,
  negativeMargin = 0,
  initialItem = 0,
  ...nativeProps
}: Props<Item>) {
  const isVisible = useContext(VisibilityContext) === true;
  // `initialItem` sets this at the first render only; afterwards the native view's reports decide.
  const [currentIndex, setCurrentIndex] = useState(initialItem);
  const spacers = getSpacerWidths(negativeMargin, alignment === CarouselAlignment.Center);

  return (
    <QHCarouselView
      {...nativeProps}
      alignment={alignment}
      negativeMargin={negativeMargin}
      initialItem={initialItem}
      style={[styles.carousel, style]}
      onSnapToItem={({ nativeEvent: { itemIndex } }) => {
        setCurrentIndex(itemIndex);
        onSnapToItem?.(itemIndex);
      }}
    >
      {data.map((item, index) => (
        <VisibilityContext.Provider
          key={keyExtractor?.(item, index) ?? `CarouselItemWrapper-${index}`}
          value={isVisible && index === currentIndex}
        >
          <View style={styles.page}>
            <View style={{ width: spacers.left }} />
            <View style={styles.item}>{renderItem({ item, index })}</View>
            <View style={{ width: spacers.right }} />
          </View>
        </VisibilityContext.Provider>
      ))}
    </QHCarouselView>
  );
}

/** Pages side by side, of which the member sees one. Only that one counts as in view. */
export const QHCarousel = memo(Carousel) as typeof Carousel;

const styles = StyleSheet.create({
  carousel: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', overflow: 'hidden' },
  page: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', width: '100%' },
  item: { flex: 1 },
});
