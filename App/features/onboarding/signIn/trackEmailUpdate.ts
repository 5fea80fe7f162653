/*
 * Validates the email afresh and reports the verdict under the form's name, through the shared
 * `analytics` object and not a context, so it can be called outside a component.
 */
import { analytics } from '@/analytics';
import { validateEmail } from '@/components/forms/validators';
import { getFormValidationFailureMessage } from './getFormValidationFailureMessage';

/** For when the member leaves the field. */
export const trackEmailUpdate = (form: { form_name: string }, email: string) => {
  const validation = validateEmail(email);
  analytics.track('email_address_updated', {
    ...form,
    is_valid: validation.isValid,
    ...getFormValidationFailureMessage(validation),
  });
};
