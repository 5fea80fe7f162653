/*
 * Shows a rank as centred text in the given colour.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Fonts, Metrics } from '@/theme';

/** A merchant's place in a ranking. */
export const RankBadge = memo(function RankBadge({ color, rank }: { color: string; rank: number }) {
  return <AppText style={[styles.rank, { color }]}>{rank}</AppText>;
});

/**
 * The size and line height must follow the spread to override those of the title style. The
 * minimum width keeps names aligned beside narrow and wider numbers.
 */
const styles = StyleSheet.create({
  rank: {
    ...Fonts.style.title,
    fontSize: 20,
    lineHeight: Metrics.components.cell.titleLineHeight,
    minWidth: Metrics.images.tiny,
    textAlign: 'center',
  },
});
