type Log = (...values: unknown[]) => void;
type ConsoleLevel = 'log' | 'info' | 'debug' | 'warn' | 'error';
type ConsoleForwarder = (level: ConsoleLevel, tag: string, values: unknown[]) => void;

interface NamedLogger {
  log: Log;
  info: Log;
  debug: Log;
  warn: Log;
  /** Also reported to crash reporting and analytics: (message, error or details, options). */
  error: Log;
  /** Like `warn`, and reported as a warning: (message, error or details, options). */
  warnWithAnalytics: Log;
}

export const createNamedLogger = (name: string): NamedLogger => {
  const tag = `[${name}]`;
  const print =
    (level: ConsoleLevel): Log =>
    (...values) => {
      if (isConsoleOn) console[level](tag, ...values);
      forward?.(level, tag, values);
    };
  const warn = print('warn');
  const printError = print('error');
  return {
    log: print('log'),
    info: print('info'),
    debug: print('debug'),
    warn,
    error(...values) {
      printError(...values);
      report(() => {
        for (const handle of errorHandlers) handle(tag, ...values);
      });
    },
    warnWithAnalytics(...values) {
      warn(...values);
      report(() => handleWarning?.(...values));
    },
  };
};

/** Silent until start-up has read the release stage; so are unit tests. */
let isConsoleOn = false;
let forward: ConsoleForwarder | undefined;
const errorHandlers: ((tag: string, ...values: unknown[]) => void)[] = [];
let handleWarning: Log | undefined;

export const setSystemConsoleEnabled = (isEnabled: boolean) => {
  isConsoleOn = isEnabled;
};

/** Is handed every line as well, also where none is printed. */
export const setConsoleForwarder = (forwarder: ConsoleForwarder | undefined) => {
  forward = forwarder;
};

/** Called for every error logged, with the logger's tag ("[name]") before the logged values. */
export const addCustomErrorHandler = (handler: (tag: string, ...values: unknown[]) => void) => {
  errorHandlers.push(handler);
};

export const setWarningHandler = (handler: Log) => {
  handleWarning = handler;
};

let isReporting = false;

/** Whoever reports an error may log errors of its own: those are only printed, or reporting would never end. */
const report = (work: () => void) => {
  if (isReporting) return;
  isReporting = true;
  try {
    work();
  } finally {
    isReporting = false;
  }
};
