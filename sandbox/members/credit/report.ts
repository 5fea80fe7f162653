/*
 * Works out a full credit report from a short CreditFile. createReport first turns each account
 * into a tradeline with its monthly codes and, where one is linked, the linked account's balance.
 * Counts and sums of accounts then come from the tradelines and not from the file, so that a
 * linked balance reaches the totals too. The score takes its own path: scoreHistoryOf lays out a
 * weekly past that ends at the present score, and the deltas are read from it. Nothing is stored
 * between calls, and month dates count back from the current month.
 */
import dayjs from 'dayjs';
import { createRandom } from '../../random';
import type { Money } from '../money';
import type { CreditAccount, CreditFile } from './file';

/**
 * Keyed by the kind of an account. The subtype is more than a label: createReport picks loans by
 * exactly this text, so a changed word here without the same change there turns their sums to 0.
 */
const KINDS = {
  card: { accountType: 'Revolving', symbol: 'R', subtype: 'Credit card' },
  autoLoan: { accountType: 'Installment', symbol: 'I', subtype: 'Auto loan' },
  studentLoan: { accountType: 'Installment', symbol: 'I', subtype: 'Student loan' },
  mortgage: { accountType: 'Mortgage', symbol: 'M', subtype: 'Mortgage' },
  lineOfCredit: { accountType: 'Revolving', symbol: 'C', subtype: 'Line of credit' },
  collection: { accountType: 'Collection', symbol: 'Y', subtype: 'Collection' },
};

/** The monthly codes that count against an account, from bad to worst: its pay status, and that in plain words. */
const BAD_CODES = new Map([
  ['1', ['30 Delinq', '30 days late']],
  ['2', ['60 Delinq', '60 days late']],
  ['3', ['90 Delinq', '90 days late']],
  ['4', ['120 Delinq', '120 days late']],
  ['5', ['150 Delinq', '150 days late']],
  ['7', ['WEP', 'Payment plan']],
  ['8R', ['Repo', 'Repossession']],
  ['9', ['Coll/Chargeoff', 'In collections']],
]);

/**
 * The present code decides first, the past only if the present is fine. An account that is two
 * months late now is DELINQUENT; one with a single late payment 26 months ago and "C" since is
 * PREVIOUSLY_LATE.
 */
const bucketOfCodes = (present: string, lateCount: number) => {
  if (present === '8R' || present === '9') return 'DEROGATORY';
  if (BAD_CODES.has(present)) return 'DELINQUENT';
  return lateCount ? 'PREVIOUSLY_LATE' : 'ALWAYS_ON_TIME';
};

/** The bureau tells how an account was paid in these many months, at most. */
const HISTORY_MONTHS = 36;
/** Since then nothing is due on a closed account. */
const CLOSED_MONTHS_AGO = 12;

/** Noon in the middle of the month, which is the same month in every time zone. */
const monthsAgo = (count: number) => {
  const today = new Date();
  // A month below zero rolls into the year before: in March (2), five months ago is -3, which is
  // October of last year.
  return new Date(Date.UTC(today.getFullYear(), today.getMonth() - count, 15, 12)).toISOString();
};

/** One account of the report. Monthly codes are "C" for paid in time and "1" for a month late. */
const createTradeline = (account: CreditAccount, money: Money, pulledAt: string) => {
  const { institution, name, last4, limit, monthsOpen, isClosed = false, lateMonthsAgo = [], marks = {} } = account;
  const { accountType, symbol, subtype } = KINDS[account.kind];
  // Linked balances are in cents, the file's in dollars: 84350 becomes 844. Without a match the
  // file's own balance stands.
  const linked = money.accounts.find(({ mask }) => mask === last4);
  const balance = linked ? Math.round(linked.balance / 100) : account.balance;
  const isCard = account.kind === 'card' || account.kind === 'lineOfCredit';
  const lastDue = isClosed ? CLOSED_MONTHS_AGO : 1;
  // Newest month first, which the code below relies on. A closed account starts at month 12: open
  // for 88 months, it gets months 12 to 36, so 25 codes. A mark wins over lateMonthsAgo for the
  // same month.
  const breakDown = Array.from({ length: Math.min(monthsOpen, HISTORY_MONTHS) }, (_, index) => index + 1)
    .filter((month) => month >= lastDue)
    .map((month) => ({
      status: marks[month] ?? (lateMonthsAgo.includes(month) ? '1' : 'C'),
      date: monthsAgo(month),
    }));
  const codes = breakDown.map(({ status }) => status);
  const countOf = (code: string) => codes.filter((one) => one === code).length;
  const missed = breakDown.filter(({ status }) => BAD_CODES.has(status));
  const lateCount = missed.length;
  // The keys come in the order of the map, mild to severe, so the last one that occurs is the
  // worst: with "7", "3", "2" and "1" in the history it is "7". Codes outside the map, such as
  // "U", are passed over.
  const worst = [...BAD_CODES.keys()].filter(countOf).at(-1) ?? 'C';
  // A repossession is the end of an account.
  const present = worst === '8R' ? worst : (codes[0] ?? 'C');
  // A code that isn't in the map leaves trouble undefined, and the fields below take that to mean
  // the account is in good standing.
  const [payStatus = 'Current', trouble] = BAD_CODES.get(present) ?? [];
  // What is past due is two monthly payments, or the whole balance if there is no payment: 95 a
  // month gives 190, a collection of 486 gives 486. A loan has its sum borrowed as highBalance and
  // 0 as creditLimit. The last missed payment is missed[0], as the newest month comes first.
  return {
    compositeKey: `tradeline-${last4}`,
    accountType,
    accountTypeSymbol: symbol,
    accountSubtype: subtype,
    accountSubtypeSymbol: symbol,
    accountNumberLast4: last4,
    accountNumberHash: `account-${last4}`,
    accountDesignator: 'Individual',
    accountCondition: isClosed ? 'Closed' : 'Open',
    openClosed: isClosed ? 'Closed' : 'Open',
    openClosedSymbol: isClosed ? 'CLOSED' : 'OPEN',
    bureau: 'TransUnion',
    creditorName: institution.toUpperCase(),
    creditType: subtype,
    disputeFlag: 'Account not disputed',
    remark: isClosed ? (trouble ?? 'Closed by consumer') : null,
    paymentFrequency: 'Monthly',
    currentBalance: balance,
    creditLimit: isCard ? limit : 0,
    highBalance: isCard ? Math.round(limit * 0.6) : limit,
    monthlyPayment: account.monthlyPayment,
    amountPastDue: trouble ? 2 * account.monthlyPayment || balance : 0,
    monthsReviewed: monthsOpen,
    termMonths: isCard || account.hasNoTerm ? null : account.kind === 'mortgage' ? 360 : 120,
    collateral: null,
    dateOpenedAt: monthsAgo(monthsOpen),
    dateClosedAt: isClosed ? monthsAgo(CLOSED_MONTHS_AGO) : null,
    dateReportedAt: pulledAt,
    dateVerifiedAt: pulledAt,
    dateAccountStatus: pulledAt,
    lastPaymentDate: monthsAgo(lastDue),
    payStatus,
    payStatusSymbol: present,
    payStatusDescription: trouble ?? 'Paid or paying as agreed',
    worstPayStatus: BAD_CODES.get(worst)?.[0] ?? 'Current',
    worstPayStatusSymbol: worst,
    worstPayStatusCount: lateCount,
    late30Count: countOf('1'),
    late60Count: countOf('2'),
    late90Count: countOf('3'),
    // One letter a month: a repossession is "8" here.
    payHistoryStatus: codes.map((code) => code[0]).join(''),
    payHistoryStartDate: monthsAgo(lastDue),
    payHistoryBreakDown: breakDown,
    derogatoryTradelineReason: null,
    isIncludedInUtilization: isCard && !isClosed,
    qhCreditLimitNormalized: isCard && limit ? limit : null,
    qhUtilizationPct: isCard && limit ? balance / limit : null,
    qhDateOpenedAtNormalized: monthsAgo(monthsOpen),
    qhMonthsOpened: monthsOpen,
    qhPayStatusBucket: bucketOfCodes(present, lateCount),
    qhLastMissedPaymentDate: missed[0]?.date ?? null,

    creditorDisplayName: institution,
    creditorLogo: null,
    payStatusDisplayName:
      trouble ?? (lateCount ? `${lateCount} late payment${lateCount > 1 ? 's' : ''}` : 'Always on time'),
    tradelineDisplayName: name,
  };
};

export type Tradeline = ReturnType<typeof createTradeline>;

const sumOf = <T>(list: T[], amountOf: (item: T) => number) => list.reduce((sum, item) => sum + amountOf(item), 0);

/**
 * The lower bounds belong to the better bucket: 720 is EXCELLENT, 719 is GOOD.
 */
export const bucketOf = (score: number) => {
  if (score >= 720) return 'EXCELLENT';
  if (score >= 690) return 'GOOD';
  return score >= 630 ? 'AVERAGE' : 'POOR';
};

/**
 * Zero is "NOCHANGE" here, but "NO_CHANGE" in vantageScore3DeltaBucket, which is why that field
 * checks for zero itself.
 */
const directionOf = (delta: number) => {
  if (delta === 0) return 'NOCHANGE';
  return delta > 0 ? 'INCREASE' : 'DECREASE';
};

const WEEKS_BACK = 3 * 52;

/** What the latest report added, or took from a score that falls. */
const LATEST_RISE = 6;

/** A score a week for three years up to the present one, oldest first. */
export const scoreHistoryOf = ({ score, trend, pulledAt }: CreditFile) =>
  Array.from({ length: WEEKS_BACK + 1 }, (_, index) => {
    const weeksAgo = WEEKS_BACK - index;
    // The last four weeks have no wobble, so that the 7-day and 28-day deltas follow from score
    // and trend alone.
    const wobble = weeksAgo > 4 ? createRandom(weeksAgo).between(-4, 4) : 0;
    // Zero for the present week, so the history ends at the score itself. A trend of 0 counts as
    // rising.
    const before = weeksAgo > 0 ? LATEST_RISE * (trend < 0 ? -1 : 1) : 0;
    // The trend is points a month, so weeks are divided by 4.3. With a score of 742 and a trend of
    // 1.6, a week ago is 742 - 6 - 0.37, rounded to 736, and four weeks ago is 735: deltas of 6
    // and 7.
    return {
      value: Math.round(score - before - (trend * weeksAgo) / 4.3) + wobble,
      pulled_at: dayjs(pulledAt).subtract(weeksAgo, 'week').toISOString(),
    };
  });

/** By how much the figures of four weeks ago were higher than today's. */
const HIGHER_28_DAYS_AGO: Record<string, number> = {
  qhPercentUtilization: 0.02,
  qhSumBalancesOpen: 640,
  qhAvgAgeOfCreditOpenMonths: -1,
};

/**
 * Gives two more fields for each figure: its value 28 days ago and the change since. A balance sum
 * of 5000 was 5640, with a delta of -640. Figures without an entry in the table stay as they were.
 */
const withLastMonth = (figures: Record<string, number>) =>
  Object.fromEntries(
    Object.entries(figures).flatMap(([name, value]) => {
      const change = HIGHER_28_DAYS_AGO[name] ?? 0;
      return [
        [`${name}28Days`, value + change],
        [`${name}Delta28Days`, -change],
      ];
    }),
  );

/** The credit report with everything that the bureau and the server work out from its accounts. */
export const createReport = (file: CreditFile, money: Money) => {
  const tradelines = file.accounts.map((account) => createTradeline(account, money, file.pulledAt));
  const open = tradelines.filter(({ openClosed }) => openClosed === 'Open');
  // Lines of credit are in here too, so the credit card counts and sums below include them.
  const cards = open.filter(({ isIncludedInUtilization }) => isIncludedInUtilization);
  const balanceOf = ({ currentBalance }: Tradeline) => currentBalance;
  const ofKind = (subtype: string) => open.filter(({ accountSubtype }) => accountSubtype === subtype);
  const history = scoreHistoryOf(file);
  // The present is the last entry, so -1 - weeks counts back from it; 156 weeks reaches the very
  // first. Beyond the history the change is 0.
  const scoreSince = (weeks: number) => file.score - (history.at(-1 - weeks)?.value ?? file.score);

  const cardBalances = sumOf(cards, balanceOf);
  // A card without a limit uses no part of one.
  const limited = cards.filter(({ creditLimit }) => creditLimit > 0);
  const cardLimits = sumOf(limited, ({ creditLimit }) => creditLimit);
  // Not the same as cardBalances, which has the cards without a limit as well. For the troubled
  // file with nothing linked, 5252 of 11500 is used, a utilization of 0.46, while cardBalances is
  // 5902.
  const usedOfLimits = sumOf(limited, balanceOf);
  const utilization = cardLimits ? Math.round((usedOfLimits / cardLimits) * 100) / 100 : 0;
  // The 1 keeps a member without open accounts from a division by zero; their average is 0.
  const averageAge = Math.round(sumOf(open, ({ qhMonthsOpened }) => qhMonthsOpened) / (open.length || 1));
  const lateAccounts = tradelines.filter(({ worstPayStatusCount }) => worstPayStatusCount > 0);
  const countIn = (bucket: string) => tradelines.filter(({ qhPayStatusBucket }) => qhPayStatusBucket === bucket).length;
  // One letter for each month, so the length is the number of months reported. This holds only
  // because payHistoryStatus cuts "8R" to "8".
  const payments = tradelines.map(({ payHistoryStatus }) => payHistoryStatus).join('');
  const missedPayments = sumOf(tradelines, ({ worstPayStatusCount }) => worstPayStatusCount);
  // One late month among 81 gives 80 / 81, about 0.99. With no months reported at all, the share
  // is 1.
  const onTimeShare = payments ? (payments.length - missedPayments) / payments.length : 1;
  const inquiries = file.inquiries.map(({ creditor, industry, monthsAgo: months, hasDroppedOff = false }, index) => ({
    compositeKey: `inquiry-${index + 1}`,
    subscriberName: creditor,
    industry,
    inquiryType: 'I',
    bureau: 'TransUnion',
    inquiredAt: monthsAgo(months),
    isNoLongerValid: hasDroppedOff,
  }));
  // Goes by age alone and not by hasDroppedOff, while numInquiries counts the whole list:
  // inquiries 1, 2, 6 and 25 months ago make 3 recent ones out of 4.
  const recentInquiries = file.inquiries.filter(({ monthsAgo: months }) => months < 24).length;
  // Kept apart from the report because withLastMonth makes two fields of each entry. A figure
  // added here gets its 28-day fields too, and must be a number.
  const figures = {
    qhPercentUtilization: utilization,
    qhNumOntimeAccounts: tradelines.length - lateAccounts.length,
    qhSumBalancesOpen: sumOf(open, balanceOf),
    qhSumCreditLimitOpenRevolvingLineOfCredit: cardLimits,
    qhAvgAgeOfCreditOpenMonths: averageAge,
    numAccounts: tradelines.length,
    numOpenAccounts: open.length,
    numClosedAccounts: tradelines.length - open.length,
    numDerogatoryAccounts: countIn('DEROGATORY'),
    numInquiries: inquiries.length,
  };

  // Score bins are 20 points wide and named by their lower end: 742 is in "740", and a week
  // earlier, at 736, in "720". The report turns stale after seven full days, when the next pull is
  // due.
  return {
    id: 'credit-report',
    inquiryDate: file.pulledAt,
    safetyCheckPassed: true,
    hasReportErrors: false,
    isStale: dayjs().diff(file.pulledAt, 'day') >= 7,
    reportPulledAt: file.pulledAt,
    reportPulledAtIterableDatetime: dayjs(file.pulledAt).format('YYYY-MM-DD HH:mm:ss Z'),
    nextReportPullAt: dayjs(file.pulledAt).add(7, 'day').toISOString(),

    vantageScore3: file.score,
    vantageScore3Bucket: bucketOf(file.score),
    vantageScore3Bin: String(Math.floor(file.score / 20) * 20),
    vantageScore3Bin7Days: String(Math.floor((file.score - scoreSince(1)) / 20) * 20),
    vantageScore3Bin28Days: String(Math.floor((file.score - scoreSince(4)) / 20) * 20),
    creditScorePopulationRank: Math.round((file.score - 300) / 5.5),
    vantageScore3Delta: scoreSince(1),
    vantageScore3Delta7Days: scoreSince(1),
    vantageScore3Delta28Days: scoreSince(4),
    vantageScore3DeltaSinceReg: scoreSince(WEEKS_BACK),
    vantageScore3DeltaBucket: scoreSince(1) === 0 ? 'NO_CHANGE' : `SMALL_${directionOf(scoreSince(1))}`,
    vantageScore3ChangeDirection: directionOf(scoreSince(1)),
    vantageScore3ChangeDirection7Days: directionOf(scoreSince(1)),
    vantageScore3ChangeDirection28Days: directionOf(scoreSince(4)),

    ...figures,
    ...withLastMonth(figures),
    numOpenAccountsDelta: 0,
    numRecentInquiries: recentInquiries,
    numDelinquentAccounts: countIn('DELINQUENT'),
    numPublicRecords: file.publicRecords?.length ?? 0,
    numMissedPayments: missedPayments,
    percentUtilization: utilization,
    percentUtilizationDelta: -0.02,
    percentOnTimePayments: onTimeShare,
    percentOnTimePaymentsDelta: 0,
    sumAgeOfCredit: sumOf(open, ({ qhMonthsOpened }) => qhMonthsOpened),
    sumAgeOfCreditDelta: open.length,
    avgAgeOfCredit: averageAge,
    sumAvailableCredit: cardLimits - usedOfLimits,
    sumBalances: sumOf(open, balanceOf),
    sumMonthlyPayments: sumOf(open, ({ monthlyPayment }) => monthlyPayment),
    sumRevolvingDebtBalances: cardBalances,
    sumAssetBackedDebtBalances: sumOf([...ofKind('Mortgage'), ...ofKind('Auto loan')], balanceOf),

    numCreditCardAccounts: cards.length,
    sumCreditCardBalances: cardBalances,
    sumCreditCardLimits: cardLimits,
    numStudentLoanAccounts: ofKind('Student loan').length,
    sumStudentLoanBalances: sumOf(ofKind('Student loan'), balanceOf),
    numAutoLoanAccounts: ofKind('Auto loan').length,
    sumAutoLoanBalances: sumOf(ofKind('Auto loan'), balanceOf),
    numMortgageAccounts: ofKind('Mortgage').length,
    sumMortgageBalances: sumOf(ofKind('Mortgage'), balanceOf),
    ...Object.fromEntries(
      ['PersonalLoan', 'OtherLoan', 'Heloc', 'Utility', 'Other'].flatMap((kind) => [
        [`num${kind}Accounts`, 0],
        [`sum${kind}Balances`, 0],
      ]),
    ),

    qhSumBalancesOpenRevolvingLineOfCredit: cardBalances,
    qhNumMissedPaymentsRecent: 0,
    qhNumMissedPaymentsRecentBucket: 'GOOD',
    qhPercentUtilizationBucket: utilization < 0.3 ? 'GOOD' : 'FAIR',
    qhAvgAgeOfCreditOpenBucket: averageAge >= 60 ? 'GOOD' : 'FAIR',

    currentAddress: {
      ...file.address,
      longitude: null,
      latitude: null,
      isValidated: true,
      validatedAt: file.pulledAt,
      validatedBy: 'TransUnion',
    },
    inquiries,
    tradelines,
    employers: [{ name: file.employer, dateReportedAt: monthsAgo(30), dateUpdatedAt: monthsAgo(2) }],
    publicRecords: (file.publicRecords ?? []).map(({ monthsAgo: months, ...record }) => ({
      ...record,
      filedAt: monthsAgo(months),
      bureau: 'TransUnion',
      classification: 'Judgment',
      status: 'Unpaid',
      subscriberCode: null,
    })),
  };
};

export type CreditReport = ReturnType<typeof createReport>;
