import { createRestResource, type ServerRequest } from '../http';
import { dataOrWholeReply, type ServiceConfig, serviceOf } from './serviceConfig';

interface FactEvaluation {
  facts: readonly string[];
  includeInputValues?: boolean | null;
  evaluateTimeoutMs?: number | null;
  parameters?: object | null;
  identityId?: string | null;
}

const withoutLeadingSlash = (text: string) => text.replace(/^\//, '');

/** Facts about the member, worked out on the server. */
export const FactorySDK = (config: ServiceConfig & { factoryBaseUrl?: string }) => {
  const { factoryBaseUrl = 'https://factory.localhost' } = config;
  const route = (path: string) => `${withoutLeadingSlash(factoryBaseUrl)}/${withoutLeadingSlash(path)}`;
  const api = createRestResource(serviceOf(config), route, { dataParser: dataOrWholeReply });
  return {
    evaluateFacts: (body: object, from?: ServerRequest) => api.post('dag/facts/eval', body, from),
    evaluateFactsV1: (evaluation: FactEvaluation, from?: ServerRequest) =>
      api.post(
        'v1/eval/facts',
        {
          facts: evaluation.facts,
          include_input_values: evaluation.includeInputValues ?? undefined,
          evaluate_timeout_ms: evaluation.evaluateTimeoutMs ?? undefined,
          parameters: evaluation.parameters ?? undefined,
          identity_id: evaluation.identityId ?? undefined,
        },
        from,
      ),
  };
};
