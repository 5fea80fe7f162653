/*
 * Draws a picker that opens in place as a group of radio buttons. The face toggles the list, an
 * option reports its value and closes it, and the button bar closes it without a choice. Only the
 * open state lives here: the chosen option and its text come from the parent, which must pass them
 * back after onValueChange for the choice to show.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { radioSelected, radioUnselected } from '@/Images/globalIcons';
import { ApplicationStyles } from '@/theme';
import { KeepsPresses } from '../components/KeepsPresses';
import { DEFAULT_PICKER_DISMISS_BUTTON_TEXT } from '../constants';
import type { OnFocusCard } from '../records';
import { constants, formStyles } from '../styles';
import { CardPickerInput } from './CardPickerInput';
import { DoneButtonBar } from './DoneButtonBar';

interface Props {
  placeholder?: string;
  /** How the chosen option reads. */
  text?: string | null;
  /**
   * Compared with an option's string value by ===, so a number never marks an option as chosen.
   */
  selectedOption?: string | number | null;
  /**
   * The id serves as the React key and must be unique in the list; the value is what gets
   * reported.
   */
  options: readonly { id: string | number; label: string; value: string }[];
  onValueChange: (value: string) => void;
  onFocus?: OnFocusCard;
  /**
   * This and the offset are handed to onFocus untouched, and are undefined when not set.
   */
  viewPositionScrollValue?: number;
  viewOffsetScrollValue?: number;
}

/** A field whose options unfold under it, inside the card. */
export function CardPicker({
  placeholder,
  text,
  selectedOption,
  options,
  onValueChange,
  onFocus,
  viewPositionScrollValue,
  viewOffsetScrollValue,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);

  const toggle = () => {
    // Reports focus on opening only, so that closing doesn't make the card scroll again. The done
    // button shares this handler, but it exists only while the list is open and so can only close
    // it.
    if (!isOpen) onFocus?.(viewPositionScrollValue, viewOffsetScrollValue);
    setIsOpen(!isOpen);
  };
  // Choosing the option that is already selected reports it once more, so onValueChange must cope
  // with a repeated value.
  const choose = (value: string) => {
    onValueChange(value);
    setIsOpen(false);
  };

  // The placeholder also names the radio group for screen readers, since the field has no other
  // label.
  return (
    <View>
      <CardPickerInput placeholder={placeholder} text={text} isOpen={isOpen} onFocus={toggle} />
      {isOpen && (
        <KeepsPresses style={styles.options}>
          <View role="radiogroup" aria-label={placeholder}>
            {options.map(({ id, label, value }) => (
              <Touchable
                key={id}
                accessibilityRole="radio"
                aria-checked={value === selectedOption}
                onPress={() => choose(value)}
                style={styles.option}
              >
                <QHImage source={value === selectedOption ? radioSelected : radioUnselected} />
                <Text style={formStyles.inputText}>{label}</Text>
              </Touchable>
            ))}
          </View>
          <DoneButtonBar dismissButtonText={DEFAULT_PICKER_DISMISS_BUTTON_TEXT} onDone={toggle} />
        </KeepsPresses>
      )}
    </View>
  );
}

/**
 * The horizontal margin equals that of formStyles.inputContainer, which lines the options up with
 * the field above.
 */
const styles = StyleSheet.create({
  options: { ...ApplicationStyles.screen.border, marginHorizontal: constants.SPACING_LARGE },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constants.SPACING_SMALL,
    padding: constants.SPACING_SMALL,
  },
});
