/*
 * Checks the insights of sample members, who differ by the name before the plus in their address:
 * where the links lead, what appears once a bank has been read, and whether the credit texts agree
 * with the report.
 */
import { institutionNamed } from '../catalog/institutions';
import type { CreditFile } from './credit/file';
import { createReport } from './credit/report';
import { findMember } from './directory';
import { insightsOf } from './insights';
import { addPortal, connectPortal } from './links';
import type { Member } from './member';

const memberLike = (name: string) => findMember(`${name}+insights@quillhaven.test`) as Member;

const TABS: Record<string, string> = { CASH_FLOW: 'cash-flow', NET_WORTH: 'net-worth', CREDIT_SCORE: 'credit' };

test.each(['sam', 'new', 'broken', 'troubled'])(
  'an insight of %s@ leads away from the tab that it stands on',
  (key) => {
    const insights = insightsOf(memberLike(key));
    // A module that is missing from TABS makes the ending open/undefined, which no link has, so
    // only modules with a tab can fail here.
    const standing = insights.filter(({ eligibleModules, actions }) =>
      eligibleModules.some((module) => actions[0]?.appAction.mobileTarget?.endsWith(`open/${TABS[module]}`)),
    );
    // Without this, a member who has no insights would pass the next check with nothing compared.
    expect(insights).not.toHaveLength(0);
    expect(standing).toEqual([]);
  },
);

test('nothing is said of spending and bills before a new bank has been read', () => {
  const member = memberLike('new');
  const slugs = () => insightsOf(member).map(({ slug }) => slug);
  const portal = connectPortal(member.money, addPortal(member.money, institutionNamed('Copperfield Bank')));
  expect(slugs()).toEqual(['activate_credit_score']);
  // connectPortal has added the accounts already, but they stay hidden until this time is past;
  // zero saves the wait.
  portal.syncingUntil = 0;
  expect(slugs()).toContain('review_suggested_bills');
});

test('a score that falls is explained, and the limits used are those of the cards that have one', () => {
  const { credit, money } = memberLike('troubled');
  const report = createReport(credit.file as CreditFile, money);
  // Sums are divided, not ratios averaged: 300 of 1000 and 100 of 3000 make 0.1.
  const limited = report.tradelines.filter((row) => row.isIncludedInUtilization && row.qhCreditLimitNormalized);
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
  const used =
    sum(limited.map(({ currentBalance }) => currentBalance)) / sum(limited.map(({ creditLimit }) => creditLimit));
  expect(report.qhPercentUtilization).toBeCloseTo(used, 2);

  const titles = insightsOf(memberLike('troubled')).map(({ title }) => title);
  expect(titles).toContain(`Your score fell by ${-report.vantageScore3Delta28Days} points in four weeks`);
});
