/*
 * Draws an e-mail and a password field whose values, verdict and busy state belong to the caller;
 * edits go back through the callbacks. Only focus is handled here: the focused field is kept in
 * state for the scroll view, and a handle moves the cursor on from the first input. The return key
 * leads from e-mail to password and from there to onSubmit, which must check for itself whether it
 * may run, because nothing here holds it back.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ValidationResult } from '@/components/forms/validators';
import { ValidatedTextInput, type ValidatedTextInputHandle } from '@/components/inputs/ValidatedTextInput';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';

interface Props {
  title: string;
  subtitle: string;
  email: string;
  /**
   * Has to be worked out from the same email that is passed along with it, or the message would
   * belong to another text.
   */
  emailValidation: ValidationResult;
  onChangeEmail: (email: string) => void;
  onBlurEmail?: () => void;
  password: string;
  /** Lets the phone's password keeper think of one. */
  isNewPassword?: boolean;
  onChangePassword: (password: string) => void;
  onBlurPassword?: () => void;
  /** The keyboard's return key in the last field. */
  onSubmit: () => void;
  /**
   * Locks the two inputs but not the children, which the caller must disable.
   */
  disabled: boolean;
  /** What comes after the fields. */
  children: ReactNode;
  testID?: string;
}

/** A screen that asks for an e-mail address and a password, to sign in or to register with. */
export function CredentialsForm({
  title,
  subtitle,
  email,
  emailValidation: { isValid, errorMessage },
  onChangeEmail,
  onBlurEmail,
  password,
  isNewPassword = false,
  onChangePassword,
  onBlurPassword,
  onSubmit,
  disabled,
  children,
  testID,
}: Props) {
  // State and not a ref, because the scroll view learns of the new field only through a render.
  // Blur doesn't clear it, so the last focused field stays.
  const [focusedField, setFocusedField] = useState<View | null>(null);
  // These refs hold the wrapping Views, not the inputs. React Native may flatten a View that only
  // does layout; collapsable={false} keeps it in the native tree, so there is a view to hand over.
  const emailField = useRef<View>(null);
  const passwordField = useRef<View>(null);
  const passwordInput = useRef<ValidatedTextInputHandle>(null);

  // On the e-mail field, submitBehavior="submit" sends the event without blurring, so the keyboard
  // stays up while focus moves on. The password always counts as valid here, so no verdict on it
  // is shown.
  return (
    <KeyboardAwareScrollView
      testID={testID}
      focusedChild={focusedField}
      style={ApplicationStyles.screen.mainContainer}
      contentContainerStyle={ApplicationStyles.flexGrow1}
      childStyles={ApplicationStyles.flexGrow1}
    >
      <TitleAndSubtitle isUsedInOnboarding title={title} subtitle={subtitle} containerStyle={styles.heading} />
      <View ref={emailField} collapsable={false}>
        <ValidatedTextInput
          automationNodeName="EmailAddressField"
          accessibilityLabel="emailTextInput"
          placeholder={t('emailAddress')}
          keyboardType="email-address"
          textContentType="username"
          autoComplete="email"
          value={email}
          onChangeText={onChangeEmail}
          isValid={isValid}
          errorMessage={errorMessage ?? undefined}
          validateOnBlur
          trimWhitespaceOnBlur
          submitBehavior="submit"
          onSubmitEditing={() => passwordInput.current?.focusTextInput()}
          onFocus={() => setFocusedField(emailField.current)}
          onBlur={onBlurEmail}
          disabled={disabled}
        />
      </View>
      <View ref={passwordField} collapsable={false}>
        <ValidatedTextInput
          ref={passwordInput}
          automationNodeName="PasswordField"
          accessibilityLabel="passwordTextInput"
          placeholder={t('passwordPlaceholder')}
          secureTextEntry
          textContentType="password"
          autoComplete={isNewPassword ? 'new-password' : 'current-password'}
          returnKeyType="go"
          value={password}
          onChangeText={onChangePassword}
          isValid
          onSubmitEditing={onSubmit}
          onFocus={() => setFocusedField(passwordField.current)}
          onBlur={onBlurPassword}
          disabled={disabled}
        />
      </View>
      {children}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: Metrics.SPACING_MEDIUM, marginHorizontal: Metrics.SPACING_MEDIUM },
});
