/*
 * Answers the marketplace queries from the catalog. A card root first picks catalog cards, then
 * has each one built into an offer for the asking member, in the full, legacy or page shape.
 * Articles and roundups don't depend on the member. A single item that isn't found comes back as
 * null, while the lists leave it out.
 */
import { type Article, articles, findArticle, searchArticles } from '../../catalog/articles';
import { bankingOffers } from '../../catalog/bankingOffers';
import {
  classicDriversOf,
  relatedOffersOf,
  rewardsDriversOf,
  toCardOffer,
  toLegacyCardOffer,
} from '../../catalog/creditCardOffers';
import { BEST_CARD_SECTIONS, type CreditCard, cardId, creditCards, findCard } from '../../catalog/creditCards';
import { findInstitution } from '../../catalog/institutions';
import { personalLoans } from '../../catalog/personalLoans';
import { roundups } from '../../catalog/roundups';
import type { Member } from '../../members/member';

interface ByIdentifier {
  input: { identifier: string };
}

/** A card on a page of recommendations, with the editors' words. */
const toPageCard = (card: CreditCard, member: Member) => {
  // One offer feeds both the page's own fields and creditCardOffer, so the two agree. A card
  // without pros gets the stock verdict and an empty description.
  const offer = toCardOffer(card, member);
  return {
    id: `page-${offer.id}`,
    cardId: card.legacyId,
    title: card.name,
    slug: offer.slug,
    link: offer.reviewLink,
    date: new Date().toISOString(),
    modified: new Date().toISOString(),
    status: 'publish',
    type: 'BCC_PAGE_CARD',
    bottomLine: `Our verdict: ${offer.prosBullets[0] ?? 'a solid card'}.`,
    description: offer.prosBullets.join('. '),
    creditCardOffer: offer,
    classicDrivers: classicDriversOf(card),
    rewardsDrivers: rewardsDriversOf(card),
  };
};

const RECOMMENDED = 8;

/** The best cards that the member has a fair chance to get. */
const recommendedTo = ({ credit }: Member): CreditCard[] => {
  // Without a credit file a score of 690 is assumed. With the ten points of slack below, that lets
  // in cards with a minScore up to 700; 701 is out.
  const score = credit.file?.score ?? 690;
  // The filter yields a new array, so the in-place sort leaves the catalog's order alone. The cut
  // has to come last to keep the best rated.
  return creditCards
    .filter(({ audience, minScore }) => audience === 'ANYBODY' && minScore <= score + 10)
    .sort((a, b) => b.rating - a.rating)
    .slice(0, RECOMMENDED);
};

/**
 * Ids that found no card are dropped here, so there can be fewer offers than ids.
 */
const legacyOffers = (found: (CreditCard | undefined)[], member: Member) => ({
  offers: found.flatMap((card) => (card ? toLegacyCardOffer(card, member) : [])),
});

/**
 * The spread comes first so that the fixed fields win over any of the same name. Author, picture
 * and paragraphs are taken out because they return in another shape: a list, a media object and
 * one HTML string.
 */
const toArticle = ({ author, picture, paragraphs, ...article }: Article) => ({
  ...article,
  __typename: 'Article',
  authors: [{ ...author, avatarUrls: [] }],
  featuredMedia: { sourceUrl: picture, mediaDetails: { sizes: [{ sourceUrl: picture }] } },
  advertiserDisclosureType: 'credit_cards',
  articleType: 'GENERAL_ANSWER',
  content: paragraphs.map((text) => `<p>${text}</p>`).join(''),
  displayDate: article.date,
  hideAuthor: false,
  isPublished: true,
  layout: 'DEFAULT',
  pageTaxonomy: {},
  pageTemplate: 'article',
  pageType: 'article',
  postTypeLabel: 'Article',
  showAdvertiserDisclosure: true,
  showAuthorBox: true,
  showEditorialDisclaimer: true,
  status: 'publish',
  type: 'ARTICLE',
});

export const marketplaceRoots = {
  userBestCreditCardRecommendations: (_: object, member: Member) => ({
    recommendations: recommendedTo(member).map((card) => toPageCard(card, member)),
  }),
  bccPage: (_: ByIdentifier, member: Member) => ({
    sections: BEST_CARD_SECTIONS.map(([identifier, title, driversCategory, belongs]) => ({
      identifier,
      title,
      shortTitle: title,
      driversCategory,
      cards: creditCards.filter(belongs).map((card) => toPageCard(card, member)),
    })),
  }),
  roundup: ({ input }: ByIdentifier) =>
    roundups.find(({ id, slug }) => id === input.identifier || slug === input.identifier) ?? null,
  // Cards are tried first and built for the member; the other offers go out as the catalog holds
  // them.
  marketplaceEntityV2: ({ id }: { id: string }, member: Member) => {
    const card = creditCards.find((one) => cardId(one) === id);
    return card
      ? toCardOffer(card, member)
      : ([...bankingOffers, ...personalLoans].find((offer) => offer.id === id) ?? null);
  },
  creditCardOfferByLegacyId: ({ id }: { id: number }, member: Member) => {
    const card = findCard(id);
    return card ? { ...toLegacyCardOffer(card, member), relatedCreditCardOffers: relatedOffersOf(card, member) } : null;
  },
  creditCardOffersByLegacyIds: ({ ids }: { ids: number[] }, member: Member) => legacyOffers(ids.map(findCard), member),
  creditCardOffersByKeyword: ({ keyword, limit }: { keyword: string; limit?: number | null }, member: Member) => {
    // Name and issuer are joined so that a keyword may match either or run across both. A blank
    // keyword is part of every text and finds all cards.
    const found = creditCards.filter(({ name, issuer }) =>
      `${name} ${issuer}`.toLowerCase().includes(keyword.trim().toLowerCase()),
    );
    return legacyOffers(found.slice(0, limit ?? undefined), member);
  },
  /** The one named query of the app asks for popular cards. */
  creditCardOffersByNamedQuery: (_: object, member: Member) =>
    legacyOffers(
      creditCards.filter(({ rewardType, audience }) => rewardType !== 'NO_REWARDS' && audience === 'ANYBODY'),
      member,
    ),
  creditCardOffersForAccountAggregationInstitution: (
    args: { accountAggregationInstitutionId: string },
    member: Member,
  ) => {
    const institution = findInstitution(args.accountAggregationInstitutionId);
    return {
      offers: creditCards.filter(({ issuer }) => issuer === institution?.name).map((card) => toCardOffer(card, member)),
    };
  },

  article: ({ input }: ByIdentifier) => {
    const article = findArticle(input.identifier);
    return article ? toArticle(article) : null;
  },
  /** Whatever the member's cards are, what we know about cards is of interest. */
  rewardsContent: ({ cardNames, numResults }: { cardNames: string[]; numResults?: number | null }) => {
    // A set keeps insertion order, so search hits come before the general card articles, and an
    // object found both ways stays in its first place.
    const about = new Set([
      ...searchArticles(cardNames.join(' ')),
      ...articles.filter(({ category }) => category === 'credit-cards'),
    ]);
    const found = [...about].slice(0, numResults ?? undefined);
    return {
      total: found.length,
      // A function, because the order is an argument of this nested field. It sorts a mapped copy,
      // newest first unless EARLIEST is asked for, and compares the dates as text.
      searchResults: ({ sortDir }: { sortDir?: 'MOST_RECENT' | 'EARLIEST' | null }) =>
        found
          .map((article) => ({ ...toArticle(article), __typename: 'ContentSearchResult' }))
          .sort((a, b) => (sortDir === 'EARLIEST' ? a.date.localeCompare(b.date) : b.date.localeCompare(a.date))),
    };
  },
};
