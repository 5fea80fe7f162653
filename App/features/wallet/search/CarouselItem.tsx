/*
 * Draws one selected card as a picture with a badge on its corner, the whole of it a single
 * button. A press hands the same card object back to removeCard, and the item disappears only when
 * the parent passes a list without it.
 */
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import { CardPicture } from '../CardPicture';
import type { CardOffer } from './CardOffer';

const { colors } = DesignTokens;

interface Props {
  card: CardOffer;
  removeCard: (card: CardOffer) => void;
  disabled?: boolean;
  /**
   * Not read by the component function itself; the automation wrapper is told of it through
   * indexPropName.
   */
  index: number;
}

/** A selected card. A press takes it out. */
export const CarouselItem = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function CarouselItem({
  card,
  removeCard,
  disabled,
}: Props) {
  return (
    <Touchable
      automationNodeName="CardSelectedImage"
      accessibilityLabel={`${t('rewardsRemoveCard')}: ${transformHtmlEntities(card.name) ?? ''}`}
      disabled={disabled}
      onPress={() => removeCard(card)}
      style={[styles.item, disabled && styles.disabled]}
    >
      <CardPicture offer={card} width={WIDTH} height={HEIGHT} />
      <View style={styles.badge}>
        <MaterialIcons automationNodeName="RedX" name="cancel" size={BADGE} color={colors.red} />
      </View>
    </Touchable>
  );
});

/**
 * Worked out once when the module loads, so a later change of window width does not resize the
 * pictures. A screen 375 wide gives 45 by 29.
 */
const WIDTH = 0.12 * Metrics.screenWidth;
const HEIGHT = (WIDTH * 29) / 45;
const BADGE = Metrics.icons.xs;

/**
 * The offsets put the badge's centre on the picture's top right corner: with a padding of 8 and a
 * badge of 16, both come to 0.
 */
const styles = StyleSheet.create({
  item: { padding: Metrics.SPACING_XS },
  disabled: { opacity: Metrics.disabledOpacity },
  badge: {
    position: 'absolute',
    top: Metrics.SPACING_XS - BADGE / 2,
    right: Metrics.SPACING_XS - BADGE / 2,
    borderRadius: BADGE / 2,
    backgroundColor: colors.white,
  },
});
