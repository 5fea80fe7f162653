export {
  addCustomErrorHandler,
  createNamedLogger,
  type NamedLogger,
  setSystemConsoleEnabled,
  setWarningHandler,
} from './createNamedLogger';
export { getLogger, getLoggingLevel, Level, type Logger, setLoggingLevel } from './getLogger';
export { redact } from './redact';
