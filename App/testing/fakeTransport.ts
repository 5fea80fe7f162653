import type { HttpRequest, HttpResponse, HttpTransport } from 'shell/http';

/** Stands in for the network in tests: keeps every request, and answers 200 with an empty `data` unless told otherwise. */
export const fakeTransport = (answer: (request: HttpRequest) => Partial<HttpResponse> = () => ({})) => {
  const requests: HttpRequest[] = [];
  const nets: HttpTransport = async (request) => {
    requests.push(request);
    const response: HttpResponse = {
      statusCode: 200,
      url: request.url,
      method: request.method,
      headers: { 'content-type': 'application/json' },
      body: { data: {}, meta: {} },
      rawRequest: { headers: request.headers ?? {}, _responseType: 'text' },
      ...answer(request),
    };
    return { response, body: response.body };
  };
  return { nets, requests };
};
