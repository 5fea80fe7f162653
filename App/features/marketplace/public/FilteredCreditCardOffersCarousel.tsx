import { categoryForCreditScore } from 'auth-tools/transUnion';
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { memo } from 'react';
import {
  useGetCreditCardOffersCarouselDataQuery,
  useGetFilteredCreditCardProductOffersQuery,
} from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation';
import { CreditCardOfferCard } from '../cards/CreditCardOfferCard';
import { toOfferItems } from '../cards/OfferItem';
import { type OffersRowProps, ProductOffersCarousel } from '../carousels/ProductOffersCarousel';
import { asProductOffers, isStillOnOffer } from '../offers/ProductOffer';
import { useRefetchOnNewScore } from '../useRefetchOnNewScore';

const TITLES = {
  excellent: 'ccOffersExcellentCs',
  good: 'ccOffersGoodCs',
  average: 'ccOffersAverageCs',
  poor: 'ccOffersPoorCs',
} as const;

interface Props extends Omit<OffersRowProps, 'title' | 'seeMoreScreen' | 'categoryIdentifier' | 'analyticsCategory'> {
  analyticsEntityName?: string;
  /** Without it the title speaks of the member's credit score. */
  overrideTitle?: string;
}

/**
 * The cards that we recommend to the member, without those they hold. The query of the screen around it has to spread
 * `CreditCardOffersCarouselData`: the row itself fetches only the odds that come with a first credit score.
 */
export const FilteredCreditCardOffersCarousel = memo(function FilteredCreditCardOffersCarousel({
  analyticsEntityName = 'credit_cards_offers_carousel',
  overrideTitle,
  ...row
}: Props) {
  // The score outlives the offers that came with it.
  const { data: member, refetch } = useGetCreditCardOffersCarouselDataQuery({
    fetchPolicy: 'cache-only',
    returnPartialData: true,
  });
  useRefetchOnNewScore(refetch);
  const score = member?.tuCreditReportIdentityProfile?.vantageScore3;
  const { data } = useGetFilteredCreditCardProductOffersQuery({ fetchPolicy: 'cache-only' });
  const offers = asProductOffers(data?._filteredCreditCardOffers) ?? [];

  return (
    <ProductOffersCarousel
      {...row}
      title={overrideTitle ?? t(score ? TITLES[categoryForCreditScore(score)] : 'ccOffersNoCs')}
      productType={PRODUCT_TYPES.CREDIT_CARDS}
      productOffers={toOfferItems(offers.filter(isStillOnOffer), row)}
      ProductOfferCardComponent={CreditCardOfferCard}
      seeMoreLabel={t('ccOffersSeeMore')}
      seeMoreScreen={ScreenConfigs.Market.CreditCards}
      analyticsEntityName={analyticsEntityName}
      analyticsRecommendationType="credit_score_recommended"
    />
  );
});
