/*
 * Lays out the fields for changing the e-mail address, and defines their names, order, value type
 * and analytics for the form around them. UpdateEmailScreen owns the form and passes the typed
 * passwords back in, since the confirmation and the list of password rules depend on them. A
 * member with a password types it once; one without chooses a password and repeats it.
 */
import { StyleSheet, View } from 'react-native';
import { type FieldAnalyticsOf, QHTextInputV2FormField } from '@/components/forms';
import { isBlank, validateEmail, validatePassword } from '@/components/forms/validators';
import { PasswordRequirementsView } from '@/components/inputs/PasswordRequirementsView';
import { QHTextInputV2 } from '@/components/inputs/QHTextInputV2';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { PASSWORD_FIELD_HEIGHT } from '../passwordFieldHeight';

/** @public */
export const UpdateEmailFormFieldTypes = {
  NewEmail: 'newEmail',
  Password: 'password',
  ConfirmPassword: 'confirmPassword',
} as const;

/**
 * Follows the order in which the keys are written above, so moving a key there moves it here too.
 * confirmPassword stays in the list even when its field isn't shown.
 */
export const UPDATE_EMAIL_FORM_FIELD_ORDER = Object.values(UpdateEmailFormFieldTypes);

export type UpdateEmailValues = Record<(typeof UPDATE_EMAIL_FORM_FIELD_ORDER)[number], string>;

/**
 * The payload for the confirmation names the field and sets value_s to undefined, so it carries
 * none of the typed text.
 */
export const UPDATE_EMAIL_FORM_FIELD_ANALYTICS: FieldAnalyticsOf<UpdateEmailValues> = {
  newEmail: { eventType: 'email_address_updated' },
  password: { eventType: 'password_updated' },
  confirmPassword: {
    eventType: 'generic_form_field_updated',
    payload: { form_field_type: 'confirm_password', value_s: undefined },
  },
};

/**
 * validatePassword gives one result per rule, and a single falsy one makes the password invalid.
 * This runs for an existing password as well as for a new one.
 */
const validateCurrentPassword = (password?: string) => ({
  isValid: Object.values(validatePassword(password)).every(Boolean),
});

interface Props {
  currentEmail?: string;
  /** The member has no password yet, and chooses one here. */
  isCreating: boolean;
  password?: string | null;
  confirmPassword?: string | null;
}

export function UpdateEmailFormFields({ currentEmail, isCreating, password, confirmPassword }: Props) {
  // Made anew on each render, so it compares with the latest password. With 'Quillhaven1' above,
  // 'Quillhaven' is invalid; with nothing typed in either field, undefined equals undefined and
  // isValid is true, which is why isBlank is reported separately.
  const validatePasswordConfirmation = (value?: string) => ({
    isValid: value === password,
    isBlank: isBlank(value),
    errorMessage: t('passwordsDontMatch'),
  });

  return (
    <View style={styles.fields}>
      <QHTextInputV2 label={t('currentEmailAddress')} value={currentEmail} readOnly />
      <QHTextInputV2FormField<UpdateEmailValues>
        field={UpdateEmailFormFieldTypes.NewEmail}
        validator={validateEmail}
        label={t('newEmailAddress')}
        placeholder={t('emptySpace')}
        keyboardType="email-address"
        autoCapitalize="none"
        textContentType="emailAddress"
        autoFocus
      />
      <QHTextInputV2FormField<UpdateEmailValues>
        field={UpdateEmailFormFieldTypes.Password}
        validator={validateCurrentPassword}
        label={t('quillhavenPassword')}
        placeholder={t(isCreating ? 'newPassword' : 'emptySpace')}
        secureTextEntry
        trimWhitespaceOnBlur={false}
        textContentType={isCreating ? 'newPassword' : 'password'}
      />
      {isCreating && (
        <QHTextInputV2FormField<UpdateEmailValues>
          field={UpdateEmailFormFieldTypes.ConfirmPassword}
          validator={validatePasswordConfirmation}
          label={t('confirmPassword')}
          height={PASSWORD_FIELD_HEIGHT}
          secureTextEntry
          trimWhitespaceOnBlur={false}
          textContentType="password"
          title={<PasswordRequirementsView {...validatePassword(confirmPassword)} style={styles.rules} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { margin: Metrics.SPACING_MEDIUM },
  rules: { marginHorizontal: 0 },
});
