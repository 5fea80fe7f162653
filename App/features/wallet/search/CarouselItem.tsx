import { StyleSheet, View } from 'react-native';
import { transformHtmlEntities } from '@/boot/errors/transformHtmlEntities';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import { CardPicture } from '../CardPicture';
import type { CardOffer } from './CardOffer';

const { colors } = DesignTokens;

interface Props {
  card: CardOffer;
  removeCard: (card: CardOffer) => void;
  index: number;
}

/** A selected card. A press takes it out. */
export const CarouselItem = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function CarouselItem({
  card,
  removeCard,
}: Props) {
  return (
    <Touchable
      automationNodeName="CardSelectedImage"
      accessibilityLabel={`${t('rewardsRemoveCard')}: ${transformHtmlEntities(card.name) ?? ''}`}
      onPress={() => removeCard(card)}
      style={styles.item}
    >
      <CardPicture offer={card} width={WIDTH} height={HEIGHT} />
      <View style={styles.badge}>
        <MaterialIcons automationNodeName="RedX" name="cancel" size={BADGE} color={colors.red} />
      </View>
    </Touchable>
  );
});

const WIDTH = 0.12 * Metrics.screenWidth;
const HEIGHT = (WIDTH * 29) / 45;
const BADGE = Metrics.icons.xs;

const styles = StyleSheet.create({
  item: { padding: Metrics.SPACING_XS },
  badge: {
    position: 'absolute',
    top: Metrics.SPACING_XS - BADGE / 2,
    right: Metrics.SPACING_XS - BADGE / 2,
    borderRadius: BADGE / 2,
    backgroundColor: colors.white,
  },
});
