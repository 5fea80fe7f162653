/*
 * Offers one button that leads on from a compared card, with a line naming the issuer beneath it.
 * The card is first mapped to offer details, and these decide between applying and reading the
 * issuer's page. Applying goes through useApply, with the impression's facts attached, and is
 * tracked; the issuer's page is simply opened. If neither way exists, nothing is rendered.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { ImpressionContext } from '@/components/contexts';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { useApply } from '../cards/useApply';
import { getDetailsImpression } from '../marketplaceAnalytics';
import { mapQuery0CreditCardOfferDetails } from '../public/mapQuery0CreditCardOfferDetails';
import type { ComparedCard } from './comparedCards';

/** The way to a compared card: its application if we are the issuer's partner, or else the issuer's page about it. */
export function CardApplicationDetails({ card }: { card: ComparedCard }) {
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const { openPage } = useNavigate();
  const apply = useApply();
  const offer = mapQuery0CreditCardOfferDetails(card);
  // Stays below the hooks, so that a card without an offer doesn't change how many of them run.
  if (!offer) return null;

  // The issuer's name is renamed because the translation takes it under the key institutionName.
  const { applyLink, issuerInfoUrl, issuerName: institutionName } = offer;
  const applyNow = () => {
    const facts = { id: card.id, institutionId: card.institution?.id, applyLink };
    // The answer of apply isn't needed: this handler is used only when applyLink is set, and in
    // that case apply doesn't return false.
    apply(offer, impressionId, getDetailsImpression(PRODUCT_TYPES.CREDIT_CARDS, facts));
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.COMPARE_CARDS.APPLY_NOW, { cardId: offer.id });
  };
  // Being undefined also says that there is no page, which the check below relies on.
  const learnMore = issuerInfoUrl ? () => openPage(issuerInfoUrl, { pushToContainer: true }) : undefined;
  // Both conditions are needed. An offer with a link that isn't monetizing gets the Learn more
  // button if the issuer has a page, and no button if it hasn't.
  const canApply = offer.isMonetizing && applyLink;
  if (!canApply && !learnMore) return null;

  return (
    <>
      <Button automationNodeName="ApplyNow" style={styles.button} onPress={canApply ? applyNow : learnMore}>
        {t(canApply ? 'applyNow' : 'learnMore')}
      </Button>
      {!!institutionName && (
        <AppText numberOfLines={2} style={styles.issuer}>
          {t('recommendedCardDetailsApplyNowText', { institutionName })}
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, marginHorizontal: Metrics.SPACING_XXS, marginTop: 0, marginBottom: Metrics.SPACING_XXS },
  issuer: { ...Fonts.style.legal, textAlign: 'center', color: DesignTokens.colors['neutral-darker'] },
});
