/*
 * Draws an offer's award as a strip with an icon and the award's wording, both on the card and in
 * the details. The year comes from the data of the BestOf feature flag, not from the clock, so
 * changing the flag changes which award is shown. useAwardOfTheYear holds that choice and is
 * exported, so other code can ask for the wording without drawing the strip.
 */
import { StyleSheet, View } from 'react-native';
import { readNumber } from '@/boot/readPath';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { useFeatureFlagData } from '@/graphql/featureFlags';
import { bestOfAward } from '@/Images/marketplace';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { Award } from '../offers/offerShapes';

const { colors } = DesignTokens;

interface Props {
  bestOfAwards?: readonly Award[] | null;
  /** For the details of an offer, instead of its card. */
  enableOfferDetailStyle?: boolean;
}

/** The wording of the offer's award for the year that the flag names, if it has one. */
export const useAwardOfTheYear = (awards: Props['bestOfAwards']) => {
  // If two awards share the flag's year, the first in the list wins. A missing list or a year
  // without an award gives undefined.
  const awardYear = readNumber(useFeatureFlagData(FeatureFlagNames.BestOf), 'year');
  return awards?.find(({ year }) => year === awardYear)?.category;
};

export function BestOfAwardsBanner({ bestOfAwards, enableOfferDetailStyle = false }: Props) {
  // The hook runs before the early return, as hooks must run in the same order on every render. An
  // empty category also draws nothing.
  const category = useAwardOfTheYear(bestOfAwards);
  if (!category) return null;

  // Both style sheets need the same three keys, banner, picture and text, because the code below
  // reads them from whichever is chosen.
  const look = enableOfferDetailStyle ? inDetails : onCard;
  return (
    <View style={[styles.row, look.banner]}>
      <QHImage automationNodeName="BestOfAwardsIcon" source={bestOfAward} style={look.picture} />
      <AppText style={[styles.text, look.text]}>{category}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, color: colors['neutral-darkest'] },
});

/**
 * Only the top corners are rounded, because the strip is the first thing in the card and the rest
 * of the card follows directly below it.
 */
const onCard = StyleSheet.create({
  banner: {
    gap: Metrics.SPACING_XS,
    paddingVertical: Metrics.SPACING_XS,
    paddingHorizontal: Metrics.SPACING_SMALL,
    borderTopLeftRadius: Metrics.standardBorderRadius,
    borderTopRightRadius: Metrics.standardBorderRadius,
    backgroundColor: colors['green-lightest'],
  },
  picture: { width: 27, height: 32 },
  text: Fonts.style.bodyXs,
});

const inDetails = StyleSheet.create({
  banner: {
    gap: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_XL,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
  },
  picture: { width: 35, height: 42 },
  text: Fonts.style.body,
});
