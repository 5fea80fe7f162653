/*
 * Draws the closed face of a picker as a pressable row with one line of text and an arrow. It
 * holds no state: the parent decides what is chosen and whether the list is open, and hears each
 * press. Screen readers get the placeholder and the text joined, since the text replaces the
 * placeholder on screen.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { expandMore } from '@/Images/globalIcons';
import { Metrics } from '@/theme';
import { colorAliases, constants, fontStyles, formStyles } from '../styles';

interface Props {
  placeholder?: string;
  /**
   * Null and an empty string both count as no choice, and the placeholder then appears in its own
   * color.
   */
  text?: string | null;
  /**
   * Called on every press, also the one that closes the list, and without the press event.
   */
  onFocus: () => void;
  isOpen?: boolean;
  /**
   * Applied last, so it overrides the font and color set here.
   */
  customTextStyle?: StyleProp<TextStyle>;
}

/** The face of a picker: what is chosen, or what is asked. */
export const CardPickerInput = ({ placeholder, text, onFocus, isOpen, customTextStyle }: Props) => (
  <Touchable
    accessibilityLabel={[placeholder, text].filter(Boolean).join(', ')}
    aria-expanded={isOpen}
    activeOpacity={constants.TOUCH_OPACITY}
    onPress={() => onFocus()}
    style={[formStyles.inputContainer, formStyles.input]}
  >
    <Text
      numberOfLines={1}
      style={[styles.text, { color: colorAliases[text ? 'input-text' : 'input-placeholder-text'] }, customTextStyle]}
    >
      {text || placeholder}
    </Text>
    <QHImage source={expandMore} style={styles.arrow} />
  </Touchable>
);

/**
 * The flexible text takes the free width and keeps the arrow at the end of the row.
 */
const styles = StyleSheet.create({
  text: { ...fontStyles.bodySmall, flex: 1 },
  arrow: { width: Metrics.icons.small, height: Metrics.icons.small },
});
