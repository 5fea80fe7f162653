/*
 * Lays out one column, with the header above the details; both scroll together, apart from the
 * other columns. Everything but index goes on to the header unchanged, while the details get just
 * the texts and the link they show.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { ComparisonCardDetails } from './ComparisonCardDetails';
import { ComparisonCardHeader, type ComparisonCardHeaderProps } from './ComparisonCardHeader';

const { screen } = ApplicationStyles;

interface Props extends ComparisonCardHeaderProps {
  /** Among the compared cards. The primary one has none. */
  index?: number;
}

/** One column of the comparison. */
export function ComparisonCard({ index, ...header }: Props) {
  const { details, derivedDetails } = header.card;
  // A compared column draws its right border, which also serves as the left edge of its neighbour.
  // Only the one at index 0 needs a left border of its own.
  return (
    <View
      style={[styles.column, header.isPrimaryCard ? styles.primary : styles.compared, index === 0 && screen.borderLeft]}
    >
      <ScrollView showsVerticalScrollIndicator={false}>
        <ComparisonCardHeader {...header} />
        <ComparisonCardDetails
          rewardRateNotes={details?.rewardRateNotes}
          prosBullets={details?.prosBullets}
          consBullets={details?.consBullets}
          termsFeesLink={derivedDetails?.termsFeesRedirectLink}
        />
      </ScrollView>
    </View>
  );
}

const { dropShadowHeight } = Metrics;

/**
 * The primary column and one compared column take 0.96 of the screen's width, which leaves 0.04
 * for the edge of the next.
 */
const styles = StyleSheet.create({
  column: { width: 0.48 * Metrics.screenWidth },
  primary: {
    ...ApplicationStyles.dropShadow,
    shadowRadius: 2 * dropShadowHeight,
    shadowOffset: { width: dropShadowHeight, height: dropShadowHeight },
    borderRightWidth: Metrics.standardBorderWidth,
    borderColor: DesignTokens.colors['neutral-lighter'],
  },
  compared: { ...screen.borderTop, ...screen.borderRight },
});
