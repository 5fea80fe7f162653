/*
 * Draws a card as a row of image, name and radio mark, and reports a press on it to the caller.
 * The row keeps no state: it holds the card's legacy id against selectedCardId, so the mark moves
 * only once the caller passes another id. One content element serves two frames, a plain View when
 * there is no handler and a Touchable with the radio role otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { type PressEvent, Touchable } from '@/components/buttons/Touchable';
import { choiceCardStyles } from '@/components/inputs/choiceCardStyles';
import { RadioMark } from '@/components/inputs/RadioMark';
import { SpacerView } from '@/components/layout/SpacerView';
import { AppText } from '@/components/text/AppText';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { withScheme } from '@/formatters/withScheme';
import { inactiveCard } from '@/Images/marketplace';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { OfferImage } from '../public/OfferImage';
import type { ComparedCard } from './comparedCards';

const { colors } = DesignTokens;

interface Props {
  card: ComparedCard;
  selectedCardId?: number;
  /** It is the primary card already, and nothing to choose. */
  isPrimary?: boolean;
  onPress?: (legacyId: number, offerId: string, impressionId?: string) => void;
}

/** One of the member's cards in the list from which they choose. */
export function CompareCardCell({ card, selectedCardId, isPrimary, onPress }: Props) {
  const legacyId = card.details?.legacyId;
  // A card without details has no legacy id. Without the first test it would look selected while
  // nothing is chosen, since undefined === undefined.
  const isSelected = legacyId !== undefined && legacyId === selectedCardId;
  // Later entries win, so the selected look covers the primary one wherever both set the same
  // property.
  const style = [
    choiceCardStyles.card,
    styles.cell,
    isPrimary && styles.primary,
    isSelected && choiceCardStyles.selected,
  ];

  const content = (
    <>
      <OfferImage
        automationNodeName="CardImage"
        uri={withScheme(card.details?.imageSourceLarge)}
        placeholder={inactiveCard}
        width={66}
        height={42}
      />
      <AppText automationNodeName="CardName" style={styles.name}>
        {transformHtmlEntities(card.name)}
      </AppText>
      {!isPrimary && <RadioMark isSelected={isSelected} />}
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;

  // Without a legacy id the press ends here, because the callback needs a number to know the card
  // by.
  const pick = ({ navigationSourceImpressionId }: PressEvent) => {
    if (legacyId !== undefined) onPress(legacyId, card.id, navigationSourceImpressionId);
  };
  return (
    <Touchable accessibilityRole="radio" aria-checked={isSelected} style={style} onPress={pick}>
      {content}
    </Touchable>
  );
}

export const CompareCardCellSeparator = () => <SpacerView spacingSize="SPACING_SMALL" />;

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_SMALL,
    padding: Metrics.SPACING_SMALL,
  },
  primary: { borderColor: colors['blue-lighter'], backgroundColor: colors.white },
  name: { ...Fonts.style.body, flex: 1, color: colors['neutral-darkest'] },
});
