/*
 * Lays a translucent message over an offer card, naming the card and offering to undo the claim.
 * The parent mounts it only while the claim is fresh and holds all the state; this component just
 * reports its impression and passes the undo press on. It fills its nearest parent View, so that
 * parent has to be exactly as large as the card and must draw the overlay after it.
 */
import { StyleSheet, View } from 'react-native';
import { ImpressionWrapper } from '@/components/impressions';
import { SpacerView } from '@/components/layout/SpacerView';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { InlineLinkLoader } from '../public/InlineLinkLoader';

const { colors } = DesignTokens;

interface Props {
  offerName?: string | null;
  /**
   * May return a promise: the result is typed unknown, and the handler goes unchanged to
   * InlineLinkLoader.
   */
  onUndo: () => unknown;
  /**
   * The three analytics fields repeat the place of the covered card, so that the message is
   * reported at the same section and position as the offer beneath it.
   */
  analyticsSectionName?: string;
  analyticsSectionPosition?: number;
  analyticsElementPosition?: number;
}

/** Covers an offer whose card the member has just said they hold. */
export const MyWalletCreditCardOverlay = ({ offerName, onUndo, ...place }: Props) => (
  <View style={[StyleSheet.absoluteFill, styles.veil]}>
    <ImpressionWrapper
      eventType="element_impression"
      entityName="added_credit_card_message"
      payload={{
        section_position: place.analyticsSectionPosition,
        element_position: place.analyticsElementPosition,
        section_name: place.analyticsSectionName,
      }}
      shouldFlexContainer={false}
    >
      <View role="status" style={styles.message}>
        <AppText automationNodeName="myWalletCreditCardOfferOverlayTitle" style={[styles.text, Fonts.style.title]}>
          {t('myWalletCreditCardOfferOverlayTitle')}
        </AppText>
        <SpacerView spacingSize="SPACING_XS" />
        <AppText
          automationNodeName="myWalletCreditCardOfferOverlayDescription"
          style={[styles.text, Fonts.style.bodySmall]}
        >
          {t('myWalletCreditCardOfferOverlayDescription', { name: offerName })}
        </AppText>
        <SpacerView spacingSize="SPACING_XXXXXL" />
        <InlineLinkLoader automationNodeName="myWalletCreditCardOfferOverlayUndoLink" onPress={onUndo}>
          {t('myWalletCreditCardOfferOverlayUndoLink')}
        </InlineLinkLoader>
      </View>
    </ImpressionWrapper>
  </View>
);

/**
 * The veil is white at 0.9 opacity, so a tenth of the card's colours still shows through behind
 * the text. It has the standard corner radius, and justifyContent centres the message in the
 * card's height.
 */
const styles = StyleSheet.create({
  veil: {
    justifyContent: 'center',
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  message: { alignItems: 'center', padding: Metrics.SPACING_XL },
  text: { textAlign: 'center', color: colors['neutral-darkest'] },
});
