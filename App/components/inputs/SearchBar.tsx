/*
 * Draws a search field whose text belongs to the owner: it shows `value` and reports changes
 * through `onChangeText`. The bar itself remembers only whether it has the focus and whether a
 * search has begun, and from these and the text derives `isSearching`, which brings up the control
 * to cancel. That control is an arrow inside the field on Android and a text button beside it
 * elsewhere. The buttons and the ref handle share the same functions, so a screen that clears or
 * blurs the bar gets the same effects as a press.
 */
import { type ComponentProps, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { isAndroid } from 'shell/platform';
import { readTypedText } from '@/formatters';
import { spinner } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { Colors, DesignTokens, Fonts, Metrics } from '@/theme';
import { hexToRGB } from '@/theme/colorFunctions';
import { useAutomationLabel } from '../automation';
import { Touchable } from '../buttons/Touchable';
import { MaterialIcons } from '../images/MaterialIcons';
import { SpinningImage } from '../images/SpinningImage';
import { AppText } from '../text/AppText';
import { keepFocus } from './keepFocus';

const GREY = Colors.searchBarColor;
const ICON_SIZE = Metrics.icons.smaller;

/**
 * `blur` ends the search as well as the focus, so the control to cancel goes even if text remains.
 * `clear` also calls `onChangeText` and `onClear`, just as the reset button does.
 */
export interface SearchBarHandle {
  focus: () => void;
  blur: () => void;
  clear: () => void;
}

/**
 * `style` is left out of the input's props because here it dresses the outer container. The other
 * props go to the `TextInput`, but before `value`, `ref` and the handlers, so they can't replace
 * those: an `onSubmitEditing` would be overridden, and `onSubmit` takes its place.
 */
interface Props extends Omit<TextInputProps, 'style'> {
  valueColor?: ColorValue;
  isLoading?: boolean;
  /** The keyboard's search key. */
  onSubmit?: () => void;
  /** The member gives up: the text goes, and the keyboard too. */
  onCancel?: () => void;
  /** The member starts again: only the text goes. */
  onClear?: () => void;
  /**
   * On Android the arrow takes this icon's place during a search.
   */
  searchIcon?: { name: ComponentProps<typeof MaterialIcons>['name'] };
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after `style`, so it wins over a background given there; only `undefined` leaves that
   * one alone.
   */
  containerBackgroundColor?: ColorValue;
  inputBackgroundColor?: ColorValue;
  automationNodeName?: string;
  ref?: Ref<SearchBarHandle>;
}

/** A search field as the member's phone draws it. */
export function SearchBar({
  value = '',
  onChangeText,
  valueColor = DesignTokens.colors['neutral-darkest'],
  isLoading = false,
  onSubmit,
  onCancel,
  onClear,
  onFocus,
  onBlur,
  searchIcon = { name: 'search' },
  style,
  containerBackgroundColor,
  inputBackgroundColor,
  automationNodeName = '',
  ref,
  ...inputProps
}: Props) {
  // The handlers reach the native field through this; it is null until mounted, hence the `?.` on
  // each use.
  const input = useRef<TextInput>(null);
  const submitTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [hasFocus, setFocus] = useState(false);
  /** The member has searched since they last gave up, or since the screen took the focus away. */
  const [hasBegun, setBegun] = useState(false);
  // The keyboard may go while they look through what was found.
  const isSearching = hasFocus || (hasBegun && !!value);

  // Both flags are set here without waiting for a blur event, since the field may have lost the
  // focus already. With "visa" still in it, `hasBegun` alone would keep `isSearching` true.
  const end = () => {
    setFocus(false);
    setBegun(false);
    input.current?.blur();
  };
  // Leaves the focus as it is, so the member can type on at once. The owner hears of the empty
  // text before `onClear`.
  const clear = () => {
    onChangeText?.('');
    onClear?.();
  };
  const cancel = () => {
    // An empty field has no change to report, so then the owner gets only `onCancel`. With text
    // the order is `onChangeText('')`, the end of the search, `onCancel`.
    if (value) onChangeText?.('');
    end();
    onCancel?.();
  };
  const submit = () => {
    if (!isAndroid) return onSubmit?.();
    // Android can report the key twice.
    clearTimeout(submitTimer.current);
    // The call waits for the next turn of the event loop. A second report that arrives before then
    // clears the first timer, so two reports make one `onSubmit`.
    submitTimer.current = setTimeout(() => onSubmit?.());
  };
  // Without a dependency list the handle is made anew on each render, so `clear` calls the owner's
  // latest callbacks.
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: end,
    clear,
  }));

  return (
    <View
      accessibilityRole="search"
      style={[
        styles.container,
        style,
        containerBackgroundColor !== undefined && { backgroundColor: containerBackgroundColor },
      ]}
    >
      <View style={[styles.field, inputBackgroundColor !== undefined && { backgroundColor: inputBackgroundColor }]}>
        {isAndroid && isSearching ? (
          <View {...keepFocus}>
            <Touchable accessibilityLabel={t('cancel')} style={styles.iconButton} onPress={cancel}>
              <MaterialIcons name="arrow-back" size={ICON_SIZE} color={GREY} />
            </Touchable>
          </View>
        ) : (
          <View style={styles.iconButton}>
            <MaterialIcons name={searchIcon.name} size={ICON_SIZE} color={GREY} />
          </View>
        )}
        <TextInput
          returnKeyType="search"
          placeholderTextColor={GREY}
          autoCorrect={false}
          accessibilityLabel={inputProps.placeholder ?? t('search')}
          {...useAutomationLabel(automationNodeName)}
          {...inputProps}
          ref={input}
          value={value}
          onChangeText={(typed) => onChangeText?.(readTypedText(typed))}
          onFocus={(event) => {
            setFocus(true);
            // Stays true after a blur, unlike `hasFocus`, and is taken back only by `end`.
            setBegun(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            // `hasBegun` is left alone: after a blur "visa" keeps the control to cancel, while an
            // empty field loses it.
            setFocus(false);
            onBlur?.(event);
          }}
          onSubmitEditing={submit}
          style={[styles.input, { color: valueColor }]}
        />
        {isLoading && <SpinningImage image={spinner} loopDuration={600} style={styles.spinner} />}
        {value ? (
          <Touchable accessibilityLabel={t('reset')} style={styles.iconButton} onPress={clear}>
            <MaterialIcons name="cancel" size={ICON_SIZE} color={GREY} />
          </Touchable>
        ) : null}
      </View>
      {!isAndroid && isSearching && (
        <View {...keepFocus}>
          <Touchable style={styles.cancel} onPress={cancel}>
            <AppText style={styles.cancelText}>{t('cancel')}</AppText>
          </Touchable>
        </View>
      )}
    </View>
  );
}

/**
 * The box for the icon is as large as the one for the arrow, so the text doesn't shift when one
 * replaces the other.
 */
const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    ...(isAndroid
      ? { marginHorizontal: Metrics.SPACING_MEDIUM }
      : { margin: Metrics.SPACING_XS, paddingHorizontal: Metrics.SPACING_XS }),
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    borderRadius: Metrics.largeBorderRadius,
    backgroundColor: hexToRGB(GREY, 0.12),
  },
  iconButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  input: {
    ...Fonts.style.body,
    lineHeight: undefined,
    flex: 1,
    minWidth: 0,
    height: 44,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  spinner: { width: ICON_SIZE, height: ICON_SIZE, tintColor: GREY },
  cancel: { height: 44, justifyContent: 'center', paddingStart: Metrics.SPACING_SMALL },
  cancelText: { ...Fonts.style.body, color: DesignTokens.colors.blue },
});
