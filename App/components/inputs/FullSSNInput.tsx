/*
 * Shows three masked boxes whose text belongs to the owner. An edit builds a new list of groups
 * and hands it to `onChange`; only when the owner passes that list back as `tokens` do the boxes,
 * the focus and the keyboard follow. What is kept here is the handles of the boxes and the last
 * seen second and third group, which tell an emptied group from one that was never filled.
 */
import { Fragment, memo, useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { SSNLength1, SSNLength2, SSNLength3, validateFullSsnTokens } from '../forms/validators';
import { useLatest } from '../hooks';
import { AppText } from '../text/AppText';
import { ValidatedTextInput, type ValidatedTextInputHandle } from './ValidatedTextInput';

/**
 * The lengths also serve as keys and as shares of the row's width, so they must differ from one
 * another.
 */
const LENGTHS = [SSNLength1, SSNLength2, SSNLength3] as const;
/**
 * `tokens` needs three strings: an edit maps over them, so a shorter list would lose the typed
 * text, and the focus effect reads the length of the first.
 */
const NO_DIGITS = ['', '', ''];

interface Props {
  /** The three groups of digits. */
  tokens?: readonly string[];
  /**
   * `isComplete` is judged from the new list, not from the one still shown.
   */
  onChange: (tokens: string[], isComplete: boolean) => void;
  onBlur?: () => void;
}

/** A whole social security number, in masked boxes for its three groups. */
export const FullSSNInput = memo(
  configureAutomationTaxonomyNode()(function FullSSNInput({ tokens = NO_DIGITS, onChange, onBlur }: Props) {
    const boxes = useRef<(ValidatedTextInputHandle | null)[]>([]);
    useUpdateFocusedInputEffect(tokens, (index) => boxes.current[index]?.focusTextInput());

    const { isValid } = validateFullSsnTokens(tokens);
    useEffect(() => {
      // Fires when the number becomes valid, or is so at first, and not again while it stays
      // valid.
      if (isValid) Keyboard.dismiss();
    }, [isValid]);

    const edit = (index: number, text: string) => {
      const changed = tokens.map((token, position) => (position === index ? text : token));
      onChange(changed, validateFullSsnTokens(changed).isValid);
    };

    return (
      <View style={styles.row}>
        {LENGTHS.map((length, index) => (
          <Fragment key={length}>
            {index > 0 && (
              <AppText automationNodeName={`FullSSNINputSeparator${index}`} style={styles.separator}>
                -
              </AppText>
            )}
            <ValidatedTextInput
              automationNodeName={`FullSSNInput${index + 1}`}
              ref={(box) => {
                // React passes null when a box goes away, hence the optional call where the focus
                // is moved.
                boxes.current[index] = box;
              }}
              aria-label={t('fullSSNPartLabel', { part: index + 1 })}
              isValid
              keyboardType={ApplicationStyles.numericKeyboardType}
              secureTextEntry
              autoComplete="off"
              value={tokens[index]}
              maxLength={length}
              placeholder={'0'.repeat(length)}
              onBlur={onBlur}
              onChangeText={(text) => edit(index, text)}
              customStyles={{ container: { flex: length }, wrapper: styles.wrapper, textInput: styles.digits }}
            />
          </Fragment>
        ))}
      </View>
    );
  }),
);

/** A complete group leads on to the next one; a third group that was emptied leads back. */
const useUpdateFocusedInputEffect = (tokens: readonly string[], focusBox: (index: number) => void) => {
  const [first, second, third] = tokens;
  // Starts empty, so that no group counts as emptied on the first run.
  const previous = useRef({ second: '', third: '' });

  const moveFocus = useLatest(() => {
    const wasSecondEmptied = !second && previous.current.second;
    const wasThirdEmptied = !third && previous.current.third;
    // Has to come after the two comparisons, which need the old groups, and before the return
    // below, or a later run would compare with outdated ones.
    previous.current = { second, third };
    if (first.length !== SSNLength1 || wasSecondEmptied) return;
    // A complete first group with an empty second one leads to box 1, and a complete second with
    // an empty third to box 2. Clearing the third leads back to box 1. While the third is being
    // filled, the focus stays.
    if (second.length !== SSNLength2 || wasThirdEmptied) focusBox(1);
    else if (!third) focusBox(2);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each change of a group
  useEffect(() => moveFocus.current(), [first, second, third]);
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  separator: {
    ...Fonts.style.body,
    lineHeight: Metrics.textInputHeight,
    paddingHorizontal: Metrics.SPACING_XS,
    color: DesignTokens.colors['neutral-darker'],
  },
  wrapper: { marginTop: 0, marginHorizontal: 0 },
  digits: { textAlign: 'center' },
});
