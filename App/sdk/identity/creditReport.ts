import type { CreditScorePoint } from 'auth-tools/types';
import { listOf, numeric, path, type RestResource, recordOf, type ServerRequest } from '../http';

/** Each factor's history stands under the factor's name and "_history". */
interface CreditFactorHistory extends Record<string, unknown> {
  vantage_score_3_history?: CreditScorePoint[];
}

const readScore = recordOf<{ vantage_score_3?: number }>({ vantage_score_3: numeric });
const readSimulation = recordOf<{ simulated_vantage_score?: number }>({ simulated_vantage_score: numeric });
const readHistory = recordOf<CreditFactorHistory>({
  vantage_score_3_history: listOf(recordOf<CreditScorePoint>({ value: numeric })),
});

/** The member's credit profile at TransUnion. */
export const creditReportCalls = (api: RestResource, skipsFraudCheck: boolean) => ({
  createCustomer: ({ trust_session_id, ...customer }: { trust_session_id?: string }, from?: ServerRequest) =>
    api.post(
      `credit_profile/initialize${skipsFraudCheck ? '?antifraud=PASS' : ''}`,
      { customer, trust_session_id },
      from,
    ),
  authenticateCustomer: (answers: unknown, from?: ServerRequest) =>
    api.post('credit_profile/authenticate', { answers }, from),
  enrollCustomer: (from?: ServerRequest) => api.post('credit_profile/enroll', {}, from),
  deactivateCustomer: (from?: ServerRequest) => api.post('credit_profile/deactivate', {}, from),
  refreshTUCreditProfile: (from?: ServerRequest) => api.post('credit_profile/refresh', {}, from),

  getCreditScore: (from?: ServerRequest) => api.get('credit_profile/credit_score', {}, from, { read: readScore }),
  getCreditFactor: (factor: string, from?: ServerRequest) => api.get(path`credit_profile/${factor}`, {}, from),
  getCreditFactorHistory: (factor: string, start: Date, end: Date, interval: string, from?: ServerRequest) =>
    api.get(path`credit_profile/${factor}/history`, { ...period(start, end), interval }, from, { read: readHistory }),
  getCreditProfileRecentChanges: (from?: ServerRequest) =>
    api.get('credit_profile/recent_changes', {}, from, {
      read: recordOf<{ recent_changes?: unknown; no_changes_data?: unknown }>(),
    }),
  getCreditProfileAlert: (alertId: string, from?: ServerRequest) =>
    api.get(path`credit_profile/alert/${alertId}`, {}, from),
  getCreditProfileAlerts: (start: Date, end: Date, from?: ServerRequest) =>
    api.get('credit_profile/alerts', period(start, end), from, {
      read: recordOf<{ alerts?: unknown[] }>({ alerts: listOf() }),
    }),

  /** What the score might become: {simulation: number or flag}. */
  simulateVantageScore: (simulation: Record<string, number | boolean>, from?: ServerRequest) =>
    api.post('credit_profile/simulate_vantage_score', simulation, from, { read: readSimulation }),
});

const period = (start: Date, end: Date) => ({ start_date: start.toISOString(), end_date: end.toISOString() });
