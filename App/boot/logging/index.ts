export {
  addCustomErrorHandler,
  createNamedLogger,
  setConsoleForwarder,
  setSystemConsoleEnabled,
  setWarningHandler,
} from './createNamedLogger';
export { getLogger, getLoggingLevel, Level, type Logger, setLoggingLevel } from './getLogger';
export { isSecretKey } from './isSecretKey';
export { redact } from './redact';
