/*
 * Renders two controlled inputs whose values, validation and submission belong to the parent. The
 * return key leads from the e-mail field to the password field and from there to onSubmit. On
 * focus each field passes its surrounding view to the parent. The component itself holds nothing
 * but refs.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { AutomationLabelIds } from '@/components/automation';
import type { ValidationResult } from '@/components/forms/validators';
import { ValidatedTextInput, type ValidatedTextInputHandle } from '@/components/ValidatedTextInput';
import { t } from '@/i18n';

interface Props {
  email: string;
  /**
   * Covers the e-mail address alone. The password field is always marked valid, so a parent with
   * rules for passwords has to show their result itself.
   */
  emailValidation: ValidationResult;
  onChangeEmail: (email: string) => void;
  onBlurEmail?: () => void;
  password: string;
  /** Lets the phone's password keeper offer one that fits. */
  isNewPassword?: boolean;
  onChangePassword: (password: string) => void;
  onBlurPassword?: () => void;
  /** Gets the view of the field that the member is in, for the scroll view to show it. */
  onFocusField: (field: View | null) => void;
  /** The keyboard's return key in the last field. */
  onSubmit: () => void;
  /**
   * Applies to both fields at once.
   */
  disabled: boolean;
}

/** E-mail address and password, to sign in or to register with. */
export function CredentialFields({
  email,
  emailValidation: { isValid, errorMessage },
  onChangeEmail,
  onBlurEmail,
  password,
  isNewPassword = false,
  onChangePassword,
  onBlurPassword,
  onFocusField,
  onSubmit,
  disabled,
}: Props) {
  // These refs point at the wrapping views and not at the inputs, so the parent gets the whole
  // field. Such plain views need collapsable={false}: Android may otherwise flatten them away,
  // leaving no native view to measure or scroll to.
  const emailField = useRef<View>(null);
  const passwordField = useRef<View>(null);
  // Lets the e-mail field's return key move the focus. With submitBehavior "submit" that field
  // doesn't blur by itself, so the keyboard can stay up while the focus passes on.
  const passwordInput = useRef<ValidatedTextInputHandle>(null);

  return (
    <>
      <View ref={emailField} collapsable={false}>
        <ValidatedTextInput
          automationNodeName="EmailAddressField"
          accessibilityLabel={AutomationLabelIds.emailTextInput}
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
          onFocus={() => onFocusField(emailField.current)}
          onBlur={onBlurEmail}
          disabled={disabled}
        />
      </View>
      <View ref={passwordField} collapsable={false}>
        <ValidatedTextInput
          ref={passwordInput}
          automationNodeName="PasswordField"
          accessibilityLabel={AutomationLabelIds.passwordTextInput}
          placeholder={t('passwordPlaceholder')}
          secureTextEntry
          textContentType="password"
          autoComplete={isNewPassword ? 'new-password' : 'current-password'}
          returnKeyType="go"
          value={password}
          onChangeText={onChangePassword}
          isValid
          onSubmitEditing={onSubmit}
          onFocus={() => onFocusField(passwordField.current)}
          onBlur={onBlurPassword}
          disabled={disabled}
        />
      </View>
    </>
  );
}
