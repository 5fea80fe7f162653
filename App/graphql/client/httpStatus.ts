/**
 * Makes range checks for HTTP status codes, both ends included; without a status, each of them
 * says false.
 */
const isBetween = (from: number, to: number) => (status?: number) =>
  status !== undefined && status >= from && status <= to;

/** @public */
export const isInformationalHttpResponse = isBetween(100, 199);
/** @public */
export const isSuccessfulHttpResponse = isBetween(200, 299);
/** @public */
export const isRedirectionHttpResponse = isBetween(300, 399);
export const isClientErrorHttpResponse = isBetween(400, 499);
/**
 * Open at the top: 500 passes, and so does 600.
 */
export const isServerErrorHttpResponse = isBetween(500, Number.POSITIVE_INFINITY);
