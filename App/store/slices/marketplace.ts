import { signout, softSignout } from 'auth-tools/actions';
import { createReducer } from 'auth-tools/core';
import { getMarketplaceData } from '../actions/getMarketplaceData';
import { selectMarketplaceCategory } from '../actions/plain';

/** A card in its flat shape, or a banking offer as the service gives it. */
type Product = ReturnType<typeof getMarketplaceData.success>['payload']['data']['offers'][number];

interface ProductsState {
  productsBySlug: Record<string, Product>;
  /** Per category of a request, the slugs that it brought, in order. */
  categories: Record<string, string[]>;
  selectedCategory: string | null;
}

export interface MarketplaceState {
  offers: Record<'credit_cards' | 'banking', ProductsState>;
}

const NO_PRODUCTS = { productsBySlug: {}, categories: {}, selectedCategory: null };

/** @public */
export const initialState: MarketplaceState = { offers: { credit_cards: NO_PRODUCTS, banking: NO_PRODUCTS } };

const slugOf = (product: Product) =>
  'slug' in product ? product.slug : String(product.product?.details?.display_slug?.value);

/** Only offers of credit cards and of banking products are kept; anything else leaves the state as it is. */
const changeProducts = (
  state: MarketplaceState,
  { entityType, productType }: { entityType: string; productType: string },
  change: (products: ProductsState) => ProductsState,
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
  on(getMarketplaceData.success, (state, { data, requestCategory, ...place }) => {
    const fetched = data[place.entityType] ?? [];
    return changeProducts(state, place, (products) => ({
      ...products,
      productsBySlug: { ...products.productsBySlug, ...Object.fromEntries(fetched.map((one) => [slugOf(one), one])) },
      categories: { ...products.categories, ...(requestCategory && { [requestCategory]: fetched.map(slugOf) }) },
    }));
  });
  on([softSignout, signout.success], () => initialState);
});
