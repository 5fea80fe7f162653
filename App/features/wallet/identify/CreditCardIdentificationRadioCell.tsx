/*
 * One card in a list of radio buttons: mark, picture and name. It keeps no state; the host says
 * whether it is selected and changes that when `onPress` brings it the offer. A press is tracked
 * here first, so hosts needn't report the choice themselves.
 */
import { StyleSheet } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { choiceCardStyles } from '@/components/inputs/choiceCardStyles';
import { RadioMark } from '@/components/inputs/RadioMark';
import { AppText } from '@/components/text/AppText';
import { OfferImage } from '@/features/marketplace/public/OfferImage';
import { inactiveCard } from '@/Images/marketplace';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { IDENTIFICATION_FORM, trackCardChoice } from '../trackCardChoice';
import type { CandidateOffer } from './useCandidateOffers';

const { colors } = DesignTokens;

interface Props {
  /**
   * Goes back to the host whole through `onPress`, so the host needs no lookup by id.
   */
  offer: CandidateOffer;
  /** One of the institution's cards, not one of the member's. */
  isRecommended: boolean;
  /**
   * Drives the mark, the border style and the state told to screen readers alike. It changes when
   * the host passes a new value, not by the press itself.
   */
  isSelected: boolean;
  /**
   * Stops presses and fades the row, but leaves the selection visible.
   */
  disabled?: boolean;
  onPress: (offer: CandidateOffer) => void;
}

export const CreditCardIdentificationRadioCell = configureAutomationTaxonomyNode()(
  function CreditCardIdentificationRadioCell({ offer, isRecommended, isSelected, disabled, onPress }: Props) {
    // `isSelected` is always true here, because a radio button can be chosen but not cleared by a
    // press; pressing the chosen row again reports and calls `onPress` once more. `isHeld` is the
    // reverse of `isRecommended`: a card from the member's own section is sent as held, one from
    // the institution's as not held.
    const select = () => {
      trackCardChoice({
        formName: IDENTIFICATION_FORM,
        name: offer.displayName,
        offerId: offer.id,
        institutionId: offer.analyticsProps?.institutionId,
        productId: offer.analyticsProps?.productId,
        isSelected: true,
        isHeld: !isRecommended,
      });
      onPress(offer);
    };

    return (
      <Touchable
        accessibilityRole="radio"
        aria-checked={isSelected}
        disabled={disabled}
        onPress={select}
        style={[
          choiceCardStyles.card,
          styles.box,
          isSelected && choiceCardStyles.selected,
          disabled && styles.disabledBox,
        ]}
      >
        <RadioMark isSelected={isSelected} />
        <OfferImage
          automationNodeName="CreditCardImage"
          uri={offer.image?.source}
          placeholder={inactiveCard}
          width={64}
          height={40}
          style={styles.picture}
        />
        <AppText automationNodeName="CreditCardName" style={styles.name}>
          {offer.displayName}
        </AppText>
      </Touchable>
    );
  },
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_XS,
    padding: Metrics.SPACING_MEDIUM,
  },
  disabledBox: { opacity: Metrics.disabledOpacity },
  picture: { borderRadius: 3, overflow: 'hidden' },
  name: { ...Fonts.style.body, flex: 1, color: colors['neutral-darkest'] },
});
