/*
 * Works out what the feed can tell a member about their money, credit and net worth. Three
 * functions draft the insights of one subject each, from the member's current records, and mark
 * with `fits` which of them apply. insightsOf then drops those that don't, fills in the defaults,
 * turns the drafts into the shape that is shown and sorts them by score. Nothing is stored: each
 * call computes the texts and numbers anew, so a change to the member shows in the next call.
 */
import dayjs from 'dayjs';
import { feedPictureOf, siteLink } from '../addresses';
import { dollars } from '../catalog/offerTexts';
import { suggestBills } from './bills';
import { DAY, monthBefore, spendingAndEarning, spendingByDay, topCategories } from './cashFlow';
import { bucketOf, createReport } from './credit/report';
import type { Member } from './member';
import { balancesOf } from './wealth';

/**
 * A draft, not yet what is shown: insightsOf takes out `fits`, renames `modules` and `features`,
 * and turns `action` and `weight` into richer fields. What is optional here either gets a default
 * there or stays absent.
 */
interface Insight {
  /**
   * Must be unique among the drafts that can fit together, since the id is made of it and the
   * member's id.
   */
  slug: string;
  title: string;
  description: string;
  /** Whether it has something to say to the member. */
  fits: boolean;
  /**
   * The places in the app where the insight may stand; shown as `eligibleModules`. The action
   * shouldn't open the very tab that is named here, which the tests check for three of them.
   */
  modules: string[];
  features: string[];
  /** Text and deep link; a link for what an app without it should open, where there is such a page. */
  action: { text: string; mobileTarget?: string; target?: string; targetType?: string };
  /**
   * Without it the insight is a FeedCardInsight.
   */
  __typename?: 'FeedCardInsight' | 'RecommendationInsight' | 'FinancialInsight' | 'CreditScoreInsight';
  /**
   * NEUTRAL when left out.
   */
  sentiment?: 'POSITIVE' | 'NEUTRAL' | 'CAUTIONARY';
  /** From 0 to 1; they decide the order. */
  weight?: [impact: number, urgency: number];
  tip?: { label: string; description: string };
  gain?: { minGain: number; maxGain: number; gainUnit: 'CREDIT_SCORE_POINTS'; description: string };
  dataVisualization?: object;
  bodyImage?: { imageUri: string; label: string };
  isStale?: boolean;
}

const open = (screen: string) => `quillhaven-app://open/${screen}`;

/**
 * Builds all its drafts, even those that don't fit, so the texts have to cope with missing data.
 * With no broken connection the first title starts with "undefined", but `fits` is false and
 * nobody sees it. Whoever loosens a `fits` must look at the texts beside it too.
 */
const aboutMoney = (member: Member, today: string): Insight[] => {
  const { money } = member;
  const isLinked = money.portals.length > 0;
  // A bank that waits for an answer to a question counts as well as one with an error. Only the
  // first is named, however many need attention.
  const broken = money.portals.find(({ authState }) => authState !== 'AUTHENTICATED');
  const { spending } = spendingAndEarning(member, today, today);
  // From the first of the month up to today. Categories with nothing spent, or with a negative
  // amount, are left out, so they neither count towards the two that the insight needs nor fill
  // one of its three places.
  const categories = topCategories(member, dayjs(today).startOf('month').format(DAY), today).filter(
    ({ amount }) => amount > 0,
  );
  // Undefined early in a month without spending, hence the optional access in the text below. The
  // text relies on topCategories to put the largest first.
  const [top] = categories;
  // Used for both the text and `fits`, so the two can't disagree; the plural depends on it too,
  // with "1 more bill" but "2 more bills".
  const billCount = suggestBills(money, member.bills).length;
  return [
    {
      slug: 'fix_bank_connection',
      title: `${broken?.marketplaceInstitution.name} needs your attention`,
      description: 'Sign in again, so that your balances stay up to date.',
      fits: broken !== undefined,
      modules: ['MEMBER_HOME', 'NET_WORTH', 'CASH_FLOW'],
      features: ['FINANCIAL_ACCOUNT_AGGREGATION'],
      action: { text: 'Fix the connection', mobileTarget: open('manage-accounts') },
      sentiment: 'CAUTIONARY',
      weight: [0.9, 0.9],
    },
    {
      slug: 'link_first_account',
      title: 'See your money in one place',
      description: 'Link a bank to follow your spending and your net worth.',
      fits: !isLinked,
      modules: ['MEMBER_HOME', 'MEMBER_HOME_ACTIVATION_HOOKS', 'NET_WORTH', 'CASH_FLOW'],
      features: ['FINANCIAL_ACCOUNT_AGGREGATION'],
      action: { text: 'Link an account', mobileTarget: open('link-account'), targetType: 'LINK_ACCOUNT' },
      dataVisualization: {
        __typename: 'FinancialAccountsActivationVisualization',
        dataVisualizationType: 'FINANCIAL_ACCOUNTS_ACTIVATION',
      },
    },
    {
      slug: 'spending_this_month',
      title: `You have spent ${dollars(Math.round(spending))} this month`,
      description: 'Compare it with the same days of last month.',
      fits: spending > 0,
      modules: ['MEMBER_HOME', 'CASH_FLOW'],
      features: ['CASH_FLOW'],
      action: { text: 'See monthly spending', mobileTarget: open('zodedazu/monthlyspendingscreen') },
      __typename: 'FinancialInsight',
      weight: [0.6, 0.5],
      dataVisualization: {
        __typename: 'SpendingByMonthsDataVisualization',
        dataVisualizationType: 'SPENDING_BY_MONTHS',
        spendingByDateForTargetAndPriorMonthToDate: {
          spendingByDayOfTheMonthForTargetMonth: spendingByDay(member, today).slice(0, dayjs(today).date()),
          spendingByDayOfTheMonthForPriorMonth: spendingByDay(member, monthBefore(today)),
        },
      },
    },
    {
      slug: 'top_spending_categories',
      title: 'Where your money went',
      description: `Most of it went to ${top?.category.toLowerCase()}.`,
      fits: categories.length > 1,
      modules: ['MEMBER_HOME', 'CASH_FLOW'],
      features: ['CASH_FLOW'],
      action: { text: 'See top spending', mobileTarget: open('zodedazu/top-spending') },
      __typename: 'FinancialInsight',
      weight: [0.5, 0.4],
      dataVisualization: {
        __typename: 'SpendingByTopCategoriesDataVisualization',
        dataVisualizationType: 'SPENDING_BY_TOP_CATEGORIES',
        topCategoriesBySpending: { topCategoriesBySpending: categories.slice(0, 3) },
      },
    },
    {
      slug: 'review_suggested_bills',
      title: `We found ${billCount} more bill${billCount === 1 ? '' : 's'}`,
      description: 'Add them to see what is left at the end of the month.',
      fits: billCount > 0,
      modules: ['MEMBER_HOME', 'CASH_FLOW'],
      features: ['BILLS'],
      action: { text: 'Review bills', mobileTarget: open('add-bills'), targetType: 'MY_BILLS_SUGGESTED' },
      __typename: 'RecommendationInsight',
      weight: [0.5, 0.6],
    },
  ];
};

/**
 * The two savings insights have different thresholds: savings of 600 bring only the one about the
 * cushion, and savings of 5000 bring both, with 5000 * 0.04 = 200 as the yearly earnings. Exactly
 * 1000 is still too little for the first.
 */
const aboutNetWorth = ({ money, wealth }: Member): Insight[] => {
  const { assetSums, totalHomeEquity } = balancesOf(money, wealth);
  // No savings sum counts as zero, which rules out both insights about savings.
  const savings = assetSums.savingsSum ?? 0;
  return [
    {
      slug: 'earn_more_on_savings',
      title: 'Your savings could earn more',
      description: `${dollars(Math.round(savings))} in a high-yield account earns about ${dollars(Math.round(savings * 0.04))} a year.`,
      fits: savings > 1000,
      modules: ['MEMBER_HOME', 'NET_WORTH'],
      features: ['NET_WORTH'],
      action: { text: 'Compare accounts', mobileTarget: open('market/main'), target: siteLink('banking') },
      __typename: 'RecommendationInsight',
      weight: [0.4, 0.3],
      bodyImage: { imageUri: feedPictureOf('coins'), label: 'A stack of coins' },
    },
    {
      slug: 'thin_emergency_fund',
      title: 'Is your cushion thick enough?',
      description: 'Three months of expenses in savings carry you through most surprises.',
      fits: savings > 0,
      modules: ['MEMBER_HOME'],
      features: ['NET_WORTH'],
      action: {
        text: 'Read how to budget for it',
        target: siteLink('article/a-budget-that-survives-the-second-month'),
        targetType: 'WEB_LINK',
      },
      sentiment: 'CAUTIONARY',
      tip: { label: 'Start small', description: 'A standing transfer on payday does the saving for you.' },
    },
    {
      slug: 'home_equity',
      title: `${dollars(Math.round(totalHomeEquity ?? 0))} of your home are yours`,
      description: 'That is its value without the mortgage.',
      fits: (totalHomeEquity ?? 0) > 0,
      modules: ['NET_WORTH'],
      features: ['HOME_EQUITY'],
      action: { text: 'See the breakdown', mobileTarget: open('net-worth/net-worth-breakdown') },
      __typename: 'FinancialInsight',
      sentiment: 'POSITIVE',
    },
  ];
};

/**
 * Has two separate sets of drafts: one invitation for members without a credit file, and the
 * insights about the score for those with one. They never appear together.
 */
const aboutCredit = ({ credit, money }: Member): Insight[] => {
  // Has to come before the report, which is made from the file. A member with no status yet is
  // invited; one who is blocked or has a thin file gets nothing about credit at all.
  if (!credit.file) {
    return [
      {
        slug: 'activate_credit_score',
        title: 'Your credit score is free',
        description: 'It takes two minutes and does not hurt your score.',
        fits: credit.status?.status !== 'BLOCKED' && !credit.status?.hasThinFile,
        modules: ['MEMBER_HOME', 'MEMBER_HOME_ACTIVATION_HOOKS', 'CREDIT_SCORE_ACTIVATION_HOOKS'],
        features: ['CREDIT_SCORE'],
        action: { text: 'Get my score', mobileTarget: open('credit') },
        weight: [0.8, 0.5],
        dataVisualization: {
          __typename: 'CreditScoreActivationVisualization',
          dataVisualizationType: 'CREDIT_SCORE_ACTIVATION',
        },
      },
    ];
  }

  // Missing means explained, so `isStale` is false unless the file says otherwise.
  const { score, isUnexplained: isStale = false } = credit.file;
  // `change` is signed: below zero the score has fallen. The drafts below turn the sign round
  // where the text says "fell by".
  const { vantageScore3Delta28Days: change, qhPercentUtilization, tradelines } = createReport(credit.file, money);
  // The first delinquent account in the report's order, not necessarily the worst. It is undefined
  // when all are paid on time, and then a fall in score goes without an explanation.
  const late = tradelines.find(({ qhPayStatusBucket }) => qhPayStatusBucket === 'DELINQUENT');
  // Shared by the explanations and the card payment insight, so all of them show the same
  // projection. A score of 650 is projected to 662, and each of the two gets its own bucket, which
  // may turn out to be the same.
  const creditScoreChangeInfo = {
    currentScore: score,
    projectedScore: score + 12,
    currentBucket: bucketOf(score),
    projectedBucket: bucketOf(score + 12),
  };
  // From a fraction to a whole percentage: 0.284 becomes 28. The threshold of the card payment
  // insight looks at the rounded number, so 0.096 counts as 10 and fits.
  const used = Math.round(qhPercentUtilization * 100);
  // What the rise and the fall have in common. The type names just these keys, so the slug, texts,
  // `fits` and action must come from each draft itself, or it won't compile as an Insight.
  const explainsChange: Pick<
    Insight,
    'modules' | 'features' | '__typename' | 'isStale' | 'weight' | 'dataVisualization'
  > = {
    modules: ['WHY_DID_MY_SCORE_CHANGE', 'CREDIT_SCORE'],
    features: ['CREDIT_SCORE'],
    // Only recommendations can be stale.
    __typename: isStale ? 'RecommendationInsight' : 'CreditScoreInsight',
    isStale,
    weight: [0.4, 0.4],
    dataVisualization: {
      __typename: 'WhyDidMyScoreChangeDataVisualization',
      dataVisualizationType: 'WHY_DID_MY_SCORE_CHANGE',
      creditScoreChangeInfo,
    },
  };
  // The rise and the fall exclude each other, and a change from -1 to 1 brings neither. With a
  // change of -23 and a late account, the second title says "fell by 23 points".
  return [
    {
      ...explainsChange,
      slug: 'score_change_utilization',
      title: `Your score rose by ${change} points in four weeks`,
      description: `You use ${used}% of your card limits, less than a month ago.`,
      fits: change > 1,
      action: { text: 'See credit utilization', mobileTarget: open('credit-factors/utilization') },
      sentiment: 'POSITIVE',
    },
    {
      ...explainsChange,
      slug: 'score_change_late_payment',
      title: `Your score fell by ${-change} points in four weeks`,
      description: `${late?.tradelineDisplayName} is ${late?.payStatusDescription}, and that weighs most.`,
      fits: change < -1 && late !== undefined,
      action: { text: 'See payment history', mobileTarget: open('credit-factors/payment-history') },
      sentiment: 'CAUTIONARY',
    },
    {
      slug: 'boost_score_with_card_payment',
      title: 'Pay down a card, lift your score',
      description: 'Bring the balance of your most used card below 10% of its limit.',
      fits: used >= 10,
      modules: ['CREDIT_BOOSTER', 'CREDIT_SCORE', 'MEMBER_HOME'],
      features: ['CREDIT_SCORE'],
      action: { text: 'Try the simulator', mobileTarget: open('creditsimulationsscreen') },
      __typename: 'CreditScoreInsight',
      sentiment: 'POSITIVE',
      weight: [0.7, 0.45],
      tip: { label: 'Good to know', description: 'Lenders report your balance once a month.' },
      gain: { minGain: 8, maxGain: 15, gainUnit: 'CREDIT_SCORE_POINTS', description: '8 to 15 points' },
      dataVisualization: {
        __typename: 'VazuvuRazezavDataVisualization',
        dataVisualizationType: 'CREDIT_BOOSTER',
        creditScoreChangeInfo,
      },
    },
    {
      slug: 'first_look_at_score',
      title: 'Your score is here',
      description: `With ${score} points you are ahead of many others. Now see what makes it.`,
      fits: true,
      modules: ['TU_ACTIVATION_COMPLETE'],
      features: ['CREDIT_SCORE'],
      action: { text: 'See my score', mobileTarget: open('credit') },
      sentiment: 'POSITIVE',
    },
  ];
};

/**
 * Defaults stand before the spread of the draft, so its own values win; the id and the fields
 * after it can't be overridden. The same holds for the action, whose target stays null unless the
 * draft has one. The score is the mean of impact and urgency: 0.9 for a broken connection, 0.25
 * without a weight. Sorting is stable, so at a tie, such as 0.55 for monthly spending and for
 * bills, the order of the drafts decides. A given `today` reaches only the insights about money;
 * the others take no date.
 */
export const insightsOf = (member: Member, today = dayjs().format(DAY)) =>
  [...aboutMoney(member, today), ...aboutCredit(member), ...aboutNetWorth(member)]
    .filter(({ fits }) => fits)
    .map(({ fits: _, modules, features, action, weight: [impact, urgency] = [0.3, 0.2], ...insight }) => ({
      __typename: 'FeedCardInsight',
      sentiment: 'NEUTRAL',
      isStale: false,
      ...insight,
      id: `${insight.slug}-${member.id}`,
      impact,
      urgency,
      eligibleModules: modules,
      relatedFeatures: features,
      personalizedRankingScore: { score: (impact + urgency) / 2, modelExecutionIds: [] },
      expiresInDays: 30,
      actions: [
        {
          slug: `${insight.slug}_action`,
          appAction: { targetType: 'NAVIGATION', target: null, leadsToUserActionFulfillment: false, ...action },
        },
      ],
    }))
    .sort((a, b) => b.personalizedRankingScore.score - a.personalizedRankingScore.score);

/**
 * Follows from the code above, so a new field there needs no second declaration.
 */
export type ShownInsight = ReturnType<typeof insightsOf>[number];
