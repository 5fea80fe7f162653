import { environment } from '@/constants/environment';
import { redact } from './redact';

export const Level = {
  none: 'none',
  error: 'error',
  warn: 'warn',
  info: 'info',
  log: 'log',
  debug: 'debug',
} as const;
type LogLevel = keyof typeof Level;

/** A message is written when its rank reaches that of the threshold; nothing reaches "none". */
const RANKS: Record<LogLevel, number> = { none: 10, error: 4, warn: 3, info: 2, log: 2, debug: 1 };

const isDebugOutputOn = !['production', 'beta'].includes(environment.RELEASE_STAGE);

/** @public */
export const getInitialGlobalLogLevel = (): LogLevel => (isDebugOutputOn ? Level.debug : Level.none);

let globalLevel = getInitialGlobalLogLevel();
let crashReports: { captureException(error: unknown): void } | undefined;

export const getLoggingLevel = () => globalLevel;
export const setLoggingLevel = (level: LogLevel) => {
  globalLevel = level;
};

/** Receives the errors of builds without debug output, without their secrets. @public */
export const setSentryClient = (client: typeof crashReports) => {
  crashReports = client;
};

/** @public */
export const shouldLog = (level: LogLevel, localLevel: LogLevel = globalLevel) => RANKS[level] >= RANKS[localLevel];

interface Message {
  level: Exclude<LogLevel, 'none'>;
  localLevel?: LogLevel;
  messages: unknown[];
}

/** @public */
export const logInner = ({ level, localLevel, messages }: Message) => {
  if (isDebugOutputOn) {
    if (shouldLog(level, localLevel)) console[level](`[${new Date().toISOString()}]`, ...messages);
  } else if (level === Level.error) {
    crashReports?.captureException(redact('', messages));
  }
};

/** The logger of the app's packages. A child's name begins with its parent's; its level is its own. */
export const getLogger = (name: string, parent?: { getName(): string }) => {
  const fullName = parent ? `${parent.getName()} > ${name}` : name;
  let localLevel: LogLevel | undefined;
  const at =
    (level: Message['level']) =>
    (...values: unknown[]) =>
      logInner({ level, localLevel, messages: [`[${fullName}]`, ...values] });
  return {
    getName: () => fullName,
    log: at('log'),
    error: at('error'),
    warn: at('warn'),
    debug: at('debug'),
    info: at('info'),
    setLoggingLevel: (level: LogLevel) => {
      localLevel = level;
    },
    clearLoggingLevel: () => {
      localLevel = undefined;
    },
  };
};

export type Logger = ReturnType<typeof getLogger>;
