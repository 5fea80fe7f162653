/*
 * Evaluates named facts about a member in one request. FACTS maps each name to a function of the
 * member and an optional date, and the route calls those that were asked for. Names it doesn't
 * know are reported beside the results. Credit facts first build a report through reportOf and
 * have no content for a member without a credit file.
 */
import { toSnakeCase } from '../casing';
import { suggestBills, withDueDays } from '../members/bills';
import { createFactors } from '../members/credit/factors';
import { createReport } from '../members/credit/report';
import { tipsFor } from '../members/credit/tips';
import type { Member } from '../members/member';
import { type Json, ok } from '../router';
import { memberRoutes } from './guards';

/** Records that the fact service hands on as GraphQL names them. */
const AS_THEY_ARE = ['coreMetric', 'commonQuestions', 'trackingMetadata'];

/**
 * Without a file its empty value is returned as it is, so callers must test the result before they
 * use it.
 */
const reportOf = ({ credit, money }: Member) => credit.file && createReport(credit.file, money);

/**
 * An entry here is all a new fact needs: the route finds it by its key.
 */
const FACTS: Record<string, (member: Member, today?: string) => unknown> = {
  my_bills: ({ bills }, today) => bills.map((bill) => withDueDays(bill, today)),
  my_bills_suggested: ({ money, bills }, today) => suggestBills(money, bills, today),
  ALL_CREDIT_FACTORS: (member) => {
    const report = reportOf(member);
    // Null stays in the JSON reply, whereas undefined would make the fact's key vanish.
    if (!report) return null;
    const factors = toSnakeCase(createFactors(report), AS_THEY_ARE) as Json;
    // Pairs for an object keyed by compositeKey. The keys are added after the case conversion and
    // so keep their spelling.
    const tradelines = report.tradelines.map((tradeline) => [tradeline.compositeKey, toSnakeCase(tradeline)]);
    // Stands after the spread so that it replaces a tradelines entry coming from the factors.
    return { ...factors, tradelines: Object.fromEntries(tradelines) };
  },
  ALL_CREDIT_FACTOR_TIPS: (member) => {
    const report = reportOf(member);
    return report && tipsFor(report);
  },
};

export const factRoutes = memberRoutes('/factory/v1/eval', {
  'POST /facts': (member, { body }) => {
    const names = body.facts as string[];
    const today = (body.parameters as { user_current_date?: string } | undefined)?.user_current_date;
    const known = names.filter((name) => name in FACTS);
    // Split up front so that one wrong name doesn't spoil the rest: my_bills and foo give a result
    // for the first and the error 'unknown fact' for the second.
    const unknown = names.filter((name) => !(name in FACTS));
    return ok({
      facts: Object.fromEntries(known.map((name) => [name, FACTS[name]?.(member, today)])),
      errors: Object.fromEntries(unknown.map((name) => [name, 'unknown fact'])),
    });
  },
});
