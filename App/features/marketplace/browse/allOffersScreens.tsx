/*
 * Connects the shared list of offers to the data of each product type. Every screen first reads
 * the offers of its category from the cache alone, and only if that yields none does a second
 * query go to the server. The answer isn't used for the offers directly: it lands in the cache,
 * and the first query then delivers them. Loading has to span both steps, or a failure would flash
 * up in between.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import {
  useBestCreditCardsPageQuery,
  useGetBankingProductOffersQuery,
  useGetBestCreditCardProductOffersQuery,
  useGetPersonalLoansProductOffersQuery,
  useGetRoundupQuery,
} from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { BankingOfferCard } from '../cards/BankingOfferCard';
import { CreditCardOfferCard } from '../cards/CreditCardOfferCard';
import { PersonalLoansOfferCard } from '../cards/PersonalLoansOfferCard';
import { asProductOffers, isStillOnOffer, type ProductOffer } from '../offers/ProductOffer';
import { useRefetchOnNewScore } from '../useRefetchOnNewScore';
import { AllProductOffersScreen } from './AllProductOffersScreen';
import {
  BANKING_CATEGORY_DATA,
  type ProductCategory,
  useCreditCardCategories,
  usePersonalLoanCategories,
} from './productCategories';

// The screen before has mostly brought the offers into the cache. After a link they have to be fetched.

interface Props {
  categoryIdentifier?: string;
}

/** So that whoever has it tried again sees that it is. */
const OPTIONS = { notifyOnNetworkStatusChange: true };

/**
 * Gives undefined for an identifier that isn't in the list, including the empty string that stands
 * in for a missing one.
 */
const findCategory = (categories: readonly ProductCategory[], identifier: string) =>
  categories.find(({ categoryIdentifier }) => categoryIdentifier === identifier);

/**
 * With 'cache-only' a query never reaches the network, so a miss ends without data instead of a
 * request.
 */
const fromCache = (identifier: string) => ({ variables: { identifier }, fetchPolicy: 'cache-only' }) as const;

export function CreditCardsAllProductOffersScreen({ categoryIdentifier: identifier = '' }: Props) {
  const categories = useCreditCardCategories();
  const { data, loading } = useGetBestCreditCardProductOffersQuery(fromCache(identifier));
  const offers = asProductOffers(data?._bestCreditCardOffers) ?? [];
  // Waits for the cache read to finish: with 4 offers cached there is no request, with 0 the whole
  // page of categories is fetched.
  const page = useBestCreditCardsPageQuery({ ...OPTIONS, skip: loading || offers.length > 0 });
  const category = findCategory(categories, identifier);
  // What is read from the cache follows a moment after the answer.
  const isArriving = !category && !!page.data?.bccPage?.sections?.some((section) => section?.identifier === identifier);
  useRefetchOnNewScore(page.refetch);

  // There are three outcomes. Cached offers are filtered, and if the filter leaves none, the empty
  // text explains it. A known category without offers gives an empty list once the page has
  // arrived without error. Anything else gives undefined, which shows no content.
  return (
    <AllProductOffersScreen
      productType={PRODUCT_TYPES.CREDIT_CARDS}
      category={category}
      isLoading={loading || page.loading || isArriving}
      productOffers={
        offers.length > 0 || (category && !page.loading && !page.error) ? offers.filter(isStillOnOffer) : undefined
      }
      refresh={page.refetch}
      ProductOfferCardComponent={CreditCardOfferCard}
      emptyStateText={offers.length > 0 ? t('marketCreditCardsHaveAllCards') : undefined}
    />
  );
}

/** Fetches the roundup, unless its offers are in the cache. */
const useRoundupOffers = (identifier: string, isReading: boolean, cached?: readonly ProductOffer[]) => {
  // An empty cached list counts as cached too, since only a missing one starts the request.
  const { data, loading, refetch } = useGetRoundupQuery({
    ...OPTIONS,
    variables: { identifier },
    skip: isReading || !!cached,
  });
  // After the answer, an empty list bridges the moment until the cached offers follow. Without a
  // roundup in the answer, the offers stay undefined.
  return {
    isLoading: isReading || loading,
    productOffers: cached ?? (data?.roundup ? [] : undefined),
    refresh: refetch,
  };
};

export function PersonalLoansAllProductOffersScreen({ categoryIdentifier: identifier = '' }: Props) {
  const { data, loading } = useGetPersonalLoansProductOffersQuery(fromCache(identifier));
  const roundup = useRoundupOffers(identifier, loading, asProductOffers(data?._personalLoanOffers));

  // The hook among the props runs on every render, so this return must not end up behind a
  // condition.
  return (
    <AllProductOffersScreen
      productType={PRODUCT_TYPES.PERSONAL_LOANS}
      category={findCategory(usePersonalLoanCategories(), identifier)}
      {...roundup}
      ProductOfferCardComponent={PersonalLoansOfferCard}
    />
  );
}

export function BankingAllProductOffersScreen({ categoryIdentifier: identifier = '' }: Props) {
  const { data, loading } = useGetBankingProductOffersQuery(fromCache(identifier));
  const roundup = useRoundupOffers(identifier, loading, asProductOffers(data?._bankingOffers));

  // The banking categories don't depend on the month, so a constant is enough here where loans
  // need a hook.
  return (
    <AllProductOffersScreen
      productType={PRODUCT_TYPES.BANKING}
      category={findCategory(BANKING_CATEGORY_DATA, identifier)}
      {...roundup}
      ProductOfferCardComponent={BankingOfferCard}
    />
  );
}
