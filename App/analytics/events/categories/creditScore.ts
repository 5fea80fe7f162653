/*
 * Describes the events around the credit score, from its activation over factors, tips and
 * simulations to the page header. Shared field sets are spread into the factor and tip events, so
 * one edit there changes many leaves. PROFILE_HEADER_VIEWED requires only the status: a member
 * without a score sends creditScoreStatus alone, and the score, its change and the day counts stay
 * away. Ranges come in two forms: the header events for the history accept only TIME_INTERVAL_KEYS
 * as periodRange, while TOGGLE_DATE takes a free string such as "1M" as dateInterval, so the two
 * cannot be merged by name.
 */
import {
  CREDIT_FACTOR_NAMES,
  CREDIT_FACTOR_TIP_VIEW_LOCATIONS,
  CREDIT_SCORE_BANDS,
  CREDIT_SCORE_CARD_TYPES,
  CREDIT_SCORE_CATEGORY_NAMES,
  CREDIT_SCORE_SIMULATION_ERROR_TYPES,
  CREDIT_SCORE_SIMULATION_KEYS,
  ProfileChangeSentiments,
} from '@/constants/credit';
import { TIME_INTERVAL_KEYS } from '@/constants/dates';
import { DEFAULT_FEATURE_ACTIVATION_STATES, LOWERCASE_FEATURE_STRINGS } from '@/constants/featureActivation';
import { PAGE_STATES } from '@/constants/screens';
import { each, event, optional, required } from '../defineEvent';
import { REQUEST_ERROR_DETAILS } from '../requestErrorDetails';

/**
 * Tells which factor an event belongs to and the state of which feature goes with it; the events
 * for links, accounts, questions and tips build on it. VIEW_INQUIRY writes both fields out
 * instead, because it narrows creditFactor to the single value recent_inquiries, and VIEW_FACTOR
 * writes them out too. A field added here therefore misses those two and has to be added to them
 * by hand. SEE_MORE of the questions takes the object as it is, without a field of its own.
 */
const factor = { creditFactor: required(CREDIT_FACTOR_NAMES), feature: required(LOWERCASE_FEATURE_STRINGS) };
/**
 * Extends the factor fields with what identifies one tip and the score band it was shown for, and
 * so has to be declared after them. Seeing, opening and following a tip spread it. tipListOrder
 * stays outside because the three differ: the first two require it, while TOOK_ACTION leaves it
 * optional, so a tip can be followed without a known place in a list. SEE_MORE concerns the whole
 * list and not one tip, so it takes the factor fields and creditBand and adds tipsList and
 * tipCount; requiring tipName there would leave its caller with nothing fitting to send.
 */
const tip = {
  ...factor,
  creditBand: required(CREDIT_SCORE_BANDS),
  highlightStatus: optional('string'),
  tipName: required('string'),
  tipCondition: optional('string'),
};

/** The credit score, its factors, history and simulations. */
export const CREDIT_SCORE = {
  ONBOARDING: {
    ERROR: event('The credit score could not be activated', REQUEST_ERROR_DETAILS),
    TU_AUTHENTICATION_STATUS: event("TransUnion's answer to a step of the activation", {
      description: optional('string'),
      state: optional('string'),
      message: optional('string'),
      previousState: optional('string'),
    }),
  },
  CREDIT_BOOSTERS: { VIEW_STALE: event('Saw the credit boosters with outdated figures') },
  DEACTIVATED: event('Gave up the credit score'),
  DASH: {
    VIEW_FACTOR: event('Opened a factor of the score', {
      creditFactor: required(CREDIT_FACTOR_NAMES),
      keyNumber: required('string_or_number'),
      secondaryKeyNumber: optional('string_or_number'),
      highlightStatus: optional('string'),
      numTradelines: required('number'),
      feature: required(LOWERCASE_FEATURE_STRINGS),
      ...each(
        optional('string'),
        'accountStatusChange',
        'inquiryStatusChange',
        'paymentDerogatoryType',
        'paymentStatusChange',
        'utilizationCurrentBucket',
        'utilizationDirectionChange',
      ),
    }),
  },
  FACTORS: {
    VIEW_MORE_INFO: event('Followed the link below a factor', { ...factor, cta: required('string') }),
    VIEW_INQUIRY: event("Opened a lender's inquiry", {
      creditFactor: required([CREDIT_FACTOR_NAMES.recent_inquiries]),
      feature: required(LOWERCASE_FEATURE_STRINGS),
      inquiryProvider: required('string'),
      inquiryType: required('string'),
      inquiryIndustry: required('string'),
    }),
    VIEW_TRADELINE: event('Opened an account of the credit report', {
      ...factor,
      tradelineAcctNumber: required('string'),
      tradelineProvider: required('string'),
      tradelineType: required('string'),
      tradelinePayStatus: required('string'),
    }),
    FAQ: {
      VIEW_ANSWER: event('Opened the answer to a common question', { ...factor, commonQuestion: required('string') }),
      SEE_MORE: event('Went on to all common questions', factor),
    },
    TIPS: {
      VIEW: event('Saw a tip', {
        ...tip,
        tipListOrder: required('number'),
        tipLocation: required(CREDIT_FACTOR_TIP_VIEW_LOCATIONS),
      }),
      VIEW_DETAIL: event('Opened a tip', {
        ...tip,
        tipListOrder: required('number'),
        tipLocation: required(CREDIT_FACTOR_TIP_VIEW_LOCATIONS),
      }),
      SEE_MORE: event('Went on to all tips', {
        ...factor,
        creditBand: required(CREDIT_SCORE_BANDS),
        tipsList: required('string'),
        tipCount: required('number'),
      }),
      TOOK_ACTION: event('Followed a tip', { ...tip, tipListOrder: optional('number') }),
    },
  },
  HISTORY: {
    TOGGLE_DATE: event('Chose another range of the history, such as "1M"', { dateInterval: required('string') }),
    SCRUB_DATE: event("Scrubbed along the score's history"),
  },
  SIMULATIONS: {
    RUN: event('Simulated a change to the score', {
      simulationKey: required(CREDIT_SCORE_SIMULATION_KEYS),
      simulationValue: required('string'),
    }),
    CHANGE_SIMULATION: event('Swiped to another simulation', { simulationKey: required(CREDIT_SCORE_SIMULATION_KEYS) }),
    ERROR: event('A simulation brought no usable result', {
      simulationKey: required(CREDIT_SCORE_SIMULATION_KEYS),
      errorType: required(CREDIT_SCORE_SIMULATION_ERROR_TYPES),
    }),
  },
  TAP_CARD: event('Pressed a part of the credit score screen', { cardType: required(CREDIT_SCORE_CARD_TYPES) }),
  VIEW_CARD: event('Saw a part of the credit score screen', { cardType: required(CREDIT_SCORE_CARD_TYPES) }),
  VIEWED_PAGE: event('Opened the score, on its own or as a segment of the credit screen', {
    pageState: required(PAGE_STATES),
  }),
  PROFILE_HEADER_VIEWED: event('Saw the score; only its status when there is none yet', {
    creditScoreStatus: required(DEFAULT_FEATURE_ACTIVATION_STATES),
    creditScore: optional('number'),
    creditScoreCategory: optional(CREDIT_SCORE_CATEGORY_NAMES),
    creditScoreChange: optional('number'),
    creditScoreSentimentChange: optional(ProfileChangeSentiments),
    daysSinceLastUpdate: optional('number'),
    daysUntilNextUpdate: optional('number'),
  }),
  HEADER_TODAY_PRESSED: event('Switched to the score of today'),
  HEADER_HISTORY_PRESSED: event("Switched to the score's history"),
  HEADER_TODAY_VIEWED: event('Saw the score of today'),
  HISTORY_HEADER_VIEWED: event("Saw the score's history", { periodRange: required(TIME_INTERVAL_KEYS) }),
  HISTORY_HEADER_PRESSED: event('Touched a day of the history', {
    periodRange: required(TIME_INTERVAL_KEYS),
    historyCreditScore: required('number'),
    historyDate: required('string'),
  }),
  HEADER_INFO_PRESSED: event('Opened the explanation of the score'),
  HISTORY_RANGE_PRESSED: event('Chose another range of the history', { periodRange: required(TIME_INTERVAL_KEYS) }),
};
