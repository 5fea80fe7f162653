/*
 * Answers for the credit score: activating it, the report and the factors drawn from it.
 * Everything hangs on `credit.file`: until it exists, report and factors are empty. The report
 * isn't stored but made from the file and the member's money at each request, so it follows the
 * current balances. The functions that change something do so first and then read the result
 * through `reportOf` where a report is the answer.
 */
import { toSnakeCase } from '../../casing';
import {
  activationStatusOf,
  answerQuestions,
  type Customer,
  deactivate,
  introduce,
} from '../../members/credit/activation';
import { createFactors } from '../../members/credit/factors';
import { createReport } from '../../members/credit/report';
import type { Member } from '../../members/member';
import { failure } from '../failure';

/** The bureau writes the months of an account in letters of its own. */
const PAY_STATUS: Record<string, string> = {
  C: 'CURRENT',
  U: 'UNKNOWN',
  '1': 'LATE_30_DAYS',
  '2': 'LATE_60_DAYS',
  '3': 'LATE_90_DAYS',
  '4': 'LATE_120_DAYS',
  '5': 'LATE_150_DAYS',
  '7': 'PAYMENT_PLAN',
  '8R': 'REPOSSESSION',
  '9': 'COLLECTION_CHARGEOFF',
};

/** Null before the member has activated their score. */
const reportOf = (_: object, { credit, money }: Member) => {
  if (!credit.file) return null;
  const report = createReport(credit.file, money);
  return {
    ...report,
    tradelines: report.tradelines.map((tradeline) => ({
      ...tradeline,
      payHistoryBreakDown: tradeline.payHistoryBreakDown.map(({ date, status }) => ({
        date,
        status: PAY_STATUS[status],
      })),
    })),
  };
};

interface Answers {
  answers: { answerId: string }[];
}

export const creditRoots = {
  tuAuthenticationStatusProfile: (_: object, { credit }: Member) => credit.status,
  creditScoreActivationStatus: (_: object, { credit }: Member) => activationStatusOf(credit),
  tuCreditReportIdentityProfile: reportOf,
  // Without a file the `&&` passes on the empty value, so no factors are worked out.
  creditFactors: (_: object, { credit, money }: Member) =>
    credit.file && createFactors(createReport(credit.file, money)),

  initializeCreditProfile: ({ customer }: { customer: Customer }, { credit }: Member) => {
    const result = introduce(credit, customer);
    // Only a refusal has `internal_message`. Its status becomes that of the failure, and the other
    // facts travel in the data with the member's present status in snake case.
    if (!('internal_message' in result)) return result;
    const { status, ...reason } = result;
    const data = { ...reason, tu_authentication_status_profile: toSnakeCase(credit.status) };
    throw failure(result.internal_message, { status, data });
  },
  authenticateCreditProfile: ({ answers }: Answers, member: Member) => {
    answerQuestions(member.credit, answers);
    return reportOf({}, member);
  },
  authenticateCreditProfileQuestions: ({ answers }: Answers, member: Member) => {
    // The answers must be handled before the report is read, because they decide whether there is
    // one.
    const status = answerQuestions(member.credit, answers);
    const report = reportOf({}, member);
    // The answer can be of two types, and `__typename` tells GraphQL which: the report if there is
    // one, otherwise how far the member has come.
    return report
      ? { ...report, __typename: 'TuCreditReportIdentityProfile' }
      : { ...status, __typename: 'CreditProfileAuthStatusProfile' };
  },
  enrollCreditProfile: reportOf,
  refreshCreditProfile: (_: object, member: Member) => {
    // Only the date of the file is renewed, as the report is made afresh anyway. Without a file
    // nothing changes and the answer is null.
    if (member.credit.file) member.credit.file.pulledAt = new Date().toISOString();
    return reportOf({}, member);
  },
  deactivateCreditProfile: (_: object, { credit }: Member) => deactivate(credit),
};
