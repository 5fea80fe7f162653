/*
 * Takes apart the reply to a home value lookup. One path turns a found home into the variables for
 * adding it; the other digs out the error type and sorts it into kinds that can be handled
 * differently. The readers accept a reply that is absent or has no data, and then yield null or
 * undefined instead of throwing.
 */
import type {
  AddNetWorthHomeIntegratedMutationVariables as AddHomePayload,
  NetWorthHomeValueResultByAddressQuery,
} from '@/graphql/generated/operations';
import { HOME_VALUE_RESULT_ERROR_TYPES as ERRORS } from './constants';
import type { HomeValue } from './types';

type Response = { data?: NetWorthHomeValueResultByAddressQuery | null } | null | undefined;

/** The server is left to refuse a result that lacks its value or a part of its address. */
export const getFormattedAddHomePayloadFromHomeValueResult = (result: HomeValue) => {
  // Apollo adds __typename to what it reads, and a GraphQL input refuses fields it does not
  // define, so it is dropped here. A result without an address gives an empty one.
  const { __typename, ...address } = result.address ?? {};
  const { source, propertyId, url, value } = result;
  return { address, externalInfo: { source, propertyId, url, value } } as AddHomePayload;
};

/**
 * Takes the accepted types first and returns the check. The match is exact, so
 * 'HomeAlreadyExistsError' passes the duplicate address check and fails the others.
 */
const isOneOf =
  (...types: string[]) =>
  (errorType?: string | null) =>
    types.includes(errorType ?? '');

export const getIsInlineInputError = isOneOf(ERRORS.INVALID_INPUT_ERROR, ERRORS.HOME_SOURCE_API_INPUT_ERROR);
export const getIsInlineDuplicateAddressError = isOneOf(ERRORS.HOME_ALREADY_EXISTS_ERROR);
export const getIsHomeValueNoResultError = isOneOf(ERRORS.HOME_SOURCE_API_NO_RESULT_ERROR);
export const getIsHomeValueAmbiguousAddressError = isOneOf(ERRORS.HOME_SOURCE_API_MULTIPLE_RESULTS_ERROR);
export const getIsHomeValueFatalError = isOneOf(ERRORS.HOME_SOURCE_API_FATAL_ERROR);
export const getIsHomeValueRetryError = isOneOf(ERRORS.HOME_SOURCE_API_RETRY_ERROR);

export const getNetWorthHomeValueResultByAddressFromHomeValueResultResponse = (response: Response) =>
  response?.data?.netWorthHomeValueResultByAddress;

export const getErrorTypeFromHomeValueResultResponse = (response: Response) =>
  getNetWorthHomeValueResultByAddressFromHomeValueResultResponse(response)?.error?.errorType;

/** The member can mend it in the address form. */
export const getIsInlineErrorFromHomeValueResultResponse = (response: Response) => {
  const errorType = getErrorTypeFromHomeValueResultResponse(response);
  return getIsInlineInputError(errorType) || getIsInlineDuplicateAddressError(errorType);
};
