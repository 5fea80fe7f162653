import { environment } from '@/constants/environment';
import { logError, logErrorWithBugsnagWarning } from '../errors';
import { addCustomErrorHandler, setSystemConsoleEnabled, setWarningHandler } from './createNamedLogger';

/** Start-up calls it once: prints outside released builds, and reports what is logged as an error. */
export const setUpLogging = () => {
  setSystemConsoleEnabled(!['production', 'beta'].includes(environment.RELEASE_STAGE));
  addCustomErrorHandler((tag, ...values) => {
    if (tag !== '[global]') logError(...values);
  });
  setWarningHandler(logErrorWithBugsnagWarning);
};
