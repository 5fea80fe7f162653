/*
 * Turns a compact table of bank accounts into the full offers of the marketplace. Each row is
 * expanded once, when the module loads: its numbers become display texts, drivers, pros and cons,
 * and its names become ids, links and pictures. The result is one shared array that does not
 * depend on the member.
 */
import { pictureOf, siteLink, slugOf } from '../addresses';
import { type InstitutionName, institutionNamed } from './institutions';
import { dollars, driver, NOT_AVAILABLE, textsOf } from './offerTexts';

/**
 * A new kind also needs a label below. CD and CHECKING are treated specially in the fees, and CD
 * in the cons and account details too.
 */
type Kind = 'SAVINGS' | 'CHECKING' | 'MONEY_MARKET' | 'CASH_MANAGEMENT' | 'CD';

/**
 * Shown as the product type, and in lower case inside the name of an award.
 */
const KIND_LABELS: Record<Kind, string> = {
  SAVINGS: 'Savings',
  CHECKING: 'Checking',
  MONEY_MARKET: 'Money market',
  CASH_MANAGEMENT: 'Cash management',
  CD: 'CD',
};

/** [kind, institution, product, interest in per cent, smallest balance, monthly fee, bonus, rating]; amounts are dollars. */
const ACCOUNTS: readonly [Kind, InstitutionName, string, number, number, number, number, number][] = [
  ['SAVINGS', 'Northlight Savings', 'High-Yield Savings', 4.35, 0, 0, 0, 4.9],
  ['SAVINGS', 'Bluebird Online Bank', 'Nest Savings', 4.2, 100, 0, 100, 4.7],
  ['SAVINGS', 'Seabright Credit Union', 'Tide Savings', 4.05, 5, 0, 0, 4.5],
  ['SAVINGS', 'Prairie Home Savings', 'Homestead Saver', 3.9, 500, 0, 0, 4.3],
  ['CHECKING', 'Bluebird Online Bank', 'Everyday Checking', 0.25, 0, 0, 200, 4.8],
  ['CHECKING', 'First Harbor Bank', 'Harbor Checking', 0.05, 0, 8, 150, 4.3],
  ['CHECKING', 'Copperfield Bank', 'Free Checking', 0.1, 0, 0, 0, 4.4],
  ['MONEY_MARKET', 'Granite State Bank', 'Money Market Plus', 4.1, 1000, 0, 0, 4.6],
  ['MONEY_MARKET', 'Tidewater Bank', 'Harborview Money Market', 3.85, 500, 5, 0, 4.2],
  ['CASH_MANAGEMENT', 'Willow Investments', 'Willow Cash', 4.0, 1, 0, 0, 4.7],
  ['CASH_MANAGEMENT', 'Foxglove Wallet', 'Foxglove Reserve', 3.75, 10, 0, 50, 4.4],
  ['CD', 'Northlight Savings', '1-Year CD', 4.6, 500, 0, 0, 4.8],
  ['CD', 'Northlight Savings', '3-Year CD', 4.15, 500, 0, 0, 4.8],
  ['CD', 'Northlight Savings', '5-Year CD', 4.0, 500, 0, 0, 4.8],
  ['CD', 'Granite State Bank', '1-Year CD', 4.45, 1000, 0, 0, 4.5],
  ['CD', 'Granite State Bank', '3-Year CD', 4.2, 1000, 0, 0, 4.5],
  ['CD', 'Granite State Bank', '5-Year CD', 4.1, 1000, 0, 0, 4.5],
];

/**
 * The order of the rows is the order of the offers.
 */
export const bankingOffers = ACCOUNTS.map(([kind, bank, product, apy, minimum, monthlyFee, bonus, rating]) => {
  // Looked up by name; the id found here goes into the offer, its product and the analytics.
  const institution = institutionNamed(bank);
  // Bank and product together must be unique, since the slug made of them is the base of every id.
  // "Northlight Savings 1-Year CD" gives "banking-northlight-savings-1-year-cd"; the product alone
  // would clash with the one from Granite State Bank.
  const name = `${bank} ${product}`;
  const slug = slugOf(name);
  // One picture for each bank, shared by all its products.
  const picture = pictureOf('wordmarks', bank);
  const link = siteLink(`apply/${slug}`);
  // Two decimals at all times, so 4.2 reads "4.20%".
  const displayApy = `${apy.toFixed(2)}%`;
  // These are used twice below: as they are, and once more with an id and a tooltip added.
  const drivers = [
    driver('APY', displayApy, 'The yearly interest, compounded daily.'),
    driver('Min. balance', dollars(minimum), null, minimum > 0 ? 'to open' : null),
    driver('Bonus', bonus ? dollars(bonus) : NOT_AVAILABLE),
  ];
  // Each entry pairs a condition with its text. The texts are built before the condition is looked
  // at, so they must also cope with a bonus of 0. Harborview Money Market, with 3.85 per cent, a
  // minimum of 500, a fee of 5 and no bonus, meets none of the four conditions.
  const pros = textsOf([
    [apy >= 4, 'High interest'],
    [monthlyFee === 0, 'No monthly fee'],
    [minimum <= 5, 'No minimum balance to speak of'],
    [bonus > 0, `${dollars(bonus)} for new customers`],
  ]);
  // A minimum between 5 and 500, such as the 100 of Nest Savings, is neither a pro nor a con.
  // Harborview Money Market meets the first two conditions here.
  const cons = textsOf([
    [monthlyFee > 0, `${dollars(monthlyFee)} a month`],
    [minimum >= 500, `Needs ${dollars(minimum)} to open`],
    [kind === 'CD', 'Taking money out early costs interest'],
  ]);
  // Where a fee, bonus or minimum is 0, a text or NOT_AVAILABLE takes the place of the amount,
  // except for feeMonthly. The balance of 1500 that waives the fee stands both in accountDetails
  // and in balanceToAvoidFees, and the two must change together. Only a rating of 4.9 or more
  // brings an award, which the first row alone reaches; otherwise the list is empty, not null.
  return {
    __typename: 'BankingOfferV2',
    id: `banking-${slug}`,
    kind,
    apy,
    name,
    displayName: name,
    productType: 'BANKING',
    slug,
    isMonetizing: true,
    monetizable: true,
    institution: { id: institution.id, name: bank, displayName: bank },
    product: {
      id: `product-${slug}`,
      name: product,
      institution: { id: institution.id, name: bank, displayName: bank },
    },
    analyticsProps: { institutionId: institution.id, offerId: `banking-${slug}`, productId: `product-${slug}` },
    cta: { link, text: 'Learn more', subtext: `on ${bank}'s website`, type: 'APPLY_NOW' },
    image: { alt: bank, source: picture, sourceMedium: picture, sourceLarge: picture },
    bestOfAwards:
      rating >= 4.9
        ? [{ category: `Best ${KIND_LABELS[kind].toLowerCase()} account of the year`, year: new Date().getFullYear() }]
        : [],
    starRating: rating,
    starRatingTooltip: 'Our editors rate interest, fees and service.',
    reviewLink: siteLink(`reviews/banking/${slugOf(bank)}`),
    accountDetails: [
      `Earns ${displayApy} a year, ${kind === 'CD' ? 'fixed for the whole term' : 'paid every month'}.`,
      minimum > 0 ? `Opens with ${dollars(minimum)}.` : 'Opens without a deposit.',
      monthlyFee > 0 ? `Costs nothing while it holds ${dollars(1500)}.` : 'Has no monthly fee.',
      'Takes ten minutes to open online.',
    ],
    applyLink: link,
    apyAnnotation: `${displayApy} yearly interest. The bank may change it.`,
    displayApy,
    balanceToAvoidFees: monthlyFee ? dollars(1500) : NOT_AVAILABLE,
    bonusDetails: bonus ? `${dollars(bonus)} after your first two paychecks arrive.` : NOT_AVAILABLE,
    federallyInsuredAnnotation: 'Insured up to $250,000',
    feeAtm: kind === 'CD' ? NOT_AVAILABLE : '$2.50 at other banks',
    feeEarlyClosure: kind === 'CD' ? "Six months' interest" : NOT_AVAILABLE,
    feeMonthly: dollars(monthlyFee),
    feeMonthlySubCopy: monthlyFee ? 'Waived above the balance below' : null,
    feeOverdraft: kind === 'CHECKING' ? '$0' : NOT_AVAILABLE,
    placementDrivers: drivers,
    rawDrivers: drivers.map((one, index) => ({ ...one, id: `${slug}-${index}`, tooltip: one.valueTooltip })),
    prosBullets: pros,
    consBullets: cons,
    subProductTypeLabel: KIND_LABELS[kind],
  };
});

/**
 * Follows the records built above, so there is no second list of fields to maintain.
 */
export type BankingOffer = (typeof bankingOffers)[number];
