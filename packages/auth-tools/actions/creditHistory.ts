/*
 * Asks the identity SDK for credit report data: the history of one factor, recent changes and
 * alerts. Nothing here reads the state; an optional server request goes to the SDK last.
 */
import dayjs from 'dayjs';
import type { ServerRequest } from '@/sdk/http';
import { createQuestion } from '../core';

export const getCreditFactorHistory = createQuestion(
  'getCreditFactorHistory',
  (factor: string, startDate: Date, endDate: Date, interval: string, serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) =>
      IdentitySDK.TUCreditReport.getCreditFactorHistory(factor, startDate, endDate, interval, serverRequest),
  }),
);

export const getCreditProfileRecentChanges = createQuestion(
  'getCreditProfileRecentChanges',
  (serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.TUCreditReport.getCreditProfileRecentChanges(serverRequest),
  }),
);

/** Those of the last three months. */
export const getCreditProfileAlerts = createQuestion('getCreditProfileAlerts', (serverRequest?: ServerRequest) => ({
  makeRequest: (_state, { IdentitySDK }) => {
    // Both ends come from one `now`, taken when the request is made. `subtract` returns a new
    // object, so `now` stays the end.
    const now = dayjs();
    const start = now.subtract(3, 'month');
    return IdentitySDK.TUCreditReport.getCreditProfileAlerts(start.toDate(), now.toDate(), serverRequest);
  },
}));
