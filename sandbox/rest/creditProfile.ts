/*
 * Answers questions about a member's credit score: its history, recent change, a refresh and a
 * simulation. Except for the alerts, each route goes through withFile, which hands over the credit
 * file or answers 404. Reports are built from the file when asked for; the refresh is the only
 * route that changes it.
 */
import { createReport, scoreHistoryOf } from '../members/credit/report';
import { isSimulation, simulateScore } from '../members/credit/simulation';
import type { Member } from '../members/member';
import { ok, type Reply, type Routes, refuse } from '../router';
import { memberRoutes } from './guards';

const NO_SCORE = refuse(404, 'NotFoundError', { internal_message: 'no credit profile' });

/**
 * Handlers get a file that is surely there and need no null check of their own.
 */
const withFile = ({ credit }: Member, answer: (file: NonNullable<typeof credit.file>) => Reply): Reply =>
  credit.file ? answer(credit.file) : NO_SCORE;

export const creditProfileRoutes: Routes = memberRoutes('/identity/api/v1/credit_profile', {
  'GET /:factor/history': (member, { params, query }) =>
    withFile(member, (file) => {
      const start = query.get('start_date') ?? '';
      // Dates are compared as text. Empty text sorts before each date, and '9' sorts after a year
      // such as 2030, so a missing bound leaves that side open.
      const end = query.get('end_date') ?? '9';
      const history = scoreHistoryOf(file).filter(({ pulled_at }) => pulled_at >= start && pulled_at <= end);
      // The key follows the address: the factor vantage_score gives vantage_score_history. The
      // entries are the score history whichever factor is named.
      return ok({ [`${params.factor}_history`]: history, percent_utilization_history: [] });
    }),
  'GET /recent_changes': (member) =>
    withFile(member, (file) => {
      const { vantageScore3Delta7Days } = createReport(file, member.money);
      return ok({ recent_changes: [], no_changes_data: { vantage_score_3_delta: vantageScore3Delta7Days } });
    }),
  'GET /alerts': () => ok({ alerts: [] }),
  'POST /refresh': (member) =>
    withFile(member, (file) => {
      // Only the time of the pull moves; the score stays.
      file.pulledAt = new Date().toISOString();
      return ok();
    }),
  'POST /simulate_vantage_score': (member, { body }) =>
    withFile(member, ({ score }) =>
      isSimulation(body)
        ? ok({ simulated_vantage_score: simulateScore(score, body) })
        : refuse(400, 'InvalidInputError', { internal_message: 'a step without a valid amount' }),
    ),
});
