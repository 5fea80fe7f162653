import { createAsyncAction } from 'auth-tools/core';
import type { CreditScorePoint } from 'auth-tools/types';
import dayjs from 'dayjs';
import type { ServerRequest } from '@/sdk/http';

interface CreditFactorHistory extends Record<string, unknown> {
  vantage_score_3_history?: CreditScorePoint[];
}

export const getCreditFactorHistory = createAsyncAction(
  'getCreditFactorHistory',
  (factor: string, startDate: Date, endDate: Date, interval: string, serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.TUCreditReport.getCreditFactorHistory(
        factor,
        startDate,
        endDate,
        interval,
        serverRequest,
      ) as Promise<CreditFactorHistory>,
  }),
);

export const getCreditProfileRecentChanges = createAsyncAction(
  'getCreditProfileRecentChanges',
  (serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.TUCreditReport.getCreditProfileRecentChanges(serverRequest) as Promise<{
        recent_changes?: unknown;
        no_changes_data?: unknown;
      }>,
  }),
);

/** Those of the last three months. */
export const getCreditProfileAlerts = createAsyncAction('getCreditProfileAlerts', (serverRequest?: ServerRequest) => ({
  makeRequest: (_state, { IdentitySDK }) => {
    const now = dayjs();
    const start = now.subtract(3, 'month');
    return IdentitySDK.TUCreditReport.getCreditProfileAlerts(start.toDate(), now.toDate(), serverRequest) as Promise<{
      alerts?: unknown;
    }>;
  },
}));
