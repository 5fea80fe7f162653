import { QH_APP_URL_PREFIX, ROUTES } from '@/constants/routes';

const MARKET_ROUTES: Partial<Record<string, string | { OFFER_DETAILS: string }>> = ROUTES.MARKET;

/** The link to the details of an offer, for the product types that have such a screen. */
export const getProductDetailsDestinationUrl = (productType?: string | null) => {
  const routes = MARKET_ROUTES[productType?.toUpperCase() ?? ''];
  return typeof routes === 'object' ? `${QH_APP_URL_PREFIX}/${routes.OFFER_DETAILS}` : undefined;
};
