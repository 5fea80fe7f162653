/*
 * Builds the top of a column: image, close button, name, rating, an action area and a score area.
 * The last two depend on isPrimaryCard: the member's card shows a pill, a link to choose another
 * card and the member's score, while a compared card shows its application details and the
 * recommended range. Since the columns are separate components that can't measure each other, they
 * line up only through the fixed heights in the styles. A new element between the areas has to
 * have the same height in both kinds of column.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { withScheme } from '@/formatters/withScheme';
import { close } from '@/Images/globalIcons';
import { inactiveCard } from '@/Images/marketplace';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { formatScoreRange } from '../offers/approvalOdds';
import { OfferImage } from '../public/OfferImage';
import { CardApplicationDetails } from './CardApplicationDetails';
import type { ComparedCard } from './comparedCards';
import { QHRating } from './QHRating';

const { colors } = DesignTokens;
const { legal, bodySmall, bodyXs } = Fonts.style;

/** @public */
export const COMPARE_CARD_IMAGE_SIZE = { width: 100, height: 65 };

/**
 * The score and onViewAnotherCard are read only for the primary card. The close button depends on
 * isDismissible alone and not on the kind of card, so a column without that flag can't be sent
 * away.
 */
export interface ComparisonCardHeaderProps {
  card: ComparedCard;
  isPrimaryCard?: boolean;
  /** Of the member, for the primary card. */
  creditScore?: number | null;
  onViewAnotherCard?: () => void;
  isDismissible?: boolean;
  handleHideCard?: (legacyId: number) => void;
}

/** The upper part of a column. Its areas are equally high in all columns, so that the eye can go across. */
export function ComparisonCardHeader({
  card,
  isPrimaryCard,
  creditScore,
  onViewAnotherCard,
  isDismissible,
  handleHideCard,
}: ComparisonCardHeaderProps) {
  const { details } = card;
  // Decoded once, as both the visible title and the close button's label for screen readers use
  // it.
  const name = transformHtmlEntities(card.name);
  // The close button needs details as well as the flag, because the legacy id it reports comes
  // from there. It is positioned absolutely, so its presence in one column and absence in another
  // doesn't shift the areas below.
  return (
    <View style={styles.header}>
      <OfferImage
        automationNodeName="CardImage"
        uri={withScheme(details?.imageSourceLarge)}
        placeholder={inactiveCard}
        {...COMPARE_CARD_IMAGE_SIZE}
      />
      {isDismissible && details && (
        <Touchable
          automationNodeName="CardImage"
          accessibilityLabel={`${t('close')}: ${name}`}
          hitSlop={Metrics.defaultHitSlop}
          style={styles.close}
          onPress={() => handleHideCard?.(details.legacyId)}
        >
          <QHImage automationNodeName="Icon" source={close} tintColor={colors['neutral-darker']} />
        </Touchable>
      )}
      <AppText
        automationNodeName="CompareCardsCreditCardName"
        accessibilityRole="header"
        numberOfLines={3}
        style={styles.name}
      >
        {name}
      </AppText>
      <QHRating rating={details?.rating} />
      <View style={styles.actionArea}>
        {isPrimaryCard ? <YourCard onViewAnotherCard={onViewAnotherCard} /> : <CardApplicationDetails card={card} />}
      </View>
      <View style={styles.scoreArea}>
        {isPrimaryCard ? (
          <YourScore score={creditScore} />
        ) : (
          <RecommendedScore range={formatScoreRange(details?.minFico, details?.maxFico)} />
        )}
      </View>
    </View>
  );
}

/**
 * Returns a fragment, so that the pill and the link are laid out directly by the action area,
 * whose height is set by the parent.
 */
const YourCard = ({ onViewAnotherCard }: Pick<ComparisonCardHeaderProps, 'onViewAnotherCard'>) => (
  <>
    <AppText automationNodeName="PrimaryCardHeader" style={styles.pill}>
      {t('yourCard').toUpperCase()}
    </AppText>
    <Link automationNodeName="ViewAnotherCard" style={bodyXs} onPress={onViewAnotherCard}>
      {t('viewAnotherCard')}
    </Link>
  </>
);

/**
 * Both a missing score and 0 give false, which renders nothing. The score area around it keeps its
 * height, so the column stays level with the others.
 */
const YourScore = ({ score }: { score?: number | null }) =>
  !!score && (
    <>
      <AppText automationNodeName="YourCreditScore" style={styles.scoreLabel}>
        {t('yourCreditScore')}
      </AppText>
      <AppText automationNodeName="RecommendedCreditScore" style={styles.score}>
        {score}
      </AppText>
    </>
  );

/**
 * Stands in the same area as YourScore and shares its label and number styles, so the member's
 * score and the range can be compared across the columns. The range arrives as finished text from
 * formatScoreRange.
 */
const RecommendedScore = ({ range }: { range: string }) => (
  <>
    <TextWithInlineTooltip
      automationNodeName="RecommendedCreditScoreToolip"
      type={TOOLTIP_TYPES.MAXIMIZE_RECOMMENDED_CREDIT_SCORE_RANGE}
      text={t('approvalOddsRecommendedCreditScore')}
      textStyle={[styles.scoreLabel, styles.explainedLabel]}
      inlineImageStyle={styles.infoIcon}
      tooltipTitle={t('approvalOddsRecommendedCreditScore')}
      tooltipText={t('approvalOddsRecommendedCreditScoreTooltipDescription')}
    />
    <AppText automationNodeName="RecommendedCreditScore" style={styles.score}>
      {range}
    </AppText>
  </>
);

/**
 * Heights are sums of line heights and spacings, so a change to a font style or to the content of
 * an area must be followed here. With a line height of 20, say, the name takes 60 whether it fills
 * one line or three, which matches numberOfLines. The score area has room for two label lines and
 * one number; flex-end puts the numbers at the same level even if one label needs a single line.
 * The pill hides its overflow because iOS otherwise paints a text's background past the rounded
 * corners.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: Metrics.SPACING_XL, paddingHorizontal: Metrics.SPACING_XS },
  close: { position: 'absolute', top: Metrics.SPACING_XS, right: Metrics.SPACING_XS },
  name: {
    ...bodySmall,
    height: 3 * bodySmall.lineHeight,
    marginTop: Metrics.SPACING_SMALL,
    textAlign: 'center',
    fontWeight: Fonts.weight.bold,
    color: colors['neutral-darkest'],
  },
  actionArea: {
    alignSelf: 'stretch',
    height: 44 + Metrics.SPACING_XXS + 2 * legal.lineHeight,
    marginTop: Metrics.SPACING_MEDIUM,
  },
  pill: {
    ...legal,
    alignSelf: 'center',
    marginVertical: Metrics.SPACING_SMALL,
    paddingVertical: Metrics.SPACING_XXS,
    paddingHorizontal: Metrics.SPACING_SMALL,
    borderRadius: Metrics.SPACING_SMALL,
    overflow: 'hidden',
    fontWeight: Fonts.weight.bold,
    color: colors['neutral-darkest'],
    backgroundColor: colors['neutral-lighter'],
  },
  scoreArea: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: 2 * legal.lineHeight + bodySmall.lineHeight + 2 * Metrics.SPACING_SMALL,
    paddingBottom: Metrics.SPACING_SMALL,
  },
  scoreLabel: { ...legal, textAlign: 'center', color: colors['neutral-darker'] },
  // So narrow that its two lines fill it, and the icon stands right after them.
  explainedLabel: { maxWidth: 90 },
  infoIcon: { width: Metrics.icons.xs, height: Metrics.icons.xs, marginBottom: 2 },
  score: { ...bodySmall, fontWeight: Fonts.weight.bold, color: colors['neutral-darkest'] },
});
