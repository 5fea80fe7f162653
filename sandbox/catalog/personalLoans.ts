/*
 * Turns a compact table of lenders into full personal loan offers. Each row is joined with its
 * institution, and its figures become the links, sentences, pros and cons of the offer, so that
 * the texts can't contradict the numbers. The raw smallest, largest, minScore and days stay on the
 * offer too, because the roundups choose loans by them. The list is built once, when the module
 * loads.
 */
import { pictureOf, siteLink, slugOf } from '../addresses';
import { type InstitutionName, institutionNamed } from './institutions';
import { dollars, driver, textsOf } from './offerTexts';

/** [lender, lowest and highest interest in per cent, smallest and largest sum in dollars, score, days until paid out, rating]. */
const LOANS: readonly [InstitutionName, number, number, number, number, number, number, number][] = [
  ['Copperfield Bank', 7.99, 19.99, 5000, 100000, 690, 1, 4.9],
  ['Summit & Vale', 8.49, 24.99, 2000, 50000, 640, 2, 4.7],
  ['Lakeside Federal', 9.24, 17.99, 250, 50000, 620, 3, 4.6],
  ['Union & Main', 11.49, 29.99, 1000, 40000, 580, 1, 4.4],
  ['Seabright Credit Union', 8.99, 17.99, 500, 25000, 600, 4, 4.5],
  ['Foxglove Wallet', 17.99, 35.99, 300, 10000, 520, 1, 4.0],
];

const TERM_MONTHS = 36;
const SAMPLE_SUM = 10000;

/**
 * The level payment that clears the sum with its interest in TERM_MONTHS equal parts, rounded to
 * whole dollars. The rate must be above 0, since at 0 the division is 0 / 0 and gives NaN.
 */
const monthlyPayment = (sum: number, yearlyRate: number) => {
  // From per cent a year to a fraction a month, by 100 and by 12: 7.99 becomes about 0.00666.
  const rate = yearlyRate / 1200;
  return Math.round((sum * rate) / (1 - (1 + rate) ** -TERM_MONTHS));
};

/**
 * The columns are taken by position, and seven of them are plain numbers, so the compiler won't
 * notice two that are swapped.
 */
export const personalLoans = LOANS.map(([lender, lowest, highest, smallest, largest, minScore, days, rating]) => {
  // Throws for a lender that isn't among the institutions, which stops the module from loading.
  const institution = institutionNamed(lender);
  const slug = slugOf(`${lender} personal loan`);
  const picture = pictureOf('wordmarks', lender);
  const link = siteLink(`apply/${slug}`);
  const sums = `${dollars(smallest)} to ${dollars(largest)}`;
  // Worked out at the lowest rate of the range, the same one that the disclaimer names. For
  // Copperfield Bank, 10000 at 7.99% comes to $313 a month.
  const payment = dollars(monthlyPayment(SAMPLE_SUM, lowest));
  return {
    __typename: 'PersonalLoansOfferV2',
    id: `loan-${slug}`,
    smallest,
    largest,
    minScore,
    days,
    name: `${lender} Personal Loan`,
    displayName: lender,
    productType: 'PERSONAL_LOANS',
    isMonetizing: true,
    monetizable: true,
    institution: { id: institution.id, name: lender },
    analyticsProps: { institutionId: institution.id, offerId: `loan-${slug}`, productId: `product-${slug}` },
    cta: { link, text: 'See my rate', subtext: `on ${lender}'s website`, type: 'PREQUAL' },
    image: { alt: lender, source: picture, sourceMedium: picture, sourceLarge: picture },
    bestOfAwards: rating >= 4.9 ? [{ category: 'Best personal loan of the year', year: new Date().getFullYear() }] : [],
    starRating: rating,
    starRatingTooltip: 'Our editors rate cost, flexibility and service.',
    reviewLink: siteLink(`reviews/loans/${slugOf(lender)}`),
    applyLink: link,
    disclaimer: `${dollars(SAMPLE_SUM)} over ${TERM_MONTHS} months at ${lowest}% cost ${payment} a month.`,
    monthlyPayment: payment,
    keyFactsBullets: [`Lends ${sums}`, `Pays out within ${days === 1 ? 'a day' : `${days} days`}`],
    feesBullets: ['No fee for paying back early'],
    qualificationsBullets: [`Credit score of ${minScore} or more`, 'A regular income'],
    prosBullets: textsOf([
      [days === 1, 'Money within a day'],
      [minScore < 620, 'Takes borrowers with little credit'],
      [largest >= 50000, 'Large sums'],
      [smallest <= 500, 'Small sums'],
    ]),
    consBullets: textsOf([
      [highest > 25, 'Can get expensive'],
      [days > 2, 'Takes some days'],
      [smallest >= 2000, 'No small sums'],
    ]),
    placementDrivers: [
      driver('Est. APR', `${lowest}% to ${highest}%`, 'What a year costs, fees included.'),
      driver('Loan amount', sums),
      driver('Min. credit score', String(minScore)),
    ],
  };
});
