/*
 * Draws the odds as a bar of five segments with a label and a dot over the point the fill reaches.
 * The odds take two paths: the bucket decides how far each segment is filled and which one is
 * labelled, and the range gives the label's text and the colour shared by all. The graph is
 * memoized on its single number, so a parent's render with the same odds costs nothing here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import {
  APPROVAL_ODDS_RANGES,
  calculateApprovalOddsBucket,
  getApprovalOddsRange,
  SEGMENT_TYPES,
} from '../../offers/approvalOdds';

const { colors } = DesignTokens;
const { FULL, HALF, EMPTY } = SEGMENT_TYPES;

type SegmentType = (typeof SEGMENT_TYPES)[keyof typeof SEGMENT_TYPES];

/**
 * A segment has just these three widths, so any fraction of a segment is drawn as half.
 */
const FILL = { [FULL]: '100%', [HALF]: '50%', [EMPTY]: '0%' } as const;

/** The five segments from the left. The last one with any colour has the label. */
export const getSegments = (approvalOdds: number) => {
  const { numSegments } = calculateApprovalOddsBucket(approvalOdds);
  // With numSegments at 2.5, places 1 and 2 are full, 3 is half because 2 < 2.5, and 4 and 5 are
  // empty. Rounding up puts the label at 3. At 0 no place matches, and the bar has no label.
  const typeAt = (place: number): SegmentType => {
    if (place <= numSegments) return FULL;
    return place - 1 < numSegments ? HALF : EMPTY;
  };
  return [1, 2, 3, 4, 5].map((place) => ({
    place,
    segmentType: typeAt(place),
    showLabel: place === Math.ceil(numSegments),
  }));
};

/** A bar that fills with the member's chance to get a card, from 0 to 1. */
export const ApprovalOddsGraph = memo(function ApprovalOddsGraph({ approvalOdds }: { approvalOdds: number }) {
  // Odds that fall in no range get the label and colour of the lowest one.
  const { label, graphColor } = getApprovalOddsRange(approvalOdds) ?? APPROVAL_ODDS_RANGES.LOW;
  return (
    <View style={styles.graph}>
      {getSegments(approvalOdds).map(({ place, segmentType, showLabel }) => (
        <ApprovalOddsSegment
          key={place}
          segmentType={segmentType}
          color={colors[graphColor]}
          label={showLabel ? label : undefined}
        />
      ))}
    </View>
  );
});

interface SegmentProps {
  segmentType: SegmentType;
  color: string;
  label?: string;
}

/**
 * The marker is as wide as its segment, so its centre is where a half fill ends. For a full
 * segment it moves right by half a width, less the gap, to sit near the end of the fill.
 */
const ApprovalOddsSegment = ({ segmentType, color: backgroundColor, label }: SegmentProps) => (
  <View style={[styles.segment, !!label && styles.labelled]}>
    <View style={[styles.fill, { width: FILL[segmentType], backgroundColor }]} />
    {!!label && (
      <View style={[styles.marker, segmentType === FULL && styles.atTheEnd]}>
        <View style={[styles.label, { backgroundColor }]}>
          <AppText numberOfLines={1} style={styles.labelText}>
            {label.toUpperCase()}
          </AppText>
        </View>
        <View style={[styles.dot, { backgroundColor }]} />
      </View>
    )}
  </View>
);

const BAR_HEIGHT = 6;
const DOT_SIZE = 15;
const LABEL_HEIGHT = 25;
const GAP = 5;
/**
 * (15 - 6) / 2 = 4.5, the part of the dot that sticks out above and below the bar. Used as a
 * negative bottom, it centres the dot on the bar.
 */
const DOT_OVERHANG = (DOT_SIZE - BAR_HEIGHT) / 2;

/**
 * The marker's gap subtracts the overhang, so the label stands exactly SPACING_LARGE above the
 * bar. The marker can reach over the next segment, which is drawn later; zIndex keeps it on top.
 */
const styles = StyleSheet.create({
  graph: {
    flexDirection: 'row',
    gap: GAP,
    marginTop: Metrics.SPACING_LARGE + Metrics.SPACING_XXXXL,
    marginBottom: Metrics.SPACING_XS,
  },
  segment: { flex: 1, height: BAR_HEIGHT, backgroundColor: colors['neutral-lighter'] },
  labelled: { zIndex: 1 },
  fill: { height: BAR_HEIGHT },
  marker: { position: 'absolute', bottom: -DOT_OVERHANG, width: '100%', gap: Metrics.SPACING_LARGE - DOT_OVERHANG },
  atTheEnd: { left: '50%', marginLeft: -GAP },
  label: { height: LABEL_HEIGHT, justifyContent: 'center', borderRadius: Metrics.smallBorderRadius },
  // White can't be read on these colours.
  labelText: {
    ...Fonts.style.legal,
    fontWeight: Fonts.weight.bold,
    textAlign: 'center',
    color: colors['neutral-darkest'],
  },
  dot: { alignSelf: 'center', width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
});
