/*
 * Puts together a member's feed: the common cards first, then, for members with the flag, score,
 * spending and further cards. The filter for cards that need a bank runs over the joined list, so
 * it covers both groups.
 */
import dayjs from 'dayjs';
import { COMMON_CARDS, type FeedCard, FURTHER_CARDS, screen, toFeedRecord } from '../catalog/feedCards';
import { DAY, monthBefore, spendingByDay } from './cashFlow';
import { createReport } from './credit/report';
import type { Member } from './member';

/**
 * lastDay cuts by position, so the days must come in order from the first. On the 12th, the
 * present month gives 12 entries.
 */
const spendingByDate = (member: Member, month: string, lastDay = 31) =>
  Object.fromEntries(
    spendingByDay(member, month)
      .slice(0, lastDay)
      .map(({ dayOfTheMonth, amount }) => [dayjs(month).date(dayOfTheMonth).format(DAY), amount]),
  );

const spendingCard = (member: Member, today = dayjs().format(DAY)): FeedCard => ({
  template: 'MONTHLY_SPENDING_TEMPLATE',
  title: 'This month against the last',
  cta: 'See cash flow',
  opens: screen('cash-flow'),
  data: {
    current_month_spending_by_date: spendingByDate(member, today, dayjs(today).date()),
    previous_month_spending_by_date: spendingByDate(member, monthBefore(today)),
    last_updated_date: today,
  },
});

const scoreCards = ({ credit: { file }, money }: Member): FeedCard[] => {
  // Without a credit file there is no score, so the card is left out.
  if (!file) return [];
  // The delta is taken from the full report, so that the card and the credit screen agree.
  const data = {
    credit_score: {
      score: file.score,
      last_update_date: file.pulledAt,
      next_update_date: dayjs(file.pulledAt).add(7, 'day').toISOString(),
    },
    credit_score_delta_7_day: createReport(file, money).vantageScore3Delta7Days,
  };
  return [{ template: 'CREDIT_SCORE_GAUGE_TEMPLATE', cta: 'See your credit', opens: screen('credit'), data }];
};

const BILLS = screen('bills').mobileTarget;
/** The app has no bills to show without a bank. */
const needsBank = ({ opens }: FeedCard) => 'mobileTarget' in opens && opens.mobileTarget === BILLS;

export const feedCardsOf = (member: Member) => {
  const further = member.hasEveryFeedCard ? [...scoreCards(member), spendingCard(member), ...FURTHER_CARDS] : [];
  return [...COMMON_CARDS, ...further]
    .filter((card) => member.money.portals.length > 0 || !needsBank(card))
    .map(toFeedRecord);
};
