/*
 * Draws the progress of the stories and serves as their clock. One animated value runs from 0 to 1
 * for the active story, sets the width of its bar, and on reaching the end reports the next index
 * or the completion. The parent answers by changing activeIndex, which starts the value again.
 */
import { useContext, useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { VisibilityContext } from '@/components/contexts';
import { useLatest, useOnce } from '@/components/hooks';
import { DesignTokens, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  totalBars: number;
  activeIndex: number;
  animationDuration: number;
  /** The active story's time is up, and this one comes next. */
  onChange: (nextIndex: number) => void;
  /** The last story's time is up. */
  onComplete?: () => void;
}

/** A bar per story. The active one fills, and so keeps the time. Under another screen it waits, and then starts again. */
export function StoryBars({ totalBars, activeIndex, animationDuration, onChange, onComplete }: Props) {
  // Only an explicit false counts as covered, so the clock also runs where the context gives
  // undefined.
  const isCovered = useContext(VisibilityContext) === false;
  const progress = useOnce(() => new Animated.Value(0));
  // With four bars, index 3 reports 4, which isn't below 4, so onComplete is called instead of
  // onChange.
  const goOn = useLatest((nextIndex: number) => (nextIndex < totalBars ? onChange(nextIndex) : onComplete?.()));

  useEffect(() => {
    // Reset before the check for cover, so a covered story waits with an empty bar.
    progress.setValue(0);
    if (isCovered) return;
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: animationDuration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    // Stopping the animation in the cleanup gives finished as false, so a tap or a cover doesn't
    // also count as time that ran out.
    animation.start(({ finished }) => finished && goOn.current(activeIndex + 1));
    return () => animation.stop();
  }, [progress, activeIndex, animationDuration, goOn, isCovered]);

  const getWidth = (index: number) => {
    if (index === activeIndex) return progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
    return index < activeIndex ? '100%' : '0%';
  };

  return (
    <View accessible role="img" accessibilityLabel={`Story ${activeIndex + 1} of ${totalBars}`} style={styles.bars}>
      {[...Array(totalBars).keys()].map((index) => (
        <View key={index} style={styles.track}>
          <Animated.View style={[styles.fill, { width: getWidth(index) }]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bars: {
    position: 'absolute',
    top: Metrics.SPACING_LARGE,
    left: Metrics.SPACING_MEDIUM,
    right: Metrics.SPACING_MEDIUM,
    flexDirection: 'row',
  },
  track: {
    flex: 1,
    height: 4,
    marginHorizontal: Metrics.SPACING_XXXS,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: colors['neutral-light'],
  },
  fill: { height: '100%', backgroundColor: colors['green-dark'] },
});
