/*
 * Holds the catalog of credit cards as plain facts, with the lookups and the sections of the
 * best-cards page. The card helper fills in defaults, so an entry states only what sets it apart.
 * Offers, drivers and section membership are all worked out from these facts, and changing a
 * number here can move a card between sections. The array is shared and is meant to be read, not
 * changed.
 */
import type { InstitutionName } from './institutions';

/**
 * The keys of a card's rates. They also appear as they are in reward texts, such as "on
 * groceries".
 */
export type RewardCategory = 'dining' | 'entertainment' | 'gas' | 'groceries' | 'shopping' | 'travel';

/**
 * The facts from which every form of an offer is built. Amounts are plain numbers, and wording is
 * left to the offers.
 */
export interface CreditCard {
  /** The number by which lists, links and the member's wallet name the card. */
  legacyId: number;
  /**
   * Also the source of the slug and the picture's address, so it should be unique.
   */
  name: string;
  /**
   * Must be a known institution, since offers look up its record by this name.
   */
  issuer: InstitutionName;
  /**
   * From 4.7 a card is among the best of the month, from 4.9 it has an award.
   */
  rating: number;
  /** Dollars a year. */
  annualFee: number;
  /** Per cent a year, the lowest and the highest. */
  apr: [number, number];
  /** The credit score from which an application makes sense. */
  minScore: number;
  /**
   * Decides the unit of the rates, the highlights shown and which cards count as related. With
   * NO_REWARDS, baseRate should be 0 and rates empty.
   */
  rewardType: 'CASH' | 'POINTS' | 'MILES' | 'NO_REWARDS';
  /** Per cent, or points per dollar: on everything, and on some things more. */
  baseRate: number;
  /**
   * Only categories that differ from baseRate need an entry.
   */
  rates: Partial<Record<RewardCategory, number>>;
  /** The issuer's own words for a category. */
  categoryWords?: Partial<Record<RewardCategory, { categoryName: string; disclaimer: string }>>;
  /** Dollars for new holders. */
  bonus: number;
  /** Months without interest. */
  purchaseMonths: number;
  /**
   * For balances moved from another card; 0 means no such offer and keeps the card out of the
   * balance transfer section.
   */
  transferMonths: number;
  /** Per cent of what is paid abroad. */
  foreignFee: number;
  /**
   * Identifiers, not texts to show; they are passed on unchanged in the older offer.
   */
  perks: string[];
  /**
   * Students and businesses have sections of their own, but their cards may appear in the others
   * as well.
   */
  audience: 'ANYBODY' | 'STUDENTS' | 'BUSINESSES';
  /** For applications by phone. */
  phone?: string;
  /** The editors' remark. */
  greatFor?: string;
  /** What its issuer does differently from the others. */
  oddity?: 'NO_MIN_SCORE' | 'TERMS_AS_PDF' | 'REVIEW_ONLY' | 'NO_APPLICATION';
}

/**
 * The facts come last and so override the defaults. Two defaults matter for the sections: a score
 * of 690 lies just outside fair credit, which ends below 690, and a foreign fee of 3 keeps a card
 * out of the section without such fees until its entry says 0. Each call makes its own empty rates
 * and perks, so cards do not share them.
 */
const card = (
  legacyId: number,
  name: string,
  issuer: InstitutionName,
  rating: number,
  facts: Partial<CreditCard>,
): CreditCard => ({
  legacyId,
  name,
  issuer,
  rating,
  annualFee: 0,
  apr: [19.24, 27.99],
  minScore: 690,
  rewardType: 'CASH',
  baseRate: 1,
  rates: {},
  bonus: 0,
  purchaseMonths: 0,
  transferMonths: 0,
  foreignFee: 3,
  perks: [],
  audience: 'ANYBODY',
  ...facts,
});

/**
 * The order matters, because related cards are the first three that fit. Each legacyId must be
 * unique: findCard returns the first match and would never reach a second one.
 */
export const creditCards = [
  card(101, 'Harbor Cash Back', 'First Harbor Bank', 4.8, { baseRate: 1.5, rates: { groceries: 3 }, bonus: 200 }),
  card(102, 'Juniper Travel Card', 'Juniper Credit Union', 4.9, {
    annualFee: 95,
    rewardType: 'MILES',
    rates: { travel: 3, dining: 2 },
    bonus: 600,
    phone: '(800) 555-0142',
    foreignFee: 0,
    perks: ['has-free-checked-bags', 'has-globalentry-tsa-credit', 'has-primary-rental-car-insurance'],
  }),
  card(103, 'Beacon Everyday', 'Beacon Cove Bank', 4.5, {
    minScore: 650,
    rates: { gas: 3, groceries: 4 },
    bonus: 100,
  }),
  card(104, 'Beacon Table & Stage', 'Beacon Cove Bank', 4.7, {
    rates: { dining: 4, entertainment: 4 },
    annualFee: 49,
    bonus: 250,
    greatFor: 'People who dine out and go to shows',
    foreignFee: 0,
  }),
  card(105, 'Meridian Classic', 'Meridian West Bank', 4.1, {
    rewardType: 'NO_REWARDS',
    baseRate: 0,
    apr: [13.49, 21.99],
    purchaseMonths: 18,
    transferMonths: 18,
    oddity: 'TERMS_AS_PDF',
  }),
  card(106, 'Meridian Voyager Reserve', 'Meridian West Bank', 4.8, {
    annualFee: 395,
    minScore: 720,
    rewardType: 'POINTS',
    rates: { travel: 5, dining: 3 },
    bonus: 900,
    foreignFee: 0,
    perks: ['has-airport-lounge-access', 'has-globalentry-tsa-credit', 'has-free-annual-hotel-night'],
  }),
  card(107, 'Northlight Flat Two', 'Northlight Savings', 4.9, { baseRate: 2, bonus: 200, purchaseMonths: 12 }),
  card(108, 'Northlight Starter', 'Northlight Savings', 4.2, { minScore: 580, apr: [26.74, 26.74], foreignFee: 0 }),
  card(109, 'Lakeside Balance Shift', 'Lakeside Federal', 4.6, {
    rewardType: 'NO_REWARDS',
    baseRate: 0,
    apr: [15.24, 24.49],
    transferMonths: 21,
    purchaseMonths: 12,
  }),
  card(110, 'Lakeside Low Rate', 'Lakeside Federal', 4.3, {
    apr: [12.24, 18.99],
    minScore: 670,
    oddity: 'REVIEW_ONLY',
  }),
  card(111, 'Campus Copper', 'Copperfield Bank', 4.4, {
    audience: 'STUDENTS',
    minScore: 600,
    rates: { dining: 3, entertainment: 2 },
    foreignFee: 0,
  }),
  card(112, 'Copperfield Secured', 'Copperfield Bank', 4.3, {
    minScore: 300,
    apr: [24.99, 24.99],
    oddity: 'NO_MIN_SCORE',
  }),
  card(113, 'Bluebird Business Cash', 'Bluebird Online Bank', 4.6, {
    audience: 'BUSINESSES',
    baseRate: 1.5,
    rates: { gas: 3, shopping: 3 },
    bonus: 500,
  }),
  card(114, 'Tidewater Air Companion', 'Tidewater Bank', 4.4, {
    annualFee: 99,
    rewardType: 'MILES',
    rates: { travel: 4, gas: 2 },
    bonus: 500,
    foreignFee: 0,
    perks: ['has-companion-fare-annual-flight', 'has-free-checked-bags'],
  }),
  card(115, 'Foxglove Shopper', 'Foxglove Wallet', 4.2, {
    minScore: 640,
    rates: { shopping: 5 },
    categoryWords: {
      shopping: { categoryName: 'Online shopping', disclaimer: 'On the first $1,500 of each quarter, then 1%.' },
    },
    bonus: 75,
    oddity: 'NO_APPLICATION',
  }),
  // With these an issuer has more cards than the account details list at once.
  card(116, 'Meridian Business Fuel', 'Meridian West Bank', 4.2, { audience: 'BUSINESSES', rates: { gas: 3 } }),
  card(117, 'Meridian Business Table', 'Meridian West Bank', 4.1, { audience: 'BUSINESSES', rates: { dining: 3 } }),
  card(118, 'Meridian Business Basics', 'Meridian West Bank', 4, { audience: 'BUSINESSES' }),
];

/**
 * Accepts 101, "101" and "credit-card-101". The last becomes NaN as a number, which equals
 * nothing, so the second comparison has to find it. An undefined id ends the same way and finds no
 * card.
 */
export const findCard = (id: unknown): CreditCard | undefined =>
  creditCards.find((one) => one.legacyId === Number(id) || cardId(one) === id);

/** The card's id in the marketplace. */
export const cardId = ({ legacyId }: CreditCard) => `credit-card-${legacyId}`;

/**
 * Harbor Cash Back gives 3 for groceries and its base rate of 1.5 for gas. An explicit 0 would be
 * kept, since only a missing entry falls back.
 */
export const rateOf = (one: CreditCard, category: RewardCategory): number => one.rates[category] ?? one.baseRate;

/** The page of the best cards: [identifier, title, what its cards highlight, which cards belong to it]. */
export const BEST_CARD_SECTIONS: readonly [string, string, 'CLASSIC' | 'REWARDS', (one: CreditCard) => boolean][] = [
  ['MonthlyBest', 'Best of the month', 'REWARDS', ({ rating }) => rating >= 4.7],
  ['rewards', 'Rewards', 'REWARDS', ({ rewardType }) => rewardType === 'POINTS' || rewardType === 'MILES'],
  ['cashBack', 'Cash back', 'REWARDS', ({ rewardType }) => rewardType === 'CASH'],
  ['balanceTransfer', 'Balance transfer', 'CLASSIC', ({ transferMonths }) => transferMonths > 0],
  ['lowInterest', 'Low interest', 'CLASSIC', ({ apr }) => apr[0] < 16],
  ['noForeignTrans', 'No foreign fees', 'REWARDS', ({ foreignFee }) => foreignFee === 0],
  ['faircredit', 'Fair credit', 'CLASSIC', ({ minScore }) => minScore >= 580 && minScore < 690],
  ['noCredit', 'No credit', 'CLASSIC', ({ minScore }) => minScore < 580],
  ['college', 'College students', 'CLASSIC', ({ audience }) => audience === 'STUDENTS'],
  ['smallBusiness', 'Small business', 'REWARDS', ({ audience }) => audience === 'BUSINESSES'],
];
