/*
 * Supplies the pieces that the top number tiles are put together from: the title, the value, the
 * line below it and the picture. They keep no state and fetch nothing, so a tile's look follows
 * from its props and the theme alone. Money and scores share one value style, which keeps the
 * numbers alike from tile to tile.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { FittedLine } from '@/components/text/FittedLine';
import { Title } from '@/components/text/Title';
import { formatCurrencyString } from '@/formatters';
import type { Picture } from '@/Images/picture';
import { type ColorToken, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/**
 * The title is drawn in a different shade while the feature isn't activated.
 */
export const TopNumberTileTitle = ({ title, isActivated }: { title: string; isActivated: boolean }) => (
  <Title size="XS" color={isActivated ? 'neutral-darkest' : 'neutral-darker'}>
    {title}
  </Title>
);

interface SubTextProps {
  /**
   * Null or undefined leaves the line blank but doesn't remove its row.
   */
  text?: string | null;
  textColor?: ColorToken;
  icon?: ReactNode;
}

/**
 * The row is at least one text line high even without text, so a tile that has nothing to say
 * keeps the same layout as the others. Longer text is cut after two lines.
 */
export const TopNumberTileSubText = ({ text, textColor = 'neutral-darker', icon }: SubTextProps) => (
  <View style={styles.subRow}>
    {icon}
    <AppText numberOfLines={2} style={[styles.subText, { color: colors[textColor] }]}>
      {text}
    </AppText>
  </View>
);

export const TopNumberTileMoneyValue = ({
  value,
  shouldAbbreviate,
}: {
  /**
   * Goes to the formatter as it is, so the formatter also decides what a missing amount looks
   * like.
   */
  value?: number | null;
  shouldAbbreviate?: boolean;
}) => (
  <FittedLine>
    <AppText style={styles.value}>
      {formatCurrencyString(value, { minimum: 1_000_000, numDecimalPlacesForAbbreviatedValues: 2, shouldAbbreviate })}
    </AppText>
  </FittedLine>
);

interface ScoreProps {
  score: number | string;
  isBlocked: boolean;
  creditStatus?: string | null;
}

/**
 * The status is lowered first and capitalized by its style, so "EXCELLENT" is held as "excellent"
 * and shown as "Excellent". An empty or missing status leaves only the score. The row may wrap,
 * which moves the status below the score when large text leaves no room beside it.
 */
export const TopNumberTileCreditScoreValue = ({ score, isBlocked, creditStatus }: ScoreProps) => (
  <View style={styles.scoreRow}>
    <AppText style={[styles.value, isBlocked && styles.blocked]}>{score}</AppText>
    {creditStatus ? <AppText style={styles.creditStatus}>{creditStatus.toLowerCase()}</AppText> : null}
  </View>
);

export const TopNumberTileImage = ({ imgSource }: { imgSource: Picture }) => (
  <QHImage automationNodeName="topNumberImage" source={imgSource} style={styles.image} />
);

/**
 * `blocked` works only because it comes after `value` in the style array and overrides its colour.
 * `flexShrink` lets a long sub text wrap beside its icon instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  subRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_XXS,
    minHeight: Fonts.style.bodyXs.lineHeight,
  },
  subText: { ...Fonts.style.bodyXs, flexShrink: 1 },
  value: { ...Fonts.style.title, color: colors['neutral-darkest'] },
  blocked: { color: colors['neutral-dark'] },
  scoreRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Metrics.SPACING_XXS },
  creditStatus: { ...Fonts.style.legal, color: colors['neutral-darkest'], textTransform: 'capitalize' },
  image: { alignSelf: 'center' },
});
