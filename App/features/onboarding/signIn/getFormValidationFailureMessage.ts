import type { ValidationResult } from '@/components/forms/validators';

/** What a form's event says about a value that failed. The validator must give its message for valid values, too. */
export const getFormValidationFailureMessage = ({ isValid, errorMessage }: ValidationResult) =>
  isValid && errorMessage ? null : { validation_failure_message: errorMessage };
