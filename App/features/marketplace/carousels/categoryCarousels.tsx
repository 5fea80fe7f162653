/*
 * Fills the general offers row for three categories: personal loans, banking and credit cards.
 * Each component reads its query from the cache, turns the result into at most three items, and
 * passes them on with the card component, label and analytics name of its category. The loan and
 * banking rows differ only in such settings. The credit card row also drops offers that no longer
 * stand, and has a text for when none are left.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { BankingRoundupIdentifiers, PersonalLoansRoundupIdentifiers } from '@/constants/marketplace';
import {
  useGetBankingProductOffersQuery,
  useGetBestCreditCardProductOffersQuery,
  useGetPersonalLoansProductOffersQuery,
} from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { BankingOfferCard } from '../cards/BankingOfferCard';
import { CreditCardOfferCard } from '../cards/CreditCardOfferCard';
import { toOfferItems } from '../cards/OfferItem';
import { PersonalLoansOfferCard } from '../cards/PersonalLoansOfferCard';
import { asProductOffers, isStillOnOffer, type ProductOffer } from '../offers/ProductOffer';
import { type OffersRowProps, ProductOffersCarousel } from './ProductOffersCarousel';

// The first offers of one category. The rows read them from the cache, which the screen around them fills.

const OFFERS_IN_A_ROW = 3;

/**
 * Passes undefined through, which makes the row disappear, while an empty list stays a list and
 * keeps the row. Seven offers are cut to three, and two stay two.
 */
const firstOf = (offers: readonly ProductOffer[] | undefined, row: OffersRowProps) =>
  offers && toOfferItems(offers.slice(0, OFFERS_IN_A_ROW), row);

/**
 * The identifier and the title are taken out of the props so that their defaults reach both the
 * query and the row. What is left in row goes to the carousel and to the offer items.
 */
export function PersonalLoansOffersCarousel({
  categoryIdentifier = PersonalLoansRoundupIdentifiers.BestPersonalLoans,
  title = t('marketBrowseTitlePersonalLoans'),
  ...row
}: OffersRowProps) {
  // cache-only sends no request, so a miss isn't made good here. The offers for this very
  // identifier must have been put in the cache by another query.
  const { data } = useGetPersonalLoansProductOffersQuery({
    variables: { identifier: categoryIdentifier },
    fetchPolicy: 'cache-only',
  });
  return (
    <ProductOffersCarousel
      {...row}
      title={title}
      categoryIdentifier={categoryIdentifier}
      productType={PRODUCT_TYPES.PERSONAL_LOANS}
      productOffers={firstOf(asProductOffers(data?._personalLoanOffers), row)}
      ProductOfferCardComponent={PersonalLoansOfferCard}
      seeMoreLabel={t('personalLoansSeeMore')}
      analyticsEntityName="personal_loans_offers_carousel"
    />
  );
}

/**
 * Follows the same path as the loans row. The settings after the spread win over anything of the
 * same name in row, so the identifier shown to the carousel is the one the query used.
 */
export function BankingOffersCarousel({
  categoryIdentifier = BankingRoundupIdentifiers.HighYieldOnlineSavingsAccounts,
  title = t('marketBrowseTitleBanking'),
  ...row
}: OffersRowProps) {
  const { data } = useGetBankingProductOffersQuery({
    variables: { identifier: categoryIdentifier },
    fetchPolicy: 'cache-only',
  });
  return (
    <ProductOffersCarousel
      {...row}
      title={title}
      categoryIdentifier={categoryIdentifier}
      productType={PRODUCT_TYPES.BANKING}
      productOffers={firstOf(asProductOffers(data?._bankingOffers), row)}
      ProductOfferCardComponent={BankingOfferCard}
      seeMoreLabel={t('bankingSeeMore')}
      analyticsEntityName="banking_offers_carousel"
    />
  );
}

/**
 * Unlike the other two, this row has no default category. The identifier stays in row and reaches
 * the carousel through the spread.
 */
export function BestCreditCardOffersCarousel({ title = t('marketBrowseTitleCreditCards'), ...row }: OffersRowProps) {
  const { data, loading } = useGetBestCreditCardProductOffersQuery({
    variables: { identifier: row.categoryIdentifier ?? '' },
    fetchPolicy: 'cache-only',
  });
  // Filters before firstOf cuts. If the first two of five offers have gone, the row still shows
  // the other three, whereas cutting first would leave one. A missing result becomes an empty
  // list, so this row keeps its title where the other two could vanish, and the empty-state text
  // can take the place of the cards.
  const offers = asProductOffers(data?._bestCreditCardOffers)?.filter(isStillOnOffer) ?? [];
  return (
    <ProductOffersCarousel
      {...row}
      title={title}
      productType={PRODUCT_TYPES.CREDIT_CARDS}
      productOffers={firstOf(offers, row)}
      ProductOfferCardComponent={CreditCardOfferCard}
      seeMoreLabel={t('ccOffersSeeMore')}
      emptyStateText={!loading && offers.length === 0 ? t('marketCreditCardsHaveAllCards') : undefined}
      analyticsEntityName="credit_cards_offers_carousel"
    />
  );
}
