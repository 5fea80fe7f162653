/*
 * Draws one recommended card from top to bottom: picture, disclosure, name, reasons and facts,
 * with the bar to apply below the scrolling part. The offer feeds both the view and the analytics:
 * one impression payload serves the wrapper and `ApplyBar`, and one cleaned card name serves the
 * header, the reasons and the events. Pulling to refresh and its handlers come from a context, not
 * from props.
 */
import { useContext, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { ImpressionWrapper } from '@/components/impressions';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { AdvertiserDisclosureWithImpression } from '@/components/text/AdvertiserDisclosure';
import { AppText } from '@/components/text/AppText';
import { MonetizableEnum } from '@/constants/marketplace';
import { OfferImage } from '@/features/marketplace/public/OfferImage';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { withScheme } from '@/formatters/withScheme';
import { inactiveCard } from '@/Images/marketplace';
import { PageImpression } from '@/navigation/PageImpression';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { PYCR_CARD_IMAGE_HEIGHT, PYCR_CARD_IMAGE_WIDTH } from '../cardImageSize';
import { ApplyBar } from './ApplyBar';
import { CardFacts } from './CardFacts';
import { describeRecommendation } from './describeRecommendation';
import { ReasonsPanel } from './ReasonsPanel';
import type { RecommendationRequest, RecommendedCard, RecommendedOffer } from './RecommendedCard';
import { BCFY_COMPLEMENTARY, BCFY_OVERALL } from './recommendationKinds';

/**
 * `cardRecCategory` and `categories` are optional, as a link opens the screen without them.
 */
interface Props extends RecommendationRequest {
  /**
   * Narrows the recommendation to one that has its card, so the caller must check for null first
   * and nothing below needs to.
   */
  recommendation: RecommendedCard & { rewardsCreditCard: NonNullable<RecommendedCard['rewardsCreditCard']> };
}

/**
 * Whether the offer counts as monetizable follows from its link: with an `applyLink` it is
 * `YesAssumed`, without one it is `No` and `destination_url` is undefined.
 */
const getImpressionPayload = ({ id, institution, derivedDetails }: RecommendedOffer) => ({
  destination_url: derivedDetails?.applyLink,
  marketplace_institution_id: institution?.id,
  marketplace_offer_id: id,
  marketplace_product_type: 'credit_cards',
  monetizable: derivedDetails?.applyLink ? MonetizableEnum.YesAssumed : MonetizableEnum.No,
  section_name: 'native_market_see_details',
});

export function RecommendedCardDetails({ recommendation, cardRecCategory, categories }: Props) {
  const { push } = useNavigate();
  // Splits the switch from the rest of the context, because the remaining values are spread onto
  // `RefreshControl` as its props.
  const { enableRefreshControl, ...refresh } = useContext(RefreshControlContext);
  const card = recommendation.rewardsCreditCard;
  // Entities are converted once here, so that the screen, the sentences and the analytics carry
  // the same name.
  const cardName = transformHtmlEntities(card.offer.name);
  const impressionPayload = getImpressionPayload(card.offer);
  // Also true when no kind was given. The link to other categories therefore needs `categories` as
  // well: a screen opened with neither shows no such link, and "DINING" with a list shows it.
  const isForCategory = cardRecCategory !== BCFY_OVERALL && cardRecCategory !== BCFY_COMPLEMENTARY;

  // Reports the recommendation after the first drawing, and again when the name or the kind
  // changes. Other drawings, such as those during a refresh, don't count as a new impression.
  useEffect(() => {
    // An impression without a name is not reported.
    if (!cardName) return;
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.BEST_CARD_FOR_YOU_REC_IMPRESSION, {
      cardName,
      category: cardRecCategory,
    });
  }, [cardName, cardRecCategory]);

  // Missing details are replaced by an empty object, so the reasons are still drawn, in their more
  // general wording. `ApplyBar` stands outside the scroll view and thus stays in place while the
  // content moves.
  return (
    <PageImpression>
      <ImpressionWrapper eventType="product_impression" payload={impressionPayload}>
        <View style={ApplicationStyles.screen.mainContainer}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            refreshControl={enableRefreshControl ? <RefreshControl {...refresh} /> : undefined}
          >
            <OfferImage
              uri={withScheme(card.offer.details?.imageSourceLarge)}
              placeholder={inactiveCard}
              width={PYCR_CARD_IMAGE_WIDTH}
              height={PYCR_CARD_IMAGE_HEIGHT}
              style={styles.picture}
            />
            <AdvertiserDisclosureWithImpression style={styles.disclosure} />
            <AppText accessibilityRole="header" style={styles.name}>
              {cardName}
            </AppText>
            <ReasonsPanel
              reasons={describeRecommendation(recommendation.recommendationDetails ?? {}, cardRecCategory, cardName)}
              onChooseCategory={
                isForCategory && categories
                  ? () => push(withProps(ScreenConfigs.Rewards.RecommendedCardCategory, { categories }))
                  : undefined
              }
            />
            <CardFacts card={card} />
          </ScrollView>
          <ApplyBar
            offer={card.offer}
            impressionPayload={impressionPayload}
            eventDetails={{ cardName, category: cardRecCategory }}
          />
        </View>
      </ImpressionWrapper>
    </PageImpression>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginVertical: Metrics.SPACING_MEDIUM },
  disclosure: { alignItems: 'flex-start', marginStart: Metrics.SPACING_MEDIUM },
  name: {
    ...Fonts.style.title,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginTop: Metrics.SPACING_XS,
    marginBottom: Metrics.SPACING_MEDIUM,
    color: DesignTokens.colors['neutral-darkest'],
  },
});
