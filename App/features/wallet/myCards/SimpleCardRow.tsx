/*
 * Draws a list row with a card's picture, name and arrow, and pushes the details screen when
 * pressed. The row passes on the whole list of cards along with its own, because the details
 * screen needs their number for removal. A wrapper adds the automation node around the component.
 */
import { StyleSheet } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { Ionicons } from '@/components/images/Ionicons';
import { AppText } from '@/components/text/AppText';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { CardPicture } from '../CardPicture';
import type { UserCard } from '../rewards/UserCard';

const { colors } = DesignTokens;

interface Props {
  card: UserCard;
  allCards: readonly UserCard[];
  /**
   * Not read by the row itself; the automation wrapper is told of it by name through
   * indexPropName.
   */
  index: number;
  hasBorderTop: boolean;
}

/** One of the member's cards. It leads to its details. */
export const SimpleCardRow = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function SimpleCardRow({
  card,
  allCards,
  hasBorderTop,
}: Props) {
  const { push } = useNavigate();
  const details = withProps(ScreenConfigs.Rewards.CardDetails, { card, filteredUserCards: allCards });
  // Debounced so that a quick double tap does not push the details twice.
  const open = useDebouncedPress(() => push(details));

  return (
    <HighlightTouchable
      enableAndroidEffect
      backgroundColor={colors.white}
      hitSlop={Metrics.defaultHitSlop}
      onPress={open}
      style={[styles.row, hasBorderTop && ApplicationStyles.screen.borderTop]}
    >
      <CardPicture offer={card.offer} width={60} height={37} />
      <AppText automationNodeName="CardTitle" style={styles.name}>
        {transformHtmlEntities(card.offer.name)}
      </AppText>
      <Ionicons
        automationNodeName="ActiveArrow"
        name="chevron-forward"
        size={Metrics.icons.small}
        color={colors['neutral-light']}
      />
    </HighlightTouchable>
  );
});

/**
 * The name takes all the width between picture and arrow, which keeps the arrows aligned at the
 * end of the rows whatever the length of the name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_MEDIUM, padding: Metrics.SPACING_MEDIUM },
  name: { ...Fonts.style.body, flex: 1, color: colors['neutral-darkest'] },
});
