/*
 * Sets up the category overview for each product type by pairing a query with its categories,
 * carousel and all-offers screen. The query runs for its effect on the cache, from which the
 * carousels take their offers. Its result is used here only for the loading state, for refetching
 * and to tell whether there is anything to show.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { isRecord } from '@/boot/readPath';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import {
  useBestCreditCardsPageQuery,
  useGetAllBankingCategoryOffersQuery,
  useGetAllPersonalLoansCategoryOffersQuery,
} from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation';
import {
  BankingOffersCarousel,
  BestCreditCardOffersCarousel,
  PersonalLoansOffersCarousel,
} from '../carousels/categoryCarousels';
import { useRefetchOnNewScore } from '../useRefetchOnNewScore';
import { MyWalletCell } from './MyWalletCell';
import { ProductSeeMoreScreen } from './ProductSeeMoreScreen';
import { BANKING_CATEGORY_DATA, useCreditCardCategories, usePersonalLoanCategories } from './productCategories';

const { Market } = ScreenConfigs;

/** So that a list that was pulled down shows that it is being refreshed. */
const OPTIONS = { notifyOnNetworkStatusChange: true };

/**
 * One field holding a record is enough, so a category that came back null doesn't hide the rest.
 * With neither current nor previous data there are no values to check, and the result is false.
 */
const hasRoundup = ({ data, previousData }: { data?: object; previousData?: object }) =>
  Object.values(data ?? previousData ?? {}).some(isRecord);

export function CreditCardsSeeMoreScreen() {
  const query = useBestCreditCardsPageQuery(OPTIONS);
  // Read from the cache, which the query above fills, so the list is empty until that answer has
  // arrived.
  const categories = useCreditCardCategories();
  const hasWallet = useIsFeatureFlagEnabled(FeatureFlagNames.MyWallet);
  useRefetchOnNewScore(query.refetch);
  // The previous answer counts as well, so the content stays in place when a refetch leaves data
  // undefined for a while. With the wallet flag off, the child is false and renders nothing.
  return (
    <ProductSeeMoreScreen
      title={t('marketBrowseTitleCreditCards')}
      productType={PRODUCT_TYPES.CREDIT_CARDS}
      query={query}
      hasOffers={!!(query.data ?? query.previousData)?.bccPage}
      categoryData={categories}
      categoryScreen={Market.CreditCardsAllProductOffersScreen}
      ProductOffersCarouselComponent={BestCreditCardOffersCarousel}
    >
      {hasWallet && <MyWalletCell />}
    </ProductSeeMoreScreen>
  );
}

export function PersonalLoansSeeMoreScreen() {
  const query = useGetAllPersonalLoansCategoryOffersQuery(OPTIONS);
  // The category hook is called while the props are built, so it has to run on every render like
  // the query above.
  return (
    <ProductSeeMoreScreen
      title={t('marketBrowseTitlePersonalLoans')}
      productType={PRODUCT_TYPES.PERSONAL_LOANS}
      query={query}
      hasOffers={hasRoundup(query)}
      categoryData={usePersonalLoanCategories()}
      categoryScreen={Market.PersonalLoansAllProductOffersScreen}
      ProductOffersCarouselComponent={PersonalLoansOffersCarousel}
    />
  );
}

export function BankingSeeMoreScreen() {
  const query = useGetAllBankingCategoryOffersQuery(OPTIONS);
  // The categories are a module constant, so the sections built from them are never recomputed for
  // a new array.
  return (
    <ProductSeeMoreScreen
      title={t('marketBrowseTitleBanking')}
      productType={PRODUCT_TYPES.BANKING}
      query={query}
      hasOffers={hasRoundup(query)}
      categoryData={BANKING_CATEGORY_DATA}
      categoryScreen={Market.BankingAllProductOffersScreen}
      ProductOffersCarouselComponent={BankingOffersCarousel}
    />
  );
}
