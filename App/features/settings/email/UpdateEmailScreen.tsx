import { getEmailAddress, getHasPassword } from 'auth-tools/selectors';
import { useSelector } from 'react-redux';
import { ButtonFormSubmit, useForm } from '@/components/forms';
import { useOnce } from '@/components/hooks';
import { t } from '@/i18n';
import { getPickerOrKeyboardIsVisible } from '@/store/selectors';
import { useMember } from '@/store/useMember';
import {
  UPDATE_EMAIL_FORM_FIELD_ANALYTICS,
  UPDATE_EMAIL_FORM_FIELD_ORDER,
  UpdateEmailFormFields,
  type UpdateEmailValues,
} from './UpdateEmailFormFields';
import { useUpdateEmail } from './useUpdateEmail';

/** Changes the address with which the member signs in. That takes a password: who has none gets one here. */
export function UpdateEmailScreen() {
  const currentEmail = useMember(getEmailAddress);
  // A change whose answer got lost may show up here before the member saves it again, which sends the letter.
  const knownEmails = [useOnce(currentEmail), currentEmail];
  const isCreating = !useMember(getHasPassword);
  const isKeyboardVisible = useSelector(getPickerOrKeyboardIsVisible);
  const [{ Form, FormScrollView }, { formData, formMeta }] = useForm<UpdateEmailValues>();
  const { newEmail, password, confirmPassword } = formData;
  const [save, isSaving] = useUpdateEmail({ newEmail: newEmail ?? '', password: password ?? '', isCreating });

  return (
    <Form
      formName="update_email"
      fieldOrder={UPDATE_EMAIL_FORM_FIELD_ORDER}
      fieldAnalytics={UPDATE_EMAIL_FORM_FIELD_ANALYTICS}
    >
      <FormScrollView>
        <UpdateEmailFormFields
          currentEmail={currentEmail}
          isCreating={isCreating}
          password={password}
          confirmPassword={confirmPassword}
        />
      </FormScrollView>
      <ButtonFormSubmit
        enabled={formMeta.isFormValid && knownEmails.some((known) => known !== newEmail)}
        isLoading={isSaving}
        stretch={isKeyboardVisible}
        onPress={save}
      >
        {t('save')}
      </ButtonFormSubmit>
    </Form>
  );
}
