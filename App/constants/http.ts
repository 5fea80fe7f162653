/**
 * Names the HTTP statuses, headers and cookies used with the app's servers. Statuses are numbers,
 * so a strict comparison with the text '401' fails.
 */
export const HTTP_STATUS_CODES = {
  OK: 200,
  UNAUTHORIZED: 401,
  FORBIDDEN: 403,
  TOO_MANY_REQUESTS: 429,
} as const;

/**
 * HTTP ignores the case of header names, but the keys of a plain object don't: 'x-request-id' and
 * 'X-Request-ID' would be two entries. Use these spellings for both writing and reading.
 */
export const HTTP_HEADER_NAMES = {
  COOKIE: 'Cookie',
  USER_AGENT: 'User-Agent',
  X_ACCESS_TOKEN: 'X-Access-Token',
  X_APPLICATION_ID: 'X-Application-ID',
  X_CALLER_CLIENT_ID: 'X-Caller-Client-ID',
  X_CLIENT_BUILD_NUM: 'X-Client-Build-Num',
  X_CLIENT_DEVICE_ID: 'X-Client-Device-ID',
  X_CLIENT_PLATFORM: 'X-Client-Platform',
  X_COOKIE_ID: 'X-Cookie-ID',
  X_HEADER_CSRF_TOKEN: 'X-Header-CSRF-Token',
  X_JWT_ACCESS_TOKEN: 'X-JWT-Access-Token',
  X_LOGIN_SESSION_ID: 'X-Login-Session-ID',
  X_REQUEST_ID: 'X-Request-ID',
  X_USER_ID: 'X-User-ID',
  X_WP_API_ENVIRONMENT: 'X-WP-API-Environment',
  X_SEARCH_API_ENVIRONMENT: 'X-Search-API-Environment',
  X_PAGEVIEW_ID: 'X-Pageview-ID',
} as const;

/** The cookies of the identity service. */
export const HTTP_COOKIE_NAMES = {
  ACCESS_TOKEN: 'access_token',
  JWT_ACCESS_TOKEN: 'jwt_access_token',
  CSRF_TOKEN: 'csrf_token',
  REFRESH_TOKEN: 'refresh_token',
} as const;
