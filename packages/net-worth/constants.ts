/**
 * Names the groups, real asset types and home lookup errors that the net worth code shares, so
 * that a key and its literal type come from one place. Case matters: asset groups are upper case
 * and account groups lower case, so 'CHECKING' and 'checking' are not interchangeable.
 */
export const ASSET_GROUP_TYPES = {
  CHECKING: 'CHECKING',
  INVESTMENT: 'INVESTMENT',
  RETIREMENT: 'RETIREMENT',
  SAVINGS: 'SAVINGS',
} as const;

export const REAL_ASSET_TYPES = { HOME: 'HOME', AUTO: 'AUTO', PERSONAL_PROPERTY: 'PERSONAL_PROPERTY' } as const;

export const ACCOUNT_GROUP_TYPE = {
  CHECKING: 'checking',
  CREDIT_CARD: 'credit_card',
  HOME_VALUE: 'home_value',
  INVESTMENT: 'investment',
  LOAN: 'loan',
  MORTGAGE: 'mortgage',
  NON_MORTGAGE_LOAN: 'non_mortgage_loan',
  RETIREMENT: 'retirement',
  SAVINGS: 'savings',
} as const;

/**
 * Compared exactly with the error type in a reply, so a respelled value makes its check answer
 * false.
 */
export const HOME_VALUE_RESULT_ERROR_TYPES = {
  HOME_SOURCE_API_RETRY_ERROR: 'HomeSourceApiRetryError',
  HOME_SOURCE_API_INPUT_ERROR: 'HomeSourceApiInputError',
  HOME_SOURCE_API_NO_RESULT_ERROR: 'HomeSourceApiNoResultError',
  HOME_SOURCE_API_FATAL_ERROR: 'HomeSourceApiFatalError',
  INVALID_INPUT_ERROR: 'InvalidInputError',
  HOME_SOURCE_API_SERVICE_ERROR: 'HomeSourceApiServiceError',
  HOME_ALREADY_EXISTS_ERROR: 'HomeAlreadyExistsError',
  HOME_SOURCE_API_MULTIPLE_RESULTS_ERROR: 'HomeSourceApiMultipleResultsError',
} as const;
