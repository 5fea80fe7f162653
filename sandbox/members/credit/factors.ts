/*
 * Turns a credit report into five factors, each with a headline figure, a comment on it, common
 * questions and grouped lists. `createFactors` sorts and splits the tradelines first, then
 * `createFactor` makes the head of each factor while `section` and `highlight` make its parts.
 * `withTradelines` joins the two for the four factors that list accounts; inquiries are put
 * together by hand. The result depends on the clock as well as the report, since inquiries age.
 */
import { siteLink, slugOf } from '../../addresses';
import { dollars } from '../../catalog/offerTexts';
import type { CreditReport, Tradeline } from './report';

/**
 * The fields that every part shares, whatever it lists. `section` fills in neutral defaults, and
 * `highlight` overrides the last three.
 */
interface Section {
  key: string;
  title: string;
  abbreviatedTitle: string;
  subtitle: null;
  label: null;
  /**
   * `withTradelines` finds the part to show first by this flag, so a factor should have no more
   * than one such part.
   */
  isPriority: boolean;
  sentiment: 'POSITIVE' | 'NEGATIVE' | null;
  trackingMetadata: Record<string, string> | null;
}

/** A part of a factor's list. `items` are its tradelines or inquiries. */
const section = <T extends object>(key: string, title: string, items: T): Section & T => ({
  key,
  title,
  abbreviatedTitle: title,
  subtitle: null,
  label: null,
  isPriority: false,
  sentiment: null,
  trackingMetadata: null,
  ...items,
});

/** The part that the app shows first, with what analytics want to know about it. */
const highlight = <T extends object>(
  title: string,
  items: T,
  sentiment: Section['sentiment'],
  trackingMetadata: Record<string, string>,
) => ({ ...section('priority', title, items), isPriority: true, sentiment, trackingMetadata });

/** What members ask about each factor. */
const QUESTIONS: Record<string, [question: string, ...answer: string[]][]> = {
  'Age and mix of accounts': [
    [
      'Should I close an old card?',
      'Better not, as long as it costs nothing.',
      'Old accounts raise the average age, and that helps.',
    ],
  ],
  Balances: [
    ['Do loans count as much as cards?', 'No. What you owe on cards weighs more than a mortgage or a car loan.'],
  ],
  'Credit utilization': [
    ['How much of my limit may I use?', 'Stay below 30%. People with the best scores stay below 10%.'],
    ['Does it matter when I pay?', 'Yes. Lenders report the balance of the day on which your statement closes.'],
    ['Should I keep a small balance?', 'No. Paying in full costs no interest and counts just as well.'],
    ['How soon does paying down show?', 'With the next report of your lender, mostly within a month.'],
  ],
  'Payment history': [
    ['How long does a late payment count?', 'Seven years, but it weighs less with every month that you pay on time.'],
  ],
  'Recent inquiries': [
    [
      'Does looking at my own score count?',
      'No. Only a lender that you ask for money leaves a mark, and it fades within a year.',
    ],
  ],
};

/**
 * The same link stands under all five factors.
 */
const MORE_INFO = {
  text: 'Five habits of people with excellent credit',
  target: siteLink('article/five-habits-of-people-with-excellent-credit'),
  mobileTarget: null,
};

/**
 * `name` is also the key into `QUESTIONS`, so the two must match to the letter; a name without an
 * entry gets an empty list of questions. The first string of an entry is the question, the rest
 * are paragraphs of the answer.
 */
const createFactor = (
  { reportPulledAt }: CreditReport,
  name: string,
  impactLevel: 'HIGHEST' | 'HIGH' | 'MEDIUM' | 'LOW',
  metric: Record<'value' | 'displayName' | 'label' | 'commentary' | 'description', string> & {
    /**
     * Left out, it comes back as null, because the default is spread before `metric`.
     */
    secondaryValue?: string;
  },
) => ({
  coreMetric: { secondaryValue: null, ...metric },
  impactLevel,
  reportPulledAt,
  commonQuestions: (QUESTIONS[name] ?? []).map(([question, ...answerParagraphs]) => ({
    key: slugOf(question),
    question,
    answerParagraphs,
    learnMoreLink: null,
  })),
  moreInfoLinks: [MORE_INFO],
});

/** Parts without accounts are left out. */
const withTradelines = <T extends object>(factor: T, ...sections: (Section & { tradelines: Tradeline[] })[]) => {
  // Filtering comes before the search for the priority part, so an empty highlight gives null
  // there. A member who was never late gets no "Paid late once".
  const tradelineSections = sections.filter(({ tradelines }) => tradelines.length > 0);
  return {
    ...factor,
    tradelineSections,
    priorityTradelineSection: tradelineSections.find(({ isPriority }) => isPriority) ?? null,
  };
};

/**
 * 77 months become "6 years, 5 months" or "6.5", depending on the separators. What follows the dot
 * is a count of months from 0 to 11, not a decimal fraction.
 */
const inYears = (months: number, [years, rest]: [string, string]) =>
  `${Math.floor(months / 12)}${years}${months % 12}${rest}`;

/**
 * Sorts from largest to smallest.
 */
const byNumber = (of: (tradeline: Tradeline) => number) => (a: Tradeline, b: Tradeline) => of(b) - of(a);

/** The five things that make a score, from highest impact to lowest. */
export const createFactors = (report: CreditReport) => {
  const { tradelines, inquiries } = report;
  // Age, utilization and balances look at open accounts only; payment history counts closed ones
  // too.
  const open = tradelines.filter(({ openClosed }) => openClosed === 'Open');
  // Sorted as a copy, since `sort` works in place and `open` is used again below. Without open
  // accounts `oldest` is undefined, and the highlight gets an empty list.
  const [oldest, ...younger] = [...open].sort(byNumber(({ qhMonthsOpened }) => qhMonthsOpened));
  // No copy is needed here, because `filter` already returns a new array. A card without a
  // utilization figure counts as 0 and goes to the end.
  const [fullest, ...emptier] = open
    .filter(({ isIncludedInUtilization }) => isIncludedInUtilization)
    .sort(byNumber(({ qhUtilizationPct }) => qhUtilizationPct ?? 0));
  const inBucket = (bucket: string) => tradelines.filter(({ qhPayStatusBucket }) => qhPayStatusBucket === bucket);
  const [onTime, late] = [inBucket('ALWAYS_ON_TIME'), inBucket('PREVIOUSLY_LATE')];
  const [delinquent, derogatory] = [inBucket('DELINQUENT'), inBucket('DEROGATORY')];
  // One account past due is enough to turn the payment highlight from late accounts to delinquent
  // ones, along with its title, tracking and commentary.
  const isBehind = delinquent.length > 0;
  const upToDate = late.length ? 'One slip. Keep going.' : 'Spotless.';
  // A year is 365 days of 86,400,000 milliseconds, counted back from now and not from the day the
  // report was pulled.
  const isRecent = ({ inquiredAt }: (typeof inquiries)[number]) =>
    Date.now() - Date.parse(inquiredAt) < 365 * 86_400_000;
  const recent = inquiries.filter(isRecent);
  // The report holds a ratio: 0.274 is shown as 27.
  const percentUsed = Math.round(report.qhPercentUtilization * 100);
  // Compares the ratio itself, not the rounded percentage. Exactly 0.3 no longer counts as low.
  const isLow = report.qhPercentUtilization < 0.3;
  // Kept in a constant because it appears twice below, as the priority section and as the first of
  // the list. Two inquiries in a year are still positive, three are negative; the commentary uses
  // the same limit.
  const recentSection = highlight('Past year', { inquiries: recent }, recent.length > 2 ? 'NEGATIVE' : 'POSITIVE', {
    highlightStatus: 'recent_inquiries',
    inquiryStatusChange: 'no_change',
  });

  // Highlighted accounts of the payment history appear again in their own bucket's section,
  // whereas the most used card and the oldest account are left out of the "other" lists. Inquiries
  // don't pass through `withTradelines`, so both their sections are there even when empty. An
  // average age of 60 months, five years, is the first to be called long.
  return {
    numTradelines: tradelines.length,
    paymentHistory: withTradelines(
      createFactor(report, 'Payment history', 'HIGHEST', {
        value: String(report.qhNumOntimeAccounts),
        secondaryValue: String(report.numAccounts),
        displayName: `${report.qhNumOntimeAccounts} out of ${report.numAccounts}`,
        label: 'accounts always on time',
        commentary: isBehind ? 'Catching up helps your score more than anything else.' : upToDate,
        description: 'How many of your accounts you have always paid on time.',
      }),
      highlight(
        isBehind ? 'Past due now' : 'Paid late once',
        { tradelines: isBehind ? delinquent : late },
        'NEGATIVE',
        {
          highlightStatus: isBehind ? 'delinquent' : 'previously_late',
          paymentStatusChange: 'no_change',
        },
      ),
      section('always_on_time', 'Always on time', { tradelines: onTime }),
      section('previously_late', 'Previously late', { tradelines: late }),
      section('delinquent', 'Past due', { tradelines: delinquent }),
      section('derogatory', 'Derogatory marks', { tradelines: derogatory }),
    ),
    creditUtilization: withTradelines(
      createFactor(report, 'Credit utilization', 'HIGH', {
        value: String(percentUsed),
        displayName: `${percentUsed}%`,
        label: 'of your limits used',
        commentary: isLow ? 'Well below 30%.' : 'More than the 30% that lenders like.',
        description: 'How much of your card limits you use.',
      }),
      highlight('Most used card', { tradelines: fullest ? [fullest] : [] }, isLow ? 'POSITIVE' : 'NEGATIVE', {
        highlightStatus: 'highest_utilization',
        utilizationCurrentBucket: isLow ? 'good' : 'fair',
        utilizationDirectionChange: 'decrease',
      }),
      section('other', 'Your other cards', { tradelines: emptier }),
    ),
    ageAndMixOfAccounts: withTradelines(
      createFactor(report, 'Age and mix of accounts', 'MEDIUM', {
        value: inYears(report.avgAgeOfCredit, ['.', '']),
        displayName: inYears(report.avgAgeOfCredit, [' years, ', ' months']),
        label: 'average age',
        commentary: report.avgAgeOfCredit >= 60 ? 'A long history.' : 'It grows by itself.',
        description: 'How long your accounts have been open, and how many kinds you have.',
      }),
      highlight('Your oldest account', { tradelines: oldest ? [oldest] : [] }, 'POSITIVE', {
        highlightStatus: 'oldest_account',
        accountStatusChange: 'no_change',
      }),
      section('other', 'Your other accounts', { tradelines: younger }),
    ),
    balances: withTradelines(
      createFactor(report, 'Balances', 'LOW', {
        value: String(report.qhSumBalancesOpen),
        displayName: dollars(report.qhSumBalancesOpen),
        label: 'owed in total',
        commentary: `${dollars(report.sumRevolvingDebtBalances)} of it on cards.`,
        description: 'What you owe on all open accounts.',
      }),
      section('open', 'Open accounts', {
        tradelines: [...open].sort(byNumber(({ currentBalance }) => currentBalance)),
      }),
    ),
    recentInquiries: {
      ...createFactor(report, 'Recent inquiries', 'LOW', {
        value: String(recent.length),
        displayName: String(recent.length),
        label: 'in the past year',
        commentary: recent.length > 2 ? 'Give it a rest for some months.' : 'Nothing to worry about.',
        description: 'How often lenders asked for your report because you wanted money.',
      }),
      priorityInquirySection: recentSection,
      inquirySections: [
        recentSection,
        section('other', 'Older', { inquiries: inquiries.filter((inquiry) => !isRecent(inquiry)) }),
      ],
    },
  };
};
