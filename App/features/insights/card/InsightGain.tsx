/*
 * Draws the banner that states an insight's gain: an arrow and a short text, both in the caller's
 * font colour. The arrow's direction comes from the two bounds of the gain, not from the accent.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { SmallCapsText } from '@/components/text/SmallCapsText';
import { GLOBAL_ICONS } from '@/constants/icons';
import { Fonts, Metrics } from '@/theme';
import type { UserInsight } from '../public/UserInsight';

interface Props {
  gain: NonNullable<UserInsight['gain']>;
  fontColor: string;
  backgroundColor?: string;
  /** Across the top of the card instead of down its side. */
  isStacked?: boolean;
}

/**
 * Null counts as zero and so as no loss, but undefined doesn't. Both bounds must pass for the up
 * arrow: 5 and 20 give it, while -10 and 5 give the down arrow.
 */
const isNoLoss = (bound?: number | null) => bound !== undefined && (bound ?? 0) >= 0;

/** What following an insight may bring. */
export const InsightGain = ({ gain, fontColor, backgroundColor, isStacked }: Props) => (
  <View style={[styles.banner, isStacked ? styles.across : styles.down, { backgroundColor }]}>
    <QHImage
      source={isNoLoss(gain.minGain) && isNoLoss(gain.maxGain) ? GLOBAL_ICONS.upArrowGreen : GLOBAL_ICONS.downArrowRed}
      tintColor={fontColor}
      style={styles.arrow}
    />
    <SmallCapsText automationNodeName="GainDescription" style={[styles.text, { color: fontColor }]}>
      {gain.description ?? ''}
    </SmallCapsText>
  </View>
);

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: Metrics.SPACING_XXS, padding: Metrics.SPACING_XS },
  across: { flexDirection: 'row', paddingHorizontal: Metrics.SPACING_MEDIUM },
  down: { width: 72, justifyContent: 'center' },
  arrow: { width: Metrics.icons.tiny, height: Metrics.icons.tiny },
  text: { ...Fonts.style.titleXs, fontWeight: Fonts.weight.bold, textAlign: 'center' },
});
