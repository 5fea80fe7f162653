/*
 * Turns the credit figures as displayed into plain numbers and runs every listed builder with
 * them. One function offers the simulations that can start, the other finds a single one by the
 * server's key.
 */
import type { IdentityState } from '../reducers';
import * as builders from './builders';

export interface CreditData {
  total_accounts?: number | null;
  /** "8%" */
  credit_util: string;
  /** "$5,000" */
  total_usage: string;
  identity: Pick<IdentityState, 'profiles'>;
}

/**
 * Builders that take fewer parameters fit as well and ignore the rest.
 */
type Builder = (
  amount: number | string | undefined,
  context: builders.SimulationContext,
) => builders.CreditScoreSimulation;

/** In the order in which they are offered. */
const BUILDERS: Builder[] = [
  builders.creditCardLimit,
  builders.personalLoan,
  builders.autoLoan,
  builders.mortgage,
  builders.newCreditCard,
  builders.raiseLimit,
  builders.transferBalance,
  builders.closeOldest,
  builders.spendSome,
  builders.paySome,
  builders.payAll,
  builders.onTimePayments,
  builders.oneAccountPastDue,
  builders.allAccountsPastDue,
  builders.foreclosure,
  builders.childSupport,
  builders.wageGarnishment,
  builders.collection,
];

/**
 * Parses "8%" to 8 and "$5,000" to 5000. Everything but digits is removed from total_usage, so it
 * must be in whole dollars.
 */
const buildAll = (amount: number | string | undefined, data: CreditData) => {
  const context = {
    total_accounts: data.total_accounts,
    credit_util: Number.parseInt(data.credit_util, 10),
    total_usage: Number(data.total_usage.replace(/\D/g, '')),
    credit_score: data.identity.profiles.tu_credit_report_profile?.vantage_score_3,
  };
  return BUILDERS.map((build) => build(amount, context));
};

/** Those that start with an amount which they accept: nobody can pay down cards without a balance. */
export const getAllSimulations = (data: CreditData) =>
  buildAll(undefined, data).filter(({ amount, min }) => Number(amount) >= (min || 1));

/**
 * Searches the unfiltered list, so it also finds a simulation that getAllSimulations leaves out.
 * An unknown key gives null.
 */
export const getSimulationByKey = (key: string, amount: number | string | undefined, data: CreditData) =>
  buildAll(amount, data).find(({ simulationKey }) => simulationKey === key) ?? null;
