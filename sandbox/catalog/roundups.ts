/*
 * Groups the banking offers and personal loans into themed lists, one for each row of two tables.
 * Banking rows choose by the kind of offer, loan rows by a condition on the loan. The chosen
 * offers become cards, which are split into sections and wrapped in a roundup. The order of the
 * catalogs is kept, so it decides which offers are the top picks.
 */
import { type BankingOffer, bankingOffers } from './bankingOffers';
import { personalLoans } from './personalLoans';

type Loan = (typeof personalLoans)[number];

const BANKING: readonly [identifier: string, title: string, kind: BankingOffer['kind']][] = [
  ['high-yield-online-savings-accounts', 'High-yield savings accounts', 'SAVINGS'],
  ['cd-rates', 'Certificates of deposit', 'CD'],
  ['checking-accounts', 'Checking accounts', 'CHECKING'],
  ['money-market-accounts', 'Money market accounts', 'MONEY_MARKET'],
  ['cash-management-accounts', 'Cash management accounts', 'CASH_MANAGEMENT'],
];

/**
 * The conditions overlap, so one loan may stand in several roundups. Emergency loans take Union &
 * Main (1 day, score 580) and Foxglove Wallet (1 day, 520), but not Copperfield Bank, which pays
 * as fast but asks for 690.
 */
const LOANS: readonly [identifier: string, title: string, fits: (loan: Loan) => boolean][] = [
  ['best-personal-loans', 'Personal loans of the month', ({ starRating }) => starRating >= 4.5],
  ['small-personal-loans', 'Small loans', ({ smallest }) => smallest <= 1000],
  ['emergency-loans-bad-credit', 'Emergency loans', ({ days, minScore }) => days === 1 && minScore < 620],
  ['consolidation-loans', 'Debt consolidation', ({ largest }) => largest >= 40000],
  ['quick-personal-loans-fast-cash', 'Fast loans', ({ days }) => days <= 2],
  ['personal-loans-home-improvement', 'Home improvement', ({ largest }) => largest >= 50000],
  ['installment-loans-bad-credit', 'Installment loans', ({ minScore }) => minScore <= 620],
];

/** Certificates stand once for each bank, with the rates of their terms. */
const toCertificateCard = (offer: BankingOffer) => {
  // Finds the same bank's certificate by its exact product name, such as 3-Year CD; undefined when
  // the bank has none of that term.
  const ofTerm = (years: number) =>
    bankingOffers.find(
      ({ institution, product }) => institution.id === offer.institution.id && product.name === `${years}-Year CD`,
    );
  return { ...toCard(offer), oneYearApyEntity: ofTerm(1), threeYearApyEntity: ofTerm(3), fiveYearApyEntity: ofTerm(5) };
};

const toCard = (offer: BankingOffer | Loan) => ({ marketplaceEntity: offer, drivers: offer.placementDrivers });

/** A long list has a second section for the rest. */
const TOP_PICKS = 2;

/**
 * Four cards give two sections of two. With two or fewer the second section is empty and the
 * filter drops it; with no cards there is no section at all.
 */
const toSections = (title: string, cards: object[]) =>
  [
    { title, description: null, productCards: cards.slice(0, TOP_PICKS) },
    { title: 'Also worth a look', description: null, productCards: cards.slice(TOP_PICKS) },
  ].filter(({ productCards }) => productCards.length > 0);

const createRoundup = (identifier: string, title: string, productCards: object[]) => ({
  id: `roundup-${identifier}`,
  slug: identifier,
  title,
  date: new Date().toISOString(),
  link: null,
  productCardsSection: { categorySections: toSections(title, productCards) },
});

/**
 * Must stay below the helpers: it calls them while the module loads, when a const further down
 * couldn't be read yet.
 */
export const roundups = [
  ...BANKING.map(([identifier, title, kind]) => {
    const offers = bankingOffers.filter((offer) => offer.kind === kind);
    // The one-year certificate stands for its bank, so a bank without one is missing from this
    // roundup even if it has longer terms.
    const certificates = offers.filter(({ product }) => product.name === '1-Year CD');
    return createRoundup(identifier, title, kind === 'CD' ? certificates.map(toCertificateCard) : offers.map(toCard));
  }),
  ...LOANS.map(([identifier, title, fits]) => createRoundup(identifier, title, personalLoans.filter(fits).map(toCard))),
];
