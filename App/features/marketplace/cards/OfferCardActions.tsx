/*
 * Draws the buttons at the foot of an offer card and the small print under them. The first button
 * calls onApply, whose meaning the parent has already chosen; the second opens the review after
 * reporting the press. When the offer's own button leads to a review, the second button and the
 * insurance note are both dropped. Partner name, phone number and insurance note then share one
 * wrapping row.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { ImpressionContext } from '@/components/contexts';
import { AppText } from '@/components/text/AppText';
import { EntityPlacementCtaTypeEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { ProductOffer } from '../offers/ProductOffer';
import { CallLink } from '../public/CallLink';

interface Props {
  offer: ProductOffer;
  onApply: () => void;
}

/** The offer's own button with its small print, and beside it the way to our review. */
export function OfferCardActions({ offer, onApply }: Props) {
  // Read from the nearest impression around the buttons, so a review press is reported against the
  // card it was made on. It is undefined where no impression surrounds them.
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const { openPage } = useNavigate();
  const { cta, phoneNumber } = offer;

  // A missing cta makes this false, so such an offer keeps its review button and its insurance
  // note.
  const leadsToReview = cta?.type === EntityPlacementCtaTypeEnum.ReadReview;
  const reviewLink = leadsToReview ? null : offer.reviewLink;
  const insurance = leadsToReview ? null : offer.federallyInsuredAnnotation;
  // There is no room for "on Northlight's website".
  const partner = cta?.subtext?.replace(/'s .*website/g, '');

  // Both analytics systems are told before the page opens. The link is a parameter because the
  // caller has already checked that it is not empty.
  const readReview = (link: string) => {
    trackInteraction({ entity_name: 'product_read_review', impression_id: impressionId });
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MARKET.READ_REVIEW);
    openPage(link);
  };

  // An empty cta text is passed as undefined, the same as a missing one. The partner gets a comma
  // only if an insurance note follows: "on Northlight Savings's website" is cut to "on Northlight
  // Savings" and, with "Member FDIC", is written "on Northlight Savings,".
  return (
    <View>
      <View style={styles.buttons}>
        <Button automationNodeName="ApplyNowButton" style={styles.button} onPress={onApply}>
          {cta?.text || undefined}
        </Button>
        {!!reviewLink && (
          <Button
            automationNodeName="ReadReviewButton"
            type={ButtonTypes.LightGreen}
            style={styles.button}
            onPress={() => readReview(reviewLink)}
          >
            {t('productOfferReadReviewTitle')}
          </Button>
        )}
      </View>
      <View style={styles.smallPrint}>
        {!!partner && (
          <AppText automationNodeName="InstitutionName" style={styles.note}>
            {insurance ? `${partner},` : partner}
          </AppText>
        )}
        {!!phoneNumber && (
          <CallLink phone={phoneNumber} style={styles.phone}>
            {phoneNumber}
          </CallLink>
        )}
        {!!insurance && (
          <AppText automationNodeName="FederallyInsuredAnnotation" style={styles.note}>
            {insurance}
          </AppText>
        )}
      </View>
    </View>
  );
}

/**
 * The buttons share the row equally through flex: 1, and one alone fills it. Phone and notes take
 * the same legal style, whose lineHeight also gives the reserved height, so a change of that style
 * moves them together. It is a minimum, so a third line makes the block grow.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: Metrics.SPACING_XS },
  // Half a card of a small phone has just enough room for "Read review".
  button: { flex: 1, margin: 0, minHeight: 44, paddingHorizontal: Metrics.SPACING_XXS },
  /** Two lines are kept free, so that the buttons of neighbouring cards stand level. */
  smallPrint: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'flex-start',
    columnGap: Metrics.SPACING_XXS,
    minHeight: 2 * Fonts.style.legal.lineHeight,
    marginTop: Metrics.SPACING_XXS,
  },
  phone: { ...Fonts.style.legal, marginTop: 0 },
  note: { ...Fonts.style.legal, textAlign: 'center', color: DesignTokens.colors['neutral-darker'] },
});
