/*
 * Lets a member type a phone number and hands it to submit once it is valid. The typed text is
 * parsed to digits kept in state, those digits are validated on each render, and the result both
 * enables the button and guards send. The shouldShowCountryCode flag picks the validator as well
 * as the form in which the number leaves.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { validatePhoneNumber, validatePhoneNumberNoCountryCode } from '@/components/forms/validators';
import { useBusyPress } from '@/components/hooks';
import { QHPhoneNumberInput } from '@/components/inputs/QHPhoneNumberInput';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { formatE164PhoneNumber, parsePhoneNumber } from '@/formatters';
import { getKeyboardIsVisible } from '@/store/selectors/navigation';
import { ApplicationStyles, Metrics } from '@/theme';

type InputProps = ComponentProps<typeof QHPhoneNumberInput>;

interface Props extends Pick<InputProps, 'label' | 'placeholder' | 'autoFocus' | 'shouldShowCountryCode'> {
  heading: ReactNode;
  cta: string;
  /** Gets eleven digits, the country code first. */
  submit: (phoneNumber: string) => Promise<unknown>;
}

/** Asks for the number to which a code is sent. */
export function PhoneNumberForm({ heading, cta, submit, ...inputProps }: Props) {
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  // Null until the text first changes; the validator is called with that null too.
  const [digits, setDigits] = useState<string | null>(null);
  const hasCountryCode = inputProps.shouldShowCountryCode;
  const { isValid } = (hasCountryCode ? validatePhoneNumber : validatePhoneNumberNoCountryCode)(digits);

  // A request that fails tells the member itself.
  const [sendCode, isLoading] = useBusyPress(submit);
  // The keyboard's submit key comes here as well as the button, so validity and loading are
  // checked again: the button's own props can't hold back the key. Digits that include a country
  // code go out as they are, the others pass through formatE164PhoneNumber first.
  const send = () => {
    if (digits && isValid && !isLoading) sendCode(hasCountryCode ? digits : formatE164PhoneNumber(digits));
  };

  return (
    <KeyboardAwareScrollView
      style={ApplicationStyles.screen.mainContainer}
      contentContainerStyle={ApplicationStyles.flexGrow1}
      childStyles={ApplicationStyles.flex1}
    >
      {heading}
      <View style={styles.field}>
        <QHPhoneNumberInput
          {...inputProps}
          onChangeText={(text) => setDigits(parsePhoneNumber(text))}
          onSubmitEditing={send}
        />
      </View>
      <Button enabled={isValid} isLoading={isLoading} stretch={isKeyboardVisible} onPress={send}>
        {cta}
      </Button>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ field: { flexGrow: 1, marginHorizontal: Metrics.SPACING_MEDIUM } });
