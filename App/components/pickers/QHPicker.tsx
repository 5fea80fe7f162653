/*
 * Shows the chosen option in a text field and opens a list of choices when it is pressed. The
 * chosen value stays with the parent: a choice goes out through `onChangeValue` and comes back as
 * `value`, while this component keeps only whether the picker is open. Opening and closing run
 * through `open` and `close`, for the field, the dialog, the sheet and the ref alike, so that the
 * parent hears of both.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid } from 'shell/platform';
import { t } from '@/i18n';
import { DesignTokens, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { RadioButton } from '../inputs/RadioButton';
import { ValidatedTextView } from '../inputs/ValidatedTextView';
import type { DoneButtonBarProps } from './DoneButtonBar';
import { PickerDialog } from './PickerDialog';
import { PickerSheet } from './PickerSheet';
import { usePickerVisibility } from './usePickerVisibility';
import { Wheel } from './Wheel';

type PickerValue = string | number | null;

interface PickerOption {
  label: string;
  /** Unique among the options. */
  value: PickerValue;
}

interface QHPickerHandle {
  handleOnPress: () => void;
  hidePicker: () => void;
}

interface Props extends DoneButtonBarProps {
  options: readonly PickerOption[];
  value?: PickerValue;
  /** The index counts the placeholder, which is an item as well. */
  onChangeValue: (value: PickerValue, index: number) => void;
  placeholder?: string;
  /**
   * Takes only the item out of the list. The field still shows the placeholder text while no
   * option matches `value`.
   */
  noPlaceholder?: boolean;
  label?: string;
  disabled?: boolean;
  onFocus?: () => void;
  /** On iOS when the picker closes; on Android also after each choice. */
  onBlur?: (value: PickerValue) => void;
  onVisibilityChanged?: (isVisible: boolean) => void;
  style?: StyleProp<ViewStyle>;
  validatedTextViewStyles?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
  ref?: Ref<QHPickerHandle>;
}

/** One choice from a short list: on iOS with a wheel, on Android in a dialog. */
export const QHPicker = configureAutomationTaxonomyNode()(function QHPicker({
  options,
  value = null,
  onChangeValue,
  placeholder = t('pickerPlaceholderText'),
  noPlaceholder = false,
  label,
  disabled = false,
  onFocus,
  onBlur,
  onDone,
  onNext,
  onPrevious,
  onVisibilityChanged,
  style,
  validatedTextViewStyles,
  accessibilityLabel,
  testID,
  ref,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  // A screen on top hides the picker but leaves `isOpen` true, so the picker shows again once that
  // screen has gone.
  const isVisible = usePickerVisibility(isOpen);

  const open = () => {
    Keyboard.dismiss();
    onFocus?.();
    onVisibilityChanged?.(true);
    setOpen(true);
  };
  // Only undefined falls back to `value`, so a chosen placeholder reaches `onBlur` as null.
  const close = (leftValue = value) => {
    onVisibilityChanged?.(false);
    setOpen(false);
    onBlur?.(leftValue);
  };
  // Closes first, then hands `next` back to the caller without running it.
  const leaveFor = (next?: () => void) => () => {
    close();
    return next;
  };
  // Without a dependency list the handle is made anew with each render, so both methods work with
  // the latest props.
  useImperativeHandle(ref, () => ({ handleOnPress: open, hidePicker: () => close() }));

  const placeholderItem = { label: placeholder, value: null, color: DesignTokens.colors['neutral-darker'] };
  // With the placeholder in front the positions shift by one: the second option has index 2, or 1
  // with `noPlaceholder`.
  const items: readonly (PickerOption & { color?: string })[] = noPlaceholder ? options : [placeholderItem, ...options];
  const name = label ?? placeholder;
  // Searched among `options`, not `items`, so that the placeholder's null finds no label of its
  // own.
  const chosenLabel = options.find((option) => option.value === value)?.label;

  return (
    <View style={[styles.container, style]}>
      <ValidatedTextView
        accessibilityLabel={accessibilityLabel}
        testID={testID}
        label={label}
        text={chosenLabel === placeholder ? undefined : chosenLabel}
        placeholder={placeholder}
        isValid
        isFocused={isOpen}
        disabled={disabled}
        shouldShowDropdownIcon
        onPress={open}
        customStyles={validatedTextViewStyles}
      />
      {isAndroid ? (
        <PickerDialog label={name} isOpen={isVisible} onClose={() => close()}>
          <ScrollView>
            {items.map((item, index) => (
              <RadioButton
                key={item.value}
                label={item.label}
                value={item.value}
                isSelected={item.value === value}
                onPress={(chosen) => {
                  onChangeValue(chosen, index);
                  // `value` still holds the choice of the last render here, so the new one is
                  // passed along for `onBlur`.
                  close(chosen);
                }}
              />
            ))}
          </ScrollView>
        </PickerDialog>
      ) : (
        <PickerSheet
          label={name}
          isOpen={isVisible}
          onClose={() => close()}
          onDone={leaveFor(onDone)}
          onNext={onNext && leaveFor(onNext)}
          onPrevious={onPrevious && leaveFor(onPrevious)}
        >
          <Wheel
            accessibilityLabel={name}
            items={items}
            selectedIndex={items.findIndex((item) => item.value === value)}
            onSelect={(index) => onChangeValue(items[index].value, index)}
            style={styles.wheel}
          />
        </PickerSheet>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ container: { minHeight: Metrics.inputHeight }, wheel: { flex: 1 } });
