/*
 * Draws one wallet card as a touchable picture and reports its impression with the offer's
 * marketplace ids. The card's offer may be absent, so its picture, name and ids are read with
 * optional chaining. A single piece of state links the two layers: the named blank shows first,
 * and the picture's onLoad takes it away. The size is worked out once, when the module loads, and
 * both the frame and the picture use it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import type { WalletCardFragmentFragment } from '@/graphql/generated/operations';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { CREDIT_CARD_IMAGE_ASPECT_RATIO } from '../cardImageSize';

const { colors } = DesignTokens;

/**
 * The screen's width less a medium margin on both sides. With a margin of 16, a screen 390 wide
 * gives 358, and an aspect ratio of 1.6 would then make the height 223.75.
 */
const CARD_WIDTH = Metrics.screenWidth - 2 * Metrics.SPACING_MEDIUM;
export const walletCardHeight = CARD_WIDTH / CREDIT_CARD_IMAGE_ASPECT_RATIO;
const CARD_RADIUS = isAndroid ? 8 : 16;

interface Props {
  card: WalletCardFragmentFragment;
  /**
   * Goes into the impression as element_position and into the automation name, so it should differ
   * between cards shown together.
   */
  position: number;
  onPress: () => void;
}

/** A card of the member's wallet, as large as the screen is wide. Until its picture is there, its name stands for it. */
export function WalletCard({ card: { offer }, position, onPress }: Props) {
  // Without a source no picture is mounted, onLoad can't fire, and the name stays for good.
  const source = offer?.image?.source;
  // Turns true in onLoad alone, so a picture that fails to load leaves the name in view.
  const [isDrawn, setDrawn] = useState(false);
  return (
    <ImpressionWrapper
      eventType="added_card_impression"
      entityName="added_card"
      shouldFlexContainer={false}
      payload={{
        section_position: 0,
        element_position: position,
        section_name: 'added_cards',
        additional_attributes: {
          marketplace_institution_id: offer?.analyticsProps?.institutionId,
          marketplace_product_id: offer?.analyticsProps?.productId,
          marketplace_offer_id: offer?.analyticsProps?.offerId,
        },
      }}
    >
      <Touchable
        automationNodeName={`wallet-card-${position}`}
        accessibilityLabel={offer?.displayName ?? undefined}
        activeOpacity={1}
        onPress={onPress}
        style={styles.card}
      >
        {!isDrawn && (
          <View aria-hidden style={styles.blank}>
            <AppText numberOfLines={1} style={styles.name}>
              {offer?.displayName}
            </AppText>
          </View>
        )}
        {source && (
          <QHImage
            automationNodeName={`wallet-card-${source}`}
            source={{ uri: source }}
            resizeMode="stretch"
            style={styles.picture}
            onLoad={() => setDrawn(true)}
          />
        )}
      </Touchable>
    </ImpressionWrapper>
  );
}

/**
 * The blank fills the card absolutely and takes no room in the layout, so the picture doesn't move
 * when the blank goes. The hidden overflow cuts the square picture to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: CARD_WIDTH,
    height: walletCardHeight,
    borderRadius: CARD_RADIUS,
    overflow: 'hidden',
  },
  /** Its edge keeps it apart from the blank card that it lies on. */
  blank: {
    ...StyleSheet.absoluteFill,
    padding: Metrics.SPACING_MEDIUM,
    borderWidth: Metrics.standardBorderWidth,
    borderRadius: CARD_RADIUS,
    borderColor: colors['neutral-light'],
    backgroundColor: colors['neutral-lighter'],
  },
  name: { ...Fonts.style.titleSmall, color: colors['neutral-darker'] },
  picture: { width: CARD_WIDTH, height: walletCardHeight },
});
