/*
 * Draws a coloured box that reports its own visibility to the debug log. The outer component sets
 * up the detector and builds the name, the inner one listens for changes and draws. The name joins
 * colour and position, so the log tells which box moved in or out of view.
 */
import { StyleSheet, View } from 'react-native';
import { createNamedLogger } from '@/boot/logging';
import { useOnVisibilityChange } from '@/components/hooks';
import { ScrollableElementVisibilityDetector } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const logger = createNamedLogger('ScrollableVisibilityDemoScreen');

/**
 * The index counts within one colour, so only the pair is unique: the first blue item becomes
 * `blue_item_0` and the first red one `red_item_0`. The colour also serves as a key into the
 * design tokens.
 */
export interface DemoItem {
  index: number;
  backgroundColor: 'blue' | 'red' | 'green';
}

/** An element that logs whenever it comes into view or leaves it. */
export const ScrollableDemoItem = ({ index, backgroundColor }: DemoItem) => (
  <ScrollableElementVisibilityDetector shouldFlexContainer={false}>
    <ScrollableDemoElement backgroundColor={backgroundColor} entityName={`${backgroundColor}_item_${index}`} />
  </ScrollableElementVisibilityDetector>
);

interface ElementProps extends Pick<DemoItem, 'backgroundColor'> {
  entityName: string;
}

/**
 * A component of its own, so that the hook runs beneath the detector. Called in
 * `ScrollableDemoItem`, it would run outside the detector which that component renders.
 */
function ScrollableDemoElement({ backgroundColor, entityName }: ElementProps) {
  useOnVisibilityChange((isVisible) =>
    logger.debug(`Scrollable element "${entityName}" became ${isVisible ? 'visible' : 'invisible'}!`),
  );
  return (
    <View style={[styles.box, { backgroundColor: DesignTokens.colors[backgroundColor] }]}>
      <AppText style={styles.name}>{entityName}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 50,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    borderWidth: Metrics.hairlineBorderWidth,
    borderColor: 'black',
  },
  name: { ...Fonts.style.bodySmall, color: DesignTokens.colors.white },
});
