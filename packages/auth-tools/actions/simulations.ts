import type { ServerRequest } from '@/sdk/http';
import { createQuestion } from '../core';

/** Whole numbers only; a flag stays one. */
const toParameter = (value: number | string | boolean) =>
  typeof value === 'boolean' ? value : Number.parseInt(String(value), 10);

/**
 * Asks what the credit score might become. The result is kept under `key`; 0 stands for a simulation that failed.
 */
export const simulateVantageScore = createQuestion(
  'simulateVantageScore',
  (parameters: Record<string, number | string | boolean>, key: string, serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.TUCreditReport.simulateVantageScore(
        Object.fromEntries(Object.entries(parameters).map(([name, value]) => [name, toParameter(value)])),
        serverRequest,
      ),
    parseSuccess: ({ simulated_vantage_score: score = 0 }): Record<string, number> => ({ [key]: score }),
    parseFail: (): Record<string, number> => ({ [key]: 0 }),
    meta: { key },
  }),
);
