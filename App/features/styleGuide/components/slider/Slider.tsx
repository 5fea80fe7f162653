/*
 * Draws track, filled part and thumb from the value, and lays a SliderTarget over them to take
 * input. It keeps no state: a move goes out through onValueChange and shows when the new value
 * comes in. The target comes last so that it lies on top.
 */
import { StyleSheet, View } from 'react-native';
import { DesignTokens } from '@/theme';
import { type SliderProps, THUMB_SIZE } from './SliderProps';
import { SliderTarget } from './SliderTarget';

const { colors } = DesignTokens;

/** A value between two ends, chosen by moving a thumb along a track. */
export function Slider(props: SliderProps) {
  const { minimumValue, maximumValue, value } = props;
  // From 10 to 50, a value of 20 gives 100 * 10 / 40 = 25. The ends must differ, or this divides
  // by 0.
  const percentage = (100 * (value - minimumValue)) / (maximumValue - minimumValue);
  return (
    <View style={styles.slider}>
      <View style={styles.track}>
        <View style={[styles.trackBelowThumb, { width: `${percentage}%` }]} />
      </View>
      <View style={styles.thumbRange}>
        <View style={[styles.thumb, { left: `${percentage}%` }]} />
      </View>
      <SliderTarget {...props} />
    </View>
  );
}

const TRACK_HEIGHT = 2;

/**
 * At 200 wide and 25 per cent the fill ends at 50 and the thumb spans 43 to 71, so the thumb
 * covers the end of the fill.
 */
const styles = StyleSheet.create({
  slider: { flex: 1, height: 44, justifyContent: 'center' },
  track: {
    height: TRACK_HEIGHT,
    borderRadius: TRACK_HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: colors['neutral-light'],
  },
  trackBelowThumb: { height: '100%', backgroundColor: colors.green },
  /** As far as the thumb's left edge goes. */
  thumbRange: { position: 'absolute', left: 0, right: THUMB_SIZE, height: THUMB_SIZE },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: colors.white,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.3)',
  },
});
