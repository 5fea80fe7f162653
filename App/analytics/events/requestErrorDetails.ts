import { each, optional } from './defineEvent';

/** What `parseErrorDetails` reads of a failed request. */
export const REQUEST_ERROR_DETAILS = {
  ...each(optional('string'), 'url', 'requestUrl', 'httpMethod'),
  httpStatusCode: optional('number'),
  ...each(
    optional('string'),
    'systemErrorCode',
    'systemErrorMessage',
    'internalMessage',
    'userMessage',
    'errorType',
    'responseText',
  ),
};
