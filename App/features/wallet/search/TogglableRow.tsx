/*
 * Draws one card as a picture, a name and a checkbox, and reports to analytics when it appears and
 * when it is pressed. It does not store whether it is checked: a press sends the card to onPress,
 * and the mark changes when the parent passes a new isSelected.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { AppText } from '@/components/text/AppText';
import { ACTIVATABLE_FEATURES } from '@/constants/featureActivation';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { CardPicture } from '../CardPicture';
import type { CardOffer } from './CardOffer';

const { colors } = DesignTokens;
const { PYCR_SEARCH_CARD_IMPRESSION, PYCR_ADD_CARD_CLICK } = LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE;

interface Props {
  card: CardOffer;
  title: string;
  /**
   * The picture takes its address from here and only the status from card, so leaving this out
   * gives CardPicture no image even if card.details has one.
   */
  imageUrl?: string | null;
  /**
   * Spread onto CardPicture as its width and height props; when left out, ROW_PICTURE_SIZE
   * applies.
   */
  imageStyle?: { width: number; height: number };
  isSelected?: boolean;
  disabled?: boolean;
  onPress: (card: CardOffer) => void;
  index: number;
  hasBorderTop?: boolean;
}

/** A card with a mark at its end that picks it or puts it back. */
export const TogglableRow = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function TogglableRow({
  card,
  title,
  imageUrl,
  imageStyle = ROW_PICTURE_SIZE,
  isSelected = false,
  disabled,
  onPress,
  index,
  hasBorderTop = false,
}: Props) {
  // Decoded for the screen and the accessibility label, while analytics receives the title as it
  // came.
  const name = transformHtmlEntities(title);

  // Runs on mount and again if the title or index changes. Checking the card or disabling the row
  // does not repeat it.
  useEffect(() => {
    trackLegacyAmplitudeEvent(PYCR_SEARCH_CARD_IMPRESSION, {
      cardName: title,
      cardPosition: index,
      feature: ACTIVATABLE_FEATURES.CARDS,
    });
  }, [title, index]);

  const toggle = () => {
    onPress(card);
    trackLegacyAmplitudeEvent(PYCR_ADD_CARD_CLICK, { cardName: title, cardPosition: index });
  };

  // Only the mark responds to a press, not the picture or the name; hitSlop widens its area.
  return (
    <View style={[styles.row, hasBorderTop && ApplicationStyles.screen.borderTop]}>
      <CardPicture
        automationNodeName="RowCardImage"
        offer={{ status: card.status, details: { imageSourceLarge: imageUrl } }}
        {...imageStyle}
      />
      <AppText style={styles.name}>{name}</AppText>
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={isSelected}
        accessibilityLabel={name}
        hitSlop={Metrics.defaultHitSlop}
        disabled={disabled}
        onPress={toggle}
        style={disabled && styles.disabled}
      >
        <MaterialIcons
          name={isSelected ? 'check-circle' : 'add-circle-outline'}
          size={Metrics.icons.small}
          color={isSelected ? colors['green-light'] : colors.blue}
        />
      </Touchable>
    </View>
  );
});

/**
 * Declared below the component that uses it as a default, which works because the default is read
 * only at render, after the module has loaded.
 */
const ROW_PICTURE_SIZE = { width: 60, height: 37 };

/**
 * The name's flex lets it fill the space between picture and mark, so a long name wraps instead of
 * pushing the mark out of the row.
 */
const styles = StyleSheet.create({
  disabled: { opacity: Metrics.disabledOpacity },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
  },
  name: { ...Fonts.style.body, flex: 1, color: colors['neutral-darkest'] },
});
