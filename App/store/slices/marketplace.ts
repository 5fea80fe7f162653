import { signout, softSignout } from 'auth-tools/actions';
import { createReducer } from 'auth-tools/core';
import { selectMarketplaceCategory } from '../actions/plain';

interface CreditCard {
  slug: string;
}

interface BankingProduct {
  product: { details: { display_slug: { value: string } } };
}

interface ProductsState<Product> {
  productsBySlug: Record<string, Product>;
  /** Per category of a request, the slugs that it brought, in order. */
  categories: Record<string, string[]>;
  selectedCategory: string | null;
}

export interface MarketplaceState {
  offers: { credit_cards: ProductsState<CreditCard>; banking: ProductsState<BankingProduct> };
}

interface MarketplaceData {
  entityType: string;
  productType: string;
  data: Record<string, (CreditCard | BankingProduct)[]>;
  requestCategory: string;
}

const NO_PRODUCTS = { productsBySlug: {}, categories: {}, selectedCategory: null };

export const initialState: MarketplaceState = { offers: { credit_cards: NO_PRODUCTS, banking: NO_PRODUCTS } };

const slugOf = (product: CreditCard | BankingProduct) =>
  'product' in product ? product.product.details.display_slug.value : product.slug;

type AnyProducts = ProductsState<CreditCard | BankingProduct>;

/** Only offers of credit cards and of banking products are kept; anything else leaves the state as it is. */
const changeProducts = (
  state: MarketplaceState,
  { entityType, productType }: { entityType: string; productType: string },
  change: (products: AnyProducts) => AnyProducts,
): MarketplaceState => {
  if (entityType !== 'offers' || !(productType in state.offers)) return state;
  const key = productType as keyof MarketplaceState['offers'];
  return { offers: { ...state.offers, [key]: change(state.offers[key]) } };
};

/** Offers fetched through the store. */
export const marketplace = createReducer(initialState, (on) => {
  on(selectMarketplaceCategory, (state, { category, ...place }) =>
    changeProducts(state, place, (products) => ({ ...products, selectedCategory: category })),
  );
  on('SUCCESS_getMarketplaceData', (state, payload) => {
    const { data, requestCategory, ...place } = payload as MarketplaceData;
    const fetched = data[place.entityType] ?? [];
    return changeProducts(state, place, (products) => ({
      ...products,
      productsBySlug: { ...products.productsBySlug, ...Object.fromEntries(fetched.map((one) => [slugOf(one), one])) },
      categories: { ...products.categories, [requestCategory]: fetched.map(slugOf) },
    }));
  });
  on([softSignout, signout.success], () => initialState);
});
