export {
  type ErrorDetails,
  INTERNAL_MESSAGE,
  isRecoverableError,
  parseErrorDetails,
  parseGraphQLErrorDetails,
} from './errorDetails';
export * from './errorResponses';
export { handleNetworkError } from './handleNetworkError';
export {
  BUGSNAG_ERROR_SEVERITY,
  getStackTrace,
  type LogErrorOptions,
  logError,
  logErrorWithBugsnagWarning,
  validateLogErrorArgs,
} from './logError';
export { type NetworkInfo, parseNetInfoData } from './networkState';
export { transformHtmlEntities } from './transformHtmlEntities';
