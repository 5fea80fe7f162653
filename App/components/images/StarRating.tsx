/*
 * Draws a row of stars, each an empty star with a coloured one laid over it and cut to no width,
 * half or the whole.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from '@/formatters/Num';
import { DesignTokens } from '@/theme';
import { MaterialIcons } from './MaterialIcons';

const { colors } = DesignTokens;

interface Props {
  /** Halves count. */
  rating: number;
  maxStars?: number;
  starSize?: number;
  starStyle?: StyleProp<ViewStyle>;
  fullStarColor?: string;
  emptyStarColor?: string;
}

/** Shows a rating; it can't be given here. A text beside it says the number. */
export function StarRating({
  rating,
  maxStars = 5,
  starSize = 13,
  starStyle,
  fullStarColor = colors.green,
  emptyStarColor = colors['neutral-lighter'],
}: Props) {
  return (
    <View style={styles.row} aria-hidden>
      {Array.from({ length: maxStars }, (_, place) => {
        // Rounds to the nearest half; the clamp makes places well below the rating 1 and those
        // beyond it 0. A rating of 3.3 gives 1, 1, 1, 0.5, 0: at place 3, 2 * 0.3 = 0.6 rounds to
        // 1 and is halved.
        const fill = clamp(Math.round(2 * (rating - place)) / 2, 0, 1);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: stars are their places
          <View key={place} style={starStyle}>
            <MaterialIcons name="star" size={starSize} color={emptyStarColor} />
            <View style={[styles.fill, { width: fill * starSize }]}>
              <MaterialIcons name="star" size={starSize} color={fullStarColor} />
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Without the hidden overflow a half star would show whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  fill: { position: 'absolute', overflow: 'hidden' },
});
