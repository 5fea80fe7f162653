/** What can be switched on and off by itself. */
export const FEATURE = {
  HTTP: 'http',
  SET_TIMEOUT: 'settimeout',
  EVENT_LOG: 'eventlog',
  CONSOLE: 'logger',
  TIMELINE: 'timeline',
} as const;

export const EVENT_TYPE = {
  CONSOLE: 'console',
  HTTP_REQUEST: 'http/request',
  HTTP_RESPONSE: 'http/response',
  REDUX_ACTION: 'redux/action',
  VIEW_RENDER: 'view/render',
} as const;

export const EVENT_LEVEL = { INFO: 'info', WARN: 'warn', DEBUG: 'debug', ERROR: 'error' } as const;
export type EventLevel = (typeof EVENT_LEVEL)[keyof typeof EVENT_LEVEL];

export const WEBSOCKET_MESSAGE_TYPE = {
  UPDATE_STATE_SUBSCRIPTIONS: '/stateSubscriptions/update',
  SET_STATE_SUBSCRIPTION_PATHS: '/stateSubscriptions/setPaths',
  SEND_EVENT_LOG: '/eventLog/send',
  UPDATE_FSM: '/fsm/update',
  UPDATE_RENDER_PROFILER: '/renderProfiler/update',
} as const;

export const COLOR_HINT = {
  WHITE: 'white',
  BLUE: 'blue',
  GREEN: 'green',
  YELLOW: 'yellow',
  CYAN: 'cyan',
  MAGENTA: 'magenta',
  RED: 'red',
} as const;
export type ColorHint = (typeof COLOR_HINT)[keyof typeof COLOR_HINT];

export const TIMELINE_PRIORITIES = {
  DEFAULT: 1000,
  FSM: 1,
  SET_TIMEOUT: 2,
  NAVIGATION: 2,
  RENDER: 20,
  HTTP_REQUEST: 100,
} as const;
