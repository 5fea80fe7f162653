import { createRestResource, type HttpClientConfig, qhApiRoute, type ServerRequest, ServiceSDK } from '../http';

/** What the member's debts come to. Always has an HTTP client of its own, with no more than its own settings. */
export const CalculationsSDK = (config: HttpClientConfig & { calculationsBaseUrl: string }) => {
  const service = ServiceSDK(config);
  const api = (version: number) =>
    createRestResource(service, (path) => `${qhApiRoute(config.calculationsBaseUrl, 'debt', version, path)}/`);
  return {
    getDebtWidgetSummary: (body: object, from?: ServerRequest) => api(1).post('widget', body, from),
    getDebtGoalDetails: (body: object, from?: ServerRequest) => api(2).post('goal', body, from),
  };
};
