/*
 * Shows one candidate home as a card with two separate touch targets: the upper one selects the
 * home like a radio button, the lower one opens its listing. The cell keeps no state; the parent
 * says whether it is selected and handles the choice.
 */
import { StyleSheet, View } from 'react-native';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Touchable } from '@/components/buttons/Touchable';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { choiceCardStyles } from '@/components/inputs/choiceCardStyles';
import { RADIO_MARK_SIZE, RadioMark } from '@/components/inputs/RadioMark';
import { AppText } from '@/components/text/AppText';
import type { NetWorthHomeValuePossibility } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { formatTown } from '../assets/getAssetName';

const { colors } = DesignTokens;

interface Props {
  possibility: NetWorthHomeValuePossibility;
  isSelected: boolean;
  /**
   * Blocks only the choice. The listing link stays usable while the parent is busy.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** A home that may be the member's, with a link to its listing. */
export function HomeValuePossibilityCell({ possibility, isSelected, disabled, onPress }: Props) {
  const { propertyId, address, url } = possibility;
  const { openPage } = useNavigate();
  // Takes the page as an argument because url is known to be a non-empty string only inside the
  // check in the markup, which also hides the link when there is none.
  const showListing = (page: string) => {
    trackInteraction({ entity_name: 'see_details_on_redfin' });
    openPage(page);
  };

  return (
    <View style={[choiceCardStyles.card, isSelected && choiceCardStyles.selected]}>
      <Touchable
        automationNodeName={`HomeValuePossibilityCell-${propertyId}`}
        accessibilityRole="radio"
        aria-checked={isSelected}
        disabled={disabled}
        onPress={onPress}
        style={styles.choice}
      >
        <RadioMark isSelected={isSelected} />
        <View style={ApplicationStyles.flex1}>
          <AppText style={Fonts.style.titleSmall}>
            {[address?.addressLine1, address?.addressLine2].filter(Boolean).join(' ')}
          </AppText>
          <AppText style={styles.town}>{formatTown(address)}</AppText>
        </View>
      </Touchable>
      {!!url && (
        <Touchable
          accessibilityRole="link"
          hitSlop={Metrics.defaultHitSlop}
          onPress={() => showListing(url)}
          style={styles.link}
        >
          <AppText style={styles.linkText}>{t('netWorthHomeValuePossibilitiesLink')}</AppText>
          <MaterialIcons name="open-in-new" size={Metrics.icons.tiny} color={colors.blue} />
        </Touchable>
      )}
    </View>
  );
}

const { SPACING_MEDIUM, SPACING_SMALL } = Metrics;

/**
 * The start margin of the link adds up the padding of the choice, the width of the radio mark and
 * the gap after it, which puts the link in line with the address text. A change to the padding or
 * gap of the choice has to be repeated in that sum.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', gap: SPACING_SMALL, padding: SPACING_MEDIUM },
  town: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Metrics.SPACING_XXS,
    marginStart: SPACING_MEDIUM + RADIO_MARK_SIZE + SPACING_SMALL,
    marginBottom: SPACING_MEDIUM,
  },
  linkText: { ...Fonts.style.bodySmall, color: colors.blue },
});
