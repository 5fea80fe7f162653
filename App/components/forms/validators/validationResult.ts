export interface ValidationResult {
  isValid: boolean;
  /** Not entered yet: no reason to show an error. */
  isBlank?: boolean;
  /** May stand here for a valid value too; `getErrorMessageFromValidation` says what to show. */
  errorMessage?: string | null;
}

/** Spaces, 0 and false are something; they aren't blank. */
export const isBlank = (value: unknown): value is '' | null | undefined =>
  value === '' || value === null || value === undefined;

export const getErrorMessageFromValidation = ({ isValid, isBlank, errorMessage }: ValidationResult) =>
  isValid || isBlank ? null : (errorMessage ?? null);

export const validateWithRegex = (
  value: string | null | undefined,
  pattern: RegExp,
  errorMessage: string | null = null,
) => ({ isValid: !!value && pattern.test(value), isBlank: isBlank(value), errorMessage });

export const validateWithRegexAndLength = (
  value: string | null | undefined,
  pattern: RegExp,
  errorMessage: string | null = null,
  length: number | null = null,
) => {
  const result = validateWithRegex(value, pattern, errorMessage);
  return { ...result, isValid: result.isValid && (!length || value?.length === length) };
};

/** The first failure of several validators. */
export const applyValidation = <Value>(
  validators: readonly ((value: Value) => ValidationResult)[],
  value: Value,
): ValidationResult => {
  for (const validate of validators) {
    const result = validate(value);
    if (!result.isValid) return result;
  }
  return { isValid: true };
};

export const createValidationError = <Analytics, Message>(analyticsError: Analytics, errorMessage: Message) => ({
  analyticsError,
  errorMessage,
});

export const validatePresence = (value?: unknown) => ({
  isValid: !isBlank(value),
  isBlank: isBlank(value),
  errorMessage: null,
});

export const validateTruthy = (value?: unknown) => ({ isValid: !!value, isBlank: isBlank(value), errorMessage: null });
