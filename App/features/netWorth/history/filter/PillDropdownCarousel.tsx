/*
 * Shows the current choice as a pill that opens and closes a horizontal row of options. Whether
 * the row is open is kept here, while the choice belongs to the parent: a press on an option is
 * reported through onPressOption, and the highlight moves once selectedOption comes back changed.
 * The pill and the chosen option share one pair of highlight colours.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Ionicons } from '@/components/images/Ionicons';
import { type ImpressionSettings, ImpressionWrapper } from '@/components/impressions';
import { Collapsible } from '@/components/layout/Collapsible';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { handleLightHapticFeedback } from '../hapticFeedback';
import { getHighlight, PillButton } from '../PillButton';
import { NetWorthFilterColorsEnum } from './netWorthFilters';

interface PillOption {
  value: string;
  label: string;
  accentColor?: NetWorthFilterColorsEnum;
}

interface Props<Option> {
  /**
   * The label doubles as the list key, so no two options may share one.
   */
  options: readonly (Option & { impressionConfig: ImpressionSettings })[];
  selectedOption: PillOption;
  defaultAccentColor?: NetWorthFilterColorsEnum;
  /**
   * Called for presses on the pill itself. The row also closes after a choice, but that is
   * reported through onPressOption alone.
   */
  onPressDropdown?: (isOpening: boolean, impressionId?: string) => void;
  onPressOption?: (option: Option, impressionId?: string) => void;
}

/** A pill with the member's choice, under which a row of all choices opens. */
export function PillDropdownCarousel<Option extends PillOption>({
  options,
  selectedOption,
  defaultAccentColor = NetWorthFilterColorsEnum.GREEN,
  onPressDropdown,
  onPressOption,
}: Props<Option>) {
  const [isOpen, setOpen] = useState(false);
  // An option without an accent of its own takes the default one, for the text, the background and
  // the arrow alike.
  const highlight = getHighlight(selectedOption.accentColor ?? defaultAccentColor);
  // Serves both the pill and the options. An option can be pressed while the row is open, so there
  // it closes the row.
  const toggle = () => {
    setOpen(!isOpen);
    handleLightHapticFeedback();
  };

  // While the row is open the pill drops its label and shrinks to the arrow. The accessibility
  // label still names the choice.
  return (
    <>
      <View style={styles.button}>
        <PillButton
          {...highlight}
          automationNodeName="DropdownButton"
          accessibilityLabel={t('netWorthFilterLabel', { category: selectedOption.label })}
          aria-expanded={isOpen}
          option={{ label: isOpen ? undefined : selectedOption.label }}
          hideBorder
          shouldAnimate
          onPress={(_, impressionId) => {
            // Runs before the toggle, so !isOpen is the state to come: a press on a closed pill
            // reports true.
            onPressDropdown?.(!isOpen, impressionId);
            toggle();
          }}
        >
          <Ionicons
            automationNodeName="ArrowIonIcon"
            name={isOpen ? 'chevron-up' : 'chevron-down'}
            size={Metrics.icons.tiny}
            color={highlight.pillTextColor}
            style={!isOpen && styles.chevron}
          />
        </PillButton>
      </View>
      <Collapsible collapsed={!isOpen}>
        <VisibilityFlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.options}
          data={options}
          keyExtractor={({ label }) => label}
          renderItem={({ item, index }) => (
            <ImpressionWrapper {...item.impressionConfig} shouldFlexContainer={false}>
              <PillButton
                {...(item.value === selectedOption.value && highlight)}
                aria-pressed={item.value === selectedOption.value}
                option={item}
                index={index}
                onPress={(option, impressionId) => {
                  // The choice is reported first, then the row closes and the haptic feedback
                  // follows.
                  onPressOption?.(option, impressionId);
                  toggle();
                }}
              />
            </ImpressionWrapper>
          )}
        />
      </Collapsible>
    </>
  );
}

/**
 * The arrow's margin is applied just while the row is closed, when there is a label to keep it
 * apart from.
 */
const styles = StyleSheet.create({
  button: { marginHorizontal: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_SMALL },
  chevron: { marginStart: Metrics.SPACING_XXS },
  options: { gap: Metrics.SPACING_XS, paddingHorizontal: Metrics.SPACING_MEDIUM, paddingVertical: Metrics.SPACING_XS },
});
