import { isRecord, readNumber, readPath, readText } from '@/boot/readPath';

/** Every kind of failure in one flat shape. */
interface ErrorDetails {
  url?: string;
  requestUrl?: string;
  httpMethod?: string;
  httpStatusCode?: number;
  systemErrorCode?: string;
  systemErrorMessage?: string;
  internalMessage?: string;
  userMessage?: string;
  errorType?: string;
  responseText?: string;
}

/** Reads an error object, or the {data, err, resp} of a refused or failed REST request. */
export const parseErrorDetails = (failure: unknown): ErrorDetails => {
  if (failure instanceof Error) {
    const url = readText(failure, 'networkError.response.url');
    return {
      url,
      requestUrl: url,
      httpStatusCode: readNumber(failure, 'networkError.statusCode'),
      systemErrorCode: readText(failure, 'code'),
      systemErrorMessage: failure.message,
      errorType: readText(failure, 'userInfo.ErrorType'),
      responseText: failure.message || String(failure),
    };
  }
  if (!isRecord(readPath(failure, 'resp'))) return {};
  return {
    url: readText(failure, 'resp.url'),
    requestUrl: readText(failure, 'resp.url'),
    httpMethod: readText(failure, 'resp.method'),
    httpStatusCode: readNumber(failure, 'resp.statusCode'),
    systemErrorCode: readText(failure, 'err.code'),
    systemErrorMessage: readText(failure, 'err.message'),
    internalMessage: readText(failure, INTERNAL_MESSAGE),
    userMessage: readText(failure, 'data.error.data.user_message'),
    errorType: readText(failure, 'data.error.type'),
    responseText: readResponseText(readPath(failure, 'resp')),
  };
};

/** That of a good answer which broke off, say, is the member's alone. */
const readResponseText = (response: unknown) => {
  const statusCode = readNumber(response, 'statusCode') ?? 0;
  if (statusCode >= 200 && statusCode < 300) return undefined;
  const rawRequest = readPath(response, 'rawRequest');
  const type = readText(rawRequest, '_responseType');
  if (type === 'json') return JSON.stringify(readPath(rawRequest, '_response'));
  return type === '' || type === 'text' ? readText(rawRequest, '_response') : undefined;
};

export const INTERNAL_MESSAGE = 'data.error.data.internal_message';

/** Reads one error of a GraphQL reply, in which the server passes on how its own request failed. */
export const parseGraphQLErrorDetails = (graphQLError: unknown): ErrorDetails & { code?: string } => {
  const extensions = readPath(graphQLError, 'extensions');
  const body = readPath(extensions, 'response.body');
  return {
    code: readText(extensions, 'code'),
    url: readText(extensions, 'response.url'),
    httpStatusCode: readNumber(extensions, 'response.status'),
    systemErrorCode: readText(extensions, 'response.statusText'),
    internalMessage:
      readText(body, 'error.data.internal_message') ??
      readText(graphQLError, 'message') ??
      readText(extensions, 'exception.message'),
    userMessage: readText(body, 'error.data.user_message'),
    responseText: JSON.stringify(body),
  };
};

/** True when trying again may help: a time-out, no answer, or a fault of the server. */
export const isRecoverableError = (failure: unknown): boolean => {
  const { systemErrorCode, httpStatusCode } = parseErrorDetails(failure);
  if (systemErrorCode === 'ETIMEDOUT' || httpStatusCode === 0) return true;
  return httpStatusCode !== undefined && httpStatusCode >= 500 && httpStatusCode <= 599;
};
