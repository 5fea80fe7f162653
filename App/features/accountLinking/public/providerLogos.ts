/*
 * Maps institutions to pictures bundled with the app: generic ones by kind of account, and named
 * ones by provider id. Object keys are text in JavaScript, so looking up 643 or "643" in the table
 * finds the same entry. An id that isn't listed gives undefined, which the `Partial` type makes
 * callers handle, for instance with one of the defaults.
 */
import * as institutions from '@/Images/institutions';
import type { Picture } from '@/Images/picture';

export const DEFAULT_PROVIDER_LOGO = institutions.genericBank;
export const DEFAULT_OVERVIEW_PROVIDER_LOGO = institutions.genericBank;
export const DEFAULT_OVERVIEW_PROVIDER_LOGO_GREY = institutions.genericBankGrey;

/**
 * The three kinds of loan share one picture. The `as const` keeps the keys exact, so a lookup by
 * an unlisted type is a type error.
 */
export const DEFAULT_OVERVIEW_PROVIDER_LOGO_BY_TYPE = {
  BANKING: institutions.genericBank,
  CREDIT_CARDS: institutions.genericCreditCard,
  INVESTMENT_ACCOUNTS: institutions.genericInvestment,
  PERSONAL_LOANS: institutions.genericLoan,
  MORTGAGES: institutions.genericLoan,
  STUDENT_LOANS: institutions.genericLoan,
} as const;

/**
 * Both shapes are required, so code that has found an entry needs no check for a missing square.
 */
interface ProviderLogo {
  normal: Picture;
  square: Picture;
}

/**
 * The square picture is built from `squareName`, which is the same name unless a second one is
 * given: TD Ameritrade shows its own name in the wide logo but the initials picture of TD Bank in
 * the square.
 */
const logosOf = (name: string, squareName = name): ProviderLogo => ({
  normal: institutions.nameLogo(name),
  square: institutions.initialsLogo(squareName),
});

/** For institutions that have no square logo. */
function wideLogoOf(name: string): ProviderLogo {
  // One picture serves both shapes, so a square slot gets the wide logo and has to fit it in.
  const normal = institutions.nameLogo(name);
  return { normal, square: normal };
}

/** By the aggregator's provider id. */
export const PROVIDER_LOGOS: Partial<Record<string | number, ProviderLogo>> = {
  291: logosOf('TD Ameritrade', 'TD Bank'),
  17654: logosOf('loanDepot'),
  9640: wideLogoOf('Freedom Mortgage'),
  9877: wideLogoOf('AES'),
  3589: logosOf('Sallie Mae'),
  14229: logosOf('FedLoan'),
  17647: logosOf('Wealthfront'),
  21576: logosOf('SoFi'),
  744: logosOf('E*TRADE'),
  16107: logosOf('Betterment'),
  3357: logosOf('Navy Federal'),
  3646: logosOf('Capital One'),
  2162: logosOf('PNC'),
  643: logosOf('Chase'),
  5: logosOf('Wells Fargo'),
  1603: logosOf('Citibank'),
  2852: logosOf('Bank of America'),
  4132: logosOf('TD Bank'),
  524: logosOf('U.S. Bank'),
  3278: logosOf('USAA'),
  12: logosOf('American Express'),
  19632: logosOf('Navient'),
  7616: logosOf('Nelnet'),
  12984: logosOf('MOHELA'),
  16439: logosOf('EdFinancial'),
  4391: logosOf('Great Lakes'),
  12944: logosOf('LightStream'),
  13141: logosOf('Discover Financial'),
  20509: logosOf('Upstart'),
  9749: logosOf('Prosper'),
  15146: logosOf('OneMain'),
  12171: logosOf('LendingClub'),
  20099: logosOf('Avant'),
  3584: logosOf('CitiMortgage'),
  15730: logosOf('Quicken Loans'),
  492: logosOf('Fidelity'),
  98: logosOf('Vanguard'),
  21: logosOf('Charles Schwab'),
  11: logosOf('Discover'),
};

/** Keys of `PROVIDER_LOGOS` and of the aggregator's other lists. @public */
export const CHASE_PROVIDER_ID = 643;
/** @public */
export const CAPITAL_ONE_ID = 3646;
/** @public */
export const DISCOVER_CARD_PROVIDER_ID = 11;
/** @public */
export const RADIUS_PROVIDER_ID = 14672;
