/*
 * Shows the editorial rating as a star, a number and "/5", with a tooltip on the "/5" that
 * explains the rating. The number is a link when the offer has a review and plain text otherwise,
 * so the row looks complete either way. The surrounding impression's id is read here and sent when
 * the tooltip is opened.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Link } from '@/components/buttons/Link';
import { ImpressionContext } from '@/components/contexts';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { star } from '@/Images/marketplace';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { Fonts, Metrics } from '@/theme';
import { offerCardStyles } from './offerCardStyles';

/**
 * Kept outside the component, since nothing in it depends on the offer: all ratings report the
 * tooltip's impression with the same payload.
 */
const TOOLTIP_IMPRESSION = {
  eventType: 'tooltip_impression',
  entityName: 'quillhaven_rating_tooltip',
  payload: { additional_attributes: { tooltip_type: TOOLTIP_TYPES.QUILLHAVEN_RATING } },
};

/** A touch on the star counts too. */
const VALUE_HIT_SLOP = { ...Metrics.defaultHitSlop, left: 30 };

interface Props {
  /**
   * Must be a number: the caller leaves this component out for a null rating, while 0 is drawn as
   * "0.0".
   */
  rating: number;
  reviewLink?: string | null;
}

/** What our editors think of the offer. The number leads to their review. */
export function OfferCardRating({ rating, reviewLink }: Props) {
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const { openPage } = useNavigate();
  // One decimal is always written, so 4 becomes "4.0" and 4.56 becomes "4.6", and ratings line up
  // from card to card.
  const value = rating.toFixed(1);

  // The link's accessibility label joins the number with the review title, because the number
  // alone would not say where it leads. An empty reviewLink counts as none and gives plain text.
  // The star is not part of the link; the wider left hit slop makes touches on it reach the
  // number.
  return (
    <View style={styles.row}>
      <AppText automationNodeName="QhRatingLabel" style={offerCardStyles.label}>
        {t('qhRating')}
      </AppText>
      <QHImage automationNodeName="QhRatingStarIcon" source={star} style={styles.star} />
      {reviewLink ? (
        <Link
          automationNodeName="QhRatingValueLink"
          accessibilityLabel={`${value}, ${t('productOfferReadReviewTitle')}`}
          style={Fonts.style.bodySmall}
          hitSlop={VALUE_HIT_SLOP}
          onPress={() => openPage(reviewLink)}
        >
          {value}
        </Link>
      ) : (
        <AppText automationNodeName="QhRatingValue" style={[offerCardStyles.value, Fonts.style.bodySmall]}>
          {value}
        </AppText>
      )}
      <TextWithInlineTooltip
        automationNodeName="QhRatingValueDenominator"
        type={TOOLTIP_TYPES.QUILLHAVEN_RATING}
        text="/5"
        textStyle={[offerCardStyles.label, Fonts.style.bodySmall]}
        inlineImageStyle={offerCardStyles.tooltipIcon}
        tooltipTitle={t('qhRating')}
        tooltipText={t('qhRatingTooltipText')}
        tooltipAutoSentenceCase={false}
        impressionProps={TOOLTIP_IMPRESSION}
        trackTooltipOpened={() =>
          trackInteraction({ entity_name: 'open_quillhaven_rating_tooltip', impression_id: impressionId })
        }
      />
    </View>
  );
}

/**
 * The star's end margin is the smaller of its two, which keeps it visually with the number that
 * follows and not with the label before it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  star: {
    width: Metrics.icons.smaller,
    height: Metrics.icons.smaller,
    marginStart: Metrics.SPACING_XS,
    marginEnd: Metrics.SPACING_XXXS,
  },
});
