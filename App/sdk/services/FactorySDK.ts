/*
 * Asks the server to work out facts by key and reads the reply as values and errors side by side.
 * Lists of bills among the facts go through the same reader as the bills service uses, so both
 * deliver bills alike.
 */
import type { Bill } from 'auth-tools/types';
import { createRestResource, listOf, recordOf, type ServerRequest } from '../http';
import { readBill } from './MyBillsSDK';
import { dataOrWholeReply, type ServiceConfig, serviceOf } from './serviceConfig';

/**
 * Null and undefined mean the same in the optional fields: the key is left out of the request.
 * False and 0 are sent.
 */
interface FactEvaluation {
  facts: readonly string[];
  includeInputValues?: boolean | null;
  evaluateTimeoutMs?: number | null;
  parameters?: object | null;
  identityId?: string | null;
}

interface Facts extends Record<string, unknown> {
  my_bills?: Bill[];
  my_bills_suggested?: Bill[];
}

/** Values and errors by fact key, for the facts asked for. */
export interface FactReply {
  facts?: Facts;
  errors?: Record<string, string>;
}

const read = recordOf<FactReply>({
  facts: recordOf<Facts>({ my_bills: listOf(readBill), my_bills_suggested: listOf(readBill) }),
  errors: recordOf(),
});

/**
 * Removes one slash at the start, and none at the end.
 */
const withoutLeadingSlash = (text: string) => text.replace(/^\//, '');

/** Facts about the member, worked out on the server. */
export const FactorySDK = (config: ServiceConfig & { factoryBaseUrl?: string }) => {
  const { factoryBaseUrl = 'https://factory.localhost' } = config;
  // Puts exactly one slash between the two if the base doesn't end with one: "/factory" and
  // "v1/eval/facts" give "factory/v1/eval/facts".
  const route = (path: string) => `${withoutLeadingSlash(factoryBaseUrl)}/${withoutLeadingSlash(path)}`;
  const api = createRestResource(serviceOf(config), route, { dataParser: dataOrWholeReply });
  return {
    // Has no reader, unlike the V1 call, so its bills don't pass through readBill.
    evaluateFacts: (body: object, from?: ServerRequest) => api.post('dag/facts/eval', body, from, { isQuestion: true }),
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
        { read, isQuestion: true },
      ),
  };
};
