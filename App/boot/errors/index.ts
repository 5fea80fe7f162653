export {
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
  logError,
  logErrorWithBugsnagWarning,
  validateLogErrorArgs,
} from './logError';
