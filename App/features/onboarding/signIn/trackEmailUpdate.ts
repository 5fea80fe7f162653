import { analytics } from '@/analytics';
import { validateEmail } from '@/components/forms/validators';
import { getFormValidationFailureMessage } from './getFormValidationFailureMessage';

/** For when the member leaves the field, which trims its text only then. */
export const trackEmailUpdate = (form: { form_name: string }, email: string) => {
  const validation = validateEmail(email.trim());
  analytics.track('email_address_updated', {
    ...form,
    is_valid: validation.isValid,
    ...getFormValidationFailureMessage(validation),
  });
};
